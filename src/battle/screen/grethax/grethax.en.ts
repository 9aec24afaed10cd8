// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  Покров: 'Cover',
  Беречь: 'Protect',
  'Если этот герой падёт, бой проигран.': 'The battle is lost if this hero falls.',
  'Ходит сам и сам применяет абсолютную технику.': 'Acts by itself, its Ultimate included.',
  'Стойкость не снижается.': 'Toughness does not fall.',
  'Стойкость не снижается, пока летает хоть один меч.': 'Toughness does not fall while a single sword is in the air.',
  'Отвечает ударом на каждый удар героя.': "Answers each of a hero's blows with one of its own.",
  'В строю': 'In Formation',
  'Пока мечи целы, их хозяин быстрее и его стойкость не снижается.':
    'While the swords are whole, their owner is faster and his toughness does not fall.',
  'Урожай на ветке': 'Fruit on the Branch',
  'Делает главный удар чёрного оленя сильнее на 25%.': "Makes the black deer's greatest blow 25% stronger.",
  Командир: 'Commander',
  'Когда он падает, солдаты падают вместе с ним.': 'When he falls, his soldiers fall with him.',
  'Отражённый вой': 'Echoing Howl',
  'В свой ход ударит союзника.': 'Will strike an ally on its own turn.',
  'Поднимает «Строй мечей»: скорость выше, стойкость не снижается.':
    'Raises the "Sword Formation": more speed, and toughness that does not fall.',
})

addEnPhrases({
  'Упав, один раз поднимется: {a} макс. HP.': 'Gets up once after falling, with {a} of its max HP.',
  'После хода восстанавливает {a} макс. HP, пока рядом есть солдат, который ещё не падал.':
    'Restores {a} of its max HP after its turn, while a soldier stands by who has not fallen yet.',
  'Падая, приближает ходы остальных врагов на {a}.': 'As it falls, it advances the other enemies by {a}.',
  'Падая, бьёт случайного героя: {a} макс. HP врага.': 'As it falls, it strikes a random hero for {a} of its own max HP.',
  'Получает «{a}».': 'Gains "{a}".',
  'Восстанавливает вожаку {a} макс. HP.': "Restores {a} of the leader's max HP.",
  'Подчиняет самого сильного героя, ходов: {a}. Он бьёт своих.':
    'Dominates the strongest hero, who strikes its own side. Turns: {a}.',
  'Платит за это: {a} своих макс. HP.': 'Pays for it with {a} of its own max HP.',
})
