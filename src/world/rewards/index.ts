// What is gained and used up: goods, experience, stamina, items.
import './give.ts'
import './use-item.ts'
import './records.ts'
