// The English of the decor screen.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// Registers English for the decor screen's fixed texts under their Russian wording, and one phrase
// with a gap for the skin's name.
addEnDict({
  'Эти обои пока не получены.': "You don't have this wallpaper yet.",
  Обои: 'Wallpaper',
  'Обои для смартфона': 'Phone Wallpapers',
  Используется: 'In use',
  Оформление: 'Appearance',
  'Тема смартфона': 'Phone theme',
  'Установлено на вашем смартфоне.': 'Set on your phone.',
  'В вашей коллекции украшений.': 'In your decor collection.',
  'Способ получения': 'How to get',
  'Не получено': 'Not obtained',
  'В коллекции: 1 из 2': 'Collected: 1 of 2',
})

// The words and marks around {a} repeat the toast in screen.ts.
addEnPhrases({
  'Обои установлены: «{a}».': 'Wallpaper set: "{a}".',
})
