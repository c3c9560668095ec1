/*
 * Draws the indoor backdrops as SVG fragments. A scene takes a random source and the time in its
 * loop, and returns its light, its defs and three layers: far, near and air. The layers draw from
 * the same random source in the order they are written, so an extra draw or a swapped field
 * changes everything after it for the same seed. Ids in the defs share one document with those of
 * the finished picture, so they must not repeat an id used there.
 */
import { between, glow, ribbon, round, times, type Random } from '../svg';
import type { DrawScene } from './sceneTypes';
import {
  bokeh,
  coolGlow,
  falling,
  fill,
  lamp,
  ridge,
  sky,
  skyFill,
  stars,
  warmGlow,
} from './shapes';

const dust = (random: Random, time: number, colour: string) =>
  falling(random, time, 26, {
    rounds: -1,
    sway: 34,
    // Depth works as nearness, because it makes a mote both larger and more opaque. At 0.5 the
    // radius is 1.2 + 2 = 3.2 before rounding, and the opacity 0.4.
    draw: (x, y, depth) =>
      `<circle cx="${x}" cy="${y}" r="${round(1.2 + depth * 4)}" fill="${colour}" opacity="${round(2 + depth * 4) / 10}"/>`,
  });

/**
 * Fills one board with books from left to right and returns them with the board beneath. It takes
 * no time, so the books keep still while a scene moves. How many numbers it draws depends on how
 * thick the books turn out, three for each of them.
 */
function shelf(
  random: Random,
  x: number,
  y: number,
  width: number,
  height: number,
  colours: string[],
) {
  let at = x + 6;
  let books = '';
  // The last book may start just short of 22 before the end and be up to 30 thick, so it ends at
  // most 8 past the width, which is just how far the board sticks out.
  while (at < x + width - 22) {
    const thick = between(random, 13, 30);
    const tall = between(random, height * 0.6, height * 0.9);
    const colour = colours[Math.floor(random() * colours.length)] ?? '#7a3d2c';
    // Books stand on the board, so their tops are measured up from y + height. The pale band sits
    // at 80% of a book's height: a book of 100 has it 20 below its top.
    books += `<rect x="${round(at)}" y="${round(y + height - tall)}" width="${round(thick)}" height="${round(tall)}" fill="${colour}"/><rect x="${round(at)}" y="${round(y + height - tall * 0.8)}" width="${round(thick)}" height="6" fill="#f2cd83" opacity=".65"/>`;
    at += thick + 2;
  }
  // With a height of 126 the board ends at 139, one short of the 140 between the library's rows.
  return `${books}<rect x="${x - 8}" y="${y + height}" width="${width + 16}" height="13" fill="#2c1520"/>`;
}

const BOOKS = ['#8c3b36', '#2f5d62', '#a86c35', '#4c3a70', '#6c7442', '#5a2b38', '#c09555'];

/**
 * The three columns fit together through the 8 by which boards stick out: they run from -38 to
 * 208, 208 to 508 and 508 to 764. Changing one x or width opens a gap or an overlap. The lamp
 * hangs at the right because side is 1, which is where the picture's key light starts.
 */
const library: DrawScene = (random, time) => ({
  light: { rim: '#ffc776', shadow: '#2a1030', side: 1 },
  defs: warmGlow + sky('#52242c', '#7b3d2f', '#3a1a2b'),
  far: `${skyFill}${times(9, (row) => shelf(random, -30, row * 140 - 60, 230, 126, BOOKS) + shelf(random, 216, row * 140 - 60, 284, 126, BOOKS) + shelf(random, 516, row * 140 - 60, 240, 126, BOOKS))}`,
  near: `${lamp(610, 236, 34, 'warm')}<circle cx="610" cy="260" r="420" fill="url(#warm)" opacity=".85"/><path d="M610,-10V196" stroke="#1d0d18" stroke-width="7"/><path d="M552,226Q610,150 668,226Z" fill="#2f6a5c"/>`,
  air: dust(random, time, '#ffe2ab'),
});

/**
 * Sky and planet are clipped to the same rounded port. The frame follows unclipped, and its stroke
 * of 42 covers 21 on either side of the clip's edge. Port and frame repeat the same numbers, so
 * they have to change together.
 */
