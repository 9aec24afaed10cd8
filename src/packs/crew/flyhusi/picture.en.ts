// The English of Flyhusi's picture.
import { addEnDict } from '../../../core/english/record.ts'

// Gives the English for the title, the six fragment names and the six fragment texts, keyed by the
// exact Russian strings handed to the scene. The one value that departs on purpose is under
// Соттовоче: the Russian counts three words in the aria, but its English line has four, so the
// number in the sentence changes with it. Reword that line and the count has to be checked again.
addEnDict({
  'Ложа в опере': 'A Box at the Opera',
  Дакапо: 'Dacapo',
  'Одну оперу она пишет сама. Каждый год сжигает и снова поднимает занавес.':
    'One opera she writes herself. Each year she burns it and lifts the curtain anew.',
  Тутти: 'Tutti',
  'Раз она собрала оркестр, ночью, без нитей. Играли вразброд, она сияла.':
    'Once she got an orchestra, by night, without threads. Ragged, and she glowed.',
  Тачет: 'Tacet',
  'Себе она оставила скрипку. В партии одни паузы: девочка стоит за кулисой.':
    'The violin part is her own. It is all rests: a girl standing in the wings.',
  Соттовоче: 'Sottovoce',
  'Единственную арию положено шептать. В ней три слова: «Мама, поедем завтра».':
    "The only aria is to be whispered. It has four words: “Mama, let's go tomorrow.”",
  Элеганте: 'Elegante',
  'В ложе висят два пальто. Второе давно вышло из моды и пахнет гримом.':
    'Two coats hang in the box. One is long out of fashion and smells of greasepaint.',
  Леджеро: 'Leggero',
  'В финале все опаздывают на мост и, ворча, идут ужинать. Осталось записать.':
    'In the finale all miss the bridge and go grumbling to supper. Not yet written.',
})
