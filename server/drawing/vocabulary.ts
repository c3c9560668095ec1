/*
 * Maps words of a description to what can be drawn: rows of alternatives parted by `|`, each
 * followed by one or more meanings. Tables answer separate questions, so one word may stand in
 * several: "android" gives a skin in BEINGS, seams in EXTRAS, and a flightsuit in space in
 * CALLINGS. Entries are single lower-case words, the form that `wordsOf` produces. Since the first
 * match counts, the order of rows is part of the meaning. The plain lists between the tables hold
 * values to pick from without any word.
 */
import type {
  Daylight,
  Extra,
  Garment,
  HairColour,
  HairStyle,
  Look,
  Mood,
  Scene,
  Skin,
} from './pictureRecords';

/** What the words of a description mean. The first match counts; several meanings leave a choice. */
export type Vocabulary<Meaning> = readonly (readonly [words: string, ...meanings: Meaning[]])[];

/**
 * Both rows can match, as in "a prince and his sister"; the upper one then decides. Beard words
 * stand in the lower row, so "bearded" is enough to make a man.
 */
export const SEXES: Vocabulary<'woman' | 'man'> = [
  [
    'woman|women|girl|girls|sisters|lady|female|she|her|queen|princess|duchess|witch|sorceress|priestess|goddess|empress|mother|mom|grandmother|grandma|sister|daughter|wife|girlfriend|bride|actress|waitress|heroine|mermaid|nun|maid|ballerina|businesswoman',
    'woman',
  ],
  [
    'man|men|boy|boys|brothers|guy|handsome|gentleman|male|he|his|him|king|prince|duke|wizard|sorcerer|priest|god|emperor|father|dad|grandfather|grandpa|brother|son|husband|boyfriend|groom|actor|waiter|hero|monk|butler|businessman|cowboy|lord|sir|bearded|beard|stubble|moustache|mustache',
    'man',
  ],
];

/**
 * `wordsOf` swaps stated years for words found here: "70 years old" becomes "elderly" and "47
 * years old" becomes "mature". Below 45 the phrase is dropped altogether, so its "old" can't reach
 * the first row. No row means young.
 */
export const AGES: Vocabulary<NonNullable<Look['age']>> = [
  ['old|elderly|aged|ancient|grandmother|grandma|grandfather|grandpa|wrinkled|retired', 'old'],
  ['mature|older|forties|fifties|mother|mom|father|dad|professor', 'mature'],
];

/**
 * "Slender but strong" comes out broad, as that row stands first. The last row leaves a choice
 * between two builds.
 */
export const BUILDS: Vocabulary<Look['build']> = [
  ['muscular|strong|broad|burly|athletic|buff|warrior|bodyguard', 'broad'],
  ['chubby|plump|stout|fat|curvy', 'stout'],
  ['slim|slender|thin|petite|skinny|delicate|lean', 'lean', 'slight'],
];

/** Whole beings, whatever is said of their skin. */
export const BEINGS: Vocabulary<Skin> = [
  ['android|robot|cyborg|ai', 'android'],
  ['ghost|spirit|phantom|spectre|undead', 'ghost'],
  ['goblin|orc|troll|swamp|dryad', 'moss'],
];

/**
 * "Dark" leaves a choice of two skins, while "brown" and "black" each fix one and stand before it,
 * so "dark brown" is plain brown. The last three rows lead to the same skins as BEINGS, for people
 * merely described as green, blue or silver.
 */
export const SKINS: Vocabulary<Skin> = [
  ['pale|porcelain|white|ivory|snow', 'porcelain'],
  ['fair|light|freckled', 'fair'],
  ['golden|warm', 'golden'],
  ['olive', 'olive'],
  ['tan|tanned|bronze|sunburnt|caramel', 'tan'],
  ['brown', 'brown'],
  ['black|deep|ebony', 'deep'],
  ['dark', 'brown', 'deep'],
  ['green', 'moss'],
  ['blue', 'ghost'],
  ['silver|metal|metallic', 'android'],
];

/**
 * Each row offers two skins, so that people of one origin don't all look alike.
 */
