// The English of hidden.ts.
import { addEnDict } from '../../english/record.ts'

// Gives the English of two cones whose lore runs to many short lines. Each lore is one key, so a
// change to any single line of the Russian makes it a different key, and the whole text has to be
// matched again, not just that line. Paragraphs are separated by \n, and the English keeps the
// same number of them: eleven in 'Forty-Two Remarks' and sixteen in 'The List of Presents'. The
// jokes lean on that line by line pairing, so a line added or dropped should be so in both.
addEnDict({
  'Сорок два замечания': 'Forty-Two Remarks',
  'Игра разума': 'Mind Game',
  'Шанс крита +#1%, урон абсолютной техники +#2%, а после неё #3 хода и навыка; техника ценой от #4 энергии возвращает очко навыка.':
    'CRIT Rate +#1%, Ultimate DMG +#2%, and for #3 turns after it Skill DMG too; an Ultimate worth #4 Energy or more returns a Skill Point.',
  'Замечание первое: свет падает слева.\nЗамечание второе: падает давно.\nПоднимать не стали.\nЗамечание девятое: у автора дрожала рука.\nЗамечание десятое: у читателя тоже.\nОтветы приложены к вопросам.\nВопросы приложены к делу.\nДело закрыто шкафом.\nЗамечание сорок первое: шкаф хороший.\nСорок второе Лоплас читает вслух.\nВсе согласны. Никто не дышит.':
    "Remark one: the light falls from the left.\nRemark two: it has been falling for long.\nNobody picked it up.\nRemark nine: the author's hand was shaking.\nRemark ten: so was the reader's.\nThe answers are attached to the questions.\nThe questions are attached to the file.\nThe file is behind a cupboard.\nRemark forty-one: a good cupboard.\nThe forty-second Loplas reads aloud.\nAll agree. Nobody breathes.",
  'Список подарков': 'The List of Presents',
  'Ой, враги': 'Oh, Enemies',
  'Крит. урон +#1%, начало боя даёт #5 энергии, бонус-атака #2, и каждый раз до #3-го хода героя приходит Предсказание: крит. урон отряда +#4%.':
    "CRIT DMG +#1%; the start of battle gives #5 Energy, a follow-up #2, and each brings Presage until the hero's #3nd turn: the party's CRIT DMG +#4%.",
  'Подарки: вручить.\nПисьма: вручить.\nМир: вручить, если поместится.\nВарежки.\nЧьи варежки?\nСпросить у варежек.\nКому обещана звезда:\nсм. другой список.\nДругой список:\nсм. этот.\nОленя накормить.\nОленя нет. Накормить себя.\nВраги.\nОй.\nВраги!\nТоже вручить.':
    'Presents: deliver.\nLetters: deliver.\nPeace: deliver, if there is room.\nMittens.\nWhose mittens?\nAsk the mittens.\nTo whom the star was promised:\nsee the other list.\nThe other list:\nsee this one.\nFeed the reindeer.\nNo reindeer. Feed myself.\nEnemies.\nOh.\nEnemies!\nDeliver as well.',
})
