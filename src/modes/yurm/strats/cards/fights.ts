// Cards about how the team fights. Those without rules here act in the battle itself.
import { grow } from '../../run/growth.ts'
import { earn } from '../../run/purse.ts'
import { yurmUnits } from '../../run/roster.ts'
import { ANY, EARLY, giveMember, isVictory, LATE, pays } from '../blocks.ts'
import type { StratCards } from '../types.ts'

/**
 * Describes the fight cards and holds the rules of those that pay or give something outside the
 * battle. Coin cards hand pays() a function from the fight's record to an amount, and missing
 * figures count as 0. Plate Smashing rounds down before the cap, so 5 breaks pay 2 coins and 9 pay
 * 4. Director in the Wings needs strictly more than half: 500 of 1000 damage pays nothing. Solo
 * Act drops the empty places of the field before it counts heroes. Cards that act during the
 * battle have only a name and a text.
 */
export const fights = {
  hope: {
    q: 's',
    pl: ANY,
    name: 'Надежда первого ряда',
    text: 'У героя на первом месте поля на 15% больше HP, и бьёт он на 15% сильнее. Он подозревает, что это из-за стула.',
  },
  deferred: {
    q: 's',
    pl: EARLY,
    name: 'Раскачка',
    text: 'Когда пройдёт 100 отсчёта, отряд до конца боя наносит на 40% больше урона. До этого он разминал шею.',
  },
  luckSpray: {
    q: 's',
    pl: ANY,
    name: 'Спрей «Удача»',
    text: 'Урон счастливых ударов отряда выше на 25%. Распылять на себя, держать подальше от врагов.',
  },
  midnight: {
    q: 's',
    pl: ANY,
    name: 'Полуночный прогноз',
    text: 'Сразу 10 монет, и видно, что и кто ждёт в трёх следующих узлах измерения. Осадков не обещают.',
    // Only the coins are handled by this hook; it does nothing about showing the next nodes.
    take: (_, run) => earn(run, 10),
  },
  overkill: {
    q: 's',
    pl: LATE,
    ...pays('Немного чересчур', ({ fight }) => (fight.so?.top500 ? 5 : 0)),
    text: 'Бой, в который хоть один герой выходит с силой от 500%, приносит 5 монет. Зрители просили не сдерживаться.',
  },
  tickets: {
    q: 's',
    pl: ANY,
    ...pays('Билеты на бис', ({ fight }) => 3 * (fight.so?.encores ?? 0)),
    text: 'Сразу случайный герой Тромито. Каждый бис в бою приносит 3 монеты, даже если зал кричал «хватит».',
    // This is the one-off part of the card, while the coins for encores come from pays() after
    // fights. The void drops the hero that giveMember returns, since a take hook has no use for
    // it.
    take: (game, run) => void giveMember(game, run, 'tromito'),
  },
  crockery: {
    q: 's',
    pl: ANY,
    ...pays('Бой посуды', ({ fight }) => Math.min(4, Math.floor((fight.breaks ?? 0) / 2))),
    text: 'Каждые 2 пробития за бой приносят монету, всего до 4. Осколки на счастье, счастье в кассу.',
  },
  arrows: {
    q: 'g',
    pl: ANY,
    name: 'Град стрел',
    text: 'Бой открывает град: 8 стрел и ещё по одной за каждую звезду отряда. Зонты раздали только своим.',
  },
  roleModel: {
    q: 'g',
    pl: ANY,
    name: 'Ролевая модель',
    text: 'Кто нанёс больше всех урона в прошлом бою, у того в следующем сила +70%. Остальные подражают: каждое их действие добавляет удар в 1% его урона за бой.',
  },
  backstage: {
    q: 'g',
    pl: ANY,
    ...pays('Режиссёр за кулисами', ({ fight: { offDmg = 0, allDmg = 0 } }) => (allDmg && offDmg > allDmg / 2 ? 5 : 0)),
    text: 'Бой, в котором герои вне поля нанесли больше половины урона, приносит 5 монет. Аплодисменты достались актёрам.',
  },
  soloist: {
    q: 'g',
    pl: ANY,
    ...pays('Сольный номер', ({ run, out }) => (isVictory(out) && run.board.on.filter(Boolean).length === 1 ? 12 : 0)),
    text: 'Победа над соперником, в которой на поле стоял один герой, приносит 12 монет. Остальные были заняты: держали занавес.',
  },
  nameplate: {
    q: 'g',
    pl: EARLY,
    name: 'Именная звезда',
    text: 'После каждой победы над соперником герой, который нанёс больше всех урона, навсегда становится сильнее на 4%, пока не наберёт 48%.',
    // Runs after a fight and needs both the outcome and the fight's record: the first says whether
    // it counts, the second who dealt the most damage.
    after(_, run, out, _state, fight) {
      // The search goes by uid, not by hero id, so of two copies of the same hero only the one
      // that led the damage can grow. Without a victory u is false, and if no unit in the roster
      // has that uid it is undefined; either way the next line does nothing.
      const u = isVictory(out) && yurmUnits(run).find((placed) => placed.u.uid === fight.so?.top)?.u
      // Adds 0.04 to the power under the card's own key, with 0.48 as the ceiling, which a single
      // hero reaches after 12 such victories. The gain stays with the unit, so another leader
      // starts from their own total.
      if (u) grow(u, 'nameplate', { pow: 0.04 }, 0.48)
    },
  },
  pinpoint: {
    q: 'p',
    pl: ANY,
    name: 'Точечный подрыв',
    text: 'Самый здоровый враг каждой волны взрывается, едва войдя, а босс теряет половину HP. Точка была жирная.',
  },
} satisfies StratCards
