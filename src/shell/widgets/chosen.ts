// Lists of people, who come and go by themselves while somebody chooses among them.
import { clamp } from '../../core/math.ts'

/**
 * The selection of such a list. It stays with whom the player has chosen, wherever they move. Whoever comes to stand in another's
 * place has to be chosen before a press does anything to them: it was meant for the other.
 */
export class Chosen {
  sel = 0
  private before = 0
  private ids: readonly string[] = []
  private id?: string
  private changed = false
  /** Who stood last in each place on show, and who has taken another's. */
  private readonly places: string[] = []
  private readonly moved = new Set<string>()

  /** Brings the selection in line with those who are there now. Where it has been moved meanwhile, the player has chosen. */
  follow(ids: readonly string[]): void {
    const { ids: known } = this
    if (this.sel !== this.before) this.id = known[this.sel]
    this.id ??= ids[this.sel]
    this.changed ||= ids.length !== known.length || ids.some((id, i) => id !== known[i])
    const at = ids.indexOf(this.id)
    this.sel = at < 0 ? clamp(this.sel, 0, Math.max(0, ids.length - 1)) : at
    this.before = this.sel
    this.ids = ids
  }

  /** Notes who is on show, from the first place to the last. */
  show(ids: readonly string[]): void {
    const { places, moved } = this
    ids.forEach((id, place) => {
      if (id !== (places[place] ?? id)) {
        // Whoever scrolls looks at them anew.
        if (this.changed) moved.add(id)
        else moved.clear()
      }
      places[place] = id
    })
    this.changed = false
  }

  has(id: string): boolean {
    return id === this.id
  }

  /** Chooses this one. Says whether the press was meant for them: a key's for whom was chosen, a click's for who stood there. */
  press(id: string, byKey = false): boolean {
    const meant = byKey ? this.has(id) : !this.moved.has(id)
    const at = this.ids.indexOf(id)
    this.moved.delete(id)
    this.id = id
    if (at >= 0) this.sel = this.before = at
    return meant
  }
}
