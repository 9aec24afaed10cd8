// How a battle begins: its waves, the first effects, and who strikes first.
import { extend } from '../../core/extend.ts'
import { TUNING } from '../../core/tuning.ts'
import { stand } from '../abilities/defeat.ts'
import { Battle } from '../battle.ts'
import type { BattleEvent } from '../events.ts'
import { alive, spdOf } from '../stats.ts'
import { traceFoe } from '../traces.ts'
import { makeBuff, makeEnemy } from '../unit.ts'
import { applyTech } from './techniques.ts'
import { step } from './turns.ts'

/** The hero who caught the foes unawares strikes them all. */
function firstStrike(battle: Battle): void {
  const u = battle.allies[battle.opts.leader ?? -1]
  if (!alive(u) || battle.over) return
  battle.beginAction(u, 'first')
  battle.push({ t: 'act', u, name: 'Удар первым!', kind: 'first' })
  for (const foe of battle.living) battle.hit(u, foe, 0.5, { tough: 10, kind: 'first' })
  battle.endAction()
}

/** What the party ate before the battle. */
function eat(battle: Battle): void {
  const { nextAtk, nextCrit } = battle.opts
  for (const u of battle.livingAllies) {
    if (nextAtk) battle.addBuff(u, { s: 'atkP', v: nextAtk, turns: 3, name: 'Жаркое' })
    if (nextCrit) battle.addBuff(u, { s: 'critR', v: nextCrit, turns: 3, name: 'Жареный рис' })
  }
}

const opening = extend(Battle, {
  /** Puts the foes of the current wave on the field. */
  spawnWave(first = false): void {
    const { lvl, foeHp, foeAtk, hpStart } = this.opts
    this.tell('waveDue')
    this.enemies = []
    for (const entry of this.waves[this.wave] ?? []) {
      const [id, level] = entry.split(':')
      this.enemies.push(makeEnemy(id, Number(level) || lvl || 1, this.enemies.length, foeHp, foeAtk))
    }
    traceFoe(this, this.enemies)
    for (const foe of this.enemies) {
      foe.av = TUNING.avBase / spdOf(foe)
      foe.appear = first
      this.tell('foeIn', foe)
    }
    this.fieldTurn = 0
    if (!first) {
      this.push(this.orderSnap(this.current))
      this.push({ t: 'wave', n: this.wave + 1, list: [...this.enemies] })
      this.tell('wave')
    }
    this.tell('lineUp')
    const [lead] = this.enemies
    if (first && hpStart && lead) lead.hp = Math.max(1, Math.round(lead.maxHp * hpStart))
  },

  /** Opens the battle, once, and plays it to the first command. */
  start(): BattleEvent[] {
    this.tell('opening')
    for (const u of this.livingAllies) stand(this, u)
    this.tell('settle')
    for (const u of this.livingAllies) this.tell('equip', u)
    this.tell('outset')
    for (const u of this.allies) {
      u.av = TUNING.avBase / spdOf(u)
      // The first wait has felt it already.
      for (const buff of u.buffs) buff.skip = false
    }
    const { allyBuff, ambush, techs } = this.opts
    for (const buff of allyBuff ?? []) for (const u of this.allies) u.buffs.push(makeBuff(buff))
    this.tell('placed')
    this.tell('enter')
    this.tell('start')
    this.tell('ready')
    eat(this)
    this.tell('fed')
    this.tell('go')

    if (ambush === 'enemy') {
      this.push({ t: 'text', text: 'Засада! Враги атакуют первыми.' })
      for (const foe of this.enemies) foe.av = 0
    }
    this.push(this.orderSnap(null))
    for (const tech of techs ?? []) applyTech(this, tech)
    if (ambush === 'player') firstStrike(this)
    this.cleanup()
    step(this)
    return this.drain()
  },
})

type Opening = typeof opening
declare module '../battle.ts' {
  interface Battle extends Opening {}
}
