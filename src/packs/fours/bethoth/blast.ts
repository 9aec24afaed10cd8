// Bethoth puts everything on record, and one convict asks for more.
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'
import { brush, stamp } from '../../../draws/intros/props/trades.ts'

Kit.CUTS.bethoth = {
  rim: '#f0e4c8',
  brief: 'trial',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 confirm',
    trial: '1.2: 0.12 text, 0.26 text, 0.38 text, 0.5 text, 0.66 crit, 0.82 deny',
    burden: '1.2: 0.1 whoosh, 0.3 glint, 0.44 debuff, 0.56 shield, 0.76 heal',
    pose: '1.4: 0.15 star4',
  }),
}

const { chain, ell, eOut, hx, lerp, rect, rgba, seg, shine } = Kit
const { ceil, cos, PI, sin } = Math
const PAPER = '#efe6d0'
const INK = '#1a1418'
const SEAL = '#d83a3a'
const CHARGE = ['Обвиняемый: Пугригре', 'Навык: кража', 'Взято: кошель Брелоге', 'Свидетели: вся гильдия']
const FONT = `9px ${Kit.SERIF}`

Kit.PAINTERS.bethoth = {
  card: Kit.advCard({
    name: 'Бетот',
    cls: 'судья',
    stats: [
      ['Сила', 0.38],
      ['Ловкость', 0.5],
      ['Магия', 0.5],
      ['Интеллект', 0.7],
    ],
    big: ['Строгость', '#8a7ab8', '#ece0ff'],
    stamp: 'ВСЁ ЗАПИСАНО',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 7; i++) {
        const fall = (0.4 * T + i / 7) % 1
        Kit.placed(g, 140 + 170 * hx(i, 2, 105), 250 * fall - 20, 0.4 * sin(2 * T + i), 1, () => {
          g.globalAlpha *= wow * (1 - 0.4 * fall)
          rect(g, PAPER, -4, -10, 8, 20)
          for (const mark of [-6, 1]) rect(g, '#c83a3a', -2, mark, 4, 3)
        })
      }
    },
  }),

  trial(S, hero) {
    const { g, t, T } = S
    const stamped = eOut(seg(t, 0.64, 0.7))
    if (stamped > 0 && stamped < 1) Kit.shake(g, T, 5)
    Kit.guildBack(g, T)
    S.bust(hero, 62, 244, 128, { v: { mood: stamped > 0 ? 'stern' : 'cool' } })
    S.bust('pugrigre', 258, 244, 128, { flip: true, v: t > 0.52 ? { mouth: 'open' } : undefined })
    rect(g, 'rgba(0, 0, 0, 0.35)', 100, 20, 126, 110)
    rect(g, PAPER, 97, 16, 126, 110)
    for (const rod of [12, 124]) {
      rect(g, '#5a3a20', 92, rod, 136, 5)
      rect(g, '#8a6238', 92, rod, 136, 1)
    }
    Kit.lettering(g, 'ПРОТОКОЛ', 160, 32, `bold 11px ${Kit.SERIF}`, '#5a3a20')
    let pen: Kit.Point = { x: 108, y: 44 }
    for (const [i, line] of CHARGE.entries()) {
      const k = seg(t, 0.1 + 0.12 * i, 0.2 + 0.12 * i)
      if (k === 0) break
      const end = written(g, inLang(line), 103, 48 + 15 * i, k)
      if (k < 1) pen = end
    }
    if (t < 0.6) writingBrush(g, pen.x + 2, pen.y - 2, T)
    stamp(g, 184, 111, lerp(2.4, 0.9, stamped), inLang('ВИНА'), stamped, SEAL)
    if (t > 0.52) {
      const eye = Kit.bustAt(S.look('pugrigre'), 258, 244, 128, 1, { flip: true })
      if (t < 0.78) Kit.sweat(g, T, eye.x - 14 * eye.u, eye.y - 6 * eye.u, 1, 1.6)
    }
    Kit.tears(S, 'pugrigre', 258, 244, 128, seg(t, 0.78, 0.86), { flip: true })
  },

  burden(S, hero) {
    const { g, t, T } = S
    const drawn = seg(t, 0.08, 0.32)
    const flight = seg(t, 0.34, 0.46)
    const on = seg(t, 0.46, 0.56)
    const sink = 4 * on
    if (on > 0 && on < 1) Kit.shake(g, T, 4)
    Kit.plainBack(g, T)
    Kit.actor(S, hero, 74, FLOOR, 0.8, { pose: on > 0 ? 'reach' : 'proud', v: { mood: t > 0.72 ? 'blank' : 'cool' } })
    ell(g, 'rgba(0, 0, 0, 0.3)', 236, FLOOR, 18, 4)
    const glad = { blush: true, ...(t > 0.6 && ({ mouth: 'open', mood: 'smile' } as const)) }
    S.fig('rageplo', 236, FLOOR + sink, { k: 2, s: 0.8, flip: true, v: on > 0 ? glad : undefined })

    if (on > 0) {
      const knot = FLOOR - 76 + sink
      for (const [x, y] of [
        [196, FLOOR - 4],
        [276, FLOOR - 2],
      ]) {
        chain(g, 236, knot, x, y, on, '#9aa0b0')
        if (on === 1) weight(g, x, y)
      }
      if (on === 1) shine(g, 236, knot, 12, '#ffd880', 0.7)
      Kit.shout(g, 'НОША', 236, 48, 18, '#ffe0a0', on, '#1a0806')
    }
    if (drawn > 0 && t < 0.56) {
      const e = eOut(flight)
      const tip = sigil(g, lerp(146, 236, e), lerp(100, FLOOR - 76, e), lerp(26, 9, flight), flight > 0 ? 1 : drawn)
      if (flight === 0) writingBrush(g, tip.x, tip.y, T, 1.3)
    }
    if (t > 0.6)
      for (const [x, w] of [
        [190, 92],
        [204, 64],
      ])
        Kit.hearts(g, T + x, x, 126, w, 2, 56, 1, 4.5)
    const doubt = seg(t, 0.72, 0.78)
    const temple = Kit.figAt(74, FLOOR, 1.6, 36, 12)
    if (doubt > 0) {
      ell(g, rgba('#3a6a9a', 0.5 * doubt), temple.x, temple.y, 3.6, 5.6)
      ell(g, rgba('#d8f4ff', doubt), temple.x, temple.y, 2.8, 4.6)
    }
  },
}

