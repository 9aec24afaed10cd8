// Shots of the battle on the summit.
import type { Context } from '../../art/canvas.ts'
import {
  BAR,
  between,
  cl,
  eIn,
  engine,
  eOut,
  expressSide,
  flash,
  glow,
  handOf,
  hexShield,
  hx,
  lerp,
  lighter,
  line,
  placed,
  poly,
  rect,
  rgba,
  ring,
  seg,
  shadow,
  shards,
  stride,
  unarmed,
} from '../kit.ts'
import type { ShotPainter } from '../shots.ts'
import { butterflies, LOW, lance } from './pieces.ts'

const SUMMIT = { summit: true }

/** The machine that built the city gets up. */
export const awakening: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 2.5 * (1 - seg(t, 2.8, 3.8)))
  S.bg('hill', T, SUMMIT)
  engine(g, 160, lerp(360, 250, eOut(seg(t, 0, 3.2))), 0.9, T)
  shards(g, seg(t, 0.2, 2.2), 160, 190, 30, 13, '#9ad8f0', 140, '#ffffff')
  g.restore()
}

/** The train takes aim from above the clouds. */
export const orbit: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { tint: 'queklim', planet: { x: 160, y: 300, r: 180, kind: 'queklim' } })
  expressSide(g, 200, 90, 0.8, T, { cars: 2 })
  lighter(g, () => {
    glow(g, 242, 86, 10 + 40 * seg(t, 0, 1.2), '#9af0ff', 0.9)
    if (t >= 1.2) line(g, '#e8ffff', 4 + Math.sin(40 * T), 242, 86, 170, 260)
  })
}

/** The shot arrives, and the machine has one arm. */
export const severed: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 3)
  S.bg('hill', T, SUMMIT)
  engine(g, 160, 250, 0.9, T, { armL: 1.6, noLeft: t > 0.35 })
  const fade = 1 - seg(t, 0.6, 1.4)
  lighter(g, () => {
    if (fade > 0) line(g, rgba('#e8ffff', fade), 10, 90, BAR, 90, 170)
    glow(g, 90, 150, 60, '#9af0ff', 1 - seg(t, 0.4, 1.6))
  })
  shards(g, seg(t, 0.3, 1.8), 90, 150, 26, 17, '#4a4454', 120, '#d8a848')
  g.restore()
}

/** A plate of the machine's armour: a foothold in the air. */
function ledge(g: Context, left: number, right: number, y: number): void {
  poly(g, '#342e44', [left, y, right, y, right - 6, y + 12, left + 22, y + 18])
  poly(g, '#57506a', [left, y, right, y, right - 2, y + 4, left + 8, y + 5])
  rect(g, '#e0b050', left, y - 1, right - left, 2)
}

/** Where the ramp leads, and the gap that was shot into it. */
const slope = (u: number): readonly [x: number, y: number] => [lerp(28, 300, u), lerp(226, 62, u)]
const [GAP, EDGE] = [0.44, 0.62]

function piece(g: Context, from: number, to: number): void {
  const [[x0, y0], [x1, y1]] = [slope(from), slope(to)]
  poly(g, '#2c2740', [x0 - 6, y0 + 2, x1 - 4, y1 + 2, x1 + 8, y1 + 14, x0 + 10, y0 + 18])
  poly(g, '#57506a', [x0 - 6, y0 + 1, x1 - 4, y1 + 1, x1 + 2, y1 + 6, x0, y0 + 7])
  for (let u = from + 0.04; u < to; u += 0.09) {
    const [x, y] = slope(u)
    rect(g, '#e0b050', x - 5, y + 2, 13, 2)
  }
}

/** The fallen arm is a way up, for whoever runs and leaps. */
export const ramp: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  piece(g, -0.1, GAP)
  piece(g, EDGE, 1.05)
  shards(g, seg(t, 0, 1.4), ...slope(0.53), 16, 51, '#57506a', 60, '#e0b050')
  const k = t / S.d
  const u = lerp(0.04, 0.86, k)
  const leap = seg(u, GAP - 0.03, EDGE + 0.03)
  const [x, y] = slope(u)
  const aloft = leap > 0 && leap < 1
  S.fig('grobrax', x, y - 34 * Math.sin(Math.PI * leap), {
    pose: aloft ? 'leap' : stride(t, 5),
    v: { mood: 'serious' },
  })
  for (let i = 0; i < 2; i++) {
    const [x, y, s] = [208 + 44 * i, 96 - 22 * i, 0.5 + 0.4 * i]
    if (t < s) S.foe('drazushan', x, y + 6, 44)
    else if (t < s + 0.3) lighter(g, () => line(g, '#ffe0a0', 2, 20, 200, x, y))
    else shards(g, 1.5 * (t - s - 0.3), x, y, 10, i + 30, '#9ad8f0', 30)
  }
}

