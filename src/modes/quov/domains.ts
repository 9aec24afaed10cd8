// The domains of a run: what waits in each, and what stands on its floor.
import type { Random } from '../../core/random.ts'
import { TUNING } from '../../core/tuning.ts'
import { tileKey } from '../../world/field/layout.ts'
import type { EntOf } from '../../world/field.ts'
import type { Game } from '../../world/game.ts'
import type { QuovDomain, QuovRun } from '../../world/state.ts'
import { QUOV_SCRIPTS } from '../../world/tables.ts'
import { quovCurioRun } from './offers.ts'
import { quovHealTeam } from './run.ts'
import { curioOf, DOMAINS, EVENTS, LAYOUTS, TUN, worldOf } from './tables.ts'
import { fragmentsText } from './told.ts'
import type { DomainType, QuovFoeGroup, QuovWorldDef } from './types.ts'

/** How often a second, optional group roams a common domain. */
const SECOND_GROUP = 0.65
const PORTALS = 3

/** Levels that the foes have risen by in the domain with this number. */
const levelsUp = (domain: number): number => Math.floor(0.4 * domain)

/** Some of a list in random order. */
function draw<T>(rng: Random, list: readonly T[], most: number): T[] {
  const left = [...list]
  const drawn: T[] = []
  while (left.length && drawn.length < most) drawn.push(...left.splice(rng.int(left.length), 1))
  return drawn
}

function foesOf(rng: Random, type: DomainType, { pools }: QuovWorldDef, lvl: number): Record<string, QuovFoeGroup> {
  if (type === 'elite') return { 1: { g: [...rng.pick(pools.elite)], lvl: lvl + 1, elite: true } }
  if (type === 'boss') {
    const waves = rng.pick(pools.boss).waves.map((wave) => [...wave])
    return { 1: { g: [...waves[0]], waves, lvl: lvl + 2, boss: true } }
  }
  if (type !== 'combat') return {}
  const groups: Record<string, QuovFoeGroup> = { 1: { g: [...rng.pick(pools.normal)], lvl } }
  if (rng() < SECOND_GROUP) groups[2] = { g: [...rng.pick(pools.normal)], lvl, optional: true }
  return groups
}

/** The curio that pays for what is saved. */
function payInterest(game: Game, run: QuovRun): void {
  const rate = quovCurioRun(game, 'interest')
  const paid = rate && run.d > 0 ? Math.floor(run.frag * rate) : 0
  if (!paid) return
  run.frag += paid
  const payer = run.curios.find(({ id, broken }) => !broken && curioOf(id)?.run?.interest)
  game.toast(`${curioOf(payer?.id ?? '')?.name}: +${fragmentsText(paid)}`)
}

/** The foes that stand on a digit of the map. */
export function quovGroup(game: Game, digit: string): QuovFoeGroup | undefined {
  const dom = game.state.quov?.dom
  return dom?.done[digit] ? undefined : dom?.groups[digit]
}

/** Pays the fragments of a broken crate and says how many. */
export function quovDestr(game: Game): number {
  game.state.quov!.frag += TUN.fragDestr
  return TUN.fragDestr
}

/** The hero steps into a portal. */
export function quovNext(game: Game, slot: number): boolean {
  const type = quovPortal(game, slot)
  if (!type || game.busy()) return false
  game.sfx('warp')
  quovEnter(game, type)
  return true
}

/** What lies behind a portal, once it is open. */
export function quovPortal(game: Game, slot: number): DomainType | undefined {
  const dom = game.state.quov?.dom
  return dom?.cleared ? dom.next[slot] : undefined
}

/** Draws the event of a domain; one that the run has not seen, while there is any. */
export function quovPickEvent(game: Game, kind: DomainType): string | null {
  const { world, seen } = game.state.quov!
  const fit = Object.keys(EVENTS).filter((id) => {
    const { kind: own, worlds } = EVENTS[id]
    return own === kind && (!worlds || worlds.includes(world))
  })
  const unseen = fit.filter((id) => !seen.includes(id))
  if (!fit.length) return null
  const id = game.rng.pick(unseen.length ? unseen : fit)
  seen.push(id)
  return id
}

/** The script of the event that still waits in the domain's frame. */
export function quovFrame(game: Game): string | null {
  const dom = game.state.quov?.dom
  return (dom?.event && !dom.cleared && EVENTS[dom.event]?.script) || null
}

export function quovUseObject(game: Game, { kind, x, y }: EntOf<'quov_heal' | 'quov_tp'>): boolean {
  const { state } = game
  const { used } = state.quov!.dom
  const key = tileKey(x, y)
  if (used[key]) {
    game.toast('Уже использовано.')
    return true
  }
  used[key] = true
  if (kind === 'quov_heal') {
    game.sfx('heal')
    quovHealTeam(game, TUN.healObj)
    game.toast(`Капсула восстановления: отряд вылечен на ${100 * TUN.healObj}%`)
  } else {
    game.sfx('buff')
    state.tp = Math.min(TUNING.tpMax, state.tp + 1)
    game.toast('+1 очко техники')
  }
  return true
}

/** Enters the next domain. */
export function quovEnter(game: Game, type: DomainType): QuovDomain {
  const { rng } = game
  const run = game.state.quov!
  const world = worldOf(run.world)!
  run.d++
  const lvl = world.lvl + levelsUp(run.d)
  const layout = rng.pick(LAYOUTS[type])
  const dom: QuovDomain = {
    type,
    layout,
    lvl,
    groups: foesOf(rng, type, world, lvl),
    done: {},
    used: {},
    cleared: type === 'respite',
    next: [],
  }
  if (type === 'respite') dom.final = run.d === world.plan.length - 2
  else if (type === 'event' || type === 'trade' || type === 'encounter') {
    dom.event = run.tut && type === 'event' ? 'zizhat' : quovPickEvent(game, type)
    dom.cleared = !dom.event
  }
  dom.next = draw(rng, world.plan[run.d + 1] ?? [], PORTALS)
  run.dom = dom
  run.log.push(type)
  payInterest(game, run)

  game.loadMap(layout, 's', { silent: true })
  const name = `Зебрер: ${world.name} · ${DOMAINS[type].name}`
  game.emit({ t: 'map', id: layout, name, music: type === 'boss' ? 'boss' : 'sim' })
  game.emit({ t: 'autosave' })
  const hint = `quov_tut_${type}_${run.d}`
  if (run.tut && QUOV_SCRIPTS[hint]) game.runScript(hint)
  return dom
}
