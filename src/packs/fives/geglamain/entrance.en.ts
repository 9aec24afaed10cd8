// The English of Geglamain's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Гегламайн. Притворись, что мы не встречались.': 'Geglamain. Pretend that we never met.',
})
