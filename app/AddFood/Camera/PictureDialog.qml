import QtQuick.Dialogs

FileDialog {
    title: qsTrId("camera_choose_picture")
    nameFilters: [qsTrId("pictures_filter") + " (*.jpg *.jpeg *.png *.webp *.heic *.avif *.bmp *.gif *.tif *.tiff)"]
}
