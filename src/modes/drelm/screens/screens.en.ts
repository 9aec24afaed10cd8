// The English of the mode's screens.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Какофония: 'Cacophony',
  Нелепость: 'Whim',
  'Рекомендуемые типы:': 'Recommended types:',
  'До смены сезона {0} дн.': 'New season in {0} d.',
  'К карте': 'To the map',
  'На этом заканчивается наша история.': 'And that is where our story ends.',

  // The map, the rewards and the guide.
  'Награды за истории': 'Story rewards',
  'Награды за вымысел': 'Fiction rewards',
  'По прошлому сезону': 'From last season',
  'Нет результата': 'No result',
  'Не пройден': 'Not cleared',
  'Перья тратятся в лавке «Шутки сбываются».': 'Feathers are spent at the shop "Jokes Come True".',
  'Перейти к Гриплут': 'Go to Griplut',
  'Нажмите на пустую область, чтобы закрыть': 'Click anywhere else to close',

  // The teams.
  'Все типы': 'All types',
  'Никого нет': 'Nobody here',
  'Подробнее ›': 'Details ›',
  'Описание персонажа': 'About the hero',
  'Войти в историю': 'Enter the story',
  Ряд: 'Row',
  'Использованный отряд': 'Recorded teams',
  'Результата пока нет': 'No result yet',
  'Засчитан на {0}★ по прошлому сезону': 'Counts {0}★ from last season',
  'Состав отряда': 'Teams',
  'Поменять ⇅': 'Swap ⇅',
  Сброс: 'Clear',
  'В отряде не больше четырёх героев.': 'A team has at most four heroes.',
  'Сброс отрядов': 'Clear the Teams',
  'Очистить оба ряда состава?': 'Empty both rows of heroes?',
  Очистить: 'Clear',
  'У этого этапа ещё нет результата.': 'This stage has no result yet.',
  'Этот отряд пуст.': 'This squad is empty.',
  'Выберите усиления и установите их в Какофонию': 'Choose what you want amplified and set it as the Cacophony',
  'Установить эффект': 'Set the effect',
  Установлено: 'Set',
  'Свинка сбегает после {0} ходов. Её слабости совпадают с рекомендуемыми типами.':
    'A Piggy Bank runs off after {0} turns. Its weaknesses match the recommended types.',
  'Риторика: босс не падает, пока в волне не побеждено {0} врагов, затем получает на {1} больше урона.':
    'Rhetoric: a boss cannot fall until {0} enemies of its wave are defeated; then it takes {1} more DMG.',
  'Сначала пройдите предыдущий этап.': 'Clear the previous stage first.',
  'В каждом узле нужен хотя бы один герой.': 'Each node needs at least one hero.',
  'В узле не осталось героев.': 'Nobody is left for this node.',
  'Незавершённая история': 'An Unfinished Story',
  'Узел начнётся заново.': 'The node will start over.',

  // The tutorial.
  'Беспощадные противники': 'Relentless Foes',
  'Новый враг встаёт на место павшего': 'A new enemy takes the place of the fallen one',
  'Осталось циклов': 'Cycles left',
  'Сумма этапа': 'Stage total',
  'Волна и побеждённые в ней': 'The wave, and who fell in it',

  // The battle.
  СЧЁТ: 'SCORE',
  'ВОЛНА {0} / {1}': 'WAVE {0} / {1}',
  'Раскол ×{0}': 'Shatter ×{0}',
  'Риторика: ещё {0}': 'Rhetoric: {0} more',
  'Риторика: босс не падёт, пока не побеждено {0} врагов.': 'Rhetoric: the boss will not fall until {0} enemies are defeated.',
  'РИТОРИКА СНЯТА': 'OUT OF RHETORIC',
  'Босс получает на {0} больше урона': 'The boss takes {0} more DMG',
  'Последний цикл': 'The last cycle',
  'Ускакала: {0}': 'Got away: {0}',
  'Свинка-копилка ускакала в варп!': 'The Piggy Bank has hopped off into the warp!',
  'Сейчас сбежит': 'About to run',
  Свинка: 'Piggy Bank',
  'Список противников': 'List of Foes',
  'Повторить узел': 'Retry the node',
  Покинуть: 'Leave',
  'Покинуть историю': 'Leave the Story',
  'Покинуть без записи очков': 'Leave without a score',
  'Вернуться к итогу': 'Back to the result',
  'Вернуться в бой': 'Back to the battle',
  'Вы уверены, что хотите завершить испытание и вернуться к Гриплут? При выходе из испытания очки не будут подсчитаны.':
    'Do you really want to end the challenge and return to Griplut? If you leave now, no points will count.',
  'Очки прошлого узла тоже пропадут.': 'The points of the last node will be lost, too.',

  // The results.
  'История прервалась: отряд пал.': 'The story broke off: the team has fallen.',
  'Сезон завершился, результат записан в прошлый.': 'The season is over; the result counts for the last one.',
  'Все волны закрыты.': 'Every wave is over.',
  'Отряд пал на цикле {0}. Выживание здесь тоже важно.': 'The team fell in cycle {0}. Staying alive matters here, too.',
  'Волна {0} не закрыта: не хватило циклов.': 'Wave {0} was not finished: out of cycles.',
  'Итог этапа': 'Stage result',
  'Повторить этап': 'Retry the stage',
  'Первый результат записан': 'Your first result is on record',
})
