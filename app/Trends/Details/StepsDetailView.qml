import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Trends
import Nomivo.Views

// The steps of a week, or the way to let us see them.
TrendDetailPage {
    id: root

    viewModel: StepsDetailViewModel { id: steps }
    journalHint: steps.hasAccess ? qsTrId("Trends.steps.source") : beginHint
    beginHint: qsTrId("Trends.steps.hint")
    beginText: steps.hasAccess ? qsTrId("Trends.steps.import") : "" // else that comes first
    onBeginWanted: dialog.open()
    trailing: NavigationButton {
        objectName: "import"
        visible: steps.hasAccess
        symbol: "square.and.arrow.down"
        text: qsTrId("Trends.steps.import")
        onClicked: dialog.open()
    }
    chart: steps.hasAccess ? weekChart : question

    FileChooser {
        id: dialog
        title: qsTrId("Trends.steps.import")
        folder: UserFiles.downloads
        kind: "CSV"
        patterns: ["*.csv", "*.CSV", "*.txt"]
        onPicked: file => ToastQueue.showText(steps.importFrom(file))
    }
    Component {
        id: question
        TrendHealthAccessView { onAllowed: steps.requestAccess() }
    }
}
