// The English of this file.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Та же команда, что была последней у владельца конуса, наносит больше урона: +20%.':
    "The command that the cone's wearer used last deals more DMG: +20%.",
})
