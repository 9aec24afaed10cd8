// Combo attacks: joint moves of heroes who are in the party together. The first member acts.
import type { AbilityDef } from './abilities.ts'

export interface FusionDef extends AbilityDef {
  /** Character ids. The hero's two forms count apart. */
  members: string[]
  target: 'single' | 'blast' | 'all'
  text: string
}

export const FUSIONS: Record<string, FusionDef> = {
  f_express: {
    name: 'Снято и записано',
    members: ['dashas', 'veklaith'],
    target: 'all',
    text: 'Лёд и ветер по всем врагам, шанс заморозки 50%.',
    fx: [
      { k: 'dmg', m: 1.6, e: 'ice', tough: 15 },
      { k: 'dmg', m: 1.6, e: 'wind', tough: 15 },
      { k: 'freeze', chance: 0.5 },
    ],
  },
  f_photo: {
    name: 'Второй план в фокусе',
    members: ['grobrax', 'dashas'],
    target: 'all',
    text: 'Удар битой и ледяная вспышка по всем врагам, щит союзникам.',
    fx: [
      { k: 'dmg', m: 1.4, e: 'phys', tough: 15 },
      { k: 'dmg', m: 1.4, e: 'ice', tough: 15 },
      { k: 'shield', m: 0.3, flat: 40, turns: 2, who: 'allies', statOf: 'dashas' },
    ],
  },
  f_singularity: {
    name: 'Кофе за горизонтом событий',
    members: ['quainyk', 'lablun'],
    target: 'all',
    text: 'Огонь падает в чёрную дыру вместе со всеми врагами, их ходы задержаны на 30%.',
    fx: [
      { k: 'dmg', m: 2, e: 'fire', tough: 15 },
      { k: 'dmg', m: 2, e: 'imag', tough: 15 },
      { k: 'delay', v: 0.3 },
    ],
  },
  f_tizhe: {
    name: 'Семейный концерт Тиже',
    members: ['trikeshal', 'brokefas'],
    target: 'all',
    text: 'Молния и лёд по всем врагам, Шок на 2 хода, щит союзникам.',
    fx: [
      { k: 'dmg', m: 1.8, e: 'elec', tough: 15, statOf: 'brokefas' },
      { k: 'dmg', m: 1, e: 'ice', tough: 15 },
      { k: 'dot', type: 'shock', m: 0.5, turns: 2, chance: 1 },
      { k: 'shield', m: 0.3, flat: 40, turns: 2, who: 'allies', statOf: 'trikeshal' },
    ],
  },
  f_wings: {
    name: 'Бабочка на мушке',
    members: ['gabesku', 'vegyx'],
    target: 'single',
    text: 'Коса и винтовка по одному врагу, Вегикс ходит сразу.',
    fx: [
      { k: 'dmg', m: 5, e: 'quant', tough: 30, statOf: 'vegyx' },
      { k: 'dmg', m: 1.5, e: 'wind', tough: 15, statOf: 'gabesku' },
      { k: 'advance', v: 1, who: 'member:vegyx' },
    ],
  },
  f_underworld: {
    name: 'Прививка от скуки',
    members: ['vaiho', 'hook'],
    target: 'all',
    text: 'Лечит всех союзников, поджигает всех врагов на 2 хода.',
    fx: [
      { k: 'heal', m: 0.2, flat: 40, who: 'allies', statOf: 'vaiho' },
      { k: 'dmg', m: 1.5, e: 'fire', tough: 15, statOf: 'hook' },
      { k: 'dot', type: 'burn', m: 0.4, turns: 2, chance: 1, statOf: 'hook' },
    ],
  },
  f_station: {
    name: 'Смета не ограничена',
    members: ['kaiskyn', 'fogor'],
    target: 'all',
    text: 'Лёд и звёздный огонь по всем врагам, союзники ходят на 25% раньше.',
    fx: [
      { k: 'dmg', m: 2, e: 'ice', tough: 15, statOf: 'kaiskyn' },
      { k: 'dmg', m: 1, e: 'fire', tough: 15, statOf: 'fogor' },
      { k: 'advance', v: 0.25, who: 'allies' },
    ],
  },
  f_guards: {
    name: 'Смена караула',
    members: ['peretrain', 'fogor'],
    target: 'single',
    text: 'Молния по одному врагу, атака союзников +20% на 2 хода.',
    fx: [
      { k: 'dmg', m: 4, e: 'elec', tough: 30, statOf: 'peretrain' },
      { k: 'buff', s: 'atkP', v: 0.2, turns: 2, who: 'allies', name: 'Караул' },
    ],
  },
  f_rumor: {
    name: 'Проверенный источник',
    members: ['queblik', 'drahubrem'],
    target: 'all',
    text: 'Ветер сплетен по всем врагам, их защита −30% на 2 хода.',
    fx: [
      { k: 'dmg', m: 1.8, e: 'wind', tough: 20, statOf: 'queblik' },
      { k: 'debuff', s: 'defDown', v: 0.3, turns: 2, chance: 1, name: 'Разоблачение' },
    ],
  },
  f_voshyr: {
    name: 'Огонь по приказу',
    members: ['grobrax_p', 'gabesku'],
    target: 'all',
    text: 'Магма от защиты и залп по всем врагам, щит союзникам.',
    fx: [
      { k: 'dmg', m: 1.5, plusDef: 2, e: 'fire', tough: 30, statOf: 'grobrax_p' },
      { k: 'dmg', m: 1, e: 'wind', tough: 15, statOf: 'gabesku' },
      { k: 'shield', m: 0.4, flat: 60, turns: 2, who: 'allies', statOf: 'grobrax_p' },
    ],
  },
  f_grethax: {
    name: 'Меч и витаминка',
    members: ['bigar', 'zhiragan'],
    target: 'single',
    text: 'Ледяные мечи по одному врагу, лечение и Оживление союзникам.',
    fx: [
      { k: 'dmg', m: 4, e: 'ice', tough: 30, statOf: 'bigar' },
      { k: 'heal', m: 0.12, flat: 30, who: 'allies', statOf: 'zhiragan' },
      { k: 'invig', turns: 2 },
    ],
  },
  f_kids: {
    name: 'Робот за главного',
    members: ['bigroth', 'hook'],
    target: 'all',
    text: 'Кулак Тресодрун и горящая лопата: Метки и Горение на всех врагах.',
    fx: [
      { k: 'dmg', m: 1.8, e: 'phys', tough: 20, statOf: 'bigroth' },
      { k: 'tresodrunMark' },
      { k: 'dot', type: 'burn', m: 0.4, turns: 2, chance: 1, statOf: 'hook' },
    ],
  },
  f_dissonance: {
    name: 'Колыбельная на бис',
    members: ['fytry', 'scar'],
    target: 'all',
    text: 'Все ноты звучат сразу, все печати Элизиума взрываются.',
    fx: [
      { k: 'dmg', m: 1.6, e: 'quant', tough: 15, statOf: 'fytry' },
      { k: 'dmg', m: 1.6, e: 'fire', tough: 15, statOf: 'scar' },
      { k: 'notesAll' },
      { k: 'elysiumAll' },
    ],
  },
  f_maiskaizo: {
    name: 'Двойная смена',
    members: ['zyzeth', 'gladryn'],
    target: 'all',
    text: 'Лёд и молния по всем врагам, аномалии взрываются Хаосом, Изморозь Зизет +6.',
    fx: [
      { k: 'dmg', m: 1.6, e: 'ice', tough: 15, statOf: 'zyzeth' },
      { k: 'dmg', m: 1.6, e: 'elec', tough: 15, statOf: 'gladryn' },
      { k: 'chaosAll' },
      { k: 'frost', v: 6, who: 'member:zyzeth' },
    ],
  },
  f_vrequevel: {
    name: 'Сеть под напряжением',
    members: ['flyhusi', 'skofyblak'],
    target: 'all',
    text: 'Все враги становятся уязвимы к электричеству, получают Шок, и он сразу срабатывает.',
    fx: [
      { k: 'implantAll', e: 'elec' },
      { k: 'dmg', m: 1.4, e: 'quant', tough: 15, statOf: 'skofyblak' },
      { k: 'dmg', m: 1.4, e: 'elec', tough: 15, statOf: 'flyhusi' },
      { k: 'dot', type: 'shock', m: 0.9, turns: 2, chance: 1, statOf: 'flyhusi' },
      { k: 'detonate', v: 'ult', statOf: 'flyhusi' },
    ],
  },
  f_mara: {
    name: 'Меч дрожит, как струна',
    members: ['flyhusi', 'skazhegy'],
    target: 'blast',
    text: 'Скажеги бьёт всем, что потерял, периодический урон на врагах срабатывает, заряды Пидразем полны.',
    fx: [
      { k: 'sentence', statOf: 'skazhegy' },
      {
        k: 'dmg',
        m: 0.5,
        hpM: 1.2,
        tallyM: 1,
        adj: 0.2,
        adjHp: 0.5,
        adjTally: 0.4,
        e: 'wind',
        tough: 30,
        statOf: 'skazhegy',
      },
      { k: 'tallyReset', statOf: 'skazhegy' },
      { k: 'detonate', v: 'skill', statOf: 'flyhusi' },
      { k: 'pidrazemFull' },
    ],
  },
  f_trap: {
    name: 'Мокрое дело',
    members: ['pugrigre', 'zibek'],
    target: 'all',
    text: 'Лёд и ветер по всем врагам: они мокнут и замерзают. Юмор +4.',
    fx: [
      { k: 'dmg', m: 1.2, e: 'ice', tough: 15, statOf: 'zibek' },
      { k: 'dmg', m: 1.2, e: 'wind', tough: 15, statOf: 'pugrigre' },
      { k: 'wet' },
      { k: 'freezeWet' },
      { k: 'punch', v: 4 },
    ],
  },
  f_onme: {
    name: 'Взрывайте прямо сюда',
    members: ['grorax', 'rageplo'],
    target: 'all',
    text: 'Взрыв по всем врагам без обморока: удары принимает Рагепло.',
    fx: [{ k: 'dmg', m: 2.6, e: 'fire', tough: 30, anyTough: true, statOf: 'grorax' }, { k: 'onMe' }],
  },
  f_blessing: {
    name: 'Отряд в полном составе',
    members: ['pugrigre', 'zibek', 'grorax', 'rageplo'],
    target: 'all',
    text: 'Лечит и очищает союзников, взрывает всех врагов, оставшиеся бьют Рагепло. Юмор +10.',
    fx: [
      { k: 'heal', m: 0.2, flat: 40, who: 'allies', statOf: 'zibek' },
      { k: 'cleanseAll' },
      { k: 'dmg', m: 4, e: 'fire', tough: 40, anyTough: true, statOf: 'grorax' },
      { k: 'tauntTo', v: 'rageplo', turns: 2 },
      { k: 'punch', v: 10 },
    ],
  },
}
