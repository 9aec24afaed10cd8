// The English of these kits.
import { addKitEnglish } from '../english.ts'
import { tromito } from './tromito.ts'

// Supplies English for the texts in tromito, with the Russian sentence as the key, so a text
// changed there needs the same change here. The marks # and @ carry no names, and the kit hands
// over its values in a fixed order, so the translation has to meet them in that order. With the
// gynoids the first @ is how many come and the second how many times faster they are; swapped
// words would still read well and show the wrong numbers.
addKitEnglish(tromito, {
  'Каждой своей атакой крадёт у врага время: его ход дальше на #, у босса на #.':
    "Steals time with every attack: the enemy's turn is # further away, a boss's #.",
  'Украденное не возвращает: скорость +# за атаку, до @ раз, и крит. урон +# за каждую блестяшку, их до @. До конца боя.':
    "And she doesn't give it back: # SPD an attack, up to @ times, and # CRIT DMG a Shiny, up to @ of them. Until the end of the battle.",
  'В начале боя и после абсолютной техники заворачивает всех в коконы: щит в # своей защиты и ещё @ на 3 хода. Разбитый врагом кокон больно лопается.':
    'At the start of the battle and after her Ultimate, wraps everyone in cocoons: a Shield of # of her DEF plus @ for 3 turns. A cocoon that an enemy breaks bursts painfully.',
  'Один раз за бой делает это и сама, когда у союзника остаётся не больше # HP. Отстаньте, пожалуйста.':
    'Once a battle she does it unasked, when an ally has no more than # HP left. Leave her alone, please.',
  'Приводит с собой гиноидов: @. Они ходят сами в @ раза быстрее неё, бьют самого крупного врага на # квантового урона и надевают на него кандалы. Закованному достаётся от всех на # больше.':
    'Brings gynoids along: @. They act by themselves @ times as fast as she does, deal # Quantum DMG to the biggest enemy and shackle it. Whoever is shackled takes # more from everyone.',
  'Сама арестовывает самого крупного врага: урон #, и до конца боя его защита ниже на #.':
    'She herself arrests the biggest enemy: # DMG, and its DEF is # lower until the end of the battle.',
})
