// The English of rare-materials.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Строка без точки': 'Line without a Full Stop',
  'Зверь упал с неба посреди фразы. Фраза уцелела. Нужна Следам.':
    'The beast fell from the sky in mid-sentence. The sentence survived. Traces need it.',
  'Льдинка лишнего вечера': 'Ice of One Evening Too Many',
  'Тает ровно до полуночи и начинает сначала. Нужна Следам.': 'Melts until midnight exactly and begins again. Traces need it.',
  'Цветок без берега': 'Flower without a Shore',
  'Садовница поливала его и ждала моря. Нужен Следам.': 'The gardener watered it and waited for the sea. Traces need it.',
  'Гребень девятого хода': 'Crest of the Ninth Turn',
  'Опыт закончен вежливо. Гребень кланяется до сих пор. Нужен Следам.':
    'The experiment ended politely. The crest is still bowing. Traces need it.',
  'Переведённая стрелка': 'Switched Points',
  'Маленький мир, который уже знает, куда свернуть. Нужна для высших Следов.':
    'A small world that knows already where to turn. High Traces need them.',
  'Награды проводника, «Снабжение», Зебрер.': "The conductor's rewards, Supplies, Zebrer.",
  'Тень Пути Шихакс': 'Shadow of the Path of Shyhax',
  'Серый шар, в котором Гробракс бьёт битой чуть лучше. Открывает эйдолон Гробракс на Пути Шихакс.':
    'A grey orb in which Grobrax swings the bat a little better. Opens an Eidolon of Grobrax on the Path of Shyhax.',
  'Награды проводника, магазины станции и Бригевро.': "The conductor's rewards, shops of the station and Brigevro.",
  'Тень Пути Глайква': 'Shadow of the Path of Glaiqua',
  'Янтарный шар, в котором Гробракс стоит на шаг ближе к огню. Открывает эйдолон Гробракс на Пути Глайква.':
    'An amber orb in which Grobrax stands one step nearer the fire. Opens an Eidolon of Grobrax on the Path of Glaiqua.',
  'Сюжет Квеклима-VI, магазин в Мабреске.': 'The story of Queklim-VI, the shop in Mabreska.',
})
