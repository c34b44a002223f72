import QtQuick
import QtQuick.Dialogs
import Nomivo.Views

FileDialog {
    required property FileChooser chooser

    title: chooser.title
    currentFolder: chooser.folder
    nameFilters: [chooser.kind + " (" + chooser.patterns.join(" ") + ")"]
    onVisibleChanged: UserFiles.setChoosing(visible)
    Component.onDestruction: UserFiles.setChoosing(false)
    onAccepted: chooser.picked(selectedFile)
}
