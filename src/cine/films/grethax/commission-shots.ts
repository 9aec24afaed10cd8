// Shots of the guest on the sofa, the machine of answers, the forge and the furnace.
import { poseOf } from '../../../art/people/figure/pose.ts'
import {
  BG,
  between,
  eIn,
  ell,
  eOut,
  expressSide,
  flash,
  glow,
  grip,
  handOf,
  hx,
  LH,
  LW,
  lerp,
  lighter,
  line,
  path,
  placed,
  planet,
  poly,
  prop,
  rect,
  rgba,
  ring,
  seg,
  sm,
  vignette,
} from '../../kit.ts'
import type { ShotPainter } from '../../shots.ts'
import type { CineStage, FigureOptions } from '../../stage.ts'
import { shipCity } from './arrival.ts'
import { bloom, bodyOf, flames, flatRing, footing, limb, orbiting, shed, sized, standing, TURN } from './brush.ts'
import { appleTree } from './props.ts'
import { pagoda } from './skies.ts'

const VIOLET = '#a070ff'

/** The sofa of the parlour car, with a cushion in its corner. */
const sofa = prop((g) => {
  const [velvet, light, dark, gold] = ['#8a2434', '#b8404c', '#541420', '#d8a850']
  for (const leg of [-38, 34]) rect(g, gold, leg, -5, 4, 5)
  poly(g, dark, [-40, -18, -38, -46, -14, -52, 14, -52, 38, -46, 40, -18])
  poly(g, velvet, [-37, -18, -35, -44, -13, -49, 13, -49, 35, -44, 37, -18])
  path(g, gold, 1.5, [-40, -18, -38, -46, -14, -52, 14, -52, 38, -46, 40, -18])
  // Buttons draw the velvet in.
  for (let i = 0; i < 5; i++) {
    const x = -24 + 12 * i
    path(g, dark, 1, [x - 6, -45, x, -36, x + 6, -45])
    ell(g, gold, x, -36, 1.2, 1.2)
  }
  rect(g, light, -38, -22, 76, 8)
  rect(g, dark, -1, -22, 1, 8)
  rect(g, dark, -38, -14, 76, 9)
  for (let x = -36; x < 38; x += 4) rect(g, gold, x, -7, 1, 3)
  for (const side of [-1, 1]) {
    ell(g, light, 41 * side, -21, 7, 9)
    ell(g, velvet, 41 * side, -21, 3.6, 5)
  }
})
const cushion = prop((g) => {
  poly(g, '#d8a850', [-10, -10, 0, -9, 10, -10, 9, 0, 10, 10, 0, 9, -10, 10, -9, 0])
  poly(g, '#f0d080', [-8, -8, 8, -8, 7, 0, -7, 0])
  ell(g, '#541420', 0, 0, 1.6, 1.6)
})

const SITTING = poseOf([4, 2, [10, 44], [34, 78], [72, -6], [80, 2]])

/** The guest is a picture of light, between two who know her. */
export const guest: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('parlor', T, { moving: true })
  footing(g, 160, 196, 64)
  sofa(S, 160, 196, { s: 1.35 })
  cushion(S, 196, 154, { s: 1.35, rot: 0.32 })
  const k = sm(t / 0.8)
  const flicker = 1 - 0.12 * Math.max(0, Math.sin(17 * T) * Math.sin(3 * T))
  lighter(g, () => {
    glow(g, 160, 140, 74, VIOLET, 0.5 * k * flicker)
    glow(g, 160, 196, 40, VIOLET, 0.35 * k)
  })
  const her = { k: 2, s: 0.6, pose: SITTING, v: { mood: 'sly' } } as const
  S.fig('flyhusi', 152, 203, { ...her, a: 0.85 * k * flicker, tint: VIOLET, ta: 0.3 })
  for (let y = 96; y < 204; y += 3) rect(g, rgba('#e0c8ff', 0.14 * k), 132, y + Math.floor((6 * T) % 3), 56, 1)
  standing(S, 'quainyk', 66, 206, { k: 2, s: 0.6, pose: between('stand', 'guard', 0.3 * seg(t, 0.2, 0.6)), v: { mood: 'blank' } })
  standing(S, 'lablun', 254, 206, { k: 2, s: 0.6, flip: true })
}

