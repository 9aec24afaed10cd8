// What Quainyk's cannon leaves standing, her coffee doesn't.
import { mix } from '../../../art/colours.ts'
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.quainyk = {
  rim: '#ff8a5a',
  brief: 'coffee',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 glint',
    blast: '1.1: 0.12 chest, 0.42 ult, 0.6 rumble, 0.62 break',
    coffee: '1.1: 0.08 splash, 0.52 deny, 0.72 text',
    purify: '1: 0.05 buff, 0.3 heal, 0.72 text',
    pose: '1.4: 0.1 glint, 0.2 star5',
  }),
}

const { eIn, ell, eOut, hx, lerp, rect, rgba, seg } = Kit
const { abs, round, sin } = Math
const COFFEE = '#2a1408'
const WATER = '#8ad0ff'

Kit.PAINTERS.quainyk = {
  card: Kit.advCard({
    name: 'Квайник',
    cls: 'навигатор?',
    stats: [
      ['Сила', 0.52],
      ['Ловкость', 0.48],
      ['Магия', 0.74],
      ['Интеллект', 0.72],
    ],
    big: ['Кофеин', '#7a4a22', '#f0c890'],
    stamp: 'ВЫДЕРЖАННАЯ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 14; i++) {
        const fall = (0.7 * T + hx(i, 1, 41)) % 1
        Kit.placed(g, 130 + 190 * hx(i, 2, 41), 250 * fall - 20, 3 * T + i, 1, () => {
          ell(g, rgba('#5a3018', wow * (1 - fall / 2)), 0, 0, 4, 3)
          rect(g, rgba(COFFEE, wow * (1 - fall / 2)), -4, -0.5, 8, 1)
        })
      }
    },
  }),

  blast(S, hero) {
    const { g, t, T } = S
    const fire = seg(t, 0.42, 0.6)
    if (fire > 0 && t < 0.75) Kit.shake(g, T, 3)
    Kit.plainBack(g, T, true)
    for (const [x, s, phase] of [
      [206, 0.46, 0],
      [250, 0.5, 1],
      [294, 0.44, 2],
    ]) {
      if (t < 0.6) Kit.toad(g, x, 214, s, T + phase, { gape: 0.2 })
      else roast(g, x, s, T + phase)
    }
    Kit.actor(S, hero, 44, 228, 0.9, { v: Kit.without({ look: hero }, 'mechcase') })
    Kit.suitcase(g, 112, 226, 1.4, eOut(seg(t, 0.1, 0.35)), T)
    if (fire > 0 && t < 0.8) {
      const [end, a] = [140 + 200 * eOut(fire), 1 - seg(t, 0.68, 0.8)]
      Kit.lighter(g, () => {
        Kit.line(g, rgba('#ff8a3a', 0.9 * a), 10, 140, 194, end, 190)
        Kit.line(g, rgba('#fff0c0', a), 4, 140, 194, end, 190)
        Kit.glow(g, 140, 194, 24, '#ffb060', 0.9 * a)
      })
    }
    Kit.blast2d(g, T, 254, 184, seg(t, 0.6, 0.82), '#ff8a3a')
  },

  coffee(S, hero) {
    const { g, t, T } = S
    const pour = seg(t, 0.05, 0.4)
    const ill = seg(t, 0.54, 0.66)
    const pouring = pour > 0 && pour < 1
    Kit.guildBack(g, T)
    S.fig(hero, 160, 232, { k: 2, s: 0.9, v: { ...Kit.without({ look: hero }, 'mechcase'), mood: 'smile' } })
    rect(g, '#4a2e18', 0, 200, Kit.LW, 40)
    rect(g, '#6a4226', 0, 192, Kit.LW, 8)
    rect(g, '#8a5e38', 0, 192, Kit.LW, 1)
    const hand = Kit.handAt(hero, 160, 232, 1.8, 1)
    const [potX, potY] = [hand.x - 12, hand.y - 4]
    if (pouring) rect(g, '#3a1a0a', round(potX) - 28, round(potY) + 2, 2, 176 - round(potY))
    Kit.coffeePot(g, potX, potY, pouring ? -0.6 : 0)
    S.bust('grorax', 50, 244, 116, { v: t > 0.6 ? { mouth: 'open' } : undefined, flip: true })
    const down = 130 * eIn(seg(t, 0.76, 1))
    const v = ill > 0 ? { closed: true, mouth: 'open' as const } : undefined
    S.bust('pugrigre', 268, 244 + down, 128, { v, tint: '#7a4ad0', ta: 0.4 * ill })
    const sip = eOut(seg(t, 0.4, 0.5)) * (1 - eOut(seg(t, 0.62, 0.7)))
    Kit.cup(g, lerp(t < 0.6 ? potX - 27 : 200, 246, sip), lerp(192, 212, sip), 2, COFFEE, T, 1)
    // The mage is next.
    if (t > 0.78) Kit.cup(g, lerp(170, 106, eOut(seg(t, 0.78, 0.92))), 192, 2, COFFEE, T, 1)
    for (let i = 0; i < 3 && ill > 0; i++) {
      const wave = Array.from({ length: 9 }, (_, k) => [250 + 16 * i + 2 * sin(k + 10 * T), 86 + 4 * k]).flat()
      Kit.path(g, rgba('#a070f0', 0.9 * ill), 2, wave)
    }
    Kit.shout(g, '…', 70, 112, 20, '#ffffff', seg(t, 0.7, 0.8))
  },

  purify(S, hero) {
    const { g, t, T } = S
    const clean = eOut(seg(t, 0.25, 0.6))
    Kit.vgrad(g, 0, Kit.LH, [
      [0, '#2a3a5a'],
      [1, '#1a2238'],
    ])
    S.bust('zibek', 54, 244, 124, { v: { mouth: 'open' }, flip: true })
    S.bust(hero, 268, 244, 124, { v: clean === 1 ? { mood: 'flat' } : undefined })
    Kit.cup(g, 160, 150, 4, mix(COFFEE, WATER, clean), T, 1 - clean)
    Kit.shine(g, 160, 120, 60, WATER, 0.5 * clean)
    Kit.lighter(g, () => Kit.arc(g, rgba('#d8f4ff', 0.8 * (1 - 2 * abs(clean - 0.5))), 2, 160, 112, 30, 6, 8 * T, 8 * T + 4))
    const reach = eOut(seg(t, 0, 0.25))
    const [x, y] = [lerp(100, 122, reach), lerp(180, 122, reach)]
    Kit.shine(g, x, y, 14, WATER, 0.9)
    Kit.arm(g, [84, 246, lerp(104, 116, reach), 200, x, y + 10], 15, ['#f4f6fa', '#2a4ab8', '#f6dcc6'])
    for (let i = 0; i < 10 && clean > 0; i++) {
      const rise = (0.9 * T + i / 10) % 1
      Kit.star4(g, 120 + 80 * hx(i, 2, 42), 120 - 70 * rise, 2.5, '#ffffff', clean * (1 - rise))
    }
    Kit.bubble(g, 246, 40, 'Лучшая моя обжарка…', seg(t, 0.72, 0.84), true)
  },
}

