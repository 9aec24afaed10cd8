// Shots among the roots of the mast: the gardener, the general's answer, the spear and the garden.
import {
  between,
  ell,
  eOut,
  flash,
  glow,
  grip,
  handOf,
  hx,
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
  sm,
  smoke,
  unarmed,
} from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import type { CineStage } from '../../stage.ts'
import { LOW } from '../pieces.ts'
import { bloom, burst, footing, limb, orbiting, shed, sized, standing, TURN } from './brush.ts'
import { eyes } from './commission-shots.ts'
import { appleTree, woodDragon } from './props.ts'

const GREEN = '#7aff9a'

/** A living root from the ground to a point so far away; it sways. */
const tendril = prop(
  (g, { i, dx, dy }: { i: number; dx: number; dy: number }, t) => {
    const pts: number[] = []
    for (let n = 0; n <= 18; n++) {
      const way = n / 18
      const bend = Math.sin(Math.PI * way) * (18 + 10 * hx(i, 1, 93)) * (i % 2 ? 1 : -1)
      pts.push(dx * way + bend + 2 * Math.sin(t + 5 * way + i) * way, dy * way - 14 * Math.sin(Math.PI * way))
    }
    limb(g, '#1c4028', pts, 15, 4)
    limb(g, '#2c6a3a', pts, 12, 2)
    limb(g, '#78b858', pts, 4, 1)
    for (const n of [3, 7, 11]) path(g, '#1c4028', 1, [pts[2 * n] - 5, pts[2 * n + 1] + 1, pts[2 * n] + 5, pts[2 * n + 1] - 2])
    for (const n of [5, 9, 13]) {
      const [x, y] = pts.slice(2 * n)
      ell(g, '#3c8a3c', x + 5, y - 4, 6, 3, -0.5)
      ell(g, '#b8f078', x + 5, y - 5, 4.4, 1.6, -0.5)
    }
    const [x, y] = pts.slice(-2)
    lighter(g, () => glow(g, x, y, 10, '#c8ff90', 0.7))
  },
  { loop: TURN, pictures: 6, fine: 1 },
)

/** They grow out of the ground, `k` of their length. */
const grow = (S: CineStage, i: number, x0: number, y0: number, x1: number, y1: number, k: number): void => {
  if (k > 0.02) tendril(S, x0, y0, { i, dx: x1 - x0, dy: y1 - y0, s: k, grows: true, t: 2 * S.T })
}

/** She rises in the face that she took, and the ship's wood comes up to meet her. */
export const called: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = sm(t / 2.6)
  const y = lerp(226, 170, k)
  bloom(g, 160, y - 44, 50 + 70 * k, GREEN, '#d8ffc0', 0.3 + 0.6 * k)
  for (let i = 0; i < 8; i++) {
    if (i % 2) grow(S, i, 10 + 43 * i, 214, 160 + (i - 3.5) * 7, 152 - 5 * (i % 3), k)
  }
  const pose = between('stand', 'open', k)
  S.fig('taiplo', 160, y, { pose })
  S.fig('taiplo', 160, y, { pose, tint: '#3ad86a', ta: 0.3, a: k })
  for (let i = 0; i < 8; i++) {
    if (i % 2 === 0) grow(S, i, 10 + 43 * i, 218, 160 + (i - 3.5) * 8, 166 - 6 * (i % 3), k)
  }
}

/** What the face was worn over. */
export const gardener: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = sm(t / 2.8)
  bloom(g, 160, 150, 60 + 110 * k, GREEN, '#e0ffc8', 0.35 + 0.5 * k)
  const [y, size] = [lerp(270, 220, k), lerp(120, 220, k)]
  sized(g, 160, y, size / 220, () => {
    S.foe('thequenes', 0, 0, 220)
    S.foe('thequenes', 0, 0, 220, { tint: '#000000', a: lerp(0.9, 0.2, k) })
  })
  eyes(S, 160, y, size, 1 - seg(t, 1.8, 2.6))
  // What she has planted comes up with her.
  for (const [i, [x0, x1, y1]] of (
    [
      [6, 66, 168],
      [60, 112, 194],
      [314, 262, 160],
      [268, 204, 196],
    ] as const
  ).entries())
    grow(S, i, x0, 226, x1, y1, k)
  flash(g, '#c8ffd0', 0.9 * (1 - t / 0.3))
}

