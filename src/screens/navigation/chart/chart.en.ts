// The English of the navigation screen.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Высадка: 'Landing',
  Проход: 'Passage',
  Миссия: 'Mission',
  Вы: 'You',
  подробно: 'details',
  закрыть: 'close',
  'к списку': 'to the list',
  'Нет данных навигации': 'No navigation data',
  'Зона откроется по ходу сюжета.': 'The story will open this zone.',
  'Торговец слухами': 'Rumour seller',
  'Вы рядом': 'You are nearby',
  'Якорь активирован': 'Anchor active',
  'Якорь не активирован': 'Anchor not active',
  'Здесь Rudazara высаживает команду.': 'Rudazara sets the crew down here.',
  'Телепорт работает у якоря пространства или в безопасной зоне. Смотреть карту можно где угодно.':
    'Teleport works by a Space Anchor or in a safe zone. The map can be read anywhere.',
  'Проход в неизведанную зону.': 'Leads to an unexplored zone.',
  'По этому пути лежит цель задания': 'The mission goal lies this way',
  'По этому пути лежит цель поручения': "The errand's goal lies this way",
  'Показать зону': 'Show zone',
  'Зона ещё не исследована.': 'This zone is not explored yet.',
  'Продаёт слухи. Купленный слух расходится по городу и сбывается.':
    'Sells rumours. A rumour once bought spreads through the city and comes true.',
  'Терминал прыжков. Здесь тратят вуплимские пропуски и нефрит.': 'The warp terminal. Vuplim passes and jade are spent here.',
  'Симулятор Экспресса: Чашелисты, Гробро и Фахат.': "The Express's simulator: Chashelists, Grobro and Fahat.",
  'Навигационный пульт Экспресса. Отсюда видно весь Вуплимский путь.':
    "The Express's navigation desk. The whole Vuplim Line is seen from here.",
})
