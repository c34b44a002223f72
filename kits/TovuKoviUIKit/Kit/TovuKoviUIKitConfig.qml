pragma Singleton
import QtQuick
import DesignSystem

// The tint of the kit's screens. An application binds its own colours here when it starts.
QtObject {
    property color primaryColor: Theme.kit.blue
    property color secondaryColor: Theme.kit.blue2
    // What an application always shows at the top of its window. Sheets end below it.
    property real topInset: 0
}