/** The mast has woken up, and stretches. */
export const awake: ShotPainter = (S) => {
  const { g, t, T } = S
  g.save()
  S.shake(t, 1.6 * (1 - seg(t, 0.2, 1.4)))
  S.bg('lf_rootsbg', T)
  const rise = 1 - eOut(t / 1.1)
  g.translate(Math.round(-70 * rise), Math.round(120 * rise))
  woodDragon(S, 0, 0)
  g.restore()
  // It is in the way of these three.
  for (const [i, who] of ['quainyk', 'grobrax', 'dashas'].entries())
    standing(S, who, 226 + 30 * i + Math.round(6 * eOut(seg(t, 0.1, 0.5))), 203 + 2 * (i % 2), {
      s: 0.62,
      behind: true,
      pose: between('stand', i === 1 ? 'guard' : 'reel', 0.5 * seg(t, 0.1, 0.4) * (1 - seg(t, 1.3, 1.8))),
    })
  // Dust where it comes through the floor.
  smoke(g, T, 54, 212, 7, 34, '#4a6a50', 0.35 * (1 - seg(t, 1, 3)))
  orbiting(g, T, 30, 190, 110, [130, 76], '#d8ff70', 0.8)
}

/** A stone of his game. */
const stone = prop((g, { white }: { white: boolean }) => {
  ell(g, white ? '#a898c8' : '#2c2048', 0, 1.5, 8, 5)
  ell(g, white ? '#f4ecff' : '#5a4488', 0, -0.5, 8, 4)
})

/** A general who has nowhere left to put this war off to. */
export const general: ShotPainter = (S) => {
  const { g, t, d, T } = S
  S.soft('lf_rootsbg', T, {}, 0.25)
  lighter(g, () => glow(g, 160, 120, 120, '#8a4aff', 0.5))
  const push = lerp(1, 1.08, sm(t / d))
  sized(g, 160, LOW, push, () => S.bust('klehogyth', 0, 0, 150, { tint: '#2a0a5a', ta: 0.12 }))
  lighter(g, () => {
    for (let i = 0; i < 16; i++) {
      const k = eOut(seg(t, 0.12 * i, 0.3 + 0.12 * i))
      if (k) glow(g, i % 2 ? 282 : 38, 60 + 17 * Math.floor(i / 2), 12, '#a060ff', 0.9 * k)
    }
  })
  // The stones of his game fall into place, one after the other.
  for (let i = 0; i < 16; i++) {
    const k = eOut(seg(t, 0.12 * i, 0.3 + 0.12 * i))
    if (k) stone(S, i % 2 ? 282 : 38, 60 + 17 * Math.floor(i / 2) - 30 * (1 - k), { white: i % 3 > 0 })
  }
}

