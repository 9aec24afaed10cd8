// The English of Vaglol in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'воздушный ас': 'air ace',
  Пилотаж: 'Piloting',
  'НА КРАСНЫЙ: 6 РАЗ': 'RED LIGHTS RUN: 6',
  'Превосходная дорога! Ещё одну кочку, прошу вас!': 'Superb road! One more bump, please!',
  'Змей свободен! А, и вы тоже.': 'The kite is free! Oh, and so are you.',
  'Права у меня отняли. Скорость забыли.': 'They took my licence. They forgot the speed.',
})
