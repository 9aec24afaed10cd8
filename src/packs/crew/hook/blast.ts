// Todrem has a title and hats. Whoever stands near her is in the gang.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.hook = {
  rim: '#ffb040',
  brief: 'recruit',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
    titles: '1.1: 0.05 tech, 0.38 swing, 0.68 crit',
    recruit: '1.1: 0.15 whoosh, 0.35 glint, 0.42 whoosh, 0.6 glint, 0.72 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, lerp, poly, rect, seg } = Kit
const { abs, PI, sin } = Math
const EMBER = '#ffb040'

/** A name that is slammed onto the picture as `k` runs from 0 to 1. */
function billing(g: Kit.Context, text: string, x: number, y: number, size: number, tilt: number, col: string, k: number): void {
  if (k <= 0) return
  Kit.placed(g, x, y, tilt, lerp(1.6, 1, k), () => Kit.shout(g, text, 0, 0, size, col, k, '#140608'))
}

Kit.PAINTERS.hook = {
  card: Kit.advCard({
    name: 'Тодрем',
    cls: 'Великий Мрак',
    stats: [
      ['Сила', 0.5],
      ['Ловкость', 0.48],
      ['Магия', 0.2],
      ['Интеллект', 0.22],
    ],
    big: ['Пафос', '#e8602a', '#ffe0c0'],
    stamp: 'ТОЛЬКО СО ВЗРОСЛЫМИ',
    fx: (g, _, __, { T }) => Kit.embers(g, T, 30, 35, 130, 320, 230, '#ff8a3a'),
  }),

  titles(S, hero) {
    const { g, t, T } = S
    const [mage, gloom] = [eOut(seg(t, 0, 0.3)), eOut(seg(t, 0.35, 0.6))]
    Kit.vgrad(g, 0, Kit.LH, [
      [0, '#3a0a14'],
      [1, '#240810'],
    ])
    poly(g, '#5a2a0a', [172, 0, 400, 0, 400, 240, 148, 240])
    Kit.line(g, '#ffe0a0', 2, 172, 0, 148, 240)
    Kit.rune2d(g, 80, 110, 70 * mage, 70 * mage, 0.8 * T, '#ff5a4a', 0.7)
    Kit.embers(g, T, 30, 36, 170, 320, 240, EMBER)
    Kit.shine(g, 236, 140, 80 * gloom, '#ff9a3a', 0.4)
    if (t < 0.67) {
      for (const x of [80, 236]) Kit.ell(g, 'rgba(0, 0, 0, 0.3)', x, 232, 22, 4)
      Kit.rimFigure(S, 'grorax', 80, 232, '#ff5a4a', { k: 2, s: 0.9 })
      Kit.rimFigure(S, hero, 236, 232, EMBER, { k: 2, s: 0.9, v: { mouth: 'open' } })
    } else {
      S.bust('grorax', 72, 246, 150, { v: { mood: 'blank' } })
      S.bust(hero, 244, 246, 160, { v: { mood: 'sly' } })
    }
    billing(g, 'ГРОРАКС', 84, 34, 12, -0.1, '#ff6a5a', mage)
    billing(g, 'ТОДРЕМ', 244, 26, 12, 0.06, '#ffc060', gloom)
    billing(g, 'ВЕЛИКИЙ МРАК', 244, 43, 14, 0.06, '#ffe0a0', gloom)
    const versus = seg(t, 0.67, 0.75)
    Kit.shine(g, 160, 98, 44, '#ffffff', versus / 2)
    Kit.shout(g, 'VS', 160, 108, 32, '#ffffff', versus)
  },

  recruit(S, hero) {
    const { g, t, T } = S
    const [mage, thief] = [seg(t, 0.15, 0.35), seg(t, 0.4, 0.6)]
    Kit.guildBack(g, T)
    for (const x of [116, 197]) rect(g, '#4a2c16', x, 190, 7, 50)
    rect(g, '#6a4226', 110, 186, 100, 7)
    rect(g, '#9a6a40', 110, 186, 100, 1)
    S.fig(hero, 160, 188 - 3 * abs(sin(6 * T)), { k: 2, s: 0.7, v: { mouth: 'open' } })
    S.bust('grorax', 52, 244, 120, { v: { mouth: 'open', blush: true }, flip: true })
    S.bust('pugrigre', 268, 244, 128, { v: thief === 1 ? { mood: 'stern' } : { mouth: 'open' } })
    thrownHat(g, mage, 59, 130, 1.5)
    thrownHat(g, thief, 268, 152, 2.2)
    if (mage === 1) {
      for (let i = 0; i < 3; i++) Kit.star4(g, 26 + 32 * i, 96 - 8 * (i % 2) + 4 * sin(6 * T + i), 5, '#fff0b0', 0.9)
    }
    Kit.anger(g, 306, 110, 2.5, seg(t, 0.7, 0.8))
  },
}

/** It flies from her hands to the crown of a head. */
function thrownHat(g: Kit.Context, k: number, x: number, y: number, s: number): void {
  if (k > 0) Kit.moleHat(g, lerp(160, x, eOut(k)), lerp(150, y, eOut(k)) - 30 * sin(PI * k), s)
}

Kit.LINES.hook = {
  titles: ['Тодрем', 'Архимаг? А я Мрак. И повеликее!'],
  recruit: ['Тодрем', 'Великий Мрак объявляет кротобилизацию! Не вырывайся.'],
}
Kit.QUOTES.hook = 'Великий Мрак захватит этот мир. До ужина, потом уроки.'
