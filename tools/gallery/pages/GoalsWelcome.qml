import QtQuick
import TovuKoviUIKit

// The welcome to the daily goals; its button leads through the three pages.
DailyGoalsWelcome {
    implicitHeight: 640
    onFinished: pop(null)
}
