// Fytry, a conductor whose orchestra has left: six notes call her one singer to the stage.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Fytry pays for her ultimate with notes: `energy` is 0 and `notes` is on. From an empty staff the
 * Skill writes two notes and the enhanced attack one, so playing that pair twice gives 2 + 1 + 2 +
 * 1 = 6, the price. The figures stand twice, as multipliers in `fx` and as percentages in `text`
 * (m 1.7 and adj 0.6 are 170% and 60%), and must be changed together. The note ids str, wind and
 * cad are the keys by which overlay.ts finds names and colours.
 */
const kit = {
  name: 'Фитри',
  rarity: 5,
  elem: 'quant',
  path: 'vagren',
  energy: 0,
  notes: true,
  faction: 'shaskan',
  base: { hp: 129, atk: 94, def: 51, spd: 101 },
  look: {
    sex: 'f',
    body: 'tallf',
    mood: 'serious',
    skin: '#f6e4de',
    hair: '#221e26',
    hairHi: '#565064',
    eye: '#9aa0ae',
    streak: '#f4f4f8',
    bangs: 'swoop',
    sides: 'layer',
    back: 'layer',
    crown: 'smooth',
    gloss: true,
    coat: 'cut',
    top: '#b01e34',
    trim: '#d8b050',
    inner: '#f4f2f2',
    neck: '#f4f2f2',
    lining: '#5a1020',
    low: 'long',
    lower: '#26222a',
    shoes: '#26222a',
    acc: ['redlily:#d82c3c', 'cravat:#f4f2f2', 'redcuff:#b01e34', 'whitesleeve:#f4f2f2', 'goldcuff:#d8b050'],
  },
  basic: {
    name: 'Тише, третий ряд',
    target: 'single',
    text: 'Урон 100%, записывает ноту струнных.',
    fx: [
      { k: 'dmg', m: 1 },
      { k: 'note', v: 'str' },
    ],
  },
  skill: {
    name: 'С первой цифры',
    target: 'blast',
    text: 'Урон 170%, соседним целям 60%. Записывает ноты струнных и духовых, следующая обычная атака усилена.',
    fx: [{ k: 'dmg', m: 1.7, adj: 0.6 }, { k: 'note', v: 'str' }, { k: 'note', v: 'wind' }, { k: 'reinc' }],
  },
  ult: {
    name: 'На сцену, Вебре',
    target: 'all',
    price: '6 нот',
    text: 'Нужно 6 нот. Урон 150% всем врагам. Вебре выходит и играет по 2 ноты за ход, пока они не кончатся.',
    fx: [{ k: 'dmg', m: 1.5 }, { k: 'maestro' }],
  },
  enhanced: {
    name: 'Повтор с яростью',
    target: 'single',
    text: 'Урон 220%, задерживает ход врага на 20%, записывает ноту каденции.',
    fx: [
      { k: 'dmg', m: 2.2, tough: 20 },
      { k: 'delay', v: 0.2 },
      { k: 'note', v: 'cad' },
    ],
  },
  showEnhanced: true,
  cue: {
    name: 'Взмах вступления',
    target: 'single',
    fx: [{ k: 'dmg', m: 1.3 }],
  },
  talent:
    'Каждая нота Вебре бьёт квантовым уроном. Ноты, пробития и сражённые враги дают Фитри Послезвучие: крит. урон +2,5%, не больше 24 раз. Оно усиливает последний поклон Вебре.',
  tech: { name: 'Настройка', text: 'Фитри начинает бой с двумя нотами каденции.', fx: 'fytryTech' },
  contact: [
    { name: 'Сделать замечание', tag: 'threat' },
    { name: 'Дирижировать врагом', tag: 'sing' },
  ],
} satisfies CharDef

/**
 * The bonuses and the `eid` entries hold only titles and descriptions, so editing a number here
 * changes what is read and not a multiplier in the kit. The amounts are tied to the talent's limit
 * of 24 Afterglow, worth 24 × 2.5% = 60% CRIT DMG: by these texts the first bonus starts a battle
 * with 10 and the second `eid` entry adds 14 at Vebre's entrance, exactly 24.
 */
const traces: TraceDef = {
  growth: { foes: 'core', shadow: 'asc_quanta', stats: ['own', 'critD', 'hpP'], relics: 'crit' },
  numbers: { talent: { '2.5%': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Зал помнит', 'Бой начинается с 10 единицами Послезвучия.'],
    ['Поклон до пола', 'Финальный поклон Вебре сильнее на 30%.'],
    ['Партер встал', 'После поклона урон следующего союзника выше ещё на 15%.'],
  ],
  eid: [
    ['Два такта авансом', 'Бой начинается с 2 нотами каденции. Урон навыка и усиленной атаки +80%.'],
    ['Тёмно-красная палочка', 'Урон абсолютной техники +75%. Выход Вебре даёт 14 единиц Послезвучия.'],
    ['Тёплые кресла', SKILL_UP],
    ['Одни каденции', 'Вебре играет только каденции, и каждая снижает атаку врагов на 20% на 2 хода.'],
    ['Третий ряд прощён', ULT_UP],
    [
      'Последний аккорд',
      'Если цель устояла, навык и усиленная атака бьют её ещё раз и дают 8 единиц Послезвучия. Урон нот Вебре +24%.',
    ],
  ],
}

// Runs when the module is loaded. The id must stay the same as the one used for her films, her
// picture and her overlay, which are registered separately under it.
addHero('crew', 'fytry', kit, traces)
