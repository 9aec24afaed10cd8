// The English of world-fights.ts.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Команда отдохнула у якоря пространства.': 'The party rested at the space anchor.',
  'Якорь остался в другом мире. Команда отдохнула неподалёку.': 'The anchor is in another world. The party rested nearby.',
})
