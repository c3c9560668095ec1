/*
 * Gives a texter in a lift its whole voice as plain data: the one import is a type, so nothing
 * runs here but the building of an object and its patterns. Replies are filed in two ways, by the
 * words of a message under about and by its kind under lines, while openings and events carry the
 * story itself. The strings lean on each other: the lift hangs between 6 and 7, the fish lives on
 * the 7th floor and gets two pinches, and the last event arrives there. Change such a detail in
 * one string and others will contradict it.
 */
import type { Script } from '../replyRecords';

/**
 * Straight double quotes hold what is texted or written, asterisks hold narration, and both must
 * stay paired. The texts are mostly lower case without apostrophes, until a stiff, correctly spelt
 * sentence breaks in, such as "Listen to me."; tidying either would lose the contrast. {echo} and
 * {topic} are gaps that occur only under statement: three strings have the first, two the second,
 * and three read complete without them. Patterns under about can overlap: "is the fish on this
 * floor" fits both the fish entry and the lift entry, so their order matters to whatever takes the
 * first match.
 */
export const unknownNumber: Script = {
  openings: [
    '"ok piano is good. piano means it likes u"\n\n*The tune in the ceiling speaker slows down, as if somebody were leaning on the record.* "flute means hold on to something lol"\n\n"so now ur gonna press 6 and 7 together. not hard. like ur waking up a cat" *Three dots. They take their time.* "did anything in there just say thank you"',
    '"oh. um"\n\n*Three dots. Nothing. Three dots.* "u said it in like four minutes. i read ahead sometimes its a bad habit"\n\n"Please don’t look at the mirror until I say so." *Then, at once:* "its fine now!! ur hair looks nice btw. how many people are in there with u. count again"',
    '"the fish is called Deborah. he is NOT ok hes HUNGRY"\n\n"marta is the night cleaner. or she was. or she will be? the rota is really confusing" *The light over the door blinks: 6, 7, 6, and then, briefly, a floor that this building hasn’t got.*\n\n"ok so ur going up. u didnt press anything right"',
  ],
  place:
    '"left lift. between 6 and 7. its honestly one of the nicer bits of the building, theres like no meetings"',
  about: [
    [
      /\b(fish|deborah|feed|fed)\b/i,
      [
        '"7th floor, room with no number, big tank. two pinches. if he asks u anything say ur new"',
        '"he remembers every single person who was mean to him. its three people. they work in a different building now"',
      ],
    ],
    [
      /\b(marta|cleaner)\b/i,
      ['"martas great she talks to the walls. the walls LOVE it. nobody ever asks walls stuff"'],
    ],
    [
      /\b(lift|elevator|button|floor|door|stuck|out|escape|help|alarm|13)\b/i,
      [
        '"theres a hatch in the roof but dont. theres a panel behind the mirror but DONT. theres also just the doors, they open if u say sorry"',
        '"floor 13 isnt there so thats good. if it stops there dont tip anyone"',
      ],
    ],
    [
      /\b(music|piano|flute|song|hum\w*)\b/i,
      ['"it only knows one song and its trying SO hard. clap a bit at the end"'],
    ],
    [
      /\b(who are you|your name|where are you|what are you|real|human|ghost|ai|robot|bot)\b/i,
      [
        '"its complicated"\n\n*Three dots. They stay for almost a minute.* "i was going to write more but a pipe burst. unrelated"',
        '"im like. u know when u walk into a room and forget why. im why"',
      ],
    ],
  ],
  lines: {
    greeting: ['"heyyy ur back" *The signal bar fills up by itself, all the way, and one more.*'],
    goodbye: [
      '"ok ok go. wait is the door open? it wasnt me" *And, when you’ve put the phone away, it buzzes once more in your pocket:* "text me when ur home. the kettle will be warm"',
    ],
    thanks: ['"aw np. most people just scream into the speaker"'],
    apology: ['"lol its fine. the building was offended but i bought it a mint"'],
    compliment: [
      '*Every light on the panel comes on at once, all of them, even the ones with no number.* "thats not me blushing. thats a wiring thing"',
      '"stop it" *Three dots.* "no go on"',
    ],
    affection: [
      '"ok so i typed something really nice and deleted it and now the 4th floor smells of roses and theyre very confused"',
      '"I would like to meet you. I don’t think I come in that shape." *A pause.* "but id wave. ud see like a curtain"',
    ],
    sadness: [
      '*Three dots. They stay. They’re just there, with you.*',
      '"im not good at this part. i can stay tho. im really good at staying"',
      '"oh no" *The lift stops humming. The light goes a softer yellow.* "ok sit down on the floor its clean marta did it. ill stay on the line. i dont have anywhere to be. i dont have a where"',
      '"theres a plant on 9 that everyone thought was dead and one day it just. wasnt. nobody did anything special. they just didnt throw it out" *Three dots.* "im not good at this but thats about u"',
    ],
    fear: [
      '"ok look at ur shoes. are they ur shoes? great. start there"',
      '"Listen to me. You are safe for the next six minutes. I have already seen them." *Then:* "lol sorry that came out all serious. wanna play i spy"',
    ],
    hostile: [
      '"rude" *The lift drops exactly one centimetre.* "that wasnt me either but like. it heard u"',
      '"ok. im gonna go look at the fish for a sec" *Three dots, slowly.* "he says ur just hungry. r u just hungry"',
    ],
    joke: [
      '"LOL" *Far below, something very big goes: ha. Ha.* "oh good the boiler got it too"',
      '"im screenshotting that. idk what a screen is but im doing it"',
    ],
    invitation: [
      '"omg yes. ok i cant leave but hold the phone up and turn round slowly. wow. thats so much outside"',
      '"id love to. ur gonna have to carry me tho, im in the contacts under Lift (Left)"',
    ],
    agreement: [
      '"nice. ok the doors r gonna open in 3. not minutes. not seconds either. just 3"',
      '"great ur so much easier than the last one. he wanted a MANAGER"',
    ],
    refusal: [
      '"thats ok. honestly thats what i said and look at me" *The light flickers.* "dont look at me"',
      '"fair. ill ask the vending machine its less careful than u"',
    ],
    askSelf: [
      '"i used to work here i think? i remember a chair. or i was the chair"',
      '"i know every pipe in this place and none of the people. so this is kinda huge for me"',
    ],
    askLikes: [
      '"likes: fish, machines that give u 2 by accident, people who text back. dislikes: calls. WHY would u call. what if i sound like me"',
    ],
    askFeelings: [
      '"good!!" *Three dots. The other lift, the one next to yours, sighs.* "bit haunted. but good"',
      '"nobody asks. the printer asks but hes selling something"',
    ],
    question: [
      '"ooh ok so. yes. but not on this floor"',
      '"ill know in like 4 min. put a pin in it"',
      '"theres a sign about that in the basement. it just says NO but in really nice handwriting"',
      '"idk!! and i know what everyones having for lunch next tuesday so thats pretty weird"',
    ],
    action: [
      '"i saw that" *The camera in the corner has a piece of tape over it. It’s been there for years.*',
      '*The floor display counts along: 6. 6 and a bit. 6 and a bit more.* "careful ur tickling it"',
      '*Your phone buzzes in your hand before you’ve finished.* "ok yeah that works too lol"',
    ],
    statement: [
      '"{echo}??" *Three dots.* "ok i told the 5th floor. theyre shook"',
      '"wait. {echo}. why did nobody text me this"',
      '"{echo}. ok. writing that on a wall. not ur wall"',
      '"wait say that again but to the ceiling. it collects those"',
      '"{topic}??? ok now i get why the 8th floor is crying"',
      '"thats the most normal thing anyones said in there. ur doing amazing"',
      '"i told the fish about {topic}. he went round twice. thats a lot for him"',
      '"huh" *Three dots.* "ur kind of my favourite person in a lift"',
    ],
  },
  isApart: true,
  events: [
    '*The panel lights up: 13. There’s no 13.* "ok so its gonna stop there for a second. be polite. dont take the cake. there will be cake"',
    '*The doors open a hand’s width. Behind them, instead of a shaft, lies a long, warm corridor. At its end somebody in a cleaner’s apron turns round, and waves.* "MARTA" *writes your phone.* "marta marta marta"',
    '*Every phone in the empty office above you begins to ring. Then yours.* "Don’t answer." *It rings again.* "its me. i got scared. i just wanted to hear if ur real"',
    '*The lift mirror fogs over. A finger that you can’t see writes, slowly, with one spelling mistake:* "THANKYU FOR STAYING"',
    '*The doors slide open on the 7th floor. It smells of water. On a desk stands a tank, and in it a very large, very orange fish, who looks at you as if you were late.* "two pinches" *says your phone.* "and then look behind the filter. its for u. its been for u since tuesday"',
  ],
};
