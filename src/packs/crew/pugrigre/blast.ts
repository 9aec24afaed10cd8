// Pugrigre saves a friend from a toad. What he steals on the way is another matter.
import * as Kit from '../../../draws/blast/kit.ts'
import { stealBeat } from '../../../draws/blast/steal.ts'
import { scene } from '../../../draws/film/beats.ts'

Kit.CUTS.pugrigre = {
  rim: '#9affb0',
  brief: 'steal',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.7 glint',
    toad: '1: 0.1 step, 0.3 step, 0.55 splash',
    steal: '0.8: 0.05 whoosh, 0.5 glint',
    catch: '1.2: 0.1 chest, 0.5 splash, 0.8 deny',
    pose: '1.4: 0.15 star4',
  }),
}

const { ell, eOut, lerp, poly, rect, rgba, seg, addGlow } = Kit
const { abs, PI, sin } = Math
const SLIME = '#e8f0c8'

Kit.PAINTERS.pugrigre = {
  card: Kit.advCard({
    name: 'Вемлуг Пугригре',
    cls: 'искатель приключений',
    stats: [
      ['Сила', 0.32],
      ['Ловкость', 0.4],
      ['Магия', 0.28],
      ['Интеллект', 0.44],
    ],
    big: ['Удача', '#d8b040', '#fff4b0'],
  }),

  toad(S, hero) {
    const { g, t, T } = S
    const run = eOut(seg(t, 0, 0.45))
    const ready = seg(t, 0.45, 0.6)
    Kit.plainBack(g, T, true)
    Kit.toad(g, 236, 214 - 4 * abs(sin(5 * T)), 0.95, T, { puff: 0.3 + 0.1 * sin(9 * T), gape: 0.35, legs: true, slime: true })
    const x = lerp(-30, 66, run)
    for (let i = 0; i < 4 && run < 1; i++) {
      ell(g, rgba('#c8b890', 0.7 * (1 - run) * (1 - i / 5)), x - 18 - 14 * i, 222 - 3 * i, 6 + 2 * i, 4 + i)
    }
    Kit.actor(S, hero, x, 226, 0.9, { rot: 0.14 * (1 - run) })
    if (ready === 0) return
    const hand = Kit.figAt(x, 226, 1.8, 38, 56)
    addGlow(g, hand.x, hand.y, 18 + 3 * sin(10 * T), '#9affb0', ready)
    Kit.lighter(g, () => Kit.ring(g, rgba('#c8ffd8', ready), 1, hand.x, hand.y, 8 + 6 * ready))
    Kit.shout(g, '!', x, 56, 18, '#ffffff', ready)
  },

  steal: (S, hero) => stealBeat(S, hero, S.t),

  catch(S, hero) {
    const { g, t, T } = S
    const spit = seg(t, 0.45, 0.75)
    const spits = spit > 0 && spit < 1
    Kit.plainBack(g, T, true)
    Kit.toad(g, 176, 156, 0.42, T, { gape: spits ? 1 : 0.15, puff: spits && spit < 0.4 ? 0.8 : 0, legs: spit === 0 })
    if (spit > 0) spatOut(S, spit)

    const slide = eOut(seg(t, 0.25, 0.55))
    S.bust('grorax', lerp(-60, 44, slide), 244, 116, { flip: true, v: { mouth: 'open', blush: true } })
    if (slide > 0.9) Kit.anger(g, 74, 140, 2)
    S.bust(hero, 266, 244, 128, { v: { mouth: 'open' } })

    // His prize: somebody's purse.
    const up = eOut(seg(t, 0, 0.3))
    const y = lerp(170, 82, up)
    addGlow(g, 290, y, 18, '#ffffff', 0.5 * up)
    purse(g, 290, y, 0.12 * sin(6 * T))
  },
}

/** Zibek leaves the toad while `spit` runs from 0 to 1, and lies where she lands. */
function spatOut(S: Kit.CineStage, spit: number): void {
  const { g, t } = S
  if (spit < 1) {
    S.fig('zibek', lerp(144, 128, spit), lerp(130, 170, spit) - 30 * sin(PI * spit), { s: 0.75, rot: -2.4 * spit })
  } else {
    ell(g, rgba(SLIME, 0.7), 128, 171, 30, 3)
    S.fig('zibek', 128, 170, { s: 0.75, rot: -PI / 2 })
    Kit.shout(g, 'Тьфу!', 166, 100, 10, '#ffffff')
  }
  for (let i = 0; i < 6; i++) {
    const fall = seg(t, 0.45 + 0.03 * i, 0.9)
    if (fall > 0 && fall < 1) ell(g, SLIME, lerp(144, 104 + 9 * i, fall), lerp(134, 170, fall) - 24 * sin(PI * fall), 2, 2.6)
  }
}

/** A small white purse with a pink bow, hanging from the point. */
function purse(g: Kit.Context, x: number, y: number, angle: number): void {
  const pink = '#ff7aa8'
  Kit.pinned(g, x, y, 1, angle, () => {
    Kit.arc(g, '#d8c8d0', 1.5, 0, 0, 6, 8, PI, 2 * PI)
    ell(g, '#b8a8b8', 0, 7, 11, 9)
    ell(g, '#ffffff', 0, 6, 10, 8)
    rect(g, '#e8b040', -6, -2, 12, 2)
    ell(g, '#e8dce4', 3, 8, 5, 4.5)
    for (const side of [-1, 1]) poly(g, pink, [0, 4, 8 * side, -0.5, 8 * side, 8.5])
    ell(g, '#d84a80', 0, 4, 2, 2)
  })
}

Kit.LINES.pugrigre = {
  toad: ['Зибек', 'Меня едят! Опять!'],
  catch: ['Гроракс', 'Это мой кошелёк! Ожидается гроза!'],
}
Kit.QUOTES.pugrigre = 'Если что пропадёт, это чисто случайно. Разбудите к обеду.'
