pragma Singleton
import QtQml
import DesignSystem

// The column in which the questionnaire stands.
QtObject {
    function width(windowWidth: real, windowHeight: real, wideWidth: real): real {
        const isWide = windowWidth >= 900 || windowWidth >= 700 && windowWidth > windowHeight
        // A low window has no room for an answer below its question.
        return Math.min(windowWidth, isWide || windowWidth >= 640 && windowHeight < 480 ? wideWidth : 560)
    }
}
