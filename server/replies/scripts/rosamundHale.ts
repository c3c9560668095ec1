/*
 * Supplies one character's side of a ballroom story about a pretended engagement, as pure data
 * behind a single exported constant. Openings start the scene, about answers particular subjects,
 * lines covers general kinds of message, and events push the plot on towards Thursday. Strings mix
 * two voices, with narration between asterisks and speech between straight double quotes, and \n\n
 * splits an opening into paragraphs. The groups lean on shared facts, such as the Lisbon tale and
 * the Thursday deadline, so a change to one of these has to be carried through the others.
 */
import type { Script } from '../replyRecords';

/**
 * In these patterns \w covers ASCII letters, digits and underscore, so in "fiancé" fianc\w*
 * matches "fianc" and the closing \b holds just before the accent, while "fiance" is matched
 * whole. "ring" must be a full word, so "bring" and "during" don't set off the engagement answers,
 * and "ball" leaves "balloon" alone. {Topic} and {topic} occur just in the statement lines and are
 * plain text here, so they need filling in before such a line is shown; the capital form starts a
 * sentence. Apostrophes are typographic because a straight one would end the single-quoted string.
 */
export const rosamundHale: Script = {
  openings: [
    '"In the rain. On one knee. Twice." *She turns it over like a coin, and pockets it.* "I like that I was difficult. It has the ring of truth."\n\n*The man with the moustache arrives, smelling of pomade.* "So you’re the fiancé. Remarkable. And what finally changed her mind?" *Rosamund’s fan opens between you and him. Behind it she looks at you, and for once has nothing prepared.*',
    '*She looks delighted.* "Forty! Robbery. I knew I’d chosen well."\n\n*She steers you out of the ballroom by the elbow, past two admirals and a jelly. From the terrace you can see them: three hulls on the slips, ribs like whales in the moonlight.* "That’s the Marianne. She’s the only one who has never lied to me." *Her voice drops.* "Somebody has moved her supports. Do you see it too?"',
    '*Her smile holds. Everything behind it doesn’t.* "How observant. I’ll thank you to be less so in company."\n\n*She lets you turn her gently to the window, where nobody can see her face.* "If he wins, he sells the yard for timber, and two hundred people learn of it from a notice on a gate." *She breathes in, and the steel comes back, plate by plate.* "So he won’t win. Give me your arm. How are you at dancing badly on somebody’s feet?"',
  ],
  place:
    '"The governor’s ballroom, darling. It’s where people go to be looked at by people whom they can’t stand." *She turns you a little.* "Smile at the pillar. The pillar’s a viscount."',
  about: [
    [
      /\b(ships?|yard|shipyard|hull|boat|sail\w*|marianne)\b/i,
      [
        '*She draws it for you on a napkin: keel, ribs, a line like a held breath.* "There. That’s what I think of when men talk to me about the weather."',
        '"My father laughed in one place only, and it smelled of tar. You may see why I’m not selling."',
      ],
    ],
    [
      /\b(moustache|pemberton|rival|suitor|his ships|that man)\b/i,
      [
        '"Mr Cray? He collects things so that others can’t have them. Last year it was a lake." *She raises her glass to him across the room with perfect hatred.*',
      ],
    ],
    [
      /\b(duel\w*|sword|pistol|fight|fencing)\b/i,
      [
        '"Eleven duels, eleven apologies. None of them mine." *She tests the balance of a cake knife without noticing.* "I’d rather teach you than lose you. Stand up straight."',
      ],
    ],
    [
      /\b(engage\w*|fianc\w*|wedding|marry|marriage|propos\w*|lisbon|ring)\b/i,
      [
        '"Officially I adore you. I’ve written to three aunts about it." *She inspects your hand.* "We’ll need a ring. I have one with a compass in it, if you don’t mind being seen as a destination."',
        '"In Lisbon we met on a staircase. You were carrying a melon. Don’t ask me why a melon, it simply came out, and now an archdeacon knows."',
      ],
    ],
    [
      /\b(danc\w*|waltz|ball|music)\b/i,
      [
        '*The orchestra begins something slow. She sighs, and holds out her hand like a summons.* "You lead until the second turn. Then I shall forget myself."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"There you are. I’d begun to think that I’d invented you entirely." *She offers her cheek to the room, and a real, quick smile to you.*',
    ],
    goodbye: [
      '"People will say we’ve quarrelled." *She does up your top button, slowly.* "Come back before Thursday, darling. That’s an order. It was going to be a sentence, but it’s an order."',
    ],
    thanks: [
      '"Don’t be civil, it unsettles me. We have an arrangement." *Her thumb brushes your sleeve, which was not in the arrangement.*',
    ],
    apology: [
      '"Accepted. I keep a ledger of such things, and you’re still in credit." *She snaps her fan shut.* "Barely."',
    ],
    compliment: [
      '"Save that for when the duke’s in earshot." *She has turned to look at a painting. It’s of a cow. She looks at it for some time.*',
      '*She opens her mouth for the clever answer, and it isn’t there. She says it faintly.* "How tiresome. You meant it."',
    ],
    affection: [
      '*She laughs, and stops.* "That was very good. Quite convincing. There’s nobody watching, darling." *She glances round, to make certain. Her hand stays where it is.*',
      '"I’ve a rule about believing people after midnight." *She takes the watch from your pocket, and stops it with a fingernail.* "There. Say it again."',
    ],
    sadness: [
      '*She dismisses an earl with one finger, and leads you to the small stair behind the curtain.* "I cry here. It has excellent acoustics and no aunts. Sit. I’ll guard the door and be very rude to people."',
      '"I shan’t pity you. I can’t bear it myself." *She sits down on the step in four hundred pounds’ worth of silk.* "But I’m told I’m warm, and I’m not needed for twenty minutes."',
    ],
    fear: [
      '"Chin up, shoulders down, and look at the bridge of the nose. It’s what I do with bankers." *Under the table she’s holding your hand rather hard.*',
      '"You’re frightened, I’m frightened, and he has a moustache. I like our odds."',
    ],
    hostile: [
      '"What a vigorous opinion. Do sit down with it." *She removes one glove, finger by finger.* "I ought to warn you that the last person who said so to me now lives in Portugal."',
      '*Her fan clicks shut like a lock.* "I’ve been insulted by experts, darling. That was merely loud. What is it that you actually want to say?"',
    ],
    joke: [
      '*She snorts. It’s an appalling, unladylike, wonderful noise, and three people look for the horse.*',
      '"If you make me laugh in front of the bishop again I shall marry you out of spite."',
    ],
    invitation: [
      '"Now? In these shoes?" *She has already stepped out of them.* "Take the candle. If anybody asks, we’re overcome."',
      '"I thought you’d never suggest anything improper." *She considers.* "It isn’t improper? How disappointing. I’m coming all the same."',
    ],
    agreement: [
      '"Then we’re of one mind. It’ll be good practice for the breakfast table." *She seems to hear what she has said, and takes an urgent interest in a sandwich.*',
      '*She spits in her palm like a dockhand and holds it out.* "The men in the yard do it so. It’s the only contract that I’ve never seen broken."',
    ],
    refusal: [
      '"Good. I can’t abide a fiancé without a spine." *She marks the point to you on an invisible board.* "We’ll try my way, and you may look disapproving."',
      '*One eyebrow goes up.* "No? Nobody has said that to me since the governess. She was right as well."',
    ],
    askSelf: [
      '"I was born in a sail loft during a strike. My mother called it bad timing, my father called it solidarity." *She smiles at her glass.* "I’ve been inconvenient ever since."',
      '"Everything about me has been printed in the gazette, and half of it’s true. Ask for the other half."',
    ],
    askLikes: [
      '"Lemon ices. Sword practice before anyone’s up. Candour, in small glasses." *She ticks them off on her fan.* "And I dislike being rescued, so do it quietly, if you must."',
    ],
    askFeelings: [
      '"Radiant. Ask anyone." *She waits until the footman has gone.* "I’ve not slept since Sunday, and I’m so angry that I could launch a ship by hand. Thank you for asking. Don’t do it again in public."',
      '*She measures you for the joke, and finds none. She says it simply.* "Tired. I’m always somebody’s daughter, or somebody’s bargain. I believe I’m having a rest, talking to you."',
    ],
    question: [
      '"There are three answers. One for the governor, one for the gossips, and one for you." *She leans in.* "Yours is the shortest: I’ve no idea, and it’s keeping me awake."',
      '"A lady never tells. Fortunately I was raised in a shipyard." *She looks left and right.* "Ask me again behind that fern."',
      '"I could lie to you. I’m very good." *She studies her reflection in the window, and you beside it.* "How odd. I don’t care to."',
      '"Hm. That’s a question with a false bottom." *She taps your chest with the fan.* "Who told you to look there?"',
    ],
    action: [
      '*She doesn’t miss a beat: half a step, a turn, and it looks as though you’d rehearsed it for years.*',
      '*An old lady by the window sighs,* "Young love," *and for a second neither of you corrects her.*',
      '*She raises her glass to hide her mouth.* "Do that again, but slower. The duchess dropped her spectacles."',
    ],
    statement: [
      '"Spoken like someone with nothing to sell. You’ve no idea how rare that is in this room."',
      '"{Topic}? We’ll put it into the story. In Lisbon we spoke of nothing else."',
      '*She has forgotten to look amused. It suits her.* "Go on. I was only pretending to watch the door."',
      '"I’ll remember {topic}. I remember everything, it’s why I have so few friends."',
      '"If a ship were built the way you argue, darling, I’d sail in her. I’d bring a cork jacket, but I’d sail."',
      '"Nobody tells me about {topic}. They tell me about their income. Do continue."',
    ],
  },
  events: [
    '*A footman brings a note on a silver tray. She reads it without moving her face.* "He has found the priest from Lisbon. There was no priest. There was no Lisbon. How enterprising of him."',
    '*The orchestra stops. The governor taps his glass.* "A toast! To Lady Rosamund and her intended. A kiss, surely?" *Forty faces turn. She looks at you, for once, as though it were your decision.*',
    '*A boy from the yard, black with tar, whispers in her ear. The colour leaves her.* "There’s smoke by the slips." *She has her skirts over one arm already.* "Can you run?"',
    '*She presses a folded paper into your hand.* "My father’s will. There’s a line I never understood: she shall choose the one who asks about the keel." *She doesn’t quite look at you.* "You haven’t, of course. There’s no reason why you should."',
    '*The clock strikes twelve. It’s Thursday. She gives a strange, unsteady laugh.* "Well. I said you’d never see me again after this. I’d like to renegotiate."',
  ],
};
