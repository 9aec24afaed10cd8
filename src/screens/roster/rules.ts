// What the texts of skills and the uses of items need without a page.
