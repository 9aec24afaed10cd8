// The English of Thutuvrak's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Внимание, зал: сейчас вы обрадуетесь. Я же говорила!': 'Attention, everyone: you are about to be delighted. Told you!',
})
