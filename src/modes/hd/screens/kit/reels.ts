// Three cards that are dealt like the reels of a slot machine: those of the heroes, and those of the pieces of a build.
import { type Context, clipped } from '../../../../art/canvas.ts'
import { paintSoon } from '../../../../art/first-sight.ts'
import { Gfx } from '../../../../art/gfx.ts'
import { touchKeysShown } from '../../../../shell/touch/overlay.ts'
import { GLANCE, type UI } from '../../../../shell/ui.ts'
import { PATHS } from '../../tables/constants.ts'

/** Seconds after which each card lies still; with the last one, all can be taken. */
const STOPS = [0.5, 0.8, 1.1] as const
const READY = STOPS[2]
/** Seconds that a card takes to change. */
const CHANGE_T = 0.35
/** Seconds in which nobody means a card that another player has just changed. */
const FRESH_T = 1
/** Signs that run past in a second. */
const PACE = 14

interface Dealt {
  id: string
  /** Times that its player can still draw it anew. */
  left: number
}

export class Reels {
  /** Seconds since the cards were dealt. */
  age = 0
  /** Seconds left of each card's change. */
  readonly roll = [0, 0, 0]
  private readonly fresh = [0, 0, 0]
  private dealt: readonly Dealt[] = []
  /** When a click last selected a card, in seconds that the player has looked on. */
  private selectedAt = -GLANCE

  get ready(): boolean {
    return this.age >= READY
  }

  /** Whether a click on the selected card takes it: the second of a double one, whose first has selected it, doesn't. */
  takes({ looked }: UI): boolean {
    return this.ready && looked >= this.selectedAt + GLANCE
  }

  select({ looked }: UI): void {
    this.selectedAt = looked
  }

  landed(card: number): boolean {
    return this.age >= STOPS[card]
  }

  /** Stops them all. */
  land(): void {
    this.age = READY
  }

  deal(): void {
    this.age = 0
    this.roll.fill(0)
    this.dealt = []
  }

  /** At a table the cards change by themselves. True when one has since the last look; `own` changes may have been shown before. */
  look(cards: readonly Dealt[], own: 'new' | 'shown' = 'new'): boolean {
    const changed = cards.filter(({ id, left }, card) => {
      const before = this.dealt[card]
      if (!before || before.id === id) return false
      if (before.left === left) this.fresh[card] = FRESH_T
      else if (own === 'shown') return false
      this.change(card)
      return true
    })
    this.dealt = cards.map(({ id, left }) => ({ id, left }))
    return changed.length > 0
  }

  /** The card can be meant: it stands there as the player has seen it. */
  known(card: number): boolean {
    return !this.fresh[card]
  }

  change(card: number): void {
    this.roll[card] = CHANGE_T
  }

  /** How much of a card's change is still to come, from 1 down to 0. */
  falling(card: number): number {
    return this.roll[card] / CHANGE_T
  }

  tick(dt: number): void {
    this.age += dt
    for (const times of [this.roll, this.fresh]) {
      times.forEach((left, card) => {
        times[card] = Math.max(0, left - dt)
      })
    }
  }

  /** For a page that is kept: what it shows of the cards besides their contents. */
  stamp(): string {
    return [touchKeysShown(), ...[0, 1, 2].map((card) => (this.landed(card) ? (this.roll[card] ? 2 : 1) : 0))].join('')
  }

  /** The signs of the Paths running up through a card's window. */
  draw(c: Context, card: number, x: number, y: number, w: number, h: number): void {
    const size = Math.min(w, h) - 8
    const turn = PACE * this.age
    const first = Math.floor(turn + 3 * card)
    clipped(c, { x, y, w, h }, () => {
      for (const next of [0, 1]) {
        const top = y + 4 + (next - (turn % 1)) * size
        const path = PATHS[(first + next) % PATHS.length]
        // They run too fast for one that is missing at first to be missed.
        paintSoon(() => Gfx.pathIcon(c, path, Math.round(x + (w - size) / 2), Math.round(top), size))
      }
    })
  }
}
