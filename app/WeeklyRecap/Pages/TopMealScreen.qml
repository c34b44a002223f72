import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views
import Nomivo.WeeklyRecap

// The week's most balanced meal is crowned.
RecapPage {
    id: root

    readonly property topMealFigures figures: RecapFigures.topMeal(store.context)

    readonly property real stageScale: isWide ? 1.7 : 1

    onEntered: if (!isStill) sequence.start()
    // Whoever leaves in the middle finds everything in its place, and hears no more of it.
    onCurrentChanged: if (!current) sequence.stop()

    // The plate comes, the crown lands and is squashed a little, stars burst out of it.
    property real squash: 0
    property real wobble: 0
    SequentialAnimation {
        id: sequence
        ScriptAction { script: RecapFeel.plateComes() }
        PauseAnimation { duration: 680 }
        ScriptAction { script: RecapFeel.crownLands() }
        NumberAnimation { target: root; property: "squash"; to: 1; duration: 80 }
        ParallelAnimation {
            NumberAnimation {
                readonly property springCurve curve: Motion.spring(0.32, 0.4)
                target: root
                property: "squash"
                to: 0
                duration: curve.duration
                easing: curve.easing
            }
            SequentialAnimation {
                PauseAnimation { duration: 380 }
                ScriptAction { script: RecapFeel.ringFills() }
            }
        }
        onStopped: root.squash = 0
    }
    SequentialAnimation on wobble {
        running: root.isIdle
        loops: Animation.Infinite
        PauseAnimation { duration: 400 }
        NumberAnimation { to: 1; duration: 1700; easing.type: Easing.InOutQuad }
        NumberAnimation { to: 0; duration: 1700; easing.type: Easing.InOutQuad }
    }

    RecapAside {
        page: root
        Item {
            Layout.fillWidth: true
            Layout.minimumHeight: 230
            Layout.preferredHeight: 292
            Layout.maximumHeight: 292 * root.stageScale
            Layout.fillHeight: true

            Item {
                id: stage
                anchors.horizontalCenter: parent.horizontalCenter
                y: root.isWide ? (parent.height - height * scale) / 2 : 0
                width: 375
                height: 296
                transformOrigin: Item.Top
                scale: Math.min(root.stageScale, parent.height / 292, root.isWide ? parent.width / width : 1)

                Entrance { id: plateIn; page: root; response: 0.75; damping: 0.7 }
                Entrance { id: crownIn; page: root; after: 420; response: 0.42; damping: 0.62 }

                MealPlate {
                    x: 83.5
                    y: 78
                    width: 208
                    height: 208
                    picture: root.figures.picture
                    address: root.figures.address
                    emoji: root.figures.emoji
                    rotation: -150 * (1 - plateIn.value)
                    scale: 0.3 + 0.7 * plateIn.value
                    opacity: Math.min(1, plateIn.value * 1.5)
                }
                Repeater {
                    // x, y, size, opacity
                    model: [[134.7, 25.9, 16.2, 1], [255.5, 5.9, 16.2, 1], [102.4, 5.4, 16.2, 0.6],
                            [83.5, 58.5, 22.3, 1], [234, 36, 13.1, 0.5], [280, 58.7, 22.3, 1]]
                    RecapShape {
                        id: star
                        required property int index
                        required property var modelData
                        property real glimmer: 0
                        width: modelData[2]
                        height: width
                        x: 187.5 + (modelData[0] - 187.5 + width / 2) * burst.value - width / 2
                        y: 54.9 + (modelData[1] - 54.9 + width / 2) * burst.value - width / 2
                        color: Theme.dark ? "#ffe9b0" : "#f0b93a"
                        scale: (0.1 + 0.9 * burst.value) * (1 - 0.3 * glimmer)
                        rotation: -90 * (1 - burst.value)
                        opacity: Math.min(1, burst.value) * modelData[3] * (1 - 0.5 * glimmer)
                        Entrance { id: burst; page: root; after: 760 + 45 * star.index; response: 0.55; damping: 0.6 }
                        SequentialAnimation on glimmer {
                            running: root.isIdle
                            loops: Animation.Infinite
                            PauseAnimation { duration: 270 * star.index }
                            NumberAnimation { to: 1; duration: 900 + 270 * star.index; easing.type: Easing.InOutQuad }
                            NumberAnimation { to: 0; duration: 900 + 270 * star.index; easing.type: Easing.InOutQuad }
                        }
                    }
                }
                RecapShape {
                    id: crown
                    shape: RecapShape.Crown
                    x: 163.4
                    y: 41 - 300 * (1 - crownIn.value) - 4 * root.wobble
                    width: 48.2
                    height: 27.8
                    color: Theme.semantic.burnedCalories
                    opacity: Math.min(1, crownIn.value * 4)
                    rotation: -28 + 25 * crownIn.value + 7 * root.wobble
                    transform: Scale {
                        origin { x: crown.width / 2; y: crown.height }
                        xScale: 1 + 0.18 * root.squash
                        yScale: 1 - 0.22 * root.squash
                    }
                }
            }
        }
    }
    Arrival {
        Layout.topMargin: 10
        page: root
        after: 300
        time: 500
        rise: 14
        RecapText { text: qsTrId("recap.topMeal.title"); face: "semiBold"; size: 16; color: Theme.text.tertiary }
        RecapText {
            Layout.leftMargin: 24
            Layout.rightMargin: 24
            text: root.figures.name
            face: "bold"
            size: text.length > 34 ? 27 : 34
            lineHeight: 0.95
            maximumLineCount: 2
            elide: Text.ElideRight
        }
    }
    Arrival {
        Layout.topMargin: 20
        Layout.leftMargin: 24
        Layout.rightMargin: 24
        page: root
        after: 860
        time: 300
        from: 0.97
        MealMacros { page: root; figures: root.figures }
    }
    Spacer { minimum: 12 }
    Arrival {
        page: root
        after: 860
        time: 300
        Insight { marked: root.figures.insight }
    }
    Item { Layout.preferredHeight: 24 }
}
