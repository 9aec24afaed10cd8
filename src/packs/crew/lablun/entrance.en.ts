// The English of Lablun's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кадр первый: вы бросаете билет. Кадр второй: я уже здесь, коллега.':
    'Frame one: you toss a ticket. Frame two: I am already here, colleague.',
})
