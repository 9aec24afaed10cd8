// Cards about the shop.
import { earn } from '../../run/purse.ts'
import { ANY, EARLY, giveHero, LATE } from '../blocks.ts'
import { yurmShopOfCost } from '../of-cost.ts'
import type { StratCards } from '../types.ts'

export const shop = {
  market: {
    q: 's',
    pl: EARLY,
    name: 'Ночной рынок',
    text: 'Герои стоимости 1 и 2 иногда продаются сразу с 2★, за три цены. Чем выше ваш уровень, тем чаще.',
  },
  turnstile: {
    q: 's',
    pl: ANY,
    name: 'Вертушка',
    text: 'Сразу 7 бесплатных обновлений магазина. Голова кружится только у продавца.',
    take(_, run) {
      // The refreshes add to those still unused.
      run.free += 7
    },
  },
  wholesale: {
    q: 's',
    pl: ANY,
    name: 'Оптовая скидка',
    text: 'Первая в узле покупка, с которой герой прибавил звезду, возвращает 4 монеты.',
    buy(_game, run, _id, state, { merged }) {
      // A purchase without a merge leaves the mark unset, so the coins wait for the first one that
      // does merge.
      if (state.used || !merged.length) return
      state.used = true
      earn(run, 4)
    },
    node(_, _run, state) {
      // Without this reset the card would pay once in the whole run.
      state.used = false
    },
  },
  patience: {
    q: 's',
    pl: ANY,
    name: 'Держите меня втроём',
    text: 'После узла без единой траты вас ждут 3 бесплатных обновления магазина.',
    node(_, run) {
      // The node handler in nodes.ts sets noSpendLast just before the cards are told, so it speaks
      // of the node that has ended.
      if (run.noSpendLast) run.free += 3
    },
  },
  twoForOne: {
    q: 'g',
    pl: ANY,
    name: 'Два по цене одного',
    text: 'Первый герой, которого вы купили в узле, приводит свою копию. Чек один на двоих.',
    buy(game, run, id, state) {
      if (state.used) return
      // The mark is set before the gift, so nothing the gift sets off can earn a second copy.
      state.used = true
      giveHero(game, run, id)
    },
    node(_, _run, state) {
      state.used = false
    },
  },
  stocktaking: {
    q: 'g',
    pl: EARLY,
    name: 'Переучёт',
    text: 'Сразу 45 монет, но магазин закрыт на 3 узла, считая этот. Внутри пересчитывают сами себя.',
    take(_, run) {
      earn(run, 45)
      // Taken at step 10, this writes 13, the step after nodes 10, 11 and 12. A longer closure
      // already in force is kept.
      run.noBuy = Math.max(run.noBuy ?? 0, run.step + 3)
    },
  },
  showcase: {
    q: 'g',
    pl: LATE,
    name: 'Витрина для взрослых',
    text: 'Магазин сразу выставляет героев стоимости 4, а вы получаете 16 монет, чтобы не только смотреть.',
    take(_, run) {
      // This replaces the whole shop, sets each card in it to one star and lifts the lock.
      yurmShopOfCost(run, 4)
      earn(run, 16)
    },
  },
  goldCase: {
    q: 'p',
    pl: LATE,
    name: 'Золотая витрина',
    text: 'Сейчас и в начале каждого нового измерения магазин выставляет героев стоимости 5. На первую встречу вам дают 30 монет.',
    take(_, run) {
      yurmShopOfCost(run, 5)
      earn(run, 30)
    },
    plane: (_, run) => yurmShopOfCost(run, 5),
  },
} satisfies StratCards
