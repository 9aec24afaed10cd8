// The English of Drahubrem's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Параграф один: вас видно.': 'Paragraph one: I can see you.',
  'Не положено!': 'Against regulations!',
})
