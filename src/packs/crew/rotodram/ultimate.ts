// Rotodram: one pinch of spring on bare ground, and a flower opens that has room for everybody.
import type { Context } from '../../../art/canvas.ts'
import { dark, light } from '../../../art/colours.ts'
import { poseOf } from '../../../art/people/figure/pose.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'

const { drifting, ell, eOut, hx, lerp, line, path, placed, poly, rect, seg, shine, stageEdges } = Kit

export const PETALS = ['#f4d8e4', '#dff8f8']

/** Hills behind hills: bare, and in bloom. */
function hills(g: Context, spring: boolean): void {
  const [left, right] = stageEdges(g)
  if (spring) Kit.skyOf(g, '#58b8d8', '#fff0d0', [0.5, '#b8e4e0'])
  else Kit.skyOf(g, '#5c6c84', '#c8c4c0', [0.5, '#98a4b0'])
  const inks = spring ? ['#8cc8a8', '#68b480', '#4c9c5c'] : ['#9ca0a4', '#84807c', '#6c6258']
  for (const [i, ink] of inks.entries())
    for (let x = left - 40, n = 0; x < right + 80; x += 74 - 8 * i, n++)
      ell(g, ink, x, 206 + 10 * i, 76, 52 - 11 * i + 16 * hx(n, i, 3))
  for (let n = 0; n < 150; n++) {
    const near = hx(n, 1, 5) ** 0.7
    const [x, y] = [lerp(left, right, hx(n, 2, 5)), lerp(164, 214, near)]
    if (!spring) path(g, n % 2 ? '#544a42' : '#8c8478', 1, [x, y, x + 2, y - 3 - 4 * near])
    else if (n % 3)
      rect(
        g,
        ['#ffffff', '#ff9ac4', '#ffe070', '#c8a0f0'][n % 4]!,
        Math.round(x),
        Math.round(y),
        1 + Math.round(2 * near),
        1 + Math.round(near),
      )
    else path(g, '#347c48', 1, [x, y, x + 2, y - 3 - 5 * near])
  }
}

/** One petal of the great flower stands on the point, 100 high. */
const petal = Kit.prop((g, { col }: { col: string }) => {
  const [deep, pale] = [dark(col, 0.24), light(col, 0.5)]
  poly(g, deep, [-5, 0, -22, -30, -27, -62, -17, -88, 0, -102, 17, -88, 27, -62, 22, -30, 5, 0])
  poly(g, col, [-3, -2, -18, -32, -22, -62, -13, -84, 0, -96, 15, -84, 23, -62, 18, -30, 4, -2])
  poly(g, pale, [-2, -20, -11, -44, -13, -66, -6, -84, 0, -92, 4, -70, 3, -40])
  for (const bend of [-1, 0, 1]) path(g, deep, 1.1, [0, -8, 7 * bend, -44, 10 * bend, -76])
})

const FAR = ['#f070a8', '#e85c98'] as const
const NEAR = ['#ff9ac4', '#ffb0d0'] as const

/** A blossom on its stalk, for the meadow. */
const blossom = Kit.prop((g, { col }: { col: string }) => {
  path(g, '#3c8c50', 1.6, [0, 0, 1, -14, 0, -24])
  ell(g, '#5cb468', 5, -9, 5, 2, -0.5)
  for (let i = 0; i < 6; i++) placed(g, 0, -26, (Math.PI * i) / 3, 1, () => ell(g, i % 2 ? col : light(col, 0.35), 0, -5, 3, 4.6))
  ell(g, '#e8a830', 0, -26, 2.6, 2.6)
})

const PINCHES = poseOf([4, 10, [-20, 30], [84, 96], [-14, -4], [14, 2]], 'lets a pinch fall')
const SPRING = 0.42
const OPENS = 1

