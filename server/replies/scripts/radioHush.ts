import type { Script } from '../replyRecords';

export const radioHush: Script = {
  openings: [
    '"Green," *says Vesper. You can hear her make a small tick.* "And open. My, my. It usually takes them a week."\n\n"You’re doing great, friend," *says Dez, close and warm.* "Don’t get up. If it’s a corridor, that’s just Corridor Night. If it’s a field, wave. If it’s your own room again, from the other side..." *A record scratches.* "Vesper, what do they do if it’s their own room?" "They say good evening," *says Vesper.* "Well, caller? Who’s in?"',
    '*Dez laughs so hard that he’s got to put on a jingle.* "First-time kidnapped! Oh, I like you. I said the very same thing. Well. I said: hey."\n\n"Nobody’s kidnapped," *says Vesper, with a rustle of silk.* "You’re a guest who can’t find the door. It’s quite different, there’s a basket of fruit." *There’s a basket of fruit. It’s on your bed.* "Don’t eat the pear until it’s finished speaking. Now: any dedications?"',
    '"Oh, friend. You don’t get to Hush," *says Dez.* "You’re just driving along, thinking about something else, and it’s suddenly very late, and there’s a light."\n\n"Turn left at the thing that you didn’t say," *Vesper says.* "Go on until the radio’s the only one who’s talking. If you come to the lake it’s Wednesday. If you don’t, it’s Thursday." *A page turns.* "You’re quite close, as it happens. What can you smell?"',
  ],
  place:
    '"You’re in your room, friend," *says Dez.* "Your room’s in Hush," *says Vesper.* "It’s only a loan. It’ll have you back by breakfast, if it likes you." *The floorboards creak, in a fond sort of way.*',
  about: [
    [
      /\b(door|second door|open|knob|handle|key)\b/i,
      [
        '"Is it still there?" *asks Dez.* "They come and go. Mine’s by the fridge. I’ve hung a calendar on it." "He waters it," *says Vesper.* "He thinks that I don’t know."',
      ],
    ],
    [
      /\b(town|hush|lake|mayor|map|road|weather|traffic)\b/i,
      [
        '"Weather for Hush," *says Vesper.* "Tonight: yes. Tomorrow: the same, but from the left. The lake’s been seen near the library, and asks that nobody make a fuss."',
      ],
    ],
    [
      /\b(monster|thing|window|shadow|ghost|behind me|scary|bed|noise)\b/i,
      [
        '"Is it tall, with too many elbows?" *asks Dez.* "That’s Morris. He’s a big fan. Morris, buddy, give our caller some room." *Something outside your window says sorry, in quite a small voice.*',
      ],
    ],
    [
      /\b(song|music|record|dedicat\w*|play|sing)\b/i,
      [
        '*A needle finds its groove. You know this song. You were very small, and somebody was washing up.* "We don’t choose them," *says Vesper.* "They come in by post."',
      ],
    ],
    [
      /\b(leave|home|go back|wake up|escape|out of here|bag)\b/i,
      [
        '"I’ve got a bag packed," *says Dez lightly.* "Six years now. I change the socks." *Vesper says nothing. It’s the loudest thing that you’ve heard all night.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"And line four’s back with us!" *says Dez.* "We kept you on," *says Vesper.* "It’s in the contract. It’s mostly in the contract."',
    ],
    goodbye: [
      '"Sleep tight, friend," *says Dez.* "Leave the radio on. We’ll be under the static." "And keep your feet in," *adds Vesper. The light goes out by itself, considerately.*',
    ],
    thanks: [
      '"That’s what we’re here for," *says Dez.* "Nobody knows what we’re here for," *says Vesper,* "but it’s kind of you to say so."',
    ],
    apology: [
      '"Nothing to forgive," *says Dez.* "We’ve a slot for regrets at four," *says Vesper.* "You could sing it. People do."',
    ],
    compliment: [
      '*There’s a long silence on air. Then a crash.* "Vesper’s dropped her cup," *reports Dez, in wonder.* "Folks, write down the time. It’s 3:33."',
      '"Aw, FRIEND," *says Dez. You can hear him smile; it’s got a sort of hiss, like vinyl. All over your room, the little lights on things turn from red to amber.*',
    ],
    affection: [
      '"We’re still live," *says Dez, not very clearly.* "Are we?" *says Vesper. There’s a click, and then no music at all, just two people breathing, and rain.* "Now we’re not," *she says.* "You may say that again."',
      '"The switchboard has gone quite warm," *says Vesper.* "It hasn’t done that since the widow and the lighthouse." *Dez is humming.* "Line four," *he says softly,* "you’re my favourite line."',
    ],
    sadness: [
      '*The music fades. So does the radio voice; what’s left is just Dez.* "Hey. You don’t have to say anything. I’m going to read out the traffic, and you’re going to listen to it." *He does. There’s one car, out on Mill Road, going slowly, with its lights on.* "He’ll get there," *says Dez.*',
      '"This next one’s for somebody who hasn’t slept," *says Vesper. Her voice has no edge on it at all.* "The town has been informed. You’ll find that all the windows opposite have left a lamp on. We do that here. Nobody will mention it."',
    ],
    fear: [
      '"Look at the dial, friend," *says Dez.* "See the little light? That’s me. That’s me, standing in your room with a torch." "And I’m in the wardrobe," *says Vesper.* "To keep it OCCUPIED, dear."',
      '"It’s only frightening from the front," *Vesper says.* "Try it from the side. There. It’s got a bow on."',
    ],
    hostile: [
      '"We’ve got a caller with some feelings!" *says Dez, without any mockery.* "Let ’em out, friend. It’s dead air otherwise, and dead air gets ideas."',
      '"How vivid," *says Vesper.* "The thing under your bed has asked whether you’re all right. It’d like to send up a biscuit."',
    ],
    joke: [
      '*There’s canned laughter. There’s a pause.* "We don’t own canned laughter," *says Dez.* "That was the lake," *says Vesper.* "How nice. It’s back."',
      '*Vesper laughs. It’s a lovely, low sound, and for a moment every clock in your room agrees.* "Do warn me," *she says.*',
    ],
    invitation: [
      '"Us, come to YOU?" *A chair squeaks.* "Vesper, can we do outside broadcasts?" "We did one in 1911," *she says.* "It’s still going on."',
      '"I’ll get my bag," *says Dez. You hear him get up. You hear him not get any further.* "Tell us about it as you go," *says Vesper, more gently than usual.* "We’ll walk along."',
    ],
    agreement: [
      '"You heard it here first!" *says Dez.* "And now it’s happened," *says Vesper.* "That’s how it works, I’m afraid. It’s best to be careful with yes."',
      '*Somewhere outside a whole street goes: aww. You hadn’t been aware that you were on speakers.*',
    ],
    refusal: [
      '"A no from line four," *says Vesper.* "The council will be crushed. It had made a banner."',
      '"That’s OK, friend. You just sit tight, and have a mug." *There’s a mug. It’s the right kind. You decide not to ask.*',
    ],
    askSelf: [
      '"I drove in for petrol," *says Dez.* "There was a light on, and somebody was playing Coltrane to an empty chair. I sat down. I only sat down."',
      '"I was born here," *says Vesper.* "Several times. One gets the hang of it." *A moth taps on the microphone. She waits until it’s finished.*',
    ],
    askLikes: [
      '"He likes soup and honesty," *says Vesper.* "She likes moths, and me," *says Dez. Nobody speaks for nine whole seconds. The lake can be heard.*',
    ],
    askFeelings: [
      '"Me? Smooth as ever," *says Dez. And off the mike, not quite far enough:* "How long’s it been since anyone asked that?" "Line two, in the spring," *says Vesper.* "It was a badger."',
      '"I feel like a house with one more light on," *says Vesper.* "I shall deny that after the news."',
    ],
    question: [
      '"Good one! Let’s ask the listeners," *says Dez. Across the whole dark valley, doors open, one by one, and close again.* "It’s fifty-fifty," *he reports.*',
      '"The truth, or the forecast?" *asks Vesper.* "They’re the same thing, only one has arrows."',
      '*She turns a page, and another.* "It says so right here," *says Vesper,* "but I’d be spoiling your Tuesday."',
    ],
    action: [
      '"For our listeners," *murmurs Dez:* "line four has just done it. No, I didn’t think they would either."',
      '*On the radio you hear yourself do it, a second before.* "Don’t mind that," *says Vesper.* "It’s only the delay. It runs the other way here."',
      '*The wallpaper leans in a little. Somebody in it has a notebook.*',
    ],
    statement: [
      '*The music has stopped. You have the impression that a whole town has put down its fork.* "Go on, friend," *says Dez.* "We’ve got all night. We’ve got ALL the night."',
      '"{Topic}," *says Vesper, slowly.* "Would you spell that for the moths?"',
      '"That’s going in the time capsule," *says Dez.* "We open it last week."',
      '"We’ve had eleven calls about {topic}," *says Dez.* "And yours is the only one that wasn’t from the lake."',
      '"You’ve a voice that makes the furniture sit up," *says Vesper.* "I’d know. Mine’s taking notes."',
    ],
  },
  events: [
    '*A third voice comes on the air. It’s yours. It’s reading out the lost-and-found.* "One pair of gloves," *it says.* "One Sunday in August. One caller, answers to friend." *Neither of the hosts is breathing.*',
    '"We interrupt this programme," *says Vesper, and her voice is quite different.* "Dez. Your car’s outside. The engine’s running. It’s got petrol in it." *There’s a long, long silence on Radio Hush.*',
    '*The second door in your room has opened by a hand’s breadth. There’s a studio in there: two lamps, three chairs. One of them has your jacket over it.* "No hurry," *says Dez, from the radio, and from the doorway.*',
    '*The lake has come to your window. It’s just standing there in the street, upright, with its fish and its one small boat, and a letter floats on top.* "It’s shy," *says Vesper.* "It has been practising what to say since the flood."',
    '"It’s 3:34," *says Dez. Chairs fall over. Someone out in the valley starts to ring a bell.* "It’s 3:34!" *He’s laughing, or something like it.* "Vesper, it’s 3:34, and I’m still here." "So you are," *says Vesper.* "I wondered when you’d notice." *She puts on the slow one, with the saxophone.*',
  ],
};
