import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.AddFood

// The foot of a page on which food is logged: how much of it, and the button that logs it. A click or a drag brings
// up the wheels.
Item {
    id: root

    required property ProductDetailsViewModel details
    property alias buttonText: add.text
    readonly property real wheelsHeight: 180
    readonly property real closedHeight: 12 + field.height + 12 + add.height + 16

    signal addClicked()

    property bool isOpen: false
    // From closed (0) to open (1)
    property real opened: 0
    onIsOpenChanged: opened = isOpen ? 1 : 0
    Behavior on opened {
        enabled: !pull.active
        SpringMotion { settlesIn: 0.4; damping: 0.7; velocity: 0.6 }
    }

    implicitHeight: closedHeight + wheelsHeight * Math.max(0, opened)

    RoundedBox {
        anchors { fill: parent; bottomMargin: -24 }
        radius: 24
        bottomLeftRadius: 0
        bottomRightRadius: 0
        color: Theme.background.elevatedSecondary
        shadowColor: "#1c1c1a10"
        shadowBlur: 24
        shadowY: 0
    }
    DragHandler {
        id: pull
        property real before: 0
        target: null
        xAxis.enabled: false
        onActiveChanged: {
            if (active) {
                before = root.opened
                return
            }
            const speed = centroid.velocity.y
            const open = Math.abs(speed) > 800 ? speed < 0 : root.opened > 0.5
            if (root.isOpen === open)
                root.opened = open ? 1 : 0
            root.isOpen = open
        }
        onTranslationChanged: if (active) root.opened = Math.max(0, Math.min(1, before - translation.y / root.wheelsHeight))
    }
    PlainButton {
        id: field
        objectName: "quantity"
        x: 16
        y: 12
        width: parent.width - 32
        implicitHeight: 48
        text: root.details.figures.quantityText
        onClicked: root.isOpen = !root.isOpen
        contentItem: Item {
            AppText {
                x: 16
                anchors.verticalCenter: parent.verticalCenter
                width: parent.width - 56
                text: field.text
                style: "headline"
                elide: Text.ElideRight
            }
            AppIcon {
                anchors { right: parent.right; rightMargin: 14; verticalCenter: parent.verticalCenter }
                name: "chevron.up"
                size: 22
                color: Theme.text.secondary
                rotation: 180 * root.opened
            }
        }
        background: Rectangle {
            radius: 16
            color: Theme.background.elevatedTertiary
            FocusRing { shown: field.visualFocus }
        }
    }
    Item {
        x: 16
        y: field.y + field.height
        width: parent.width - 32
        height: root.wheelsHeight * Math.max(0, root.opened)
        clip: true
        visible: height > 1

        QuantityWheels { id: wheels; details: root.details }
        Rectangle {
            y: (root.wheelsHeight - height) / 2
            width: parent.width
            height: 36
            radius: 12
            color: Theme.kit["dark-8"]
        }
        Row {
            width: parent.width
            height: root.wheelsHeight
            Wheel {
                objectName: "quantityWheel"
                width: parent.width * 0.3
                wrap: false
                style: "headline"
                model: wheels.quantities
                place: wheels.quantityPlace
                name: qsTrId("meal_action_set_quantity")
                onPicked: place => wheels.pickQuantity(place)
            }
            Wheel {
                width: parent.width * 0.7
                wrap: false
                style: "headline"
                model: wheels.servings
                place: wheels.servingPlace
                name: qsTrId("Serving")
                onPicked: place => wheels.pickServing(place)
            }
        }
    }
    AppButton {
        id: add
        objectName: "addMeal"
        x: 16
        anchors { bottom: parent.bottom; bottomMargin: 16 }
        width: parent.width - 32
        enabled: root.details.figures.hasNutrition && root.details.isSomething
        onClicked: root.addClicked()
    }
}
