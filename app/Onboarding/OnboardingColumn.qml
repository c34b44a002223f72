pragma Singleton
import QtQml
import DesignSystem

// The column in which the questionnaire stands.
QtObject {
    function width(windowWidth: real, windowHeight: real): real {
        return Math.min(windowWidth, windowWidth > windowHeight && windowWidth >= 700 ? 480 : 560)
    }
}
