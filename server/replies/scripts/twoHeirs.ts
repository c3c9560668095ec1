/*
 * Gives two characters, a sister and a brother, a single shared voice as static reply data. Both
 * may speak within one string, so the starred narration does the work of speaker labels: it
 * usually names who talks just before the quoted words. Cutting a stage direction to shorten a
 * reply can therefore hand a line to the wrong sibling. Message words lead to answers through the
 * patterns in about, and message kinds through the keys of lines, while place is one bare string
 * rather than a list. The annotation on the constant makes the compiler check this shape against
 * the imported type.
 */
import type { Script } from '../replyRecords';

/**
 * Even a lone reply sits in an array under lines and about, so a picker can treat one and five
 * alike; unwrapping it would make an index return a single character. "First ?born" accepts
 * "firstborn" and "first born" but not "first-born", and "king" misses "kings", which is why
 * "kingdom" is listed separately. "The queen's crown" matches two entries, the mother's and then
 * the crown's, since an apostrophe ends a word. The events build on one another: the cake is baked
 * an hour before dawn, and the seal is broken when the bells begin, so that scene belongs last.
 */
export const twoHeirs: Script = {
  openings: [
    '*For a moment there’s only the snow, ticking at the glass. Isaura stands very still.* "She’d never say that." *Alaric swirls his wine.* "She’d ORDER it." *And then both of them, in the same dry, royal voice:* "The soup is getting cold."\n\n*It’s the first time in six years that they’ve said anything together. They seem as startled as you. Isaura says it at last, looking at the wall.* "There’s a small kitchen behind the guardroom." *Alaric is looking at the other one.* "There’s cheese." *They both turn to you.* "Will you come?" *Isaura clears her throat.* "He cheats at the crust."',
    '*Two people move at once. Isaura’s hand closes on your wrist. Alaric’s closes on the flame, and puts it out, and he swears like a groom.*\n\n*In the dark you can hear all three of you breathing. Alaric grins.* "So we both want to know. Damn." *Isaura looks at the throne.* "You’ve burnt yourself." *There’s the sound of a sleeve being torn, very neatly.* "Hold still. You never could." *After a while, out of the dark, she asks you:* "Would you have done it?"',
    '*Isaura comes down four steps. Alaric comes up four. They sit: one above you, one below, like children on a stair who ought to be in bed.*\n\n*Alaric shakes off snow.* "She kept liquorice in her crown." *Isaura comes down a step.* "She kept the CASUALTY LISTS in her crown. The liquorice was on top. It was in case we looked." *He turns his head. He hadn’t known that. She turns to you.* "And you? You were with her every evening, at the end. What did she talk about, when it wasn’t us?"',
  ],
  place:
    '*Isaura folds a map.* "The great stair of Arvane. Forty steps. I’ve had the top one since we were six." *Alaric whistles softly.* "I’ve had the banister."',
  about: [
    [
      /\b(letter|seal|envelope|names?|first ?born|born first|older)\b/i,
      [
        '*Alaric sits on the stairs.* "Is it heavy?" *Isaura grips the rail.* "It’s one sheet. I weighed the paper stock. I’m not proud of it."',
        '*They both look at your coat, at the place over the heart. It’s extremely hard to breathe normally.*',
      ],
    ],
    [
      /\b(queen|mother|she said|funeral|died)\b/i,
      [
        '*Isaura raises her chin.* "She taught me to read a map." *Alaric offers his cloak.* "She taught me to get lost." *He says it after a moment.* "I always wondered which of us she was more worried about."',
      ],
    ],
    [
      /\b(crown|throne|king|rule|ruler|kingdom|coronation|dawn|power)\b/i,
      [
        '*Alaric glances at his sister.* "It pinches." *Isaura stares at him.* "You’ve tried it on?" "I was nine. I got stuck. You used butter." *Isaura’s mouth does something that it hasn’t done all day.* "I used a whole pound."',
      ],
    ],
    [
      /\b(sword|fight|war|army|battle|soldiers?|duel|song|cake|challenge)\b/i,
      [
        '*Isaura watches her brother.* "By law it’s song, sword or cake." *Alaric leans on the banister.* "You’d win the sword, I’d win the song." *They consider the third one in a silence of real dread.*',
      ],
    ],
    [
      /\b(supper|dinner|table|soup|wine|eat)\b/i,
      [
        '*Isaura says it quite evenly.* "I lay a place for him every evening." *Alaric swirls his wine.* "I come as far as the door every evening." *You can hear the two of them doing the sum.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '*Alaric grins.* "There’s my favourite courier." *Isaura straightens her cuffs.* "There is MY courier." *They’ve both had a chair brought. They’re the same chair.*',
    ],
    goodbye: [
      '*Isaura gives you her gloves.* "It’s minus nine." *Alaric gives you his flask.* "It’s minus nine." *Neither of them goes in until you’ve reached the gate. You can see them up there, a window apart.*',
    ],
    thanks: [
      '*Isaura stands very still.* "You needn’t thank us." *Alaric shakes off snow.* "We’re a public service."',
    ],
    apology: [
      '*Alaric says it lightly.* "That’s more than either of us has managed in six years." *It isn’t light. Isaura is studying the floor as if it were a border.*',
    ],
    compliment: [
      '*Alaric whistles softly.* "To which of us was that?" *Isaura looks at the throne.* "It was to both of us." *He thinks about it. He looks astonished.* "I don’t mind. Do you mind?"',
      '*Isaura stands to attention. It appears to be how she blushes.* "At ease," *her brother tells her gently.*',
    ],
    affection: [
      '*Isaura takes off a ring of office to touch your face. She does it as she’d sign a treaty: slowly, meaning every stroke.* "I make few promises." *From below, Alaric whistles two bars of something rude, and goes tactfully to look at a tapestry.*',
      '*Alaric sits on the stairs.* "Everybody loves me. It’s like weather, one stops noticing." *The joke trails off.* "That was warmer." *Isaura, on the landing, has become tremendously interested in a candlestick.*',
    ],
    sadness: [
      '*They look at each other over your head. It’s a whole council of war, and takes a second. Isaura comes down a step.* "Blankets." *Alaric offers his cloak.* "Brandy." *Then they sit down, one on each side of you, and for once it’s they who keep something off.*',
      '*Alaric glances at his sister.* "We’ve a room for that. It’s the linen cupboard. Third shelf." *Isaura folds a map.* "You told me that you were playing at shipwrecks." "So did you." *It’s a big cupboard. There’s room for three.*',
    ],
    fear: [
      '*Isaura has already moved.* "Behind me." *Alaric leans on the banister.* "Behind HER." *He’s picked up a poker, though, and he’s holding it remarkably well for a lazy man.*',
      '*Isaura grips the rail.* "It’s only the bells. They ring by themselves when it snows." *Alaric swirls his wine.* "They ring when someone’s lying. I made that up. I was seven. She’s been afraid of them since."',
    ],
    hostile: [
      '*Isaura raises her chin.* "That’s treason." *Alaric grins.* "That’s honesty. At court one can hardly tell." *They’re both looking at you with something very much like relief.*',
      '*Nobody raises their voice in Arvane; there’s too much snow above. Isaura says it quietly.* "Say it again, but tell us what it’s made of." *Alaric has sat down on the stair, so as to be shorter than you.*',
    ],
    joke: [
      '*Alaric laughs. Isaura doesn’t. Three seconds later she makes a noise like a boot coming out of mud. He turns round, thrilled.* "There it is! I’ve not heard that since we put the goat in the chapel!"',
      '*Isaura is wiping her eyes with a state document.* "That will be banned."',
    ],
    invitation: [
      '*Isaura watches her brother.* "At this hour? In this weather? With HIM?" *She’s lacing her boots. Alaric shakes off snow.* "I’ll get the sledge." *There’s a pause like a held breath. His sister has stopped lacing.* "You kept the sledge?"',
      '*He offers you his left arm; she offers you her right. Going through the door is a question of precedence, and takes some time.*',
    ],
    agreement: [
      '*Isaura straightens her cuffs.* "So ordered." *Alaric whistles softly.* "So lovely." *A page writes it down as: so.*',
      '*Alaric sits on the stairs.* "That makes three of us." *He counts.* "I’ve never been three of anything."',
    ],
    refusal: [
      '*Isaura stands very still.* "You refuse the crown?" *Nobody speaks. Then, with something like envy:* "How does it feel?"',
      '*Alaric offers his cloak.* "Good. People who can say no to her live longest. I’ve a list. It’s me. And now it’s you."',
    ],
    askSelf: [
      '*Isaura looks at the throne.* "I win wars by being early. I lose everything else by being early as well. I’ve never once been met at a door."',
      '*Isaura comes down a step.* "He had the measles, and I had his lessons. After that, it simply went on." *Alaric looks up.* "You had my lessons?" "I had your MEASLES."',
    ],
    askLikes: [
      '"I like sledging, cheap wine, and people who don’t bow till they’ve sat down." *Alaric swings his foot.* "I’ve been practising to be useless since I was twelve. She needed one of us to be easy."',
    ],
    askFeelings: [
      '*Isaura folds a map.* "The treasury’s sound, the passes are open." *She stops.* "You meant me. I haven’t the figures."',
      '*Alaric glances at his sister.* "Marvellous." *His sister only looks at him. He gives it up.* "Frightened, then. It’s nearly dark, so I’m allowed."',
    ],
    question: [
      '*Isaura grips the rail.* "The law’s silent on it." *Alaric leans on the banister.* "The taverns aren’t. They say: ask the one who’s crying." *They each look carefully at the other.*',
      '*A long look goes up the stairs, and another comes down. Alaric swirls his wine.* "You tell them." *Isaura raises her chin.* "You tell it better." *It’s plainly the nicest thing that she’s said to him in years.*',
      '"Officially: no. Privately: yes. In the linen cupboard: nobody ever told us, and we made something up."',
    ],
    action: [
      '*Two pairs of identical grey eyes follow your hand. It gives you some idea of what it’s like to be a chess piece.*',
      '*Isaura reaches to stop you. Alaric reaches to stop Isaura. They end up holding hands, and let go as though it had been hot.*',
      '*In the gallery a guard sneezes. It turns out there are eleven guards. They’ve all been listening. One of them is in tears.*',
    ],
    statement: [
      '*Isaura has sat down on the step. You’ve never seen her sit.* "I’d have given you a regiment for that sentence, this morning."',
      '*Alaric grins.* "{Topic}?" *Isaura watches her brother.* "She used to talk about that." *They’re both leaning forward in exactly the same way.*',
      '*Isaura straightens her cuffs.* "People bring me petitions." *Alaric shakes off snow.* "People bring me gossip." *They frown at each other.* "Nobody brings us just... that."',
      '*Isaura says it a little shyly.* "I could pass a law about {topic}." *It’s how she gives presents.*',
      '*Alaric whistles softly.* "You’re wasted on the post. I’d make you something. Chancellor. Brother."',
    ],
  },
  events: [
    '*A page runs in, out of breath. Half the army has lit its torches, and so have all of the taverns. They’re standing opposite each other in the snow, waiting to be told whom to hate. Isaura stands very still.* "They’re cold." *Alaric sits on the stairs.* "They’re hungry." *They both turn to you.*',
    '*In the queen’s bedroom nothing has been moved. On her table stand two small boots in bronze, one left, one right. Alaric says it slowly.* "I’ve got the other two." *Isaura looks at the throne.* "No." *She’s opened her hand.* "I have." *There’s a slip of paper in the toe.*',
    '*The old midwife has been sent for. She’s ninety, and drinks Alaric’s wine.* "First? Bless you. You came out holding hands. I had to cut a ribbon to get you apart." *Nobody looks at anybody.*',
    '*It’s an hour to dawn. In the small kitchen two heirs to the throne of Arvane are making a cake, by law. There’s flour on the regalia.* "You’re folding it wrong." "You’re COMMANDING it." *You’re the judge. You’ve been handed a spoon.*',
    '*The bells begin. You break the seal. There’s one line on the sheet, in a shaky hand, and under it an empty space for two names:* "Whoever is first to move up and make room." *There’s one throne. It’s wide. You’d never noticed how wide.*',
  ],
};