export const PEOPLES: Vocabulary<Skin> = [
  ['african|nigerian|kenyan|ghanaian', 'deep', 'brown'],
  ['indian|pakistani|bengali|tamil', 'brown', 'tan'],
  ['asian|japanese|korean|chinese|vietnamese|thai', 'fair', 'golden'],
  ['latina|latino|mexican|brazilian|filipino|filipina', 'tan', 'olive'],
  ['arab|arabian|persian|turkish|greek|italian|spanish', 'olive', 'golden'],
  ['irish|scottish|swedish|norwegian|nordic|danish|viking|vampire', 'porcelain', 'fair'],
];

export const FAIR_SKINS: Skin[] = ['porcelain', 'fair', 'golden'];
/**
 * Takes in FAIR_SKINS, so a skin added there turns up here too. The skins of BEINGS (android,
 * ghost, moss) are left out and need a word to appear.
 */
export const USUAL_SKINS: Skin[] = [...FAIR_SKINS, 'olive', 'tan', 'brown', 'deep'];

/**
 * Order matters: USUAL_HAIR_COLOURS takes the first four, so a colour put before `ash` would push
 * it out.
 */
export const FAIR_HAIR: HairColour[] = ['copper', 'auburn', 'honey', 'ash', 'rose'];
/**
 * Black is listed twice to weigh more: an even pick gives it two times in four.
 */
export const DARK_HAIR: HairColour[] = ['black', 'espresso', 'black', 'chestnut'];
export const GREY_HAIR: HairColour[] = ['silver', 'white'];
/**
 * Eight entries, two of them black, so an even pick gives black a quarter of the time. The cut
 * after four leaves out `rose`.
 */
export const USUAL_HAIR_COLOURS = [...DARK_HAIR, ...FAIR_HAIR.slice(0, 4)];

/**
 * "Dark" is in the first row, so "dark brown" leads to black or espresso and not to chestnut. For
 * an animal, `wordsOf` writes "haired" after its colour: "a red fox in a cloak" becomes "a red
 * haired beast whiskers in a cloak", and "red" then finds copper or auburn.
 */
export const HAIR_COLOURS: Vocabulary<HairColour> = [
  ['raven|jet|black|dark', 'black', 'espresso'],
  ['auburn', 'auburn'],
  ['red|ginger|copper|orange|redhead|fiery', 'copper', 'auburn'],
  ['blond|blonde|golden|gold|honey|fair|yellow', 'honey'],
  ['brown|brunette|chestnut|hazel', 'chestnut', 'espresso'],
  ['ash|sandy', 'ash'],
  ['grey|gray|silver|silvery|steel', 'silver'],
  ['white|snowy|platinum', 'white'],
  ['blue|navy|indigo', 'ink'],
  ['green|teal|turquoise|mint', 'teal'],
  ['pink|rose|magenta', 'rose'],
  ['purple|violet|lavender|lilac', 'violet'],
];

/**
 * Definite styles come before loose ones, and "long" is last because it often goes with another
 * word: "long curly" finds curls or puff, and "long braid" finds the braid.
 */
export const HAIR_STYLES: Vocabulary<HairStyle> = [
  ['bald|hairless', 'bald'],
  ['afro', 'puff'],
  ['dreadlocks|locs|dreads', 'locs'],
  ['braid|braids|braided|plait|plaits', 'braid'],
  ['pigtails|twintails|twintail', 'braid'],
  ['ponytail', 'ponytail'],
  ['bun|updo', 'bun'],
  ['bob|fringe|bangs', 'bob'],
  ['buzz|shaved|buzzcut|crewcut', 'buzz'],
  ['slick|slicked', 'slick'],
  ['receding|thinning|balding', 'receding'],
  ['curly|curls|frizzy', 'curls', 'puff'],
  ['messy|tousled|wild|unkempt|windswept', 'tousled'],
  ['wavy|waves|flowing', 'wavy'],
  ['long', 'long', 'wavy'],
];

/**
 * Cuts for when the length is short and for when it is open. A woman's short cuts are all in `any`
 * too, whereas a man's `buzz` is in the short list alone.
 */
