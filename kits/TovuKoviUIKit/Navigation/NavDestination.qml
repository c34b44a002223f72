import QtQuick

// The screen for the values of one type on a NavigationPath. The screen takes the value as its
// required property `value`.
QtObject {
    required property string type
    default property Component page
}