/** The ship's bow before its first row of houses: planks that run up to a gilt tip, and a tower with a lamp. */
function bow(g: CineStage['g']): void {
  poly(g, '#3a2c34', [2, 148, -30, 143, -62, 126, -54, 154, -30, 184, 2, 198])
  for (let i = 0; i < 9; i++) {
    const [y, tip] = [151 + 5 * i, 52 - 0.7 * i * i]
    poly(g, i % 2 ? '#6e4a3a' : '#7e5844', [2, y, -0.5 * tip, y - 4 + 0.3 * i, -tip, y - 20 + 1.6 * i, -tip + 2, y - 15 + 1.6 * i, -0.5 * tip, y + 0.3 * i, 2, y + 4]) // biome-ignore format: one plank
  }
  path(g, '#f0c868', 2, [2, 147, -30, 142, -62, 125])
  ell(g, '#f0c868', -62, 124, 4, 4)
  rect(g, '#c8b494', -13, 92, 26, 56)
  rect(g, '#e4d8c0', -13, 92, 9, 56)
  for (const [y, w] of [
    [132, 44],
    [112, 38],
    [92, 32],
  ] as const) {
    pagoda(g, 0, y, w, 11, '#8a3a30', '#f0c868')
    for (const x of [-8, 3]) rect(g, '#ffd880', x, y + 5, 5, 7)
  }
}

/** What she shows: the train comes in at a quay that has been under way for three thousand years. */
export const arrival: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('space', T, { drift: 6 })
  planet(g, 52, 70, 30, 'blue', T)
  // A city under sail, its windows lit.
  g.save()
  g.translate(66, 20 + Math.round(2 * Math.sin(0.7 * T)))
  g.save()
  g.beginPath()
  g.rect(0, -30, 400, 260)
  g.clip()
  shipCity(g)
  g.restore()
  bow(g)
  lighter(g, () => {
    for (let i = 0; i < 46; i++) {
      const [x, y] = [-20 + 300 * hx(i, 1, 53), 122 + 34 * hx(i, 2, 53)]
      rect(g, rgba('#ffc860', 0.7 + 0.3 * Math.sin(2 * T + i)), Math.round(x), Math.round(y), 3, 4)
      if (i % 5 === 0) glow(g, x, y, 22, '#ffb050', 0.5)
    }
  })
  g.restore()
  const x = lerp(-90, 70, eOut(t / 3))
  lighter(g, () => {
    for (const y of [208, 213]) line(g, rgba('#9ae8ff', 0.7), 1, -60, y, 130, y)
    glow(g, x + 40, 210, 40, '#9ae8ff', 0.4)
  })
  expressSide(S, x, 198, { s: 0.8, cars: 3 })
  // The town's lamps shine on its roofs.
  placed(g, Math.round(x), 198, 0, 0.8, () => {
    for (const left of [-110, -228, -346]) rect(g, '#ffe0a0', left, -28, 112, 2.5)
    path(g, '#ffe0a0', 2.5, [0, -31, 30, -31, 49, -14])
    rect(g, '#ffe0a0', 8, -48, 14, 2.5)
  })
  // A picture of light, as she is one.
  for (let y = 0; y < LH; y += 3) rect(g, rgba(VIOLET, 0.1), 0, y, LW, 1)
  vignette(g, 0.5, '#2a0a5a')
}

const jaw = prop((g) => {
  path(g, '#6a7694', 5, [5, 62, 4, 0, -4, -12, -12, -34, -3, -58])
  path(g, '#c8d8f4', 1, [4, 58, 3, 0, -5, -12, -13, -34, -4, -56])
})
const pivot = prop((g) => {
  ell(g, '#8a6a30', 0, 0, 5, 5)
  ell(g, '#e8b860', 0, 0, 3, 3)
})

/** The smith's tongs, which have something to apologise for. */
export const tongs: ShotPainter = (S) => {
  const open = 0.1 + 0.05 * Math.sin(2.4 * S.T)
  for (const side of [-1, 1]) jaw(S, 0, -34, { rot: side * open, flip: side < 0 })
  pivot(S, 0, -36)
}

