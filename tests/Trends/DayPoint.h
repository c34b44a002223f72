#pragma once

#include "tests/Stage/Stage.h"

#include "DesignSystem/Charts/ChartCanvas.h"

// Where a day of the chart in front lies in the window, once the page is at rest.
inline QPoint dayPoint(Stage &stage, int place)
{
    const QQuickItem *view = stage.await("chart");
    const auto canvases = view->findChildren<ChartCanvas *>();
    const auto chart = std::find_if(canvases.begin(), canvases.end(),
                                    [](const ChartCanvas *canvas) { return canvas->isVisible(); });
    if (chart == canvases.end())
        return {};
    QPoint point(-1, -1);
    int still = 0;
    stage.awaitThat([&] {
        const QRectF slot = (*chart)->placeRect(place);
        const QPoint now = (*chart)->mapToScene({slot.center().x(), slot.bottom() - 10}).toPoint();
        still = now == std::exchange(point, now) ? still + 1 : 0;
        return still == 3;
    });
    return point;
}
