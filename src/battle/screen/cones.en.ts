// The English of cones.ts.
import { addEnDict } from '../../core/english/record.ts'

// Keys repeat the wording of cones.ts; +20% stands where that file inserts `pct(v)`.
addEnDict({
  'Урон обычной атаки и призванных': 'DMG of Basic Attacks and summons',
  'Та же команда, что была последней у владельца конуса, наносит больше урона: +20%.':
    "The command that the cone's wearer used last deals more DMG: +20%.",
})
