// The English of tips.ts.
import { addEnDict } from '../../../../core/english/record.ts'

// These texts state rules of the game, so a change to a fight or a limit has to be carried into
// both the Russian key and the English value: two waves with Gabesku in the second, her weakness
// to Physical, Fire and Imaginary, the ceiling at level twenty, Vegyx in the last place of the
// party. Terms the player meets elsewhere are capitalised in English although the Russian has them
// in lower case, as with Skill, Ultimate and the damage types. A different word here would send
// the player looking for something the screens do not show.
addEnDict({
  'Поворачивайте модули, пока ток не дойдёт от оранжевого узла до цепи на другом краю. Золотым светится то, что уже под током: идите от него. Ошибки ничего не стоят, выйти и вернуться можно когда угодно.':
    'Turn the modules until the current gets from the orange node to the circuit on the far side. Whatever is live glows gold: work outwards from there. Mistakes cost nothing, and you can leave and come back at any time.',
  'Бой идёт в две волны: сначала взвод, потом командир. Приберегите абсолютные техники для неё. Габеску зовёт подкрепление, поэтому бейте её саму: она уязвима к физическим ударам, огню и мнимому урону.':
    'This fight has two waves: first the platoon, then its commander. Save your Ultimates for her. Gabesku keeps calling reinforcements, so go for her: she is weak to Physical, Fire and Imaginary.',
  'Вайхо лечит навыком одного героя, а абсолютной техникой весь отряд. Внизу бои длиннее, и лекарь пригодится. Состав меняют в телефоне, там же тратят книги опыта.':
    'Vaiho heals one hero with her Skill and the whole party with her Ultimate. Fights are longer down here, and a healer earns her place. Change the party on the phone, and spend your experience books there too.',
  'В этих боях Вегикс встаёт на последнее место в отряде. Добив врага, она сразу ходит снова: оставляйте ей раненых.':
    'In these fights Vegyx takes the last place in the party. When she finishes off an enemy she acts again at once, so leave the wounded to her.',
  'На двадцатом уровне герой упирается в потолок. Поднять его помогает возвышение: телефон, «Персонажи». Там же написано, каких материалов не хватает и где их взять. Дальше враги сильнее двадцатого.':
    'At level twenty a hero reaches a ceiling. Ascension raises it: see "Characters" on the phone, which also tells you what materials are missing and where to find them. The enemies ahead are above level twenty.',
  'В сугробе у приюта следы очень большого робота. Такая броня держит физические удары, зато боится огня, молнии и ветра. У Тодрем горячая лопата: состав отряда можно сменить в телефоне.':
    'The drift by the orphanage bears the tracks of a very large robot. Armour like that shrugs off Physical hits but fears Fire, Electric and Wind DMG. Todrem has a hot shovel, and the party can be changed on the phone.',
  'Калвосс прикрывает отряд: вы бьёте сильнее и получаете меньше урона. После «Осмотра» Тресодрун обрушится на выбранного героя. Закройте его щитом или вылечите заранее.':
    'Kalvoss is covering the party: you hit harder and take less damage. After his "Inspection" Tresodrun comes down on the hero he has picked. Shield or heal that hero beforehand.',
})