/** A coin that turns over her thumb: what somebody else would have asked for. */
export const deposit: ShotPainter = ({ g, t, T }) => {
  const up = 26 * Math.abs(Math.sin(2.2 * t))
  const wide = 9 * Math.abs(Math.cos(7 * t))
  ell(g, '#5a3410', 0, -22 - up, wide + 2, 11)
  ell(g, '#f0b840', 0, -22 - up, wide + 1, 10)
  ell(g, '#ffe890', -0.2 * wide, -23 - up, 0.6 * wide, 6)
  lighter(g, () => glow(g, 0, -22 - up, 20, '#ffd870', 0.4 + 0.2 * Math.sin(14 * T)))
}

/** One of nine lamps along the front of the ring that hangs in the hangar. */
const lampOf = (i: number): readonly [x: number, y: number] => [160 + 25 * (i - 4), 60 + 17 * Math.sqrt(1 - ((i - 4) / 4.6) ** 2)]

/** A ring as wide as the hall, of plates and clamps, on three beams from the ceiling. Its middle is at the point. */
const steelRing = prop((g) => {
  const [dark, steel, light, gold] = ['#12283c', '#3a6c8c', '#8cc4dc', '#d8a850']
  for (const x of [-84, 0, 84]) {
    rect(g, dark, x - 6, -70, 12, 60)
    rect(g, steel, x - 4, -70, 8, 60)
    for (let y = -66; y < -14; y += 12) path(g, dark, 1.5, [x - 4, y, x + 4, y + 10])
    rect(g, gold, x - 8, -20, 16, 4)
  }
  for (const [col, w, shift] of [
    [dark, 18, 1],
    [steel, 13, 0],
    [light, 3, -5],
  ] as const) {
    g.strokeStyle = col
    g.lineWidth = w
    g.beginPath()
    g.ellipse(0, shift, 115, 17, 0, 0, TURN)
    g.stroke()
  }
  for (let i = 0; i < 28; i++) {
    const angle = ((i + 0.5) * TURN) / 28
    const [x, y] = [115 * Math.cos(angle), 17 * Math.sin(angle)]
    const aside = 5 * Math.cos(angle)
    line(g, i % 4 ? dark : gold, i % 4 ? 1.5 : 4, x - aside, y - 6, x + aside, y + 6)
  }
  for (let i = 0; i < 9; i++) {
    const [x, y] = lampOf(i)
    ell(g, dark, x - 160, y - 60, 6, 5.4)
  }
})

/** That ring, awake as far as `k`. */
function engineRing(S: CineStage, k: number): void {
  const { g, T } = S
  steelRing(S, 160, 60)
  lighter(g, () => flatRing(g, rgba('#ffc850', k * (0.75 + 0.2 * Math.sin(16 * T))), 4, 160, 60, 115, 0.148))
  for (let i = 0; i < 9; i++) {
    const [x, y] = lampOf(i)
    ell(g, k > 0.1 * i ? '#fff0b0' : '#3a5a6c', x, y, 3.4, 3)
  }
}

/** She pulls at threads, and something large begins to hum. */
export const threads: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_hangar', T)
  engineRing(S, seg(t, 1.3, 2))
  const her = { k: 2, s: 0.62, pose: between('reach', 'cheer', 0.6 * seg(t, 0.4, 1.1)) } as const
  standing(S, 'flyhusi', 160, 200, her)
  const { x, y } = handOf(S, 'flyhusi', 160, 200, her)
  lighter(g, () => {
    for (let i = 0; i < 9; i++) {
      const way = eOut(seg(t, 1.1, 1.4 + 0.5 * hx(i, 2, 83)))
      if (!way) continue
      const [lampX, lampY] = lampOf(i)
      line(g, rgba('#ffd870', 0.4 + 0.4 * hx(i, 3, 83)), 1, x, y, lerp(x, lampX, way), lerp(y, lampY, way))
      glow(g, lerp(x, lampX, way), lerp(y, lampY, way), way < 1 ? 6 : 15 + 2 * Math.sin(9 * T + i), '#ffe08a', 0.9)
    }
    if (t < 1.1) return
    glow(g, x, y, 20 + 5 * Math.sin(23 * T), '#ffc840', 0.7 + 0.2 * Math.sin(31 * T))
    glow(g, x, 60, 90, '#ffc840', 0.16 * seg(t, 1.3, 2))
  })
}

