// How the goals watch a run.

import { yurmRec } from '../items/inventory.ts'
import { ITEMS } from '../items/table.ts'
import { joinRun } from '../run/moments.ts'
import { yurm } from '../run/record.ts'
import { MODES } from '../tables/tuning.ts'
import type { YurmItem } from '../types.ts'
import {
  yurmEv,
  yurmFlag,
  yurmGoals,
  yurmGuideCheck,
  yurmGuideHeroes,
  yurmProfitCheck,
  yurmProgressOf,
  yurmTracked,
} from './goals.ts'
import type { GoalEvent } from './types.ts'

/**
 * Tiers count from 0, so 2 is the third step.
 */
const TOP_TIER = 2
/**
 * Branches count from 0 as well: 2 and 3 are III and IV.
 */
const HARD_BRANCHES = [2, 3]
const HARDEST = 3
const PRISMS = 3
const STREAK = 5
const LAST_RANK = 8

const DIAMONDS = ['red', 'blue']
/**
 * Both projectors raise the same counter, and a tool that isn't listed here counts for nothing.
 */
const TOOLS: Readonly<Record<string, GoalEvent>> = {
  keyP: 'keyP',
  furnace: 'furnace',
  projector: 'projector',
  pprojector: 'projector',
}

const kindOf = ({ id }: Pick<YurmItem, 'id'>) => ITEMS[id]?.kind

joinRun({
  /** Items are wanted for whomever the player is after, too, not for the team alone. */
  wanted: (game, run) => [...yurmTracked(run).heroes, ...yurmGuideHeroes(game)],

  combined(game, run, used, made) {
    const diamond = used.some(({ id }) => DIAMONDS.includes(id))
    // One combination counts once, however many diamonds went in.
    if (diamond && made.some((item) => kindOf(item) === 'emblem' || item.id === 'gem')) yurmEv(game, 'diaCraft')
    // Heroes of the applied line-up don't count here, unlike in `wanted` above.
    const wanted = yurmTracked(run).heroes.flatMap((id) => yurmRec(id))
    if (made.some((item) => kindOf(item) === 'adv' && wanted.includes(item.id))) yurmEv(game, 'trackAdv')
  },

  toolUsed(game, _run, tool) {
    const event = TOOLS[tool]
    if (event) yurmEv(game, event)
  },

  paid(game, run, out) {
    const { kind, win, echoes, interest } = out
    if (kind === 'reward') return
    const { tiers = {}, branch = null, near } = run.fight ?? {}
    const prog = yurmProgressOf(run)
    // Branch 0 is a real branch, so the comparison has to be with null and not by truthiness.
    const met = win && kind === 'enc' && branch !== null
    if (win && Object.values(tiers).some((tier) => tier >= TOP_TIER)) yurmEv(game, 'goldWins')
    if (met && HARD_BRANCHES.includes(branch)) yurmEv(game, 'encHard')
    // Echoes count for lost fights too, and so does the interest below.
    if (echoes) prog.echoes = (prog.echoes ?? 0) + echoes
    const prisms = run.strats?.filter(({ q }) => q === 'p').length ?? 0
    if (met && branch === HARDEST && !near && prisms >= PRISMS) prog.encIV = true
    if (win) {
      // The streak must already include this win: a run at 4 arrives here with 5.
      prog.streakMax = Math.max(prog.streakMax ?? 0, run.streak)
      if (run.streak >= STREAK) yurmFlag(game, 'streak5')
    }
    if (interest) yurmEv(game, 'interest', interest)
  },

  fought(_game, run, battle) {
    const { yurm: spec, yurmInfo: info } = battle
    if (!spec || !info) return
    const prog = yurmProgressOf(run)
    prog.days = (prog.days ?? 0) + info.days
    // Set, not added up, because one battle has to bring the encores. With three planes the last
    // has index 2.
    if (spec.kind === 'boss' && spec.plane === MODES[run.mode].planes.length - 1) prog.finalEnc = info.encores
  },

  closed(game, run, summary, cleared) {
    const { cnt } = yurmGoals(game)
    if (cleared) yurmEv(game, run.mode === 'quick' ? 'winQuick' : 'winStd')
    // This has to happen before `yurmProfitCheck`, which reads the row for 'a8row'. Lower ranks
    // neither extend nor break it.
    if (run.tier >= LAST_RANK) cnt.a8streak = cleared ? (cnt.a8streak ?? 0) + 1 : 0
    summary.profit = yurmProfitCheck(game, run, summary)
    // The history must already begin with this run, or the tasks would be put on another one.
    yurm(game).hist[0].profit = summary.profit
    // Needed even though `yurmEv` checks as well: a lost run raises no event, and finished links
    // may have become enough meanwhile.
    yurmGuideCheck(game)
  },
})