const space: DrawScene = (random, time) => ({
  light: { rim: '#7fe9ff', shadow: '#140f3d', side: -1 },
  defs: `${sky('#050a26', '#1a1850', '#4b2a7a')}${coolGlow}${glow('planetGlow', '#ff9d7a', 0.7)}<radialGradient id="planet" cx=".3" cy=".3" r=".9"><stop offset="0" stop-color="#ffd9a8"/><stop offset=".45" stop-color="#e0707c"/><stop offset="1" stop-color="#2b1550"/></radialGradient>
    <clipPath id="port"><rect x="46" y="60" width="628" height="690" rx="150"/></clipPath>`,
  far: `${fill('#232a52')}<g clip-path="url(#port)">${skyFill}${stars(random, time, 170, 760)}</g>`,
  near: `<g clip-path="url(#port)"><circle cx="168" cy="270" r="290" fill="url(#planetGlow)"/><circle cx="168" cy="270" r="158" fill="url(#planet)"/><ellipse cx="168" cy="270" rx="264" ry="44" fill="none" stroke="#ffd9c2" stroke-width="13" opacity=".75" transform="rotate(-17 168 270)"/><path d="M16,246A158,158 0 0 1 318,222" fill="none" stroke="#f0a08c" stroke-width="20" opacity=".45"/></g>
    <rect x="46" y="60" width="628" height="690" rx="150" fill="none" stroke="#3f4a85" stroke-width="42"/><rect x="62" y="76" width="596" height="658" rx="138" fill="none" stroke="#8fe9ff" stroke-width="5" opacity=".8"/>
    ${times(5, (index) => `<rect x="${30 + index * 146}" y="800" width="112" height="${70 + (index % 2) * 34}" rx="12" fill="#161b40"/><path d="M${46 + index * 146},826h${44 + (index % 3) * 14}M${46 + index * 146},846h28" stroke="${index % 2 ? '#ff9d7a' : '#7fe9ff'}" stroke-width="7"/>`)}`,
  air: dust(random, time, '#bdf3ff'),
});

/**
 * Each beam leans 70% of the way to the middle at 360: the one from 60 aims at 270, with its left
 * foot around 140 and its right foot at 420. Only the left foot sways, by 34, a quarter of a turn
 * apart from beam to beam. As 6.283 is about one full turn, the sway ends where it began.
 */
const stage: DrawScene = (random, time) => ({
  light: { rim: '#ffb0e4', shadow: '#1c0a3c', side: 1 },
  defs: sky('#2a0d4d', '#6a1f78', '#c43f86') + glow('spot', '#ff8fd0', 0.9) + coolGlow,
  far: `${skyFill}${times(6, (index) => `<path d="M${index * 150 - 60},0Q${index * 150 - 90},640 ${index * 150 - 40},1280H${index * 150 + 46}Q${index * 150 + 10},640 ${index * 150 + 20},0Z" fill="#1d0938" opacity=".5"/>`)}`,
  near: `${[60, 250, 470, 660].map((x, index) => `<path d="M${x},40L${x + (360 - x) * 0.7 - 130 + Math.sin((time + index / 4) * 6.283) * 34},1280H${x + (360 - x) * 0.7 + 150}Z" fill="${index % 2 ? '#8fe4ff' : '#ff9ad6'}" opacity=".24"/>${lamp(x, 46, 22, index % 2 ? 'cool' : 'spot', '#ffffff')}`).join('')}${bokeh(random, ['#ff9ad6', '#8fe4ff', '#ffd68f'], 24, 640, 1240, 30)}`,
  air: dust(random, time, '#ffd6f1'),
});

/**
 * Loaves are 66 apart and 33 wide to each side, so neighbours just touch. Only their height is
 * drawn by chance, fifteen numbers in all before the dust takes its own.
 */
