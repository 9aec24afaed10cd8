// The English of Drahubrem's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Параграф двенадцать: предъявитель билета обязан прочесть одну книгу. И честно сказать, как она.':
    'Paragraph twelve: the bearer of a ticket shall read one book. And say honestly how it was.',
})