export const USUAL_HAIR: Record<'woman' | 'man', { short: HairStyle[]; any: HairStyle[] }> = {
  woman: {
    short: ['pixie', 'bob', 'curls'],
    any: ['long', 'wavy', 'bob', 'bun', 'ponytail', 'braid', 'curls', 'pixie'],
  },
  man: {
    short: ['quiff', 'slick', 'buzz', 'curls'],
    any: ['quiff', 'tousled', 'slick', 'curls', 'pixie', 'shag'],
  },
};

/**
 * The moustache row stands above the beard row, so naming both gives a moustache. "Beard" by
 * itself leaves a choice of full or short.
 */
export const BEARDS: Vocabulary<NonNullable<Look['beard']>> = [
  ['stubble|unshaven', 'stubble'],
  ['moustache|mustache', 'moustache'],
  ['beard|bearded', 'full', 'short'],
];

/**
 * Stronger expressions stand above milder ones: "a friendly grin" is a grin, not a smile. Some
 * words serve elsewhere as well; "warm" means a smile here and golden skin in SKINS.
 */
export const MOODS: Vocabulary<Mood> = [
  ['laughing|laughs|laugh|grinning|grin|joyful|cheerful|excited', 'grin'],
  ['smirk|smirking|sly|mischievous|cocky|teasing|seductive|flirty|playful|confident', 'smirk'],
  ['smiling|smile|smiles|happy|friendly|kind|warm|gentle|sweet', 'smile'],
  ['angry|stern|serious|cold|fierce|grim|scowling|determined|brooding|strict', 'stern'],
  ['surprised|amazed|astonished|wonder|shocked|curious', 'wonder'],
  ['shy|blushing|timid|embarrassed|nervous', 'shy'],
  ['calm|sad|longing|longingly|pensive|thoughtful|dreamy|melancholic|mysterious', 'calm'],
];

/**
 * The meanings are the colours themselves, in the six-digit form that `mix` can read. The same
 * word may differ by table: "dark" is brown for eyes, but black or espresso for hair.
 */
export const EYE_COLOURS: Vocabulary<string> = [
  ['blue|sapphire', '#3f7fc4'],
  ['green|emerald', '#3f9a66'],
  ['hazel', '#8a7a3a'],
  ['brown|dark|chocolate', '#6b4423'],
  ['black', '#2f2530'],
  ['grey|gray|silver|steel', '#7d8ba3'],
  ['amber|golden|gold|yellow', '#d99a2b'],
  ['red|crimson|scarlet', '#b8323e'],
  ['violet|purple|lavender', '#7d55b8'],
  ['teal|turquoise', '#2f9c9a'],
  ['pink', '#d0618f'],
];

/**
 * The first five repeat values from EYE_COLOURS, so a shade changed there must be changed here as
 * well. The last, a deeper brown, has no word.
 */
export const USUAL_EYES = ['#6b4423', '#3f7fc4', '#3f9a66', '#8a7a3a', '#7d8ba3', '#4a3020'];

/** Of clothes. */
export const COLOURS: Vocabulary<string> = [
  ['white|cream|ivory|linen', '#ece4da'],
  ['black|dark', '#26222f'],
  ['grey|gray|silver|steel', '#7f879c'],
  ['red|scarlet|crimson', '#a52b38'],
  ['burgundy|wine|maroon', '#6a1f36'],
  ['pink|rose', '#d87f9c'],
  ['orange|copper', '#cf6b2f'],
  ['yellow|mustard', '#d9a93a'],
  ['gold|golden', '#c9983e'],
  ['green|emerald|olive|moss', '#2f6b4c'],
  ['teal|turquoise|mint', '#2c7f80'],
  ['navy', '#232f5c'],
  ['blue|denim|azure', '#33599c'],
  ['purple|violet|lavender|lilac', '#5f3d8c'],
  ['brown|leather|tweed|tan|beige', '#76502f'],
];

/**
 * `as const` types each entry as a fixed pair, so both colours are known to be there when a pair
 * is taken apart.
 */
