// Mitolar on television: a huntress of wood and brass who decides everything by a show of hands.

import { bgLayer } from '../../../cine/kit/pictures.ts'
import { chain, rupagar } from '../../../draws/intros/props/trades.ts'
import * as Kit from '../../../draws/signal/channels/kit.ts'

const { caption, ell, path, person, rect, rgba, seg, addGlow, sm } = Kit
const { sin, cos, PI } = Math

// The painters can be named before their bodies because function declarations are hoisted; turned
// into constants below this point, they would fail on load.
Kit.SHOWS.mitolar = [
  {
    key: 'wanted',
    ch: '44',
    len: 2.8,
    light: '#c0a0ff',
    fx: { noise: 0.06, ghost: 0.2, chroma: 1, wobble: 0.4 },
    paint: wanted,
  },
  { key: 'novel', ch: 'AV', len: 3, light: '#e0c0ff', fx: { noise: 0.1, chroma: 1, wobble: 0.8, track: true }, paint: novel },
  { key: 'halfday', ch: '', len: 3.6, light: '#c8b0ff', fx: { noise: 0.02, wobble: 0.15 }, paint: halfday },
]

/** Nobody knows the wanted one's face. */
function wanted(S: Kit.CineStage, hero: Kit.Look): void {
  const { g } = S
  Kit.wash(g, '#0a0610', '#1a0e1e')
  rect(g, '#efe6d0', 150, 24, 150, 150)
  caption(g, 'РОЗЫСК', 225, 30, { size: 22, align: 'center', col: '#c83a3a', shadow: false })
  // A blank oval with a question mark takes the place of a portrait.
  ell(g, '#2a1a24', 225, 100, 30, 34)
  caption(g, '?', 225, 82, { size: 30, align: 'center', col: '#c8b0ff', shadow: false })
  caption(g, 'ПОРАЖЁН СКИРНОЙ', 225, 146, { size: 14, align: 'center', col: '#2a1a24', shadow: false })
  // The chains run along the poster's top edge at 24 and its bottom edge at 24 + 150.
  for (const y of [24, 174]) chain(g, 150, y, 300, y, 1, '#5a5a6a')
  person(S, hero, 70, 210, 1.2)
  rect(g, '#2a0a1a', 0, 210, Kit.LW, 30)
  caption(g, 'КОМИССИЯ ХУЖИЗУ', 10, 213, { size: 16, col: '#e8d0ff' })
}

/** A puppet hangs on strings. */
function novel(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t } = S
  // One progress brings in the puppet and her strings, but she starts at 0.4 opacity and the
  // strings at 0.
  const k = sm(seg(t, 0.2, 1.4))
  // The two sways run at different rates, so the picture drifts instead of sliding along one line.
  // The captions are drawn after this call and hold still.
  Kit.handheld(g, 2 * sin(2 * t), 2 * sin(2.7 * t), () => {
    bgLayer(g, 'channel mitolar novel', (own) => Kit.wash(own, '#0a0610', '#2a1430'))
    person(S, hero, 160, 210, 1.3, { a: 0.4 + 0.6 * k })
    // The strings mirror each other around x 160, where she stands: 44 to either side at the top
    // and 18 at the lower end. Move her and all four numbers move too.
    path(g, rgba('#d8d0f0', 0.8 * k), 1, [116, 0, 142, 120])
    path(g, rgba('#d8d0f0', 0.8 * k), 1, [204, 0, 178, 120])
  })
  caption(g, 'РАБОТА', 160, 20, { size: 22, align: 'center', col: '#f2e8ff' })
  caption(g, 'НЕ ДЛЯ КУКОЛ', 160, 46, { size: 18, align: 'center', col: '#c8b0ff' })
  // This caption waits until 1.6, when the fade-in has been over since 1.4.
  caption(g, 'ПО РЕАЛЬНЫМ СОБЫТИЯМ', 160, 214, { size: 14, align: 'center', a: seg(t, 1.6, 1.9) })
}

/** Half a day off a year, and the clock knows it. */
function halfday(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.vgrad(g, 0, Kit.LH, [
    [0, '#2a1a3a'],
    [0.6, '#6a3a5a'],
    [1, '#2a1a24'],
  ])
  rupagar(g, T, 140, ['#2a1a3a', '#6a3a5a', '#a86a6a'])
  rect(g, '#3a2a30', 0, 196, Kit.LW, 44)
  // The companion is drawn first, so the hero overlaps her where they meet.
  person(S, 'bethoth', 190, 214, 1.1, { flip: true })
  person(S, hero, 140, 214, 1.1)
  addGlow(g, 165, 150, 60, '#ffd8b0', 0.18)
  // The hand makes half a turn in the channel's length: straight up at 0, to the right at 1.8 and
  // straight down at 3.6. The 3.6 repeats len in the table above and must change with it.
  const angle = (t / 3.6) * PI - PI / 2
  ell(g, '#f2ecd8', 280, 40, 16, 16)
  path(g, '#2a1a24', 2, [280, 40, 280 + 11 * cos(angle), 40 + 11 * sin(angle)])
}
