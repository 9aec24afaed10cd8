// What the scripts of a run can do and ask.
import { inRussian } from '../../core/english/switch.ts'
import { extend } from '../../core/extend.ts'
import { Game } from '../../world/game.ts'
import { energyOf } from '../../world/roster/health.ts'
import type { StepKinds } from '../../world/script.ts'
import type { QuovRun } from '../../world/state.ts'
import { quovFight } from './battles.ts'
import { quovUnlockPathBond } from './bond/rules.ts'
import { quovComplete } from './end.ts'
import { quovAddBless, quovAddCurio, quovCurioOffer, quovEnhanceRandom, quovOffer } from './offers.ts'
import { NO_CHOICE } from './queue.ts'
import { quovDowned, quovHpOf, quovPaths, quovTeam } from './run.ts'
import { quovCost } from './shop.ts'
import { blessingOf, curioOf, isRunPath, PATHS } from './tables.ts'
import { cosmicChange } from './told.ts'
import type { Rarity } from './types.ts'

type Step = StepKinds['quov']
/** How a payment, a bet or a swap ended. */
export type LastWord = 'ok' | 'poor' | 'curio' | 'frag' | 'none'

const SOLD = 60

/** Shows a choice of the event. Without cards it becomes fragments, and the script goes on. */
function ask(game: Game, run: QuovRun, choice: { ui: string; opts: string[]; why: string; enh?: boolean }): boolean {
  if (!choice.opts.length) {
    run.frag += NO_CHOICE
    return false
  }
  game.pending = { type: 'ui', ...choice }
  return true
}

/** Each answers true when the script has to wait. */
const OPS: Readonly<Record<string, (game: Game, run: QuovRun, step: Step) => boolean | undefined>> = {
  frag(game, run, { n = 0 }) {
    const change = Math.max(n, -run.frag)
    run.frag += change
    if (change && !game.skipping) game.toast(cosmicChange(change))
  },
  hp(game, run, { v = 0 }) {
    for (const key of quovTeam(game)) {
      const { cur, max } = quovHpOf(game, key)
      if (cur > 0) run.hp[key] = Math.max(1, Math.min(max, Math.round(cur + max * v)))
    }
  },
  bless(game, run, { rar, path, enh, why = 'Событие' }) {
    const of = path === 'own' ? run.path : path && isRunPath(path) ? path : undefined
    const opts = quovOffer(game, { rar: rar as Rarity | undefined, path: of })
    return ask(game, run, { ui: 'quov_bless', opts, why, enh: !!enh })
  },
  pay(game, run, { n = 0, trade }) {
    const price = trade ? quovCost(game, n, 'trade') : n
    game.quovLast = run.frag < price ? 'poor' : 'ok'
    if (game.quovLast === 'ok') run.frag -= price
  },
  curio(game, run, { id, why = 'Событие' }) {
    if (!id) return ask(game, run, { ui: 'quov_curio', opts: quovCurioOffer(game), why })
    if (quovAddCurio(game, id)) game.toast(`Диковина: ${curioOf(id)!.name}`)
  },
  enhance(game, _run, { n = 1 }) {
    const done = quovEnhanceRandom(game, n)
    if (done) game.toast(`Усилено благословений: ${done}`)
  },
  unlock(game, _run, { path = '' }) {
    const open = quovPaths(game)
    if (!isRunPath(path) || open.includes(path)) return
    open.push(path)
    quovUnlockPathBond(game, path)
    game.toast(`Открыт Путь «${PATHS[path].name}» в Зебрер`)
  },
  bank(_game, run, { n = 0 }) {
    if (run.frag < n) return
    run.frag -= n
    run.bank += 2 * n
  },
  lottery(game, run, { cost = 0 }) {
    if (run.frag < cost) {
      game.quovLast = 'poor'
      return
    }
    run.frag -= cost
    run.lotto = (run.lotto ?? 0) + 1
    const drawn = game.rng()
    let won: LastWord = drawn < 0.45 ? 'curio' : drawn < 0.75 ? 'frag' : 'none'
    if (won === 'curio') {
      const [curio] = quovCurioOffer(game)
      if (curio) quovAddCurio(game, curio)
      else won = 'frag'
    }
    if (won === 'frag') run.frag += 3 * cost
    game.quovLast = won
  },
  swap(game, run) {
    const rarityOf = (id: string): number => blessingOf(id)?.rar ?? 3
    const [least] = run.bless.filter(({ id }) => rarityOf(id) < 3).sort((a, b) => rarityOf(a.id) - rarityOf(b.id))
    const [better] = least ? quovOffer(game, { rar: (rarityOf(least.id) + 1) as Rarity }) : []
    // Nothing is given away for nothing.
    game.quovLast = better ? 'ok' : 'none'
    if (!better) return
    run.bless.splice(run.bless.indexOf(least), 1)
    quovAddBless(game, better)
  },
  sell(game, run) {
    game.quovLast = run.bless.length ? 'ok' : 'none'
    if (!run.bless.length) return
    const [{ id }] = run.bless.splice(game.rng.int(run.bless.length), 1)
    run.frag += SOLD
    game.toast(`Продано: «${blessingOf(id)?.name ?? id}», +${SOLD} фрагментов`)
  },
  energy(game, run, { v = 0 }) {
    for (const key of quovTeam(game)) run.en[key] = Math.min(energyOf(game, key).max, (run.en[key] ?? 0) + v)
  },
  fight(game, _run, { pool = 'elite' }) {
    game.skipping = false
    quovFight(game, pool)
    return true
  },
  reward(_game, run, { rar = 3, curio, why: said = 'Награда' }) {
    run.queue ??= []
    // It may be shown in another language than it was promised in.
    const why = inRussian(said)
    run.queue.push({ type: 'ui', ui: 'quov_bless', opts: [], rar: rar as Rarity, why })
    if (curio) run.queue.push({ type: 'ui', ui: 'quov_curio', opts: [], why })
  },
  done(_game, run) {
    run.dom.cleared = true
  },
  end(game) {
    quovComplete(game, true)
    return true
  },
}

const COMPARE: Readonly<Record<string, (a: number, b: number) => boolean>> = {
  '<': (a, b) => a < b,
  '<=': (a, b) => a <= b,
  '>': (a, b) => a > b,
  '>=': (a, b) => a >= b,
}

/** A step of a run's script; true when the script has to wait. */
export function quovOp(game: Game, step: Step): boolean {
  const run = game.state.quov
  if (!run || !Object.hasOwn(OPS, step.quov)) return false
  return OPS[step.quov](game, run, step) === true
}

/** A condition of a run's script. */
export function quovCond(game: Game, condition: string): boolean {
  const run = game.state.quov
  if (!run) return false
  const [, sign, number] = /^frag(<=?|>=?)(\d+)$/.exec(condition) ?? []
  if (sign) return COMPARE[sign](run.frag, Number(number))
  const [what, value] = condition.split('=', 2)
  switch (what) {
    case 'last':
      return game.quovLast === value
    case 'lotto>':
      return (run.lotto ?? 0) >= Number(value)
    case 'final':
      return !!run.dom.final
    case 'downed':
      return quovDowned(game).length > 0
    case 'bless':
      return run.bless.length > 0
    default:
      return false
  }
}

const steps = extend(Game, {
  /** How the last payment, lottery, swap or sale of an event ended. */
  quovLast: 'none' as LastWord,
})

type Steps = typeof steps
declare module '../../world/game.ts' {
  interface Game extends Steps {}
}
