/**
 * Words of people and their looks in other languages, so that a description is understood in them
 * too. A hyphen leaves the ending open.
 */
const GLOSSARY: Record<string, string> = {
  woman: 'mujer señora femme mulher frau 女性 女の人 여자 여성 женщина',
  man: 'hombre homme uomo homem mann 男性 男の人 남자 남성 мужчина',
  girl: 'chica niña muchacha fille ragazza menina garota mädchen 少女 女の子 소녀 девушка девочка',
  boy: 'chico muchacho garçon ragazzo menino garoto junge 少年 男の子 소년 парень мальчик',
  she: '彼女 그녀 она',
  he: 'él 彼は 그는 он',
  old: 'viej- ancian- vieux vieille vecchi- anzian- velh- alte alten 老 年老いた 늙은 старый старая старик',
  vampire: 'vampir vampiro vampira 吸血鬼 🧛 ヴァンパイア 뱀파이어 вампир-',
  witch: 'bruja sorcière strega bruxa hexe 魔女 마녀 ведьма',
  wizard:
    'mago hechicero sorcier magicien stregone feiticeiro zauberer 魔法使い 마법사 волшебник маг',
  princess: 'princesa princesse principessa prinzessin 姫 王女 공주 принцесса',
  prince: 'príncipe principe prinz 王子 왕자 принц',
  queen: 'reina reine rainha königin 女王 여왕 королева',
  king: 'roi könig 国王 왕 король',
  knight: 'caballero chevalier cavaliere cavaleiro ritter 騎士 기사 рыцарь',
  samurai: 'samurái samouraï 侍 武士 사무라이 самурай',
  soldier: 'soldad- soldat- 兵士 군인 солдат',
  doctor: 'médic- médecin docteur dottor- ärzt- arzt 医者 의사 врач доктор',
  nurse:
    'enfermer- infirmier infirmière infermier- krankenschwester pfleger 看護師 간호사 медсестра',
  detective: 'détective investigador- detektiv- 探偵 刑事 탐정 형사 детектив сыщик',
  teacher: 'profesor- maestr- professeur- insegnante professor- lehrer- 先生 教師 선생님 учитель-',
  librarian: 'bibliotecari- bibliothécaire bibliothekar- 司書 사서 библиотекар-',
  student: 'estudiante étudiant- studente studentessa schüler- 学生 高校生 학생 대학생 студент-',
  singer: 'cantante chanteu- cantor- sänger- 歌手 가수 певец певица',
  musician: 'músic- musicien- musicist- musiker- 音楽家 음악가 музыкант',
  chef: 'cociner- cuisinier- cuoc- cozinheir- koch köchin 料理人 シェフ 요리사 повар',
  baker: 'panader- boulang- panettier- padeir- bäcker- パン屋 제빵사 пекарь',
  pirate: 'pirata pirat 海賊 해적 пират-',
  pilot: 'piloto pilote pilota パイロット 조종사 пилот лётчик',
  gardener: 'jardiner- jardinier- giardinier- jardineir- gärtner- 庭師 정원사 садовник',
  artist: 'artista artiste künstler- pintor- peintre 画家 芸術家 화가 예술가 художни-',
  scientist: 'científic- scientifique scienziat- cientista wissenschaftler- 科学者 과학자 учёный',
  thief: 'ladr- voleu- dieb- 泥棒 怪盗 도둑 вор',
  assassin: 'asesin- assassino auftragskiller- 暗殺者 암살자 убийца',
  ghost: 'fantasm- fantôme gespenst geist 幽霊 👻 유령 призрак',
  robot: 'roboter 🤖 ロボット アンドロイド 로봇 робот',
  dragon: 'dragón drago dragão drache- 竜 🐉 ドラゴン дракон',
  demon: 'demonio démon demone demônio dämon- 悪魔 악마 демон',
  angel: 'ángel ange anjo engel 天使 천사 ангел',
  elf: 'elfo elfa elfe- エルフ 엘프 эльф-',
  cat: 'gato gata gatto katze kater 猫 고양이 🐱 🐈 кот кошка',
  dog: 'perro perra chien chienne cachorro hund 犬 강아지 🐶 🐕 собака пёс',
  boss: 'jefe jefa 社長 上司 사장님 상사 начальник босс',
  boyfriend: 'novio petit-ami fidanzato namorado freund 彼氏 남자친구 парень',
  girlfriend: 'novia petite-amie fidanzata namorada freundin 彼女 여자친구',
  friend: 'amigo amiga ami amie amico amica 友達 幼なじみ 친구 друг подруга',
  cactus: 'kaktus サボテン 선인장 кактус 🌵',
  shy: 'tímid- timide timido timida schüchtern- 内気 恥ずかしがり 수줍은 застенчив-',
  cold: 'frí- froid froide freddo fredda frio fria kalt- 無口 冷たい 차가운 무뚝뚝한 холодн-',
  grumpy: 'gruñón gruñona grincheu- scontros- rabugent- mürrisch- 気難しい 까칠한 ворчлив-',
  jealous: 'celos- jaloux jalouse gelos- ciument- eifersüchtig- 嫉妬深い 질투 ревнив-',
  kind: 'amable gentil gentile bondos- freundlich- nett nette netter liebevoll- 優しい 親切 다정한 친절한 добр-',
  cheerful: 'alegre joyeu- allegr- fröhlich- lustig- 明るい 밝은 весёл-',
  sad: 'triste traurig- 悲しい 슬픈 грустн-',
  mysterious: 'misterios- mystérieu- geheimnisvoll- 謎の 神秘的 신비한 таинственн-',
  red: 'roj- rouge rousse rosso rossa rossi vermelh- rote roten rotes 赤い 赤 빨간 붉은 рыж- красн-',
  blonde: 'rubi- biond- loir- 金髪 금발 блондин- светл-',
  black: 'negr- noire noirs nero nera neri preto preta schwarz- 黒い 黒 검은 чёрн-',
  white:
    'blanco blanca blanc blancs blanche bianco bianchi branco branca weiß- 白い 白 하얀 흰 бел-',
  blue: 'azul- bleu- blu blau- 青い 青 파란 син- голуб-',
  green: 'verde- verts verte grün- 緑の 緑 초록 녹색 зелён-',
  brown: 'castañ- marrón marron bruns castan- braune 茶色 갈색 карие каштанов-',
  hair: 'pelo cabello cheveux capelli cabelo- haar- 髪 머리 волос-',
  eyes: 'ojos yeux occhi olhos augen 目 瞳 눈 глаза глаз-',
  beard: 'barba barbe 髭 수염 борода',
  glasses: 'gafas anteojos lunettes occhiali óculos brille 眼鏡 メガネ 안경 очки',
  smiling: 'sonri- souri- sorrid- lächel- 笑顔 微笑 웃는 미소 улыба-',
  night: 'noche nuit notte noite nacht 夜 밤 ночь ночью',
  forest: 'bosque forêt foresta bosco floresta wald 森 숲 лес лесу',
  library: 'biblioteca bibliothèque bibliothek 図書館 도서관 библиотек-',
  sea: 'meer océan 海 바다 море',
};

