// The English of Klehogyth's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Блистательный дух, внемли моим словам.': 'Radiant spirit, heed my words.',
})
