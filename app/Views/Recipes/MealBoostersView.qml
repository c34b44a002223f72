import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// The ingredients that have something good in them, each with what that is.
NavPage {
    id: root
    objectName: "boosters"

    required property var rows // of BoosterRow

    title: qsTrId("Meals.boosters.title")
    flickable: page
    leading: CloseButton { }

    ScrollPage {
        id: page
        anchors.fill: parent
        focus: true
        contentHeight: list.height

        Column {
            id: list
            x: 16
            width: page.width - 32
            topPadding: 8
            bottomPadding: 24
            spacing: 12
            Repeater {
                model: root.rows
                CardSurface {
                    id: card
                    required property boosterRow modelData

                    width: list.width
                    height: body.height + 32
                    color: Theme.background.elevatedSecondary

                    Column {
                        id: body
                        x: 16
                        y: 16
                        width: parent.width - 32
                        spacing: 12
                        Row {
                            spacing: 12
                            IngredientPicture { width: 48; height: 48; imageUrl: card.modelData.imageUrl }
                            AppText {
                                anchors.verticalCenter: parent.verticalCenter
                                width: body.width - 60 - 40
                                text: card.modelData.name
                                style: "headline"
                                elide: Text.ElideRight
                            }
                            AppText {
                                anchors.verticalCenter: parent.verticalCenter
                                width: 28
                                text: card.modelData.boosters.length
                                style: "headlineEmphasized"
                                color: Theme.brand.brand500
                                horizontalAlignment: Text.AlignRight
                                Accessible.ignored: true
                            }
                        }
                        Flow {
                            width: parent.width
                            spacing: 8
                            Repeater {
                                model: card.modelData.boosters
                                Rectangle {
                                    required property string modelData
                                    width: Math.min(tag.implicitWidth + 24, body.width)
                                    height: 28
                                    radius: 14
                                    color: Theme.brand.brand100
                                    AppText {
                                        id: tag
                                        anchors.centerIn: parent
                                        width: parent.width - 24
                                        text: parent.modelData
                                        style: "callout"
                                        color: Theme.brand.brand500
                                        elide: Text.ElideRight
                                    }
                                }
                            }
                        }
                    }
                }
            }
        }
    }
}
