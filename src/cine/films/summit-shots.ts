// Shots of the battle on the summit.
import type { Context } from '../../art/canvas.ts'
import {
  BAR,
  between,
  eIn,
  engine,
  engineArm,
  eOut,
  expressSide,
  flash,
  glow,
  grip,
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
  smoke,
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

/** The train takes aim from above the clouds, and is thrown back by its own shot. */
export const orbit: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { tint: 'queklim', planet: { x: 160, y: 300, r: 180, kind: 'queklim' } })
  const [tx, ty] = [132, 146]
  const fired = t >= 1.2
  const kick = fired ? 14 * (1 - seg(t, 1.2, 2.2)) : 0
  if (!fired) {
    // Where it aims, the rings close in.
    const close = seg(t, 0, 1.1)
    for (const r of [44 - 30 * close, 28 - 16 * close]) ring(g, rgba('#ff7a5a', 0.4 + 0.6 * close), 1.5, tx, ty, r)
    for (const [dx, dy] of [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ] as const)
      line(g, '#ff7a5a', 1.5, tx + 8 * dx, ty + 8 * dy, tx + 15 * dx, ty + 15 * dy)
  }
  placed(g, 206 - kick, 84 - 0.5 * kick, 0.12, 1, () => expressSide(g, 0, 0, 0.86, T, { cars: 3 }))
  const [x, y] = [250 - kick, 84 - 0.4 * kick]
  lighter(g, () => {
    glow(g, x, y, 10 + 40 * seg(t, 0, 1.2), '#9af0ff', 0.9)
    if (!fired) return
    const w = 5 + Math.sin(40 * T)
    line(g, rgba('#7ad8ff', 0.5), 3 * w, x, y, tx, ty)
    line(g, '#f4ffff', w, x, y, tx, ty)
    const k = seg(t, 1.2, 2.6)
    glow(g, tx, ty, 34 + 16 * k, '#ffe8c0', 0.9 - 0.5 * k)
    for (const lag of [0, 0.3]) {
      const wave = seg(k, lag, 0.7 + lag)
      if (wave <= 0 || wave >= 1) continue
      g.strokeStyle = rgba('#c8f4ff', 1 - wave)
      g.lineWidth = 3
      g.beginPath()
      g.ellipse(tx, ty, 110 * wave, 26 * wave, -0.2, 0, 2 * Math.PI)
      g.stroke()
    }
  })
}

/** The shot arrives, and the arm that was raised against the town falls into the snow. */
export const severed: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 3 * (1 - seg(t, 0.8, 1.6)) + 4 * (seg(t, 1.24, 1.3) - seg(t, 1.3, 1.8)))
  S.bg('hill', T, SUMMIT)
  const cut = t > 0.35
  const struck = eOut(seg(t, 0.35, 0.6)) * (1 - 0.4 * seg(t, 1, 2.4))
  placed(g, 172, 250, 0.1 * struck, 1, () => engine(g, 0, 0, 0.9, T, { armL: 2.1, noLeft: cut }))
  if (cut) {
    const fall = eIn(seg(t, 0.4, 1.3))
    placed(g, lerp(109, 92, fall), lerp(115, 196, fall), 0, 0.9, () => engineArm(g, 0, 0, lerp(1.75, 1.46, fall)))
    if (fall >= 1) smoke(g, T, 46, 206, 9, 54, '#d8e4f4', 0.8 * (1 - seg(t, 1.5, 2.9)))
  }
  const fade = 1 - seg(t, 0.6, 1.4)
  const [x, y] = [98, 112]
  lighter(g, () => {
    if (fade > 0) {
      line(g, rgba('#7ad8ff', 0.5 * fade), 26, x + 40, BAR - 20, x, y + 90)
      line(g, rgba('#f4ffff', fade), 9, x + 40, BAR - 20, x, y + 90)
    }
    glow(g, x + 8, y, 80, '#9af0ff', 1 - seg(t, 0.4, 1.6))
  })
  shards(g, seg(t, 0.3, 1.8), x + 8, y, 34, 17, '#57506a', 130, '#e0b050')
  g.restore()
}

/** A plate of the machine's armour: a foothold in the air. */
function ledge(g: Context, left: number, right: number, y: number): void {
  poly(g, '#342e44', [left, y, right, y, right - 6, y + 12, left + 22, y + 18])
  poly(g, '#57506a', [left, y, right, y, right - 2, y + 4, left + 8, y + 5])
  rect(g, '#e0b050', left, y - 1, right - left, 2)
}

