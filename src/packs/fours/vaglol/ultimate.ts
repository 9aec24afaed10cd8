// Vaglol's ultimate: her arrow takes seven kites along by their strings, and all of them come down on the foe.
import type { Context } from '../../../art/canvas.ts'
import * as Kit from '../../../cine/cut-ins/kit.ts'
import { cloud } from '../../../cine/kit/elements.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { strewn } from '../../../cine/kit/span.ts'
import * as Fours from '../scenes/kit.ts'

const { arc, eIn, ell, eOut, hx, lerp, path, poly, rect, seg, shine, stageEdges } = Kit

const bow = Kit.prop((g, { drawn }: { drawn: number }) => {
  const [wood, light, gold] = ['#8a4c24', '#c88a4c', '#ffc838']
  arc(g, wood, 5, -44, 0, 52, 56, -0.95, 0.95)
  arc(g, light, 1.6, -44, 0, 52, 56, -0.86, 0.86)
  for (const side of [-1, 1]) {
    poly(g, gold, [-15, 43 * side, -8, 40 * side, -13, 50 * side, -18, 48 * side])
    poly(g, '#e04028', [2, 22 * side, 7, 20 * side, 5, 27 * side, 0, 28 * side])
  }
  rect(g, '#4a2818', 4, -7, 7, 14)
  path(g, '#fff8e8', 1, [-14, -45, -14 - 22 * drawn, 0, -14, 45])
  if (drawn === 0) return
  rect(g, gold, -14 - 22 * drawn, -1, 56, 2.4)
  poly(g, '#fff0a0', [54 - 22 * drawn, 0, 41 - 22 * drawn, -5, 41 - 22 * drawn, 5])
  for (const side of [-1, 1]) poly(g, '#e04028', [-14 - 22 * drawn, side, -8 - 22 * drawn, 5 * side, -2 - 22 * drawn, side])
})

/** The hill over a village in which no two houses are alike. */
function hill(g: Context): void {
  const [left, right] = stageEdges(g)
  Kit.skyOf(g, '#3c80d8', '#fff0cc', [0.55, '#a8d8ec'])
  for (const [i, [x, y, w]] of [
    [36, 74, 84],
    [150, 108, 56],
    [270, 86, 104],
    [-50, 120, 70],
    [372, 110, 70],
  ].entries())
    cloud(g, x!, y!, w!, ['#b8d4ec', '#d8ecf8', '#f4fcff', '#ffffff'], i + 1)
  for (let x = left - 40, i = 0; x < right + 80; x += 66, i++) ell(g, '#84b0a0', x, 196, 66, 34 + 18 * hx(i, 1, 6))
  for (let x = left, i = 0; x < right + 30; i++) {
    const [w, high] = [15 + 12 * hx(i, 2, 6), 12 + 15 * hx(i, 3, 6)]
    const y = 186 - 6 * Math.sin(0.03 * x)
    const wall = ['#f0e0c0', '#e0c8a8', '#d8d4d0', '#f4d0a8'][i % 4]!
    rect(g, wall, x, y - high, w, high + 6)
    rect(g, 'rgba(80, 50, 70, 0.35)', x + w - 4, y - high, 4, high + 6)
    const roof = ['#c85c40', '#a84c48', '#6c7c94', '#d88848'][(3 * i + 1) % 4]!
    if (i % 3) poly(g, roof, [x - 3, y - high + 1, x + 0.5 * w, y - high - 11, x + w + 3, y - high + 1])
    else poly(g, roof, [x - 3, y - high + 1, x + 3, y - high - 8, x + w - 3, y - high - 8, x + w + 3, y - high + 1])
    if (i % 4 === 1) rect(g, '#7c5048', x + 0.7 * w, y - high - 12, 4, 9)
    for (let pane = 3; pane < w - 5; pane += 7) rect(g, '#5c7490', x + pane, y - high + 5, 3, 4)
    if (i % 5 === 2) {
      rect(g, '#6c4c34', x + w + 6, y - 12, 2, 16)
      ell(g, '#5c9450', x + w + 7, y - 15, 8, 9)
    }
    x += w + 6 + 16 * hx(i, 4, 6)
  }
  Kit.vgrad(g, 184, Kit.LH, [
    [0, '#a4d468'],
    [1, '#4a8440'],
  ])
  strewn(g, 80, 68, (x, near, i) => {
    const y = 190 + 20 * near
    path(g, i % 3 ? '#5a9440' : '#c0e880', 1, [x, y, x + 1.5, y - 3 - 3 * near])
    if (i % 7 === 0) ell(g, i % 2 ? '#ffffff' : '#ffd850', x + 1.5, y - 4 - 3 * near, 1.4, 1.4)
  })
}

const LOOSED = 0.95
const HITS = 1.2
const KITES = [
  [122, 62], [166, 46], [150, 92], [206, 58], [196, 102], [250, 48], [284, 76],
] as const // biome-ignore format: one place after the other
const COLOURS = ['#e04028', '#ffc838', '#38a8e0', '#e04028', '#60c060', '#ffc838', '#c060c8'] as const

