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
    Accessible.name: tasks[0]
    onReviewOfProgressChanged: reviews.currentIndex = reviewOfProgress

    SequentialAnimation {
        running: true
        NumberAnimation { target: root; property: "progress"; from: 0; to: 100; duration: Motion.reduced ? 300 : 5000 }
        PauseAnimation { duration: Motion.reduced ? 200 : 500 }
        ScriptAction { script: if (root.coordinator) root.next() }
    }

    Spacer { visible: !root.isWide; minimum: 24 }
    Item {
        Layout.fillWidth: true
        Layout.preferredWidth: 1
        implicitHeight: ring.height
        Ring {
            id: ring
            anchors.centerIn: parent
            width: root.isWide ? 240 : 152
            height: width
            lineWidth: root.isWide ? 18 : 13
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
    }
    Spacer { visible: !root.isWide; minimum: 32 }
    ColumnLayout {
        Layout.fillWidth: true
        Layout.fillHeight: !root.isWide
        Layout.preferredWidth: 1
        spacing: 0
        ColumnLayout {
            Layout.alignment: root.isWide ? Qt.AlignLeft : Qt.AlignHCenter
            Layout.maximumWidth: 335
            spacing: 12
            Repeater {
                model: root.tasks
                ProcessingTask {
                    required property string modelData
                    required property int index
                    text: modelData
                    isDone: 25 * (index + 1) <= root.progress
                    isRunning: !isDone && 25 * index <= root.progress
                }
            }
        }
        OnboardingReviewCarousel {
            id: reviews
            Layout.fillWidth: true
            Layout.fillHeight: true // it stands at the foot, and can grow upwards
            Layout.topMargin: root.isWide ? 32 : 24
            Layout.leftMargin: -root.horizontalPadding
            Layout.rightMargin: -root.horizontalPadding
        }
    }
    Spacer { visible: !root.isWide; minimum: 16 }
}
