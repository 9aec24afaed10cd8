// A capsule asks before it is used up on a party that needs no healing.
import type { ScriptStep } from '../../../world/script.ts'

export const capsule = {
  quov_capsule: [
    '|Капсула ощупывает отряд светом и смущается: лечить некого.',
    {
      choice: [
        ['Оставить на потом', 'keep'],
        ['Всё равно использовать', 'use'],
      ],
    },
    '#use',
    { quov: 'capsule' },
    '#keep',
    { end: true },
  ],
} satisfies Record<string, ScriptStep[]>
