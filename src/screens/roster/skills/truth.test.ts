// A text never lies: the numbers that the skill screens tell are held against those that real battles work with. What fails names
// the ability, and either its text (row.ts, texts.ts) or its rules (rules.ts) is wrong. A new hero needs a line here only for an effect
// without numbers (`WORDS`), and for a number that was compared by eye (`UNCONFIRMED`, `DERIVED`).
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import '../../../rules.ts'
import { applyEffects, healOf, resolveTargets, useAbility } from '../../../battle/abilities/abilities.ts'
import { Battle } from '../../../battle/battle.ts'
import type { ActionKind } from '../../../battle/hit-options.ts'
import { atkOf, coneSkill, defOf, spdOf } from '../../../battle/stats.ts'
import { hero } from '../../../battle/test-fights.ts'
import { traceAb } from '../../../battle/traces.ts'
import { autoStep } from '../../../battle/turns/auto.ts'
import { abilityRaw } from '../../../battle/turns/commands.ts'
import { applyTech } from '../../../battle/turns/techniques.ts'
import type { BattleUnit } from '../../../battle/unit.ts'
import { coneText } from '../../../core/cones.ts'
import type { AbilityDef, AbilityEffect, EffectKinds } from '../../../core/content/abilities.ts'
import { CONES } from '../../../core/content/cones.ts'
import { FUSIONS } from '../../../core/content/fusions.ts'
import { CHARS } from '../../../core/content/heroes.ts'
import { TRACES } from '../../../core/content/traces.ts'
import { ELEMENT_KEYS } from '../../../core/elements.ts'
import { setLang } from '../../../core/english/switch.ts'
import { hasCyrillic } from '../../../core/english/translate.ts'
import { grow } from '../../../core/growth.ts'
import { traceRatio, WRITTEN_FOR } from '../../../core/trace-levels.ts'
import { growFlats, percent } from '../../../core/trace-texts.ts'
import { TUNING } from '../../../core/tuning.ts'
import { Game } from '../../../world/game.ts'
import { traceDescribeAb } from '../../../world/growth/describe.ts'
import { equipCone } from '../../../world/roster/cones.ts'
import { newRosterEntry } from '../../../world/state.ts'
import { buildFusionForm } from './model/fusions.ts'
import { SkillsInfo } from './model/nodes.ts'
import type { Standing } from './model/standing.ts'
import type { StatRow } from './model/tables.ts'

/**
 * Takes property names that are not enumerable too, which `Object.keys` would pass over without a
 * word, leaving those kits untested.
 */
const KITS = Object.getOwnPropertyNames(CHARS)
const LEVELS = Array.from({ length: 12 }, (_, i) => i + 1)
const HERO_LVL = 37
const TRACED = ['basic', 'skill', 'ult', 'talent'] as const

/** The talent runs against the other abilities, so that a number which follows the wrong level shows. */
const standingAt = (lv: number, lvl = HERO_LVL): Standing => ({
  ...{ lvl, eid: 0 },
  tr: { basic: Math.min(lv, 7), skill: lv, ult: lv, talent: 13 - lv, on: [] },
})

/** All that is told of a kit's abilities at a level, by the place where it stands. */
function textsAt(kit: string, lv: number, lvl = HERO_LVL): Record<string, string> {
  // The keys begin with the node and a space, as in `skill 1` or `skill in a list`. The test of
  // shares cuts the node out of the key again, so that form has to stay.
  const standing = standingAt(lv, lvl)
  const texts: Record<string, string> = {}
  for (const node of TRACED) {
    texts[`${node} in a list`] = traceDescribeAb(kit, node, standing.tr[node], lvl)
    // No game is given, and the standing is handed over instead, so the texts depend on the level
    // asked for and not on a roster.
    for (const [i, form] of (SkillsInfo.buildNode(undefined, kit, kit, node, null, standing)?.forms ?? []).entries()) {
      // Of a talent without a written text, the rest only names its multiplier.
      const plainTalent = node === 'talent' && !SkillsInfo.DATA[kit]?.talent
      // An unwritten talent gives its short text alone. The rows of a written talent are read if
      // the talent brings its own; for the other nodes they are read together with the full text.
      texts[`${node} ${i + 1}`] = plainTalent
        ? form.short
        : [form.full, ...(node === 'talent' && !SkillsInfo.DATA[kit]?.talent?.stats ? [] : form.stats.flat())].join(' ')
    }
  }
  return texts
}

/**
 * A decimal comma becomes a point first, or `12,5%` would be read as two numbers. The result is
 * `12.5%`, still a string and still with its sign, because the callers tell shares from counts by
 * that sign. A minus is lost.
 */
const numbersIn = (text: string): string[] => text.replace(/(\d),(\d)/g, '$1.$2').match(/\d+(\.\d+)?%?/g) ?? []
const sharesIn = (text: string): number[] => numbersIn(text).flatMap((n) => (n.endsWith('%') ? Number.parseFloat(n) : []))

/** Every number that the battle has handed to its operations or got from the hero's rules, in per cent. */
let used = new Set<number>()

/**
 * Numbers are stored without their sign and times a hundred, so a reduction of -0.24 meets a text
 * that tells 24%. Nested values are opened to a depth of three, which also keeps circular
 * references from running on.
 */
function note(value: unknown, depth = 0): void {
  if (typeof value === 'number') used.add(Math.abs(value) * 100)
  // Units are left out: their buffs are read after each move.
  else if (value && typeof value === 'object' && depth < 3 && !('buffs' in value))
    for (const inner of Object.values(value)) note(inner, depth + 1)
}

/** An amount is noted as a share of each of the hero's stats, which are so large that flat parts don't count. */
function noteAmount({ allies: [u] }: Battle, amount: unknown): void {
  // Smaller amounts are passed over here. With a maximum of 1e7 HP, a heal of 1,000,300 is noted
  // as 10.003, near enough to the 10% of a text for the tolerance of the test. `HUGE` is a divisor
  // too, so that a share of a stat before its buffs is found as well.
  if (typeof amount !== 'number' || amount < 1e4) return
  for (const stat of [u.maxHp, atkOf(u), defOf(u), spdOf(u), HUGE]) note(amount / stat)
}
const HUGE = 1e7