const shaft = Kit.thing((g) => {
  rect(g, '#8a5a30', -34, -1.2, 36, 2.4)
  poly(g, '#fff0a0', [12, 0, -1, -5, 2, 0, -1, 5])
  for (const side of [-1, 1]) poly(g, '#e04028', [-34, 0, -38, 5 * side, -28, 5 * side, -22, 0])
})

function throughTheRed(S: Kit.CineStage, P: Kit.CutInProps): void {
  const { g, t, T } = S
  bgLayer(g, 'vaglol hill', hill)
  S.lamp(undefined)
  const v = Kit.without(P, 'longbow')
  if (t < 0.62) {
    for (const [i, [x, y]] of KITES.slice(2, 6).entries())
      Fours.kite(g, x + 60 + 5 * Math.sin(3 * T + i), y + 10 * Math.sin(2.4 * T + 2 * i), 1.5, COLOURS[i]!, T, i)
    Kit.wielding(S, P, Kit.closeUp(94, { pose: 'aim', v: { ...v, mood: 'serious' } }), (hand) =>
      bow(S, hand!.x + 8, hand!.y, { s: 1.25, rot: -0.16, drawn: eOut(seg(t, 0.1, 0.56)) }),
    )
    return
  }
  const shot = eIn(seg(t, LOOSED, HITS))
  const struck = t - HITS
  const aim = Kit.chestOf(Kit.victims(S, P, 258, 206, HITS))
  const way = (k: number): Kit.Point => ({
    x: lerp(lerp(116, 236, k), lerp(236, aim.x, k), k),
    y: lerp(lerp(122, -34, k), lerp(-34, aim.y, k), k),
  })
  const tip = way(shot)
  for (const [i, [x, y]] of KITES.entries()) {
    // Each dances in the wind until the arrow has caught its string; then it comes along.
    const home = { x: x + 7 * Math.sin(2.6 * T + 2 * i), y: y + 8 * Math.sin(3.3 * T + 1.3 * i) }
    const caught = seg(shot, 0.12 * i, 0.12 * i + 0.3)
    const pile = { x: aim.x + 11 * (i - 3), y: aim.y + 22 - 12 * (i % 3) }
    const behind = way(Math.max(0, shot - 0.05 - 0.035 * i))
    const to =
      struck > 0 ? { x: lerp(behind.x, pile.x, eOut(struck / 0.16)), y: lerp(behind.y, pile.y, eOut(struck / 0.16)) } : behind
    const at = { x: lerp(home.x, to.x, caught), y: lerp(home.y, to.y, caught) }
    if (caught <= 0) path(g, 'rgba(255, 255, 255, 0.7)', 1, [at.x, at.y + 16, at.x - 16, 0.5 * (at.y + 190), 60 + 24 * i, 190])
    else if (struck < 0) path(g, '#ffffff', 1, [at.x, at.y, tip.x, tip.y])
    Fours.kite(g, at.x, at.y, 1.3, COLOURS[i]!, T + 4 * caught, i)
  }
  const pose = struck > 0.16 ? 'proud' : 'aim'
  Kit.shadow(g, 74, 212, 50)
  const her = [
    74,
    213,
    { k: 2, s: 0.84, pose, v: { ...v, mouth: shot > 0 ? 'open' : undefined, mood: struck > 0 ? 'smile' : 'serious' } },
  ] as const
  Kit.wielding(S, P, her, (hand) =>
    bow(S, hand!.x + (pose === 'aim' ? 8 : 0), hand!.y, { s: 0.9, rot: pose === 'aim' ? -0.4 : 0.2, drawn: t < LOOSED ? 1 : 0 }),
  )
  if (shot > 0) {
    const before = way(Math.max(0, shot - 0.03))
    const heading = struck > 0 ? 1.1 : Math.atan2(tip.y - before.y, tip.x - before.x)
    if (struck < 0) Kit.fireTail(g, tip.x, tip.y, heading, 90, 6, '#ffd860')
    shaft(S, tip.x, tip.y, 1.2, heading)
    if (struck < 0) shine(g, tip.x, tip.y, 26, '#fff0a0', 0.9)
  }
  Kit.impact(g, aim.x, aim.y, 62, seg(struck, 0, 0.36), '#ffd040', 4)
  for (let i = 0; i < 14 && struck > 0; i++) {
    const out = eOut(struck / 0.4) * (30 + 70 * hx(i, 1, 8))
    Kit.placed(g, aim.x + out * Math.cos(2.4 * i), aim.y + out * Math.sin(2.4 * i) + 60 * struck, 6 * struck + i, 1, () =>
      poly(g, COLOURS[i % 7]!, [-5, -2, 4, -3, 3, 3]),
    )
  }
}

export const vaglolUlt = {
  ult: {
    line: 'Красный? Не вижу, слишком быстро!',
    side: 'l',
    v: { mouth: 'open' },
    d: 1.45,
    sfx: [
      [0.1, 'whoosh'],
      [0.6, 'glint'],
      [0.95, 'swing'],
      [HITS, 'crit'],
    ],
    act: throughTheRed,
  },
} satisfies Partial<Kit.HeroFilms>
