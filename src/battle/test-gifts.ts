// What bonus abilities and eidolons change: the same short fights are fought with and without them, and whatever number is then
// another one is kept. `gift-numbers.test.ts` holds the cards against these numbers.
// A percentage that is off by one is found in nine cards of ten, a small count in six.
import { UNHOLY } from '../core/content/foes.ts'
import { CHARS } from '../core/content/heroes.ts'
import { gainKarma } from '../packs/fours/mitolar/rules.ts'
import type { AllySpec } from '../world/battle-options.ts'
import { useAbility } from './abilities/abilities.ts'
import { doBreak } from './abilities/breaks.ts'
import { reviveAlly } from './abilities/defeat.ts'
import { tryFreeze } from './abilities/statuses.ts'
import { Battle } from './battle.ts'
import { answerHits, enemyAction, enemyTurn } from './foes/foes.ts'
import { alive, atkOf, defOf, spdOf, sv } from './stats.ts'
import { followUps, outOfTurn } from './turns/after.ts'
import { autoStep } from './turns/auto.ts'
import { abilityFor, type Command, setSkill } from './turns/commands.ts'
import { step, summonTurn } from './turns/turns.ts'
import { endTurn, startTurn } from './turns/unit-turn.ts'
import type { BattleUnit } from './unit.ts'

/** So large that flat parts vanish, and so different that an amount tells of which stat it is a share. */
const SIZES = { hp: 1e6, atk: 2e5, def: 3e5 }

type Numbers = Map<string, number[]>
/**
 * Whichever map this points to receives the notes of the patched battle methods, so only one fight
 * can be recorded at a time. `fought` puts a fresh map here before each fight.
 */
let noted: Numbers = new Map()

/**
 * Records numbers only, in the order in which they come. Objects and arrays are walked two levels
 * deep, with the key added to the tag. Anything with a `side` is skipped, which keeps whole units
 * out of the notes.
 */
function note(tag: string, value: unknown, depth = 0): void {
  if (typeof value === 'number') {
    const list = noted.get(tag)
    if (list) list.push(value)
    else noted.set(tag, [value])
    // A large amount is noted again as a share of each stat: 50000 gives 0.05 of `hp`, 0.25 of
    // `atk` and 0.1667 of `def`. Passing depth 2 keeps a share from being divided again.
    if (depth < 2 && Math.abs(value) > 1e3)
      for (const [stat, size] of Object.entries(SIZES)) note(`${tag}/${stat}`, value / size, 2)
  } else if (value && typeof value === 'object' && depth < 2 && !('side' in value)) {
    for (const [key, inner] of Object.entries(value)) note(`${tag}.${key}`, inner, depth + 1)
  }
}

const WATCHED = 'hit heal giveShield addBuff addDot effectChance gainEnergy gainSp hasten advance delay'.split(' ')

/** From now on these operations are told on. */
export function watchBattles(): void {
  // The methods are replaced on the prototype and stay replaced, so this is to be called once: a
  // second call would wrap the wrappers and note each number twice.
  const operations = Battle.prototype as unknown as Record<string, (...args: unknown[]) => unknown>
  for (const name of WATCHED) {
    const operation = operations[name]
    operations[name] = function (this: Battle, ...args: unknown[]) {
      // Buffs are told apart by their stat, or else numbers of unrelated buffs would be compared
      // with each other in `between`.
      const tag = name === 'addBuff' ? `buff ${(args[1] as { s: string }).s}` : name
      // Arguments are noted before the operation runs, as they were handed over, so nothing it
      // does to them can show here.
      for (const [i, arg] of args.entries()) note(`${tag} ${i}`, arg)
      return operation.apply(this, args)
    }
  }
  // For these the answer matters and not the arguments. It is filed under the first argument, the
  // name of what was asked.
  for (const name of ['ask', 'sum', 'times']) {
    const asked = operations[name]
    operations[name] = function (this: Battle, ...args: unknown[]) {
      const answer = asked.apply(this, args)
      note(`answer ${args[0]}`, answer)
      return answer
    }
  }
}

