// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Складывается, когда Горение наносит урон.': 'Stacks whenever a Burn deals DMG.',
})
