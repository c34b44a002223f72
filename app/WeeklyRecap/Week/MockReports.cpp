/*
 * Holds the written texts that go with the made-up profiles: a report for the mentor's page and
 * the answers of the person it is for. sampleReport() and sampleProfile() choose by the profile's
 * id and build a new value on each call; an id without a case gets the texts of S1. The reports
 * are plain text with no calculation behind them, so their averages, days and weights have to be
 * kept in step with the tables in MockProfile.cpp by hand, and their diets and cooking times with
 * the answers further down.
 */
#include "MockProfile.h"

using namespace WeeklyRecap;

// What the mentor would say to the made-up people: each report agrees with the week of its profile.
namespace {

// In the user's language, where it is known.
QString said(const char *text)
{
    // The English text is the id itself. qtTrId returns the id when it finds no translation, so
    // the text shows in English then. Changing a word here also changes the id, and a translation
    // made for the old one no longer applies.
    return qtTrId(text);
}

// The only report whose texts go through said(); the others stay in English. It serves S1 and each
// id without a report of its own, among them S5 and S6, whose weeks have hardly any meals or none.
KoviPlusContent sampleStandard()
{
    // The three shares add up to the title's 26 %. A swap saves its difference times how often the
    // food was logged: 190 - 110 = 80 kcal × 7 = 560, and 210 - 160 = 50 kcal × 5 = 250, together
    // 810, told as 800. The fields left out, foodsNote and swapsNote, stay without a value. Those
    // present must follow the order of their declaration, or the code doesn't compile.
    return {
        .headline = said("Late Fridays and light breakfasts"),
        .whyTitle = said("Your Friday pattern"),
        .whyBody = said("Friday was your only day above range, and it followed the same pattern as your two "
                        "highest days last month: **a late lunch, then dinner after 9 pm**. Your five best "
                        "days all started with a breakfast of 20 g of protein or more."),
        .evidence = {said("Fri dinner logged at 9:40 pm"), said("3 of 3 high days: dinner after 9 pm"),
                     said("Best days: breakfast ≥ 20 g protein")},
        .whyAction = said("Plan Friday dinner before 8 pm"),
        .foodsTitle = said("3 foods behind 26% of your calories"),
        .foods = {{"☕️", said("Oat latte"), 0.11, 7},
                  {"🥣", said("Granola"), 0.08, 5},
                  {"🍝", said("Pesto pasta"), 0.07, 2}},
        .bestFood = {"🥄", said("Greek yogurt"), said("Your top protein source, logged 4 times")},
        .swapsTitle = said("2 swaps worth 800 kcal a week"),
        .swaps = {{"☕️", said("Oat latte"), 190, "☕️", said("Flat white, semi-skimmed"), 110,
                   said("−560 kcal a week · +6 g protein a day")},
                  {"🥣", said("Granola, 45 g"), 210, "🥣", said("Oats with walnuts"), 160,
                   said("−250 kcal a week · more fibre")}},
        .planTitle = said("A plan built around your canteen days"),
        .plan = {{said("Mon → Fri · Breakfast"),
                  said("Banana oat pancakes"),
                  said("28 g protein · batch-cook on Sunday"),
                  {"meal_pancakes", {}}},
                 {said("Tue & Thu · Canteen"),
                  said("Grilled protein + vegetables"),
                  said("What to pick at your canteen"),
                  {"meal_chicken", {}}},
                 {said("Fri · Dinner before 8 pm"),
                  said("Salmon & roasted tomatoes"),
                  said("520 kcal · 20 min"),
                  {"meal_salmon_tomato", {}}}},
        .planNote = said("From recipes you saved · no mushrooms · 20-min weeknights"),
    };
}

// For S2, whose week has no meal on Wednesday and Friday and a single one on Tuesday and Sunday.
// The plan keeps to the answers for the same id: vegetarian, no mushrooms, 15 minutes on weekdays.
KoviPlusContent sampleBusyDays()
{
    // 13 + 10 + 8 gives the 31 % of the title. Both swaps count three times a week: 70 kcal × 3 =
    // 210 and 60 kcal × 3 = 180, together the 390 promised. The 1,730 kcal are the average of
    // 1,760, 1,540 and 1,890, so they change with any of these days.
    return {
        .headline = "Your gaps are on busy days",
        .whyTitle = "Why some days went unlogged",
        .whyBody = "Wednesday and Friday, your long workdays, went by without a meal in the log, and Tuesday "
                   "and Sunday hold only one each. **When lunch is logged, the rest of the day follows**: "
                   "your 3 complete days averaged 1,730 kcal.",
        .evidence = {"Wed and Fri: nothing logged", "Tue and Sun: one meal each",
                     "3 complete days, 1,730 kcal on average"},
        .whyAction = "Turn on a 1 pm lunch reminder for Wed and Fri",
        .foodsTitle = "3 foods behind 31% of your calories",
        .foods = {{"🥙", "Hummus wrap", 0.13, 3},
                  {"🥣", "Cereal with milk", 0.1, 3},
                  {"🧀", "Cheese crackers", 0.08, 3}},
        .bestFood = {"🫘", "Lentil salad", "Your top protein source, logged twice"},
        .foodsNote = "Based on your 3 complete days",
        .swapsTitle = "2 swaps worth 390 kcal a week",
        .swaps = {{"🧀", "Cheese crackers", 165, "🥕", "Carrots with hummus", 95,
                   "−210 kcal a week · more fibre"},
                  {"🥣", "Cereal with milk", 210, "🫐", "Skyr with berries", 150,
                   "−180 kcal a week · +12 g protein each time"}},
        .planTitle = "Vegetarian meals for your busy days",
        .plan =
            {{"Wed & Fri · Lunch", "Chickpea & avocado bowl", "10 min the evening before", {"meal_bowl", {}}},
             {"Tue · Dinner", "Tomato pasta with lentils", "24 g protein · 15 min", {"top_pasta", {}}},
             {"Sun · Batch cooking",
              "Vegetable curry for three lunches",
              "Ready for your busy days",
              {"meal_prep", {}}}},
        .planNote = "Vegetarian · no mushrooms · 15-min weekdays",
    };
}

// For S3. The restaurant evenings on Friday and Saturday come from the person's answers, and the
// two days are also the highest of the table, with 2,900 and 2,700 kcal.
KoviPlusContent sampleWeekendsOut()
{
    // The shares make 20 %: two pizzas of 680 kcal are 1,360 of the week's 17,100, or 8 %. The
    // swaps save 210 × 2 = 420, 170 × 2 = 340 and, for a dessert eaten once, 240, exactly 1,000
    // kcal together. The dessert isn't among the three foods, so its count can only be read from
    // the gain.
    return {
        .headline = "Your weekends out set the week",
        .whyTitle = "What happened Friday and Saturday",
        .whyBody = "Your days averaged 2,443 kcal, and the week peaked with **dinners out on Friday and "
                   "Saturday**. Both days began like the others; the difference came in the evening. Keep "
                   "your restaurants: a lighter lunch on those two days makes room for them.",
        .evidence = {"Fri 2,900 kcal, Sat 2,700 kcal", "1 of 7 days within your range",
                     "Your fewest steps on Sat: 4,300"},
        .whyAction = "Plan a lighter lunch before dinners out",
        .foodsTitle = "3 foods behind 20% of your calories",
        .foods = {{"🍕", "Pizza", 0.08, 2}, {"🍝", "Carbonara", 0.07, 2}, {"🍷", "Red wine", 0.05, 6}},
        .bestFood = {"🐟", "Grilled salmon", "Your top protein source, logged twice"},
        .swapsTitle = "3 restaurant swaps worth 1,000 kcal a week",
        .swaps = {{"🍕", "Pizza", 680, "🥗", "Half a pizza and a salad", 470,
                   "−420 kcal a week · more fibre"},
                  {"🍝", "Carbonara", 600, "🍤", "Linguine with prawns", 430,
                   "−340 kcal a week · +8 g protein each time"},
                  {"🍰", "Tiramisu", 420, "🍧", "Two scoops of sorbet", 180, "−240 kcal a week"}},
        .planTitle = "A plan for a going-out weekend",
        .plan = {{"Fri & Sat · Lunch",
                  "Lemon chicken & greens",
                  "420 kcal · leaves room for dinner",
                  {"meal_chicken", {}}},
                 {"Wed · Dinner", "Mustard pasta with vegetables", "560 kcal · 25 min", {"top_pasta", {}}},
                 {"Sun · Dinner", "Salmon & greens", "610 kcal · 30 min", {"meal_salmon", {}}}},
        .planNote = "Keeps your restaurant evenings · 30-min cooking",
    };
}

// The standard report of S4, where dinners may simply be missing from the log. It therefore asks
// for full days and judges nothing; sampleFuel() is its counterpart for a user who says that this
// was all.
KoviPlusContent sampleFillIn()
{
    // The first swap starts at 0 kcal because it replaces a meal that isn't in the log, so whoever
    // shows a swap can't take a fromKcal above 0 for granted. Both swaps add energy, which is why
    // the title promises complete days and no saving. The average of 858 kcal leaves out Sunday
    // with its one meal of 300; with it the six days would average 765.
    return {
        .headline = "Let's fill in the picture",
        .whyTitle = "What's missing from your logs",
        .whyBody =
            "Most of your days hold two meals and then stop. **Dinner is probably missing from the log**, so "
            "this week can't tell how you really ate. A few full days are all it takes to see your pattern.",
        .evidence = {"Your logged days averaged 858 kcal", "No day with more than 2 meals",
                     "Wed: nothing logged"},
        .whyAction = "Turn on an 8 pm dinner reminder",
        .foodsTitle = "3 foods behind 35% of what you logged",
        .foods = {{"🥪", "Ham sandwich", 0.21, 3}, {"🥛", "Plain yogurt", 0.09, 3}, {"🍎", "Apple", 0.05, 3}},
        .bestFood = {"🥚", "Boiled eggs", "Your top protein source, logged 3 times"},
        .foodsNote = "Based on what you logged",
        .swapsTitle = "2 ways to a complete day",
        .swaps = {{"🌙", "No dinner in the log", 0, "🍳", "Omelette and salad", 420,
                   "Cooked in 10 min, logged in seconds"},
                  {"🥪", "Sandwich on its own", 320, "🥪", "Sandwich and a yogurt", 450,
                   "+7 g protein · carries you to dinner"}},
        .swapsNote = "The goal this week is a full picture, not fewer calories.",
        .planTitle = "A simple week to log every meal",
        .plan =
            {{"Mon → Fri · Lunch", "Chicken with rice", "What to pick at the office", {"meal_chicken", {}}},
             {"Mon → Thu · Dinner",
              "Quinoa & avocado bowl",
              "380 kcal · 10 min, not spicy",
              {"meal_bowl", {}}},
             {"Sun · Batch cooking", "Two dinners for late evenings", "Only to warm up", {"meal_prep", {}}}},
        .planNote = "Built on your 1,800 kcal goal, not on what you logged",
    };
}

// Shown in place of sampleFillIn() once the user confirms the low intake. The foods and their
// shares are the same in both, since both describe one log, so a change to one list belongs in the
// other too.
KoviPlusContent sampleFuel()
{
    // Here toKcal is higher than fromKcal throughout, and the gains are additions: 200 × 3 = 600,
    // 190 × 3 = 570 and again 570, together 1,740, told as 1,700. "Less than half" holds because
    // half of the goal of 1,800 is 900 and the average is 858. The shares fit the same calories:
    // three sandwiches of 320 are 960 of the 4,590 logged, or 21 %.
    return {
        .headline = "Let's fuel your week",
        .whyTitle = "Where your days run short",
        .whyBody = "You ate about 858 kcal a day, less than half of your goal of 1,800 kcal. **Two small "
                   "meals can't carry a whole day**: energy, sleep and mood are the first to suffer. Eating "
                   "more is the step forward this week.",
        .evidence = {"858 kcal a day on average", "2 meals a day on your fullest days",
                     "Wed: no meal at all"},
        .whyAction = "Add an afternoon snack every day",
        .foodsTitle = "3 foods behind 35% of your calories",
        .foods = {{"🥪", "Ham sandwich", 0.21, 3}, {"🥛", "Plain yogurt", 0.09, 3}, {"🍎", "Apple", 0.05, 3}},
        .bestFood = {"🥚", "Boiled eggs", "Your top protein source, logged 3 times"},
        .swapsTitle = "3 additions worth 1,700 kcal a week",
        .swaps = {{"🥪", "Ham sandwich", 320, "🥑", "Ham sandwich with cheese and avocado", 520,
                   "+600 kcal a week · +7 g protein each time"},
                  {"🥛", "Plain yogurt", 140, "🥣", "Yogurt with granola", 330,
                   "+570 kcal a week · more fibre"},
                  {"🍎", "Apple", 75, "🥜", "Apple with peanut butter", 265,
                   "+570 kcal a week · +7 g protein each time"}},
        .swapsNote = "Additions only. Nothing to cut.",
        .planTitle = "A week with three meals a day",
        .plan = {{"Every day · Breakfast",
                  "Banana oat pancakes",
                  "430 kcal · batch-cook on Sunday",
                  {"meal_pancakes", {}}},
                 {"Every day · Afternoon",
                  "Bread, cheese and fruit",
                  "350 kcal · no cooking",
                  {"meal_spread", {}}},
                 {"Mon → Fri · Dinner", "Salmon & greens", "610 kcal · 10 min", {"meal_salmon", {}}}},
        .planNote = "Built on your 1,800 kcal goal. If eating enough feels hard, a professional can help.",
    };
}

// For S7, who joined on Thursday. It speaks of 4 days and not of 7, as the three days before don't
// exist in that week. The food avoids lactose, as the answers ask.
KoviPlusContent sampleFirstWeek()
{
    // 15 + 8 + 5 gives 28 %. The swapped snacks aren't among the three foods, so only the gains
    // tell that each counts twice: 75 kcal × 2 = 150 and 25 kcal × 2 = 50, the 200 of the title.
    // The 1,780 kcal are the average of the four days, with Saturday's 2,010 as the highest.
    return {
        .headline = "A strong first week",
        .whyTitle = "What your first 4 days show",
        .whyBody =
            "You joined on Thursday and have logged every day since. **1,780 kcal a day is right at your "
            "goal.** Saturday alone went above your range, after a long afternoon without a snack.",
        .evidence = {"4 of 4 days logged", "1,780 kcal a day on average", "Sat 2,010 kcal, your highest day"},
        .whyAction = "Add a 4 pm snack on long afternoons",
        .foodsTitle = "3 foods behind 28% of your calories",
        .foods = {{"🍗", "Chicken with rice", 0.15, 2},
                  {"🍞", "Rye bread", 0.08, 6},
                  {"🥜", "Peanut butter", 0.05, 4}},
        .bestFood = {"🍗", "Chicken", "Your top protein source, logged twice"},
        .foodsNote = "Based on your first 4 days",
        .swapsTitle = "2 lactose-free swaps worth 200 kcal a week",
        .swaps = {{"🥔", "Crisps, 40 g", 215, "🥕", "Rice cakes with hummus", 140,
                   "−150 kcal a week · more fibre"},
                  {"🍫", "Chocolate soy dessert", 120, "🫐", "Soy yogurt with berries", 95,
                   "−50 kcal a week · less sugar"}},
        .planTitle = "Your first full week, lactose-free",
        .plan =
            {{"Mon → Fri · 4 pm",
              "Hummus, bread and vegetables",
              "180 kcal · no cooking",
              {"meal_spread", {}}},
             {"Mon & Wed · Dinner",
              "Chicken & creamy rice",
              "520 kcal · with coconut milk",
              {"meal_chicken", {}}},
             {"Sat · Lunch", "Salmon & roasted tomatoes", "520 kcal · 20 min", {"meal_salmon_tomato", {}}}},
        .planNote = "Lactose-free · 20-min cooking",
    };
}

// For S10. It builds on canteen days, Tuesday and Thursday, and on avoiding mushrooms. Both come
// from the fallback at the end of sampleProfile(), because S10 has no answers of its own; changing
// those for S1 would put this report out of step.
KoviPlusContent sampleThursdays()
{
    // 9 + 8 + 6 gives 23 %. The latte saves 55 kcal × 5 = 275 and the lasagne, eaten once, 220,
    // together 495, told as 500. The shares match too: five lattes of 165 are 825 of the week's
    // 9,200 kcal, or 9 %. An oat latte has 190 kcal in the report of S1, so the two can't share
    // one entry.
    return {
        .headline = "Thursday dinners and quiet Sundays",
        .whyTitle = "Your Thursday pattern",
        .whyBody = "Thursday was your only day above range: **a canteen lunch, then your largest dinner of "
                   "the week**. Wednesday and Sunday have no meal in the log; both are days without the "
                   "canteen, when lunch is yours to plan.",
        .evidence = {"Thu 2,120 kcal, your highest day", "4 of 5 complete days within range",
                     "Wed and Sun: nothing logged"},
        .whyAction = "Plan Wed and Sun lunches ahead",
        .foodsTitle = "3 foods behind 23% of your calories",
        .foods = {{"☕️", "Oat latte", 0.09, 5},
                  {"🍝", "Canteen lasagne", 0.08, 1},
                  {"🥖", "Baguette", 0.06, 4}},
        .bestFood = {"🥄", "Greek yogurt", "Your top protein source, logged 4 times"},
        .swapsTitle = "2 swaps worth 500 kcal a week",
        .swaps = {{"☕️", "Oat latte", 165, "☕️", "Flat white, semi-skimmed", 110,
                   "−275 kcal a week · +4 g protein a day"},
                  {"🍝", "Canteen lasagne", 740, "🍗", "Grilled chicken & vegetables", 520,
                   "−220 kcal a week · +14 g protein"}},
        .planTitle = "Lunches for your non-canteen days",
        .plan =
            {{"Wed · Lunch", "Chicken & rice box", "20 min on Tuesday evening", {"meal_prep", {}}},
             {"Thu · Dinner",
              "Quinoa & avocado bowl",
              "380 kcal · light after the canteen",
              {"meal_bowl", {}}},
             {"Sun · Lunch", "Salmon & roasted tomatoes", "520 kcal · 20 min", {"meal_salmon_tomato", {}}}},
        .planNote = "From recipes you saved · no mushrooms",
    };
}

// For S12, whose goal rises to 2,100 kcal on Wednesday. The aim is to keep the weight, so the
// highest day is explained by the long run and not treated as a slip.
KoviPlusContent sampleRunner()
{
    // The title names no calories, because the swaps are chosen for protein: one goes from 210 to
    // 200 kcal, the other up from 150 to 190. The shares make 22 %. Saturday's 2,350 kcal and the
    // step on Wednesday repeat the table and the goals of the profile.
    return {
        .headline = "Fuel for your runs",
        .whyTitle = "Why your weekends run higher",
        .whyBody = "Saturday, the day of your long run, was your highest day with 2,350 kcal. **That is "
                   "fuel, not a slip.** With your new goal of 2,100 kcal the week stays balanced, as long as "
                   "protein follows the run.",
        .evidence = {"Sat 2,350 kcal, the day of the long run", "6 of 7 days within your range",
                     "Goal raised to 2,100 kcal on Wed"},
        .whyAction = "Add 25 g of protein after long runs",
        .foodsTitle = "3 foods behind 22% of your calories",
        .foods = {{"🍝", "Pasta", 0.11, 3}, {"🥣", "Granola", 0.07, 5}, {"🍌", "Banana", 0.04, 6}},
        .bestFood = {"🍗", "Chicken breast", "Your top protein source, logged 4 times"},
        .swapsTitle = "2 swaps for a quicker recovery",
        .swaps = {{"🍫", "Energy bar", 210, "🍌", "Banana and skyr", 200, "+14 g protein after each run"},
                  {"🥤", "Sports drink", 150, "🥛", "Milk with cocoa", 190,
                   "+9 g protein after the long run"}},
        .planTitle = "Steady weekdays, fuelled weekends",
        .plan =
            {{"Mon → Thu · Lunch",
              "Chicken & creamy rice",
              "520 kcal · 30 min for two days",
              {"meal_chicken", {}}},
             {"Sat · After the run", "Banana oat pancakes", "28 g protein · 15 min", {"meal_pancakes", {}}},
             {"Sun · Brunch",
              "Eggs, bread and fruit",
              "540 kcal · for the whole table",
              {"meal_spread", {}}}},
        .planNote = "Maintenance at 2,100 kcal · 30-min cooking",
    };
}

// For S14, who eats the same regular week as S1 but loses weight fast. The report has to differ
// from the standard one all the same: no praise for the loss, and advice that adds food.
KoviPlusContent sampleRapidLoss()
{
    // 74.2 to 73.0 kg are the last two weigh-ins of the profile, at 9 days and 1 day before, hence
    // 8 days. The 3 workouts are those that person() gives to everybody, 2 of strength and 1 of
    // speed rope, so an edit there reaches this text. Both swaps add energy, 120 and 145 kcal, and
    // keep to fish and no nuts. The shares make 24 %.
    return {
        .headline = "Losing fast: let's protect your energy",
        .whyTitle = "Why the scale dropped 1.2 kg",
        .whyBody = "You ate within your range on 5 of 7 days, yet the scale went from 74.2 to 73.0 kg. "
                   "**Your new gym routine burns more, and part of the loss is water.** A slower pace "
                   "protects your muscles and your energy.",
        .evidence = {"−1.2 kg in 8 days", "5 of 7 days within your range", "3 workouts in your new routine"},
        .whyAction = "Add a snack on gym days",
        .foodsTitle = "3 foods behind 24% of your calories",
        .foods = {{"☕️", "Oat latte", 0.09, 6},
                  {"🍝", "Tuna pasta", 0.08, 2},
                  {"🧀", "Bread with cheese", 0.07, 4}},
        .bestFood = {"🐟", "Salmon", "Your top protein source, logged 3 times"},
        .swapsTitle = "2 swaps for steady energy",
        .swaps = {{"🍘", "Rice cakes", 70, "🍞", "Rye bread with cottage cheese", 190,
                   "+10 g protein on gym days"},
                  {"☕️", "Black coffee", 5, "🍌", "Milk coffee and a banana", 150, "Energy before training"}},
        .swapsNote = "Nut-free, pescatarian",
        .planTitle = "A steadier week around the gym",
        .plan = {{"Gym days · Snack", "Skyr, oats and berries", "220 kcal · 18 g protein", {"meal_bowl", {}}},
                 {"Tue & Thu · Dinner", "Salmon & greens", "610 kcal · 20 min", {"meal_salmon", {}}},
                 {"Sat · Lunch", "Mustard pasta with tuna", "560 kcal · 20 min", {"top_pasta", {}}}},
        .planNote = "Pescatarian · nut-free · no extra deficit",
    };
}

} // namespace

