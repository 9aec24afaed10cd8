// Cards about items.

import { yurmRandItem } from '../../items/inventory.ts'
import { earn } from '../../run/purse.ts'
import { ANY, EARLY, every, gifts, isVictory, LATE, openOres } from '../blocks.ts'
import { yurmFuseItems } from '../fuse.ts'
import type { StratCards } from '../types.ts'

/**
 * Gives items for cards, at once or on later occasions. take covers the moment of choice, node and
 * plane the journey, and after the end of a fight. Most gifts go through gifts() with an item id
 * and a count, which is left out when one is meant; ores are opened instead of being handed over.
 * Cards that act on every second or third occasion keep their count in the state passed to the
 * hook, so it belongs to the card and not to the table. Badge of Distinction has no hook here.
 */
export const gear = {
  luggage: {
    q: 's',
    pl: ANY,
    name: 'Чужой багаж',
    text: 'Сразу два ящика с простым вооружением. Владелец ищет зелёный чемодан, а эти синие.',
    take: (game, run) => gifts(game, run, 'boxBasic', 2),
  },
  hardware: {
    q: 's',
    pl: EARLY,
    name: 'Железо по подписке',
    text: 'Каждый третий узел приносит случайный базовый предмет. Первый месяц был бесплатным, остальные забыли посчитать.',
    node(game, run, state) {
      // every() keeps its count in the card's state, so it should be called exactly once per node.
      // Counting from the moment the card is taken, the third node brings an item, then the sixth.
      if (every(state, 3)) gifts(game, run, 'basic')
    },
  },
  foundry: {
    q: 's',
    pl: ANY,
    name: 'Литейный кружок',
    text: 'Сразу два базовых предмета и две плавильные печи, если предметы не те. Кружок ведёт пожарный.',
    take(game, run) {
      gifts(game, run, 'basic', 2)
      gifts(game, run, 'furnace', 2)
    },
  },
  whisper: {
    q: 's',
    pl: ANY,
    name: 'Шёпот из кармана',
    text: 'Сразу талисман удачи: он подскажет, чего не хватает вашему герою, и сам же это достанет.',
    take: (game, run) => gifts(game, run, 'charm'),
  },
  understudy: {
    q: 's',
    pl: LATE,
    name: 'Дежурный двойник',
    text: 'Сразу идеальный проектор и два проектора сотрудника, для героев попроще. Оригиналы просят не сравнивать.',
    take(game, run) {
      gifts(game, run, 'pprojector')
      gifts(game, run, 'projector', 2)
    },
  },
  shovel: {
    q: 's',
    pl: ANY,
    name: 'Лопата в придачу',
    text: 'Сразу открывает пять обычных кристальных руд. Лопату просили вернуть.',
    // openOres takes one id per ore, so the number of repeats is the number opened.
    take: (game, run) => openOres(game, run, 'ore1', 'ore1', 'ore1', 'ore1', 'ore1'),
  },
  scars: {
    q: 's',
    pl: ANY,
    name: 'Шрамы украшают',
    text: 'Каждое поражение от соперника приносит два случайных базовых предмета. Красота требует, но и платит.',
    after(game, run, out) {
      // A reward node has no rival, so it is left out along with the victories; what remains is a
      // real defeat.
      if (out.win || out.kind === 'reward') return
      gifts(game, run, 'basic', 2)
      // Adds the two items to the tally in the outcome, which may not exist yet: nothing becomes
      // 2, and 1 becomes 3. The number has to match the count given on the line above.
      out.bondItems = (out.bondItems ?? 0) + 2
    },
  },
  parcel: {
    q: 'g',
    pl: ANY,
    name: 'Посылка без адреса',
    text: 'Сразу два ящика с продвинутым вооружением. Почта сказала: раз вы открыли дверь, значит, вам.',
    take: (game, run) => gifts(game, run, 'boxAdv', 2),
  },
  distinction: {
    q: 'g',
    pl: ANY,
    name: 'Знак отличия',
    text: 'Если герой носит три предмета, в бою первый обычный продвинутый из них считается особым.',
  },
  fusion: {
    q: 'g',
    pl: ANY,
    name: 'Сварочный шов',
    text: 'Два одинаковых продвинутых предмета на одном герое сплавляются в один особый, и место освобождается.',
    // Fuses the pairs that heroes wear at the moment of choice. Pairs that form later don't pass
    // through this hook.
    take: (_, run) => yurmFuseItems(run),
  },
  tycoon: {
    q: 'g',
    pl: EARLY,
    name: 'Мусорный магнат',
    text: 'Каждая вторая победа над соперником приносит мусорный мешок. Три мешка складываются в золотой, и это не поговорка.',
    after(game, run, out, state) {
      // The order of the two tests matters. A defeat stops at the first one and never reaches
      // every(), so it doesn't move the count: a win, a loss and a win bring a bag after the
      // second win.
      if (!isVictory(out) || !every(state, 2)) return
      gifts(game, run, 'trash')
      // One bag, one more in the tally. Folding three bags into a golden one is not done by this
      // hook.
      out.bondItems = (out.bondItems ?? 0) + 1
    },
  },
  pebble: {
    q: 'g',
    pl: EARLY,
    name: 'Камень за пазухой',
    text: 'Сразу красный и синий алмаз, а в начале каждого нового измерения ещё один, случайный.',
    take(game, run) {
      gifts(game, run, 'red')
      gifts(game, run, 'blue')
    },
    // yurmRandItem is used here only to choose a diamond; its id goes to gifts(), which does the
    // handing over like for the fixed red and blue ones.
    plane: (game, run) => gifts(game, run, yurmRandItem(run, 'diamond').id),
  },
  vip: {
    q: 'g',
    pl: EARLY,
    name: 'Особое обращение',
    text: 'Сразу карта привилегии и ещё одна в начале каждого нового измерения. Обращайтесь к предметам на вы.',
    // The same gift as in plane below, so entering the next plane makes it two cards in all.
    take: (game, run) => gifts(game, run, 'privCard'),
    plane: (game, run) => gifts(game, run, 'privCard'),
  },
  exhibit: {
    q: 'p',
    pl: ANY,
    name: 'Руками трогать',
    text: 'Сразу два ящика с особым вооружением. Смотритель музея уволился и снял табличку.',
    take: (game, run) => gifts(game, run, 'boxSpecial', 2),
  },
  frontRow: {
    q: 'p',
    pl: ANY,
    name: 'Приставной стул',
    text: 'Сразу самоцвет богатства и 20 монет: в отряде на одно место больше, и есть кого на него посадить.',
    // The place and the money are independent gifts: the gem is handed over as an item, while the
    // coins go straight to the purse.
    take(game, run) {
      gifts(game, run, 'gem')
      earn(run, 20)
    },
  },
  rainbow: {
    q: 'p',
    pl: ANY,
    name: 'Радуга в мешке',
    text: 'Сразу открывает две радужные кристальные руды. Горшка на конце нет, всё внутри.',
    take: (game, run) => openOres(game, run, 'ore3', 'ore3'),
  },
} satisfies StratCards
