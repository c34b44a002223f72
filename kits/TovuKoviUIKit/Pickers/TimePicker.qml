import QtQuick
import DesignSystem
import TovuKoviUIKit

// A time of day on wheels, which follow drags, the mouse's wheel and the arrow keys. It can also be typed: 0815.
FocusScope {
    id: root

    // From midnight
    property alias minutes: dial.minutes

    implicitWidth: wheels.width
    implicitHeight: 200

    TimeDial { id: dial }

    // Hands a typed digit on, and goes to the next wheel when nothing can follow it.
    function type(event, take, next) {
        if (!/^[0-9]$/.test(event.text))
            return
        event.accepted = true
        if (take(Number(event.text)) && next.visible)
            next.forceActiveFocus(Qt.TabFocusReason)
    }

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
            width: 72
            id: hours
            focus: true
            model: dial.hourTexts
            place: dial.hour
            name: qsTrId("time_picker_hour")
            onPicked: place => dial.hour = place
            KeyNavigation.right: minutes
            Keys.onPressed: event => root.type(event, dial.typeHour, minutes)
            onActiveFocusChanged: dial.endTyping()
        }
        AppText {
            anchors.verticalCenter: parent.verticalCenter
            text: ":"
            style: "title2"
        }
        Wheel {
            width: 72
            id: minutes
            model: dial.minuteTexts
            place: dial.minute
            name: qsTrId("time_picker_minute")
            onPicked: place => dial.minute = place
            KeyNavigation.right: halves
            Keys.onPressed: event => root.type(event, dial.typeMinute, halves)
            onActiveFocusChanged: dial.endTyping()
        }
        Wheel {
            width: 72
            id: halves
            visible: count > 0
            wrap: false
            model: dial.halfTexts
            place: dial.half
            name: model.join(" / ")
            onPicked: place => dial.half = place
        }
    }
}
