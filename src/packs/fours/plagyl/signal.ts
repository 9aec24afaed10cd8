// Plagyl on television: she breathes fire for seven viewers and would like an eighth.
import { hoop, lanternR, rupagar } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, eOut, lerp, person, poly, rect, rgba, seg, addGlow, vgrad } = Kit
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
    addGlow(g, 190, 110, 40, '#ff7a30', 0.7 * f)
  }
  rect(g, 'rgba(0, 0, 0, 0.6)', 222, 30, 94, 130)
  for (const [i, message] of CHAT.entries()) {
    if (t < 0.3 + 0.4 * i) break
    caption(g, message, 228, 36 + 22 * i, { size: 14, col: i === 2 ? '#ffd040' : '#f2ece0', shadow: false })
  }
  rect(g, '#c81e28', 10, 10, 80, 22)
  caption(g, '● ЭФИР', 16, 13, { size: 15, shadow: false })
}

/** Somebody takes the number for an accident. */
function boulder(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.handheld(g, 2 * sin(2 * t), 2 * sin(2.4 * t), () => {
    rupagar(g, T, 150, ['#3a1a2a', '#8a3a3a', '#d8805a'])
    vgrad(g, 150, Kit.LH, [
      [0, '#6a4a3a'],
      [1, '#3a2a20'],
    ])
    person(S, hero, 110, 210, 1.15)
    if (t < 1.15) rect(g, '#6a7a6a', 80, 150, 60, 16)
    else {
      rect(g, '#6a7a6a', 70, 160, 26, 14)
      rect(g, '#6a7a6a', 120, 162, 24, 12)
    }
    if (t >= 1.6) {
      person(S, 'quadyk', lerp(330, 230, eOut(seg(t, 1.6, 2))), 210, 1.15, { flip: true })
      caption(g, 'СТОЙ!', 240, 90, { size: 20, col: '#ff6a5a' })
    }
    if (t >= 2.4) Kit.smoke(g, t, 160, 180, 7, 60, '#e8e8f0', 0.7)
  })
  caption(g, 'ПЕРЕУЛОК: БЕЗ ЦЕНЗУРЫ', 12, 10, { size: 15, col: '#ffe0b0' })
  Kit.playing(g)
}

/** Nobody is watching, says the phone. */
function noodles(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.wash(g, '#120810', '#2a1410')
  for (let i = 0; i < 4; i++) lanternR(g, 40 + 80 * i, 14, 1.1, T, i, i !== 2)
  rect(g, '#3a2a20', 0, 196, Kit.LW, 44)
  rect(g, '#7a4a2c', 130, 176, 84, 20)
  person(S, hero, 160, 214, 1.1)
  Kit.noodles(g, 196, 172)
  hoop(g, 70, 170, 20, 0.4 * t, 0.35)
  Kit.mobile(g, 236, 168, 22, 30, '#1a2a4a')
  caption(g, '0', 247, 176, { size: 10, align: 'center', col: '#f2ece0', shadow: false })
}