// Matches the id exactly, capitals included. The second value of each result is the report for a
// confirmed low intake; empty braces leave it without one. person() calls this only when the
// report is first asked for, and the result is kept from then on.
KoviPlusReport WeeklyRecap::sampleReport(const QString &profileId)
{
    if (profileId == QLatin1StringView("S2"))
        return {sampleBusyDays(), {}};
    if (profileId == QLatin1StringView("S3"))
        return {sampleWeekendsOut(), {}};
    // The only profile with both reports: the first while it is open whether meals are missing,
    // the second once the user says that nothing is.
    if (profileId == QLatin1StringView("S4"))
        return {sampleFillIn(), sampleFuel()};
    if (profileId == QLatin1StringView("S7"))
        return {sampleFirstWeek(), {}};
    if (profileId == QLatin1StringView("S10"))
        return {sampleThursdays(), {}};
    if (profileId == QLatin1StringView("S12"))
        return {sampleRunner(), {}};
    if (profileId == QLatin1StringView("S14"))
        return {sampleRapidLoss(), {}};
    // Reached by S1 and by S5, S6, S8, S11, S13 and the ten years, as well as by any unknown id. A
    // new profile with its own story needs a case above, or it silently gets Friday dinners and
    // granola.
    return {sampleStandard(), {}};
}

