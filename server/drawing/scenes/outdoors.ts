/*
 * Draws the open-air backdrops as SVG fragments, with a few helpers for towers, rain, trunks and
 * leaves that the scenes put together. A scene gets a random source and the time in its loop; its
 * fields are worked out in the order they stand, so the order of the draws decides what a seed
 * looks like. The helpers that build solid things take no time, so only what is given the time,
 * such as falling or the beam over the sea, moves.
 */
import { between, glow, ribbon, round, times, type Random } from '../svg';
import { HEIGHT, WIDTH, type DrawScene } from './sceneTypes';
import { bokeh, coolGlow, falling, lamp, ridge, sky, skyFill, stars, warmGlow } from './shapes';

function towers(random: Random, top: number, colour: string, lights: string[]) {
  return times(8, (index) => {
    // Towers are 92 wide and 96 apart, which leaves a slit of 4 and covers -30 to 734.
    const x = index * 96 - 30;
    const y = top + between(random, 0, 260);
    const windows = times(26, () => {
      const light = lights[Math.floor(random() * lights.length)] ?? '#ffffff';
      // Windows sit on a grid of 5 columns and 18 rows. The last column starts at 8 + 4 * 17 = 76
      // and ends at 86, inside the 92 of the tower. Two may hit the same cell, where the later
      // covers the earlier, so fewer than 26 can show.
      return `<rect x="${round(x + 8 + Math.floor(random() * 5) * 17)}" y="${round(y + 18 + Math.floor(random() * 18) * 28)}" width="10" height="15" fill="${light}" opacity="${round(between(random, 3, 10)) / 10}"/>`;
    });
    return `<rect x="${x}" y="${round(y)}" width="92" height="${HEIGHT}" fill="${colour}"/>${windows}`;
  });
}

const rainfall = (random: Random, time: number, colour: string) =>
  falling(random, time, 90, {
    rounds: 9,
    sway: 0,
    // All streaks slant by the same 7 to the left, which is why sway is 0. At depth 0.5 one drops
    // 59, is 2 wide and has an opacity of 0.4.
    draw: (x, y, depth) =>
      `<path d="M${x},${y}l-7,${round(34 + depth * 50)}" stroke="${colour}" stroke-width="${round(1 + depth * 2)}" stroke-linecap="round" opacity="${round(2 + depth * 4) / 10}"/>`,
  });

/**
 * Far towers start between 130 and 390, near ones between 420 and 680, so the front row cannot
 * hide the tops of the back row.
 */
const city: DrawScene = (random, time) => ({
  light: { rim: '#ff77b7', shadow: '#1b1146', side: 1 },
  defs: sky('#150c3a', '#4a1d72', '#d1477f', '#ffa66e') + glow('neon', '#ff5fa8', 0.8) + coolGlow,
  far: `${skyFill}${towers(random, 130, '#2a1659', ['#ffcf8a', '#ff8fc0', '#86d8ff'])}`,
  near: `${towers(random, 420, '#190d3c', ['#ffe0a3', '#ff6fae', '#6ef0ff'])}<circle cx="640" cy="360" r="330" fill="url(#neon)"/><circle cx="40" cy="640" r="280" fill="url(#cool)" opacity=".6"/>
    <path d="M604,240v190M632,262v150" stroke="#ffd9ec" stroke-width="12" stroke-linecap="round"/><path d="M50,500h66M50,530h44" stroke="#b9f6ff" stroke-width="11" stroke-linecap="round"/>${bokeh(random, ['#ffb36b', '#ff6fae', '#7fe3ff'], 26, 560, 1200, 44)}`,
  air: falling(random, time, 16, {
    rounds: -1,
    sway: 30,
    draw: (x, y, depth) =>
      `<circle cx="${x}" cy="${y}" r="${round(2 + depth * 5)}" fill="#ffd0e6" opacity=".4"/>`,
  }),
});

const rain: DrawScene = (random, time) => ({
  light: { rim: '#ffb56b', shadow: '#0d1a3a', side: -1 },
  defs: sky('#0b1430', '#1d2f55', '#34496b', '#1a2442') + warmGlow + coolGlow,
  far: `${skyFill}${towers(random, 200, '#14213f', ['#ffcf8a', '#ffb56b', '#8fb7e0'])}`,
  near: `<path d="M96,1280V250" stroke="#0a1126" stroke-width="16"/><path d="M96,262Q100,190 170,196" stroke="#0a1126" stroke-width="12" fill="none"/>${lamp(172, 222, 30, 'warm')}<circle cx="170" cy="240" r="330" fill="url(#warm)" opacity=".7"/>${bokeh(random, ['#ffb56b', '#ff8058', '#88b8ff'], 24, 520, 1180, 40)}`,
  air: rainfall(random, time, '#cfe2ff'),
});

