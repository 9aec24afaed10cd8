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

const filmGates = extend(UI, {
  /** The film that takes the place of an event. An event whose film fails to begin is shown in the plain way. */
  filmFor(e: BattleEvent): CutInPlayer | null {
    return this.beginFilm(() => this.makeFilm(e))
  },

  /** Null for a film that fails as it is made. */
  beginFilm(make: () => CutInPlayer | null): CutInPlayer | null {
    try {
      return make()
    } catch (error) {
      console.error(error)
      return null
    }
  },

  /** Ticks or draws the open film. One that fails is dropped and the fight goes on; false when none is open afterwards. */
  runFilm(step: (film: CutInPlayer) => void): boolean {
    const { bt } = this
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
  },

  makeFilm(e: BattleEvent): CutInPlayer | null {
    if (e.t === 'fusion') return this.fusionCineOn(e.id) ? this.makeFusionShow(e) : null
    if (e.t !== 'act') return null
    if (e.kind === 'ult') return this.ultCineOn(e.u) ? this.makeUltShow(e) : null
    if (e.kind === 'skill') return this.skinCineOn(e.u, e.cut) ? this.makeSkillShow(e) : null
    if (e.kind === 'enhanced' && e.cut) return this.skinCineOn(e.u, e.cut, true) ? this.makeSkillShow(e, true) : null
    return null
  },

  ultCineOn(u: BattleUnit): boolean {
    const mode = this.options.ultCine
    if (mode === 'off' || !this.bt || u.side !== 'ally' || !Films.Ults.SHOWS[u.charId]) return false
    return seenFirst(mode, this.bt.ultSeen, u.charId)
  },

  /** The films of the Glaiklor Path go by the option of the ultimates. */
  elCineOn(id: string): boolean {
    const mode = this.options.ultCine
    return mode !== 'off' && !!this.bt && seenFirst(mode, this.bt.ultSeen, `el:${id}`)
  },

  /** `strict`: only the film of exactly this cut. */
  skinCineOn(u: BattleUnit, cut?: string, strict?: boolean): boolean {
    const mode = this.options.skinCine
    if (mode === 'off' || !this.bt || u.side !== 'ally') return false
    const key = this.skillFilmKey(u, cut, strict)
    return !!key && seenFirst(mode, this.bt.skinSeen, key)
  },

  skillFilmKey(u: BattleUnit, cut?: string, strict?: boolean): string | null {
    const { SkillCuts } = Films
    return (strict ? SkillCuts.strictKey(u.charId, cut) : SkillCuts.keyOf(u, cut, this.game)) || null
  },

  followCineOn({ fid, u }: EventOf<'act'>): boolean {
    return this.options.followCine !== 'off' && u.side === 'ally' && !!fid && !!Films.SkillCuts.FOLLOW[fid]
  },

  fusionCineOn(id: string): boolean {
    const mode = this.options.fusionCine
    if (mode === 'off' || !this.bt || !Films.Fusions.SHOWS[id]) return false
    return seenFirst(mode, this.bt.fusionSeen, id)
  },

  makeUltShow({ u, name }: EventOf<'act'>): CutInPlayer {
    const allies = u.kit.ult.target === 'self' ? [u] : this.standingAllies()
    return new Films.Ults.Show(this, u, { name, foes: this.cineFoes(), allies, bg: this.bt?.bg ?? '' })
  },

  /** The hero speaks only in the first of these films. */
  makeSkillShow({ u, name, cut }: EventOf<'act'>, strict?: boolean): CutInPlayer | null {
    const { bt } = this
    if (!bt) return null
    const key = this.skillFilmKey(u, cut, strict) ?? ''
    const line = !bt.skillLine.has(key)
    bt.skillLine.add(key)
    const options = { name, cut, strict, line, foes: this.cineFoes(), allies: this.cineAllies(), bg: bt.bg }
    return new Films.SkillCuts.Show(this, u, options)
  },

  /** The film stands for the attack as well. */
  makeFusionShow({ id, members }: EventOf<'fusion'>): CutInPlayer | null {
    const { bt } = this
    if (!bt) return null
    const [next] = bt.queue
    if (next?.t === 'act' && next.kind === 'fusion') bt.queue.shift()
    return new Films.Fusions.Show(this, members, { id, foes: this.cineFoes(), allies: this.standingAllies(), bg: bt.bg })
  },

  standingAllies(): BattleUnit[] {
    return (this.game?.battle ?? this.lastBattle)?.allies.filter(({ dead }) => !dead) ?? []
  },

  /** What follows in the queue up to the next action. */
  thisAction(): BattleEvent[] {
    const queue = this.bt?.queue ?? []
    const end = queue.findIndex(({ t }) => t === 'act' || t === 'turn')
    return end < 0 ? queue : queue.slice(0, end)
  },

  /** The foes that the action hits, where they stand on the stage of the films, which is half as large. */
  cineFoes(): CutInFoe[] {
    const hit = new Set<BattleUnit>()
    for (const e of this.thisAction()) if (e.t === 'dmg' && e.u.side === 'enemy') hit.add(e.u)
    const layout = this.enemyLayout()
    return [...hit].flatMap((u) => {
      const at = layout.get(u)
      return at ? { u, x: at.x / 2, y: at.y / 2, s: at.s / 2 } : []
    })
  },

  /** The allies that the action helps. */
  cineAllies(): BattleUnit[] {
    const helped = new Set<BattleUnit>()
    for (const e of this.thisAction()) {
      const helps = e.t === 'heal' || e.t === 'shield' || e.t === 'status' || e.t === 'revive'
      if (helps && e.u.side === 'ally') helped.add(e.u)
    }
    return [...helped]
  },
})

type FilmGates = typeof filmGates
declare module '../../shell/ui.ts' {
  interface UI extends FilmGates {}
}
