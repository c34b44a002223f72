pragma Singleton
import QtQuick
import DesignSystem

// The tint of the kit's screens. An application binds its own colours here when it starts.
QtObject {
    property color primaryColor: Theme.kit.blue
    property color secondaryColor: Theme.kit.blue2
}
