// The English of ultimate.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Назови свой меч. Место ему найдётся.': 'Name your sword. I have a place for it.',
})
