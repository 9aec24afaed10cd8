// The one map of the arena: the Express at its platform, the yard before it, and three halls with a rift in each.
import type { HdMap, HdPoint, HdRift } from '../types.ts'

/**
 * 32 pixels a character. Beside the tiles that every map knows: `r` a rift, `t` a turret, `v` where the heroes appear, `p` the
 * shop's counter, `x` a solid cell, `B` a crate, `S` a console, `L` a lamp.
 */
export const ROWS: readonly string[] = [
  '##########################################################',
  '##########################################################',
  '########################WWWW###WWWW#######################',
  '########################WWWW###WWWW#######################',
  '######################...............#####################',
  '######################.......r.......#####################',
  '#####WWWWW############....L.....L....############WWWWW####',
  '#####WWWWW############......:::......############WWWWW####',
  '###.........##########......:::......##########.........##',
  '###....r....~~~~~~~~~~......:::......~~~~~~~~~~....r....##',
  '###.........~~~~~~~~~~......:::......~~~~~~~~~~.........##',
  '###...:::...~~~~~~~~~~.BB...:::...BB.~~~~~~~~~~...:::...##',
  '###...:::.S.~~~~~~~~~~.B....:::....B.~~~~~~~~~~.S.:::...##',
  '###..L:::...~~~~~~~~~~......:::......~~~~~~~~~~...:::L..##',
  '###...:::...~~~~~~~~~~......:::......~~~~~~~~~~...:::...##',
  '###...:::...~~~~~~~~~~......:::......~~~~~~~~~~...:::...##',
  '###...:::...~~~~~~~~~~......:::......~~~~~~~~~~...:::...##',
  '###B..:::...~~~~~~~~~~......:::......~~~~~~~~~~...:::..B##',
  '###BB.::::::::::.........L.......L.........::::::::::.BB##',
  '###...::::::::::...........................::::::::::...##',
  '###...::::::::::.....BB......t......BB.....::::::::::...##',
  '###.....................................................##',
  '###...........L.............................L...........##',
  '###......................S.......S......................##',
  '###BB...............t.................t...............BB##',
  '#############B...........,,,,,,,,,...........B############',
  '#############............,,,,,,,,,............############',
  '#############............,,,,v,,,,.p..........############',
  '#############............,,,,,,,,,............############',
  '#############...L.........................L...############',
  '#############.."""""""""""""""""""""""""""""..############',
  '###############.......xxxxxxxxxxxxxx........##############',
  '###############.B.....xxxxxxxxxxxxxx......B.##############',
  '######################xxxxxxxxxxxxxx######################',
  '##########################################################',
  '##########################################################',
  '##########################################################',
]

export const RIFT_NAME: Readonly<Record<HdRift, string>> = { n: 'Северный', w: 'Западный', e: 'Восточный' }

/** The tile under each letter of its own; other characters are tiles already. */
const SWAP: Readonly<Record<string, string>> = { r: '.', t: 'X', x: 'X', p: 'C', v: ':' }
const DECOR_OF: Readonly<Record<string, string>> = { B: 'crate', S: 'terminal', L: 'lamp' }

const BASE = { x0: 22, y0: 31, x1: 36, y1: 34 }
const PLAZA = { x0: 18, y0: 20, x1: 42, y1: 33 }
/** One turret stands on the first row, the other two on the second, left and right of the column. */
const TURRETS = { row: 20, pair: 24, column: 29 }

function build(): HdMap {
  const marks: Record<string, HdPoint[]> = {}
  const decor: [kind: string, x: number, y: number][] = []
  const tiles = ROWS.map((row, y) =>
    [...row]
      .map((letter, x) => {
        if (SWAP[letter]) marks[letter] = [...(marks[letter] ?? []), { x, y }]
        if (DECOR_OF[letter]) decor.push([DECOR_OF[letter], x, y])
        return SWAP[letter] ?? letter
      })
      .join(''),
  )
  const { r, t, v, p } = marks as Record<'r' | 't' | 'v' | 'p', HdPoint[]>
  const [west, north, east] = r.toSorted((a, b) => a.x - b.x) as [HdPoint, HdPoint, HdPoint]
  const counter = p[0]!
  const turret = (at: (site: HdPoint) => boolean): HdPoint => t.find(at)!
  const { row, pair, column } = TURRETS
  decor.push(['express', BASE.x0, BASE.y0], ['table', counter.x, counter.y])
  return {
    id: 'hd_perron',
    def: { name: 'Перрон', rows: ROWS, theme: 'station', zone: 'supply', floor: '.', decor },
    w: ROWS[0]!.length,
    h: ROWS.length,
    tiles,
    rifts: { w: west, n: north, e: east },
    turrets: [
      turret(({ y }) => y === row),
      turret(({ x, y }) => y === pair && x < column),
      turret(({ x, y }) => y === pair && x > column),
    ],
    base: BASE,
    spawn: v[0]!,
    shop: { x: counter.x + 1, y: counter.y },
    plaza: PLAZA,
  }
}

let map: HdMap | undefined

/** The map; every call returns the same one. */
export const perron = (): HdMap => (map ??= build())
