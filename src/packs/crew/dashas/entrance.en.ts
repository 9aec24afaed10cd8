// The English of Dashas's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// The key is the `line` passed to addEntrance in entrance.ts, letter for letter; reword it there
// and this key has to follow.
addEnDict({
  'Стой, не моргай! Есть, с первого дубля! Версия сорок два: мы уже были знакомы.':
    "Hold it, don't blink! Got it, first take! Version forty-two: you and I have met before.",
})
