// The English of Gabesku in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// Registers the English for the strings shown in blast.ts. Each key must match its Russian text
// there to the character. The card's big word is absent because blast.ts gives both languages
// itself.
addEnDict({
  'паладин?': 'paladin?',
  ДВОРЯНСТВО: 'NOBILITY',
  'Досточтимая Рагеплонда Тессим-Орвель!': 'Honourable Rageplonda Tessim-Orvel!',
  'Всё… по плану?!': 'It went… to plan?!',
  'Достопочтенные! Уважаемые! Многоуважаемые…': 'Honourable! Esteemed! Most highly esteemed…',
  'Только не полным именем!': 'Not the full name!',
  'Благородный отряд, не сочтите за труд… Огонь.': "Noble company, if it's no trouble… Fire.",
  'Почтеннейшая гильдия, нижайше прошу вас… стройся.': 'Most venerable guild, I humbly beg you to… fall in.',
})
