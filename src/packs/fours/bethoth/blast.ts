// Bethoth puts everything on record, and one convict asks for more.
import { inLang } from '../../../core/language.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'
import { brush, stamp } from '../../../draws/intros/props/trades.ts'

// The beat names are also the keys of the painters and the spoken lines. Sounds are timed to the
// pictures by hand: in 'trial' the crit at 0.66 falls while the stamp comes down, between 0.64 and
// 0.7.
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

const { chain, ell, eOut, hx, lerp, rect, rgba, seg, addGlow } = Kit
const { ceil, cos, PI, sin } = Math
const PAPER = '#efe6d0'
const INK = '#1a1418'
const SEAL = '#d83a3a'
const CHARGE = ['Обвиняемый: Пугригре', 'Навык: кража', 'Взято: кошель Брелоге', 'Свидетели: вся гильдия']
/**
 * Shared by measuring and drawing in written(); if the two used different fonts, the brush would
 * part from the end of the text.
 */
const FONT = Kit.serif(8, false)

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
    // Seven sheets fall in a loop, set a seventh of the way apart. hx keeps each one in its own
    // column between x 140 and 310. Alpha is multiplied rather than set, so a fade already in
    // force still counts.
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
    // Shakes only while the stamp is coming down, not before or after.
    if (stamped > 0 && stamped < 1) Kit.shake(g, T, 5)
    Kit.guildBack(g, T)
    S.bust(hero, 66, 240, 124)
    S.bust('pugrigre', 254, 240, 124, { flip: true, v: t > 0.52 ? { mouth: 'open' } : undefined })
    rect(g, PAPER, 108, 28, 104, 104)
    for (const rod of [24, 131]) rect(g, '#5a3a20', 104, rod, 112, 5)
    Kit.lettering(g, 'ПРОТОКОЛ', 160, 40, Kit.serif(9), '#5a3a20')
    let pen: Kit.Point = { x: 118, y: 54 }
    for (const [i, line] of CHARGE.entries()) {
      // Each line takes 0.1 to write and starts 0.12 after the last one, so the fourth is done at
      // 0.56, before the stamp.
      const k = seg(t, 0.1 + 0.12 * i, 0.2 + 0.12 * i)
      // Lines are written in order, so the first one not yet begun means that the rest have not
      // begun either.
      if (k === 0) break
      // Translated before it is measured, so the share of letters and the squeeze fit the language
      // shown.
      const end = written(g, inLang(line), 114, 58 + 16 * i, k)
      if (k < 1) pen = { x: end.x + 2, y: end.y - 4 }
    }
    if (t < 0.6) writingBrush(g, pen.x, pen.y, T)
    // The stamp shrinks from 2.4 times its size to 1 as it lands, which reads as falling onto the
    // paper.
    stamp(g, 174, 114, lerp(2.4, 1, stamped), inLang('ВИНА'), stamped, SEAL)
    if (t > 0.52) {
      // Place, size and flip repeat those of the bust drawn above, as do those of the tears below.
      // Move one and the drops no longer sit by the eye. The offsets are in the bust's own units.
      const eye = Kit.bustAt(S.look('pugrigre'), 254, 240, 124, 1, { flip: true })
      for (const [dx, dy] of [
        [-18, -8],
        [-26, -2],
      ])
        ell(g, rgba('#bfe8ff', 0.9), eye.x + dx * eye.u, eye.y + dy * eye.u, 2, 3.2)
    }
    Kit.tears(S, 'pugrigre', 254, 240, 124, seg(t, 0.78, 0.86), { flip: true })
  },

  burden(S, hero) {
    const { g, t, T } = S
    // The sign is drawn until 0.32, flies from 0.34 to 0.46, and the chains run out from 0.46 to
    // 0.56.
    const drawn = seg(t, 0.08, 0.32)
    const flight = seg(t, 0.34, 0.46)
    const on = seg(t, 0.46, 0.56)
    // Added to the figure and to the chains' upper end alike, so both go down together under the
    // weight.
    const sink = 4 * on
    if (on > 0 && on < 1) Kit.shake(g, T, 4)
    Kit.plainBack(g, T)
    Kit.actor(S, hero, 74, 232, 0.8)
    ell(g, 'rgba(0, 0, 0, 0.3)', 236, 232, 18, 4)
    const v = on > 0 ? ({ blush: true, mouth: t > 0.6 ? 'open' : undefined } as const) : undefined
    S.fig('rageplo', 236, 232 + sink, { k: 2, s: 0.8, flip: true, v })
    if (drawn > 0 && t < 0.56) {
      const e = eOut(flight)
      // The sign travels from beside the judge to the convict's chest and shrinks from radius 26
      // to 9. Once it flies, the whole stroke is shown.
      sigil(g, lerp(146, 236, e), lerp(120, 150, e), lerp(26, 9, flight), flight > 0 ? 1 : drawn)
    }
    if (on > 0) {
      for (const [x, y] of [
        [200, 228],
        [272, 230],
      ]) {
        chain(g, 236, 156 + sink, x, y, on, '#9aa0b0')
        // The weights appear only when their chain has run out in full.
        if (on < 1) continue
        ell(g, '#2a2a30', x, y - 6, 9, 8)
        ell(g, '#4a4a54', x - 3, y - 9, 3, 2)
      }
      if (on === 1) addGlow(g, 236, 156 + sink, 10, '#ffd880', 0.7)
      Kit.shout(g, 'НОША', 236, 86, 12, '#ffe0a0', on, '#1a0806')
    }
    for (let i = 0; i < 4 && t > 0.6; i++) {
      const rise = (0.7 * T + hx(i, 1, 106)) % 1
      Kit.heart(g, 210 + 50 * hx(i, 2, 106), 140 - 50 * rise, 4.5, 0.9 * (1 - rise))
    }
    // Found from the judge's own place at 74, 232, so the drop has to be moved with her.
    const temple = Kit.figAt(74, 232, 1.6, 30, 12)
    ell(g, rgba('#bfe8ff', seg(t, 0.72, 0.78)), temple.x + 12, temple.y, 2.2, 3.4)
  },
}

