// What stands on single tiles around Baitre: trees, barrels, haystacks, fences, signposts, lamps, shelves.
import type { TilePen } from '../../../art/tile-pen.ts'
import { canvasCache } from '../../../core/cache.ts'
import { hash } from '../../../core/math.ts'
import type { LightSpec, Prop } from '../../decor.ts'
import { spr } from '../../lands/layer.ts'
import type { TownPalette } from '../lands.ts'

const { floor, max } = Math

const IRON = '#4a4a52'

function tree(P: TilePen, { leaf, bark }: TownPalette, isBig: boolean, look: number): void {
  const r = (n: number): number => hash(look, n, 231)
  const [base, lit, dark, sun] = leaf
  const [wood, woodLit, woodDark] = bark
  const h = isBig ? 46 : 34
  const [c, R] = isBig ? [17, 10] : [12, 7]
  P.shadow(8, h - 3, R, 3)
  P(6, h - 14, 4, 12, wood)
  P(6, h - 14, 1, 12, woodLit)
  P(9, h - 14, 1, 12, woodDark)
  P(5, h - 3, 6, 1, woodDark)
  P.line(9, h - 12, 12, h - 16, wood)
  const crowns = [
    [8 - R + 4, c + 1, R - 4],
    [8 + R - 4, c + 2, R - 4],
    [8, c - (isBig ? 6 : 3), R - 3],
    [8, c + 3, R - 3],
  ]
  for (const [x, y, size] of crowns) P.oval(x, y + 2, size + 1, size, dark)
  for (const [x, y, size] of crowns) P.oval(x, y, size, size - 1, base)
  for (const [x, y, size] of crowns) {
    P.oval(x - 1, y - 2, max(1, size - 3), max(1, size - 4), lit)
    P(x - 3, y - size + 2, 3, 1, sun)
  }
  for (let i = 0; i < 2 * R; i++) {
    const [x, y] = [8 - R + 2 + floor(2 * (R - 2) * r(i + 4)), c - R + 4 + floor(1.5 * R * r(i + 30))]
    P(x, y, 2, 1, i % 3 ? dark : sun)
  }
  if (r(3) <= 0.6) return
  for (const [x, y] of [
    [11, c - 1],
    [4, c + 4],
    [1, c],
    [9, c - 6],
  ]) {
    P(x, y, 2, 2, '#d83a3a')
    P(x, y, 1, 1, '#ff9a8a')
  }
}

/** Seen from a little above: lid, staves, hoops. `y` is the top of the lid. */
function barrel(P: TilePen, { wood: [wood, lit, dark] }: TownPalette, y: number): void {
  P.shadow(8, y + 17, 7, 2)
  P(2, y + 2, 12, 15, wood)
  P(1, y + 5, 14, 9, wood)
  P(2, y + 3, 3, 13, lit)
  P(11, y + 3, 3, 13, dark)
  for (const x of [6, 9]) P(x, y + 4, 1, 13, dark)
  for (const row of [5, 12]) {
    P(1, y + row, 14, 2, IRON)
    P(2, y + row, 4, 1, '#8a8a96')
  }
  P.oval(8, y + 2, 6, 2, dark)
  P.oval(8, y + 1, 6, 2, lit)
  P.oval(8, y + 1, 4, 1, wood)
}

function crate(P: TilePen, { wood: [wood, lit, dark] }: TownPalette): void {
  P.shadow(8, 20, 7, 2)
  P(1, 3, 14, 5, lit)
  P(1, 8, 14, 13, wood)
  P(1, 7, 14, 1, dark)
  P.line(3, 18, 12, 9, dark, 2)
  P(1, 13, 14, 2, lit)
  P(1, 15, 14, 1, dark)
  for (const x of [1, 13]) P(x, 8, 2, 13, lit)
  for (const x of [3, 12]) P(x, 8, 1, 13, dark)
  P(1, 20, 14, 1, dark)
}

