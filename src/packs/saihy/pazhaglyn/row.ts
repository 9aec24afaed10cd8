// Pazhaglyn, who mends television sets: signed for three doubles, and calls whichever suits the foe.
import type { AbilityDef } from '../../../core/content/abilities.ts'
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import type { ElementId } from '../../../core/elements.ts'
import { addHero } from '../../pack.ts'

export interface RageflethForm {
  id: string
  name: string
  elem: ElementId
}

/** His doubles, in the order of his skills. */
export const RAGEFLETHS: RageflethForm[] = [
  { id: 'pofleflyl', name: 'Пофлефлил', elem: 'elec' },
  { id: 'zushin', name: 'Зушин', elem: 'ice' },
  { id: 'bosy', name: 'Боси', elem: 'phys' },
]

const skills: AbilityDef[] = [
  {
    name: 'Вариант первый: молния',
    short: 'Пофлефлил',
    target: 'single',
    text: 'Электрический урон 210%, с базовым шансом 100% защита цели −15% на 2 хода.',
    fx: [
      { k: 'dmg', m: 2.1, e: 'elec' },
      { k: 'debuff', s: 'defDown', v: 0.15, turns: 2, chance: 1, name: 'Снятая крышка' },
    ],
  },
  {
    name: 'Вариант второй: снег',
    short: 'Зушин',
    cut: 'zushin',
    target: 'blast',
    text: 'Ледяной урон 140%, соседним целям 60%. Заморозка с базовым шансом 35%.',
    fx: [
      { k: 'dmg', m: 1.4, adj: 0.6, e: 'ice' },
      { k: 'freeze', chance: 0.35 },
    ],
  },
  {
    name: 'Вариант третий: мечи',
    short: 'Боси',
    cut: 'bosy',
    target: 'bounce',
    text: '6 ударов с физическим уроном 48%: первый по цели, остальные по случайным врагам.',
    fx: [{ k: 'dmg', m: 0.48, hits: 6, e: 'phys' }],
  },
]

const kit = {
  name: 'Пажаглин',
  rarity: 5,
  elem: 'elec',
  path: 'vagren',
  energy: 130,
  faction: 'saihy',
  arcana: 'Шут',
  base: { hp: 143, atk: 85, def: 62, spd: 100 },
  look: {
    sex: 'm',
    body: 'm',
    youth: true,
    mood: 'calm',
    skin: '#f4d8c4',
    hair: '#8a7868',
    hairHi: '#bcaa98',
    eye: '#7c8696',
    bangs: 'sidepart',
    sides: 'short',
    back: 'short',
    crown: 'messy',
    coat: 'long',
    collar: 'shirt',
    top: '#24386a',
    trim: '#dfe4ee',
    inner: '#f4f4f0',
    lining: '#182648',
    low: 'pants',
    lower: '#4a4a56',
    shoes: '#4a3426',
    acc: ['glasses:#4a4a56', 'crossbelt:#8a6040', 'knifebelt:#8a6040', 'sword'],
  },
  basic: {
    name: 'Стукнуть сбоку',
    target: 'single',
    text: 'Урон 100% стихией выбранного рагефлета.',
    fx: [{ k: 'dmg', m: 1 }],
  },
  skill: skills[0],
  skills,
  skillText:
    'Рагефлет выбирается в начале хода и меняет стихию обычной атаки и навыка: молния по одной цели, лёд по трём или шесть ударов мечами.',
  skillsTitle: 'Рагефлет',
  skillsShort: RAGEFLETHS.map(({ name }) => name),
  ult: {
    name: 'Все каналы сразу',
    target: 'all',
    text: 'Электрический урон 180% всем врагам. Следующий навык не тратит очко.',
    fx: [{ k: 'dmg', m: 1.8, e: 'elec' }, { k: 'freeSkill' }],
  },
  talent:
    'Пробив врага атакой или навыком, ходит ещё раз, а один раз между своими ходами даёт такой ход союзнику не из Сайхи. Первое пробитие каждым рагефлетом приносит 1 очко навыка. Урон Атаки всем отрядом +30%.',
  tech: {
    name: 'Расписаться в получении',
    text: 'Атака Пажаглин повышается на 15% на 2 хода, первый навык не тратит очко.',
    fx: 'pazhaglynTech',
  },
  contact: [
    { name: 'Предложить варианты', tag: 'kind' },
    { name: 'Настроить антенну', tag: 'science' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'ancient', shadow: 'asc_fulm', stats: ['atkP', 'critD', 'breakE'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Корпус уже вскрыт', 'Урон по пробитым врагам +20%.'],
    ['Лишняя деталь', 'Первое пробитие каждым рагефлетом восстанавливает 10 энергии.'],
    ['Верю каждому', 'Урон Атаки всем отрядом повышен ещё на 15%.'],
  ],
  eid: [
    ['Первая подпись', 'Урон абсолютной техники +30%.'],
    ['Слабый контакт', 'Навык с молнией снижает защиту цели ещё на 10% на 2 хода.'],
    ['Настроечная таблица', SKILL_UP],
    ['Тессмар на связи', 'Абсолютная техника приносит 1 очко навыка.'],
    ['Туман на экране', ULT_UP],
    ['Вариант последний', 'Когда он ходит ещё раз после пробития, его урон +40%.'],
  ],
}

addHero('saihy', 'pazhaglyn', kit, traces)
