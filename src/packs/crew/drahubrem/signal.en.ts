import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'НАБОР В РАЗВЕДКУ': 'JOIN THE SCOUTS',
  '«Глава 9, пункт 4, статья 12,': '"Chapter 9, item 4, article 12,',
  'параграф 7: смотри главу 9».': 'paragraph 7: see chapter 9."',
  ПРИКЛЮЧЕНИЯ: 'ADVENTURES',
  'В СНЕЖНОЙ СТРАНЕ': 'IN A SNOWY LAND',
  'ПО ПРИГЛАШЕНИЯМ': 'BY INVITATION',
})
