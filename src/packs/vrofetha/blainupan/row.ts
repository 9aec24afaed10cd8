// Blainupan, who says little and hears everything: three strokes on the beat, then thunder.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { tuning } from '../../../core/tuning.ts'
import { addHero } from '../../pack.ts'

const numbers = tuning({ thunder: 2.4, blainupanSkill: 2.4, blainupanUlt: 3.6 })

const kit = {
  name: 'Блайнупан',
  rarity: 4,
  elem: 'elec',
  path: 'sasil',
  energy: 110,
  faction: 'vrofetha',
  base: { hp: 115, atk: 86, def: 45, spd: 101 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'flat',
    skin: '#f4dcc8',
    hair: '#1f4a3c',
    hairHi: '#4c8a6c',
    eye: '#e8c828',
    bangs: 'blunt',
    sides: 'jaw',
    back: 'short',
    crown: 'neat',
    coat: 'volt',
    top: '#34363c',
    trim: '#e8e040',
    inner: '#1e2024',
    low: 'shorts',
    lower: '#26282e',
    legs: '#3c4048',
    gloves: '#1e2024',
    shoes: '#26282e',
    cupRing: '#e8b840',
    glow: '#b07aff',
    acc: ['headphones:#2a2c32', 'voltblade:#5a5c66', 'sneakers:#e8e040'],
  },
  basic: {
    name: 'Трек первый',
    target: 'single',
    text: 'Урон 100%, Серия +1.',
    fx: [{ k: 'dmg', m: 1 }, { k: 'series' }],
  },
  skill: {
    name: 'Трек второй. Быстрый',
    target: 'single',
    text: 'Урон 240% и 25 урона стойкости. Сбрасывает Серию.',
    fx: [{ k: 'dmg', m: numbers.blainupanSkill, tough: 25, volt: true }, { k: 'seriesReset' }],
  },
  ult: {
    name: 'На полную громкость',
    target: 'single',
    text: 'Урон 360%. Серия заполняется.',
    fx: [{ k: 'dmg', m: numbers.blainupanUlt }, { k: 'seriesFull' }],
  },
  enhanced: {
    name: 'Гром',
    cut: 'thunder',
    target: 'single',
    text: 'Урон 240% и 25 урона стойкости. Сбрасывает Серию.',
    fx: [{ k: 'dmg', m: numbers.thunder, tough: 25 }, { k: 'seriesReset' }],
  },
  showEnhanced: true,
  talent:
    'При Серии 3 обычная атака становится Громом, а навык снимает на 64% больше стойкости. Пробитие открывает цепочку атак.',
  tech: {
    name: 'Проверка звука',
    text: 'Все враги получают электрический урон в 50% атаки Блайнупан.',
    fx: 'blainupanTech',
  },
  contact: [
    { name: 'Дать один наушник', tag: 'sing' },
    { name: 'Дослушать трек', tag: 'silent' },
  ],
} satisfies CharDef

const traces = {
  growth: { foes: 'core', shadow: 'asc_fulm', stats: ['atkP', 'breakE', 'critR'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Общий ритм', 'Рядом с героем «Врофета» или своей стихии удар в цепочке даёт ударившему 10 энергии.'],
    ['Слышно треск', 'Любое пробитие, после которого враг устоял, восстанавливает ей 5 энергии.'],
    ['Звон в ушах', 'Гром с базовым шансом 100% накладывает Шок на 2 хода: 60% атаки за ход.'],
  ],
  eid: [
    ['Свежие батарейки', 'После Грома восстановление энергии +12% на 2 хода.'],
    ['Больше басов', 'Урон Грома по пробитому врагу +30%. При полной Серии навык снимает ещё на 10% больше стойкости.'],
    ['Карандаш для кассеты', SKILL_UP],
    ['Разветвитель', 'Её абсолютная техника и удар в цепочке дают другим электрическим героям 5 энергии.'],
    ['Финал «Пульса»', ULT_UP],
    ['Вторая сторона', 'После навыка 8 следующих обычных атак и Громов наносят на 45% больше урона.'],
  ],
} satisfies TraceDef

addHero('vrofetha', 'blainupan', kit, traces)

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
