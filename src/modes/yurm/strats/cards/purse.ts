// Cards about coins.
import { ENEMIES } from '../../../../core/content/foes.ts'
import { earn } from '../../run/purse.ts'
import { ANY, EARLY, isVictory, LATE, pays } from '../blocks.ts'
import type { StratCards } from '../types.ts'

/**
 * Cards that pay after a fight use pays, whose function returns the coins, with 0 where the
 * condition fails. Two cards have no hook here: cutCost is asked for by the interest handler in
 * market.ts, lastPay by the supplied handler in nodes.ts. Both are found by key.
 */
export const purse = {
  fountain: {
    q: 's',
    pl: ANY,
    name: 'Мелочь из фонтана',
    text: 'Сразу 12 монет. Желания, под которые их бросали, придётся исполнять самим.',
    take: (_, run) => earn(run, 12),
  },
  cutCost: {
    q: 's',
    pl: ANY,
    name: 'Ничего не куплю',
    text: 'Если в узле до боя вы не потратили ни монеты, проценты за него максимальные, даже когда кошелёк пуст.',
  },
  comeback: {
    q: 's',
    pl: ANY,
    ...pays('Работа над ошибками', ({ run, out, fight }) => (isVictory(out) && !fight.streak0 && run.losses ? 15 : 0)),
    text: 'Победа над соперником сразу после поражения приносит 15 монет. Враг и не знал, что то была разминка.',
  },
  letter: {
    q: 's',
    pl: EARLY,
    name: 'Письмо из банка',
    text: 'Через 5 узлов приносит 30 монет. Пока в конверте только вежливость.',
    node(_, run, state) {
      // The count lives in the card's own state and starts from nothing. The test is for exactly
      // 5, so the sixth node and those after it pay no more.
      state.n = (state.n ?? 0) + 1
      if (state.n === 5) earn(run, 30)
    },
  },
  granny: {
    q: 's',
    pl: EARLY,
    name: 'Бабушкин конверт',
    text: 'Сразу 6 монет и ещё 16 в начале каждого нового измерения. На конверте написано: не на глупости.',
    take: (_, run) => earn(run, 6),
    // The first node of a plane brings this. After two further planes the card has given 6 + 16 +
    // 16 = 38 coins.
    plane: (_, run) => earn(run, 16),
  },
  expWealth: {
    q: 's',
    pl: ANY,
    name: 'Практика без диплома',
    text: 'Сразу 8 монет. Опыт, который вы не купили, теперь тоже приходит монетами: одна за каждое очко.',
    // Only the 8 coins are paid here. The noExp handler in market.ts turns later experience into
    // coins while this card is held.
    take: (_, run) => earn(run, 8),
  },
  bossFee: {
    q: 's',
    pl: EARLY,
    ...pays('Гонорар за босса', ({ out }) => (out.win && out.kind === 'boss' ? 25 : 0)),
    text: 'Победа над боссом приносит 25 монет. Босс этот договор не подписывал.',
  },
  overtime: {
    q: 's',
    pl: ANY,
    ...pays('Сверхурочные', ({ out }) => (out.kind === 'reward' ? 10 : 0)),
    text: 'Каждый бой в узле наград приносит ещё 10 монет. Урожай, собранный без боя, не в счёт.',
  },
  sprint: {
    q: 'g',
    pl: ANY,
    ...pays('Обед по расписанию', ({ out, fight }) => (isVictory(out) && (fight.left ?? 0) >= 60 ? 5 : 0)),
    text: 'Победа, после которой на отсчёте осталось не меньше 60, приносит 5 монет. Опоздавшие едят холодное.',
  },
  yolo: {
    q: 'g',
    pl: EARLY,
    name: 'Живём один раз',
    text: 'Сразу 40 монет, но процентов больше не будет. Банк сделал вид, что вы не знакомы.',
    take(_, run) {
      earn(run, 40)
      // The interest handler looks at this flag before anything else, so it also beats the full
      // interest of cutCost.
      run.noInterest = true
    },
  },
  banker: {
    q: 'g',
    pl: EARLY,
    name: 'Личный банкир',
    text: 'Каждый узел, который вы встречаете с 50 монетами или больше, приносит ещё 5. Банкир просит на них не дышать.',
    node(_, run) {
      // Cards are told in the order they were taken, so coins from an earlier card count. With 46
      // coins and an earlier card that pays 4 at the node, the purse reaches 50 and this one pays
      // too.
      if (run.gold >= 50) earn(run, 5)
    },
  },
  allIn: {
    q: 'g',
    pl: LATE,
    name: 'Ва-банк',
    text: 'Сразу удваивает ваши монеты, но прибавляет не больше 45. Крупье вышел подышать.',
    // The sum is worked out before it is paid: 30 coins become 60, while 80 become 125 because of
    // the limit.
    take: (_, run) => earn(run, Math.min(45, run.gold)),
  },
  bounty: {
    q: 'g',
    pl: ANY,
    ...pays('Охота на крупных', ({ fight }) => {
      // Only the big piggy bank is written down as one.
      const big = fight.kills?.filter((id) => id === 'dazazar' || ENEMIES[id]?.elite || ENEMIES[id]?.boss) ?? []
      return 4 * big.length
    }),
    text: 'Каждый побеждённый элитный враг или босс приносит 4 монеты. Мелочь бегает бесплатно.',
  },
  lastPay: {
    q: 'g',
    pl: LATE,
    name: 'Чаевые грузчикам',
    text: 'Последнее снабжение измерения приносит 30 монет, даже если вы никого не взяли. Грузчики в этот раз вы.',
  },
  wave: {
    q: 'g',
    pl: ANY,
    ...pays('На волне', ({ run, out }) => (isVictory(out) && run.streak >= 3 ? 4 : 0)),
    text: 'Третья победа над соперниками подряд и каждая следующая в той же серии приносят ещё 4 монеты. Не смотрите вниз.',
  },
  income: {
    q: 'p',
    pl: EARLY,
    name: 'Безусловный доход',
    text: 'Каждый новый узел начинается с 5 монет. Условие одно: не спрашивать, чьи они.',
    node: (_, run) => earn(run, 5),
  },
} satisfies StratCards
