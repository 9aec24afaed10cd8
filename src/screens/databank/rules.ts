// What the databank knows, and the trials of the tutorial.
import './content/index.ts'
import './model/noting.ts'
import './tutorial/rules.ts'
