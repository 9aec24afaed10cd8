// Gamagyn, who finds cats or avenges them: her field thins the foes' defence, and her case is a gun.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { tuning } from '../../../core/tuning.ts'
import { addHero } from '../../pack.ts'

const numbers = tuning({ gamagynSkill: 1.2, gamagynSkillAdj: 0.4, gamagynUlt: 1.5, caseHit: 1.1, caseAdj: 0.45 })

const kit = {
  name: 'Гамагын',
  rarity: 4,
  elem: 'quant',
  path: 'zebrath',
  energy: 120,
  faction: 'vrofetha',
  base: { hp: 117, atk: 77, def: 50, spd: 109 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'sly',
    skin: '#fae2d4',
    hair: '#f2a0b2',
    hairHi: '#ffc8d4',
    eye: '#3a8ad8',
    bangs: 'swept',
    sides: 'flick',
    back: 'twin',
    crown: 'smooth',
    coat: 'bunnyvest',
    top: '#2c2834',
    trim: '#f06aa0',
    inner: '#f6f2f4',
    low: 'shorts',
    lower: '#2c2834',
    legs: '#4a3c56',
    shoes: '#f6f2f4',
    acc: ['cheekmark:#f0509a', 'xclips:#ffd850', 'bunnybag:#f6f2f4', 'mechcase:#2c2834'],
    caseBand: '#f06aa0',
    caseGold: '#ffd850',
  },
  basic: { name: 'Кейсом, по тарифу', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Конфета с сюрпризом',
    target: 'blast',
    text: 'Урон 120%, соседним целям 40%. Ставит Энергетическое поле на 2 хода и заряжает в кейс 2 патрона.',
    fx: [{ k: 'dmg', m: numbers.gamagynSkill, adj: numbers.gamagynSkillAdj }, { k: 'field' }, { k: 'caseLoad' }],
  },
  ult: {
    name: 'Окончательный расчёт',
    target: 'all',
    text: 'Поле на 2 хода и урон 150% всем врагам. Остальные союзники получают 10 энергии, а кто из них ходит первым, ещё 20.',
    fx: [{ k: 'field' }, { k: 'dmg', m: numbers.gamagynUlt }, { k: 'gamagynEnergy' }],
  },
  enhanced: {
    name: 'Выстрел оплачен',
    target: 'blast',
    text: 'Тратит патрон: урон 110%, соседним целям 45%. Поле держится на 1 ход дольше.',
    fx: [{ k: 'dmg', m: numbers.caseHit, adj: numbers.caseAdj, tough: 10, adjTough: 5 }, { k: 'caseShot' }],
  },
  showEnhanced: true,
  talent: 'В поле защита врагов ниже на 20%, и все они считаются соседями цели. Пробитие открывает цепочку атак.',
  tech: {
    name: 'Предоплата',
    text: 'Бой начинается с Энергетическим полем на 1 ход.',
    fx: 'gamagynTech',
  },
  contact: [
    { name: 'Предложить скидку', tag: 'bribe' },
    { name: 'Улыбнуться за доплату', tag: 'cute' },
  ],
} satisfies CharDef

const traces = {
  growth: { foes: 'core', shadow: 'asc_quanta', stats: ['atkP', 'ehr', 'breakE'], relics: 'debuff' },
  eidFx: true,
  bonus: [
    ['Скидка своим', 'Рядом с героем «Врофета» или своей стихии квантовый урон отряда в поле выше на 20%.'],
    ['Третий в подарок', 'В кейс входит ещё 1 патрон.'],
    ['Возврат за гильзы', 'Выстрел из кейса восстанавливает ещё 4 энергии.'],
  ],
  eid: [
    ['Скрытая комиссия', 'Урон навыка +16%, его поле держится на 1 ход дольше, но не больше 3 ходов.'],
    ['Чаевые включены', 'Раз за ход выстрел из кейса восстанавливает ещё 5 энергии.'],
    ['Кот найден', SKILL_UP],
    ['Пени за просрочку', 'Поле снижает защиту ещё на 8%, а после абсолютной техники держится на 1 ход дольше.'],
    ['Чужой диван', ULT_UP],
    ['Солнечный зайчик', 'Каждое её попадание в поле повышает шанс крита по врагу на 1,5% на 2 хода, до 15%.'],
  ],
} satisfies TraceDef

addHero('vrofetha', 'gamagyn', kit, traces)

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
