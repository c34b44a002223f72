import QtCore
import QtQuick.Dialogs

FileDialog {
    title: qsTrId("camera_choose_picture")
    currentFolder: StandardPaths.writableLocation(StandardPaths.PicturesLocation)
    nameFilters: [qsTrId("pictures_filter") + " (*.jpg *.jpeg *.png *.webp *.heic *.avif *.bmp *.gif *.tif *.tiff)"]
}
