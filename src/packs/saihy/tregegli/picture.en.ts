// The English of Tregegli's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Тринадцатый номер': 'Room Thirteen',
  'Тёплые тапочки': 'Warm Slippers',
  'Одна пара тапочек всегда греется у порога. Даже когда мест нет.':
    'One pair of slippers is always warming by the door. Even with no vacancies.',
  'Доска с ключами': 'Board of Keys',
  'Номеров в гостинице двенадцать, а ключей почему-то тринадцать.':
    'The inn has twelve rooms and, for some reason, thirteen keys.',
  'Окно под крышей': 'Attic Window',
  'Тринадцатый на чердаке. Он для тех, кому некуда идти и нечем платить.':
    'Thirteen is the attic. It is for those with no money and nowhere to go.',
  'Труба без дров': 'Chimney Without Wood',
  'Дров на него не положено. Она топит сама и потому засыпает на ходу.':
    'It gets no firewood. She heats it herself, and so she sleeps on her feet.',
  'Фонарь у крыльца': 'Porch Lantern',
  'Когда-то на этот фонарь пришла девушка без билета. Её ни о чём не спросили.':
    'Once a girl with no ticket came to this light. Nobody asked her a thing.',
  'Чемодан у стойки': 'Suitcase by the Desk',
  'Она до сих пор платит за ту ночь. Только не хозяйке, а следующему.':
    'She is still paying for that night. Not to the landlady: to the next one.',
})
