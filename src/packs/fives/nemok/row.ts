// Nemok, the chief diviner, who has already met everybody: her matrix takes two thirds of the party's damage upon her.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { along, STEEP } from '../curves.ts'

const kit = {
  name: 'Немок',
  rarity: 5,
  elem: 'quant',
  path: 'glaiqua',
  energy: 135,
  faction: 'grethax',
  base: { hp: 173, atk: 62, def: 86, spd: 98 },
  look: {
    sex: 'f',
    body: 'petite',
    mood: 'cool',
    skin: '#fae4d8',
    hair: '#1c4a50',
    hairHi: '#3e8a8c',
    eye: '#c8a8ff',
    bangs: 'center',
    sides: 'straight',
    back: 'hime',
    crown: 'smooth',
    coat: 'wrap',
    top: '#f6f2f8',
    trim: '#f08ab8',
    inner: '#5a3e9a',
    belt: '#f08ab8',
    low: 'skirt',
    lower: '#6a4ab0',
    hem: '#f08ab8',
    skirtLen: 12,
    legs: '#f2eef6',
    shoes: '#4a3480',
    acc: ['abacus', 'nmhairpin:#e8c050', 'bellsleeves', 'starorb:#f08ab8', 'earring:#f08ab8', 'tassel:#f08ab8'],
  },
  basic: { name: 'Уже попало', target: 'single', fx: [{ k: 'dmg', m: 0, hpM: 0.5 }] },
  skill: {
    name: 'Матрица предвидения',
    target: 'self',
    text: 'На 3 хода берёт на себя 65% урона союзников. Все получают Знание: шанс крита +12% и ещё 6% её макс. HP.',
    fx: [{ k: 'matrix', turns: 3 }],
  },
  ult: {
    name: 'Вы проиграли завтра',
    target: 'all',
    text: 'Урон в 100% макс. HP Немок по всем врагам и 1 заряд самолечения.',
    fx: [{ k: 'dmg', m: 0, hpM: 1 }, { k: 'nemokCharge' }],
  },
  talent:
    'Пока Немок в строю, отряд получает на 18% меньше урона. На половине здоровья она тратит заряд и возвращает 90% потерянного. Зарядов сначала 1, не больше 2.',
  tech: { name: 'Бой был предсказан', text: 'Бой начинается с Матрицей предвидения на 2 хода.', fx: 'nemokTech' },
  contact: [
    { name: 'Ответить до вопроса', tag: 'weird' },
    { name: 'Посчитать их шансы', tag: 'science' },
  ],
} satisfies CharDef

/** The party's damage reduction and her self-heal, by the level of the talent. */
export const LUCK = [0.1, 0.108, 0.116, 0.124, 0.132, 0.14, 0.15, 0.16, 0.17, 0.18, 0.188, 0.196]
export const MEND = [0.8, 0.81, 0.82, 0.83, 0.84, 0.85, 0.8625, 0.875, 0.8875, 0.9, 0.91, 0.92]

const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_abomination', stats: ['hpP', 'critR', 'res'], relics: 'amp' },
  numbers: { skill: { '12%': along(STEEP, 0.12), '6%': along(STEEP, 0.06) }, talent: { '18%': LUCK, '90%': MEND } },
  eidFx: true,
  bonus: [
    ['Продлено заранее', 'Обновив Матрицу в свой ход, восстанавливает ещё 20 энергии.'],
    ['Поболело, прошло', 'Абсолютная техника лечит остальных союзников на 5% макс. HP Немок с прибавкой.'],
    ['Вы оделись потеплее', 'Каждая Матрица один раз спасает союзника от заморозки.'],
  ],
  eid: [
    ['Обошлось', 'Знание сильнее на 25%.'],
    ['Похороны отменили', 'Раз за бой под Матрицей другой союзник не падает, а остаётся в строю с 50% здоровья.'],
    ['Двадцать вторая встреча', SKILL_UP],
    ['Костяшка к костяшке', 'Когда враг атакует союзников под Матрицей, Немок восстанавливает 5 энергии.'],
    ['День для сюрприза', ULT_UP],
    ['Счёт предъявлен', 'Урон абсолютной техники +100%.'],
  ],
}

addHero('fives', 'nemok', kit, traces)
