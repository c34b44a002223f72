import QtQuick
import Qt5Compat.GraphicalEffects

FastBlur { cached: true }
