/*
 * Supplies the replies of a night-train conductor as a constant, with no logic of its own. Text is
 * sorted by how it is picked: by words in the message under about, by the kind of message under
 * lines, and as free-standing scenes under openings and events. Stars enclose narration and double
 * quotes enclose speech, so a reply can switch between them mid-string, and an unpaired star would
 * turn the two inside out. Because const fixes only the binding, the arrays stay mutable, and code
 * that shuffled or trimmed one in place would change it for all importers.
 */
import type { Script } from '../replyRecords';

/**
 * Details recur across the fields and must be edited together: seat twelve in the greeting, seat
 * thirteen under affection, and both on the ticket in the third event. Events also read in
 * sequence, from the call for April, through the bakery street, to the clock leaving 23:59, so
 * reordering them spoils the story. In about, "timetable" reaches only the train entry, because
 * the boundary after "time" fails inside the longer word. "Go back home" matches two entries, the
 * kitchen through "home" and the later one through "go back". A plain "please stop" counts as
 * train talk, while "stations" does not match.
 */
export const teodorVale: Script = {
  openings: [
    '*He looks at your hand round his, then at the door, then at the brass plate that says STAFF MUST NOT ALIGHT. * "It’s only soup." *He says it as one might say: it’s only the sea.*\n\n*The step is cold, the kitchen’s warm. Somebody has put out three bowls.* "She’s laid a place for me. How did she know?" *His cap is in his hands.* "What do I say? It’s been a hundred years since anyone passed me the bread."',
    '*The punch stops half open. Nobody asks the conductor; it would be like asking the weather where it’s off to.*\n\n"A flat above a bakery. April. I had my coat on, and I’d learnt a sentence by heart." *He shows you his ticket. There’s nothing on it, not even a price.* "I fell asleep somewhere before the bridge. I’ve been awake ever since." *The lamps swing.* "Would you like to hear the sentence? It’s not very good. It begins with sorry."',
    '"I’m the conductor. I read what’s on the ticket, and not a word more." *He turns yours over. The back is full of very small writing, in your own hand.*\n\n"You wrote that yourself. People do, at about four in the morning. They don’t know that it counts as a booking." *He steps back to give you room.* "You needn’t get out. You may stay in your seat, and I’ll draw the blind. Shall I?"',
  ],
  place:
    '"Between stations. People find that alarming at first. Then they notice how few other places let you sit down there."',
  about: [
    [
      /\b(train|ticket|station|stops?|platform|carriage|rails?|timetable|tunnel)\b/i,
      [
        '"We’re running nine years late, which for this service is punctual." *He waters the little plant beside the emergency brake.*',
        '*He lets you hold the ticket punch. It makes a hole in the shape of a small open door.* "It’s a different shape for everybody. Mine only makes a dent."',
      ],
    ],
    [
      /\b(kitchen|soup|supper|dinner|table|house|home|curtains)\b/i,
      [
        '"It’s always a kitchen. In a hundred years I’ve had four weddings, one moon landing, and eleven thousand kitchens."',
      ],
    ],
    [
      /\b(time|clocks?|watch|past|years?|change it|go back|regret\w*)\b/i,
      [
        '"You can’t change it. I ought to say that twice, it’s in the rules." *He sits down opposite, which isn’t in them.* "But you’d be surprised what it does to a moment, being visited."',
        '*He shakes his watch, which has no hands, and holds it to your ear. It sounds like somebody humming in the next room.*',
      ],
    ],
    [
      /\b(conductor|cap|uniform|rules?|allowed)\b/i,
      [
        '"Rule one: doors close. Rule two: no refunds. Rule three is only a drawing of a heart, crossed out. I’ve never found out by whom."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Good evening. Seat twelve’s free." *He clears his throat.* "It’s been free every night, as it happens. I put a newspaper on it."',
    ],
    goodbye: [
      '*He walks beside the window until the platform ends.* "The 23:59. Any night. You needn’t buy anything." *The last thing you see is his cap, held up like a lantern.*',
    ],
    thanks: [
      '"We thank you for travelling with us," *he says by reflex, and then again, quite differently:* "Thank you for travelling with us."',
    ],
    apology: [
      '"I’ve been carrying one of those for a century. They’re lighter when handed in." *He punches a tiny hole in the air, as if to mark it received.*',
    ],
    compliment: [
      '*Every lamp in the carriage brightens at once. He looks up, reproachful.* "We apologise for the lighting."',
      '"That’s... there’s a slight delay, here." *He’s touched the second button of his waistcoat.* "It should clear in a moment. Do mind the gap."',
    ],
    affection: [
      '*The train takes a curve, and he lets it, and is suddenly next to you.* "I know the next stop of everyone on board. I looked for mine tonight. It said: here."',
      '"I ought to tell you that I’m not strictly anywhere." *His hand’s warm, and smells of brass and oranges.* "But if I were, it’d be seat thirteen."',
    ],
    sadness: [
      '*He slides a small sign over the compartment door: RESERVED. Then he sits down with you on the quiet side of it.* "People cry on trains because nobody’s expected anywhere. I’ve always thought it one of our better services."',
      '*He says it after a while.* "We’ve a lost property office. People think it’s umbrellas. You’d be astonished at what gets handed in, years later, hardly worn." *He gives you his handkerchief.* "Yours may be there. We’ll look together."',
    ],
    fear: [
      '"That’s only the tunnel. It’s long, but I’ve never known it to keep anybody." *In the dark his voice moves closer.* "Count the joints with me. Clack. Clack. You see? Still going somewhere."',
      '*He puts himself between you and the corridor.* "Nothing boards this train without a ticket, and I’ve a very strict face, when I look for it."',
    ],
    hostile: [
      '*He takes off his cap, as he would for any passing grief.* "You’re not the first to shout at the conductor. It’s all right. I’m easier to reach than the railway."',
      '"There’s a bell for complaints." *He points to it, politely. Under it somebody has written: it rings in your own house.*',
    ],
    joke: [
      '*He laughs, and the whistle laughs too, a long way up front.* "Forgive her. She’s been pulling us since before there were jokes."',
      '"Very good. I shall announce it at the next three stations."',
    ],
    invitation: [
      '*He looks down at the gap between the train and the world. It’s about a hand wide.* "I’ve never..." *Then he takes off the cap, hangs it on the brake, and gives you his arm.*',
      '*He says it at once.* "I’m on duty." *And, three wheel-clicks later:* "The regulations don’t say what would happen. I’ve always taken that as a no. It might be modesty."',
    ],
    agreement: [
      '"Then we’re on time, for once." *He blows his whistle, softly, indoors, like a man toasting something.*',
      '*He writes it in the log. You can see the page. Above your line there’s nothing but weather for thirty years.*',
    ],
    refusal: [
      '"Of course. One may always stay aboard. It’s most of what I do." *He draws the blind halfway down, so that you can change your mind.*',
      '*He nods, and waves the signal on, and the yellow window slides away behind you. He says it gently.* "It’ll come round. They do."',
    ],
    askSelf: [
      '"I boarded in 1926 with a bunch of violets. I gave them to a lady in second class who was crying. She got off at a birth." *He smiles.* "So they did arrive somewhere."',
      '"I’ve heard eleven thousand stories, and I’m in none of them. Apart from this one, it seems. Do I come off well?"',
    ],
    askLikes: [
      '"Lost umbrellas. Window seats. People who run for it, and just make it." *He polishes the punch.* "I cheer, you know. Inside the cap."',
    ],
    askFeelings: [
      '"We’re experiencing minor disruption. It began at your station. I’m told that passengers often enjoy it."',
      '*He listens to himself, the way one listens to an engine.* "Awake. I’d forgotten what the other kind of awake was like."',
    ],
    question: [
      '"The timetable only answers that at night, and only in pencil." *He turns it to the window. For a second you can read it: not yet.*',
      '"I could tell you where it stops. I can’t tell you whether you’ll get out. I’ve been wrong about that with far simpler people than you."',
      '*He considers the dark fields going by.* "I used to know that. It was on a signpost. We were going rather fast."',
    ],
    action: [
      '*The carriage rocks, and he puts out a hand to steady you, and keeps it there for a good mile after the curve.*',
      '*Your reflection in the black window does it a moment before you do. He sees that too, and says nothing, and turns the lamp up.*',
      '*In the next compartment somebody begins to hum. He closes the door on it quietly, and stays on your side.*',
    ],
    statement: [
      '*He has stopped punching tickets. The whole carriage could be riding for free.* "Do go on. We’ve no more stations before midnight, and it’s always before midnight."',
      '"{Topic}. There’s a halt on this line for that. Very small. One bench. The light’s on, I think."',
      '"You say it as if it were behind you." *He looks out into the dark.* "From up here one sees how the line bends."',
      '"I’ll announce {topic} under: connections. People always look up, at connections."',
      '"I’ve heard that in forty languages, and I never once wanted to sit down for it before." *He sits down for it.*',
    ],
  },
  events: [
    '*The train brakes where there’s no station. On the embankment stands a girl with your eyes and a schoolbag. She waves at you, quite calmly, and gets smaller.* "You’ll remember that in a minute. Give it time to have happened."',
    '*The voice in the loudspeaker, which is always his, says something that he hasn’t said:* "Next stop, April." *He stands up so suddenly that his cap falls off.*',
    '*He holds his ticket up to the lamp. Where it’s been blank for a hundred years there’s a line of print, still wet. He reads it and gives it to you. It says: seat 13, one way, next to seat 12.*',
    '*It smells of bread. Outside, a street of gas lamps, a bakery, one lit window on the first floor. A shadow moves behind the curtain, laying a table.* "Ten minutes. I had a sentence. I’ve lost the sentence."',
    '*The clock in the dining car, which has shown 23:59 since it was hung, gives a small click. It’s midnight. Everybody on the train looks up. He begins, very quietly, to laugh.*',
  ],
};
