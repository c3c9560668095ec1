/*
 * Holds the server's own phrases for each language of the app and finds them by language code.
 * languageOf reads a user's code, and wordsIn turns it into a set of phrases, with English for an
 * absent or unknown code. Stages and tabs are matched across languages by position alone, so their
 * order and number must stay the same in each entry.
 */
import { rowOf } from './json';
import type { State } from './state';

/**
 * Each language has six stages and four tabs in the same order. A list that is shorter or sorted
 * otherwise would give the wrong word without an error, as the type checks only that they are
 * strings.
 */
interface Words {
  /** How two people stand with each other, from the first word on. */
  stages: readonly string[];
  /** The news of a new stage: who with, and which. */
  news: (name: string, stage: string) => string;
  /** The tabs of explore: for you, romance, good ghosts, life on Mars. */
  tabs: readonly string[];
  /** A day of a row of days, counted from 1. */
  day: (number: number) => string;
}

/**
 * Serves as the fallback and also as the key: tabLabel looks its label up in these tabs, so
 * changing their spelling changes which labels are recognised.
 */
const english: Words = {
  stages: ['Strangers', 'Acquaintances', 'Friends', 'Confidants', 'Inseparable', 'Soulmates'],
  // The stage comes already translated: "Mara" and "Friends" give "You and Mara are now: Friends".
  news: (name, stage) => `You and ${name} are now: ${stage}`,
  tabs: ['ForYou', 'Romance', 'GoodGhosts', 'LifeOnMars'],
  day: (number) => `Day ${number}`,
};

/**
 * Stands on its own because two entries use it: "es-419" as it is, and "es" with its own news.
 */
const spanish: Words = {
  stages: ['Extraños', 'Conocidos', 'Amigos', 'Confidentes', 'Inseparables', 'Almas gemelas'],
  // "Son" is the plural of Latin America; the entry for "es" replaces this line to say "sois", as
  // in Spain.
  news: (name, stage) => `Tú y ${name} ahora son: ${stage}`,
  tabs: ['ParaTi', 'Romance', 'BuenosFantasmas', 'VidaEnMarte'],
  day: (number) => `Día ${number}`,
};

/**
 * The Brazilian wording. The entry for "pt" repeats the lists instead of spreading this one, since
 * it differs in the last stage, the news and the first tab.
 */
const portuguese: Words = {
  stages: ['Estranhos', 'Conhecidos', 'Amigos', 'Confidentes', 'Inseparáveis', 'Almas gêmeas'],
  news: (name, stage) => `Você e ${name} agora são: ${stage}`,
  tabs: ['ParaVocê', 'Romance', 'BonsFantasmas', 'VidaEmMarte'],
  day: (number) => `Dia ${number}`,
};

