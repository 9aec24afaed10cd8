// The English of the combos' films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Работаем, Врофета! Счёт потом!': 'To work, Vrofetha! Invoice to follow!',
  'Цель определена.': 'Target acquired.',
  'Звёздные рыцари, вперёд!': 'Star Knights, forward!',
  'Включаю главную тему.': 'Playing the main theme.',
  'Мираж… звёздного света!': 'Starlight… Mirage!',
  'Новичком ты была куда милее.': 'You were much cuter as a rookie.',
  'Я уже не тот новичок.': 'I am not that rookie any more.',
})