/** The diviner comes down to where she has already been. */
export const diviner: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_hangar', T)
  const y = lerp(30, 126, eOut(t / 1.2)) + Math.sin(1.8 * T)
  footing(g, 160, 200, lerp(6, 15, eOut(t / 1.2)), 0.35)
  bloom(g, 160, y, 92, '#c88aff', '#f0c8ff', 0.7)
  lighter(g, () => {
    for (let i = 0; i < 3; i++) {
      const pulse = Math.sin(2.4 * T + 2 * i)
      ring(g, rgba('#e8c0ff', 0.5 + 0.25 * pulse), 1, 160, y, 64 + 14 * i + 3 * pulse)
    }
  })
  const mote = (i: number, front: boolean): void => {
    const angle = (i * TURN) / 8 + 1.1 * T
    if (Math.sin(angle) > 0 !== front) return
    const [px, py] = [160 + 74 * Math.cos(angle), y + 18 * Math.sin(angle)]
    ell(g, '#ffd060', px, py, 2.4, 2.4)
    lighter(g, () => glow(g, px, py, 9, '#ffd060', 0.8))
  }
  for (let i = 0; i < 8; i++) mote(i, false)
  const shows = eOut(seg(t, 1.5, 2))
  const her = {
    k: 2,
    s: 0.72,
    pose: shows ? between('open', 'reach', shows) : between('stand', 'open', 0.75 * eOut(t / 1.2)),
    v: { mood: shows ? 'smile' : 'gentle' },
  } as const
  S.fig('nemok', 160, y + 66, her)
  if (shows) {
    // The half of the answer that there was, on a card.
    const hand = handOf(S, 'nemok', 160, y + 66, her)
    placed(g, hand.x + 4, hand.y - 14, 0.1, shows, () => {
      rect(g, '#5a2a8a', -12, -17, 24, 34)
      rect(g, '#fff4dc', -10, -15, 20, 15)
      rect(g, '#e8c8ff', -10, 1, 20, 14)
      line(g, '#3a6a8c', 2, -8, -2, 8, -2)
      for (const x of [-6, 0, 6]) line(g, '#8a5a38', 2, x, -5, x, 0)
    })
    grip(S, 'nemok', 160, y + 66, her)
  }
  for (let i = 0; i < 8; i++) mote(i, true)
}

/** The mast dreams of being a forest. */
export const dream: ShotPainter = (S) => {
  const { g, t, T } = S
  const k = sm(t / 2.6)
  S.bg('lf_sky', 0)
  flash(g, '#4a2a8a', 0.45)
  rect(g, '#2c2c5c', -60, 190, LW + 120, LH - 190)
  rect(g, '#8a8ad0', -60, 190, LW + 120, 2)
  for (let i = -9; i < 10; i++) line(g, '#1c1c48', 1, 160 + 22 * i, 192, 160 + 44 * i, LH)
  // Roots have found their way between the planks.
  for (const [i, way] of [-86, -44, 40, 78].entries())
    limb(g, '#5a6a8a', [194, 198, 194 + 0.5 * way * k, 203 + 2 * i, 194 + way * k, 200 + 5 * (i % 3) + 6], 5, 1)
  lighter(g, () => {
    glow(g, 186, lerp(180, 90, k), 60 + 90 * k, '#c8ffb0', 0.6 * k)
    glow(g, 186, 194, 90 * k, '#a8ff90', 0.35 * k)
  })
  appleTree(S, 194, 196, { s: lerp(0.06, 0.86, k), grows: true })
  for (let i = 0; i < 22; i++) {
    const up = (0.2 * T + hx(i, 1, 49)) % 1
    ell(g, rgba('#e8ffc0', k * Math.sin(Math.PI * up)), 90 + 200 * hx(i, 2, 49) + 8 * Math.sin(T + i), 200 - 150 * up, 1.6, 1.6)
  }
  // The smith came to strike, and lets the hammer sink.
  const sunk = sm(seg(t, 0.9, 1.8))
  const him = { k: 2, s: 0.66, behind: true, pose: between('lift', 'stand', sunk) } as const
  const hand = handOf(S, 'lovos', 62, 204, him)
  placed(g, hand.x, hand.y, lerp(Math.PI - 0.3, 0.1, sunk), 1, () => {
    rect(g, '#5a3a24', -2, -6, 4, 30)
    rect(g, '#2a2a38', -9, 20, 18, 11)
    rect(g, '#a8b0c8', -9, 20, 18, 3)
  })
  standing(S, 'lovos', 62, 204, him)
}