/** Both hang on one hand: hers at the edge, the hero's below it. */
export const caught: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  ledge(g, 196, 384, 124)
  const fallen = seg(t, 0, 0.4)
  const her = { pose: 'haul', flip: true, v: unarmed({ look: S.look('vegyx') }) } as const
  const hold = handOf(S, 'vegyx', 224, 124, her)
  const held = { pose: fallen < 1 ? 'reel' : 'hang' } as const
  const hand = handOf(S, 'grobrax', 0, 0, held)
  const sway = fallen < 1 ? 0 : 3 * Math.sin(9 * (t - 0.4)) * (1 - seg(t, 0.4, S.d))
  const [x, y] = fallen < 1 ? [184, lerp(96, 176, eIn(fallen))] : [hold.x - hand.x + sway, hold.y - hand.y]
  S.fig('grobrax', x, y, { ...held, v: fallen < 1 ? { mood: 'blank' } : {} })
  if (fallen < 1) return
  S.fig('vegyx', 224, 124, her)
  butterflies(g, T, 214, 84, 0.8 * seg(t, 0.4, 0.6))
}

/** A bolt carries the hero the rest of the way. */
export const lifted: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  ledge(g, 120, 236, 170)
  const k = seg(t, 0.3, 1.2)
  const rise = eOut(seg(t, 1, 2.2))
  const o = { pose: rise ? 'hang' : between('stand', 'hang', seg(t, 0.7, 1)) } as const
  const y = lerp(170, 96, rise)
  const hand = handOf(S, 'grobrax', 180, y, o)
  S.fig('grobrax', 180, y, o)
  // It comes out of the depth, and doesn't stop for anybody.
  const [tipX, tipY] = k < 1 ? [lerp(40, hand.x, k), lerp(220, hand.y, k)] : [hand.x, hand.y]
  lighter(g, () => {
    line(g, '#9af0ff', 3, tipX - 14, tipY + 26, tipX + 4, tipY - 8)
    line(g, rgba('#9af0ff', 0.4), 5, tipX - 30, tipY + 56, tipX - 14, tipY + 26)
    glow(g, tipX, tipY, 16, '#9ae8ff', 0.9)
  })
}

/** The Keeper's spear strikes the hero down: a step back, the knees, the snow. */
export const struck: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 4 * (seg(t, 0.44, 0.46) - seg(t, 0.46, 0.8)) + 3 * (seg(t, 1.78, 1.8) - seg(t, 1.8, 2)))
  S.bg('hill', T, SUMMIT)
  const [blow, knees, floor] = [eOut(seg(t, 0.43, 0.6)), seg(t, 0.8, 1.15), eIn(seg(t, 1.45, 1.8))]
  const pose = floor ? between('sink', 'lie', floor) : knees ? between('reel', 'sink', knees) : between('guard', 'reel', blow)
  const x = lerp(150, 118, blow)
  shadow(g, x + 26 * floor, 206, 56 + 70 * floor)
  S.fig('grobrax', x, 206, { k: 2, s: 0.95, pose, v: knees ? { closed: true } : { mood: 'serious' } })
  const k = seg(t, 0.1, 0.45)
  lighter(g, () => {
    if (k > 0 && k < 1) {
      const tip = lerp(330, 150, k)
      line(g, '#c8f4ff', 5, tip, 128, tip + 60, 116)
      glow(g, tip, 128, 18, '#9ae8ff', 1)
    }
    if (t > 0.45) glow(g, 148, 128, 60 * (1 - seg(t, 0.5, 1.4)), '#ffffff', 1)
  })
  if (t > 0.45) shards(g, seg(t, 0.45, 1.5), 148, 128, 18, 33, '#b8f4ff', 60)
  g.restore()
  flash(g, '#000000', seg(t, 2, 3))
}

