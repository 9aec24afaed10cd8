// Nothing surprises Kaiskyn: not the loudest spell of this world, and not its largest toad.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.kaiskyn = {
  rim: '#a8d8ff',
  brief: 'spin',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
    bored: '1.1: 0.02 rumble, 0.08 break, 0.55 text, 0.78 deny',
    spin: '1.1: 0.1 swing, 0.3 swing, 0.5 buff, 0.58 break_obj',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, hx, lerp, poly, rect, rgba, seg } = Kit
const { abs, cos, sin } = Math
const FROST = '#a8e0ff'
const GLYPHS = ['∑', 'π', '∞', '√', 'Δ', 'λ', '∫', 'φ']

Kit.PAINTERS.kaiskyn = {
  card: Kit.advCard({
    name: 'Кайскин',
    cls: 'архимаг?',
    stats: [
      ['Сила', 0.2],
      ['Ловкость', 0.34],
      ['Магия', 0.66],
      ['Удача', 0.5],
    ],
    big: ['Интеллект', '#8a5ad8', '#e8d8ff'],
    stamp: 'ЭТО КУКЛА?',
    fx(g, wow, _, { T }) {
      for (const [i, glyph] of GLYPHS.entries()) {
        const rise = (0.6 * T + i / 8) % 1
        const [x, y] = [140 + 170 * hx(i, 2, 19), 200 - 170 * rise]
        Kit.lettering(g, glyph, x, y, `bold 12px ${Kit.SERIF}`, rgba('#d8c0ff', wow * (1 - rise)))
      }
    },
  }),

  bored(S, hero) {
    const { g, t, T } = S
    Kit.hillBack(g, T)
    Kit.blast2d(g, T, 169, 92, seg(t, 0, 0.8), '#ff8a3a')
    Kit.actor(S, 'grorax', 82, 228, 0.86, { v: { mouth: 'open' } })
    Kit.actor(S, hero, 240, 228, 0.82, { v: { mood: 'flat' } })
    Kit.bubble(g, 214, 56, 'Это было сильно?', seg(t, 0.5, 0.62), true)
    Kit.anger(g, 98, 56, 2, seg(t, 0.75, 0.85))
  },

  spin(S, hero) {
    const { g, t, T } = S
    const frozen = seg(t, 0.5, 0.65)
    Kit.hillBack(g, T)
    S.fig('grorax', 150, 200, { k: 2, s: 0.66, rot: -Math.PI / 2 })
    const x = lerp(380, 280, eOut(seg(t, 0, 0.4)))
    Kit.toad(g, x, 222, 0.7, T * (1 - frozen), { gape: 0.3 })
    if (frozen > 0) ice(g, x, frozen)
    for (const [place, phase] of [
      [172, 0],
      [216, 1.6],
    ]) {
      puppet(S, hero, place, phase, t < 0.62)
    }
    if (frozen > 0) Kit.flash(g, '#e8f8ff', 0.5 * (1 - frozen))
  },
}

/** It grows round the toad at `x` as `k` runs from 0 to 1. */
function ice(g: Kit.Context, x: number, k: number): void {
  Kit.addGlow(g, x - 4, 180, 70, '#a8e0ff', 0.6 * k)
  for (let i = 0; i < 9; i++) {
    const [left, foot] = [x - 50 + 90 * hx(i, 1, 21), 220 - 80 * hx(i, 2, 21)]
    const height = (10 + 18 * hx(i, 3, 21)) * eOut(k)
    poly(g, rgba('#d8f4ff', 0.85), [left - 4, foot, left, foot - height, left + 4, foot])
    poly(g, '#ffffff', [left - 1, foot, left, foot - height, left + 1, foot])
  }
}

/** One of her dolls, which whirls until the toad is ice. */
function puppet(S: Kit.CineStage, hero: Kit.Look, x: number, phase: number, whirls: boolean): void {
  const { g, T } = S
  const hop = whirls ? 4 * abs(sin(9 * T + phase)) : 0
  Kit.ell(g, 'rgba(0, 0, 0, 0.25)', x, 226, 16, 3)
  S.fig(hero, x, 224 - hop, { k: 2, s: 0.62, v: { mood: 'flat' }, flip: whirls && sin(30 * T + phase) > 0 })
  if (!whirls) return
  Kit.addGlow(g, x, 200, 30, FROST, 0.3)
  Kit.lighter(g, () => Kit.arc(g, rgba('#c8ecff', 0.9), 1.5, x, 220, 26, 7, 12 * T, 12 * T + 4))
  for (let i = 0; i < 6; i++) {
    const turn = (2 * T + i / 6 + phase) % 1
    rect(g, '#e8f8ff', x + 30 * cos(2 * Math.PI * turn + phase), 150 + 50 * turn, 2, 2)
  }
}

Kit.LINES.kaiskyn = {
  spin: ['Кайскин', 'Кукла. Кукла. Лёд.'],
}
Kit.QUOTES.kaiskyn = 'Даю три слова. Не удивили. Дальше.'
