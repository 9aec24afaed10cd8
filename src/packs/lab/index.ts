// What is seen of the two heroes of the closed test.
import './loplas/index.ts'
import './rebozhyx/index.ts'
import './scenes/backdrops.ts'
