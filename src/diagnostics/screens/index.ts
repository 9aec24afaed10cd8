// What the game tells in a report, and the screens on which the player writes one. It goes around every other feature.
import '../snapshot/notes.ts'
import '../snapshot/snapshot.ts'
import './sent.ts'
import './delivery.ts'
import './form.ts'
import './crash.ts'
import './screens.en.ts'
