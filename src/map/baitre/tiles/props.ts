// What stands on single tiles around Baitre: trees, barrels, haystacks, fences, signposts, lamps, shelves.
import type { TilePen } from '../../../art/tile-pen.ts'
import { canvasCache } from '../../../core/cache.ts'
import { hash } from '../../../core/math.ts'
import type { LightSpec, Prop } from '../../decor.ts'
import { spr } from '../../lands/layer.ts'
import type { TownPalette } from '../lands.ts'

const IRON = '#4a4a52'

function tree(P: TilePen, { leaf, bark }: TownPalette, isBig: boolean, hasFruit: boolean): void {
  const [base, lit, dark, sun] = leaf
  const [wood, woodLit, woodDark] = bark
  const h = isBig ? 46 : 34
  const [c, R] = isBig ? [17, 10] : [12, 7]
  P.shadow(8, h - 3, 8, 3)
  // The trunk of a tall tree goes on up to its crown.
  const trunk = isBig ? 17 : 12
  P(6, h - 2 - trunk, 4, trunk, wood)
  P(6, h - 2 - trunk, 1, trunk, woodLit)
  P(9, h - 2 - trunk, 1, trunk, woodDark)
  P(5, h - 3, 6, 1, woodDark)
  P.line(9, h - 12, 12, h - 16, wood)
  P.oval(8, c + 2, R, R - 2, dark)
  P.oval(4, c, R - 4, R - 4, base)
  P.oval(12, c + 1, R - 4, R - 4, base)
  P.oval(8, c - (isBig ? 5 : 3), R - 3, R - 4, base)
  P.oval(8, c + 2, R - 3, R - 5, base)
  P.oval(6, c - (isBig ? 6 : 4), 3, 2, lit)
  P.oval(3, c - 1, 2, 1, lit)
  P.oval(11, c - 2, 2, 1, lit)
  P.dot(5, c - (isBig ? 8 : 5), sun)
  P(0, c + R - 3, 16, 1, dark)
  if (!hasFruit) return
  P(10, c - 1, 2, 2, '#d83a3a')
  P(4, c + 3, 2, 2, '#d83a3a')
}

/** Seen from a little above: lid, staves, hoops. `y` is the top of the lid. */
function barrel(P: TilePen, { wood: [wood, lit, dark] }: TownPalette, y: number): void {
  P.shadow(8, y + 18, 7, 2)
  P(2, y + 2, 12, 15, wood)
  P(1, y + 5, 14, 9, wood)
  P(2, y + 3, 3, 13, lit)
  P(11, y + 3, 3, 13, dark)
  for (const x of [6, 9]) P(x, y + 4, 1, 13, dark)
  for (const row of [5, 12]) P(1, y + row, 14, 2, IRON)
  P.oval(8, y + 2, 6, 2, dark)
  P.oval(8, y + 1, 6, 2, lit)
}

function crate(P: TilePen, { wood: [wood, lit, dark] }: TownPalette): void {
  P.shadow(8, 21, 7, 2)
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
  P.shadow(8, 23, 8, 2)
  P.oval(8, 18, 7, 6, '#c8a03a')
  P.oval(8, 12, 6, 6, '#e0bc54')
  P.oval(7, 7, 4, 4, '#f4d878')
  for (let i = 0; i < 6; i++) P.line(3 + 2 * i, 20 - (i % 3), 4 + 2 * i, 14 - 2 * (i % 2), '#a8822a')
  P(2, 15, 12, 1, '#8a6a1e')
}

type KindAt = (x: number, y: number) => string

function fence(P: TilePen, { wood: [wood, lit, dark] }: TownPalette, near: number): void {
  const [left, right, above, below] = [near & 1, near & 2, near & 4, near & 8]
  const post = (x: number): void => {
    P(x, 5, 3, 16, dark)
    P(x, 5, 3, 1, lit)
  }
  if (left || right || !(above || below)) {
    const [from, to] = [left ? 0 : 3, right ? 16 : 13]
    for (const y of [9, 15]) {
      P(from, y, to - from, 3, wood)
      P(from, y, to - from, 1, lit)
    }
    post(2)
    post(11)
    return
  }
  const [from, to] = [above ? 0 : 8, below ? 22 : 18]
  P(5, from, 2, to - from, dark)
  P(9, from, 2, to - from, wood)
  P(9, from, 1, to - from, lit)
  post(6)
}

function signpost(P: TilePen, { wood: [wood, lit, dark] }: TownPalette): void {
  P.shadow(8, 33, 4, 2)
  P(7, 4, 3, 29, dark)
  P(7, 4, 1, 29, wood)
  P.tri([0, 8, 12, 8, 16, 12.5, 12, 17, 0, 17], dark)
  P.tri([0, 7, 12, 7, 16, 11.5, 12, 16, 0, 16], wood)
  P(0, 7, 12, 1, lit)
  P(2, 10, 8, 1, '#3a2614')
  P(2, 13, 6, 1, '#3a2614')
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
  P.shadow(8, 21, 6, 2)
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
        P(column, row - h, 2, h, BOOKS[(column + row) % 4])
        continue
      }
      const brew = BOTTLES[(column + row + first) % 6]
      P(column, row - 3, 2, 3, brew)
      P(column, row - 5, 1, 2, brew)
      P.dot(column, row - 6, '#e8e0d0')
    }
    P(2, row, 12, 2, panel)
    P(2, row, 12, 1, lit)
  }
  P(0, 28, 16, 2, dark)
}

interface PropDef {
  readonly up: number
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
  const isMeadow = land === 'meadow' || land === 'murk'
  switch (kind) {
    case 'tree': {
      const r = (n: number): number => hash(7 * x + n, 13 * y + n, 231)
      const [isBig, hasFruit] = [r(1) > 0.35, r(3) > 0.7]
      return { up: isBig ? 30 : 18, look: 2 * +isBig + +hasFruit, draw: (P) => tree(P, Z, isBig, hasFruit) }
    }
    case 'crate':
      if (isMeadow) return { up: 10, draw: haystack }
      if ((x + y) % 2) return { up: 6, look: 1, draw: (P) => barrel(P, Z, 3) }
      return { up: 6, draw: (P) => crate(P, Z) }
    case 'fence': {
      const near = fencesNear(x, y, kindAt)
      return { up: 6, look: near, draw: (P) => fence(P, Z, near) }
    }
    case 'lamp':
      if (isMeadow) return { up: 18, draw: (P) => signpost(P, Z) }
      return { up: 26, light: [8, -20, 30, '#ffc870', 0.16], draw: lamp }
    case 'statue':
      return { up: 6, draw: (P) => statue(P, Z) }
    case 'table':
      return { up: 4, draw: (P) => table(P, Z) }
    case 'shelf': {
      if (!Z.inside) return { up: 8, draw: (P) => barrel(P, Z, 5) }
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
  const { up, light, look = 0, draw } = def
  return { up, cv: pictures.get(`${land}|${kind}|${look}`, () => spr(16, 16, up, draw)), light }
}
