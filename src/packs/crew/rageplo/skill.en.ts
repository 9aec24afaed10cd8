// The English of skill.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ой! Я что, попала?!': 'Oh! Did that hit?!',
  'Сюда, пожалуйста!': 'Over here, please!',
})
