// The ship-city's lands as tile themes: what backdrops, and the surroundings of a map, take from them.
import type { Tones } from '../../art/tile-pen.ts'
import { THEMES, type TileTheme } from '../themes.ts'
import { DEPTHS } from './lands/depths.ts'
import type { ShipPalette } from './lands/palette.ts'
import { TOWN } from './lands/town.ts'
import { slabs } from './tiles/floors.ts'

const { grx_haven, grx_night, grx_port, grx_dusk, grx_alch, grx_mist } = TOWN
const { grx_astrum, grx_ship, grx_seat, grx_div, grx_art, grx_sea, grx_roots } = DEPTHS

/** `colours`: behind the map, the darkest tone of its floor, accents light and dark, and its light. */
function theme(Z: ShipPalette, colours: string, third: Tones = Z.ground3): TileTheme {
  const [bg, joint, accent, accentDk, light] = colours.split(' ')
  return {
    bg,
    accent,
    accentDk,
    light,
    fl: [...Z.ground, joint],
    fl2: Z.ground2,
    fl3: third,
    top: Z.roof,
    face: [...Z.face, Z.base],
    tex: (P, e) => slabs(P, Z, e),
  }
}

Object.assign(THEMES, {
  grx_haven: theme(grx_haven, '#3c84c6 #565a62 #58d8c0 #2a7a70 #ffffff'),
  grx_port: theme(grx_port, '#3c84c6 #505a66 #46a8a0 #2a7a70 #ffffff'),
  grx_astrum: theme(grx_astrum, '#0c1e24 #0c1e24 #7ae8ff #2a7a70 #7ae8ff', grx_astrum.lacquer),
  grx_ship: theme(grx_ship, '#0a1c34 #1a2e42 #58f0d8 #2a7a70 #7affe0', grx_ship.wood),
  grx_art: theme(grx_art, '#2a3a78 #14283e #58f0e0 #1a7a8a #b8f0ff', grx_art.wood),
  grx_div: theme(grx_div, '#241a60 #141c50 #58f0e0 #127a80 #b8f0ff', grx_div.lacquer),
  grx_seat: theme(grx_seat, '#140e30 #1c1834 #e0b458 #8a6a24 #ffd890', grx_seat.lacquer),
  grx_alch: theme(grx_alch, '#2a8a88 #6a7478 #c8642e #7c3a1c #ffffff'),
  grx_mist: theme(grx_mist, '#0c2a24 #1a2622 #7affa0 #2e8a58 #ffb860'),
  grx_dusk: theme(grx_dusk, '#141848 #2a2e40 #e0a040 #8a5a20 #ffd080'),
  grx_roots: {
    ...theme(grx_roots, '#040806 #141608 #d8f080 #6a7a30 #d8f080'),
    fl: ['#2e3020', '#42462c', '#1c1e12', '#141608'],
    fl2: grx_roots.lacquer,
  },
  grx_sea: {
    ...theme(grx_sea, '#1e5a8a #303c48 #4ac0f0 #1e6a90 #c8f0ff'),
    top: grx_sea.rockCap,
    face: [...grx_sea.rock, grx_sea.base],
  },
  grx_night: theme(grx_night, '#0e1234 #1a1e34 #60f0d8 #2a7a70 #ffc878'),
} satisfies Record<string, TileTheme>)
