// Rotodram, the biologist in seclusion: with her, everybody breaks weaknesses faster, and what is broken stays down.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'

const kit = {
  name: 'Ротодрам',
  rarity: 5,
  elem: 'ice',
  path: 'bive',
  energy: 130,
  faction: 'kaiskyn',
  base: { hp: 150, atk: 69, def: 65, spd: 101 },
  look: {
    sex: 'f',
    body: 'f',
    mood: 'gentle',
    skin: '#f8e4d8',
    hair: '#ead8a4',
    hairHi: '#fdf2cc',
    eye: '#4aa88a',
    bangs: 'parted',
    sides: 'layer',
    back: 'flow',
    crown: 'neat',
    coat: 'haori',
    collar: 'high',
    top: '#2e8a90',
    trim: '#dcb450',
    inner: '#dff0ee',
    lining: '#b8e4de',
    low: 'gown',
    lower: '#2e8a90',
    legs: '#f4efe8',
    shoes: '#dcb450',
    gloves: '#f8f8f6',
    acc: ['sidebraid', 'flower:#f0a0b8', 'plumbranch:#f0a0b8', 'goldarc:#dcb450'],
    plumCore: '#fbe8c0',
  },
  basic: { name: 'Щепотка инея', target: 'single', fx: [{ k: 'dmg', m: 1 }] },
  skill: {
    name: 'Обертон',
    target: 'allies',
    fx: [
      { k: 'buff', s: 'dmgP', v: 0.3, turns: 3, name: 'Обертон', who: 'allies' },
      { k: 'buff', s: 'breakEff', v: 0.5, turns: 3, name: 'Обертон', who: 'allies', quiet: true },
    ],
  },
  ult: {
    name: 'Сад в пробирке',
    target: 'allies',
    support: true,
    text: 'Пробивание сопротивлений всех союзников +20% на 2 хода. Пробитые враги зацветают: дольше не встают и получают 60% урона пробития.',
    fx: [
      { k: 'buff', s: 'resPen', v: 0.2, turns: 2, name: 'Сад в пробирке', who: 'allies' },
      { k: 'bloom', m: 0.6, turns: 2 },
    ],
  },
  talent:
    'Скорость остальных союзников повышается на 10%. Каждое пробитие уязвимости наносит врагу ещё 120% ледяного урона пробития.',
  tech: {
    name: 'Чай на всех',
    text: 'Бой начинается с Обертоном: урон союзников +30%, эффективность пробития +50%.',
    fx: 'rotodramSkill',
  },
  contact: [
    { name: 'Угостить пирогом', tag: 'kind' },
    { name: 'Опыт без боли', tag: 'science' },
  ],
} satisfies CharDef

const traces: TraceDef = {
  growth: { foes: 'legion', shadow: 'asc_icicle', stats: ['breakE', 'spd', 'defP'], relics: 'ampbrk' },
  scaled: { bloom: ['m'] },
  numbers: { talent: { '10%': 'fixed' } },
  eidFx: true,
  bonus: [
    ['Закваска', 'Эффект пробития всех союзников +20%.'],
    ['Пирог в дорогу', 'В начале своего хода восстанавливает 5 энергии.'],
    ['Взошло пышнее', 'Каждые 10% эффекта пробития сверх 120% усиливают Обертон на 6%, не больше 36%.'],
  ],
  eid: [
    ['Щепотка грома', 'После абсолютной техники союзники игнорируют 20% защиты врагов 2 хода.'],
    ['Рецепт без гирь', 'Талант повышает скорость союзников на 15%.'],
    ['Пяльцы', SKILL_UP],
    ['Косточка внутри', 'Талант наносит ещё 80% ледяного урона пробития.'],
    ['Не взбалтывать', ULT_UP],
    ['Поздний сорт', 'Усиление от абсолютной техники держится на 1 ход дольше.'],
  ],
}

addHero('crew', 'rotodram', kit, traces)
