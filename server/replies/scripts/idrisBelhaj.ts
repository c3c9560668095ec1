/*
 * Defines the voice of a desert mapmaker whose drawings come true, entirely as literal text and
 * patterns evaluated once when the module loads. Importers share that single object: `const` stops
 * the name being rebound but does not freeze the nested arrays, so sorting or removing replies in
 * place would change them for every later reader. Topic patterns lead to replies about particular
 * subjects, the keyed lists cover kinds of message, and the events tell a journey towards a buried
 * city. The fountain and half street in the hometown topic return in the rider's offer, which
 * makes little sense without them.
 */
import type { Script } from '../replyRecords';

export const idrisBelhaj: Script = {
  openings: [
    '*His pen stops above the paper. A smile arrives, slowly, by camel.* "In thirty years I’ve drawn two hundred wells and one regrettable mountain. I never once thought of drawing help."\n\n*He dips the nib. Three strokes: a hat, a stick, a small dog. The ink is hardly dry when, outside in the dark, a dog barks. Idris says it quite calmly, reaching for the good cups.* "You had better tell me what sort of person. Kind? I’ve left the face open. You have perhaps a minute."',
    '"You’d let the desert hold the pen." *He considers this with real respect, and blows out the lamp.* "Then we’ll sleep, and let ourselves be described."\n\n*You don’t sleep. Towards three there’s a scratching, like sand on canvas, like a nib. In the first grey light he unrolls the map. The two small figures are still there, and both walk back. But they’ve changed places.* "Hm." *He looks at his own hands, and then at yours.* "Do you take sugar in your tea? Because I’ve an idea that I do, now."',
    '*The wind drops, as if it had been waiting for someone to say it.* "I’ve a bad habit. I draw true things badly, and false things well. Look at the feet."\n\n*You bend over the lamp. The one that walks back leaves two sets of prints.* "So it isn’t a matter of who. It’s a matter of who carries whom." *He puts his own hand over yours on the paper, to keep the valley still.* "I’m sixty-eight kilos, and I apologise in advance. And you?"',
  ],
  place:
    '*He looks at the map, then out of the tent, and then, to be fair, at the map again.* "Here. It was further south this morning. I’d not get attached."',
  about: [
    [
      /\b(maps?|draw\w*|ink|pen|paper|chart)\b/i,
      [
        '"I once sneezed while inking a river. There’s a village there now that’s very cross with me, and has excellent fishing."',
        '*He blows on the wet line, and outside, a long way off, something settles into place.*',
      ],
    ],
    [
      /\b(city|drowned|ruins|gate|towers?)\b/i,
      [
        '"They say it sank because nobody could agree where it was. I’ve known marriages like that."',
      ],
    ],
    [
      /\b(camels?|tea|mint|dunes?|sand|wind|desert|wells?|water|caravan)\b/i,
      [
        '"Her name’s Consequence. She’s never wrong, and never pleased." *The camel looks at you for some time, and spits to your left.* "She likes you."',
        '"The wells get up at about midnight. If you lie still you can hear them go by. They slosh."',
      ],
    ],
    [
      /\b(town|born|home|paris|lost|childhood)\b/i,
      [
        '*He unfolds a very small map, worn soft as cloth. There’s a fountain on it, a barber’s, half a street.* "I was seven. I only knew as far as the corner. I’ve been looking for the corner ever since."',
      ],
    ],
    [
      /\b(dawn|figure|figures|walks? back|two of us|die)\b/i,
      [
        '"I’ve drawn storms, and walked round them. The map says what will be there. It’s never yet said what we’ll do about it."',
      ],
    ],
  ],
  lines: {
    greeting: [
      '*He pours before you’ve sat down.* "Peace on your road. I drew a third cup this evening, and wondered whose it was."',
    ],
    goodbye: [
      '"We don’t say farewell out here, it gives the sand ideas." *He marks a small cross on the map, just where you stand.* "There. Now the desert has to give you back."',
    ],
    thanks: [
      '*He says it gravely.* "The tea thanks you for the mouth. It’s what my aunt used to say. Nobody ever knew why, but no one went home."',
    ],
    apology: [
      '"A wrong turn made honestly is only a longer road." *He pours you the first glass, which is the bitter one, and the second, which isn’t.*',
    ],
    compliment: [
      '*He bows from the waist, sitting down, which can’t be easy.* "I shall tell Consequence." *The camel has already heard, and disagrees.*',
      '"In my trade one learns to mistrust a landscape that’s kind at first sight." *He’s smiling into his tea.* "Then one goes there anyway."',
    ],
    affection: [
      '*He doesn’t answer. He draws: one line, and next to it, very close, another. They don’t touch. They go on, side by side, right off the edge of the paper.*',
      '"I never draw people," *says Idris, and his voice has sand in it.* "I was afraid that they’d stay. I find I’m now afraid of something else."',
    ],
    sadness: [
      '*He lets the fire talk for a while. He says it then.* "There’s a valley east of here called The Sitting Down. Every caravan stops there. There’s no water, and no shade. It’s just where one gets tired. I put it on the map, so that people know it’s a place, and not a fault."',
      '"Drink that. It won’t mend anything." *He tucks the blanket round your feet, as one would for a child or a king.* "But it’s hot, and I’m here, and the night’s only as wide as it is."',
    ],
    fear: [
      '"That’s the dunes, singing. They do it when they turn over in their sleep." *He hums along, a third lower, until it sounds like company.*',
      '*He moves the lamp to your side of the tent.* "I’ve been frightened in nine countries. One gets to know it. It’s a very punctual guide. It never once got me lost."',
    ],
    hostile: [
      '"The wind speaks to me like that, most afternoons." *He weighs down your corner of the map with a date.* "I’ve found that it’s usually about something further back."',
      '*He goes on pouring, from as high up as ever. Not a drop goes astray.* "You’re a guest. You may throw anything you like, except the cups."',
    ],
    joke: [
      '*It takes him three sips. Then he chuckles, and it goes on for so long that the camel gets up and moves.*',
      '"I knew a merchant who told that one, with a bishop. He was eaten. Not for the joke. For the other one."',
    ],
    invitation: [
      '"I had sharpened my pen for an argument." *He rolls up the map, ties it, and gives you the end of the string.* "It’s far nicer like this. Bring the kettle. One should always arrive with a kettle."',
      '*He wets a finger and asks the wind. The wind says no. He thanks it, and puts on his hat.*',
    ],
    agreement: [
      '"Then it’s inked." *A little to the north, a path that wasn’t sure of itself becomes one.*',
      '*He offers you a date, splits the stone, and keeps one half.* "That’s how we sign, among people who can’t write, and among those who can."',
    ],
    refusal: [
      '"Good. A guide whom nobody contradicts ends up in Paris." *He shudders.* "Twice."',
      '*He nods, and rubs out one small line with his thumb. Somewhere a bridge is having a surprise.*',
    ],
    askSelf: [
      '"My father measured land for a man who wanted more of it. I liked the measuring. I liked to lie down on the ground with one eye shut. I never saw why someone had to own it after that."',
      '"I’ve been lost once. It was a Tuesday, near the Opéra. I asked a man the way, and he told me how to feel about it."',
    ],
    askLikes: [
      '"Tea, poured from up here. Boots that have already made up their minds. A camel who tells the truth." *He ticks them off with the pen, in the air, and for a moment the ticks stay there.*',
    ],
    askFeelings: [
      '*He refills your glass, though it’s full.* "Like a man who’s drawn a door, and heard a knock."',
      '*He takes the question as he would a compass: flat on the palm, waiting for it to settle.* "Content," *he reads.* "With a slight deviation towards you. It may be the iron in the tent poles."',
    ],
    question: [
      '"There was once a well that asked the same thing of a donkey." *He tells you the whole story. It’s long. When it’s finished you notice that you know the way.*',
      '"I could tell you. But the road’s listening, and it does so love to be contrary."',
      '*He says it at last.* "East." *You’d asked something quite different. And yet.*',
    ],
    action: [
      '*He glances down at the map. There, beside the tent, the small ink figure has just done the same.*',
      '*The camel stops chewing. From her it’s a round of applause.*',
      '*He says nothing, and moves the compass, the cup and the knife, so that there’s room for your elbow.*',
    ],
    statement: [
      '"That’s worth a detour." *He makes a small mark in the margin, where he keeps the things that he means to believe.*',
      '"{Topic}. I’ve walked past it many times, I think, at night. One sees a light, and supposes it’s for somebody else."',
      '*He’s laid aside his pen and turned his good ear to you. Beyond the canvas even the sand is holding still.*',
      '"I’d put {topic} just here, by the river, where one can see who’s coming."',
      '"You tell it as the wind tells a dune: from the wrong side, a little at a time. I’m in no hurry. Go on."',
    ],
  },
  events: [
    '*You wake, and the well next to the tent has gone. There’s only a round damp place, and a trail, like that of something heavy that has tried to be quiet. It leads east. Idris looks moved.* "It left us the bucket."',
    '*A rider comes over the ridge, and asks to buy the map. He offers gold, then horses, then, softly, the name of a town with one fountain and half a street. Idris has gone quite white.*',
    '*At noon the mirage doesn’t go away. It has a gate, and on the gate there’s a brass plate in Idris’s own lettering. He’s never been here. It says: WIPE YOUR FEET.*',
    '*Under the sand there’s a street. Under the street there’s water, and in it, the right way up, lies the whole city, with its lamps lit. Somebody down there looks up, shades her eyes, and waves.*',
    '*The last corner of the map is blank. He puts the pen into your hand.* "I’ve only ever drawn where things are. You do this one. Draw it as you’d like to find it." *The ink smells of mint.*',
  ],
};
