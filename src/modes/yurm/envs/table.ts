// The environments. One of them holds for a whole run.
import type { Game } from '../../../world/game.ts'
import { endsWhenOff } from '../affixes/table.ts'
import { yurmInvAdd, yurmItem } from '../items/inventory.ts'
import { ADV, BASICS, EMBLEM_IDS } from '../items/table.ts'
import { pick, rint, rnd } from '../random.ts'
import { grow } from '../run/growth.ts'
import { earn } from '../run/purse.ts'
import { yurmOpenOres } from '../run/rewards.ts'
import { yurmDeployed, yurmGive, yurmMerge, yurmRoomFor } from '../run/roster.ts'
import { yurmAddExp, yurmDraw } from '../run/shop.ts'
import { benchFree, copiesOf, ZONES } from '../run/units.ts'
import { yurmSpecial } from '../special/state.ts'
import { MODES } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { Cost, UnitId, YurmGiveResult, YurmRun, YurmUnit } from '../types.ts'
import type { EnvState, YurmEnvDef } from './types.ts'

/** Gives a hero at a star, where the pool has the copies and the bench has room. */
function give(game: Game, run: YurmRun, id: UnitId | null | undefined, star = 1): YurmGiveResult | undefined {
  if (!id) return undefined
  // A single copy goes the way of any other given hero. Higher stars are built by hand below,
  // since they use up several copies at once.
  if (star === 1) return run.pool[id] > 0 && yurmRoomFor(run, id) ? yurmGive(game, run, id) : undefined
  const copies = copiesOf(star)
  const free = benchFree(run)
  // Both conditions are checked before anything changes, so a refusal leaves the pool and the
  // bench as they were. A negative `free` means that no slot is empty.
  if (run.pool[id] < copies || free < 0) return undefined
  // The pool pays for every copy inside the hero: a 2★ costs 3. `reserve` gives copies back by the
  // same measure.
  run.pool[id] -= copies
  const u: YurmUnit = { uid: ++run.uid, id, star }
  run.board.bench[free] = u
  // The new hero may complete a set with others of its kind, so merging follows at once.
  return { u, merged: yurmMerge(run) }
}

/** Gives a hero who stays behind a locked door for so many nodes. */
function giveLocked(game: Game, run: YurmRun, cost: Cost, star: number, nodes: number): void {
  // Nothing is given when the draw finds no hero, the pool is short of copies or the bench is
  // full, and then there is nobody to lock.
  const given = give(game, run, yurmDraw(run, cost), star)
  if (given) given.u.lockN = nodes
}

const add = (game: Game, run: YurmRun, ...ids: string[]): void => {
  for (const id of ids) yurmInvAdd(game, run, id)
}

/** Whether something that happens every `n` times is due. */
function every(state: EnvState, n: number): boolean {
  // The count starts at 1, so with `n` = 3 the third, sixth and ninth calls are due. There is one
  // counter for each environment, so a second call from the same environment would advance the
  // same count.
  state.n = (state.n ?? 0) + 1
  return state.n % n === 0
}

function evolve(u: YurmUnit, most: number): void {
  // A hero without steps starts from 0, and at `most` a further step changes nothing.
  u.evo = Math.min(most, (u.evo ?? 0) + 1)
}

/** What makes the foes of a run harder and can be switched off. */
const switchable = ({ affixes = [], affixOff = [] }: YurmRun): string[] =>
  affixes.filter((id) => endsWhenOff(id) && !affixOff.includes(id))

function switchOff(run: YurmRun, count: number): void {
  // The list is taken once and shrinks with each draw, so no affix is switched off twice. If it
  // runs out before `count`, the loop ends early.
  const left = switchable(run)
  for (let n = 0; n < count && left.length; n++)
    run.affixOff = [...(run.affixOff ?? []), ...left.splice(rint(run, left.length), 1)]
}

/** Everybody goes home, and three heroes of cost 3 take their places. */
function reserve(run: YurmRun): void {
  for (const zone of ZONES) {
    for (const u of run.board[zone]) {
      if (!u) continue
      // Copies return before the draws below, so a hero who was just sent home can come back in
      // the reserve.
      run.pool[u.id] += copiesOf(u.star)
      // Items move to the inventory, as they would otherwise vanish with their wearer.
      run.inv.push(...(u.items ?? []))
    }
    // The rows keep their length, because the heroes below are placed by looking for a null in
    // them.
    run.board[zone] = run.board[zone].map(() => null)
  }
  run.reserveIds = []
  for (let n = 0; n < 3; n++) {
    const id = yurmDraw(run, 3)
    // When the pool has no hero of cost 3 left, the reserve is smaller than three.
    if (!id) continue
    // The copy leaves the pool before the next draw, so the same copy cannot be drawn twice.
    run.pool[id]--
    // The id is recorded even if it repeats. Fights later look in this list to see who gets the
    // reserve's bonus, so it has to outlast the merge below.
    run.reserveIds.push(id)
    const row = run.board[UNITS[id].pos === 'off' ? 'off' : 'on']
    // A hero whose position is 'off' stands in that row, and everyone else in 'on'. Both rows were
    // emptied above, so the first null is a free slot.
    row[row.indexOf(null)] = { uid: ++run.uid, id, star: 1 }
  }
  // All three can be the same.
  yurmMerge(run)
}

