// Shots of the snow planet: the wall, the city and its alleys, the town underneath and the robots' factory.
import type { Context } from '../../art/canvas.ts'
import { t } from '../../core/language.ts'
import {
  between,
  ell,
  eOut,
  expressSide,
  flash,
  fleeing,
  glow,
  grip,
  handOf,
  hexShield,
  hx,
  leaving,
  lerp,
  lighter,
  line,
  path,
  placed,
  poly,
  prop,
  rect,
  rgba,
  seg,
  shadow,
  shards,
  sm,
  smoke,
  sparks,
  stride,
  unarmed,
  walking,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'
import { face } from './direction.ts'
import { butterflies, cup, gun } from './pieces.ts'

/** The train passes close by, and then it is a toy before the snow planet. */
export const approach: ShotPainter = (S) => {
  const { t, d, T } = S
  const k = t / d
  S.bg('space', T, { tint: 'queklim', drift: 14, planet: { x: 226, y: 122, r: lerp(60, 78, k) } })
  const far = eOut(k)
  const [x, y, s] = [lerp(-60, 248, far), lerp(206, 118, far), lerp(2.1, 0.2, far ** 0.8)]
  expressSide(S, x, y, { s, rot: -0.1 * (1 - k), cars: 4, grows: true })
}

/** A table with two cups that are still hot. */
export const lastCups: ShotPainter = (S) => {
  const { g, T } = S
  rect(g, '#3a1c14', 0, 203, 320, 20)
  rect(g, '#8a5434', 0, 204, 320, 20)
  rect(g, '#c88a58', 0, 204, 320, 2)
  for (const x of [134, 172]) cup(S, x, 207, T + x)
}

/** Where the rail ends, with the train `k` of its way to the sign, in `a` of its steam. */
export function railsEnd(S: CineStage, k: number, a = 0): void {
  const { g, T } = S
  const left = g._wide ? -60 : 0
  S.bg('snow', T, { ruins: true })
  rect(g, '#7a8498', left, 184, 248 - left, 2)
  for (let x = left + 4; x < 248; x += 12) rect(g, '#5a4a40', x, 186, 7, 3)
  rect(g, '#5a4a40', 262, 108, 4, 80)
  rect(g, '#22345c', 224, 92, 78, 24)
  rect(g, '#2f4a80', 226, 94, 74, 20)
  rect(g, '#ffffff', 223, 89, 80, 4)
  g.fillStyle = '#f4f0e4'
  g.font = 'bold 13px sans-serif'
  g.textAlign = 'center'
  g.textBaseline = 'middle'
  g.fillText(t('ЗАВТРА', 'TOMORROW'), 263, 105, 70)
  rect(g, '#a83a32', 242, 160, 10, 26)
  rect(g, '#f4f8fc', 242, 168, 10, 6)
  rect(g, '#2a2e3a', 234, 164, 8, 6)
  expressSide(S, lerp(-90, 176, k), 172, { s: 0.95, cars: 3 })
  if (a <= 0) return
  smoke(g, T, 186, 184, 8, 40, '#ffffff', 0.7 * a)
  smoke(g, T + 2, 116, 184, 8, 34, '#ffffff', 0.6 * a)
}

/** The train stops in front of the last sign after so many seconds. */
export const lastStop =
  (seconds: number): ShotPainter =>
  (S) =>
    railsEnd(S, eOut(S.t / seconds), seg(S.t, seconds - 0.8, seconds) * (1 - seg(S.t, seconds + 0.6, seconds + 2.4)))

const limbs = prop((g) => {
  path(g, '#e05a98', 5, [-8, -34, 1, -24, 5, -10, 5, 10, 1, 24, -8, 34])
  path(g, '#ff9acc', 2, [-9, -33, 0, -23, 4, -10, 4, 10, 0, 23, -9, 33])
  rect(g, '#f0d080', 2, -5, 6, 10)
})

/** A bow across somebody's fist, its string drawn by `k`. */
function bow(S: CineStage, x: number, y: number, k: number): void {
  limbs(S, x, y, { rot: -0.06 })
  placed(S.g, x, y, -0.06, 1, () => path(S.g, '#ffffff', 1, [-8, -34, -8 - 22 * k, 0, -8, 34]))
}

/** An arrow of ice, its point to the right. */
const arrow = prop((g) => {
  lighter(g, () => glow(g, 0, 0, 12, '#9ae8ff', 0.7))
  poly(g, '#6ac8f0', [-30, -2, -6, -2, 2, 0, -6, 3, -30, 3])
  poly(g, '#e8fbff', [-30, -2, -6, -2, 2, 0, -30, 0])
})

/** One pulls an arrow out of the snow, the others think it over. */
const AFTER_ARROWS = ['kneel', 'guard', 'open', 'reach'] as const

/** The guard comes out of the gate; three arrows of ice in the snow say that this is near enough. */
export const wallGuards: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('snow', T, { wall: true })
  const k = seg(t, 0, 0.8)
  const back = eOut(seg(t, 0.86, 1.2))
  for (let i = 0; i < (g._wide ? 4 : 3); i++) {
    const [x, y] = [lerp(340 + 50 * i, 176 + 50 * i, k) + 14 * back, 204 - 4 * i]
    shadow(g, x, y, 36)
    const pose = t < 0.86 ? walking(t + 0.2 * i) : between('reel', AFTER_ARROWS[i]!, seg(t, 1.3 + 0.2 * i, 1.7 + 0.2 * i))
    S.fig('guard', x, y, { k: 2, s: 0.62, flip: true, pose })
  }
  const calls = seg(t, 1.5, 1.8)
  const her = {
    k: 2,
    s: 0.8,
    pose: calls ? between('aim', 'open', calls) : 'aim',
    v: { mood: 'serious', mouth: 'open' },
  } as const
  shadow(g, 70, 204, 54)
  const hand = handOf(S, 'dashas', 70, 204, her)
  S.fig('dashas', 70, 204, her)
  bow(S, hand.x, hand.y, calls ? 0 : 0.5 + 0.5 * Math.cos(13.3 * (t - 0.15)))
  for (let i = 0; i < 3; i++) {
    const [from, to] = [0.6 + 0.15 * i, 0.84 + 0.15 * i]
    const q = seg(t, from, to)
    if (q <= 0) continue
    const [x, y] = [lerp(hand.x, 126 + 14 * i, q), lerp(hand.y, 200, q * q) - 16 * Math.sin(Math.PI * q)]
    arrow(S, x, y, { rot: q < 1 ? 0.3 + 0.5 * q : 0.95 })
    if (q >= 1) shards(g, seg(t, to, to + 0.5), x, 200, 10, i + 70, '#d8f4ff', 34, '#ffffff')
  }
}

