// Blessings of Glaiklor: a blow, and then the punch line.
import { blessings } from './cards.ts'

blessings('glaiklor', [
  {
    id: 'salt_of_the_joke',
    rar: 1,
    name: 'Соль шутки',
    text: 'Урон бонус-атак отряда выше на 30%.',
    fx: [{ on: 'stat', s: 'followP', v: [0.3, 0.45] }],
  },
  {
    id: 'one_more_spoon',
    rar: 1,
    name: 'Ещё ложечку',
    text: 'После бонус-атаки герой получает 8 энергии.',
    fx: [{ on: 'follow', do: 'energy', v: [8, 12] }],
  },
  {
    id: 'pinch_of_pepper',
    rar: 1,
    name: 'Щепотка перца',
    text: 'После атаки герой бьёт главную цель бонус-ударом случайной стихии: 15% атаки.',
    fx: [{ on: 'act', do: 'aftertaste', m: [0.15, 0.22] }],
  },
  {
    id: 'standing_ovation',
    rar: 1,
    name: 'Хлопают стоя',
    text: 'Пробитие врага даёт отряду +12% урона на 2 хода.',
    fx: [{ on: 'break', do: 'buff', who: 'allies', s: 'dmgP', v: [0.12, 0.18], turns: 2 }],
  },
  {
    id: 'giggle',
    rar: 1,
    name: 'Смешинка в рот',
    text: 'Шанс крита бонус-атак выше на 18%.',
    fx: [{ on: 'stat', s: 'followCritR', v: [0.18, 0.27] }],
  },
  {
    id: 'tomatoes',
    rar: 2,
    name: 'Помидоры из зала',
    text: 'Удар врага оставляет герою помидор, до 5. Атакуя, герой бросает их все в главную цель: каждый бьёт на 25% атаки.',
    fx: [
      { on: 'hurt', do: 'vine', max: [5, 8] },
      { on: 'act', do: 'vineRelease', m: [0.25, 0.35] },
    ],
  },
  {
    id: 'encore',
    rar: 2,
    name: 'На бис',
    text: 'После бонус-атаки герой бьёт главную цель ещё раз: 70% атаки. Пробитую цель он бьёт дважды.',
    fx: [{ on: 'follow', do: 'aftertaste', m: [0.7, 1], broken: true }],
  },
  {
    id: 'falling_scenery',
    rar: 2,
    name: 'Декорация упала',
    text: 'Атака осыпает цели обломками: 2 хода те получают на 4% больше урона, до 4 раз.',
    fx: [{ on: 'act', do: 'foeDebuff', s: 'vuln', v: [0.04, 0.06], stack: 4, turns: 2 }],
  },
  {
    id: 'laughter_heals',
    rar: 2,
    name: 'Говорят, полезно',
    text: 'Бонус-атака лечит отряд на 4% макс. HP.',
    fx: [{ on: 'follow', do: 'heal', who: 'allies', m: [0.04, 0.06] }],
  },
  {
    id: 'top_of_the_bill',
    rar: 3,
    name: 'Гвоздь программы',
    text: 'Открытый резонанс начинает бой полным и сильнее на 50%. Урон бонус-атак отряда выше на 30%.',
    fx: [
      { on: 'start', do: 'resFull', dmg: 0.5 },
      { on: 'stat', s: 'followP', v: [0.3, 0.45] },
    ],
  },
  {
    id: 'whole_house_laughs',
    rar: 3,
    name: 'Смеётся весь зал',
    text: 'После атаки герой бьёт главную цель бонус-ударом случайной стихии: 35% атаки. Пробитую цель он бьёт дважды.',
    fx: [{ on: 'act', do: 'aftertaste', m: [0.35, 0.5], broken: true }],
  },
  {
    id: 'last_to_laugh',
    rar: 3,
    name: 'Кто смеётся последним',
    text: 'Победа над врагом даёт отряду 15 энергии.',
    fx: [{ on: 'kill', do: 'energy', who: 'allies', v: [15, 22] }],
  },
])
