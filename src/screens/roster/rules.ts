// What the texts of skills and the uses of items need without a page.
import './skills/rules.ts'
import './dossiers/rules.ts'
