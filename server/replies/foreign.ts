/** Words that are frequent in other languages, and are none in English. */
const FOREIGN = new Set(
  `ich bist wie nicht und ist das mir dir mich dich wo warum kannst hallo bin geht heißt ein eine auch
  cómo cuál qué eres estás está tienes gusta hola dónde soy muy pero porque tengo quiero la el los las una del te llamas
  comment tu je suis bonjour quel quelle est vous avec moi toi où ça salut pourquoi mais très
  ciao sei sono che cosa dove perché ti chiami anche bene
  você oi tudo bem qual não sou obrigado
  hoe gaat het ik ben jij niet jouw hur mår är jag inte hvordan jeg ikke
  jak się masz jest nie co tak mi`.split(/\s+/),
);

/** What nobody here understands: the people of the local server speak English. */
export function isForeign(text: string): boolean {
  const letters = text.match(/\p{L}/gu) ?? [];
  const others = letters.filter((letter) => !/\p{Script=Latin}/u.test(letter));
  const words = text.toLowerCase().match(/\p{L}+/gu) ?? [];
  const foreign = words.filter((word) => FOREIGN.has(word));
  return (
    others.length > letters.length / 2 || (foreign.length > 1 && foreign.length > words.length / 4)
  );
}
