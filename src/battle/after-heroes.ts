// What heroes have beside their own rules, and what answers after those: cones, relics and the Path Glaiklor.
import './cones/index.ts'
import './relics.ts'
import './glaiklor/index.ts'
