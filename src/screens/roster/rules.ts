// What the texts of skills and the uses of items need without a page.
import './skills/damage.en.ts'
import './skills/sentences.en.ts'
import './skills/skills.en.ts'
import './skills/terms.en.ts'
import './dossiers/rules.ts'