/** Whoever is expected, on a roll of paper that hangs from the point, `k` of it unrolled. */
function guestList(g: Context, x: number, y: number, k: number): void {
  const long = 78 * k
  rect(g, '#1c2440', x - 14, y - 1, 28, long + 2)
  rect(g, '#f4ecd8', x - 13, y, 26, long)
  rect(g, '#d0c4a8', x + 9, y, 4, long)
  for (let row = 6; row < long - 3; row += 6) {
    rect(g, row > 6 ? '#5a6484' : '#b03a34', x - 9, y + row, row > 6 ? 9 + 6 * hx(row, 1, 71) : 16, 2)
    if (row > 6) rect(g, '#b03a34', x + 7, y + row - 1, 2, 3)
  }
  rect(g, '#1c2440', x - 16, y + long - 1, 32, 8)
  rect(g, '#fff8e8', x - 15, y + long, 30, 6)
  rect(g, '#c8b894', x - 15, y + long + 4, 30, 2)
}

/** A captain and his shield: the arrows bounce off it. Then he shows whose turn it is. */
export const wallShield: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('snow', T, { wall: true })
  const folded = seg(t, 1.75, 2.1)
  const up = eOut(seg(t, 0.2, 0.45)) * (1 - folded)
  // Beside the shield the day is dim.
  flash(g, '#0c1c48', 0.45 * up)
  const him = {
    k: 2,
    s: 0.88,
    flip: true,
    pose: between('stand', 'reach', folded ? 1 : up),
    v: { mood: folded ? 'gentle' : 'stern' },
  } as const
  shadow(g, 214, 206, 54)
  S.fig('trikeshal', 214, 206, him)
  const unrolled = seg(t, 2, 2.3)
  if (unrolled) {
    const hand = handOf(S, 'trikeshal', 214, 206, him)
    guestList(g, hand.x - 4, hand.y - 3, eOut(unrolled) + 0.06 * Math.sin(16 * (t - 2.3)) * Math.exp(-5 * Math.max(0, t - 2.3)))
    grip(S, 'trikeshal', 214, 206, him)
  }
  hexShield(g, 150, 138, 58, up, T, '#c8ecff')
  for (let i = 0; i < 3; i++) {
    const at = 0.5 + 0.2 * i
    const y = 118 + 16 * i
    const [came, gone] = [seg(t, at - 0.3, at), seg(t, at, at + 0.7)]
    if (came <= 0 || gone >= 1) continue
    const x = gone ? lerp(112, 40 - 20 * i, eOut(gone)) : lerp(-40, 112, came)
    arrow(S, x, y - 46 * Math.sin(2.2 * gone) + 70 * gone * gone, { rot: gone ? Math.PI + 9 * gone : 0.05 })
    lighter(g, () => glow(g, 114, y, 30, '#ffffff', gone ? 1 - seg(gone, 0, 0.3) : 0))
    if (gone) shards(g, 1.4 * gone, 114, y, 10, i + 20, '#b8f4ff', 44)
  }
}

const GUESTS = [
  ['veklaith', 84, 206, 112, 176],
  ['dashas', 130, 212, 138, 180],
  ['grobrax', 216, 208, 196, 176],
] as const
const STEPS = 7

