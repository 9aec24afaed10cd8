// The English of Bethoth's picture.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the title and the six fragments of picture.ts, each fragment's name followed by
// its caption, so a reworded Russian line needs its key changed here too. КАРМА belongs to no
// fragment: it is the word that `office` stamps on the hanging sheet, and it has to stay short
// enough for the stamp in English as well.
addEnDict({
  'Кабинет после полуночи': 'Chambers After Midnight',
  'Росчерк тушью': 'The Stroke of Ink',
  'К каждому делу она пишет два приговора. Второй — оправдательный.':
    'She writes two verdicts for every case. The second is an acquittal.',
  'Семь строк': 'Seven Lines',
  'Закон такого не знает, и основания приходится искать самой: «хорошо пел».':
    'The law has no such thing, so she finds her own grounds: "sang well".',
  'Бумажная птица': 'Paper Bird',
  'Подшить его нельзя, сжечь жалко. Она складывает из него птицу.':
    'It cannot be filed, and she will not burn it. She folds it into a bird.',
  'Тёмный кабинет': 'The Dark Office',
  'Форточка в кабинете не закрывается. Заявку на ремонт судья отклонила.':
    'Her window does not shut. The judge has dismissed the motion to mend it.',
  'Красная печать': 'The Red Seal',
  'Родные осуждённых находят птиц на подоконниках. Печать на крыле настоящая.':
    'The families find the birds on their sills. The seal on the wing is genuine.',
  'Гроб у стены': 'The Coffin by the Wall',
  'Записано: виновный не установлен. Следствие ведёт Бетот. Девятый год.':
    'For the record: culprit unknown. Bethoth is investigating. It is year nine.',
  КАРМА: 'KARMA',
})
