// The English of Fytry's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Тишина в партере. Вебре, ваш выход.': "Silence in the stalls. Vebre, you're on.",
  'Галёрка, тише.': 'Gallery, hush.',
})
