// Shots of the snow planet: the wall, the city and its alleys, the town underneath and the robots' factory.
import { t } from '../../core/language.ts'
import { bat } from '../cut-ins/art/skill-props.ts'
import {
  arm,
  BG,
  between,
  eIn,
  ell,
  eOut,
  expressSide,
  flash,
  fleeing,
  glow,
  handOf,
  hexShield,
  hx,
  leaving,
  lerp,
  lighter,
  line,
  placed,
  poly,
  rect,
  rgba,
  seg,
  shadow,
  shards,
  sm,
  smoke,
  sparks,
  speedLines,
  stride,
  walking,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import type { CineStage } from '../stage.ts'
import { butterflies, gun } from './pieces.ts'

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
    const [x, y] = [lerp(330 + 20 * i, 206 + 30 * i, k), 202 + 6 * (i % 2)]
    shadow(g, x, y, 32)
    const pose = t < 1.2 ? walking(t + 0.2 * i) : between('walk', 'aim', seg(t, 1.2, 1.5))
    S.fig('guard', x, y, { k: 2, s: 0.56, flip: true, pose })
  }
  const shy = seg(t, 0.7, 0.9)
  shadow(g, 74, 214, 52)
  S.fig('dashas', 74, 214, {
    k: 2,
    s: 0.84,
    pose: between('stand', 'guard', shy),
    v: { mouth: t > 0.5 && t < 2.2 ? 'open' : undefined },
  })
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

/** A captain and his shield: the arrows bounce off it. */
export const wallShield: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('snow', T, { wall: true })
  const up = eOut(seg(t, 0.2, 0.45))
  // The dark that the shield stands out from.
  const shade = g.createRadialGradient(150, 138, 10, 150, 138, 104)
  shade.addColorStop(0, rgba('#0c1c48', 0.6 * up))
  shade.addColorStop(0.6, rgba('#0c1c48', 0.45 * up))
  shade.addColorStop(1, rgba('#0c1c48', 0))
  g.fillStyle = shade
  g.fillRect(40, 30, 220, 210)
  const him = {
    k: 2,
    s: 0.88,
    flip: true,
    pose: between('stand', 'reach', up),
    v: { mood: up > 0.5 && t < 2 ? 'stern' : 'gentle' },
  } as const
  shadow(g, 214, 212, 54)
  S.fig('trikeshal', 214, 212, him)
  hexShield(g, 150, 138, 58, up, T, '#c8ecff')
  for (let i = 0; i < 3; i++) {
    const at = 0.5 + 0.2 * i
    const y = 118 + 16 * i
    const [came, gone] = [seg(t, at - 0.3, at), seg(t, at, at + 0.7)]
    if (came <= 0 || gone >= 1) continue
    const x = gone ? lerp(112, 40 - 20 * i, eOut(gone)) : lerp(-40, 112, came)
    placed(g, x, y - 46 * Math.sin(2.2 * gone) + 70 * gone * gone, gone ? Math.PI + 9 * gone : 0.05, 1, () => {
      lighter(g, () => glow(g, 0, 0, 12, '#9ae8ff', 0.8))
      poly(g, '#e8fbff', [-20, -1, 0, -3, 9, 0, 0, 3, -20, 1])
    })
    lighter(g, () => glow(g, 114, y, 30, '#ffffff', gone ? 1 - seg(gone, 0, 0.3) : 0))
    if (gone) shards(g, 1.4 * gone, 114, y, 10, i + 20, '#b8f4ff', 44)
  }
}

const GUESTS = [
  ['veklaith', 128, 214, 124, 184],
  ['dashas', 160, 220, 152, 188],
  ['grobrax', 192, 214, 182, 184],
] as const

