// The English of Bigroth's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тресодрун говорит, что очень рад вас видеть. Это он говорит.':
    "Tresodrun says he is very glad to see you. That's him saying it.",
})
