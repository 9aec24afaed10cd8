// Kusaith, the new judge, afraid of her own tail: her talismans go on healing at every turn, and the tail fills the party's energy.
import type { CharDef } from '../../../core/content/heroes.ts'
import { SKILL_UP, ULT_UP } from '../../../core/content/traces/levels.ts'
import type { TraceDef } from '../../../core/content/traces.ts'
import { addHero } from '../../pack.ts'
import { along, GENTLE } from '../curves.ts'

/**
 * Declares the character sheet of Kusaith and her trace tree as plain data, then hands both to
 * `addHero`. No rule runs here: the fx kinds `talisman` and `tailRule` and the technique
 * `kusaithTech` are names that rules.ts gives a meaning, so renaming one means changing it there
 * too. The percentages in the texts are written out by hand, while the battle reads its own copies
 * from the tuning in rules.ts. 21% stands there as `ksHeal` 0.21, 16,8% as `ksAdj` 0.168, 4,5% as
 * `ksTalent` 0.045, and a new balance has to reach both places. `satisfies` checks the shape yet
 * keeps the narrow literal types.
 */
const kit = {
  name: 'Кусайт',
  rarity: 5,
  elem: 'wind',
  path: 'gadrates',
  energy: 140,
  faction: 'grethax',
  base: { hp: 153, atk: 67, def: 64, spd: 100 },
  look: {
    sex: 'f',
    body: 'petite',
    mood: 'pout',
    bigEyes: true,
    blush: true,
    skin: '#fae6d8',
    hair: '#e6d8a0',
    hairHi: '#fff6d0',
    eye: '#8a5a34',
    bangs: 'wisp',
    sides: 'wave',
    back: 'shoulder',
    crown: 'wavy',
    coat: 'robe',
    top: '#24543e',
    trim: '#e8d890',
    inner: '#f4f0e0',
    belt: '#b8402e',
    sash: '#1a3a2c',
    cloud: '#5ad8a0',
    low: 'shorts',
    lower: '#1a3a2c',
    legs: '#f4f0e0',
    shoes: '#2a2420',
    acc: ['talismancap:#24543e', 'hairloop', 'ghosttail:#5ad8a0', 'charmpanel:#f0e0a0', 'bellsleeves'],
  },
  basic: { name: 'Т-тишина в зале', target: 'single', fx: [{ k: 'dmg', m: 0, hpM: 0.5 }] },
  skill: {
    name: 'Оправдательный талисман',
    target: 'ally',
    text: 'Снимает с союзника ослабление и лечит его на 21% макс. HP Кусайт, соседей на 16,8%, с прибавкой. Даёт Жертвенность жизни на 2 хода.',
    fx: [{ k: 'talisman' }],
  },
  ult: {
    name: 'Слово имеет хвост',
    target: 'allies',
    support: true,
    text: 'Остальные союзники с энергией восстанавливают 20% её запаса, их атака +40% на 2 хода.',
    fx: [{ k: 'tailRule' }],
  },
  talent:
    'Жертвенность жизни лечит союзника в начале его хода и после его абсолютной техники на 4,5% макс. HP Кусайт с прибавкой и снимает ослабление. С ним лечатся все, у кого не больше половины здоровья. До 6 раз.',
  tech: { name: 'Оно с-само вылезло', text: 'Хвост пугает врагов: их атака −25% на 2 хода.', fx: 'kusaithTech' },
  contact: [
    { name: 'Испугаться первой', tag: 'cute' },
    { name: 'Огласить приговор', tag: 'threat' },
  ],
} satisfies CharDef

/**
 * The texts only describe; rules.ts does the work, asking for bonuses as a2, a4 and a6 and for
 * eidolons by the numbers 1 to 6, in the order of these lists. With a2 the offering starts at 1
 * turn and her first turn counts it down to 0, hence "before her first turn". The energy of a6
 * comes once per trigger: one that heals three allies still gives 1. Eidolon 1 makes the 2 turns
 * 3. The base values under `numbers` repeat those of the tuning and must move with them.
 */
const traces: TraceDef = {
  growth: { foes: 'scion', shadow: 'asc_celestial', stats: ['hpP', 'res', 'defP'], relics: 'heal' },
  numbers: {
    skill: { '21%': along(GENTLE, 0.21), '16.8%': along(GENTLE, 0.168) },
    ult: { '20%': 'help', '40%': 'blows' },
    talent: { '4.5%': along(GENTLE, 0.045) },
  },
  eidFx: true,
  bonus: [
    ['Боялась заранее', 'Бой начинается с Жертвенностью жизни, до первого хода Кусайт.'],
    ['И так дрожит', 'Шанс заморозить Кусайт ниже на 35%.'],
    ['Кто-то кивнул', 'Каждое лечение Жертвенности жизни даёт Кусайт 1 энергию.'],
  ],
  eid: [
    ['Заседание продлено', 'Жертвенность жизни длится 3 хода, и при ней скорость союзников +12%.'],
    ['Смягчающие обстоятельства', 'Союзников, у которых не больше половины здоровья, лечит на 30% сильнее.'],
    ['Ночник в зале суда', SKILL_UP],
    ['Особое мнение хвоста', 'Абсолютная техника даёт Жертвенность жизни.'],
    ['Шапка набекрень', ULT_UP],
    ['Дослушала стоя', 'Урон вылеченного союзника +30% на 2 хода.'],
  ],
}

// Registration happens as a side effect of loading, and rules.ts imports this module for that
// alone. The id has to stay the same as in `kit`, `battle.ally`, `describeKit` and `addFilms`,
// which all use the same string.
addHero('fives', 'kusaith', kit, traces)