/** Friends who bring in what some heroes' gifts ask for. */
const FRIENDS: Record<string, string[]> = {
  tiboth: ['gamagyn', 'blainupan', 'brokefas'],
  gamagyn: ['tiboth', 'blainupan', 'kaiskyn'],
  blainupan: ['brokefas', 'tiboth', 'gamagyn'],
  loplas: ['kaiskyn', 'klehogyth', 'hook'],
  zyzeth: ['gladryn', 'hook', 'brokefas'],
}
/**
 * One more than the three friends that `make` takes, so that three remain when the hero is one of
 * these.
 */
const USUAL = ['hook', 'kaiskyn', 'brokefas', 'vaiho']

/** What the heroes of the day have gathered already. */
const RICHES = {
  ...{ apo: 4, caseShots: 2, charge: 5, chant: 3, counters: 3, ecstasy: 6, enhanced: true, frost: 6, karma: 5, lpInsp: 2 },
  ...{ magma: 8, oneMore: true, pidrazem: 3, scales: 3, series: 3, shinra: 2, shiny: 2, star: 2, steady: 2, tier: 3 },
  ...{ trill: true, volley: true, will: 4 },
}

/** How things stand when the fight begins. */
const STANDS = {
  fresh() {},
  /** The foes are weak to everything and bear everything. */
  worn({ allies: [u], living }: Battle) {
    for (const foe of living) {
      Object.assign(foe, { weak: [u.elem, 'fire', 'wind', 'phys', 'ice', 'imag'], tough: 50 })
      foe.dots = (['burn', 'shock', 'shear', 'bleed'] as const).map((type) => ({
        type,
        dmg: SIZES.atk,
        turns: 2,
        src: u,
        stacks: 1,
      }))
      // Pushed straight into the list and not through `addBuff`, which is watched. The setup is
      // the same in both fights, so it cancels out in `between`.
      for (const name of ['a', 'b', 'c']) foe.buffs.push({ s: 'spdP', v: -0.1, turns: 9, name, debuff: true, src: u })
      foe.buffs.push({ s: 'atkP', v: 0.1, turns: 9, name: 'd' }, { s: 'atkP', v: 0.1, turns: 9, name: 'e' })
    }
  },
  broken(battle: Battle) {
    STANDS.worn(battle)
    // The 45% of health holds only in fights without a `share`; otherwise `fought` sets the health
    // again after this.
    for (const foe of battle.living)
      Object.assign(foe, { broken: true, tough: 0, hp: foe.maxHp * 0.45, frozen: 1, id: UNHOLY[0] })
  },
  rich(battle: Battle) {
    STANDS.worn(battle)
    const [u] = battle.allies
    // The hero gets all of these flags, whoever it is. Both fights start with the same ones, so
    // only what a gift makes of them shows as a difference.
    Object.assign(u.flags, RICHES)
    Object.assign(u.base, { breakE: 3, critR: 1 })
    for (const ally of battle.allies) {
      ally.buffs.push({ s: 'atkP', v: -0.1, turns: 5, name: 'a', debuff: true })
      Object.assign(ally, { shield: 1e3, shieldT: 2 })
    }
    for (const foe of battle.living) Object.assign(foe.flags, { th: 42 })
  },
  keen({ allies: [u] }: Battle) {
    u.base.critR = 1
  },
}

/**
 * Uses an ability without going through `battle.act`: turn and phase are set by hand and `paid` is
 * told here. A fallen unit does nothing, so a scene may go on after its hero has died.
 */
export function use(battle: Battle, command: Command, by = battle.allies[0], chosen?: BattleUnit): void {
  if (!alive(by)) return
  battle.current = by
  battle.phase = 'input'
  const choice = abilityFor(battle, by, command)
  battle.tell('paid', by, choice)
  // Without a chosen target, an ability for an ally goes to the friend in second place, any other
  // to the second living foe.
  const aimed = choice.ab.target.startsWith('ally') ? battle.allies[1] : battle.living[1]
  useAbility(battle, by, choice.ab, chosen ?? aimed, choice.kind)
}