/** The machine runs its light over whoever asks, line by line, and its drawers answer. */
export const weighed: ShotPainter = ({ g, t, T }) => {
  const y = 96 + 110 * (0.5 - 0.5 * Math.cos(1.7 * t))
  lighter(g, () => {
    poly(g, rgba('#7ae8ff', 0.05), [142, 30, 178, 30, 236, y, 84, y])
    rect(g, rgba('#b8f8ff', 0.75), 84, y, 152, 1)
    glow(g, 160, y, 60, '#7ae8ff', 0.14)
    for (let i = 0; i < 12; i++) {
      const [x, k] = [i % 2 ? 20 + 9 * i : 292 - 9 * i, (0.35 * T + hx(i, 1, 59)) % 1]
      rect(g, rgba('#9af4ff', Math.sin(Math.PI * k)), x, 200 - 150 * k, 8, 5)
      rect(g, rgba('#ffffff', Math.sin(Math.PI * k)), x + 1, 201 - 150 * k, 3 + 4 * hx(i, 2, 59), 1)
    }
  })
}

/** By the wrists and one knee from threads, the head down. */
const PUPPET = poseOf([2, 22, [-66, -146], [72, 158], [-6, 4], [62, -12]], 'puppet')

/** Two soldiers have come in without a sign from the conductor: they hang on her threads, until she lets go. */
export const thrown: ShotPainter = (S) => {
  const { g, t, T } = S
  const lets = 1.25
  g.save()
  S.shake(t, 3 * (seg(t, 0.3, 0.36) - seg(t, 0.36, 0.7)) + 3 * (seg(t, 1.5, 1.56) - seg(t, 1.56, 1.9)))
  S.bg('lf_matrix', T)
  const her = {
    k: 2,
    s: 0.66,
    pose: between('cheer', 'open', eOut(seg(t, lets - 0.1, lets + 0.15))),
    v: { mood: 'cool' },
  } as const
  const taut = 1 - seg(t, lets, lets + 0.25)
  for (const side of [-1, 1] as const) {
    // They are pulled up with a jerk, dangle, and drop.
    const x = 160 + 88 * side + 3 * Math.sin(3 * t + side) * taut
    const falls = eIn(seg(t, lets, lets + 0.28))
    const up = 34 * eOut(seg(t, 0, 0.36)) * (1 - falls)
    const down = seg(t, lets + 0.2, lets + 0.5)
    const pose = down ? (side < 0 ? between('sink', 'faint', down) : between('sink', 'lie', down)) : PUPPET
    const him = { k: 2, s: 0.62, pose, flip: side > 0, v: { closed: down > 0 } } as const
    footing(g, x, 204, 20 - 0.2 * up + 12 * down, 0.4)
    S.fig('knight', x, 204 - up, him)
    if (taut <= 0) continue
    const hands = [handOf(S, 'knight', x, 204 - up, him, 1), handOf(S, 'knight', x, 204 - up, him, -1)]
    const knee = { x: x - 15 * side, y: 204 - up - 32 }
    const hers = handOf(S, 'flyhusi', 160, 204, her, side)
    lighter(g, () => {
      for (const [i, at] of [...hands, knee].entries()) {
        // Over the rail above the light, as in any theatre.
        const over = x + 7 * (i - 1)
        line(g, rgba('#ffd870', 0.8 * taut), 1, at.x, at.y, over, -4)
        line(g, rgba('#ffd870', 0.5 * taut), 1, hers.x, hers.y, 160 + side * (26 + 5 * i), -4)
        glow(g, at.x, at.y, 7, '#ffe08a', taut)
      }
    })
  }
  standing(S, 'flyhusi', 160, 204, her)
  lighter(g, () => {
    for (const side of [-1, 1] as const) {
      const hand = handOf(S, 'flyhusi', 160, 204, her, side)
      glow(g, hand.x, hand.y, 16, '#ffd870', taut)
    }
    glow(g, 160, 156, 60, '#c88aff', 0.35 + 0.3 * taut)
  })
  g.restore()
  flash(g, '#d8b0ff', 1 - t / 0.25)
}

