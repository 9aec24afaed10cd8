// Peretrain, guard of the station's storage: pays with his health and hits harder the less he has left.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Перетрайн',
  rarity: 4,
  elem: 'elec',
  path: 'shyhax',
  energy: 100,
  faction: 'kaiskyn',
  base: { hp: 154, atk: 73, def: 59, spd: 98 },
  look: {
    sex: 'm',
    body: 'm',
    mood: 'serious',
    skin: '#eecab0',
    hair: '#c8a070',
    hairHi: '#e8c898',
    eye: '#8a929e',
    bangs: 'neat',
    sides: 'temple',
    back: 'short',
    crown: 'neat',
    coat: 'ranger',
    top: '#3a3a44',
    trim: '#8a5ad8',
    inner: '#d8d8de',
    low: 'pants',
    lower: '#2c2c34',
    shoes: '#22202a',
    gloves: '#2a2830',
    acc: ['bandage', 'stubble', 'piping:#8a5ad8', 'legstraps2:#1e1c24', 'sword:#4a4456'],
  },
  basic: { name: 'Удар караула', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Само заживёт',
    target: 'single',
    noSp: true,
    text: 'Тратит 25% макс. HP вместо очка навыка: урон 220% выбранному врагу.',
    fx: [
      { k: 'hpCost', v: 0.25 },
      { k: 'dmg', m: 2.2 },
    ],
  },
  ult: { name: 'Девятая тревога', target: 'blast', fx: [{ k: 'dmg', m: 3.2, adj: 1.9 }] },
  talent: 'Чем меньше здоровья у Перетрайн, тем больше его урон: до 72%.',
  tech: { name: 'Стоять', text: 'Оглушает случайного врага на 1 ход.', fx: 'stunOne' },
  contact: [
    { name: 'Позвать Лайдут', tag: 'cute' },
    { name: 'Ни шагу', tag: 'threat' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_fulm', stats: ['atkP', 'hpP', 'res'], relics: 'crit' },
  eidFx: true,
  bonus: [
    ['Уже затянулось', 'Сразив врага при своём здоровье не больше 30%, восстанавливает 20% макс. HP.'],
    ['Привит', 'С шансом 50% сопротивляется периодическому урону.'],
    ['Смена не сдана', 'Бой при здоровье не больше половины начинается со щита в 40% защиты на 2 хода.'],
  ],
  eid: [
    ['Кость цела', 'При здоровье не больше половины урон навыка +10%.'],
    ['Пластырь', 'Навык и абсолютная техника снимают с Перетрайн 1 ослабление.'],
    ['Сад для Лайдут', SKILL_UP],
    ['Почти', 'Один раз за бой остаётся на ногах с 25% здоровья.'],
    ['Стул у врача', ULT_UP],
    ['Десятая тревога', 'При здоровье не больше половины урон абсолютной техники +20%, соседей она бьёт в полную силу.'],
  ],
}

addHero('crew', 'peretrain', kit, traces)
