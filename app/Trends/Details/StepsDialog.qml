import QtQuick.Dialogs

FileDialog {
    title: qsTrId("Trends.steps.import")
    nameFilters: ["CSV (*.csv *.txt)"]
}
