// Bethoth, judge and interrogator: every blow on her convict goes on record, and the record pays in skill points.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * These names are more than labels: rules.ts puts its buffs on under them, and finds and strips
 * the Burden by the same name. Renaming one also means renaming its key in row.en.ts.
 */
export const BURDEN = 'Ноша'
export const SANCTION = 'Санкция'
/**
 * The speed half of the ultimate bears this bare name, and the attack half adds a suffix to it.
 */
export const EDICT = 'Указ'

/**
 * `burden` and `edict` among the effects are her own kinds, carried out in rules.ts. The Burden
 * starts its count at zero, and the skill that lays it is itself the first attack on record.
 * Attacks 2 and 4 then pay a point each, and the fourth lifts it. The ultimate is aimed at an
 * ally, but if that turns out to be Bethoth herself, the rules pass it to the strongest other one.
 */
const kit = {
  name: 'Бетот',
  rarity: 4,
  elem: 'phys',
  path: 'bive',
  energy: 140,
  faction: 'grethax',
  base: { hp: 128, atk: 66, def: 55, spd: 106 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'lazy',
    skin: '#f4e2d8',
    hair: '#2a2028',
    hairHi: '#5e4458',
    eye: '#a02838',
    bangs: 'blunt',
    sides: 'straight',
    back: 'hime',
    crown: 'smooth',
    coat: 'robe',
    top: '#42243e',
    trim: '#e8d8ac',
    inner: '#e8d8ac',
    belt: '#e8d8ac',
    sash: '#e8d8ac',
    low: 'long',
    lower: '#30182e',
    hem: '#a82c34',
    shoes: '#20141e',
    acc: ['brushpin', 'lantern:#6ae8a0', 'bellsleeves', 'charmpanel:#e8d8ac', 'tassel:#c8303a'],
  },
  basic: { name: 'Пометка на полях', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Занесено в протокол',
    target: 'single',
    text: 'Урон 200% и Ноша на цель. Каждые 2 атаки по ней, считая эту, дают очко навыка, после 2 таких очков Ноша снимается. Она лежит только на одном враге, бонус-атаки не в счёт.',
    fx: [{ k: 'dmg', m: 2 }, { k: 'burden' }],
  },
  ult: {
    name: 'Исполнить немедленно',
    target: 'ally',
    text: 'Указ на 2 хода получает другой союзник с самой высокой атакой: скорость выше на 20% скорости Бетот, атака +60%.',
    fx: [{ k: 'edict' }],
  },
  talent: 'Союзник, атакующий врага с Ношей, получает Санкцию: урон +30% на 2 хода.',
  tech: { name: 'Заочный приговор', text: 'Случайный враг получает Ношу.', fx: 'bethothTech' },
  contact: [
    { name: 'Зачитать обвинение', tag: 'threat' },
    { name: 'Молча записывать', tag: 'silent' },
  ],
} satisfies CharDef

/**
 * Order matters in both lists. The rules ask for the three bonuses as a2, a4 and a6, and for
 * eidolons by their place, counted from 1: 1, 2, 4 and 6 have code of their own, while 3 and 5
 * raise levels. `numbers` names the ultimate's two percentages, and texts.ts receives them under
 * those names.
 */
const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_perdition', stats: ['spd', 'atkP', 'hpP'], relics: 'amp' },
  numbers: { ult: { '20%': 'help', '60%': 'blows' } },
  eidFx: true,
  bonus: [
    ['Благодарность суда', 'Союзник, на чьей атаке сработала Ноша, получает +10% атаки на 1 ход.'],
    ['Дело закрылось само', 'Если враг пал с Ношей, отряд получает очко навыка.'],
    ['Судебная пошлина', 'Когда срабатывает Ноша, Бетот восстанавливает 2 энергии.'],
  ],
  eid: [
    ['Введите следующего', 'Когда союзник с Указом сражает врага, ход Бетот продвигается на 15%, раз за действие.'],
    ['Три допроса в день', 'После навыка скорость Бетот +20% на 1 ход.'],
    ['Ночное бдение', SKILL_UP],
    ['Срок продлён', 'Указ действует на 1 ход дольше.'],
    ['Запись о сестре', ULT_UP],
    ['Обжалованию не подлежит', 'Санкция повышает урон ещё на 10%.'],
  ],
}

// The id has to match the one given to `kit` in rules.ts and `describeKit` in texts.ts.
addHero('fours', 'bethoth', kit, traces)
