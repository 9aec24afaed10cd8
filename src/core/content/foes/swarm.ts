// The Swarm: Rotodram's synthetic insects.
import type { FoeRow } from '../foes.ts'

export const swarm = {
  shobail: {
    name: 'Незрелый жальник',
    fam: 'swarm',
    shape: 'sting',
    col: ['#4a4e5a', '#f08ab0'],
    hp: 0.85,
    spd: 112,
    weak: ['fire', 'ice', 'imag'],
    gift: 'exp1',
    skills: [
      { n: 'Проба пера', w: 3, t: 'single', m: 1.1 },
      { n: 'Шелест крыльев', w: 1, t: 'blast', m: 0.8, e: 'imag' },
    ],
    desc: 'Вылупился вчера. Уже знает, чем он недоволен.',
  },
  skuglitem: {
    name: 'Едкий жальник',
    fam: 'swarm',
    shape: 'sting2',
    col: ['#3a1a5a', '#e06ae0'],
    hp: 1.25,
    atk: 1.1,
    spd: 96,
    tough: 30,
    weak: ['fire', 'wind', 'quant'],
    skills: [
      {
        n: 'Кислая капля',
        w: 3,
        t: 'single',
        m: 1.2,
        e: 'imag',
        fx: [{ k: 'dot', type: 'burn', m: 0.35, turns: 2, chance: 0.5 }],
      },
      { n: 'Едкий туман', w: 1, t: 'all', m: 0.6, e: 'imag' },
    ],
    desc: 'Выведен, чтобы чистить стёкла. Вместе со стеклом чистит раму.',
  },
} satisfies Record<string, FoeRow>
