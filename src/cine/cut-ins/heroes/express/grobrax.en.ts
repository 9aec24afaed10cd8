// The English of Grobrax's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Загадывайте, отбиваю!': "Make a wish, I'm batting!",
  'Моя подача!': 'Batter up!',
})
