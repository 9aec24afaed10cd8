// The English of Lablun's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Финальный кадр, коллеги.': 'The final frame, colleagues.',
  'Три кадра, коллега.': 'Three frames, colleague.',
})
