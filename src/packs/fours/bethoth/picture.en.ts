// The English of Bethoth's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Кабинет после полуночи': 'Chambers After Midnight',
  'Лишняя тушь': 'Extra Ink',
  'К каждому делу она пишет два приговора. Второй — оправдательный.':
    'She writes two verdicts for every case. The second is an acquittal.',
  'Второй приговор': 'The Second Verdict',
  'Закон такого не знает, и основания приходится искать самой: «хорошо пел».':
    'The law has no such thing, so she finds her own grounds: "sang well".',
  'Бумажная птица': 'Paper Bird',
  'Подшить его нельзя, сжечь жалко. Она складывает из него птицу.':
    'It cannot be filed, and she will not burn it. She folds it into a bird.',
  'Неисправная форточка': 'A Faulty Window',
  'Форточка в кабинете не закрывается. Заявку на ремонт судья отклонила.':
    'Her window does not shut. The judge has dismissed the motion to mend it.',
  'Печать на крыле': 'The Seal on the Wing',
  'Родные осуждённых находят птиц на подоконниках. Печать на крыле настоящая.':
    'The families find the birds on their sills. The seal on the wing is genuine.',
  'Нераскрытое дело': 'An Unsolved Case',
  'Записано: виновный не установлен. Следствие ведёт Бетот. Девятый год.':
    'For the record: culprit unknown. Bethoth is investigating. It is year nine.',
  КАРМА: 'KARMA',
})
