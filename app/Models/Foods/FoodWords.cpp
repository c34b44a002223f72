/*
 * Holds two constant tables: which food words lead to which category and emoji, and which emojis
 * share a colour. Each table sits in a function that builds it on the first call and then hands
 * out the same one by reference. The rows of words have the three parts that FoodVisual.cpp reads
 * from its resource, and the colour groups are the same as those in its colorOf. The two tables
 * meet in the emoji: one chosen for a word needs a place in a colour group to have a colour of its
 * own.
 */
#include "FoodWords.h"

// clang-format off

// Keys in the form of FoodVisual's lookup: lower case, without accents, words parted by one blank.
const std::vector<FoodWords> &foodWords()
{
    using enum FoodCategory;
    // A row is a category, an emoji and its words, English and French mixed, parted by a comma and
    // a blank. The blank counts: splitting at ", " would leave "a,b" as one word. Apostrophes are
    // blanks too, as in "jus d orange". Under FoodVisual's match one form covers a plural in "s":
    // "currys" answers "curry", while "curries" needs its own entry. Where both forms are listed,
    // the exact one wins: "pepper" is a seasoning with 🧂, "peppers" a vegetable with 🫑. Compound
    // foods are listed because the longest phrase decides: without "chocolate cake", "chocolate"
    // would beat "cakes" and give 🍫 instead of 🎂.
    static const std::vector<FoodWords> words{
        {beansAndLegumes, "🫘", "baked beans, beans, black beans, chickpeas, haricots, haricots a la sauce tomate, "
            "haricots de lima, haricots noirs, haricots pinto, haricots rouges, kidney beans, "
            "lentilles, lentils, lima beans, pinto beans, pois chiches, puree de haricots frits, "
            "refried beans"},
        {beansAndLegumes, "🫛", "green beans, haricots verts, tofu"},
        {beansAndLegumes, "🌾", "quinoa"},
        {beverages, "🧃", "apple juice, cranberry juice, iced tea, juice, jus, jus de canneberge, "
            "jus de cranberry, jus de legumes, jus de pomme, the glace, vegetable juice"},
        {beverages, "🥤", "beverages, boissons, boissons energisantes, drink mixes, energy drinks, "
            "ice cream sodas, milk shakes, preparations pour boissons, smoothies, sodas"},
        {beverages, "☕", "cacao, cafe, cappuccino, cocoa, coffee, latte"},
        {beverages, "🥛", "chocolate milk, lait au chocolat, lait chocolate, lait de soja, soy milk"},
        {beverages, "🍷", "red wine, vin, vin rouge, wine"},
        {beverages, "🍸", "alcohol, alcool, vodka"},
        {beverages, "🍺", "beer, biere, root beer"},
        {beverages, "🍹", "cocktails, fruit punch, punch aux fruits"},
        {beverages, "🧋", "cafe glace, iced coffee"},
        {beverages, "💧", "eau, water"},
        {beverages, "🍊", "jus d orange, orange juice"},
        {beverages, "🍋", "lemonade, limonade"},
        {beverages, "🍵", "tea, the"},
        {beverages, "🥂", "vin blanc, white wine"},
        {breadsAndCereals, "🍞", "bread, buns, english muffins, garlic bread, muffins anglais, multigrain bread, pain, "
            "pain a l ail, pain au levain, pain aux raisins, pain blanc, pain complet, "
            "pain de seigle, pain grille, pain multigrains, petits pains ronds, potato bread, "
            "raisin bread, rye bread, sourdough bread, toast, wheat bread, white bread, "
            "whole wheat bread"},
        {breadsAndCereals, "🥣", "cereal, cereale, cereales, granola, grege, muesli, oatmeal, porridge"},
        {breadsAndCereals, "🥖", "baguettes, breadsticks, fougasse, gressins, petits pains, rolls, rouleaux"},
        {breadsAndCereals, "🫓", "flatbread, focaccia, naan, pain pita, pain plat, pita bread, tortillas"},
        {breadsAndCereals, "🌾", "avoine, flocons d avoine, oats"},
        {breadsAndCereals, "🍪", "biscuits, scones"},
        {breadsAndCereals, "🌽", "cornbread, pain de mais"},
        {breadsAndCereals, "🥯", "bagels"},
        {breadsAndCereals, "🥐", "croissants"},
        {breadsAndCereals, "🌯", "wraps"},
        {dairy, "🧀", "american cheese, bleu, blue cheese, brie, brie cheese, camembert, camembert cheese, "
            "cheddar, cheddar cheese, cheese, chevre, colby, colby cheese, cream cheese, emmental, "
            "feta, feta cheese, fromage, fromage a tartiner, fromage bleu, fromage brie, "
            "fromage camembert, fromage cheddar, fromage colby, fromage de chevre, fromage feta, "
            "fromage frais a tartiner, fromage gorgonzola, fromage gouda, fromage havarti, "
            "fromage mozzarella, fromage parmesan, fromage provolone, fromage ricotta, "
            "fromage romano, goat s cheese, gorgonzola, gorgonzola cheese, gouda, gouda cheese, "
            "gruyere, havarti, havarti cheese, mexican cheese, mozzarella, mozzarella cheese, "
            "muenster cheese, munster, parmesan, parmesan cheese, pecorino romano, provolone, "
            "provolone cheese, ricotta, ricotta cheese, romano cheese, string cheese, swiss cheese"},
        {dairy, "🥛", "babeurre, buttermilk, creme aigre, creme sure, half half, lait, lait ecreme, "
            "lait ribot babeurre, milk, skim milk, sour cream"},
        {dairy, "🥣", "cottage cheese, cream, creme, creme fraiche, fromage blanc, yaourt, yogurt"},
        {dairy, "🧈", "beurre, butter, margarine"},
        {eggs, "🥚", "blancs d oeufs, egg whites, egg yolks, eggs, hard boiled eggs, jaunes d oeufs, oeufs, "
            "oeufs a la coque dure, oeufs durs, oeufs poches, poached eggs"},
        {eggs, "🍳", "fried eggs, oeufs au plat, oeufs brouilles, oeufs frits, omelets, omelettes, "
            "scrambled eggs"},
        {fastFood, "🍕", "calzones, cheese pizza, pepperoni pizza, pizza, pizza fromage, pizza pepperoni"},
        {fastFood, "🍔", "burgers, burgers vegetariens, cheeseburgers, hamburgers, veggie burgers"},
        {fastFood, "🍛", "caris, curries, currys"},
        {fastFood, "🌮", "fajitas, tacos, tostadas"},
        {fastFood, "🥔", "galettes de pommes de terre, hash browns, pommes de terre rissolees"},
        {fastFood, "🧅", "beignets d oignon, onion rings"},
        {fastFood, "🌯", "burritos, enchiladas"},
        {fastFood, "🍗", "chicken nuggets, nuggets de poulet"},
        {fastFood, "🍟", "french fries, frites"},
        {fastFood, "🌭", "hot dogs"},
        {fastFood, "🌽", "nachos"},
        {fastFood, "🫓", "quesadillas"},
        {fishAndSeafood, "🐟", "anchois, anchovies, anguille, cabillaud, carp, carpe, catfish, cod, eel, eglefin, "
            "espadon, fish, flet limande, fletan, flounder, haddock, halibut, hareng, herring, "
            "mackerel, mahi mahi, maquereau, morue, patauger, poisson, poisson chat, salmon, "
            "sardines, saumon, saumon fume, smoked salmon, snapper, swordfish, thon, tilapia, trout, "
            "truite, tuna, vivaneau"},
        {fishAndSeafood, "🦪", "clams, huitres, moules, mussels, oysters, palourdes"},
        {fishAndSeafood, "🦑", "calamari, calamars, calmar, encornets, squid"},
        {fishAndSeafood, "🦞", "crawfish, ecrevisse, ecrevisses, homard, lobster"},
        {fishAndSeafood, "🦐", "crevette, crevettes, fruits de mer, seafood, shrimp"},
        {fishAndSeafood, "🐚", "coquilles saint jacques, scallops"},
        {fishAndSeafood, "🦀", "crab, crabe"},
        {fishAndSeafood, "🐙", "octopus, poulpe"},
        {fruit, "🍇", "dried fruit, figs, figues, fruit sec, fruits secs, grapes, pruneaux, raisins, "
            "raisins secs"},
        {fruit, "🍑", "abricots, apricots, nectarines, peaches, peches, plums, prunes"},
        {fruit, "🍓", "baies, berries, fraises, framboises, fruits rouges, raspberries, strawberries"},
        {fruit, "🍈", "cantaloup, cantaloupe, honeydew melons, melon charentais, melon miel, melons, "
            "melons miel"},
        {fruit, "🍒", "canneberges, cerises, cherries, cranberries, litchis"},
        {fruit, "🍊", "grapefruits, mandarin oranges, mandarines, oranges, pamplemousses"},
        {fruit, "🫐", "blackberries, blueberries, mures, myrtilles"},
        {fruit, "🍉", "fruit salad, pasteques, salade de fruits, watermelons"},
        {fruit, "🥭", "mangos, mangues, papayas, papayes"},
        {fruit, "🍎", "apples, fruit, pommes"},
        {fruit, "🍍", "ananas, pineapples"},
        {fruit, "🥑", "avocados, avocats"},
        {fruit, "🍌", "bananas, bananes"},
        {fruit, "🥥", "coconuts, noix de coco"},
        {fruit, "🌴", "dates, dattes"},
        {fruit, "🥝", "kiwi, kiwifruit"},
        {fruit, "🍐", "pears, poires"},
        {meat, "🍗", "ailes de poulet, blanc de poulet, boulettes de viande, chicken, chicken breast, "
            "chicken drumsticks, chicken thighs, chicken wings, cuisses de poulet, fried chicken, "
            "grilled chicken, ground chicken, meatballs, pilons de poulet, poulet, poulet frit, "
            "poulet grille, poulet hache, poulet roti, roast chicken"},
        {meat, "🍖", "cotelettes d agneau, cotelettes de porc, cotes, cotes de porc, ham, jambon, lamb chops, "
            "pork chops, ribs, roast pork, roti de porc, salami, travers de porc"},
        {meat, "🥩", "beef, boeuf, boeuf hache, brisket, corned beef, ground beef, ground pork, "
            "poitrine de boeuf, porc hache, roast beef, roti de boeuf, steak"},
        {meat, "🦃", "blanc de dinde, dinde, dinde hachee, dinde rotie, ground turkey, roast turkey, turkey, "
            "turkey breast"},
        {meat, "🥓", "bacon, bacon de dinde, bologna, mortadelle, turkey bacon"},
        {meat, "🐑", "agneau, lamb"},
        {meat, "🦆", "canard, duck"},
        {meat, "🍞", "meatloaf, pain de viande"},
        {meat, "🐖", "porc, pork"},
        {meat, "🌭", "saucisses, sausages"},
        {meat, "🐄", "veal, veau"},
        {meat, "🥪", "pastrami"},
        {meat, "🍕", "pepperoni"},
        {nutsAndSeeds, "🥜", "almonds, amandes, brazil nuts, cacahuetes, cashews, fruits a coque, macadamia nuts, "
            "melange de noix, mixed nuts, noix de cajou, noix de macadamia, noix de pecan, "
            "noix du bresil, noix melangees, nuts, peanuts, pecans, pignons de pin, pine nuts, "
            "pistaches, pistachios"},
        {nutsAndSeeds, "🌰", "chataignes, chestnuts, noix, walnuts"},
        {nutsAndSeeds, "🌱", "graines, seeds"},
        {nutsAndSeeds, "🫘", "graines de soja grillees, soy nuts"},
        {nutsAndSeeds, "🌻", "graines de tournesol, sunflower seeds"},
        {pastaRiceAndNoodles, "🍚", "brown rice, fried rice, pilaf, rice, risotto, riz, riz blanc, riz cantonais, "
            "riz complet, riz frit, riz pilaf, white rice"},
        {pastaRiceAndNoodles, "🍝", "lasagna, lasagne, lasagnes, macaroni, pasta, pates, spaghetti"},
        {pastaRiceAndNoodles, "🥘", "couscous, jambalaya, paella"},
        {pastaRiceAndNoodles, "🧀", "mac cheese, macaroni and cheese, macaroni au fromage"},
        {pastaRiceAndNoodles, "🍜", "noodles, nouilles"},
        {pastaRiceAndNoodles, "🥟", "ravioli, tortellini"},
        {pastaRiceAndNoodles, "🌾", "riz sauvage, wild rice"},
        {pastaRiceAndNoodles, "🥔", "gnocchi"},
        {pastaRiceAndNoodles, "🌽", "polenta"},
        {salads, "🥗", "caesar salad, chicken salad, garden salad, greek salad, salade cesar, salade de poulet, "
            "salade de thon, salade du jardin, salade grecque, salade verte, salades, salads, "
            "tuna salad"},
        {salads, "🥬", "coleslaw, salade de chou"},
        {salads, "🥚", "egg salad, salade aux oeufs"},
        {salads, "🍝", "pasta salad, salade de pates"},
        {salads, "🥔", "potato salad, salade de pommes de terre"},
        {salads, "🌮", "taco salad"},
        {saucesSpicesAndSpreads, "🥫", "barbecue sauce, caesar dressing, chutney, dips, french dressing, gravy, "
            "italian dressing, ketchup, mayonnaise, moutarde, mustard, salad dressing, salsa, "
            "sauce au jus, sauce barbecue, sauce cesar, sauce de soja, sauce salade, sauce soja, "
            "sauce teriyaki, sauces, sauces aperitives, soy sauce, tahini, tahini creme de sesame, "
            "teriyaki sauce, vinaigrette cesar"},
        {saucesSpicesAndSpreads, "🧂", "assaisonnement, pepper, poivre, salt, seasoning, sel"},
        {saucesSpicesAndSpreads, "🫗", "huile vegetale, vegetable oil, vinaigre, vinaigrette, vinegar"},
        {saucesSpicesAndSpreads, "🍬", "edulcorant, sucre, sugar, sweetener"},
        {saucesSpicesAndSpreads, "🍯", "honey, miel, sirop, syrup"},
        {saucesSpicesAndSpreads, "🫙", "confitures, jams, ranch dressing"},
        {saucesSpicesAndSpreads, "🍅", "pasta sauce, sauce pour pates, sauce tomate"},
        {saucesSpicesAndSpreads, "🍎", "applesauce, compote de pommes"},
        {saucesSpicesAndSpreads, "🥜", "beurre de cacahuetes, peanut butter"},
        {saucesSpicesAndSpreads, "🫘", "houmous, hummus"},
        {saucesSpicesAndSpreads, "🫒", "huile d olive, olive oil"},
        {saucesSpicesAndSpreads, "🍁", "maple syrup, sirop d erable"},
        {saucesSpicesAndSpreads, "🥑", "guacamole"},
        {saucesSpicesAndSpreads, "🥒", "relish"},
        {snacks, "🍫", "barres de cereales, barres de granola, barres granola, barres nutritives, "
            "barres proteinees, cereal bars, granola bars, nutrition bars"},
        {snacks, "🍘", "biscottes, crackers, galettes de riz, rice cakes"},
        {snacks, "🍿", "casse croutes, pop corn, popcorn, snacks"},
        {snacks, "🥔", "chips, chips de pommes de terre, pommes de terre frites, potato chips"},
        {snacks, "🌽", "chips de mais, chips tortilla, corn chips, tortilla chips"},
        {snacks, "🍬", "chewing gum, gomme, gum"},
        {snacks, "🥨", "bretzels, pretzels"},
        {snacks, "🍞", "crispbread, pain suedois"},
        {snacks, "🥩", "jerky, viande sechee"},
        {snacks, "🥜", "melange montagnard, trail mix"},
        {snacks, "🥪", "sandwiches, sandwichs"},
        {snacks, "🍣", "sushi, sushis"},
        {soups, "🍲", "bouillon, broth, chicken soup, chowder, chowders, gumbo, miso soup, ragouts, "
            "soupe au poulet, soupe de poulet, soupe miso, soupes, soupes epaisses, soups, stews"},
        {soups, "🍅", "soupe aux tomates, soupe de tomates, tomato soup"},
        {soups, "🌶", "chili, chili con carne"},
        {soups, "🍜", "noodle soup, soupe de nouilles"},
        {soups, "🦞", "bisque"},
        {sweets, "🍦", "cornets de creme glacee, cornets de glace, cremes glacees molles, frozen yogurt, "
            "glace italienne, ice cream cones, soft serve ice creams, yaourt glace"},
        {sweets, "🍫", "brownies, chocolat, chocolat noir, chocolate, dark chocolate, fudge"},
        {sweets, "🍰", "cakes, cheesecake, desserts, gateau au fromage, gateaux"},
        {sweets, "🍮", "creme anglaise, creme dessert, custard, puddings, souffle"},
        {sweets, "🍬", "bonbons, candies, licorice, reglisse"},
        {sweets, "🍨", "coupes glacees, glaces, ice creams, sundaes"},
        {sweets, "🧇", "gaufres, gaufrettes, wafers, waffles"},
        {sweets, "🍡", "chamallows, guimauves, marshmallows"},
        {sweets, "🍭", "glace a l eau, ice pop, pop glace"},
        {sweets, "🥐", "pastries, patisseries, strudels"},
        {sweets, "🍩", "beignets, donuts"},
        {sweets, "🍞", "brioches, sweet rolls"},
        {sweets, "🥞", "crepes, pancakes"},
        {sweets, "🧁", "cupcakes, muffins"},
        {sweets, "🥧", "pies, tartes"},
        {sweets, "🍪", "cookies"},
        {sweets, "🍧", "sorbet"},
        {vegetables, "🥬", "brussels sprouts, cabbage, celeri, celery, chou, chou frise, chou kale, "
            "choux de bruxelles, epinards, kale, laitue, lettuce, spinach"},
        {vegetables, "🥦", "broccoli, brocoli, cauliflower, chou fleur, legumes, melange de legumes, "
            "mixed vegetables, poelee de legumes, vegetables"},
        {vegetables, "🥔", "baked potatoes, mashed potatoes, pommes de terre, pommes de terre au four, potatoes, "
            "puree, puree de pommes de terre"},
        {vegetables, "🥒", "concombres, conserves au vinaigre, cornichons, courgette, cucumbers, pickles, zucchini"},
        {vegetables, "🥕", "baby carrots, carottes, carrots, mini carottes, panais, parsnips"},
        {vegetables, "🫜", "beets, betteraves, navets, radis, radishes, turnips"},
        {vegetables, "🎃", "citrouilles, courge, potiron, pumpkins, squash"},
        {vegetables, "🌽", "corn, corn on the cob, epi de mais, mais, succotash"},
        {vegetables, "🫛", "edamame, green peas, peas, petits pois, pois"},
        {vegetables, "🫑", "gombo, okra, peppers, poivres, poivrons"},
        {vegetables, "🍠", "igname, patate, patate douce, sweet potato, yam"},
        {vegetables, "🍅", "cherry tomatoes, tomates, tomates cerises, tomatoes"},
        {vegetables, "🧅", "leeks, oignons, onions, poireaux"},
        {vegetables, "🧄", "ail, garlic"},
        {vegetables, "🌿", "artichauts, artichokes"},
        {vegetables, "🌱", "asparagus, asperges"},
        {vegetables, "🍆", "aubergine, eggplant"},
        {vegetables, "🍄", "champignons, mushrooms"},
        {vegetables, "🌶", "jalapenos"},
        {vegetables, "🫒", "olives"},
        {other, "🥧", "apple pie, blueberry pie, cherry pie, cobbler, crumble, pate a tarte, pecan pie, "
            "pie crust, pot pies, quiche, tarte aux bleuets, tarte aux cerises, tarte aux myrtilles, "
            "tarte aux noix de pecan, tarte aux pommes, tourtes"},
        {other, "🥟", "boulettes, dumplings, egg rolls, empanadas, nems, pates imperiaux, raviolis chinois, "
            "rouleaux de printemps, samosas, samoussas, spring rolls"},
        {other, "🍞", "bread crumbs, challah, chapelure, croutons, farce, french toast, hallah, "
            "miettes de pain, pain perdu, stuffing"},
        {other, "🥤", "boissons maltees, boissons nutritives, malt drinks, nutrition drinks, protein powder, "
            "proteine en poudre, proteines en poudre"},
        {other, "🥛", "almond milk, coffee creamer, creme a cafe, eggnog, lait d amande, lait de poule"},
        {other, "🌾", "barley, boulgour, bulgur, farine, flour, orge"},
        {other, "🌱", "alfalfa, aliments sans viande, alternatives vegetales, luzerne germee, meatless foods"},
        {other, "🍪", "biscuits aux pepites de chocolat, biscuits fourres, chocolate chip cookies, "
            "cookies aux pepites de chocolat, sandwich cookies"},
        {other, "💊", "complements alimentaires, fish oil, huile de poisson, omega 3 huile de poisson, "
            "supplements"},
        {other, "🍮", "gelatin, gelatine, gelee, mousse, mousse au chocolat"},
        {other, "🥣", "grits, gruau, raisin bran, soy yogurt, yaourt au soja"},
        {other, "🥔", "pommes de terre roties, pommes de terre rouges, potato skins, red potatoes, "
            "roasted potatoes"},
        {other, "🥘", "casseroles, gratins, sautes au wok, stir frys"},
        {other, "🥬", "choucroute, choux verts, collards, sauerkraut"},
        {other, "🍜", "chow mein, lo mein, nouilles de riz, rice noodles"},
        {other, "🍙", "algue, algues, seaweed"},
        {other, "🍳", "breakfast items, items de petit dejeuner, petit dejeuner"},
        {other, "🍬", "brown sugar, nougat, sucre roux"},
        {other, "🌮", "chilaquiles, coques a tacos, taco shells"},
        {other, "🥫", "cocktail de fruits, fruit cocktail, macedoine de fruits"},
        {other, "🌽", "cornmeal, hominy, semoule de mais"},
        {other, "🫙", "pate, pates a tartiner, spreads"},
        {other, "🍽", "accompagnements, sides"},
        {other, "🥜", "almond butter, puree d amande"},
        {other, "🍏", "apple cider, cidre"},
        {other, "🍹", "boissons glacees, frozen drinks"},
        {other, "🫒", "capers, capres"},
        {other, "🌰", "chataignes d eau, water chestnuts"},
        {other, "🥐", "chausson, turnover"},
        {other, "🌯", "chimichangas, taquitos"},
        {other, "☕", "chocolat chaud, hot chocolate"},
        {other, "🎂", "chocolate cake, gateau au chocolat"},
        {other, "🥪", "croque sandwich chaud, melt sandwiches"},
        {other, "🧅", "echalotes, shallots"},
        {other, "🧆", "falafel, falafels"},
        {other, "🧁", "frostings, glacages"},
        {other, "🍯", "garnitures, toppings"},
        {other, "🍲", "goulasch, goulash"},
        {other, "🍇", "grape juice, jus de raisin"},
        {other, "🍊", "grapefruit juice, jus de pamplemousse"},
        {other, "🥙", "gyros, gyros kebab"},
        {other, "🫚", "horseradish, raifort"},
        {other, "🫛", "pois mange tout, snow peas"},
        {other, "🥃", "rhum, rum"},
        {other, "🍅", "sun dried tomatoes, tomates sechees"},
        {other, "🥗", "taboule, tabouli"},
        {other, "🦬", "bison"},
        {other, "🍰", "carrot cake"},
        {other, "🍾", "champagne"},
        {other, "🌭", "corn dogs"},
        {other, "🍩", "fritters"},
        {other, "🧃", "nectar"},
        {other, "🍧", "sherbet"},
        {other, "🫔", "tamales"},
        {other, "🫘", "tempeh"},
        {other, "🍤", "tempura"},
    };
    // The table is static, so this reference holds until the program ends. The initialisation runs
    // once, even when several threads make the first call together, and since the vector is
    // constant it can be read from all of them without a lock.
    return words;
}

