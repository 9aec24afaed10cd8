// The English of the board.
import { addEnPhrases } from '../../../../core/english/phrases.ts'
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  // The top and the bottom of the board.
  Св: 'Bonds',
  'За наградами': 'To the rewards',
  'К сражению': 'To battle',
  'К встрече': 'To the encounter',
  'К боссу': 'To the boss',
  'Мест нет. Ещё раз: всё равно начать': 'No room. Once more: begin anyway',
  'Заказ взят': 'Order taken',
  'Переигровка: тот же бой. Магазин, опыт и продажа закрыты, героев можно переставить.':
    'Replay: the same battle. Shop, experience and selling are closed; heroes can be moved.',

  // The rows and the bench.
  'НА ПОЛЕ': 'ON THE FIELD',
  'команда {0} / {1}': 'team {0} / {1}',
  'врагам не достать, ходят по шкале': 'out of reach, act in turn',
  'ЗОНА ПОДГОТОВКИ': 'BENCH',
  'Опыт: всё': 'EXP: max',
  'Опыт · {0}': 'EXP · {0}',
  даром: 'free',
  Закреплено: 'Locked',
  Закрепить: 'Lock',

  // The shop.
  вне: 'off',
  оба: 'both',
  продано: 'sold',
  'Отпустите здесь, чтобы продать за {0}': 'Drop here to sell for {0}',
  'Продано за {0}': 'Sold for {0}',
  'Уровень {0}: команда до {1} героев': 'Level {0}: a team of up to {1} heroes',

  // Coins, level and inventory.
  наибольший: 'highest',
  'Инвентарь {0}': 'Inventory {0}',
  'Тяните на героя или на предмет.': 'Drag onto a hero or an item.',

  // About what the cursor points at.
  'Пустая ячейка инвентаря.': 'An empty slot of the inventory.',
  Рекомендовано: 'Recommended',
  'Купить за {0}. Клавиша {1} или щелчок.': 'Buy for {0}. Key {1} or a click.',
  'Продать за {0}. Клавиша Del или перетащить на магазин.': 'Sell for {0}. Del, or drag onto the shop.',
  'Не на своём месте: на поле дерётся с силой героя 1 стоимости.':
    'Out of place: on the field it fights with the power of a cost-1 hero.',
  'Не на своём месте: вне поля не действует, связи считаются.':
    'Out of place: off the field it does nothing, but its bonds count.',
  'Следующий узел': 'Next node',
  'Отсчёт {0}. Не успели: команда теряет НР.': 'Countdown {0}. If it runs out, the team loses HP.',
  'За бой: {0} базовых, серия {1}, проценты {2}.': 'Pays: {0} base, streak {1}, interest {2}.',
  'Выберите одного из пяти героев бесплатно.': 'Choose one of five heroes for free.',
  'Лёгкий бой без отсчёта. Враги роняют монеты и руду.': 'An easy fight, no countdown. Foes drop coins and ore.',
  'Можно не драться: «Сбор» даёт средние награды.': 'No need to fight: "Harvest" gives average rewards.',
  'Первый узел наград открывает «Сбор».': 'The first reward node opens "Harvest".',
  'Встреча: выберите лёгкую или трудную ветвь.': 'Encounter: choose an easy or a hard branch.',
  'Трудная ветвь сильнее врагов, но дороже награда.': 'The hard branch has stronger foes and pays more.',
  'Неистовый узел: враги крепче, монет в полтора раза больше.': 'Frenzy node: tougher foes, half as many coins again.',
  'После этой битвы выбор инвестиционной стратегии.': 'An investment strategy can be chosen after this battle.',
  'Перетащите героя мышью или выберите его клавишей Enter.': 'Drag a hero, or take it with Enter.',

  // Why an item can't be used.
  'У героя уже три предмета.': 'This hero already has three items.',
  'Этот предмет один на героя.': 'One of these per hero.',
  'Герой уже состоит в этой связи.': 'This hero is already in that bond.',
  'Эти предметы не соединяются.': "These items don't combine.",
  'Для золотого мешка нужны три мусорных мешка.': 'A golden bag takes three trash bags.',
  'Этот предмет сюда не применить.': "This item can't be used here.",
  'На герое нет предметов.': 'This hero has no items.',
  'Проектор копирует героев стоимости до 3.': 'The projector copies heroes of cost 3 at most.',
  'Копий этого героя не осталось.': 'No copies of this hero are left.',
  'Сейчас нельзя.': 'Not now.',
  'Детайн вернул {0} + доход {1} мон.': 'Dethain returned {0} coins and {1} profit.',
  'Детайн вернул {0} мон.': 'Dethain returned {0} coins.',

  // The bonds.
  'Выставьте героев, и здесь появятся их связи.': 'Put heroes on the board, and their bonds appear here.',
  'Особая связь': 'Special bond',
  Направление: 'Direction',
  'Заказ не выбран.': 'No order chosen.',
  Связь: 'Bond',
  'Члены связи': 'Members',
  Отслеживается: 'Tracked',
  'Отслеживать связь': 'Track this bond',

  // The receipt.
  'КВИТАНЦИЯ УЗЛА {0}': 'RECEIPT, NODE {0}',
  Сбор: 'Harvest',
  'Монеты с врагов': 'Coins from foes',
  'Монеты за опыт': 'Coins for EXP',
  'Базовые монеты': 'Base coins',
  'Серия побед': 'Winning streak',
  Проценты: 'Interest',
  Прогресс: 'Progress',
  ДНК: 'DNA',
  Трумбит: 'Trumbit',
  Стратегия: 'Strategy',
  'Неистовый узел': 'Frenzy node',
  'Из руды': 'From ore',
  'Предметы связей': 'Items from bonds',
  'Награда встречи': 'Encounter reward',
  'Бесплатные обновления': 'Free refreshes',
  'НР (прогресс ниже 40%)': 'HP (progress below 40%)',
  'выбор в подготовке': 'while preparing',
  'Измерение {0}': 'Plane {0}',
  'босс повержен': 'boss defeated',
  закрыто: 'closed',
  выполнен: 'done',
  провален: 'failed',
  'Оценка жюри': 'Jury score',
  руда: 'ore',
  'Награда связи': 'Bond reward',
  'Герой связи': 'Hero from a bond',
  'Долг агентству': 'Debt to the agency',
  ОПЛАЧЕНО: 'PAID',
  ПРОСРОЧЕНО: 'OVERDUE',
})

addEnPhrases({ 'Лайдут несёт {a}': 'Laiduth carries {a}' })
