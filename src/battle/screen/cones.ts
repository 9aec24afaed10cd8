// What the battle details tell of the marks that cones leave.
import { pct } from '../formats.ts'
import { onEveryScreen } from './on-screen.ts'

onEveryScreen({
  passing: ['Секрет ножа', 'Не шуметь'],
  stats: {
    greetingsP: { what: 'Урон обычной атаки и призванных', icon: 'dmgP' },
  },
  marks: {
    sydeth: ({ v }) => `Та же команда, что была последней у владельца конуса, наносит больше урона: +${pct(v)}.`,
  },
})
