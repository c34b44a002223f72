import TovuKoviUIKit
import Nomivo.Views

// The frame of an editor in a sheet. It stays open until its value is stored.
NavPage {
    function finish(stored) {
        if (Storing.succeeded(stored))
            SheetStack.dismiss()
    }

    leading: CloseButton { }
}
