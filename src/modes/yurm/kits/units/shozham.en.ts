// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { shozham } from './shozham.ts'

// Supplies English for the texts in shozham, looked up by the Russian sentence itself, so an edit
// there, even of one sign such as the long minus, has to be repeated in the key here. The marks #
// and @ have no names and the kit lists its values by position, so a translation must keep their
// number, kind and order. In the texts # stands where a share is meant and @ where a plain number
// is. That order shapes the wording: the ordinal in the Russian verdict becomes "Pain number @",
// which needs no ending and reads well with 5.
addKitEnglish(shozham, {
  'Играет всё медленнее: электрический урон # самому крупному врагу, соседям #. Периодический урон на них сразу срабатывает: на цели на #, рядом на #. Каждый предмет Флихуси усиливает это на #.':
    'Plays slower and slower: # Electric DMG to the biggest enemy, # to its neighbours. DoTs on them go off at once: # on the target, # beside it. Every item Flyhusi wears makes this # stronger.',
  'Раз между своими ходами подхватывает обычную атаку союзника: урон # и Шок # на 3 хода.':
    "Once between her turns she picks up an ally's basic attack: # DMG and a # Shock for 3 turns.",
  'Платит за всех. Свой ход стоит ему # HP, и самый крупный враг получает ветряной урон в # макс. HP. Каждый навык союзника забирает у Скажеги ещё #, а первая атака врагов после любого действия отряда #.':
    "Pays for everyone. His own turn costs him # HP, and the biggest enemy takes Wind DMG of # of his Max HP. Every Skill of an ally takes another # from Skazhegy, the enemies' first attack after any action of the team #.",
  'На @-й такой боли выносит приговор: всем врагам урон в # макс. HP, и здоровье снова полное.':
    'Pain number @ passes sentence: all enemies take DMG of # of his Max HP, and his HP is full again.',
  'Вписывает всем врагам уязвимость к стихии первого героя на поле и бьёт их квантовым уроном #. Сопротивление этой стихии ниже на #, и ещё любой на #.':
    'Writes a Weakness to the element of the first hero on the field into all enemies and deals # Quantum DMG to them. Their resistance to that element is # lower, and to any element another #.',
  'В случайного врага попадает баг: атака −#, защита −# или скорость −#. Первый же баг фатальный: получаемый урон +# до конца боя. Уязвимость сражённого переезжает к другому.':
    'A random enemy catches a bug: # less ATK, # less DEF or # less SPD. The very first bug is fatal: # more DMG taken until the end of the battle. The Weakness of a fallen enemy moves on to another.',
})
