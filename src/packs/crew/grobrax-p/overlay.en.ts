// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Магма 1': 'Magma 1',
  Магма: 'Magma',
  'Четыре шага усиливают обычную атаку.': 'Four steps strengthen the basic attack.',
})
