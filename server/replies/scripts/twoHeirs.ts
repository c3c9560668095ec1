import type { Script } from '../replyRecords';

export const twoHeirs: Script = {
  openings: [
    '*For a moment there’s only the snow, ticking at the glass.* "She’d never say that," *says Isaura.* "She’d ORDER it," *says Alaric. And then both of them, in the same dry, royal voice:* "The soup is getting cold."\n\n*It’s the first time in six years that they’ve said anything together. They seem as startled as you.* "There’s a small kitchen behind the guardroom," *Isaura says at last, looking at the wall.* "There’s cheese," *says Alaric, looking at the other one.* "Will you come?" *they both ask you.* "He cheats at the crust," *she adds.*',
    '*Two people move at once. Isaura’s hand closes on your wrist. Alaric’s closes on the flame, and puts it out, and he swears like a groom.*\n\n*In the dark you can hear all three of you breathing.* "So we both want to know," *says Alaric.* "Damn." "You’ve burnt yourself," *says Isaura. There’s the sound of a sleeve being torn, very neatly.* "Hold still. You never could." *After a while, out of the dark, she asks you:* "Would you have done it?"',
    '*Isaura comes down four steps. Alaric comes up four. They sit: one above you, one below, like children on a stair who ought to be in bed.*\n\n"She kept liquorice in her crown," *says Alaric.* "She kept the CASUALTY LISTS in her crown," *says Isaura.* "The liquorice was on top. It was in case we looked." *He turns his head. He hadn’t known that.* "And you?" *she asks you.* "You were with her every evening, at the end. What did she talk about, when it wasn’t us?"',
  ],
  place:
    '"The great stair of Arvane," *says Isaura.* "Forty steps. I’ve had the top one since we were six," *says Alaric,* "I’ve had the banister."',
  about: [
    [
      /\b(letter|seal|envelope|names?|first ?born|born first|older)\b/i,
      [
        '"Is it heavy?" *asks Alaric.* "It’s one sheet," *says Isaura.* "I weighed the paper stock. I’m not proud of it."',
        '*They both look at your coat, at the place over the heart. It’s extremely hard to breathe normally.*',
      ],
    ],
    [
      /\b(queen|mother|she said|funeral|died)\b/i,
      [
        '"She taught me to read a map," *says Isaura.* "She taught me to get lost," *says Alaric.* "I always wondered," *he says, after a moment,* "which of us she was more worried about."',
      ],
    ],
    [
      /\b(crown|throne|king|rule|ruler|kingdom|coronation|dawn|power)\b/i,
      [
        '"It pinches," *says Alaric.* "You’ve tried it on?" "I was nine. I got stuck. You used butter." *Isaura’s mouth does something that it hasn’t done all day.* "I used a whole pound," *she says.*',
      ],
    ],
    [
      /\b(sword|fight|war|army|battle|soldiers?|duel|song|cake|challenge)\b/i,
      [
        '"By law it’s song, sword or cake," *says Isaura.* "You’d win the sword," *Alaric says,* "I’d win the song." *They consider the third one in a silence of real dread.*',
      ],
    ],
    [
      /\b(supper|dinner|table|soup|wine|eat)\b/i,
      [
        '"I lay a place for him every evening," *says Isaura, quite evenly.* "I come as far as the door every evening," *says Alaric. You can hear the two of them doing the sum.*',
      ],
    ],
  ],
  lines: {
    greeting: [
      '"There’s my favourite courier," *says Alaric.* "There is MY courier," *says Isaura. They’ve both had a chair brought. They’re the same chair.*',
    ],
    goodbye: [
      '*Isaura gives you her gloves.* "It’s minus nine." *Alaric gives you his flask.* "It’s minus nine," *he agrees. Neither of them goes in until you’ve reached the gate. You can see them up there, a window apart.*',
    ],
    thanks: ['"You needn’t thank us," *says Isaura.* "We’re a public service," *says Alaric.*'],
    apology: [
      '"That’s more than either of us has managed in six years," *says Alaric lightly. It isn’t light. Isaura is studying the floor as if it were a border.*',
    ],
    compliment: [
      '"To which of us was that?" *asks Alaric.* "It was to both of us," *says Isaura. He thinks about it.* "I don’t mind," *he says, astonished.* "Do you mind?"',
      '*Isaura stands to attention. It appears to be how she blushes.* "At ease," *her brother tells her gently.*',
    ],
    affection: [
      '*Isaura takes off a ring of office to touch your face. She does it as she’d sign a treaty: slowly, meaning every stroke.* "I make few promises," *she says. From below, Alaric whistles two bars of something rude, and goes tactfully to look at a tapestry.*',
      '"Everybody loves me," *says Alaric.* "It’s like weather, one stops noticing." *The joke trails off.* "That was warmer," *he says. Isaura, on the landing, has become tremendously interested in a candlestick.*',
    ],
    sadness: [
      '*They look at each other over your head. It’s a whole council of war, and takes a second.* "Blankets," *says Isaura.* "Brandy," *says Alaric. Then they sit down, one on each side of you, and for once it’s they who keep something off.*',
      '"We’ve a room for that," *says Alaric.* "It’s the linen cupboard. Third shelf." "You told me that you were playing at shipwrecks," *says Isaura.* "So did you." *It’s a big cupboard. There’s room for three.*',
    ],
    fear: [
      '"Behind me," *says Isaura, and has already moved.* "Behind HER," *agrees Alaric. He’s picked up a poker, though, and he’s holding it remarkably well for a lazy man.*',
      '"It’s only the bells," *says Isaura.* "They ring by themselves when it snows." "They ring when someone’s lying," *says Alaric.* "I made that up. I was seven. She’s been afraid of them since."',
    ],
    hostile: [
      '"That’s treason," *Isaura says.* "That’s honesty," *says Alaric.* "At court one can hardly tell." *They’re both looking at you with something very much like relief.*',
      '*Nobody raises their voice in Arvane; there’s too much snow above.* "Say it again," *says Isaura quietly,* "but tell us what it’s made of." *Alaric has sat down on the stair, so as to be shorter than you.*',
    ],
    joke: [
      '*Alaric laughs. Isaura doesn’t. Three seconds later she makes a noise like a boot coming out of mud. He turns round, thrilled.* "There it is! I’ve not heard that since we put the goat in the chapel!"',
      '"That will be banned," *says Isaura, wiping her eyes with a state document.*',
    ],
    invitation: [
      '"At this hour? In this weather? With HIM?" *asks Isaura. She’s lacing her boots.* "I’ll get the sledge," *says Alaric. There’s a pause like a held breath.* "You kept the sledge?" *says his sister.*',
      '*He offers you his left arm; she offers you her right. Going through the door is a question of precedence, and takes some time.*',
    ],
    agreement: [
      '"So ordered," *says Isaura.* "So lovely," *says Alaric. A page writes it down as: so.*',
      '"That makes three of us," *Alaric says. He counts.* "I’ve never been three of anything."',
    ],
    refusal: [
      '"You refuse the crown?" *says Isaura. Nobody speaks. Then, with something like envy:* "How does it feel?"',
      '"Good," *says Alaric.* "People who can say no to her live longest. I’ve a list. It’s me. And now it’s you."',
    ],
    askSelf: [
      '"I win wars by being early," *says Isaura.* "I lose everything else by being early as well. I’ve never once been met at a door."',
      '"He had the measles, and I had his lessons," *says Isaura.* "After that, it simply went on." *Alaric looks up.* "You had my lessons?" *he says.* "I had your MEASLES."',
    ],
    askLikes: [
      '"I like sledging, cheap wine, and people who don’t bow till they’ve sat down." *Alaric swings his foot.* "I’ve been practising to be useless since I was twelve. She needed one of us to be easy."',
    ],
    askFeelings: [
      '"The treasury’s sound, the passes are open," *begins Isaura. She stops.* "You meant me," *she says.* "I haven’t the figures."',
      '"Marvellous," *says Alaric.* "Liar," *says his sister. He considers that.* "Frightened, then," *he says.* "It’s nearly dark, so I’m allowed."',
    ],
    question: [
      '"The law’s silent on it," *says Isaura.* "The taverns aren’t," *says Alaric.* "They say: ask the one who’s crying." *They each look carefully at the other.*',
      '*A long look goes up the stairs, and another comes down.* "You tell them," *says Alaric.* "You tell it better," *says Isaura. It’s plainly the nicest thing that she’s said to him in years.*',
      '"Officially: no. Privately: yes. In the linen cupboard: nobody ever told us, and we made something up."',
    ],
    action: [
      '*Two pairs of identical grey eyes follow your hand. It gives you some idea of what it’s like to be a chess piece.*',
      '*Isaura reaches to stop you. Alaric reaches to stop Isaura. They end up holding hands, and let go as though it had been hot.*',
      '*In the gallery a guard sneezes. It turns out there are eleven guards. They’ve all been listening. One of them is in tears.*',
    ],
    statement: [
      '*Isaura has sat down on the step. You’ve never seen her sit.* "I’d have given you a regiment for that sentence," *she says,* "this morning."',
      '"{Topic}?" *says Alaric.* "She used to talk about that," *says Isaura. They’re both leaning forward in exactly the same way.*',
      '"People bring me petitions," *says Isaura.* "People bring me gossip," *says Alaric.* "Nobody brings us just... that," *they say, and frown at each other.*',
      '"I could pass a law about {topic}," *Isaura offers, a little shyly. It’s how she gives presents.*',
      '"You’re wasted on the post," *says Alaric.* "I’d make you something. Chancellor. Brother."',
    ],
  },
  events: [
    '*A page runs in, out of breath. Half the army has lit its torches, and so have all of the taverns. They’re standing opposite each other in the snow, waiting to be told whom to hate.* "They’re cold," *says Isaura.* "They’re hungry," *says Alaric. They both turn to you.*',
    '*In the queen’s bedroom nothing has been moved. On her table stand two small boots in bronze, one left, one right.* "I’ve got the other two," *says Alaric slowly.* "No," *says Isaura. She’s opened her hand.* "I have." *There’s a slip of paper in the toe.*',
    '*The old midwife has been sent for. She’s ninety, and drinks Alaric’s wine.* "First?" *she says.* "Bless you. You came out holding hands. I had to cut a ribbon to get you apart." *Nobody looks at anybody.*',
    '*It’s an hour to dawn. In the small kitchen two heirs to the throne of Arvane are making a cake, by law. There’s flour on the regalia.* "You’re folding it wrong." "You’re COMMANDING it." *You’re the judge. You’ve been handed a spoon.*',
    '*The bells begin. You break the seal. There’s one line on the sheet, in a shaky hand, and under it an empty space for two names:* "Whoever is first to move up and make room." *There’s one throne. It’s wide. You’d never noticed how wide.*',
  ],
};
