// Greplek of strategic investments, who buys tomorrow's trouble today: he names a debtor, and his piggy collects.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { along, STEEP } from '../curves.ts'

const kit = {
  name: 'Греплек',
  rarity: 5,
  elem: 'fire',
  path: 'sasil',
  energy: 130,
  faction: 'gadrigru',
  base: { hp: 127, atk: 92, def: 52, spd: 104 },
  look: {
    sex: 'm',
    body: 'lean',
    jaw: 'v',
    mood: 'sly',
    skin: '#f6d8c0',
    hair: '#b85a28',
    hairHi: '#f0a060',
    gloss: true,
    eye: '#8a94a4',
    bangs: 'sidepart',
    sides: 'temple',
    back: 'nape',
    crown: 'neat',
    coat: 'vest',
    collar: 'shirt',
    top: '#e8783a',
    trim: '#ffd060',
    inner: '#f8f6f2',
    sleeve: '#f8f6f2',
    low: 'pants',
    lower: '#34303c',
    shoes: '#5a3420',
    gloves: '#34303c',
    acc: ['gadrigrufront:#e8783a', 'idbadge:#ffd060', 'revolvers:#c8a050', 'chainbelt:#ffd060'],
  },
  basic: {
    name: 'Первое напоминание',
    target: 'single',
    text: 'Наносит выбранному врагу огненный урон в 100% атаки.',
    fx: [{ k: 'greplekStrike', m: 1 }],
  },
  skill: {
    name: 'Счёт к оплате',
    target: 'single',
    text: 'Вешает на врага Долг: урон бонус-атак по нему +50%. Детайн бьёт его на 150% атаки.',
    fx: [{ k: 'debt' }, { k: 'dethainStrike' }],
  },
  ult: {
    name: 'Поразительный рост',
    target: 'self',
    text: 'Следующие 2 удара Детайн сильнее на 150% атаки, их крит. урон +25%. Пока они не нанесены, его торопит любая атака по должнику.',
    fx: [{ k: 'windfall' }],
  },
  talent:
    'Детайн ходит сам со скоростью 80 и бьёт должника огнём на 150% атаки. Бонус-атаки по должнику продвигают его на 50%. Если должника нет, Долг достаётся случайному врагу.',
  tech: {
    name: 'Аванс под проценты',
    text: 'Первый удар Детайн приносит Греплек 60 энергии.',
    fx: 'gkTech',
  },
  contact: [
    { name: 'Выкупить их страх', tag: 'bribe' },
    { name: 'Показать Детайн', tag: 'cute' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_scorch', stats: ['own', 'critR', 'hpP'], relics: 'crit' },
  numbers: {
    skill: { '50%': along(STEEP, 0.5), '150%': along(STEEP, 1.5) },
    ult: { '150%': along(STEEP, 1.5), '25%': along(STEEP, 0.25) },
    talent: { '150%': along(STEEP, 1.5), '50%': 'fixed' },
  },
  eidFx: true,
  scaled: { greplekStrike: ['m'] },
  bonus: [
    ['Мелкий шрифт', 'Обычная атака считается бонус-атакой.'],
    ['Горящие активы', 'Урон Греплек и Детайн врагам, уязвимым к огню, +15%.'],
    ['Процент с оборота', 'Каждый усиленный удар Детайн даёт 10 энергии.'],
  ],
  eid: [
    ['Пени', 'Бонус-атака по должнику повышает крит. урон бонус-атак по нему на 25%, до 50%.'],
    ['Монетка в щель', 'После хода Детайн Греплек восстанавливает 5 энергии.'],
    ['Купленное завтра', SKILL_UP],
    ['Раньше рынка', 'Когда ходит Детайн, Греплек продвигается на 15%.'],
    ['Свинка верит', ULT_UP],
    ['На самом пике', 'Абсолютная техника усиливает ещё 1 удар. Детайн пробивает 10% сопротивления.'],
  ],
}

addHero('fives', 'greplek', kit, traces)