/** Three guests cross the Keeper's hall; one of them looks back at what their wet feet leave on its floor. */
export const reception: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('fort', T)
  shadow(g, 282, 172, 22)
  S.fig('gabesku', 282, 172, { k: 2, s: 0.46, flip: true, v: { mood: 'serious' } })
  S.fig('trirasom', 164, 156, { k: 2, s: 0.42, pose: between('stand', 'open', seg(t, 0.9, 1.7)), v: { mood: 'gentle' } })
  const k = Math.min(1, t / 2.8)
  for (const [, x0, y0, x1, y1] of GUESTS) {
    for (let i = -2; i < STEPS * k; i++) {
      const u = i / STEPS
      const s = lerp(1, 0.7, u)
      ell(g, 'rgba(190, 220, 255, 0.55)', lerp(x0, x1, u) + (i % 2 ? 5 : -5) * s, lerp(y0, y1, u), 4.5 * s, 1.8 * s)
    }
  }
  for (const [i, [who, x0, y0, x1, y1]] of GUESTS.entries()) {
    const [x, y, s] = [lerp(x0, x1, k), lerp(y0, y1, k), lerp(0.66, 0.46, k)]
    const looksBack = who === 'grobrax' && t > 1.6 && t < 2.7
    shadow(g, x, y, 44 * s)
    S.fig(who, x, y, { k: 2, s, grows: true, ...(looksBack ? { v: { mood: 'blank' } } : leaving(t + 0.4 * i)) })
  }
}

/** The Keeper looks on from behind, out of focus. */
export const watches: ShotPainter = (S) => {
  const { g } = S
  g.save()
  g.imageSmoothingEnabled = true
  g.scale(2, 2)
  S.fig('trirasom', 42, 128, { s: 1.06, grows: true, v: { mood: 'gentle', gaze: 1 } })
  g.restore()
}

/** A bat of the station's steel, held at the point. */
const bat = prop((g) => {
  const [steel, gleam, shade, tape] = ['#a8b0c4', '#e4eaf6', '#646c84', '#c83c34']
  poly(g, steel, [-2, -2, 16, -3, 36, -6, 50, -6, 53, -3, 53, 3, 50, 6, 36, 6, 16, 3, -2, 2])
  poly(g, shade, [-2, 0, 16, 1, 36, 2, 53, 2, 50, 6, 36, 6, 16, 3, -2, 2])
  poly(g, gleam, [18, -2, 37, -5, 49, -5, 49, -3, 37, -3, 18, -1])
  for (const x of [33, 45]) rect(g, '#e0b050', x, -6, 2, 12)
  for (let x = -14; x < -1; x += 4) {
    rect(g, tape, x, -3, 3, 6)
    rect(g, '#6a1c1c', x + 3, -3, 1, 6)
  }
  rect(g, shade, -17, -4, 3, 8)
})

/** One swing of the bat clears the way. */
export const swing: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, { night: true, frost: 400 })
  const k = seg(t, 0.3, 0.6)
  const flown = seg(t, 0.48, 1.1)
  const x = lerp(196, 232, eOut(flown))
  const y = 208 - 30 * Math.sin(Math.PI * flown)
  shadow(g, x, 208, 40)
  S.fig('guard', x, y, {
    k: 2,
    s: 0.72,
    flip: true,
    pose: flown < 0.5 ? between('thrust', 'reel', 4 * flown) : between('reel', 'faint', 2 * flown - 1),
  })
  // Then he leans on it.
  const leans = sm(seg(t, 1.4, 1.8))
  const pose = leans ? between('strike', 'stand', leans) : between('raise', 'strike', eOut(k))
  const him = { k: 2, s: 0.8, pose, v: { mood: leans ? 'calm' : 'serious' } } as const
  const hand = handOf(S, 'grobrax', 104, 210, him)
  shadow(g, 104, 210, 46)
  S.fig('grobrax', 104, 210, him)
  bat(S, hand.x, hand.y, { rot: lerp(lerp(-2.5, 0.1, eOut(k)), 1.3, leans) })
  grip(S, 'grobrax', 104, 210, him)
  const fade = 1 - seg(t, 0.6, 1)
  if (k <= 0 || fade <= 0) return
  lighter(g, () => {
    g.globalAlpha *= fade
    g.strokeStyle = '#fff0c0'
    g.lineWidth = 3
    g.beginPath()
    g.arc(114, 150, 62, -2 + 1.2 * k, -0.6 + 1.2 * k)
    g.stroke()
    if (k > 0.6) glow(g, 180, 150, 30, '#ffffff', 1)
  })
}

const CHASE = [
  [136, 'runOn'],
  [210, 'run'],
  [280, 'walk'],
] as const

