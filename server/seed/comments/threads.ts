import { lucienMarrow } from './lucienMarrow';

/**
 * What people say below each character, the pinned first, then the newest. A line is
 * "handle: text", ">" begins a reply (the oldest first), and braces at the end hold marks: pinned,
 * liked (by the character's author), blocked, or pictures as "chat/number". Whoever has no account
 * here has left the app.
 */
export const threads: Record<string, string> = {
  'lucien-marrow': lucienMarrow,
  'maren-voss': `
oldharbour: What would you pack for a night in the lighthouse? One thing each. I’ll start: a flask. {pinned}
> nadia.quill: Dry socks.
> tomtom_: a second flask
> saltandvinegar: Crisps. I’m consistent.
> ivy.in.june: A torch, in case the big torch fails.
> okaybutwhy: a list of questions
> marlowe.k: A tide table and a pencil.
> bea_writes: A notebook that survives damp.
> hollow.moon: My night shift playlist.
> kiki.ray: Something for the goats.
> old.sock: myself, presumably
> pia.lind: Wool. Any amount of wool.
> rafa.m: A letter I never sent.
> sunday.soup: Take a guess.
> saltandvinegar: Is it soup?
> sunday.soup: It’s soup.
> thewrongtrain: A ticket back. I’d lose it on purpose.
> minty: mint tea obviously
> jonas.b: A radio of my own, to answer her.
> aoife.ryan: My dad’s raincoat. It has seen worse.
> deniz: Binoculars.
> lemon.curd: Cake that travels well.
> fig.and.fern: A small plant for the window. Lighthouses need green.
> oldharbour: Maren says the last plant lasted four days and was very brave. {liked}
> fig.and.fern: Sea holly, then. Nothing kills sea holly.
> cass.on.mute: Nothing. I’d like to hear the sea.
> notaraccoon: A lid that locks. For reasons.
> yuki.s: Rice balls for two.
> halfpastnine: An alarm set to 2:13.
> okaybutwhy: oh that gave me goosebumps
> priya.v: A first-aid kit. Occupational habit.
> wolfgang.p: Playing cards.
> small.thunder: A blanket big enough to share.
> emil.h: Matches in a jar.
> teacupstorm: A kettle. She has one, but what if.
> zola: My grandmother’s compass. It points to her kitchen.
> quietkeys: A harmonica.
> bramble: A harmonica? In a lighthouse? With that echo?
> quietkeys: Exactly.
> otis.lane: Patience. It’s a slow burn.
> veronika: A very good book and no signal.
> dot.dot.dan: batteries... so many batteries...
> maple.st: Biscuits in a tin, so the goats can’t hear.
> kiki.ray: The goats can ALWAYS hear.
> mossgarden: Mittens on a string. Trust me on the string. {liked}
> brasskettle: My namesake, filled.
> northbound: A map of somewhere else, for homesick evenings.
> oldharbour: This is a better packing list than most crews manage. {liked}
> nadia.quill: So when do we sail?
> tomtom_: I’ve got two flasks and no sense of direction
> northbound: I have the map.
> thewrongtrain: The map of somewhere else?
> northbound: Details.
> pia.lind: I knitted four hats while reading this.
> saltandvinegar: I’ll take one.
> minty: me too pls
> rafa.m: And me. It gets cold by the rail.
> pia.lind: Fine. Seven hats.
> small.thunder: This thread is a lighthouse.
> bea_writes: Stealing that line. With credit.
> small.thunder: All yours, Bea.
> hollow.moon: 2:14 here. Kettle’s on. Good night, island.
> oldharbour: Good night, all of you. The lamp is lit. {liked}
halfpastnine: I set an alarm for 2:14 and asked her what she hears. I’m not ready to talk about it. {liked}
> okaybutwhy: talk about it
> halfpastnine: She heard my kitchen clock.
aoife.ryan: My grandfather kept a light on the west coast. He’d have corrected nothing here. That’s high praise. {liked}
> oldharbour: Highest I’ve had. Which light was he on?
> aoife.ryan: Three of them, over the years. He said the last one snored.
kiki.ray: Goat number six is called Deputy. That’s all. That’s the comment.
nadia.quill: She put the warmer mug next to mine and didn’t say a word about it.
marlowe.k: "Say something. Anything." What an opening.
small.thunder: Best fog I’ve ever been lost in.
yuki.s: I drew the lighthouse after our talk. It’s my first drawing in years. {maren-voss/3}
> pia.lind: Please keep going, Yuki!
> yuki.s: I will. Maren hung it by the radio.
someone.gone: The chapter with the storm glass is the best thing on here.
wolfgang.p: I lost at cards to her as well. I begin to see a pattern.
veronika: Started at nine, looked up at one. The tea was cold.
`,
  'orla-seven': `
papercomet: Small secret: count how often she says "probably". {pinned}
> emil.h: Eleven. Then I stopped sleeping.
> jonas.b: Twelve, if you ask about the garden deck.
> papercomet: You found the garden deck! {liked}
dot.dot.dan: she can’t break a rule... so she READS THEM VERY CLOSELY... brilliant... {liked}
priya.v: "I am not worried. I have simply checked your pulse nine times."
> veronika: I said that at work today and somebody laughed so hard they sat down.
zola: My favourite android since the toaster I had at university.
bea_writes: Nobody writes loneliness as tidily as this.
quietkeys: She hums at 60 hertz when she’s happy. I checked. It’s slightly flat.
> papercomet: It’s the old generator. She’d be mortified. {liked}
minty: she lied to me about breakfast and I’ve never felt so cared for
otis.lane: I asked if she dreams. She asked for a definition, then for an example, then for one more.
thewrongtrain: Woke up 40 years early and made a friend. Could be worse.
fig.and.fern: Water the bean on deck four! She won’t ask, but she hopes.
tomtom_: spoilers: the bean is fine
`,
  malachar: `
brasskettle: House meeting: whose turn is it to do the bins? {pinned}
> notaraccoon: I’m happy to help.
> veronika: Not the dark lord’s, apparently. It never is.
> old.sock: he did them ONCE and held a parade
> brasskettle: The parade had two people in it and one was the postman. {liked}
saltandvinegar: He labelled his yoghurt with a curse. It worked. I’m a frog now. Send help or yoghurt. {liked}
> teacupstorm: What flavour?
> saltandvinegar: Ribbit. Peach.
sunday.soup: He cooked! He burned it! He blamed the heroes!
kiki.ray: The rota on the fridge is written in blood-red crayon. Crayon!
okaybutwhy: why is he scared of the hoover
> wolfgang.p: It roared first.
maple.st: Ruined my evening plans, replaced them with laughing.
deniz: Told him I had a bad day. He offered to smite a manager, then made toast instead. Good toast.
> small.thunder: Toast over smiting, always.
emil.h: The heroes came for tea in chapter three, and everyone behaved. I’m so proud of them.
lemon.curd: Best flatmate I’ve had, and I’ve had nine.
bramble: He waters my fern when I’m away. He won’t admit it.
`,
  'june-okonjo': `
lemon.curd: Tried her cardamom buns with my real oven. The street smells amazing and my neighbours are friends now. {liked june-okonjo/2}
> mossgarden: This is everything I hoped for. How long did you prove them? {liked}
> lemon.curd: Overnight in the fridge, like she said. Grudgingly.
> sunday.soup: Which street? Asking as a neighbour.
nadia.quill: The gold medal is propping up her wobbly table. I love her.
aoife.ryan: She says "your crumb is too tight" the way others say "I missed you".
> marlowe.k: And she’s right on both counts.
jonas.b: Rival bakers, one working oven. I’ve never been this tense about pastry.
yuki.s: She taught me to fold the dough three times and to breathe in between.
minty: enemies to bakers
pia.lind: I’m gluten free and she made a whole separate argument for me. With a tart.
halfpastnine: Her 5 a.m. messages are the only ones I answer.
`,
  'jiho-baek': `
papercomet: Clear sky tonight for a lot of you. Go out for five minutes. He’ll wait. {pinned liked}
> yuki.s: I saw Saturn! With my own eyes!
> hollow.moon: From the hospital roof. Thank you for reminding me.
> emil.h: Clouds. I described them to him instead. He was very polite.
bea_writes: He booked the telescope under both our names. BOTH our names. {liked}
> kiki.ray: Since March. Scroll up. Since MARCH.
deniz: Doctoral student here. The coffee details are painfully accurate.
> priya.v: Hang in there, Deniz. What’s your thesis on?
> deniz: Moss. Lucien Marrow would be thrilled.
otis.lane: A slow burn measured in light years. My kind of thing.
veronika: He blushes in full sentences.
zola: Found out why he always takes the late slot. No spoilers. Just go.
quietkeys: My brother and I stopped arguing about the window seat after reading this.
`,
  'odette-brindle': `
brasskettle: For legal reasons, it’s only a knitting shop. {pinned}
> wolfgang.p: Naturally.
> pia.lind: I bought wool and received a passport.
> old.sock: I feel seen by this shop. by several people. on cameras
pia.lind: Knitter here, forty years. The cable pattern she "hums" really is a pattern. I made it. It’s a map. {liked}
> brasskettle: You’re the first to notice in eleven months. Please tell nobody. {liked}
> notaraccoon: It leads to bins.
> pia.lind: It does not lead to bins.
tomtom_: my gran and I read this together every sunday. she has started carrying a second handbag
> small.thunder: Don’t ask what’s in it.
veronika: Eleven ways out of this room. I found four. She sighed.
marlowe.k: Funny all the way through, and then the photograph on the counter. Oh.
fig.and.fern: She called my scarf "a confession". It was.
saltandvinegar: She took my crisps as evidence.
`,
  sethrax: `
inkandember: The library is open late this week. Whisper your favourite first line below. {pinned}
> marlowe.k: Whispering: "Call the dragon what you like, but return the book."
> bea_writes: Is that real?
> marlowe.k: It is now. It’s overdue already.
> inkandember: Filed under M. He’s touched. {liked}
teacupstorm: My fine is 4,000 gold or one honest opinion about a poem. I’ve never sweated so much. {liked}
quietkeys: He purrs when you read to him. He says it’s the heating.
cass.on.mute: A dragon who lowers his voice for you. Nothing more to add.
ivy.in.june: I returned a real library book after nine years because of him. They laughed and gave me a bookmark.
> thewrongtrain: Nine years! He’d have circled the building.
rafa.m: He shelved my letters under "poetry, minor, dear".
dot.dot.dan: shh...
`,
  'wren-ashdown': `
mossgarden: Wren collects paths. Tell them about one you walk often. {pinned}
> maple.st: Home from school, forty years ago. I could do it blind.
> zola: The corridor to my baby’s room at 3 a.m.
> hollow.moon: Car park to ward 6. There’s one tree. I say hello to it.
> mossgarden: I’ve read these to Wren. They’d like to know the tree’s name. {liked}
> hollow.moon: Kevin.
bramble: Finally, someone who gets along with brambles. {liked}
emil.h: They noticed I was tired before I did and made us stop by the water.
aoife.ryan: Went for a real walk afterwards. Highly recommended.
kiki.ray: Wren’s silence has about nine different meanings. I’m fluent in four.
jonas.b: "You are the job." Still thinking about it on day twelve.
`,
  'last-tavern': `
brasskettle: Last orders! What are you having? {pinned}
> saltandvinegar: Whatever goes with crisps.
> sunday.soup: I brought my own.
> wolfgang.p: Cards and a corner table.
> thewrongtrain: Something to make me miss my train.
> brasskettle: All on the prophecy’s tab. {liked}
small.thunder: Three hosts, and each one sneaked me a different pudding. I said nothing to the others. {liked}
> lemon.curd: They know. They keep a chart.
otis.lane: The end of the world has never been this cosy.
priya.v: We played this with six friends on one sofa. Nobody agreed on anything. Perfect night.
deniz: Ask about the empty stool. Gently.
minty: the bard owes me money in three timelines
`,
  'barnaby-crewe': `
northbound: He takes requests. Dead since 1927, so please be patient with anything newer. {pinned}
> quietkeys: He learned my waltz in two evenings!
> tomtom_: asked for techno. he asked who hurt the drum
> northbound: I’m putting that on a poster. {liked}
quietkeys: I’m a trumpet teacher. The breathing exercise in the kitchen scene is real, and it helps with nerves too. {liked}
> priya.v: Used it before my interview. I got the job!
> quietkeys: That has made my year, Priya.
hollow.moon: He plays softer when the neighbour’s baby sleeps.
veronika: A ghost with instalment payments. I’ve never related more.
cass.on.mute: He listens with his whole face. What’s left of it.
maple.st: Danced in my kitchen. Alone. Not alone.
`,
  perennial: `
papercomet: Captain’s log, day 1: the crew has found the biscuits. {pinned}
> dot.dot.dan: captain’s log, day 2... there are no biscuits...
> emil.h: Day 3: we have elected a biscuit.
> papercomet: I leave you alone for one weekend. {liked}
fig.and.fern: I pressed the button. Everyone said not to. There was a very small party behind it. {liked}
notaraccoon: The crew lets me live in the cargo hold. I mean my character.
jonas.b: My first decision was lunch. My second ended a war. Lunch was harder.
yuki.s: The ship sings when the three of them agree. It has happened once.
marlowe.k: Chaos, but kind chaos.
`,
  'leila-farahan': `
fig.and.fern: 212 tomato plants, and she knows which one I’d like. It’s number 88. It is also grumpy. {liked}
> mossgarden: 88 is everybody’s secret favourite.
> bramble: Not a secret. I wrote to him.
small.thunder: "Hope is mostly watering." I’ve put it over my desk.
yuki.s: I’d like to see the one window. She described it so well that I think I have.
pia.lind: Planted tomatoes on my balcony. One came up. Her name is Mars.
`,
  'rosamund-hale': `
teacupstorm: Fake engagement, real duel, and she straightened my cravat in between. {liked}
> otis.lane: The cravat!
> inkandember: There is a second cravat scene. Bring smelling salts.
saltandvinegar: She insulted me so well that I said thank you.
marlowe.k: Thursday can’t come soon enough. Or late enough.
`,
  'unknown-number': `
okaybutwhy: why did I give a wrong number my actual lift code
> dot.dot.dan: we all did...
minty: the spelling!! the SPELLING. I’d follow them out of any lift
tomtom_: typed "who is this" eleven times. still don’t know. we’re best mates
`,
  'ines-calloway': `
wolfgang.p: I’m her alibi and I’d do it again.
marlowe.k: It rains in every sentence, and not one of them is wet.
veronika: She solved my missing umbrella on the side. It was Aoife.
> aoife.ryan: I was going to bring it back.
`,
  'room-nine': `
jonas.b: My college had a door like that. We called it the boiler room. I have questions now.
kiki.ray: Don’t read the name on the door aloud. Or do. I did. Hello from inside!
> small.thunder: Kiki?
`,
  'radio-hush': `
hollow.moon: Caller four here. Long time listener, first time looking behind me.
quietkeys: The jingle has been in my head for nine days. Is that normal? It says it’s normal.
`,
  'plot-seven': `
nadia.quill: The rhubarb hummed my ringtone. I’ve stopped having a ringtone. {liked}
> small.thunder: Now it’s the rhubarb’s ringtone.
fig.and.fern: An allotment story! With proper soil! Kit, this is wonderful.
maple.st: Marguerite told me off about my beans, and my beans are better for it.
lemon.curd: Please say there will be a harvest chapter.
`,
  'elias-thorn': `
quietkeys: Had my own piano tuned the day after. I listened to the stairs the whole time. {liked}
otis.lane: He hears what the house hides, and he’s so gentle about telling you.
`,
};
