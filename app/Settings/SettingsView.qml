import QtQuick
import DesignSystem
import TovuKoviUIKit
import TovuRate
import Nomivo.Settings
import Nomivo.Views

// All settings, one category below the other, or one category alone.
NavPage {
    id: root

    required property SettingsCoordinator coordinator
    required property SettingsViewModel settings
    property bool showsAll: true

    signal recalculationWanted()

    readonly property settingsTexts texts: settings.texts

    component Category: SettingsSection {
        required property int category
        objectName: "section" + category
        title: root.coordinator.categoryTitle(category)
        showsTitle: root.showsAll
        visible: root.showsAll || root.coordinator.category === category
    }
    // Behind a row in one column; where a category stands alone there is room for it.
    component OpenPart: SettingsPart {
        required property int partOf
        width: parent.width
        active: !root.showsAll && root.coordinator.category === partOf
        visible: active
        coordinator: root.coordinator
        settings: root.settings
        isOpen: true
    }
    component Address: SettingsButtonRow {
        required property int address // An AppSupport.Page
        readonly property bool isHere: support.topics(address).length > 0
        visible: isHere || support.has(address)
        onClicked: isHere ? root.coordinator.show("support", { page: address, title: text }) : support.open(address)
    }
    component Target: SettingsButtonRow {
        objectName: target
        property string target
        onClicked: root.coordinator.show("dailyTarget", { target: target, symbol: symbol, tint: tint })
    }

    AppSupport {
        id: support
        onFailed: (title, message) => {
            failure.title = title
            failure.subtitle = message
            failure.open()
        }
    }
    PopupCard { id: failure; confirmButton: qsTrId("OK") }
    RatePresenter { id: rating }
    RateDefaultPrompt { presenter: rating }

    title: showsAll ? qsTrId("settings_navigation_title") : coordinator.categoryTitle(coordinator.category)
    showsBar: showsAll
    flickable: page
    // Back in one column, the category that was beside the list is at the top.
    onShowsAllChanged: placing.start()
    Later {
        id: placing
        onTriggered: {
            const category = root.showsAll ? root.coordinator.category : 0
            const section = category > 0 ? Array.from(column.children).find(item => item.category === category) : null
            page.contentY = section ? Math.max(0, Math.min(section.y - 16, page.contentHeight - page.height)) : 0
        }
    }

    ScrollPage {
        id: page
        anchors.fill: parent
        contentHeight: column.height

        Column {
            id: column
            x: root.showsAll ? (page.width - width) / 2 : 16
            width: Math.min(page.width - 32, root.showsAll ? 560 : 640)
            topPadding: root.showsAll ? 16 : 8
            bottomPadding: 32
            spacing: 28 * Theme.textScale

            Category {
                category: SettingsCoordinator.Plan
                SettingsButtonRow {
                    objectName: "profileDetails"
                    visible: root.showsAll
                    symbol: "person.fill"
                    text: qsTrId("profile_tabbar_item_title")
                    subtitle: qsTrId("settings_profile_subtitle")
                    onClicked: root.coordinator.open(SettingsCoordinator.ProfileDetails)
                }
                SettingsValueRow {
                    symbol: "scope"
                    title: qsTrId("profileSettings_goal")
                    value: root.texts.goal
                }
                SettingsValueRow {
                    symbol: "flag.fill"
                    title: qsTrId("profileSettings_targetWeight")
                    value: root.texts.targetWeight
                    subtitle: root.texts.targetCaution
                }
                SettingsValueRow {
                    symbol: "calendar"
                    title: qsTrId("settings_due_date")
                    value: root.texts.dueDate
                }
                SettingsButtonRow {
                    objectName: "recalculatePlan"
                    symbol: "arrow.clockwise"
                    text: qsTrId("settings_recalculate_plan")
                    onClicked: root.recalculationWanted()
                }
            }
            OpenPart { partOf: SettingsCoordinator.Plan; page: SettingsCoordinator.ProfileDetails }
            Category {
                category: SettingsCoordinator.Goals
                subtitle: qsTrId("settings_section_goals_subtitle")
                Target {
                    target: "calories"
                    symbol: "fork.knife"
                    tint: Theme.default.green2
                    text: root.texts.caloriesTitle
                    value: root.texts.calories
                }
                SettingsButtonRow {
                    objectName: "macros"
                    symbol: "slider.horizontal.3"
                    tint: Theme.semantic.protein
                    text: qsTrId("settings_goal_macros")
                    value: root.texts.macros
                    onClicked: root.coordinator.show("macroBalance")
                }
                Target {
                    target: "burnedCalories"
                    symbol: "flame.fill"
                    tint: Theme.semantic.burnedCalories
                    text: root.texts.burnedCaloriesTitle
                    value: root.texts.burnedCalories
                }
                Target {
                    target: "steps"
                    symbol: "figure.walk"
                    tint: Theme.semantic.steps
                    text: qsTrId("settings_goal_steps")
                    value: root.texts.steps
                }
                Target {
                    target: "water"
                    symbol: "drop.fill"
                    tint: Theme.semantic.water
                    text: qsTrId("water.title")
                    value: root.texts.water
                }
            }
            Category {
                category: SettingsCoordinator.EatingPreferences
                SettingsButtonRow {
                    objectName: "diet"
                    symbol: "leaf.fill"
                    text: qsTrId("settings_diet")
                    value: root.texts.diet
                    onClicked: root.coordinator.show("choice", { choice: SettingsEditors.Diet })
                }
                SettingsButtonRow {
                    objectName: "meals"
                    symbol: "takeoutbag.and.cup.and.straw.fill"
                    text: qsTrId("settings_meals_per_day")
                    subtitle: qsTrId("settings_meals_subtitle")
                    value: root.texts.meals
                    onClicked: root.coordinator.show("meals")
                }
                SettingsButtonRow {
                    objectName: "allergies"
                    symbol: "allergens"
                    text: qsTrId("settings_allergies_exclusions")
                    value: root.texts.exclusions
                    onClicked: root.coordinator.show("allergies")
                }
            }
            Category {
                category: SettingsCoordinator.Application
                SettingsButtonRow {
                    objectName: "measurementUnits"
                    visible: root.showsAll
                    symbol: "ruler.fill"
                    text: qsTrId("settings_measurement_units")
                    onClicked: root.coordinator.open(SettingsCoordinator.MeasurementUnits)
                }
                SettingsButtonRow {
                    objectName: "thisDevice"
                    visible: root.showsAll
                    symbol: "gearshape.fill"
                    text: qsTrId("settings_this_device")
                    subtitle: qsTrId("settings_this_device_subtitle")
                    onClicked: root.coordinator.open(SettingsCoordinator.ThisDevice)
                }
                SettingsButtonRow {
                    objectName: "widgets"
                    visible: desktop.offered
                    symbol: "rectangle.stack"
                    text: qsTrId("settings_widgets")
                    onClicked: root.coordinator.show("widgets")
                    DesktopWidgets { id: desktop }
                }
                SettingsToggleRow {
                    objectName: "notifications"
                    symbol: "bell.fill"
                    title: qsTrId("settings_notifications")
                    on: notifications.isOn
                    onToggled: on => notifications.isOn = on
                    NotificationSwitch { id: notifications }
                }
                SettingsToggleRow {
                    objectName: "health"
                    visible: health.items.count > 0
                    symbol: "heart.fill"
                    title: qsTrId("settings_healthKit")
                    on: health.isOn
                    // Once it was decided, what is shared is chosen kind by kind.
                    onToggled: on => health.ask()
                    HealthPermissions { id: health }
                }
            }
            OpenPart { partOf: SettingsCoordinator.Application; page: SettingsCoordinator.ThisDevice }
            OpenPart { partOf: SettingsCoordinator.Application; page: SettingsCoordinator.MeasurementUnits }
            Category {
                category: SettingsCoordinator.Support
                Address {
                    objectName: "helpCenter"
                    address: AppSupport.HelpCenter
                    symbol: "questionmark"
                    text: qsTrId("settings_help_center")
                }
                Address {
                    objectName: "contactSupport"
                    address: AppSupport.Contact
                    symbol: "exclamationmark.bubble.fill"
                    text: qsTrId("settings_contact_support")
                }
                Address {
                    objectName: "feedback"
                    address: AppSupport.Feedback
                    visible: support.shouldShowFeedback
                    symbol: "text.bubble.fill"
                    text: qsTrId("settings_feedback")
                }
                SettingsButtonRow {
                    objectName: "rateApp"
                    symbol: "star.fill"
                    text: qsTrId("settings_rate_app_store")
                    onClicked: rating.rate("settings")
                }
            }
            Category {
                category: SettingsCoordinator.Other
                SettingsButtonRow {
                    objectName: "familyProfile"
                    text: qsTrId("profile.title")
                    onClicked: root.coordinator.show("familyProfile")
                }
                Address {
                    objectName: "privacyPolicy"
                    address: AppSupport.PrivacyPolicy
                    text: qsTrId("settings_privacyPolicy")
                }
                Address {
                    objectName: "termsOfUse"
                    address: AppSupport.TermsOfUse
                    text: qsTrId("settings_termsOfUse")
                }
                SettingsValueRow {
                    visible: !TesterTools.areAvailable
                    title: qsTrId("settings_app_version")
                    value: root.settings.appVersion
                }
                SettingsButtonRow {
                    objectName: "appVersion"
                    visible: TesterTools.areAvailable
                    text: qsTrId("settings_app_version")
                    value: root.settings.appVersion
                    onClicked: TesterTools.presentDebugMenu()
                }
            }
        }
    }
}
