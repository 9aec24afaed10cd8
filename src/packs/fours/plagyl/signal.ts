// Plagyl on television: she breathes fire for seven viewers and would like an eighth.
import type { Context } from '../../../art/canvas.ts'
import { lookWithout } from '../../../art/people/look-of.ts'
import { bgLayer } from '../../../cine/kit/pictures.ts'
import { hoop, lanternR, rupagar } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, eOut, lerp, path, person, placed, planted, poly, rect, rgba, seg, shine, sm, vgrad } = Kit
const { sin } = Math

Kit.SHOWS.plagyl = [
  {
    key: 'stream',
    ch: '52',
    len: 2.8,
    light: '#ff9070',
    fx: { noise: 0.06, ghost: 0.14, chroma: 1, wobble: 0.4 },
    paint: stream,
  },
  {
    key: 'boulder',
    ch: 'AV',
    len: 3.2,
    light: '#ffc890',
    fx: { noise: 0.09, chroma: 1, wobble: 0.8, track: true },
    paint: boulder,
  },
  { key: 'noodles', ch: '', len: 3.6, light: '#ffb070', fx: { noise: 0.02, wobble: 0.15 }, paint: noodles },
]

const CHAT = ['+1', 'ещё!', 'донат', 'Плагил!!', '+1']

/** Her fire reaches every viewer. */
function stream(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.wash(g, '#1a0a14', '#3a1418')
  for (let i = 0; i < 6; i++) lanternR(g, 20 + 36 * i, 8, 1, T, i, true)
  person(S, hero, 110, 210, 1.25)
  const f = seg(t, 1, 1.8) * (1 - seg(t, 1.8, 2.4))
  if (f > 0) {
    Kit.lighter(g, () => {
      for (let i = 0; i < 6; i++) {
        const x = 200 + 6 * i
        const tongue = [130, 110, x, 96 + 10 * sin(20 * t + i), x, 120 + 10 * sin(18 * t + i)]
        poly(g, rgba(i % 2 ? '#ffb040' : '#ff5a20', f), tongue)
      }
    })
    shine(g, 190, 110, 40, '#ff7a30', 0.7 * f)
  }
  rect(g, 'rgba(0, 0, 0, 0.6)', 222, 30, 94, 130)
  for (const [i, message] of CHAT.entries()) {
    if (t < 0.3 + 0.4 * i) break
    caption(g, message, 228, 36 + 22 * i, { size: 14, col: i === 2 ? '#ffd040' : '#f2ece0', shadow: false })
  }
  rect(g, '#c81e28', 10, 10, 80, 22)
  caption(g, '● ЭФИР', 16, 13, { size: 15, shadow: false })
}

/** Somebody takes the fire for a fire. */
function boulder(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  const broken = t >= 1.15
  const wet = t >= 2.4
  Kit.wash(g, '#5a2430', '#5a4030')
  Kit.handheld(g, 2 * sin(2 * t), 2 * sin(2.4 * t), () => {
    rupagar(g, T, 150, ['#3a1a2a', '#8a3a3a', '#d8805a'])
    vgrad(g, 150, 250, [
      [0, '#8a6248'],
      [1, '#3a2a20'],
    ])
    planted(S, 'miner', 46, 208, 1.15)
    planted(S, wet ? lookWithout(hero, 'firehoop') : hero, 124, 208, 1.25, { v: { mood: wet ? 'flat' : 'smile' } })
    if (broken) {
      const fall = seg(t, 1.15, 1.4) ** 2
      for (const side of [-1, 1]) {
        placed(g, 124 + side * (18 + 20 * fall), lerp(152, 202, fall), side * fall * 0.5, 1, () => slab(g, 28))
      }
      if (t < 1.4) Kit.sparks(g, t, 124, 148, 12, 5, '#d8d8c8', 40)
    } else placed(g, 124, 152, 0, 1, () => slab(g, 64))
    const swing = broken ? 1 - sm(seg(t, 1.25, 1.6)) : seg(t, 0.95, 1.15) ** 2
    placed(g, 64, 166, lerp(-0.8, 1.2, swing), 1, () => {
      rect(g, '#8a5a34', -2, -54, 4, 58)
      rect(g, '#5a5e6c', -12, -66, 24, 15)
      rect(g, '#a8acb8', -12, -66, 24, 3)
    })
    if (t > 1.6) rescue(S, t)
    if (wet) Kit.smoke(g, t, 130, 172, 9, 60, '#e8e8f0', 0.7)
  })
  caption(g, 'ПЕРЕУЛОК: БЕЗ ЦЕНЗУРЫ', 12, 10, { size: 15, col: '#ffe0b0' })
  Kit.playing(g)
}

