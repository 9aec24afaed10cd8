// The English of what the pack shows on the battle screen and in its details.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  '+6 энергии': '+6 Energy',
  наготове: 'ready',
})
