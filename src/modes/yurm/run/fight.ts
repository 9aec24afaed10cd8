// The fight of a node: its battle, and what the board tells of it beforehand.
import type { Battle } from '../../../battle/battle.ts'
import { extend } from '../../../core/extend.ts'
import { Game } from '../../../world/game.ts'
import { NODE, TUN } from '../tables/tuning.ts'
import type { YurmFight, YurmNodePreview, YurmRun } from '../types.ts'
import { foeId, PIGGY } from './foe-entries.ts'

const SEEDS = 1_000_000_000

/** Whom the node sends, by chance. */
function prepare(game: Game, run: YurmRun, branch: number | null): YurmFight {
  const kind = game.yurmNodeKind(run)
  const mods = game.yurmFoeMods(run, kind, branch)
  const waves = game.yurmWaves(run, kind)
  const stars = game.yurmStars(run, waves, kind)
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

const fight = extend(Game, {
  /** Begins the fight of the node, or once more the one that was lost, with the team as it stands. Null while another battle is on. */
  yurmFight(branch?: number | null): Battle | null {
    const run = this.yurmRun()
    if (!run || this.fighting()) return null
    const kind = this.yurmNodeKind(run)
    const opp = this.yurmOpp(run)!
    const boss = kind === 'boss'
    const again = run.phase === 'replay' ? run.fight : null
    const spec = this.yurmCompile(run, kind)
    const next: YurmFight = again ? repeated(again) : prepare(this, run, branch ?? null)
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
    const battle = this.startBattle({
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
  },

  /** What is known of the node before it begins. */
  yurmPreview(run: YurmRun): YurmNodePreview {
    const { node, gold, streak, harvest } = run
    const kind = this.yurmNodeKind(run)
    const { pay } = NODE[kind]
    return {
      kind,
      opp: this.yurmOpp(run),
      frenzy: run.frenzy.includes(node),
      strat: run.strat === node,
      harvest: kind === 'reward' && harvest > 0,
      interest: pay ? this.yurmInterest(gold, run) : 0,
      streak: pay ? this.yurmStreakGold(streak + 1) : 0,
      base: pay ? TUN.baseGold : 0,
      countdown: this.yurmCountdown(run, kind),
    }
  },
})

type Fight = typeof fight
declare module '../../../world/game.ts' {
  interface Game extends Fight {}
}
