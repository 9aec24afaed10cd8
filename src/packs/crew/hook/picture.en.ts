// The English of Todrem's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the title, names and texts of picture.ts. The fragments tell one story in order:
// a word is scratched under the mole, it is spelled out as «Кротёнку», and the new cheer calls
// «Кротята». The English needs the mole in the badge, in "my Little Mole" and in "Little moles,
// home!", or the last cheer loses its reason.
addEnDict({
  'Логово «Вуртанов»': 'Lair of the Vurtany',
  Бочка: 'Barrel',
  'В бочке у Великого Мрака кабинет. Входить нельзя: она там учит буквы.':
    "The barrel is the Great Gloom's study. Keep out: she learns her letters there.",
  'Значок шайки': 'Gang Badge',
  'Крота она срисовала с папкиной каски. Под ним было нацарапано слово.':
    "She copied the mole from her dad's helmet. A word was scratched under it.",
  'Флаг шайки': 'Gang Flag',
  'Шайке объявлено, что там написано «Трепещите». Спросить она стеснялась.':
    'The gang was told that it says "Tremble". She was too proud to ask.',
  'Фонарь логова': 'Lantern of the Lair',
  'Всю зиму разбирала при фонаре, по букве в неделю. Вышло «Кротёнку».':
    'All winter she spelled it out by the lantern. It said: "For my Little Mole."',
  Ринг: 'Sparring Ring',
  'Наутро вызвала на бой робота и проиграла. Чтобы было от чего реветь.':
    'Next day she fought a robot and lost, so as to have something to cry about.',
  'Клич шайки': "The Gang's Cheer",
  'Клич с тех пор новый: «Кротята, домой!» Почему, народу знать не положено.':
    'The new cheer is "Little moles, home!" The people need not know why.',
})
