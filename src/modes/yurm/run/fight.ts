// The fight of a node: its battle, and what the board tells of it beforehand.
import type { Battle } from '../../../battle/battle.ts'
import type { Game } from '../../../world/game.ts'
import { NODE, TUN } from '../tables/tuning.ts'
import type { YurmFight, YurmNodePreview, YurmRun } from '../types.ts'
import { yurmCompile } from './compile.ts'
import { foeId, PIGGY } from './foe-entries.ts'
import { yurmCountdown, yurmFoeMods, yurmFoeStars, yurmWaves } from './foes.ts'
import { yurmNodeKind, yurmOpp } from './lifecycle.ts'
import { yurmRun } from './record.ts'
import { yurmInterest, yurmStreakGold } from './shop.ts'

const SEEDS = 1_000_000_000

/** Whom the node sends, by chance. */
function prepare(game: Game, run: YurmRun, branch: number | null): YurmFight {
  const kind = yurmNodeKind(run)
  const mods = yurmFoeMods(game, run, kind, branch)
  const waves = yurmWaves(run, kind)
  const stars = yurmFoeStars(run, waves, kind)
  return { kind, waves, stars, mods, seed: 1 + game.rng.int(SEEDS), branch, replay: false }
}

/** The same fight as if it had not been fought yet. */
const repeated = ({ kind, waves, stars, mods, seed, branch }: YurmFight): YurmFight => ({
  kind,
  waves,
  stars,
  mods,
  seed,
  branch,
  replay: true,
})

/** Begins the fight of the node, or once more the one that was lost, with the team as it stands. Null while another battle is on. */
export function yurmFight(game: Game, branch?: number | null): Battle | null {
  const run = yurmRun(game)
  if (!run || game.fighting()) return null
  const kind = yurmNodeKind(run)
  const opp = yurmOpp(run)!
  const boss = kind === 'boss'
  const again = run.phase === 'replay' ? run.fight : null
  const spec = yurmCompile(game, run, kind)
  const next: YurmFight = again ? repeated(again) : prepare(game, run, branch ?? null)
  const { waves, stars, mods, seed } = next
  Object.assign(spec, {
    waves,
    stars,
    phaseFx: waves.map((_, wave) => (boss ? (opp.fx[wave] ?? null) : null)),
    foeHp: mods.hp,
    spdMul: mods.spd,
    frenzy: mods.frenzy,
    branch: next.branch,
    big: kind === 'reward' ? waves[0].findIndex((foe) => foeId(foe) === PIGGY) : -1,
  })
  run.fight = next
  next.streak0 = run.streak
  run.phase = 'battle'
  const battle = game.startBattle({
    kind: 'yurm',
    waves,
    lvl: TUN.lvl,
    party: spec.party,
    techs: spec.techs ?? [],
    noFlee: true,
    noContact: true,
    boss,
    seed,
    bg: opp.bg[boss ? 1 : 0],
    music: boss ? opp.music : kind === 'reward' ? 'battle' : 'order',
    foeHp: mods.hp,
    foeAtk: mods.atk,
  })
  battle.yurm = spec
  return battle
}

/** What is known of the node before it begins. */
export function yurmPreview(game: Game, run: YurmRun): YurmNodePreview {
  const { node, gold, streak, harvest } = run
  const kind = yurmNodeKind(run)
  const { pay } = NODE[kind]
  return {
    kind,
    opp: yurmOpp(run),
    frenzy: run.frenzy.includes(node),
    strat: run.strat === node,
    harvest: kind === 'reward' && harvest > 0,
    interest: pay ? yurmInterest(game, gold, run) : 0,
    streak: pay ? yurmStreakGold(game, streak + 1) : 0,
    base: pay ? TUN.baseGold : 0,
    countdown: yurmCountdown(game, run, kind),
  }
}
