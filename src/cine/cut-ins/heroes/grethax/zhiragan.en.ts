// The English of Zhiragan's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Прописываю всем ливень!': 'I prescribe a downpour!',
  'Пить, не спорить!': "Drink, don't argue!",
})
