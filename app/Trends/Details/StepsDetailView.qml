import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends

// The steps of a week, or the way to let us see them.
TrendDetailPage {
    id: root

    function chooseFile() {
        // Its module is loaded for who wants it.
        if (!dialog)
            dialog = Qt.createComponent("StepsDialog.qml").createObject(root, { currentFolder: steps.downloads() })
        dialog.open()
    }

    viewModel: StepsDetailViewModel { id: steps }
    journalHint: steps.hasAccess ? qsTrId("Trends.steps.source") : qsTrId("Trends.steps.hint")
    beginText: steps.hasAccess ? qsTrId("Trends.steps.import") : "" // else that comes first
    onBeginWanted: chooseFile()
    trailing: NavigationButton {
        objectName: "import"
        visible: steps.hasAccess
        symbol: "square.and.arrow.down"
        text: qsTrId("Trends.steps.import")
        onClicked: root.chooseFile()
    }
    chart: steps.hasAccess ? bars : question

    property QtObject dialog: null
    Connections {
        target: root.dialog
        function onAccepted() {
            const days = steps.importFrom(root.dialog.selectedFile)
            ToastQueue.showText(days ? qsTrId("Trends.steps.imported", days) : qsTrId("Trends.steps.notImported"))
        }
    }
    Component {
        id: bars
        TrendChart { graph: steps; height: root.chartHeight }
    }
    Component {
        id: question
        TrendHealthAccessView { onAllowed: steps.requestAccess() }
    }
}