/** Where they stand in the field, above what is said. */
const FLOOR = 206

/** The first share `k` of a line's letters, squeezed as the whole line must be. Tells where the brush is. */
function written(g: Kit.Context, text: string, x: number, y: number, k: number): Kit.Point {
  const shown = text.slice(0, ceil(text.length * k))
  g.font = FONT
  const fit = Math.min(1, 114 / g.measureText(text).width)
  const end = x + fit * g.measureText(shown).width
  Kit.placed(g, x, y, 0, 1, () => {
    g.scale(fit, 1)
    Kit.lettering(g, shown, 0, 0, FONT, INK, 'left')
  })
  return { x: end, y }
}

/** It writes with its tip on the point. */
function writingBrush(g: Kit.Context, x: number, y: number, T: number, s = 1): void {
  Kit.placed(g, x, y, 0.5 + 0.1 * sin(20 * T), s, () => {
    rect(g, '#8a4a28', -1.5, -30, 3, 22)
    rect(g, '#d8b050', -2, -10, 4, 2)
    Kit.poly(g, INK, [-2.5, -8, 2.5, -8, 0, 1])
  })
}

/** Her mark, a ring with a cross, brushed in one stroke. */
const SIGIL = [
  ...Array.from({ length: 25 }, (_, i) => [sin((2 * PI * i) / 24), -cos((2 * PI * i) / 24)]),
  [-0.5, -0.2],
  [0.5, -0.2],
  [0, -0.6],
  [0, 0.6],
]

/** Tells where the first share `k` of the stroke ends. */
function sigil(g: Kit.Context, x: number, y: number, r: number, k: number): Kit.Point {
  const points = SIGIL.flatMap(([dx, dy]) => [x + r * dx, y + r * dy])
  shine(g, x, y, 1.4 * r, '#ffb040', 0.15)
  brush(g, points, k, '#7a3a10', 5)
  Kit.lighter(g, () => brush(g, points, k, '#ffe0a0', 3))
  const end = 2 * Math.max(1, Math.floor(k * SIGIL.length) - 1)
  return { x: points[end], y: points[end + 1] }
}

const paintedWeight = Kit.thing((g) => {
  ell(g, '#1c1c22', 0, -3, 12, 11)
  ell(g, '#34343e', -1, -4, 9, 8)
  ell(g, '#7a7a88', -4, -8, 3, 2)
})

function weight(g: Kit.Context, x: number, y: number): void {
  ell(g, 'rgba(0, 0, 0, 0.3)', x, y + 7, 14, 3)
  paintedWeight(g, x, y)
}

Kit.LINES.bethoth = {
  trial: ['Бетот', 'Записано: виновен. Чисто случайно.'],
  burden: ['Бетот', 'Записано: осуждённая просит добавки.'],
}
Kit.QUOTES.bethoth = 'Записано: вступила добровольно. Свидетель — вы.'
