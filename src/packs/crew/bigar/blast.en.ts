// The English of Bigar in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  мечник: 'swordsman',
  Мечи: 'Swords',
  ВУНДЕРКИНД: 'PRODIGY',
  ВАЙЗО: 'VAIZO',
  'Но это мой меч!': "But it's my sword!",
  'Почему она не падает?': "Why won't she fall?",
  'Мечей шесть, жаб три. Не хватает жаб!': 'Six swords, three toads. Need more toads!',
  'Нарекаю! Прогноз: к вечеру привыкнет.': 'Named! Forecast: tears, then acceptance.',
  'Превосходно! А если двумя мечами сразу?': 'Superb! Perhaps with two swords now?',
  'Ледяные мечи бесплатные! Беру последний. Последние восемь.': 'Ice swords are free! One last one, I promise. One last eight.',
})
