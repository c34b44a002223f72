<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="onboarding.weightTarget.cta">
            <translation>Set my pace</translation>
        </message>
        <message id="onboarding.weightTarget.learnMore">
            <translation>Learn more about pace</translation>
        </message>
        <message id="onboarding.weightTarget.perWeek">
            <translation>%1 %2 a week</translation>
        </message>
        <message id="onboarding.weightTarget.perWeek.slowly">
            <translation>That would be %1 %2 a week. Your plan goes much more slowly.</translation>
        </message>
        <message id="onboarding.weightTarget.perWeek.tooFast">
            <translation>That would be %1 %3 a week. Your plan goes no faster than %2 %3.</translation>
        </message>
        <message id="onboarding.weightTarget.pill.aggressive">
            <translation>Too fast</translation>
        </message>
        <message id="onboarding.weightTarget.pill.ambitious">
            <translation>Ambitious</translation>
        </message>
        <message id="onboarding.weightTarget.pill.gentle">
            <translation>Gentle</translation>
        </message>
        <message id="onboarding.weightTarget.pill.recommended">
            <translation>Recommended</translation>
        </message>
        <message id="onboarding.weightTarget.reach">
            <translation>You’ll reach %1 %2 %3</translation>
        </message>
        <message id="onboarding.weightTarget.reach.aggressive">
            <translation>This is too fast to be healthy</translation>
        </message>
        <message id="onboarding.weightTarget.reach.never">
            <translation>Eating less won’t get you there</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.aggressive">
            <translation>Most of it would be fat. Give yourself more weeks, or talk to a doctor first.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.ambitious">
            <translation>You’ll eat noticeably more than now. Spread it over the day.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.gentle">
            <translation>A little more on the plate is enough.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.gain.recommended">
            <translation>Slow enough that not all of it is fat.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.later">
            <translation>Any sooner, and you would eat less than your body needs at rest. Your plan never goes that low.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.aggressive">
            <translation>At that speed you also lose muscle, and the weight comes back more easily. Give yourself more weeks, or talk to a doctor first.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.ambitious">
            <translation>Doable, but you’ll notice the smaller portions. Eat enough protein.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.gentle">
            <translation>Easy to keep up, with smaller portions.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.lose.recommended">
            <translation>A steady pace that most people can keep up.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.aggressive">
            <translation>Your weight changes a little on the way.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.ambitious">
            <translation>Your weight changes a little on the way.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.gentle">
            <translation>Your weight stays about where it is.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.maintain.recommended">
            <translation>Your weight stays about where it is. Small ups and downs are normal.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.aggressive">
            <translation>Muscle doesn’t grow this fast: the rest would be fat. Give yourself more weeks.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.ambitious">
            <translation>Possible for beginners who train hard. Some of it will be fat.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.gentle">
            <translation>Slow and lean. A good choice if you’ve trained for years.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.muscle.recommended">
            <translation>About as fast as muscle grows with regular training.</translation>
        </message>
        <message id="onboarding.weightTarget.reachBody.never">
            <translation>Your body needs little energy as it is, and less food wouldn’t be healthy. Move more, and your weight will follow.</translation>
        </message>
        <message id="onboarding.weightTarget.subtitle">
            <translation>Choose how many weeks. Your weekly change in %1 adjusts.</translation>
        </message>
        <message id="onboarding.weightTarget.title.gain">
            <translation>How fast would you like to gain weight?</translation>
        </message>
        <message id="onboarding.weightTarget.title.keep">
            <translation>How long should your plan last?</translation>
        </message>
        <message id="onboarding.weightTarget.title.lose">
            <translation>How fast would you like to lose weight?</translation>
        </message>
        <message id="onboarding.weightTarget.title.muscle">
            <translation>How much time would you like to take?</translation>
        </message>
    </context>
</TS>
