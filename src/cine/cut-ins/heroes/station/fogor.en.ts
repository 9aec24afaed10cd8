// The English of Fogor's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Звездопад — за мой счёт!': 'The starfall is on me!',
  'Простите, звёзды!': 'Sorry, stars!',
})
