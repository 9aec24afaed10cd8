// Blipefor's ultimate: through a fence of light by two doors of her own, and the jewel is gone before anybody claps.
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { device, hall, RED } from '../scenes/props.ts'

const { eIn, ell, eOut, lerp, poly, rect, seg, shine } = Kit
const { sin, cos, PI } = Math

/** She goes in here, comes out there, and takes it with her through the floor. */
const IN = 0.7
const GRABS = 0.94
const OUT = 1.16
const PLINTH = 214

const gem = Kit.thing((g) => {
  poly(g, '#ffd040', [0, 0, -15, -16, -8, -27, 8, -27, 15, -16])
  poly(g, '#fff8d0', [-15, -16, -8, -27, 0, -16])
  poly(g, '#ffe88a', [-8, -27, 8, -27, 0, -16])
  poly(g, '#f0a828', [15, -16, 8, -27, 0, -16])
  poly(g, '#d88418', [15, -16, 0, -16, 0, 0])
})

const plinth = Kit.prop((g) => {
  const [stone, shade, gold] = ['#b8b0d0', '#8a80a8', '#d8a848']
  rect(g, stone, -13, -44, 26, 42)
  for (const flute of [-10, -3, 4]) rect(g, shade, flute, -40, 3, 34)
  rect(g, '#dcd4ec', -18, -50, 36, 7)
  rect(g, '#b02a48', -13, -54, 26, 4)
  rect(g, stone, -18, -5, 36, 6)
  rect(g, gold, -7, -28, 14, 8)
})

/** A door in the air: rings that turn and lie the deeper, the smaller they are. */
function door({ g, T }: Kit.CineStage, x: number, y: number, rx: number, ry: number, open: number): void {
  if (open <= 0) return
  shine(g, x, y, 1.4 * ry * open, RED, 0.6)
  for (let i = 0; i < 7; i++) {
    const k = open * (1 - 0.135 * i)
    const [dx, dy] = [2.4 * i * sin(2 * T), 1.6 * i]
    ell(g, ['#ff5a78', '#b81c40', '#e83458', '#8c1434', '#c02848', '#5c0c28', '#1c0410'][i]!, x + dx, y + dy, rx * k, ry * k)
    const from = (i % 2 ? -5 : 6) * T + 2.2 * i
    Kit.swoosh(
      g,
      Kit.rgba('#ffd0dc', 0.85 - 0.1 * i),
      5 - 0.5 * i,
      x + dx,
      y + dy,
      rx * k * 0.95,
      ry * k * 0.95,
      from,
      from + 1.7,
    )
  }
}

const TIPTOE = poseOf([10, -6, [-30, -80], [44, 120], [-26, -50], [40, 0]], 'on tiptoe')

