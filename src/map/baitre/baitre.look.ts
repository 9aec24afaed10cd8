import type { Looks, Painting } from '../../look.ts'
import type { Variant } from '../decor.ts'
import { drawDecor, drawMap } from '../draw.ts'
import '../index.ts'
import { spr } from '../lands/layer.ts'
import type { TileMap } from '../layer.ts'
import { drawFx } from '../lights.ts'
import { mapLayer } from '../painted-maps.ts'
import { DECOR, KIT } from './kit.ts'
import { LANDS } from './lands.ts'

/** Those that have looks of their own. */
const VARIANTS: Readonly<Record<string, readonly Variant[] | undefined>> = {
  stall: ['fruit:red', 'cabbage:green', 'pots:blue', 'fish:yellow'],
  noticeboard: [null, 'guild'],
  counter: [null, 6],
  tavtable: [null, 'feast'],
  tub: [null, 'tadpole'],
  reeds: [null, 'big'],
  bush: [null, 'berry'],
  cage: [null, 'zibek'],
  proto: [null, 'sleep', 'ruin'],
  sign: ['guild', 'wiz', 'axis', 'bath', 'stable', 'cafe'],
  banner: ['guild', 'wiz', 'axis'],
  emblem: [null, 'wiz'],
  crater: [null, '2x1', '4x2'],
  flowers: [5, 8],
}

function alone(key: string, v: Variant, land: string): Painting & { label: string } {
  const flat = KIT.LAYER[key]
  const def = DECOR[key]
  const [w, h] = def?.size?.(v) ?? [(def ?? flat!).w, (def ?? flat!).h]
  const { up = 0, side = 0 } = def ?? { up: flat!.up }
  return {
    label: v === null ? key : `${key} ${v}`,
    size: [32 * w + 4 * side + 24, 32 * h + 2 * up + 32],
    back: flat && !'crater rocks flowers'.includes(key) ? LANDS[land].plaster[0] : LANDS[land].grass[0],
    paint(g) {
      const cv = spr(16 * w + 2 * side + 8, 16 * h + 8, up, (P) => {
        P.at(side + 4, flat ? up : 0)
        if (flat) flat.draw(P, v, LANDS[land])
        else def!.draw(P, v)
      })
      drawDecor(g, { up, cv }, 4, 8 + 2 * up)
    },
  }
}

/** Every kind of ground and wall, side by side. */
const COUNTRY = [
  '############################',
  '############################',
  '###......################..#',
  '##..T........########......#',
  '#..,,....T.....__...RRRRRR.#',
  '#..,,.....___..__..RRRRRRRR#',
  '#....."""_____.__..RRR^^RRR#',
  '#.~~~.""""...___L..RRR^^RRR#',
  '#~~~~~~|____________..__...#',
  '#~~~~~~|____________..__...#',
  '#~~~~~~~..FFFFFFF.HHHHHHHHH.',
  '#.~~~~;;..F:::::F.HHHHHHHHH.',
  '#...;;;;..F::::BF.HHWHQHWHH.',
  '#..B..T...FFF.FFF.HHHHHHHHH.',
  '#..............,........Y..#',
]
const STREETS = [
  '############################',
  '############################',
  '#..HHHHHHHHHH.......HHHHHHH#',
  '#..HHHHHHHHHH..T....HHHHHHH#',
  '#..HHHHHHHHHH.......HHHHHHH#',
  '#..HHHHHHHHHH..L..L.HHHHHHH#',
  '#..HHHHHHHHHH.......HHHHHHH#',
  '#..HWHGGHHWHH.;;;;;.HHHHHHH#',
  '#..HWHGGHHWHHB;;;;;.HWHQHWH#',
  '#B....__......;;;;;........#',
  '#.____________;;;;;_______.#',
  '#.____________;;;;;_______.#',
  '#,,,,,..T...::::::.....,,,,#',
  '#,,,,,......::::::..C..,,,,#',
]
const ROOM = [
  '##################',
  '#HHHHHHHHHHHHHHHH#',
  '#HHWHHHHQHHHHWHHH#',
  '#KKK..........BCB#',
  '#................#',
  '#...""""""..::::.#',
  '#...""""""..::::.#',
  '#...""""""..,,,,.#',
  '#...........,,,,.#',
  '#..;;;;..........#',
  '#######..#########',
]

function scene(land: string): Painting {
  const { inside, town } = LANDS[land]
  const rows = inside ? ROOM : town ? STREETS : COUNTRY
  const map: TileMap = { id: `look ${land}`, def: { name: land, land, rows }, w: rows[0].length, h: rows.length, tiles: rows }
  const size = [32 * map.w, 32 * map.h] as const
  return {
    size,
    paint(g, t) {
      const layer = mapLayer(map)
      drawMap(g, map, 0, 0, t, ...size)
      for (const sprite of layer.sprites.toSorted((a, b) => a.sort - b.sort)) drawDecor(g, sprite, 32 * sprite.x, 32 * sprite.y)
      drawFx(g, layer, 0, 0, t, ...size)
    },
  }
}

export default {
  'town-lands': () => Object.keys(LANDS).map((land) => ({ label: land, ...scene(land) })),
  'town-decor': () =>
    [...Object.keys(DECOR), ...Object.keys(KIT.LAYER)].flatMap((key) =>
      (VARIANTS[key] ?? [null]).map((v) => alone(key, v, 'meadow')),
    ),
} satisfies Looks
