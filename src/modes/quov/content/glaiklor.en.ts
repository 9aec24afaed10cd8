// The English of glaiklor.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Соль шутки': 'Salt of the Joke',
  'Урон бонус-атак отряда выше на 20%.': "The party's follow-up DMG is 20% higher.",
  'Ещё ложечку': 'One More Spoonful',
  'После бонус-атаки герой получает 5 энергии.': 'After a follow-up the hero gains 5 Energy.',
  'Щепотка перца': 'A Pinch of Pepper',
  'После атаки герой бьёт главную цель бонус-ударом случайной стихии: 15% атаки.':
    'After an attack the hero adds a follow-up hit of a random element on the main target: 15% of ATK.',
  'Хлопают стоя': 'Standing Ovation',
  'Пробитие врага даёт отряду +12% урона на 2 хода.': 'Breaking an enemy gives the party +12% DMG for 2 turns.',
  'Смешинка в рот': 'A Fit of Giggles',
  'Шанс крита бонус-атак выше на 12%.': 'The CRIT Rate of follow-ups is 12% higher.',
  'Помидоры из зала': 'Tomatoes from the Stalls',
  'Удар врага оставляет герою помидор, до 5.': 'A blow from an enemy leaves the hero a tomato, up to 5.',
  'Атакуя, герой бросает их все в главную цель: каждый бьёт на 25% атаки.':
    "The hero's attack throws them all at the main target: each hits for 25% of ATK.",
  'На бис': 'Encore',
  'После бонус-атаки герой бьёт главную цель ещё раз: 40% атаки.':
    'After a follow-up the hero hits the main target once more: 40% of ATK.',
  'Пробитую цель он бьёт дважды.': 'A Broken target is hit twice.',
  'Декорация упала': 'The Scenery Fell',
  'Атака осыпает цели обломками: 2 хода те получают на 4% больше урона, до 4 раз.':
    'An attack showers its targets with wreckage: for 2 turns they take 4% more DMG, up to 4 times.',
  'Говорят, полезно': 'Good for You, They Say',
  'Бонус-атака лечит отряд на 4% макс. HP.': 'A follow-up heals the party by 4% of Max HP.',
  'Гвоздь программы': 'Top of the Bill',
  'Открытый резонанс начинает бой полным и сильнее на 30%. Урон бонус-атак отряда выше на 15%.':
    "An unlocked Resonance starts battles full, and is 30% stronger. The party's follow-up DMG is 15% higher.",
  'Смеётся весь зал': 'The Whole House Laughs',
  'Кто смеётся последним': 'Who Laughs Last',
  'Победа над врагом даёт отряду 10 энергии.': 'Defeating an enemy gives the party 10 Energy.',
})
