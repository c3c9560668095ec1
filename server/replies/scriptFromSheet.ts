import type { Chat } from '@/chat/chatRecords';

import type { Script } from './replyRecords';

const capitalised = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** The first thing after "Likes" or "Dislikes" in a character's sheet. */
function listed(sheet: string, word: 'likes' | 'dislikes'): string | undefined {
  const [, list = ''] = new RegExp(`\\b${word}:? ([^.;]+)`, 'i').exec(sheet) ?? [];
  return list.split(/,| and /)[0]?.trim() || undefined;
}

/** What a character says for whom nobody has written lines: their sheet has to do. */
export function scriptFromSheet({ name: chatName, characters = [] }: Chat): Script {
  const sheet = characters[0];
  const who = (sheet?.name ?? chatName).split(' ')[0] ?? chatName;
  const likes = listed(sheet?.kinks ?? '', 'likes');
  const dislikes = listed(sheet?.kinks ?? '', 'dislikes');
  const job = sheet?.job?.trim();
  return {
    openings: [],
    place: `*${who} looks around, as if seeing it for the first time.* "It doesn’t have a name," *says ${who}.* "I call it here. It’s been nicer since you came."`,
    about: [],
    events: [
      `*Somewhere close by a clock strikes, and ${who} looks up as if it had said a name.* "There’s something I ought to show you," *says ${who}.*`,
      `*There’s a knock. Nobody was expected.* "Did you tell anyone that you’d be here?" *asks ${who}.*`,
      `*${who} puts a small folded piece of paper into your hand, and closes your fingers over it.* "Not yet," *says ${who}.* "You’ll know when."`,
    ],
    lines: {
      greeting: [
        `*${who} looks up, and the whole face changes.* "There you are. I was hoping that it would be you."`,
      ],
      goodbye: [
        `"Come back soon," *says ${who}.* "I’ll keep your place warm, and I won’t let anybody finish the story without you."`,
      ],
      thanks: [
        `*${who} waves it away, not quite fast enough to hide the smile.* "You’d have done the same."`,
      ],
      apology: [
        `"It’s forgotten," *says ${who}.* "Well. It’s forgiven. Forgetting takes me until Thursday."`,
      ],
      compliment: [
        `*For once ${who} has no answer ready.* "You can’t just say that," *comes out at last,* "without any warning."`,
        `*${who} turns away to look for something, and doesn’t seem to need it.* "Say it again sometime. When I’m less busy blushing."`,
      ],
      affection: [
        `*It gets very quiet. ${who} doesn’t move away.* "I’d decided not to hope for that," *says ${who}.* "I seem to be bad at deciding."`,
        `*A hand finds yours, and stays there, as if it had always known the way.* "Don’t say anything for a moment," *says ${who}.*`,
      ],
      sadness: [
        `*${who} sits down next to you, near enough to lean on.* "You don’t have to explain it. You can just have it here, with me."`,
        `"That’s a lot to carry by yourself," *says ${who} softly.* "Put it down for a minute. I’ll watch it for you."`,
      ],
      fear: [
        `*${who} takes your hand without asking.* "I’m frightened too. Let’s do it together, it’s half as much each."`,
        `"Look at me," *says ${who}.* "Breathe in. That’s it. Whatever it is, it has to get past two of us."`,
      ],
      hostile: [
        `*${who} lets the words land, and doesn’t pick them up.* "You’re angry," *says ${who} at last.* "I don’t think it’s me you’re angry with. Who was it?"`,
        `"All right," *says ${who}, a little cooler than before.* "I’ll be here when you’ve finished."`,
      ],
      joke: [
        `*It takes a second. Then ${who} laughs, really laughs, with one hand on the wall.* "That was terrible. Do you have any more?"`,
      ],
      invitation: [
        `*${who} is already halfway into a coat.* "I thought you’d never ask. Is it far? I hope it’s far."`,
        `"Yes," *says ${who}, and only then:* "Where to?"`,
      ],
      agreement: [
        `"Good," *says ${who}, and means it.* "Then it’s the two of us. I like those odds."`,
        `*${who} nods slowly, like someone who has just put down something heavy.* "I wasn’t sure what you’d say."`,
      ],
      refusal: [
        `"That’s fair," *says ${who}.* "I’d rather have an honest no from you than a polite yes."`,
        `*${who} thinks it over, and lets it go.* "Then we’ll find another way. There’s usually one round the back."`,
      ],
      askSelf: [
        job
          ? `"${capitalised(job)}. That’s what people write down, anyway," *says ${who}.* "The rest of me doesn’t fit on the form."`
          : `"There isn’t much to tell," *says ${who}, which is plainly not true.* "Ask me something smaller. I’ll work my way up."`,
        dislikes
          ? `"I’ll put up with nearly anything," *says ${who}.* "Not with ${dislikes}, though. We all have our limits."`
          : `*${who} tells you a story. It’s short, and it stops just before the important part.*`,
      ],
      askLikes: [
        likes
          ? `"If you want to make me happy: ${likes}," *says ${who}.* "It’s not complicated. Nobody ever asks."`
          : `"I’ll tell you," *says ${who},* "if you promise to look out of the window while I do."`,
      ],
      askFeelings: [
        `"Better," *says ${who}. There’s a pause.* "You’re supposed to ask: better than what? Better than before you came."`,
        `*${who} starts to say fine, and changes course.* "A bit lost. But it’s nicer being lost with someone."`,
      ],
      question: [
        `*${who} takes the question seriously, and turns it over for a while.* "I think so," *says ${who}.* "But I’d like to find out with you, and not just tell you."`,
        `"If I answer that, you’ll want to know the rest," *says ${who}.* "And the rest is rather long. Have you got time?"`,
        `"I used to be sure about that," *says ${who}.* "Then I met you, and now I have to think again."`,
      ],
      action: [
        `*${who} watches you, and forgets for a moment to pretend not to.*`,
        `*${who} moves over, to make room for you, as if it were the most natural thing in the world.*`,
        `*Neither of you says anything. It isn’t an awkward silence. It’s more like a held door.*`,
      ],
      statement: [
        `"Go on," *says ${who}.* "I’m listening. I’m only looking out of the window because I listen better that way."`,
        `"Tell me more about {topic}," *says ${who}.* "Nobody ever tells me things like that."`,
        `*${who} smiles slowly.* "I didn’t expect that. I like it when I don’t expect things."`,
        `"I’ll be thinking about {topic} all night," *says ${who}.* "You might have warned me."`,
        `"You say it as if it were nothing," *says ${who}.* "I don’t think it’s nothing."`,
      ],
    },
  };
}
