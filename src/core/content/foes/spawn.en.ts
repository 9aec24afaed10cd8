// The English of spawn.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Осколыш зноя': 'Heat Shardling',
  'Дыхание полудня': 'Breath of Noon',
  'Солнечный удар': 'Sunstroke',
  'Полдень, который отстал от своего мира. Ищет лето и поджигает всё похожее.':
    'A noon that fell behind its world. It looks for summer and sets fire to anything like it.',
  'Осколыш стужи': 'Frost Shardling',
  'Иголка инея': 'Needle of Rime',
  'Мороз по коже': 'Shivers',
  'Ночь с минус сорока. Обнимает прохожих, потому что мёрзнет сама.':
    'A night of minus forty. It hugs passers-by because it is cold itself.',
  'Осколыш грозы': 'Thunder Shardling',
  'Короткая молния': 'Short Lightning',
  'Гром вдогонку': 'Thunder to Follow',
  'Молния без тучи. Бьёт первой, объясняет потом.': 'Lightning without a cloud. Strikes first, explains later.',
  'Осколыш ветра': 'Wind Shardling',
  Сквозняк: 'Draught',
  'Хлопнуть дверью': 'Slam the Door',
  'Ветер, которому закрыли форточку. Обиделся на все окна сразу.':
    'A wind that had a window shut in its face. It now resents them all.',
  Сшивальщица: 'Stitcher',
  'Шов вперёд иголкой': 'Running Stitch',
  'Петля через край': 'Overcast Stitch',
  'Сшивает осколки погоды в одно пальто. Рукава выходят разных времён года.':
    'Sews shards of weather into one coat. The sleeves come out in different seasons.',
  'Смешливая маска': 'Giggling Mask',
  Смешок: 'Giggle',
  'Хохот за спиной': 'Laughter Behind You',
  'Сбит с толку': 'Flustered',
  'Улыбка с карнавала, который отменили из-за погоды.': 'The smile of a carnival that was called off because of the weather.',
  Жеклера: 'Zheklera',
  'Кристальный клинок': 'Crystal Blade',
  Зимовка: 'Wintering',
  'Зима целой страны, сжатая до одного роста. Стоит на одной ноге: вторая осталась там.':
    'The winter of a whole country, pressed to one height. It stands on one leg; the other stayed there.',
  Квайблокс: 'Quaiblox',
  'Раскалённый шип': 'Red-Hot Thorn',
  Засуха: 'Drought',
  'Сестра Жеклера по одному и тому же году. С тех пор спорят, каким он был.':
    "Zheklera's sister, of the same year. They have argued ever since about what it was like.",
  'Грозовой олень': 'Thunder Stag',
  'Рог навстречу': 'Antlers First',
  Затишье: 'The Lull',
  'Олень замирает. Через ход придёт буря: пробейте его раньше!':
    'The stag goes still. The storm comes next turn: break it first!',
  Буря: 'The Storm',
  Порыв: 'Gust',
  'Ведёт за собой стадо туч. Тучи пасутся на крышах.': 'Leads a herd of clouds. The clouds graze on roofs.',
})
