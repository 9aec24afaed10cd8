// The colours of the tile themes, and what paints a floor in them.
import type { TilePainter, Tones } from '../art/tile-pen.ts'
import type { TileEnv } from './tiles/env.ts'

/**
 * Holds the colours that the tile painters work with, one record for each theme name. Painters
 * take a triple apart as base, lit and dark, and some entries add a fourth colour whose use
 * depends on the entry. themeOf looks into THEMES at each call, so a theme added while the program
 * runs is found from then on, and an unknown name gets the station's colours. The optional entries
 * exist in some themes only, and a painter that uses one has to reckon with its absence.
 */
type Four = readonly [...Tones, extra: string]

export interface TileTheme {
  /** Behind the map, where the view is larger. */
  readonly bg: string
  /**
   * The main floor, also the bed of rails and the steps of stairs. The fourth colour has no fixed
   * brightness: in station it is darker than the dark tone, in express and sim it is the accent
   * itself.
   */
  readonly fl: Four
  /**
   * Like the first three of `fl`: base, lighter, darker.
   */
  readonly fl2: Tones
  /**
   * Neither of the two other floors has a fixed brightness beside `fl`: in station `fl2` is darker
   * and `fl3` lighter, in snow both are darker.
   */
  readonly fl3: Tones
  /** The tops of walls and rocks: base, texture, rim. */
  readonly top: Tones
  /** Their fronts; the fourth colour is the plinth. */
  readonly face: Four
  /**
   * On a door between two walls this is the line near its lower edge; on a door seen from the side
   * it is the left edge.
   */
  readonly accent: string
  /**
   * The darker partner of `accent`: the line under a door's lintel, or the right edge of a door
   * seen from the side.
   */
  readonly accentDk: string
  /**
   * Blinking consoles hand this to the canvas as it stands, so it must be a CSS colour. The canvas
   * ignores a string that it can't read and would go on with the last fill.
   */
  readonly light: string
  /**
   * The painter of a road is chosen by the theme's name, not by this entry. Cobbles read it as
   * stone, lit edge, joint and snowy stone; planks as plank, lit edge, line and knot.
   */
  readonly road?: Four
  /**
   * In the themes here that have it, the four go base, lighter, darker, darkest.
   */
  readonly brick?: Four
  /**
   * Has no fourth colour, unlike `brick`; here the same themes have both.
   */
  readonly roof?: Tones
  /** Paints one floor tile of a theme that is no generic one. */
  readonly tex?: (P: TilePainter, e: TileEnv) => void
}

/**
 * Kept outside the record because themeOf falls back on it directly: even if the entry in THEMES
 * is replaced, unknown names still get these colours.
 */
const station: TileTheme = {
  bg: '#0a0e18',
  fl: ['#3b4352', '#4c5667', '#2b313d', '#20252f'],
  fl2: ['#2e3440', '#3c4452', '#1c2028'],
  fl3: ['#465062', '#56627a', '#384050'],
  top: ['#1e2433', '#2a3244', '#65758f'],
  face: ['#8c98ad', '#a8b4c8', '#5f6a80', '#465064'],
  accent: '#40c8ff',
  accentDk: '#1a6a8a',
  light: '#9ae0ff',
}

