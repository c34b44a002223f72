import QtQuick.Dialogs
import Nomivo.AddFood

FileDialog {
    title: qsTrId("camera_choose_picture")
    currentFolder: PictureFiles.folder
    nameFilters: [qsTrId("pictures_filter") + " (" + PictureFiles.patterns + ")"]
    options: PictureFiles.isDesktopAsking ? 0 : FileDialog.DontUseNativeDialog
}
