// The battles of a run: what the foes are worth, what a victory brings, and what it leaves of the team.

import type { Battle } from '../../battle/battle.ts'
import type { BattleStart } from '../../world/battle-options.ts'
import { battleKind, type Fought } from '../../world/battles/kinds.ts'
import type { EnemyEnt } from '../../world/field.ts'
import type { Game } from '../../world/game.ts'
import type { QuovRun } from '../../world/state.ts'
import type { QuovBattle } from './battle/table.ts'
import { quovComplete, quovFail } from './end.ts'
import { dropScene } from './leftovers.ts'
import { quovCurioRun, quovUseCurio } from './offers.ts'
import { quovFlush } from './queue.ts'
import { quovDowned, quovHealTeam, quovPartySpecs, quovPaths, quovReviveAll } from './run.ts'
import { curioOf, TUN, worldOf } from './tables.ts'
import type { QuovFoeGroup, RunPathId } from './types.ts'

/** Groups that events call by name. */
const EVENT_FOES: Readonly<Record<string, readonly string[]>> = {
  dazazar: ['dazazar', 'dazazar', 'dazazar'],
  legion: ['trampler', 'reaver', 'eliminator'],
}

/** The first wave of a boss with several is this much weaker. */
const FIRST_WAVE = 2

const atLevel = (ids: readonly string[], lvl: number): string[] => ids.map((id) => `${id}:${lvl}`)

/** What every battle of a run has. The copies restore the team when the battle is fought again. */
const common = (game: Game, { hp, en }: QuovRun) =>
  ({
    kind: 'quov',
    party: quovPartySpecs(game),
    quov: quovBattleOpts(game),
    bg: 'sim',
    noFlee: true,
    noContact: true,
    quovHp: { ...hp },
    quovEn: { ...en },
  }) satisfies BattleStart

/** The Path whose deity speaks up after a victory. */
function aeonAfter(run: QuovRun, open: readonly RunPathId[], elite: boolean): RunPathId | undefined {
  const first = run.wins === 1
  if (run.tut) return first && !open.includes('glaiqua') ? 'glaiqua' : undefined
  const after = elite ? 'elite' : 'first'
  return worldOf(run.world)!.aeons.find((aeon) => aeon.after === after && !open.includes(aeon.path) && (elite || first))?.path
}

/** What curios do for the team after a victory. */
function tendTeam(game: Game, { curios }: QuovRun): void {
  const heal = quovCurioRun(game, 'winHeal')
  if (heal) quovHealTeam(game, heal)
  const helper = curios.find(({ id, broken }) => !broken && curioOf(id)?.run?.winRevive)
  if (!helper || !quovDowned(game).length || !quovUseCurio(game, 'winRevive')) return
  quovReviveAll(game, true)
  game.toast(`Диковина «${curioOf(helper.id)!.name}» подняла павших.`)
}

/** What blessings and curios bring into a battle. */
export function quovBattleOpts(game: Game): QuovBattle {
  const { path, bless, curios } = game.state.quov!
  return { path, bless: bless.map(({ id, lvl }) => ({ id, lvl })), curios: curios.map(({ id, broken }) => ({ id, broken })) }
}

/** Starts the battle with a group that stands in the domain. */
export function quovEncounter(game: Game, ent: EnemyEnt, side?: 'enemy' | 'player' | null): Battle {
  const run = game.state.quov!
  const { g, lvl, waves, elite, boss }: QuovFoeGroup = run.dom.groups[ent.ch]
  const world = worldOf(run.world)!
  const about: BattleStart = { ...common(game, run), ent, lvl, ambush: side ?? null, boss: !!boss }
  if (boss) {
    const first = waves && waves.length > 1 ? lvl - FIRST_WAVE : lvl
    return game.startBattle({
      ...about,
      waves: (waves ?? [g]).map((wave, i) => atLevel(wave, i ? lvl : first)),
      music: world.music,
      foeHp: world.bossHp,
      foeAtk: world.bossAtk,
    })
  }
  const enemies = atLevel(g, lvl)
  return elite
    ? game.startBattle({ ...about, enemies, music: 'boss', foeHp: TUN.eliteHp, foeAtk: world.atk * TUN.eliteAtk })
    : game.startBattle({ ...about, enemies, music: 'battle', foeHp: 1, foeAtk: world.atk })
}

