// What the player does beside steering: casting, choosing a target, opening the shop, and signals to the others at a table.
import { extend } from '../../../../core/extend.ts'
import { lumox } from '../../../../link/client.ts'
import type { HdActive } from '../../types.ts'
import { ArenaScreen } from './screen.ts'

/** How far away a foe can be chosen with a key. */
const CYCLE_R = 420
/** The shopkeeper worries when the base has less left. */
const LOW_BASE = 0.35
const SIGNAL_MS = 1000
const LIT_T = 0.25

const acting = extend(ArenaScreen, {
  cast(slot: HdActive): void {
    if (this.net && !this.cutOff && this.canCast(slot)) {
      this.sound(slot === 'r' ? 'ult' : 'swing')
      this.echo++
      this.slotLit[slot] = LIT_T
    }
    this.arena.cmd({ t: 'cast', slot, ...this.aim() })
  },

  /** Whether the arena will most likely carry the cast out. */
  canCast(slot: HdActive): boolean {
    const { arena, hero } = this
    if (!hero.abil[slot] || hero.dead || arena.stunned(hero)) return false
    return arena.cdLeft(hero, slot) <= 1e-9 && arena.costOf(hero, slot) <= hero.en
  },

  /** Selects the next foe around the hero, the nearest first. */
  cycle(): void {
    const { arena, hero } = this
    const foes = arena
      .foes()
      .map((u) => ({ id: u.uid, far: Math.hypot(u.x - hero.x, u.y - hero.y) }))
      .filter(({ far }) => far <= CYCLE_R)
      .sort((a, b) => a.far - b.far)
    if (!foes.length) return
    const now = foes.findIndex(({ id }) => id === (this.wantSel?.id ?? hero.sel))
    arena.cmd({ t: 'target', id: foes[(now + 1) % foes.length].id })
    this.ui.sfx('select')
  },

  toggleShop(): void {
    const { arena, ui } = this
    if (this.shop) {
      this.shop = undefined
      ui.sfx('cancel')
      return
    }
    if (this.hero.dead || !arena.nearShop(this.heroPoint)) {
      this.note('Лавка на площади. F: возврат', 1.8)
      ui.sfx('deny')
      return
    }
    this.shop = { sel: 0, slot: -1, tab: 0, scroll: { above: 3 } }
    this.hidreskanSay(arena.base.hp < LOW_BASE * arena.base.hpMax ? 'low' : arena.phase === 'break' ? 'break' : 'wave')
    arena.cmd({ t: 'move', dx: 0, dy: 0 })
    this.move = '0,0'
    ui.sfx('confirm')
  },

  /** Nobody floods the table with signals. */
  signalReady(kind: 'say' | 'mark'): boolean {
    const now = performance.now()
    if (now - (this.signalAt[kind] ?? -SIGNAL_MS) < SIGNAL_MS) {
      this.ui.sfx('deny')
      return false
    }
    this.signalAt[kind] = now
    return true
  },

  sayPhrase(id: number): void {
    this.phrases = false
    if (this.signalReady('say')) lumox.client?.send('say', { id })
  },

  /** Marks the foe under the mouse or the selected one, else the place of the mouse or of the hero. */
  markHere(): void {
    const mouse = this.pointed()
    const selected = this.arena.foeById(this.hero.sel)
    const foe = mouse ? this.foeAt(mouse) : selected
    const { x, y } = foe ?? (mouse ? this.world(mouse) : this.heroPoint)
    if (!this.signalReady('mark')) return
    lumox.client?.send('mark', { x: Math.round(x), y: Math.round(y), ...(foe && { id: foe.uid }) })
  },

  /** A dead hero's player watches an ally, or stops watching. */
  watchAlly(p: number): void {
    if (!this.hero.dead) {
      this.ui.sfx('deny')
      return
    }
    this.watch = this.watch === p ? undefined : p
    this.ui.sfx('select')
  },
})

type Acting = typeof acting
declare module './screen.ts' {
  interface ArenaScreen extends Acting {}
}
