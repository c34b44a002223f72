<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en">
    <context>
        <name />
        <message id="notification_afterDinner_body">
            <translation>Add what is missing, and your day is complete.</translation>
        </message>
        <message id="notification_afterDinner_title">
            <translation>How did today go?</translation>
        </message>
        <message id="notification_morning_body">
            <translation>Have a look at your plan for today.</translation>
        </message>
        <message id="notification_morning_title">
            <translation>A new day</translation>
        </message>
        <message id="notification_welcome_0_body">
            <translation>One meal is enough to see how a day adds up.</translation>
        </message>
        <message id="notification_welcome_0_title">
            <translation>Start with your next meal</translation>
        </message>
        <message id="notification_welcome_1_body">
            <translation>Search, pick the amount, done. Try it with what’s on your plate.</translation>
        </message>
        <message id="notification_welcome_1_title">
            <translation>Lunch takes ten seconds</translation>
        </message>
        <message id="notification_welcome_2_body">
            <translation>Save it as a favorite, and next time it is logged at once.</translation>
        </message>
        <message id="notification_welcome_2_title">
            <translation>The same breakfast again?</translation>
        </message>
        <message id="notification_welcome_3_body">
            <translation>Nomivo counts your glasses and shows how far you have come today.</translation>
        </message>
        <message id="notification_welcome_3_title">
            <translation>A glass of water?</translation>
        </message>
        <message id="notification_welcome_4_body">
            <translation>One figure a week is enough to see where you are heading.</translation>
        </message>
        <message id="notification_welcome_4_title">
            <translation>Weigh in once a week</translation>
        </message>
        <message id="notification_welcome_5_body">
            <translation>Open the calendar and see on which days you reached your goals.</translation>
        </message>
        <message id="notification_welcome_5_title">
            <translation>Nearly a week</translation>
        </message>
        <message id="notifications_goals_all_subtitle_1">
            <translation>Everything you planned for today is done.</translation>
        </message>
        <message id="notifications_goals_all_subtitle_2">
            <translation>You reached every one of today’s goals.</translation>
        </message>
        <message id="notifications_goals_all_subtitle_3">
            <translation>Today’s goals are all reached. Enjoy it.</translation>
        </message>
        <message id="notifications_goals_all_title_1">
            <translation>All goals reached!</translation>
        </message>
        <message id="notifications_goals_all_title_2">
            <translation>A full day</translation>
        </message>
        <message id="notifications_goals_all_title_3">
            <translation>Well done!</translation>
        </message>
        <message id="notifications_goals_calories_subtitle_1">
            <translation>You burned the energy you planned for today.</translation>
        </message>
        <message id="notifications_goals_calories_subtitle_2">
            <translation>Today’s goal for burned energy is reached.</translation>
        </message>
        <message id="notifications_goals_calories_title_1">
            <translation>Activity goal reached</translation>
        </message>
        <message id="notifications_goals_calories_title_2">
            <translation>You kept moving</translation>
        </message>
        <message id="notifications_goals_health_subtitle_1">
            <translation>Then your steps and workouts count toward your goals.</translation>
        </message>
        <message id="notifications_goals_health_subtitle_2">
            <translation>Connect your health data to reach it.</translation>
        </message>
        <message id="notifications_goals_health_title_1">
            <translation>Connect your health data</translation>
        </message>
        <message id="notifications_goals_health_title_2">
            <translation>Your first goal is waiting</translation>
        </message>
        <message id="notifications_goals_remaining" numerus="yes">
            <translation>
                <numerusform> %n goal left today.</numerusform>
                <numerusform> %n goals left today.</numerusform>
            </translation>
        </message>
        <message id="notifications_goals_steps_subtitle_1">
            <translation>You walked all the steps you planned for today.</translation>
        </message>
        <message id="notifications_goals_steps_subtitle_2">
            <translation>That’s your steps done for today.</translation>
        </message>
        <message id="notifications_goals_steps_subtitle_3">
            <translation>And there it is: your step goal for today.</translation>
        </message>
        <message id="notifications_goals_steps_title_1">
            <translation>Step goal reached</translation>
        </message>
        <message id="notifications_goals_steps_title_2">
            <translation>A good walk</translation>
        </message>
        <message id="notifications_goals_steps_title_3">
            <translation>Step by step</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_subtitle_1">
            <translation>You reached both goals today.</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_subtitle_2">
            <translation>Your goals for steps and burned energy are reached.</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_title_1">
            <translation>Steps and activity: done</translation>
        </message>
        <message id="notifications_goals_stepsAndCalories_title_2">
            <translation>On the move!</translation>
        </message>
        <message id="notifications_goals_streak_1_subtitle">
            <translation>A good day. Today can be the second.</translation>
        </message>
        <message id="notifications_goals_streak_1_title">
            <translation>All goals reached yesterday</translation>
        </message>
        <message id="notifications_goals_streak_2_subtitle">
            <translation>You reached all your goals two days running.</translation>
        </message>
        <message id="notifications_goals_streak_2_title">
            <translation>Two days in a row</translation>
        </message>
        <message id="notifications_goals_streak_3_subtitle">
            <translation>All goals, three days running. Keep it up!</translation>
        </message>
        <message id="notifications_goals_streak_3_title">
            <translation>Three days in a row</translation>
        </message>
        <message id="notifications_goals_streak_4_subtitle">
            <translation>At least four days running with every goal reached.</translation>
        </message>
        <message id="notifications_goals_streak_4_title">
            <translation>You’re on a streak</translation>
        </message>
        <message id="notifications_goals_streak_7_subtitle">
            <translation>Every goal reached for a week or longer. That is a habit now.</translation>
        </message>
        <message id="notifications_goals_streak_7_title">
            <translation>Seven days and more</translation>
        </message>
        <message id="notifications_permission_message">
            <translation>A short note at the meal times you choose, and when you reach a goal. %1 You can turn them off at any time.</translation>
        </message>
        <message id="notifications_permission_no">
            <translation>No, thanks</translation>
        </message>
        <message id="notifications_permission_title">
            <translation>Would you like reminders?</translation>
        </message>
        <message id="notifications_permission_yes">
            <translation>Yes, please</translation>
        </message>
        <message id="reminders.arrive">
            <translation>Reminders arrive while Nomivo is open.</translation>
        </message>
        <message id="reminders.arriveInTray">
            <translation>Reminders arrive while Nomivo is open, or in the tray if you turn that on in the settings.</translation>
        </message>
    </context>
</TS>