function strike(battle: Battle, struck: readonly BattleUnit[], share = 0.1): void {
  const [foe] = battle.living
  battle.current = null
  // Noted before the blows, since these may use up the very shields that `answerHits` is to be
  // told of.
  const shielded = struck.filter(({ shield }) => shield)
  enemyAction(battle, foe, { n: 'Удар', t: 'self' })
  // The multiplier is 0, so the raw amount alone makes the blow: a share of 0.1 is 100000, a tenth
  // of the health in `SIZES`.
  for (const u of struck) battle.hit(foe, u, 0, { raw: SIZES.hp * share, kind: 'enemy' })
  answerHits(battle, foe, struck, shielded)
  battle.cleanup()
}

/**
 * A whole turn in which nothing is done: what happens at its start and at its end shows without an
 * ability in between. Summons have a turn of their own kind.
 */
function turn(battle: Battle, u: BattleUnit): void {
  battle.current = null
  if (u.summon) return summonTurn(battle, u)
  startTurn(battle, u)
  endTurn(battle, u)
}

/**
 * A thousand times the health in `SIZES`, so that it kills through shields and reductions of
 * ordinary size.
 */
const fells = (battle: Battle, u: BattleUnit) => battle.hit(battle.living[0], u, 0, { raw: 1e9, isDot: true })

function breaks(battle: Battle, u: BattleUnit): void {
  battle.beginAction(u, 'skill')
  doBreak(battle, u, battle.living[1], u.elem)
  battle.endAction()
  followUps(battle)
}

type Step = (battle: Battle, u: BattleUnit, friend: BattleUnit) => void

/**
 * The words of `SCENES` are keys of this table. `fought` passes over a word that isn't here, so a
 * misspelt one would go unnoticed.
 */
const STEPS: Record<string, Step> = {
  basic: (battle) => use(battle, 'basic'),
  skill: (battle) => use(battle, 'skill'),
  skill2(battle, u) {
    setSkill(battle, u, 1)
    use(battle, 'skill')
  },
  skill3(battle, u) {
    setSkill(battle, u, 2)
    use(battle, 'skill')
  },
  ult: (battle) => use(battle, 'ult'),
  friendBasic: (battle, _u, friend) => use(battle, 'basic', friend, battle.living[1]),
  friendSkill: (battle, _u, friend) => use(battle, 'skill', friend, battle.living[1]),
  friendUlt(battle, _u, friend) {
    // The turn belongs to a third ally, so the friend's ultimate comes in the middle of somebody
    // else's turn.
    Object.assign(battle, { phase: 'input', current: battle.allies[2] })
    friend.energy = friend.maxEnergy
    battle.ult(friend)
  },
  // Nobody is really hit: the second foe is only reported as struck, which is enough for whatever
  // answers an attack out of turn.
  friendFollows: (battle, _u, friend) => outOfTurn(battle, friend, { name: '' }, () => [battle.living[1]]),
  helped: (battle, u, friend) => battle.tell('aided', u, friend),
  /** The next blow kills. */
  dying({ living }) {
    for (const foe of living) foe.hp = 1
  },
  /** The foes are about to lose the upper half of their health. */
  crossing(battle) {
    battle.crossed.add(battle.living[1])
    followUps(battle)
  },
  struck: (battle) => strike(battle, battle.allies),
  friendStruck: (battle, _u, friend) => strike(battle, [friend]),
  smashed: (battle) => strike(battle, battle.allies, 0.4),
  breaks,
  friendBreaks: (battle, _u, friend) => breaks(battle, friend),
  falls: fells,
  friendFalls: (battle, _u, friend) => fells(battle, friend),
  friendRises: (battle, u, friend) => reviveAlly(battle, friend, u),
  turn: (battle, u) => turn(battle, u),
  turns: (battle) => battle.allies.forEach((u) => void turn(battle, u)),
  foes: (battle) => battle.living.forEach((foe) => void enemyTurn(battle, foe)),
  // Goes over a copy, because a turn may add summons or take them away.
  summons: (battle) => [...battle.summons].forEach((u) => void turn(battle, u)),
  iced(battle, u, friend) {
    for (const ally of [u, friend]) tryFreeze(battle, battle.living[0], ally, 1)
    battle.addDot(battle.living[0], u, 'burn', 1, 2)
  },
  chains(battle, u) {
    gainKarma(battle, u, 99)
    followUps(battle)
  },
  auto(battle) {
    battle.current = null
    step(battle)
    for (let move = 0; move < 20 && !battle.over; move++) {
      // Energy is filled at moves 0, 6, 12 and 18, and skill points come before each move, so that
      // ultimates and skills keep coming up within the 20 moves.
      if (move % 6 === 0) for (const ally of battle.allies) ally.energy = ally.maxEnergy
      battle.gainSp(2)
      autoStep(battle)
    }
  },
}

