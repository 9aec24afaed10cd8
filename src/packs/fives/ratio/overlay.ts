// What the screen tells of the foe whom the doctor has marked.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('ratio', {
  marks: { folly: ({ src }) => `За атаками по этому врагу следуют Выводы доктора. Осталось: ${src?.flags.folly?.n ?? 0}.` },
})
