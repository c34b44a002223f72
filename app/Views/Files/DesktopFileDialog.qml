import QtQuick.Dialogs

FileDialog {
    required property FileChooser chooser

    title: chooser.title
    currentFolder: chooser.folder
    nameFilters: [chooser.kind + " (" + chooser.patterns.join(" ") + ")"]
    onAccepted: chooser.picked(selectedFile)
}