/** The commonest first: a fight is over for a card as soon as all of its numbers have been seen. */
const SCENES = `, basic, skill, ult, skill basic, ult basic, dying basic, dying skill, dying ult, struck, friendStruck, turns,
  skill struck, skill turns foes, ult summons turns foes, ult turns summons summons, breaks, friendBreaks friendBreaks,
  falls turn, skill friendFalls, friendFalls friendRises, friendFalls ult, iced, skill iced,
  friendUlt basic skill basic, turn friendBasic, skill friendBasic friendSkill friendBasic, ult dying friendBasic,
  skill dying friendBasic, friendFollows, crossing, chains, skill2 basic, skill3, ult skill3, helped basic turn helped,
  ult smashed, skill smashed, basic basic basic, ult skill basic basic basic, ult friendStruck struck struck, auto`.split(/,\s*/)

function make(id: string, on: readonly string[], eid: number, tech: boolean): Battle {
  // `more` is spread last, so it replaces the defaults. That is how the hero alone gets bonus
  // abilities and eidolons, while friends have none unlocked.
  const spec = (charId: string, more: Partial<AllySpec> = {}): AllySpec => {
    const tr = { basic: 6, skill: 10, ult: 10, talent: 10, on: [] }
    const stats = { ...SIZES, spd: 100, critR: 0, ehr: 0 }
    return { key: charId, charId, lvl: 1, energy: CHARS[charId].energy / 2, tr, stats, ...more }
  }
  const friends = (FRIENDS[id] ?? USUAL.filter((other) => other !== id)).slice(0, 3)
  const own = spec(id, { eid, tr: { basic: 6, skill: 10, ult: 10, talent: 10, on: [...on] } })
  // The `t_storm` row must have been added to the foes before, as `useDummies` does. With their
  // health multiplied by a million the foes outlast the blows, unless a step such as `dying`
  // lowers it.
  const battle = new Battle({
    party: [own, ...friends.map((other) => spec(other))],
    waves: [Array(4).fill('t_storm'), Array(2).fill('t_storm')],
    ...{ lvl: 1, foeHp: 1e6, techs: tech ? [{ charId: id, fx: CHARS[id].tech.fx }] : [] },
  })
  // Luck is the same whatever is asked of it.
  const chance = (p: number) => {
    note('luck', p)
    // A threshold and no draw: 0.19 always fails and 0.2 always succeeds.
    return p >= 0.2
  }
  const luck = {
    chance,
    int: (n: number) => Math.floor(n / 2),
    pick: <T>(list: readonly T[]) => list[Math.floor(list.length / 2)],
  }
  return Object.assign(battle, { rng: Object.assign(() => 0.2, luck, { state: () => 0 }) })
}

/**
 * The state at the end of a fight, mostly as shares of the sizes, so that a gift's percentage can
 * show directly as a difference.
 */
function look(battle: Battle): void {
  note('points', battle.sp)
  for (const u of [...battle.allies, ...battle.enemies, ...battle.summons]) {
    // The foes are all alike, so the index is needed to keep their numbers apart.
    const who = `${u.side} ${u.idx} ${u.id}`
    const { energy, shieldT, tough, hp, maxHp, shield } = u
    note(who, {
      energy,
      shieldT,
      tough,
      hp: hp / SIZES.hp,
      left: hp / maxHp,
      shield: shield / SIZES.def,
      av: (u.av * spdOf(u)) / 1e4,
    })
    note(who, { atk: atkOf(u) / SIZES.atk, def: defOf(u) / SIZES.def, spd: spdOf(u) / u.base.spd, aggro: sv(u, 'aggro') })
    for (const { name, s, v, turns } of u.buffs) note(`${who} ${name} ${s}`, { v, turns })
    for (const { type, dmg, turns } of u.dots) note(`${who} ${type}`, { dmg: dmg / SIZES.atk, turns })
    note(`${who} flags`, u.flags)
  }
}

