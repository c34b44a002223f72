import QtQuick

// A menu that is made when it is first opened:
//
//     LazyMenu { id: menu; AppMenu { … } }
//     onClicked: menu.openAt(button)
//
// `source` may name its file in place of the content.
QtObject {
    id: root

    default property Component content
    property url source
    property var menu: null

    function openAt(button: Item) {
        if (!menu)
            menu = (content ?? Qt.createComponent(source)).createObject(root) // the button may go with its row
        menu.openAt(button)
    }
}