/** What the server itself says in the languages of the app. */
const words: Readonly<Record<string, Words>> = {
  en: english,
  es: { ...spanish, news: (name, stage) => `Tú y ${name} ahora sois: ${stage}` },
  'es-419': spanish,
  'pt-BR': portuguese,
  pt: {
    stages: ['Estranhos', 'Conhecidos', 'Amigos', 'Confidentes', 'Inseparáveis', 'Almas gémeas'],
    // Addresses the user as "tu", where the Brazilian line says "você".
    news: (name, stage) => `Tu e ${name} são agora: ${stage}`,
    tabs: ['ParaTi', 'Romance', 'BonsFantasmas', 'VidaEmMarte'],
    day: (number) => `Dia ${number}`,
  },
  fr: {
    stages: ['Inconnus', 'Connaissances', 'Amis', 'Confidents', 'Inséparables', 'Âmes sœurs'],
    // The name comes first here, and the space before the colon is French usage.
    news: (name, stage) => `${name} et toi, désormais : ${stage}`,
    tabs: ['PourToi', 'Romance', 'GentilsFantômes', 'VieSurMars'],
    day: (number) => `Jour ${number}`,
  },
  de: {
    stages: ['Fremde', 'Bekannte', 'Freunde', 'Vertraute', 'Unzertrennlich', 'Seelenverwandte'],
    // The verb is plural, as it covers both the user and the partner.
    news: (name, stage) => `Du und ${name} seid jetzt: ${stage}`,
    tabs: ['FürDich', 'Romantik', 'GuteGeister', 'LebenAufDemMars'],
    day: (number) => `Tag ${number}`,
  },
  nl: {
    stages: [
      'Vreemden',
      'Kennissen',
      'Vrienden',
      'Vertrouwelingen',
      'Onafscheidelijk',
      'Zielsverwanten',
    ],
    news: (name, stage) => `Jij en ${name} zijn nu: ${stage}`,
    tabs: ['VoorJou', 'Romantiek', 'GoedeGeesten', 'LevenOpMars'],
    day: (number) => `Dag ${number}`,
  },
  it: {
    stages: ['Sconosciuti', 'Conoscenti', 'Amici', 'Confidenti', 'Inseparabili', 'Anime gemelle'],
    news: (name, stage) => `Tu e ${name} ora siete: ${stage}`,
    tabs: ['PerTe', 'Romantico', 'FantasmiBuoni', 'VitaSuMarte'],
    day: (number) => `Giorno ${number}`,
  },
  ro: {
    stages: ['Străini', 'Cunoștințe', 'Prieteni', 'Confidenți', 'Nedespărțiți', 'Suflete-pereche'],
    news: (name, stage) => `Tu și ${name} sunteți acum: ${stage}`,
    tabs: ['PentruTine', 'Romantism', 'FantomeBune', 'ViațaPeMarte'],
    day: (number) => `Ziua ${number}`,
  },
  pl: {
    stages: ['Nieznajomi', 'Znajomi', 'Przyjaciele', 'Powiernicy', 'Nierozłączni', 'Bratnie dusze'],
    news: (name, stage) => `Ty i ${name} to teraz: ${stage}`,
    tabs: ['DlaCiebie', 'Romans', 'DobreDuchy', 'ŻycieNaMarsie'],
    day: (number) => `Dzień ${number}`,
  },
  cs: {
    stages: ['Cizinci', 'Známí', 'Přátelé', 'Důvěrníci', 'Nerozluční', 'Spřízněné duše'],
    news: (name, stage) => `Ty a ${name} jste teď: ${stage}`,
    tabs: ['ProTebe', 'Romantika', 'HodníDuchové', 'ŽivotNaMarsu'],
    day: (number) => `Den ${number}`,
  },
  uk: {
    stages: ['Незнайомці', 'Знайомі', 'Друзі', 'Довірені', 'Нерозлучні', 'Споріднені душі'],
    news: (name, stage) => `Ви з ${name} тепер: ${stage}`,
    tabs: ['ДляТебе', 'Романтика', 'ДобріПривиди', 'ЖиттяНаМарсі'],
    day: (number) => `День ${number}`,
  },
  ru: {
    stages: ['Незнакомцы', 'Знакомые', 'Друзья', 'Близкие друзья', 'Неразлучные', 'Родные души'],
    news: (name, stage) => `Вы и ${name} теперь: ${stage}`,
    tabs: ['ДляТебя', 'Романтика', 'ДобрыеПризраки', 'ЖизньНаМарсе'],
    day: (number) => `День ${number}`,
  },
  sv: {
    stages: ['Främlingar', 'Bekanta', 'Vänner', 'Förtrogna', 'Oskiljaktiga', 'Själsfränder'],
    news: (name, stage) => `Du och ${name} är nu: ${stage}`,
    tabs: ['FörDig', 'Romantik', 'SnällaSpöken', 'LivetPåMars'],
    day: (number) => `Dag ${number}`,
  },
  nb: {
    stages: ['Fremmede', 'Bekjente', 'Venner', 'Fortrolige', 'Uadskillelige', 'Sjelevenner'],
    news: (name, stage) => `Du og ${name} er nå: ${stage}`,
    tabs: ['ForDeg', 'Romantikk', 'SnilleSpøkelser', 'LivetPåMars'],
    day: (number) => `Dag ${number}`,
  },
  da: {
    stages: ['Fremmede', 'Bekendte', 'Venner', 'Fortrolige', 'Uadskillelige', 'Sjælevenner'],
    news: (name, stage) => `Du og ${name} er nu: ${stage}`,
    tabs: ['TilDig', 'Romantik', 'GodeSpøgelser', 'LivetPåMars'],
    day: (number) => `Dag ${number}`,
  },
  el: {
    stages: ['Άγνωστοι', 'Γνωστοί', 'Φίλοι', 'Έμπιστοι', 'Αχώριστοι', 'Αδελφές ψυχές'],
    // Speaks of the relationship instead of the two people, so no verb has to agree with them.
    news: (name, stage) => `Η σχέση σου με ${name}: ${stage}`,
    tabs: ['ΓιαΣένα', 'Ρομάντζο', 'ΚαλάΦαντάσματα', 'ΖωήΣτονΆρη'],
    day: (number) => `Μέρα ${number}`,
  },
  hu: {
    stages: [
      'Idegenek',
      'Ismerősök',
      'Barátok',
      'Bizalmasok',
      'Elválaszthatatlanok',
      'Lelki társak',
    ],
    // The name opens the sentence, so it must read well as a first word.
    news: (name, stage) => `${name} és te mostantól: ${stage}`,
    tabs: ['Neked', 'Romantika', 'JóSzellemek', 'ÉletAMarson'],
    // The number stands first, and its full stop makes it an ordinal: 3 gives "3. nap".
    day: (number) => `${number}. nap`,
  },
  lv: {
    stages: [
      'Svešinieki',
      'Paziņas',
      'Draugi',
      'Uzticības personas',
      'Nešķirami',
      'Dvēseles radinieki',
    ],
    news: (name, stage) => `Tu un ${name} tagad: ${stage}`,
    tabs: ['Tev', 'Romantika', 'LabieSpoki', 'DzīveUzMarsa'],
    // An ordinal with a full stop, as in Hungarian: 3 gives "3. diena".
    day: (number) => `${number}. diena`,
  },
  ja: {
    stages: ['他人', '知り合い', '友だち', '心を許せる仲', '離れられない仲', 'ソウルメイト'],
    news: (name, stage) => `${name}との関係: ${stage}`,
    tabs: ['おすすめ', '恋愛', 'やさしい幽霊', '火星ぐらし'],
    // The number leads and no space follows: 3 gives "3日目". This is why day is a function and not
    // a word to put in front.
    day: (number) => `${number}日目`,
  },
  ko: {
    stages: [
      '낯선 사이',
      '아는 사이',
      '친구',
      '속마음을 나누는 사이',
      '떨어질 수 없는 사이',
      '소울메이트',
    ],
    // Which particle is right depends on whether the name ends in a consonant, so both are
    // written.
    news: (name, stage) => `${name}와(과)의 관계: ${stage}`,
    tabs: ['추천', '로맨스', '착한유령', '화성살이'],
    day: (number) => `${number}일차`,
  },
  ar: {
    stages: ['غرباء', 'معارف', 'أصدقاء', 'مقربون', 'لا يفترقان', 'توأم روح'],
    // Arabic has no capitals to mark where words begin, so the tabs below join theirs with
    // underscores.
    news: (name, stage) => `علاقتك مع ${name} الآن: ${stage}`,
    tabs: ['لك', 'رومانسية', 'أشباح_طيبة', 'حياة_على_المريخ'],
    day: (number) => `اليوم ${number}`,
  },
};

/**
 * The default covers an absent language; a code without an entry falls through to English. Codes
 * must match in full: "pt-PT" gets English, not the words of "pt".
 */
export function wordsIn(language = 'en'): Words {
  return rowOf(words, language) ?? english;
}

/**
 * Translates by position: "Romance" is at index 1 in English, and index 1 in German is "Romantik".
 * An unknown label has index -1, where no tab is found, and comes back unchanged.
 */
export function tabLabel(label: string, language?: string): string {
  return wordsIn(language).tabs[english.tabs.indexOf(label)] ?? label;
}

/** In which the server speaks to a user. */
export function languageOf(state: State, userId: string): string | undefined {
  // An unknown user gives undefined, which wordsIn takes as English.
  return rowOf(state.users, userId)?.language_code;
}
