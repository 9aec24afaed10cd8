// What is seen of the two heroes of the closed test.
import './loplas/overlay.ts'
import './rebozhyx/overlay.ts'
import './overlays.en.ts'
import './cone-art.ts'
import './loplas/films.ts'
import './loplas/films.en.ts'
import './rebozhyx/films.ts'
import './rebozhyx/films.en.ts'
