// The English of Beplar's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ваш выигрыш: Беплар! Упаковка слегка помята!': 'You have won a Beplar! Packaging slightly dented!',
})
