// The English of Mitolar's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// The key repeats the entrance's line in entrance.ts character for character; change both
// together.
addEnDict({
  'Беглый билет пойман. Руки за поездку, ноги против. Голова воздержалась. Едем.':
    'Runaway ticket caught. Arms vote to travel, legs against. The head abstains. We go.',
})
