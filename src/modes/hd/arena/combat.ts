// Damage and healing.
import { BREAK_EFFECT, ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { extend } from '../../../core/extend.ts'
import { breakBase } from '../../../core/growth.ts'
import { ATK_ARMOR, TUN } from '../tables/constants.ts'
import { HEROES } from '../tables/heroes.ts'
import type { HdAlly, HdEffect, HdFoe, HdHero, HdHit, HdUnit } from '../types.ts'
import { Arena } from './arena.ts'
import { kitPartOf } from './holdings.ts'
import { bagsWith } from './hooks.ts'
import { armorMul, customHeal, customPart } from './stats.ts'
import { isBroken } from './units.ts'

/** Effects are known by these names, so they stay as they are when the table changes its language. */
const BREAK_NAME: Readonly<Record<ElementId, string>> = { ...BREAK_EFFECT }

/** The parts that a hit's kind can name; others are told by their kind. */
const CAST_KINDS: ReadonlySet<string> = new Set(['q', 'e', 't', 'r'])

const { custom } = TUN

/**
 * An effect may name one element in `elem`, several in `elems`, or both; a match in either counts,
 * and an effect with neither touches no element.
 */
const touches = (f: HdEffect, elem: ElementId): boolean => f.elem === elem || (f.elems?.includes(elem) ?? false)

/** The height of a number over the unit. */
const over = (u: HdUnit): number => u.y - (u.r || 20) - 14

/** The build mode's factor of a kit and of the body that carries it. */
export function customAmp(key: string, hard: boolean, body: string): number {
  // The kit and the body are looked up apart, so the same kit can weigh differently on another
  // body. A kit without an entry in `HEROES` gets the basic factor, and the difficulty does not
  // change that one.
  const kit = kitPartOf(key)
  const shell = custom.shell[body] ?? 1
  const hero = HEROES[kit]
  if (!hero) return custom.ampBasic * shell
  // Entries in `custom` override the hero's own `amp` and `ampHard` independently. With amp 1.2,
  // shell 0.9 and ampHard 1.1 the factor is 1.08, and 1.188 on hard.
  return (custom.amp[kit] ?? hero.amp) * shell * (hard ? (custom.ampHard[kit] ?? hero.ampHard) : 1)
}

const combat = extend(Arena, {
  /** Deals damage. Returns it with what a shield took; 0 where there is nothing to hit. */
  hit(s: HdUnit | undefined, t: HdUnit | undefined, o: HdHit): number {
    // Leaves before any roll or hook. Delayed hits rely on this, since their target may have died
    // in the meantime.
    if (!t || t.dead || t.invuln) return 0
    const hero = s?.kind === 'hero' ? s : undefined
    const foe = s?.side === 'foe' ? s : undefined
    // A hero with a kit strikes with the element of the body, even if the hit names another.
    // Otherwise the hit's element comes first, then the source's.
    const built = hero?.kit !== undefined
    const elem = (built ? undefined : o.elem) ?? s?.elem ?? 'phys'
    const { kind = '' } = o
    // Read once, before `wearDown` below, so the hit that breaks a foe does not itself count as a
    // hit on a broken one.
    const broken = isBroken(t)

    // A given `amt` replaces the attack formula, even when it is 0. Otherwise attack 200 with `m`
    // 1.5 starts at 300.
    let d = o.amt ?? (s ? (o.m ?? 1) * this.atkOf(s) : 0)
    let crit = false
    // `noCrit` skips more than the roll: the source's own `dmg` effects and the bags without `eq`
    // are left out too, as for damage over time and breaks.
    if (s && !o.noCrit) {
      d *= this.boost(s, kind, elem, broken)
      const chance = TUN.critC + this.sum(s, 'crit') + (o.crit ?? 0) + (hero ? this.plus(hero, 'critBonus', t, o) : 0)
      crit = this.rng() < chance
      if (crit) d *= 1 + TUN.critD + this.sum(s, 'critD') + (o.critD ?? 0) + (hero ? this.plus(hero, 'critDBonus', t, o) : 0)
      if (hero) d *= this.dmgMul(hero, t, o, false)
    }
    // Equipment bags stand outside the block above, so they still scale hits with `noCrit`, except
    // those of kind `break` and `redirect`.
    if (hero && kind !== 'break' && kind !== 'redirect') d *= this.dmgMul(hero, t, o, true)
    // Hooks called further down can read this. A hit made inside such a hook overwrites it.
    this.lastCrit = crit
    if (hero) d *= this.amp(hero, built)

    d *= ATK_ARMOR[o.type ?? s?.atkType ?? 'weapon'][this.armorType(t)]
    // The three sources of penetration add up and take a share of the armor: 0.1 + 0.2 against
    // armor 50 leaves 35 for `armorMul`.
    const pen = (o.pen ?? 0) + (s ? this.sum(s, 'pen') : 0) + (hero ? this.plus(hero, 'penBonus', t, o) : 0)
    d *= armorMul(this.armorOf(t) * (1 - pen))
    // Weakness wins over resistance, so a foe with both for this element gets `weakMul` alone.
    const weak = this.isWeak(t, elem)
    if (weak) d *= TUN.weakMul
    else if (t.side === 'foe' && t.resist.includes(elem)) d *= TUN.resistMul
    if (s?.kind === 'boss' && t.kind === 'base') d *= TUN.bossBaseMul
    d *= this.openness(t, kind, elem, broken, t.side === 'ally' ? foe : undefined)

    // The floor of 1 comes before redirection and shield. Redirection goes first, so the shield is
    // charged just for what is left to this unit.
    let dealt = Math.max(1, Math.round(d))
    if (foe && t.side === 'ally') dealt = this.redirected(t, dealt)
    const absorbed = this.absorb(t, dealt)
    dealt -= absorbed
    const before = t.hp
    t.hp -= dealt
    // From here `dealt` is the loss of hit points and `whole` includes the shield's part. 100
    // against a shield of 30 gives dealt 70 and whole 100; statistics, the shown number and the
    // return value use 100.
    const whole = dealt + absorbed

    const credited = this.creditor(s)
    if (credited) {
      this.stats.dmg += whole
      credited.st.dmg += whole
      this.credit(o, whole, false)
    }
    // The number is marked `shield` when the shield took everything; a partly absorbed hit is
    // shown as plain damage.
    this.emit({
      t: 'num',
      x: t.x,
      y: over(t),
      v: whole,
      crit,
      kind: kind === 'dot' ? 'dot' : absorbed > 0 && dealt === 0 ? 'shield' : 'dmg',
      elem,
      uid: t.uid,
      ally: t.side === 'ally',
    })

    if (t.kind === 'hero') this.heroStruck(t, foe, dealt, o)
    else if (t.side === 'ally' && s) {
      this.emit({ t: 'struck', uid: t.uid, x: t.x, y: t.y, sx: s.x, sy: s.y })
      // A foe's hit on an ally that is no hero, during a wave, marks the wave as leaked.
      if (foe && this.phase === 'wave') this.leaked = true
    }
    if (t.side === 'ally') {
      if (foe) for (const h of this.heroes) if (!h.dead) this.each(h, 'onAllyHurt', t, foe, whole)
    } else {
      if (s?.side === 'ally' && kind !== 'dot' && kind !== 'break')
        for (const h of this.heroes) if (!h.dead) this.each(h, 'onAllyAttack', s, t, o)
      // Skipped for a foe that this hit brought to 0. `before` lets a bag notice a threshold being
      // crossed, such as from 520 to 480 past 500.
      if (t.hp > 0) for (const h of this.heroes) if (!h.dead) this.each(h, 'onFoeHurt', t, before, s, o)
      // If this breaks the foe, `breakFoe` hits it again inside the call and may kill it. The
      // check at the end then calls `die` once more, which returns at once for a dead unit.
      this.wearDown(s, t, o, weak)
    }
    if (hero) this.each(hero, 'onHit', t, o, dealt)
    if (t.side === 'foe' && t.pig) t.pigHits++
    if (t.hp <= 0) this.die(t, s, o)
    return whole
  },

  /** Factor of the source's own effects. */
  boost(s: HdUnit, kind: string, elem: ElementId, broken: boolean): number {
    const { fx } = s
    let more = 0
    for (let i = 0; i < fx.length; i++) {
      const f = fx[i]
      const { k } = f
      if (!k.startsWith('dmg')) continue
      // Matches the plain kind, the broken one, `dmg_` plus the hit's kind and `dmgE_` plus the
      // element. Comparing length and ending avoids building a string per effect: for kind `q`,
      // `dmg_q` has length 1 + 4 and ends in `q`.
      if (
        k === 'dmg' ||
        (broken && k === 'dmgBroken') ||
        (k.startsWith('dmg_') && k.length === kind.length + 4 && k.endsWith(kind)) ||
        (k.startsWith('dmgE_') && k.length === elem.length + 5 && k.endsWith(elem))
      )
        more += f.v * (f.stacks ?? 1)
    }
    // The bonuses add up before they multiply: 0.2 and 0.1 with 3 stacks give 1.5.
    return 1 + more
  },

  /** The factors of the hero's bags, of the equipment (`eq`) or of the others. */
  dmgMul(hero: HdHero, t: HdUnit, o: HdHit, eq: boolean): number {
    const bags = bagsWith(hero, 'dmgMul')
    if (!bags) return 1
    let factor = 1
    // Bags multiply with one another, so 1.2 and 1.5 give 1.8. A bag without `eq` belongs to the
    // others. `hit` asks for the two groups separately because they apply under different
    // conditions.
    for (const bag of bags) if ((bag.eq === true) === eq) factor *= bag.dmgMul!(this, hero, t, o)
    return factor
  },

  /** Factor that balances the heroes, or in build mode the pieces and bodies. */
  amp(hero: HdHero, built: boolean): number {
    const hard = this.run.diff === 'hard'
    // In build mode `from` decides the factor as well as the booking, so it has to name the right
    // piece at the moment of the hit. Timers and ticking effects restore it for that reason.
    if (built) return customPart(this.from) * customAmp(this.from, hard, hero.key)
    const { amp, ampHard } = HEROES[hero.key]
    return amp * (hard ? ampHard : 1)
  },

  // A foe's own list is asked first; `weakAdd` effects can open a unit of either side to an
  // element.
  isWeak(t: HdUnit, elem: ElementId): boolean {
    if (t.side === 'foe' && t.weak.includes(elem)) return true
    for (const f of t.fx) if (f.k === 'weakAdd' && touches(f, elem)) return true
    return false
  },

  /** Factor of the target's own effects; `foe` strikes an ally and may be weakened. */
  openness(t: HdUnit, kind: string, elem: ElementId, broken: boolean, foe: HdFoe | undefined): number {
    // These terms add up instead of multiplying: `vuln` 0.3 and `dr` 0.2 make 1.1.
    let v = 1 + this.sum(t, 'vuln') - this.sum(t, 'dr')
    if (broken) v += TUN.brokenVuln
    if (kind === 'dot') v += this.sum(t, 'dotVuln')
    for (const f of t.fx) if (f.k === 'elemVuln' && touches(f, elem)) v += f.v
    if (foe) v -= this.sum(foe, 'weaken')
    // However much reduction is stacked, a tenth of the damage gets through: a sum of -0.5 becomes
    // 0.1.
    return Math.max(0.1, v)
  },

  /** What the ally still takes when other heroes take a part. */
  redirected(t: HdAlly, dealt: number): number {
    let left = dealt
    for (const h of this.heroes) {
      const bags = h.dead || h === t ? undefined : bagsWith(h, 'redirect')
      // Each bag receives what the one before it left, so the order of heroes and bags matters. If
      // one leaves 70 of 100 and the next leaves half, 35 remain.
      if (bags) for (const bag of bags) left = bag.redirect!(this, h, t, left)
    }
    return left
  },

  /** What the unit's shield takes of the damage. */
  absorb({ fx }: HdUnit, dealt: number): number {
    // Looking for the first shield is enough, because `addFx` keeps a single one on a unit.
    const i = fx.findIndex((f) => f.k === 'shield')
    if (i < 0) return 0
    const absorbed = Math.min(fx[i].v, dealt)
    fx[i].v -= absorbed
    if (fx[i].v <= 0) fx.splice(i, 1)
    return absorbed
  },

  heroStruck(h: HdHero, foe: HdFoe | undefined, dealt: number, o: HdHit): void {
    // `lossAcc` gathers lost hit points in percent of the maximum, and the remainder carries over.
    // With a threshold of 10, a loss of 25% gives 2 energy and leaves 5. The threshold must be
    // above 0, or the loop would not end.
    h.lossAcc += (dealt / h.hpMax) * 100
    while (h.lossAcc >= TUN.enLossPct) {
      h.lossAcc -= TUN.enLossPct
      h.en = Math.min(h.enMax, h.en + 1)
    }
    // `dealt` is not asked here, so a hit swallowed whole by a shield also interrupts the recall
    // and the channel. Clearing `chan` drops its callback unrun.
    if (h.recall > 0) {
      h.recall = 0
      this.emit({ t: 'msg', text: 'Возврат прерван', p: h.pl })
    }
    if (h.chan) {
      h.chan = undefined
      this.emit({ t: 'msg', text: 'Канал прерван', p: h.pl })
    }
    if (dealt > 0) this.each(h, 'onLose', dealt)
    if (foe) this.each(h, 'onHurt', foe, dealt, o)
  },

  /** Takes toughness off a foe, and breaks it at 0. */
  wearDown(s: HdUnit | undefined, t: HdFoe, o: HdHit, weak: boolean): void {
    // A broken foe loses no further toughness until it recovers, and an effect with `guard`
    // protects it altogether.
    if (t.hp <= 0 || t.tough <= 0 || t.brokenT > 0 || o.noTough || !o.tough || t.fx.some((f) => f.guard)) return
    // `forceTough` lifts the penalty for a missing weakness without making the damage count as
    // weak. With `tough` 20, a penalty of 0.5 and `toughP` 0.1 the foe loses 11.
    t.tough -= o.tough * (weak || o.forceTough ? 1 : TUN.toughNoWeak) * (1 + (s ? this.sum(s, 'toughP') : 0))
    if (t.tough <= 0) this.breakFoe(s, t)
  },

  /** Returns the hit points restored. */
  heal(s: HdUnit | undefined, t: HdUnit | undefined, amount: number): number {
    if (!t || t.dead) return 0
    const hero = s?.kind === 'hero' ? s : undefined
    let factor = hero ? this.fold(hero, 'healMul', 1, t) : 1
    // The body's kit brings its own balance, with a further factor for the base and turrets.
    if (hero?.kit) {
      factor *= customHeal(this.from)
      if (t.kind === 'base' || t.kind === 'turret') factor *= custom.baseHeal
    }
    const given = amount * factor * (1 + (s ? this.sum(s, 'healP') : 0) + this.sum(t, 'healIn'))
    // Only the missing hit points count: 80 given at 950 of 1000 restores 50, and 50 is what gets
    // booked. The lower bound keeps a negative factor from hurting.
    const v = Math.max(0, Math.min(t.hpMax - t.hp, given))
    t.hp += v
    if (hero) {
      this.stats.heal += v
      hero.st.heal += v
      if (v > 0) {
        this.credit(undefined, v, true)
        this.each(hero, 'onHeal', t, v)
      }
    }
    if (v >= 1) this.emit({ t: 'num', x: t.x, y: over(t), v: Math.round(v), kind: 'heal', uid: t.uid })
    return v
  },

  /** Pays hit points as a cost, which never kills. Returns what was paid. */
  spendHp(u: HdUnit, amount: number): number {
    // One hit point stays: a cost of 100 at 40 pays 39, and at 1 nothing is paid and no hook runs.
    const paid = Math.min(amount, u.hp - 1)
    if (paid <= 0) return 0
    // Taken directly and not through `hit`, so shields, armor and damage statistics play no part.
    // The `true` passed to `onLose` tells a cost from damage.
    u.hp -= paid
    this.emit({ t: 'num', x: u.x, y: u.y - u.r - 14, v: Math.round(paid), kind: 'cost', uid: u.uid, ally: true })
    if (u.kind === 'hero') this.each(u, 'onLose', paid, true)
    return paid
  },

  /** The hero whom a unit's damage and kills count for. */
  creditor(s: HdUnit | undefined): HdHero | undefined {
    if (!s) return undefined
    if (s.kind === 'hero') return s
    // Units with an `owner` pass their credit to the hero with that uid; without a match nobody is
    // credited.
    return s.owner === undefined ? undefined : this.heroes.find(({ uid }) => uid === s.owner)
  },

  /** Books an amount under the piece, bag or kind that dealt it. */
  credit(o: HdHit | undefined, amount: number, healing: boolean): void {
    let key = this.from
    // A key with a dot is already complete. Otherwise the part is added: an empty `from` with a
    // basic attack becomes `hero.basic`, and healing, which brings no hit, ends in `.misc`.
    if (!key.includes('.')) {
      const kind = o?.kind
      const part = kind && CAST_KINDS.has(kind) ? kind : o?.basic ? 'basic' : (kind ?? 'misc')
      key = `${key || 'hero'}.${part}`
    }
    const book = healing ? this.healFrom : this.dmgFrom
    book[key] = (book[key] ?? 0) + amount
  },

  breakFoe(s: HdUnit | undefined, f: HdFoe): void {
    const elem = s?.elem ?? 'phys'
    const name = BREAK_NAME[elem]
    f.tough = 0
    // `updateUnit` counts this down and refills the toughness at 0.
    f.brokenT = TUN.toughBack
    const stun = f.kind === 'boss' ? TUN.stunBoss : f.elite ? TUN.stunElite : TUN.stunNormal
    // `addFx` may refuse the stun to an immune foe; the rest of the break goes on regardless.
    this.addFx(f, { n: 'Пробитие', k: 'stun', v: 1, t: stun + (elem === 'ice' ? TUN.freezeExtra : 0) })
    if (f.act?.cancel) this.cancelAct(f)

    const amt = breakBase(f.lvl) * ELEMENTS[elem].coef * (1 + (s ? this.sum(s, 'breakEff') : 0))
    // `noTough` keeps the break's own damage from wearing toughness down again.
    const quiet = { type: 'magic', elem, noCrit: true, noTough: true } as const
    // The element picks the aftermath: two of them slow, `quant` adding a later hit of 60% (126
    // for an `amt` of 210), `ice` has already lengthened the stun, and the rest leave damage over
    // time.
    if (elem === 'quant' || elem === 'imag') {
      this.addFx(f, { n: name, k: 'slow', v: elem === 'quant' ? TUN.entangleSlow : TUN.imprisonSlow, t: 4 })
      if (elem === 'quant') this.later(2, () => this.hit(s, f, { ...quiet, amt: amt * 0.6, kind: 'dot' }))
    } else if (elem !== 'ice') this.addFx(f, { n: name, k: 'dot', v: 0, t: TUN.breakDotT, dps: amt * TUN.breakDot, elem, src: s })
    this.emit({ t: 'break', uid: f.uid, x: f.x, y: f.y, text: name })
    // This may kill the foe; the hooks below run all the same.
    this.hit(s, f, { ...quiet, amt, kind: 'break' })
    if (s?.kind === 'hero') this.talent(s, 'onBreak', f)
    for (const h of this.heroes) if (!h.dead) this.each(h, 'onAnyBreak', f, s)
  },

  /** Ends a foe's preparation without its blow. */
  cancelAct(f: HdFoe): void {
    if (!f.act) return
    // The silent part is separate because `foeDies` needs it without the message.
    this.dropAct(f)
    this.emit({ t: 'msg', text: 'Подготовка сорвана', x: f.x, y: f.y - 40 })
  },

  dropAct(f: HdFoe): void {
    // Marking the areas lets whoever still holds one see that it has ended, which clearing `act`
    // alone would not do.
    for (const area of f.act?.areas ?? []) area.ended = true
    f.act = undefined
  },
})

type Combat = typeof combat
/**
 * Merges the method types into `Arena`, so the methods here can call those of the other files
 * through `this`. It adds types only; the methods themselves are handed to `extend`.
 */
declare module './arena.ts' {
  interface Arena extends Combat {}
}