/** What the cannon leaves of a toad: it smokes on its back. */
function roast(g: Kit.Context, x: number, s: number, T: number): void {
  const top = 208 - 110 * s
  ell(g, 'rgba(0, 0, 0, 0.25)', x, 208, 70 * s, 8 * s)
  Kit.placed(g, x, 208 - 46 * s, 0.6, s, () => {
    g.scale(1, -1)
    g.translate(-8, 52)
    Kit.toad(g, 0, 0, 1, 0, { gape: 0.9, aloft: true })
    for (let i = 0; i < 9; i++) ell(g, 'rgba(42, 26, 30, 0.55)', 70 * hx(i, 1, 50) - 30, -20 - 64 * hx(i, 2, 50), 11, 7)
    for (const [eyeX, eyeY] of [
      [-58, -88],
      [-30, -92],
    ]) {
      ell(g, '#f4e8a0', eyeX, eyeY, 9, 9)
      for (const side of [-1, 1]) Kit.line(g, '#141014', 4, eyeX - 6, eyeY - 6 * side, eyeX + 6, eyeY + 6 * side)
    }
  })
  for (let i = 0; i < 3; i++) {
    const rise = (0.6 * T + i / 3) % 1
    ell(g, rgba('#3a3036', 0.6 * (1 - rise)), x + 6 * sin(T + i), top - 50 * rise, 6 + 10 * rise, 4 + 6 * rise)
  }
}

Kit.LINES.quainyk = {
  blast: ['Квайник', 'Остановка «Жабы». Конечная.'],
  coffee: ['Квайник', 'Первая чашка бесплатно. Вторую ещё никто не просил.'],
  purify: ['Зибек', 'Чудо! Теперь это можно пить!'],
}
Kit.QUOTES.quainyk = 'До вас было три чашки. Доехала за две.'
