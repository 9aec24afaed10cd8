// What heroes are known for: one move each, and what comes of it. The signal's television and the plain entrance show it.
import type { Context } from '../../art/canvas.ts'
import type { PoseName } from '../../art/people/figure/pose.ts'
import type { Look } from '../../art/people/look.ts'
import { billow, blaze, FIRE, impact, lightning, SMOKE } from '../../cine/kit/elements.ts'
import { Ragefleth } from '../../cine/spirits/ragefleth.ts'
import { CHARS } from '../../core/content/heroes.ts'
import { smugCabbage } from '../blast/props/creatures.ts'
import { bat } from '../blast/props/things.ts'
import * as Kit from './kit.ts'
import * as Forces from './props/forces.ts'
import { bunny, crowd } from './props/town-things.ts'

const { ell, eOut, hx, LH, LW, lerp, lighter, line, path, placed, poly, rect, rgba, seg, shine } = Kit
const { cos, sin, PI } = Math
const WHITE = '#ffffff'

/**
 * One frame's worth of facts for a paint. `T` runs on through the whole act and drives what loops,
 * such as swaying, flickering and wrapping; `t` and `k` are tied to the moment of the deed and
 * drive what happens once. The paints keep nothing between frames, so a picture follows from these
 * numbers alone and can be drawn for any moment, in any order.
 */
export interface Done {
  readonly g: Context
  readonly S: Kit.CineStage
  readonly T: number
  /** Seconds since it was done; less than 0 before. */
  readonly t: number
  /** Runs from 0 to 1 in the first half second. */
  readonly k: number
  /** The hand that does it, and the middle of the breast. */
  readonly hand: Kit.Point
  readonly x: number
  readonly y: number
  /** The hero, and how they stand. */
  readonly who: Look
  readonly how: Kit.FigureOptions
}

type Paint = (D: Done) => void

/**
 * A deed is data plus two paints: `behind` draws what belongs at the hero's back, such as fire, a
 * moon or a spirit, and `before` what may cover them, such as a thrown ball, petals or the blink.
 * Both get the same `Done`, so a thing split between the two, like a card and the spirit that
 * comes out of it, stays in step through `t`.
 */
export interface Deed {
  readonly from?: PoseName
  readonly to: PoseName
  readonly x?: number
  readonly v?: Look
  /** What they wear and the deed paints by itself. */
  readonly free?: string
  /** How much of their place is behind them, and from where on the camera glides: something may stand in the way. */
  readonly near?: number
  readonly pan?: number
  /** Where in their place the pass finds them. */
  readonly at?: readonly [x: number, y: number]
  /** What they look like once it is done. */
  readonly then?: () => Look
  readonly behind?: Paint
  readonly before?: Paint
}

/** Over the whole picture, however small it is drawn. */
const veil = (g: Context, col: string, a: number): void => {
  // The box runs from -200 to 520 across and from -200 to 440 down, well past a picture of 320 by
  // 240, so a shifted or shrunken stage shows no bare edge. Strengths of 0 or less draw nothing,
  // and `blink` leans on that.
  if (a > 0) rect(g, rgba(col, a), -200, -200, 720, 640)
}

/** A blink of light at the moment itself. */
const blink = (g: Context, col: string, t: number): void => {
  // Starts at 0.6, is 0.3 after a tenth of a second and reaches 0 at 0.2; from then on the number
  // is negative and `veil` drops it. The test for `t` is needed because before the moment the same
  // sum would give more than 0.6.
  if (t >= 0) veil(g, col, 0.6 * (1 - t / 0.2))
}

/** What `paint` draws around the point 0, 0 is cut through; the halves fly apart, and lie on the floor in the end. */
export function halves(g: Context, x: number, y: number, angle: number, t: number, paint: (side: 1 | -1) => void): void {
  for (const side of [-1, 1] as const) {
    // The fall is y + 150k², so this is the time at which a half reaches 210. From y = 108 that is
    // the root of 102 / 150, about 0.82 seconds. A start below 210 would ask for the root of a
    // negative number, hence the 0, which leaves the halves where they are.
    const landed = Math.sqrt(Math.max(0, 210 - y) / 150)
    const k = Math.min(t, landed)
    // Drift, fall and turn all hang on the capped `k`, so they stop together on landing. The
    // shared 20 pushes both halves along with the blow: the left one moves by -40k, the right one
    // by 80k. After 0.82 seconds each has turned by about 1.57, a quarter turn, and lies on its
    // side.
    placed(g, x + side * 60 * k + 20 * k, y + 150 * k * k, angle + 1.9 * side * k, 1, () => {
      g.beginPath()
      // The clip is set inside the turned space of the half, so the cut runs through 0, 0 at the
      // slant of `angle` and travels with the piece. It reaches 80 to each side: whatever `paint`
      // draws farther out is lost. `paint` runs twice a frame, once for each side, and must draw
      // the same thing both times for the halves to match.
      g.rect(side > 0 ? 0 : -80, -80, 80, 160)
      g.clip()
      paint(side)
    })
  }
}

/** Whoever signed for an inner double calls it: the card breaks, and it steps out of the picture to the point. */
const called =
  (id: string, at: number): Paint =>
  ({ g, T, t, k }) => {
    if (t < 0) return
    const { ART, baseOf, draw } = Ragefleth
    const spirit = baseOf(id) ?? ''
    shine(g, at, 110, 130 * k, ART[spirit].col, 0.8)
    // The spirit grows from 90 to 178 during the first half second while it bobs by 3 on the
    // running clock. It is flipped when it stands right of 160, the middle of a picture 320 wide.
    draw(g, spirit, at, 224 + 3 * sin(2 * T), lerp(90, 178, k), { t: T, flip: at > 160 })
    Kit.shards(g, 0.5 * t, at, 120, 14, 4, '#a8d0ff', 90)
  }

const card: Paint = ({ g, t, hand }) => {
  // The card's own clock starts half a second before the moment and is held at 0 until then. The
  // card stays 0.12 seconds past the moment, while `called` begins at 0, so the two overlap
  // briefly and there is no frame without either.
  if (t < 0.12) placed(g, hand.x, hand.y - 14, 0, 1.8, () => Kit.rageflethCard(g, 0, 0, Math.max(0, t + 0.5), 0.5))
}

