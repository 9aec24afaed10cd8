// The English of Tregegli's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English of the picture's title and of its six fragments, name first and text second,
// in the order of picture.ts. The keys must equal the strings there, so a change to one needs the
// same change here. The texts lean on each other: the thirteenth key leads to the room under the
// roof, so the count must survive translation.
addEnDict({
  'Гостиница в сумерках': 'The Inn at Dusk',
  'Бумажная ширма': 'Paper Screen',
  'За ширмой всегда греется одна пара тапочек. Даже когда мест нет.':
    'Behind it one pair of slippers is always warming. Even with no vacancies.',
  'Стена под навесом': 'Wall under the Eaves',
  'Номеров в гостинице двенадцать, а ключей на стене почему-то тринадцать.':
    'The inn has twelve rooms and, for some reason, thirteen keys on the wall.',
  'Тёмная крыша': 'Dark Roof',
  'Тринадцатый под крышей. Он для тех, кому некуда идти и нечем платить.':
    'Thirteen is under the roof, for those with no money and nowhere to go.',
  'Холодная черепица': 'Cold Tiles',
  'Дров на него не положено. Она топит сама и потому засыпает на ходу.':
    'It gets no firewood. She heats it herself, and so she sleeps on her feet.',
  'Сумеречное небо': 'Dusky Sky',
  'Однажды в сумерках пришла девушка без билета. Её ни о чём не спросили.':
    'Once a girl with no ticket came at dusk. Nobody asked her a thing.',
  'Пятая ширма': 'The Fifth Screen',
  'Она до сих пор платит за ту ночь. Только не хозяйке, а следующему.':
    'She is still paying for that night. Not to the landlady: to the next one.',
})