export const USUAL_COLOURS = [
  ['#2f4a6b', '#e8c48f'],
  ['#7c2348', '#f0cf8a'],
  ['#2f6b5c', '#f0dca0'],
  ['#3b4170', '#ff9d5c'],
  ['#8a4a2f', '#f1d9b0'],
  ['#4a3a63', '#e6a0b4'],
  ['#e3d6c6', '#7a4a5c'],
  ['#2c2f3e', '#c94f5c'],
] as const;

/**
 * The shirt is last because it is often worn under something: "a shirt and tie" gives a suit, and
 * "a shirt under a jacket" a coat. "T-shirt" is split into "t" and "shirt" by `wordsOf` and still
 * ends up here.
 */
export const GARMENTS: Vocabulary<Garment> = [
  ['armour|armor|armoured|armored|chainmail', 'armour'],
  ['spacesuit|flightsuit|jumpsuit|overalls', 'flightsuit'],
  ['uniform', 'uniform'],
  ['suit|tuxedo|tie|blazer', 'suit'],
  ['dress|gown|ballgown', 'gown'],
  ['robe|robes|kimono|yukata', 'robe'],
  ['cloak|cape|mantle', 'cloak'],
  ['coat|trenchcoat|jacket', 'coat'],
  ['hoodie|sweatshirt', 'hoodie'],
  ['turtleneck', 'turtleneck'],
  ['sweater|jumper|cardigan|pullover', 'sweater'],
  ['apron', 'apron'],
  ['shirt|blouse|tshirt', 'shirt'],
];

/**
 * Leaves out garments that tell of a role or an occasion, such as armour, uniform or gown.
 */
export const EVERYDAY: Garment[] = ['shirt', 'sweater', 'hoodie', 'turtleneck', 'coat'];

/**
 * Titles bring their headwear: "queen" a crown, "princess" a circlet. "Beast" and "whiskers" also
 * come from `wordsOf`, which turns "fox girl" into "beast girl" and adds whiskers only for a whole
 * animal.
 */
export const EXTRAS: Vocabulary<Extra> = [
  ['glasses|spectacles|nerdy', 'glasses', 'roundGlasses'],
  ['freckles|freckled', 'freckles'],
  ['scar|scarred|scars', 'scar'],
  ['elf|elven|elvish|fairy|faerie|fae|pointed', 'pointedEars'],
  ['beast|kitsune|neko|catgirl|catboy|werewolf|werefox', 'animalEars'],
  ['whiskers', 'whiskers'],
  ['horns|horned|demon|devil|incubus|succubus', 'horns'],
  ['crown|crowned|king|queen|emperor|empress', 'crown'],
  ['circlet|tiara|prince|princess|goddess', 'circlet'],
  ['hood|hooded|assassin|thief', 'hood'],
  ['fedora|hat|detective|gangster|cowboy', 'fedora'],
  ['cap|sailor|captain|conductor|policeman|police', 'cap'],
  ['headphones|dj|gamer|streamer', 'headphones'],
  ['hijab|headscarf|veil', 'headscarf'],
  ['flower|flowers|florist|spring', 'flower'],
  ['eyepatch|pirate', 'eyepatch'],
  ['android|robot|cyborg', 'seams'],
  ['earrings|jewellery|jewelry', 'earrings'],
  ['scarf', 'scarf'],
  ['vampire|fangs', 'fangs'],
];

/**
 * Garment and scene form one meaning, so a choice takes both together: a pilot wears a flightsuit
 * or a uniform, under the stars either way.
 */
interface Calling {
  wears: Garment;
  scene: Scene;
}

