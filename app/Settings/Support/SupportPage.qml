import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Settings
import Nomivo.Views

// Answers where the maker has no page of its own on the web.
NavPage {
    id: root
    objectName: "supportPage"

    required property int page // an AppSupport.Page

    AppSupport { id: support }
    StayInTray { id: tray }

    implicitHeight: barHeight + column.height
    leading: CloseButton { }
    flickable: answers

    ScrollPage {
        id: answers
        anchors.fill: parent
        focus: true
        contentHeight: column.height

        Column {
            id: column
            x: 16
            width: answers.width - 32
            topPadding: 16
            bottomPadding: 32
            spacing: 24 * Theme.textScale

            Repeater {
                model: support.topics(root.page, tray.available)
                Column {
                    required property supportTopic modelData
                    width: column.width
                    spacing: 6
                    AppText {
                        width: parent.width
                        text: parent.modelData.title
                        style: "headlineEmphasized"
                        scalable: true
                        wrapMode: Text.Wrap
                        Accessible.role: Accessible.Heading
                    }
                    AppText {
                        width: parent.width
                        text: parent.modelData.text
                        style: "body"
                        scalable: true
                        color: Theme.text.secondary
                        wrapMode: Text.Wrap
                    }
                }
            }
        }
    }
}
