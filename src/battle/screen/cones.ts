// What the battle details tell of the marks that cones leave.
import { pct } from '../formats.ts'
import { onEveryScreen } from './on-screen.ts'

onEveryScreen({
  marks: {
    sydeth: ({ v }) => `Та же команда, что была последней у владельца конуса, наносит больше урона: +${pct(v)}.`,
  },
})
