// What the skill screens show.
import './view/view.ts'
