// The texts of abilities. model/nodes.ts puts them together; model/entries.ts tells how a hero's own are written.
import './model/tables.ts'
import './model/skills.en.ts'
import './model/terms.en.ts'
