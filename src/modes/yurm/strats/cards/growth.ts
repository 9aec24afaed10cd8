// Cards about levels, the team's health, and strategies to come.
import { earn } from '../../run/purse.ts'
import { yurmAddExp } from '../../run/shop.ts'
import { TUN } from '../../tables/tuning.ts'
import type { YurmRun } from '../../types.ts'
import { ANY, EARLY, gifts, isVictory, pays } from '../blocks.ts'
import type { StratCards } from '../types.ts'

/** Health for the team, beyond what it had at first if need be. */
function feed(run: YurmRun, hp: number): void {
  // The health goes up first, so that the limit can follow it. At 50 of 100, 20 HP make 70 of 100;
  // at 95 of 100 they make 115 of 115. In the other order the limit would be compared with the old
  // health and could end up below the new one.
  run.hp += hp
  run.hpMax = Math.max(run.hpMax, run.hp)
}

/**
 * Besides take, node, plane and after, this table uses level, which answers a new level. Insurance
 * Claim pays the outcome's hpLoss one to one, so losing 7 HP brings 7 coins. Ace up the Sleeve has
 * no hook here, only its name and text.
 */
export const growth = {
  tutor: {
    q: 's',
    pl: EARLY,
    name: 'Репетитор',
    text: 'Сразу 12 опыта. Домашнее задание: победить.',
    take: (game, run) => void yurmAddExp(game, run, 12),
  },
  bonusPay: {
    q: 's',
    pl: EARLY,
    name: 'Премия за рост',
    text: 'Каждый новый уровень приносит 6 монет. Рост измеряют у дверного косяка.',
    // Takes no account of which level was reached: the payment is the same 6 coins each time the
    // hook is called.
    level: (_, run) => earn(run, 6),
  },
  porridge: {
    q: 's',
    pl: ANY,
    name: 'Каша из столовой',
    text: 'Сразу 20 HP команды и ещё 15 в начале каждого нового измерения, хоть бы и сверх предела. Добавки просят все.',
    take: (_, run) => feed(run, 20),
    // Goes through feed as well, so a team at its full limit still gains the 15, and the limit
    // rises with it.
    plane: (_, run) => feed(run, 15),
  },
  doctor: {
    q: 's',
    pl: ANY,
    name: 'Справка от врача',
    text: 'Победа над соперником, в которой никто не был на грани гибели, возвращает команде 5 HP. Диагноз: везение.',
    after(_game, run, out) {
      // The inner minimum stops the healing at the limit, so 98 of 100 becomes 100 and 60 becomes
      // 65. The outer maximum makes sure that health above the limit is not cut down by a healing
      // card.
      if (isVictory(out) && !out.near) run.hp = Math.max(run.hp, Math.min(run.hpMax, run.hp + 5))
    },
  },
  change: {
    q: 's',
    pl: ANY,
    name: 'Сдача картами',
    text: 'Сразу новый выбор серебряной стратегии, и каждую карту в нём можно заменить дважды.',
    // Asks for a choice of silver quality, and the last number is how often each card in it can be
    // replaced.
    take: (game, run) => game.yurmStratQueue(run, 's', 2),
  },
  nightSchool: {
    q: 'g',
    pl: EARLY,
    name: 'Вечерняя школа',
    text: 'Каждый новый узел приносит 3 опыта. Прогульщиков ищут с фонарём.',
    node: (game, run) => void yurmAddExp(game, run, 3),
  },
  claim: {
    q: 'g',
    pl: ANY,
    ...pays('Страховой случай', ({ out }) => out.hpLoss),
    text: 'За каждое HP, которое команда теряет в поражении, вам платят монету. Страховщик уже жалеет.',
  },
  poste: {
    q: 'g',
    pl: EARLY,
    name: 'Почта до востребования',
    text: 'Через 4 узла предложит выбрать призматическую стратегию. Почта просит не стучать в окошко.',
    // The 0 means no replacements, and the final argument delays the offer: taken at step 6, it is
    // due at step 10. The other calls leave that argument out and are due at once.
    take: (game, run) => game.yurmStratQueue(run, 'p', 0, run.step + 4),
  },
  ceiling: {
    q: 'p',
    pl: EARLY,
    name: 'Стеклянный потолок',
    text: 'Уровень не поднимется выше 8, зато сразу два самоцвета богатства: в отряде на два места больше. Голову беречь.',
    take(game, run) {
      // A run without a cap starts from the usual maximum, and the smaller value wins, so a cap
      // that is already lower stays.
      run.lvlCap = Math.min(8, run.lvlCap ?? TUN.maxLevel)
      gifts(game, run, 'gem', 2)
    },
  },
  crystal: {
    q: 'p',
    pl: EARLY,
    name: 'Хрустальная команда',
    text: 'Предел HP команды падает до 30, зато сразу 80 монет. Кантовать нельзя, ронять тем более.',
    take(_, run) {
      // Lowers the limit before the health, because the next line measures against the new one: 70
      // of 100 becomes 30 of 30, and 12 of 100 becomes 12 of 30. The limit is not locked at 30;
      // feed can lift it again, for example to 50 with 20 HP given at 30 of 30.
      run.hpMax = Math.min(run.hpMax, 30)
      run.hp = Math.min(run.hp, run.hpMax)
      earn(run, 80)
    },
  },
  ace: {
    q: 'p',
    pl: ANY,
    name: 'Туз в рукаве',
    text: 'Когда у команды впервые кончатся HP, партия продолжится: 40 HP, 80 монет и 30 опыта. Рукав был общий.',
  },
  duet: {
    q: 'p',
    pl: ANY,
    name: 'Две по цене призмы',
    text: 'Сразу один за другим два выбора золотой стратегии, и каждую карту в них можно заменить.',
    take(game, run) {
      // Two requests instead of one, since each stands for a choice of its own with one
      // replacement per card.
      game.yurmStratQueue(run, 'g', 1)
      game.yurmStratQueue(run, 'g', 1)
    },
  },
} satisfies StratCards
