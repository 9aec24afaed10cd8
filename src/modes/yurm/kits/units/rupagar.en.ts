// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { rupagar } from './rupagar.ts'

addKitEnglish(rupagar, {
  'Кто бы ни пробил врага, Квадик прибегает на помощь: физический урон # вне очереди, один раз за действие. Пробитых бьёт на # сильнее. Добро должно успевать.':
    'Whoever breaks an enemy, Quadyk runs up to help: # Physical DMG out of turn, once an action. She hits broken enemies # harder. Good deeds have a schedule to keep.',
  'Делает сильнейшему союзнику предложение: атака +# на 2 хода и @ энергии. За каждой его атакой следует веер: электрический урон #.':
    "Makes the strongest ally an offer: # ATK for 2 turns and @ Energy. A fan follows each of that ally's attacks: # Electric DMG.",
  'Абсолютная техника заключает сделку века: урон сильнейшего союзника +# на 2 хода, # его энергии и 1 очко навыка сразу. Торг окончен.':
    'Her Ultimate closes the deal of the century: the strongest ally gains # DMG for 2 turns, # of their Energy and 1 Skill Point at once. No more haggling.',
  'Лечит самого раненого и всех, у кого не больше половины здоровья: # своих HP и ещё @. Снимает с них по ослаблению, до 6 раз за бой.':
    'Heals the most wounded ally and everyone with no more than half their HP: # of her HP plus @. Takes a debuff off each, up to 6 times a battle.',
  'Абсолютная техника: союзники получают # своей энергии и +# атаки на 2 хода. С-сказано же.':
    'Ultimate: allies gain # of their Energy and # ATK for 2 turns. I-it has been said.',
  'Каждый поражённый ею враг даёт голос, каждый сражённый отрядом ещё @. Когда голосов @, цепи исполняют решение: 3 удара по случайным врагам, квантовый урон #.':
    'Every enemy she hits casts a vote, and every one that the team fells another @. At @ votes the chains carry out the decision: 3 hits on random enemies, # Quantum DMG each.',
  'После абсолютной техники цель получает ещё #, и её стойкость падает при любых уязвимостях. Воздержавшихся нет.':
    'After her Ultimate the target takes another #, and its Toughness falls whatever its Weaknesses. No abstentions.',
  'Навык заносит в протокол самого крупного врага. Все бьют его на # сильнее.':
    'Her Skill enters the biggest enemy in the record. Everyone hits it # harder.',
  'Каждая @-я атака других союзников по нему даёт очко навыка. После @ очков запись погашена, нужна новая.':
    "Of the other allies' attacks on it, every @nd gives a Skill Point. After @ points the entry is closed and a new one is needed.",
  'Вне поля от Гегламайн остаётся лишь # здоровья, и к началу боя почти всё отдано. Каждый ход она отдаёт ещё # его и бьёт самого крупного врага льдом на # от целого, соседей на #. Крит. урон всех союзников +# на 3 хода.':
    "Off the field, only # of Geglamain's HP remains, and by the start of the battle most of it is given away. Each turn she gives up another # of it and strikes the biggest enemy with ice for # of the whole, its neighbours for #. All allies gain # CRIT DMG for 3 turns.",
  'Когда отдавать больше нечего, вычёркивает врага: # целого, соседям #, и здоровье снова целое. Со связью «Горящая кровь» платят и союзники: # HP за каждого, кто в ней состоит. Следов не осталось.':
    'When there is nothing left to give, she crosses the enemy out: # of the whole, # for the neighbours, and her HP is whole again. With the bond Burning Blood, allies pay too: # HP for everyone who belongs to it. No traces left.',
  'Бой предсказан: союзники на поле получают на # меньше урона, а отряд наносит на # больше. Каждый ход Немок даёт всем на 2 хода щит в # своей защиты и ещё @, шанс крита +# и крит. урон +#.':
    'The battle was foretold: allies on the field take # less DMG, and the team deals # more. Each turn Nemok gives everyone a Shield of # of her DEF plus @, # CRIT Rate and # CRIT DMG for 2 turns.',
  'Сражённых врагов на один Переворот: @. Хранит до @. Когда союзник гибнет, Переворот отменяет это без потери отсчёта и возвращает всем # потерянных HP.':
    "Fallen enemies for one Reversal: @. She keeps up to @. When an ally dies, a Reversal undoes it, costs the countdown nothing and returns # of everyone's lost HP.",
  'Навык и абсолютная техника добавляют к ходу Зантрувел ударов: ещё @. Соседям цели достаётся ещё # каждого.':
    "His Skill and Ultimate add strikes to Zantruvel's turn: @ more. The target's neighbours take another # of each.",
  'Когда Зантрувел сходит, Клехогит замыкает окружение: электрический урон # всем врагам и @ энергии себе.':
    "After Zantruvel's turn Klehogyth closes the ring: # Electric DMG to all enemies and @ Energy for himself.",

  'Переворот: 1': 'Reversal: 1',
  'Исход известен': 'The Outcome Is Known',
})
