// What Zhiragan leaves on the party.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('zhiragan', {
  marks: {
    invig: ({ left = 0 }) => `Восстанавливает HP, когда по герою бьют. Осталось раз: ${left}.`,
    mend: () => '',
    survival: () => '',
  },
})
