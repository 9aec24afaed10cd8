// A toad costs Peretrain three fifths of his health. He calls it a scratch.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.peretrain = {
  rim: '#b48cff',
  brief: 'jealous',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 hit',
    scratch: '1.1: 0.12 whoosh, 0.3 hit, 0.5 buff, 0.76 crit, 0.86 break',
    jealous: '1: 0.1 heal, 0.55 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { eOut, hx, lerp, rect, rgba, seg } = Kit
const { floor, round } = Math
const VIOLET = '#b48cff'
const SPARK = '#e0c8ff'

Kit.PAINTERS.peretrain = {
  card: Kit.advCard({
    name: 'Перетрайн',
    cls: 'крестоносец?',
    stats: [
      ['Сила', 0.78],
      ['Ловкость', 0.56],
      ['Магия', 0.1],
      ['Интеллект', 0.3],
    ],
    big: ['Раны', '#c83030', '#ffb0a0'],
    stamp: 'К ЛЕКАРЮ!',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 10; i++) {
        const fall = (0.7 * T + hx(i, 1, 17)) % 1
        const a = wow * (1 - fall / 2)
        Kit.placed(g, 140 + 180 * hx(i, 2, 17), 240 * fall - 10, 2 * T + i, 1, () => {
          rect(g, rgba('#f4f0e8', a), -9, -2, 18, 4)
          rect(g, rgba('#d8c8b8', a), -9, 0, 18, 1)
        })
      }
    },
  }),

  scratch(S, hero) {
    const { g, t, T } = S
    const now = Kit.freeze(t, [0.3, 0.76], 0.06)
    Kit.shake(g, T, t > 0.3 && t < 0.45 ? 3 : t > 0.76 && t < 0.95 ? 4 : 0)
    Kit.plainBack(g, T, true)
    Kit.placed(g, 236, 214, 0.5 * seg(now, 0.85, 1.05), 1, () => Kit.toad(g, 0, 0, 0.85, T, { gape: now < 0.4 ? 0.8 : 0.2 }))
    const reach = now < 0.3 ? seg(now, 0.12, 0.3) : 1 - seg(now, 0.3, 0.45)
    if (reach > 0) {
      const tip = lerp(170, 104, reach)
      Kit.line(g, '#d86a80', 6, 170, 168, tip, 150)
      Kit.ell(g, '#e88aa0', tip, 150, 6, 5)
    }

    const dash = eOut(seg(now, 0.7, 0.8))
    const back = seg(now, 0.3, 0.45) * (1 - dash)
    const x = lerp(92, 196, dash) - 8 * back
    const power = seg(now, 0.42, 0.7)
    Kit.addGlow(g, x, 141.6, 50 * power, VIOLET, 0.5 * power)
    Kit.lighter(g, () => {
      for (let i = 0; i < 4; i++) {
        const [from, to] = [x + 40 * (hx(i, 1, 9) - 0.5), x + 50 * (hx(i, 2, 9) - 0.5)]
        Kit.bolt(g, from, 66, to, 218, SPARK, power, floor(20 * T) + 9 * i)
      }
    })
    Kit.actor(S, hero, x, 228, 0.9, { rot: -0.12 * back, ...(t > 0.3 && t < 0.38 && { tint: '#ff4040', ta: 0.6 }) })
    for (let i = 0; i < 5; i++) rect(g, i < (now < 0.3 ? 5 : 2) ? '#e04040' : '#4a2020', round(x) - 16 + 7 * i, 49, 5, 4)

    const slash = seg(now, 0.76, 0.9)
    if (slash > 0 && slash < 1) {
      Kit.smear(g, 236, 150, 60, -2.4, lerp(-2.4, 1.2, slash), 1 - 0.4 * slash)
      Kit.lighter(g, () => Kit.bolt(g, 180, 110, 290, 190, SPARK, 1 - slash, floor(30 * T)))
    }
    if (t > 0.3 && t < 0.4) Kit.flash(g, '#ff2020', 0.25)
    if (t > 0.76 && t < 0.82) Kit.flash(g, '#e8d8ff', 0.6)
  },

  jealous(S, hero) {
    const { g, t, T } = S
    Kit.guildBack(g, T)
    S.bust(hero, 160, 246, 124)
    Kit.addGlow(g, 160, 150, 70, '#8ad0ff', 0.35 * seg(t, 0, 0.3))
    Kit.lighter(g, () => {
      for (let i = 0; i < 12; i++) {
        const rise = (0.8 * T + i / 12) % 1
        Kit.star4(g, 110 + 100 * hx(i, 2, 18), 230 - 150 * rise, 2.5, '#d8f4ff', 1 - rise)
      }
    })
    S.bust('zibek', 270, 244, 116, { v: { closed: true } })
    const slide = eOut(seg(t, 0.2, 0.45))
    S.bust('rageplo', lerp(-40, 52, slide), 244, 120, { v: { blush: true, mouth: 'open' }, flip: true })
    for (let i = 0; i < 4 && slide > 0.8; i++) {
      const rise = (0.9 * T + i / 4) % 1
      Kit.heart(g, 40 + 16 * i, 110 - 40 * rise, 3, 1 - rise)
    }
    Kit.bubble(g, 176, 52, 'Само. Заживёт. Вроде.', seg(t, 0.55, 0.7), true)
  },
}

Kit.LINES.peretrain = {
  scratch: ['Перетрайн', 'Царапина.'],
  jealous: ['Рагепло', 'Какие раны! Где такие выдают?'],
}
Kit.QUOTES.peretrain = 'Собаку тоже запишите.'
