import TovuKoviUIKit
import Nomivo.Views

// The sheets in which settings are changed.
RouteSheet {
    destinations: [
        RouteDestination { name: "widgets"; source: "Settings/Device/WidgetsSheet.qml"; kind: Sheet.Fitted; title: qsTrId("KoviBundle.widget.popup.title") },
        RouteDestination { name: "dailyTarget"; source: "Settings/Targets/DailyTargetEditorView.qml"; kind: Sheet.Fitted },
        RouteDestination { name: "macroBalance"; source: "Settings/Targets/MacroBalanceEditorView.qml"; kind: Sheet.Fitted; title: qsTrId("settings_macro_balance_title") },
        RouteDestination { name: "choice"; source: "Settings/Editors/SettingsChoiceView.qml"; kind: Sheet.Fitted },
        RouteDestination { name: "age"; source: "Settings/Editors/SettingsAgeView.qml"; kind: Sheet.Fitted; title: qsTrId("settings_select_age") },
        RouteDestination { name: "height"; source: "Settings/Editors/SettingsHeightView.qml"; kind: Sheet.Fitted; title: qsTrId("settings_select_height") },
        RouteDestination { name: "meals"; source: "Settings/Editors/SettingsMealsView.qml"; title: qsTrId("settings_select_meals") },
        RouteDestination { name: "allergies"; source: "Settings/Editors/SettingsAllergiesView.qml"; title: qsTrId("settings_select_exclusions") },
        RouteDestination { name: "support"; source: "Settings/Support/SupportPage.qml"; kind: Sheet.Page }
    ]
}
