// Blokilos, the patrol of the sky city, under a voice that is not its captain's.
import type { FoeRow } from '../foes.ts'

export const patrol = {
  patroller: {
    name: 'Дозорный Блокилос',
    fam: 'patrol',
    shape: 'patroller',
    col: ['#1e2c4a', '#9ab8d8'],
    hp: 0.95,
    atk: 1.05,
    spd: 118,
    tough: 20,
    weak: ['fire', 'wind', 'imag'],
    exp: 1.1,
    credits: 1.2,
    skills: [{ n: 'Обход по уставу', w: 1, t: 'single', m: 1.15, e: 'wind' }],
    desc: 'Выполняет приказ капитана. Капитан клянётся, что молчал.',
  },
} satisfies Record<string, FoeRow>
