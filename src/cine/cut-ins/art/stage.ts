// The battle on the stage of a cut-in: its backdrop, the foes where they stand, and the heroes.
import type { Context } from '../../../art/canvas.ts'
import { Gfx } from '../../../art/gfx.ts'
import type { Look } from '../../../art/people/look.ts'
import * as Screen from '../../../art/stage.ts'
import { BAR, LH, LW } from '../../kit/numbers.ts'
import { layer } from '../../kit/pictures.ts'
import { ell, flash } from '../../kit/shapes.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import type { CutInAlly, CutInCast, CutInFoe } from '../tables.ts'
import { placed } from './props.ts'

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

/** The battle's backdrop under a veil of `tint`, `dim` strong. */
export function backdrop({ g }: CineStage, P: CutInCast, dim = 0, tint = '#000000'): void {
  const picture = backdropPicture(P.bg, !!g._wide)
  const width = picture.width / 2
  g.drawImage(picture, Math.ceil((LW - width) / 2), 0, width, LH)
  flash(g, tint, dim)
}

/** The shadow of somebody `w` wide whose feet are at the point. */
export function shadow(g: Context, x: number, y: number, w: number): void {
  ell(g, 'rgba(0, 0, 0, 0.35)', x, y, w / 2, 2 + w / 16)
}

export interface FoeOptions {
  readonly flash?: number
  readonly a?: number
  /** Another place for its feet, and a share of its size. */
  readonly x?: number
  readonly y?: number
  readonly scale?: number
}

/** One foe. It is the picture that the battle has painted already, so move and scale it freely. */
export function foe({ g, T }: CineStage, { u, s, ...home }: CutInFoe, o: FoeOptions = {}): void {
  const { x = home.x, y = home.y, scale = 1, a = 1 } = o
  placed(g, Math.round(x), Math.round(y), 0, scale, () => {
    g.globalAlpha *= a
    shadow(g, 0, 1, 0.6 * s)
    g.scale(0.5, 0.5)
    Gfx.drawEnemy(g, u.data, 0, 0, 2 * s, { t: T, flash: o.flash })
  })
}

export function foes(S: CineStage, P: CutInCast, o: Pick<FoeOptions, 'flash' | 'a'> = {}): void {
  for (const one of P.foes) foe(S, one, o)
}

/** Where to aim: the middle of the foes' bodies. */
export function foeCenter({ foes }: CutInCast): { x: number; y: number } {
  if (!foes.length) return { x: 200, y: 110 }
  const mean = (of: (foe: CutInFoe) => number): number => foes.reduce((sum, one) => sum + of(one), 0) / foes.length
  return { x: mean(({ x }) => x), y: mean(({ y, s }) => y - 0.45 * s) }
}

/** The large figure of the acting hero (pass `P`), of a combo's member or of an ally, with its feet at the point. */
export function hero(S: CineStage, { look }: Pick<CutInAlly, 'look'>, x: number, y: number, o: FigureOptions = {}): void {
  S.fig(look, x, y, { k: 2, ...o })
}

export { hero as fig }

const WEAPON = /^(sword|naginata|cane|greatsword)\b/

/** The `v` of a hero whose weapon the film paints by itself. */
export const unarmed = ({ look }: Pick<CutInAlly, 'look'>): Look => ({ acc: look.acc?.filter((one) => !WEAPON.test(one)) })
