// The English of the cards about bonds and emblems.
import { addEnDict, addEnPatterns } from '../../../../core/english/record.ts'
import { tr } from '../../../../core/english/translate.ts'

// Registers the English for the names and texts of the cards about bonds and emblems when the
// module is imported; nothing is exported. Each key is the full Russian string as a card spells
// it, so a card's wording and its key have to change together, down to the quotes and full stops.
// The figures in a translation, such as the cap of 5 coins or the 8 coins of the award, are plain
// text and do not follow the rules in the code. Names that contain a bond's own name can't be
// listed in full, so they go through the patterns instead.
addEnDict({
  'Страница с закладкой': 'Bookmarked Page',
  'Сразу кодекс эмблем: выберите одну из трёх. Закладкой служил чей-то бутерброд.':
    "An emblem codex at once: choose one of three. The bookmark used to be somebody's sandwich.",
  'Кукольный театр': 'Puppet Theatre',
  'Сразу Кайскин с 2★. Пока действует связь общества «Зомат», каждая ваша Кайскин с 3★ добавляет обществу звезду, хоть бы и из зала.':
    'Kaiskyn with 2★ at once. While the bond of the Zomat Society is in force, every 3★ Kaiskyn you own adds a star to the society, even from the audience.',
  'Лоскутное знамя': 'Patchwork Banner',
  'Победа над соперником приносит монету за каждую связь, которая действовала в бою, но не больше 5. Шили всем отрядом.':
    'A victory over a rival brings a coin for every bond that was in force, but no more than 5. The whole team did the sewing.',
  'Мы знакомы': 'We Have Met',
  'За каждую действующую связь отряд наносит на 5% больше урона и получает на 3% меньше. «Наставник» не в счёт, он всех знает по работе.':
    'For every bond in force the team deals 5% more DMG and takes 3% less. The Mentor does not count: he knows everyone through work.',
  'Гастроли Лайдут': 'Laiduth on Tour',
  'Четыре узла Лайдут после каждой победы над соперником без грани гибели надевает случайный продвинутый предмет. Уходя, отдаёт вам всё. Пока в бою Перетрайн, он остаётся.':
    "For four nodes Laiduth puts on a random advanced item after every victory over a rival in which nobody was at death's door. When he leaves, it is all yours. While Peretrain fights, he stays.",
  'Собачья выставка': 'Dog Show',
  'Лайдут навсегда получает три случайные эмблемы, и связи считают его своим. Приз зрительских симпатий, 8 монет, забираете вы.':
    'Laiduth gets three random emblems for good, and the bonds count him in. The audience award, 8 coins, goes to you.',
  'Мастер и ученик': 'Master and Pupil',
  'Открывает связь «Наставник» и сразу приводит двух её членов. Кто из них мастер, они выясняют.':
    'Opens the Mentor bond and brings two of its members at once. They are still settling which one is the master.',
  'Наследники без завещания': 'Heirs without a Will',
  'Открывает связь «Наставник». Сейчас и в начале каждого нового измерения приходит её член и 10 монет наследства.':
    'Opens the Mentor bond. Now and at the start of every new plane one of its members arrives, with 10 coins of inheritance.',

  'Сразу эмблема этой связи, случайный герой из неё и продвинутый предмет, который ему идёт.':
    'The emblem of this bond at once, a random hero who belongs to it, and an advanced item that suits them.',
  'Сразу эмблема этой связи, Тодрем и её «Кровожадность».': 'The emblem of this bond at once, and Todrem with her Bloodlust.',
  'Сразу эмблема этой связи и случайный герой из неё.': 'The emblem of this bond at once, and a random hero who belongs to it.',
  'Лайдут надел предмет': 'Laiduth has put on an item',
})

// The emblem cards build their names around a bond's name, so one pattern covers all bonds. For
// «Наставник» the group captures the bare name, tr() turns it into English and the result is
// "Emblem Set: " or "Emblem: " with that name after it. The anchors make a pattern match only a
// whole string, and the last element of each entry repeats the fixed start of its expression, so
// edit the two together.
addEnPatterns([
  [/^Набор эмблем «(.+)»$/, (_, bond) => `Emblem Set: ${tr(bond)}`, 'Набор эмблем «'],
  [/^Эмблема «(.+)»$/, (_, bond) => `Emblem: ${tr(bond)}`, 'Эмблема «'],
])
