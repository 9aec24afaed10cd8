// The English of Brokefas's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Задний ряд! Стены! Не слышу вас!': "Back row! Walls! I can't hear you!",
  'Брат кивнул! Он так танцует!': "My brother nodded! That's him dancing!",
  'На бис! Я ещё первую не доиграла!': "Encore! I'm still on the first song!",
  'Раз, два, раз-два-три! Кто оглох, тот сидел в первом ряду.':
    "One, two, one-two-three! If you can't hear me, you had a front-row seat.",
})