/** The first share `k` of a line's letters, squeezed as the whole line must be. Tells where the brush is. */
function written(g: Kit.Context, text: string, x: number, y: number, k: number): Kit.Point {
  // Rounding up shows the first letter as soon as writing begins: at 0.31 of ten letters, four are
  // visible.
  const shown = text.slice(0, ceil(text.length * k))
  g.font = FONT
  const fit = Math.min(1, 94 / g.measureText(text).width)
  // The squeeze below applies only inside the drawing callback, so the end point has to be
  // multiplied by it here.
  const end = x + fit * g.measureText(shown).width
  Kit.placed(g, x, y, 0, 1, () => {
    g.scale(fit, 1)
    Kit.lettering(g, shown, 0, 0, FONT, INK, 'left')
  })
  return { x: end, y }
}

function writingBrush(g: Kit.Context, x: number, y: number, T: number): void {
  Kit.placed(g, x, y, 0.1 * sin(20 * T) - 0.5, 1, () => {
    rect(g, '#5a3a20', -1, -16, 2, 16)
    rect(g, INK, -1.5, 0, 3, 4)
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

/** The first share `k` of the stroke. */
function sigil(g: Kit.Context, x: number, y: number, r: number, k: number): void {
  addGlow(g, x, y, 1.2 * r, '#ffd880', 0.2)
  // Scales the mark to radius r around x, y and flattens it to one list of coordinates. The ring
  // has 25 points, the last on top of the first, so it closes before the stroke runs on into the
  // cross.
  const points = SIGIL.flatMap(([dx, dy]) => [x + r * dx, y + r * dy])
  Kit.lighter(g, () => brush(g, points, k, '#ffe0a0', 3))
}

Kit.LINES.bethoth = {
  trial: ['Бетот', 'Записано: виновен. Чисто случайно.'],
  burden: ['Бетот', 'Записано: осуждённая просит добавки.'],
}
Kit.QUOTES.bethoth = 'Записано: вступила добровольно. Свидетель — вы.'