function slab(g: Context, w: number): void {
  rect(g, '#6a7a6a', -w / 2, -9, w, 18)
  rect(g, '#9aaa98', -w / 2, -9, w, 4)
  rect(g, '#4a584c', -w / 2 + 6, 1, 9, 2)
}

function rescue(S: Kit.CineStage, t: number): void {
  const { g } = S
  const x = lerp(340, 236, eOut(seg(t, 1.6, 2)))
  planted(S, 'quadyk', x, 208, 1.25, { flip: true, v: { mood: 'serious' } })
  const tip = sm(seg(t, 2, 2.2))
  path(g, '#f0c8a8', 6, [x - 14, 148, x - 26, 144])
  Kit.pail(g, x - 34, 138, -1.5 * tip, 1.3)
  const splash = seg(t, 2.1, 2.4)
  if (splash && t < 2.65) {
    const [head, tail] = [lerp(x - 48, 112, splash), lerp(x - 48, 130, seg(t, 2.3, 2.65))]
    const [top, mid] = [118, (head + tail) / 2]
    poly(g, '#6ab8f0', [tail, 134, mid, top, head, 128, head - 8, 146, head + 6, 156, mid, 144, tail, 146])
    poly(g, '#d8f0ff', [tail, 136, mid, top + 5, head + 4, 130, mid, top + 12])
  }
  caption(g, 'СТОЙ!', x + 6, 66, { size: 22, align: 'center', col: '#ff6a5a' })
}

/** Nobody is watching, says the phone. */
function noodles(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  bgLayer(g, 'channel plagyl yard', yard)
  for (let i = 0; i < 4; i++) lanternR(g, 40 + 80 * i, 14, 1.1, T, i, i !== 2)
  const peep = sm(seg(t, 1.3, 2))
  if (peep) {
    Kit.clip(g, 236, 40, 84, 98, () => person(S, 'kid', 282, lerp(232, 190, peep), 1.2, { flip: true, v: { mood: 'blank' } }))
    for (const x of [266, 296]) ell(g, '#f0c8a8', x, lerp(148, 138, peep), 4, 4 * peep)
  }
  hoop(g, 52, 166, 24, 0.4 * t, 0.35)
  Kit.pail(g, 52, 200, 0, 1.4)
  Kit.vapour(g, t, 52, 178, 4, 40, 0.4)
  planted(S, lookWithout(hero, 'firehoop'), 128, 216, 1.3, { v: { mood: 'lazy' } })
  rect(g, '#7a4a2c', 148, 182, 92, 6)
  for (const x of [154, 228]) rect(g, '#5a3420', x, 188, 6, 30)
  placed(g, 170, 174, 0, 1.5, () => Kit.noodles(g, 0, 0))
  Kit.vapour(g, t, 170, 158, 3, 30, 0.35)
  Kit.mobile(g, 200, 128, 34, 54, '#1a2a4a')
  eye(g, 217, 143)
  caption(g, '0', 217, 150, { size: 20, align: 'center', col: '#f2ece0', shadow: false })
}

function eye(g: Context, x: number, y: number): void {
  ell(g, '#f2ece0', x, y, 8, 4.5)
  ell(g, '#1a2a4a', x, y, 3, 3)
}

function yard(g: Context): void {
  Kit.wash(g, '#120810', '#3a1c18')
  rect(g, '#3a2a20', 0, 196, Kit.LW, 44)
  rect(g, '#5a3e2c', 0, 196, Kit.LW, 2)
  rect(g, '#5a3426', 236, 138, 84, 62)
  for (let i = 0; i < 4; i++) {
    for (let k = 0; k < 4; k++) rect(g, '#6e4232', 238 + 22 * k - (i % 2 ? 10 : 0), 142 + 14 * i, 20, 12)
  }
  rect(g, '#8a5a44', 232, 134, 88, 6)
}
