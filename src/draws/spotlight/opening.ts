// The film's opening, a bar of the song a shot: the bus arrives, a badge is checked, the stage lights up, and the spotlight chooses.
import type { Context } from '../../art/canvas.ts'
import { Gfx } from '../../art/gfx.ts'
import { MARGIN } from '../../art/numbers.ts'
import type * as R3 from '../../art/raster/r3.ts'
import { lettering } from '../../art/shapes.ts'
import { eIn, ell, eOut, flash, glow, LW, lerp, lighter, line, poly, rect, rgba, seg, vgrad, vignette } from '../../cine/kit.ts'
import { type CineStage, type FigureOptions, stage } from '../../cine/stage.ts'
import type { Game } from '../../world/game.ts'
import { drawCarPark } from './car-park.ts'
import { BAR, BEAT } from './cuts.ts'
import { beam, HER, hand, lookOf, motes, RCOL, RHOT, sparks, stageFloor } from './kit.ts'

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
    fog: { near: 22, far: 60, col: [186, 206, 232], max: 0.5 },
  })
  R.look([5.5, 3.8, z + 8.5], [-0.9, 1.6, z - 8], 52)
  R.clear('#6aa4e4', '#dceaf8')
  drawCarPark(R, z)
  if (t > 0.8 && t < 1.6) {
    const scan = z + lerp(3.4, -3.4, seg(t, 0.8, 1.6))
    const hoop: R3.Vec3[] = [
      [-1.3, 2.56, scan],
      [1.3, 2.56, scan],
      [1.3, 0.3, scan],
    ]
    for (const i of [0, 1]) R.streak(hoop[i], hoop[i + 1], 0.24, '#5a9cff', '#5a9cff', { world: true, a: 0.9 })
    R.glow([1.3, 2.5, scan], 0.9, '#7ac0ff', { a: 0.7 })
  }
  R.glow([0, 3.5, -21.2], 2.2, '#c8e8ff', { a: 0.3, depth: false })
  R.bake()
  vignette(R.g, 0.35)
  flash(R.g, '#000000', 1 - t / 0.25)
}

const RED = '#ff4a4a'
const GREEN = '#5af08a'

const WALL = [
  [0, '#241638'],
  [1, '#3a2456'],
] as const
const STEEL = '#6a6478'

/** Whoever is in the hall already. */
const VISITORS = { quainyk: 130, gabesku: 160, hook: 190 }

function doorway(S: CineStage, open: number): void {
  const { g } = S
  rect(g, '#fff4d8', 108, 60, 104, 152)
  if (open > 0) {
    for (const [id, x] of Object.entries(VISITORS)) S.fig(id, x, 212, { k: 2, s: 0.56, tint: '#e0b478', ta: 0.9 })
    lighter(g, () => glow(g, 160, 120, 60, AMBER, 0.5 * open))
  }
  const slide = Math.round(50 * open)
  for (const [x, edge] of [
    [108 - slide, 158 - slide],
    [160 + slide, 160 + slide],
  ]) {
    rect(g, '#4a4656', x, 60, 52, 152)
    rect(g, '#5c5868', x + 8, 72, 36, 54)
    rect(g, '#2c2838', edge, 60, 2, 152)
  }
  // The leaves slide into the walls.
  for (const x of [-MARGIN, 228]) vgrad(g, 44, 212, WALL, x, 92 + MARGIN)
}

/** The conductor checks badges from behind his desk. */
function checkpoint(S: CineStage, t: number, light: string): void {
  const { g } = S
  S.bust('hidreskan', 284, 190, 64, { s: 1.25 })
  rect(g, '#d03848', 266, 179, 36, 9)
  lettering(g, 'STAFF', 284, 186, 'bold 7px sans-serif', '#ffffff')
  rect(g, '#8a5a3a', 228, 190, LW + MARGIN - 228, 5)
  rect(g, '#5a3626', 232, 195, LW + MARGIN - 232, 45)
  const x = Math.round(240 - 12 * seg(t, 0.4, 0.8))
  poly(g, '#2c2a36', [x + 12, 182, x + 21, 182, x + 25, 200, x + 16, 200])
  rect(g, '#3c3a48', x, 173, 27, 12)
  rect(g, '#565466', x, 173, 27, 3)
  rect(g, light, x - 2, 175, 4, 8)
  ell(g, '#2a1c28', x + 21, 194, 8, 7)
  ell(g, '#f4f0ee', x + 21, 194, 7, 6)
}

