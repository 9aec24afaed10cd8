// Deaths and what they bring: gold, experience, levels. And the heroes' voices, which comment on it.
import { extend } from '../../../core/extend.ts'
import { inLang } from '../../../core/language.ts'
import { INFO, type VoiceLine } from '../../../screens/roster/dossiers/info.ts'
import { N } from '../math/trig.ts'
import { at, TUN } from '../tables/constants.ts'
import type { HdAlly, HdFoe, HdHero, HdHit, HdPoint, HdRift, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { bagsWith } from './hooks.ts'
import { expNext } from './stats.ts'

const RIFTS: readonly HdRift[] = ['n', 'w', 'e']
const TOP_LEVEL = 20

/** Gold of a kill, by the foe's rank. */
function bounty(f: HdFoe, wave: number): number {
  // The order of the tests matters: the big one is recognised by its key before the general `pig`
  // test, and `pig` goes before rank.
  if (f.key === 'pimbrel_big') return TUN.bigPigKill
  if (f.pig) return at(TUN.pigGold, wave)
  if (f.kind === 'boss') return TUN.goldBoss
  return at(f.elite ? TUN.goldElite : TUN.goldNormal, wave)
}

/**
 * `hit` calls `die` once hit points reach 0. Allies may still be saved there; foes go straight to
 * `foeDies`, which pays the reward before it runs the kill hooks.
 */
const deaths = extend(Arena, {
  die(u: HdUnit, s: HdUnit | undefined, o: HdHit): void {
    // One blow can lead here twice, for instance when a break kills the foe inside the hit that
    // caused it. Without this check the reward would be paid twice.
    if (u.dead) return
    if (u.side === 'foe') this.foeDies(u, s, o)
    else if (!this.isSaved(u)) this.allyDies(u)
  },

  /** Whether a hook or a capsule keeps the ally alive. */
  isSaved(u: HdAlly): boolean {
    for (const h of this.heroes) {
      const bags = h.dead && h !== u ? undefined : bagsWith(h, 'saveAlly')
      // The search stops at the first bag that saves, so no second one is spent on the same death.
      // A bag may set the hit points itself; if it leaves them at 0 or below, they become 1.
      if (!bags?.some((bag) => bag.saveAlly!(this, h, u))) continue
      if (u.hp <= 0) u.hp = 1
      return true
    }
    if (u.kind !== 'hero') return false
    const capsule = u.items.findIndex((item) => item?.id === 'revive')
    if (capsule < 0) return false
    // The slot is emptied, not removed, so the other items keep their places. The capsule is
    // reached only when no hook has helped.
    u.items[capsule] = null
    u.hp = Math.round(u.hpMax * TUN.reviveHp)
    this.emit({ t: 'msg', text: 'Капсула реанимации', x: u.x, y: u.y - 40 })
    return true
  },

  allyDies(u: HdAlly): void {
    u.hp = 0
    u.dead = true
    if (u.kind === 'base') this.over = 'lose'
    else if (u.kind === 'turret') {
      this.stats.tfell = (this.stats.tfell ?? 0) + 1
      this.emit({ t: 'msg', text: 'Турель пала', x: u.x, y: u.y - 30 })
    } else {
      u.deaths++
      // The wait grows out of the level table and the difficulty; `updateHero` counts it down.
      u.respawn = at(TUN.respawn, u.lvl) * this.diff.respawn
      u.recall = 0
      u.chan = undefined
      u.path = undefined
      u.moveDir = undefined
      u.forced = undefined
      // Emptied in place because `updateUnit` may be walking this very list when a tick kills the
      // hero. A new array would leave that walk on the old effects.
      u.fx.length = 0
      this.say(u, 'Поражение')
      this.emit({ t: 'herodie', uid: u.uid, p: u.pl })
    }
  },

  foeDies(f: HdFoe, s: HdUnit | undefined, o: HdHit): void {
    f.hp = 0
    // Set before the hooks, so that hits they make on this foe do nothing.
    f.dead = true
    this.dropAct(f)
    if (f.kind === 'boss' && f.bornT !== undefined)
      this.stats.bossMin = Math.min(this.stats.bossMin ?? Infinity, Math.round(this.time - f.bornT))

    const killer = this.creditor(s)
    if (killer) {
      this.stats.kills++
      killer.st.kills++
    }
    this.reward(f, killer)
    // A kill by an owned unit counts in the hero's statistics, but energy and the `onKill` hooks
    // need the hero's own blow.
    if (killer && killer === s) {
      killer.en = Math.min(killer.enMax, killer.en + TUN.enKill)
      this.talent(killer, 'onKill', f, o)
      this.each(killer, 'onKill', f, o)
    }
    for (const h of this.heroes) this.each(h, 'onFoeDie', f, s, o)
    f.onDeath?.(this, f)
  },

  /** Gold for every hero, experience for the killer and those near. */
  reward(f: HdFoe, killer: HdHero | undefined): void {
    const { wave } = this
    // A kill close to any of the rifts is a raid, and its bonuses go to the killer alone.
    const raid = RIFTS.some((key) => {
      const rift = this.rift(key)
      return N.hypot(f.x - rift.x, f.y - rift.y) <= TUN.raidR
    })
    const gold = bounty(f, wave)
    const exp = f.kind === 'boss' ? TUN.expBoss : at(f.elite ? TUN.expElite : TUN.expNormal, wave)
    for (const h of this.heroes) {
      const raids = raid && h === killer
      // Gold is not split: with a killer every hero gets the full sum plus their own `goldP`,
      // without one just `goldShare`. 50 gold with `goldP` 0.2 and a raid bonus of 0.5 make 90
      // before the co-op and difficulty factors.
      const share = killer ? 1 + this.sum(h, 'goldP') : TUN.goldShare
      const own = gold * share * (raids ? 1 + TUN.raidGold : 1)
      this.giveGold(h, Math.round(own * this.coopK('gold') * this.diff.gold), raids ? 'raid' : undefined, f)
      // The killer gets experience at any distance; the others must be alive and in range.
      if (h === killer || (!h.dead && N.hypot(h.x - f.x, h.y - f.y) <= TUN.expR))
        this.giveExp(h, exp * (raids ? 1 + TUN.raidExp : 1) * this.coopK('exp'))
    }
  },

  giveExp(h: HdHero, amount: number): void {
    if (h.lvl >= TOP_LEVEL) return
    h.exp += Math.round(amount)
    // One gift can bring several levels: 250 experience against steps of 100 and 120 gives two and
    // leaves 30.
    while (h.lvl < TOP_LEVEL && h.exp >= expNext(h.lvl)) {
      h.exp -= expNext(h.lvl)
      h.lvl++
      // At 10 and 20 a hero of the standard mode picks a trace and an eidolon instead.
      if (h.kit || h.lvl % 10) h.pts++
      this.heroStatsApply(h, false)
      this.emit({ t: 'level', lvl: h.lvl, p: h.pl })
    }
    // Nothing is carried at the top level, where further gifts are refused.
    if (h.lvl === TOP_LEVEL) h.exp = 0
  },

  /** The tag `raid` books it as raid gold. The place is where the screen shows it. */
  giveGold(h: HdHero, amount: number, tag?: string, place?: HdPoint): void {
    if (amount <= 0) return
    h.gold += amount
    h.st.gold += amount
    this.stats.gold += amount
    if (tag === 'raid') this.stats.raid += amount
    const { x, y } = place ? { x: place.x, y: place.y - 30 } : { x: h.x, y: h.y - 40 }
    this.emit({ t: 'gold', v: amount, raid: tag === 'raid', x, y, p: h.pl })
  },

  /** One of the character's battle lines with that title; `who` speaks in place of the hero whose body it is. */
  say(u: HdUnit & { voiceT?: number }, label: string, who?: string): void {
    const title = inLang(label)
    // Lines with a `need` are left out. When none fits, the hero stays silent and `voiceT` keeps
    // its old value.
    const lines = INFO[who ?? u.key]?.battle.filter((line): line is VoiceLine => 't' in line && line.t === title && !line.need)
    if (!lines?.length) return
    u.voiceT = this.time
    const { text } = lines[this.fxRng.int(lines.length)]
    this.emit({ t: 'say', uid: u.uid, text, ...(who && who !== u.key && { who }) })
  },
})

type Deaths = typeof deaths
declare module './arena.ts' {
  interface Arena extends Deaths {}
}
