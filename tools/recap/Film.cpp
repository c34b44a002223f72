/*
 * Draws one page after another in a chain of timers and callbacks. next shows a page in the
 * window, a still or five grabbed frames follow, and keep writes the file and calls next again.
 * m_place is the position they share; it starts at -1, so the first call lands on page 0, and
 * going past the last page quits.
 */
#include "Film.h"

#include <QGuiApplication>
#include <QPainter>
#include <QTimer>

using namespace WeeklyRecap;

namespace {

constexpr int frames = 5;
constexpr int between = 200; // milliseconds

} // namespace

Film::Film(const Input &week, Region region, const Wishes &wishes)
    : m_week(week), m_region(region), m_wishes(wishes)
{
    // The store is later sent to a page by its index in this list, so the list is made with the
    // same answer that the store gets.
    m_pages = RecapContext{.input = week, .region = region, .answer = wishes.answer}.screens();
}

void Film::start(QQuickWindow *window)
{
    m_window = window;
    window->resize(m_wishes.size);
    next();
}

void Film::next()
{
    do {
        if (++m_place >= m_pages.size())
            return QCoreApplication::quit();
    } while (!m_wishes.page.isEmpty() && rawText(m_pages.at(m_place)) != m_wishes.page);

    // The window has to let go of the old store before the next line destroys it.
    m_window->setProperty("store", QVariant());
    m_store = std::make_unique<RecapStore>(m_week, m_region, RecapStore::Keeping::nothing);
    m_store->openRecap();
    if (m_wishes.answer)
        m_store->answerIntake(m_wishes.answer == IntakeAnswer::everything);
    m_store->goTo(m_place);
    m_window->setProperty("store", QVariant::fromValue(m_store.get()));
    m_frames.clear();
    if (m_wishes.isStrip)
        QTimer::singleShot(between, this, &Film::expose);
    else
        QTimer::singleShot(100, this,
                           [this] { m_still.take(m_window, [this](const QImage &image) { keep(image); }); });
}

void Film::expose()
{
    // The moments lie at about 200, 400, 600, 800 and 1000 ms after the page is set, plus the time
    // that the grabs take.
    m_frames.append(m_window->grabWindow());
    if (m_frames.size() < frames) {
        QTimer::singleShot(between, Qt::PreciseTimer, this, &Film::expose);
        return;
    }
    const QSize size = m_frames.constFirst().size();
    QImage strip(size.width() * frames, size.height(), QImage::Format_RGB32);
    QPainter painter(&strip);
    for (int i = 0; i < frames; ++i)
        painter.drawImage(i * size.width(), 0, m_frames.at(i));
    painter.end();
    keep(strip);
}

void Film::keep(const QImage &picture)
{
    // The number is the page's place in the whole recap, also when only one page is wished for.
    // Two digits keep the files in order: 3 becomes "03".
    const QString file = QStringLiteral("%1-%2-%3.png")
                             .arg(m_wishes.name)
                             .arg(m_place, 2, 10, QLatin1Char('0'))
                             .arg(rawText(m_pages.at(m_place)));
    if (!picture.save(m_wishes.folder.filePath(file)))
        qWarning("%s can't be written", qUtf8Printable(file));
    next();
}