/** A camera that prints at once, seen from behind by whoever holds it at the point. */
const camera = prop((g) => {
  rect(g, '#dce4f0', -12, -18, 26, 18)
  rect(g, '#8a98b4', -12, -4, 26, 4)
  rect(g, '#ff86b4', -12, -8, 26, 2)
  rect(g, '#22283c', -8, -21, 8, 4)
  rect(g, '#22283c', -9, -16, 16, 7)
  rect(g, '#a8e4ff', -8, -15, 14, 5)
  rect(g, '#ff4a4a', 9, -15, 3, 3)
  rect(g, '#22283c', -7, -19, 15, 1)
})
const photo = prop((g) => {
  rect(g, '#f8f4e8', -11, 0, 22, 29)
  rect(g, '#1c3458', -9, 2, 18, 18)
  for (const x of [-6, -1, 4]) {
    rect(g, '#a8ecff', x, 7, 3, 11)
    rect(g, '#e8fbff', x, 4, 3, 3)
  }
})

/** Frost takes three guards in the middle of a step. */
export const frozen: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, { night: true, frost: 400 })
  const k = seg(t, 0.2, 0.8)
  for (const [i, [home, pose]] of CHASE.entries()) {
    const [x, y] = [home + 14 * (1 - eOut(seg(t, 0, 0.3))), 206 + 4 * (i % 2)]
    const o = { k: 2, s: 0.78, flip: true, pose } as const
    shadow(g, x, y, 56)
    S.fig('guard', x, y, o)
    if (k > 0) S.fig('guard', x, y, { ...o, tint: '#9ae8ff', ta: 0.5, a: k })
    lighter(g, () => glow(g, x - 10, 150, 24 * k, '#9ae8ff', k * (1 - 0.7 * seg(t, 0.9, 1.6))))
    if (k <= 0) continue
    const opacity = g.globalAlpha
    g.globalAlpha = opacity * k
    for (let j = 0; j < 9; j++) {
      const [left, high] = [x - 34 + 8 * j, k * (8 + 16 * hx(i, j, 3))]
      poly(g, '#7ac8ec', [left - 5, y + 2, left, y - high, left + 5, y + 2])
      poly(g, '#d8f8ff', [left - 5, y + 2, left, y - high, left - 1, y + 2])
    }
    g.globalAlpha = opacity
  }
  // Whoever told them not to move has it on film.
  const her = { k: 2, behind: true, pose: between('stand', 'aim', seg(t, 0, 0.2)) } as const
  const hand = handOf(S, 'dashas', 46, 246, her)
  S.fig('dashas', 46, 246, her)
  // The picture comes out at once, as cold as what it shows.
  const out = Math.round(27 * eOut(seg(t, 1.5, 2.1)))
  if (out) photo(S, hand.x + 1, hand.y - 17 - out)
  camera(S, hand.x, hand.y)
  grip(S, 'dashas', 46, 246, her)
  flash(g, '#ffffff', 0.8 * seg(t, 0.78, 0.82) * (1 - seg(t, 0.82, 1.1)))
}

const RUNAWAYS = ['veklaith', 'dashas', 'grobrax'] as const

/** Three people run away from us, towards the light at the lane's end. */
export const flight: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('alley', T)
  const k = sm(t / 2.4)
  for (const [i, who] of RUNAWAYS.entries()) {
    const x = lerp([104, 164, 222][i], [146, 162, 178][i], k)
    const y = lerp([226, 236, 228][i], [180, 184, 181][i], k)
    const s = lerp(0.86, 0.34, k)
    shadow(g, x, y, 50 * s)
    S.fig(who, x, y, { k: 2, s, ...fleeing(t + 0.3 * i) })
  }
}

const bin = prop((g) => {
  poly(g, '#2c5470', [-12, -33, 12, -33, 10, 0, -10, 0])
  poly(g, '#3a6a8c', [-12, -33, 8, -33, 7, 0, -10, 0])
  for (const x of [-7, -2, 3, 8]) rect(g, '#2c5470', x, -31, 1, 30)
  for (const up of [-27, -6]) rect(g, '#e0b050', -12, up, 24, 2)
  // An arrow that asks people to be tidy.
  poly(g, '#f4f0e4', [-2, -22, 3, -22, 3, -16, 6, -16, 0.5, -10, -5, -16, -2, -16])
})
const lid = prop((g) => {
  poly(g, '#4a84a4', [-14, 1, -11, -5, 11, -5, 14, 1])
  poly(g, '#f4f6ff', [-15, -3, -12, -9, -4, -11, 6, -10, 13, -8, 15, -3, 4, -5])
})

/** A litter bin with snow on its lid, standing on the point; `up` lifts it. */
function litterBin(S: CineStage, x: number, y: number, s: number, up = 0): void {
  ell(S.g, rgba('#000000', 0.35), x, y, 17 * s, 4 * s)
  bin(S, x, y, { s })
  lid(S, x, y - (35 + 14 * up) * s, { s, rot: 0.5 * up })
}

const orator = face(
  'alley',
  'gabesku',
  // Over the shoulder of whom she is talking to.
  { size: 144, side: 'r', push: 1.08, dim: 0.12, fx: (S) => litterBin(S, 60 - 3 * S.t, 264, 4.2) },
  { moods: [[0, { mood: 'gentle' }]], speaks: [0.3, 2.2] },
)

