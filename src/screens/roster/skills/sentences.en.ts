// The sentences that describe an ability from its effects.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict, addEnPatterns } from '../../../core/english/record.ts'
import { tr } from '../../../core/english/translate.ts'

// Whole sentences with their numbers and full stops, so a key has to match the Russian text
// exactly. Several are what the defaults in model/sentences.ts give: a freeze without `chance`
// tells 50%, a taunt without `turns` tells 1, a delay without `v` tells 20%, and an advance of a
// chosen ally without `v` tells 100%.
addEnDict({
  'При попадании имеет базовый шанс 50% наложить на цель статус Заморозка на 1 ход.':
    'On a hit, 50% base chance to Freeze the target for 1 turn.',
  'Накладывает статус Насмешка на 1 х., притягивая атаки противников.': 'Taunts for 1 turn, drawing enemy attacks.',
  'Продвигает действие всех союзников вперёд на 20%.': 'Advances the action of all allies by 20%.',
  'Продвигает действие выбранного союзника вперёд на 100%.': 'Advances the action of a single ally by 100%.',
  'Задерживает действие поражённых противников на 20%.': 'Delays the action of struck enemies by 20%.',
  'Снимает 1 ослабление с каждого союзника в отряде.': 'Removes 1 debuff from every ally.',
  'Снимает 1 ослабление с выбранного союзника.': 'Removes 1 debuff from a single ally.',
  'Имеет базовый шанс 50% наложить на поражённых врагов статус Заморозка на 1 ход.':
    '50% base chance to Freeze struck enemies for 1 turn.',
  'Задерживает действия всех противников на 30%.': 'Delays the actions of all enemies by 30%.',
  'Продвигает действие всего отряда на 20%.': 'Advances the action of the whole party by 20%.',
  'Продвигает действие участника на 100%.': 'Advances the action of a member by 100%.',
  'Восстанавливает всем союзникам по 10 ед. энергии.': 'Restores 10 Energy to all allies.',
  'Статус в Архиве: изучено (применяется клавишей R в бою, когда все участники живы и готовы к действию).':
    'Archive: known (key R in battle, while all members are alive and ready to act).',
})

// Sentences with places for what varies; a letter in the English text takes what stood at the same
// letter in the Russian one. The letters are counted anew in each phrase: the turns of a party
// Shield are `{d}` where a flat amount stands before them, and `{c}` where none does. The two
// stops after `ед` in the party's healing are part of that key.
addEnPhrases({
  'Накладывает усиление «{a}» ({b}) на {c} х.': 'Grants "{a}" ({b}) for {c} turns.',
  'Имеет базовый шанс {a} наложить ослабление «{b}» на {c} х.': '{a} base chance to inflict "{b}" for {c} turns.',
  'Накладывает периодический статус {a} ({b}) на {c} х.': 'Inflicts {a} ({b}) for {c} turns.',
  'Размашистый удар наносит выбранной неподвижной цели {a} в размере {b} от силы атаки + {c} от защиты.':
    'A sweeping blow deals {a} equal to {b} of ATK + {c} of DEF to a single immobile target.',
  '{a} применяет приём «{b}» ({c} Пути {d}).': '{a} uses "{b}" ({c}, Path {d}).',
  '{a} раскрывает врождённый дар Пути {b}.': '{a} reveals an inborn gift of the Path {b}.',
  'Эффективность таланта растёт с уровнем Следа (множитель на ур. {a} составляет {b}).':
    'The talent grows with its Trace level (multiplier at Lv. {a}: {b}).',
  'Перед началом столкновения {a} задействует полевую технику «{b}».': 'Before the fight {a} uses the technique "{b}".',
  '{a} обращается к противнику в бою, используя переговорный подход «{b}» («{c}»).':
    '{a} speaks to the enemy in battle. Approach: {b} ("{c}").',
  'Вызывает Интерес (трофей за 3 очка): {a}.': 'Stirs Interest (a trophy for 3 points): {a}.',
  'Вызывает Довольство (мирный уход за 3 очка): {a}.': 'Brings Contentment (leaves in peace for 3 points): {a}.',
  'Вызывает Злость или Страх: {a}.': 'Causes Anger or Fear: {a}.',
  'Подход «{a}». Интерес (трофей): {b}. Довольство (уход): {c}.':
    'Approach: {a}. Interest (trophy): {b}. Contentment (leaves): {c}.',
  'Наносит выбранной цели {a} в размере {b} от силы атаки ({c}){d}': 'Deals {a} equal to {b} of ATK ({c}) to a single target{d}',
  'Наносит всем противникам {a} в размере {b} от силы атаки ({c}){d}': 'Deals {a} equal to {b} of ATK ({c}) to all enemies{d}',
  'по любой стойкости{a}': 'against any Toughness{a}',
  '(урон стойкости: {a}).': '(Toughness DMG: {a}).',
  'Укрывает весь отряд Щитом прочностью {a} от защиты ({b}) + {c} ед. на {d} хода.':
    'Covers the whole party with a Shield of {a} of DEF ({b}) + {c} for {d} turns.',
  'Укрывает весь отряд Щитом прочностью {a} от защиты ({b}) на {c} хода.':
    'Covers the whole party with a Shield of {a} of DEF ({b}) for {c} turns.',
  'Исцеляет всех союзников на {a} от макс. HP ({b}) + {c} ед..': 'Heals all allies by {a} of Max HP ({b}) + {c}.',
  'Исцеляет всех союзников на {a} от макс. HP ({b}).': 'Heals all allies by {a} of Max HP ({b}).',
  'Накладывает статус {a} ({b}) на {c} хода.': 'Inflicts {a} ({b}) for {c} turns.',
  'Повышает характеристику ({a}) всем союзникам на {b} хода.': 'Raises a stat ({a}) of all allies for {b} turns.',
  'Ослабляет всех противников ({a}: −{b}) на {c} хода.': 'Weakens all enemies ({a}: −{b}) for {c} turns.',
  'Совместная техника слияния, которую проводят {a}, объединяя свои стихии в синхронном натиске.':
    'A Fusion in which {a} join their elements in one synchronous rush.',
  'Статус в Архиве: ещё не применялось в бою. Возьмите в отряд участников ({a}) и нажмите R в свой ход!':
    'Archive: not used in battle yet. Take the members ({a}) into the party and press R on your turn!',
})

