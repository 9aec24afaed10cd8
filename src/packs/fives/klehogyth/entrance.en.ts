// The English of Klehogyth's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Клехогит, генерал Гретакса. Оставим церемонии.': 'Klehogyth, general of Grethax. Let us leave the ceremony aside.',
})