function gate(R: R3.Raster, t: number, T: number, { game }: Guests): void {
  const { g } = R
  const S = stage(g, game, T)
  const accepted = t >= 2 * BEAT
  const light = accepted ? GREEN : RED
  doorway(S, eOut(seg(t, 2.4 * BEAT, 3.6 * BEAT)))
  rect(g, '#241638', 0, 0, LW, 44)
  rect(g, '#1c1228', 0, 212, LW, 28)
  rect(g, STEEL, 92, 44, 136, 18)
  rect(g, '#9a94a8', 92, 44, 136, 3)
  for (const x of [92, 212]) rect(g, STEEL, x, 60, 16, 154)
  lettering(g, 'ТРОМИТО', 123, 57, 'bold 9px serif', '#f0e8ff')
  lettering(g, 'ВХОД', 196, 57, 'bold 9px serif', '#f0e8ff')
  ell(g, light, 160, 54, 5, 5)
  lighter(g, () => glow(g, 160, 54, 14, light, 0.8))
  checkpoint(S, t, light)

  // The badge goes down again when the doors open.
  const h = Math.round(lerp(260, 152, eOut(seg(t, 0.1, 0.7))) + 120 * eIn(seg(t, 2.8 * BEAT, 3.7 * BEAT)))
  const sleeves = S.look('grobrax')
  for (const x of [126, 216]) line(g, '#4a80e0', 3, x, h - 4, 171, h + 4)
  Gfx.itemIcon(g, 'badge', 147, h - 6, 48)
  if (t > 0.5 && !accepted) lighter(g, () => poly(g, rgba(RED, 0.6), [228, 179, 190, h + 8, 190, h + 36]))
  hand(g, 122, h + 8, 1.3, 1, false, sleeves)
  hand(g, 220, h + 8, 1.3, 1, true, sleeves)
  if (accepted) lighter(g, () => glow(g, 171, h + 20, 34 * (1 - seg(t, 2 * BEAT, 3 * BEAT)), GREEN, 0.8))
  vignette(g, 0.45)
}

/** From left to right. */
const HEROINES = ['shozhim', 'blipefor', 'klidryfax']

const silhouette = (S: CineStage, id: string, x: number, y: number, o: FigureOptions = {}): void =>
  S.fig(lookOf(id, S.game, false), x, y, { k: 2, s: 0.7, tint: DARK, ta: 1, ...o })

function dark(R: R3.Raster, t: number, T: number, { game }: Guests): void {
  const { g } = R
  const S = stage(g, game, T)
  stageFloor(g, T, 0.4)
  const on = seg(t, 0.05, 0.12)
  beam(g, LW / 2, '#ffffff', on)
  motes(g, LW / 2, T, on)
  const run = seg(t, 2 * BEAT, 3.4 * BEAT)
  if (run > 0 && run < 1) {
    for (const [i, id] of HEROINES.entries()) {
      const leap = 5 * Math.abs(Math.sin(15 * t + i))
      silhouette(S, id, lerp(-40, 440, run) - 48 * i, 200 - leap, { rot: 0.12 })
    }
  }
  vignette(g, 0.5)
}

const SPOTS = [92, 160, 228]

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
  if (f > 0) sparks(g, 160, 60, f, RHOT[5], 40, 97)
}

function pick(R: R3.Raster, t: number, T: number, { game, best, lead }: Guests): void {
  const { g } = R
  const S = stage(g, game, T)
  stageFloor(g, T, 0.6)
  const beat = Math.min(3, Math.floor(t / BEAT))
  const lit = beat < 3 ? HEROINES[beat] : (lead ?? 'blipefor')
  const col = beat < 3 ? HER[lit] : RCOL[best]
  beam(g, SPOTS[HEROINES.indexOf(lit)], col, 1, 34)
  for (const [i, id] of HEROINES.entries()) {
    silhouette(S, id, SPOTS[i], 200, id === lit ? { tint: col, ta: 0.55 } : {})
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
