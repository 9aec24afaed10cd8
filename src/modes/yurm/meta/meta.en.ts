// The English of this folder.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Последний победитель': 'Last Winner Standing',
})

addEnPhrases({ 'плашка «{a}»': 'the title plate “{a}”' })