// Each entry pairs a hex colour with the emojis that are shown on it. FoodVisual's colorOf
// searches a list of its own with the same ten groups, so a colour changed only here doesn't
// change what colorHex returns; the two have to be edited together. The lists run from colour to
// emojis because a group is easier to keep than a line for each emoji; a search by emoji has to
// split them first.
const std::vector<EmojiColor> &emojiColors()
{
    // One blank between emojis, none at the ends: splitting at a blank, as colorOf does, would
    // turn a second one into an empty entry. An emoji belongs in one group only, because in a hash
    // filled from top to bottom the later group would win. For example 🍅 stands under "#E5484D",
    // so foods with that emoji are red whether their category is a vegetable, a sauce or a soup.
    // When a row of foodWords() gets a new emoji, it needs a place here; otherwise a lookup in
    // these groups finds nothing for it.
    static const std::vector<EmojiColor> colors{
        {"#A07553", "☕ 🌭 🌰 🍄 🍗 🍪 🍫 🍲 🐄 🐑 🥔 🥜 🥟 🥥 🥪 🦃 🦆 🦬 🧅 🫘 🫙 🫚"},
        {"#F76B15", "🌮 🌯 🍁 🍊 🍑 🍔 🍕 🍛 🍜 🍝 🍟 🍠 🍤 🎃 🥕 🥘 🥙 🥭 🫔"},
        {"#30A46C", "🌱 🌿 🍈 🍏 🍐 🍵 🥑 🥒 🥗 🥝 🥦 🥬 🫑 🫒 🫛"},
        {"#12A594", "🌴 🍙 🍣 🐙 🐚 🐟 💧 🦑 🦪 🧋"},
        {"#E5484D", "🌶 🍅 🍉 🍎 🍒 🍓 🍖 🥓 🥩 🥫 🦀 🦐 🦞"},
        {"#F5B300", "🌻 🌽 🌾 🍋 🍌 🍍 🍘 🍞 🍯 🍳 🍺 🍾 🍿 🥂 🥃 🥐 🥖 🥚 🥞 🥣 🥧 🥨 🥯 🧀 🧆 🧇 🧈 🫓"},
        {"#8E4EC6", "🍆 🍇 🍡 🍬 🍭 🍷 🫐 🫜"},
        {"#8B8D98", "🍚 🍽 🧂 🧄 🫗"},
        {"#E93D82", "🍦 🍩 🍮 🍰 🍹 🎂 🐖 🧁"},
        {"#3E63DD", "🍧 🍨 🍸 💊 🥛 🥤 🧃"},
    };
    // Handed out by reference like the words above, and valid just as long. Whoever needs another
    // order or a map by emoji has to build a copy.
    return colors;
}
