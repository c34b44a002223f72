"""What the recipe book refuses."""

import sys
import unittest
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[2] / "content" / "recipes"))
from book import BookError, Checker, read_ingredients, read_recipe  # noqa: E402

SALAD = ["901 Tomato salad | Salade de tomates", "prep 10", "tomatoes 150, olive oil 8, salt 1",
         "plate white: mix tomato 9", "- Slice {tomatoes} | Trancher {}",
         "- Season with {olive oil, salt}, rest 5 min | Assaisonner avec {}"]


class Recipes(unittest.TestCase):
    checker = Checker(read_ingredients())

    def problems(self, line=0, text=SALAD[0]):
        """Of the salad with another line."""
        return self.checker.problems(read_recipe(SALAD[:line] + [text] + SALAD[line + 1:], "starters"))

    def test_a_good_one(self):
        self.assertEqual(self.problems(), [])
        recipe = read_recipe(SALAD, "starters")
        self.assertEqual((recipe.family, recipe.prep, recipe.cook, recipe.wait), ("starter", 10, 0, 5))

    def test_what_a_cook_would_not_sign(self):
        for line, text, reason in (
                (2, "tomatoes 150, olive oil 8, salt 1, moon dust 3", "ingredients.tsv has no 'moon dust'"),
                (2, "tomatoes 150, olive oil 80, salt 1", "kcal per serving"),
                (2, "tomatoes 150, olive oil 8, salt 1, feta 20", "no step says what happens to the feta"),
                (4, "- Slice {tomatoes, feta} | Trancher {}", "a step names feta, which is not in the list"),
                (4, "- Slice {tomatoes} with the basil | Trancher {} avec le basilic", "speaks of 'basil'"),
                (4, "- Slice the {tomatoes} | Trancher {}", "an article follows"),
                (4, "- Fry {tomatoes} | Saisir {}", "no step cuts the tomatoes"),
                (2, "tomatoes 150, olive oil 8, salt 1, eggs 18", "nobody can take 0.33 eggs for 1"),
                (4, "- Slice {tomatoes}, bake at 180 °C | Trancher {}", "bake at 180 °C"),
                (4, "- Slice {tomatoes}, bake at 170 °C (340 °F) | Trancher {}", "a temperature that not every oven")):
            with self.subTest(reason):
                self.assertTrue(any(reason in problem for problem in self.problems(line, text)), self.problems(line, text))

    def test_what_cannot_be_read(self):
        for line, text in ((0, "Tomato salad"), (1, "10 min"), (2, "tomatoes 150, tomatoes 20"),
                           (4, "- Slice {tomatoes} | Trancher les tomates"), (5, "- Chill, rest 90 min | Réserver")):
            with self.subTest(text), self.assertRaises(BookError):
                self.problems(line, text)


if __name__ == "__main__":
    unittest.main()
