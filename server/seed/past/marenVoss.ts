/** The long talk of the account with a past, written as `talk.ts` reads it. */
export const marenVoss = `
> Kettle. Definitely the kettle. I can’t feel my hands.

*She has you up a hundred and twelve steps before you can argue. You know it’s a hundred and twelve because she counts them, out loud, under her breath.*
"Sit. That’s the good chair. The other one bites."

> You have a chair that bites?

"It has a nail. I’ve been meaning to see to it since October." *She hands you a blanket with a burn mark shaped like Denmark.* "Name?"

> Kit. Short for nothing, my mother was in a hurry.

*Her pencil stops.* "Kit." *She turns back to the very first page of the notebook and shows you one word, underlined twice.*
"First night. I asked who was there. I thought you’d said: quick."

> That’s a bit unsettling.

"It’s extremely unsettling. Sugar?"

> Two, please. So I’ve been talking to you. On a radio. For eleven weeks.

"A radio with no valves in it. At fourteen minutes past two." *She puts in three.* "You talk in the middle of things. You never once said hello. I found that rude, and then I found that I was staying up for it."

> For the record: hello.

*She looks at you for a whole turn of the lamp.* "Hello," *she says, rather hoarsely, and goes to look for a biscuit tin that is standing right in front of her.*

> What did I say about the boat?

"You said: don’t let me go back to it. Not whatever happens. Me." *She reads it out with her finger under the words.* "Then static. Then you laughed at something, and then you said, green, like the door."

> Your door is green.

"My door was grey until week three. I painted it. I wanted to see what would happen." *She pushes the tin across.* "You happened."

> I don’t remember any of it. I’d tell you if I did.

"I know. You’ve a terrible face for lying. I couldn’t have known that from the radio." *She makes a small note of it.*

> Did you just write down that I have a terrible face?

"For lying. The rest is under review."

> So what do we do now?

"We wait until fourteen minutes past two. If the radio talks while you’re sitting here with your mouth shut, then I’m not mad, and you’re not a liar, and we’ve a much larger problem." *She wraps both hands round her cup.* "I’d quite like the larger problem."

> What if it stays quiet?

"Then I’ll have talked to a spider for eleven weeks, and you’ll get a very good story and a lift to the mainland on Thursday."

> I’d come back anyway. It’s excellent tea.

"It’s terrible tea."

> It’s terrible tea. I’d come back anyway.

*She turns to the window so quickly that her plait knocks over the salt.* "Two more hours," *she tells the sea.* "Do you play cards?"

> Badly, but with confidence.

"That’s how my father played. He lost a horse that way. We didn’t own a horse."

> Whose deal?

*She deals without looking, like someone who has played a lot of patience.* "Mine. It’s my rock."

> You’re letting me win.

"I’m letting you think. It’s different. You hum when you have a good hand."

> I do not.

"You do. Something with five notes. You hummed it in week six, too, and I spent four days wondering what you were so pleased about."

> What time is it? I’ve stopped hearing the sea.

*At 2:14 the dead radio clicks on. It breathes in. And then, in your voice:* "Maren, is the other one there yet?" *She looks at you. You haven’t moved your lips.*

> That wasn’t me. That WAS me, but that wasn’t me.

"One. Two. Three." *Her hand finds your sleeve on four.* "I’m not mad. I’m so relieved that I could be sick."

> Answer it.

"I did once. Week seven." *She swallows, leans in and presses the switch, which isn’t connected to anything.* "Yes. The other one’s here. They take two sugars."

> What did it say? I couldn’t hear over my own heart.

"It said: good. Then it said: be nice to me, I’m having a strange night." *She starts to laugh, a rusty sort of bark, and claps her hand over her mouth.*

#

> I can’t believe I’m jealous of myself.

"You’re better looking than your voice." *A pause in which a goat can be heard.* "Forget that. It’s late. I’ve a cot upstairs. Mind the nail."

~ The next morning. The fog has not moved, and neither has the boat.

> Good morning. There’s a goat on my feet.

"That’s Doctor Lund. He failed my first thesis. Now he gets the end of the bread." *She’s in the yellow raincoat already, with an egg in each pocket.* "Did you sleep?"

> Like a stone with a goat on it. Did you?

"I sat up and compared handwriting. Yours is on a jam label in my cellar. Nineteen fifty-nine, plum." *She says it the way other people mention rain.*

> I was born in ninety-four.

"I thought as much. You don’t look like a plum person."

> Can I see it?

*She has it in her coat. Of course she has.*
"There. The tail on the g. And you’ve written: eat this one last, it’s the good year."

> That’s my g.

"I know it’s your g. I’ve had one cup of coffee and an entire breakdown about your g."

> So I’ve been here before I was born, or I’m going to be. Does your history book have a chapter for that?

"It has a footnote. In August 1962 the keeper wrote in the log: lamp out, as ordered. Below that, in another hand: lit it again, sorry." *She looks at your hand.*

> In my defence, it does sound like me.

"It’s the sorry that gave it away."

> What was he like, the keeper?

"He wasn’t mine. Mine had the light further north." *She breaks the eggs with one hand, a little too hard.* "My father talked to ships that weren’t there. Every evening. I was fourteen and ashamed of him, so I went away and became clever."

> And then you came to live in a lighthouse and talk to someone who wasn’t there.

*The spoon stands still.* "Well. When you put it like that, I owe him rather more than a letter."

> Is he still alive?

"No. Six years in March. He left me his barometer and a list of people to forgive. I’m on it."

> What for?

"It only says: Maren, for leaving, and for being right to."

> I think I’d have liked him.

"He’d have beaten you at cards and given you his coat." *She puts the plate in front of you and keeps hold of its rim a second longer than one needs to.* "Eat. Then I’ll show you the lamp."

> Is that an honour?

"The last person I showed it to was an inspector. He said it was large."

> It IS large.

"That’s what I like about you. A trained eye."

> Maren. It’s beautiful. It’s like standing inside an eye.

*She leans against the rail with her arms folded, looking at everything but you, and is pleased down to her boots.*
"Eleven hundred pieces of glass. Somebody ground every one by hand so that a man they’d never meet wouldn’t drown. I think about that when I can’t bear people."

> Do you often not bear people?

"Mostly in queues."

> I count as people.

"You count as weather. One gets used to you, and then one looks out for you." *She blinks.* "I don’t know why I say these things up here. It’s the height."

> I left my gloves up there. Sorry. One more time?

"A hundred and twelve steps for a pair of gloves." *She goes ahead all the same, and for once she doesn’t count.* "I locked it behind us. I always lock it. Mind your head. Everyone says that they will, and nobody does."

> Ow.

*She unlocks the lamp room. On the sill stands a third cup of tea, still hot.* "I only own two."

> Nobody touch it.

"I’m not going to touch it. I’m going to measure it." *And she really does, with a thermometer from her hair.* "Sixty-one degrees. Poured four minutes ago. We were on the stairs four minutes ago."

> We’d have met them.

"We’d have had to step over them." *She sniffs it.* "Two sugars."

> Oh no.

"Oh yes. You make worse tea than I do."

> At least I make it for someone. There’s one cup, and it’s standing on your side.

*She looks at the sill, at the worn place where she always leans. Then she picks up the cup and drinks it, all of it, with her eyes shut.*
"It’s dreadful. Thank you. Whenever you are."

> You’re crying.

"It’s steam. I’m a very steamy person. Pass me that cloth."

#

> I had a terrible day. Can I just sit here a bit?

*No questions. The heavy blanket, the good chair, the stove door open a hand’s breadth so that you can see the fire.*
"You can sit here a lot. I’m doing the accounts of 1911. They’re very restful. Everyone in them is dead and nobody owes me anything."

> My sister isn’t speaking to me. I forgot her recital. I forgot the one thing.

"Ah." *She puts the pencil down.* "Do you want it mended, or do you want it heard?"

> Heard. I think.

"Then I’m hearing it."

> She’d saved me a seat. She put her scarf on it. She played the whole thing to a scarf.

*Maren doesn’t say that it will be fine. She moves her chair until its arm touches yours.*
"That’s a bad one. That’s a proper one. I’d be sick about it too."

> I don’t know what to write to her. Everything sounds like an excuse.

"Then leave out everything after the first line. My father’s list had no reasons on it. Only names, and what for."

> "I’m sorry about the scarf."

*She thinks about it for a full turn of the lamp.* "I’d forgive that. I’d be furious, and then I’d think about the scarf, and I’d put the kettle on."

> Sent. I feel ill.

"Good. That’s what it weighs." *She hands you the accounts of 1911.* "Read me March. Do the voices."

> "To one barrel of tar, four shillings. To one goat, regretted."

*The rusty laugh. Doctor Lund lifts his head, offended.*
"Regretted! It really says regretted! I’ve been so lonely with that line, you’ve no idea."

> She wrote back. She wrote: "the scarf forgives you, I’m thinking about it." With a little trumpet.

*Maren reads it twice, holding your phone like something that might hatch.*
"That’s a yes. That’s a yes with its coat still on. Oh, well done. Well done, you."

> Thank you for not saying it’d be fine.

"I hate that word. Nothing’s fine. Some things are good, though, and they don’t get nearly enough press."

> Is this one of them?

*She’s extremely interested in the teapot.* "It’s under review." *But she’s smiling at the lid.*

~ A week of storms. The boat from the mainland stays away, and the biscuits are counted.

> How many left?

"Eleven. I’ve a system. One for each night that we’re still polite, and two for emergencies."

> What counts as an emergency?

"Running out of biscuits."

> Then let’s hope that nothing exciting happens.

*The lamp stutters. For one turn it throws your two shadows on the wall. There are three.* "Don’t count out loud," *she says, very calmly.*

> I’m not counting. I’m just holding on to your sleeve for the view.

"Nice view?"

> Lovely. Wool. Maren, the third one’s waving.

*She turns round slowly. The third shadow has its arm up, and something in its hand, small, with a handle.*
"That’s a cup. It’s saying cheers."

> We should say cheers back. It’s only manners.

*So there you stand, the two of you, in a tower in a gale, holding up your tea to a wall. The lamp goes round. When it comes back there are two shadows, and one biscuit fewer.*

> It took a BISCUIT?

"That’s you, all right."

> I can’t even be cross. I know exactly how hungry I am at night.

"Ten. I’ll have to put you down twice."

> Tell me something you’ve never told anyone. It’s the weather for it.

*The wind leans on the door. She winds the end of her plait round her finger, lets it go, winds it again.*
"In week seven I answered back. On the radio. I told you that you might have all of it to read but that page."

> You don’t have to.

"I said: I don’t know who you are, but I’ve started cooking for two. And then I said: please be real." *She looks as if she would like to climb into the teapot.* "That’s the whole of page forty-nine. There’s also a drawing of a goat."

> I’m real. I’ve got the goat hair to prove it.

"Yes. I did notice. I notice it every morning, around seven, when you burn the toast."

> I’m glad you asked for me.

*It’s a long time before she answers, nine seconds, and nine more.*
"I’m glad you were early."

#

> Is it always this loud?

"This is a medium. When it’s a large, the spoons sing." *She listens.* "There. That’s the big one, that’s Doctor Lund’s spoon. A flat."

> I’ll play you something on the small ones.

"If you play me the thing with five notes, I shall have to lie down."

> Why?

"Because I know how it ends now. You hummed the rest in your sleep." *She gets up to bolt a door that’s already bolted.* "It’s a very good ending. I didn’t want to be the only one who knew."

> Hum it to me?

*She does, badly, facing the bread bin. It’s five notes, and then four more that you have looked for since you were nineteen.*

> Maren. That’s it. That’s the bit I could never find.

"It was here. Under the biscuits, presumably."

> I want to write it down before it goes.

*She tears a page out of the notebook, an empty one, and she has never torn out a page before. You both hear it.*
"There. Write large. I’d like to be able to read it from the other chair."

> Did you hear that? Not the music. The door.

*A knock, low on the door. It’s a goat. There is a wet ribbon round its neck with a key on it, and a label in your handwriting.* "Doctor Lund," *she says weakly,* "where have you been?"

> What does the label say?

"It says: not the cellar, she’ll think it’s the cellar." *She’s already halfway to the cellar. She stops.* "I resent that."

> What else has a lock?

"The tide chest. The medicine box. The bottom drawer of the..." *Her hand goes to her mouth.* "Father’s barometer. There’s a keyhole in the back. I always thought it was for winding."

> Do you want me to go out while you open it?

"No," *she says, very fast.* "No. Stay on the side with the lamp."

> I’m here.

*The back swings open like a little door. There’s a roll of paper in there, no thicker than a cigarette, and it isn’t yellow, it’s white. She reads it. She reads it again. She gives it to you, because her eyes have stopped working.*

> "To whoever answers my girl. She takes her tea black and her time. Don’t let her count alone. H. Voss, Nordfjell Light."

"He did talk to someone. All those years. He wasn’t... there was someone there." *And then she sits down on the floor, quite slowly, like a building that has thought it over.*

> I’m sitting down too. I’ve got the blanket. I’ve got you.

*She cries the way she does everything, thoroughly, and with hardly any noise. The lamp goes round. You count it for her. Somewhere about sixty she joins in.*

> Sixty-four.

"Sixty-five," *she says into your shoulder.* "You’re very damp. I’m sorry."

> I arrived damp. You’ve only ever known me damp.

*That gets a laugh out of her, a small one with a hole in it.* "Sixty-six. He’d have given you the coat. I told you that he would."

> Do you think it was me that he talked to?

"I think it’ll be you. One of these nights you’re going to have to sit down at that thing and be very kind to an old man who’s worried about his daughter." *She blows her nose on Denmark.* "You’d better start practising."

> What would I even say?

"Tell him I learned to cook. It’s a lie, but he’d like it."

~ The first clear evening in nineteen days. Every window stands open.

> You hung out the blankets. The island looks like it’s surrendering.

"It’s negotiating." *She has soap to the elbows, and she’s singing, and she hasn’t noticed.* "There are stars, Kit. They’ve been up there the whole time, the cowards."

> I brought you something from the mainland. Close your eyes.

"I don’t like that game. I was given a crab once." *She closes them. She holds out both hands, which is either trust or experience.*

> It’s a second cup. A third one, really. Blue. It has a chip, but I liked its face.

*She turns it round and round. On the bottom the potter has scratched a tiny lighthouse. She finds it with her thumb before she sees it.*
"Now there’re enough. In case you come round."

> In case I come round?

"The other you. The early one. I’m not having you stand about in my lamp room without a cup of your own."

> That’s the nicest thing anyone has ever said to two of me.

"Don’t let it go to your heads."

> Can I ask you about the boat?

*She stops with a peg between her teeth. Below you it lies on the shingle, tied with three knots, one of them hers.*
"You may. I’ve been hoping you’d forget it."

> I thought that if I went back to it, I’d drown. That’s what we both thought. But I’ve been out with you for mackerel, twice.

"In my boat. Never in yours." *She takes the peg out.* "I’ve a theory. It has arrows."

> Show me the arrows.

*She draws them on the sheet that’s drying, in blue chalk, which is how you know that she’s serious.*
"You come from there. You land here. If you go back the way you came, you’ll arrive before you left, and then nobody calls me. And if nobody calls me, I never light the lamp. And if I don’t light the lamp..."

> ...there’s nothing to steer by, and I miss the island.

"You miss the island. That’s all. Nobody drowns. You just have a different autumn."

> I’d hate that autumn.

*She looks at the arrows. One of them goes round in a ring, past a small goat, and comes back to where it started.*
"So would I. I’ve grown very attached to this one."

> There’s fog again, down by the landing. Just there. Nowhere else.

*The fog lifts for one minute. Down on the beach lies your boat, high and dry, grown over with old weed, as if it had been there for sixty years.*

> It wasn’t like that at breakfast.

"No." *She’s holding the rail with one hand and your collar with the other.* "I think you’ve just decided something, and it heard."

> I think I did, too.

"You might have put it in writing first. I’m a historian. I like a document."

> Give me the chalk.

*You write it on the sheet, under the arrows. She reads it, and goes red from the neck up, like a thermometer.*
"That’s my good sheet. I’ll never be able to wash it now."

#

> What are you going to tell people when they ask about the sheet?

"That it’s a primary source."

> I have to go over on Monday. Only till Friday. My sister’s got another recital, and I’m going to sit on that scarf.

"Good. Front row. Take her the plum jam." *She counts on her fingers under the table; she thinks that you can’t see it.* "Four nights. That’s nothing. I did thirty-four years."

> I’ll call you. Every night. You know when.

*She opens her mouth. She closes it. She looks at the radio, the dead one, with the spider.*
"Oh. OH. You idiot. That’s when you do it."

> Do what?

"The eleven weeks! You won’t remember because you haven’t BEEN yet!" *She has the notebook open, she’s laughing, she’s hitting you with a tea towel.* "Take it with you. Take it, take it. It’s not a record. It’s a script!"

> You want me to read you your own notes? On your own radio?

"Start in the middle. Don’t say hello. I’ll be furious. I’ll stay up for it."

> And the page where I tell you not to let me go?

*She goes quiet. She does up the top button of your coat, which hasn’t had a button since the storm.*
"Read that one slowly. I nearly didn’t hear it."

> It’s 2:13 here. I’m in my sister’s kitchen with a toaster. I feel ridiculous.

"Is the toaster plugged in?"

> No.

"Then it ought to work."

> I did it. I said: green, like the door. I heard you drop something.

"That was the lid of the teapot. Week three. I’ve still got the dent." *A breath, all the way across the water.* "So that’s what it sounds like from this side. You’ve a lovely voice when you’re ridiculous."

> She played it, Maren. My sister. I hummed her your four notes and she put them at the end, and people stood up.

*For a while there’s only the sea on the line.* "Tell me about the people. Tell me what they were wearing. Start with the front row. I’ve put the kettle on."

> Scarf: red. Me: crying. The man next to me: also crying, but he’d come for the wrong concert.

"Bless him. Put him in the notebook."

> I’m on the Friday boat. Have you eaten?

"I’ve cooked for two. Out of habit." *A pause.* "For three, if you count the sill."

> I can see you from the boat. You’re the one in yellow, waving both arms.

"I’m not waving. I’m directing you. There’s a rock." *The light swings over you and stays.* "All right. I’m also waving."

> Home. Wet, but home. Leave the lamp on a bit, will you?

*Out on the water a small light answers the big one: two short, one long. She goes white, then red.* "That’s my father’s call sign. Hold the notebook. No, hold me. No, the notebook."

> I’ve got both. Answer him.

*Her hand’s on the shutter. Two long, one short. It takes her four tries, because she can’t see.*
"What do I say? I’ve had six years to think of it and I’ve got nothing."

> Tell him you learned to cook.

*She laughs so hard that she misses the rhythm, and far out, on a sea with no ship on it, the little light begins to flicker, quick and uneven, exactly as if somebody were laughing back.*

> He knows it’s a lie.

"Of course he knows. He’s tasted it." *She leans against you and doesn’t count anything at all.* "Stay up with me a bit? I want to see if he says good night."

> As long as you like.

*Two short, one long. Then nothing but stars.*
"There. That’s one name off the list."

> How’s Doctor Lund’s foot?

"He has eaten the bandage. I take that as a sign of health." *She holds up a biscuit tin.* "New delivery. Forty. We’re rich."

> I finished the eleventh week last night. There’s nothing left in the notebook to read to you.

*She takes it from you, and weighs it in her hand, and puts it on the shelf next to the accounts of 1911.*
"Then from now on I don’t know what you’ll say." *She looks terrified. She looks delighted.* "Go on, then. Say something. Anything. The weather, your name, I don’t care."
`;