/** Things that rise, or fall with a `speed` below 0, all over the picture. */
function many(T: number, n: number, speed: number, paint: (x: number, y: number, i: number) => void): void {
  for (let i = 0; i < n; i++) {
    // The remainder keeps the sign of its left side, so a falling thing would get a negative
    // place; adding 1 and taking the remainder again brings it back into 0 to 1. With a speed of
    // -0.6, T = 1 and a start of 0.3: -0.3 becomes 0.7. A growing `k` means a smaller y, which is
    // why a speed above 0 rises.
    const k = (((speed * T + hx(i, 1, 77)) % 1) + 1) % 1
    paint(400 * hx(i, 2, 77) - 40 + 8 * sin(2 * T + i), LH * (1 - k), i)
  }
}

/**
 * Five waving lines, 9 apart, with notes that travel along them. The notes use the same wave as
 * the lines, so a change to one formula has to be made in the other too, or the notes leave their
 * lines.
 */
const staff = (g: Context, T: number, col: string): void => {
  for (let row = 0; row < 5; row++) {
    const points: number[] = []
    for (let x = -80; x <= 400; x += 20) points.push(x, 74 + 9 * row + 14 * sin(0.024 * x + 2 * T))
    path(g, rgba(col, 0.7), 1.5, points)
  }
  for (let i = 0; i < 12; i++) {
    // Twelve notes 40 apart fill exactly the 480 after which they wrap, so the row has no gap
    // where a note jumps from 400 back to -80. Both ends lie outside the picture, so the jump is
    // not seen.
    const x = ((40 * i + 60 * T) % 480) - 80
    const y = 74 + 9 * (i % 5) + 14 * sin(0.024 * x + 2 * T)
    ell(g, '#fff0d0', x, y, 6, 4.5, -0.4)
    line(g, '#fff0d0', 2, x + 5, y - 1, x + 5, y - 22)
  }
}

/** A heart cut like a jewel: each face has its own light. */
const jewel = Kit.thing((g) => {
  // Sixteen steps round a heart curve, with the first point repeated as the seventeenth so that
  // the last face has an end. The minus turns the curve over, because y grows downwards: step 0
  // gives the notch at y = -25 and step 8 the tip at y = 83.
  const points = Array.from({ length: 17 }, (_, i) => {
    const a = (2 * PI * i) / 16
    return [78 * sin(a) ** 3, -(64 * cos(a) - 25 * cos(2 * a) - 10 * cos(3 * a) - 4 * cos(4 * a))] as const
  })
  const tones = ['#ff6ab0', '#ff90c8', '#ffb8dc', '#ff80bc', '#e84898', '#d03488', '#e85aa4', '#f878b8']
  for (const [i, [x, y]] of points.slice(0, 16).entries()) {
    const [nextX, nextY] = points[i + 1]
    // Each face is a triangle from one shared middle to an edge of the outline. The pale one laid
    // over it is the same face at 0.6 of the size, so the strong tones stay in sight only as a cut
    // border.
    poly(g, tones[(i + 4) % 8], [0, -6, x, y, nextX, nextY])
    poly(g, i % 2 ? '#ffd8ec' : '#ffc4e2', [0, -6, 0.6 * x, 0.6 * y - 2, 0.6 * nextX, 0.6 * nextY - 2])
  }
})

const baseball = Kit.thing((g) => {
  ell(g, '#f4efe4', 0, 0, 9, 9)
  for (const side of [-1, 1]) Kit.arc(g, '#d03038', 1.4, 11 * side, 0, 7, 8, side > 0 ? 2 : -1.1, side > 0 ? 4.3 : 1.1)
})

/**
 * The rings go from the largest to the smallest, since each covers the middle of the one before.
 * They are narrower than high, as a disc is when seen a little from the side.
 */
const target = Kit.thing((g) => {
  for (const [r, col] of [
    [36, '#c83038'],
    [29, '#f4ecdc'],
    [22, '#c83038'],
    [15, '#f4ecdc'],
    [8, '#c83038'],
  ] as const)
    ell(g, col, 0, 0, 0.86 * r, r)
})

const raygun = Kit.thing((g) => {
  rect(g, '#303868', -2, 1, 5, 8)
  rect(g, '#e04858', -4, -5, 16, 7)
  rect(g, '#ff8088', -4, -5, 16, 2)
  rect(g, '#f0e8ff', 12, -4, 8, 4)
  ell(g, '#60e0ff', 21, -2, 3, 4)
})

/**
 * The foot stands at 0, 0 and the cup rises to -33, so whoever places it gives the point it stands
 * on, such as a hand.
 */
const trophy = Kit.thing((g) => {
  for (const side of [-1, 1]) Kit.arc(g, '#e8a830', 3, 12 * side, -24, 5, 6)
  poly(g, '#ffd050', [-12, -32, 12, -32, 8, -14, 3, -9, -3, -9, -8, -14])
  poly(g, '#fff0a0', [-9, -30, -4, -30, -3, -14, -6, -16])
  rect(g, '#ffe890', -13, -33, 26, 3)
  rect(g, '#d89020', -2, -9, 4, 6)
  rect(g, '#a86818', -8, -4, 16, 5)
  Kit.star5(g, 1, -22, 5, 0, '#e89020')
})

/** The card that Blipefor leaves for what she takes. */
const calling = Kit.thing((g) => {
  rect(g, '#f8f4e4', -13, -17, 26, 34)
  for (let i = 0; i < 3; i++) rect(g, '#8a8078', -9, -12 + 6 * i, 18 - 5 * (i % 2), 2)
  ell(g, '#d82838', 2, 10, 5, 4)
  poly(g, '#d82838', [-3, 8, -2, 1, 2, 6, 6, 1, 7, 8])
})

const needle = Kit.thing((g) => {
  poly(g, '#a8b4c8', [-12, -2.5, 22, 0, -12, 2.5])
  ell(g, '#e8f0fc', -9, 0, 4, 3)
  ell(g, '#5a6478', -9, 0, 2, 1.2)
})

