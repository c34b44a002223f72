import QtQuick
import QtQuick.Controls.Basic
import Qt.labs.folderlistmodel
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// The files of a folder, the latest first, and the way to other folders.
Sheet {
    id: root

    required property FileChooser chooser
    property url folder: chooser.folder

    kind: Sheet.Large
    name: chooser.title

    NavPage {
        objectName: "files"
        title: root.chooser.title
        subtitle: UserFiles.nameOf(root.folder)
        leading: CloseButton { }
        trailing: NavigationButton {
            readonly property url above: UserFiles.above(root.folder)
            objectName: "folderAbove"
            visible: above.toString()
            symbol: "arrow.up"
            text: qsTrId("files_above")
            onClicked: root.folder = above
        }
        flickable: list

        ListView {
            id: list
            anchors.fill: parent
            leftMargin: 8
            topMargin: 8
            bottomMargin: 16
            boundsBehavior: Flickable.StopAtBounds
            ScrollBar.vertical: PageScrollBar { }
            model: FolderListModel {
                id: files
                folder: root.folder
                nameFilters: root.chooser.patterns
                showDirsFirst: true
                sortField: FolderListModel.Time
            }
            delegate: PlainButton {
                id: row

                required property string fileName
                required property url fileUrl
                required property bool fileIsDir

                objectName: "file"
                width: list.width - 16
                padding: 8
                text: fileName
                onClicked: {
                    if (fileIsDir) {
                        root.folder = fileUrl
                    } else {
                        root.close()
                        root.chooser.picked(fileUrl)
                    }
                }
                contentItem: Item {
                    implicitHeight: 48
                    AppIcon {
                        x: 8
                        y: 8
                        visible: !picture.visible
                        name: row.fileIsDir ? "folder" : "doc"
                        size: 32
                        color: row.fileIsDir ? Theme.brand.brand500 : Theme.text.secondary
                    }
                    Image {
                        id: picture
                        width: 48
                        height: 48
                        visible: status === Image.Ready
                        asynchronous: true
                        autoTransform: true
                        source: root.chooser.arePictures && !row.fileIsDir ? row.fileUrl : ""
                        sourceSize: Qt.size(96, 96)
                        fillMode: Image.PreserveAspectCrop
                    }
                    AppText {
                        x: 60
                        anchors.verticalCenter: parent.verticalCenter
                        width: parent.width - x
                        text: row.text
                        style: "bodyLarge"
                        elide: Text.ElideMiddle
                    }
                }
                background: Rectangle {
                    radius: 14
                    color: row.hovered ? Theme.surface.hover : "transparent"
                    FocusRing { shown: row.visualFocus; radius: 14; gap: -2 }
                }
            }
        }
        EmptyState {
            anchors.centerIn: parent
            width: parent.width
            visible: files.status === FolderListModel.Ready && files.count === 0
            symbol: "folder"
            title: qsTrId("files_none")
        }
    }
}
