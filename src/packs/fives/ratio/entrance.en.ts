// The English of Bloravis's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Доктор Блоравис. Порой я веду себя словно глупец.': 'Dr. Bloravis. At times I behave like a fool.',
})
