// The paper chart of a map, painted from its tiles: light rims for walls, dark ground, grey buildings, a symbol for each prop.
import { type Context, context2d, memoryCanvas } from '../../../art/canvas.ts'
import { keptPicture } from '../../../art/pixel-art.ts'
import { ell, poly, rect } from '../../../art/shapes.ts'
import { canvasCache } from '../../../core/cache.ts'
import { hash } from '../../../core/math.ts'
import { mapLayout } from '../../../world/field/layout.ts'
import type { MapLayout } from '../../../world/field.ts'
import { DIRS, type Dir } from '../../../world/map-def.ts'
import { TILES } from '../../../world/tables.ts'

export const CHART = {
  paper: '#b8bcc5',
  speck: '#c5c9d1',
  speck2: '#aaaeb8',
  grid: '#aeb2bb',
  rim: '#d8dbe1',
  rimHi: '#f2f4f7',
  rimLine: '#8a8f9a',
  floor: '#2b2f38',
  floor2: '#323743',
  floor3: '#393f4b',
  road: '#444a57',
  ink: '#2c3039',
  prop: '#5b616e',
  propHi: '#7a8190',
  block: '#9ba0ab',
  blockHi: '#b6bac3',
  blockLine: '#6a6f7b',
  chasm: '#a3a8b2',
  hatch: '#80858f',
  rail: '#98a0ae',
  tie: '#565d6b',
  accent: '#5cc6ea',
}

/**
 * The three sets decide how a tile is treated: ground, ground with a prop on it, or building. A
 * kind in none of them, apart from the chasm, counts as closed and becomes rim or wall.
 */
const WALK = new Set(['floor', 'floor2', 'floor3', 'floor4', 'floor5', 'road', 'rail', 'bridge', 'door', 'stairs'])
const PROPS = new Set(['tree', 'crate', 'pipe', 'console', 'lamp', 'fence', 'statue', 'table', 'crystal', 'shelf', 'block'])
const BLOCKS = new Set(['house', 'window', 'housedoor', 'gate'])
/**
 * Only grounds that differ from plain floor; anything else, props included, falls back to
 * CHART.floor.
 */
const GROUNDS: Record<string, string> = { floor2: CHART.floor2, floor3: CHART.floor3, road: CHART.road, bridge: CHART.road }
const SIDES = Object.keys(DIRS) as Dir[]
const AROUND = [-1, 0, 1]

/**
 * A chasm cannot be walked on but is open space, so the rock around it gets a rim like that of a
 * room.
 */
const isOpen = (kind: string): boolean => WALK.has(kind) || PROPS.has(kind) || kind === 'chasm'
const isCharted = (kind: string): boolean => isOpen(kind) || BLOCKS.has(kind)

/**
 * Beyond the map's edge, or past the end of a short row, everything is wall. A character that
 * TILES does not know is taken for floor.
 */
function tileKind({ tiles }: MapLayout, x: number, y: number): string {
  const ch = tiles[y]?.[x]
  return ch === undefined ? 'wall' : (TILES[ch]?.kind ?? 'floor')
}

/** The kind of every tile. What is closed is a "rim" where it touches anything charted, else a "wall". */
function chartKinds(layout: MapLayout): string[][] {
  return layout.tiles.map((_, y) =>
    Array.from({ length: layout.w }, (_, x) => {
      const kind = tileKind(layout, x, y)
      if (isCharted(kind)) return kind
      // Diagonal neighbours count as well, so corners are closed: a room of 3 by 3 floor tiles in
      // solid rock gets a ring of 16 rims.
      return AROUND.some((dy) => AROUND.some((dx) => isCharted(tileKind(layout, x + dx, y + dy)))) ? 'rim' : 'wall'
    }),
  )
}

