// The field: maps, walking, and everybody on the way.
import './loading.ts'
import './obstacles.ts'
import './movement.ts'
import './foes.ts'
import './interaction.ts'
import './objective.ts'
import './field.en.ts'
