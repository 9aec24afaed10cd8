// The English of Skazhegy's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Назови свой меч. Место ему найдётся.': 'Name your sword. I have a place for it.',
  'Первая рана — моя.': 'The first wound is mine.',
})
