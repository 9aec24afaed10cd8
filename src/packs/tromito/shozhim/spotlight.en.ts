// The English of Shozhim's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Да, мам. Работаю. Да, в розовом.': 'Yes, mum. At work. Yes, the pink one.',
  'Слова превращения... Читайте сами.': 'The magic words... Read them yourselves.',
  'Любовь победит. Можно не хлопать.': 'Love will win. No need to clap.',
  'Хлопают. Я же просила.': "They're clapping. I did ask.",
  'Любовь победила. Смена до шести, потом я просто Шожим.': "Love has won. My shift ends at six. After that I'm just Shozhim.",
})