/** It watches whoever comes near what it guards, from under lids of root. */
export const redEye: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_void', T)
  const [x, y] = [160, 120]
  const open = lerp(0.16, 1, eOut(seg(t, 0.15, 0.8))) + 0.02 * Math.sin(3 * T)
  lighter(g, () => glow(g, x, y, 150, '#a01420', 0.5 * open))
  /** A lid's edge, or a fold of bark so far outside of it. */
  const fold = (side: number, n: number): number[] => {
    const pts: number[] = []
    for (let i = -12; i <= 12; i++) {
      const along = (i / 12) * (1 + 0.16 * n)
      const arch = (0.5 + 0.5 * Math.cos(Math.PI * Math.min(1, Math.abs(along)))) * (52 * open + 4 * n)
      const stray = 5 * n * Math.abs(along) ** 3 + 4 * Math.sin(4 * along + 2 * n + side) * Math.min(1, n)
      pts.push(x + 84 * along, y + 8 * along + side * (arch + 9 * n + stray))
    }
    return pts
  }
  const [above, under] = [fold(-1, 0), fold(1, 0)]
  g.save()
  g.beginPath()
  for (let i = 0; i < above.length; i += 2) g.lineTo(above[i], above[i + 1])
  for (let i = under.length - 2; i >= 0; i -= 2) g.lineTo(under[i], under[i + 1])
  g.clip()
  rect(g, '#2a0410', 0, 0, 320, 240)
  lighter(g, () => glow(g, x, y, 84, '#ff3a20', 0.8))
  ell(g, '#5a0a10', x, y, 42, 42)
  ell(g, '#e04818', x, y, 39, 39)
  for (let i = 0; i < 30; i++) {
    const angle = (i * TURN) / 30
    const [c, s] = [Math.cos(angle), Math.sin(angle)]
    const far = 30 + 7 * hx(i, 1, 94)
    line(g, i % 3 ? '#ffb040' : '#8a1c10', 1.5, x + 12 * c, y + 12 * s, x + far * c, y + far * s)
  }
  const slit = 8 + 2 * Math.sin(2 * T) - 3 * seg(t, 1.2, 1.6)
  ell(g, '#ffd890', x, y, slit + 2, 33)
  ell(g, '#080206', x, y, slit, 31)
  ell(g, rgba('#ffffff', 0.85), x - 15, y - 15, 5, 3.4, -0.6)
  // The upper lid keeps the light off.
  g.translate(0, 7)
  limb(g, rgba('#080206', 0.5), above, 16, 16)
  g.restore()
  for (let n = 5; n >= 0; n--) {
    for (const side of [-1, 1]) {
      const pts = fold(side, n + 0.4)
      limb(g, '#0a0408', pts, 15, 11)
      limb(g, ['#6a3a34', '#4c2a30', '#5a3230'][n % 3], pts, 10, 7)
      g.save()
      g.translate(0, -2)
      limb(g, n ? '#8a5442' : '#e0703c', pts, 2, 1)
      g.restore()
    }
  }
}

/** Whom he speaks to fills half the picture. */
export const facingHer: ShotPainter = (S) => {
  S.g.save()
  S.g.imageSmoothingEnabled = true
  lighter(S.g, () => glow(S.g, 250, 120, 110, '#c87aff', 0.4))
  S.foe('thequenes2', 262, 232, 200, { tint: '#0c1424', ta: 0.45 })
  S.g.restore()
}

