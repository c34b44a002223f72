import QtQuick
import Nomivo.WeeklyRecap

// The week's focus on home, below the day's figures.
Loader {
    property HomeRecapModel model

    active: model && model.available && model.store && model.store.focus.length > 0
    visible: active
    sourceComponent: FocusCard { store: model.store }
}
