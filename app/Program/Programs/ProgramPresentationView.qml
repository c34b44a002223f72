import QtQuick
import DesignSystem
import TovuKoviUIKit
import Nomivo.Program
import Nomivo.Views

// What a program is about, some of its recipes, and the button that begins it.
PicturePage {
    id: root
    objectName: "programPresentation"

    required property programCard program

    readonly property ProgramChoices choices: ProgramChoices { }
    readonly property bool isCurrent: choices.current === program.id
    readonly property var previews: choices.previews()
    readonly property SheetCoordinator coordinator: SheetCoordinator { }

    heading: program.name
    titleFactor: 0.84
    picture: Picture { name: root.program.image; fills: true; darkGround: Theme.dark; radius: root.cornerRadius }
    figures: AppText { width: root.mainWidth - 40; wrapMode: Text.Wrap; text: root.program.subtitle; style: "bodyLarge"; color: Theme.text.secondary }

    component SectionTitle: AppText {
        x: 16
        width: parent ? parent.width - 32 : 0
        topPadding: 28
        bottomPadding: 12
        style: "title3"
        wrapMode: Text.Wrap
        Accessible.role: Accessible.Heading
    }
    component Included: Row {
        id: included
        property string symbol
        property string title
        property string subtitle
        x: 16
        width: parent ? parent.width - 32 : 0
        bottomPadding: 16
        spacing: 14
        Rectangle {
            width: 44
            height: 44
            radius: 22
            color: Theme.brand.brand100
            AppIcon { anchors.centerIn: parent; name: included.symbol; size: 24; color: Theme.brand.brand500 }
        }
        Column {
            width: parent.width - 58
            spacing: 3
            AppText { width: parent.width; text: included.title; style: "headline"; wrapMode: Text.Wrap }
            AppText { width: parent.width; text: included.subtitle; style: "callout"; color: Theme.text.secondary; wrapMode: Text.Wrap; lineHeight: 1.05 }
        }
    }

    aside: Column {
        bottomPadding: 32
        SectionTitle { visible: root.previews.length > 0; text: qsTrId("Program.presentation.tailorMealsPreview") }
        RecipeRow {
            width: parent.width
            visible: root.previews.length > 0
            model: root.previews
            onRecipeClicked: id => root.coordinator.show("recipe", { recipeId: id, origin: "program meal" })
        }
        SectionTitle { text: qsTrId("Program.presentation.inludedInPlan") }
        Included {
            symbol: "calendar"
            title: qsTrId("Program.presentation.included.plan")
            subtitle: qsTrId("Program.presentation.included.plan.subtitle")
        }
        Included {
            symbol: "checkmark"
            title: qsTrId("Program.presentation.included.groceries")
            subtitle: qsTrId("Program.presentation.included.groceries.subtitle")
        }
        Included {
            symbol: "fork.knife"
            title: qsTrId("Program.presentation.included.recipes")
            subtitle: qsTrId("Program.presentation.included.recipes.subtitle")
        }
    }

    Item { width: 1; height: 20 }
    AppButton {
        objectName: "startProgram"
        x: 16
        width: root.mainWidth - 32
        enabled: !root.isCurrent
        symbol: root.isCurrent ? "Common/added-ico" : "Common/add-small-ico"
        text: root.isCurrent ? qsTrId("Program.presentation.currentProgram") : qsTrId("Program.presentation.startProgram")
        onClicked: Storing.succeeded(root.choices.start(root.program.id))
    }
    SectionTitle { text: qsTrId("Program.presentation") }
    CollapsibleText { x: 16; width: root.mainWidth - 32; text: root.program.description }
    RouteSheet { coordinator: root.coordinator }
}