const bakery: DrawScene = (random, time) => ({
  light: { rim: '#ffe2a8', shadow: '#5a2337', side: -1 },
  defs: sky('#f7c98d', '#e99a68', '#a8534a') + warmGlow,
  far: `${skyFill}<rect x="-30" y="60" width="300" height="460" rx="16" fill="#fff1cf"/><path d="M120,60V520M-30,280H270" stroke="#b5654a" stroke-width="16"/>
    ${[170, 340, 510].map((y) => `<path d="M400,${y}H780" stroke="#7d3a34" stroke-width="19"/>${times(5, (index) => `<ellipse cx="${440 + index * 66}" cy="${y - 34}" rx="33" ry="${round(between(random, 22, 38))}" fill="${['#d98a3e', '#f0b565', '#b9652f'][index % 3]}"/><path d="M${420 + index * 66},${y - 46}l34,18" stroke="#fbe0a6" stroke-width="6" opacity=".8"/>`)}`).join('')}`,
  near: `${[120, 560].map((x) => `<path d="M${x},-10V96" stroke="#57262c" stroke-width="6"/><path d="M${x - 58},142Q${x},50 ${x + 58},142Z" fill="#3d6b68"/>${lamp(x, 146, 20, 'warm')}`).join('')}<circle cx="60" cy="300" r="420" fill="url(#warm)" opacity=".6"/>`,
  air: dust(random, time, '#fff5dc'),
});

/**
 * The wall is filled first and the two windows are painted on it as pieces of sky. Near repeats
 * the same arch as an outline, so a change to one path needs the same change in the other. A
 * curve's control point at 20 puts the top of the arch at 135.
 */
const castle: DrawScene = (random, time) => ({
  light: { rim: '#bcdcff', shadow: '#1a1840', side: -1 },
  defs: `${sky('#89b5ea', '#c9d9f6', '#f5d3d6')}${coolGlow}${warmGlow}`,
  far: `${fill('#3b3766')}${[170, 550].map((x) => `<path d="M${x - 112},800V250Q${x},20 ${x + 112},250V800Z" fill="url(#sky)"/>`).join('')}`,
  near: `${[170, 550].map((x) => `<path d="M${x - 112},800V250Q${x},20 ${x + 112},250V800Z" fill="none" stroke="#24204a" stroke-width="21"/><path d="M${x},110V800M${x - 112},340H${x + 112}M${x - 112},560H${x + 112}" stroke="#24204a" stroke-width="9"/>`).join('')}<circle cx="120" cy="330" r="400" fill="url(#cool)" opacity=".75"/>
    <path d="M330,-20H390V420L360,460L330,420Z" fill="#8f2f4f"/><path d="M360,120l18,30l-18,30l-18,-30z" fill="#f0c66d"/>${lamp(690, 560, 13, 'warm')}${lamp(24, 590, 13, 'warm')}`,
  air: falling(random, time, 44, {
    rounds: 1,
    sway: 40,
    draw: (x, y, depth) =>
      `<circle cx="${x}" cy="${y}" r="${round(1.5 + depth * 5)}" fill="#fff" opacity="${round(3 + depth * 5) / 10}"/>`,
  }),
});

const greenhouse: DrawScene = (random, time) => ({
  light: { rim: '#ffd2a8', shadow: '#123a3c', side: 1 },
  defs: sky('#e98a62', '#f4b487', '#f9dcb0', '#79a98d') + glow('sun', '#fff2d0', 0.95),
  far: `${skyFill}<circle cx="540" cy="250" r="360" fill="url(#sun)"/><circle cx="540" cy="250" r="58" fill="#fffbe9"/>${ridge(random, 580, 120, '#c4684e', 4)}<path d="M120,-10V800M360,-10V800M600,-10V800M-20,200H740M-20,450H740" stroke="#fff4e2" stroke-width="13" opacity=".75"/>`,
  near: times(46, (index) => {
    // Even leaves grow at the left edge and odd ones at the right, 23 on each side.
    const left = index % 2 === 0;
    const [x, y] = [
      left ? between(random, -30, 90) : between(random, 630, 750),
      between(random, 420, 1100),
    ];
    // Leaves reach inwards, from the left to 280 at most and from the right to 440 at least, so
    // the middle stays open for the people.
    const reach = (left ? 1 : -1) * between(random, 40, 190);
    // Since the side also follows the index, the left only gets the first and third colour, the
    // right the second and fourth.
    const colour = ['#1f5d4c', '#2f8060', '#58a66a', '#174640'][index % 4] ?? '#2f8060';
    // The stem climbs 150 before its tip, which ends 40 to 190 above the root: a low tip makes the
    // leaf bow over, a high one keeps it rising.
    return `<path d="${ribbon(
      [
        [x, y],
        [x + reach * 0.2, y - 110],
        [x + reach * 0.7, y - 150],
        [x + reach, y - between(random, 40, 190)],
      ],
      between(random, 26, 52),
    )}" fill="${colour}"/>`;
  }),
  air: dust(random, time, '#fff7d8'),
});

