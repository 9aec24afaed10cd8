// The English of this folder.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Неземной материал засветился целиком и стал дорогой.': 'The unearthly material glows all over and becomes a path.',
  'Проход закрыт.': 'The way is closed.',
  'Трамвай Динь-Динь звенит: «Ты вообще умеешь переходить улицу? Совсем {слепой|слепая}?»':
    'The tram Ding-Ding rings: "Do you know how to cross a street? Are you blind?"',
  Слухи: 'Rumours',
  'Звёздный прыжок': 'Star Warp',
  'Навигационный пульт': 'Navigation desk',
  'Рубильник уже включён.': 'The switch is already on.',
  'Переборка обесточена.': 'The bulkhead has no power.',
  'Рама пуста.': 'The frame is empty.',
  '+1 очко техники, +20 кредитов': '+1 technique point, +20 credits',
  '+1 очко техники': '+1 technique point',
  'Сундук пуст.': 'The chest is empty.',
  'Техника уже подготовлена.': 'The technique is ready already.',
  'Нет очков техники. Разбивайте ящики (F) или выпейте кофе.': 'No technique points. Break crates (F) or drink coffee.',
  Гриплут: 'Griplut',
  Якорь: 'Anchor',
})

addEnPhrases({
  'Якорь пространства активирован: {a}': 'Space Anchor active: {a}',
  'Техника: {a} — {b}': 'Technique: {a} — {b}',
})
