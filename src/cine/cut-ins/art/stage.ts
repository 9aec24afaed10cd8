// The battle on the stage of a cut-in: its backdrop, the foes where they stand, and the heroes.
import { context2d, memoryCanvas } from '../../../art/canvas.ts'
import { dark, light, toHex } from '../../../art/colours.ts'
import { Gfx } from '../../../art/gfx.ts'
import { BAR, cl, LH, LW, sm, WIDE_SHIFT, WIDE_W } from '../../../art/numbers.ts'
import { flash, glow, lighter, placed } from '../../../art/shapes.ts'
import * as Screen from '../../../art/stage.ts'
import { Cache } from '../../../core/cache.ts'
import type { ElementId } from '../../../core/elements.ts'
import { shadow } from '../../kit/people.ts'
import { layer } from '../../kit/pictures.ts'
import type { PlaceLight } from '../../sets/finish.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import type { CutInAlly, CutInCast, CutInFoe } from '../tables.ts'
import { AFTERMATH } from './aftermath.ts'

/** The upper edge of the lower black band: the ground of the films. */
export const FLOOR = LH - BAR

/** Pixels of the screen by which the backdrop goes on at either side, mirrored: a camera on an outer foe looks past its edge. */
const BEYOND = 160

/** The battle's own backdrop, in the memory where the films are painted. */
export function backdropPicture(bg: string, wide: boolean): HTMLCanvasElement {
  const width = wide ? Screen.WIDE_W : Screen.W
  return layer(`cut-in|${bg}|${width}`, width + 2 * BEYOND, Screen.HGT, (g) => {
    g.drawImage(Gfx.bgCanvas(bg, width, Screen.HGT, wide), BEYOND, 0)
    g.scale(-1, 1)
    g.drawImage(g.canvas, BEYOND, 0, BEYOND, Screen.HGT, -BEYOND, 0, BEYOND, Screen.HGT)
    g.drawImage(g.canvas, width, 0, BEYOND, Screen.HGT, -g.canvas.width, 0, BEYOND, Screen.HGT)
  })
}

/** What `backdropPicture` paints, in two pieces. */
export const backdropChores = (bg: string, wide: boolean): (() => unknown)[] => [
  () => Gfx.bgCanvas(bg, wide ? Screen.WIDE_W : Screen.W, Screen.HGT, wide),
  () => backdropPicture(bg, wide),
]

/** The light of a battle's backdrop: it falls from where the picture is brightest, and its darkest parts colour the shadows. */
const lights = new Cache<PlaceLight>(100)

const lightOf = (bg: string, picture: HTMLCanvasElement): PlaceLight =>
  lights.get(bg, () => {
    const [columns, rows] = [16, 8]
    const g = context2d(memoryCanvas(columns, rows))
    g.drawImage(picture, BEYOND, 0, picture.width - 2 * BEYOND, 0.7 * picture.height, 0, 0, columns, rows)
    const { data } = g.getImageData(0, 0, columns, rows)
    const cells = Array.from({ length: columns * rows }, (_, i) => {
      const [red, green, blue] = data.subarray(4 * i, 4 * i + 3)
      return { i, red, green, blue, sum: red + green + blue }
    }).sort((a, b) => b.sum - a.sum)
    const mean = (some: typeof cells, to: number): string => {
      const [red, green, blue] = (['red', 'green', 'blue'] as const).map((of) => some.reduce((sum, cell) => sum + cell[of], 1))
      const k = to / Math.max(red, green, blue)
      return toHex(k * red, k * green, k * blue)
    }
    const lamp = cells[0].i
    return {
      at: [((lamp % columns) + 0.5) * (LW / columns), Math.floor(lamp / columns) * (LH / rows / 1.4)],
      colour: light(mean(cells.slice(0, 10), 255), 0.25),
      reach: 130,
      shadow: mean(cells.slice(-40), 80),
      depth: 0.6,
    }
  })

/** The light of an act that paints a place of its own: an element's colour, from above `x`. */
export function elementLamp(S: CineStage, col: string, x = LW / 2): void {
  S.lamp({ at: [x, 60], colour: light(col, 0.5), reach: 130, shadow: dark(col, 0.8), depth: 0.6 })
}

/** The foes who still lack the light behind them. */
const unlit = new WeakMap<CineStage, CutInCast>()

/** The battle's backdrop under a thin veil of `tint`: `dim` tells how dark the act is, up to 1. */
export function backdrop(S: CineStage, P: CutInCast, dim = 0, tint = '#000000'): void {
  const { g } = S
  const picture = backdropPicture(P.bg, !!g._wide)
  const width = picture.width / 2
  g.drawImage(picture, Math.ceil((LW - width) / 2), 0, width, LH)
  flash(g, tint, VEIL * dim)
  charged(S, P.col)
  S.lamp(lightOf(P.bg, picture))
  unlit.set(S, P)
}

