// The weakness that Skofyblak implants.
import { ELEMENTS, type ElementId } from '../../../core/elements.ts'
import { onScreen } from '../on-screen.ts'

onScreen('skofyblak', {
  events: {
    implant(ui, { u, e, text }) {
      u.dImplant = e
      ui.floatAt(u, text, e ? ELEMENTS[e].col : '#c0c0c0', 11)
      if (e) ui.sfx('debuff')
    },
  },
  holds: { implant: 0.3 },
})

declare module '../../unit.ts' {
  interface BattleUnit {
    dImplant?: ElementId | null
  }
}
