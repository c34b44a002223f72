import QtQuick

// A menu that is made when it is first opened:
//
//     LazyMenu { id: menu; AppMenu { … } }
//     onClicked: menu.openAt(button)
QtObject {
    default property Component content
    property var menu: null

    function openAt(button: Item) {
        if (!menu)
            menu = content.createObject(button)
        menu.openAt(button)
    }
}
