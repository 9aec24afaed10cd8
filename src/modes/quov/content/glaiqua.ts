// Blessings of Glaiqua: shields for everybody, and shields that strike.
import { blessings } from './cards.ts'

blessings('glaiqua', [
  {
    id: 'first_brick',
    rar: 1,
    name: 'Первый кирпич',
    text: 'В начале боя отряд получает щиты: 14% макс. HP на 3 хода.',
    fx: [{ on: 'start', do: 'shield', who: 'allies', m: [0.14, 0.2], turns: 3 }],
  },
  {
    id: 'spare_brick',
    rar: 1,
    name: 'Запасной кирпич',
    text: 'В конце хода герой получает щит до конца следующего хода: 7% макс. HP.',
    fx: [{ on: 'turnEnd', do: 'shield', m: [0.07, 0.1], turns: 1 }],
  },
  {
    id: 'hard_hat',
    rar: 1,
    name: 'Каска по размеру',
    text: 'Защита отряда +15%.',
    fx: [{ on: 'stat', s: 'defP', v: [0.15, 0.22] }],
  },
  {
    id: 'shoulder_prop',
    rar: 1,
    name: 'Подпереть плечом',
    text: 'Получив удар, герой на 2 хода получает на 12% меньше урона.',
    fx: [{ on: 'hurt', do: 'buff', s: 'dr', v: [0.12, 0.18], turns: 2 }],
  },
  {
    id: 'thick_mortar',
    rar: 1,
    name: 'Густой раствор',
    text: 'Победа над врагом даёт отряду щиты: 10% макс. HP на 2 хода.',
    fx: [{ on: 'kill', do: 'shield', who: 'allies', m: [0.1, 0.15], turns: 2 }],
  },
  {
    id: 'level_course',
    rar: 2,
    name: 'Кладка по уровню',
    text: 'Атака героя со щитом бьёт цели ещё и Дрожью: урон 100% его щита и 30% щитов союзников.',
    fx: [{ on: 'act', do: 'quake', m: [1, 1.4], team: [0.3, 0.45] }],
  },
  {
    id: 'who_knocks',
    rar: 2,
    name: 'Кто стучит?',
    text: 'Враг, ударивший героя со щитом, получает удар Дрожью: урон 90% этого щита. Добить она не может.',
    fx: [{ on: 'hurt', do: 'quakeBack', m: [0.9, 1.3] }],
  },
  {
    id: 'wall_in_time',
    rar: 2,
    name: 'Стена успела',
    text: 'Когда HP героя впервые за бой падает ниже половины, он получает щит: 35% макс. HP на 2 хода.',
    fx: [{ on: 'low', do: 'shield', m: [0.35, 0.5], turns: 2 }],
  },
  {
    id: 'handrail',
    rar: 2,
    name: 'Перила для всех',
    text: 'Пробитие врага даёт отряду щиты: 12% макс. HP на 2 хода.',
    fx: [{ on: 'break', do: 'shield', who: 'allies', m: [0.12, 0.18], turns: 2 }],
  },
  {
    id: 'keys_handed_over',
    rar: 3,
    name: 'Сдано под ключ',
    text: 'В начале боя каждый герой отдаёт 20% макс. HP и получает щит на 4 хода: 250% отданного. Если HP при этом падает ниже половины, эффекты первого такого падения уже не сработают.',
    fx: [{ on: 'start', do: 'hpToShield', cost: 0.2, m: [2.5, 3.5], turns: 4 }],
  },
  {
    id: 'one_foundation',
    rar: 3,
    name: 'Общий фундамент',
    text: 'Атака героя со щитом бьёт цели ещё и Дрожью: урон 50% его щита и 100% щитов союзников.',
    fx: [{ on: 'act', do: 'quake', m: [0.5, 0.7], team: [1, 1.4] }],
  },
  {
    id: 'gate_holds',
    rar: 3,
    name: 'Ворота держатся',
    text: 'Удар врага по герою даёт всему отряду щиты: 9% макс. HP на 2 хода.',
    fx: [{ on: 'hurt', do: 'shield', who: 'allies', m: [0.09, 0.13], turns: 2 }],
  },
])