function haystack(P: TilePen): void {
  P.shadow(8, 23, 9, 2)
  P.oval(8, 18, 8, 6, '#a8822a')
  P.oval(8, 17, 8, 6, '#c8a03a')
  P.oval(8, 12, 6, 6, '#e0bc54')
  P.oval(7, 7, 4, 4, '#f4d878')
  for (let i = 0; i < 6; i++) P.line(2 + 2 * i, 20 - (i % 3), 3 + 2 * i, 14 - 2 * (i % 2), i % 2 ? '#a8822a' : '#f4d878')
  P(3, 14, 11, 1, '#8a6a1e')
  P(7, 2, 1, 3, '#a8822a')
}

type KindAt = (x: number, y: number) => string

function fence(P: TilePen, { wood: [wood, lit, dark] }: TownPalette, near: number): void {
  const [left, right, above, below] = [near & 1, near & 2, near & 4, near & 8]
  const post = (x: number, y: number, h: number): void => {
    P(x, y, 3, h, dark)
    P(x, y, 1, h, wood)
    P(x, y, 3, 1, lit)
  }
  if (left || right || !(above || below)) {
    const [from, to] = [left ? 0 : 3, right ? 16 : 13]
    for (const y of [9, 15]) {
      P(from, y, to - from, 3, wood)
      P(from, y, to - from, 1, lit)
      P(from, y + 2, to - from, 1, dark)
    }
    // Corners go on with the run that comes from the side.
    if (above) P(7, 0, 2, 9, wood)
    if (below) P(7, 18, 2, 4, wood)
    post(2, 5, 16)
    post(11, 5, 16)
    return
  }
  const [from, to] = [above ? 0 : 8, below ? 22 : 18]
  P(6, from, 2, to - from, dark)
  P(9, from, 2, to - from, wood)
  P(9, from, 1, to - from, lit)
  post(7, 5, 15)
}

function signpost(P: TilePen, { wood: [wood, lit, dark] }: TownPalette): void {
  P.shadow(8, 33, 4, 2)
  P(7, 4, 3, 29, dark)
  P(7, 4, 1, 29, wood)
  P.tri([0, 8, 13, 8, 17, 12.5, 13, 17, 0, 17], dark)
  P.tri([0, 7, 13, 7, 17, 11.5, 13, 16, 0, 16], wood)
  P(0, 7, 13, 1, lit)
  P(3, 10, 8, 1, '#3a2614')
  P(3, 13, 6, 1, '#3a2614')
  P(6, 3, 5, 1, lit)
}

function lamp(P: TilePen): void {
  const [iron, lit] = ['#2a2420', '#5e564e']
  P.shadow(8, 41, 4, 2)
  P(7, 13, 2, 28, iron)
  P(7, 13, 1, 28, lit)
  P(5, 38, 6, 3, iron)
  P(5, 38, 6, 1, lit)
  P(4, 20, 8, 1, iron)
  P(4, 4, 8, 9, iron)
  P(5, 5, 6, 7, '#ffd890')
  P(6, 6, 2, 5, '#fffbe0')
  P(8, 5, 1, 7, iron)
  P(3, 3, 10, 2, iron)
  P(3, 3, 10, 1, lit)
  P(5, 1, 6, 2, iron)
  P(7, 0, 2, 1, lit)
}

function statue(P: TilePen, { stone: [stone, lit, dark, deep], moss }: TownPalette): void {
  P.shadow(8, 20, 7, 2)
  P.oval(8, 6, 5, 5, stone)
  P.oval(6, 5, 2, 3, lit)
  P(3, 6, 10, 11, stone)
  P(3, 6, 2, 11, lit)
  P(11, 6, 2, 11, dark)
  for (const y of [10, 13]) P(6, y, 5, 1, deep)
  P(1, 17, 14, 4, stone)
  P(1, 17, 14, 1, lit)
  P(1, 20, 14, 1, deep)
  P(2, 16, 4, 2, moss)
  P(10, 18, 4, 1, moss)
}

function table(P: TilePen, { wood: [wood, lit, dark] }: TownPalette): void {
  P.shadow(8, 18, 7, 2)
  for (const x of [2, 12]) P(x, 11, 2, 8, dark)
  P(0, 4, 16, 7, wood)
  P(0, 4, 16, 1, lit)
  P(0, 7, 16, 1, dark)
  P(0, 11, 16, 2, dark)
}

const BOTTLES = ['#d83a6a', '#3a8ad8', '#5ac84a', '#e8c040', '#a85ad8', '#e87a3a']
const BOOKS = ['#8a3a3a', '#3a5a8a', '#6a8a3a', '#a08a4a']

