// The English of Plagyl's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ого!!': 'wow!!',
  'огонь!': 'fire!',
  'ещё!': 'more!',
  'Зрителей две! Одна с ведром!': 'Two viewers! One has a bucket!',
  'Десять тысяч! Восьмой, ты который?': 'Ten thousand! Number eight, which one are you?',
  'Это не пожар, это анонс!': 'That is no fire, that is a trailer!',
  'Огонь погас, а вы не ушли! Шесть, семь... восемь!': 'The fire is out, and you stayed! Six, seven... eight!',
})
