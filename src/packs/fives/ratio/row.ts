// Doctor Bloravis, the logician who collects beautiful mistakes: the more is wrong with a foe, the surer his proof.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Блоравис',
  short: 'Доктор',
  fullName: 'Доктор Блоравис',
  rarity: 5,
  elem: 'imag',
  path: 'sasil',
  energy: 140,
  faction: 'gadrigru',
  base: { hp: 128, atk: 97, def: 51, spd: 102 },
  look: {
    sex: 'm',
    body: 'm',
    mood: 'serious',
    skin: '#eecfb4',
    hair: '#7a6a5c',
    hairHi: '#b4a696',
    eye: '#c88a3a',
    bangs: 'messy',
    sides: 'shag',
    back: 'short',
    crown: 'wavy',
    coat: 'long',
    collar: 'shirt',
    top: '#f2f2f4',
    trim: '#e0b84a',
    inner: '#3a2430',
    belt: '#7a2438',
    low: 'pants',
    lower: '#2c2630',
    shoes: '#6a4a30',
    acc: ['tome', 'ratoga:#f2f2f4', 'racape:#f2f2f4', 'roundglasses:#e0b84a', 'stubble'],
  },
  basic: { name: 'Замечание на полях', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'От противного',
    target: 'single',
    text: 'Урон 150%. Может последовать Вывод: шанс 40% и ещё 20% за каждое ослабление цели.',
    fx: [{ k: 'summation' }, { k: 'dmg', m: 1.5 }, { k: 'inference' }, { k: 'cogito' }],
  },
  ult: {
    name: 'Образцовая ошибка',
    target: 'single',
    text: 'Урон 240% и Метка глупости: за следующими 2 атаками союзников по этому врагу следует Вывод.',
    fx: [{ k: 'dmg', m: 2.4 }, { k: 'folly' }],
  },
  talent: 'Вывод бьёт вне очереди: мнимый урон в 270% атаки и 5 энергии. Если цель уже пала, он достаётся другому врагу.',
  tech: { name: 'Вводная лекция', text: 'Враги задумываются: их скорость −15% на 2 хода.', fx: 'skeelTech' },
  contact: [
    { name: 'Допустить их правоту', tag: 'science' },
    { name: 'Спросить у бюста', tag: 'joke' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_puppetry', stats: ['atkP', 'critR', 'ehr'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Сумма посылок', 'Навык даёт на этот ход шанс крита +2,5% и крит. урон +5% за каждое ослабление цели, до 6.'],
    ['Слабое звено довода', 'Навык с базовым шансом 100% снижает сопротивление цели эффектам на 10% на 2 хода.'],
    ['Достаточное основание', 'Если у цели не меньше 3 ослаблений, урон +10% за каждое, до 50%.'],
  ],
  eid: [
    ['Пришёл подготовленным', 'Бой начинается с 30 лишними единицами энергии. Сумма посылок считает до 10 ослаблений.'],
    ['Противоречие и синяк', 'После Вывода цель получает на 10% больше урона 2 хода.'],
    ['Гипсовый оппонент', SKILL_UP],
    ['Мел не кончается', 'Вывод, который цель пережила, даёт ещё 10 энергии.'],
    ['Взаймы до лекции', ULT_UP],
    ['Опровергните меня', 'Метка глупости вызывает на 1 Вывод больше.'],
  ],
}

addHero('fives', 'ratio', kit, traces)