/** Where its boughs end: round the fire, on both sides. */
const TIPS = [
  [58, 118],
  [74, 68],
  [112, 40],
  [208, 40],
  [246, 68],
  [262, 118],
] as const

/** Its boughs as points from the ground on, `k` of their length. */
const boughs = (k: number): readonly (readonly number[])[] =>
  TIPS.map(([tipX, tipY], i) => {
    const aside = i - 2.5
    return Array.from({ length: 31 }, (_, n) => {
      const way = (n / 30) * k
      const [up, out] = [seg(way, 0, 0.4), seg(way, 0.3, 1)]
      return [
        lerp(160 + 5 * aside, tipX, out ** 1.2) + 2 * Math.sin(9 * way + i) * out,
        lerp(lerp(196, 136 + 3 * Math.abs(aside), up), tipY, Math.sin((Math.PI / 2) * out)),
      ]
    }).flat()
  })

/** Seconds until a tree of sap has all its boughs, and until it has its leaves too. */
const [RISEN, GROWN] = [2.1, 2.5]

/** It has left the ground as far as `age`. */
const sapTree = prop(
  (g, { age }: { age: number }) => {
    const t = GROWN * age
    const veins = boughs(sm(t / RISEN))
    const spread = eOut(t / 0.7)
    const roots = TIPS.map((_, i) => {
      const aside = (i - 2.5) * spread
      const deep = 205 + 5 * ((i * 2) % 3) - 2 * Math.abs(aside)
      return [160 + 5 * (i - 2.5), 193, 160 + 13 * aside, 199, 160 + 26 * aside, deep - 2, 160 + 38 * aside, deep]
    })
    for (const [col, thick, thin] of [
      ['#7a3c10', 15, 5],
      ['#d88828', 11, 3],
      ['#ffd868', 4, 1.5],
    ] as const)
      for (const pts of [...roots, ...veins]) limb(g, col, pts, thick, thin)
    // The bark has rings, like any tree's.
    for (const pts of veins) {
      for (const n of [3, 7, 11, 15]) {
        const [x, y] = pts.slice(2 * n)
        path(g, '#a85c18', 1, [x - 4, y + 1, x, y + 3, x + 4, y + 1])
      }
    }
    veins.forEach((pts, i) => {
      const side = i < 3 ? -1 : 1
      // Twigs, and leaves of light on each.
      for (const [n, turn] of [
        [19, 0.5],
        [23, 2.1],
        [27, 0.8],
        [30, 1.5],
      ] as const) {
        const bud = seg(t, 1.2 + 0.03 * n, 1.6 + 0.03 * n)
        if (!bud) continue
        const [x, y] = [pts[2 * n], pts[2 * n + 1]]
        const [px, py] = [x + side * 17 * bud * Math.cos(turn), y - 17 * bud * Math.sin(turn)]
        limb(g, '#b8601c', [x, y, px, py], 3, 2)
        for (const [j, aside] of [0, 1.3, -1.3].entries()) {
          const [leafX, leafY] = [px + 6 * bud * Math.cos(turn + aside) * side, py - 6 * bud * Math.sin(turn + aside)]
          const col = ['#ffd850', '#f0a830', '#ffec98'][(i + j) % 3]!
          ell(g, col, leafX, leafY, 7 * bud, 3.8 * bud, -side * (turn + aside))
        }
      }
    })
  },
  { fine: 16 },
)

