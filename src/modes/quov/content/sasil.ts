// Blessings of Sasil: one aim at a time, and sooner than it expects.
import { blessings } from './cards.ts'

blessings('sasil', [
  {
    id: 'light_bag',
    rar: 1,
    name: 'Лёгкая сумка',
    text: 'Скорость отряда +5%.',
    fx: [{ on: 'stat', s: 'spdP', v: [0.05, 0.08] }],
  },
  {
    id: 'note_in_the_margin',
    rar: 1,
    name: 'Пометка на полях',
    text: 'После своего действия герой получает крит. усиление +2, до 8.',
    fx: [{ on: 'act', do: 'critBoost', n: [2, 3], max: 8 }],
  },
  {
    id: 'no_queue',
    rar: 1,
    name: 'Мне только спросить',
    text: 'Урон по врагам, у которых осталась хотя бы половина HP, выше на 15%.',
    fx: [{ on: 'stat', s: 'vsHigh', v: [0.15, 0.22] }],
  },
  {
    id: 'true_eye',
    rar: 1,
    name: 'Верный глаз',
    text: 'Шанс крита отряда +8%.',
    fx: [{ on: 'stat', s: 'critR', v: [0.08, 0.12] }],
  },
  {
    id: 'exact_change',
    rar: 1,
    name: 'Без сдачи',
    text: 'Победив врага, герой получает 20 энергии, не чаще раза за ход.',
    fx: [{ on: 'kill', do: 'energy', who: 'src', v: [20, 30], once: true }],
  },
  {
    id: 'still_warm',
    rar: 2,
    name: 'Пока не остыло',
    text: 'Победив врага, герой приближает свой ход на 25% и получает к нему крит. усиление +2, до 12.',
    fx: [{ on: 'kill', do: 'advance', v: 0.25, cb: [2, 3] }],
  },
  {
    id: 'run_up',
    rar: 2,
    name: 'Короткий разбег',
    text: 'Пробив врага, герой приближает свой ход на 20% и получает к нему крит. усиление +2, до 12.',
    fx: [{ on: 'break', do: 'advance', v: 0.2, cb: [2, 3] }],
  },
  {
    id: 'one_address',
    rar: 2,
    name: 'Один адрес',
    text: 'Крит. урон отряда +35%.',
    fx: [{ on: 'stat', s: 'critD', v: [0.35, 0.5] }],
  },
  {
    id: 'cross_on_the_map',
    rar: 2,
    name: 'Крестик на карте',
    text: 'Атака повышает шанс крита по целям на 6% на 2 хода, до 3 раз.',
    fx: [{ on: 'act', do: 'foeDebuff', s: 'critTaken', v: [0.06, 0.09], stack: 3, turns: 2 }],
  },
  {
    id: 'already_there',
    rar: 3,
    name: 'Стрела уже там',
    text: 'В начале своего хода герой получает крит. усиление +3, до 8.',
    fx: [{ on: 'turn', do: 'critBoost', n: [3, 5], max: 8 }],
  },
  {
    id: 'next_please',
    rar: 3,
    name: 'Следующий, пожалуйста',
    text: 'Победив врага, герой приближает свой ход на 50% и получает к нему крит. усиление +3, до 12.',
    fx: [{ on: 'kill', do: 'advance', v: 0.5, cb: [3, 5] }],
  },
  {
    id: 'full_stop',
    rar: 3,
    name: 'Точка уже стоит',
    text: 'Отряд начинает бой с прибавкой в 30 энергии. Урон абсолютных выше на 20%.',
    fx: [
      { on: 'start', do: 'energy', who: 'allies', v: [30, 45] },
      { on: 'stat', s: 'ultP', v: [0.2, 0.3] },
    ],
  },
])