/** The amber bursts, and what burned in it burns in the hero's hand. */
export const ignition: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('void', T, { amber: 1 - 0.6 * seg(t, 1.6, 2.4) })
  const m = eOut(seg(t, 0.8, 1.6))
  lighter(g, () => {
    glow(g, 160, 90, 100 + 60 * m, '#ffb040', 0.4 + 0.4 * m)
    poly(g, rgba('#ffe0a0', 0.25 * m), [120, 40, 200, 40, 230, 200, 90, 200])
  })
  const him = {
    k: 2,
    s: 0.84,
    pose: m < 1 ? between('sink', 'reach', m) : between('reach', 'cheer', eOut(seg(t, 1.7, 2.1))),
    v: { closed: t < 1, mood: 'serious' },
  } as const
  const hand = handOf(S, 'grobrax', 116, 208, him)
  S.fig('grobrax', 116, 208, him)
  const k = eOut(seg(t, 1.1, 1.7))
  placed(g, lerp(196, hand.x, k), lerp(190 - 60 * m, hand.y + 6, k), 0, 0.8, () => lance(g, 0, 0, T, 1))
  if (t > 1.6) shards(g, seg(t, 1.6, 3.2), 160, 110, 40, 41, '#c88a30', 160, '#ffe0a0')
  flash(g, '#fff0c0', seg(t, 1.7, 1.9) * (1 - seg(t, 1.9, 2.6)))
}

/** The hero is back on the summit, the burning poker raised; somebody below has it on film. */
export const comeback: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  engine(g, 130, 250, 0.9, T, { noLeft: true })
  ledge(g, 182, 290, 194)
  const up = eOut(seg(t, 0.4, 1))
  S.lamp({ at: [250, 60], colour: '#ffb860', reach: 130, shadow: '#2c2c5c', depth: 0.7 })
  const him = { k: 2, s: 0.54, pose: between('kneel', 'cheer', up), v: { mood: 'serious' } } as const
  const hand = handOf(S, 'grobrax', 236, 194, him)
  S.fig('grobrax', 236, 194, him)
  placed(g, hand.x, hand.y, 0.3 - 0.3 * up, 0.62, () => lance(g, 0, 8, T, 0.5 + 0.5 * up))
  lighter(g, () => glow(g, hand.x, hand.y - 34, 90 * up, '#ff9a3a', 0.55 + 0.08 * Math.sin(11 * T)))
  S.bust('dashas', 70, LOW, 100, { flip: true, v: { mouth: 'open', blush: true } })
}

/** A sister walks against the light. */
export const towardHer: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 2)
  S.bg('hill', T, SUMMIT)
  S.fig('trirasom', 210, 210)
  lighter(g, () => {
    glow(g, 210, 150, 40 + 30 * t, '#9ae8ff', 0.8)
    ring(g, rgba('#c8f4ff', 0.8), 2, 210, 150, 50 + 3 * Math.sin(8 * T))
  })
  hexShield(g, 210, 150, 64, 0.9, T)
  // Against the wind, an arm before her face, then a hand held out.
  const came = eOut(seg(t, 0, 1.6))
  const pose = came < 0.9 ? between('walk', 'guard', 0.6 + 0.4 * Math.sin(5 * t)) : between('guard', 'reach', seg(t, 1.6, 2.2))
  S.fig('gabesku', lerp(60, 124, came), 212, { k: 2, s: 0.56, pose })
  g.restore()
}

/** What was borrowed goes back, one mote after another. */
export const farewell: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  const k = seg(t, 0.8, 3.2)
  if (k < 1) S.fig('trirasom', 210, 210, { a: 1 - k })
  lighter(g, () => {
    const opacity = g.globalAlpha
    g.fillStyle = '#e8faff'
    for (let i = 0; i < 60; i++) {
      const q = cl(1.4 * k - 0.4 * hx(i, 1, 7))
      if (q <= 0) continue
      g.globalAlpha = opacity * (1 - q)
      g.fillRect(Math.floor(196 + 28 * hx(i, 2, 7)), Math.floor(120 + 90 * hx(i, 3, 7) - 80 * q), 1, 1)
    }
  })
  shadow(g, 128, 214, 36)
  S.fig('gabesku', 128, 214, {
    k: 2,
    s: 0.56,
    pose: t < 1.7 ? 'reach' : between('reach', 'sink', seg(t, 1.7, 2.3)),
    v: { closed: t > 1.8 },
  })
  // The last leaf of the calendar falls from her hand.
  const fall = seg(t, 0.4, 2.7)
  g.save()
  g.translate(lerp(196, 172, fall) + 6 * Math.sin(9 * fall), lerp(166, 202, fall))
  g.rotate(0.6 * Math.cos(9 * fall))
  rect(g, '#fff8e8', -4, -5, 8, 10)
  rect(g, '#b02a28', -4, -5, 8, 2)
  g.restore()
}