/** Three guests cross the Keeper's hall; one of them looks back. */
export const reception: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('fort', T)
  for (const [i, [who, x0, y0, x1, y1]] of GUESTS.entries()) {
    const k = Math.min(1, t / 2.8)
    const [x, y, s] = [lerp(x0, x1, k), lerp(y0, y1, k), lerp(0.66, 0.5, k)]
    const looksBack = who === 'grobrax' && t > 1.6 && t < 2.7
    shadow(g, x, y, 44 * s)
    S.fig(who, x, y, { k: 2, s, ...(looksBack ? { v: { mood: 'calm' } } : leaving(t + 0.4 * i)) })
  }
}

/** One swing of the bat clears the way. */
export const swing: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, { night: true })
  const k = seg(t, 0.3, 0.6)
  const flown = seg(t, 0.36, 1)
  const x = lerp(196, 232, eOut(flown))
  const y = 208 - 30 * Math.sin(Math.PI * flown)
  shadow(g, x, 208, 40)
  S.fig('guard', x, y, {
    k: 2,
    s: 0.72,
    flip: true,
    pose: flown < 0.5 ? between('thrust', 'reel', 4 * flown) : between('reel', 'faint', 2 * flown - 1),
  })
  const him = { k: 2, s: 0.8, pose: between('raise', 'strike', eOut(k)), v: { mood: 'serious' } } as const
  const hand = handOf(S, 'grobrax', 104, 210, him)
  shadow(g, 104, 210, 46)
  S.fig('grobrax', 104, 210, him)
  placed(g, hand.x, hand.y, 0, 1.1, () => bat(g, 0, 0, lerp(-2.5, 0.1, eOut(k))))
  const fade = 1 - seg(t, 0.6, 1)
  if (k <= 0 || fade <= 0) return
  lighter(g, () => {
    g.globalAlpha *= fade
    g.strokeStyle = '#fff0c0'
    g.lineWidth = 3
    g.beginPath()
    g.arc(114, 150, 62, -2 + 1.2 * k, -0.6 + 1.2 * k)
    g.stroke()
    glow(g, 180, 150, 30, '#ffffff', 1)
  })
}

const CHASE = [
  [66, 'run'],
  [158, 'thrust'],
  [252, 'runOn'],
] as const

/** Frost takes three guards in the middle of a step. */
export const frozen: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('city', T, { night: true })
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
    S.fig(who, x, y, { k: 2, s, ...fleeing(t + 0.3 * i), tint: '#1a0620', ta: lerp(0.15, 0.55, k) })
  }
}

/** The commander has found them, and has fired. */
export const found: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, t < 0.6 ? 3 : 0)
  S.bg('alley', T)
  const kick = 1 - eOut(seg(t, 0, 0.4))
  const her = { k: 2, s: 0.6, flip: true, pose: 'aim', v: { mood: 'stern' } } as const
  const feet = 232 + 5 * kick
  const grip = handOf(S, 'gabesku', feet, 208, her)
  const cover = between('stand', 'guard', eOut(seg(t, 0, 0.2)))
  for (const [i, who] of RUNAWAYS.entries()) {
    const x = [64, 96, 130][i]
    shadow(g, x, 210 - 2 * (i % 2), 30)
    const pose = who === 'dashas' ? between('stand', 'crouch', eOut(seg(t, 0, 0.2))) : cover
    S.fig(who, x, 210 - 2 * (i % 2), { k: 2, s: 0.56, pose, v: { mood: 'blank' } })
  }
  shadow(g, feet, 208, 32)
  S.fig('gabesku', feet, 208, her)
  gun(g, grip.x, grip.y, Math.PI + 0.12 * kick)
  lighter(g, () => {
    const a = 1 - seg(t, 0, 0.5)
    glow(g, grip.x - 34, grip.y - 2, 40, '#ffe0a0', a)
    glow(g, 150, 60, 50, '#ffffff', a)
    line(g, rgba('#fff0c0', a), 2, grip.x - 34, grip.y - 2, 150, 60)
  })
  shards(g, seg(t, 0.02, 1.2), 150, 60, 14, 63, '#c878ff', 40)
  g.restore()
}