// Wraps the operations on the prototype, so every battle of these tests passes through them. The
// wrapper hands on the same arguments and returns the same result, and just listens. It is set up
// once: a second wrapping would note everything twice.
beforeAll(() => {
  const operations = Battle.prototype as unknown as Record<string, (...args: unknown[]) => unknown>
  const watched = ['hit', 'heal', 'giveShield', 'addBuff', 'addDot', 'effectChance', 'ask', 'sum', 'times', 'hasten', 'cocoon']
  for (const name of watched) {
    const operation = operations[name]
    // A `function` and not an arrow, since it must get the battle as `this` and pass it on.
    operations[name] = function (this: Battle, ...args: unknown[]) {
      // The whole damage of a hit, when it is worked out.
      if (args[0] === 'armour') return operation.apply(this, args)
      // Amounts are turned into shares before the operation runs, while the stats are still those
      // from which the amount was worked out.
      for (const arg of args) noteAmount(this, arg)
      const result = operation.apply(this, args)
      // Read after the call, so an object among the arguments is noted in the state in which the
      // operation left it.
      for (const value of [...args, result]) note(value)
      return result
    }
  }
})
// One test switches to English. The others look for Russian labels and words, so the language has
// to go back even when that test fails.
afterEach(() => void setLang('ru'))

/** Auto-battle never picks some forms of a command. */
const FORMS = { basic: ['charged', 'vrakmor', 'cue'], skill: ['skills'], ult: [] } as const

/**
 * Notes the records as the trace level scales them, including forms that the fights may not reach.
 * The parts `m` and `holy` are also noted as a sum, for a text that tells both as one share: 0.6
 * and 0.2 give 80.
 */
function scaleEveryForm(battle: Battle): void {
  const [u] = battle.allies
  for (const kind of ['basic', 'skill', 'ult'] as const) {
    for (const ab of [u.kit[kind], ...FORMS[kind].flatMap((slot) => u.kit[slot] ?? [])]) {
      const scaled = traceAb(u, ab, kind)
      note(scaled)
      for (const { m = 0, holy = 0 } of scaled.fx) note(m + holy)
    }
  }
}

/**
 * Four names for two places, because the hero under test may be one of them and the odd seeds
 * start from the second. For `hook` three are left: even seeds take the first two, odd seeds the
 * last two.
 */
const FRIENDS = ['grobrax', 'vaiho', 'hook', 'kaiskyn']

/** The numbers of some long fights, with and without ultimates, breaks, kills and wounds. */
function fought(kit: string, lv: number): number[] {
  // A new set for each kit and level, or numbers from an earlier fight would confirm this one's
  // texts.
  used = new Set()
  const { tr } = standingAt(lv)
  for (let seed = 0; seed < 8; seed++) {
    const stats = { hp: HUGE, atk: HUGE, def: HUGE, spd: 130, critR: 0.3 }
    const friends = FRIENDS.filter((id) => id !== kit).slice(seed % 2, 2 + (seed % 2))
    const party = [hero(kit, { lvl: 1, tr, stats }), ...friends.map((id) => hero(id, { lvl: 1, tr: standingAt(10).tr }))]
    const foes = ['blyhynir:1', 'quaine:1', 'spider:1']
    // The seed sets the conditions. Seeds 0 and 4 have foes of 1e6 HP and the others of 1e8; even
    // seeds give the foes an attack of 6 and odd ones of 1. Seed 4 is thus a fight with weaker
    // bodies and harder blows.
    const battle = new Battle({ party, waves: [foes, foes, foes], seed, foeHp: seed % 4 ? 1e8 : 1e6, foeAtk: seed % 2 ? 1 : 6 })
    battle.start()
    scaleEveryForm(battle)
    for (let move = 0; move < 60 && !battle.over; move++) {
      // Energy is filled at moves 0, 9, 18 and so on, and every twelfth move makes the living foes
      // weak to the hero's element. At move 30 the party is cut to 30% of the HP it has then, so
      // that rules about wounds come into play.
      if (move % 9 === 0) for (const u of battle.allies) u.energy = u.maxEnergy
      if (move % 12 === 0) for (const foe of battle.living) foe.weak = [...foe.weak, CHARS[kit].elem]
      if (move === 30) for (const u of battle.allies) u.hp = Math.ceil(u.hp * 0.3)
      battle.gainSp(1)
      // Seeds 0 to 5 leave all moves to auto-battle. In seeds 6 and 7 two moves of three are
      // forced, to the skill and to the basic attack in turn, and auto-battle steps in where the
      // command is refused, so that the fight goes on.
      if (seed < 6 || move % 3 === 0) autoStep(battle)
      else battle.act(seed % 2 ? 'basic' : 'skill', null) || autoStep(battle)
      // `note` stops at units, so their buffs are read here, once after each move. An amount in
      // `v` or `hot` is tried as a share of the stats too.
      for (const { buffs } of [...battle.allies, ...battle.enemies]) {
        for (const { v, hot } of buffs) {
          note(v)
          noteAmount(battle, v)
          noteAmount(battle, hot)
        }
      }
      battle.drain()
    }
  }
  return [...used]
}

/** What these fights can't confirm, and was compared with the rules by eye. A new line here needs the same. */
const UNCONFIRMED: Record<string, string[]> = {
  // The rules add them to others or multiply them before any operation sees them.
  rotodram: ['talent 120%'],
  grorax: ['talent 35%', 'ult 23.8%'],
  rageplo: ['talent 5%'],
  bredipal: ['skill 40%'],
  baifam: ['talent 4.8%'],
  vaglol: ['basic 68%', 'talent 80%'],
  blipefor: ['ult 40%'],
  blainupan: ['skill 43.5%', 'talent 64%'],
  loplas: ['skill 2.7%', 'skill 5.4%', 'talent 4%', 'talent 8%'],
  scar: ['talent 25%'],
  // They need a fall or a broken shield.
  trikeshal: ['talent 50%'],
  zhiragan: ['talent 18%'],
  shozhim: ['talent 45%', 'talent 60%'],
  // They stay, beside another number of the same size that grows.
  tiboth: ['ult 50%'],
  zibek: ['talent 20%', 'talent 50%'],
}