/** She greets whom she has to arrest, down to the litter bin, and means it. Whoever told them to duck sits behind it. */
export const speech: ShotPainter = (S) => {
  const { g, t, T } = S
  if (t < 2.3) return orator(S)
  S.bg('alley', T)
  const bow = 0.5 - 0.5 * Math.cos(2.4 * (t - 2.3))
  shadow(g, 52, 198, 44)
  S.fig('queblik', 50, 198, { k: 2, s: 0.66, pose: 'crouch', v: { mood: 'blank' } })
  litterBin(S, 92, 204, 1.7)
  const her = {
    k: 2,
    s: 0.8,
    flip: true,
    pose: between('stand', 'reach', 0.5 + 0.5 * bow),
    v: { mood: 'gentle', mouth: 'open' },
  } as const
  shadow(g, 210, 206, 52)
  S.fig('gabesku', 210, 206, her)
  const hand = handOf(S, 'gabesku', 210, 206, her, -1)
  gun(S, hand.x, hand.y, 1.35)
  grip(S, 'gabesku', 210, 206, her, -1)
}

/** She fires, and whoever has taken good advice is down already. A sign goes out. */
export const found: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t < 0.5 ? 3 : 0)
  S.bg('alley', T)
  const kick = 1 - eOut(seg(t, 0, 0.4))
  const her = { k: 2, s: 0.68, flip: true, pose: 'aim', v: { mood: 'stern' } } as const
  const feet = 260 + 6 * kick
  const hand = handOf(S, 'gabesku', feet, 204, her)
  const [x, y] = [48, 82]
  const a = 1 - seg(t, 0, 0.5)
  // The fish on the left has had its day.
  rect(g, rgba('#120818', 0.86), x - 18, y - 18, 36, 36)
  sparks(g, T, x, y, 14, 5, '#ffb04a', 40)
  for (const [i, who] of RUNAWAYS.entries()) {
    const at = [80, 124, 192][i]
    const floor = 204 - 3 * (i % 2)
    shadow(g, at, floor, 44)
    const pose = between('stand', who === 'veklaith' ? 'kneel' : 'crouch', eOut(seg(t, 0, 0.16)))
    S.fig(who, at, floor, { k: 2, s: 0.62, pose, flip: who === 'grobrax', v: { mood: 'blank' } })
  }
  shadow(g, 26, 200, 36)
  S.fig('queblik', 22, 200, { k: 2, s: 0.56, pose: 'crouch', v: { closed: true } })
  litterBin(S, 48, 206, 1.3, Math.sin(Math.PI * seg(t, 0.04, 0.7)))
  shadow(g, feet, 204, 40)
  S.fig('gabesku', feet, 204, her)
  gun(S, hand.x, hand.y, Math.PI + 0.16 + 0.16 * kick)
  grip(S, 'gabesku', feet, 204, her)
  lighter(g, () => {
    glow(g, hand.x - 36, hand.y - 6, 46, '#ffe0a0', a)
    line(g, rgba('#fff0c0', a), 3, hand.x - 36, hand.y - 6, x, y)
    glow(g, x, y, 50, '#ffffff', a)
  })
  shards(g, seg(t, 0.02, 1.2), x, y, 22, 63, '#ffb04a', 60, '#fff0c0')
  g.restore()
}

/** Who stands where before the smoke, and runs for the hatch when. */
const DIVING = [
  ['veklaith', 128, 0.8],
  ['dashas', 176, 1.2],
  ['grobrax', 216, 1.65],
] as const

/** What comes out of an open hatch from the warmer place under it. */
function hatchLight(g: Context, a: number): void {
  lighter(g, () => {
    const beam = g.createLinearGradient(0, 70, 0, 204)
    beam.addColorStop(0, rgba('#ffc870', 0))
    beam.addColorStop(1, rgba('#ffc870', a))
    g.fillStyle = beam
    g.beginPath()
    for (const [x, y] of [
      [40, 204],
      [92, 204],
      [112, 70],
      [20, 70],
    ] as const)
      g.lineTo(x, y)
    g.fill()
    glow(g, 66, 200, 60, '#ffc870', 1.3 * a)
  })
}

