// The piggies that run with the money.
import type { FoeRow } from '../foes.ts'

/**
 * `satisfies` checks the row but keeps its exact key and types. What is left out comes from
 * `foes`: no `resist` becomes an empty list, while `spd` 110 replaces the usual 95 and `tough` 30
 * the usual 20. Weights of 2 and 1 make the shield one choice in three on average.
 */
export const dazazar = {
  dazazar: {
    name: 'Свинка-копилка',
    fam: 'dazazar',
    shape: 'dazazar',
    col: ['#3a2c10', '#d0a848'],
    hp: 1.6,
    atk: 0.5,
    spd: 110,
    tough: 30,
    weak: ['phys', 'quant', 'imag'],
    exp: 2,
    credits: 12,
    gift: 'jadeSmall',
    flee: 3,
    skills: [
      { n: 'Копытцем', w: 2, t: 'single', m: 0.8 },
      { n: 'Зазвенеть', w: 1, t: 'self', fx: [{ k: 'shieldSelf', m: 0.1 }] },
    ],
    desc: 'Бежит от тех, кто хочет её разбить. Копит на побег побыстрее.',
  },
} satisfies Record<string, FoeRow>
