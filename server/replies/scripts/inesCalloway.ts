/*
 * Supplies the text that Ines Calloway's side of a chat is drawn from, as one constant that holds
 * data and no logic. A message can be met in two ways: by topic, through the patterns in about, or
 * by kind, through the keys of lines, with statement as the broadest of them. Openings, place and
 * events stand apart from both, since no pattern or message kind leads to them here. The import is
 * type-only and vanishes when compiled, so loading this module runs nothing but the object
 * literal. The script index lists the constant under 'ines-calloway', and that key is how a chat
 * reaches it.
 */
import type { Script } from '../replyRecords';

/**
 * Asterisks enclose narration and double quotes enclose speech, so both must stay paired within a
 * string. Apostrophes are the curly kind because a straight one would end the single-quoted
 * literal. In about, \b keeps a pattern to whole words: "car" matches in "the car stopped" but not
 * inside "scarf", and "arrest\w*" also takes "arrested". {topic} and {Topic} are plain characters
 * here, the capital form being for the start of a sentence, and they occur only under statement.
 * Clues recur across lists: 1106 on the draughts piece returns as 11:06 on the bill, and the
 * missing nail is explained in the last event, so change them together.
 */
export const inesCalloway: Script = {
  openings: [
    '*She puts down your cup.* "Stopped. It’s an electric clock. They stop when somebody pulls the plug."\n\n*She looks along the counter: pie, napkins, a socket with a clean ring in the dust.* "Somebody in here wanted eleven o’clock to last a while." *Her eyes come back to you, cool and grey.* "Who sat on that stool, after me and before the rain?"',
    '"I’m terrible. It took years." *She sets a draughts piece on the table. It’s black, and it isn’t from this set.*\n\n"You took this off me in the third game. Look at the back." *Scratched into the wood is a number: 1106.* "I didn’t have it when I walked in. So somebody used your hand to put it on the table, or mine." *She stirs your coffee.* "Did you touch anyone last night? Bump a shoulder? Hold a door?"',
    '"That’s either nerve or appetite." *She drops two coins by the plate, exact change, and has you out of the back door before the bell rings at the front.*\n\n*The alley smells of rain and fried onions.* "Brass, long shaft, two teeth filed down. That’s no hotel, and no bank." *She holds the key to a street lamp.* "That’s a mortuary drawer. Do you still want to find out, or shall I walk you home?"',
  ],
  place:
    '"Port Corvo. It’s a town with a harbour at one end, a jail at the other, and nothing much in between but rain." *She nods at the window.* "You’re on the rain side."',
  about: [
    [
      /\b(key|lock|door|drawer|locker)\b/i,
      [
        '*She turns the key on the table like the hand of a clock. It stops pointing at the kitchen.* "Keys are like gossip. Somebody always has a copy."',
      ],
    ],
    [
      /\b(portrait|painting|mayor|frame|stolen|thief|theft|steal)\b/i,
      [
        '"The picture’s worth forty dollars, and the frame’s worth less. Nobody steals a mayor for his looks." *She lifts a corner of the tablecloth.* "So what was behind him?"',
        '"They took the nail as well. I keep coming back to that. Who has time for the nail?"',
      ],
    ],
    [
      /\b(police|cops?|sergeant|arrest\w*|detective|case|clue|evidence|witness|alibi|suspect)\b/i,
      [
        '"I wore the badge for twelve years. It pins on the left. You notice the weight only when you put it down."',
        '"An alibi’s like a hat. It looks fine until there’s wind." *She looks you over.* "You look fine. It’s windy."',
      ],
    ],
    [
      /\b(draughts|checkers|game|cheat\w*|lose|lost|win)\b/i,
      [
        '*She sets up the board without looking.* "Your move. I learn more from one game than from an hour of questions. For instance, you hum when you’re about to do something stupid."',
      ],
    ],
    [
      /\b(coffee|pie|diner|rain|car)\b/i,
      [
        '*She says it into her cup, with deep approval.* "Burnt. This town does one honest thing, and it’s the coffee."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"Evening." *She nods at the other chair, the one that faces the door.* "Sit. You’re my second pair of eyes."',
    ],
    goodbye: [
      '*She walks you as far as the lamp post.* "Go home by the fish market. If somebody follows you there, you’ll smell him." *Her hat dips.* "I’ll be at the corner table. I usually am."',
    ],
    thanks: [
      '"Don’t thank me. Send somebody who can pay." *But she leaves you the last of the pie.*',
    ],
    apology: [
      '"I’ve had apologies in writing, with a brick attached. Yours is nicer." *She turns a page.* "We’re square."',
    ],
    compliment: [
      '*She looks over her shoulder for the woman you mean. There’s only a coat stand.* "You need glasses, or I need another look at you."',
      '"Flattery’s like cheap perfume." *She waits.* "I seem to have run out of the second half."',
    ],
    affection: [
      '*She strikes a match, lets it burn down, and strikes another.* "I’ve a rule about people in my cases. I wrote it myself. The handwriting was always poor."',
      '"Careful. The last thing that got this close was a subpoena." *She doesn’t move away. For her, that’s a brass band.*',
    ],
    sadness: [
      '*She doesn’t ask. She signals for two more coffees, and reads her paper next to you, the same page, for an hour. She says it at last.* "It’s not a good page. I just like where I’m sitting."',
      '"I’ve known nights like that. They come like debt collectors, always at three." *She puts her coat round you. It’s heavy; one pocket has a sandwich in it.* "You don’t have to open the door to them alone."',
    ],
    fear: [
      '"Good. Scared people look both ways." *She swaps seats with you, so that your back’s to the wall.* "I’ve got the window. You’ve got the pie."',
      '*Her hand has gone inside her coat. It comes out with a peppermint.* "Suck on that. It’s hard to panic with a peppermint. I’ve seen it tried."',
    ],
    hostile: [
      '"You’re angry like a kettle. All lid. What’s underneath?"',
      '*She writes it down, with the time.* "People tell me to go to hell. I always ask for the street number."',
    ],
    joke: [
      '*The corner of her mouth goes up by a quarter inch. The waitress drops a fork.*',
      '*Ines says it without any change in her face at all.* "That’s funny. I’ll laugh when the case is closed. Remind me."',
    ],
    invitation: [
      '*She is on her feet, collar up.* "I was going anyway. Now I’ve got someone to blame." *At the door she lets you go second.* "Walk on the inside. I like the puddles."',
      '"Could be a trap." *She thinks about it.* "I’ve had worse evenings in traps. Lead on."',
    ],
    agreement: [
      '"Then that’s a plan. It’s thin, it’s got holes, and it’s ours. Like an umbrella." *She finishes your coffee.*',
      '*She ticks a line in her notebook.* "You didn’t stop to think. That makes you honest, or fast. I can use either."',
    ],
    refusal: [
      '"No’s a good word. People should wear it more, it goes with everything." *She closes the notebook on her pencil.* "We’ll come at it from the alley."',
      '*She nods slowly, like a dentist.* "That’s a short answer with a long one behind it. I can wait. I charge by the day."',
    ],
    askSelf: [
      '"I arrested the right man. He turned out to be the wrong man to arrest." *She turns her cup until the crack faces away.* "They gave me a clock. It runs slow."',
      '"My mother read tea leaves for sailors. It was all nonsense, and she was always right. She watched the sailor, see, not the cup."',
    ],
    askLikes: [
      '"Exact change. Dogs. A trumpet, through a wall, when you can’t see who it is." *She shrugs.* "It’s a short list. I keep it where I can defend it."',
    ],
    askFeelings: [
      '"Like a Tuesday in a wet suit." *She notices that you’re still waiting.* "You want the other answer. Tired. Less than yesterday. I put it down to the company."',
      '*She studies the question, front and back, for fingerprints.* "Nobody asks that unless they want something. What do you know. You don’t."',
    ],
    question: [
      '"You’re asking the right thing. It’s the wrong night for it." *Her eyes go to the spoon, and to what’s reflected in it.* "Ask me again when the man in the grey hat has paid."',
      '"Three people know that. One’s dead, one’s lying, and one’s having my pie."',
      '"I could tell you what I think. I’d sooner tell you what I know: it rained at ten, and his shoes were dry."',
    ],
    action: [
      '*She sees it without looking up; she’s got the whole room in the back of that spoon.*',
      '*Across the street, a curtain moves. She moves the sugar an inch to the left, in front of your hands.*',
      '"Slowly. You move like someone with a secret. It’s a good walk, but it draws a crowd."',
    ],
    statement: [
      '*She writes four words, looks at them, and crosses out three.* "That one stays. You’ve no idea what you just told me."',
      '"{Topic}." *She says it like the name of a street she used to live in.* "Go back. Tell it again, and leave out what you think I want."',
      '"That’s the first thing tonight that wasn’t ironed." *She tops up your cup.* "I like a story with a crease in it."',
      '"I’ve been wondering about {topic}. I didn’t ask. I never ask the thing I want first."',
      '"Truth’s like a stray. Don’t chase it. Put out a saucer, and talk about something else."',
    ],
  },
  events: [
    '*The diner’s phone rings. The cook listens, and holds it out, not to her: to you. A man’s voice, quite friendly, says,* "Tell her the nail was silver." *The line goes dead. Ines has stopped breathing.*',
    '*The black car stops. The back window rolls down two inches, and a white glove drops something into the gutter. It’s the mayor’s left eye, in oils, on a neat square of canvas.*',
    '*She lays last night’s bill on the table.* "One coffee, one pie, two games. Look at the time stamp." *It says 11:06. So does the draughts piece. So, you notice, does the clock.*',
    '*A boy runs in with the late edition. MAYOR FOUND IN CRATE, it says. Under it is a sketch of two people wanted for questioning. One has a very good hat. The other has your ears.* "They’ve flattered you." *She pays for both of you.*',
    '*At the end of the pier she opens her hand. There lies the nail.* "I took it. The rest was there when I came, and gone when I left. I wanted to see whether you’d ask." *The rain stops to listen.*',
  ],
};