/** What people wear, and where they are, when nothing is said of it. */
export const CALLINGS: Vocabulary<Calling> = [
  ['astronaut|cosmonaut|alien|android|robot|cyborg', { wears: 'flightsuit', scene: 'space' }],
  ['pilot|aviator', { wears: 'flightsuit', scene: 'stars' }, { wears: 'uniform', scene: 'stars' }],
  ['knight|paladin|warrior|viking|gladiator', { wears: 'armour', scene: 'castle' }],
  ['king|queen|prince|princess|emperor|empress|lord', { wears: 'cloak', scene: 'castle' }],
  ['wizard|witch|sorcerer|sorceress|mage|priestess|monk', { wears: 'robe', scene: 'library' }],
  ['elf|elven|ranger|druid|hunter|dryad|fairy|fae', { wears: 'cloak', scene: 'forest' }],
  ['vampire|butler|businessman|businesswoman|ceo|boss', { wears: 'suit', scene: 'city' }],
  ['detective|spy|gangster|agent', { wears: 'coat', scene: 'rain' }],
  ['chef|cook|baker|barista|waiter|waitress', { wears: 'apron', scene: 'bakery' }],
  ['florist|gardener|farmer', { wears: 'apron', scene: 'greenhouse' }],
  ['captain|sailor|pirate|mermaid|fisherman', { wears: 'coat', scene: 'sea' }],
  ['soldier|police|policeman|officer|general|guard', { wears: 'uniform', scene: 'city' }],
  ['conductor', { wears: 'uniform', scene: 'train' }],
  ['singer|idol|dancer|ballerina|actor|actress|popstar', { wears: 'gown', scene: 'stage' }],
  ['musician|dj|guitarist|streamer|gamer|hacker', { wears: 'hoodie', scene: 'studio' }],
  ['professor|teacher|librarian|writer|student|scholar', { wears: 'sweater', scene: 'library' }],
  ['doctor|nurse|scientist|artist|painter', { wears: 'shirt', scene: 'sunset' }],
  ['bartender|innkeeper|bard|blacksmith', { wears: 'shirt', scene: 'tavern' }],
  ['nomad|cowboy|explorer|archaeologist', { wears: 'coat', scene: 'desert' }],
  ['demon|devil|ghost|spirit', { wears: 'cloak', scene: 'attic' }],
];

/**
 * Yields only the name of a scene; the table of the same name in scenes/scenes.ts holds the
 * drawing for it. Weather and particular places stand above general ones: "a rainy street in
 * Tokyo" is rain, not city, and "the sky over the sea" is sea. Places without a drawing of their
 * own borrow a near one, as "snow" does with the castle.
 */
export const SCENES: Vocabulary<Scene> = [
  ['space|spaceship|spacecraft|planet|galaxy|cockpit', 'space'],
  ['stage|concert|spotlight|theatre|theater|club', 'stage'],
  ['sea|ocean|beach|harbour|harbor|ship|lighthouse|coast|boat|port', 'sea'],
  ['rain|rainy|raining|storm|umbrella', 'rain'],
  ['forest|woods|woodland|trees|jungle|meadow', 'forest'],
  ['library|books|bookshop|bookstore|study|classroom|school', 'library'],
  ['bakery|cafe|café|kitchen|restaurant|coffee', 'bakery'],
  ['castle|palace|throne|ballroom|cathedral|church|snow|snowy|winter', 'castle'],
  ['desert|dunes|sand|canyon|oasis', 'desert'],
  ['greenhouse|garden|flowers|plants|park', 'greenhouse'],
  ['train|railway|carriage|station', 'train'],
  ['tavern|pub|bar|inn|fireplace|candlelit|candlelight', 'tavern'],
  ['attic|bedroom|moonlit', 'attic'],
  ['studio|radio|recording', 'studio'],
  ['city|street|skyline|neon|downtown|rooftop|cyberpunk|tokyo|paris|london', 'city'],
  ['room|window|balcony|office|home|apartment', 'sunset'],
  ['stars|starry|sky|mountain|mountains|hill|observatory', 'stars'],
];

/**
 * Night stands first, so "bright moonlight" is night although "bright" belongs to day. Some words
 * settle the place too: "candlelit" means evening here and the tavern in SCENES.
 */
export const DAYLIGHTS: Vocabulary<Daylight> = [
  ['night|midnight|moon|moonlight|moonlit|starry', 'night'],
  ['dusk|sunset|evening|dawn|sunrise|candlelit|candlelight|twilight', 'evening'],
  ['day|morning|noon|sunny|daylight|sunlight|bright|summer', 'day'],
];
