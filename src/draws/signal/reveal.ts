// How the signal's film shows one result: a hero on the stage and then on a television, a cone on a spinning card.
import { light } from '../../art/colours.ts'
import { coneArt, coneArtStep } from '../../art/cones/picture.ts'
import { FIG_H } from '../../art/people/figure/bodies.ts'
import { between, POSES, type Pose, poseOf } from '../../art/people/figure/pose.ts'
import { posedFigure } from '../../art/people/figure/posed.ts'
import type { Look } from '../../art/people/look.ts'
import * as R3 from '../../art/raster/r3.ts'
import { eOut, LH, lerp, seg, sm } from '../../cine/kit.ts'
import { inLight } from '../../cine/sets/in-light.ts'
import { lookFor } from '../../cine/stage.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { ELEMENTS } from '../../core/elements.ts'
import { inLang } from '../../core/language.ts'
import type { WarpResult } from '../../world/draws/glow.ts'
import type { Game } from '../../world/game.ts'
import * as SignalTV from './channels/engine.ts'
import { faceTex, RANK, RANK_COL, wordTex } from './screens.ts'
import { type Broadcast, closeSet, stageSet, wall } from './stage-set.ts'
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

/** When a hero is seen on a television. */
export const closeAt = ({ kind, rar }: WarpResult): number | undefined => (kind !== 'char' ? undefined : rar === 5 ? 2.4 : 1.6)

export function lengthOf(result: WarpResult): number {
  const close = closeAt(result)
  if (close) return close + 2
  return { 5: 2, 4: 1.4 }[result.rar] ?? 1
}

/** To the television of the result at a place; `t` runs from −HOP to 0. */
export function hop(R: R3.Raster, t: number, T: number, place: number, rars: readonly number[]): void {
  const k = sm(1 + t / HOP)
  const at = screenCenter(slotOf(place))
  R.look([lerp(0.5, at[0], 0.8 * k), lerp(1.2, at[1], 0.8 * k), lerp(7, at[2] + 1.2, k)], at, 52)
  wall(R, T, { rars, on: () => 1 })
  R.glow(at, 0.8, RANK_COL[rars[place]], { a: lerp(0.4, 1, k), depth: false })
}

/** Words that fly in from a side, −1 for the left one, to beside the lamp: no face is there. */
function board(R: R3.Raster, lines: readonly string[], side: number, k: number): void {
  const at = M.of(M.t(side * lerp(4.4, 2.02, k), 2.42, -0.9), M.ry(-0.5 * side), M.s(2, 0.5, 1))
  R.draw(card(wordTex(lines, '#f0f0e8')), at, { lit: false, mode: 'alpha', alpha: k })
}

const SPRING = 0.25
/** With closed legs: a long skirt falls as it should, and no scabbard hangs between them. */
const HIGH = poseOf([6, -6, [-118, -148], [116, 146], [-10, -46], [16, -34]], 'leap high')
const FALLS = /^(sheath|katana)\b/
const STANCES = ['cheer', 'open', 'raise', 'reach'] as const
const LONG = /^(sword|naginata|greatsword|voltblade)\b/
const SPEAR = /^glaive\b/

/** A long blade goes up, past the lamp and the words. */
const SALUTE = poseOf([-3, -4, [-24, 34], [106, 147], [-9, -3], [9, 3]], 'salute')

/** They wait on one knee in the dark, spring up in the light and stand as they like best. */
function stanceAt(id: string, { acc, coat, low }: Look, lit: number): Pose {
  if (lit < 0) return POSES.kneel
  if (lit < SPRING) {
    const falls = /^(long|gown|ballgown|slit)$/.test(low ?? '') || coat === 'robe' || acc?.some((one) => FALLS.test(one))
    return falls ? HIGH : POSES.leap
  }
  const nature = Array.from(id, (letter) => letter.charCodeAt(0)).reduce((sum, code) => sum + code, 0)
  const holds = (weapon: RegExp): boolean => !!acc?.some((one) => weapon.test(one))
  // A lifted arm would hide a spear's shaft.
  if (!holds(SPEAR) && holds(LONG)) return SALUTE
  const stance = holds(SPEAR) ? 'raise' : STANCES[nature % STANCES.length]
  return between('stand', stance, (lit - SPRING) / 0.2)
}

