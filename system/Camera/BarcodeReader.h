#pragma once

#include <QImage>
#include <QRectF>
#include <QThreadPool>
#include <QVideoFrame>

// Reads the codes of products: EAN-8, EAN-13 (where a shorter American one gets a leading 0) and PDF417.
// Frames are read on a thread of its own, one at a time; of those that come meanwhile only the newest.
class BarcodeReader : public QObject
{
    Q_OBJECT
public:
    explicit BarcodeReader(QObject *parent = nullptr);
    ~BarcodeReader() override;

    // region: in shares of the frame.
    void read(const QVideoFrame &frame, const QRectF &region);
    // What is being read is of no interest any more.
    void forget();

    // Empty when there is none. thorough: also turned, small or dim ones, for a picture that is all there is.
    static QString codeIn(const QImage &picture, bool thorough);

Q_SIGNALS:
    void found(const QString &code);

private:
    struct Look
    {
        QVideoFrame frame;
        QRectF region;
    };
    void begin(const Look &look);

    QThreadPool m_thread;
    std::optional<Look> m_next;
    bool m_isReading = false;
    int m_round = 0;
};
