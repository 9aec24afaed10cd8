// Klidryfax, a star ranger with one warrant left: marks a foe for her gynoids, shackles it, and has a capsule for emergencies.
import type { Look } from '../../../art/people/look.ts'
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * The check with satisfies keeps the exact shape of the object, so acc is known to be present when
 * rangerLook spreads it below.
 */
const look = {
  sex: 'f',
  body: 'f',
  mood: 'stern',
  skin: '#b4d8f4',
  hair: '#f2f4fa',
  hairHi: '#ffffff',
  eye: '#242c58',
  bangs: 'sidepart',
  sides: 'short',
  back: 'side',
  coat: 'ranger',
  collar: 'high',
  top: '#24387c',
  trim: '#e8c458',
  inner: '#e8eefc',
  low: 'pants',
  lower: '#1c2a5e',
  tuck: true,
  shoes: '#e8eefc',
  gloves: '#1a2658',
  cuff: '#ffffff',
  acc: ['boots', 'starbadge', 'raygun', 'goldcuff:#ffffff'],
} satisfies Look

/**
 * Holds the numbers and texts, while the behaviour is found by name: arrest, shackleAll and
 * klidryfaxTech are defined in rules.ts, squad in gynoids.ts. Renaming an effect here needs the
 * same change there. The multipliers in fx and the percentages in the texts are separate, so 1.4
 * and 140% must be changed together.
 */
const kit = {
  name: 'Клидрифакс',
  short: 'Клидри',
  rarity: 5,
  elem: 'quant',
  path: 'vagren',
  energy: 130,
  faction: 'tromito',
  arcana: 'Колесница',
  base: { hp: 143, atk: 85, def: 62, spd: 100 },
  look,
  rangerLook: { ...look, top: '#e8eefc', acc: [...look.acc, 'aiguillette', 'racape:#4a90e0'] },
  basic: { name: 'Предупредительный', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Вы арестованы',
    target: 'single',
    text: 'Урон 140%. Враг получает Сигнатуру и Оковы на 2 своих хода. Гиноиды стреляют сразу.',
    fx: [{ k: 'dmg', m: 1.4 }, { k: 'arrest' }],
  },
  ult: {
    name: 'Стоять! Всем стоять!',
    target: 'all',
    text: 'Урон 140% всем врагам и Оковы на 1 ход. Следующие 2 хода гиноиды стреляют по всем врагам вполсилы. Зал аплодирует.',
    fx: [{ k: 'dmg', m: 1.4 }, { k: 'shackleAll', n: 1 }, { k: 'squad' }],
  },
  talent:
    'Гиноиды ходят сами и наносят врагу с Сигнатурой квантовый урон в 70% атаки Клидрифакс, а Сигнатура делает его уязвимее. Оковы бьют врага перед его ходом вполовину её атаки. Один раз за бой капсула спасает Клидрифакс от гибели и возвращает с 50% HP.',
  tech: {
    name: 'Ордер выписан',
    text: 'Самый крупный враг получает Сигнатуру и Оковы на 2 хода. Гиноиды стреляют первыми.',
    fx: 'klidryfaxTech',
  },
  contact: [
    { name: 'Зачитать права', tag: 'threat' },
    { name: 'Процитировать устав', tag: 'science' },
  ],
} satisfies CharDef

/**
 * The bonus and eid rows only describe; the effects are hooks in rules.ts. The three bonuses
 * answer to a2, a4 and a6 in this order, and eidolons 1, 2, 4 and 6 to eidOn with the same number,
 * so moving a row would part a text from its effect. The third and the fifth take shared texts
 * about ability levels.
 */
const traces: TraceDef = {
  growth: { foes: 'artifex', shadow: 'asc_quanta', stats: ['own', 'critD', 'hpP'], relics: 'crit' },
  eidFx: true,
  numbers: { talent: { '50%': 'fixed' } },
  bonus: [
    ['Особые приметы', 'Враг с Сигнатурой получает ещё на 10% больше урона.'],
    ['Доклад принят', 'Каждый залп гиноидов восстанавливает 5 энергии.'],
    ['На размер меньше', 'Оковы наносят на 30% больше урона.'],
  ],
  eid: [
    ['Повторяю громче', 'Навык наносит на 30% больше урона.'],
    ['Бегом, я сказала', 'Скорость гиноидов +20%.'],
    ['Устав наизусть', SKILL_UP],
    ['Чай в капсуле', 'Клидрифакс возвращается из капсулы с 80% HP вместо 50%.'],
    ['Благодарность в приказе', ULT_UP],
    ['Последний ордер', 'Оковы держатся на 1 ход дольше.'],
  ],
}

declare module '../../../core/content/heroes.ts' {
  // Merges into the existing interface, so the field passes the satisfies check above. It is
  // optional, and other heroes need not have it.
  interface CharDef {
    /** The dress uniform. */
    rangerLook?: Look
  }
}

// The id must stay the same as in kit('klidryfax') and battle.ally('klidryfax'), and as the charId
// that the capsule's save compares, or the rules would not find her.
addHero('tromito', 'klidryfax', kit, traces)
