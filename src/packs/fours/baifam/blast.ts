// Baifam rescues the freezing and the exhausted, within office hours.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.baifam = {
  rim: '#b4a8ff',
  brief: 'bar',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 tech',
    stable: '1.2: 0.08 door, 0.3 step, 0.48 chest, 0.62 heal, 0.8 buff',
    bar: '1.1: 0.12 step, 0.4 whoosh, 0.56 chest, 0.66 heal, 0.78 buff',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, hx, lerp, rect, rgba, seg, shine } = Kit
const { PI, round, sin } = Math

Kit.PAINTERS.baifam = {
  card: Kit.advCard({
    name: 'Байфам Тиже',
    cls: 'следопыт',
    stats: [
      ['Сила', 0.36],
      ['Ловкость', 0.66],
      ['Магия', 0.42],
      ['Интеллект', 0.6],
    ],
    big: ['Выживание', '#4ab0c4', '#d8f8ff'],
    stamp: 'СПАСАЕТ ДО ШЕСТИ',
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 22; i++) {
        const fall = (0.35 * T + hx(i, 1, 81)) % 1
        const x = 130 + 190 * hx(i, 2, 81) + 6 * sin(2 * T + i)
        Kit.star4(g, round(x), round(250 * fall - 20), 2 + (i % 3), '#e8f8ff', wow * (1 - 0.5 * fall))
      }
    },
  }),

  stable(S, hero) {
    const { g, t, T } = S
    const warm = seg(t, 0.5, 0.75)
    const cold = 1 - warm
    Kit.stableBack(g, T, warm)
    const v = warm > 0.6 ? undefined : ({ mouth: 'open' } as const)
    S.bust('pugrigre', 66 + 2.4 * cold * sin(47 * T), 244, 118, { v })
    S.bust('zibek', 128 + 2.4 * cold * sin(53 * T + 1), 250, 118, { v, flip: true })
    if (cold > 0.05) {
      rect(g, rgba('#6a8ac8', 0.35 * cold), 0, 0, Kit.LW, Kit.LH)
      for (const x of [82, 144]) Kit.puffs(g, T + x, x, 150, 8, 0.8 * cold, 0.8, '#e8f0ff')
    }
    Kit.actor(S, hero, lerp(360, 250, eOut(seg(t, 0.14, 0.42))), 232, 0.78)
    if (t > 0.42) stove(g, 196, 224, T, seg(t, 0.42, 0.56))
    const toss = eOut(seg(t, 0.56, 0.72))
    if (toss > 0) {
      for (const [x, y, lift, turn] of [
        [104, 214, 30, 6],
        [150, 218, 24, -5],
      ]) {
        const at = Kit.thrown({ x: 250, y: 200 }, { x, y }, toss, lift)
        Kit.can(g, at.x, at.y, 1.5, turn * toss)
      }
    }
    Kit.hearts(g, T, 84, 170, 60, 3, 50, warm > 0.4 ? 0.8 * warm : 0, 2.4)
  },

  bar(S, hero) {
    const { g, t, T } = S
    const up = seg(t, 0.62, 0.72)
    if (up === 1) return recharged(S, hero)
    Kit.hillBack(g, T)
    const x = lerp(360, 280, eOut(seg(t, 0.05, 0.34)))
    Kit.actor(S, hero, x, 232, 0.78, { flip: true, pose: t > 0.38 ? 'thrust' : 'stand' })
    if (up > 0) Kit.actor(S, 'grorax', 176, 232 - 24 * sin(PI * up), 0.78, { pose: 'cheer', v: { mouth: 'open' } })
    else {
      ell(g, 'rgba(0, 0, 0, 0.3)', 156, 208, 74, 5)
      S.fig('grorax', 84, 194, { k: 2, s: 0.78, rot: PI / 2, v: { closed: true } })
    }
    const hand = Kit.handAt(S.look(hero), 280, 232, 1.56, -1)
    const toss = seg(t, 0.4, 0.58)
    if (up === 0 && toss > 0) {
      const at = Kit.thrown(hand, { x: 206, y: 180 }, toss, 40)
      Kit.choco(g, at.x, at.y, 1.6, 9 * toss)
    }
    Kit.flash(g, '#fff4d0', 0.6 * (1 - up) * seg(t, 0.6, 0.62))
  },
}

/** One bar of chocolate later. */
function recharged(S: Kit.CineStage, hero: Kit.Look): void {
  const { g, t, T } = S
  Kit.hillBack(g, T, '#ff8a3a')
  S.bust(hero, 252, 246, 118, { v: { mood: 'blank' } })
  shine(g, 108, 150, 100, '#ff6a3a', 0.5)
  S.bust('grorax', 104, 246 - 6 * sin(PI * seg(t, 0.72, 0.84)), 146, { v: { mouth: 'open', blush: true } })
  Kit.choco(g, 176, 196, 2.2, -0.5 + 0.1 * sin(9 * T))
  Kit.crosses(g, T, 30, 200, 150, 7, '#8affc0')
  Kit.bubble(g, 104, 62, 'Можно ещё взрыв!', seg(t, 0.74, 0.82), true)
  for (let i = 0; i < 7; i++)
    Kit.star4(g, 24 + 170 * hx(i, 3, 92), 60 + 80 * hx(i, 4, 92), 3 + 3 * Math.abs(sin(7 * T + i)), '#fff4b0')
}

/** A camp stove, with its flame on the point's column. */
function stove(g: Kit.Context, x: number, y: number, T: number, lit: number): void {
  rect(g, '#3a3a44', x - 9, y, 18, 10)
  rect(g, '#5a5a66', x - 9, y, 18, 3)
  if (lit < 1) return
  shine(g, x, y - 14, 16 + 3 * sin(9 * T), '#ffb050', 1)
  Kit.lighter(g, () => Kit.poly(g, '#ffd070', [x - 4, y - 12, x + 4, y - 12, x, y - 22 - 2 * sin(13 * T)]))
}

Kit.LINES.baifam = {
  stable: ['Байфам', 'Приём. Вижу двоих, синие. Бросаю тушёнку.'],
  bar: ['Байфам', 'Приём. Маг разрядился. Заряжаю шоколадом.'],
}
Kit.QUOTES.baifam = 'Приём. Все тёплые. Стало людно. Ухожу в метель. Конец связи.'