const padlock = Kit.thing((g) => {
  Kit.arc(g, '#a8b8d0', 4, 0, -14, 9, 11, PI, 2 * PI)
  rect(g, '#ff50c0', -14, -14, 28, 22)
  rect(g, '#ff9ae0', -14, -14, 28, 4)
  ell(g, '#3a0828', 0, -5, 3, 3)
  rect(g, '#3a0828', -1, -4, 2, 8)
})

const boulders = ['#5a4a48', '#6e5a50'].map((col) =>
  Kit.thing((g) => {
    poly(g, col, [-9, -5, 0, -10, 9, -6, 10, 5, -1, 9, -10, 5])
    poly(g, '#9a8270', [-7, -5, 0, -8, 6, -5, -2, -1])
  }),
)

/** By hero. */
export const DEEDS: Record<string, Deed> = {
  grobrax: {
    from: 'raise',
    to: 'strike',
    x: 92,
    free: 'bat',
    at: [112, 200],
    v: { mouth: 'open' },
    before({ g, S, T, t, hand }) {
      // The ball comes in, stays on the bat for the length of the blow, and goes to where it becomes a star.
      const met = { x: 214, y: 130 }
      // One path for the whole flight, with the blow at 0. Below 0 the ball comes in from x = 350,
      // outside the picture, to the meeting point, with a slight sag: at -0.5 it is at x = 282 and
      // 7.5 lower than at either end. From 0 on it is thrown to the place of the star.
      const way = (k: number): Kit.Point =>
        k < 0 ? { x: lerp(met.x, 350, -k), y: met.y - 30 * k * (1 + k) } : Kit.thrown(met, { x: 284, y: 66 }, k, 50)
      // The way in takes the last 0.35 seconds before the moment. Afterwards `k` rests at 0 until
      // 0.12, which is the ball staying on the bat, and gets to 1 at 0.8, where the ball gives way
      // to the twinkle.
      const k = t < 0 ? Math.max(-1, t / 0.35) : seg(t, 0.12, 0.8)
      for (let i = 9; i > 0 && k < 1; i--) {
        // The trail is the same path a little earlier. On the way out it is held at 0 or more, so
        // it starts at the bat and does not reach back into the way in. The loop counts down so
        // that the largest and brightest spot is painted last.
        const { x, y } = way(Math.max(-1, k < 0 ? k - 0.05 * i : Math.max(0, k - 0.045 * i)))
        ell(g, rgba('#ffe8a0', 0.7 - 0.07 * i), x, y, 10 - i, 10 - i)
      }
      // The swing fills the 0.12 seconds before the moment and ends exactly at 0, when the ball is
      // at the meeting point.
      bat(g, hand.x, hand.y, lerp(-0.9, 1.25, seg(t, -0.12, 0)), 1.8)
      const { x, y } = way(k)
      if (k < 1) {
        shine(g, x, y, 40, '#fff0b0', 0.6)
        baseball(g, x, y, k > 0 ? lerp(1.5, 0.6, k) : 1.5, 9 * T)
      } else Kit.twinkle(g, x, y, 22 + 6 * sin(7 * T), 1)
      const hit = t < 0 ? 0 : 1 - seg(t, 0, 0.3)
      if (hit <= 0) return
      shine(g, met.x, met.y, 100 * hit, '#ffe070', 1)
      Kit.star4(g, met.x, met.y, 60 * hit, '#fff8d8', 0.3)
      S.shake(t, 5 * hit)
    },
  },
  grobrax_p: {
    from: 'raise',
    to: 'kneel',
    x: 150,
    v: { mood: 'serious' },
    behind({ g, T, k }) {
      veil(g, '#180818', 0.3)
      blaze(g, 160, 232, 520, 90 + 90 * k, T)
      // The shield bends round him, and keeps a dark place free of the fire.
      ell(g, rgba('#2a0c10', 0.75 * k), 150, 226, 112, 150)
      shine(g, 150, 130, 120, '#ffb050', 0.7 * k)
    },
    before({ g, T, t, k }) {
      const glare = 0.7 + 0.3 * sin(6 * T)
      for (let row = 0; row < 2 && k > 0; row++) {
        const n = 13 + row
        // The angles cover the upper half of an oval, since y grows downwards. The second row has
        // 14 cells instead of 13, so around the top its cells sit over the gaps of the first.
        for (let i = 0; i < n; i++) {
          const a = PI + (PI * (i + 0.5)) / n
          // The shield grows from the crown to the ground. A cell near the top starts almost at
          // once, the first cell at the side starts at k = 0.3 and is done at exactly 1, so the
          // whole shield stands when `k` is full.
          const up = seg(k, 0.6 * Math.abs(i / n - 0.5), 0.7 + 0.6 * Math.abs(i / n - 0.5))
          const [x, y] = [150 + (112 + 22 * row) * cos(a), 228 + (150 + 24 * row) * sin(a)]
          // The seed changes four times a second, so the cells that flare as if struck hold for a
          // quarter of a second and then others take over.
          const hit = hx(i, row, 3 + Math.floor(4 * T)) > 0.7
          poly(g, rgba(hit ? '#fff0b0' : i % 2 ? '#ffc050' : '#e88828', up * (hit ? 0.95 : 0.75)), Kit.hexCorners(x, y, 14))
          lighter(g, () =>
            path(g, rgba('#fff0c0', 0.7 * up * glare), 2, [...Kit.hexCorners(x, y, 14), ...Kit.hexCorners(x, y, 14).slice(0, 2)]),
          )
        }
      }
      blaze(g, -20, 246, 130, 110 * k, T + 3)
      blaze(g, 330, 246, 130, 120 * k, T + 5)
      Kit.embers(g, T, 40, 5, 0, 320, 240)
      blink(g, '#ffa040', t)
    },
  },
  scar: {
    to: 'reach',
    x: 116,
    v: { mood: 'stern' },
    behind({ S, g, T, k, x }) {
      // The fire is behind him, and what he dreams stands up in it.
      shine(g, 190, 130, 190, '#ff7a20', 0.5 + 0.4 * k)
      blaze(g, 200, 222, 560, 90 + 70 * k, T)
      if (k > 0) S.foe('lithux_nightmare', 226, 232, 220, { a: k, tint: '#14060c', ta: 0.55 })
      shine(g, x, 110, 70, '#ffc080', 0.5)
    },
    before({ g, T, t, k, hand }) {
      Kit.embers(g, T, 30, 5, 0, 320, 240)
      placed(g, hand.x, hand.y, 0.3, 1, () => {
        // The tip at 52, 2, turned by 0.3, comes to about 49 right of the hand and 17 below it.
        // The point from which the cracks start is written out by hand to match, so a new length
        // or turn of the blade needs a new point there.
        poly(g, '#e8e4f0', [0, -3, 44, -1, 52, 2, 0, 3])
        Kit.rect(g, '#c83038', -6, -3, 10, 6)
      })
      // Where the point meets the dream it cracks, and light comes out.
      const [x, y] = [hand.x + 50, hand.y + 16]
      shine(g, x, y, 40 * k, '#ffe0a0', 1)
      for (let i = 0; i < 7 && k > 0; i++) {
        // Seven cracks, 0.9 apart, go nearly once round. Length and bend come from fixed seeds, so
        // a crack keeps its shape while `k` lengthens it: it runs straight to half its length, and
        // then on to an end that is off to one side.
        const a = 0.9 * i + 0.3
        const [r, bend] = [(30 + 34 * hx(i, 2, 6)) * k, a + 0.5 - hx(i, 1, 6)]
        const crack = [x, y, x + 0.5 * r * cos(a), y + 0.5 * r * sin(a), x + r * cos(bend), y + r * sin(bend)]
        lighter(g, () => path(g, '#ff8030', 5, crack))
        path(g, '#fff4d0', 2, crack)
      }
      Kit.spark(g, x, y, 18 + 4 * sin(20 * T), WHITE, k)
      blink(g, '#ffb060', t)
    },
  },
  skazhegy: {
    from: 'reach',
    to: 'lift',
    x: 206,
    v: { mood: 'stern' },
    behind({ g, x, k }) {
      // The moon is near, so that he stands out from it.
      ell(g, '#e8402c', x + 14, 86, 92, 92)
      ell(g, '#ff7048', x + 6, 78, 78, 78)
      shine(g, x + 14, 86, 150, '#ff5030', 0.3 + 0.4 * k)
    },
    before({ g, T, t, k, hand }) {
      placed(g, hand.x, hand.y, 0, 1.5, () => Kit.crackBlade(g, 0, 0, lerp(0.2, -1.45, k), 74, 1, k))
      shine(g, hand.x + 4, hand.y - 50, 60 * k, '#50ffb0', 0.6)
      many(T, 22, 0.2, (x, y, i) => ell(g, i % 2 ? '#ff8060' : '#ffe0d0', x, y, 2, 2))
      blink(g, '#a0ffd0', t)
    },
  },
  shozhim: {
    to: 'cheer',
    x: 150,
    // A function, so the look is read from the heroes when it is asked for and not while this
    // module loads.
    then: () => CHARS.shozhim.pinkLook ?? {},
    behind({ g, T, k, x }) {
      if (k <= 0) return
      veil(g, '#5a1058', 0.5 * k)
      shine(g, x, 112, 170 * k, '#ff70b8', 0.9)
      placed(g, x, 104 + 2 * sin(3 * T), 0.05 * sin(2 * T), k + 0.03 * sin(6 * T), () => jewel(g, 0, 0))
    },
    before({ g, S, t, x, y, who, how }) {
      if (t < 0) return
      // The light goes up her, and leaves the costume behind.
      const line = lerp(230, 30, t / 0.6)
      if (t < 0.6) {
        // The clip ends at the line, so `who` covers only what is above it, and below it stays
        // what was painted before. At t = 0.3 the line is at 130. The restore has to come before
        // the light and the rings, which reach below the line.
        g.save()
        g.beginPath()
        g.rect(0, -60, LW, line + 60)
        g.clip()
        // The figure is painted in the same place and with the same options, but without the `v`
        // that `how` may carry, so that `who` appears as it is.
        S.fig(who, x, y + 96, { ...how, v: undefined })
        g.restore()
        shine(g, x, line, 60, '#ffd0ec', 1)
        for (const [r, col] of [
          [46, '#ff70b8'],
          [40, WHITE],
        ] as const)
          Kit.arc(g, col, 3, x, line, r, 9, 0, PI)
      }
      for (let i = 0; i < 18; i++) {
        const out = eOut((t - 0.4) / 0.9)
        const a = (PI * i) / 9 + 0.2
        const far = 70 + 90 * hx(i, 2, 8)
        if (out > 0) Kit.heart(g, x + far * out * cos(a), 104 + far * out * sin(a) + 24 * out * out, 5 + (i % 3), '#ff90c8', 1)
      }
      blink(g, '#ffd0e8', t)
    },
  },
  blipefor: {
    from: 'reach',
    to: 'open',
    x: 140,
    near: 1.3,
    pan: 0.5,
    v: { mood: 'sly' },
    behind({ g, T, k, hand }) {
      // The beams look for her, left and right of where she stands.
      for (const [i, foot] of [-10, 330].entries()) {
        const top = (i ? 300 : 40) + 40 * sin(0.9 * T + 2 * i)
        // A beam is 8 wide at its foot and 68 at its top. The feet stay outside the picture at -10
        // and 330, and only the tops sway, each at its own point of the swing.
        lighter(g, () => poly(g, rgba('#fff0b0', 0.3 * k), [foot - 4, 260, foot + 4, 260, top + 34, -40, top - 34, -40]))
      }
      shine(g, hand.x + 12, hand.y - 30, 90 * k, '#ffd860', 1)
    },
    before({ g, T, t, hand }) {
      if (t < -0.1) return
      trophy(g, hand.x + 2, hand.y + 4, 1.7, 0.12 + 0.06 * sin(3 * T))
      Kit.twinkle(g, hand.x - 8, hand.y - 44, 16, Math.max(0, sin(4 * T)))
      if (t < 0) return
      // Her card is all that is left on the shelf.
      const k = eOut(t / 0.7)
      calling(g, lerp(hand.x, 52, k), lerp(hand.y, 168, k), 1.6, 0.2 * sin(2 * T))
      blink(g, '#fff0c0', t)
    },
  },
  klidryfax: {
    to: 'aim',
    x: 84,
    near: 1.85,
    pan: 0.8,
    v: { mood: 'stern' },
    behind({ g, S, x, k }) {
      veil(g, '#060a24', 0.35)
      shine(g, x, 110, 100, '#6090ff', 0.3 + 0.3 * k)
      // One of her squad holds the target, and hopes.
      Kit.shadow(g, 268, 222, 60)
      S.foe('gynoid', 268, 222, 176, { flip: true })
    },
    before({ g, S, t, hand }) {
      const mark = { x: 246, y: hand.y - 4 }
      // The shot is seen from 0 on, but the target stays whole for another tenth of a second.
      // `halves` gets the time since the cut, so its fall starts from rest at the place where the
      // whole target stood.
      if (t < 0.1) target(g, mark.x, mark.y)
      else halves(g, mark.x, mark.y, 0.2, t - 0.1, () => target(g, 0, 0))
      placed(g, hand.x + 4, hand.y - 2, t < 0 ? 0 : -0.3 * (1 - seg(t, 0, 0.3)), 1, () => raygun(g, 0, 0, 1.5))
      // Full until 0.06, gone at 0.3. Halfway, at 0.18, the two strokes of the beam are 8 and 3
      // wide. The return below also ends the light on the target and the shake.
      const shot = 1 - seg(t, 0.06, 0.3)
      if (t < 0 || shot <= 0) return
      lighter(g, () => {
        // The gun is drawn at 1.5 from 4 right of the hand, so the middle of its muzzle, at 21,
        // lies 35.5 from the hand. The beam starts at 36 to meet it.
        for (const [col, w] of [
          ['#40c0ff', 16 * shot],
          [WHITE, 6 * shot],
        ] as const)
          line(g, rgba(col, 0.9), w, hand.x + 36, hand.y - 4, mark.x, mark.y)
      })
      shine(g, mark.x, mark.y, 90 * shot, '#a0e8ff', 1)
      S.shake(t, 4 * shot)
    },
  },
  beplar: { from: 'reach', to: 'cheer', x: 216, v: { mouth: 'open' }, behind: called('beplar', 104), before: card },
  pazhaglyn: { from: 'reach', to: 'lift', x: 200, v: { mood: 'serious' }, behind: called('pazhaglyn', 84), before: card },
  plugris: {
    from: 'pounce',
    to: 'thrust',
    x: 220,
    near: 1.8,
    pan: 0.8,
    v: { mouth: 'open' },
    behind: called('plugris', 76),
    before: card,
  },
  tregegli: {
    to: 'open',
    x: 206,
    v: { mood: 'smile' },
    behind: called('tregegli', 92),
    before(D) {
      card(D)
      if (D.t >= 0) Forces.petals(D.g, D.T, 26, 5, '#ff8ab0')
    },
  },
  bredipal: {
    from: 'raise',
    to: 'strike',
    x: 84,
    near: 1.35,
    pan: 0.6,
    v: { mouth: 'open' },
    behind({ g, x }) {
      // The lamp over the shelves: brown stands before gold.
      shine(g, x + 40, 90, 180, '#ffb040', 0.6)
    },
    before({ g, T, t, hand }) {
      // The rabbit hops off, and the thread has it round the middle.
      const caught = seg(t, 0.35, 0.8)
      // It moves from 226 to 262 while it hops, up to 26 high, and the hops stop once it is fully
      // caught. The thread below is tied to this point, so it follows each hop.
      const [x, y] = [lerp(226, 262, seg(t, -0.6, 0.3)), 214 - (caught < 1 ? 26 * Math.abs(sin(7 * T)) : 0)]
      ell(g, 'rgba(0, 0, 0, 0.35)', x, 216, 30, 5)
      bunny(g, x, y, 3.4, caught ? 0.12 * sin(16 * T) * (1 - caught) : 0)
      const flown = seg(t, 0, 0.35)
      if (flown <= 0) return
      const thread: number[] = []
      // The number of points grows with `flown`, so the thread lengthens out of the hand along an
      // arc that is already fixed. Its wave dies down as `caught` grows, and the thread is pulled
      // tight.
      for (let i = 0; i <= 24 * flown; i++)
        thread.push(
          lerp(hand.x, x - 26, i / 24),
          lerp(hand.y, y - 20, i / 24) - 30 * sin((PI * i) / 24) + 7 * sin(0.8 * i + 9 * t) * (1 - caught),
        )
      // The coil begins at x - 26, y - 20, just where the flying part ends, so the two join
      // without a step. 42 steps of 0.45 are 18.9, three turns, which slip down by 10.5 in all.
      for (let i = 0; i <= 42 * caught; i++) thread.push(x - 26 * cos(0.45 * i), y - 20 + 0.25 * i + 7 * sin(0.45 * i))
      // A stroke needs two points, that is four numbers. In the first instant only the one at the
      // hand is there.
      if (thread.length < 4) return
      path(g, '#8a5a10', 4, thread)
      path(g, '#ffd860', 2, thread)
      const [tipX, tipY] = thread.slice(-2)
      if (caught < 1) needle(g, tipX, tipY, 1.5, 0.3)
      else for (const side of [-1, 1]) Kit.arc(g, '#ffd860', 3, x + 10 * side, y - 6, 9, 5)
    },
  },
  flyhusi: {
    to: 'open',
    x: 160,
    v: { mood: 'smile' },
    behind({ g, T, k, x }) {
      // A cool dark falls on the stage, so that the wine-red is hers alone.
      veil(g, '#061430', 0.62)
      shine(g, x, 110, 110, '#90c0ff', 0.55)
      Kit.web(g, x, 100, 150 * k, k, 0.05 * T)
    },
    before({ g, S, T, t, k, hand, x }) {
      if (k <= 0) return
      // The other hand is taken as the mirror of this one about the middle of the body: with x =
      // 160 and a hand at 200 it is 120.
      const other = 2 * x - hand.x
      for (const from of [hand.x, other])
        for (let i = 0; i < 4; i++)
          line(g, rgba('#f0c0ff', 0.9), 1.5, from, hand.y + 4, from + 34 * (i - 1.5) + 4 * sin(6 * T + i), -4)
      for (const [i, at] of [30, 290].entries())
        Kit.bolt(g, at, -4, at + 20, 236, Math.floor(9 * T) + i, '#c070ff', 2 * (sin(7 * T + 2 * i) > -0.2 ? 1 : 0.3))
      blink(g, '#e0a0ff', t)
      if (t < 0.4) S.shake(t, 3)
    },
  },
  fytry: {
    from: 'raise',
    to: 'reach',
    x: 150,
    v: { mood: 'stern' },
    behind({ g, T, k }) {
      if (k > 0)
        placed(g, 0, 0, 0, 1, () => {
          // The placing has no shift, no turn and no change of size. It is there to enclose the
          // change of alpha, which nothing else here sets back, and the factor keeps any fading
          // that is already at work.
          g.globalAlpha *= k
          staff(g, T, '#ffb0a0')
        })
    },
    before({ g, T, t, hand }) {
      line(g, '#a02030', 4, hand.x - 4, hand.y + 2, hand.x + 40, hand.y - 22)
      shine(g, hand.x + 40, hand.y - 22, 26, '#ffb0a0', 0.9)
      Forces.petals(g, T, 24, 8, '#ff3048', seg(t, 0, 0.4))
    },
  },
  grorax: {
    from: 'raise',
    to: 'cheer',
    x: 84,
    at: [120, 200],
    v: { mouth: 'open' },
    behind({ g, S, T, t }) {
      // During the last second before the moment the circles swell to full strength, and nothing
      // of the blast is drawn yet.
      if (t < 0) return Kit.circles(g, T, 226, 170, 4, 1 + t, 1)
      const k = seg(t, 0, 1.4)
      const high = lerp(200, 74, eOut(k))
      shine(g, 226, 130, 110, '#ff9a30', 0.9 - 0.4 * k)
      S.lamp({ at: [226, 110], colour: '#ffb050', reach: 260, shadow: '#3a1420', depth: 0.7 })
      for (const side of [-1, 1])
        billow(g, 226 + 70 * side * eOut(k), 214, 44, SMOKE, { k: 0.3 + 0.4 * k, flat: 0.35, seed: 3 + side })
      // The fire leaves only a rim of its smoke in sight.
      const rim = SMOKE.slice(0, 1)
      // The whole smoke column is painted first and the narrower fire over it, which leaves 6 of
      // smoke along the edge. Going through both tones for each puff instead would lay smoke over
      // the fire of the puff before.
      for (const [tones, wide] of [
        [rim, 40],
        [FIRE, 34],
      ] as const)
        for (let i = 0; i < 4; i++)
          billow(g, 226 + 3 * sin(2 * i), lerp(208, high + 12, i / 4), wide - 2 * i, tones, { k: 0.1 + 0.3 * k, seed: 5 + i })
      // The cap comes after the stem and hides its top. It ends 84 wide in smoke and 70 in fire,
      // and the fire sits a little to the left and lower, so the rim is widest at the upper right.
      billow(g, 226, high, 40 + 44 * eOut(k), rim, { k: 0.3, flat: 0.5, seed: 2 })
      billow(g, 222, high + 3, 34 + 36 * eOut(k), FIRE, { k: 0.1 + 0.5 * k, flat: 0.5, seed: 2 })
    },
    before({ g, S, t }) {
      if (t < 0) return
      impact(g, 226, 190, 120, t / 0.5)
      for (let i = 0; i < 8; i++) {
        const k = t - 0.02 * i
        // A throw with its own push and a steady pull of 260k². With a push of 250 a boulder is
        // highest after 0.48 seconds, at y = 140, and is back at 200 after 0.96. Past 224 it is no
        // longer drawn, as if it had dropped behind the ground.
        const [x, y] = [226 + 190 * (hx(i, 1, 6) - 0.5) * k, 200 - (180 + 140 * hx(i, 2, 6)) * k + 260 * k * k]
        if (k > 0 && y < 224) boulders[i % 2](g, x, y, 0.5 + 0.4 * hx(i, 3, 6), 7 * k + i)
      }
      S.shake(t, 6 * (1 - seg(t, 0, 0.4)))
      blink(g, '#fff0c0', t)
    },
  },
  klehogyth: {
    from: 'raise',
    to: 'thrust',
    x: 96,
    v: { mood: 'serious' },
    behind({ g, k, T, x, y }) {
      // Against the flash of his own thunder.
      rect(g, rgba('#08041c', 0.55 * k), 0, 0, Kit.LW, LH)
      shine(g, x, y - 10, 90 + 40 * k, '#c8a0ff', 0.5 + 0.4 * k + 0.1 * sin(9 * T))
    },
    before({ g, S, T, t, k, hand }) {
      if (k <= 0) return
      const tip = { x: hand.x + 62, y: hand.y }
      // A whole number that changes ten times a second. As the seed of the bolts it lets each
      // shape stand for a tenth of a second before it jumps.
      const flicker = Math.floor(10 * T)
      lightning(g, tip.x - 14, -30, tip.x, tip.y, flicker, '#b878ff', 8)
      for (const [i, y] of [70, 130, 214].entries())
        lightning(g, tip.x, tip.y, 380, y, flicker + 3 * i, '#9a58f0', i === 1 ? 9 : 5)
      shine(g, tip.x, tip.y, 46 + 8 * sin(20 * T), '#ffffff', 0.9)
      if (t < 0.4) S.shake(t, 4)
      blink(g, '#e8c8ff', t)
    },
  },
  nemok: {
    to: 'open',
    x: 160,
    v: { mood: 'serious' },
    behind({ g, T, k, x }) {
      if (k <= 0) return
      for (const [i, r] of [96, 126].entries())
        Kit.tickedRing(
          g,
          rgba(i % 2 ? '#c890ff' : '#ffe080', 0.9 * k),
          x,
          124,
          r * k,
          r * k,
          (i % 2 ? 1 : -1) * 0.5 * T,
          0.88,
          24,
        )
      // The third eye opens over her, and looks at whoever looks.
      const open = 13 * k * (T % 2.6 < 0.12 ? 0.2 : 1)
      // Six corners round a middle at y = 50, with the half width and half height given. The three
      // layers share the shape, so they close together when `open` falls to a fifth in a blink.
      const lid = (w: number, h: number): number[] => [
        x - w,
        50,
        x - 0.45 * w,
        50 - h,
        x + 0.45 * w,
        50 - h,
        x + w,
        50,
        x + 0.45 * w,
        50 + h,
        x - 0.45 * w,
        50 + h,
      ]
      shine(g, x, 50, 90, '#ff90e0', 0.9 * k)
      poly(g, '#8a2878', lid(52, open + 4))
      poly(g, '#ffc8ec', lid(46, open))
      poly(g, '#fff6fc', lid(40, 0.75 * open))
      const look = 7 * sin(1.7 * T)
      // The height of each ring is capped by the opening, so the iris is squeezed by the lids and
      // does not stick out of them: fully open the outer ring is 13 high, in a blink 2.6.
      for (const [r, col] of [
        [14, '#a82888'],
        [11, '#ff60c0'],
        [6, '#40103a'],
      ] as const)
        ell(g, col, x + look, 50, r, Math.min(r, open))
      rect(g, WHITE, Math.round(x + look) - 5, 44, 3, 3)
    },
    before: ({ g, t }) => blink(g, '#ffc0f0', t),
  },
  rageplo: {
    from: 'raise',
    to: 'strike',
    x: 100,
    near: 1.8,
    pan: 0.8,
    v: { mood: 'smile', blush: true },
    before({ g, S, T, t, hand }) {
      // The cabbages of her fields fly at her, one after another, and none gets past the blade.
      const edge = { x: hand.x + 66, y: hand.y - 8 }
      for (let i = 0; i < 9; i++) {
        // Each cabbage has its own moment, 0.42 seconds after the one before, and is in the air
        // for 0.7 seconds ahead of it, so the next is already coming when one is cut. The last of
        // the nine meets the blade at 3.36.
        const since = t - 0.42 * i
        if (since < -0.7) continue
        if (since < 0) {
          const k = 1 + since / 0.7
          smugCabbage(g, lerp(390, edge.x, k), lerp(60 + 40 * (i % 3), edge.y, k) - 20 * sin(PI * k), 3.8, 0.2 * sin(9 * T + i))
          continue
        }
        // Cabbages land in four places and at three slants, so the halves do not pile up on one
        // spot. The dark and pale ovals are the cut face: the clip in `halves` leaves half of each
        // on either piece, along the edge.
        halves(g, edge.x + 9 * (i % 4), edge.y, 0.3 - 0.2 * (i % 3), since, (side) => {
          smugCabbage(g, 0, 0, 3.8, 0)
          ell(g, '#4a8a30', 0, 0, 7, 22)
          ell(g, '#e4f4a8', side, 0, 5, 19)
          for (const leaf of [-11, -4, 4, 11]) line(g, '#9cc860', 2, 0, leaf, 5 * side, leaf - 4)
        })
        if (since < 0.12) {
          Kit.slashMark(g, ['#fff0a0', 18, WHITE, 7], [edge.x - 40, edge.y - 50, edge.x + 46, edge.y + 54], 1, 1 - since / 0.12)
          S.shake(since, 3)
        }
      }
    },
  },
  rise: {
    from: 'reach',
    to: 'lift',
    x: 214,
    v: { mouth: 'open', blush: true },
    behind(D) {
      const { g, T, k } = D
      for (const [i, foot] of [30, 110, 214, 300].entries())
        Kit.lightCone(g, ['#ff70c8', '#80d0ff', '#ffe070', '#c080ff'][i], 0.5 * k, 40 + 80 * i, foot + 14 * sin(T + i), 46)
      // `called` only builds a paint, so the second pair of brackets runs it at once. It comes
      // after the cones, which puts the spirit in front of the light.
      called('rise', 92)(D)
    },
    before(D) {
      const { g, T, t, k } = D
      card(D)
      if (k > 0) Forces.hearts(g, T, 14, k)
      rect(g, '#0a0610', -200, 236, 720, 200)
      crowd(g, T, 226)
      blink(g, '#ffc0e8', t)
    },
  },
  rotodram: {
    to: 'open',
    x: 150,
    v: { mood: 'smile' },
    behind({ g, T, k, x }) {
      if (k <= 0) return
      shine(g, x, 110, 130 * k, '#80f0ff', 0.5)
      for (let i = 0; i < 6; i++)
        Kit.crystal(
          g,
          x + 70 * k * cos((PI * i) / 3 + 0.2 * T),
          106 + 70 * k * sin((PI * i) / 3 + 0.2 * T),
          46 * k,
          (PI * i) / 3 + 0.2 * T,
          0.95,
        )
    },
    before({ g, T, t, k }) {
      if (k > 0)
        for (let i = 0; i < 14; i++)
          Kit.flower(g, 340 * hx(i, 1, 9) - 10 + 10 * sin(T + i), LH * ((0.2 * T + hx(i, 2, 9)) % 1), 7, T + i, '#ffd0e0', 1)
      blink(g, '#d0f8ff', t)
    },
  },
  skofyblak: {
    to: 'thrust',
    x: 92,
    v: { mood: 'sly' },
    behind: ({ g, k, x, y }) => shine(g, x, y, 90 * k, '#30c0ff', 0.8),
    before({ g, S, T, t, hand }) {
      // One window, one lock, one finger.
      const [x, y] = [232, 108]
      const open = seg(t, 0.35, 0.5)
      // Drawn round 0, 0, because the same window is placed whole and then handed to `halves`. At
      // 64 by 56 from the middle it fits within the 80 that the clip there allows.
      const pane = (): void => {
        rect(g, '#06122a', -64, -56, 128, 112)
        rect(g, '#30e0ff', -64, -56, 128, 14)
        for (let i = 0; i < 3; i++) rect(g, '#06122a', 40 + 7 * i, -52, 5, 6)
        padlock(g, 0, 22, 2)
        for (const [w, h, left, top] of [
          [128, 2, -64, 54],
          [2, 112, -64, -56],
          [2, 112, 62, -56],
        ])
          rect(g, '#30e0ff', left, top, w, h)
      }
      // The prize is painted before the window and starts to grow at 0.35, the moment the window
      // splits, so it comes to light between the halves.
      if (open > 0) {
        shine(g, x, y, 110, '#ff50c0', 0.7)
        placed(g, x, y, 0.06 * sin(5 * T), 0.6 + 0.4 * eOut(open), () => {
          Kit.star5(g, 0, -2, 50, -0.2, '#a01868')
          Kit.star5(g, 0, -4, 44, -0.2, '#ffe040')
          Kit.lettering(g, 'WIN', 0, 4, 'bold 22px Arial, sans-serif', '#5a0c3c')
        })
      }
      // Until 0.35 the window is whole, and it trembles from the touch on. After that it falls
      // apart, lies on the floor from about 1.17, and is gone at 1.6.
      if (t < 0.35) {
        const shaken = t > 0 ? 3 * sin(70 * t) : 0
        placed(g, x + shaken, y, 0, 1, pane)
        if (t > 0)
          for (let i = 0; i < 4; i++)
            lightning(g, x, y + 10, x + 70 * cos(1.6 * i + 0.4), y + 56 * sin(1.6 * i + 0.4), i, '#ff50c0', 2)
      } else if (t < 1.6) halves(g, x, y, 0.1, t - 0.35, pane)
      if (t > 0) Kit.glitch(g, T, 0, 0, 320, 240, 0.3 * (1 - seg(t, 0.4, 0.9)), 3)
      shine(g, hand.x, hand.y, 40, '#80f0ff', 0.8 * seg(t, 0, 0.1))
      if (t > 0) S.shake(t, 4 * (1 - seg(t, 0.3, 0.6)))
    },
  },
  vegyx: {
    from: 'poise',
    to: 'thrust',
    x: 104,
    v: { mood: 'stern' },
    behind({ g, x, k }) {
      // The wall behind her stands in the light of her blade.
      shine(g, x + 30, 110, 190, '#9050ff', 0.7)
      shine(g, x, 120, 90, '#c890ff', 0.2 * k)
    },
    before({ g, T, t, k }) {
      if (k <= 0) return
      // Two short cuts, one over the other.
      for (const [i, way] of [1, -1].entries()) {
        // A cut takes 0.12 seconds, and the second starts 0.16 after the first, so the first is
        // finished before the other crosses it. `way` turns the slope round.
        const cut = seg(t, 0.16 * i, 0.16 * i + 0.12)
        const [x, y] = [232, 118]
        const [dx, dy] = [74 * cut, 62 * cut * way]
        lighter(g, () => poly(g, '#8040f0', [x - dx, y - dy, x + 9, y - 9 * way, x + dx, y + dy, x - 9, y + 9 * way]))
        poly(g, '#fff0ff', [x - dx, y - dy, x + 4, y - 4 * way, x + dx, y + dy, x - 4, y + 4 * way])
      }
      shine(g, 232, 118, 70, '#d0a0ff', 0.8 * k)
      for (let i = 0; i < 12; i++) {
        const [a, r] = [0.52 * i + 0.3 * T, (40 + 60 * hx(i, 1, 4)) * k]
        Kit.butterfly(g, 232 + r * cos(a), 118 + 0.9 * r * sin(a), 9, 8 * T + i, i % 2 ? '#d8a0ff' : '#9060ff', 0.95)
      }
      blink(g, '#d0a0ff', t)
    },
  },
  zibek: {
    to: 'cheer',
    x: 160,
    v: { mouth: 'open' },
    behind({ g, T, k, x }) {
      if (k <= 0) return
      // Each jet rises, bends and breaks into drops.
      for (const side of [-1, 1])
        for (let jet = 0; jet < 3; jet++) {
          const [foot, wide, high] = [54 + 14 * jet, 34 + 16 * jet, (190 - 46 * jet) * k]
          // A fountain's arc, with `u` from 0 at the foot to 1 where the water is down again. The
          // height is full at u = 0.5: the innermost jet rises by 190, from 222 to 32. The width
          // grows faster than `u`, so the water falls farther out than it rose.
          const at = (u: number): [x: number, y: number] => [x + side * (foot + wide * u * (1 + u)), 222 - high * 4 * u * (1 - u)]
          // Fifteen points, 0.042 apart, end at u = 0.59. The solid water stops just past the top,
          // and the drops, which begin at 0.5, take over from there.
          const stream = Array.from({ length: 15 }, (_, i) => at(0.042 * i)).flat()
          path(g, '#6ac4f8', 8 - 1.5 * jet, stream)
          path(g, '#e8faff', 3, stream)
          for (let i = 0; i < 26; i++) {
            // Twelve times a second each drop moves on by one place of the 26 and then starts
            // again where it was, just where the one behind it has arrived. That makes a steady
            // flow out of a fixed number of drops.
            const u = 0.5 + (0.5 * (i + ((12 * T) % 1))) / 26
            const [dropX, y] = at(u)
            // The spread is 0 at the top of the arc and grows to 11 to either side at the bottom,
            // with the drops getting smaller on the way.
            const off = 44 * (u - 0.5) * (hx(i, jet, 8) - 0.5)
            ell(g, i % 3 ? '#8ad4ff' : '#f4fdff', dropX + off, y + 0.5 * off, 3.6 - 2 * u, 5.4 - 2.4 * u)
          }
        }
      Kit.arc(g, rgba('#ff9090', 0.7 * k), 6, x, 190, 150, 150, PI, 2 * PI)
      Kit.arc(g, rgba('#ffe890', 0.7 * k), 6, x, 190, 144, 144, PI, 2 * PI)
      Kit.arc(g, rgba('#90e8c0', 0.7 * k), 6, x, 190, 138, 138, PI, 2 * PI)
    },
    before({ g, T, t, k }) {
      if (k > 0) many(T, 30, -0.6, (x, y) => ell(g, '#e0f8ff', x, y, 2, 4))
      blink(g, '#d0f4ff', t)
    },
  },
}
