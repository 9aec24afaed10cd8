// The green land as tile themes: what backdrops, and the surroundings of a map, take from it.
import { THEMES, type TileTheme } from '../themes.ts'
import { LANDS, MEADOW, type TownPalette } from './lands.ts'
import { grass } from './tiles/meadow.ts'
import { beams } from './tiles/rooms.ts'
import { DARK } from './tiles/walls.ts'

const { grass: fl, dirt, path, leaf, stone, lit } = MEADOW

const meadow: TileTheme = {
  bg: leaf[2],
  fl,
  fl2: dirt,
  fl3: path,
  top: [leaf[0], leaf[1], leaf[3]],
  face: stone,
  accent: '#e8c050',
  accentDk: '#8a6a20',
  light: lit,
  tex: (P, e) => grass(P, MEADOW, e),
}

/** What goes on beyond the edge of a small map. */
const around = (Z: TownPalette): string => (Z.dungeon ? DARK : Z.inside ? beams(Z)[0] : Z.town ? Z.stone[0] : Z.leaf[2])

/** The theme of a land, which shows around its maps. */
export const themeId = (land: string): string => `baitre ${land}`

THEMES.meadow = meadow
for (const [land, Z] of Object.entries(LANDS)) THEMES[themeId(land)] = { ...meadow, bg: around(Z) }
