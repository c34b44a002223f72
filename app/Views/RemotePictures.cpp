#include "RemotePictures.h"

#include "PictureLoader.h"

#include "system/Storage/AppPaths.h"

#include <QFileInfo>
#include <QQuickAsyncImageProvider>
#include <QThread>

namespace {

const QString providerName = QStringLiteral("remote");

class PictureResponse : public QQuickImageResponse
{
public:
    void finish(const QImage &image)
    {
        m_image = image;
        // An error would be reported for every picture that a service has lost.
        if (image.isNull()) {
            m_image = QImage(1, 1, QImage::Format_ARGB32_Premultiplied);
            m_image.fill(Qt::transparent);
        }
        // Emitted with or without a picture, as the engine asks for the texture only after this
        // signal.
        Q_EMIT finished();
    }
    QQuickTextureFactory *textureFactory() const override
    {
        return QQuickTextureFactory::textureFactoryForImage(m_image);
    }
    QString errorString() const override
    {
        // The image is null only until finish() has run, since that puts a transparent point in
        // place of a missing picture.
        return m_image.isNull() ? QStringLiteral("no picture") : QString();
    }

private:
    QImage m_image;
};

class PictureProvider : public QQuickAsyncImageProvider
{
public:
    PictureProvider() : m_loader(new PictureLoader)
    {
        // The loader has no parent, since an object with one can't be moved to another thread. It
        // is deleted when the thread finishes.
        m_loader->moveToThread(&m_thread);
        QObject::connect(&m_thread, &QThread::finished, m_loader, &QObject::deleteLater);
        m_thread.setObjectName(QStringLiteral("pictures"));
        m_thread.start();
    }
    ~PictureProvider() override
    {
        // The thread must have ended before m_thread is destroyed: Qt aborts the program when a
        // running QThread is deleted.
        m_thread.quit();
        m_thread.wait();
    }

    // The id: how the picture fits, padding, radius, address.
    QQuickImageResponse *requestImageResponse(const QString &id, const QSize &requestedSize) override
    {
        PictureRequest request;
        request.fills = id.section(u'/', 0, 0) == QLatin1String("filling");
        request.padding = id.section(u'/', 1, 1).toDouble();
        request.radius = id.section(u'/', 2, 2).toDouble();
        // Takes all that follows the third slash. The URL variant of Base64 has no slash of its
        // own, so the earlier parts can be counted from the front.
        request.address = QUrl::fromEncoded(
            QByteArray::fromBase64(id.section(u'/', 3).toLatin1(), QByteArray::Base64UrlEncoding));
        request.size = requestedSize;

        auto *response = new PictureResponse;
        auto *ticket = new PictureTicket;
        // The answer finds its way only while the response exists.
        QObject::connect(ticket, &PictureTicket::answered, response, &PictureResponse::finish);
        // Moved after connecting, so that no answer can come before somebody listens. An answer
        // emitted on the loader's thread is queued to the thread of the response.
        ticket->moveToThread(&m_thread);
        // Runs on the loader's thread, as the loader is the context; the request is copied into
        // the call.
        QMetaObject::invokeMethod(m_loader,
                                  [loader = m_loader, request, ticket] { loader->load(request, ticket); });
        return response;
    }

private:
    QThread m_thread;
    PictureLoader *m_loader;
};

// From the network, or a file that the application made.
bool isLoadable(const QUrl &address)
{
    if (address.isLocalFile()) {
        // The slash at the end of both paths keeps out neighbours with a longer name:
        // /x/cache-old/ doesn't start with /x/cache/.
        const QString folder = QFileInfo(address.toLocalFile()).canonicalPath() + u'/';
        return folder.startsWith(QFileInfo(AppPaths::caches()).canonicalFilePath() + u'/');
    }
    const QString scheme = address.scheme();
    return !address.host().isEmpty() && (scheme == QLatin1String("https") || scheme == QLatin1String("http"));
}

QUrl imageAddress(const QString &fit, const QUrl &address, qreal padding, qreal radius)
{
    // An empty address makes the Image load nothing at all.
    if (!isLoadable(address))
        return {};
    // Base64 keeps the address as it is: an image id is decoded on its way to the provider.
    return QUrl(QStringLiteral("image://%1/%2/%3/%4/%5")
                    .arg(providerName, fit, QString::number(padding, 'f', 4), QString::number(radius, 'f', 4),
                         QString::fromLatin1(address.toEncoded().toBase64(QByteArray::Base64UrlEncoding))));
}

} // namespace

RemotePictures *RemotePictures::create(QQmlEngine *engine, QJSEngine *)
{
    // The engine takes ownership of the provider. It is registered along with the singleton, so
    // addresses that QML gets from here find it.
    engine->addImageProvider(providerName, new PictureProvider);
    return new RemotePictures(engine);
}

QUrl RemotePictures::whole(const QUrl &address, qreal padding, qreal radius)
{
    return imageAddress(QStringLiteral("whole"), address, padding, radius);
}

QUrl RemotePictures::filling(const QUrl &address, qreal radius)
{
    return imageAddress(QStringLiteral("filling"), address, 0, radius);
}