/** The element of whoever acts lights up the floor and the air over it. */
export function charged({ g, t }: CineStage, col: string): void {
  const picture = layer(`charged|${col}`, WIDE_W, LH, (own) => {
    glow(own, WIDE_W / 2, FLOOR - 30, 200, col, 0.18)
    own.translate(WIDE_W / 2, FLOOR - 14)
    own.scale(1, 0.3)
    glow(own, 0, 0, 210, col, 0.48)
  })
  lighter(g, () => {
    g.globalAlpha *= sm(t / 0.35)
    g.drawImage(picture, -WIDE_SHIFT, 0)
  })
}

/** What stands before it has to be told from the place, and the place has to be seen. */
const VEIL = 0.6

/** A light that the foes stand out from. */
function backlight(S: CineStage): void {
  const P = unlit.get(S)
  if (!P) return
  unlit.delete(S)
  const { colour } = lightOf(P.bg, backdropPicture(P.bg, !!S.g._wide))
  for (const { x, y, s } of P.foes) glow(S.g, x, y - 0.5 * s, 1.1 * s, colour, 0.3)
}

export interface FoeOptions {
  readonly flash?: number
  /** Seconds since it was struck: it flashes, jolts back and comes to rest. */
  readonly hit?: number
  /** What a great blow of this element leaves of it, seconds after it. */
  readonly felled?: readonly [elem: ElementId, since: number, form?: number]
  readonly a?: number
  /** Another place for its feet, and a share of its size. */
  readonly x?: number
  readonly y?: number
  readonly scale?: number
  /** In the air: without a shadow. */
  readonly aloft?: boolean
}

/** What a great blow has left of each foe. */
export type Marks = Map<CutInFoe['u'], FoeOptions['felled']>

/** Who asks how an act leaves its foes, which are not painted then. */
const asked = new WeakMap<CineStage, Marks>()
export const askForMarks = (S: CineStage, marks: Marks): unknown => asked.set(S, marks)

/** One foe. It is the picture that the battle has painted already, so move and scale it freely. */
export function foe(S: CineStage, { u, s, painted = s, ...home }: CutInFoe, o: FoeOptions = {}): void {
  const { g, T } = S
  const { x = home.x, y = home.y, scale = 1, a = 1, felled: [elem, after, form = 0] = ['phys', -1] } = o
  const end = after > 0 ? AFTERMATH[elem] : undefined
  const hit = o.hit ?? -1
  awaited.delete(S)
  if (S.deserted) {
    if (end) asked.get(S)?.set(u, o.felled)
    return
  }
  backlight(S)
  const jolt = hit < 0.05 ? cl(hit / 0.05) : 1 - sm((hit - 0.05) / 0.4)
  const back = end ? 0 : jolt && jolt * (0.16 * s + 1.5 * Math.sin(70 * hit))
  // Who lies already is shaken up once more.
  const again = end?.flat && after > hit + 0.1 ? Math.sin(Math.PI * cl(hit / 0.3)) : 0
  const flash = Math.max(o.flash ?? 0, hit < 0 ? 0 : 0.7 * (1 - hit / 0.18))
  placed(g, Math.round(x + back), Math.round(y), 0, (scale * s) / painted, () => {
    g.globalAlpha *= a
    // Whoever lies is thrown a little further back.
    if (!o.aloft) shadow(g, 0, 1 - (end?.flat ? 0.12 * painted * sm(after / 0.46) : 0), 0.6 * painted)
    if (!end) g.rotate(0.2 * jolt)
    g.save()
    g.translate(0, -0.16 * painted * again)
    end?.move?.(g, painted, after, x < LW / 2 ? -1 : 1)
    g.globalAlpha *= end?.seen?.(after) ?? 1
    const lit = (canvas: HTMLCanvasElement): HTMLCanvasElement => S.litHere(canvas, 1, 0, -painted / 2)
    g.scale(0.5, 0.5)
    Gfx.drawEnemy(g, u.data, 0, 0, 2 * painted, { t: end?.still ? T - after : T, flash, lit })
    g.restore()
    end?.over?.(g, painted, after, Math.round(x), form)
  })
}

export function foes(S: CineStage, P: CutInCast, o: Pick<FoeOptions, 'flash' | 'hit' | 'a'> = {}): void {
  for (const one of P.foes) foe(S, one, o)
}

/** Where to aim: the middle of the foes' bodies. */
export function foeCenter({ foes }: CutInCast): { x: number; y: number } {
  if (!foes.length) return { x: 200, y: 110 }
  const mean = (of: (foe: CutInFoe) => number): number => foes.reduce((sum, one) => sum + of(one), 0) / foes.length
  return { x: mean(({ x }) => x), y: mean(({ y, s }) => y - 0.45 * s) }
}

/** What paints the foes of an act in which nobody has seen them yet, beside somebody who stands at `x`. */
const awaited = new WeakMap<CineStage, (x: number) => void>()

/** Unless the act draws the foes before its first person, `paint` does. */
export const awaitFoes = (S: CineStage, paint: (x: number) => void): unknown => awaited.set(S, paint)

/** The large figure of the acting hero (pass `P`), of a combo's member or of an ally, with its feet at the point. */
export function hero(S: CineStage, { look }: Pick<CutInAlly, 'look'>, x: number, y: number, o: FigureOptions = {}): void {
  awaited.get(S)?.(x)
  S.fig(look, x, y, { k: 2, ...o })
}

export { hero as fig }
