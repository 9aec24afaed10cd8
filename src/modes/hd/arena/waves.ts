// The cycle of breaks and waves: the clock, the foes that come out of the rifts, and what a cleared wave pays.
import { ENEMIES } from '../../../core/content/foes.ts'
import { extend } from '../../../core/extend.ts'
import { clamp } from '../../../core/math.ts'
import { FOE_AI } from '../registry.ts'
import { at, DT, TUN } from '../tables/constants.ts'
import { FOES } from '../tables/foes.ts'
import { DEVICES } from '../tables/goods.ts'
import { FOE_THREAT, THREATS } from '../tables/threats.ts'
import { WAVES } from '../tables/waves.ts'
import type { HdFoe, HdHero, HdRift, HdSpawnGroup, HdSpawnOptions } from '../types.ts'
import { Arena, waveRandom } from './arena.ts'
import { foeStats } from './stats.ts'

/** Added to a wave's seed when it begins. */
const BEGUN = 17

type CoopRow = Exclude<keyof typeof TUN.coop, 'span' | 'idle'>

const waves = extend(Arena, {
  /** Seats that play: nobody who left, and with others at the table nobody who has been silent for long. */
  activeHeroes(): readonly HdHero[] {
    const alone = this.heroes.length === 1
    const active = this.heroes.filter((h) => !h.away && (alone || this.time - h.cmdT <= TUN.coop.idle))
    return active.length ? active : this.heroes
  },

  /** The factor for the seats that counted when the wave began. */
  coopK(row: CoopRow): number {
    return TUN.coop[row][this.waveN - 1]
  },

  /** Factor of the foes' hit points, which grows from the first wave to the last. */
  coopHp(boss: boolean): number {
    const from = this.coopK(boss ? 'bossHp' : 'hp')
    const to = this.coopK(boss ? 'bossEnd' : 'hpEnd')
    return from + ((to - from) * (this.wave - 1)) / TUN.coop.span
  },

  /** Nobody goes into a wave with an offer open. */
  endBreak(): void {
    for (const h of this.heroes) this.takeOffers(h)
    this.startWave()
  },

  startWave(): void {
    const { wave } = this
    this.phase = 'wave'
    this.waveT = 0
    this.secT = 0
    this.leaked = false
    this.rng = waveRandom(this.run, wave, BEGUN)
    this.waveN = this.activeHeroes().length
    for (const h of this.heroes) {
      h.bought = false
      h.vote = false
    }
    for (const h of this.heroes) this.each(h, 'onWave')
    this.sched = this.buildWave()
    this.emit({ t: 'wave', n: wave, boss: WAVES[wave - 1].boss !== undefined })
    this.emit({ t: 'sfx', id: 'whoosh' })
    this.onWave?.(this)
  },

  spawnFoe(id: string, rift: HdRift, o: HdSpawnOptions = {}): HdFoe {
    const enemy = ENEMIES[id]
    const def = FOES[id]
    const { boss, elite } = enemy
    const pig = def.pig === true
    const lvl = this.wave + this.diff.lvl
    const stats = foeStats(id, lvl, this.diff)
    const place = this.rift(rift)
    const x = place.x + (this.rng() - 0.5) * 24
    const y = place.y + (this.rng() - 0.5) * 16
    const [least, most] = TUN.foeSkillCd
    const skCd = least + this.rng() * (most - least)
    const hpMax = Math.round(stats.hpMax * this.hpFactor(id, boss, pig, o.big === true))
    const foe = this.add<HdFoe>({
      kind: boss ? 'boss' : 'foe',
      side: 'foe',
      key: id,
      elite,
      lvl,
      pig,
      x,
      y,
      r: boss ? 26 : elite ? 15 : 11,
      hpMax,
      hp: hpMax,
      str: stats.str,
      agi: stats.agi,
      int: stats.int,
      main: stats.main,
      armor: stats.armor,
      armorType: def.armor,
      atkType: def.atk,
      elem: enemy.skills[0]?.e ?? 'phys',
      dmg: stats.dmg * this.dmgFactor(id, boss, pig),
      bat: stats.bat,
      spd: pig ? TUN.pigSpd : stats.spd,
      range: stats.range,
      aggro: 100,
      toughMax: stats.tough,
      tough: stats.tough,
      brokenT: 0,
      weak: enemy.weak,
      resist: enemy.resist,
      rift,
      tgt: undefined,
      rt: 0,
      ignore: 0,
      leashAt: undefined,
      path: undefined,
      pathT: 0,
      atkCd: 0.5,
      skCd,
      skI: 0,
      hits: 0,
      act: undefined,
      wave: true,
      bornT: boss ? this.time : undefined,
      pigHits: 0,
      fled: false,
      ...o,
    })
    this.collide(foe)
    foe.px = foe.x
    foe.py = foe.y
    FOE_AI[id]?.init?.(this, foe)
    return foe
  },

  /** What the threat, the late waves, the players and the build mode make of a foe's hit points. */
  hpFactor(id: string, boss: boolean, pig: boolean, big: boolean): number {
    const coop = this.coopHp(boss)
    if (pig) return coop
    const { custom } = TUN
    return (
      coop *
      (boss ? 1 : THREATS[FOE_THREAT[id]].hpK * (this.wave >= TUN.lateFrom ? TUN.lateHp : 1)) *
      (big ? (FOES[id].bigHpK ?? 1) : 1) *
      (this.run.mode === 'custom' && this.wave >= custom.hpFrom ? custom.hp : 1)
    )
  },

  dmgFactor(id: string, boss: boolean, pig: boolean): number {
    return boss || pig ? 1 : THREATS[FOE_THREAT[id]].dmgK * (this.wave >= TUN.lateFrom ? TUN.lateDmg : 1)
  },

  updateWave(): void {
    const { glow } = this
    if (glow.n > 0) glow.n -= DT
    if (glow.w > 0) glow.w -= DT
    if (glow.e > 0) glow.e -= DT
    if (this.phase === 'break') {
      this.breakT -= DT
      if (this.breakT > 0) return
      this.endBreak()
    } else if (this.phase === 'wave') {
      this.waveT += DT
      this.stats.time += DT
      this.payIncome()
      let spawned = true
      for (const group of this.sched) if (!this.comesOut(group)) spawned = false
      if (spawned && !this.units.some((u) => u.side === 'foe' && u.wave && !u.dead)) this.clearWave()
    }
  },

  payIncome(): void {
    this.secT += DT
    while (this.secT >= 1) {
      this.secT -= 1
      for (const h of this.heroes) {
        h.gold += TUN.goldSec
        h.st.gold += TUN.goldSec
        this.stats.gold += TUN.goldSec
      }
    }
  },

  /** Announces a group and sends it out in its time; true when it is out. */
  comesOut(group: HdSpawnGroup): boolean {
    if (group.done) return true
    const { t, rift, ids, o, onSpawn } = group
    if (!group.glowed && this.waveT >= t - TUN.riftGlow) {
      group.glowed = true
      this.glow[rift] = TUN.riftGlow
      this.emit({ t: 'rift', key: rift })
    }
    if (this.waveT < t) return false
    group.done = true
    for (const id of ids) this.spawnFoe(id, rift, { ...o })
    onSpawn?.(this)
    return true
  },

  clearWave(): void {
    const { wave, heroes, diff } = this
    const clean = !this.leaked
    const gold = Math.round(at(TUN.goldWave, wave) * (clean ? 1 + TUN.cleanBonus : 1) * diff.gold)
    for (const h of heroes) {
      this.giveGold(h, gold, 'wave')
      this.giveExp(h, at(TUN.expWave, wave))
    }
    this.emit({ t: 'cleared', n: wave, clean })
    for (const h of heroes) this.each(h, 'onWaveEnd')
    if (wave >= WAVES.length) {
      this.over = 'win'
      this.phase = 'done'
      return
    }
    this.wave = this.jumpTo === undefined ? wave + 1 : clamp(this.jumpTo, 1, WAVES.length)
    this.jumpTo = undefined
    this.startBreak(wave)
  },

  startBreak(cleared: number): void {
    this.phase = 'break'
    this.breakNo++
    this.breakT = this.diff.breakT
    for (const turret of this.turrets) this.towerStats(turret)
    this.baseStats()
    this.areas = this.areas.filter((area) => area.side === 'foe' && !area.warn)
    this.emit({ t: 'break', n: this.wave })
    for (const h of this.heroes) {
      for (const item of h.items) {
        const charges = item && DEVICES[item.id]?.charges
        if (charges) item.ch = charges
      }
      this.each(h, 'onBreakStart')
    }
    this.offerPieces(cleared)
    this.onBreak?.(this)
  },
})

type Waves = typeof waves
declare module './arena.ts' {
  interface Arena extends Waves {}
}
