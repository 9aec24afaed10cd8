// The film's opening, a bar of the song a shot: the bus arrives, a badge is checked, the stage lights up, and the spotlight chooses.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import type * as R3 from '../../art/raster/r3.ts'
import { lettering } from '../../art/shapes.ts'
import { ell, eOut, flash, glow, LH, LW, lerp, lighter, line, poly, rect, rgba, seg, vgrad, vignette } from '../../cine/kit.ts'
import { type CineStage, type FigureOptions, stage } from '../../cine/stage.ts'
import type { Game } from '../../world/game.ts'
import { drawCarPark } from './car-park.ts'
import { BAR, BEAT } from './cuts.ts'
import { beam, diamondBurst, HER, hand, lookOf, motes, RCOL, RHOT, stageFloor } from './kit.ts'

/** For whom the film plays. */
export interface Guests {
  readonly game: Game | undefined
  /** The highest rarity, and the heroine who has it. */
  readonly best: number
  readonly lead: string | undefined
}

type Shot = (R: R3.Raster, t: number, T: number, guests: Guests) => void

const DARK = '#07050e'
const AMBER = '#ffd9a0'

function lot(R: R3.Raster, t: number): void {
  const z = lerp(14, 2, t / BAR)
  R.light({
    amb: [0.6, 0.6, 0.66],
    dir: [0.4, 1, 0.3],
    sun: [0.75, 0.72, 0.62],
    fog: { near: 18, far: 46, col: [186, 206, 232], max: 0.7 },
  })
  R.look([5.5, 3.6, z + 8.5], [0, 1.6, z - 8], 52)
  R.clear('#6aa4e4', '#dceaf8')
  drawCarPark(R, z)
  if (t > 0.8 && t < 1.6) {
    const scan = z + lerp(3.4, -3.4, seg(t, 0.8, 1.6))
    R.streak([-1.3, 2.56, scan], [1.3, 2.56, scan], 0.18, '#5a9cff', '#5a9cff', { world: true, a: 0.9 })
  }
  R.glow([0, 3.5, -21.2], 2.2, '#c8e8ff', { a: 0.3, depth: false })
  R.bake()
  vignette(R.g, 0.35)
  flash(R.g, '#000000', 1 - t / 0.25)
}

const RED = '#ff4a4a'
const GREEN = '#5af08a'
const STEEL = '#6a6478'

/** The hall's entrance, its leaves drawn apart by `open`. */
export function gateway(g: Context, open: number, lamp: string): void {
  vgrad(g, 0, LH, [
    [0, '#241638'],
    [1, '#120a1e'],
  ])
  rect(g, '#fff4d8', 108, 60, 104, 150)
  lighter(g, () => glow(g, 160, 120, 60, AMBER, 0.5 * open))
  const slide = Math.round(50 * open)
  for (const [x, edge] of [
    [108 - slide, 158 - slide],
    [160 + slide, 160 + slide],
  ]) {
    rect(g, '#4a4656', x, 60, 52, 150)
    rect(g, '#2c2838', edge, 60, 2, 150)
  }
  rect(g, STEEL, 92, 44, 136, 18)
  rect(g, '#9a94a8', 92, 44, 136, 3)
  for (const x of [92, 212]) rect(g, STEEL, x, 60, 16, 180)
  ell(g, lamp, 160, 53, 5, 5)
  lighter(g, () => glow(g, 160, 53, 14, lamp, 0.8))
  lettering(g, 'ТРОМИТО', 132, 56, 'bold 9px serif', '#f0e8ff')
  lettering(g, 'ВХОД', 190, 56, 'bold 9px serif', '#f0e8ff')
}

