// The English of levels.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Уровень навыка и таланта +2.': 'Skill and Talent level +2.',
  'Уровень абсолютной техники +2, обычной атаки +1.': 'Ultimate level +2, Basic Attack level +1.',
})
