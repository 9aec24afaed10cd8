// The English of Drahubrem's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Параграф двенадцать: предъявитель билета обязан прочесть книгу и честно сказать, как она.':
    'Paragraph twelve: the bearer of a ticket shall read a book and say honestly how it was.',
})
