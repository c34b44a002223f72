import QtQuick
import QtQuick.Layouts
import DesignSystem
import Nomivo.WeeklyRecap

// The recap's wide button. One that can't be pressed yet says why to a screen reader.
PlainButton {
    id: root

    property bool quiet: false
    property bool ready: true
    property string hint

    Layout.fillWidth: true
    implicitHeight: 50
    scale: down && ready ? 0.97 : 1
    Behavior on scale { SpringMotion { response: 0.15; damping: 0.85 } }
    enabled: ready
    Accessible.description: ready ? "" : hint

    contentItem: Text {
        text: root.text
        textFormat: Text.PlainText
        font: Typography.face("semiBold", 17 + Theme.textGrowth)
        color: root.quiet ? Theme.text.primary : Theme.text.contrast
        horizontalAlignment: Text.AlignHCenter
        verticalAlignment: Text.AlignVCenter
        elide: Text.ElideRight
    }
    background: RoundedBox {
        readonly property color ground: root.quiet ? Theme.surface.glass
                                        : root.ready ? Theme.brand.brand500
                                        : Qt.tint(Theme.background.primary, Qt.alpha(Theme.brand.brand500, 0.45))
        radius: height / 2
        color: root.hovered ? Qt.tint(ground, Theme.surface.hover) : ground
        borderWidth: 1
        borderColor: root.quiet ? Theme.surface.glassRim : "#1fffffff"
        FocusRing { shown: root.visualFocus }
    }
}
