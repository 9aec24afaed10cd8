// English of battles: abilities, statuses and enemies.
import './details.ts'
import './elements.ts'
import './foes/index.ts'
import './glaiklor.ts'
import './heroes/index.ts'
import './screen.ts'
import './stats.ts'
import './statuses.ts'