/** As blows and as help, with the ability's level and with the talent's. */
const GROWTHS = [false, true].flatMap((help) => [
  (lv: number) => traceRatio('skill', lv, help),
  (lv: number) => traceRatio('talent', 13 - lv, help),
])

test.each(KITS)(
  '%s: a share that grows in a text is the one that the battle uses, and one that stays, stays there too',
  (kit) => {
    // One list of noted numbers per level, in the order of `LEVELS`, so index 0 is level 1 in
    // `fights` and in `texts` alike.
    const fights = LEVELS.map((lv) => fought(kit, lv))
    const texts = LEVELS.map((lv) => textsAt(kit, lv))
    const unmatched = new Set<string>()
    for (const place of Object.keys(texts[0])) {
      // The shares of one place at each level. They are compared by position, which takes for
      // granted that a text tells the same shares in the same order at every level.
      const shares = texts.map((told) => sharesIn(told[place]))
      for (const i of shares[0].keys()) {
        const told = shares.map((list) => list[i])
        // True when each level's fights hold some number within 0.101 points of the share expected
        // at that level. One level without such a number is enough to fail.
        const met = (share: (at: number) => number): boolean =>
          fights.every((values, at) => values.some((value) => Math.abs(value - share(at)) < 0.101))
        const node = place.split(' ')[0]
        // The share at the level taken as the base of growth. Index 9 is level 10. For a talent
        // index 2 is level 3, where `standingAt` gives it 13 - 3 = 10, and for a basic attack
        // index 5 is level 6.
        const written = told[node === 'talent' ? 2 : node === 'basic' ? 5 : 9]
        // A share that stays may be a threshold, which no operation sees. It lies when the battle is seen to grow it.
        const grown = (): boolean => GROWTHS.some((ratio) => met((at) => written * ratio(at + 1)))
        // An unconfirmed share is reported in two cases: the text grows it, or the battle grows
        // the base share by one of `GROWTHS`. One that stays at 45% on all levels, with no such
        // growth in the fights, passes.
        const lies = !met((at) => told[at]) && (new Set(told).size > 1 || grown())
        if (lies) unmatched.add(`${node} ${written}%`)
      }
    }
    // The lists must be equal, so an exception that the fights now confirm fails as well and has
    // to be taken out. The entries of `UNCONFIRMED` must stand in string order, as the sort leaves
    // them.
    expect([...unmatched].sort()).toEqual(UNCONFIRMED[kit] ?? [])
  },
)

test('every level of an ability that is sold changes a number of its text', () => {
  const idle = KITS.flatMap((kit) =>
    TRACED.flatMap((node) => {
      const told = (lv: number): string => {
        const { tr } = standingAt(10)
        // One ability moves while the others stay as `standingAt(10)` sets them, so a change in
        // the text can come from this ability alone.
        const forms = SkillsInfo.buildNode(undefined, kit, kit, node, null, {
          lvl: HERO_LVL,
          eid: 0,
          tr: { ...tr, [node]: lv },
        })?.forms
        return numbersIn((forms ?? []).map(({ full }) => full).join(' ')).join(' ')
      }
      const levels = Array.from({ length: WRITTEN_FOR[node] }, (_, i) => told(i + 1))
      // A set smaller than the list means that two levels tell the same numbers, and a player
      // would pay for a level that the text doesn't show.
      return new Set(levels).size < levels.length ? `${kit} ${node}` : []
    }),
  )
  expect(idle).toEqual([])
})

test('both languages tell the same numbers of every ability, bonus, eidolon and cone, at every level', () => {
  // A function rather than a value, because the texts are made in whatever language is set when it
  // runs. It is called once before the switch and once after.
  const everything = (): Record<string, string> => {
    const texts: Record<string, string> = {}
    for (const kit of KITS) {
      for (const lv of LEVELS)
        for (const [place, text] of Object.entries(textsAt(kit, lv))) texts[`${kit} ${place} at ${lv}`] = text
      for (const node of ['tech', 'contact', 'fusions']) {
        const forms = SkillsInfo.buildNode(undefined, kit, kit, node, null, standingAt(1))?.forms ?? []
        for (const [i, { full, short, tag, badge, pill, stats }] of forms.entries())
          texts[`${kit} ${node} ${i}`] = [full, short, tag, badge, pill, ...stats.flat()].join(' ')
      }
      const { bonus = [], eid = [] } = TRACES[kit]
      // The flat parts of these texts are grown to the hero's level first, as numbers that appear
      // in just one language could otherwise slip by.
      for (const [i, [, text]] of [...bonus, ...eid].entries()) texts[`${kit} gift ${i}`] = growFlats(text, HERO_LVL)
    }
    for (const id of Object.getOwnPropertyNames(CONES))
      for (let sup = 1; sup <= 5; sup++) texts[`${id} S${sup}`] = coneText(id, sup)
    return texts
  }
  const russian = everything()
  setLang('en')
  const english = everything()
  // Sorted, since a translation may put its numbers in another order: `20% for 2 turns` and a text
  // that names the turns first are equal.
  const sorted = (text: string): string => numbersIn(text).sort().join(' ')
  // A place fails for a different number and also for Cyrillic left in the English text, even if
  // the numbers agree.
  const differing = Object.keys(russian).filter(
    (place) => hasCyrillic(english[place]) || sorted(russian[place]) !== sorted(english[place]),
  )
  expect(differing.map((place) => `${place}: ${russian[place]} / ${english[place]}`)).toEqual([])
})

/**
 * Vite replaces this call when it transforms the module, so the patterns have to be literals.
 * `eager` and `?raw` give the sources as strings at once. The second pattern leaves out the
 * written texts among others: their numbers would confirm themselves.
 */
