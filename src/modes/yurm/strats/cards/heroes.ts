// Cards that bring heroes, or more of those who are there.
import type { Game } from '../../../../world/game.ts'
import { yurmInvAdd } from '../../items/inventory.ts'
import { earn } from '../../run/purse.ts'
import { yurmMerge, yurmUnits } from '../../run/roster.ts'
import { copiesOf, topStar } from '../../run/units.ts'
import { yurmSpecialSold } from '../../special/actions.ts'
import { TUN } from '../../tables/tuning.ts'
import { UNITS } from '../../tables/units.ts'
import type { Cost, YurmRun } from '../../types.ts'
import { ANY, advRec, EARLY, gifts, giveAdv, giveCost, giveHero, giveUsual, LATE } from '../blocks.ts'
import type { StratCards } from '../types.ts'

/** Those with one star on the bench make room for others who cost one more. */
function retrain(game: Game, run: YurmRun): void {
  // The costs are gathered first and the new heroes given after the loop, so a newcomer who lands
  // on the bench can't be swapped again, and all the freed slots are empty by then.
  const next: Cost[] = []
  const { bench } = run.board
  for (const [slot, u] of bench.entries()) {
    // An empty slot has no star and is skipped here too, so below this line there is a hero. Those
    // of cost 5 stay, as no higher cost exists.
    if (u?.star !== 1 || u.lv || u.lockN || UNITS[u.id].cost === 5) continue
    next.push((UNITS[u.id].cost + 1) as Cost)
    // A hero with one star counts as one copy, so one goes back to the pool before the new heroes
    // are drawn.
    run.pool[u.id]++
    // Items must move to the inventory before the slot is cleared, or they would go with the hero.
    run.inv.push(...(u.items ?? []))
    bench[slot] = null
  }
  for (const cost of next) giveCost(game, run, cost)
  yurmSpecialSold(game, run)
}

/** The first of the field who is cheap enough gains a star, as far as the pool has the copies. */
function raiseStar(run: YurmRun, most: Cost, otherwise: number): void {
  const missing = (star: number): number => copiesOf(star + 1) - copiesOf(star)
  // Every condition sits inside the search, so a hero at the top star, or one whose copies the
  // pool lacks, passes the turn to the next on the field. The coins come only when nobody fits.
  const u = run.board.on.find(
    (one) => one && UNITS[one.id].cost <= most && one.star < topStar(one) && run.pool[one.id] >= missing(one.star),
  )
  if (!u) return earn(run, otherwise)
  // This must come before the star rises, because missing() reads the current star and would
  // otherwise charge for the step after it.
  run.pool[u.id] -= missing(u.star)
  u.star++
  yurmMerge(run)
}

/** The further the plane, the dearer the heroes who wait for a signature. */
const contract = (game: Game, run: YurmRun): void => gifts(game, run, `contract${3 + run.plane}`)

/**
 * A card acts through its hooks: take when it is picked, node and plane as nodes and planes begin,
 * level once for each level gained. Cards without hooks work elsewhere by their key: starMove in
 * dressUp, wantAll and the gifts of talent in the supply handlers of nodes.ts. So a key can't be
 * renamed alone. The contract of agency grows with the plane, counted from 0: contract3, then
 * contract4, then contract5.
 */
export const heroes = {
  starMove: {
    q: 's',
    pl: ANY,
    name: 'Минута славы',
    text: 'В каждом бою случайный герой стоимости 1 дерётся так, будто у него 3★. Потом он ещё долго раздаёт автографы.',
  },
  mirror: {
    q: 's',
    pl: ANY,
    name: 'Зеркало в гримёрке',
    text: 'Сразу две копии героя, который стоит на поле первым. Кто из троих отражение, решайте сами.',
    take(game, run) {
      // The id is read once, so both copies are of the same hero whatever the first one changes in
      // the roster.
      const id = yurmUnits(run)[0]?.u.id
      for (let n = 0; n < 2; n++) giveHero(game, run, id)
    },
  },
  courses: {
    q: 's',
    pl: ANY,
    name: 'Курсы повышения',
    text: 'Каждого героя с 1★ в зоне подготовки сразу сменяет случайный, на 1 дороже. Прежние прислали открытку.',
    take: retrain,
  },
  openDay: {
    q: 's',
    pl: EARLY,
    name: 'День открытых дверей',
    text: 'Каждый новый уровень приводит случайного героя, каких продаёт магазин этого уровня.',
    level: giveUsual,
  },
  agency: {
    q: 's',
    pl: [1],
    name: 'Кадровое агентство',
    text: 'Сразу контракт: выберите одного героя из трёх. В каждом новом измерении приходит ещё один, на героев подороже.',
    take: contract,
    plane: contract,
  },
  talent: {
    q: 'g',
    pl: ANY,
    name: 'Плюс один',
    text: 'Герой, взятый из снабжения, приводит ещё одного из предложенных, с его предметом. Если взять стратегию не в первом измерении, то ещё с базовым предметом и 4 монетами.',
    take(_game, _run, plane, state) {
      // The plane counts from 0, so this holds from the second plane on. The flag stays with the
      // run, and the supplied handler reads it at each supply.
      state.big = plane > 0
    },
  },
  specialist: {
    q: 'g',
    pl: ANY,
    name: 'Со своим инструментом',
    text: 'Сразу случайный герой стоимости 4 и продвинутый предмет, который ему идёт.',
    take(game, run) {
      const given = giveCost(game, run, 4)
      const item = given && advRec(given.u.id)
      // When no hero came, or no item is known for the one who did, giveAdv takes over.
      if (item) yurmInvAdd(game, run, item)
      else giveAdv(game, run)
    },
  },
  sergeant: {
    q: 'g',
    pl: ANY,
    name: 'Старший по званию',
    text: 'Сразу случайный герой стоимости 3, уже с 2★, и 8 монет, которые он выиграл по дороге.',
    take(game, run) {
      giveCost(game, run, 3, 2)
      earn(run, 8)
    },
  },
  lodgers: {
    q: 'g',
    pl: EARLY,
    name: 'Сдаём комнату',
    text: 'В зоне подготовки остаётся 6 мест, зато каждый новый узел приносит 4 монеты. Жильцы храпят в такт.',
    take(_, run) {
      // The cap only ever shrinks: a bench already held to 5 stays at 5.
      run.benchCap = Math.min(6, run.benchCap ?? TUN.bench)
    },
    // Cards hear of a node before its offer opens, so a card taken from that offer first pays at
    // the next node.
    node: (_, run) => earn(run, 4),
  },
  rumours: {
    q: 'g',
    pl: EARLY,
    name: 'Сарафанное радио',
    text: 'Каждый новый узел приводит случайного героя, каких продаёт магазин вашего уровня. Слухи о вас преувеличены.',
    node: giveUsual,
  },
  wantAll: {
    q: 'p',
    pl: EARLY,
    name: 'Всё и сразу',
    text: 'Снабжение предлагает на двух героев меньше. Зато кто взял одного, тот забирает всех, с предметами.',
  },
  legend: {
    q: 'p',
    pl: ANY,
    name: 'Легенда без очереди',
    text: 'Сразу случайный герой стоимости 5, уже с 2★. Очередь встала и аплодирует.',
    take: (game, run) => void giveCost(game, run, 5, 2),
  },
  starHour: {
    q: 'p',
    pl: LATE,
    name: 'Звёздный час',
    text: 'Первый на поле герой, который стоит не больше 3, сразу получает ещё одну звезду. Если расти некому, вы получаете 30 монет.',
    take: (_, run) => raiseStar(run, 3, 30),
  },
} satisfies StratCards