/** A bottle bursts between them and her. The hatch glows in the smoke, and they are down it one after another. */
export const smokescreen: ShotPainter = (S) => {
  const { g, t, T } = S
  const burst = seg(t, 0.34, 1.3)
  S.bg('alley', T)
  shadow(g, 300, 200, 34)
  const blinded = seg(t, 0.5, 0.7)
  const her = { k: 2, s: 0.6, flip: true, pose: between('aim', 'stand', blinded) } as const
  const hand = handOf(S, 'gabesku', 300, 200, her)
  S.fig('gabesku', 300, 200, her)
  gun(S, hand.x, hand.y, Math.PI - lerp(0.06, 1.1, blinded))
  grip(S, 'gabesku', 300, 200, her)
  ell(g, '#24142c', 66, 201, 33, 7)
  ell(g, '#ffe0a0', 66, 202, 28, 5)
  hatchLight(g, 0.25 + 0.4 * burst)
  S.lamp({ at: [66, 190], colour: '#ffd890', reach: 90, shadow: '#2a1c3c', depth: 0.6 })
  for (const [who, from, start] of DIVING.toReversed()) {
    const [runs, drops] = [seg(t, start, start + 0.5), seg(t, start + 0.45, start + 0.85)]
    if (drops === 1) continue
    const x = lerp(from, 66, runs)
    const pose = drops ? 'lift' : runs ? stride(t, 5) : between('stand', 'guard', seg(t, 0.3, 0.5))
    const veil = { tint: '#2a1c3c', ta: 0.4 * seg(t, 0.4, 0.8) * (1 - runs) }
    if (!drops) shadow(g, x, 204, 40)
    g.save()
    g.beginPath()
    // The hatch's edge hides what is in it already.
    g.rect(-60, 0, 440, 205)
    g.clip()
    const y = 204 - 16 * Math.sin(Math.PI * Math.min(1, 2.4 * drops)) + 130 * drops ** 2
    S.fig(who, x, y, { k: 2, s: 0.62, flip: runs > 0 || who !== 'dashas', pose, ...veil })
    g.restore()
  }
  for (let i = 0; i < 4; i++)
    smoke(g, T + i, lerp(244, -10 + 90 * i, eOut(burst)), 210 - 16 * i, 8, 20 + 60 * burst, '#c0b4d0', 0.55 * seg(t, 0.34, 0.6))
  // He has thrown it himself, and is quite content with the price.
  const him = { k: 2, s: 0.72, pose: between('raise', 'strike', seg(t, 0.02, 0.16)), v: { mood: 'sly' } } as const
  S.fig('queblik', 24, 212, him)
  const k = seg(t, 0.08, 0.34)
  if (k < 1) {
    placed(g, lerp(60, 246, k), 130 + 66 * k - 60 * Math.sin(Math.PI * k), 9 * k, 1, () => {
      rect(g, '#3a9a6a', -3, -4, 7, 11)
      rect(g, '#a8f0c8', -2, -3, 2, 9)
      rect(g, '#c89a5a', -1, -8, 3, 4)
    })
  } else shards(g, burst, 246, 198, 14, 9, '#7ad8a0', 40, '#ffffff')
  const thick = seg(t, 2.1, 2.8)
  flash(g, '#a89cb8', 0.4 * thick)
  hatchLight(g, 0.25 * thick)
}

/** The scavenger with his feet on the point: without the blade of his shovel, or that blade alone, with its middle there. */
function scavenger(S: CineStage, x: number, y: number, turn: number, blade?: 'lost' | 'alone', away = false): void {
  const { g } = S
  placed(g, x, y, turn, 1, () => {
    if (away) g.scale(-1, 1)
    if (blade === 'alone') g.translate(31, 74)
    if (blade) {
      g.beginPath()
      g.rect(-44, -86, 25, 23)
      if (blade === 'lost') g.rect(-60, -100, 140, 110)
      g.clip('evenodd')
    }
    S.foe('vagrant', 0, 0, 84)
  })
}

/** One shot over a miner's head, at the shovel that is raised behind him. Whoever raised it has nothing left to stay for. */
export const rifle: ShotPainter = (S) => {
  const { g, t, T } = S
  const fired = seg(t, 0.7, 1.1)
  const kick = eOut(fired) * (1 - seg(t, 1.1, 1.6))
  g.save()
  S.shake(t, fired > 0 && fired < 1 ? 2 : 0)
  S.bg('mine', T)
  const flees = seg(t, 1, 1.9)
  const hop = flees ? Math.abs(Math.sin(11 * t)) : 0
  const foeX = lerp(lerp(226, 214, seg(t, 0, 0.7)), 236, eOut(seg(t, 0.7, 0.95))) + 110 * flees ** 1.5
  shadow(g, foeX + 4, 209, 40 - 6 * hop)
  scavenger(
    S,
    foeX,
    208 - 6 * hop,
    flees ? 0.1 * Math.sin(11 * t) : 0.16 * seg(t, 0.7, 0.8),
    fired ? 'lost' : undefined,
    flees > 0,
  )
  const duck = seg(t, 0.1, 0.3) - seg(t, 1.4, 1.7)
  shadow(g, 178, 212, 34)
  S.fig('miner', 178, 212, { k: 2, s: 0.58, flip: t < 1.3, pose: between('stand', 'crouch', duck) })
  const aims = seg(t, 0.15, 0.45) - seg(t, 1.2, 1.5)
  const her = { k: 2, s: 0.62, pose: between('stand', 'aim', aims), v: { mood: 'stern' } } as const
  const x = 78 - 8 * kick
  const hand = handOf(S, 'gabesku', x, 210, her)
  shadow(g, x, 210, 36)
  S.fig('gabesku', x, 210, her)
  gun(S, hand.x, hand.y, lerp(1.1, -0.12, aims) - 0.2 * kick)
  grip(S, 'gabesku', x, 210, her)
  if (fired > 0 && fired < 1) {
    lighter(g, () => {
      g.globalAlpha *= 1 - fired
      glow(g, hand.x + 36, hand.y - 4, 24, '#fff0a0', 1)
      line(g, '#fff0c0', 1, hand.x + 36, hand.y - 4, 202, 138)
      glow(g, 202, 138, 18, '#ffd080', 1)
    })
  }
  if (fired > 0) {
    // The blade of the shovel flies off.
    const off = seg(t, 0.7, 1.7)
    shards(g, off, 202, 138, 12, 88, '#8a94a8', 50, '#ffe0a0')
    // It stays where it comes down, and quivers.
    const quiver = off === 1 ? 0.16 * Math.sin(50 * t) * (1 - seg(t, 1.7, 2)) : 0
    const [bladeX, bladeY] = [lerp(190, 232, off), 134 - 130 * off + 194 * off * off]
    if (off === 1) shadow(g, bladeX, 208, 22)
    scavenger(S, bladeX, bladeY, 10.1 * off + quiver, 'alone')
  }
  g.restore()
}

