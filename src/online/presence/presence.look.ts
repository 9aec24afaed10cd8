import { hero, linked } from '../../link/test-link.ts'
import type { Looks } from '../../look.ts'

export default {
  'net-note': {
    show(ui) {
      ui.newGame()
      Object.assign(ui.game!, { script: null, pending: null })
      const inv = {
        from: '712345678',
        name: 'Аня',
        gender: 'f' as const,
        avatar: hero('dashas'),
        kind: 'visit',
        at: performance.now(),
      }
      linked({ invites: [inv] })
      ui.netNote = { inv, age: 0, t: 8 }
    },
    play: '1',
  },
} satisfies Looks
