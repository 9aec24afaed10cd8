// Shots of the snow planet: the wall, the city and its alleys, the town underneath and the robots' factory.
import { t } from '../../core/language.ts'
import {
  BG,
  eOut,
  expressSide,
  flash,
  glow,
  hexShield,
  hx,
  LH,
  lerp,
  lighter,
  line,
  poly,
  rect,
  seg,
  shards,
  sm,
  smoke,
  sparks,
  speedLines,
  vgrad,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'
import { alive } from './direction.ts'
import { butterflies, M2 } from './pieces.ts'

/** The snow planet fills the sky ahead of the train. */
export const approach: ShotPainter = (S) => {
  const { g, t, d, T } = S
  const k = t / d
  S.bg('space', T, { tint: 'queklim', drift: 14, planet: { x: 236, y: 140, r: lerp(52, 74, k) } })
  expressSide(g, lerp(20, 150, k), lerp(84, 112, k), 0.4, T, { cars: 3 })
}

/** Where the rail ends, with the train `k` of its way to the sign, in `a` of its steam. */
export function railsEnd({ g, T }: CineStage, k: number, a = 0): void {
  const left = g._wide ? -60 : 0
  BG.snow(g, T, { ruins: true })
  rect(g, '#7a8498', left, 184, 262 - left, 2)
  for (let x = left + 4; x < 262; x += 12) rect(g, '#5a4a40', x, 186, 7, 3)
  rect(g, '#5a4a40', 276, 108, 4, 80)
  rect(g, '#22345c', 238, 92, 78, 24)
  rect(g, '#2f4a80', 240, 94, 74, 20)
  rect(g, '#ffffff', 237, 89, 80, 4)
  g.fillStyle = '#f4f0e4'
  g.font = 'bold 13px sans-serif'
  g.textAlign = 'center'
  g.textBaseline = 'middle'
  g.fillText(t('ЗАВТРА', 'TOMORROW'), 277, 105, 70)
  rect(g, '#a83a32', 256, 160, 10, 26)
  rect(g, '#f4f8fc', 256, 168, 10, 6)
  rect(g, '#2a2e3a', 248, 164, 8, 6)
  expressSide(g, lerp(-90, 190, k), 172, 0.95, T, { cars: 3 })
  if (a <= 0) return
  smoke(g, T, 200, 184, 8, 40, '#ffffff', 0.7 * a)
  smoke(g, T + 2, 130, 184, 8, 34, '#ffffff', 0.6 * a)
}

/** The train stops in front of the last sign after so many seconds. */
export const lastStop =
  (seconds: number): ShotPainter =>
  (S) =>
    railsEnd(S, eOut(S.t / seconds), seg(S.t, seconds - 0.8, seconds) * (1 - seg(S.t, seconds + 0.6, seconds + 2.4)))

/** The guard comes out of the gate; three arrows of ice say that this is near enough. */
export const wallGuards: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('snow', T, { wall: true })
  const k = eOut(seg(t, 0, 1.2))
  for (let i = 0; i < 4; i++) {
    const march = k < 1 ? 2 * Math.abs(Math.sin(7 * t + i)) : 0
    S.fig('guard', lerp(330 + 20 * i, 220 + 26 * i, k), 206 + 4 * (i % 2) - march, { flip: true })
  }
  alive(S, 'dashas', 80)
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const q = seg(t, 0.6 + 0.15 * i, 1.2 + 0.15 * i)
      if (q <= 0 || q >= 1) continue
      const [x, y] = [lerp(110, 260, q), 130 - 6 * i]
      line(g, '#b8f4ff', 2, x - 14, y + 2, x, y)
      glow(g, x, y, 8, '#9ae8ff', 0.8)
    }
  })
}

/** A captain and his shield: the arrows break on it. */
export const wallShield: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('snow', T, { wall: true })
  alive(S, 'trikeshal', 210, { flip: true })
  hexShield(g, 170, 130, 50, seg(t, 0.3, 0.5), T, '#a8d8ff')
  for (let i = 0; i < 3; i++) {
    const s = 0.5 + 0.2 * i
    if (t >= s && t < s + 0.8) shards(g, 2 * (t - s), 150, 120 + 10 * i, 10, i + 20, '#b8f4ff', 40)
  }
}

const GUESTS = [
  ['veklaith', 150, 208, 110, 190],
  ['dashas', 170, 210, 130, 192],
  ['grobrax', 190, 208, 160, 192],
] as const

/** Three guests cross the Keeper's hall; one of them looks back. */
export const reception: ShotPainter = (S) => {
  const { t, T } = S
  S.bg('fort', T)
  for (const [i, [who, x0, y0, x1, y1]] of GUESTS.entries()) {
    const k = t / 2.8
    const step = k < 1 ? Math.abs(Math.sin(6 * t + i)) : 0
    S.fig(who, lerp(x0, x1, k), lerp(y0, y1, k) - 2 * step, { s: 0.9, flip: who === 'grobrax' && t > 1.6 })
  }
}

/** One swing of the bat clears the way. */
export const swing: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, { night: true })
  const k = seg(t, 0.3, 0.6)
  S.fig('guard', lerp(220, 290, eOut(k)), 208, { flip: true, rot: 0.8 * k })
  alive(S, 'grobrax', 160, { rot: 0.06 * Math.sin(Math.PI * seg(t, 0.2, 0.9)) })
  const fade = 1 - seg(t, 0.6, 1)
  if (k <= 0 || fade <= 0) return
  lighter(g, () => {
    g.globalAlpha *= fade
    g.strokeStyle = '#fff0c0'
    g.lineWidth = 3
    g.beginPath()
    g.arc(170, 150, 50, -1.8 + 1.2 * k, -0.4 + 1.2 * k)
    g.stroke()
  })
}

