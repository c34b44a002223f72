import QtQuick
import QtQuick.Layouts
import DesignSystem
import TovuKoviUIKit
import Nomivo.Views

// Asks for the age in whole years.
ProfileInput {
    id: root

    property int age: BodyInputs.age()

    signal validated(int age)

    title: qsTrId("onboarding.age.title")
    subtitle: qsTrId("onboarding.profileInputs.subtitle")
    footnote: qsTrId("settings_profile_footnote")
    ruler: ruler
    onConfirmed: validated(age)

    StripPicker {
        id: ruler
        objectName: "ruler"
        Layout.fillWidth: true
        Layout.fillHeight: true
        Layout.leftMargin: -root.horizontalPadding
        Layout.rightMargin: -root.horizontalPadding
        Layout.minimumHeight: implicitHeight
        Layout.preferredHeight: 220
        focus: true
        accessibleName: root.title
        Component.onCompleted: config = Selectors.wholeNumbers(qsTrId("settings_age_years_old"), root.age, 10, 99)
        onValueSelected: value => root.age = value
    }
}
