<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="onboarding.common.back">
            <translation>Back</translation>
        </message>
        <message id="onboarding.common.gotIt">
            <translation>Got it</translation>
        </message>
        <message id="onboarding.common.next">
            <translation>Next</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.body">
            <translation>It compares your weight with your height. It can’t tell muscle from fat, and it doesn’t fit children, pregnancy or very muscular people. Take it as a first hint.</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.extremelyObese">
            <translation>Severe obesity</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.healthy">
            <translation>Healthy</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.kicker">
            <translation>Body mass index</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.label">
            <translation>BMI for adults</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.obese">
            <translation>Obesity</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.overweight">
            <translation>Over­weight</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.title">
            <translation>One simple guide: your BMI</translation>
        </message>
        <message id="onboarding.idealWeightStory.bmi.underweight">
            <translation>Under­weight</translation>
        </message>
        <message id="onboarding.idealWeightStory.healthyWeight.body">
            <translation>No single number is right for everyone of your height. There is a range in which most bodies do well. Within it, your energy, your strength and how you feel say more than the scale.</translation>
        </message>
        <message id="onboarding.idealWeightStory.healthyWeight.kicker">
            <translation>A range, not a number</translation>
        </message>
        <message id="onboarding.idealWeightStory.healthyWeight.title">
            <translation>A healthy weight is one you can live with</translation>
        </message>
        <message id="onboarding.idealWeightStory.rightGoal.body">
            <translation>Think of a weight at which you felt good, or of a first step: if you’re overweight, losing just 5% already does measurable good. You can change your goal at any time.</translation>
        </message>
        <message id="onboarding.idealWeightStory.rightGoal.kicker">
            <translation>Your goal</translation>
        </message>
        <message id="onboarding.idealWeightStory.rightGoal.title">
            <translation>Choose a weight you can keep</translation>
        </message>
        <message id="onboarding.idealWeightStory.title">
            <translation>Your ideal weight</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.body">
            <translation>Below a BMI of 18.5 the body may lack what it needs. If that is where you are, or if you lose weight without trying, please see a doctor. Possible effects:</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.bone">
            <translation>Weaker bones</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.hormones">
            <translation>Disturbed hormones and periods</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.immune">
            <translation>Less resistance to infections</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.kicker">
            <translation>Take care</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.muscle">
            <translation>Loss of muscle and strength</translation>
        </message>
        <message id="onboarding.idealWeightStory.tooLow.title">
            <translation>Too light is not healthy either</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.heart.body">
            <translation>Blood pressure and cholesterol are easier to keep in check.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.heart.title">
            <translation>Heart</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.hormones.body">
            <translation>Insulin, which regulates your blood sugar, works better.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.hormones.title">
            <translation>Hormones</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.joints.body">
            <translation>Knees and hips carry less with every step.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.joints.title">
            <translation>Joints</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.kicker">
            <translation>Why it matters</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.sleep.body">
            <translation>Breathing at night is easier, and you wake up more rested.</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.sleep.title">
            <translation>Sleep</translation>
        </message>
        <message id="onboarding.idealWeightStory.whyItMatters.title">
            <translation>Your whole body feels the difference</translation>
        </message>
        <message id="onboarding.paceGain.intro.body">
            <translation>A little more than you need, day after day, becomes strength and reserves. Far more than you need mostly becomes fat. If you have lost weight without wanting to, see a doctor first.</translation>
        </message>
        <message id="onboarding.paceGain.intro.kicker">
            <translation>Why the pace matters</translation>
        </message>
        <message id="onboarding.paceGain.intro.title">
            <translation>Give your body time to build</translation>
        </message>
        <message id="onboarding.paceGain.protein.body">
            <translation>Without protein and exercise, more food turns into fat rather than muscle. Spread your protein over your meals.</translation>
        </message>
        <message id="onboarding.paceGain.protein.kicker">
            <translation>Protein</translation>
        </message>
        <message id="onboarding.paceGain.protein.sources">
            <translation>Eggs, yogurt, fish, poultry, tofu, beans and lentils are good sources. If you have kidney disease, ask your doctor first.</translation>
        </message>
        <message id="onboarding.paceGain.protein.target">
            <translation>**1.2 to 1.6 g for each kilo you weigh** (0.5 to 0.7 g a pound) is a good amount a day when you exercise.</translation>
        </message>
        <message id="onboarding.paceGain.protein.title">
            <translation>The material for muscle</translation>
        </message>
        <message id="onboarding.paceGain.rightPace.body">
            <translation>For someone who weighs 60 kg (132 lbs) that is about 200 g (half a pound) a week. Weigh yourself once a week, and add a snack if nothing moves.</translation>
        </message>
        <message id="onboarding.paceGain.rightPace.kicker">
            <translation>The right pace</translation>
        </message>
        <message id="onboarding.paceGain.rightPace.title">
            <translation>A third of a percent of your weight a week</translation>
        </message>
        <message id="onboarding.paceGain.surplus.body">
            <translation>300 to 500 kcal (1,250 to 2,100 kJ) more than you burn are enough. These make it easy:</translation>
        </message>
        <message id="onboarding.paceGain.surplus.carbs.body">
            <translation>Oats, rice, pasta and bread give energy for moving.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.carbs.title">
            <translation>Filling carbs</translation>
        </message>
        <message id="onboarding.paceGain.surplus.fats.body">
            <translation>Nuts, olive oil and avocado pack a lot of energy into a small portion.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.fats.title">
            <translation>Good fats</translation>
        </message>
        <message id="onboarding.paceGain.surplus.kicker">
            <translation>What to eat more of</translation>
        </message>
        <message id="onboarding.paceGain.surplus.processed.body">
            <translation>They fill you up and bring little else.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.processed.title">
            <translation>Fewer sweets and snacks</translation>
        </message>
        <message id="onboarding.paceGain.surplus.title">
            <translation>A small surplus of good food</translation>
        </message>
        <message id="onboarding.paceGain.surplus.whole.body">
            <translation>Eggs, fish, legumes, potatoes, whole grains.</translation>
        </message>
        <message id="onboarding.paceGain.surplus.whole.title">
            <translation>Whole foods</translation>
        </message>
        <message id="onboarding.paceGain.title">
            <translation>Gaining at the right pace</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.body">
            <translation>Muscle grows slowly, however much you eat. If your weight climbs quickly without a reason, see a doctor. A large surplus can mean:</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.digestive">
            <translation>A heavy stomach</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.fat">
            <translation>More fat around the belly</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.hormonal">
            <translation>Hunger and fullness that are harder to feel</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.insulin">
            <translation>Blood sugar that is harder to control</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.kicker">
            <translation>Take care</translation>
        </message>
        <message id="onboarding.paceGain.tooFast.title">
            <translation>Too fast is mostly fat</translation>
        </message>
        <message id="onboarding.paceLose.hormones.cortisol.body">
            <translation>Strict rules about food are a kind of stress.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.cortisol.title">
            <translation>Cortisol can rise</translation>
        </message>
        <message id="onboarding.paceLose.hormones.footer">
            <translation>None of this is a lack of willpower. A gentler pace leaves more room for normal life.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.ghrelin.body">
            <translation>It makes you hungry.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.ghrelin.title">
            <translation>Ghrelin rises</translation>
        </message>
        <message id="onboarding.paceLose.hormones.kicker">
            <translation>Your hormones</translation>
        </message>
        <message id="onboarding.paceLose.hormones.leptin.body">
            <translation>It tells you that you have had enough.</translation>
        </message>
        <message id="onboarding.paceLose.hormones.leptin.title">
            <translation>Leptin falls</translation>
        </message>
        <message id="onboarding.paceLose.hormones.title">
            <translation>Why strict diets feel so hard</translation>
        </message>
        <message id="onboarding.paceLose.muscleLoss.body">
            <translation>When you eat far too little, your body takes energy from muscle, too. A moderate pace, enough protein and some strength exercise keep it where it is.</translation>
        </message>
        <message id="onboarding.paceLose.muscleLoss.kicker">
            <translation>Your muscles</translation>
        </message>
        <message id="onboarding.paceLose.muscleLoss.title">
            <translation>Lose fat, not muscle</translation>
        </message>
        <message id="onboarding.paceLose.rebound.body">
            <translation>When a strict diet ends, the old habits return, and often the weight with them. Changes that are small enough to keep are worth more than quick ones.</translation>
        </message>
        <message id="onboarding.paceLose.rebound.kicker">
            <translation>The way back</translation>
        </message>
        <message id="onboarding.paceLose.rebound.studies">
            <translation>**Long-term studies agree:** many people regain part of what they lost within a few years. Those who keep it off tend to stay active and to weigh themselves regularly.</translation>
        </message>
        <message id="onboarding.paceLose.rebound.title">
            <translation>What is gone should stay gone</translation>
        </message>
        <message id="onboarding.paceLose.sweetSpot.body">
            <translation>For someone who weighs 80 kg (176 lbs) that is 400 to 600 g (about a pound) a week. Some weeks nothing happens, others more than you thought: look at the month, not at the day.</translation>
        </message>
        <message id="onboarding.paceLose.sweetSpot.kicker">
            <translation>The right pace</translation>
        </message>
        <message id="onboarding.paceLose.sweetSpot.title">
            <translation>Half a percent of your weight a week, or a little more</translation>
        </message>
        <message id="onboarding.paceLose.title">
            <translation>Losing at the right pace</translation>
        </message>
        <message id="onboarding.paceLose.whyItMatters.body">
            <translation>Every kilo you lose takes less food or more movement. The faster you want it gone, the larger the gap each day, and the harder it is to eat well, sleep well and stay with it.</translation>
        </message>
        <message id="onboarding.paceLose.whyItMatters.kicker">
            <translation>Why the pace matters</translation>
        </message>
        <message id="onboarding.paceLose.whyItMatters.title">
            <translation>Slower is easier to keep up</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.biology.body">
            <translation>A lighter body needs a little less energy.</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.biology.title">
            <translation>Lower needs</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.body">
            <translation>If you have just lost weight, some things are different for a while:</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.hunger.body">
            <translation>Vegetables, legumes and protein fill you up for longer.</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.hunger.title">
            <translation>More hunger</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.kicker">
            <translation>Your body</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.neat.body">
            <translation>Without noticing, people move less. Steps make up for it.</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.neat.title">
            <translation>Less movement</translation>
        </message>
        <message id="onboarding.paceMaintain.adaptation.title">
            <translation>After losing weight, the body adapts</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.body">
            <translation>One large dinner changes nothing. These do:</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.checkin.body">
            <translation>At the same time, ideally in the morning.</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.checkin.title">
            <translation>A look at the scale once a week</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.flexible.body">
            <translation>No food is forbidden. What counts is the balance over the week.</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.flexible.title">
            <translation>Room for pleasure</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.kicker">
            <translation>Your habits</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.timing.body">
            <translation>People who eat at regular times snack less.</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.timing.title">
            <translation>Regular meals</translation>
        </message>
        <message id="onboarding.paceMaintain.habit.title">
            <translation>What you do most days counts</translation>
        </message>
        <message id="onboarding.paceMaintain.intro.body">
            <translation>Most adults gain a little each year without noticing. To stay where you feel good, small regular habits are enough.</translation>
        </message>
        <message id="onboarding.paceMaintain.intro.kicker">
            <translation>Why it takes effort</translation>
        </message>
        <message id="onboarding.paceMaintain.intro.title">
            <translation>Staying is an achievement, too</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.activity">
            <translation>Moving every day</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.body">
            <translation>It uses energy even at rest, and keeps you strong as the years pass. What maintains it:</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.kicker">
            <translation>Your muscles</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.protein">
            <translation>Protein at each meal</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.title">
            <translation>Muscle helps you stay steady</translation>
        </message>
        <message id="onboarding.paceMaintain.muscle.training">
            <translation>Strength exercise twice a week</translation>
        </message>
        <message id="onboarding.paceMaintain.success.body">
            <translation>Weight goes up and down by a kilo or two (2 to 4 lbs) with salt, water and sleep. Only if it leaves that range for some weeks is there something to change.</translation>
        </message>
        <message id="onboarding.paceMaintain.success.footer">
            <translation>You already know how. Nomivo keeps an eye on it with you.</translation>
        </message>
        <message id="onboarding.paceMaintain.success.kicker">
            <translation>Your goal</translation>
        </message>
        <message id="onboarding.paceMaintain.success.title">
            <translation>A range of two kilos is steady</translation>
        </message>
        <message id="onboarding.paceMaintain.title">
            <translation>Keeping your weight</translation>
        </message>
        <message id="onboarding.paceMuscle.intro.body">
            <translation>Training gives the signal, protein the material, and rest does the work. None of the three can be hurried, but each can be done well every day.</translation>
        </message>
        <message id="onboarding.paceMuscle.intro.kicker">
            <translation>Why the pace matters</translation>
        </message>
        <message id="onboarding.paceMuscle.intro.title">
            <translation>Muscle takes its time</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.body">
            <translation>Your muscles are rebuilt all the time. With enough protein, they come out of training a little stronger. Three or four portions a day work well.</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.kicker">
            <translation>Protein</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.sources">
            <translation>Eggs, yogurt, fish, poultry, tofu, beans and lentils are good sources. If you have kidney disease, ask your doctor first.</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.target">
            <translation>**About 1.6 g for each kilo you weigh** (0.7 g a pound) a day. Much more than that adds little.</translation>
        </message>
        <message id="onboarding.paceMuscle.protein.title">
            <translation>The material for muscle</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.aggressive.body">
            <translation>The muscle doesn’t grow faster, only the fat.</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.aggressive.tag">
            <translation>Too much</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.aggressive.title">
            <translation>More than 500 kcal (2,100 kJ)</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.body">
            <translation>Muscle is built more easily when there is energy to spare. How much to spare makes the difference.</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.kicker">
            <translation>Energy</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.lean.body">
            <translation>Enough to build, with little fat on top.</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.lean.tag">
            <translation>Recommended</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.lean.title">
            <translation>200 to 300 kcal more (840 to 1,250 kJ)</translation>
        </message>
        <message id="onboarding.paceMuscle.surplus.title">
            <translation>A little more than you burn</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.body">
            <translation>You’ll lift more after a few weeks. To see it in the mirror takes two to three months. Beginners gain fastest; later it slows down for everybody.</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.kicker">
            <translation>What to expect</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.studies">
            <translation>**Studies of beginners** show strength growing within the first weeks, before the muscles visibly do: the nerves learn first.</translation>
        </message>
        <message id="onboarding.paceMuscle.timeline.title">
            <translation>First stronger, then bigger</translation>
        </message>
        <message id="onboarding.paceMuscle.title">
            <translation>Building muscle</translation>
        </message>
        <message id="onboarding.paceMuscle.training.body">
            <translation>Two or three strength sessions a week are a good start. New to it, or unwell? Ask a doctor or a trainer first.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.consistency.body">
            <translation>Regular short sessions beat a long one now and then.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.consistency.title">
            <translation>Week after week</translation>
        </message>
        <message id="onboarding.paceMuscle.training.kicker">
            <translation>Training</translation>
        </message>
        <message id="onboarding.paceMuscle.training.overload.body">
            <translation>One more repetition, or slightly more weight.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.overload.title">
            <translation>A little more each time</translation>
        </message>
        <message id="onboarding.paceMuscle.training.recovery.body">
            <translation>Give the same muscles about two days, and sleep well.</translation>
        </message>
        <message id="onboarding.paceMuscle.training.recovery.title">
            <translation>Rest between sessions</translation>
        </message>
        <message id="onboarding.paceMuscle.training.title">
            <translation>The signal to grow</translation>
        </message>
    </context>
</TS>