/** Frost takes three guards where they stand. */
export const frozen: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, { night: true })
  const k = seg(t, 0.2, 0.8)
  for (let i = 0; i < 3; i++) {
    const x = 80 + 80 * i
    S.fig('guard', x, M2, { k: 2, flip: true })
    if (k > 0) S.fig('guard', x, M2, { k: 2, flip: true, tint: '#9ae8ff', ta: 0.5, a: k })
    lighter(g, () => glow(g, x - 20, 150, 20 * k, '#9ae8ff', k * (1 - 0.7 * seg(t, 0.9, 1.6))))
    if (k <= 0) continue
    const opacity = g.globalAlpha
    g.globalAlpha = opacity * k
    for (let j = 0; j < 5; j++) {
      const left = x - 30 + 4 * j
      poly(g, '#c8f4ff', [left, 150, left + 4, 150 - 10 * k - 6 * hx(i, j, 3), left + 8, 150])
    }
    g.globalAlpha = opacity
  }
}

/** Three people run into the dark of a lane. */
export const flight: ShotPainter = (S) => {
  const { t, T } = S
  S.bg('alley', T)
  const k = sm(t / 2.4)
  for (const [i, who] of ['veklaith', 'dashas', 'grobrax'].entries()) {
    const foot = lerp([230, 234, 236][i], [180, 184, 186][i], k)
    const step = k < 1 ? 3 * Math.abs(Math.sin(8 * t + i)) : 0
    // Against the light at the lane's end.
    S.fig(who, 150 + 16 * i, foot - step, { s: lerp(1.2, 0.7, k), tint: '#1a0620', ta: 0.8 })
  }
}

/** The commander has found them, and has fired. */
export const found: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t < 0.6 ? 3 : 0)
  S.bg('alley', T)
  S.fig('gabesku', 220, 208, { flip: true })
  S.fig('dashas', 100, 210)
  S.fig('veklaith', 130, 208)
  S.fig('grobrax', 70, 210)
  lighter(g, () => glow(g, 160, 150, 60, '#ffffff', 1 - seg(t, 0, 0.5)))
  g.restore()
}

/** Smoke hides them from her, and the hatch from everybody. */
export const smokescreen: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('alley', T)
  S.fig('gabesku', 220, 208, { flip: true })
  S.fig('dashas', 100, 210)
  for (let i = 0; i < 3; i++) smoke(g, T + i, 80 + 80 * i, 210, 12, 60 + 40 * t, '#b8b8c0', 0.9)
  flash(g, '#c8c8d0', 0.8 * seg(t, 0.4, 2.2))
}

/** One shot over a miner's head, at the shovel that is raised behind him. */
export const rifle: ShotPainter = (S) => {
  const { g, t, T } = S
  const fired = seg(t, 0.7, 1.1)
  g.save()
  S.shake(t, fired > 0 && fired < 1 ? 2 : 0)
  S.bg('mine', T)
  S.foe('vagrant', lerp(lerp(250, 222, seg(t, 0, 0.7)), 262, eOut(fired)), 208, 84, { rot: 0.3 * eOut(fired) })
  const duck = seg(t, 0.4, 0.6) - seg(t, 1.3, 1.7)
  S.fig('miner', 170, 236 + 14 * duck, { flip: t < 1.3 })
  S.fig('gabesku', lerp(90, 78, eOut(fired)), 210)
  if (fired > 0 && fired < 1) {
    lighter(g, () => {
      g.globalAlpha *= 1 - fired
      glow(g, 100, 146, 22, '#fff0a0', 1)
      line(g, '#fff0c0', 1, 100, 146, 198, 138)
      glow(g, 198, 140, 18, '#ffd080', 1)
    })
  }
  g.restore()
}

/** A biscuit falls in two, and nobody has heard a blade. */
export const blade: ShotPainter = ({ g, t, T }) => {
  vgrad(g, 0, LH, [
    [0, '#1a0a2a'],
    [1, '#3a1a3a'],
  ])
  speedLines(g, T, 160, 120, 40, '#c8a8ff', 0.5, 30)
  const s = 14 * seg(t, 0.4, 1.2)
  for (const side of [-1, 1]) {
    g.fillStyle = '#e0b070'
    g.beginPath()
    g.ellipse(160 + side * s, 120 + 0.3 * side * s, 10, 9, 0.3, -side * (Math.PI / 2), side * (Math.PI / 2))
    g.fill()
    for (const dy of [-4, 0, 4]) rect(g, '#8a5a2c', 160 + side * (s + (dy ? 3 : 6)) - 0.5, 120 + 0.3 * side * s + dy, 1, 1)
  }
  const fade = 1 - seg(t, 0.6, 1.4)
  if (t > 0.35 && fade > 0) {
    lighter(g, () => {
      g.globalAlpha *= fade
      line(g, '#e8a8ff', 2, 147, 162, 173, 78)
    })
  }
  butterflies(g, T, 160, 120, seg(t, 0.4, 1.4))
}

/** The doctor has a patient of two tons. */
export const repair: ShotPainter = (S) => {
  const { g, T } = S
  S.bg('rivet', T, { kind: 'factory' })
  S.foe('tresodrun_b', 190, 226, 150, { rot: 0.08 })
  sparks(g, T, 190, 130, 14, 3, '#ffb060', 30)
  alive(S, 'vaiho', 80)
  lighter(g, () => glow(g, 120, 150, 6, '#ffe0a0', 0.6))
}
