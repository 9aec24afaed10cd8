// The English of night.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Вариант третий': 'Option Number Three',
  'Тихо, я шью': 'Quiet, I Am Sewing',
  'Внимание, зал!': 'Attention, Please!',
  'Главная сцена': 'Main Stage',
  'Воровка в красном': 'Thief in Red',
  'Защитница поневоле': 'Reluctant Defender',
  'Звёздный рейнджер': 'Star Ranger',
  'Аллея художников': "Artists' Alley",
  Тромито: 'Tromito',
  Шудре: 'Shudre',
  Гразмуль: 'Grazmul',
  'Вариант\nтретий': 'Option\nNumber Three',
  'Тихо,\nя шью': 'Quiet,\nI Am Sewing',
  'Внимание,\nзал!': 'Attention,\nPlease!',
  'Туман\nпод соусом': 'Fog\nin Gravy',
  'Шов\nна совесть': 'A Seam\nThat Holds',
  'Без грима\nТутуврак': 'Without Make-Up\nThutuvrak',
  'Кошка\nс распиской': 'Cat with\na Receipt',
  'Любовь\nпо договору': 'Love Wins,\nby Contract',
  'Арест\nс овациями': 'Arrest\nwith Applause',
  'Расписка\nдля гориллы': 'Receipt\nfor a Gorilla',
  'Чудо по\nдоговору': 'Miracle under\nContract',
  'Патруль\nс ладонь': 'A Patrol\nPalm-Sized',
})
