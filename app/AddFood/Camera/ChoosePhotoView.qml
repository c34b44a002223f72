import QtQuick

// Asks for a picture from disk. The dialog is made when it is first needed.
QtObject {
    id: root

    signal picked(url file)

    property QtObject dialog: null

    function open() {
        if (!dialog) {
            dialog = Qt.createComponent("PictureDialog.qml").createObject(root)
            dialog.accepted.connect(() => root.picked(dialog.selectedFile))
        }
        dialog.open()
    }
}
