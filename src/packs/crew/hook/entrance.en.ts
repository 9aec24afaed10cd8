// The English of Todrem's entrance.
import { addEnDict } from '../../../core/english/record.ts'

// The key matches the line in entrance.ts, down to the child's misspelt «конфисковывовала».
addEnDict({
  'Трепещите! Великий Мрак конфисковывовала билет! Три часа в бочке сидела.':
    'Tremble! The Great Gloom has confisticated your ticket! Three hours I sat in that barrel.',
})