/** Every other television shows the hero, too. */
function broadcast(id: string, t: number, game?: Game): Broadcast {
  const { col } = ELEMENTS[CHARS[id].elem]
  return { face: faceTex(lookFor(id, undefined, game), col), col, t }
}

function onStage(R: R3.Raster, result: WarpResult, t: number, T: number, game?: Game): void {
  const { id, rar } = result
  const on = onAt(result)
  const k = sm(t / closeAt(result)!)
  R.look([lerp(-0.4, 0.2, k), lerp(1.2, 1.1, k), lerp(4.6, 4, k)], [0, 1.15, 0], 50)
  const look = lookFor(id, undefined, game)
  stageSet(R, T, RANK_COL[rar], seg(t, on, on + 0.1), t > on ? broadcast(id, t - on, game) : undefined)
  if (t > on) {
    const fly = eOut((t - on) / 0.6)
    board(R, [`${inLang('АГЕНТ')} ${RANK[rar]}`], -1, fly)
    board(R, ['КОНТРАКТ', 'ЗАКЛЮЧЁН'], 1, fly)
  }
  const { canvas, x, y } = posedFigure(look, 1, stanceAt(id, look, t - on))
  const seen = t < on ? canvas : inLight(canvas, { colour: light(RANK_COL[rar], 0.6), shadow: '#181430', depth: 0.4 }, 0, 1)
  const pixel = 2 / FIG_H
  const [middle, below] = [(canvas.width / 2 - x) * pixel, (canvas.height - y) * pixel]
  const leap = 0.35 * sin(Math.PI * seg(t, on, on + SPRING))
  const at = M.of(M.t(middle, 0.24 - below + leap, 0.1), M.s(canvas.width * pixel, canvas.height * pixel, 1))
  R.draw(card(R3.tex(seen)), at, { lit: false, tint: t < on ? '#0c0c12' : WHITE })
  const flash = t < on ? 0 : 0.6 * (1 - seg(t, on, on + 0.3))
  if (flash) R.shaft(R.cx, 60, WHITE, flash)
}

const CLOSE_FOV = 44
/** From here a pixel of the television is one of the film, and what is written on it can be read. */
const NEAR = (0.72 * CLOSE_TV.w * (LH / 2)) / (SignalTV.TW * Math.tan((CLOSE_FOV * Math.PI) / 360))

/** The hero's own programme, `t` seconds after the television was switched on. It stands beside the hero's portrait. */
function onScreen(R: R3.Raster, id: string, t: number, game?: Game): void {
  const pixel = (0.72 * CLOSE_TV.w) / SignalTV.TW
  const [x, y] = [-46.25 * pixel, CLOSE_TV.y - 7.75 * pixel]
  R.look([x, y, lerp(2.5, NEAR, eOut(t / 0.8))], [x, y, 0], CLOSE_FOV)
  closeSet(R, SignalTV.screen(id, t, game), broadcast(id, t + 9, game), SignalTV.light(id, t))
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
  // It turns past its edges quickly and shows its sides for long.
  const angle = 1.4 * t - 0.6
  const at = M.of(M.t(0, 0.62 + 0.03 * sin(2 * t), 0), M.ry(angle - 0.45 * sin(2 * angle)), M.s(1, 1.39, 1))
  if (coneReady(id)) R.draw(card(R3.tex(coneArt(id, ...CONE_ART))), at, { emit: 0.5 })
  R.glow([0, 1, 0], 1.2, RANK_COL[rar], { a: 0.35 * seg(t, 0, 0.3), depth: false })
  if (rar === 5) R.shaft(R.cx, 26, RANK_COL[5], 0.25 * seg(t, 0.2, 0.6))
}
