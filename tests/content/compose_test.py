"""Figures of dishes that are made of rows of the food table."""

import sys
import unittest
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[2] / "content"))
from compose import Dish, DishError  # noqa: E402

RICE = {"calories": 130, "protein": 2.5, "iron": 0.2}
SAUCE = {"calories": 60, "protein": 1, "iron": None}


class Compose(unittest.TestCase):
    FOODS = {key: {**dict.fromkeys(
        "carbohydrate fat saturated_fat polyunsaturated_fat monounsaturated_fat trans_fat cholesterol sodium potassium "
        "fiber sugar vitamin_d vitamin_a vitamin_c calcium".split(), 0), **row}
        for key, row in (("rice", RICE), ("sauce", SAUCE))}

    def test_sums(self):
        dish = Dish(self.FOODS, [("rice", 300), ("sauce", 20), ("rice", 80)], servings=2, weight=500)
        self.assertAlmostEqual(dish.per_serving()["calories"], (380 * 1.3 + 20 * 0.6) / 2)
        self.assertAlmostEqual(dish.per_100g()["protein"], (380 * 0.025 + 20 * 0.01) / 5)
        self.assertEqual(dish.serving_weight, 250)

    def test_unknown_nutrients(self):
        little = Dish(self.FOODS, [("rice", 380), ("sauce", 20)])
        self.assertAlmostEqual(little.nutrients["iron"], 0.76)
        much = Dish(self.FOODS, [("rice", 300), ("sauce", 100)])
        self.assertIsNone(much.per_serving()["iron"])

    def test_no_dish(self):
        for ingredients, more in (([], {}), ([("rice", 0)], {}), ([("rice", 100)], {"weight": 900}),
                                  ([("rice", float("nan"))], {}), ([("rice", 100)], {"servings": 0})):
            with self.subTest(ingredients), self.assertRaises(DishError):
                Dish(self.FOODS, ingredients, **more)

    def test_plausible(self):
        dish = Dish(self.FOODS, [("rice", 200), ("sauce", 100)])
        self.assertEqual(dish.problems("main"), [])
        self.assertEqual(len(dish.problems("sauce")), 1)
        self.assertEqual(len(Dish(self.FOODS, [("rice", 2000)]).problems("main")), 2)


if __name__ == "__main__":
    unittest.main()