/** A spear of water against somebody who cannot end. */
export const spear: ShotPainter = (S) => {
  const { g, t, T } = S
  const k = eOut(t / 0.4)
  g.save()
  S.shake(t, t > 0.35 && t < 0.9 ? 3 : 0)
  S.bg('lf_rootsbg', T)
  S.foe('thequenes2', 232, 230, 236, { flash: 0.7 * (1 - seg(t, 0.3, 0.8)) })
  // He strikes in his leap, and comes down behind the spear.
  const lands = seg(t, 0.5, 0.75)
  const [x, y] = [lerp(0, 84, k) - 8 * lands, lerp(lerp(90, 180, k), 205, lands ** 2)]
  const heart = [222, 134] as const
  const rises = seg(t, 2.5, 2.9)
  const him = {
    k: 2,
    s: 0.7,
    pose: rises ? between('thrust', 'stand', rises) : between('leap', 'thrust', seg(t, 0.2, 0.4)),
    v: { ...unarmed({ look: S.look('drefledux') }), closed: t > 2.3 },
  } as const
  // He holds the spear until it is light, from its head to his hand.
  const melts = seg(t, 1.5, 2.5)
  const hand = handOf(S, 'drefledux', x, y, him)
  bloom(g, heart[0], heart[1], 20 + 70 * seg(t, 0.35, 1.6), '#4affc0', '#ffe070', seg(t, 0.3, 0.7))
  S.lamp({ at: [200, 120], colour: '#a8ffe0', reach: 150, shadow: '#06301c', depth: 0.5 })
  footing(g, x, 205, 26, 0.42 * lands)
  S.fig('drefledux', x, y, him)
  const tip = lerp(54, Math.hypot(heart[0] - hand.x, heart[1] - hand.y), k)
  const left = lerp(tip + 4, -22, melts)
  placed(g, hand.x, hand.y, Math.atan2(heart[1] - hand.y, heart[0] - hand.x), 1, () => {
    if (melts < 1) {
      g.save()
      g.beginPath()
      g.rect(-24, -12, left + 24, 24)
      g.clip()
      lighter(g, () => line(g, rgba('#6affd0', 0.3), 10, -16, 0, tip, 0))
      line(g, '#1c8a80', 4, -22, 0, tip - 20, 0)
      line(g, '#c8fff0', 2, -22, 0, tip - 20, 0)
      poly(g, '#1c8a80', [tip - 32, 0, tip - 22, -8, tip + 4, 0, tip - 22, 8])
      poly(g, '#6ae8c8', [tip - 29, 0, tip - 21, -6, tip, 0, tip - 21, 6])
      line(g, '#f0fffa', 1, tip - 28, 0, tip, 0)
      g.restore()
      lighter(g, () => glow(g, Math.min(left, tip - 10), 0, 30, '#8affe0', 0.8))
    }
    // What has gone rises as sparks.
    if (melts)
      for (let i = 0; i < 44; i++) {
        const along = lerp(-20, tip, hx(i, 2, 96))
        const since = t - lerp(2.5, 1.5, (along + 22) / (tip + 26))
        if (since > 0 && since < 1.1)
          rect(
            g,
            rgba(i % 3 ? '#b8fff0' : '#fff4c0', 1 - since / 1.1),
            along + 6 * Math.sin(3 * T + i),
            -34 * since * (0.4 + hx(i, 3, 96)),
            2,
            2,
          )
      }
  })
  if (melts < 1) grip(S, 'drefledux', x, y, him)
  burst(g, seg(t, 0.4, 2.4), 36, heart[0], heart[1], 100, ['#b8fff0', '#ffe890', '#6affd0'], 8)
  g.restore()
  flash(g, '#ffffff', 1 - t / 0.25)
}

/** She lets go of everything that she had to be: petal by petal, from the outermost to the one over her heart. */
export const rest: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = seg(t, 0.7, 3.6)
  bloom(g, 160, 130, 130, '#c89aff', '#fff4d0', 0.7 - 0.45 * seg(t, 3.2, 4.2))
  const reach = lerp(150, 30, k ** 0.8)
  // Her face goes last, and gently.
  const a = 1 - seg(t, 3.3, 4)
  if (a > 0) {
    g.save()
    g.globalAlpha *= a
    g.beginPath()
    for (let i = 0; i < 72; i++) {
      const angle = (i * TURN) / 72
      const way = reach * (0.84 + 0.16 * Math.abs(Math.sin(4.5 * angle + 1)) + 0.05 * hx(i, 3, 46))
      g.lineTo(156 + way * Math.cos(angle), 138 + way * Math.sin(angle))
    }
    g.clip()
    S.foe('thequenes2', 160, 222, 200)
    g.restore()
  }
  shed(
    g,
    t,
    130,
    ['#a85ad8', '#7a3ab0', '#f0c850', '#ffb8e0', '#d890f0'],
    196,
    (i) => {
      const [angle, way] = [2.4 * i, 96 * Math.sqrt(hx(i, 1, 47))]
      return [156 + way * Math.cos(angle), 138 + 0.86 * way * Math.sin(angle), 0.7 + 2.9 * (1 - way / 140) ** 1.25]
    },
    6,
  )
  orbiting(g, T, 30, 160, 120, [120, 70], '#fff0c0', k)
}

