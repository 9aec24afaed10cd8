// The Cavern-born: shadows out of the caverns that open between two worlds.
import type { FoeRow } from '../foes.ts'

/**
 * `pat` and `next` point at moves by position, so moving or inserting a skill means renumbering
 * both. The parcel opens with move 0, goes on to 3, then locks with 1, and the lock's `next` sends
 * it to 2. That last move stays out of `pat` because the lock already leads to it. Its blow is 2.2
 * times an attack that is itself 1.4 times the level's, so 3.08 before anything else applies. The
 * keys also matter outside this table: `UNHOLY` lists all three and `BOSS_JADE` has `mimic`, both
 * as plain strings that a renamed row would not change.
 */
export const ethereal = {
  ethereal: {
    name: 'Каверный ходок',
    fam: 'ethereal',
    shape: 'ethereal',
    col: ['#2a1008', '#ff7a3a'],
    hp: 0.9,
    atk: 0.9,
    weak: ['ice', 'elec', 'phys'],
    skills: [
      { n: 'Рука из щели', w: 3, t: 'single', m: 1, e: 'fire' },
      { n: 'Чужая тень', w: 1, t: 'single', m: 0.7, e: 'quant', fx: [{ k: 'delay', v: 0.15 }] },
    ],
    desc: 'Прошёл сквозь стену по делу. Дело забыл, стена болит.',
  },
  laikly: {
    name: 'Каверная гончая',
    fam: 'ethereal',
    shape: 'laikly',
    col: ['#2a1008', '#ffa04a'],
    hp: 0.85,
    atk: 0.95,
    spd: 116,
    weak: ['ice', 'elec', 'wind'],
    skills: [
      { n: 'Укус без пасти', w: 2, t: 'single', m: 1, e: 'fire' },
      { n: 'Круг по комнате', w: 1, t: 'blast', m: 0.7, e: 'fire' },
    ],
    desc: 'Приносит брошенное. Бросали другие люди в другом мире.',
  },
  mimic: {
    name: 'Каверная посылка',
    fam: 'boss',
    shape: 'mimic',
    col: ['#1a1420', '#ff8a4a'],
    boss: true,
    hp: 6,
    atk: 1.4,
    spd: 98,
    tough: 100,
    weak: ['ice', 'elec', 'imag'],
    resist: ['fire'],
    exp: 7,
    credits: 6,
    skills: [
      { n: 'Распишитесь', t: 'single', m: 1.3, e: 'fire' },
      { n: 'Наложенный платёж', t: 'lock', next: 2, text: 'Посылка нашла адресата!' },
      { n: 'Вручить лично', t: 'single', m: 2.2, e: 'fire', splash: 0.4 },
      { n: 'Хрупкое', t: 'all', m: 0.8, e: 'quant' },
    ],
    pat: [0, 3, 1],
    desc: 'Притворилась посылкой и поверила. Теперь просит отправить её домой.',
  },
} satisfies Record<string, FoeRow>
