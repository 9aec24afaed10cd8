// The English of Bethoth's turn.
import { addEnDict } from '../../../core/english/record.ts'

// ЗАПИСАН is the stamp of entrance.ts; the other keys are the desk's sign and the lines of
// spotlight.ts.
addEnDict({
  ЖЮРИ: 'JURY',
  ЗАПИСАН: 'RECORDED',
  'Записано: десять. Без апелляций.': 'Recorded: ten. No appeals.',
  'Записано: явился сам. В цепях.': 'Recorded: came of his own accord. In chains.',
  'Записано: автограф. Улика номер один.': 'Recorded: one autograph. Exhibit A.',
  'Записано: дело закрылось само. Впервые. Суд растроган.': 'Recorded: the case closed itself. A first. The court is moved.',
})