function shelf(P: TilePen, { panel: [panel, lit, dark] }: TownPalette, first: number): void {
  P(0, 0, 16, 29, dark)
  P(0, 0, 16, 2, lit)
  P(0, 0, 2, 29, panel)
  P(14, 0, 2, 29, panel)
  P(2, 3, 12, 23, '#2a1a16')
  for (const row of [9, 16, 23]) {
    for (const column of [3, 6, 9, 12]) {
      if (first < 0) {
        const h = 5 - ((column + row) % 3 === 0 ? 1 : 0)
        P(column - 1, row - h, 2, h, BOOKS[(column + row) % 4])
        P(column - 1, row - h, 1, h, 'rgba(255, 255, 255, 0.22)')
        continue
      }
      P(column - 1, row - 3, 3, 3, BOTTLES[(column + row + first) % 6])
      P(column, row - 5, 1, 2, BOTTLES[(column + row + first) % 6])
      P(column, row - 6, 1, 1, '#e8e0d0')
      P(column - 1, row - 3, 1, 2, 'rgba(255, 255, 255, 0.6)')
    }
    P(2, row, 12, 2, panel)
    P(2, row, 12, 1, lit)
  }
  P(0, 28, 16, 2, dark)
}

interface PropDef {
  readonly up: number
  readonly side?: number
  readonly light?: LightSpec
  /** Tells the looks apart that it has. */
  readonly look?: number
  draw(P: TilePen): void
}

/** Which neighbours are fences: left 1, right 2, above 4, below 8. */
function fencesNear(x: number, y: number, kindAt: KindAt | undefined): number {
  const is = (dx: number, dy: number): number => (kindAt?.(x + dx, y + dy) === 'fence' ? 1 : 0)
  return is(-1, 0) + 2 * is(1, 0) + 4 * is(0, -1) + 8 * is(0, 1)
}

function propOf(kind: string, Z: TownPalette, land: string, x: number, y: number, kindAt?: KindAt): PropDef | undefined {
  const isCountry = ['meadow', 'murk', 'forest'].includes(land)
  switch (kind) {
    case 'tree': {
      const isBig = hash(7 * x + 1, 13 * y + 1, 231) > 0.35
      const look = floor(6 * hash(7 * x + 2, 13 * y + 2, 231))
      return { up: isBig ? 30 : 18, side: 4, look: look + (isBig ? 10 : 0), draw: (P) => tree(P, Z, isBig, look) }
    }
    case 'crate':
      if (isCountry) return { up: 10, side: 2, draw: haystack }
      if ((x + y) % 2) return { up: 6, look: 1, draw: (P) => barrel(P, Z, 3) }
      return { up: 6, draw: (P) => crate(P, Z) }
    case 'fence': {
      const near = fencesNear(x, y, kindAt)
      return { up: 6, look: near, draw: (P) => fence(P, Z, near) }
    }
    case 'lamp':
      if (isCountry) return { up: 18, side: 2, draw: (P) => signpost(P, Z) }
      return { up: 26, light: [8, -20, 30, '#ffc870', 0.16], draw: lamp }
    case 'statue':
      return { up: 6, draw: (P) => statue(P, Z) }
    case 'table':
      return { up: 4, draw: (P) => table(P, Z) }
    case 'shelf': {
      if (!Z.inside && !Z.dungeon) return { up: 8, draw: (P) => barrel(P, Z, 5) }
      const first = land === 'vroskelshop' ? (3 * x) % 6 : -1
      return { up: 14, look: first, draw: (P) => shelf(P, Z, first) }
    }
    default:
      return undefined
  }
}

const pictures = canvasCache(1)

export function propSprite(kind: string, Z: TownPalette, land: string, x: number, y: number, kindAt?: KindAt): Prop | undefined {
  const def = propOf(kind, Z, land, x, y, kindAt)
  if (!def) return undefined
  const { up, side = 0, light, look = 0, draw } = def
  const cv = pictures.get(`${land}|${kind}|${look}`, () =>
    spr(16 + 2 * side, 16, up, (P) => {
      P.at(side, 0)
      draw(P)
    }),
  )
  return { up, side, cv, light }
}
