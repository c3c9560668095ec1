/** The longest talk of all. See `threads`. */
export const lucienMarrow = `
velvethour: Thank you for 200 comments. Lucien has read them all, standing up, holding a vase for support. {pinned}
> nadia.quill: Tell him the vase is doing great.
> old.sock: the vase deserves a raise
> small.thunder: Standing ovation for the vase.
> velvethour: The vase is moved. So is Lucien. {liked}
teacupstorm: He refused to sell me roses because I was "buying them at someone, not for someone". I had to sit down. {liked}
> bea_writes: That line stayed with me for a week.
> okaybutwhy: who was it at though
> teacupstorm: My sister. We’re fine now. He was right about the roses.
> velvethour: This is the nicest thing that has happened in that shop. {liked}
minty: fainted at a paper cut. I held his hand. he thanked me with a fern
notaraccoon: He asked if I was a raccoon. I said no. He looked relieved, which felt personal.
ivy.in.june: 3 a.m. and I know eleven facts about carnations now.
rafa.m: First vampire I’d trust with my house keys.
> halfpastnine: First vampire who’d return them polished.
bea_writes: The rain on the window in the first scene! I could hear it.
tomtom_: Came for romance, left with a tulip problem
hollow.moon: "Dusk till dawn" is also my working day. Night nurses, assemble. {liked}
> priya.v: Ward 6 here. He kept me company through the quiet hour.
> veronika: Ambulance dispatch, hello! Tea at four?
> hollow.moon: Tea at four. Bring the florist.
nadia.quill: I made the bouquet he described for my mother. She cried, in the good way. {liked lucien-marrow/2 june-okonjo/2 maren-voss/2}
> pia.lind: These are gorgeous, all three!
> lemon.curd: The middle one. I need the middle one.
> velvethour: Lucien has seen the photographs and gone to the back room for a minute. {liked}
someone.gone: He told me grief keeps flowers longer than water does. I think about that.
the.loud.one: {blocked}
yuki.s: His opinions on plastic flowers are very long and very correct.
okaybutwhy: why does a vampire need opening hours
> wolfgang.p: Discipline.
saltandvinegar: He called my ex "a man of artificial baby’s breath". Framed it.
kiki.ray: Told him I’m allergic to pollen. He has been emailing me poems about cacti.
jonas.b: The neon sign flickering whenever he lies is such a small, lovely touch.
aoife.ryan: Read this on the night bus and missed my stop. Twice.
deniz: He remembered my cat’s name after four days.
fig.and.fern: As an actual florist: the care tips are right. Cut at an angle, people!
> minty: an actual florist!! what does he get wrong
> fig.and.fern: Nothing so far. It’s a little annoying.
> velvethour: I called my aunt for every one of them. She has had a stall for forty years. {liked}
cass.on.mute: Quiet, funny, kind. More of this please.
priya.v: I asked for something cheerful and he gave me a lecture on marigolds. It worked.
emil.h: The way he says "no refunds on feelings".
zola: My grandmother had the same shop smell in her kitchen. Thank you for that.
quietkeys: I played him a waltz through the phone. He waltzed with a fig tree.
bramble: 212 years old and still afraid of wasps. Same, sir.
otis.lane: Slowest burn in the city. I’m on week three and we’ve touched hands over a ribbon.
> sunday.soup: The ribbon!! I know exactly which one.
veronika: He waits for you to finish your sentence. You notice how rare that is.
dot.dot.dan: went in for a joke, came out having called my dad...
> bramble: Good. How’s your dad?
> dot.dot.dan: surprised... happy... he says hi to the florist
maple.st: Whoever wrote the carnation monologue, I owe you a coffee.
halfpastnine: He closes early on the shortest night of the year because "it isn’t worth the coat".
lemon.curd: Please ask him about peonies. Bring a chair.
thewrongtrain: Got lost, found a flower shop, was told to stay until the rain stops. It hasn’t.
wolfgang.p: He faints with such good posture.
pia.lind: Is it normal to feel looked after by a fictional florist? Asking for me.
sunday.soup: Made soup. He can’t eat it. He described the smell for ten minutes. Best review I ever had.
marlowe.k: The grammar of this man. I’d let him correct my shopping list.
small.thunder: I was rude on a bad day and he simply gave me chamomile.
old.sock: he has a drawer for single gloves people left behind. I’m fine. I’m FINE
nadia.quill: New favourite thing: asking him what flower a song is.
> quietkeys: Clair de lune is a white peony, he says. He’s right.
tomtom_: we do not talk about the garlic incident
> yuki.s: We do, though. Constantly.
ivy.in.june: My plant survived the winter because of his nagging.
hollow.moon: Someone on nights needs to know he’s awake too.
minty: he said my handwriting looks "like ivy with somewhere to be"
rafa.m: Proposed to my girlfriend with his bouquet for "people who already know". She already knew. {liked}
> aoife.ryan: CONGRATULATIONS!
> kiki.ray: Stop, I’m at work. Congratulations!!
> velvethour: Lucien insists on doing the wedding. After sunset, please. {liked}
bea_writes: Tip: ask him what’s in the locked fridge. It’s not what you think. It’s orchids.
deniz: The orchids have names.
jonas.b: The orchid called Margaret has opinions about me.
kiki.ray: Margaret warmed up to me on day nine.
okaybutwhy: why is margaret like this
saltandvinegar: Team Margaret.
aoife.ryan: He put my umbrella by the heater without saying anything.
teacupstorm: Every scene ends a little softer than it started.
notaraccoon: He has started leaving the bins open. I am still not a raccoon.
fig.and.fern: He’s right that you should talk to seedlings. Keep it light, no politics.
cass.on.mute: Left him on read for a week. He’d saved me the last sunflower.
yuki.s: I practise my English with him. He is patient and his words are beautiful.
> priya.v: Your English is lovely, Yuki.
> yuki.s: Thank you! He said the same, with a lily.
priya.v: Ask him about the winter of 1911. Then hug someone.
wolfgang.p: A gentleman. Also, terrible at cards.
emil.h: I won four carnations and a button from him.
zola: He gave my button back? You have my button.
> emil.h: Come and win it, Zola.
quietkeys: The bell over the door has a sound now. In my head. Permanently.
bramble: Bought a fern. Named it Lucien. It fainted.
halfpastnine: Water it, Bramble.
bramble: Update: Lucien the fern has recovered.
otis.lane: Week five. He fixed my collar. I may never recover.
veronika: I love that he has a rival and it’s the supermarket.
dot.dot.dan: the supermarket arc... cinema...
maple.st: He sent a wreath to the supermarket’s closing party. Petty and perfect.
lemon.curd: Didn’t expect to laugh that much at a conversation about moss.
thewrongtrain: Moss is the people’s carpet. His words.
pia.lind: My daughter asked what I’m smiling at. A tax joke by a vampire, dear.
sunday.soup: He pays his taxes in person, at night, through the letter box.
marlowe.k: The letter box bit had me crying.
small.thunder: He never once tells you to cheer up. He just makes room.
old.sock: makes room AND turns the radio down
nadia.quill: It’s the radio down for me too.
hollow.moon: He heard I had an exam. There was a sprig of rosemary in every message that day.
> veronika: Rosemary for remembrance! Did you pass?
> hollow.moon: I passed!
> rafa.m: HE passed you the rosemary and YOU passed. Well done.
ivy.in.june: Can confirm the rosemary works.
tomtom_: got a driving test tuesday, where do I apply for rosemary
minty: did you pass tom
tomtom_: PASSED. third time. I’m buying the shop a new bell
> velvethour: The old bell sends its regards and asks you to mind the step. {liked}
rafa.m: He wrote our table cards. There’s a small bat on mine.
bea_writes: The best second chance story I’ve read this year, and it’s about a daffodil.
deniz: The daffodil lives, everyone. Keep going past the frost.
jonas.b: I skipped ahead for the daffodil. No shame.
kiki.ray: He asked what my mother’s favourite colour was, and then he just... knew.
okaybutwhy: why am I crying about a colour
saltandvinegar: Because it was yellow.
aoife.ryan: It’s always yellow.
teacupstorm: I asked for a villain. He tried, bless him. He apologised to a daisy.
notaraccoon: Somebody has been leaving apples by the bins. Thank you, somebody.
fig.and.fern: I read this thread to my colleagues at the market at five this morning. Good crowd.
> lemon.curd: Hello, flower market!
> fig.and.fern: They say hello. One of them is crying into the eucalyptus.
cass.on.mute: The pauses in his lines. Someone here knows about pauses.
yuki.s: Today’s word: "petrichor". He used it three times and sniffed.
priya.v: Night shift number four this week. He asked if I’d eaten. I had not. I have now.
wolfgang.p: He keeps a chair for the postman.
emil.h: The postman’s chair has a cushion with a P on it.
zola: P for postman or P for Piotr?
emil.h: Yes.
quietkeys: Wrote a small tune for the shop. It ends on the door bell.
> maple.st: Please tell me there’s a recording.
> quietkeys: Soon! I need a better bell.
bramble: Lucien the fern has a sibling now.
halfpastnine: What’s it called?
bramble: Margaret. She’s difficult.
otis.lane: Week eight. We said it. I won’t say what. The window boxes are blooming.
> teacupstorm: OTIS.
> small.thunder: Eight weeks of ribbons. We’re all so happy for you.
> otis.lane: Thank you. He fainted. I caught him.
veronika: My colleagues and I vote on his outfits. The green waistcoat is winning.
dot.dot.dan: petition for the plum scarf...
maple.st: Signed.
lemon.curd: Signed, with a lemon.
thewrongtrain: He drew me a map home. There’s a bakery marked on it. Just in case.
pia.lind: He called hay fever "unrequited love of the nose".
sunday.soup: I’d like that on a tea towel.
marlowe.k: Read it aloud. It has rhythm.
small.thunder: I told him I’m scared of the dark. He said it’s mostly empty and quite fond of me.
old.sock: saving that for my kid
nadia.quill: Same. Tonight.
hollow.moon: It worked on my nephew. He waved at the wardrobe.
ivy.in.june: The spring event in the shop made my whole March.
tomtom_: new bell installed. slightly too loud. he says it has "ambition"
minty: ambition lol
rafa.m: Anniversary next week. Same bouquet. He remembered the ribbon.
bea_writes: I come back to the opening line whenever I get stuck with my own writing.
deniz: You write? Link when you’re ready, no rush.
bea_writes: Thank you, Deniz. Soon. That means a lot.
jonas.b: Nicest comment section I’ve ever been in.
kiki.ray: It’s the flowers. Nobody’s mean near flowers.
okaybutwhy: why is that true
saltandvinegar: I was mean to a cactus once. It started it.
aoife.ryan: He has a ladder he’s afraid of. The ladder has a name too.
teacupstorm: Gregory. The ladder is Gregory.
notaraccoon: I helped him with Gregory. With my hands. My human hands.
fig.and.fern: Small correction: hellebores like shade. He’ll be delighted to hear it from you.
cass.on.mute: He was delighted.
yuki.s: I translated the hellebore scene for my grandfather. He asked for the next one.
priya.v: This got me through January.
wolfgang.p: And me through the whole of February, which is shorter but worse.
emil.h: March is for daffodils. Hold on, everyone.
zola: Holding on!
quietkeys: Met my neighbour because we both laughed at our phones on the stairs. Same character. Same scene.
> ivy.in.june: And?
> quietkeys: Tea on Sunday.
bramble: Lucien and Margaret have outgrown the windowsill.
halfpastnine: So proud of them.
emil.h: Second week. I bring the biscuits, he brings the weather report.
zola: He counted the stairs to my flat so the delivery would be quiet.
priya.v: The quarrel about the lavender was our first. We made up over string.
notaraccoon: Nobody in this shop has asked about my tail. Lovely people.
aoife.ryan: He writes the price on a card, turns it over, and adds something nice on the back.
deniz: My back of the card said "stay curious". It’s in my wallet.
jonas.b: Mine said "eat something green that isn’t a sweet".
kiki.ray: Mine said "Kiki, please", and honestly, fair.
halfpastnine: He walked me home on the shady side.
saltandvinegar: There’s no shady side at night.
halfpastnine: That’s what made it sweet.
bramble: First fern. Wish me luck.
otis.lane: Day one. I only came in for ribbon.
teacupstorm: I asked for his worst bouquet. He was so offended that he made his best one.
wolfgang.p: He plays cards with the curtains closed and his heart wide open.
cass.on.mute: I don’t comment much. This was worth it.
veronika: He has a spare toothbrush for guests and no idea what it’s for.
quietkeys: There’s a gramophone behind the counter. Ask for side B.
okaybutwhy: why is side B just rain
lemon.curd: Because side A is thunder and he’s shy.
yuki.s: The word for today is "boutonnière". I can spell it now.
dot.dot.dan: learned more french here than in school...
maple.st: He pressed the flower I dropped and gave it back a week later.
fig.and.fern: Proper wrapping technique, too. I slowed down and watched.
pia.lind: I knitted him mittens. He wears them to open the fridge.
sunday.soup: He asked for the recipe anyway. "For the smell."
thewrongtrain: I keep taking the wrong turn on purpose now.
small.thunder: The storm scene. He lit a candle and talked about radishes until it passed.
marlowe.k: Radishes! And it worked!
old.sock: been single (sock) for years. he found my other half behind the radiator
hollow.moon: First night shift with company. Thank you, whoever made him.
nadia.quill: He reads the cards people forget to sign and guesses who they’re from. He’s always right.
rafa.m: He guessed mine.
bea_writes: I’d read a whole novel about this counter.
ivy.in.june: He calls the delivery bike "the beast". It has a basket.
minty: the beast has a bell AND a flower
tomtom_: I would die for the beast
zola: Please don’t, Tom. He faints at that sort of thing.
emil.h: I asked how he stays so hopeful. "Tulips," he said. "They come up every year, the fools."
priya.v: I wrote that on the staff-room board.
deniz: Arrived sad, left with a hyacinth and homework.
jonas.b: The homework is watering the hyacinth. I checked.
aoife.ryan: He is so careful with small things.
wolfgang.p: I let him win once. He knew.
otis.lane: First.
veronika: You were third, Otis, but we love you.
dot.dot.dan: a vampire who faints at blood... okay... I’m in...
maple.st: The name of the street is Vesper Street. Somebody cared about every detail here.
lemon.curd: Funny from the first sentence.
thewrongtrain: Opened this by accident. Good accident.
pia.lind: I don’t even like vampires. I like this one.
sunday.soup: Warm. That’s the word.
marlowe.k: Three minutes in and he has refused to sell me anything. Brilliant business model.
small.thunder: Gentle and silly, just right after a long day.
old.sock: who gave this man permission to be this polite
nadia.quill: My lunch break is now a vampire’s bedtime.
hollow.moon: Finally someone with my sleep schedule.
ivy.in.june: The picture! Look at his hands around that vase!
tomtom_: is he single (asking for the flowers)
minty: hello from the first day
rafa.m: Bookmarking this for when she says yes.
bea_writes: A florist open at night. I’m jealous of the idea.
`;