/** Paints one tile after the other, in pixels from the tile's corner. */
class Cell {
  readonly g: Context
  /** The side of a tile, and the thickness of a line. */
  readonly c: number
  readonly t: number
  /**
   * The tile being painted. chartCanvas moves these two, and all the drawing methods take their
   * position from them.
   */
  col = 0
  row = 0
  private readonly kinds: string[][]

  constructor(g: Context, kinds: string[][], c: number) {
    this.g = g
    this.kinds = kinds
    this.c = c
    // An eighth of the tile, but at least one pixel: 1 for the minimap's tiles of 4, 3 for tiles
    // of 24.
    this.t = Math.max(1, Math.round(c / 8))
  }

  /**
   * A share of the tile in whole pixels, which keeps edges sharp.
   */
  ins(share: number): number {
    return Math.round(this.c * share)
  }

  /**
   * Reads the kinds already sorted by chartKinds, so closed neighbours come back as 'rim' or
   * 'wall'. Outside the map it is 'wall'.
   */
  beside(side: Dir): string {
    const [dx, dy] = DIRS[side]
    return this.kinds[this.row + dy]?.[this.col + dx] ?? 'wall'
  }

  besideRow(kind: string): boolean {
    return this.beside('left') === kind || this.beside('right') === kind
  }

  besideColumn(kind: string): boolean {
    return this.beside('up') === kind || this.beside('down') === kind
  }

  /**
   * Position and size are in pixels within the tile. A size that has rounded down to 0 is raised
   * to 1, so small details survive at small scales.
   */
  box(colour: string | CanvasPattern, x = 0, y = 0, w = this.c, h = this.c): void {
    this.g.fillStyle = colour
    this.g.fillRect(this.col * this.c + x, this.row * this.c + y, Math.max(1, w), Math.max(1, h))
  }

  /**
   * At 4 pixels a tile, a share of 0.35 rounds to an inset of 1 and leaves a square of 2.
   */
  square(colour: string, share: number): void {
    const inset = this.ins(share)
    this.box(colour, inset, inset, this.c - 2 * inset, this.c - 2 * inset)
  }

  /** A line across the tile, `at` pixels from its left or its top and `inset` short at both ends. */
  bar(colour: string, upright: boolean, at: number, thick: number, inset = 0): void {
    const long = this.c - 2 * inset
    if (upright) this.box(colour, at, inset, thick, long)
    else this.box(colour, inset, at, long, thick)
  }

  strip(colour: string, side: Dir): void {
    // Right and lower strips are moved in by their own thickness, so they stay inside the tile.
    this.bar(colour, side === 'left' || side === 'right', side === 'up' || side === 'left' ? 0 : this.c - this.t, this.t)
  }

  gem(dark: string, light: string): void {
    const { g, c } = this
    const [x, y] = [this.col * c, this.row * c]
    // Bottom, left and top corner. With the right corner added they make the whole diamond in the
    // dark colour; alone they light its left half.
    const leftHalf = [x + c / 2, y + c - this.ins(0.1), x + this.ins(0.15), y + c / 2, x + c / 2, y + this.ins(0.1)]
    poly(g, dark, [...leftHalf, x + c - this.ins(0.15), y + c / 2])
    poly(g, light, leftHalf)
  }
}

/**
 * A bright edge faces open ground and a dark one solid rock. Toward another rim or a building
 * nothing is drawn, so a wall reads as one continuous band.
 */
function rim(p: Cell): void {
  p.box(CHART.rim)
  for (const side of SIDES) {
    const kind = p.beside(side)
    if (isOpen(kind)) p.strip(CHART.rimHi, side)
    else if (kind === 'wall') p.strip(CHART.rimLine, side)
  }
}

