// What the field shows: prompts, plates, levers, anchors and the treasure finder.

import { addEnPhrases } from '../phrases.ts'
import { addEnDict } from '../record.ts'

addEnDict({
  Квиплес: 'Quyples',
  'цель рядом!': 'right here!',
  горячо: 'hot',
  тепло: 'warm',
  холодно: 'cold',
  удар: 'attack',
  меню: 'menu',
  погружение: 'run',
  Говорить: 'Talk',
  Осмотреть: 'Inspect',
  Рубильник: 'Switch',
  'Разбить (F)': 'Break (F)',
  Переборка: 'Bulkhead',
  Событие: 'Event',
  'Капсула восстановления': 'Recovery pod',
  'Очко техники': 'Technique point',
  'ноты в бою': 'notes in battle',
  Погладить: 'Pet',
  'Неземной материал засветился целиком и стал дорогой.': 'The unearthly material glows all over and becomes a path.',
  'Проход закрыт.': 'The way is closed.',
  'Трамвай Динь-Динь звенит: «Ты вообще умеешь переходить улицу? Совсем {слепой|слепая}?»':
    'The tram Ding-Ding rings: "Do you know how to cross a street? Are you blind?"',
  Слухи: 'Rumours',
  'Звёздный прыжок': 'Star Warp',
  Симулятор: 'Simulator',
  'Навигационный пульт': 'Navigation desk',
  'Рубильник уже включён.': 'The switch is already on.',
  'Переборка обесточена.': 'The bulkhead has no power.',
  'Рама пуста.': 'The frame is empty.',
  '+1 космических фрагментов': '+1 cosmic fragments',
  '+1 очко техники, +20 кредитов': '+1 technique point, +20 credits',
  '+1 очко техники': '+1 technique point',
  'Сундук пуст.': 'The chest is empty.',
  'Техника уже подготовлена.': 'The technique is ready already.',
  'Нет очков техники. Разбивайте ящики (F) или выпейте кофе.': 'No technique points. Break crates (F) or drink coffee.',
  'Вы отступили.': 'You retreated.',
  'Команда отдохнула у якоря пространства.': 'The party rested at the space anchor.',
  'Повторить бой (полное лечение)': 'Fight again (full recovery)',
  'Вернуться к якорю': 'Back to the anchor',
  'Навести пистолет': 'Aim the gun',
  'Этот маршрут лифта закрыт.': 'This lift route is closed.',
  'Остаться здесь': 'Stay here',
  'Космический лифт': 'Space Lift',
  'Якорь ещё не активирован. Подойдите к нему, чтобы открыть телепорт.':
    'This anchor is not active yet. Walk up to it to open the teleport.',
  'Сейчас сюда не переместиться.': "You can't travel there now.",
  'Откроется по сюжету.': 'Unlocks with the story.',
  'Нужен герой с этим материалом.': 'Needs a hero who uses this material.',
  Зебрер: 'Zebrer',
  Гриплут: 'Griplut',
})

addEnPhrases({
  'Якорь пространства активирован: {a}': 'Space Anchor active: {a}',
  'Техника: {a} — {b}': 'Technique: {a} — {b}',
  'Нужен герой Пути {a}.': 'Needs a hero of the Path {a}.',
  'Новое слияние в Архиве: {a}': 'New Fusion in the Archive: {a}',
})
