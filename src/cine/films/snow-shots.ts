// Shots of the snow planet: the wall, the city and its alleys, the town underneath and the robots' factory.
import {
  BAR,
  eOut,
  flash,
  glow,
  hexShield,
  hx,
  LH,
  leaving,
  lerp,
  lighter,
  line,
  poly,
  rgba,
  seg,
  shards,
  sm,
  smoke,
  sparks,
  speedLines,
  vgrad,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import { butterflies, double } from './pieces.ts'

/** The guard comes out of the gate; three arrows of ice say that this is near enough. */
export const wallGuards: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('snow', T, { wall: true })
  const k = eOut(seg(t, 0, 1.2))
  for (let i = 0; i < 4; i++) S.fig('guard', lerp(330 + 20 * i, 220 + 26 * i, k), 206 + 4 * (i % 2), { flip: true })
  double(S, 'dashas', 80)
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
  double(S, 'trikeshal', 210, { flip: true })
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
  const k = t / 2.8
  for (const [who, x0, y0, x1, y1] of GUESTS) {
    const turned = who === 'grobrax' && t > 1.6
    S.fig(who, lerp(x0, x1, k), lerp(y0, y1, k), { s: 0.9, ...(turned ? { flip: true } : leaving(t)) })
  }
}

/** One swing of the bat clears the way. */
export const swing: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, { night: true })
  const k = seg(t, 0.3, 0.6)
  S.fig('guard', lerp(220, 290, eOut(k)), 208, { flip: true, rot: 0.8 * k })
  double(S, 'grobrax', 160)
  lighter(g, () => {
    g.strokeStyle = rgba('#fff0c0', 1 - seg(t, 0.6, 1))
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
  const foot = LH - BAR
  for (let i = 0; i < 3; i++) {
    const x = 80 + 80 * i
    double(S, 'guard', x, { flip: true })
    lighter(g, () => glow(g, x, foot, 20 * k, '#9ae8ff', k))
    if (k <= 0) continue
    for (let j = 0; j < 5; j++) {
      const left = x - 12 + 4 * j
      poly(g, rgba('#c8f4ff', k), [left, foot, left + 4, foot - 10 * k - 6 * hx(i, j, 3), left + 8, foot])
    }
  }
}

/** Three people walk off into the dark of a lane. */
export const flight: ShotPainter = (S) => {
  const { t, T } = S
  S.bg('alley', T)
  const k = sm(t / 2.4)
  for (const [i, who] of ['veklaith', 'dashas', 'grobrax'].entries()) {
    const foot = lerp([230, 234, 236][i], [180, 184, 186][i], k)
    S.fig(who, 150 + 16 * i, foot, { s: lerp(1.2, 0.7, k), ...leaving(t) })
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

/** One shot stops a raised shovel. */
export const rifle: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('under', T)
  S.fig('gabesku', lerp(110, 80, eOut(seg(t, 0.3, 0.7))), 210)
  S.foe('vagrant', 210, 212, 80, { flip: true })
  if (t > 0.3 && t < 0.45) lighter(g, () => glow(g, 180, 150, 16, '#fff0a0', 1))
}

/** A biscuit falls in two, and nobody has heard a blade. */
export const blade: ShotPainter = ({ g, t, T }) => {
  vgrad(g, 0, LH, [
    [0, '#1a0a2a'],
    [1, '#3a1a3a'],
  ])
  speedLines(g, T, 160, 120, 40, '#c8a8ff', 0.5, 30)
  const s = 14 * seg(t, 0.4, 1.2)
  g.fillStyle = '#d8c0a0'
  for (const side of [-1, 1]) {
    g.beginPath()
    g.ellipse(160 + side * s, 120 + 0.3 * side * s, 6, 3, -0.3, -side * (Math.PI / 2), side * (Math.PI / 2))
    g.fill()
  }
  if (t >= 0.35) lighter(g, () => line(g, rgba('#e8a8ff', 1 - seg(t, 0.6, 1.4)), 2, 120, 150, 200, 90))
  butterflies(g, T, 160, 120, seg(t, 0.4, 1.4))
}

/** The doctor has a patient of two tons. */
export const repair: ShotPainter = (S) => {
  const { g, T } = S
  S.bg('rivet', T, { kind: 'factory' })
  S.foe('tresodrun_b', 190, 226, 150, { rot: 0.08 })
  sparks(g, T, 190, 130, 14, 3, '#ffb060', 30)
  double(S, 'vaiho', 80)
  lighter(g, () => glow(g, 120, 150, 6, '#ffe0a0', 0.6))
}
