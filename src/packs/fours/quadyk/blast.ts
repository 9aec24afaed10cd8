// Quadyk rescues whoever holds still, and believes whatever she is told.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.quadyk = {
  rim: '#ffd070',
  brief: 'toad',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 swing',
    toad: '1.2: 0.1 step, 0.3 step, 0.44 swing, 0.5 crit, 0.6 splash, 0.8 confirm',
    tale: '1.2: 0.1 text, 0.35 swing, 0.5 glint, 0.78 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, hx, lerp, rect, rgba, seg, star4 } = Kit
const { abs, PI, sin } = Math
const SPARK = '#fff4b0'

Kit.PAINTERS.quadyk = {
  card: Kit.advCard({
    name: 'Квадик',
    cls: 'рыцарь-новобранец',
    stats: [
      ['Сила', 0.6],
      ['Ловкость', 0.58],
      ['Магия', 0.2],
      ['Интеллект', 0.38],
    ],
    big: ['Отзывчивость', '#e8b030', '#fff0b0'],
    stamp: 'ДОБРЫХ ДЕЛ: 1 ИЗ 1',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 9; i++) {
        const fall = (0.5 * T + i / 9) % 1
        const x = 140 + 170 * hx(i, 2, 97) + 8 * sin(2 * T + i)
        ell(g, rgba('#ffd8e8', wow * (1 - fall / 2)), x, 250 * fall - 20, 3, 2, T + i)
      }
    },
  }),

  toad(S, hero) {
    const { g, t, T } = S
    const hit = seg(t, 0.44, 0.5)
    const spit = seg(t, 0.55, 0.8)
    if (hit > 0 && hit < 1) Kit.shake(g, T, 5)
    Kit.plainBack(g, T, true)
    const swallowed = spit === 0
    Kit.toad(g, 236, 214 - (swallowed ? 4 * abs(sin(5 * T)) : 0), 0.95, T, {
      gape: swallowed ? 0.35 : 0.9,
      puff: swallowed ? 0.3 + 0.1 * sin(9 * T) : 0.6,
      legs: swallowed,
      slime: true,
    })
    if (!swallowed)
      for (const [i, y] of [120, 112, 120].entries()) star4(g, 200 + 18 * i, y, 4 + 2 * sin(9 * T + i), SPARK, 1 - spit / 2)

    const x = lerp(-30, 112, eOut(seg(t, 0, 0.36)))
    const swing = eOut(seg(t, 0.36, 0.5))
    Kit.actor(S, hero, x, 228, 0.8, { v: Kit.unarmed({ look: hero }) })
    const hand = Kit.figAt(x, 228, 1.6, 36, 54)
    if (swing > 0 && swing < 1) Kit.smear(g, hand.x, hand.y, 70, -2.2, 3.4 * swing - 2.2, 0.9)
    Kit.greatsword(g, hand.x, hand.y, lerp(-1.2, 1.9, swing), 64)

    if (swallowed) return
    const [spatX, spatY] = [lerp(164, 60, spit), 226 - 70 * sin(PI * spit)]
    S.fig('zibek', spatX, spatY, { k: 2, s: 0.7, rot: -2.6 * (1 - spit) })
    for (let i = 0; i < 6; i++) {
      const run = (1.4 * T + i / 6) % 1
      ell(g, rgba('#e8f0c8', 0.8 * (1 - run)), spatX - 12 + 5 * i, spatY - 40 + 40 * run, 2, 3)
    }
  },

  tale(S, hero) {
    const { g, t, T } = S
    Kit.guildBack(g, T)
    S.bust('pugrigre', 64, 246, 132, { v: t > 0.3 ? { mouth: 'open' } : undefined })
    S.bust(hero, 256, 246, 132, { v: t > 0.55 ? { mouth: 'open' } : undefined, flip: true })
    const told = eOut(seg(t, 0.12, 0.3))
    if (told > 0) {
      g.save()
      g.globalAlpha *= told
      legend(S)
      g.restore()
    }
    for (let i = 0; i < 4 && t > 0.5; i++)
      star4(g, 236 + 50 * hx(i, 3, 98), 130 + 40 * hx(i, 4, 98), 2 + 2 * abs(sin(8 * T + i)), SPARK)
    const doubt = seg(t, 0.62, 0.72)
    if (doubt === 0) return
    S.bust('grorax', 168, 252, 96, { a: doubt })
    Kit.bubble(g, 168, 140, '…', doubt)
  },
}

/** How he says it was, in a cloud of thought. */
function legend(S: Kit.CineStage): void {
  const { g, t } = S
  for (const [x, y, r] of [
    [-46, 6, 26],
    [-16, -10, 32],
    [24, -6, 30],
    [50, 10, 24],
    [0, 18, 34],
    [-70, 58, 6],
    [-82, 76, 4],
  ])
    ell(g, '#f8f4ec', 168 + x, 70 + y, r, 0.8 * r)
  ell(g, '#d8e8f0', 168, 84, 56, 14)
  const swing = eOut(seg(t, 0.3, 0.45))
  S.fig('pugrigre', 148, 96, { k: 2, s: 0.3 })
  Kit.greatsword(g, 156, 72, lerp(-0.8, 1.2, swing), 22)
  Kit.placed(g, 196, 94, swing === 1 ? -1.5 : 0, 1, () => {
    rect(g, '#2a2a3a', -6, -26, 12, 26)
    rect(g, '#4a4a5a', -7, -32, 14, 6)
  })
  if (swing === 1) {
    ell(g, '#3a3a4a', 220, 92, 5, 4)
    rect(g, '#ff3a3a', 221, 91, 2, 2)
  } else if (swing > 0) star4(g, 188, 76, 8, SPARK)
}

Kit.LINES.quadyk = {
  toad: ['Квадик', 'Верните даму! Доброе дело номер два!'],
  tale: ['Пугригре', 'И тут он упал на мой меч. Чисто случайно.'],
}
Kit.QUOTES.quadyk = 'Доброе дело номер три: вступить к вам. Вы ведь посчитаете?'
