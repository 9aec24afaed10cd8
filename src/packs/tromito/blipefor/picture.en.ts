// The English of Blipefor's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Крыша над Тромито': 'A Roof above Tromito',
  'Ничья шляпа': "Nobody's Hat",
  'Уши ей сшила бабушка, гардеробщица. Из шляпы, за которой никто не пришёл.':
    'Her gran, who kept a cloakroom, sewed the ears from a hat that nobody claimed.',
  'Бюро находок': 'Lost Property',
  'Она росла среди забытого и знает: вещи не теряются, их перестают искать.':
    "She grew up among things left behind. They aren't lost, just not looked for.",
  'Связка номерков': 'Cloakroom Tags',
  'Ночами она разносила находки по домам. Было заперто, пришлось учиться.':
    'By night she took them back to their homes. Doors were locked, so she learned.',
  'Первая расписка': 'The First Receipt',
  'Возвращённому никто не радовался. Тогда она попробовала сначала украсть.':
    'Nobody was glad to have a thing back. So she tried stealing it first.',
  'Дырявый зонт': 'The Leaky Umbrella',
  'За краденым зонтом хозяин бежал три квартала. Теперь сушит его в спальне.':
    'Once it was stolen, its owner ran three blocks. Now he dries it by his bed.',
  'Четыре лампочки': 'Four Little Lamps',
  'Прибор мигал возле всего, что не ищут, и возле неё. Потом явилась рейнджер.':
    'It blinked near all that nobody sought, herself included. Then came the ranger.',
})
