// The English of Nefeth's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Нефет. Этой розой я хочу выразить своё почтение.': 'Nefeth. With this rose I wish to pay my respects.',
})
