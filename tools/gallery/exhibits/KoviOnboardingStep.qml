import QtQuick
import Exhibits

// A question with its answers. The family's own go by their type: "age", "height", "weight" or "gender". An option
// has a title; it may have a value, a subtitle, a picto or two short texts in its place, iconTitle and iconSubtitle, and
// say isPreselected, or isUnselectable when it excludes every other one.
QtObject {
    property string type
    readonly property string key: "settings." + type
    property string title: type ? qsTrId(key + ".title") : ""
    property string subtitle: type ? qsTrId(key + ".subtitle") : ""
    property var options: type === "gender" ? ProfileAnswers.genders() : []
    property bool allowsMultipleSelection: false
    property bool showSkip: false
}
