import { gradient } from '../../server/drawing/svg';

/** Everything is lit from the upper left. */
const LIGHT = 'x1=".2" y1="0" x2=".7" y2="1"';

export const solid = (id: string, light: string, base: string, shade: string) =>
  gradient(
    id,
    [
      [0, light],
      [0.45, base],
      [1, shade],
    ],
    LIGHT,
  );

/** Polished: a dark band between two lights. */
export const gold = (id: string, attributes = LIGHT) =>
  gradient(
    id,
    [
      [0, '#fff3b8'],
      [0.28, '#ffcf5a'],
      [0.55, '#e89a26'],
      [0.72, '#ffd879'],
      [1, '#a85a14'],
    ],
    attributes,
  );

interface Volume {
  /** How far the light reaches around the edge. */
  depth: number;
  shadow: number;
}

/** Gives a flat shape a lit edge, a shaded one and a shadow on what lies behind it. */
const volume = (id: string, { depth, shadow }: Volume) => `
  <filter id="${id}" x="-30%" y="-30%" width="160%" height="170%" color-interpolation-filters="sRGB">
    <feGaussianBlur in="SourceAlpha" stdDeviation="${depth}" result="soft"/>
    <feOffset in="soft" dx="${-depth}" dy="${-depth * 1.3}" result="towardsLight"/>
    <feComposite in="SourceAlpha" in2="towardsLight" operator="out" result="dark"/>
    <feFlood flood-color="#3a0630" flood-opacity=".6"/><feComposite in2="dark" operator="in" result="shade"/>
    <feOffset in="soft" dx="${depth * 0.8}" dy="${depth}" result="fromLight"/>
    <feComposite in="SourceAlpha" in2="fromLight" operator="out" result="bright"/>
    <feFlood flood-color="#fff" flood-opacity=".6"/><feComposite in2="bright" operator="in" result="light"/>
    <feGaussianBlur in="SourceAlpha" stdDeviation="${shadow}"/><feOffset dy="${shadow}"/>
    <feComponentTransfer result="cast"><feFuncR type="linear" slope="0"/><feFuncG type="linear" slope="0"/>
      <feFuncB type="linear" slope="0"/><feFuncA type="linear" slope=".45"/></feComponentTransfer>
    <feMerge><feMergeNode in="cast"/><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/><feMergeNode in="light"/></feMerge>
  </filter>`;

export const VOLUMES =
  volume('volume', { depth: 2.6, shadow: 2 }) + volume('small', { depth: 0.9, shadow: 0.9 });
