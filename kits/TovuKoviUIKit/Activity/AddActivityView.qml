import QtQuick
import TovuKoviUIKit

// Logs a workout: the content of a sheet. `day` is the one it belongs to, the selected one unless another is given.
NavStack {
    property alias day: kinds.day

    initialItem: AddActivityPage { viewModel: kinds }

    AddActivityViewModel { id: kinds }
}
