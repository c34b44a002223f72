import QtQuick
import DesignSystem
import Nomivo.Trends
import Nomivo.Views

// What an entry of the journal says: a picture, up to three lines, and a figure or the way to its details.
Item {
    id: root

    required property trendJournalRow row

    implicitHeight: Math.max(picture.height, texts.height)

    component Line: AppText {
        width: parent.width
        visible: text
        style: "subheadline"
        color: Theme.text.secondary
        wrapMode: Text.Wrap
        maximumLineCount: 3
        elide: Text.ElideRight
        Accessible.ignored: true
    }

    Loader {
        id: picture
        anchors.verticalCenter: parent.verticalCenter
        sourceComponent: root.row.symbol ? symbol : food
    }
    Component {
        id: symbol
        Rectangle {
            implicitWidth: 36
            implicitHeight: 36
            radius: 10
            color: Theme.background.tertiary
            AppIcon { anchors.centerIn: parent; name: root.row.symbol; size: 20; color: root.row.color(Theme.dark) }
        }
    }
    Component {
        id: food
        FoodImageView {
            size: FoodImageView.Small
            cornerRadius: 8
            imageUrl: root.row.imageUrl
            emoji: root.row.emoji
            categoryColor: root.row.categoryColor
        }
    }
    Column {
        id: texts
        anchors {
            left: picture.right
            leftMargin: 12
            right: end.left
            rightMargin: 8
            verticalCenter: parent.verticalCenter
        }
        spacing: 2
        Line { text: root.row.overline }
        Line { text: root.row.title; style: "calloutEmphasized"; color: Theme.text.primary }
        Line { text: root.row.subtitle }
    }
    Row {
        id: end
        anchors { right: parent.right; verticalCenter: parent.verticalCenter }
        AppText {
            anchors.verticalCenter: parent.verticalCenter
            text: root.row.figure
            style: "calloutEmphasized"
            Accessible.ignored: true
        }
        AppIcon {
            anchors.verticalCenter: parent.verticalCenter
            visible: root.row.canBeOpened
            name: "chevron.right"
            size: 18
            color: Theme.text.tertiary
        }
    }
}
