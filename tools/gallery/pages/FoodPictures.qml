import QtQuick
import DesignSystem
import Nomivo.Views
import "../frame"

Column {
    spacing: 24

    Example {
        label: "Emoji on the colour of the category; no picture at all"
        Row {
            spacing: 12
            FoodImageView { emoji: "🥑"; categoryColor: "#4CAF50" }
            FoodImageView { emoji: "🍓"; categoryColor: "#E53935" }
            FoodImageView { emoji: "🍞"; categoryColor: "#B9770E"; size: FoodImageView.Small }
            FoodImageView { }
        }
    }
    Example {
        label: "Large"
        Row {
            spacing: 12
            FoodImageView { emoji: "🍝"; categoryColor: "#F0A030"; size: FoodImageView.ExtraLarge; cornerRadius: 24 }
        }
    }
    Example {
        label: "Loading"
        Row {
            spacing: 12
            Shimmer { width: 56; height: 56; radius: 12 }
            Shimmer { width: 160; height: 56; radius: 12 }
        }
    }
    Example {
        label: "An address that doesn't answer ends like none"
        FoodImageView { imageUrl: "http://127.0.0.1:9/nothing.jpg"; emoji: "🥕"; categoryColor: "#E2652A" }
    }
}
