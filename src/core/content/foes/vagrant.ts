// Vagrants: scavengers of the mines.
import type { FoeRow } from '../foes.ts'

export const vagrant = {
  vagrant: {
    name: 'Бродяга',
    fam: 'vagrant',
    shape: 'vagrant',
    col: ['#4a4430', '#a8a070'],
    hp: 1.45,
    atk: 1.5,
    spd: 97,
    weak: ['fire', 'ice', 'wind'],
    credits: 1.2,
    gift: 'exp1',
    skills: [
      { n: 'Лопатой плашмя', w: 3, t: 'single', m: 1 },
      {
        n: 'Пыль в глаза',
        w: 1,
        t: 'single',
        m: 0.6,
        fx: [{ k: 'debuff', s: 'atkP', v: -0.15, turns: 2, chance: 0.7, name: 'Пыль в глазах' }],
      },
    ],
    desc: 'Копает там, где уже копали. Говорит, так честнее.',
  },
} satisfies Record<string, FoeRow>