function gate(R: R3.Raster, t: number, T: number, { game }: Guests): void {
  const { g } = R
  const accepted = t >= 2 * BEAT
  const light = accepted ? GREEN : RED
  gateway(g, eOut(seg(t, 2.4 * BEAT, 3.6 * BEAT)), light)

  stage(g, game, T).bust('hidreskan', 276, 192, 80)
  rect(g, '#d03848', 258, 184, 36, 8)
  lettering(g, 'STAFF', 276, 191, 'bold 6px sans-serif', '#ffffff')
  const x = Math.round(242 - 12 * seg(t, 0.4, 0.8))
  rect(g, '#3c3a48', x, 158, 22, 10)
  rect(g, light, x, 161, 6, 4)
  if (t > 0.5 && !accepted) lighter(g, () => line(g, rgba(RED, 0.8), 2, x, 163, 200, 150))

  const h = Math.round(lerp(260, 168, eOut(seg(t, 0.1, 0.7))))
  for (const from of [128, 212]) line(g, '#4a80e0', 2, from, h - 24, 170, h + 30)
  hand(g, 132, h + 16, 0.9)
  hand(g, 210, h + 16, 0.9, 1, true)
  Gfx.itemIcon(g, 'badge', 150, h - 30, 40)
  if (accepted) lighter(g, () => glow(g, 170, h - 10, 28 * (1 - seg(t, 2 * BEAT, 3 * BEAT)), GREEN, 0.6))
  vignette(g, 0.45)
}

/** From left to right. */
const HEROINES = ['shozhim', 'blipefor', 'klidryfax']

const silhouette = (S: CineStage, id: string, x: number, s: number, o: FigureOptions = {}): void =>
  S.fig(lookOf(id, S.game, false), x, 200, { k: 2, s, tint: DARK, ta: 1, ...o })

function dark(R: R3.Raster, t: number, T: number, { game }: Guests): void {
  const { g } = R
  const S = stage(g, game, T)
  stageFloor(g, 0.4)
  const on = seg(t, 0.05, 0.12)
  beam(g, LW / 2, '#ffffff', on)
  motes(g, LW / 2, T, on)
  const run = seg(t, 2 * BEAT, 3.4 * BEAT)
  if (run > 0 && run < 1) for (const [i, id] of HEROINES.entries()) silhouette(S, id, lerp(-40, 380, run) - 34 * i, 0.42)
  vignette(g, 0.5)
}

const SPOTS = [96, 160, 224]

/** Rays from all three heroines meet above the stage, and burst. */
function fiveStars(g: Context, t: number): void {
  const k = seg(t, 3 * BEAT, 3.6 * BEAT)
  const f = seg(t, 3.5 * BEAT, BAR)
  if (k <= 0) return
  lighter(g, () => {
    if (k < 1) {
      for (const [i, id] of HEROINES.entries()) {
        const [x, y] = [lerp(SPOTS[i], 160, k), lerp(196, 60, k)]
        poly(g, rgba(HER[id], 0.5 * (1 - f)), [SPOTS[i] - 3, 196, SPOTS[i] + 3, 196, x + 2, y, x - 2, y])
      }
    }
    glow(g, 160, 60, 30 * k, RCOL[5], 0.7 * k * (1 - f))
  })
  if (f > 0) diamondBurst(g, 160, 60, f, RHOT[5], 40, 97)
}

function pick(R: R3.Raster, t: number, T: number, { game, best, lead }: Guests): void {
  const { g } = R
  const S = stage(g, game, T)
  stageFloor(g, 0.6)
  const beat = Math.min(3, Math.floor(t / BEAT))
  const lit = beat < 3 ? HEROINES[beat] : (lead ?? 'blipefor')
  const col = beat < 3 ? HER[lit] : RCOL[best]
  beam(g, SPOTS[HEROINES.indexOf(lit)], col, 1, 34)
  for (const [i, id] of HEROINES.entries()) {
    silhouette(S, id, SPOTS[i], 0.5, id === lit ? { tint: col, ta: 0.55 } : {})
  }
  if (best === 5) fiveStars(g, t)
  vignette(g, 0.4)
  flash(g, '#ffffff', seg(t, BAR - 0.12, BAR))
}

export const SHOTS: readonly Shot[] = [lot, gate, dark, pick]

export function opening(R: R3.Raster, time: number, T: number, guests: Guests): void {
  const i = Math.min(Math.floor(time / BAR), SHOTS.length - 1)
  SHOTS[i](R, Math.min(time - i * BAR, BAR), T, guests)
}