/** Where the ramp leads, and the gap that was shot into it. */
const slope = (u: number): readonly [x: number, y: number] => [lerp(28, 300, u), lerp(232, 106, u)]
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
    const [x, y, s] = [208 + 44 * i, 126 - 17 * i, 0.5 + 0.4 * i]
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
  const y = lerp(170, 128, rise)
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
    pose: m < 1 ? between('sink', 'reach', m) : between('reach', 'lift', eOut(seg(t, 1.7, 2.1))),
    v: { closed: t < 1, mood: 'serious' },
  } as const
  const hand = handOf(S, 'grobrax', 116, 208, him)
  S.fig('grobrax', 116, 208, him)
  const k = eOut(seg(t, 1.1, 1.7))
  placed(g, lerp(196, hand.x, k), lerp(190 - 60 * m, hand.y + 6, k), 0, 0.8, () => lance(g, 0, 0, T, 1))
  if (k === 1) grip(S, 'grobrax', 116, 208, him)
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
  const him = { k: 2, s: 0.54, pose: between('kneel', 'lift', up), v: { mood: 'serious' } } as const
  const hand = handOf(S, 'grobrax', 236, 194, him)
  S.fig('grobrax', 236, 194, him)
  placed(g, hand.x, hand.y, 0.3 - 0.3 * up, 0.62, () => lance(g, 0, 8, T, 0.5 + 0.5 * up))
  grip(S, 'grobrax', 236, 194, him)
  lighter(g, () => glow(g, hand.x, hand.y - 34, 90 * up, '#ff9a3a', 0.55 + 0.08 * Math.sin(11 * T)))
  S.bust('dashas', 70, LOW, 100, { flip: true, v: { mouth: 'open', blush: true } })
}

/** A sister walks against the light. */
export const towardHer: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 2)
  S.bg('hill', T, SUMMIT)
  const light = 1 - 0.5 * seg(t, 1.6, 2.6)
  lighter(g, () => {
    glow(g, 222, 138, 90 + 20 * t, '#7ad0ff', 0.75)
    for (let i = 0; i < 14; i++) {
      const [angle, long] = [0.45 * i + 0.2 * T, 90 + 50 * Math.sin(3 * T + i)]
      poly(g, rgba('#c8f4ff', 0.16 * light), [222, 138, 222 + long * Math.cos(angle), 138 + long * Math.sin(angle), 222 + long * Math.cos(angle + 0.12), 138 + long * Math.sin(angle + 0.12)]) // biome-ignore format: one ray
    }
  })
  S.lamp({ at: [222, 120], colour: '#d8f8ff', reach: 130, shadow: '#2a3880', depth: 0.7 })
  shadow(g, 222, 204, 44)
  S.fig('trirasom', 222, 204, {
    k: 2,
    s: 0.68,
    flip: true,
    pose: between('open', 'stand', seg(t, 1.8, 2.6)),
    v: { mood: 'gentle' },
  })
  hexShield(g, 222, 136, 74, 0.9 * light, T)
  // Against the wind, an arm before her face, then a hand held out.
  const came = eOut(seg(t, 0, 1.6))
  const pose = came < 0.9 ? between('walk', 'guard', 0.6 + 0.4 * Math.sin(5 * t)) : between('guard', 'reach', seg(t, 1.6, 2.2))
  const x = lerp(36, 112, came)
  shadow(g, x, 206, 44)
  S.fig('gabesku', x, 206, { k: 2, s: 0.72, pose, v: { mood: 'gentle' } })
  g.restore()
}

/** What was borrowed goes back: she turns into light, and the light into motes that rise. */
export const farewell: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('hill', T, SUMMIT)
  const k = seg(t, 0.7, 2.4)
  lighter(g, () => glow(g, 216, 136, 100, '#9ae8ff', 0.8 * Math.sin(Math.PI * seg(t, 0.5, 2.6))))
  if (k < 1) {
    shadow(g, 216, 204, 44 * (1 - k))
    S.fig('trirasom', 216, 204 - 6 * k, {
      k: 2,
      s: 0.7,
      flip: true,
      pose: 'reach',
      v: { mood: 'gentle', closed: true },
      a: 1 - k ** 1.6,
      tint: '#e8faff',
      ta: 0.9 * k,
    })
  }
  lighter(g, () => {
    for (let i = 0; i < 130; i++) {
      const age = t - 0.75 - 1.5 * hx(i, 4, 7)
      if (age <= 0 || age >= 1.3) continue
      const up = hx(i, 1, 7)
      const x = 216 + (24 - 12 * up) * (2 * hx(i, 2, 7) - 1) + 10 * Math.sin(2 * age + i) * age
      rect(
        g,
        rgba(i % 3 ? '#c8f4ff' : '#ffffff', 1 - age / 1.3),
        Math.round(x),
        Math.round(202 - 128 * up - 70 * age),
        i % 4 ? 1 : 2,
        i % 4 ? 1 : 2,
      )
    }
  })
  shadow(g, 120, 206, 44)
  S.fig('gabesku', 120, 206, {
    k: 2,
    s: 0.72,
    pose: t < 1.7 ? 'reach' : between('reach', 'sink', seg(t, 1.7, 2.3)),
    v: { closed: t > 1.7, mood: 'gentle' },
  })
  // The last leaf of the calendar falls from her hand.
  const fall = seg(t, 0.4, 2.7)
  placed(g, lerp(176, 160, fall) + 6 * Math.sin(9 * fall), lerp(112, 200, fall), 0.6 * Math.cos(9 * fall), 1.3, () => {
    rect(g, '#fff8e8', -4, -5, 8, 10)
    rect(g, '#b02a28', -4, -5, 8, 2)
  })
}
