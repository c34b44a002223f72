import DesignSystem

// Less or more of something. At its end it keeps the keyboard, and says again where that is.
IconButton {
    property bool isAtEnd: false
    // What it has come to, for a screen reader
    property string spoken

    signal stepped()

    opacity: isAtEnd ? 0.4 : 1
    onClicked: {
        if (!isAtEnd)
            stepped()
        ScreenReader.say(spoken)
    }
}
