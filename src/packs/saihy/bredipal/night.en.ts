// The English of night.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'КТО ШУМИТ?!': 'KEEP IT DOWN!',
  'Бредипал! Бежим!': 'Bredipal! Run!',
  'Стежок ровней... дыши.': 'Even stitches... breathe.',
  'Узнают — засмеют!': "They'll laugh at you!",
  'НЕПРАВДА!': 'NEVER!',
  'Боюсь. И шью.': "I'm scared. I sew.",
  'БАЙБЛИ!': 'BAIBLI!',
  'БАЙБЛИ! ...Пожалуйста.': 'BAIBLI! ...Please.',
  'СШИЛ! Получите оба!': 'SEWN! Both get it!',
})