/** Turned earth, with stones around it and the first shoots. */
const bed = prop((g) => {
  ell(g, '#2a1c18', 0, 2, 62, 9)
  ell(g, '#543a28', 0, 0, 58, 7)
  for (let i = 0; i < 30; i++) {
    const [angle, way] = [TURN * hx(i, 1, 98), Math.sqrt(hx(i, 2, 98))]
    ell(g, i % 2 ? '#6e4e34' : '#3a281e', 52 * way * Math.cos(angle), 5.5 * way * Math.sin(angle), 5, 1.6)
  }
  for (let i = 0; i < 19; i++) {
    const angle = (i * Math.PI) / 18
    const [x, y, r] = [62 * Math.cos(angle), 9 * Math.sin(angle), 4 + 2 * hx(i, 3, 98)]
    ell(g, '#5a6478', x, y, r, 0.7 * r)
    ell(g, '#8e9ab0', x - 0.5, y - 1, 0.7 * r, 0.4 * r)
  }
  for (const x of [-42, -30, 33, 46]) {
    path(g, '#4a9a48', 2, [x, 3, x, -4])
    ell(g, '#8ad868', x - 3, -5, 3, 1.6, 0.5)
    ell(g, '#8ad868', x + 3, -6, 3, 1.6, -0.5)
  }
})

/** A garden bench of three boards and two frames. */
const bench = prop((g) => {
  for (const x of [-25, 21]) {
    poly(g, '#3a2a34', [x, 0, x + 5, 0, x + 5, -16, x, -16])
    poly(g, '#4e3c48', [x, -14, x + 4, -14, x + 3, -38, x - 1, -38])
    rect(g, '#2a1e28', x - 2, -2, 9, 3)
  }
  for (const [y, wood] of [
    [-37, '#a06a40'],
    [-29, '#8e5c38'],
  ] as const) {
    rect(g, wood, -33, y, 66, 6)
    rect(g, '#6a4228', -33, y + 3, 66, 1)
    for (const x of [-24, 22]) rect(g, '#e0c890', x, y + 1, 1, 1)
  }
  poly(g, '#b87c4c', [-34, -19, 34, -19, 37, -12, -37, -12])
  rect(g, '#7a4c30', -37, -12, 74, 3)
  path(g, '#8a5836', 1, [-35, -16, 35, -16])
})

/** A watering can. */
const can = prop((g) => {
  path(g, '#2c6a7c', 4, [-8, -4, -20, -17])
  poly(g, '#8ad0dc', [-26, -15, -17, -22, -15, -19, -23, -12])
  for (const [x, y] of [
    [-23, -16],
    [-20, -18],
  ] as const)
    rect(g, '#1c4a58', x, y, 1, 1)
  g.strokeStyle = '#2c6a7c'
  g.lineWidth = 2.4
  g.beginPath()
  g.arc(9, -11, 7, -1.7, 1.6)
  g.stroke()
  poly(g, '#3a7a8c', [-9, -17, 9, -17, 8, 0, -8, 0])
  ell(g, '#1c4a58', 0, -17, 9, 2)
  rect(g, '#8ad0dc', -8, -12, 16, 1)
  rect(g, '#2c6a7c', -8, -5, 16, 1)
})

/** The first tree of a garden that was promised three thousand years ago: a sapling with two leaves, and then no longer. */
export const garden: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_rootsbg', T)
  const k = sm(t / 2.2)
  bloom(g, 160, lerp(186, 110, k), 50 + 80 * k, '#a8ff90', '#fff4c0', 0.3 + 0.4 * k)
  bed(S, 160, 204)
  appleTree(S, 160, 203, { s: lerp(0.1, 1, k), grows: true })
  // She had asked for a bench, and a can.
  footing(g, 250, 212, 36)
  bench(S, 250, 211)
  footing(g, 84, 212, 16)
  can(S, 84, 212)
  // Blossom that has already had its minute.
  for (let i = 0; i < 24; i++) {
    const fall = (0.16 * T + hx(i, 1, 97)) % 1
    const x = 60 + 200 * hx(i, 2, 97) + 10 * Math.sin(2 * T + i)
    rect(g, rgba('#ffe0ea', k * (1 - 0.5 * fall)), Math.round(x), Math.round(70 + 130 * fall), 2, 1)
  }
}
