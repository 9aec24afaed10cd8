// The English of Zibek's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Озеро и клетка': 'The Lake and the Cage',
  'Бутылка шипучки': 'Bottle of Fizz',
  'За бутылку шипучки она взялась очистить озеро. Думала, дел на час.':
    "For a bottle of fizz she agreed to cleanse the lake. An hour's work, surely.",
  'Два веера': 'Two Fans',
  'В воде жили ящеры, и её спустили в клетке. Со страху она показала фокус.':
    'The lake had lizards, so she went down in a cage. In her fright she did a trick.',
  'Голуби из рукава': 'Doves from a Sleeve',
  'Ящеры смотрели не мигая. На голубях один захлопал хвостом.':
    'The lizards watched without blinking. At the doves, one clapped with its tail.',
  'Накидка из перьев': 'Feather Mantle',
  'Меньшой кашлял от грязной воды. Она укрыла его накидкой и осталась до утра.':
    'The smallest had a cough. She wrapped it in her mantle and stayed till dawn.',
  'Клетка у берега': 'The Cage by the Shore',
  'Озеро давно чистое, но по средам она лезет в клетку. Там у неё аншлаг.':
    'The lake is long clean, yet on Wednesdays she gets in the cage. A full house.',
  'Цветок на макушку': 'A Flower for Her Head',
  'Цветок ей вынесли со дна, в зубах. Только его она ни разу не заложила.':
    'They brought it up from the bottom, in their teeth. She has never pawned it.',
})
