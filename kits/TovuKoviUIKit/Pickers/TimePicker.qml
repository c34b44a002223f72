import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A time of day on wheels, which follow drags, the mouse's wheel and the arrow keys.
FocusScope {
    id: root

    // From midnight
    property alias minutes: dial.minutes

    implicitWidth: wheels.width
    implicitHeight: 200

    TimeDial { id: dial }

    Rectangle {
        anchors.centerIn: parent
        width: wheels.width + 24
        height: 44
        radius: 12
        color: Theme.kit["dark-8"]
    }
    Row {
        id: wheels
        anchors.horizontalCenter: parent.horizontalCenter
        height: parent.height
        Wheel {
            id: hours
            focus: true
            model: dial.hourTexts
            place: dial.hour
            name: qsTrId("time_picker_hour")
            onPicked: place => dial.hour = place
            KeyNavigation.right: minutes
        }
        AppText {
            anchors.verticalCenter: parent.verticalCenter
            text: ":"
            style: "title2"
        }
        Wheel {
            id: minutes
            model: dial.minuteTexts
            place: dial.minute
            name: qsTrId("time_picker_minute")
            onPicked: place => dial.minute = place
            KeyNavigation.right: halves
        }
        Wheel {
            id: halves
            visible: count > 0
            wrap: false
            model: dial.halfTexts
            place: dial.half
            name: model.join(" / ")
            onPicked: place => dial.half = place
        }
    }

    component Wheel: Tumbler {
        id: wheel

        property int place
        property string name

        signal picked(int place)

        width: 72
        height: parent.height
        visibleItemCount: 5
        activeFocusOnTab: true
        Accessible.role: Accessible.SpinBox
        Accessible.name: name
        // Only the user's turning is reported, and only the dial moves the wheel besides.
        onPlaceChanged: if (!moving) currentIndex = place
        Component.onCompleted: currentIndex = place
        onCurrentIndexChanged: if (currentIndex >= 0 && currentIndex !== place && ready) picked(currentIndex)
        readonly property bool ready: count > 0 && visible

        delegate: Component {
            AppText {
                required property int index
                required property string modelData
                text: modelData
                style: "title2"
                horizontalAlignment: Text.AlignHCenter
                verticalAlignment: Text.AlignVCenter
                opacity: 1 - Math.min(0.85, Math.abs(Tumbler.displacement) * 0.4)
                scale: 1 - Math.min(0.4, Math.abs(Tumbler.displacement) * 0.12)
            }
        }
        WheelHandler {
            onWheel: event => {
                const by = event.angleDelta.y > 0 ? -1 : 1
                wheel.currentIndex = wheel.wrap ? (wheel.currentIndex + by + wheel.count) % wheel.count
                                                : Math.max(0, Math.min(wheel.count - 1, wheel.currentIndex + by))
            }
        }
        FocusRing { shown: wheel.activeFocus; gap: -4; radius: 12 }
    }
}
