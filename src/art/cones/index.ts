// The painted cards of the cones. scene-table.ts tells how a scene is added.
import './card.ts'