/** Land painters add the themes of their maps. */
export const THEMES: Record<string, TileTheme | undefined> = {
  station,
  station2: {
    bg: '#0a0c12',
    fl: ['#4a4540', '#5c564e', '#37332f', '#2a2724'],
    fl2: ['#3a3632', '#4a4540', '#24211e'],
    fl3: ['#565049', '#686157', '#45403a'],
    top: ['#26231f', '#332f2a', '#83786a'],
    face: ['#948878', '#aea190', '#6a6054', '#4e463d'],
    accent: '#ffa040',
    accentDk: '#8a5418',
    light: '#ffc080',
  },
  express: {
    bg: '#140a08',
    fl: ['#7a2228', '#93343a', '#5a161c', '#d0a860'],
    fl2: ['#5e3a24', '#744a30', '#452818'],
    fl3: ['#8a2c30', '#a44044', '#661c22'],
    top: ['#2a1610', '#3a2018', '#8a5c34'],
    face: ['#6a4028', '#82543a', '#4a2a1a', '#341c10'],
    accent: '#d0a860',
    accentDk: '#8a6a30',
    light: '#ffe0a0',
  },
  snow: {
    bg: '#8a9ab0',
    fl: ['#e6edf5', '#f6fafd', '#cfdae8', '#b4c4d8'],
    fl2: ['#dbe5f0', '#eaf1f8', '#bccbde'],
    fl3: ['#cdd9e6', '#dde7f1', '#b2c2d4'],
    top: ['#dfe8f2', '#f2f7fb', '#8a9ab2'],
    face: ['#727e92', '#8e9aae', '#545f72', '#3f4858'],
    accent: '#80d0ff',
    accentDk: '#3a7aa4',
    light: '#ffffff',
  },
  city: {
    bg: '#6a7488',
    fl: ['#d9dfe8', '#eef2f7', '#c2cad6', '#aab4c4'],
    fl2: ['#c8d0dc', '#dce2ea', '#aeb8c8'],
    fl3: ['#e4eaf2', '#f6f9fc', '#ccd4e0'],
    top: ['#eef2f8', '#ffffff', '#c4ccda'],
    face: ['#707a8c', '#8a94a6', '#545d6e', '#40485a'],
    accent: '#ffd060',
    accentDk: '#8a6a20',
    light: '#fff0c0',
    road: ['#8e939e', '#a6abb5', '#6c717c', '#dfe4ec'],
    brick: ['#9a8674', '#b09a86', '#7a6858', '#5e4e42'],
    roof: ['#4e5666', '#606a7c', '#3a4150'],
  },
  under: {
    bg: '#140c08',
    fl: ['#6a5240', '#7e6450', '#523e30', '#3e2e22'],
    fl2: ['#7a5a3c', '#8e6c4a', '#5a4028'],
    fl3: ['#5c4a3c', '#6e5a4a', '#48382c'],
    top: ['#3a2a20', '#4c392c', '#8a6a4e'],
    face: ['#5e4636', '#765a46', '#432f24', '#2e2018'],
    accent: '#ff9a40',
    accentDk: '#8a4a18',
    light: '#ffb060',
    road: ['#8a6844', '#a07c54', '#583e26', '#6a4e30'],
    brick: ['#7e5c3e', '#966f4c', '#5e422a', '#46301e'],
    roof: ['#5a3c28', '#6e4c34', '#40291a'],
  },
  mine: {
    bg: '#0a0808',
    fl: ['#3e393c', '#4e484c', '#2e2a2d', '#5a5458'],
    fl2: ['#352f30', '#443d3e', '#262122'],
    fl3: ['#464043', '#565054', '#353033'],
    top: ['#221e20', '#302b2e', '#5e565a'],
    face: ['#4a4346', '#5e565a', '#343032', '#242022'],
    accent: '#60d8f0',
    accentDk: '#246a7a',
    light: '#a0e8ff',
  },
  rivet: {
    bg: '#50565e',
    fl: ['#8c9096', '#a0a4aa', '#6e7278', '#5c6066'],
    fl2: ['#7e8288', '#92969c', '#62666c'],
    fl3: ['#989ca2', '#acb0b6', '#7a7e84'],
    top: ['#d2d8de', '#e6ebf0', '#7e868e'],
    face: ['#6a6c70', '#828488', '#505256', '#6e4632'],
    accent: '#ff7040',
    accentDk: '#8a3418',
    light: '#ffd0a0',
    brick: ['#7a706a', '#8e847c', '#5e5650', '#4a423e'],
    roof: ['#5a5e64', '#6c7076', '#44484e'],
  },
  ice: {
    bg: '#1a3048',
    fl: ['#7ab4d8', '#a4d4ee', '#5a96be', '#d4f0ff'],
    fl2: ['#6aa4cc', '#90c4e2', '#4c86b0'],
    fl3: ['#8cc2e0', '#b4def2', '#68a2c6'],
    top: ['#a6d0ea', '#c8e6f6', '#e6f6ff'],
    face: ['#4c86b2', '#78b2d8', '#346490', '#264c70'],
    accent: '#8ae8ff',
    accentDk: '#3a8ab0',
    light: '#e0ffff',
  },
  office: {
    bg: '#0c0814',
    fl: ['#4a3c5c', '#5c4c70', '#382c48', '#a8803c'],
    fl2: ['#5c2a52', '#743a68', '#421c3a'],
    fl3: ['#6a4a3a', '#7e5a48', '#4c3228'],
    top: ['#241a32', '#322644', '#8a6ab0'],
    face: ['#7a6490', '#947cac', '#5a4870', '#443456'],
    accent: '#c890ff',
    accentDk: '#6a3a9a',
    light: '#f4dcff',
  },
  sim: {
    bg: '#05030c',
    fl: ['#141a3c', '#2a3670', '#0c1028', '#50e0ff'],
    fl2: ['#3a2a70', '#5a44a0', '#241848'],
    fl3: ['#1c2250', '#323e80', '#12163a'],
    top: ['#1a1238', '#2a1e52', '#7a5ad0'],
    face: ['#3a2c70', '#54429a', '#261a4c', '#1a1036'],
    accent: '#50e0ff',
    accentDk: '#1a6a8a',
    light: '#c8f4ff',
  },
  hill: {
    bg: '#3a4a6a',
    fl: ['#d2ddec', '#e8f0f8', '#b6c6dc', '#9cb0ca'],
    fl2: ['#c6d3e4', '#dae5f1', '#a8bad2'],
    fl3: ['#b8c8dc', '#ccdaea', '#9aaec8'],
    top: ['#cad8e8', '#e4edf6', '#8496b2'],
    face: ['#5e6e8a', '#788aa6', '#45536c', '#323e54'],
    accent: '#a0e0ff',
    accentDk: '#4a84a8',
    light: '#ffffff',
  },
}

/** The colours of a theme; those of the station for one that nobody knows. */
export const themeOf = (key: string): TileTheme => THEMES[key] ?? station
