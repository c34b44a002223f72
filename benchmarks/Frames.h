/*
 * Steps a Quick view frame by frame, so that a benchmark can time single frames: draw() asks for
 * one and processes events until it has been swapped.
 */
#pragma once

#include <QCoreApplication>
#include <QQuickView>
#include <benchmark/benchmark.h>

// Draws one frame after the other, each shown before the next is asked for.
class Frames
{
public:
    explicit Frames(QQuickView &view) : m_view(view)
    {
        view.setResizeMode(QQuickView::SizeRootObjectToView);
        view.resize(393, 852);
        view.show();
        QObject::connect(&view, &QQuickWindow::frameSwapped, &view, [this] { m_isDrawn = true; });
        // The first frames also set up the scene, so they are drawn ahead of the timing.
        for (int i = 0; i < 10; ++i)
            draw();
    }

    void draw()
    {
        // Cleared before update(), so that a swap noted earlier can't end the wait.
        m_isDrawn = false;
        m_view.update();
        while (!m_isDrawn)
            QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents);
    }

    static void report(benchmark::State &state)
    {
        state.counters["frames/s"] =
            benchmark::Counter(double(state.iterations()), benchmark::Counter::kIsRate);
    }

private:
    QQuickView &m_view;
    bool m_isDrawn = false;
};
