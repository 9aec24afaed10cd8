// The English of the terminal.
import { addEnDict } from '../../../../core/english/record.ts'

// Runs as the module is imported and hands the pairs to the English dictionary, so the import
// alone has the effect. A key has to equal the Russian text in the page letter for letter, quotes
// and capitals included. {0} stands where the page puts a value, here fmt(double) in drawRank.
// Lines with several values, such as the state of the run or the weekly reset, aren't listed
// because the page gives both languages to t() on the spot.
addEnDict({
  'ПЕРИОД «ИГРА С НУЛЕВОЙ СУММОЙ»': '"ZERO-SUM GAME" PERIOD',
  'КУРС: 1 АЛМАЗ = 10 МОНЕТ ПРОЦЕНТОВ': 'RATE: 1 DIAMOND = 10 COINS OF INTEREST',
  'КОНКУРЕНТ НЕДЕЛИ: ОХРАННЫЙ КОРПУС «ЖЕЛЕЗНЫЙ ЩИТ»': 'RIVAL OF THE WEEK: IRON SHIELD GUARD CORPS',
  'СЕРИЯ ПОБЕД ПРИНОСИТ ДОПЛАТУ': 'A WINNING STREAK PAYS EXTRA',
  'ТРИ ОДИНАКОВЫХ ГЕРОЯ СОЕДИНЯЮТСЯ В ОДНОГО': 'THREE OF THE SAME HERO BECOME ONE',
  'НЕ ТРАТЬТЕ ВСЁ: КАЖДЫЕ 10 МОНЕТ ДАЮТ 1 МОНЕТУ ПРОЦЕНТОВ': "DON'T SPEND IT ALL: EVERY 10 COINS EARN 1 COIN OF INTEREST",
  ПОБЕДА: 'VICTORY',
  'БЕЗ ПОБЕДЫ': 'NO VICTORY',
  'Период «Игра с нулевой суммой»': '"Zero-Sum Game" period',

  'Продолжить партию': 'Continue the run',
  'Запустить Сискайм': 'Start Siskaim',
  'Уровень продвижения': 'Promotion level',
  'Награды за очки': 'Point rewards',
  'Награды за ранг': 'Rank rewards',
  'Соединение связи': 'Bond links',
  'Ожидаемый доход': 'Expected income',
  Руководство: 'Guide',
  'Все руководства': 'All line-ups',
  'Закрыть терминал': 'Close the terminal',

  'Партия идёт': 'Run in progress',
  'Новая партия': 'New run',
  'матч продвижения': 'promotion match',
  'Три измерения, три конкурента из семи.': 'Three planes, three of seven rivals.',
  'Стандартная игра: 23 узла, Быстрая: 16.': 'Standard Game: 23 nodes, Quick Game: 16.',
  'Очки за неделю': 'Points this week',
  'Наивысший ранг': 'Highest rank',
  'ждёт матч продвижения': 'promotion match due',
  'Двойные очки продвижения: осталось {0}': 'Double promotion points: {0} left',
  'Двойные очки продвижения кончились': 'No double promotion points left',
})