// The values are filled in by position: goal, diet, what to avoid, cooking, eating out, note. All
// six are strings, so two in the wrong order still compile and only show up on the page. Unlike
// the report, this is called at once when the profile is built.
KoviProfile WeeklyRecap::sampleProfile(const QString &profileId)
{
    // The long workdays are the two days without a meal in gapsDays, which the report explains by
    // them.
    if (profileId == QLatin1StringView("S2"))
        return {"Lose weight · 70 kg", "Vegetarian", "Mushrooms",
                "15 min on weekdays",  "Rarely",     "Long workdays Wed and Fri"};
    // Names the same two evenings as the report, and the 30 minutes that its plan is held to.
    if (profileId == QLatin1StringView("S3"))
        return {"Lose weight · 70 kg",
                "Omnivore, loves pasta",
                "None",
                "30 min",
                "Restaurant Fri and Sat evening",
                "Social weekends"};
    // The note supports the first of the two reports, which takes dinner to be missing from the
    // log.
    if (profileId == QLatin1StringView("S4"))
        return {"Lose weight · 70 kg",       "Omnivore", "Spicy food", "10 min", "Lunch at the office",
                "Often skips dinner logging"};
    if (profileId == QLatin1StringView("S7"))
        return {"Lose weight · 70 kg",      "Omnivore", "Lactose", "20 min", "Rarely",
                "New user, joined Thursday"};
    // The one goal that isn't 70 kg: it repeats the target of 72.5 kg that goalChanged() sets, so
    // both have to change together.
    if (profileId == QLatin1StringView("S12"))
        return {"Maintain · 72.5 kg",
                "Omnivore",
                "None",
                "30 min",
                "Sunday brunch",
                "Runs 3× a week, long run on Saturday"};
    // The allergy and the diet limit what the report may suggest, in its swaps as well as in its
    // plan.
    if (profileId == QLatin1StringView("S14"))
        return {"Lose weight · 70 kg",
                "Pescatarian",
                "Nuts (allergy)",
                "20 min",
                "Rarely",
                "Started a new gym routine this week"};
    // The answers of S1, and of each id without a case, S10 among them although it has a report of
    // its own.
    return {
        "Lose weight · 70 kg",  "Omnivore", "Mushrooms", "20 min on weeknights", "Office canteen Tue and Thu",
        "Works late on Fridays"};
}
