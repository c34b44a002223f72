import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.Onboarding
import Nomivo.Views

// A few seconds in which the plan is made, and seen to be made.
OnboardingStep {
    id: root

    // In hundredths; all else follows from it.
    property int progress: 0
    readonly property var tasks: [
        qsTrId("onboarding.processing.task1"),
        qsTrId("onboarding.processing.task2"),
        qsTrId("onboarding.processing.task3"),
        qsTrId("onboarding.processing.task4")
    ]
    readonly property int reviewOfProgress: {
        const count = reviews.reviews.length
        return Math.min(count - 1, Math.floor(progress * count / 100))
    }

    background: Theme.brand.brand100
    onReviewOfProgressChanged: reviews.currentIndex = reviewOfProgress

    SequentialAnimation {
        running: true
        NumberAnimation { target: root; property: "progress"; from: 0; to: 100; duration: Motion.reduced ? 300 : 5000 }
        PauseAnimation { duration: Motion.reduced ? 200 : 500 }
        ScriptAction { script: if (root.coordinator) root.next() }
    }

    Spacer { minimum: 24 }
    Ring {
        Layout.alignment: Qt.AlignHCenter
        implicitWidth: 152
        implicitHeight: 152
        lineWidth: 13
        to: root.progress / 100
        color: Theme.brand.brand500
        trackColor: Qt.alpha(Theme.text.primary, 0.08)
        Accessible.role: Accessible.ProgressBar
        Accessible.name: percent.text
        AppText {
            id: percent
            anchors.centerIn: parent
            text: qsTrId("onboarding.plan.percent").arg(root.progress)
            style: "title1"
        }
    }
    Spacer { minimum: 32 }
    ColumnLayout {
        Layout.alignment: Qt.AlignHCenter
        Layout.maximumWidth: 335
        spacing: 12
        Repeater {
            model: root.tasks
            RowLayout {
                id: row
                required property string modelData
                required property int index
                readonly property bool isDone: 25 * (index + 1) <= root.progress
                readonly property bool isRunning: !isDone && 25 * index <= root.progress
                spacing: 12
                opacity: isDone || isRunning ? 1 : 0.5
                Item {
                    implicitWidth: 24
                    implicitHeight: 24
                    Ring {
                        anchors { fill: parent; margins: 1 }
                        visible: !row.isDone
                        lineWidth: 2
                        to: row.isRunning ? 0.75 : 0
                        color: Theme.brand.brand500
                        trackColor: row.isRunning ? "transparent" : Qt.alpha(Theme.text.primary, 0.2)
                        RotationAnimator on rotation { running: row.isRunning && !Motion.reduced; from: 0; to: 360; duration: 1000; loops: Animation.Infinite }
                    }
                    Rectangle {
                        anchors.fill: parent
                        visible: row.isDone
                        radius: 12
                        color: Theme.brand.brand500
                        AppIcon { anchors.centerIn: parent; name: "checkmark"; size: 16; color: Theme.text.contrast }
                    }
                }
                AppText { Layout.fillWidth: true; text: row.modelData; style: "headline"; wrapMode: Text.Wrap }
            }
        }
    }
    Spacer { minimum: 24 }
    OnboardingReviewCarousel {
        id: reviews
        Layout.fillWidth: true
        Layout.leftMargin: -root.horizontalPadding
        Layout.rightMargin: -root.horizontalPadding
    }
    Spacer { minimum: 16 }
}
