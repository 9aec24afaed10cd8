// The English of Zibek's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Смотрите, чудо! Это засчитывается!': 'Look, a miracle! This one counts!',
  'Чудо! Видели?': 'A miracle! See that?',
})