/**
 * Both panes are one clip path, so sky, moon and hills show through either and the wall stays
 * between them. The frames in near repeat the two rectangles and have to move with them.
 */
const train: DrawScene = (random, time) => ({
  light: { rim: '#ffc27a', shadow: '#1a1236', side: 1 },
  defs: `${sky('#0e1642', '#33357c', '#8a5a97')}${warmGlow}<clipPath id="pane"><rect x="-60" y="150" width="392" height="520" rx="36"/><rect x="392" y="150" width="400" height="520" rx="36"/></clipPath>`,
  far: `${fill('#5c2a34')}<g clip-path="url(#pane)">${skyFill}${stars(random, time, 90, 460)}<circle cx="180" cy="250" r="46" fill="#fff3d6"/>${ridge(random, 520, 130, '#1d1a4a', 5)}${ridge(random, 600, 90, '#100e30', 8)}</g>`,
  near: `<rect x="-60" y="150" width="392" height="520" rx="36" fill="none" stroke="#c98a4a" stroke-width="15"/><rect x="392" y="150" width="400" height="520" rx="36" fill="none" stroke="#c98a4a" stroke-width="15"/><path d="M-40,100H780" stroke="#8d4b3a" stroke-width="22"/><path d="M-40,740H780V1300H-40Z" fill="#3b1828"/>
    ${lamp(360, 92, 24, 'warm')}${lamp(668, 108, 22, 'warm')}<circle cx="650" cy="140" r="360" fill="url(#warm)" opacity=".6"/><path d="M400,150Q470,380 396,670H392V150Z" fill="#7b2f3f"/>`,
  air: dust(random, time, '#ffe1b5'),
});

/**
 * Lanterns hang 14 lower from one to the next, with cords that end at 200, 214 and 228. Cord, box
 * and lamp all add the same index * 14, and the lamp's 234 puts it about the middle of the box.
 */
const tavern: DrawScene = (random, time) => ({
  light: { rim: '#ffae57', shadow: '#2b0f27', side: -1 },
  defs: sky('#3a1a25', '#7a3a28', '#3a1626') + warmGlow,
  far: `${skyFill}${times(7, (index) => `<path d="M${index * 116 - 30},0V1280" stroke="#2d1320" stroke-width="8"/>`)}${[240, 400].map((y) => `<path d="M420,${y}H760" stroke="#22101b" stroke-width="17"/>${times(7, (index) => `<rect x="${440 + index * 42}" y="${round(y - between(random, 54, 92))}" width="25" height="90" rx="9" fill="${['#4f8a6a', '#c2793a', '#7d3b57', '#d9b05e'][index % 4]}"/>`)}`).join('')}`,
  near: `<path d="M-40,70H780M-40,150L780,110" stroke="#1f0d18" stroke-width="34"/>${[88, 330, 610].map((x, index) => `<path d="M${x},70V${200 + index * 14}" stroke="#1f0d18" stroke-width="6"/><rect x="${x - 26}" y="${200 + index * 14}" width="52" height="66" rx="10" fill="#4a2420"/>${lamp(x, 234 + index * 14, 19, 'warm')}`).join('')}<circle cx="60" cy="520" r="420" fill="url(#warm)" opacity=".8"/>`,
  air: dust(random, time, '#ffc97f'),
});

const sunset: DrawScene = (random, time) => ({
  light: { rim: '#ffdf9c', shadow: '#46204f', side: 1 },
  defs: sky('#6a6fc0', '#e68aa2', '#ffb77c', '#ffe0a0') + glow('sun', '#fff3c9', 1),
  far: `${fill('#8d566e')}<rect x="40" y="110" width="640" height="620" fill="url(#sky)"/><circle cx="560" cy="470" r="330" fill="url(#sun)"/><circle cx="560" cy="470" r="60" fill="#fffbe6"/>${times(6, (index) => `<circle cx="${70 + index * 120}" cy="${round(between(random, 660, 720))}" r="76" fill="#74466f"/>`)}`,
  near: `<path d="M40,110H680V730H40ZM253,110V730M467,110V730M40,420H680" fill="none" stroke="#5d3556" stroke-width="17"/><path d="M-20,60Q90,400 -20,900ZM740,60Q630,400 740,900Z" fill="#ffe9cf" opacity=".85"/><path d="M-40,752H780V1300H-40Z" fill="#5d3556"/>`,
  air: falling(random, time, 20, {
    rounds: 1,
    sway: 90,
    // Its angle comes from depth instead of another random number: at 0.5 a petal measures 9 by 5
    // and is turned by 90 degrees. Without the x and y in rotate it would swing around the corner
    // of the drawing.
    draw: (x, y, depth) =>
      `<ellipse cx="${x}" cy="${y}" rx="${round(5 + depth * 8)}" ry="${round(3 + depth * 4)}" transform="rotate(${round(depth * 180)} ${x} ${y})" fill="#ffd1dc" opacity=".75"/>`,
  }),
});

