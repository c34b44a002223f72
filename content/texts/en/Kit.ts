<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="activity.add.title">
            <translation>Add an activity</translation>
        </message>
        <message id="activity.alias.americanFootball">
            <translation>football, flag football</translation>
        </message>
        <message id="activity.alias.basketball">
            <translation>hoops</translation>
        </message>
        <message id="activity.alias.bowling">
            <translation>ninepins, bowls</translation>
        </message>
        <message id="activity.alias.boxing">
            <translation>box, punching bag, sparring</translation>
        </message>
        <message id="activity.alias.climbing">
            <translation>bouldering, rock climbing, climb</translation>
        </message>
        <message id="activity.alias.coreTraining">
            <translation>abs, plank, sit-ups, crunches, sit ups</translation>
        </message>
        <message id="activity.alias.crossCountrySkiing">
            <translation>skiing, ski, nordic skiing</translation>
        </message>
        <message id="activity.alias.crossTraining">
            <translation>crossfit, circuit training, bootcamp, workout</translation>
        </message>
        <message id="activity.alias.cycling">
            <translation>bike, biking, bicycle, spinning, stationary bike, exercise bike, mountain biking, spin class, e-bike, electric bike</translation>
        </message>
        <message id="activity.alias.dance">
            <translation>dancing, zumba, ballet, salsa, hip-hop, ballroom</translation>
        </message>
        <message id="activity.alias.discSports">
            <translation>frisbee, ultimate, disc golf</translation>
        </message>
        <message id="activity.alias.downhillSkiing">
            <translation>skiing, ski</translation>
        </message>
        <message id="activity.alias.elliptical">
            <translation>cross trainer, cardio machine</translation>
        </message>
        <message id="activity.alias.equestrianSports">
            <translation>horseback riding, equestrian, dressage</translation>
        </message>
        <message id="activity.alias.fitnessGaming">
            <translation>exergaming, video games, vr fitness</translation>
        </message>
        <message id="activity.alias.flexibility">
            <translation>stretch, mobility</translation>
        </message>
        <message id="activity.alias.functionalStrengthTraining">
            <translation>calisthenics, push-ups, pull-ups, squats, kettlebell, bodyweight, push ups, pushups, burpees</translation>
        </message>
        <message id="activity.alias.golf">
            <translation>mini golf, driving range</translation>
        </message>
        <message id="activity.alias.gymnastics">
            <translation>trampoline, tumbling</translation>
        </message>
        <message id="activity.alias.highIntensityIntervalTraining">
            <translation>hiit, intervals, tabata, circuit training, bootcamp</translation>
        </message>
        <message id="activity.alias.hiking">
            <translation>hike, trekking, trek, backpacking, snowshoeing</translation>
        </message>
        <message id="activity.alias.hockey">
            <translation>ice hockey, field hockey</translation>
        </message>
        <message id="activity.alias.jumpRope">
            <translation>skipping, rope jumping, skipping rope</translation>
        </message>
        <message id="activity.alias.kickboxing">
            <translation>muay thai, thai boxing</translation>
        </message>
        <message id="activity.alias.martialArts">
            <translation>karate, judo, taekwondo, jiu-jitsu, aikido, mma, self-defense</translation>
        </message>
        <message id="activity.alias.mindAndBody">
            <translation>meditation, breathing, qigong</translation>
        </message>
        <message id="activity.alias.mixedCardio">
            <translation>aerobics, cardio, fitness class</translation>
        </message>
        <message id="activity.alias.other">
            <translation>gardening, yard work, mowing, housework, cleaning, shoveling, moving furniture, chores, vacuuming, painting, diy, scooter</translation>
        </message>
        <message id="activity.alias.paddleSports">
            <translation>kayak, canoe, paddleboarding, stand-up paddle, rafting</translation>
        </message>
        <message id="activity.alias.play">
            <translation>playing with kids, playground, playing outside</translation>
        </message>
        <message id="activity.alias.preparationAndRecovery">
            <translation>warming up, cool-down, foam rolling, physical therapy</translation>
        </message>
        <message id="activity.alias.rowing">
            <translation>row, rowing machine, rower, crew</translation>
        </message>
        <message id="activity.alias.running">
            <translation>jogging, run, treadmill, sprint, marathon, track, trail running</translation>
        </message>
        <message id="activity.alias.sailing">
            <translation>sail, boat</translation>
        </message>
        <message id="activity.alias.skatingSports">
            <translation>ice skating, roller skating, rollerblading, inline skating, skateboarding, figure skating</translation>
        </message>
        <message id="activity.alias.snowSports">
            <translation>sledding, skiing, snowshoeing, tobogganing</translation>
        </message>
        <message id="activity.alias.soccer">
            <translation>football, futsal</translation>
        </message>
        <message id="activity.alias.stairClimbing">
            <translation>stairmaster, stair stepper, stepper</translation>
        </message>
        <message id="activity.alias.stairs">
            <translation>taking the stairs, steps</translation>
        </message>
        <message id="activity.alias.stepTraining">
            <translation>step aerobics, step class, stepper</translation>
        </message>
        <message id="activity.alias.surfingSports">
            <translation>surf, windsurfing, kitesurfing, bodyboarding</translation>
        </message>
        <message id="activity.alias.swimming">
            <translation>swim, pool, laps</translation>
        </message>
        <message id="activity.alias.tableTennis">
            <translation>ping-pong, ping pong</translation>
        </message>
        <message id="activity.alias.taiChi">
            <translation>qigong, tai-chi</translation>
        </message>
        <message id="activity.alias.tennis">
            <translation>paddle tennis, padel, pickleball</translation>
        </message>
        <message id="activity.alias.trackAndField">
            <translation>athletics, javelin, long jump, high jump, shot put</translation>
        </message>
        <message id="activity.alias.traditionalStrengthTraining">
            <translation>weights, weight lifting, weightlifting, lifting, gym, strength training, bodybuilding, dumbbells, barbell, powerlifting</translation>
        </message>
        <message id="activity.alias.volleyball">
            <translation>beach volleyball</translation>
        </message>
        <message id="activity.alias.walking">
            <translation>walk, stroll, treadmill, dog walking, nordic walking, power walking, walking the dog, stroller, shopping</translation>
        </message>
        <message id="activity.alias.waterFitness">
            <translation>aqua aerobics, water aerobics, aquabiking</translation>
        </message>
        <message id="activity.alias.waterSports">
            <translation>diving, snorkeling, water-skiing, scuba</translation>
        </message>
        <message id="activity.alias.wheelchairRunPace">
            <translation>wheelchair racing</translation>
        </message>
        <message id="activity.alias.wheelchairWalkPace">
            <translation>wheelchair</translation>
        </message>
        <message id="activity.alias.yoga">
            <translation>vinyasa, hatha</translation>
        </message>
        <message id="activity.delete.button">
            <translation>Delete activity</translation>
        </message>
        <message id="activity.delete.confirm">
            <translation>Delete</translation>
        </message>
        <message id="activity.delete.content">
            <translation>It will no longer count toward this day.</translation>
        </message>
        <message id="activity.delete.failed">
            <translation>The activity couldn’t be deleted. Please try again.</translation>
        </message>
        <message id="activity.delete.title">
            <translation>Delete this activity?</translation>
        </message>
        <message id="activity.duration.tooLong">
            <translation>An activity can last 24 hours at most.</translation>
        </message>
        <message id="activity.duration.unit">
            <translation>min</translation>
        </message>
        <message id="activity.name.americanFootball">
            <translation>American football</translation>
        </message>
        <message id="activity.name.archery">
            <translation>Archery</translation>
        </message>
        <message id="activity.name.australianFootball">
            <translation>Australian football</translation>
        </message>
        <message id="activity.name.badminton">
            <translation>Badminton</translation>
        </message>
        <message id="activity.name.barre">
            <translation>Barre</translation>
        </message>
        <message id="activity.name.baseball">
            <translation>Baseball</translation>
        </message>
        <message id="activity.name.basketball">
            <translation>Basketball</translation>
        </message>
        <message id="activity.name.bowling">
            <translation>Bowling</translation>
        </message>
        <message id="activity.name.boxing">
            <translation>Boxing</translation>
        </message>
        <message id="activity.name.climbing">
            <translation>Climbing</translation>
        </message>
        <message id="activity.name.coreTraining">
            <translation>Core training</translation>
        </message>
        <message id="activity.name.cricket">
            <translation>Cricket</translation>
        </message>
        <message id="activity.name.crossCountrySkiing">
            <translation>Cross-country skiing</translation>
        </message>
        <message id="activity.name.crossTraining">
            <translation>Cross training</translation>
        </message>
        <message id="activity.name.curling">
            <translation>Curling</translation>
        </message>
        <message id="activity.name.cycling">
            <translation>Cycling</translation>
        </message>
        <message id="activity.name.dance">
            <translation>Dance</translation>
        </message>
        <message id="activity.name.discSports">
            <translation>Disc sports</translation>
        </message>
        <message id="activity.name.downhillSkiing">
            <translation>Downhill skiing</translation>
        </message>
        <message id="activity.name.elliptical">
            <translation>Elliptical trainer</translation>
        </message>
        <message id="activity.name.equestrianSports">
            <translation>Horse riding</translation>
        </message>
        <message id="activity.name.fencing">
            <translation>Fencing</translation>
        </message>
        <message id="activity.name.fishing">
            <translation>Fishing</translation>
        </message>
        <message id="activity.name.fitnessGaming">
            <translation>Fitness gaming</translation>
        </message>
        <message id="activity.name.flexibility">
            <translation>Stretching</translation>
        </message>
        <message id="activity.name.functionalStrengthTraining">
            <translation>Functional strength</translation>
        </message>
        <message id="activity.name.golf">
            <translation>Golf</translation>
        </message>
        <message id="activity.name.gymnastics">
            <translation>Gymnastics</translation>
        </message>
        <message id="activity.name.handball">
            <translation>Handball</translation>
        </message>
        <message id="activity.name.handCycling">
            <translation>Hand cycling</translation>
        </message>
        <message id="activity.name.highIntensityIntervalTraining">
            <translation>Interval training</translation>
        </message>
        <message id="activity.name.hiking">
            <translation>Hiking</translation>
        </message>
        <message id="activity.name.hockey">
            <translation>Hockey</translation>
        </message>
        <message id="activity.name.hunting">
            <translation>Hunting</translation>
        </message>
        <message id="activity.name.jumpRope">
            <translation>Jump rope</translation>
        </message>
        <message id="activity.name.kickboxing">
            <translation>Kickboxing</translation>
        </message>
        <message id="activity.name.lacrosse">
            <translation>Lacrosse</translation>
        </message>
        <message id="activity.name.martialArts">
            <translation>Martial arts</translation>
        </message>
        <message id="activity.name.mindAndBody">
            <translation>Mind and body</translation>
        </message>
        <message id="activity.name.mixedCardio">
            <translation>Mixed cardio</translation>
        </message>
        <message id="activity.name.other">
            <translation>Other activity</translation>
        </message>
        <message id="activity.name.paddleSports">
            <translation>Paddling</translation>
        </message>
        <message id="activity.name.pilates">
            <translation>Pilates</translation>
        </message>
        <message id="activity.name.play">
            <translation>Active play</translation>
        </message>
        <message id="activity.name.preparationAndRecovery">
            <translation>Warm-up and recovery</translation>
        </message>
        <message id="activity.name.racquetball">
            <translation>Racquetball</translation>
        </message>
        <message id="activity.name.rowing">
            <translation>Rowing</translation>
        </message>
        <message id="activity.name.rugby">
            <translation>Rugby</translation>
        </message>
        <message id="activity.name.running">
            <translation>Running</translation>
        </message>
        <message id="activity.name.sailing">
            <translation>Sailing</translation>
        </message>
        <message id="activity.name.skatingSports">
            <translation>Skating</translation>
        </message>
        <message id="activity.name.snowboarding">
            <translation>Snowboarding</translation>
        </message>
        <message id="activity.name.snowSports">
            <translation>Snow sports</translation>
        </message>
        <message id="activity.name.soccer">
            <translation>Soccer</translation>
        </message>
        <message id="activity.name.softball">
            <translation>Softball</translation>
        </message>
        <message id="activity.name.squash">
            <translation>Squash</translation>
        </message>
        <message id="activity.name.stairClimbing">
            <translation>Stair climbing</translation>
        </message>
        <message id="activity.name.stairs">
            <translation>Stairs</translation>
        </message>
        <message id="activity.name.stepTraining">
            <translation>Step training</translation>
        </message>
        <message id="activity.name.surfingSports">
            <translation>Surfing</translation>
        </message>
        <message id="activity.name.swimming">
            <translation>Swimming</translation>
        </message>
        <message id="activity.name.tableTennis">
            <translation>Table tennis</translation>
        </message>
        <message id="activity.name.taiChi">
            <translation>Tai chi</translation>
        </message>
        <message id="activity.name.tennis">
            <translation>Tennis</translation>
        </message>
        <message id="activity.name.tinyVolley">
            <translation>Tiny volley</translation>
        </message>
        <message id="activity.name.trackAndField">
            <translation>Track and field</translation>
        </message>
        <message id="activity.name.traditionalStrengthTraining">
            <translation>Weight training</translation>
        </message>
        <message id="activity.name.volleyball">
            <translation>Volleyball</translation>
        </message>
        <message id="activity.name.walking">
            <translation>Walking</translation>
        </message>
        <message id="activity.name.waterFitness">
            <translation>Water fitness</translation>
        </message>
        <message id="activity.name.waterPolo">
            <translation>Water polo</translation>
        </message>
        <message id="activity.name.waterSports">
            <translation>Water sports</translation>
        </message>
        <message id="activity.name.wheelchairRunPace">
            <translation>Wheelchair, running pace</translation>
        </message>
        <message id="activity.name.wheelchairWalkPace">
            <translation>Wheelchair, walking pace</translation>
        </message>
        <message id="activity.name.wrestling">
            <translation>Wrestling</translation>
        </message>
        <message id="activity.name.yoga">
            <translation>Yoga</translation>
        </message>
        <message id="activity.popular">
            <translation>Popular</translation>
        </message>
        <message id="activity.save.failed">
            <translation>The activity couldn’t be saved. Please try again.</translation>
        </message>
        <message id="activity.search">
            <translation>Search activities</translation>
        </message>
        <message id="activity.search.nothing">
            <translation>No activities found.</translation>
        </message>
        <message id="common.action.add">
            <translation>Add</translation>
        </message>
        <message id="common.action.edit">
            <translation>Edit</translation>
        </message>
        <message id="common.action.save">
            <translation>Save</translation>
        </message>
        <message id="common.cancel">
            <translation>Cancel</translation>
        </message>
        <message id="common.continue">
            <translation>Continue</translation>
        </message>
        <message id="common.date">
            <translation>Date</translation>
        </message>
        <message id="common.distance">
            <translation>Distance</translation>
        </message>
        <message id="common.done">
            <translation>Done</translation>
        </message>
        <message id="common.duration">
            <translation>Duration</translation>
        </message>
        <message id="common.goal">
            <translation>Goal</translation>
        </message>
        <message id="common.next">
            <translation>Next</translation>
        </message>
        <message id="common.skip">
            <translation>Skip</translation>
        </message>
        <message id="common.today">
            <translation>Today</translation>
        </message>
        <message id="daily.goal.caloriesBurned">
            <translation>Calories burned</translation>
        </message>
        <message id="daily.goal.caloriesBurned.energy">
            <translation>Energy burned</translation>
        </message>
        <message id="daily.goal.complete">
            <translation>Goal reached</translation>
        </message>
        <message id="daily.goal.health">
            <translation>Health data connected</translation>
        </message>
        <message id="daily.goal.mealsTracked">
            <translation>Meals logged</translation>
        </message>
        <message id="daily.goal.mindfulness">
            <translation>Mindful moment</translation>
        </message>
        <message id="daily.goal.steps">
            <translation>Step goal</translation>
        </message>
        <message id="daily.goal.water">
            <translation>Water</translation>
        </message>
        <message id="daily.goal.weight">
            <translation>Weigh-in</translation>
        </message>
        <message id="daily.goals">
            <translation>Daily goals</translation>
        </message>
        <message id="goals.welcome.open">
            <translation>What the goals are</translation>
        </message>
        <message id="goals.welcome.step1.subtitle">
            <translation>Each day brings a few goals that fit you. Reach them one by one and watch the ring close.</translation>
        </message>
        <message id="goals.welcome.step1.title">
            <translation>Small goals, every day</translation>
        </message>
        <message id="goals.welcome.step2.calories.subtitle">
            <translation>Burn %1 by moving.</translation>
        </message>
        <message id="goals.welcome.step2.calories.title">
            <translation>Activity</translation>
        </message>
        <message id="goals.welcome.step2.meals.subtitle">
            <translation>Log three meals.</translation>
        </message>
        <message id="goals.welcome.step2.meals.title">
            <translation>Meals</translation>
        </message>
        <message id="goals.welcome.step2.steps.subtitle">
            <translation>Walk %1 steps.</translation>
        </message>
        <message id="goals.welcome.step2.steps.title">
            <translation>Steps</translation>
        </message>
        <message id="goals.welcome.step2.title">
            <translation>Your goals for each day</translation>
        </message>
        <message id="goals.welcome.step2.water.subtitle">
            <translation>Drink %1 through the day.</translation>
        </message>
        <message id="goals.welcome.step2.water.title">
            <translation>Water</translation>
        </message>
        <message id="goals.welcome.step2.weight.subtitle">
            <translation>Weigh in once a week.</translation>
        </message>
        <message id="goals.welcome.step2.weight.title">
            <translation>Weight</translation>
        </message>
        <message id="goals.welcome.step3.completion.subtitle">
            <translation>With every goal reached, the day is filled in your calendar.</translation>
        </message>
        <message id="goals.welcome.step3.completion.title">
            <translation>All done</translation>
        </message>
        <message id="goals.welcome.step3.goals.subtitle">
            <translation>Each piece of the ring is a goal. It lights up once the goal is reached.</translation>
        </message>
        <message id="goals.welcome.step3.goals.title">
            <translation>Goals</translation>
        </message>
        <message id="goals.welcome.step3.title">
            <translation>How your day fills up</translation>
        </message>
        <message id="KoviBundle.widget.caloriesTracker">
            <translation>Energy burned</translation>
        </message>
        <message id="KoviBundle.widget.caloriesTracker.description">
            <translation>What you have burned today, at a glance.</translation>
        </message>
        <message id="KoviBundle.widget.dailyGoals">
            <translation>Daily goals</translation>
        </message>
        <message id="KoviBundle.widget.dailyGoals.description">
            <translation>Which of today’s goals you have reached.</translation>
        </message>
        <message id="KoviBundle.widget.enableHealth">
            <translation>Connect health data</translation>
        </message>
        <message id="KoviBundle.widget.popup.action">
            <translation>Add the widgets</translation>
        </message>
        <message id="KoviBundle.widget.popup.subtitle">
            <translation>Keep an eye on your steps, water and goals without opening the app.</translation>
        </message>
        <message id="KoviBundle.widget.popup.title">
            <translation>Your day on the desktop</translation>
        </message>
        <message id="KoviBundle.widget.stepsTracker">
            <translation>Steps</translation>
        </message>
        <message id="KoviBundle.widget.stepsTracker.description">
            <translation>Today’s steps on the way to your goal.</translation>
        </message>
        <message id="KoviBundle.widget.waterTracker">
            <translation>Water</translation>
        </message>
        <message id="KoviBundle.widget.waterTracker.description">
            <translation>How much you have drunk today.</translation>
        </message>
        <message id="profile.caloriesBalance.empty">
            <translation>No meals were logged this week.</translation>
        </message>
        <message id="profile.caloriesBalance.everyday">
            <translation>Rest and everyday movement</translation>
        </message>
        <message id="profile.caloriesBalance.expenditure">
            <translation>Burned</translation>
        </message>
        <message id="profile.caloriesBalance.intake">
            <translation>Eaten</translation>
        </message>
        <message id="profile.caloriesBalance.intake.fullDays">
            <translation>Eaten on full days</translation>
        </message>
        <message id="profile.caloriesBalance.untilYesterday.balanced">
            <translation>Up to yesterday, you ate about as much as you burned.</translation>
        </message>
        <message id="profile.caloriesBalance.untilYesterday.deficit">
            <translation>Up to yesterday, you burned more than you ate.</translation>
        </message>
        <message id="profile.caloriesBalance.untilYesterday.surplus">
            <translation>Up to yesterday, you ate more than you burned.</translation>
        </message>
        <message id="profile.caloriesBalance.v0.balanced">
            <translation>You ate about as much as you burned this week.</translation>
        </message>
        <message id="profile.caloriesBalance.v0.deficit">
            <translation>You burned more than you ate this week.</translation>
        </message>
        <message id="profile.caloriesBalance.v0.surplus">
            <translation>You ate more than you burned this week.</translation>
        </message>
        <message id="settings.age.subtitle">
            <translation>The energy your body needs changes over the years.</translation>
        </message>
        <message id="settings.age.title">
            <translation>How old are you?</translation>
        </message>
        <message id="settings.gender.subtitle">
            <translation>It changes how much energy your body uses at rest.</translation>
        </message>
        <message id="settings.gender.title">
            <translation>What is your gender?</translation>
        </message>
        <message id="settings.height.subtitle">
            <translation>A taller body uses more energy, even at rest.</translation>
        </message>
        <message id="settings.height.title">
            <translation>How tall are you?</translation>
        </message>
        <message id="settings.weight.subtitle">
            <translation>Your daily energy and water follow from it.</translation>
        </message>
        <message id="settings.weight.title">
            <translation>What do you weigh?</translation>
        </message>
        <message id="steps.title">
            <translation>Steps</translation>
        </message>
        <message id="userGender.female">
            <translation>Female</translation>
        </message>
        <message id="userGender.male">
            <translation>Male</translation>
        </message>
        <message id="userGender.nonBinary">
            <translation>Non-binary</translation>
        </message>
    </context>
</TS>
