// The English of Beplar's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Вы выиграли Беплара! Упаковка слегка помята!': 'You have won a Beplar! Packaging slightly dented!',
})