/**
 * The Russian keys are the words of `RECEIVERS.whom` in model/sentences.ts, in the case that a
 * Shield's sentence needs. If a word changes there and not here, the sentences built below no
 * longer match.
 */
const SHIELDED = { 'всех союзников': 'all allies', себя: 'the user', 'выбранного союзника': 'a single ally' }
/**
 * The same three receivers in the case that healing needs, as in `RECEIVERS.toWhom`.
 */
const HEALED = { 'всем союзникам': 'all allies', себе: 'the user', союзнику: 'an ally' }

// Two sentences for each receiver, without a flat part and with one. The two turns are what
// `lasting` tells of an effect that sets none.
for (const [ru, en] of Object.entries(SHIELDED)) {
  addEnDict({
    [`Накладывает на ${ru} Щит прочностью 50% от защиты на 2 х.`]: `Gives ${en} a Shield of 50% of DEF for 2 turns.`,
    [`Накладывает на ${ru} Щит прочностью 50% от защиты + 100 ед. на 2 х.`]: `Gives ${en} a Shield of 50% of DEF + 100 for 2 turns.`,
  })
}
// Five endings for each receiver: bare, with a flat part, and with bounces after either. The flat
// part is entered with one stop and with two, because `closed` adds none after the abbreviation
// while a text that simply appends a full stop has both.
for (const [ru, en] of Object.entries(HEALED)) {
  // Kept without a final stop, since the endings go on from here in different ways.
  const from = `Восстанавливает ${ru} HP в размере 10% от макс. HP`
  const to = `Restores HP of ${en} by 10% of Max HP`
  addEnDict({
    [`${from}.`]: `${to}.`,
    [`${from} + 100 ед..`]: `${to} + 100.`,
    [`${from} + 100 ед.`]: `${to} + 100.`,
    [`${from} и проводит ещё 2 исцеляющих отскока.`]: `${to}, then bounces 2 more times.`,
    [`${from} + 100 ед. и проводит ещё 2 исцеляющих отскока.`]: `${to} + 100, then bounces 2 more times.`,
  })
}

// Translates the share at the head and hands the rest to `tr`, with its leading space. `50% от
// защиты на 2 х.` gives `50% of DEF` and the translation of ` на 2 х.`. Something must follow the
// words, be it a lone full stop, and the share itself may hold no space.
addEnPatterns([[/^(\S+%) от защиты( .+|\.)$/, (_, share, rest) => `${share} of DEF${tr(rest)}`]])
