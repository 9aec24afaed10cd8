// Taiplo, broker of the Great Fair: one client at a time gets her attack, her lightning and her energy.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

/**
 * Describes Taiplo as data and enters her in the pack. The kit holds her stats, looks and moves,
 * the traces hold her growth, bonuses and eidolons, and both go to `addHero` together. The name of
 * her blessing is a constant because overlay.ts tests for the status by this same string, so a
 * second spelling would part the two.
 */
export const BENE = 'Благословение'

/**
 * `satisfies` checks the shape against CharDef yet keeps the exact literal types. The basic attack
 * carries its multiplier, 1, in its effect, while the skill and the ultimate only name theirs by
 * kind; the figures in their texts are prose beside it. Those Russian texts are also the keys in
 * row.en.ts.
 */
const kit = {
  name: 'Тайпло',
  rarity: 4,
  elem: 'elec',
  path: 'bive',
  energy: 130,
  faction: 'grethax',
  base: { hp: 126, atk: 66, def: 56, spd: 106 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'sly',
    skin: '#fadec8',
    hair: '#8a4c2a',
    hairHi: '#c8844c',
    eye: '#48b060',
    bangs: 'swept',
    sides: 'long',
    back: 'flow',
    crown: 'smooth',
    coat: 'wrap',
    top: '#7a48b8',
    trim: '#ecc050',
    inner: '#f8ecd0',
    belt: '#ecc050',
    sash: '#ecc050',
    low: 'slit',
    lower: '#64389c',
    hem: '#ecc050',
    shoes: '#ecc050',
    earIn: '#f8ecd0',
    acc: ['foxears:#a8642e', 'earring:#ecc050', 'foxtail', 'fan', 'coins'],
  },
  basic: { name: 'Веером по рукам', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Только для вас',
    target: 'ally',
    noSelf: true,
    text: 'Благословение одному союзнику на 3 хода: атака +50%, но не больше 25% атаки Тайпло, а за его обычной атакой, навыком и абсолютной техникой следует электрический удар в 40% его атаки.',
    fx: [{ k: 'benediction' }],
  },
  ult: {
    name: 'Сделка века',
    target: 'ally',
    text: 'Другой союзник с самой пустой шкалой энергии получает 50 энергии, его урон +50% на 2 хода.',
    fx: [{ k: 'omen' }],
  },
  talent: 'Когда Тайпло атакует, союзник с Благословением наносит её цели электрический урон в 60% своей атаки.',
  tech: { name: 'Задаток', text: 'Тайпло получает 50 энергии.', fx: 'taiploTech' },
  contact: [
    { name: 'Сойтись на середине', tag: 'bribe' },
    { name: 'Распушить хвост', tag: 'cute' },
  ],
} satisfies CharDef

/** The damage bonus of her ultimate by its level. */
export const OMEN_DMG = [0.2, 0.23, 0.26, 0.29, 0.32, 0.35, 0.3875, 0.425, 0.4625, 0.5, 0.53, 0.56]

/**
 * `numbers` ties a percentage written in a move's text to its values by level. For the ultimate,
 * '50%' leads to `OMEN_DMG`, whose tenth entry is 0.5. A key has to be spelled as in the text, so
 * changing a figure there means changing it here. The energy in the same text has no percent sign
 * and is not listed. The order of `eid` counts too: the third and fifth take the shared texts for
 * raised levels.
 */
const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_fulm', stats: ['atkP', 'spd', 'defP'], relics: 'amp' },
  numbers: { skill: { '50%': 'blows', '25%': 'blows', '40%': 'blows' }, ult: { '50%': OMEN_DMG } },
  eidFx: true,
  bonus: [
    ['Следующий клиент', 'После навыка скорость Тайпло +20% на 1 ход.'],
    ['Золотой обод', 'Урон обычной атаки +40%.'],
    ['Плата за хранение', 'В начале своего хода Тайпло восстанавливает 5 энергии.'],
  ],
  eid: [
    ['Срочная доставка', 'После своей абсолютной техники союзник с Благословением получает +20% скорости на 1 ход.'],
    ['Процент с головы', 'Союзник с Благословением, сразив врага, восстанавливает 5 энергии.'],
    ['Весы с характером', SKILL_UP],
    ['Скрытая комиссия', 'Удар Благословения сильнее на 20% атаки.'],
    ['К ночи втрое', ULT_UP],
    ['Себе в убыток', 'Абсолютная техника даёт союзнику 60 энергии вместо 50.'],
  ],
}

// The id 'taiplo' is the same one overlay.ts passes to `battle.ally` to find her.
addHero('fours', 'taiplo', kit, traces)
