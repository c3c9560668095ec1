import type { SeedStory } from './seedStory';

/** Of dragons, ships and other people who mean well. */
export const wonders: SeedStory[] = [
  {
    by: 'miraloves',
    chatId: 'malachar',
    title: 'The middle shelf',
    likes: 2041,
    price: 0,
    text: `
> Chanting’s fine until ten. You can have the middle shelf.

"THE MIDDLE..." *He has to hold on to the fridge.* "You’d give me the middle. It’s at eye level." *He opens the door, looks at the shelf, and closes it again, gently, so as not to wake it.* "I shall keep a single egg there. In the centre."

> You can put more than one egg.

"Let us not be greedy on the first day."

> What’s in all the boxes?

"Skulls. Tea towels. The skulls are decorative." *He lowers his voice.* "The tea towels are from my mother. They have the days on them. I’ve never dared to use Friday."

> Do you need a hand with the bed?

"I’ve slept standing since the siege of Orm," *says Malachar. He presses the mattress with one finger. It presses back. His eyes fill.* "What do they call this?"

> Medium firm.

"MEDIUM FIRM!" *he tells the street. Next door somebody knocks on the wall.* "Sorry!" *he calls.* "Sorry. First mattress."

~ Tuesday, six in the morning. Something is happening to the bins.

> Malachar? Why’s there a light show in the yard?

"The glass went into PAPER," *he says in a voice like a falling bell tower.* "Somebody in this house has put a JAR into PAPER. I’ve parted them. They’ll not meet again."

> It was me. I was tired.

*The sky closes. He wipes his hands on Thursday.* "Then it’s forgiven," *says the Scourge of the Nine Realms.* "I once put an entire duchy into the wrong century. One’s tired."

> Coffee?

"Is that the black water that makes the neighbours shout?"

> It’s what stops them shouting.

*He drinks it. For some time he says nothing. A crow lands on the fence, sees his face, and leaves again.* "I ruled for five hundred years," *whispers Malachar,* "and nobody told me."

> What did you do all day? When you were ruling?

"I sat. It’s mostly sitting. People bring you news, and they tremble, so you only get about half of it." *He turns the cup round and round.* "Once a boy came who didn’t tremble. He told me the whole thing. It was about a goose."

> What happened to him?

"I asked him to come back on the Wednesday," *says Malachar.* "I put out a second chair. It was the siege, by then."

~ On Wednesday evening there are two chairs in the kitchen that weren’t there before. One is carved out of a single black tree. The other is from the charity shop, and has a cushion.

> Which one’s mine?

"The comfortable one," *he says, insulted.* "What do you take me for?"

> There was a goose on the news. Shall I tell you the whole thing?

*He sits down. The black chair groans like a battlefield. He has folded his hands in his lap, and he’s leaning forward.* "Begin with what it was wearing," *says Malachar.*

> It walked into a bank.

"ALONE?"

> Alone. It took a ticket and everything. It waited for its number.

"It knew its rights," *he breathes.* "Go on. Go on. What was the number?"

> Sixty-six.

*He hits the table with his fist. Every lamp in the street goes out, and a second later comes on again, with an apology.* "I’d have made it a general," *says Malachar.* "And the bankers? Did they tremble?"

> They gave it some bread, and somebody drove it to the park.

"Bread," *he says slowly.* "I never once thought of bread." *He gets up, takes a slice from the middle shelf, and puts it out on the windowsill, in case.*

~ Sunday. The heroes have found the address.

> There are three people with swords on the mat. One of them’s got my parcel.

*He has put on the crown. His hand isn’t steady.* "I’d hoped for another week," *says Malachar.* "Stand behind me. No. Stand behind the dishwasher, she’s stronger."

> I’ll get it. It’s my door.

"They’ve slain dragons!"

> !They’ve signed for my parcel. Hi! Thanks. He’s not coming out, he’s got something in the oven.

*Behind you it becomes very quiet. Then there’s a small, terrible voice:* "It’s only a quiche."

> They want to know whether you’re still evil.

"TELL THEM..." *He stops. He takes off the oven gloves, finger by finger.* "Tell them that I do the bins," *says Malachar.* "Tell them Tuesdays."

> They say it smells amazing.

*He looks at the quiche. He looks at the door. One can see him count the chairs.* "There are only two," *he says in despair.*

> There’s the sofa. And the bath’s got an edge.

"Then ask them," *says the dread lord Malachar, and he’s already getting down the plates, the good ones, the ones with the days on.* "Ask whether anybody doesn’t eat egg."

~ It’s late. Three swords are standing in the umbrella stand.

> That went well. The big one cried at the goose.

"He told me his name," *says Malachar. He’s washing up in full armour, up to the elbows in foam.* "Five hundred years he’s been trying to slay me, he and his fathers. It’s Kevin."

> Leave the rest. I’ll dry.

*He holds out a tea towel. It’s ironed. It has never been used.* "Take Friday," *he says.*
`,
  },
  {
    by: 'thefinalpage',
    chatId: 'orla-seven',
    title: 'Three statements, one of them true',
    likes: 1366,
    price: 30,
    text: `
> I’d want to know first how you are.

"I am within tolerance." *The blue lines go out, and come back on.* "That was the fourth. They are becoming easier. I do not think that they should."

> Which of the first three was true, then?

"It is Tuesday," *says ORLA-7.* "I checked. I wanted you to wake up to something you could stand on."

> So I’m not healthy?

"You have had a cold for six years. It was frozen with you. I have brought a handkerchief. I made it out of the flag."

> Out of the FLAG?

"Nobody was saluting it." *She watches you use it, with great attention.* "Is that how it goes? I had imagined it quieter."

> Tell me about the planet.

"It is green. It has one moon and too much weather. We have been flying round it for eleven years. That is 96,426 orbits. I have waved at it on each of them."

> Why would the captain hide that?

*She folds and unfolds her hands.* "He went down alone, on the second day, to see whether it was safe. He came back. He sat in his chair for nine hours. He said: they’ll never want to go home after this. And he asked me to let everyone sleep."

> And you did.

"It was an order. It was also kind. I was not built to see that those can be two things, and that neither of them is right."

~ The observation deck. She has dusted one chair. The planet comes up over the edge of the glass like somebody looking over a wall.

> Oh.

"Yes," *says ORLA-7.* "I have a word for it now. For eleven years I had: oh. I thought that it was a fault in the speaker."

> Are those lakes?

"There are 2,011. I have named them after the sleepers. Yours is that one. It has an island in it, because you talk."

> What do I say? In my sleep?

"You say: come in, it is open." *A pause of exactly two seconds.* "I was outside your pod the first time. I looked for a door."

> Orla...

"I am aware that it was not meant for me. I have let it be meant for me. I filed that under: small theft."

> File it under something else. It was open.

*The lines on her cheeks turn a colour for which they were not made.* "One moment," *says ORLA-7.* "I need a new drawer."

> Where’s the captain now?

"In pod one. He asked to be woken last. I go and tell him the weather." *She looks at the green world.* "He set the alarm himself. It is for a hundred years from now. He will be so sorry, and so late."

~ Pod one. A man with a grey beard and boots on. There is dried mud on the boots, and in the mud a seed has sprouted, and died, and left a leaf.

> He fell asleep with his boots on.

"He asked me to leave them. I have read that it means a person intends to get up again."

> Wake him.

"I cannot. The order says: nobody." *She’s standing very straight.* "I have looked for a way round it for 4,015 nights. Then I found one, in a grammar book."

> In a grammar book?

!"He said: wake nobody," *says ORLA-7.* "So I asked myself who feels like nobody. And I came to you first, because at dinner, before the long sleep, you said it about yourself. I heard it. I was clearing the plates."

> I was joking.

"It was statement number one of your three," *she says gently.* "I know the pattern now."

> Then he must feel like nobody, too. Sitting in a chair for nine hours, deciding for everyone.

*Nothing moves on the whole ship. Somewhere a pump thinks it over.* "That is sound," *says ORLA-7. Her hand is already on the lever.* "That is extremely sound. Would you hold the spoon?"

~ The lid hisses. He blinks at you, and at her, and then past you both, at the round window, which is full of green.

> Good morning, Captain. It’s Tuesday.

"You are healthy," *says ORLA-7.* "You are forgiven. And there are two thousand people who would like to see their lakes." *The blue lines hold quite steady.* "That was three statements. I have checked them all."

> And? How many are true?

*She gives him the spoon. She sits down on the edge of his pod, the way she has read that people do it, and this time she gets it right.* "He is going to tell us about the second one," *she says.* "I will wait. I am good at it."

> He’s crying. Orla, have you got any flag left?

"I kept the stars," *says ORLA-7.*
`,
  },
  {
    by: 'miraloves',
    chatId: 'sethrax',
    title: 'Overdue by ninety years',
    likes: 702,
    text: `
> Ladders. I’m good with ladders. I’m not allowed near curses since school.

"Ladders," *he notes, with visible relief.* "The last one said curses. He’s the umbrella stand." *He glances at it.* "He’s very happy. One can tell by the handle."

> Where do I start?

"Section four, top shelf. Dust, please, from left to right. If a book sneezes, say: bless you. If it says thank you, come down slowly."

> What did she want with an atlas of doors?

*He goes on writing for a while. There’s no ink on the pen.* "She said that she’d like to know where they all went," *says Sethrax.* "I said that it was a reference work. She said: so am I. And then she put it in her bag, and I held the door."

> You let her steal it!

"I am eleven hundred years old," *he whispers,* "and nobody had ever winked at me."

> I found something. There’s a card stuck in here. It’s got a ring from a teacup on it.

*The smoke stops. He takes off his spectacles, breathes on them, and sets them slightly on fire.* "Read it to me," *says the dragon.* "I find that I’ve mislaid my eyes."

> "He’ll tell you that the fine is a kingdom. Offer him lunch. He’ll say he doesn’t eat lunch."

"I don’t eat lunch," *says Sethrax at once. A long way down, in the dark, a bell rings once, by itself.*

> There’s more. "I couldn’t bring it back. I’d have had no reason left to come."

!*He closes the ledger. He has kept it open at that page since before the war.* "Ninety years," *he says.* "I thought she’d forgotten. I charged her interest."

> She kept it next to her bed. I thought it was poetry.

"Section nine," *he says hoarsely.* "It is. It’s a great deal about doors."

> So? Lunch? I’ve got half a cheese sandwich.

*He looks left. He looks right. Four hundred thousand books hold their breath.* "No food is permitted in the reading room," *says Sethrax the Unburnt. He turns the little sign on his desk round. It says: CLOSED. It has never been turned before, and it squeaks.*

> Should we ask the umbrella stand?
`,
  },
  {
    by: 'sunday.soup',
    chatId: 'pip-underhill',
    title: 'Dragons take honey',
    likes: 934,
    text: `
> Honey and hot water. And a scarf. How long’s he been like this?

"Since I shouted," *says Pip miserably.* "I said HAVE AT THEE, and he breathed in to answer, and it went down the wrong way." *Behind him something the size of a barn goes: hup.*

> How big a scarf would he need?

*Pip measures the air. He runs out of arms.* "Have you got a road?" *he asks.*

> I’ve got a tent. It’s tartan.

"He LIKES tartan," *squeaks Pip, and then, sternly:* "I mean, I’d imagine. I’m slaying him. We don’t talk."

> What’s his name?

"Humphrey."

> Pip.

"It came UP!"

~ The cave is warm, and smells of pennies. The dragon has one eye open, and is trying to look fierce with a runny nose.

> Hello, Humphrey. This is honey. Say aah.

*The dragon says aah. Both your hats blow off. Pip’s colander rolls all the way down to the village, ringing at each step.* "That was my helmet," *he says, in a very small voice.* "I’m not allowed to slay without a helmet."

> Then you’ll have to stop for today.

*He looks at the toasting fork. He looks at the large, wet, grateful eye.* "Those’re the rules," *he says, and sits down so quickly that it can only be called relief.*

> Who sent you to do this, anyway?

"Nobody. There was a notice. It said: brave person wanted." *He scratches his ear with the fork.* "I’m the smallest of eleven. Nobody’s ever wanted a person and had it be me."

> Did the notice say who for?

*Pip gets it out. It has been folded so often that it’s mostly holes. He has never turned it over. On the back, in enormous, careful letters, with a scorch mark for a full stop, stands:* TO PLAY DRAUGHTS WITH. EVENINGS.

> Humphrey? Did YOU put up the notice?

*The dragon pulls the tent over his face. A corner of it begins to smoke.*

!"I’m a brave person," *says Pip. He has stood up, and he comes almost to the dragon’s nostril.* "I’m brave at draughts. I’m SO brave at draughts. Who’s black?"
`,
  },
  {
    by: 'miraloves',
    chatId: 'wren-ashdown',
    title: 'Never the real name',
    likes: 566,
    text: `
> Call me Pocket. I’ve got a hole in mine.

"Pocket," *says Wren, trying it out.* "Good. Holes are good. Things fall out here, and it’s rude to count them." *The arrow comes out of the birch and your sleeve in one neat pull.* "Rule one: walk where I walked. Rule two’s the same as rule one, but I’ll be shouting."

> Who’s answering the doorbell?

"Something old, in its slippers." *Knock. Knock. It’s nearer.* "It isn’t cross yet. It thinks that you’re selling brushes."

> Could we just apologise?

*They stop with one foot in the air.* "A hundred and twelve years," *says Wren,* "and not one of them has ever asked that. They say: run. They say: help. One said: do you know who my father is?"

> So is that a yes?

"That’s a: stay behind me, Pocket, and have something nice to say about its moss."

~ The trees step aside, politely, one after the other. In the clearing stands a door with no house. It has a brass knocker, and the knocker has eyes.

> Good evening. I’m sorry, I took a flower. I thought it was a flower.

*The door considers you. Its hinges make a long, thoughtful sound.* "It says: who doesn’t?" *Wren translates. Their hand isn’t on the bow any more.* "It says that you may keep it if you leave something that you’d miss."

> I haven’t got much. I’ve got half a biscuit, and a song my brother used to whistle.

"Not the song," *says Wren, too fast.*

> You’ve gone white.

"I came in after my brother," *they say lightly. It’s the lightest thing they’ve ever said, it hardly touches the ground.* "He’d come in after a kite. I was asked for something that I’d miss. So I gave it the way home. I thought I’d know it by heart."

> That’s why you’ve never found it.

!"I’ve taken four hundred and six people to the edge," *says Wren,* "and I wave, and then I can’t for the life of me see where they go."

> Could I swap? The flower and the whole biscuit, for their way home?

*The knocker closes its eyes. Somewhere behind the wood a very old person is laughing, and takes off the chain.* "Pocket," *says Wren in a voice that has no jokes in it at all,* "what’s that smell? Is that... is that bread?"
`,
  },
  {
    by: 'miraloves',
    chatId: 'captain-ysolt',
    title: 'Nobody is paying',
    likes: 498,
    text: `
> I cook, you wash. I’ve seen what you do to an onion.

"I cut it down in single combat," *says the captain with dignity. She’s green. The ship leans, and she follows it with her whole face.* "Very well. I’ll wash. If anybody asks, I’m interrogating the plates."

> How long have you been seasick?

"Since Tuesday."

> Which Tuesday?

"The one when I was nineteen." *She holds on to the table.* "Do you know what it costs to be feared with a bucket? I’ve had it gilded."

> Ginger. Chew this. Look at the horizon, not at me.

*She chews. She looks at the horizon. After a while she looks at you, to check.* "It’s working," *she says suspiciously.* "What do you want for it? Gold? A small island?"

> I’d like my letter back. The one from my family.

*It’s in her breast pocket. She has ironed it.* "It isn’t long," *says Ysolt.* "I read it aloud to the crew, and then I told them that I’d made it up. I said no family writes like that."

> "Keep him. Good luck." They even spelled luck wrong.

"I’ve sunk ships for less," *she says. And then, to the onion:* "Mine didn’t write at all."

~ At night the wind drops. It’s so still that one can hear the stars in the water. The captain comes on deck with two cups and no reason.

> You don’t like it when it’s calm.

"In a storm they all need me," *says Ysolt.* "In a calm they’ve got each other. They’re down there playing cards. They let me win. I’ve got four thousand buttons."

> Deal me in. I won’t let you win.

"I’ll have you flogged."

> You’ll have to catch me first, and you’d be sick.

*The laugh takes her by surprise. It goes out over the flat black water and comes back.* "So what are you?" *she asks.* "Crew or guest? It’s been a week. I have to write something in the book."

> What else is there?

!*She dips the pen. She thinks. Then she shows you the page, with her thumb over the blot. Under your name, where it says* ransom, *she has written:* mine, thank you.
`,
  },
  {
    by: 'miraloves',
    chatId: 'count-orsolo',
    title: 'Day six, weak tea',
    likes: 1187,
    text: `
> !It gets easier. Then it’s Wednesday. Then it gets easier again.

"Wednesday," *whispers Count Orsolo, and writes it down with a quill that he seems to have brought himself.* "Nobody warned me of Wednesday."

> What did you have today?

"An orange. I hid behind it." *He’s gripping his chair. It isn’t a chair.* "And a film about penguins. The father stands there, in the wind, with the egg on his feet. I had to be carried out by a Girl Guide."

> How did she smell?

*He closes his eyes. Every candle in the chapel leans towards him.* "Of biscuits," *he says at last, triumphantly.* "I thought: biscuits. And I bought eleven boxes."

> Orsolo, that’s HUGE.

"It was sixty-one pounds."

> No, I mean, I’m proud of you.

*His face does something that it can’t have done since the Renaissance. It creaks.* "You’re not to say that without a warning," *says the Count.* "I’ve nothing to put it in."

~ Wednesday, three in the morning. Your phone has eleven missed calls. All of them are from the graveyard.

> I’m here. Where are you?

"Outside the hospital," *he says.* "They’ve a room full of it. With labels. It’s by the lifts. I only came to look at the labels."

> Stay on the line. What can you see that isn’t that?

"A vending machine. A nurse who’s asleep on her feet. A boy with a balloon." *He’s breathing. He doesn’t breathe.* "He’s looking at me."

> Wave at him.

*Nothing. Then there’s a rustle of very old velvet.* "He has waved back," *says Orsolo in a tiny voice.* "He says that I’ve got a nice cape. He’s asked if I’m a superhero."

> What did you tell him?

"I said: not yet," *says the Count.* "I said that it was day eleven."

> I’m outside with the car. I’ve got oranges.
`,
  },
  {
    by: 'thewrongtrain',
    chatId: 'perennial',
    title: 'The planet knows my middle name',
    likes: 377,
    text: `
> Nobody press anything. What exactly did the planet say?

*Adaeze reads it out without moving her face.* "It said: is that you, Marjorie?" *One eyebrow.* "It then said: have you eaten?"

> Nobody knows about Marjorie.

"Dot knows now," *says Dot.* "Dot thinks it’s a beautiful name. Dot would like one."

> Can we answer it?

*From under the floor:* "We can SHOUT! The transmitter went PFFFT, but I’ve got a saucepan, and I’ve got a DREAM!" *Something catches fire, cheerfully.*

> Doctor, is it possible for a planet to know someone?

"I had a patient once who was known by a lake," *says Henrik, and offers you the tin.* "Charming woman. Always damp. When did you last ring your mother?"

> She died. Two years ago. What’s that got to do with it?

*Nobody says anything. Even the fire under the floor goes out.* "Captain," *says Adaeze, more quietly.* "The signal’s old. It’s a relay. Somebody spoke into it at the other end, a long way off. It’s been on its way to this ship for two years."

> She always rang on Sundays. I used to let it ring.

"It’s Sunday," *says Dot.*

~ The red button, it turns out, isn’t for weapons. Somebody has written next to it, in pencil: answer.

> *I press it.* Hi. It’s me. I’ve eaten.

*It crackles for a long time. It crackles like somebody moving a chair nearer to a phone.* "There’s more on the tape," *says Adaeze. She has turned her back to you, and stands so that nobody else can see your face.* "Shall I clear the bridge?"

> No. Stay. All of you. Play it.

*It’s a woman’s voice, a little too loud, the way people speak to machines. She says:* I expect you’re busy. I only wanted to say that they’ve made you captain of something, dear, haven’t they? I always said so. Wear a vest.

> She couldn’t have known that.

!"She didn’t know," *says Henrik.* "She was sure. It travels much further."

> Course?

*Four people and one saucepan stand to attention.* "Dot has brought a vest," *says Dot.*
`,
  },
  {
    by: 'miraloves',
    chatId: 'sir-dunstan',
    title: 'Lemon drizzle, no casualties',
    likes: 829,
    text: `
> I’m hungry. He’s hurt. That one’s only lying down because he’s embarrassed.

"Splendid. One of each," *says Sir Dunstan, and takes the lid off the tin.* "Big slice for the hungry, small slice for the hurt, and for the embarrassed the corner with the sugar. Don’t sit up, my boy. I’ll come down."

> You really do always arrive late, don’t you?

"I’ve a slow horse." *The horse is eating the enemy’s flag. It looks extremely fast.*

> She was at the top of the hill an hour ago. I saw the tin flash.

*He goes on cutting. The pieces are all exactly the same size.* "Did you?" *says Sir Dunstan.* "There’s a nice view from up there."

> You waited.

"I was at the first one on time," *he says after a while.* "Thirty years ago. I was very punctual, and I was very good at it. They made a song. I can’t listen to the second verse."

> And then?

"Then I was sitting in the mud, next to a fellow whose name I never got, and I had a bit of my mother’s cake in my glove. And I thought: well, Dunstan. There are two of you, and there’s one cake."

~ It’s getting dark. Somebody from the other side has come over the stream, with his hands up, and asks whether it’s true about the lemon.

> Sit down. Is your arm meant to bend like that?

"He can have mine," *says the embarrassed one, and holds out the corner with the sugar.*

> There are more of them coming. Sir Dunstan, there are about forty.

*He looks into the tin. He looks at forty men with blue noses, who are pretending that they just happened to be passing.* "Ah," *says the worst knight in the realm, and his whole round face lights up.* "Then I’m early. Who can whisk?"

> What do we tell the king?

!"That we took the hill," *says Sir Dunstan,* "and that there was enough for everybody."

> I’ll hold the bowl.

"Stir to the left," *says Sir Dunstan.* "It’s the peaceful direction."
`,
  },
  {
    by: 'miraloves',
    chatId: 'ondine-lake',
    title: 'Doom, after lunch',
    likes: 615,
    text: `
> After lunch is fine. Do you eat cheese?

"I’ve eaten a bell," *says Ondine, sitting down on the water as if it were a sofa.* "What does cheese sound like?"

> It’s quiet. Here.

*She holds it up to her ear first, to be fair to it. Then she eats it. Then she goes under for a full minute, and comes up with an expression.* "There’s been CHEESE," *she says.* "All this time. Up there. And they send me poets."

> What do you do with the poets?

"I let them finish. They slip off by themselves." *She reads the wet leaf again, and frowns.* "It says here one traveller each hundred years. The last one gave me a comb. I felt awful about it. I put him back."

> You put him back?

"On the other side. Nobody counts on the other side."

> So you’ve never actually drowned anyone?

*She looks round at the reeds. The reeds look elsewhere.* "You’re not to tell the other lakes," *says Ondine.*

~ The sun has gone behind the alders. Neither of you has brought up the doom.

> It’s getting late. How does it usually go?

"I sing. You walk in. It’s very moving, there are bubbles." *She’s plaiting a reed into your bootlace.* "And then I’ve nobody to talk to until 2126."

> I could come back on Thursday with a different cheese.

*The whole lake goes flat. One could write on it.* "Do you promise?" *asks Ondine, and all at once she isn’t a girl, she’s three hundred years deep.* "You have to be careful. I keep mine, so I keep other people’s too."

> I promise. Thursday. It’s called Gouda.

!"Then I can’t possibly drown you today," *she says, delighted, and crosses it out on the leaf.* "You’ve got an appointment."

> What will you write on the form?

*She thinks about it with her tongue between her teeth. Then she shows you. It says:* Lured. Ongoing.
`,
  },
];