const SOURCES = import.meta.glob<string>(
  [
    '../../../packs/*/*/*.ts',
    '!**/{texts,overlay,entrance,ultimate,skill,props,picture,backdrop,films,blast*,spotlight,signal,night,convene,*-figure,lord-giant,*.en,*.test,*.look}.ts',
  ],
  {
    query: '?raw',
    import: 'default',
    eager: true,
  },
)

function rulesOf(kit: string): string {
  // The kit's name must follow a slash and end in `.ts` or in a folder, so `grobrax` doesn't take
  // the file of `grobrax-p`. File names have a hyphen where the kit's key has an underscore.
  const own = new RegExp(`/${kit.replace('_', '-')}(\\.ts$|/)`)
  // Quoted strings are cut out, because a digit in a name or a text is no number of the rules.
  return Object.entries(SOURCES)
    .flatMap(([path, text]) => (own.test(path) ? text.replace(/'[^'\n]*'/g, '') : []))
    .join()
}

/** The numbers that a hero's rules are written with, and the constants that they name. */
function numbersOfRules(kit: string): number[] {
  const code = rulesOf(kit)
  // Rules may name a constant instead of writing its number, so the value of each one whose name
  // occurs in the code is added. The search is for a substring: a short name inside a longer one
  // counts too.
  const constants = Object.entries(TUNING).flatMap(([name, value]) => (code.includes(name) ? Number(value) : []))
  return [...constants, ...(code.match(/\d+(\.\d+)?/g) ?? []).map(Number)]
}

/** Shares that the rules reach as a product or a difference, or that rules of many heroes hold. */
const DERIVED = ['veklaith 30%', 'veklaith 8%', 'skofyblak 40%', 'quadyk 25%', 'klehogyth 45%']

test('every share of a bonus ability or an eidolon stands in the rules of its hero', () => {
  const absent = KITS.flatMap((kit) => {
    // Rules often multiply where a text tells a change. A factor of 1.25 confirms 25% through `n -
    // 1`, and one of 0.7 confirms 30% through `1 - n`.
    const numbers = numbersOfRules(kit).flatMap((n) => [n, n - 1, 1 - n])
    const { bonus = [], eid = [] } = TRACES[kit]
    return [...bonus, ...eid]
      .flatMap(([, text]) => sharesIn(text))
      .filter((share) => !numbers.some((n) => Math.abs(100 * n - share) < 0.01))
      .map((share) => `${kit} ${share}%`)
  })
  // Compared in order and with repeats, so `DERIVED` has to follow the order of the kits and,
  // within a kit, that of its bonus abilities and then eidolons.
  expect(absent).toEqual(DERIVED)
})

interface Command {
  place: string
  ab: AbilityDef
  /**
   * The full text stands first, the short one second, and the list's text third where there is
   * one. The tests pick them by these positions.
   */
  texts: string[]
  /** The bonus abilities and eidolons under the text. */
  notes: string
  /**
   * The kind under which `useAbility` performs the command, which for some forms of the basic
   * attack is `enhanced`.
   */
  kind: ActionKind
  stats: readonly StatRow[]
  /**
   * One battle is shared by all commands of a kit, so a test that changes a battle makes its own.
   */
  battle: Battle
}

/** Every form of a kit's commands: its record as the battle has it, and what the card and the list tell of it. */
function commandsAt(kit: string, lv: number): Command[] {
  const standing = standingAt(lv)
  const battle = new Battle({ party: [hero(kit, { lvl: HERO_LVL, tr: standing.tr })], waves: [['spider:1']], seed: 1 })
  // All values of the kit in one flat list. Not all of them are abilities, in spite of the type,
  // which is why the search below asks for a name and for a target.
  const records: AbilityDef[] = Object.values(CHARS[kit]).flat()
  return (['basic', 'skill', 'ult'] as const).flatMap((node) =>
    (SkillsInfo.buildNode(undefined, kit, kit, node, null, standing)?.forms ?? []).flatMap(
      ({ title, full, short, extras, stats }) => {
        const written = records.find((ab) => ab?.name === title && ab.target)
        // A form whose title belongs to no such record has nothing to be compared with and is left
        // out.
        if (!written) return []
        // The list describes the node's main ability alone, so its other forms carry two texts.
        const listed = written === CHARS[kit][node] ? [traceDescribeAb(kit, node, standing.tr[node], HERO_LVL)] : []
        const texts = [full, short, ...listed]
        const notes = extras.map(({ text }) => text).join(' ')
        // On the first node, whatever is neither the plain attack nor the cue counts as enhanced.
        // The usual toughness and energy may depend on this kind.
        const kind = node === 'basic' && written !== CHARS[kit].basic && written !== CHARS[kit].cue ? 'enhanced' : node
        return { place: `${kit} "${title}"`, ab: traceAb(battle.allies[0], written, node), texts, notes, kind, stats, battle }
      },
    ),
  )
}

test('the energy that a card tells is what the command brings', () => {
  const lies = KITS.flatMap((kit) =>
    (['basic', 'skill'] as const).flatMap((command) => {
      // A skill marked `noSelf` brings `hook` into the party, so the hero has somebody else beside
      // it. The other kits stand alone, and no companion's energy mixes with what is counted.
      const alone = !CHARS[kit].skill.noSelf
      const party = [hero(kit, { energy: 0, tr: standingAt(10).tr }), ...(alone ? [] : [hero('hook')])]
      const battle = new Battle({ party, waves: [['spider:1']], seed: 1, foeHp: 1e6 })
      battle.start()
      // The record is taken before the command runs, since the command may change which form comes
      // next. The spy sits on this battle alone.
      const [{ ab }, gained] = [abilityRaw(battle, battle.allies[0], command), vi.spyOn(battle, 'gainEnergy')]
      const form = SkillsInfo.buildNode(undefined, kit, kit, command)?.forms.find(({ title }) => title === ab.name)
      // The first word of the row, such as `+20`. The label is Russian, so the test depends on the
      // language that `afterEach` restores.
      const told = form?.stats.find(([label]) => label === 'Восстановление энергии')?.[1].split(' ')[0]
      battle.act(command, null)
      const brought = gained.mock.calls.map(([, amount]) => `+${amount}`)
      const usual = CHARS[kit].energy ? ['+20', '+30'] : []
      // A card with a row must tell one of the amounts that came. A card without one is at fault
      // just when a usual +20 or +30 came, and then for heroes who have energy at all.
      const lies = told ? !brought.includes(told) : usual.some((amount) => brought.includes(amount))
      return lies ? `${kit} ${command}: ${told}, but ${brought}` : []
    }),
  )
  expect(lies).toEqual([])
})

/** The toughness that a row tells, of three foes in a row with the target in their middle: all that is certain. */
function toughnessTold(row: string, target: string): number {
  // Reads the main number and, after a slash, that of the neighbours. `20 (осн.) / 10 (сосед.)`
  // gives 20 + 2 × 10 = 40, and a plain 20 against all three foes gives 60. An empty row gives 0.
  const [, first, beside = 0] = /^(\d+)(?:.* \/ (\d+))?/.exec(row) ?? [0, 0]
  const [, each, times] = /(\d+) × (\d+)/.exec(row) ?? []
  const bounces = Number(each ?? 0) * Number(times ?? 0)
  // A row that begins with a chain is the chain alone: `10 × 4` is 40. Where a chain stands later
  // in the row, it is added to the main blow.
  return row.startsWith(`${each} ×`) ? bounces : bounces + (target === 'all' ? 3 : 1) * Number(first) + 2 * Number(beside)
}

test('the toughness that a card tells is what the command takes', () => {
  const lies = KITS.flatMap((kit) =>
    commandsAt(kit, 10).flatMap(({ place, ab, kind, stats }) => {
      const row = stats.find(([label]) => label === 'Урон стойкости')?.[1] ?? ''
      // Such a row tells the toughness of a single blow, which can't be compared with the sum.
      if (row.endsWith('за удар')) return []
      const told = toughnessTold(row, ab.target)
      // Bounces and chances differ from seed to seed, so the smallest of twelve results is taken
      // as the part that is certain.
      const taken = Array.from({ length: 12 }, (_, seed) => {
        const battle = new Battle({ party: [hero(kit)], waves: [['quaine:1', 'quaine:1', 'quaine:1']], seed, foeHp: 1e6 })
        battle.start()
        const [u] = battle.allies
        // They stand still for those who miss all others.
        for (const foe of battle.living) Object.assign(foe, { weak: ELEMENT_KEYS, tough: 1e4, maxTough: 1e4, frozen: 1 })
        // Help for an ally goes to the hero itself, and everything else to the middle foe, who has
        // a neighbour on each side.
        useAbility(battle, u, ab, ab.target === 'ally' ? u : battle.living[1], kind)
        // Each foe began with 1e4, far more than a command takes, so none runs out and the
        // difference is the whole loss.
        return battle.enemies.reduce((sum, { tough }) => sum + 1e4 - tough, 0)
      })
      return Math.abs(Math.min(...taken) - told) < 0.01 ? [] : `${place}: ${told}, but ${Math.min(...taken)}`
    }),
  )
  // The stitched neighbour has its share of every blow.
  expect(lies).toEqual(['bredipal "Наживить и пристукнуть": 20, but 30'])
})

/**
 * Each pattern has one group, and that is the number. `matchAll` demands the `g` flag and works on
 * a copy of the pattern, so the shared patterns of `COUNTS` keep no position between calls.
 */
const found = (text: string, pattern: RegExp): number[] => [...text.matchAll(pattern)].map(([, n]) => Number(n))

/** How a text tells the whole numbers of an effect. */
const COUNTS = {
  turns: /(\d+) (?:\p{L}+ )?(?:ход\p{L}*|х\.)(?!\p{L}| дольше)/gu,
  hits: /(?:(?<=×)|(?=\d+ (?:\p{L}+ )?(?:удар|раз|выстрел|отскок|попадан|волн)))(\d+)/gu,
  bounce: /(\d+) (?:\p{L}+ )?(?:отскок|раз)/gu,
  tough: /(?<!до |\d)(\d+) (?:ед\. |урона )?стойкости/gu,
}

test('turns, hits, bounces and toughness are told as the effects have them', () => {
  const lies = KITS.flatMap((kit) =>
    commandsAt(kit, 10).flatMap(({ place, ab, texts }) =>
      texts.flatMap((text) =>
        (Object.keys(COUNTS) as (keyof typeof COUNTS)[]).flatMap((key) => {
          const told = found(text, COUNTS[key])
          // Quiet effects are passed over, and an effect without this count adds nothing.
          const held = ab.fx.flatMap((effect) => (effect.quiet ? [] : (effect[key] ?? [])))
          const untold = held.filter((n) => !told.includes(n))
          // A text may keep silent of one effect, but then it tells no number that none of them has.
          return untold.length && told.some((n) => !held.includes(n)) ? `${place} ${key} ${untold}: ${text}` : []
        }),
      ),
    ),
  )
  expect(lies).toEqual([])
})

/** The numbers of an effect, as a text writes them. */
function numbersOfEffect(effect: AbilityEffect): string[] {
  // Goes through `percent` and `numbersIn`, so the share is rounded and written just as it is when
  // read back from a text.
  const share = (value: number): string => numbersIn(percent(Math.abs(value)))[0]
  const { v = 0, chance = 1, holy = 0, turns = 1, hits = 1 } = effect
  const shares = (
    ['m', 'plusDef', 'def', 'hpM', 'tallyM', 'adj', 'adjDef', 'adjHp', 'adjTally', 'vsSlow', 'vsHalf', 'vuln'] as const
  ).flatMap((key) => effect[key] || [])
  if (holy) shares.push(holy)
  // A chance of 1 is certain and need not be told. In the same way the next line keeps counts
  // above one: a single hit or a single turn asks for no number.
  if (chance < 1) shares.push(chance)
  const counts = [turns, hits].filter((n) => n > 1)
  // Below one in size `v` is a share, otherwise a plain amount, such as 12 of speed. An advance is
  // a share at any size, so its 1 is expected as 100%.
  if (typeof v === 'number' && v) (Math.abs(v) < 1 || effect.k === 'advance' ? shares : counts).push(v)
  return [...shares.map(share), ...counts.map((n) => `${Math.abs(n)}`)]
}

/** How a card names the effects that have no numbers. A new kind of these needs its word here. */
const WORDS: { [K in keyof EffectKinds]?: RegExp } = {
  abyssPrayer: /Лечит/,
  analyze: /Анализ/,
  arrest: /Сигнатуру и Оковы/,
  baifamHot: /./, // Her talent tells it.
  benediction: /Благословение/,
  bind: /связан/,
  blipeforSteal: /адерживает .* продвигает/,
  bloklovarBleed: /Кровотечение/,
  bloklovarFist: /джебов .* апперкот/,
  bloklovarMark: /больше урона/,
  bowstrings: /Тетивы/,
  burden: /Нош[ау]/,
  burnBurst: /Горение на них сразу наносит/,
  caseLoad: /Заряжает/,
  caseShot: /Тратит 1 патрон/,
  cleanse: /нимает .*ослабление/,
  cleanseAll: /с каждого союзника 1 ослабление/,
  cogito: /Вывод/,
  collapse: /без сил/,
  debt: /олжник/,
  dethainStrike: /Детайн/,
  detonate: /сразу срабатывает/,
  dispel: /[Сс]нимает .* усиление/,
  dispelAll: /Снимает со всех врагов/,
  edict: /Указ/,
  field: /[Пп]оле/,
  flower: /Цветок/,
  folly: /Метк[ау] глупости/,
  freeSkill: /не тратит очко/,
  gamagynEnergy: /энергии/,
  gardenBounce: /ещё 6 ударов/,
  gmDrain: /берёт у союзников здоровье/,
  heist: /Снимает .* все усиления/,
  implant: /уязвимость к стихии/,
  inference: /сопротивление цели эффектам/,
  kestrel: /шанса крита/,
  kong: /Закрытый конг/,
  kongEnd: /кончается/,
  maestro: /Вебре выходит/,
  nemokCharge: /заряд/,
  note: /запис|Запис/,
  omen: /энергии/,
  portal: /Портал/,
  purge: /снимает с нечисти/,
  rage: /навык становится усиленным/,
  reinc: /атака усилена/,
  rebozhyxZone: /открывает Зону/,
  sentence: /равным 50% максимума/,
  series: /Серия \+1/,
  seriesFull: /Серия заполняется/,
  seriesReset: /Серия сбрасывается/,
  shackleAll: /Оковы/,
  shozhimTransform: /Розовой Защитницей/,
  squad: /гиноиды .* Зал аплодирует/,
  stance: /меняет стойку/,
  steal: /усиление или щит/,
  stitch: /Стежок/,
  summation: /за каждое ослабление цели/,
  survival: /Реакцию выживания/,
  swordStance: /Добавочный взмах/,
  sync: /Единение/,
  tailRule: /энергии/,
  talisman: /лечит|Лечит/,
  tallyReset: /счёт потерянных HP/,
  taunt: /ровоцирует/,
  loplasInspire: /Вдохновение/,
  redealNotes: /Переносит/,
  toss: /Бросает/,
  vegyxBuff: /усиление таланта/,
  vrakmor: /Усиливает обычную атаку/,
  wet: /мокнут/,
  windfall: /Детайн/,
}

test('a card tells every effect of its command, and a written one no share twice', () => {
  const lies = KITS.flatMap((kit) =>
    commandsAt(kit, 7).flatMap(({ place, ab, texts: [full], notes }) => {
      const told = numbersIn(full)
      // These words come from the lead of `autoAbDescription`, so a text without them was written
      // by hand.
      const written = !full.includes('применяет приём')
      // Without a written text, a debuff is told by its name.
      const effects = ab.fx.filter(({ quiet, k }) => !quiet && (written || k !== 'debuff'))
      const held = effects.flatMap(numbersOfEffect)
      const times = (list: string[], n: string): number => list.filter((other) => other === n).length
      const lacks = effects.flatMap((effect) => {
        const [word, numbers] = [WORDS[effect.k], numbersOfEffect(effect)]
        // An effect with a word in `WORDS` is judged by that word, in the text or in the notes
        // under it. One with neither a word nor numbers is reported by its kind, which shows that
        // a line is needed there.
        if (word || !numbers.length) return word?.test(full + notes) ? [] : effect.k
        // A share must be told as often as the effects hold it: two effects of 30% need it twice.
        // Turns and hits may be told once for several effects.
        return numbers.filter((n) => times(told, n) < (n.endsWith('%') ? times(held, n) : 1))
      })
      // A base chance of 100% is no damage.
      const twice = told.filter((n) => n.endsWith('%') && n !== '100%' && times(told, n) > Math.max(1, times(held, n)))
      return lacks.length || (written && twice.length) ? `${place} lacks ${lacks}, repeats ${twice}: ${full}` : []
    }),
  )
  expect(lies).toEqual([])
})

/** A party with these heroes, in which there is something to mend for everybody, and a bowstring is set. */
function partyWith(ids: readonly string[]): Battle {
  // Repeated names fall out, and at least one place goes to somebody outside `ids`. One hero gets
  // three companions, and four heroes get a fifth, by whom help for everybody can be told from
  // help for the chosen.
  const party = [...new Set([...ids, 'trikeshal', 'fogor', 'kaiskyn', 'hook'])].slice(0, Math.max(4, ids.length + 1))
  const foes = ['quaine:1', 'quaine:1', 'quaine:1']
  const battle = new Battle({ party: party.map((id) => hero(id, { lvl: 1 })), waves: [foes], seed: 1, foeHp: 1e6 })
  battle.start()
  for (const u of battle.allies) {
    // Wounds, no energy and some way to go before the next turn leave room for a heal, a gift of
    // energy or an advance to show. The debuff below is there for a cleanse to remove.
    Object.assign(u, { hp: 1 + Math.floor(u.maxHp / 3), energy: 0, av: 80 })
    u.buffs.push({ s: 'atkP', v: -0.1, turns: 9, name: 'Слабость', debuff: true })
  }
  battle.allies[0].flags.bow = 1
  return battle
}

/** The allies to whom one effect brings something good. */
function reached(battle: Battle, ability: AbilityDef, effect: AbilityEffect, kind: ActionKind): BattleUnit[] {
  // The chosen ally is the second of the party, so help for one ally shows on somebody other than
  // the user.
  const [actor] = battle.allies
  const chosen = ability.target === 'ally' ? battle.allies[1] : battle.living[0]
  const state = ({ hp, maxHp, shield, energy, av, buffs, taunt, flags }: BattleUnit): string =>
    JSON.stringify([
      hp >= maxHp / 3 ? hp : 0,
      maxHp,
      shield,
      energy,
      av,
      taunt,
      buffs.map(({ name }) => name),
      flags.advanceAfter,
    ])
  const before = battle.allies.map(state)
  const targets = resolveTargets(battle, actor, ability, chosen)
  // The targets are found for the whole ability, but one effect is applied, so a change can be
  // laid to that effect. All living foes count as hit, for effects that ask for a hit.
  applyEffects(battle, { actor, ability: { ...ability, fx: [effect] }, kind, targets, hits: new Set(battle.living) })
  return battle.allies.filter((u, i) => state(u) !== before[i])
}

test('what can miss tells its base chance', () => {
  /** The base chances that a battle asks for, and how many the texts tell. */
  const untold = (battle: Battle, use: () => void, texts: string[]): boolean => {
    const asked = vi.spyOn(battle, 'effectChance')
    use()
    // Different values are counted, and just those that the tested hero asks for. Two effects with
    // the same chance may therefore share one mention in the text.
    const chances = new Set(asked.mock.calls.flatMap(([src, , chance]) => (src === battle.allies[0] ? chance : [])))
    return texts.some((text) => (text.match(/базов\S+ шанс/gi)?.length ?? 0) < chances.size)
  }
  const silent = KITS.flatMap((kit) => {
    const abilities = commandsAt(kit, 10).flatMap(({ place, ab, texts }) => {
      const battle = partyWith([kit])
      const [actor] = battle.allies
      const targets = resolveTargets(battle, actor, ab, battle.living[0])
      const use = () => applyEffects(battle, { actor, ability: ab, kind: 'skill', targets, hits: new Set() })
      // A list tells an ability without a written text in key words.
      return untold(battle, use, ab.text ? texts : texts.slice(0, 2)) ? place : []
    })
    // The technique has a text but no card of commands, so it is applied in a fresh party and
    // checked apart.
    const [battle, { text, fx }] = [partyWith([kit]), CHARS[kit].tech]
    return untold(battle, () => applyTech(battle, { charId: kit, fx }), [text]) ? [...abilities, `${kit} technique`] : abilities
  })
  expect(silent, "their texts don't name each «базовый шанс»").toEqual([])
})

const EVERYBODY =
  /[Вв]сех союзник|[Вв]сем союзник|[Вв]се союзник|весь отряд|отряда|[Сс]оюзники|каждого союзника|[Зз]ал аплодирует/

test('a combo attack names those whom its effects help', () => {
  const lies = Object.entries(FUSIONS).flatMap(([id, fusion]) =>
    fusion.fx.flatMap((effect) => {
      const form = buildFusionForm(undefined, fusion.members[0], id, { ...fusion, fx: [effect] })
      const [, text] = form.full.split('\n\n')
      // Kinds that are a hero's own are told by the combo's own text.
      if (text === fusion.text) return []
      const helped = reached(partyWith(fusion.members), fusion, effect, 'fusion')
      // Everybody is meant when help reaches somebody outside the members and at least two in all.
      // Help for the members alone must call each by name and may use no word for the whole party.
      const all = helped.length > Math.max(1, helped.filter(({ charId }) => fusion.members.includes(charId)).length)
      const named = all ? EVERYBODY.test(text) : helped.every(({ name }) => text.includes(name)) && !EVERYBODY.test(text)
      const chosen = text.includes('участника')
      // Besides the names, an empty text fails, and so does a bare 0%, which would come from an
      // effect whose share was not read.
      return text && !/(?<!\d)0%/.test(text) && (named || chosen)
        ? []
        : `${id} ${effect.k} ${helped.map(({ name }) => name)}: ${text}`
    }),
  )
  expect(lies).toEqual([])
})

test('an ability helps those whom its card names', () => {
  const lies = KITS.flatMap((kit) =>
    commandsAt(kit, 10).flatMap(({ place, ab, texts: [, does] }) => {
      // Where no text is written, the name of a buff tells as much as there is to tell.
      const silent = ({ quiet, k }: AbilityEffect): boolean => !!quiet || (k === 'buff' && does.includes('Накладывает усиление'))
      // A fresh party for each effect, or what the first one mended would leave the next nothing
      // to show.
      const helped = ab.fx.flatMap((effect) => (silent(effect) ? [] : [reached(partyWith([kit]), ab, effect, 'skill')]))
      const others = helped.map((units) => units.filter(({ charId }) => charId !== kit).length)
      // A party for one kit has four, so three others helped means the whole party. The text must
      // then say so, and must not say so otherwise.
      const all = others.includes(3)
      return all === EVERYBODY.test(does) && (!Math.max(0, ...others) || /оюзник|отряд|аплодирует/.test(does))
        ? []
        : `${place} ${helped.flat().map(({ name }) => name)}: ${does}`
    }),
  )
  expect(lies).toEqual([])
})

test.each([1, 10, 12])('the flat part of a heal or a shield is told as the battle gives it at trace level %i', (lv) => {
  const lies = KITS.flatMap((kit) =>
    commandsAt(kit, lv).flatMap(({ place, ab, texts, battle }) => {
      // Just `k` and `flat` are handed over, so the result is the flat part without the share, at
      // the hero's level and rounded as in a text.
      const given = ab.fx.flatMap(({ k, flat }) => (flat ? Math.round(healOf(battle, { k, flat }, battle.allies[0])) : []))
      return texts.flatMap((text) => {
        // The lookahead refuses a share: `+ 100 ед.` gives 100, while `+ 10%` gives nothing. The
        // digit in it keeps `+ 105%` from being cut down to 10.
        const told = found(text, /\+ ?(\d+)(?![\d,%])/g)
        const untold = given.filter((n) => !told.includes(n))
        return untold.length && told.some((n) => !given.includes(n)) ? `${place} ${untold}: ${text}` : []
      })
    }),
  )
  expect(lies).toEqual([])
})

/** The amounts that a hero's rules multiply by the hero's level. */
const flatsOfRules = (kit: string): number[] =>
  [...rulesOf(kit).matchAll(/(\w+) \* (?:grow\(|g\b)/g)].map(([, name]) => Number(TUNING[name as keyof typeof TUNING] ?? name))

/** What the technique that shields everybody adds. */
const TECH_SHIELD = 30

test("only what the battle grows with the hero's level grows in a text", () => {
  const lies = KITS.flatMap((kit) => {
    const { bonus = [], eid = [] } = TRACES[kit]
    const unlevelled = [CHARS[kit].tech.text, ...[...bonus, ...eid].map(([, text]) => text)]
    // The same texts at two hero levels, with the trace level held at 10, so a number that differs
    // can only have grown with the hero. They are compared by position.
    const [first, later] = [1, HERO_LVL].map((lvl) =>
      numbersIn([...Object.values(textsAt(kit, 10, lvl)), ...unlevelled.map((text) => growFlats(text, lvl))].join(' ')),
    )
    const flats = [
      ...flatsOfRules(kit),
      ...commandsAt(kit, 10).flatMap(({ ab }) => ab.fx.flatMap(({ flat }) => flat ?? [])),
      ...(CHARS[kit].tech.fx === 'shieldAll' ? [TECH_SHIELD] : []),
    ]
    const grown = flats.map((flat) => `${Math.round(flat * grow(HERO_LVL))}`)
    // A number may stay, or turn into one of the amounts that the rules grow, rounded alike.
    // Anything else is reported with both values.
    return later.flatMap((n, i) => (n === first[i] || grown.includes(n) ? [] : `${kit} ${first[i]} → ${n}`))
  })
  expect(lies).toEqual([])
})

/** Longer than this, a buff lasts through the battle. */
const LASTING = 20

test.each([1, 2, 3, 4, 5])('a cone at superimposition %i tells the numbers and turns that its wearer fights with', (sup) => {
  // `grobrax_p` is a second kit of the hero `grobrax` and has no roster entry of its own, so it
  // can wear no cone here.
  const heroes = KITS.filter((kit) => kit !== 'grobrax_p')
  const game = new Game({ seed: 1 })
  for (const key of heroes) game.state.roster[key] = { ...newRosterEntry(), lvl: 30 }
  const addBuff = vi.spyOn(Battle.prototype, 'addBuff')
  const lies = new Set<string>()
  for (const id of Object.getOwnPropertyNames(CONES)) {
    const { path, sig = '' } = CONES[id]
    // A cone with a known hero in `sig` goes to that hero, another to the first hero of its Path.
    // Without a wearer the cone is skipped.
    const wearer = heroes.find((key) => (CHARS[sig] ? key === sig : CHARS[key].path === path))
    if (!wearer) continue
    game.state.inv.cones = []
    equipCone(game, wearer, Object.assign(game.addCone(id), { sup }).uid)
    // The set matters when the wearer is one of the three companions: the party then has three
    // heroes and no double.
    game.state.party = [...new Set([wearer, 'dashas', 'zibek', 'lablun'])]
    const foes = ['blyhynir:30', 'quaine:30', 'spider:30']
    const battle = new Battle({ party: game.partySpecs(), waves: [foes, foes], seed: sup })
    const [u] = battle.allies
    const text = coneText(id, sup)
    // Shares are brought to the battle's scale: `20%` becomes 0.2, while `3` stays 3. `tells` then
    // allows for the error of floating point.
    const told = numbersIn(text).map((n) => Number.parseFloat(n) / (n.endsWith('%') ? 100 : 1))
    const tells = (value: number): boolean => told.some((n) => Math.abs(n - Math.abs(value)) < 1e-5)
    // The `NaN` stands in when the unit has no cone or no parameters. It equals no told number, so
    // such a cone is reported instead of passing unseen.
    for (const value of u.cone?.p ?? [Number.NaN]) if (!tells(value)) lies.add(`${id} has ${value}: ${text}`)

    // The spy sits on the prototype and still holds the calls of the previous cone's battle. They
    // must go before the start, which may already give buffs.
    addBuff.mockClear()
    battle.start()
    for (let move = 0; move < 40 && !battle.over; move++) autoStep(battle)
    const turnsTold = found(text, COUNTS.turns)
    for (const [, { name, v, turns = LASTING }] of addBuff.mock.calls) {
      if (name !== coneSkill(u)) continue
      // A buff may hold several stacks in one value. A `v` of 0.24 agrees with a text of 8% as
      // three stacks; up to twelve are tried.
      const stacked = LEVELS.some((stacks) => tells(v / stacks))
      if (v && !stacked) lies.add(`${id} gives ${v}: ${text}`)
      // A buff of 20 turns or more, or one without `turns`, counts as lasting and needs no number.
      // A text that tells no turns at all is not held to any either.
      if (turns < LASTING && turnsTold.length && !turnsTold.includes(turns)) lies.add(`${id} lasts ${turns}: ${text}`)
    }
  }
  addBuff.mockRestore()
  expect([...lies]).toEqual([])
})