/** A tree of sap, so many seconds after it has left the ground, with the light that runs through it. */
function goldenTree(S: CineStage, t: number): void {
  const { g, T } = S
  const k = sm(t / RISEN)
  bloom(g, 160, 196, 50 + 60 * k, '#ffb030', '#fff0a0', 0.6 * k)
  sapTree(S, 0, 0, { age: Math.min(1, t / GROWN) })
  lighter(g, () => {
    for (const [i, pts] of boughs(k).entries()) {
      for (let n = 0; n < 3; n++) {
        const at = 2 * Math.floor(30 * ((0.5 * T + n / 3 + 0.13 * i) % 1))
        glow(g, pts[at], pts[at + 1], 8, '#fff4c0', 0.8 * k)
      }
    }
  })
}

/** The sap leaves the fire and goes home: up from its roots, through a trunk, into boughs that bud. */
export const sap: ShotPainter = (S) => {
  S.bg('lf_forge', S.T)
  goldenTree(S, S.t)
}

const AUTUMN = ['#e89a30', '#c8582a', '#f4cc58', '#9a5428', '#f0b040']

/** The tree steps down from its roots as a deer. It doesn't fall: it sheds itself as in autumn, and somebody has it on film. */
export const deer: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_forge', T)
  const [born, bare] = [seg(t, 0.3, 0.5), seg(t, 1.9, 3)]
  if (born < 1) goldenTree(S, 4)
  if (born) {
    footing(g, 178, 198, 56, 0.45 * (1 - bare))
    const gone = seg(t, 1.7, 2)
    // Still of light, and then of what it is made of.
    if (gone < 1) S.foe('ebon', 178, 200, 152, { a: born * (1 - gone), tint: '#ffe08a', ta: 1 - seg(t, 0.5, 1) })
  }
  lighter(g, () => {
    glow(g, 172, 120, 130, '#ffd870', Math.sin(Math.PI * seg(t, 0.1, 0.9)))
    glow(g, 178, 124, 110, '#ffc050', 0.5 * Math.sin(Math.PI * seg(t, 0.9, 3.4)))
  })
  const leaves = bodyOf('ebon', 152, 5)
  shed(
    g,
    t,
    leaves.length,
    AUTUMN,
    194,
    (i) => {
      const [x, y] = leaves[i]!
      return [178 + x, 200 + y, 1.85 + 0.9 * hx(i, 1, 48) * (1 + y / 240)]
    },
    4.6,
    0.5,
  )
  // What is left of it is a branch.
  const left = seg(t, 2.9, 3.4)
  if (left) {
    lighter(g, () => glow(g, 178, 196, 50, '#ffd070', 0.5 * left))
    for (const pts of [
      [140, 200, 166, 194, 190, 197, 218, 190],
      [172, 195, 180, 182, 192, 178],
      [190, 197, 204, 204, 214, 205],
    ])
      path(g, rgba('#ffd880', left), 3, pts)
  }
  standing(S, 'dashas', 62, 200, {
    k: 2,
    s: 0.58,
    pose: between('stand', 'reach', 0.7 * sm(t / 0.8)),
    v: { mood: 'smile', mouth: 'open' },
  })
}

/** A soldier has asked for something, and was given it at once. */
export const soldier: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_furnace', T)
  const k = sm(seg(t, 1.5, 3.1))
  standing(S, 'taiplo', 84, 204, { k: 2, s: 0.62, pose: between('stand', 'reach', seg(t, 1, 1.5)) })
  const shiver = k > 0 && k < 1 ? Math.sin(53 * t) * 1.6 : 0
  footing(g, 226, 204, 34)
  if (k < 1)
    S.fig('knight', 226 + shiver, 204, { k: 2, s: 0.62, flip: true, pose: between('stand', 'sink', seg(t, 0.3, 1)), a: 1 - k })
  if (k > 0) {
    sized(g, 226 + shiver, 206, lerp(110, 136, k) / 136, () => {
      S.foe('reaver', 0, 0, 136, { a: k })
      S.foe('reaver', 0, 0, 136, { a: k * (1 - k), tint: VIOLET })
    })
  }
  bloom(g, 160, 140, 26 + 60 * k, '#7a3aff', '#d8a8ff', 0.2 + 0.6 * k)
  orbiting(g, T, 14, 226, 150, [50, 44], '#c89aff', k)
}

