// The English of Bigar's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Девять — и все последние!': 'Nine, and each my very last!',
  'Этот — последний!': "This one's the last!",
})
