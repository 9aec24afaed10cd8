// What the abilities of a hero are called everywhere.
import { addEnDict } from '../record.ts'

addEnDict({
  'Обычная атака': 'Basic Attack',
  Навык: 'Skill',
  Навыки: 'Skills',
  'Абсолютная техника': 'Ultimate',
  Талант: 'Talent',
  Техника: 'Technique',
})
