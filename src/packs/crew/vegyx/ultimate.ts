// Vegyx: she vanishes among her butterflies, and the dark is cut three times and crossed out.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { inRow } from '../../../cine/kit/span.ts'

const { chestOf, drifting, dying, eOut, hero, hx, lerp } = Kit
const { seg, shine, skyOf, slashMark, strokeThrough, WHOLE } = Kit

const EDGE: Kit.Edge = ['#8a7aff', 7, '#ffffff', 2]
const CROSS_EDGE: Kit.Edge = ['#ffffff', 5, '#ffffff', 3]

const CUTS: readonly (readonly [at: number, angle: number])[] = [
  [0.6, 0.24],
  [0.75, Math.PI - 0.3],
  [0.9, -0.12],
]

/** A hall at night: pillars between tall windows, and a floor that mirrors them. */
function darkHall(g: Context): void {
  skyOf(g, '#0a0618', '#22104a')
  inRow(g, 26, 80, (x) => {
    // A window with its leads, and the light that it lays on the floor.
    Kit.vgrad(
      g,
      44,
      150,
      [
        [0, '#4a38a0'],
        [1, '#2a1a68'],
      ],
      x + 12,
      38,
    )
    Kit.ell(g, '#4a38a0', x + 31, 46, 19, 17)
    for (const bar of [24, 37]) Kit.rect(g, '#120a2c', x + bar, 30, 2, 120)
    for (const bar of [62, 86, 110]) Kit.rect(g, '#120a2c', x + 12, bar, 38, 2)
    Kit.rect(g, '#3a2874', x + 9, 150, 44, 4)
    Kit.poly(g, 'rgba(120, 96, 230, 0.12)', [x + 12, 176, x + 50, 176, x + 26, Kit.FLOOR, x - 30, Kit.FLOOR])
  })
  inRow(g, 0, 80, (x) => {
    Kit.rect(g, '#1a1040', x - 9, 30, 18, 146)
    Kit.rect(g, '#35246e', x - 9, 30, 4, 146)
    Kit.rect(g, '#0e0826', x + 5, 30, 4, 146)
    for (const [y, half] of [
      [40, 13],
      [164, 12],
      [170, 15],
    ] as const) {
      Kit.rect(g, '#2a1a58', x - half, y, 2 * half, 6)
      Kit.rect(g, '#4a369a', x - half, y, 2 * half, 1)
    }
  })
  g.globalAlpha = 0.5
  Kit.vgrad(g, 176, Kit.LH, [
    [0, '#3a2474'],
    [1, '#140a30'],
  ])
  g.globalAlpha = 1
  Kit.rect(g, '#5a3aa0', 0, 176, Kit.LW, 1)
  inRow(g, 0, 40, (x) => Kit.path(g, 'rgba(10, 4, 32, 0.6)', 1, [x, 177, 160 + 1.8 * (x - 160), Kit.LH]))
  for (const y of [184, 195]) Kit.rect(g, 'rgba(10, 4, 32, 0.6)', 0, y, Kit.LW, 1)
}

/** The last lamp, on its chain. */
const lamp = Kit.prop((g, { lit }: { lit: boolean }) => {
  const [brass, dark] = ['#c89a4c', '#5c4028']
  for (let link = 0; link < 7; link++) Kit.ell(g, dark, 0, -30 + 4.6 * link, 1.6, 2.4)
  Kit.poly(g, brass, [-4, 0, 4, 0, 10, 6, -10, 6])
  Kit.rect(g, lit ? '#ffe9a0' : '#2a2048', -7, 6, 14, 17)
  for (const bar of [-8, -1, 6]) Kit.rect(g, dark, bar, 6, 2, 17)
  Kit.poly(g, brass, [-10, 23, 10, 23, 5, 28, -5, 28])
  Kit.ell(g, brass, 0, 30, 2, 2.4)
})

function vanishAndCut(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  const crossed = dying(t, 1.05, 1.4)
  const blown = 1 + 0.5 * eOut(seg(t, 1.05, 1.4))

  bgLayer(g, 'vegyx hall', darkHall)
  const lit = t < 0.46
  if (lit) shine(g, 122, 62, 90, '#ffd890', 0.55)
  lamp(S, 122, 46, { lit })
  for (const [x, w] of [
    [92, 130],
    [246, 150],
  ])
    Kit.ell(g, 'rgba(150, 110, 240, 0.22)', x, 204, w / 2, 12)
  shine(g, 92, 140, 100, '#6a4ae0', 0.5 * (1 - seg(t, 0.45, 0.7)))
  const them = Kit.victims(S, P, 246, 206, ...CUTS.map(([at]) => at), 1.06)
  const { x, y } = chestOf(them)
  if (t < 0.55) Kit.whole(S, P, 66, { pose: t < 0.16 ? 'stand' : 'pounce', a: 1 - seg(t, 0.45, 0.55) })
  else if (t > 1.12) Kit.whole(S, P, 92, { pose: 'kneel', v: { closed: true }, a: seg(t, 1.12, 1.2) })
  if (t < 0.7) for (const seed of [1, 2]) Kit.glitch(g, T + seed, 30, 76, 72, 134, seg(t, 0.3, 0.55) - seg(t, 0.55, 0.7), seed)
  drifting(S, 24, -26, (toX, toY, i) => {
    const colour = i % 3 ? '#9a7aff' : '#d8c8ff'
    Kit.butterfly(g, lerp(160, toX, blown), lerp(120, toY, blown), 3 + 4 * hx(i, 1, 8), 14 * T + i, colour, 0.85)
  })
  for (const [at, angle] of CUTS) {
    const stroke = strokeThrough(them, angle, 2.4)
    const left = dying(t, at, at + 0.22)
    const drawn = eOut(seg(t, at, at + 0.06))
    const [from, , to] = stroke
    if (left > 0)
      hero(S, P, lerp(from, to, 0.5 + 0.3 * eOut(1 - left)), WHOLE.y, {
        s: 0.9,
        pose: 'strike',
        a: 0.7 * left,
        flip: from > to,
      })
    slashMark(g, EDGE, stroke, drawn, Math.sqrt(left))
  }
  shine(g, x, y, 130, '#8a5aff', crossed)
  for (const angle of [0.75, Math.PI - 0.75]) slashMark(g, CROSS_EDGE, strokeThrough(them, angle, 1.4), 1, crossed)
}

export const vegyxUlt = {
  ult: {
    line: 'Тсс, гашу последнюю лампу.',
    side: 'l',
    d: 1.4,
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'swing'],
      [0.75, 'swing'],
      [0.9, 'swing'],
      [1.05, 'crit'],
    ],
    act: vanishAndCut,
  },
} satisfies Partial<Kit.HeroFilms>
