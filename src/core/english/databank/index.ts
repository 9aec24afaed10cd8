// English of the databank and the bookshelf.
import './common.ts'