function building(p: Cell, kind: string): void {
  const { c, t } = p
  p.box(kind === 'gate' ? '#7a808b' : CHART.block)
  // Only sides that do not touch another building tile get an outline, which joins neighbouring
  // tiles into one house.
  for (const side of SIDES) if (!BLOCKS.has(p.beside(side))) p.strip(CHART.blockLine, side)
  // The highlight lies one thickness down, just under the outline of the top edge.
  if (!BLOCKS.has(p.beside('up'))) p.bar(CHART.blockHi, false, t, t)
  // Below 6 pixels a tile there is no room for a pane, so a window looks like plain wall.
  if (kind === 'window' && c >= 6) p.box(CHART.blockLine, p.ins(0.25), p.ins(0.3), p.ins(0.5), p.ins(0.35))
  if (kind === 'housedoor') p.box('#3c414c', p.ins(0.3), p.ins(0.45), p.ins(0.4), c - p.ins(0.45))
  // Upright bars a quarter of a tile apart, at least 2 pixels: at 16 pixels they stand at 1, 5, 9
  // and 13.
  if (kind === 'gate') for (let x = 1; x < c; x += Math.max(2, p.ins(0.25))) p.bar('#565c67', true, x, 1, t)
}

/**
 * Painted over the ground by kind. A kind without an entry, such as plain floor, shows its ground
 * alone.
 */
const SYMBOLS: Record<string, (p: Cell) => void> = {
  tree({ g, c, col, row }) {
    const [x, y] = [(col + 0.5) * c, (row + 0.5) * c]
    ell(g, CHART.prop, x, y, 0.42 * c, 0.42 * c)
    ell(g, CHART.propHi, x - 0.12 * c, y - 0.12 * c, 0.16 * c, 0.16 * c)
  },
  crate(p) {
    p.square('#5d6370', 0.15)
    p.bar(CHART.propHi, false, p.ins(0.15), p.t, p.ins(0.15))
  },
  pipe(p) {
    p.bar('#4c525e', false, p.ins(0.2), p.c - p.ins(0.4))
    p.bar('#6a7180', false, p.ins(0.2), p.t)
  },
  console(p) {
    p.bar('#474e5c', false, p.ins(0.15), p.c - p.ins(0.3), p.ins(0.1))
    p.bar(CHART.accent, false, p.ins(0.15) + p.t, p.t, p.ins(0.1))
  },
  lamp: (p) => p.square('#a2a9b6', 0.35),
  // Runs across if there is fence to the left or right; otherwise, even when it stands alone, it
  // is upright.
  fence: (p) => p.bar('#8d94a2', !p.besideRow('fence'), p.ins(0.45), p.t),
  table: (p) => p.square('#555b68', 0.18),
  shelf(p) {
    p.bar('#6a5a50', false, 0, p.c, p.ins(0.08))
    p.bar('#9a8a7a', false, p.ins(0.45), p.t, p.ins(0.08))
  },
  statue: (p) => p.gem('#a9afba', '#cfd3da'),
  crystal: (p) => p.gem('#7a9cc2', '#c0d8ee'),
  rail(p) {
    // Ties and two rails would merge at this size, so a single square stands for them.
    if (p.c < 6) return p.square(CHART.tie, 0.3)
    // Upright only when rails continue up or down and not sideways; bends and crossings are drawn
    // as running across.
    const upright = p.besideColumn('rail') && !p.besideRow('rail')
    // The last tie is trimmed so that it does not reach into the next tile.
    for (let at = 1; at < p.c; at += 4) p.bar(CHART.tie, !upright, at, Math.min(2, p.c - at), p.ins(0.15))
    for (const at of [p.ins(0.3), p.c - p.ins(0.3) - 1]) p.bar(CHART.rail, upright, at, 1)
  },
  bridge(p) {
    // A chasm above or below means that the bridge is crossed from left to right. Its planks then
    // stand upright and its edges lie at the top and bottom; otherwise both are turned.
    const across = p.besideColumn('chasm')
    const step = Math.max(2, p.ins(0.25))
    // At 16 pixels the step is 4 and the gaps between planks fall at 3, 7, 11 and 15.
    for (let at = step - 1; at < p.c; at += step) p.bar(CHART.tie, across, at, 1)
    const edges: Dir[] = across ? ['up', 'down'] : ['left', 'right']
    // No edge between two bridge tiles, so a wide bridge looks like one deck.
    for (const side of edges) if (p.beside(side) !== 'bridge') p.strip(CHART.ink, side)
  },
  stairs(p) {
    for (let at = 1; at < p.c; at += 3) p.bar('#565c6a', false, at, 1, 1)
  },
}