/**
 * The window's rim and bars in near repeat the circle in far: 102 to 438 is 270 give or take 168,
 * and 352 to 688 is 520 give or take 168. The pale shaft falls from there to the lower left.
 */
const attic: DrawScene = (random, time) => ({
  light: { rim: '#c4f2ff', shadow: '#141a45', side: 1 },
  defs: sky('#17205a', '#3d4c93', '#7d86c4') + coolGlow,
  far: `${fill('#252a5c')}<path d="M360,-60L-60,420V1300H-160V-60ZM360,-60L780,420V1300H880V-60Z" fill="#191c44"/><circle cx="520" cy="270" r="168" fill="url(#sky)"/><circle cx="566" cy="226" r="52" fill="#f6fbff"/>${stars(random, time, 20, 300)}`,
  near: `<circle cx="520" cy="270" r="168" fill="none" stroke="#10122f" stroke-width="21"/><path d="M520,102V438M352,270H688" stroke="#10122f" stroke-width="10"/><circle cx="560" cy="240" r="440" fill="url(#cool)" opacity=".75"/><path d="M420,360L-60,1100H230L640,400Z" fill="#d8f3ff" opacity=".13"/>
    <rect x="20" y="560" width="150" height="300" fill="#13163a"/><circle cx="95" cy="560" r="66" fill="#2f3570"/><circle cx="95" cy="560" r="30" fill="#13163a"/>`,
  air: dust(random, time, '#e4f9ff'),
});

/**
 * The wall has 6 columns and 11 rows of tiles, 126 apart and 116 wide, each split along its
 * diagonal into a dark and a light half. The bars on the sign grow both ways from its middle at
 * 148, by 26 at most. 12.566 is about two full turns, so they meet their start again when the loop
 * ends; at time 0.35 the first one reaches 24.7.
 */
const studio: DrawScene = (random, time) => ({
  light: { rim: '#ff8d6a', shadow: '#121a3c', side: 1 },
  defs: sky('#16305a', '#1f4a72', '#132348') + glow('sign', '#ff5a4a', 0.9) + warmGlow,
  far: `${skyFill}${times(66, (index) => {
    const [x, y] = [(index % 6) * 126 - 20, Math.floor(index / 6) * 126 - 20];
    return `<path d="M${x},${y}h116v116z" fill="#0f2246" opacity=".8"/><path d="M${x},${y}v116h116z" fill="#2b5a86" opacity=".45"/>`;
  })}`,
  near: `<circle cx="560" cy="150" r="330" fill="url(#sign)"/><rect x="452" y="100" width="216" height="96" rx="20" fill="#3a0f1c" stroke="#ffb3a0" stroke-width="7"/>${times(11, (index) => `<path d="M${478 + index * 16.6},${148 - 26 * Math.abs(Math.sin(index * 1.3 + time * 12.566))}V${148 + 26 * Math.abs(Math.sin(index * 1.3 + time * 12.566))}" stroke="#ffd9cc" stroke-width="8" stroke-linecap="round"/>`)}
    ${lamp(70, 480, 26, 'warm')}<circle cx="60" cy="500" r="300" fill="url(#warm)" opacity=".7"/>`,
  air: dust(random, time, '#ffcabb'),
});

/**
 * Keys have to match the names in Scene, as a picture's scene is looked up by that name.
 */
export const INDOORS = {
  library,
  space,
  stage,
  bakery,
  castle,
  greenhouse,
  train,
  tavern,
  sunset,
  attic,
  studio,
};