/**
 * The foot is wider than the top and flares more to the right: at x 200 and width 100 it spans 150
 * to 262, the top only 170 to 230. Both ends lie outside the scene.
 */
const trunk = (x: number, width: number, colour: string) =>
  `<path d="M${x - width / 2},1300C${x - width * 0.3},900 ${x - width * 0.42},400 ${x - width * 0.3},-20H${x + width * 0.3}C${x + width * 0.4},400 ${x + width * 0.3},900 ${x + width * 0.62},1300Z" fill="${colour}"/>`;

/**
 * The caller's spots decides where leaves begin and is asked once for each, before the leaf's own
 * numbers are drawn. With no colours the index is NaN and the fallback green is used.
 */
const leaves = (random: Random, colours: string[], count: number, spots: () => [number, number]) =>
  times(count, (index) => {
    const [x, y] = spots();
    // The drop is at least 14, so a leaf hangs down whichever way it leans.
    const [dx, dy] = [between(random, -46, 46), between(random, 14, 60)];
    return `<path d="${ribbon(
      [
        [x, y],
        [x + dx * 0.2, y + dy * 0.4],
        [x + dx * 0.7, y + dy * 0.6],
        [x + dx, y + dy],
      ],
      24,
    )}" fill="${colours[index % colours.length] ?? '#3c6b4a'}"/>`;
  });

/**
 * Near trunks have fixed places that leave the middle open for people, while the far ones stray by
 * 26. Squaring the random number crowds leaves at the top: 0.5 gives a height of 10 and 0.9 gives
 * 122, within -40 to 160.
 */
const forest: DrawScene = (random, time) => ({
  light: { rim: '#e9ffa8', shadow: '#0a2a2e', side: 1 },
  defs: sky('#d9f2a6', '#7fc48a', '#2d7d6c', '#0d3a40') + glow('sun', '#fdffd0', 0.95),
  far: `${skyFill}<circle cx="560" cy="200" r="420" fill="url(#sun)"/>${times(7, (index) => trunk(40 + index * 112 + between(random, -26, 26), 34, '#5fa381'))}`,
  near: `${times(4, (index) => trunk([14, 176, 590, 706][index] ?? 0, [92, 46, 56, 104][index] ?? 50, index % 2 ? '#1f5f55' : '#123f40'))}
    ${times(5, (index) => `<path d="M${600 + index * 30},-20L${80 + index * 130},1280L${170 + index * 130},1280L${640 + index * 34},-20Z" fill="#f8ffc4" opacity=".1"/>`)}
    ${leaves(random, ['#1f5f55', '#2c7a5d', '#123f40', '#58a06a'], 130, () => [random() * WIDTH, random() ** 2 * 200 - 40])}`,
  air: falling(random, time, 26, {
    rounds: -1,
    sway: 50,
    // A faint wide circle under a small bright one makes a glow without a filter for each speck.
    draw: (x, y, depth) =>
      `<circle cx="${x}" cy="${y}" r="${round(6 + depth * 10)}" fill="#f4ffae" opacity=".16"/><circle cx="${x}" cy="${y}" r="${round(1.5 + depth * 2.5)}" fill="#fdffdb" opacity=".9"/>`,
  }),
});