/** Diagonal lines that run on from tile to tile. */
function hatching(g: Context): CanvasPattern | string {
  const tile = memoryCanvas(4, 4)
  const pen = context2d(tile)
  rect(pen, CHART.chasm, 0, 0, 4, 4)
  // One dark pixel in each column, at heights 0, 3, 2 and 1, which joins into a slanting line when
  // the square repeats. The pattern is anchored to the canvas and not to a tile, so the lines do
  // not break at tile borders.
  for (let x = 0; x < 4; x++) rect(pen, CHART.hatch, x, (4 - x) % 4, 1, 1)
  // createPattern may return null; the chasm is then filled with its plain colour.
  return g.createPattern(tile, 'repeat') ?? CHART.chasm
}

const charts = canvasCache(8)

/** The chart at `cell` pixels a tile. Solid rock is left out, so that the paper shows through. */
export function chartCanvas(map: string, cell: number): HTMLCanvasElement {
  // The scale is part of the key because lines and details are worked out anew for each tile size,
  // not stretched.
  return charts.get(`${map}|${cell}`, () => {
    const layout = mapLayout(map)
    // An unknown map still yields a canvas, blank and one pixel large, so callers can draw it
    // without a check.
    if (!layout) return memoryCanvas(1, 1)
    const canvas = memoryCanvas(layout.w * cell, layout.h * cell)
    const g = context2d(canvas)
    const kinds = chartKinds(layout)
    const chasm = hatching(g)
    const p = new Cell(g, kinds, cell)
    // The loops count in the painter's own fields, so each method called below already knows its
    // tile.
    for (p.row = 0; p.row < layout.h; p.row++) {
      for (p.col = 0; p.col < layout.w; p.col++) {
        const row = kinds[p.row]
        const kind = row[p.col]
        if (kind === 'rim') rim(p)
        else if (BLOCKS.has(kind)) building(p, kind)
        else if (kind !== 'wall' && kind !== row[p.col - 1]) {
          // Like tiles in a row get their ground at once.
          let run = 1
          while (row[p.col + run] === kind) run++
          // Filled only at the first tile of a run: three floor tiles of 4 pixels make one box of
          // 12. The later tiles skip the fill, and their symbols come after it, so no prop is
          // painted over.
          p.box(kind === 'chasm' ? chasm : (GROUNDS[kind] ?? CHART.floor), 0, 0, run * cell)
        }
        // Comes last, so that the symbol lies on its ground. Rims and walls have no entry.
        SYMBOLS[kind]?.(p)
      }
    }
    return canvas
  })
}

/**
 * The side of the square paper texture; paperRect steps by the same number, so copies meet without
 * gaps.
 */
export const PAPER_TILE = 64

export const paperTexture = (): HTMLCanvasElement =>
  keptPicture('nav|paper', () => {
    const canvas = memoryCanvas(PAPER_TILE, PAPER_TILE)
    const g = context2d(canvas)
    rect(g, CHART.paper, 0, 0, PAPER_TILE, PAPER_TILE)
    for (let y = 0; y < PAPER_TILE; y++) {
      for (let x = 0; x < PAPER_TILE; x++) {
        const h = hash(x, y, 91)
        // Low values give light specks and high ones dark specks; the wide range between leaves
        // the plain paper colour.
        if (h < 0.06 || h > 0.955) rect(g, h < 0.06 ? CHART.speck : CHART.speck2, x, y, 1, 1)
      }
    }
    return canvas
  })
