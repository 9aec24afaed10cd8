// Whether an action is shown as a film, and which one.
import { madeAtOnce } from '../../core/cache.ts'
import { extend } from '../../core/extend.ts'
import { UI } from '../../shell/ui.ts'
import type { BattleEvent, EventOf } from '../events.ts'
import type { BattleUnit } from '../unit.ts'
import { type CutInFoe, type CutInPlayer, Films } from './films.ts'

/** Marks a film as seen; false when it may not be shown again in this battle. */
function seenFirst(mode: string, seen: Set<string>, key: string): boolean {
  if (mode === 'first' && seen.has(key)) return false
  seen.add(key)
  return true
}

/** The film that takes the place of an event. An event whose film fails to begin is shown in the plain way. */
export function filmFor(ui: UI, e: BattleEvent): CutInPlayer | null {
  return beginFilm(() => ui.makeFilm(e))
}

/** Null for a film that fails as it is made. */
export function beginFilm(make: () => CutInPlayer | null): CutInPlayer | null {
  try {
    return make()
  } catch (error) {
    console.error(error)
    return null
  }
}

/** Ticks or draws the open film. One that fails is dropped and the fight goes on; false when none is open afterwards. */
export function runFilm(ui: UI, step: (film: CutInPlayer) => void): boolean {
  const { bt } = ui
  const film = bt?.ult
  if (!film) return false
  try {
    madeAtOnce(() => step(film))
    return true
  } catch (error) {
    console.error(error)
    bt.ult = null
    return false
  }
}

function ultCineOn(ui: UI, u: BattleUnit): boolean {
  const mode = ui.options.ultCine
  if (mode === 'off' || !ui.bt || u.side !== 'ally' || !Films.Ults.SHOWS[u.charId]) return false
  return seenFirst(mode, ui.bt.ultSeen, u.charId)
}

/** `strict`: only the film of exactly this cut. */
function skinCineOn(ui: UI, u: BattleUnit, cut?: string, strict?: boolean): boolean {
  const mode = ui.options.skinCine
  if (mode === 'off' || !ui.bt || u.side !== 'ally') return false
  const key = skillFilmKey(ui, u, cut, strict)
  return !!key && seenFirst(mode, ui.bt.skinSeen, key)
}

function skillFilmKey(ui: UI, u: BattleUnit, cut?: string, strict?: boolean): string | null {
  const { SkillCuts } = Films
  return (strict ? SkillCuts.strictKey(u.charId, cut) : SkillCuts.keyOf(u, cut, ui.game)) || null
}

function fusionCineOn(ui: UI, id: string): boolean {
  const mode = ui.options.fusionCine
  if (mode === 'off' || !ui.bt || !Films.Fusions.SHOWS[id]) return false
  return seenFirst(mode, ui.bt.fusionSeen, id)
}

function makeUltShow(ui: UI, { u, name }: EventOf<'act'>): CutInPlayer {
  const allies = u.kit.ult.target === 'self' ? [u] : standingAllies(ui)
  return new Films.Ults.Show(ui, u, { name, foes: cineFoes(ui), allies, bg: ui.bt?.bg ?? '' })
}

/** The hero speaks only in the first of these films. */
function makeSkillShow(ui: UI, { u, name, cut }: EventOf<'act'>, strict?: boolean): CutInPlayer | null {
  const { bt } = ui
  if (!bt) return null
  const key = skillFilmKey(ui, u, cut, strict) ?? ''
  const line = !bt.skillLine.has(key)
  bt.skillLine.add(key)
  const options = { name, cut, strict, line, foes: cineFoes(ui), allies: cineAllies(ui), bg: bt.bg }
  return new Films.SkillCuts.Show(ui, u, options)
}

/** The film stands for the attack as well. */
function makeFusionShow(ui: UI, { id, members }: EventOf<'fusion'>): CutInPlayer | null {
  const { bt } = ui
  if (!bt) return null
  const [next] = bt.queue
  if (next?.t === 'act' && next.kind === 'fusion') bt.queue.shift()
  return new Films.Fusions.Show(ui, members, { id, foes: cineFoes(ui), allies: standingAllies(ui), bg: bt.bg })
}

function standingAllies(ui: UI): BattleUnit[] {
  return (ui.game?.battle ?? ui.lastBattle)?.allies.filter(({ dead }) => !dead) ?? []
}

/** What follows in the queue up to the next action. */
function thisAction(ui: UI): BattleEvent[] {
  const queue = ui.bt?.queue ?? []
  const end = queue.findIndex(({ t }) => t === 'act' || t === 'turn')
  return end < 0 ? queue : queue.slice(0, end)
}

/** The foes that the action hits, where they stand on the stage of the films, which is half as large. */
function cineFoes(ui: UI): CutInFoe[] {
  const hit = new Set<BattleUnit>()
  for (const e of thisAction(ui)) if (e.t === 'dmg' && e.u.side === 'enemy') hit.add(e.u)
  const layout = ui.enemyLayout()
  return [...hit].flatMap((u) => {
    const at = layout.get(u)
    return at ? { u, x: at.x / 2, y: at.y / 2, s: at.s / 2 } : []
  })
}

/** The allies that the action helps. */
function cineAllies(ui: UI): BattleUnit[] {
  const helped = new Set<BattleUnit>()
  for (const e of thisAction(ui)) {
    const helps = e.t === 'heal' || e.t === 'shield' || e.t === 'status' || e.t === 'revive'
    if (helps && e.u.side === 'ally') helped.add(e.u)
  }
  return [...helped]
}

const filmGates = extend(UI, {
  makeFilm(e: BattleEvent): CutInPlayer | null {
    if (e.t === 'fusion') return fusionCineOn(this, e.id) ? makeFusionShow(this, e) : null
    if (e.t !== 'act') return null
    if (e.kind === 'ult') return ultCineOn(this, e.u) ? makeUltShow(this, e) : null
    if (e.kind === 'skill') return skinCineOn(this, e.u, e.cut) ? makeSkillShow(this, e) : null
    if (e.kind === 'enhanced' && e.cut) return skinCineOn(this, e.u, e.cut, true) ? makeSkillShow(this, e, true) : null
    return null
  },

  /** The films of the Glaiklor Path go by the option of the ultimates. */
  glaiklorFilmOn(id: string): boolean {
    const mode = this.options.ultCine
    return mode !== 'off' && !!this.bt && seenFirst(mode, this.bt.ultSeen, `el:${id}`)
  },

  followCineOn({ fid, u }: EventOf<'act'>): boolean {
    return this.options.followCine !== 'off' && u.side === 'ally' && !!fid && !!Films.SkillCuts.FOLLOW[fid]
  },
})

type FilmGates = typeof filmGates
declare module '../../shell/ui.ts' {
  interface UI extends FilmGates {}
}
