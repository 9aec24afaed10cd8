// The English of quests.ts.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian strings of quests.ts, letter for letter: the name and desc of a
// mission, then the text of each step and its desc where it has one. Both files must change
// together, because a key that differs by a comma is another key. The order follows quests.ts,
// with a blank line between the two missions, which makes a gap easy to spot; the order itself has
// no effect. None of these strings has a slot for a name or a number, so they are plain sentences
// on both sides.
addEnDict({
  'Мастерское приукрашивание Флизирон': "Flyziron's Masterly Embellishment",
  'Клетка под чехлом рассказывает прохожим вашу историю. В ней всё правда, кроме подробностей.':
    'A covered cage is telling passers-by your story. All of it is true, except the details.',
  'Послушать клетку под чехлом': 'Listen to the covered cage',
  'Найти честного свидетеля: Квадик на причале': 'Find an honest witness: Quadyk on the quay',
  'Рассказчик согласен на поправки, если их внесёт честный человек. Квадик честная даже с ящиками.':
    'The storyteller accepts corrections, if they come from an honest person. Quadyk is honest even with crates.',
  'Вернуться к клетке с поправками': 'Return to the cage with the corrections',
  'Квадик записала, как всё было. Получилось полстраницы.': 'Quadyk has written down how it really was. It came to half a page.',

  'Под чехлом': 'Under the Cover',
  'Флизирон просит новый чехол для клетки. Самый уродливый, какой найдётся.':
    'Flyziron wants a new cover for the cage. The ugliest there is.',
  'Найти уродливую ткань у прилавка Тайпло': "Find an ugly cloth at Taiplo's counter",
  'Сыграть первый этап Гриплут до конца': 'Play the first stage of Griplut to its end',
  'Посреди истории чехол не меняют. Её придётся дослушать, с битой в руках.':
    'One does not change the cover in the middle of a story. You will have to hear it out, bat in hand.',
  'Сменить чехол на клетке': 'Change the cover of the cage',
  'История кончилась, и старый чехол можно снять. Смотреть под него никто не просил.':
    'The story is over, and the old cover can come off. Nobody asked you to look under it.',
})
