// The English of Vegyx's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Тсс, гашу последнюю лампу.': 'Hush, the last lamp goes out.',
  'Минус одна лампа.': 'One lamp fewer.',
})
