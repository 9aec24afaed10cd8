// The English of Lablun's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  НАБРОСКИ: 'SKETCHES',
  'Кадр первый: поезд стоит, коллега.': 'Frame one: the train stands still, colleague.',
  'Кадры со второго по седьмой: поехал!': 'Frames two to seven: and off it goes!',
  'Хидрескан не падал. Показалось.': 'Hidreskan did not trip. The floor rose.',
  'Последний кадр. Не моргаем.': 'Last frame. Nobody blink.',
  'В последнем кадре все дома, коллега. Осталось дорисовать дорогу.':
    'In the last frame everybody is home, colleague. I only have to draw the way there.',
})
