// The English of the combos of the train and the station.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Каток готов! Дубль первый!': "Rink's ready! Take one!",
  'Лёд. Ветер. Записано.': 'Ice. Wind. Noted.',
  'Второй план, замах пошире!': 'You in the background, swing wider!',
  'Только не говори, что я моргаю.': "Just don't tell me I blinked.",
  'Кадр первый: всё в одну точку.': 'Frame one: everything in one spot.',
  'Остановка через полчашки!': 'Next stop in half a cup!',
  'Звёзды запишите на меня!': 'Put the stars on my bill!',
  'Два слова. Лёд. Пошёл.': 'Two words. Ice. Go.',
  'Простите, я прибавлю ток!': "Sorry, I'm turning up the current!",
  'Принял. Бью.': 'Got it. Striking.',
})