const sea: DrawScene = (random, time) => {
  // Swings 9 degrees to either side once in a loop and is the same at time 0 and 1; at 0.35 it is
  // about 7.3. Both cones turn around 610, 214, the centre of the lamp's glow, and the tower is
  // painted over them.
  const beam = Math.sin(time * 2 * Math.PI) * 9;
  return {
    light: { rim: '#ffd08a', shadow: '#0c2140', side: 1 },
    defs: sky('#0d1f45', '#27497a', '#8a6f9a', '#f0a27a', '#24476b') + warmGlow,
    far: `${skyFill}${stars(random, time, 70, 420)}${ridge(random, 640, 80, '#20395f', 4)}<rect x="-40" y="690" width="800" height="600" fill="#183256"/>
      ${times(44, () => `<path d="M${round(random() * 720)},${round(between(random, 700, 1200))}h${round(between(random, 30, 130))}" stroke="#f7bd8c" stroke-width="4" opacity="${round(between(random, 1, 6)) / 10}"/>`)}`,
    near: `<g transform="rotate(${round(beam)} 610 214)"><path d="M610,214L-260,40L-260,330Z" fill="#ffeab5" opacity=".32"/><path d="M610,214L1200,150L1200,280Z" fill="#ffeab5" opacity=".4"/></g>
      <path d="M574,252H646L668,760H552Z" fill="#efe4dc"/><path d="M566,360H654L658,450H562ZM558,560H662L666,650H554Z" fill="#b8443c"/><rect x="580" y="186" width="60" height="62" fill="#ffe9a8"/><path d="M568,188L610,140L652,188Z" fill="#7c2c33"/><path d="M566,250h88" stroke="#4d2734" stroke-width="12"/>
      <circle cx="610" cy="214" r="190" fill="url(#warm)"/><path d="M430,790Q610,690 800,770V1280H430Z" fill="#0e2038"/>`,
    air: falling(random, time, 22, {
      rounds: 1,
      sway: 60,
      draw: (x, y, depth) =>
        `<circle cx="${x}" cy="${y}" r="${round(1.5 + depth * 3)}" fill="#ffe9cf" opacity=".45"/>`,
    }),
  };
};

/**
 * The front dune is painted twice, and the lighter part, on the sun's side, shares the curve from
 * -40 to 420 with the darker one. Change that curve in both or the crest splits.
 */
const desert: DrawScene = (random, time) => ({
  light: { rim: '#ffe0a0', shadow: '#4a1b3c', side: -1 },
  defs: sky('#2c4f8f', '#b86a8e', '#ff9a63', '#ffd58a') + glow('sun', '#fff3c0', 0.95),
  far: `${skyFill}<circle cx="170" cy="330" r="340" fill="url(#sun)"/><circle cx="170" cy="330" r="92" fill="#fff6d6"/>${ridge(random, 560, 110, '#d8765c', 3)}${ridge(random, 680, 110, '#b5535a', 3)}`,
  near: `<path d="M520,640V470Q560,400 600,470V640ZM610,640V520H690V640Z" fill="#8c3d52"/><path d="M546,500v40M570,500v40M640,550v30" stroke="#ffd08a" stroke-width="9"/><path d="M-40,760Q200,620 420,740T780,700V1280H-40Z" fill="#8e3a50"/><path d="M-40,760Q200,620 420,740Q300,800 200,1280H-40Z" fill="#c2605a"/>`,
  air: falling(random, time, 40, {
    rounds: 1,
    sway: 80,
    draw: (x, y, depth) =>
      `<path d="M${x},${y}l${round(10 + depth * 18)},-4" stroke="#ffe2b0" stroke-width="${round(1 + depth * 2)}" stroke-linecap="round" opacity=".45"/>`,
  }),
});

/**
 * Stars belong to near, so they lie over the tilted haze in far instead of under it. Seven larger
 * ones are added by chance, and air is empty because nothing drifts in front of the people.
 */
const starry: DrawScene = (random, time) => ({
  light: { rim: '#a8c8ff', shadow: '#10123f', side: -1 },
  defs: sky('#070b2c', '#1c1f63', '#5a3a93', '#e28aa6') + glow('haze', '#b48cff', 0.5) + warmGlow,
  far: `${skyFill}<g transform="rotate(-38 360 420)"><ellipse cx="360" cy="380" rx="700" ry="150" fill="url(#haze)"/><ellipse cx="300" cy="400" rx="520" ry="70" fill="url(#haze)"/></g>`,
  near: `${stars(random, time, 190, 820)}${times(7, () => `<circle cx="${round(random() * 720)}" cy="${round(random() * 560)}" r="5" fill="#fff"/>`)}
    <path d="M-40,800Q150,690 380,780T780,740V1280H-40Z" fill="#171243"/><path d="M560,764V650Q630,560 700,650V764Z" fill="#2a1f5e"/><path d="M618,602L690,480L712,494L646,618Z" fill="#453486"/><path d="M590,700h30v36h-30z" fill="#ffcf8a"/>`,
  air: '',
});

/**
 * The scene is called starry here because stars is the imported helper; the key has to stay stars,
 * the name in Scene.
 */
export const OUTDOORS = { city, rain, forest, sea, desert, stars: starry };
