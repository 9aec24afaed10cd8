// What the cards make of a fight before it begins, and what they answer when it is over.
import { yurmItem } from '../items/inventory.ts'
import { ADV, ITEMS } from '../items/table.ts'
import { pick } from '../random.ts'
import { yurmDeployed } from '../run/board.ts'
import { joinRun } from '../run/moments.ts'
import { raise } from '../run/raise.ts'
import { yurmOwned, yurmSpecial } from '../special/state.ts'
import { bondOf } from '../tables/bonds.ts'
import { TUN } from '../tables/tuning.ts'
import { UNITS } from '../tables/units.ts'
import type { YurmRun } from '../types.ts'
import { yurmStratOn, yurmStratRollQ, yurmStratTell } from './offers.ts'

const LEAST = 0.1
const HOPE_HP = 0.15
const STARRY = 3
const DECORATED = 3

/** Changes units and items for one fight. Returns what undoes it. */
function dressUp(run: YurmRun): () => void {
  const team = yurmDeployed(run)
  const undo: (() => void)[] = []
  const cheap = team.filter(({ id }) => UNITS[id].cost === 1)
  if (cheap.length && yurmStratOn(run, 'starMove')) {
    const u = pick(run, cheap)
    const { star } = u
    u.star = STARRY
    undo.push(() => {
      u.star = star
    })
  }
  for (const { items = [] } of yurmStratOn(run, 'distinction') ? team : []) {
    const plain = items.length >= DECORATED && items.find(({ id, sp }) => !sp && ITEMS[id].kind === 'adv')
    if (!plain) continue
    plain.sp = true
    undo.push(() => {
      plain.sp = false
    })
  }
  return () => {
    for (const step of undo) step()
  }
}

joinRun({
  dressed(_game, run) {
    return dressUp(run)
  },

  compiled(game, run, spec) {
    const on = (id: string): boolean => yurmStratOn(run, id)
    const hope = on('hope') ? (run.board.on[0]?.uid ?? null) : null
    if (hope !== null) raise(spec, hope, 0, HOPE_HP)
    spec.strat = {
      ids: (run.strats ?? []).map(({ id }) => id),
      bondN: Object.keys(spec.tiers).filter((key) => bondOf(key)?.kind !== 'special').length,
      roleTop: on('roleModel') ? (run.stratSt?.roleModel?.top ?? null) : null,
      hope,
    }
    if (on('kaiskynShow') && 'scholars' in spec.tiers) {
      spec.cats += yurmOwned(game, run, 'kaiskyn').filter(({ star }) => star >= STARRY).length
    }
  },

  foes(_game, run, mods) {
    const { diffPlus = 0 } = run
    mods.hp *= Math.max(LEAST, 1 + TUN.diffHp * diffPlus)
    mods.atk *= Math.max(LEAST, 1 + TUN.diffAtk * diffPlus)
  },

  fought(_game, run, battle) {
    const info = battle.yurmInfo
    if (!info) return
    const [best] = Object.entries(info.dmg).sort(([, a], [, b]) => b - a)
    run.fight!.so = { top500: info.top500, encores: info.encores, top: best ? Number(best[0]) : null }
  },

  paid(game, run, out) {
    const fight = run.fight!
    const { cameo } = yurmSpecial(run)
    if (cameo && out.win && !out.near && out.kind !== 'reward') {
      cameo.gear.push(yurmItem(run, pick(run, ADV)))
      out.bondLines = [...(out.bondLines ?? []), 'Лайдут надел предмет']
    }
    yurmStratTell(run, 'after', (card, state) => card.after(game, run, out, state, fight))
    if (out.strat && out.kind !== 'reward') game.yurmStratQueue(run, yurmStratRollQ(run), 0, run.step + 1)
    const top = fight.so?.top
    if (yurmStratOn(run, 'roleModel') && top) run.stratSt = { ...run.stratSt, roleModel: { top } }
  },
})
