/*
 * Sends still pictures to the sink as video frames. The constructor collects the files, then a
 * timer calls show() for each frame, which loads a picture when its turn comes and otherwise
 * repeats the last one.
 */
#include "PictureSource.h"

#include <QDir>
#include <QFileInfo>
#include <QImageReader>
#include <QVideoFrame>

namespace {

// At 100 ms for each frame, a picture of a folder stays for 2 seconds.
constexpr int framesOfAPicture = 20;
constexpr std::chrono::milliseconds aFrame{100};

} // namespace

PictureSource::PictureSource(const QString &path)
{
    if (QFileInfo(path).isDir()) {
        for (const QFileInfo &file : QDir(path).entryInfoList(QDir::Files, QDir::Name)) {
            if (!QImageReader::imageFormat(file.filePath()).isEmpty())
                m_files.append(file.filePath());
        }
    } else {
        m_files.append(path);
    }
    m_frames.setInterval(aFrame);
    m_frames.callOnTimeout(this, &PictureSource::show);
    setStatus(m_files.isEmpty() ? Status::restricted : Status::authorized);
}

void PictureSource::start()
{
    if (m_files.isEmpty())
        return;
    m_frames.start();
    // The timer's first tick comes only after an interval.
    show();
}

void PictureSource::show()
{
    if (!m_sink)
        return;
    // With 3 files, frame 40 loads the third (40 / 20 % 3 = 2) and frame 60 the first again. A
    // single picture is read once, but one that can't be read is tried again at each frame.
    if (m_picture.isNull() || (m_files.size() > 1 && m_shown % framesOfAPicture == 0)) {
        QImageReader reader(m_files[m_shown / framesOfAPicture % m_files.size()]);
        reader.setAutoTransform(true);
        m_picture = reader.read();
    }
    ++m_shown;
    if (!m_picture.isNull())
        m_sink->setVideoFrame(frame(m_picture));
}

QVideoFrame PictureSource::frame(const QImage &picture)
{
    const QImage plain = picture.convertToFormat(QImage::Format_RGB32);
    QVideoFrame frame(QVideoFrameFormat(plain.size(), QVideoFrameFormat::Format_BGRX8888));
    if (!frame.map(QVideoFrame::WriteOnly))
        return {};
    for (int y = 0; y < plain.height(); ++y) {
        const uchar *line = plain.constScanLine(y);
        // Row by row, as the frame's lines may be longer than the 4 bytes for each pixel.
        std::copy(line, line + qsizetype(plain.width()) * 4,
                  frame.bits(0) + qsizetype(y) * frame.bytesPerLine(0));
    }
    frame.unmap();
    return frame;
}
