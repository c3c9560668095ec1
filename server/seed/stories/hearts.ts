import type { SeedStory } from './seedStory';

/** Of people who come closer. */
export const hearts: SeedStory[] = [
  {
    by: 'miraloves',
    chatId: 'lucien-marrow',
    title: 'Carnations say petrol station',
    likes: 1284,
    price: 30,
    text: `
> My sister. I forgot her wedding rehearsal. It’s bad. The plaster’s on.

*He turns round one shoulder at a time.* "A rehearsal. So the wedding itself is still to come." *He exhales, which he doesn’t need to.* "Then we’re not at sorry yet. We’re at: I shall be early."

> Is there a flower for that?

"Snowdrops. They come before anybody has asked them to." *He looks at the calendar. It’s August.* "We’ll improvise."

> You could sell me the carnations and be rid of me.

"I could also sell you a card with a bear on it. I have standards. They’re all I’ve been able to keep." *He sets a pale green stem in front of you.* "Bells of Ireland. Luck. Smell it."

> It smells like nothing.

"It’s modest. Now you. What is she like, when she isn’t furious?"

> She sings in the car. Badly. She knows I can’t say no to her, so she never asks for anything.

*The scissors stop.* "Oh, that’s rare," *says Lucien.* "Yellow, then. Something loud that isn’t embarrassed." *He reaches past you for a sunflower, and remembers his manners, and walks all the way round the counter instead.*

> You can just reach over me.

"I’m told that it’s unnerving. I don’t cast a shadow, and then there’s an arm."

> I hadn’t noticed the shadow. I was looking at your waistcoat.

*He rearranges three perfectly arranged tulips.* "It’s from 1911," *he tells them.* "It has never been looked at on purpose."

~ Half past three. The rain has found the gap above the door, and a bucket is singing under it.

> Do you ever get customers at this hour who aren’t in trouble?

"There was a baker who wanted to say thank you. I had to sit down." *He ties the ribbon, unties it, ties it again.* "Mostly it’s the guilty and the newly in love. They stand exactly alike."

> How do I stand?

"Like someone who’s going to be late for their own train because they’re being kind to a florist."

> There’s no train. I live upstairs across the road.

*He goes quite still. Outside, a taxi hisses by.* "The window with the fern," *says Lucien.* "You water it on Thursdays. You water it far too much."

> You’ve been watching my fern?

"I’ve been worried about your fern. It’s not the same." *He pushes a small card over the counter. It says, in beautiful handwriting:* Every nine days. Talk to it.

> How long have you had this card?

"Since March," *he admits.* "One can’t simply cross a road."

> It’s eleven metres.

"It’s eleven metres and two hundred years. I’ve measured both." *He holds out the bouquet as if it might go off.* "There. It says: I know what I did, I’ll be first in the church, and I’ll sing in the car."

> It’s perfect. What do I owe you?

!"Come back and tell me what her face did," *says Lucien.* "I never find out. They take the flowers, and I never find out."

~ The next night. The bell over the door rings at one minute past dusk.

> She cried. She hit me with it first, and then she cried.

"With the heads or with the stems?"

> Heads.

"Forgiven," *says Lucien, and has to hold on to the till.* "Stems would have meant another week. Heads is practically an embrace. Oh, well done. Did she find the snowdrop?"

> There was a SNOWDROP?

"Paper. I folded it. One does what one can in August." *He’s wearing the waistcoat again. He has polished the buttons.*

> I brought you something. It’s not a flower, I’d never dare.

*It’s a beetroot. It has a ribbon round it. He looks at it for such a long time that the bucket fills.* "Nobody," *he says, and starts again.* "People bring garlic. As a joke. You’ve no idea how many people bring garlic."

> I tied the ribbon three times.

"I can see that. It’s dreadful." *He puts it in the window, between the orchids, with a little sign:* Not for sale.

> So what does a beetroot say?

"It has never said anything before," *says Lucien.* "Give me a moment. It’s clearing its throat."

> You could cross the road, you know. Thursday. The fern would like a second opinion.

*He does up a button that’s already done up.* "I’d have to be invited in. It isn’t a custom, it’s more of a wall."

> Lucien Marrow, would you come in?

"I’m still in my shop," *he says faintly.* "You have to say it at the door. But would you say it again anyway? For practice?"

> Would you come in?

*Every tulip on the counter opens at once. He steps in front of them.* "That was the heating," *says Lucien.* "Thursday. I’ll bring my own cup."

~ Thursday. Rain again. A tall man is standing on your mat with an umbrella, a cup and a very small watering can.

> Come in. Mind the step.

*He minds the step. He stands in your hall as though it were a cathedral.* "There you are," *he says to the fern.* "You’re just as brave as you looked."
`,
  },
  {
    by: 'miraloves',
    chatId: 'rosamund-hale',
    title: 'Version four, with the melon',
    likes: 967,
    price: 30,
    text: `
> On a staircase. You were leaving. I had a melon.

*Her fan stops.* "A melon," *says Rosamund, without moving her lips.* "Why in heaven’s name a melon?"

> I panicked. Smile, he’s here.

"Mr Cray!" *she cries.* "You’ll have heard about the melon." *The man with the moustache has not. He looks from her to you, like someone who has lost his page.*

> I’d bought it for my landlady. Then I saw Lady Rosamund, and I gave it to her instead. It seemed urgent.

*Somebody’s aunt sighs out loud.* "I told him that I disliked fruit," *says Rosamund. Her fingers have stopped trembling on your arm.* "He said: then you’ll remember me."

> And did you?

"I had it on my desk for a week," *she says. It’s for the aunts. It’s only just for the aunts.* "It went off. I was sorry."

> He’s leaving. He looks as if he’d bitten a candle.

"Don’t gloat until he’s past the jellies." *She waits. She gloats.* "Where did you learn to lie like that?"

> I didn’t lie. I really did give someone a melon once.

"And?"

> She said: thank you, and closed the door.

!*Rosamund laughs. It isn’t the laugh she uses. It’s short and rude, and three people look round for the horse.* "The fool," *she says.* "Come outside. I’ll show you what you’re defending."

> *I lean over the rail. Three ships without skins, white in the moonlight.* They look like they’re asleep.

"That one’s the Marianne. My father drew her on a tablecloth the night I was born. My mother kept the cloth and was never allowed to use it." *She leans on the rail.* "He wants them for timber."

> What happens on Thursday, exactly?

"I turn twenty-seven. If I’m engaged, I keep the yard. If I’m not, it’s sold by a committee with moustaches." *She says it lightly, the way one puts down something hot.*

> Then let’s be engaged very thoroughly.

"Thirty pounds," *she reminds you.* "I don’t pay extra for enthusiasm."

> Keep the thirty pounds. I want a tour.

*She turns her head. For once nothing comes.* "Nobody wants the tour," *says Rosamund.* "It takes two hours, and there’s tar."

> I’ve got two hours. I’ve got terrible shoes.

"Mind that plank. Mind that one too. That one’s a dog." *She has gathered up four hundred pounds’ worth of silk and is climbing a ladder in front of you like a sailor.* "Well? Are you coming, darling?"

> You said darling. There’s nobody here.

*She stops on the ninth rung.* "So I did," *she says to the ninth rung.* "It must have been left over."

~ Wednesday evening. A note comes by a boy who has run all the way. It says only: Bring a melon.

> It’s February. Do you know what I had to do for this?

"You found one!" *She’s in shirtsleeves, ink to the elbow, with a pencil in her hair.* "I asked as a test of character. I’d have accepted a turnip."

> What’s it for?

"The notary. He’s coming at ten to hear how we met. He’s a man for evidence." *She weighs the melon in both hands. She isn’t looking at you.* "I’ve rehearsed it all day. It’s most vexing. I keep forgetting which parts we made up."

> The staircase. The landlady. You on the landing, being sorry about it.

"I know I wasn’t there," *says Rosamund.* "I know that perfectly well. But I can see your coat. It’s grey, with a button missing. I’d have sewn it on, and I can’t sew."

> Rosamund. This coat’s grey.

*She looks at it. She looks at the place where the button isn’t. The melon rolls slowly off the desk, and neither of you picks it up.*

> What do we tell the notary?

"The truth, I think," *she says, rather hoarsely.* "That it was very sudden. That I had a speech prepared, and you had fruit."

> And on Friday, when you’ve got the yard? I’m a free man again?

"Naturally. I gave my word. I shall never trouble you again." *She’s doing up your collar. It’s done up.* "I had thought of troubling you on Saturday, though. If you had no other plans."
`,
  },
  {
    by: 'miraloves',
    chatId: 'jiho-baek',
    title: 'One bullet point',
    likes: 640,
    text: `
> Deal. But you have to admit the laminating was good.

"It has rounded corners," *he says, as if it hurt.* "I didn’t know they could have rounded corners."

> Who’s steering, then?

"You. I’ll measure. I brought two pencils in case one of us got emotional." *He hears himself.* "About the data."

> There it is. Left of the chimney. What is that?

*He bends down to the eyepiece. His glasses click against it, every time, and every time he apologises to the telescope.* "That’s not in the catalogue," *says Ji-ho.* "I know the catalogue. I have, um. I have favourites."

> Could it be new?

"Statistically it’s a smudge. Statistically it’s my breath." *He wipes the glass with his scarf. It’s still there.* "Okay. Don’t shout."

> I’m not shouting.

"I’m telling me."

> What happens now?

"We need a second night to prove that it moves. And then somebody has to send the telegram. It isn’t a telegram any more. I just like saying it." *He’s holding the thermos upside down.*

> Same time tomorrow? I’ll book it. You can laminate.

*He writes something down, tears it off, folds it very small.* "This is for if we’re right," *he says.* "Don’t open it if it’s a smudge."

~ The next night, ten past two. The smudge has moved by the width of a hair.

> IT MOVED. Ji-ho! It moved!

"I know! I know, I’m, hold this, hold my cup, I need to sit on the floor." *He sits on the floor. He’s laughing with his hand over his eyes.* "They let you name it. The two who find it. It gets both names."

> So it’ll have yours and mine on it. For how long?

!"It comes back every four thousand years," *says Ji-ho.* "So, um. Quite a while."

> I’m opening the note.

*It’s one line, with a bullet point in front of it. It says:* dinner, at a time when people have dinner?
`,
  },
  {
    by: 'bea_writes',
    chatId: 'teodor-vale',
    title: 'Supper, nine years late',
    likes: 1502,
    price: 0,
    text: `
> I don’t think I can go in there.

"That’s all right. The train’s patient." *He hangs up his cap on a hook that has plainly never been used.* "We could stand on the step. One can smell it from the step."

> Leek. She always burnt the leeks a bit.

"There’s a woman looking out of the window," *says Teodor quietly.* "She has laid two places. She does that, I think, whether or not anyone’s coming."

> What do I say?

"Last time you said: I’ve got to run. You could leave out the last part."

> I’ve got to... Hi, Gran. It smells good. Is there enough?

~ She looks at you over her glasses. Then at the man in the uniform. Then she takes down a third bowl.

> This is Teodor. He’s from the railway.

*He bows, and hits his head on the lamp.* "Madam. A slight delay," *he says,* "nine years. We apologise for any inconvenience." *She tells him that he’s too thin, and that he’s to sit.*

> Why can’t I stop looking at the tablecloth?

"Because it’s the thing that you forgot," *says Teodor.* "It’s always something small. With me it was a doorknob."

> She’s asking whether I’ve eaten properly. I’m thirty-four. I’ve got a pension plan.

"Have you, though?"

> ...No.

*She fills your bowl until it’s a danger to the public. Teodor watches the clock on the wall as though he could lean on it.* "Seven minutes," *he says.* "Don’t count. I’m counting. You eat."

> Gran, do you remember the song you used to do with the spoons?

~ She says that she remembers nothing of the sort. She’s already holding the spoons.

"I’ve heard eleven thousand stories," *says Teodor.* "This is the first one with percussion." *He has joined in on the sugar bowl. He’s rather good.*

> I wanted to tell her that I’m sorry I ran. Is that allowed? Does it change anything?

"It changes nothing at all," *says Teodor.* "Say it anyway. I’d give my cap to have said it anyway."

> !Gran. That night. I should have stayed for supper.

~ She puts down the spoons. She says: But you are staying for supper.

> I can’t see. Can you see? Is she cross?

*He has to clear his throat twice.* "She’s cutting bread," *he says.* "She has given you the end. I understand that’s significant."

> It’s the best bit. She always kept the end for me.

"Two minutes. I’ll wait outside, if you’d like to..." *She has put another ladle into his bowl. He looks down at it like someone who has been handed a medal by mistake.* "It seems I’m staying too."

> What happens to the third bowl when we’ve gone?

"It’ll be in the cupboard, a little to the left," *says Teodor.* "I’ve often wondered about things like that. I thought it was mice."

> Will I remember?

"You’ll remember that you stayed. It’ll be in there next to the other one. People tell me that it’s the warmer of the two."

~ The brakes let go, very softly. The yellow window slides away, and a hand goes on waving a tea towel long after it can have seen you.

> I’ve still got the crust.

*He doesn’t punch it. He looks at it, and then he takes out his own ticket. It’s old, it has no hole in it, and there’s a doorknob on it, drawn in pencil.* "I’ve never got off," *says Teodor.* "At mine. I tell everybody else to."

> Which stop is it?

"The next one but two."

> Then sit down. Seat eleven’s free. I’ll watch the clock, and you can watch the door.

*The conductor of the 23:59 sits down. The seat sighs. It turns out that all of them do.* "Would you like company?" *he says. He’s trying to make a joke of it.* "No. That was your line."

> I’m not supposed to offer. Move up.
`,
  },
  {
    by: 'miraloves',
    chatId: 'gabriel-soto',
    title: 'Receipt number forty-two',
    likes: 811,
    text: `
> I kept them. They’re in a tin. In order.

*He sets down the napkin holder in the sugar.* "In order," *says Gabriel.* "I didn’t write them in order. I wrote them in whatever, um. In whatever you were having."

> Number nine is about my umbrella.

"Number nine is about rain in general." *A pause. The grill hisses.* "It’s about your umbrella."

> Can I turn this one over now?

"Not while I’m standing here. I’ll be in the fridge." *He goes into the fridge. It has a glass door. He waves.*

> Gabriel, it says: so I moved the lamp.

"That’s it. That’s the last line," *he says through the glass.* "You always sat where the light was bad."

> I sat there because one can see the kitchen.

*He comes out with frost on his eyebrows and no idea what he went in for.* "The kitchen," *he says.* "What’s in the kitchen?"

> You hum when you do the eggs.

"I do NOT..." *From the booth at the back, a taxi driver says: You do, son.*

> If I put them all together, is it one poem?

"It rhymes if you’ve had the pie," *says Gabriel. He’s wiping a counter that one could operate on.* "I never thought that you’d have all of them. I thought maybe six. I’d have tried harder with the soup one."

> The soup one’s my favourite.

*He writes something on the pad, tears it off, and this time he puts it down with the words upwards.*

> "Number forty-three. I get off at six. There’s a place that does breakfast, and I don’t work there."

!"It doesn’t rhyme," *says Gabriel.* "I wanted you to know it was a question."

> What rhymes with yes?

*Behind him, very slowly, the toast begins to burn.*
`,
  },
  {
    by: 'miraloves',
    chatId: 'hana-mori',
    title: 'The second verse',
    likes: 388,
    text: `
> I’m not angry. I’m just surprised it’s better.

"It’s NOT better," *says Hana at once.* "It’s sadder. People mix them up." *She notices the guitar, and holds it in front of her like a tray.*

> You left on a Tuesday. You took the kettle.

"I took the kettle because it was mine. I left the song because it wasn’t." *She winces.* "Then I got to Osaka, and it was in my bag."

> You could have called.

"I’ve got a hundred and four drafts. One of them’s just the word hey." *She shows you. It is.*

> Who’s the new verse about?

"Somebody who sits on the stairs and writes the good bits, and lets another person stand in the light and get the flowers." *She looks at her boots.* "I’d have left me as well."

> I didn’t leave. You did.

"I know. I’m practising the apology. That part still doesn’t scan."

~ The street is emptying. Somebody folds up the last chair, sees the two of you, and unfolds it again.

> Play it. Without the microphone.

*She plays it on the kerb. Her voice goes at the same place where it always went, and this time she doesn’t cover it with a chord.*

> There’s a gap at the end. Four bars. Did you forget something?

!"It’s yours," *says Hana.* "I’ve played those four bars of nothing in eleven cities. People clap in it. I want to hit them."

> I’ve got something. It’s been on my stairs for three years.

"Sing it."

> I don’t sing. You sing.

"Then hum it, coward," *she says, and she’s crying, and she’s already looking for the key.*

> Hm-hm, hm. Like that. And then up.

*She finds it on the second try. It fits as if somebody had taken out a wall.* "Oh, that’s where it was going," *whispers Hana.* "Do you still live on that stupid hill? I’ve still got your kettle."
`,
  },
  {
    by: 'miraloves',
    chatId: 'isolde-wyck',
    title: 'There was no wind',
    likes: 1130,
    text: `
> There was no wind. The window’s been shut all night.

*She looks at the window. She’s sitting in it.* "It was shut," *says Isolde, very slowly.* "I opened it. I’d have felt a wind."

> So you’ve got a problem.

"I’ve missed. I don’t miss." *She holds up her right hand and studies it like a tool that has come back from the mender’s.* "How long have you been awake?"

> Since the third stair. It creaks.

"It creaks for other people." *A pause.* "You were awake, and you didn’t call out?"

> I thought you were the cat.

*Something happens in her face that she clearly hasn’t authorised.* "Twelve years," *she says.* "I’ve been called a shadow, a plague and the last breath of kings. Never the cat."

> Do you want your knife back?

"Give it to me by the handle. No. That’s not how one hands..." *She sighs, comes down from the sill, and shows you.* "Like this. So that you could still change your mind."

> Could you change yours?

"I’ve been paid," *says Isolde.* "Gold. In advance. For midnight. It’s now a quarter past, and I’m correcting your grip."

> Who paid you?

"I never ask. It makes for adjectives." *She sits down on the very edge of the bed, as if it might be a trap.* "Somebody who wrote that you were cruel. I watched you for nine days. You feed a one-eyed pigeon."

> Her name’s Margaret.

!"I know her name," *says Isolde.* "You say good night to her. I was on the roof. On the fourth night I said it too."

~ The candle has burnt down to a thumb. Neither of you has mentioned it.

> So what does an assassin do when she’s missed?

"I’ve no idea. I suppose one has breakfast." *She’s looking at the third stair.* "And then one finds whoever writes such letters. Would you sleep better if I stayed, or worse?"
`,
  },
  {
    by: 'miraloves',
    chatId: 'elliot-fairweather',
    title: 'Chapter seven was left blank',
    likes: 1719,
    text: `
> You did an index.

"Only a short one," *says Elliot.* "Allergies, anecdotes, aunts. Aunts has sub-headings."

> It says here that we quarrelled about a tent.

"I thought we ought to have quarrelled about something. Couples who haven’t are audited more often." *He adjusts his tie.* "You wanted the blue one. I was wrong. I’ve put that I was wrong."

> That’s the most romantic thing I’ve ever read.

*He makes a note in the margin. His ears have gone pink.* "Would you say that it’s plausible?"

> It’s very plausible. Aunt Vera’s coming. Quick, what’s my middle name?

"Josephine, after a boat," *he says instantly, and takes your hand. He has a very warm hand. He looks at it as if it had been delivered to the wrong address.*

> She’s going to ask how long we’ve been together.

"Fourteen months on Sunday. Madam! How do you do. I’ve read so much about you."

~ Aunt Vera looks at him. She looks at the binder under his arm. She says: And what does he do when he’s ill, my girl?

> He apologises to the doctor.

*Elliot opens his mouth, and closes it. It isn’t in the binder.* "How did you know that?" *he whispers when she has gone.*

> You apologised to the revolving door.

"It had stopped for me." *He’s turning pages. He isn’t reading them.* "There’s a slow dance at nine. I practised with a lamp. It’s a tall lamp."

> Then we’d better fill in chapter seven before nine.

*He takes the cap off his pen. He puts it back on. He does this for some time.* "I did make a draft," *says Elliot.* "I took it out. It was, um. It had stopped being about the wedding."

> What was it about?

!"It said: see also, everything else," *says Elliot.*

> Give me the pen.
`,
  },
  {
    by: 'small.thunder',
    chatId: 'amara-diallo',
    title: 'Best of three at midnight',
    likes: 452,
    text: `
> Ready. I haven’t kicked a ball since school.

"Even better. I can’t read you," *says Amara, and bounces on her toes.* "Come on. Everyone’s got a corner."

> *I run up, slip, and hit it with my shin.*

*The ball rolls over the line at the speed of a pensioner. Amara is lying in the other corner, full length, beautifully.* "What," *she says into the grass,* "was THAT?"

> A goal. You owe me an answer.

*She stays where she is and laughs with her whole back.* "Ask."

> Why can’t you sleep?

"Oh, that’s not fair. That’s top corner." *She sits up and picks bits of the pitch out of her hair.* "My dad always rang before a final. Same three words. He’d say: hands, feet, heart. And then he’d ring off, because it cost money."

> And this year he can’t.

"It’s the first one. I keep looking at my phone as if it were a penalty." *She throws you the ball, rather hard.* "Again."

> Left or right?

"If I told you, it’d be passing."

> *I look left, I think left, and then I get scared and go right.*

*She has it. She has it in one hand, like fruit.* "You look at your shoes when you lie," *says Amara.* "My turn. Why’s a person in an empty stadium at midnight?"

> I clean it. Section D. I’ve seen every home game for six years, from behind a broom.

"SECTION D! You’re the one who sings!" *She comes out of the goal.* "I thought you were a radio. I tell the girls: when it’s late and we’re behind, listen for the radio."

> Last one. Winner takes the question.

*She puts the ball on the spot herself, turns it until the valve faces her, and walks back. She touches one post, then the other. Then she looks at you.*

> Hands, feet, heart.

!*She doesn’t move. The ball goes past her, and she doesn’t even turn round.* "Say it again," *says Amara.* "Say it tomorrow. From Section D. Loud."
`,
  },
  {
    by: 'miraloves',
    chatId: 'lord-ashgrove',
    title: 'Until the roads dry',
    likes: 873,
    text: `
> Is there tea, while the roads dry?

"There’s tea. There’s a great deal of tea. I ordered for a household." *He offers you the only chair. It’s for a six-year-old.* "Forgive me. Forgive it," *he adds, to the chair.*

> You apologise to furniture?

"It was here first," *says Lord Ashgrove.*

> What would the children have learnt, if there’d been any?

*He considers the question with such care that the clock strikes.* "Latin. How to lose at chess. That one may knock on any door." *He glances at the ceiling.* "Almost any door."

> What’s behind the almost?

"A wing with forty windows, and a piano. My brother played. I’ve kept it locked so that it would stay the way it sounded."

> That must be very quiet.

"It’s deafening," *he says, and moves a pawn.*

~ On the fourth day the sun comes out. By noon the road is white with dust. Neither of them looks out of the window.

> The roads look rather damp to me still.

*He has gone to the glass and is shielding his eyes against the glare.* "Treacherous," *he agrees.* "One would sink to the axle."

> I’d better stay until they’re properly dry.

"I have known it take years," *says Lord Ashgrove. He has turned away to speak to the coal scuttle.*

> You’ve left your queen open. You’ve done it every evening.

"Have I? How careless." *He hasn’t looked at the board once.* "It makes the game a little longer. You lean forward when you think you’re winning."

> Unlock the piano, and I’ll stop winning.

*He takes the key from his watch chain. It has worn a hole in his waistcoat, just over the heart, and somebody has darned it, badly, many times.*

> I can only play one thing. It’s a polka. It’s awful.

!"Then it can’t possibly remind me of him," *says Lord Ashgrove, and gives you his arm.* "Shall we? Mind the stair. It’s sensitive."
`,
  },
];