/** The numbers of one fight. With `share`, everybody has so much health when it begins. */
function fought(id: string, on: readonly string[], eid: number, stand: Stand, scene: string, share?: number): Numbers {
  // Must come before `make`, or what is noted while the battle is set up would land in the map of
  // the fight before, which the caller still holds.
  noted = new Map()
  // The technique is used only in the empty scene, the one without steps.
  const battle = make(id, on, eid, !scene)
  const wound = (): void => {
    if (share) for (const u of [...battle.allies, ...battle.enemies]) u.hp = Math.round(u.maxHp * share)
  }
  wound()
  battle.start()
  battle.phase = 'input'
  STANDS[stand](battle)
  // Done a second time because the start of the battle and the stand may have changed health
  // since.
  wound()
  const [u, friend] = battle.allies
  // The empty scene splits into one empty word, which has no step, so that fight is only begun and
  // looked at.
  for (const step of scene.split(' ')) if (!battle.over) STEPS[step]?.(battle, u, friend)
  for (const event of battle.drain()) if (event.t === 'dmg' && event.v > 1e3) note(`blow ${event.u.side} ${event.u.idx}`, event.v)
  look(battle)
  return noted
}

type Stand = keyof typeof STANDS
/**
 * All scenes of one stand come before the next stand, so the plain `fresh` fights are tried first.
 */
const PLACES = (Object.keys(STANDS) as Stand[]).flatMap((stand) => SCENES.map((scene) => [stand, scene] as const))

/** What differs between two fights: new numbers, differences, and shares by which one is larger. */
function between(before: Numbers, after: Numbers): Set<string> {
  const found = new Set<string>()
  // Sign is dropped and four decimals are kept: a loss of 0.1 and a gain of 0.1 are both "0.1000".
  // Numbers looked for must therefore not be negative.
  const find = (v: number) => void found.add(Math.abs(v).toFixed(4))
  for (const tag of new Set([...before.keys(), ...after.keys()])) {
    const [old, now] = [before.get(tag) ?? [], after.get(tag) ?? []]
    // Each old number can be matched once: from [5, 5] to [5, 7, 5] only 7 is new, but from [5] to
    // [5, 5] the second 5 is.
    const rest = [...old]
    for (const v of now) {
      const at = rest.indexOf(v)
      if (at < 0) find(v)
      else rest.splice(at, 1)
    }
    // With unequal lengths the positions no longer correspond, so only the difference in count is
    // kept: three notes before and five after give 2.
    if (old.length !== now.length) find(now.length - old.length)
    else {
      for (const [i, v] of now.entries()) {
        if (v === old[i]) continue
        find(v - old[i])
        // From 100 to 115 this gives 0.15, after the line above has given 15. An old value of 0
        // has no ratio and is left out.
        if (old[i]) find(v / old[i] - 1)
      }
    }
  }
  return found
}

/** What a hero has: bonus abilities and the number of eidolons. */
type Standing = readonly [on: readonly string[], eid: number]

/** Which of these numbers make no difference between a hero without a gift and one who has it. */
export function unseen(id: string, without: Standing, having: Standing, numbers: readonly number[], share?: number): number[] {
  let left = [...numbers]
  for (const [stand, scene] of PLACES) {
    // Two whole fights for each place, alike in all but the gift. Unless `watchBattles` has been
    // called, only luck, blows and the final state are compared.
    const seen = between(fought(id, ...without, stand, scene, share), fought(id, ...having, stand, scene, share))
    left = left.filter((n) => !seen.has(n.toFixed(4)))
    // Stopping here saves most of the time; only a number that is never seen costs the fights of
    // every place.
    if (!left.length) break
  }
  return left
}
