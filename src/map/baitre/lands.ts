// The colours of the green land around Baitre: meadows, the walled town, and what is inside its houses.
import type { Tones } from '../../art/tile-pen.ts'
import type { LandRules, Pair } from '../lands/kit.ts'

/** Base, highlight, dark, and the deepest shade. */
export type Four = readonly [...Tones, deep: string]

export interface TownPalette extends LandRules {
  readonly grass: Four
  /** The colours of flowers. */
  readonly bloom: readonly string[]
  readonly dirt: Tones
  readonly field: Tones
  readonly sand: Tones
  readonly path: Tones
  readonly water: Four
  readonly cliff: Four
  readonly turf: Tones
  readonly wood: Tones
  readonly door: Tones
  /** The floors of streets and squares. */
  readonly cobble: Tones
  readonly flag: Tones
  readonly street: Tones
  /** The floors of rooms, and the panels of their walls. */
  readonly plank: Tones
  readonly tile: Tones
  readonly rug: Tones
  readonly straw: Tones
  readonly panel: Tones
  readonly stone: Four
  readonly moss: string
  /** Crowns of trees; the fourth colour is the sun on single leaves. */
  readonly leaf: Four
  readonly bark: Tones
  readonly plaster: Pair
  readonly beam: Tones
  readonly shutter: Tones
  /** A pane, and what it reflects. */
  readonly glass: Pair
  readonly inside?: boolean
  readonly town?: boolean
  readonly dungeon?: boolean
  /** Plain walls are the edge of a forest. */
  readonly wall?: 'forest'
  /** Buildings are timbered and have roofs of clay tiles. */
  readonly house?: 'timber'
}

/** Open country at noon. Every other land begins with it. */
export const MEADOW: TownPalette = {
  grass: ['#72bf42', '#93d657', '#52a035', '#35762c'],
  bloom: ['#ffffff', '#ffe060', '#ff8ab4', '#e8443c', '#8ab8ff'],
  dirt: ['#b58d5a', '#cfab78', '#916d43'],
  field: ['#8f6239', '#ae7f4d', '#6c4628'],
  sand: ['#ecd596', '#fbebbe', '#cfb274'],
  path: ['#dcbd86', '#f0d8a8', '#ba9862'],
  water: ['#4fb0e6', '#b4ecff', '#3690cc', '#2069a2'],
  cliff: ['#b98a5a', '#d8ad7a', '#8a643e', '#583d28'],
  turf: ['#7fc947', '#a2e062', '#589b38'],
  wood: ['#ac733f', '#d6a062', '#714827'],
  door: ['#8f5630', '#ba7d4b', '#5a331d'],
  cobble: ['#c6bcae', '#d5ccbf', '#a99f93'],
  flag: ['#e5d5b5', '#f2e6cc', '#c2ae8b'],
  street: ['#cdb386', '#e0ca9f', '#ad9268'],
  plank: ['#b8834f', '#c48f5a', '#9b6b3f'],
  tile: ['#cbbba0', '#e2d5bc', '#a19075'],
  rug: ['#b03c3a', '#ecc265', '#7c2629'],
  straw: ['#dcb653', '#f5d97d', '#b28c33'],
  panel: ['#8d5b35', '#b17f4e', '#603c22'],
  stone: ['#b5b1b0', '#d9d5d2', '#8d898b', '#5c585d'],
  moss: '#6f9f42',
  leaf: ['#439b43', '#66bd4e', '#2b703b', '#b2e66c'],
  bark: ['#7d5635', '#a57c52', '#523720'],
  plaster: ['#f4e7c9', '#fff9e6'],
  beam: ['#80502d', '#aa7145', '#52301b'],
  shutter: ['#3c82a4', '#66abc8', '#28586f'],
  glass: ['#5f93b4', '#c6ecf8'],
  trim: ['#d9d5d2', '#8d898b'],
  frame: '#80502d',
  lit: '#ffe391',
  night: 0,
  tint: null,
  storeys: 3,
  rockHouse: true,
  noRail: true,
  wall: 'forest',
}

/** Red roofs behind old walls. */
const TOWN: TownPalette = {
  ...MEADOW,
  wall: undefined,
  house: 'timber',
  town: true,
}

const ROOM: TownPalette = { ...MEADOW, storeys: 2, wall: undefined, inside: true }

export const LANDS: Readonly<Record<string, TownPalette>> = {
  meadow: MEADOW,
  /** A lake that is displeased about something. */
  murk: { ...MEADOW, water: ['#7c8a42', '#b4b870', '#5e6c34', '#3e4a26'], sand: ['#b8a878', '#cfc194', '#968a5e'] },
  btrtown: TOWN,
  guild: { ...ROOM, plaster: ['#f0dcb2', '#fbeed0'] },
  /** Plum walls, blue rugs, and bottles in every colour. */
  vroskelshop: {
    ...ROOM,
    plaster: ['#cbb7dd', '#e2d4ee'],
    panel: ['#6b4a76', '#8f6b99', '#46304f'],
    plank: ['#9c6e54', '#a97b60', '#7f5642'],
    rug: ['#39529c', '#ecc265', '#263869'],
    tile: ['#b3aac4', '#d0c8dd', '#8a809d'],
  },
  stable: {
    ...ROOM,
    plaster: ['#cfa672', '#e3c08e'],
    panel: ['#8a6038', '#ad8251', '#5f4024'],
  },
  /** Where the trees stand close, and the grass is a cooler green. */
  forest: {
    ...MEADOW,
    grass: ['#5aa344', '#7cc054', '#418a3b', '#2b622e'],
    turf: ['#66ad48', '#88c75a', '#478a3a'],
    leaf: ['#35853f', '#54a84a', '#225c36', '#96d662'],
    path: ['#c9aa76', '#dfc596', '#a68756'],
  },
  /** A toy dungeon under the forest. */
  lovraim: {
    ...MEADOW,
    cobble: ['#7d7b94', '#9a98b0', '#5d5b73'],
    flag: ['#8f86a4', '#aea6c0', '#6a627d'],
    street: ['#6c6478', '#857d92', '#524b5e'],
    wood: ['#8f6245', '#b38560', '#5f3f2c'],
    stone: ['#86849c', '#a6a4ba', '#636179', '#3f3d52'],
    water: ['#3f8fa6', '#92e2e4', '#2c6d85', '#1c4a60'],
    grass: ['#5d7a68', '#7c9a84', '#445d50', '#2e4238'],
    sand: ['#857c92', '#a097ac', '#685f75'],
    cliff: ['#6f6880', '#8f889f', '#514b61', '#363144'],
    moss: '#6a9a7a',
    storeys: 2,
    wall: undefined,
    town: true,
    dungeon: true,
    tint: 'rgba(40, 24, 84, 0.16)',
  },
}

/** The clay tiles of Baitre: orange, crimson, blue glaze, chestnut. */
export const ROOFS: readonly Tones[] = [
  ['#d9693e', '#f0926a', '#9c4228'],
  ['#c2443c', '#e2706a', '#86292a'],
  ['#4a82b4', '#77acd4', '#2e5880'],
  ['#b25a3a', '#d08460', '#7a3826'],
]
