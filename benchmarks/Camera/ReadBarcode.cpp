/*
 * Times the search for a barcode in a picture that has one and in a picture that has none. Both
 * are made before the timed loop, and a wrong answer, either way, fails the benchmark. The limit
 * of 15 ms in main() holds for each of the two cases.
 */
#include "benchmarks/Figures.h"
#include "benchmarks/Quiet.h"
#include "tests/system/PrintedCode.h"

#include "system/Camera/BarcodeReader.h"

// A table with plates on it
static QImage plainFrame()
{
    QImage frame(1280, 720, QImage::Format_RGB32);
    frame.fill(QColor(150, 120, 90));
    QPainter painter(&frame);
    painter.setRenderHint(QPainter::Antialiasing);
    // Everything follows from i, not from chance, so each run reads the same picture: ellipse 1 is
    // 71 wide at (211, 97).
    for (int i = 0; i < 60; ++i) {
        painter.setBrush(QColor::fromHsv(i * 47 % 360, 60 + i * 13 % 120, 120 + i * 29 % 130));
        painter.drawEllipse(i * 211 % 1280, i * 97 % 720, 40 + i * 31 % 240, 40 + i * 31 % 240);
    }
    return frame;
}

// One frame of a webcam: with a code, and without, as most are.
static void ReadBarcode(benchmark::State &state, bool hasCode)
{
    const QImage frame = hasCode ? printedCode("3017620422003") : plainFrame();
    for (auto _ : state) {
        if (BarcodeReader::codeIn(frame, false).isEmpty() == hasCode)
            state.SkipWithError("wrong");
    }
}
BENCHMARK_CAPTURE(ReadBarcode, found, true)->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(ReadBarcode, nothing, false)->Unit(benchmark::kMillisecond);

int main(int argc, char **argv)
{
    printFiguresOnly();
    benchmark::Initialize(&argc, argv);
    return takeFigures({{"ReadBarcode", 15}});
}
