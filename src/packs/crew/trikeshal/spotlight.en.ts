// The English of Trikeshal's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Ля-ля... Кхм. Это служебный сигнал.': 'La la la... Ahem. That was an official signal.',
  'Автографы? Сначала шапки.': 'Autographs? Hats first.',
  'По одному. И застегнулись все.': 'One at a time. And do up those buttons.',
  'Ожил! Носом дышит! Ой.': 'It lives! It breathes through its nose! Oh.',
  'Цветочку дует от вспышек. Шарф ему, одеяло и колыбельную.':
    'Those flashes make a draught. My flower needs a scarf, a blanket and a lullaby.',
})