/** Smoke hides them from her, and the hatch from everybody. */
export const smokescreen: ShotPainter = (S) => {
  const { g, t, T } = S
  const dark = '#140620'
  S.bg('alley', T)
  S.fig('gabesku', 268, 204, { flip: true, pose: 'aim', tint: dark, ta: 0.6 })
  smoke(g, T, 250, 206, 7, 60 + 30 * t, '#8a80a0', 0.9)
  // The hatch's light stands in the smoke; whoever goes down is a dark shape in it.
  lighter(g, () => {
    const beam = g.createLinearGradient(0, 50, 0, 206)
    beam.addColorStop(0, rgba('#ffd890', 0))
    beam.addColorStop(1, rgba('#ffd890', 0.7))
    g.fillStyle = beam
    g.beginPath()
    for (const [x, y] of [
      [96, 206],
      [144, 206],
      [172, 50],
      [68, 50],
    ] as const)
      g.lineTo(x, y)
    g.fill()
    glow(g, 120, 200, 60, '#ffc870', 0.8)
  })
  ell(g, '#2a1c14', 120, 207, 30, 6)
  ell(g, '#ffe0a0', 120, 207, 26, 4)
  const down = 60 * eIn(seg(t, 0.5, 1.5))
  g.save()
  g.beginPath()
  g.rect(-60, 0, 440, 207)
  g.clip()
  S.fig('veklaith', 120, 226 + down, { k: 2, s: 0.6, tint: dark, ta: 0.94 })
  g.restore()
  S.fig('dashas', 82, 210, { k: 2, s: 0.6, pose: between('crouch', 'haul', seg(t, 0.6, 0.9)), tint: dark, ta: 0.94 })
  const near = eOut(seg(t, 0, 1.1))
  const run = near < 1 ? stride(t) : between('run', 'crouch', seg(t, 1.1, 1.4))
  S.fig('grobrax', lerp(250, 168, near), 212, { k: 2, s: 0.6, flip: true, pose: run, tint: dark, ta: 0.94 })
  for (let i = 0; i < 3; i++) smoke(g, T + i, 40 + 120 * i, 216, 7, 40 + 34 * t, '#b8b0c4', 0.6)
  flash(g, '#c8c8d0', 0.8 * seg(t, 1.3, 2.6))
}

/** One shot over a miner's head, at the shovel that is raised behind him. */
export const rifle: ShotPainter = (S) => {
  const { g, t, T } = S
  const fired = seg(t, 0.7, 1.1)
  const kick = eOut(fired) * (1 - seg(t, 1.1, 1.6))
  g.save()
  S.shake(t, fired > 0 && fired < 1 ? 2 : 0)
  S.bg('mine', T)
  S.foe('vagrant', lerp(lerp(262, 234, seg(t, 0, 0.7)), 276, eOut(fired)), 208, 84, { rot: 0.3 * eOut(fired) })
  const duck = seg(t, 0.4, 0.6) - seg(t, 1.3, 1.7)
  shadow(g, 178, 212, 34)
  S.fig('miner', 178, 212, { k: 2, s: 0.58, flip: t < 1.3, pose: between('stand', 'crouch', duck) })
  const her = { k: 2, s: 0.62, pose: between('stand', 'aim', seg(t, 0.05, 0.35)), v: { mood: 'stern' } } as const
  const x = 84 - 8 * kick
  const grip = handOf(S, 'gabesku', x, 210, her)
  shadow(g, x, 210, 36)
  S.fig('gabesku', x, 210, her)
  gun(g, grip.x, grip.y, lerp(1.1, -0.12, seg(t, 0.05, 0.35)) - 0.2 * kick)
  if (fired > 0 && fired < 1) {
    lighter(g, () => {
      g.globalAlpha *= 1 - fired
      glow(g, grip.x + 36, grip.y - 4, 24, '#fff0a0', 1)
      line(g, '#fff0c0', 1, grip.x + 36, grip.y - 4, 222, 138)
      glow(g, 222, 138, 18, '#ffd080', 1)
    })
  }
  g.restore()
}