/** The town's lamps, out of focus. */
export function fiveLamps({ g, T }: CineStage): void {
  for (let i = 0; i < 5; i++) {
    const [x, y] = [32 + 64 * i, 66 + 8 * (i % 2)]
    rect(g, '#2a1a10', x - 1, 40, 2, y - 46)
    lighter(g, () => glow(g, x, y, 34, '#ffb050', 0.6 + 0.05 * Math.sin(3 * T + i)))
    ell(g, '#ffc060', x, y, 7, 9)
    ell(g, '#fff4c8', x, y, 4, 6)
  }
}

/** She stands so still that a moth sleeps on her shoulder. */
export const moth: ShotPainter = ({ g, t, T, d }) => {
  const push = lerp(1, 1.05, sm(t / d))
  const breath = 0.5 * Math.sin(2 * T)
  placed(g, 160 + 44 * push, 216 - 35 * push, 0.12, 1, () => {
    for (const [grow, fore, hind] of [
      [1, '#2a1a24', '#2a1a24'],
      [0, '#c8a880', '#a88460'],
    ] as const) {
      for (const side of [-1, 1]) {
        ell(g, hind, 5 * side, 4, 5 + grow, 3.6 + grow, 0.5 * side)
        ell(g, fore, 7.5 * side, -1 - breath, 8 + grow, 4 + grow, -0.42 * side)
      }
    }
    for (const side of [-1, 1]) {
      ell(g, '#6a3a8a', 9.5 * side, -2 - breath, 1.8, 1.8)
      rect(g, '#f4e4ff', Math.round(9.5 * side), Math.round(-3 - breath), 1, 1)
      line(g, '#2a1a24', 1, 0, -4, 4 * side, -9)
    }
    ell(g, '#4a3040', 0, 1, 2, 6)
  })
}

/** Half a biscuit with a scalloped rim, its cut edge on the point and the rest to the right of it. */
const halfBiscuit = prop((g) => {
  const half = (col: string, r: number): void => {
    g.fillStyle = col
    g.beginPath()
    g.ellipse(0, 0, r, r, 0, -Math.PI / 2, Math.PI / 2)
    g.fill()
  }
  for (let i = 0; i < 7; i++) {
    const angle = ((i - 3) * Math.PI) / 7
    ell(g, '#b87838', 13 * Math.cos(angle), 13 * Math.sin(angle), 3.2, 3.2)
  }
  half('#c88a48', 13)
  half('#ecc688', 10.5)
  rect(g, '#fff0cc', 0, -12, 1, 24)
  for (const [x, y] of [
    [3, -7],
    [8, -2],
    [3, 1],
    [6, 6],
  ] as const)
    rect(g, '#5c3018', x, y, 3, 3)
})

const herBlade = prop((g) => {
  poly(g, '#d8c4f4', [12, -3, 72, -3, 82, 1, 12, 1])
  poly(g, '#8a6cc0', [12, 1, 82, 1, 72, 4, 12, 4])
  rect(g, '#ffffff', 14, -3, 54, 1)
  rect(g, '#e8c468', 8, -6, 4, 13)
  for (let x = -14; x < 8; x += 5) {
    rect(g, '#4c2c70', x, -2, 4, 6)
    rect(g, '#1c1628', x + 4, -2, 1, 6)
  }
})

