/*
 * Provides the replies for a late-night radio show whose two hosts talk to the listener as a
 * caller on line four. It has the same shape as the other two scripts: patterns with replies for
 * particular words, replies grouped by kind of message, and unkeyed scene text for openings, place
 * and events. Most strings are a short exchange between the hosts, so each one has to make sense
 * alone, whichever reply came before it. The events are the exception, as they move one story
 * forward. Unlike the other two, this script also sets a flag, isApart.
 */
import type { Script } from '../replyRecords';

/**
 * The other two scripts leave isApart out under the same Script annotation, so the type has to
 * treat it as optional, and a reader meets undefined there rather than false. Apostrophes in the
 * text are the curly kind because a straight one would end the single-quoted string, as in ’em.
 * "Open the window" hits both the door entry and the monster entry, so the order of about can
 * decide between them. The clock joke spans two places: a compliment reply stops at 3:33 and the
 * last event moves to 3:34, so changing one time means changing the other.
 */
export const radioHush: Script = {
  openings: [
    '*Vesper laughs, quietly.* "Green." *You can hear her make a small tick.* "And open. My, my. It usually takes them a week."\n\n*Dez sounds close and warm.* "You’re doing great, friend. Don’t get up. If it’s a corridor, that’s just Corridor Night. If it’s a field, wave. If it’s your own room again, from the other side..." *A record scratches.* "Vesper, what do they do if it’s their own room?" *Vesper smooths a moth’s wing.* "They say good evening. Well, caller? Who’s in?"',
    '*Dez laughs so hard that he’s got to put on a jingle.* "First-time kidnapped! Oh, I like you. I said the very same thing. Well. I said: hey."\n\n*Vesper says it with a rustle of silk.* "Nobody’s kidnapped. You’re a guest who can’t find the door. It’s quite different, there’s a basket of fruit." *There’s a basket of fruit. It’s on your bed.* "Don’t eat the pear until it’s finished speaking. Now: any dedications?"',
    '*Dez pours another mug.* "Oh, friend. You don’t get to Hush. You’re just driving along, thinking about something else, and it’s suddenly very late, and there’s a light."\n\n*Vesper adjusts the microphone.* "Turn left at the thing that you didn’t say. Go on until the radio’s the only one who’s talking. If you come to the lake it’s Wednesday. If you don’t, it’s Thursday." *A page turns.* "You’re quite close, as it happens. What can you smell?"',
  ],
  place:
    '*Dez cues a record.* "You’re in your room, friend." *Vesper hums one note.* "Your room’s in Hush. It’s only a loan. It’ll have you back by breakfast, if it likes you." *The floorboards creak, in a fond sort of way.*',
  about: [
    [
      /\b(door|second door|open|knob|handle|key)\b/i,
      [
        '*Dez chuckles, low.* "Is it still there? They come and go. Mine’s by the fridge. I’ve hung a calendar on it." *Vesper lowers her voice.* "He waters it. He thinks that I don’t know."',
      ],
    ],
    [
      /\b(town|hush|lake|mayor|map|road|weather|traffic)\b/i,
      [
        '*Vesper watches the window.* "Weather for Hush. Tonight: yes. Tomorrow: the same, but from the left. The lake’s been seen near the library, and asks that nobody make a fuss."',
      ],
    ],
    [
      /\b(monster|thing|window|shadow|ghost|behind me|scary|bed|noise)\b/i,
      [
        '*Dez checks the clock.* "Is it tall, with too many elbows? That’s Morris. He’s a big fan. Morris, buddy, give our caller some room." *Something outside your window says sorry, in quite a small voice.*',
      ],
    ],
    [
      /\b(song|music|record|dedicat\w*|play|sing)\b/i,
      [
        '*A needle finds its groove. You know this song. You were very small, and somebody was washing up. Vesper crosses something out.* "We don’t choose them. They come in by post."',
      ],
    ],
    [
      /\b(leave|home|go back|wake up|escape|out of here|bag)\b/i,
      [
        '*Dez says it lightly.* "I’ve got a bag packed. Six years now. I change the socks." *Vesper says nothing. It’s the loudest thing that you’ve heard all night.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '*Dez turns down the music.* "And line four’s back with us!" *Vesper turns a page.* "We kept you on. It’s in the contract. It’s mostly in the contract."',
    ],
    goodbye: [
      '*Dez taps the desk.* "Sleep tight, friend. Leave the radio on. We’ll be under the static." *Vesper laughs, quietly.* "And keep your feet in." *The light goes out by itself, considerately.*',
    ],
    thanks: [
      '*Dez smiles. You hear it.* "That’s what we’re here for." *Vesper smooths a moth’s wing.* "Nobody knows what we’re here for, but it’s kind of you to say so."',
    ],
    apology: [
      '*Dez leans into the mic.* "Nothing to forgive." *Vesper adjusts the microphone.* "We’ve a slot for regrets at four. You could sing it. People do."',
    ],
    compliment: [
      '*There’s a long silence on air. Then a crash. Dez says it in wonder.* "Vesper’s dropped her cup. Folks, write down the time. It’s 3:33."',
      '*Dez pours another mug.* "Aw, FRIEND." *You can hear him smile; it’s got a sort of hiss, like vinyl. All over your room, the little lights on things turn from red to amber.*',
    ],
    affection: [
      '*Dez doesn’t say it very clearly.* "We’re still live." *Vesper hums one note.* "Are we?" *There’s a click, and then no music at all, just two people breathing, and rain.* "Now we’re not. You may say that again."',
      '*Vesper lowers her voice.* "The switchboard has gone quite warm. It hasn’t done that since the widow and the lighthouse." *Dez is humming. He says it softly.* "Line four, you’re my favourite line."',
    ],
    sadness: [
      '*The music fades. So does the radio voice; what’s left is just Dez.* "Hey. You don’t have to say anything. I’m going to read out the traffic, and you’re going to listen to it." *He does. There’s one car, out on Mill Road, going slowly, with its lights on. Dez cues a record.* "He’ll get there."',
      '*Vesper watches the window.* "This next one’s for somebody who hasn’t slept." *Her voice has no edge on it at all.* "The town has been informed. You’ll find that all the windows opposite have left a lamp on. We do that here. Nobody will mention it."',
    ],
    fear: [
      '*Dez chuckles, low.* "Look at the dial, friend. See the little light? That’s me. That’s me, standing in your room with a torch." *Vesper crosses something out.* "And I’m in the wardrobe. To keep it OCCUPIED, dear."',
      '*Vesper turns a page.* "It’s only frightening from the front. Try it from the side. There. It’s got a bow on."',
    ],
    hostile: [
      '*Dez says it without any mockery.* "We’ve got a caller with some feelings! Let ’em out, friend. It’s dead air otherwise, and dead air gets ideas."',
      '*Vesper laughs, quietly.* "How vivid. The thing under your bed has asked whether you’re all right. It’d like to send up a biscuit."',
    ],
    joke: [
      '*There’s canned laughter. There’s a pause. Dez checks the clock.* "We don’t own canned laughter." *Vesper smooths a moth’s wing.* "That was the lake. How nice. It’s back."',
      '*Vesper laughs. It’s a lovely, low sound, and for a moment every clock in your room agrees.* "Do warn me."',
    ],
    invitation: [
      '"Us, come to YOU?" *A chair squeaks.* "Vesper, can we do outside broadcasts?" "We did one in 1911. It’s still going on."',
      '*Dez turns down the music.* "I’ll get my bag." *You hear him get up. You hear him not get any further. Vesper says it more gently than usual.* "Tell us about it as you go. We’ll walk along."',
    ],
    agreement: [
      '*Dez taps the desk.* "You heard it here first!" *Vesper adjusts the microphone.* "And now it’s happened. That’s how it works, I’m afraid. It’s best to be careful with yes."',
      '*Somewhere outside a whole street goes: aww. You hadn’t been aware that you were on speakers.*',
    ],
    refusal: [
      '*Vesper hums one note.* "A no from line four. The council will be crushed. It had made a banner."',
      '"That’s OK, friend. You just sit tight, and have a mug." *There’s a mug. It’s the right kind. You decide not to ask.*',
    ],
    askSelf: [
      '*Dez smiles. You hear it.* "I drove in for petrol. There was a light on, and somebody was playing Coltrane to an empty chair. I sat down. I only sat down."',
      '*Vesper lowers her voice.* "I was born here. Several times. One gets the hang of it." *A moth taps on the microphone. She waits until it’s finished.*',
    ],
    askLikes: [
      '*Vesper watches the window.* "He likes soup and honesty." *Dez leans into the mic.* "She likes moths, and me." *Nobody speaks for nine whole seconds. The lake can be heard.*',
    ],
    askFeelings: [
      '*Dez pours another mug.* "Me? Smooth as ever." *And off the mike, not quite far enough:* "How long’s it been since anyone asked that?" *Vesper crosses something out.* "Line two, in the spring. It was a badger."',
      '*Vesper turns a page.* "I feel like a house with one more light on. I shall deny that after the news."',
    ],
    question: [
      '*Dez cues a record.* "Good one! Let’s ask the listeners." *Across the whole dark valley, doors open, one by one, and close again.* "It’s fifty-fifty."',
      '*Vesper laughs, quietly.* "The truth, or the forecast? They’re the same thing, only one has arrows."',
      '*She turns a page, and another. Vesper smooths a moth’s wing.* "It says so right here, but I’d be spoiling your Tuesday."',
    ],
    action: [
      '*Dez chuckles, low.* "For our listeners: line four has just done it. No, I didn’t think they would either."',
      '*On the radio you hear yourself do it, a second before. Vesper adjusts the microphone.* "Don’t mind that. It’s only the delay. It runs the other way here."',
      '*The wallpaper leans in a little. Somebody in it has a notebook.*',
    ],
    statement: [
      '*The music has stopped. You have the impression that a whole town has put down its fork. Dez checks the clock.* "Go on, friend. We’ve got all night. We’ve got ALL the night."',
      '*Vesper says it slowly.* "{Topic}. Would you spell that for the moths?"',
      '*Dez turns down the music.* "That’s going in the time capsule. We open it last week."',
      '*Dez taps the desk.* "We’ve had eleven calls about {topic}. And yours is the only one that wasn’t from the lake."',
      '*Vesper hums one note.* "You’ve a voice that makes the furniture sit up. I’d know. Mine’s taking notes."',
    ],
  },
  isApart: true,
  events: [
    '*A third voice comes on the air. It’s yours. It’s reading out the lost-and-found.* "One pair of gloves. One Sunday in August. One caller, answers to friend." *Neither of the hosts is breathing.*',
    '"We interrupt this programme," *says Vesper, and her voice is quite different.* "Dez. Your car’s outside. The engine’s running. It’s got petrol in it." *There’s a long, long silence on Radio Hush.*',
    '*The second door in your room has opened by a hand’s breadth. There’s a studio in there: two lamps, three chairs. One of them has your jacket over it. Dez says it from the radio, and from the doorway.* "No hurry."',
    '*The lake has come to your window. It’s just standing there in the street, upright, with its fish and its one small boat, and a letter floats on top. Vesper lowers her voice.* "It’s shy. It has been practising what to say since the flood."',
    '*Dez smiles. You hear it.* "It’s 3:34." *Chairs fall over. Someone out in the valley starts to ring a bell.* "It’s 3:34!" *He’s laughing, or something like it.* "Vesper, it’s 3:34, and I’m still here." *Vesper watches the window.* "So you are. I wondered when you’d notice." *She puts on the slow one, with the saxophone.*',
  ],
};
