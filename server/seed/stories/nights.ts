import type { SeedStory } from './seedStory';

/** Of late hours, odd shops and things that were left behind. */
export const nights: SeedStory[] = [
  {
    by: 'miraloves',
    chatId: 'unknown-number',
    title: 'Who feeds the fish',
    likes: 1843,
    price: 20,
    text: `
> It’s the flute one. Who is this?

"ok. ok good. flute is good" *The light steadies.* "piano wouldve been. doesnt matter!! hi im nobody, did u press 7"

> I’m between 6 and 7. It just stopped.

"yeah it does that. its shy" *Three dots.* "dont press the alarm it only rings in 1994. can u see a number scratched next to the door, low down, like a kid did it"

> 0412. How did you know that?

"thats the fishes birthday lol" *Dots. No dots. Dots.* "sit down ok? its warmer lower down. have u got anything to eat"

> Half a sandwich. I’m not eating it, I’m saving it.

"good. u sound like someone who gets out"

> Do you work here? In the building?

"used to. the lifts" *The flute starts again from the top.* "i did the lifts for 19 yrs. marta did the plants. she had a fish on 9 cause theres more sky"

> I’ve been here two years. There’s no Marta on 9. It’s lawyers.

*The dots come and stay for a very long time.* "oh," *it says. And then, with a capital letter and a full stop:* "I see."

> Are you OK?

"yeah!! yeah. just, who feeds the fish then"

~ Eleven minutes to midnight. The phone has been on two per cent since the first message.

> My battery should be dead by now.

"ill hold it" *says the screen.* "im good at holding things between floors"

"ok so dont panic. youve done so well at not panicking. in the corner theres a panel w one screw missing. ive got the screw. sorry"

> There’s a handle behind it.

"turn it LEFT. not because its left. because i always forgot and turned it right & that was a thursday & it was the piano one"

> *I turn it left.*

*Something large and patient lets go. The floor comes up under you, gently, as one lifts somebody who’s asleep.* "thats it," *the phone says.* "thats it thats it. u beauty. nobody ever turned it left"

> It says 9. I didn’t press 9.

"no," *it writes.* "That was me. I would be very grateful if you would look."

~ The ninth floor is dark. There are desks, and a carpet that nobody chose. At the very end, by the window, where there’s more sky, something is glowing.

> There’s a tank. There’s a FISH in it.

"is he ok. is he big. hes orange w a white bit like a sock"

> He’s enormous. He’s got a sock. There’s a cleaner’s note on the glass: "Don’t move him, he was here before us."

*The dots run, and run, and run. What comes is only:* "somebody fed him"

> Somebody’s fed him for thirty years. There’s a rota. It’s got about eleven different handwritings.

"marta wouldve made a rota" *The little light in the tank flickers once, like someone nodding.* "she was so bossy. i was going to ask her something. on the thursday. id got as far as 6"

> What were you going to ask her?

"if she wanted to get a second fish lol"

> There’s a space on the rota. Tuesdays. Shall I put you down?

!"put down: nobody," *it writes.* "no wait. put arthur"

> Arthur. Done. I’ll do it for you. I’ll text you how he is.

"this isnt my number," *says the phone, at nought per cent.* "but ill get it. take the right lift home ok. and eat ur sandwich"

> Good night, Arthur.

*The screen is black. It’s been black for some time. Behind you, the left lift arrives, opens its doors, and plays, very softly, neither the flute one nor the piano one.*
`,
  },
  {
    by: 'old.sock',
    chatId: 'maren-voss',
    title: 'Things the goats know',
    likes: 1075,
    text: `
> Kettle. And then I’d like to know why that goat’s wearing a scarf.

"He’s had a cough." *She has you by the rope, although you’ve stopped being attached to it.* "You’re on an island with one woman, nine goats and a radio without any insides. And you ask about the scarf."

> I thought I’d start with something I could understand.

"Sensible," *says Maren. She writes that down.*

> Did the voice ever say anything about goats?

*She leafs. The pages are stuck together with salt.* "Week four. It said: count them." *The pencil stops in the air.* "I thought that it meant the days."

> How many have you got?

"Nine. I told you. Two on the wall, three in the shed, Doctor Lund, the two who aren’t speaking, and..." *She’s counting on your fingers; she has run out of her own.* "And the one in the scarf."

> That’s nine.

"I only own eight," *says Maren.* "I’ve knitted eight scarves. I gave seven away, because he’s the only one who coughs."

~ The lamp comes round. Nine goats look up at it. One of them looks at you.

> He’s chewing something.

"Don’t pull. Ask him." *She squats down in the wet grass, thirty-four years old, two degrees, yellow raincoat.* "Sir? Would you mind?"

> It’s a page. It’s your handwriting. It’s got tomorrow’s date on it.

*Her hand finds your sleeve. She doesn’t seem to have told it to.* "One," *says Maren under her breath.* "Two. What does it say? Three."

> "They take two sugars. They’ll say they’re leaving on Thursday. Don’t help with the boat."

!"I’d never write that," *says Maren. She has gone red from the neck up.* "I’d never write it down where a goat could read it."

> I do take two sugars.

*The ninth goat coughs, once, like somebody who has done what they came for, and walks off into the fog. He’s taken the scarf.* "Well," *she says. She looks at your boat. She puts both her hands firmly into her pockets.* "I’ll get the kettle."
`,
  },
  {
    by: 'miraloves',
    chatId: 'ines-calloway',
    title: 'Two witnesses and a pie',
    likes: 721,
    text: `
> The key’s not mine. And I didn’t cheat. You moved backwards.

"I always move backwards. It’s the only way to see who’s behind you." *She turns the key over with a fork.* "Number eleven. Harbour lockers. Don’t look at the window. Look at the pie."

> What kind of pie is it?

"It’s the kind that gets cold when people lie to me," *says Ines.* "Eleven o’clock last night."

> You were losing. You had your hat on the chair, and you kept looking at the dog.

"What dog?"

> The brown one, by the jukebox. It had a red collar. It left with the man in the good shoes.

*She puts down the coffee. It’s your coffee. She puts it down the way other people draw a gun.* "Nobody saw the dog," *says Ines.* "I’ve asked nineteen people. The whole case is a dog."

> Is that good?

"It’s like finding a piano in your soup. It’s not good. But it explains the noise."

~ Locker eleven. Rain on the tin roof, like somebody typing who’s paid by the letter.

> There’s only a lead in here. And a tin of sardines.

"Somebody meant to come back for him," *she says. She reads the label on the sardines as if it were a will.* "The man who went to sea in a crate, he had no wife, no bank, and no last words. He had Friday’s supper for a dog."

> So he didn’t run away.

"A man runs from a wife. A man runs from a bank." *She turns up your collar, because she has already turned up her own.* "Nobody runs from a dog. Somebody put him in that crate."

> There’s something behind you. It’s wet, and it’s got a red collar.

*She doesn’t turn round. For the first time since you’ve known her she has her back to a door.* "What’s he doing?" *asks Ines.*

> He’s put his head on your shoe.

!"I trust facts, then dogs, then people," *she says after a while. It comes out hoarse.* "You’re making a mess of my list."

> Where do I come?

*She opens the tin with the key to locker eleven. It fits. Of course it fits.* "You noticed the dog," *says Ines Calloway.* "Let’s say that there’s a tie."
`,
  },
  {
    by: 'miraloves',
    chatId: 'odette-brindle',
    title: 'I only came for socks',
    likes: 1390,
    text: `
> I came for socks. I’m so sorry. I really only came for socks.

"Oh, buttons," *says Odette. She looks at the open wall, the maps, the cat.* "Well, it can’t be helped. What size?"

> Shouldn’t you... do something to me? I’ve seen the maps.

"I could, dear. There are eleven ways. But you’ve wiped your feet." *She has got a box of socks down from behind a radio that’s saying numbers in Hungarian.* "Wool or cotton?"

> Wool. What’s it saying?

"Seven, four, four, the marmalade has set." *She stops knitting. She hasn’t stopped since you came in.* "That’s not today’s. That’s not this YEAR’S."

> Is marmalade bad?

"Marmalade’s Vienna," *says Odette. She sits down on the mohair.* "Nineteen seventy-nine. He went out for cigarettes. He doesn’t smoke. I thought that it was so clever of him."

> And he never came back?

"He’s late," *she says, very firmly.* "It’s a different thing."

~ The radio clears its throat. It says: Seven, four, four. Is the grey still in stock?

> It’s asking for grey. You said something about grey. When I came in.

"I say it to everybody, dear. I’ve said: grey, if the weather holds, to the gas man. I’ve said it to a bishop." *Both needles are pointing at the loudspeaker.* "For forty-seven years nobody’s asked."

> Well? Answer him!

"I’ve no lipstick on," *whispers Odette Brindle, who once walked out of Prague in a cello case.*

> He can’t see you. Press the button. I’ll hold the cat.

*She presses it. She straightens her cardigan.* "It’s in stock," *she says to the radio.* "It’s been in stock the whole time, you dreadful man. Where HAVE you been?"

> What did he say? I can’t hear, the cat’s purring.

!*She’s taking her coat from the hook. Under the coat there’s another coat, and under that one a very small suitcase, which has plainly been packed for years.* "He says that there was a queue," *says Odette.*

> You can’t just go! What about the shop?

"You wanted socks, dear," *she says, and puts the key in your hand, and closes your fingers over it.* "Help yourself. And if anybody comes in and mentions the weather, do give them a biscuit first."
`,
  },
  {
    by: 'otis.lane',
    chatId: 'barnaby-crewe',
    title: 'Ninety-nine years of music',
    likes: 988,
    text: `
> It turned out really well. It got loud, then it got sad, then it got loud again.

"Golly. And the trumpet?" *He’s holding his so that it can’t hear.* "You needn’t spare us. We’ve had a good run."

> It’s still here. It’s in songs about heartbreak, and in adverts for sofas.

"SOFAS," *says Barnaby, moved.* "I did always think that it had a domestic side."

> Sit down, I’ll play you something. This is from 1959.

*He sits down an inch above the bed. He listens with his hat off; the hat isn’t there. At the first solo his fingers begin to move on the blanket, and the blanket doesn’t.* "He’s leaving bits out," *he whispers.* "Old thing, he’s leaving out the best bits, and one can hear them anyway!"

> That’s Miles.

"Miles of what?" *asks Barnaby.* "Oh! Yes. Yes, it is."

~ Four in the morning. You’ve got as far as 1977. The man from downstairs has knocked twice, and then come up with a chair.

> He can’t see you, Barnaby. He thinks I’m playing to a wardrobe.

"He’s tapping his foot all the same," *says Barnaby, who has been watching it with enormous tenderness.* "That’s all we ever asked of the bankers."

> You never finish your own song. You always stop at the same place.

*He looks into the bell of the trumpet.* "I’ve rather a feeling," *he says,* "that if I got to the end, it’d be the end. D’you see? One doesn’t like to leave in the middle of somebody else’s record collection."

> What comes after the place where you stop?

"A long note. You hold it until they’ve all stopped being afraid." *He swallows.* "I never held it. I saw my hat go."

> Then don’t play it. I’ll learn it. You can tell me when I’m flat.

!"You’re flat NOW," *says Barnaby, and his eyes are shining, pale blue, like a pilot light.* "It’s glorious. Do it again, and bend your knees."

> How long will this take?

"With your lip? Years," *he says, in perfect happiness, and moves up so that you can sit.* "What happened in 1978?"
`,
  },
  {
    by: 'miraloves',
    chatId: 'june-okonjo',
    title: 'Your oven is good',
    likes: 1456,
    text: `
> Truce. But say it again about the oven.

"I said it ONCE. It’s gone. It’s in the sky with my croissants." *She’s past you already.* "Ooh, it’s even. It’s so EVEN. I hate it. Does it have a name?"

> It’s an oven.

"Mine was called Beatrice," *says June, and for a moment she has to look very hard at a tray.*

> What’s wrong with my lemon cake, then?

"You bake it as if somebody’s going to mark it." *She’s rolling buns with both hands, two at a time, like a person dealing cards.* "It’s correct. Nobody ever cried over a correct cake."

> People cry over yours?

"A man proposed to one."

~ Six o’clock. Forty buns are standing on your table, and there’s flour on the ceiling. The queue outside is hers on the left and yours on the right.

> They’re all looking in. They’ve never seen us in the same room.

"Wave as if you’re losing," *says June through her smile.* "Why’s there a light on in your shop until midnight? I see it. Every day. I’ve been thinking: what’s he practising?"

> Your buns. I can’t get them right. Mine come out like doorstops.

*The rolling pin stops. Outside somebody says: They’re going to fight.* "You’ve been making MY buns?" *says June slowly.* "In YOUR oven? At midnight?"

> Only to find out what’s in them.

!"Do you know what I do at midnight?" *says June.* "I make your stupid lemon cake. I’ve made it sixty times. Mine falls over."

> It’s the eggs. You’ve got to be boring with the eggs.

"And you’ve got to sing to the dough. I KNOW how that sounds." *The cat that belongs to both of you sits down in the exact middle of the doorway, and the two queues become one.*

> So what do we tell them?

"That my oven’s broken," *says June. She looks at the tray, at the ceiling, at you, with flour on her eyelashes.* "Tell them that it’s going to take AGES to mend."
`,
  },
  {
    by: 'miraloves',
    chatId: 'mrs-okonedo',
    title: 'Forty minutes on warm',
    likes: 1622,
    text: `
> Fold. I’ll fold. There’s nothing to talk about.

"Good," *says Mrs Okonedo, and puts a towel in your arms.* "Corners to corners. I’m not listening."

> He took the good pillow.

"Mm-hm," *says Mrs Okonedo, who isn’t listening.*

> !I wouldn’t mind, but he sleeps without a pillow. He took it so that I wouldn’t have it.

*She holds a sheet up to the light, and looks at you through the thin place.* "Or he took it because it smelled of you," *she says.* "I’m just a woman with a sheet."

> Whose side are you on?

"The sock’s." *She’s got a whole wall of them, single ones, pinned up like butterflies. There must be three hundred.* "Every one of these, somebody thought: well, that’s that. And then on a Tuesday, in comes the other."

> Does that happen often?

"Often enough that I bought more pins."

~ Twenty-two minutes. A man comes in out of the rain with a paper bag. He’s got odd socks on. He looks at machine six.

> Is he OK? He’s put a cactus in the dryer.

"That’s Mr Abara from the flower stall. He’s new," *says Mrs Okonedo without moving her lips.* "Widower. Two years. One of everything. Don’t stare, fold."

> I’m not staring. He’s lost a sock. It’s there, the green one, by your shoe.

"Is it?" *she says. She moves her shoe a little, and it’s a lot easier to see.* "My knees aren’t what they were. You’d better give it to him."

> Mrs Okonedo. Did you do this on purpose?

"Child," *she says,* "I’ve been in laundry for forty years. I only separate the colours."

> Excuse me? I think this is yours. And I think that’s a cactus.

*He looks at the sock. He looks at the cactus. He goes red, and then he laughs, with his hand over his face, like someone who’s out of practice.* "It was WET," *he says.* "I panicked."

> Me too. About a pillow. It’s a long story.

*Machine six stops. Mrs Okonedo gets up, with her bad knees, quick as a girl, and puts another coin in.*
`,
  },
  {
    by: 'thefinalpage',
    chatId: 'inspector-lund',
    title: 'It is still Thursday',
    likes: 547,
    text: `
> I’m not crying because I’ve been standing on his glasses. I’ve got a splinter.

"Show me." *She gets down on one knee in the snow water, sixty-four years old, and takes your foot like a blacksmith.* "These aren’t his glasses. These are for reading. He was blind."

> He was BLIND? He complained about the wallpaper.

"So he did," *says Inspector Lund, and something in her back straightens up.* "I read the statements on the stairs. Nine people heard him say it. Now why does a blind man hate wallpaper?"

> Because somebody told him about it?

"Or because he wanted to know who’d be offended." *She holds up the piece of glass.* "There’s somebody in this house who reads, and hasn’t read anything since nine o’clock."

> The manager. He signed me in with his arm stretched out. Like a trombone.

*She looks at you for rather a long time.* "Have you got a job?" *she asks.*

> I sell carpets.

"Pity," *says Inspector Lund.* "No. Not a pity. What’s under this one?"

~ It’s a quarter to midnight. The suitcase is standing in the hall. She has walked round it four times.

> It’s good wool. It’s been turned round. The worn bit ought to be by the door.

"So somebody’s turned it," *she says,* "to have the stain under the piano." *She doesn’t look at the piano. She looks at nine pairs of hands. The ninth goes into a pocket.* "There you are," *she says to it, almost kindly.*

> That’s it? You’ve got him? It’s not even Friday!

"Eleven minutes," *says the inspector. She sits down on her suitcase. All at once she looks like someone who has got off at the wrong station.* "I thought it’d take longer. I’d rather hoped for the weekend."

> What’ll you do tomorrow?

!"There’s a cake," *she says.* "It says: Enjoy the quiet. I don’t know who they were thinking of."

> The phone’s ringing. It’s the hotel across the valley. They’re asking for... they say the cook’s gone, and all the clocks.

*She has her boots on before you’ve put it down.* "It’s still Thursday," *says Inspector Lund.* "Bring the carpets."
`,
  },
  {
    by: 'miraloves',
    chatId: 'augustin-bell',
    title: 'Twenty to four',
    likes: 903,
    text: `
> Twenty to four was when I left the hospital. I just wanted a coffee.

*He nods, and goes on nodding, like one of his own pendulums.* "And when you came back?" *asks Augustin.*

> It was ten to.

"Ten minutes," *says the old man.* "One would think that they’d be easier to carry than ten years." *He lays the watch on a square of green felt and gives it a cushion.* "She isn’t broken. She’s walking back along the corridor. It’s a long one."

> Can you stop her?

"I can. Then she’d stand there, half-way. I did it once with one of mine." *He doesn’t look up at the shelf. There’s a small clock up there with its face to the wall.*

> What happened to yours?

"It was a Tuesday. I was busy. I said: in a minute." *All hundred clocks go on talking among themselves.* "I’ve been rather careful with that word since."

> What do I do, then?

"You could tell her what you’d have said. They hear very well. It’s all they do."

~ He makes tea. He takes such a long time over it that it can only be good manners.

> Dad, I went to get a coffee. It was horrible. It was from a machine.

*The second hand hesitates. It has never done that.* "Go on," *says Augustin to the teapot.*

> I’d got you one, too. I know you weren’t allowed. I was going to let you smell it.

*Tick. And then, as if somebody had turned round at the end of a corridor and seen who it was: tick. Forwards.* "There she comes," *whispers the old man.* "Don’t move. There she comes."

> It’s warm. It’s really warm. It’s twenty to four here as well.

!"So it is," *says Augustin Bell.* "Then you’re not late at all."

> Mr Bell? Would you like me to turn yours round?

*He holds on to the bench. A hundred clocks, none of them together, strike a hundred different hours, and for once, by pure chance, there’s a gap in the middle, quite quiet, just about a minute long.* "In a..." *he says. He stops.* "Now," *says Augustin.* "Yes, please. Now."
`,
  },
  {
    by: 'hollow.moon',
    chatId: 'radio-hush',
    title: 'First-time caller, second door',
    likes: 1211,
    text: `
> It’s green. I haven’t looked. I just know that it’s green.

*A page turns.* "Green," *says Vesper with approval.* "How fresh. We’ve had so many reds." *Dez’s voice is close and warm.* "You’re doing great, friend. Where’s your real door? Say it out loud for me."

> On the left. It’s white. It’s got my coat on it.

"That’s a good door," *says Dez.* "Keep a hand on that coat."

> There’s something behind the green one. It’s humming.

"Is it our jingle?" *asks Vesper.*

> ...Yes.

"Then it’s a listener," *she says, and one can hear that she’s smiling.* "They do come round. They’re very shy, and they’ve such a lot of elbows."

~ There follows a short message from the town’s bakery, which has been closed since the flood, and has rolls.

> It’s stopped humming. I think it heard me talking about it.

"Oh, no," *says Dez. It’s not fear. It’s the voice in which you’d say it to a child who has dropped an ice cream.* "Hey. You behind the door. Nobody’s laughing. It’s a hard jingle."

> It’s knocking. Very quietly. Like it’s sorry.

"Caller, I’m obliged to read you this," *says Vesper.* "Never open a door that you haven’t got." *The paper is crumpled up, close to the microphone.* "There. Now it’s been read. What do you think it wants?"

> I think it’s lonely. I think it rang in, and line four’s been dead since the flood.

*For three whole seconds there’s nothing on the air. It’s the first silence they’ve ever broadcast.* "We had a lamp for line four," *says Dez.* "It’s been blinking for years. I thought it was the damp."

> I could hold my phone up to the door.

!"Friend," *says Dez, and his voice is doing something that voices on the radio don’t do,* "would you?"

> OK. It’s against the wood. You’re on.

*It breathes. It’s a large, careful, nervous breath, with far too many lungs in it. And then, from behind a green door that isn’t there, somebody says:* "Long-time listener."

> And?

"First-time caller," *whispers the dark.* "Could you play the one about the rain?" *says Vesper, very gently:* "We’ve had it ready since the flood."
`,
  },
];
