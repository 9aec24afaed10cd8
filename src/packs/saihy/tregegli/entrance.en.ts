// The English of Tregegli's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Добро пожаловать! Ах, это я к вам? Всё равно разувайтесь.': 'Welcome! Oh, I am the guest? Shoes off all the same.',
})
