import QtQuick
import QtQuick.Controls.Basic

// The application's one window.
ApplicationWindow {
    visible: true
    width: 393
    height: 852
    title: "Nomivo"
}