function openTheGarden(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const [left, right] = stageEdges(g)
  bgLayer(g, 'rotodram bare hills', (own) => hills(own, false))
  if (t < SPRING) {
    const shot = Kit.closeUp(110, { pose: PINCHES, v: { closed: t < 0.16, mood: 'smile' } })
    S.fig(P.look, ...shot)
    const hand = Kit.handOf(S, P.look, ...shot)
    for (let i = 0; i < 26; i++) {
      const k = seg(t, 0.06 + 0.006 * i, 0.34 + 0.006 * i)
      if (k > 0 && k < 1)
        rect(
          g,
          ['#fff0a0', '#ff9ac4', '#b0f0b0'][i % 3]!,
          Math.round(hand.x + 26 * (hx(i, 1, 3) - 0.5) * k),
          Math.round(lerp(hand.y + 6, 208, k * k)),
          2,
          2,
        )
    }
    shine(g, hand.x, 206, 60 * seg(t, 0.3, SPRING), '#fff0a0', 0.9)
    return
  }
  // Spring runs over the hills from where it fell.
  const wave = lerp(0, 360, eOut(seg(t, SPRING, 0.8)))
  g.save()
  g.beginPath()
  g.ellipse(160, 206, wave, wave * 0.9, 0, 0, 2 * Math.PI)
  g.clip()
  bgLayer(g, 'rotodram hills in bloom', (own) => hills(own, true))
  g.restore()
  for (let i = 0; i < 22; i++) {
    const x = lerp(left, right, (i + 0.6 * hx(i, 4, 5)) / 22)
    const grown = eOut(seg(wave, Math.abs(x - 160), Math.abs(x - 160) + 60))
    if (grown > 0)
      blossom(S, x, 190 + 8 * hx(i, 5, 5), {
        s: 0.8 * grown,
        grows: true,
        col: ['#ff8ab8', '#ffffff', '#ffd860', '#b898f0'][i % 4]!,
      })
  }
  const open = eOut(seg(t, OPENS, 1.3))
  const bud = eOut(seg(t, 0.78, OPENS))
  shine(g, 160, 130, 130 * open, '#fff4d0', 0.7)
  for (const i of [0, 6, 1, 5, 2, 4, 3])
    petal(S, 160 + 12 * (i - 3) * open, 214, {
      s: (1.5 - 0.1 * (1 - open) * Math.abs(i - 3)) * bud,
      grows: true,
      rot: lerp(0.13, 0.36, open) * (i - 3),
      col: FAR[i % 2]!,
    })
  const glad = t > OPENS
  const guests = Kit.friends(
    S,
    P,
    [
      [92, 206, 0.56],
      [226, 206, 0.56],
      [274, 214, 0.6],
    ],
    (i) =>
      glad
        ? { pose: i === 1 ? 'cheer' : 'open', flip: i > 0, v: { mood: 'smile', closed: i === 2 } }
        : { pose: 'reel', flip: i > 0 },
  )
  Kit.shadow(g, 160, 208, 44)
  S.fig(P.look, 160, 210, { k: 2, s: 0.8, pose: glad ? 'open' : 'raise', v: { mood: 'smile', mouth: glad ? 'open' : undefined } })
  for (const i of [0, 4, 1, 3, 2])
    petal(S, 160 + 30 * (i - 2) * open, 232, {
      s: lerp(1.2 * bud, 0.62, open),
      grows: true,
      rot: lerp(0.17, 0.72, open) * (i - 2),
      col: NEAR[i % 2]!,
    })
  for (const [i, { x, y }] of guests.entries()) shine(g, x, y, 44 * open, PETALS[i % 2]!, 0.4)
  drifting(S, 34, 44, (x, y, i) =>
    placed(g, x, y, 3 * T + i, 1, () => poly(g, i % 2 ? '#ffb0d0' : '#ffffff', [-4, 0, 0, -2.4, 4, 0, 0, 2])),
  )
  for (let i = 0; i < 7; i++)
    line(g, Kit.rgba('#fff8d8', 0.5 * Kit.hump(seg(t, OPENS, 1.4))), 2, 160 + 10 * (i - 3), 90, 160 + 62 * (i - 3), 24)
}

export const rotodramUlt = {
  ult: {
    line: 'Щепотку весны — и подавать.',
    side: 'l',
    d: 1.5,
    team: 'bloom',
    sfx: [
      [0.15, 'glint'],
      [0.6, 'glint'],
      [1, 'star5'],
    ],
    act: openTheGarden,
  },
} satisfies Partial<Kit.HeroFilms>
