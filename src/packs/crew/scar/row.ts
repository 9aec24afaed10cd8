// Lithux, the black lamb of a bedtime tale: seals a foe for the party to break, and dreams with six eyes.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Describes the hero as plain data: `kit` holds stats, looks and abilities, `traces` holds growth
 * and upgrades, and the last call registers both. What the data does is decided in rules.ts, where
 * each of the effect kinds `elys`, `ember` and `nightmare` has its handler, and where `nbasic` and
 * `nskill` replace the normal attacks while the nightmare lasts. A multiplier `m` of 1.7 is the
 * 170% of the text beside it, so the two change together. The `v` of `elys` is the number of
 * allies needed to break the seal, while the 2 embers of `nskill` come from `sealElysium`.
 */
const kit = {
  name: 'Литукс',
  rarity: 5,
  elem: 'fire',
  path: 'shyhax',
  energy: 120,
  faction: 'shaskan',
  base: { hp: 166, atk: 83, def: 65, spd: 97 },
  look: {
    sex: 'm',
    body: 'slim',
    youth: true,
    mood: 'lazy',
    skin: '#efdcd4',
    hair: '#1e2444',
    hairHi: '#4a5490',
    eye: '#c8d8e8',
    tips: '#f0742a',
    tipsFade: true,
    bangs: 'hide',
    sides: 'shag',
    back: 'wolf',
    crown: 'shag',
    coat: 'long',
    collar: 'fur',
    top: '#24222a',
    trim: '#efe6d4',
    inner: '#3a3440',
    coatLen: 20,
    low: 'pants',
    lower: '#2c2a34',
    shoes: '#1e1c22',
    gloves: '#1e1c22',
    acc: ['eyeliner', 'earring:#e0b040', 'knifebelt:#c83a2a', 'bootstrap:#c83a2a'],
  },
  basic: { name: 'Жили-были овцы', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  nbasic: {
    name: 'А чёрная не спала',
    target: 'blast',
    text: 'Урон 170%, соседним целям 70%. Печати получают уголёк.',
    fx: [
      { k: 'dmg', m: 1.7, adj: 0.7 },
      { k: 'ember', v: 1 },
    ],
  },
  skill: {
    name: 'Загон Элизиума',
    target: 'single',
    text: 'Урон 180% и печать. Когда её расколют ударами 2 союзника, она взрывается огнём. Две следующие атаки враг направит на Литукс, но атаки по площади бьют всех.',
    fx: [
      { k: 'dmg', m: 1.8 },
      { k: 'elys', v: 2 },
    ],
  },
  nskill: {
    name: 'Считать не советую',
    target: 'blast',
    text: 'Урон 250%, соседним целям 100%. Ставит печать или даёт ей 2 уголька.',
    fx: [
      { k: 'dmg', m: 2.5, adj: 1 },
      { k: 'elys', v: 2 },
    ],
  },
  ult: {
    name: 'Шесть жёлтых глаз',
    target: 'all',
    text: 'Урон 200% всем врагам. Литукс становится кошмаром на 2 хода: его атаки и навык усилены, а взрыв печати лечит его на 8% макс. HP. Уходя, кошмар отнимает 15% оставшихся HP.',
    fx: [
      { k: 'dmg', m: 2 },
      { k: 'nightmare', turns: 2 },
    ],
  },
  talent:
    'Пока на врагах есть печать, Литукс получает на 20% меньше урона. Взрыв печати наносит цели огненный урон в 150% атаки и ещё 25% за каждый уголёк, соседям вдвое меньше, продвигает Литукс на 50% и даёт ему 10 энергии.',
  tech: {
    name: 'Сказка на ночь',
    text: 'Первый враг начинает бой под печатью с 2 угольками.',
    fx: 'lithuxTech',
  },
  contact: [
    { name: 'Начать сказку', tag: 'weird' },
    { name: 'Зевнуть', tag: 'silent' },
  ],
} satisfies CharDef

/**
 * Mostly names and texts; the effects sit in rules.ts and are found by position. The three bonuses
 * are asked for there as `a2`, `a4` and `a6`, and entries 1, 2, 4 and 6 of `eid` by their number,
 * so reordering a list would put a text beside the wrong effect. Entries 3 and 5 use the shared
 * level texts instead of one of their own.
 */
const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_scorch', stats: ['atkP', 'critD', 'own'], relics: 'crit' },
  numbers: { talent: { '20%': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Лишний уголёк', 'Печать получает на 1 уголёк больше, когда её питают.'],
    ['Сон в руку', 'В облике кошмара атака +20%.'],
    ['Спать спокойно', 'Кошмар отнимает вдвое меньше здоровья, а взрывы печатей в нём лечат ещё на 4% макс. HP.'],
  ],
  eid: [
    ['Костёр на поляне', 'Новая печать начинается с 2 угольками.'],
    ['Волк за оградой', 'Взрыв печати игнорирует 20% защиты.'],
    ['Сказка с середины', SKILL_UP],
    ['Ещё одну сказку', 'Облик кошмара держится на 1 ход дольше.'],
    ['Овца номер сто', ULT_UP],
    ['Все сосчитаны', 'Взрыв печати сильнее на 30% и бьёт соседей в полную силу.'],
  ],
}

// The id `scar` ties the parts together: rules.ts registers its handlers under it and compares
// `charId` with it before granting the aura, and the scene, the films and the card texts use it
// too. Renaming it means renaming it in all of these.
addHero('crew', 'scar', kit, traces)