const FIRE = ['#ff7a20', '#ffb030', '#ffe080']

/** Her neck gives: the head sinks to the shoulder, step by step. */
const SNAPPED = [0, 14, 30, 46].map((head) => poseOf([-0.1 * head, head, [0, 0], [0, 0], [0, 0], [0, 0]], `snapped ${head}`))

/** Nobody is behind her face any more: her head hangs, and there is light in what she wore. */
function tipped(S: CineStage, y: number, k: number, o: FigureOptions = {}): void {
  const her = { k: 2, s: 0.62, ...o } as const
  S.fig('taiplo', 160, y, { ...her, pose: SNAPPED[Math.round(3 * k)]!, v: k > 0.5 ? { mood: 'blank' } : undefined })
  if (k) lighter(S.g, () => glow(S.g, 160, y - 78, 24 * k, '#ffd070', 0.8 * (her.a ?? 1)))
}

/** A head tips like the lid of a kettle. */
export const snap: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_furnace', T)
  const k = sm(seg(t, 1, 2.4))
  bloom(g, 160, 190, 40 + 110 * k, '#ff6a18', '#ffc040', k)
  flames(g, T, 17, 30, 290, 216, 60 + 60 * k, FIRE, k)
  footing(g, 160, 204, 21)
  tipped(S, 204, eOut(seg(t, 0.85, 1.1)))
  flames(g, T + 3, 17, -20, 340, 218, 16 + 30 * k, FIRE, k)
}

/** The face that everybody was glad to see goes first. */
export const blaze: ShotPainter = (S) => {
  const { g, t, T } = S
  S.bg('lf_furnace', T)
  const k = sm(t / 1.6)
  bloom(g, 160, 160, 220, '#ff6a18', '#ffb040', 0.85)
  flames(g, T, 35, -60, 380, 216, 140, ['#ff7a18', '#ffb040', '#fff0c0'])
  if (k < 1) {
    tipped(S, 204 + 34 * k, 1, { a: 1 - k })
    tipped(S, 204 + 34 * k, 1, { a: (1 - k) * k, tint: '#ff8a20' })
  }
  // Somebody else is in there, and larger.
  const other = sm(seg(t, 0.9, 1.9))
  if (other) {
    S.foe('thequenes', 160, 214, 190, { a: 0.72 * other, tint: '#2a0c06', ta: 1 })
    eyes(S, 160, 214, 190, other)
  }
  flames(g, T + 5, 35, -60, 380, 222, 62, ['#ff6a10', '#ffa030', '#ffe8a0'])
  flash(g, '#ffffff', 1 - t / 0.2)
}

/** Where the face was, two eyes are open. */
export const behindTheFace: ShotPainter = (S) => {
  const { g, t, T } = S
  BG.lf_void(g, T, {})
  const k = sm(t / 1.2)
  lighter(g, () => {
    glow(g, 70, 130, 130, '#ff7a20', 0.42 * k)
    glow(g, 250, 120, 130, '#8a3aff', 0.5 * k)
  })
  // The two lights draw her edges.
  S.foe('thequenes', 158, 213, 190, { a: 0.9 * k, tint: '#e0702c', ta: 1 })
  S.foe('thequenes', 162, 213, 190, { a: 0.9 * k, tint: '#9a5aff', ta: 1 })
  S.foe('thequenes', 160, 214, 190, { a: k, tint: '#000000', ta: 0.72 })
  eyes(S, 160, 214, 190, k)
  vignette(g, 0.7)
}

/** Golden eyes in the shadow of a foe of this size that stands on the point. */
export function eyes({ g, T }: CineStage, x: number, y: number, size: number, a: number): void {
  const open = Math.sin(0.7 * T) > -0.985 ? 1 : 0.2
  for (const side of [-1, 1]) {
    const [ex, ey] = [x + size * (-0.0645 + 0.03 * side), y - 0.412 * size]
    ell(g, rgba('#ffe070', a), ex, ey, 2.6, 1.5 * open)
    lighter(g, () => glow(g, ex, ey, 11, '#ffc030', 0.9 * a))
  }
}
