// The English of profile.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'

addEnPhrases({
  'победа в Сискайм: {a}': 'victory in Siskaim: {a}',
})
