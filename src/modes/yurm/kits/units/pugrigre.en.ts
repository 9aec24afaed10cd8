// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { pugrigre } from './pugrigre.ts'

addKitEnglish(pugrigre, {
  'На поле каждый навык приносит монету, за бой не больше @. Вне поля крадёт у самого крупного врага усиление, бьёт на # ветром и с шансом # уносит монету, за бой не больше @.':
    'On the field, every Skill brings a coin, @ a battle at most. Off the field, he steals a buff from the biggest enemy, deals # Wind DMG to it and has a # chance to make off with a coin, @ a battle at most.',
  'Невероятная удача: его шанс счастливого удара выше на #, у всех рядом с ним на #. Чисто случайно.':
    'Unbelievable luck: his lucky hit chance is # higher, and everyone near him gets #. Purely by accident.',
  'Фамильные доспехи видно издалека: враги чаще бьют Рагепло, а она получает на # меньше урона. Первый смертельный удар за бой они выдерживают и оставляют ей # HP.':
    'The family armour can be seen from afar: enemies hit Rageplo more often, and she takes # less DMG. It withstands the first deadly blow of a battle and leaves her # HP.',
  'Радуется ударам по себе, своим атакам и каждому сражённому врагу. На @-й радости почти попадает в самого крупного врага: ему и соседям физический урон #, всем союзникам щит в # её HP на 2 хода.':
    'Rejoices at blows at her, at her own attacks and at every fallen enemy. Joy number @ makes her almost hit the biggest enemy: # Physical DMG to it and its neighbours, and a Shield of # of her HP for all allies for 2 turns.',
  'После навыка чудо достаётся каждому: # HP Зибек и ещё @, и снимает по ослаблению.':
    "After her Skill, everyone gets a miracle: # of Zibek's HP plus @, and one debuff less.",
  'Когда кто-то едва не погиб, возвращает отсчёту @. За бой чудес таких: @. Проповедь отдельно.':
    'When somebody has very nearly died, she returns @ to the countdown. Such miracles in a battle: @. The sermon is extra.',
  'Знает одно заклинание. Читает его по строфе за ход, в начале боя уже готово строф: @. С @ строфами и полной энергией следует Взрыв: всем врагам огненный урон #, и стойкость падает у любого.':
    "Knows exactly one spell. Says one verse a turn; at the start of the battle this many are ready: @. With @ verses and full Energy comes the Blast: # Fire DMG to all enemies, and anyone's Toughness falls.",
  'После Взрыва лежит без сил @ своих хода, а если Пугригре в отряде, то @. Взрывов за бой: @.':
    'After the Blast she lies flat on her back. Turns: @, or @ with Pugrigre on the team. Blasts in a battle: @.',

  'Взрывов больше нет': 'No Blasts left',
  'Кража: +1 монета': 'Theft: +1 coin',
  'Украдена монета': 'Coin stolen',
  'Воскрешение: отсчёт +15': 'Resurrection: countdown +15',
  Обморок: 'Fainted',
  'Заклинание 1/3': 'Spell 1/3',
})
