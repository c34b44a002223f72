import TovuKoviUIKit
import Nomivo.Trends

// Told once to whom a weigh-in shows below a healthy weight.
WeighInNews {
    objectName: "tooLight"

    symbol: "heart.fill"
    heading: qsTrId("Trends.tooLight.title")
}