/** Chinese characters, kana and Hangul are written without gaps between words. */
const HAS_GAPS = /^[\p{Script=Latin}\p{Script=Cyrillic}]/u;

/**
 * Builds the pattern source for one glossary word. A hyphen at the end lets any letters follow:
 * viej- matches viejo and viejas, while mujer does not match mujeres. Words go into the pattern as
 * they are, so a character that is special in regular expressions would act as such.
 */
function patternOf(word: string): string {
  // Only a hyphen at the very end is a sign; the one in petit-ami belongs to the word.
  const stem = word.replace(/-$/, '');
  // Emoji leave here as well: such words match anywhere, also in the middle of a run of
  // characters.
  if (!HAS_GAPS.test(stem)) return stem;
  // The usual word boundary goes by ASCII letters and would fail at accents and Cyrillic, so the
  // neighbours are tested as letters of any script. This keeps кот from matching inside который.
  return `(?<!\\p{L})${stem}${word.endsWith('-') ? '\\p{L}*' : '(?!\\p{L})'}`;
}

/**
 * One pattern for each English word, built once. Alternatives are tried from left to right, so a
 * longer form has to stand before its own beginning: 赤い before 赤, or い would be left over. Words
 * are split at single spaces; a double one would make an empty alternative that matches
 * everywhere.
 */
const ENTRIES = Object.entries(GLOSSARY).map(
  ([english, words]) =>
    [english, new RegExp(words.split(' ').map(patternOf).join('|'), 'giu')] as const,
);
/**
 * One of these words is enough for a text to count as English. There is no g flag, because test
 * would then remember its position from one text to the next.
 */
const IS_ENGLISH = /\b(the|is|are|with|and|who|of|my|she|his|that|has)\b/i;
/**
 * Puts a colour before its noun: pelo negro first becomes hair black, and then black hair. The
 * glossary writes its English words in lower case, so that is all this looks for.
 */
const LATE_COLOUR = /\b(hair|eyes|beard) (red|blonde|black|white|blue|green|brown)\b/g;

/** The same text with the known words of other languages in English. */
export function inEnglish(text: string): string {
  // Mixed texts stay as they are too, foreign words included.
  if (IS_ENGLISH.test(text)) return text;
  // Each entry works on what the earlier ones left, so a word listed under two entries goes to the
  // first. Words from scripts without gaps get spaces around them, or 赤い髪 would run together as
  // redhair.
  return ENTRIES.reduce(
    (known, [english, words]) =>
      known.replace(words, (word) => (HAS_GAPS.test(word) ? english : ` ${english} `)),
    text,
  )
    .replace(LATE_COLOUR, '$2 $1')
    .trim();
}
