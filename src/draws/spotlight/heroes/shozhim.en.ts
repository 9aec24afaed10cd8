// The English of Shozhim's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Да, мам. Работаю. Да, в розовом.': 'Yes, mum. At work. Yes, the pink one.',
  'Слова превращения... Читайте сами.': 'The magic words... You read them.',
  'Любовь победит. Можно не хлопать.': 'Love will win. Please do not clap.',
  'Хлопают. Я же просила.': 'They are clapping. I did ask.',
  'Любовь победила. Смена до шести, потом я просто Шожим.': 'Love has won. My shift ends at six, then I am only Shozhim.',
})
