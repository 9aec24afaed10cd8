// How the signal's film shows one result: a hero on the stage and then on a television, a cone on a spinning card.
import { coneArt, coneArtStep } from '../../art/cones/picture.ts'
import { Gfx } from '../../art/gfx.ts'
import { FOOT } from '../../art/people/figure/bodies.ts'
import * as R3 from '../../art/raster/r3.ts'
import { eOut, lerp, seg, sm } from '../../cine/kit.ts'
import * as Eidolons from '../../cine/pictures/gallery.ts'
import { lookFor } from '../../cine/stage.ts'
import { inLang } from '../../core/language.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Game } from '../../world/game.ts'
import * as SignalTV from './channels/engine.ts'
import { logoTex, RANK, RANK_COL, wordTex } from './screens.ts'
import { closeSet, stageSet, wall } from './stage-set.ts'
import { CLOSE_TV, card, screenCenter, slotOf } from './units.ts'

const { M } = R3
const { sin } = Math
const WHITE = '#ffffff'

export const HOP = 0.5
const CONE_ART = [72, 100] as const

/** Paints a little of a cone's picture; true when it is there. */
export const coneReady = (id: string): boolean => coneArtStep(id, ...CONE_ART)

/** When the light falls on a hero. */
export const onAt = ({ rar }: WarpResult): number => (rar === 5 ? 0.55 : 0.35)

/** When a hero is seen on a television; never for some. */
export function closeAt({ kind, id, rar }: WarpResult): number | undefined {
  if (kind !== 'char') return undefined
  return rar === 5 ? 2.4 : SignalTV.has(id) ? 1.6 : undefined
}

export function lengthOf(result: WarpResult): number {
  const close = closeAt(result)
  if (close) return close + 2
  return result.kind === 'char' ? 2.2 : ({ 5: 2, 4: 1.4 }[result.rar] ?? 1)
}

/** To the television of the result at a place; `t` runs from −HOP to 0. */
export function hop(R: R3.Raster, t: number, T: number, place: number, rars: readonly number[]): void {
  const k = sm(1 + t / HOP)
  const at = screenCenter(slotOf(place))
  R.look([lerp(0.5, at[0], 0.8 * k), lerp(1.2, at[1], 0.8 * k), lerp(7, at[2] + 1.2, k)], at, 52)
  wall(R, T, { rars, on: () => 1 })
  R.glow(at, 0.8, RANK_COL[rars[place]], { a: lerp(0.4, 1, k), depth: false })
}

/** Words that fly in from a side, −1 for the left one. */
function board(R: R3.Raster, lines: readonly string[], side: number, k: number): void {
  const at = M.of(M.t(side * lerp(4.4, 1.7, k), 1.55, -0.9), M.ry(-0.5 * side), M.s(2.4, 0.6, 1))
  R.draw(card(wordTex(lines, '#f0f0e8')), at, { lit: false, mode: 'alpha', alpha: k })
}

function onStage(R: R3.Raster, result: WarpResult, t: number, T: number, game?: Game): void {
  const { id, rar } = result
  const on = onAt(result)
  const k = sm(t / (closeAt(result) ?? 2.4))
  R.look([lerp(-0.4, 0.2, k), lerp(1.2, 1, k), lerp(4.6, 4, k)], [0, 1.15, 0], 50)
  stageSet(R, T, RANK_COL[rar], seg(t, on, on + 0.1))
  if (t > on) {
    const fly = eOut((t - on) / 0.6)
    board(R, [`${inLang('АГЕНТ')} ${RANK[rar]}`], -1, fly)
    board(R, ['КОНТРАКТ', 'ЗАКЛЮЧЁН'], 1, fly)
  }
  const figure = Gfx.figureCanvas(lookFor(id, undefined, game), 2)
  const h = 2
  // The feet stand a little above the picture's lower edge.
  const below = h * (1 - (2 * FOOT) / figure.height)
  const at = M.of(M.t(0, 0.24 - below, 0.1), M.s((h * figure.width) / figure.height, h, 1))
  R.draw(card(R3.tex(figure)), at, { lit: false, tint: t < on ? '#0c0c12' : WHITE })
  const flash = t < on ? 0 : 0.6 * (1 - seg(t, on, on + 0.3))
  if (flash) R.shaft(R.cx, 60, WHITE, flash)
}

export function screenOf(id: string, t: number, game?: Game): R3.Texture {
  if (SignalTV.has(id)) return SignalTV.screen(id, t, game)
  const key = Eidolons.keyOf(id, game)
  return Eidolons.has(id) ? R3.tex(Eidolons.pic(key).colorD) : logoTex()
}

/** The hero's own programme, `t` seconds after the television was switched on. */
function onScreen(R: R3.Raster, id: string, t: number, game?: Game): void {
  R.look([lerp(0.15, 0.05, sm(t / 2)), 1.2, 2.2], [0.4, 1.2, 0], 44)
  closeSet(R, screenOf(id, t, game))
  const { col, a } = SignalTV.has(id) ? SignalTV.light(id, t) : { col: '#a0c8ff', a: 0.2 }
  R.glow(screenCenter(CLOSE_TV), 0.9, col, { a, depth: false })
}

export function heroScene(R: R3.Raster, result: WarpResult, t: number, T: number, game?: Game): void {
  const close = closeAt(result) ?? Infinity
  if (t < close) onStage(R, result, t, T, game)
  else onScreen(R, result.id, t - close, game)
}

export function coneScene(R: R3.Raster, result: WarpResult, t: number, T: number): void {
  const { id, rar } = result
  const k = sm(t / lengthOf(result))
  R.look([lerp(0.6, 0, k), 1.2, lerp(3.8, 3.2, k)], [0, 1, 0], 50)
  stageSet(R, T, RANK_COL[rar], 1)
  const at = M.of(M.t(0, 0.62 + 0.03 * sin(2 * t), 0), M.ry(1.4 * t - 0.6), M.s(1, 1.39, 1))
  if (coneReady(id)) R.draw(card(R3.tex(coneArt(id, ...CONE_ART))), at, { emit: 0.5 })
  R.glow([0, 1, 0], 1.2, RANK_COL[rar], { a: 0.35 * seg(t, 0, 0.3), depth: false })
  if (rar === 5) R.shaft(R.cx, 26, RANK_COL[5], 0.25 * seg(t, 0.2, 0.6))
}
