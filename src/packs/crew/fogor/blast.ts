// Fogor pays for everybody, until nobody has to.
import * as Kit from '../../../draws/blast/kit.ts'
import { scene } from '../../../draws/film/beats.ts'

// The sounds are timed by hand to the drawings below. In treat the chest sounds at 0.22, just
// before the bag lands at 0.25; in cover break_obj at 0.45 meets the end of the rip. Change a time
// in one place and the other has to follow.
Kit.CUTS.fogor = {
  rim: '#ffb070',
  brief: 'cover',
  beats: scene({
    card: '1.1: 0.1 select, 0.45 ticket, 0.75 chest',
    treat: '1.1: 0.22 chest, 0.3 break_obj, 0.5 step, 0.7 ticket',
    cover: '1: 0.1 whoosh, 0.32 glint, 0.45 break_obj',
    pose: '1.4: 0.15 star4',
  }),
}

const { eIn, eOut, hx, lerp, rect, rgba, seg } = Kit
const { cos, PI, round, sin } = Math
const PAPER = '#f2eadc'
const PRINT = '#8a6a4a'

Kit.PAINTERS.fogor = {
  card: Kit.advCard({
    name: 'Фогор',
    cls: 'астроном?',
    stats: [
      ['Сила', 0.3],
      ['Ловкость', 0.42],
      ['Магия', 0.5],
      ['Интеллект', 0.72],
    ],
    big: ['Кредиты', '#e8a020', '#ffe8a0'],
    stamp: 'ВЗНОС ЗА 100 ЛЕТ',
    // Eighteen coins fall in a loop: the remainder by 1 sends a coin that has reached 230 back to
    // -20, above the picture. Its column depends only on its index, so it comes down in the same
    // place each time.
    fx(g, wow, _, { T }) {
      for (let i = 0; i < 18; i++) {
        const fall = (0.9 * T + hx(i, 1, 14)) % 1
        Kit.coin(g, 130 + 190 * hx(i, 2, 14), 250 * fall - 20, 2.4, 6 * T + i, wow)
      }
    },
  }),

  // The order of drawing sets the depth: the hero stands before the back tables, the front table
  // covers the hero's legs, and the unrolled bill goes on last, across everybody.
  treat(S, hero) {
    const { g, t, T } = S
    Kit.guildBack(g, T)
    for (const x of [48, 274]) {
      rect(g, '#2a180c', x - 4, 196, 8, 30)
      Kit.ell(g, '#5a3a20', x, 196, 34, 9)
      Kit.ell(g, '#4a2c16', x, 195, 32, 7.5)
    }
    Kit.actor(S, hero, 120, 226, 0.86, { v: t > 0.15 ? { mouth: 'open' } : undefined })
    for (const leg of [154, 206]) rect(g, '#3a2212', leg, 192, 4, 34)
    rect(g, '#7a4c28', 150, 186, 64, 6)
    rect(g, '#a87044', 150, 186, 64, 1)

    // The bag hangs at its upper position from 0.1 to 0.15, then falls faster and faster until
    // 0.25. It ends at 174 + 12 = 186, the very top of the table.
    const drop = lerp(110, 174, eIn(seg(t, 0.15, 0.25)))
    if (t > 0.1) moneybag(g, 182, drop + 12)
    const burst = seg(t, 0.25, 0.75)
    // The angles run from -0.1 to -0.9 of PI, which on a canvas means upwards, and the squared
    // term pulls the coins back down like gravity. Once burst reaches 1 the loop draws nothing.
    for (let i = 0; i < 12 && burst > 0 && burst < 1; i++) {
      const [angle, way] = [-PI * (0.1 + 0.8 * hx(i, 1, 15)), (30 + 50 * hx(i, 2, 15)) * burst]
      Kit.coin(g, 182 + way * cos(angle), 174 + way * sin(angle) + 60 * burst * burst, 2.6, 8 * T + i)
    }

    // Zibek runs in from 360, outside the right edge, to 262, and his lean shrinks to nothing as
    // he stops. The bill is hung from his position, so it follows him while he is still running.
    const run = eOut(seg(t, 0.45, 0.75))
    const x = lerp(360, 262, run)
    const unrolled = seg(t, 0.6, 1.05)
    if (unrolled > 0) rect(g, PAPER, round(x) - 22, 150, 9, 82)
    Kit.actor(S, 'zibek', x, 226, 0.82, { v: { mouth: 'open' }, rot: -0.12 * (1 - run) })
    rect(g, PAPER, round(x) - 28, 140, 16, 12)

    Kit.crowd(S, seg(t, 0.25, 0.4), 7, 6, (headX, y, i) => {
      if (i % 3 === 0) Kit.mug(g, headX + 13, y - 14)
    })
    if (unrolled > 0) {
      const length = round(210 * unrolled)
      // The right end stays by the runner and the strip grows leftwards, from 240 to 30 once he
      // has stopped. The print is measured from the right end too, so the marks hold still on the
      // paper as it lengthens.
      const [right, top] = [round(x) - 22, round(198 + 2 * sin(3 * T))]
      rect(g, PAPER, right - length, top, length, 9)
      for (let mark = 7; mark < length; mark += 7) rect(g, PRINT, right - mark, top + 2, 1, 5)
    }
  },

  cover(S, hero) {
    const { g, t, T } = S
    // Rip drives the tear effect on Zibek's bust and both glows. It begins at 0.3, exactly when
    // the sheet has finished sliding to 208, and ends at 0.45, when the sheet is no longer drawn
    // and the scraps take over.
    const rip = seg(t, 0.3, 0.45)
    Kit.guildBack(g, T)
    S.bust(hero, 160, 246, 104, { v: { mouth: 'open' } })
    S.bust('zibek', 54, 244, 116, { v: { mouth: 'open' }, flip: true })
    Kit.tears(S, 'zibek', 54, 244, 116, rip, { flip: true })
    S.bust('pugrigre', 268, 244, 124, { v: { mouth: 'open' } })
    Kit.addGlow(g, 214, 112, 22 + 4 * sin(10 * T), '#9affb0', 0.7 * (1 - rip / 2))
    if (t < 0.45) Kit.sheet(g, lerp(110, 208, eOut(seg(t, 0, 0.3))), 112, 44, 30, 0.1, 5)
    if (rip > 0) Kit.addGlow(g, 208, 112, 50, '#ffffff', 0.7 * (1 - rip))
    const torn = seg(t, 0.45, 1)
    // Unlike the coins in treat, the scraps fly out in a full circle and have no upper limit: at
    // torn = 1 they are still there at 0.4 opacity.
    for (let i = 0; i < 14 && torn > 0; i++) {
      const [angle, way] = [2 * PI * hx(i, 1, 16), (30 + 60 * hx(i, 2, 16)) * torn]
      Kit.placed(g, 208 + way * cos(angle), 112 + way * sin(angle) + 50 * torn * torn, 6 * T + i, 1, () => {
        rect(g, rgba(PAPER, 1 - 0.6 * torn), -5, -4, 10, 8)
        rect(g, rgba(PRINT, 1 - 0.6 * torn), -3, -1, 6, 1)
      })
    }
    Kit.shout(g, 'КРАЖА!', 190, 60, 14, '#c8ffd8', seg(t, 0.45, 0.6), '#062010')
  },
}

/**
 * The origin is at the foot of the bag, so the caller passes the height of the surface it stands
 * on. Being a const, it is set only after the painters above are defined; that works because treat
 * reads it when it is called, not while the module loads.
 */
const moneybag = Kit.thing((g) => {
  Kit.ell(g, '#6a4222', 0, -8, 12, 9)
  Kit.ell(g, '#8a5a30', -2, -9, 9, 7)
  Kit.poly(g, '#6a4222', [-5, -15, -8, -22, 0, -19, 8, -22, 5, -15])
  rect(g, '#e8b840', -6, -17, 12, 3)
})

Kit.LINES.fogor = {
  treat: ['Фогор', 'Всем всё! Запишите на меня.'],
  cover: ['Пугригре', 'Счёт? Какой счёт? Чисто случайно порвался.'],
}
Kit.QUOTES.fogor = 'Простите, гильдия. Кажется, я вас купила.'