/** A fight that an event asks for: with one of its own groups, or with any of the world's. */
export function quovFight(game: Game, pool: string): Battle {
  const run = game.state.quov!
  const { pools, atk } = worldOf(run.world)!
  const easy = pool === 'dazazar'
  const group = EVENT_FOES[pool] ?? game.rng.pick(pool === 'normal' ? pools.normal : pools.elite)
  const lvl = run.dom.lvl + 1
  return game.startBattle({
    ...common(game, run),
    quovFight: true,
    enemies: atLevel(group, lvl),
    lvl,
    music: 'boss',
    foeHp: easy ? 1 : TUN.eliteHp,
    foeAtk: easy ? atk : atk * TUN.eliteAtk,
  })
}

function won(game: Game, { ctx: { ent, o }, out }: Fought, run: QuovRun): void {
  run.wins++
  const group = ent && run.dom.groups[ent.ch]
  const hard = !!(group?.elite || o.quovFight)
  const base = group?.boss ? 0 : hard ? TUN.fragElite : TUN.fragWin
  out.frag = Math.round(base * (1 + (quovCurioRun(game, 'fragP') ?? 0)))
  run.frag += out.frag
  if (ent) {
    ent.dead = true
    run.dom.done[ent.ch] = true
    if (ent.ch === '1') run.dom.cleared = true
  }
  tendTeam(game, run)
  if (group?.boss) {
    run.queue = []
    quovComplete(game)
    return
  }

  run.queue ??= []
  if (!o.quovFight) {
    const aeon = aeonAfter(run, quovPaths(game), hard)
    if (aeon) run.queue.push({ type: 'script', name: `quov_aeon_${aeon}` })
    if (hard) {
      run.elites++
      run.queue.push(
        { type: 'ui', ui: 'quov_bless', opts: [], rar: 3, why: 'Элита повержена' },
        { type: 'ui', ui: 'quov_curio', opts: [], why: 'Награда за элиту' },
      )
    } else if (!aeon) run.queue.push({ type: 'ui', ui: 'quov_bless', opts: [], why: 'Победа в бою' })
  }
  quovFlush(game)
}

// The wounds of a run stay in the run.
battleKind('quov', {
  wounds: false,
  meals: true,
  pays: null,
  counts: ['seen', 'beaten', 'training'],
  left() {},
  ended(game, fought) {
    const run = game.state.quov!
    for (const { key, hp, energy } of fought.result.allies) {
      if (!run.team.includes(key)) continue
      run.hp[key] = Math.max(0, hp)
      run.en[key] = energy
    }
    if (fought.out.win) won(game, fought, run)
    else {
      fought.out.quovFail = !run.tut
      // Nothing leads back into the event that cost the run.
      if (!run.tut) dropScene(game)
    }
  },
  defeat: {
    // Only the first test can be taken again.
    again(game, { o }) {
      const run = game.state.quov
      if (!run?.tut) {
        quovFail(game)
        return false
      }
      Object.assign(run, structuredClone({ hp: o.quovHp, en: o.quovEn }))
      game.startBattle(o)
      return true
    },
    leave: (game) => quovFail(game),
  },
})

declare module '../../world/battles/kinds.ts' {
  interface BattleKinds {
    /** A fight within a blessing run. */
    quov: true
  }
}
declare module '../../world/battle-options.ts' {
  interface BattleStart {
    /** A fight that an event of the run asked for. */
    quovFight?: boolean
    /** The run's hit points and energy from before it. */
    quovHp?: Readonly<Record<string, number | null>>
    quovEn?: Readonly<Record<string, number>>
  }
  interface BattleOutcome {
    /** Fragments won in a run. */
    frag?: number
    /** The defeat ends the run. */
    quovFail?: boolean
  }
}
