// The English of Bigar in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  мечник: 'swordsman',
  Мечи: 'Swords',
  ВУНДЕРКИНД: 'PRODIGY',
  ВАЙЗО: 'VAIZO',
  'Но это мой меч!': "But it's my sword!",
  'Почему она не падает?': "Why won't she fall?",
  'Мечей шесть, жаб три. Не хватает жаб!': 'Six swords, three toads. We are short of toads!',
  'Нарекаю! Прогноз: к вечеру привыкнет.': "I name it! Forecast: he'll be used to it by evening.",
  'Превосходно! А если двумя мечами сразу?': 'Superb! And now with two swords at once, perhaps?',
  'Ледяные мечи бесплатные! Я взял восемь. Такая экономия!': 'Ice swords are free! I took eight. Think of the savings!',
})
