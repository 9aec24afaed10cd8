import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  КИНОТЕАТР: 'PICTURE HOUSE',
  ПУЛЬС: 'PULSE',
  'А в конце они…': 'In the end, they…',
  'ПРЕМЬЕРА: «ПУЛЬС»': 'PREMIERE: "PULSE"',
  КОНЕЦ: 'FIN',
  'ПУЛЬС · ФИНАЛ': 'PULSE · FINALE',
})
