// English of battles: abilities, statuses, enemies, cones and relics.
import './elements.ts'
