import QtQuick
import QtQuick.Controls.Basic
import DesignSystem
import TovuKoviUIKit

// A pop-up of one of four kinds, which tells how it was closed: a question, two kinds of news, and a text with links.
PopupCard {
    id: root

    enum Type { Message, Migration, Info, WebView }
    enum Action { Primary, Secondary, Tertiary, Close }

    property int type: PopupView.Message
    property string primary
    property string secondary
    property string tertiary
    // Of a WebView: what it says, as styled text, and the link in it that counts as its button.
    property string html
    property string trigger

    signal popupDidShow(int type)
    signal popupDidClose(int type, int action)

    property int action: PopupView.Close
    readonly property bool isNews: type === PopupView.Migration || type === PopupView.Info

    confirmButton: isNews ? qsTrId("common_action_close") : type === PopupView.WebView ? "" : primary
    dismissButton: type === PopupView.Message ? secondary : ""
    cancelButton: type === PopupView.Message ? tertiary : ""
    onConfirmed: action = PopupView.Primary
    onDismissed: action = PopupView.Secondary
    onCanceled: action = PopupView.Tertiary
    onAboutToShow: action = PopupView.Close
    onOpened: popupDidShow(type)
    onClosed: popupDidClose(type, action)
    content: type === PopupView.WebView ? page : type === PopupView.Migration ? news : null

    readonly property Component news: Component {
        Item {
            implicitHeight: 72
            Picture { anchors.centerIn: parent; width: 56; height: 56; name: "Common/logo-nutrition"; tint: Theme.brand.brand500 }
        }
    }
    readonly property Component page: Component {
        Text {
            // Styled text breaks lines at spaces that don't break, unless they are named.
            text: root.html.replace(/[\u00a0\u202f]/g, "&nbsp;")
            Spoken.text: text
            textFormat: Text.StyledText
            font: Typography.font("body", 1, Theme.textGrowth)
            color: Theme.text.secondary
            linkColor: Theme.brand.brand500
            wrapMode: Text.Wrap
            // Other links lead nowhere: the text comes from outside.
            onLinkActivated: link => {
                if (link !== root.trigger)
                    return
                root.action = PopupView.Primary
                root.close()
            }
        }
    }
}
