// The English of weekly.ts.
import { addEnDict } from '../../english/record.ts'

addEnDict({
  'Тайзет (синтетический)': 'Taizeth (Synthetic)',
  'Восемь ходов прошли. Тайзет складывает крылья и кланяется.': 'Eight turns have passed. Taizeth folds its wings and bows.',
  'Королевское жало': 'Royal Sting',
  Выводок: 'Brood',
  'Синтетический гром': 'Synthetic Thunder',
  'Создан жить восемь ходов. Успевает вырасти, отомстить и раскаяться.':
    'Made to live for eight turns. Long enough to grow up, take revenge and be sorry.',
  'Эхо Тайзет': 'Echo of Taizeth',
  'Жало памяти': 'Sting of Memory',
  'Шелест короны': 'Rustle of the Crown',
  'Крыло наотмашь': 'Backhand Wing',
  'Позвать младших': 'Call the Little Ones',
  'Симулятор помнит Тайзет лучше, чем тот помнил себя.': 'The simulator remembers Taizeth better than it remembered itself.',
  'Сбор роя': 'Gathering of the Swarm',
  'Эхо Тайзет собирает рой! Пробейте его, пока он не взлетел.':
    'The Echo of Taizeth gathers its swarm! Break it before it takes off.',
  'Взлёт роя': 'The Swarm Takes Off',
  'Обрезка ветвей': 'Pruning',
  'Ветер в саду': 'Wind in the Garden',
  'Подождите, прорастёт': 'Wait, It Will Sprout',
  Посадка: 'Planting',
  'Садовница, которая не торгуется и никуда не спешит. Смерть называет перерывом.':
    'A gardener who never haggles and never hurries. Death she calls a break.',
  'Теквенес Неумирающая': 'Thequenes the Undying',
  'Молния по стеблю': 'Lightning down the Stem',
  'Выбор грядки': 'Choice of a Bed',
  'Теквенес выбрала, кого посадить. Её лотосы раскрываются!': 'Thequenes has chosen whom to plant. Her lotuses are opening!',
  Цветение: 'Blossoming',
  Перерыв: 'A Break',
  'Вторая половина сада. Сюда попадают те, кто торопил первую.':
    'The other half of the garden. It is for those who hurried the first.',
  'Лотос покоя': 'Lotus of Rest',
  'Испить силы': 'Sip of Strength',
  'Сложить лепестки': 'Fold the Petals',
  'Пьёт решимость вместо воды. Сорванный, возвращает с избытком.':
    'Drinks resolve in place of water. Picked, it gives back more than it took.',
  'Лотос грозы': 'Lotus of Thunder',
  'Искра с лепестка': 'Spark off a Petal',
  Онемение: 'Numbness',
  Раскрыться: 'Unfold',
  'Раскрывается только для того, на кого укажет садовница.': 'Opens only for whomever the gardener points out.',
  Размножение: 'Multiplying',
  Теквенес: 'Thequenes',
})
