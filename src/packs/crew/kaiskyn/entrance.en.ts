// The English of Kaiskyn's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Даю пять слов. Билет изъят. Кукла выдана. Удивляй.': 'You get six words. Ticket confiscated. Doll issued. Surprise me.',
})