/** A biscuit in the hero's hand is in two, and nobody has heard a blade. Half of it is hers. */
export const blade: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('under', T, {}, 0.1)
  fiveLamps(S)
  const cut = seg(t, 0.35, 0.5)
  const him = { k: 2, s: 1.1, pose: 'reach', v: { mood: cut < 1 ? 'calm' : 'blank' } } as const
  const palm = handOf(S, 'grobrax', 66, 276, him)
  S.fig('grobrax', 66, 276, him)
  halfBiscuit(S, palm.x + 4, palm.y - 9, { flip: true })
  grip(S, 'grobrax', 66, 276, him)
  const her = {
    k: 2,
    s: 1.1,
    flip: true,
    pose: between('raise', 'strike', eOut(cut)),
    v: { ...unarmed({ look: S.look('vegyx') }), mood: 'cool', closed: t > 1.5 },
  } as const
  const x = lerp(262, 246, eOut(cut))
  const hand = handOf(S, 'vegyx', x, 276, her)
  const caught = seg(t, 0.55, 0.95)
  const dip = 0.08 * Math.sin(Math.PI * seg(t, 0.95, 1.15))
  const angle = lerp(lerp(-0.9, 2.5, eOut(cut)), Math.PI, seg(t, 0.55, 0.8)) - dip
  S.fig('vegyx', x, 276, her)
  herBlade(S, hand.x, hand.y, { rot: angle })
  grip(S, 'vegyx', x, 276, her)
  // It lies on the flat of the blade.
  const [restX, restY] = [hand.x - 44, hand.y - 5 + 44 * dip]
  const fallen = lerp(palm.y - 9, restY, caught ** 2) - 12 * Math.sin(Math.PI * caught)
  halfBiscuit(S, lerp(palm.x + 5, restX, caught), fallen, { rot: 1.57 * -caught })
  const fade = 1 - seg(t, 0.6, 1.1)
  if (t > 0.35 && fade > 0) {
    lighter(g, () => {
      g.globalAlpha *= fade
      line(g, '#e8a8ff', 3, palm.x - 34, palm.y + 36, palm.x + 52, palm.y - 78)
      line(g, '#ffffff', 1, palm.x - 34, palm.y + 36, palm.x + 52, palm.y - 78)
    })
  }
  butterflies(g, T, restX, restY - 16, seg(t, 0.9, 1.5))
}

/** What she puts on whatever hurts. */
const plaster = prop((g) => {
  for (const turn of [-0.7, 0.7])
    placed(g, 0, 0, turn, 1, () => {
      rect(g, '#f4d8b0', -13, -4, 26, 7)
      rect(g, '#d8b488', -4, -4, 8, 7)
      for (const x of [-10, -7, 7, 10]) rect(g, '#c89a6c', x, -1, 1, 1)
    })
})
const medicine = prop((g) => {
  rect(g, '#d8d8e0', -6, -20, 12, 4)
  rect(g, '#c85a44', -17, -17, 34, 17)
  rect(g, '#f08a6c', -17, -17, 34, 3)
  rect(g, '#8a3428', -17, -11, 34, 1)
  for (const x of [-11, 9]) rect(g, '#e8c060', x, -12, 3, 4)
  rect(g, '#ffffff', -4, -8, 8, 3)
  rect(g, '#ffffff', -2, -10, 4, 7)
})
const screwdriver = prop((g) => {
  rect(g, '#e8b030', -7, -3, 14, 6)
  rect(g, '#ffe070', -7, -3, 14, 2)
  rect(g, '#e8f0ff', 7, -1, 15, 3)
})
const hammer = prop((g) => {
  rect(g, '#a87848', -9, -3, 38, 6)
  rect(g, '#c89a64', -9, -3, 38, 2)
  rect(g, '#6a748c', 25, -11, 15, 22)
  rect(g, '#d8e0f0', 25, -11, 15, 4)
  rect(g, '#4a5268', 25, 5, 15, 2)
})

/** The doctor has a patient of two tons: a small screwdriver in one hand, and in the other what it is afraid of. */
export const repair: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('rivet', T, { kind: 'factory' })
  const knock = 0.5 - 0.5 * Math.cos(((t - 0.4) * Math.PI) / 0.6)
  // It leans away, and somebody holds its hand.
  shadow(g, 210, 205, 96)
  placed(g, 206, 208, 0.06 + 0.1 * (1 - knock), 1, () => {
    S.foe('tresodrun_b', 0, 0, 152)
    plaster(S, -1, -103)
  })
  const friend = { k: 2, s: 0.6, flip: true, pose: 'reach', v: { mood: 'gentle' } } as const
  shadow(g, 288, 206, 36)
  S.fig('bigroth', 288, 206, friend)
  const her = { k: 2, s: 0.84, pose: between('bang', 'heave', knock), v: { mood: 'serious' } } as const
  const hand = handOf(S, 'vaiho', 92, 204, her)
  const other = handOf(S, 'vaiho', 92, 204, her, -1)
  shadow(g, 96, 204, 74)
  medicine(S, 42, 204)
  S.fig('vaiho', 92, 204, her)
  screwdriver(S, other.x, other.y, { rot: -0.9 })
  grip(S, 'vaiho', 92, 204, her, -1)
  hammer(S, hand.x, hand.y, { rot: lerp(0.2, -1.5, knock) })
  grip(S, 'vaiho', 92, 204, her)
  const since = t < 0.4 ? 1 : (t - 0.4) % 1.2
  shards(g, 2 * since, 152, 138, 16, Math.round(t / 1.2), '#ffb060', 44, '#fff4d0')
  lighter(g, () => glow(g, 152, 138, 44, '#ffe0a0', 1 - seg(since, 0, 0.3)))
}
