pragma Singleton
import QtQml
import DesignSystem

// The column in which the questionnaire stands.
QtObject {
    function width(windowWidth: real, windowHeight: real, wideWidth: real): real {
        return Math.min(windowWidth, windowWidth >= 900 || windowWidth >= 700 && windowWidth > windowHeight ? wideWidth : 560)
    }
}
