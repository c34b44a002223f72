import TovuKoviUIKit

// A day's goals along a soft square, for the days of a calendar.
DailyGoalsProgressView {
    implicitWidth: 25
    implicitHeight: 25
    square: true
}