function heist(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  hall(S, RED, () => {
    const gone = t >= GRABS
    const fence = (near: boolean): void => {
      for (let i = 0; i < 6; i++) {
        const angle = (PI * (i + 0.5)) / 3 + 0.2
        if (sin(angle) > 0 !== near) continue
        const [x, y] = [PLINTH + 44 * cos(angle), 200 + 9 * sin(angle)]
        // Each of them is a bar of light between two sockets, and goes red once it is all too late.
        for (const [ink, w] of gone ? ([['#8c1434', 5], ['#ff3a5a', 3], ['#ffd0d8', 1]] as const) : ([['#2c6c8c', 5], ['#58d8f0', 3], ['#f0ffff', 1]] as const)) rect(g, ink, x - w / 2, 92, w, y - 92) // biome-ignore format: one row
        for (const end of [90, y]) rect(g, '#4a4468', x - 5, end - 2, 10, 5)
      }
    }
    if (t < 0.42) {
      shine(g, 240, 130, 110, '#ffe070', 0.6)
      plinth(S, 244, 232, { s: 1.7 })
      gem(S, 244, 140, 1.7, 0)
      const shot = Kit.closeUp(98, { k: 2.3, pose: 'reach', v: t < 0.2 ? { mood: 'sly' } : { mood: 'sly', mouth: 'open' } })
      S.fig(P.look, ...shot)
      const hand = Kit.handOf(S, P.look, ...shot)
      device(g, hand.x + 4, hand.y - 8, 1.8, T)
      Kit.grip(S, P.look, ...shot)
      Kit.impact(g, hand.x + 4, hand.y - 16, 34, seg(t, 0.2, 0.44), RED, 2)
      return
    }
    shine(g, PLINTH, 130, 90, gone ? RED : '#ffe070', 0.5)
    fence(false)
    plinth(S, PLINTH, 204)
    const [first, second] = [
      { x: 118, y: 138 },
      { x: PLINTH, y: 66 },
    ]
    door(S, first.x, first.y, 34, 58, eOut(seg(t, 0.44, 0.56)) * Kit.waning(t, IN + 0.04, IN + 0.16))
    door(S, second.x, second.y, 50, 15, eOut(seg(t, 0.52, 0.64)) * Kit.waning(t, OUT, OUT + 0.12))
    if (!gone) {
      shine(g, PLINTH, 138, 34, '#ffe070', 0.9)
      gem(S, PLINTH, 150, 1, 0)
    }
    if (t < IN) {
      // Up to the door on tiptoe; behind its far edge she isn't seen.
      const k = seg(t, 0.42, IN)
      g.save()
      g.beginPath()
      g.rect(-60, 0, 60 + first.x, Kit.LH)
      g.ellipse(first.x, first.y, 32, 56, 0, 0, 2 * PI)
      g.clip()
      S.fig(P.look, lerp(34, 138, eIn(k)), 211, { k: 2, s: 0.78, pose: k < 0.6 ? TIPTOE : 'leap', v: { mood: 'sly' } })
      g.restore()
    } else if (t < OUT) {
      // Head first out of the ceiling, and up again.
      const down = t < GRABS ? eOut(seg(t, IN + 0.04, GRABS)) : 1 - eIn(seg(t, GRABS + 0.06, OUT))
      g.save()
      g.beginPath()
      g.rect(-60, second.y, 440, 180)
      g.clip()
      const y = lerp(6, 66, down)
      Kit.placed(g, PLINTH, y, PI, 1, () => S.fig(P.look, 0, 46, { k: 2, s: 0.62, pose: 'cheer', v: { mood: 'sly' } }))
      if (gone) gem(S, PLINTH, y + 86, 1, 0)
      g.restore()
      Kit.impact(g, PLINTH, 138, 44, seg(t, GRABS, GRABS + 0.2), '#ffe070', 3)
    }
    fence(true)
    if (t >= OUT) {
      // Alarm. And she bows.
      const k = eOut(seg(t, OUT, OUT + 0.12))
      const shot = [62, lerp(330, 226, k), { k: 2, s: 0.98, pose: 'lift', v: { mood: 'smile', mouth: 'open' } }] as const
      door(S, 62, 208, 58 * k, 14, Kit.waning(t, 1.26, 1.4))
      S.fig(P.look, ...shot)
      const hand = Kit.handOf(S, P.look, ...shot)
      shine(g, hand.x, hand.y - 12, 60, '#ffe070', 0.9)
      gem(S, hand.x, hand.y + 2, 1.2, 0)
      Kit.sparks(g, T, hand.x, hand.y - 14, 14, 3, '#fff0a0', 40)
      if (Math.floor(12 * t) % 2) Kit.flash(g, '#ff1c40', 0.14)
    }
  })
}

export const blipeforUlt = {
  ult: {
    line: 'Блестит? Значит, моё...',
    side: 'r',
    d: 1.5,
    team: 'speed',
    sfx: [
      [0.05, 'snap'],
      [0.12, 'ult'],
      [0.5, 'tech'],
      [0.85, 'warp'],
      [1.25, 'whoosh'],
    ],
    act: heist,
  },
} satisfies Partial<Kit.HeroFilms>