/** The dog wears three emblems for good. */
function dressDog(_game: Game, run: YurmRun): void {
  const pet = yurmSpecial(run)
  // The number of permanent emblems is raised to 3 if it is lower, and a higher one is kept.
  pet.laiduthPerm = Math.max(3, pet.laiduthPerm ?? 0)
  // The draws remove entries, so they work on a copy and leave the shared list whole. The three
  // emblems are all different.
  const left = [...EMBLEM_IDS]
  for (let n = 0; n < 3 && left.length; n++) {
    const [id] = left.splice(rint(run, left.length), 1)
    pet.laiduth.push({ ...yurmItem(run, id), perm: true })
  }
}

const TABLE = {
  // The shop.
  rotation: {
    name: 'Круговорот кадров',
    text: 'Мода на героев ходит по кругу: после каждого обновления магазина чаще попадаются герои следующей стоимости.',
    take: (_, run) => {
      run.rotCost = 1
    },
    refresh: (_, run) => {
      // The cost goes 1, 2, 3, 4, 5 and back to 1, since 5 % 5 + 1 = 1. This runs after the cards
      // are drawn, so the new cost counts from the next refresh on.
      run.rotCost = (((run.rotCost ?? 0) % 5) + 1) as Cost
    },
  },
  sale: {
    name: 'Вечная распродажа',
    text: 'Платное обновление магазина стоит 1 монету. Вывеска «Последний день» висит с прошлой эпохи.',
    take: (_, run) => {
      run.cheapRefresh = true
    },
  },
  loyalty: {
    name: 'Карта постоянного клиента',
    text: 'Каждое пятое платное обновление магазина приносит базовый предмет. Печать ставят прямо на ладонь.',
    paid: (game, run, state) => {
      // The count moves on paid refreshes alone; free ones bring the item no nearer.
      if (every(state, 5)) add(game, run, pick(run, BASICS))
    },
  },
  cashback: {
    name: 'Честный возврат',
    text: 'Каждое третье платное обновление магазина возвращает 4 монеты. Продавец сам не знает, как это вышло.',
    paid: (_, run, state) => {
      if (every(state, 3)) earn(run, 4)
    },
  },
  machine: {
    name: 'Мелочь под автоматом',
    text: 'Обновляя магазин, вы с шансом 25% находите под ним 3 монеты.',
    refresh: (_, run) => {
      // The chance is rolled on free refreshes too, since this is not a 'paid' hook.
      if (rnd(run) < 0.25) earn(run, 3)
    },
  },
  readers: {
    name: 'Читатели объявлений',
    text: 'Каждое обновление магазина даёт 1 опыт. Объявления тоже литература.',
    refresh: (game, run) => {
      yurmAddExp(game, run, 1)
    },
  },
  subscription: {
    name: 'Абонемент',
    text: 'Каждый следующий узел начинается с бесплатного обновления магазина. Отписаться нельзя.',
    node: (_, run) => {
      // It is added to the free refreshes still left, not set to one.
      run.free++
    },
  },

  // Coins and health.
  capital: {
    name: 'Стартовый капитал',
    text: 'Сразу 24 монеты, но первые 2 узла магазин закрыт: продавцы пересчитывают.',
    take: (_, run) => {
      earn(run, 24)
      // `noBuy` is the first step at which the shop is open again: taken at step 0, it closes
      // steps 0 and 1.
      run.noBuy = run.step + 2
    },
  },
  payday: {
    name: 'Зарплата по расписанию',
    text: 'Каждый четвёртый узел приносит 8 монет. Расписание составлял человек со своими расходами.',
    node: (_, run, state) => {
      // Nodes are counted from the taking on, and the first node of a run sends no 'node', so the
      // first pay comes at the fourth one after it.
      if (every(state, 4)) earn(run, 8)
    },
  },
  longMoney: {
    name: 'Длинные деньги',
    text: 'Проценты за узел доходят до 8 монет вместо 5. Деньги любят, когда их не трогают.',
    // A mode without interest would get nothing from a higher cap, so it is not offered there.
    fits: ({ mode }) => MODES[mode].interest,
    take: (_, run) => {
      run.interestCap = 8
    },
  },
  leverage: {
    name: 'Плечо друга',
    text: 'Сразу 30 монет. Друг просит взамен 30 HP команды и не объясняет зачем.',
    // The comparison is strict so that the team survives the price: with 31 HP it keeps 1, and
    // with 30 it is not offered. `take` does not check again.
    fits: ({ hp }) => hp > 30,
    take: (_, run) => {
      run.hp -= 30
      earn(run, 30)
    },
  },
  insurance: {
    name: 'Страховка от всего',
    text: 'У команды на 25 HP больше. От самой страховки страховки нет.',
    take: (_, run) => {
      // Current and maximum HP rise together, so the gain is there at once and damage already
      // taken stays the same.
      run.hp += 25
      run.hpMax += 25
    },
  },
  prospector: {
    name: 'Лицензия старателя',
    text: 'Сразу открываются две золотые кристальные руды. Копать можно, шуметь нельзя.',
    take: (game, run) => {
      // The gold of both ores is added up and earned in one sum.
      earn(
        run,
        yurmOpenOres(game, run, ['ore2', 'ore2']).reduce((sum, { gold }) => sum + gold, 0),
      )
    },
  },
  course: {
    name: 'Ускоренный курс',
    text: 'Сразу 10 опыта. Диплом напечатают, когда найдут бумагу.',
    take: (game, run) => {
      yurmAddExp(game, run, 10)
    },
  },

  // Items.
  warehouse: {
    name: 'Склад без кладовщика',
    text: 'Сразу три случайных базовых предмета. Кладовщик вышел, и кто-то должен за ними присмотреть.',
    // Each item is picked on its own, so the same one can come more than once.
    take: (game, run) => add(game, run, pick(run, BASICS), pick(run, BASICS), pick(run, BASICS)),
  },
  sample: {
    name: 'Образец без ценника',
    text: 'Сразу случайный продвинутый предмет. Испытывать на себе и на других.',
    take: (game, run) => add(game, run, pick(run, ADV)),
  },
  stones: {
    name: 'Два камня с дороги',
    text: 'Сразу красный и синий алмаз. Дорогу теперь перекрыли.',
    take: (game, run) => add(game, run, 'red', 'blue'),
  },
  recycling: {
    name: 'Раздельный сбор',
    text: 'Каждый третий узел приносит мусорный мешок. Соседи смотрят с уважением.',
    node: (game, run, state) => {
      if (every(state, 3)) add(game, run, 'trash')
    },
  },
  openSpace: {
    name: 'Открытый офис',
    text: 'Половина зоны подготовки закрыта на ремонт, зато под плиткой нашли самоцвет богатства.',
    take: (game, run) => {
      run.benchCap = 5
      add(game, run, 'gem')
    },
  },
  smallFirm: {
    name: 'Маленькая гордая фирма',
    text: 'Уровень не поднимется выше 8, зато сразу два случайных продвинутых предмета.',
    take: (game, run) => {
      run.lvlCap = 8
      add(game, run, pick(run, ADV), pick(run, ADV))
    },
  },

  // Heroes.
  reserve: {
    name: 'Запасной состав',
    text: 'Стартовые герои уходят, вместо них выходят трое стоимости 3. Каждый из этих героев со 2★ наносит на 22% больше урона и быстрее на 11%, с 3★ на 66% и на 33%.',
    take: (_, run) => reserve(run),
  },
  promotion: {
    name: 'Повышение без экзамена',
    text: 'В зону подготовки приходит герой стоимости 2, и сразу 2★. Экзаменатор его боится.',
    take: (game, run) => {
      // A 2★ needs three copies of the drawn hero in the pool and a free bench slot; otherwise
      // nobody comes.
      give(game, run, yurmDraw(run, 2), 2)
    },
  },
  cloning: {
    name: 'Отдел клонирования',
    text: 'Каждый стартовый герой получает копию. Кто из них пришёл первым, решит суд.',
    take: (game, run) => {
      // Heroes on the bench get no copy. One whose pool is empty, or for whom there is no room, is
      // passed over while the others still get theirs.
      for (const { id } of yurmDeployed(run)) give(game, run, id)
    },
  },
  vault: {
    name: 'Герой под проценты',
    text: 'В зону подготовки приходит герой стоимости 5, но он заперт на 8 узлов: ни в бой, ни на продажу.',
    take: (game, run) => giveLocked(game, run, 5, 1, 8),
  },
  apprentice: {
    name: 'Ученик за дверью',
    text: 'В зону подготовки приходит герой стоимости 3, сразу 2★. Четыре узла он дочитывает учебник и никуда не идёт.',
    take: (game, run) => giveLocked(game, run, 3, 2, 4),
  },
  leader: {
    name: 'Лидер роста',
    text: 'Каждый узел герой на первом месте поля растёт: +4% силы, +1% скорости и +2% HP, до 10 раз.',
    node: (_, { board }) => {
      const [first] = board.on
      // The growth belongs to whoever stands in the first slot at that node, and an empty slot
      // lets it lapse. The limit of 0.4 is ten steps of 0.04; speed and HP stop along with it.
      if (first) grow(first, 'leader', { pow: 0.04, spd: 0.01, hp: 0.02 }, 0.4)
    },
  },
  gym: {
    name: 'Зал для запасных',
    text: 'Кто встречает узел в зоне подготовки, тот качается: +5% силы, до 50%. Гантели общие.',
    node: (_, { board }) => {
      // The limit of 0.5 is reached after ten nodes on the bench at 0.05 each.
      for (const u of board.bench) if (u) grow(u, 'gym', { pow: 0.05 }, 0.5)
    },
  },
  evolution: {
    name: 'Эволюция по плану',
    text: 'Каждый узел герои 2★ и выше в отряде делают шаг эволюции: +4% силы и −2% получаемого урона, до 6 шагов.',
    node: (_game, run) => {
      // Stars are looked at on every node, so a hero starts to evolve at the first node after
      // reaching 2★.
      for (const u of yurmDeployed(run)) if (u.star >= 2) evolve(u, 6)
    },
  },
  selection: {
    name: 'Естественный отбор',
    text: 'Каждый узел герой отряда, который нанёс больше всех урона, делает шаг эволюции: +4% силы и −2% получаемого урона, до 12 шагов.',
    node: (_game, run) => {
      // Damage is kept by hero id, so two copies of one hero share a total, and the one deployed
      // first comes out ahead. A hero without an entry counts as 0.
      const [best] = yurmDeployed(run).sort((a, b) => (run.dmg[b.id] ?? 0) - (run.dmg[a.id] ?? 0))
      // If nobody has dealt damage, the sort still puts someone first, and this keeps that hero
      // from evolving for nothing.
      if (best && run.dmg[best.id]) evolve(best, 12)
    },
  },

  // Bonds, strategies and whatever makes the foes harder.
  tricolor: {
    name: 'Три масти',
    text: 'Каждый выбор стратегии приносит по карте каждого качества, и любую можно заменить дважды.',
  },
  dog: {
    name: 'Служебная собака',
    text: 'Лайдут получает три случайные эмблемы и уже не отдаст. Связи считают его своим.',
    take: dressDog,
  },
  ticket: {
    name: 'Билет в один конец',
    text: 'Сразу эмблема Вуплимского экспресса. Проводник уверен, что она настоящая.',
    bond: 'express',
    take: (game, run) => add(game, run, 'em_express'),
  },
  archive: {
    name: 'Архив «Зомат»',
    text: 'Общество «Зомат» уже записало для вас 20 ДНК и прислало своего героя. Чья это ДНК, лучше не спрашивать.',
    bond: 'scholars',
    take: (game, run) => {
      // The DNA is credited even when the hero cannot come because the pool or the bench does not
      // allow it.
      run.bond.dna += 20
      give(game, run, 'kaiskyn')
    },
  },
  goldRush: {
    name: 'Трумбитовая лихорадка',
    text: 'В жиле Бригевро уже 16 трумбит, и шахтёр при ней. Температура не спадает.',
    bond: 'brigevro',
    take: (game, run) => {
      // As with the archive, the 16 are kept whether or not the hero finds a place.
      run.bond.geo += 16
      give(game, run, 'hook')
    },
  },
  safety: {
    name: 'Техника безопасности',
    text: 'Отключает один случайный аффикс врагов. Враги расписались в журнале.',
    // Asked when offers are dealt, so the card does not turn up in a run where it would switch
    // nothing off.
    fits: (run) => switchable(run).length > 0,
    take: (_, run) => switchOff(run, 1),
  },
  lawyers: {
    name: 'Дорогие юристы',
    text: 'Отключают два случайных аффикса врагов и берут за это 15 HP команды.',
    // Both affixes must be there to be switched off, and the team must outlive the fee: 16 HP
    // leaves 1.
    fits: (run) => switchable(run).length > 1 && run.hp > 15,
    take: (_, run) => {
      run.hp -= 15
      switchOff(run, 2)
    },
  },
} satisfies Record<string, YurmEnvDef>

/**
 * The wider type lets any string key be looked up and every optional hook be read, which the exact
 * type of `TABLE` would not allow.
 */
export const ENVS: Readonly<Record<string, YurmEnvDef>> = TABLE

/**
 * A run without a list of environments counts as having none.
 */
export const yurmEnvOn = (run: YurmRun, key: string): boolean => !!run.envs?.includes(key)
