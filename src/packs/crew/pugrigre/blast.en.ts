// The English of Pugrigre in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'искатель приключений': 'adventurer',
  'Тьфу!': 'Ptooey!',
  'Меня едят! Опять!': "I'm being eaten! Again!",
  'Это мой кошелёк! Ожидается гроза!': "That's my purse! Expect thunder!",
  'Если что пропадёт, это чисто случайно. Разбудите к обеду.': 'If anything goes missing, pure accident. Wake me for lunch.',
})
