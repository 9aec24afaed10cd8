// Tiboth, a mechanic who learned courage from television: shoots at everybody, then fires a volley.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { tuning } from '../../../core/tuning.ts'
import { addHero } from '../../pack.ts'

const numbers = tuning({ tibothShot: 0.45, tibothSkill: 1.2, tibothUlt: 2.4 })

const kit = {
  name: 'Тибот',
  rarity: 4,
  elem: 'phys',
  path: 'nyden',
  energy: 130,
  faction: 'vrofetha',
  base: { hp: 129, atk: 76, def: 56, spd: 99 },
  look: {
    sex: 'm',
    body: 'lean',
    youth: true,
    mood: 'smile',
    skin: '#eec6a4',
    hair: '#1e1c22',
    hairHi: '#55505e',
    eye: '#8a5428',
    bangs: 'messy',
    sides: 'short',
    back: 'short',
    crown: 'spiky',
    coat: 'jacket',
    top: '#8a8e98',
    trim: '#ffd850',
    inner: '#26242c',
    low: 'pants',
    lower: '#34384a',
    tuck: true,
    gloves: '#4a3428',
    shoes: '#4a3428',
    bootsTo: 'calf',
    acc: ['scarf:#d8302c', 'goggles:#ffd850', 'badge:#ffd850', 'revolvers:#30323a', 'boots:#4a3428'],
  },
  basic: {
    name: 'Огонь с колена',
    target: 'bounce',
    text: '3 выстрела по 45%: в цель и в случайных врагов. С колена +1.',
    fx: [{ k: 'dmg', m: numbers.tibothShot, hits: 3, tough: 4 }],
  },
  skill: {
    name: 'Рыцарь окружён',
    target: 'all',
    text: 'Урон 120% всем врагам. После этого Тибот встаёт с колена.',
    fx: [{ k: 'dmg', m: numbers.tibothSkill }],
  },
  ult: {
    name: 'Сияй, звёздный свет',
    target: 'all',
    text: 'Урон 240% всем врагам. Тратит звёзды: каждая усиливает урон на 50%.',
    fx: [{ k: 'dmg', m: numbers.tibothUlt }],
  },
  talent:
    'Каждый уровень стойки «С колена», не больше 2, повышает урон на 25%. Пропуск хода или удар в четверть HP сбивает стойку. Пробитие открывает цепочку атак.',
  tech: {
    name: 'Заставка',
    text: 'Все враги получают физический урон в 50% атаки Тибот, а он начинает бой с колена.',
    fx: 'tibothTech',
  },
  contact: [
    { name: 'Пересказать серию', tag: 'weird' },
    { name: 'Встать в позу героя', tag: 'threat' },
  ],
} satisfies CharDef

const traces = {
  growth: { foes: 'core', shadow: 'asc_spike', stats: ['own', 'atkP', 'breakE'], relics: 'crit' },
  eidFx: true,
  bonus: [
    [
      'Звёздный рыцарь',
      'Рядом с героем «Врофета» или своей стихии бонус-атаки союзников и удары в цепочке дают ему звезду, до 2.',
    ],
    ['Аплодисменты за кадром', 'Каждая такая звезда восстанавливает 5 энергии.'],
    ['Наколенник', 'Обычная атака на 2 уровне стойки восстанавливает ещё 3 энергии.'],
  ],
  eid: [
    ['Пилотная серия', 'Раз за ход обычная атака восстанавливает ещё 3 энергии.'],
    ['Без дублёра', 'Урон обычной атаки +25%. Стойку больше не сбить.'],
    ['Антенна из вилки', SKILL_UP],
    ['Серия двенадцатая', 'Шанс крита навыка +32%.'],
    ['Ремонт оплачен', ULT_UP],
    ['Это не костюм', 'Каждые 10 попаданий: урон +6%, до 5 раз. Удар в четверть HP отнимает всё.'],
  ],
} satisfies TraceDef

addHero('vrofetha', 'tiboth', kit, traces)

type Numbers = typeof numbers
declare module '../../../core/tuning.ts' {
  interface Tuning extends Numbers {}
}
