// The doll that trades where a run rests. Like her owner, she says how many words there will be.
import type { ScriptStep } from '../../../world/script.ts'

export const doll = {
  quov_kaiskyn: [
    { quovIf: 'downed', jump: 'downed' },
    { quovIf: 'final', jump: 'final' },
    {
      one: [
        'kaiskyn_doll|Даю одно слово. Торгую.',
        'kaiskyn_doll|Даю два слова. Хозяйка обедает.',
        'kaiskyn_doll|Даю четыре слова. Фрагменты сюда. Руки туда.',
        'kaiskyn_doll|Даю пять слов. Ещё не ушли? Странно. Покупайте.',
      ],
    },
    { jump: 'shop' },
    '#downed',
    'kaiskyn_doll|Даю три слова. Лежачих поднимаю. Платно.',
    { jump: 'shop' },
    '#final',
    {
      one: [
        'kaiskyn_doll|Даю пять слов. Дальше босс. Сдачу не храню.',
        'kaiskyn_doll|Даю шесть слов. Любое благословение усилю. Покажите, какое. Быстро.',
      ],
    },
    '#shop',
    { ui: 'quov_shop' },
  ],
} satisfies Record<string, ScriptStep[]>
