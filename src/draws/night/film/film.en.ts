// The English of this folder and of the heroes' own scenes in it.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  РАСКЛАД: 'THE SPREAD',
  'Чудесный расклад! Одна из карт уже смотрит на вас.': 'A splendid spread! One of the cards is already looking at you.',

  'Вариант первый: я. Вариант второй: тоже я. Берите любого.': 'Option one: me. Option two: also me. Take your pick.',
  'Беплар и его скука: теперь в одном наборе! Возврату не подлежим!': 'Beplar and his boredom, now in one set! No returns!',
  'Сильной можно быть и вдвоём. Порция та же, а вкуснее.': 'Being strong serves two. Same portion, better taste.',
  'Дверь открывается в обе стороны. Я проверила. Заходите!': 'The door opens both ways. I have checked. Do come in!',
  'ДОБРЫЙ ВЕЧЕР! ...Простите. Подкладку показать?': 'GOOD EVENING! ...Sorry. Care to see the lining?',
  'Внимание, зал: принимаем отзывы! Плохие без очереди!': 'Attention, house: reviews are open! Bad ones jump the queue!',

  СКУПОГЛАР: 'SKUPOGLAR',

  '«ПЛЕМАЙМ»': 'PLEMAIM',
  'МЯСНАЯ ГОРА': 'MOUNT MEAT',
  'БЕЗ СТРАХОВКИ': 'BRING A ROPE',

  ЗИЖЕМ: 'ZIZHEM',

  'ТОФУ «КОГЛОК»': 'KOGLOK TOFU',
})
