/** How a person looks. */
export interface Look {
  skin: Skin;
  /** Shoulders and neck; whoever is slight or soft is drawn as a woman unless `sex` says so. */
  build: 'slight' | 'soft' | 'lean' | 'broad' | 'stout';
  sex?: 'woman' | 'man';
  /** What is left out is chosen by chance, the same at each drawing. */
  face?: Partial<Face>;
  /** Two who look the same else have different faces by it. */
  seed?: string;
  age?: 'adult' | 'mature' | 'old';
  eyes: string;
  /** 1 unless the picture's style wants others. */
  eyeSize?: number;
  hair: { style: HairStyle; colour: HairColour };
  brows?: 'thin' | 'full' | 'bushy';
  beard?: 'stubble' | 'short' | 'full' | 'moustache';
  lips?: string;
  mood: Mood;
  wears: { kind: Garment; colour: string; accent: string };
  extras?: Extra[];
}

export interface Face {
  head: 'oval' | 'round' | 'square' | 'long' | 'heart' | 'gaunt' | 'pear';
  eyes: 'almond' | 'round' | 'narrow' | 'hooded' | 'drooping' | 'upturned';
  brows: 'soft' | 'straight' | 'arched' | 'angled';
  nose: 'button' | 'straight' | 'hooked' | 'broad' | 'long' | 'upturned';
  mouth: 'even' | 'full' | 'thin' | 'wide' | 'small';
}

export type Skin =
  | 'porcelain'
  | 'fair'
  | 'golden'
  | 'olive'
  | 'tan'
  | 'brown'
  | 'deep'
  | 'ghost'
  | 'android'
  | 'moss';

export type HairStyle =
  | 'long'
  | 'wavy'
  | 'bob'
  | 'pixie'
  | 'tousled'
  | 'slick'
  | 'shag'
  | 'curls'
  | 'puff'
  | 'bun'
  | 'braid'
  | 'ponytail'
  | 'locs'
  | 'buzz'
  | 'quiff'
  | 'receding'
  | 'bald';

export type HairColour =
  | 'black'
  | 'espresso'
  | 'chestnut'
  | 'auburn'
  | 'copper'
  | 'honey'
  | 'ash'
  | 'silver'
  | 'white'
  | 'ink'
  | 'teal'
  | 'rose'
  | 'violet'
  | 'spirit';

export type Mood = 'smile' | 'smirk' | 'grin' | 'calm' | 'stern' | 'wonder' | 'shy';

export type Garment =
  | 'coat'
  | 'suit'
  | 'uniform'
  | 'sweater'
  | 'turtleneck'
  | 'shirt'
  | 'apron'
  | 'hoodie'
  | 'robe'
  | 'gown'
  | 'cloak'
  | 'armour'
  | 'flightsuit';

export type Extra =
  | 'glasses'
  | 'roundGlasses'
  | 'freckles'
  | 'scar'
  | 'beautyMark'
  | 'pointedEars'
  | 'horns'
  | 'animalEars'
  | 'whiskers'
  | 'crown'
  | 'circlet'
  | 'hood'
  | 'fedora'
  | 'cap'
  | 'headphones'
  | 'headscarf'
  | 'flower'
  | 'eyepatch'
  | 'seams'
  | 'earrings'
  | 'scarf'
  | 'fangs';

export type Scene =
  | 'city'
  | 'rain'
  | 'forest'
  | 'space'
  | 'library'
  | 'stage'
  | 'sea'
  | 'bakery'
  | 'castle'
  | 'desert'
  | 'greenhouse'
  | 'train'
  | 'tavern'
  | 'stars'
  | 'sunset'
  | 'attic'
  | 'studio';

export interface Picture {
  scene: Scene;
  /** From the back to the front, and from the middle outwards. */
  people: Look[];
  /** Degrees that the head leans. */
  tilt?: number;
  /** -1 looks to the viewer's left, 1 to the right. */
  turn?: number;
  /** 1 is head and shoulders. */
  zoom?: number;
  /** Other than the one that the app's own characters are drawn in. */
  style?: Style;
  /** Other than the scene's own. */
  daylight?: Daylight;
}

export type Style = 'realistic' | '3d_anime' | 'illustrated' | 'cinematic';

export type Daylight = 'day' | 'evening' | 'night';