/** Over the lamps of the town her hand has moved: a biscuit falls in two, and nobody has heard a blade. */
export const blade: ShotPainter = (S) => {
  const { g, t, T } = S
  S.soft('under', T, {}, 0.3)
  speedLines(g, T, 160, 120, 16, '#c8a8ff', 0.3, 44)
  const cut = seg(t, 0.35, 0.5)
  const s = 16 * seg(t, 0.4, 1.2)
  const fall = 40 * seg(t, 0.9, 2.2) ** 2
  for (const side of [-1, 1]) {
    const [x, y] = [150 + side * s, 112 + 0.3 * side * s + fall]
    const half = (r: number, col: string): void => {
      g.fillStyle = col
      g.beginPath()
      g.ellipse(x, y, r, 0.92 * r, 0.3, -side * (Math.PI / 2), side * (Math.PI / 2))
      g.fill()
    }
    half(15, '#8a5a2c')
    half(13, '#e8bc7c')
    for (const dy of [-7, 0, 7]) rect(g, '#8a5a2c', x + side * (dy ? 4 : 7) - 1, y + dy, 2, 2)
  }
  // The sleeve comes from the right; the blade ends where the cut ended.
  const [x, y] = [lerp(246, 214, eOut(cut)), lerp(84, 150, eOut(cut)) + Math.sin(2 * T)]
  placed(g, x, y, lerp(-2.2, 2.72, eOut(cut)), 1, () => {
    lighter(g, () => line(g, 'rgba(200, 140, 255, 0.5)', 8, 8, 0, 88, 0))
    rect(g, '#1c1628', -14, -3, 24, 6)
    rect(g, '#d8b868', 9, -6, 3, 12)
    poly(g, '#f0e0ff', [12, -3, 82, -2, 92, 1, 82, 3, 12, 3])
    rect(g, '#ffffff', 12, -1, 70, 1)
  })
  arm(g, [338, 236, 276, 190, x + 10, y + 6], 17, ['#2a2238', '#c8283c', '#f4dcd4'])
  const fade = 1 - seg(t, 0.6, 1.4)
  if (t > 0.35 && fade > 0) {
    lighter(g, () => {
      g.globalAlpha *= fade
      line(g, '#e8a8ff', 3, 96, 176, 214, 40)
      line(g, '#ffffff', 1, 96, 176, 214, 40)
    })
  }
  butterflies(g, T, 150, 112, seg(t, 0.4, 1.4))
}

/** The doctor has a patient of two tons: she kneels at its side, with her hammer. */
export const repair: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('rivet', T, { kind: 'factory' })
  const knock = 0.5 - 0.5 * Math.cos(((t - 0.4) * Math.PI) / 0.6)
  S.foe('tresodrun_b', 206, 226, 160, { rot: 0.08 - 0.02 * (1 - knock) })
  const her = { k: 2, s: 0.86, pose: between('bang', 'heave', knock), v: { mood: 'serious' } } as const
  const hand = handOf(S, 'vaiho', 92, 216, her)
  shadow(g, 96, 216, 70)
  rect(g, '#7a3a2c', 30, 204, 32, 14)
  rect(g, '#b85a44', 30, 204, 32, 3)
  rect(g, '#d8d8e0', 41, 199, 10, 2)
  rect(g, '#f4f4f8', 43, 208, 6, 2)
  rect(g, '#f4f4f8', 45, 206, 2, 6)
  S.fig('vaiho', 92, 216, her)
  placed(g, hand.x, hand.y, lerp(0.2, -1.5, knock), 1, () => {
    rect(g, '#8a6040', -8, -2, 38, 4)
    rect(g, '#5a6274', 26, -9, 12, 18)
    rect(g, '#c8d0e0', 26, -9, 12, 4)
  })
  const struck = 1 - seg(knock, 0, 0.25)
  sparks(g, T, 150, 150, 14, 3, '#ffb060', 34)
  lighter(g, () => glow(g, 148, 150, 34, '#ffe0a0', 0.25 + 0.75 * struck))
}
