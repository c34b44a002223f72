/*
 * Turns the items in front of a window into lines of text. piecesOf goes down the item tree and
 * asks told what each item says by itself; on the way back up, rows, withWords and joined merge
 * the pieces by where they lie. Each piece therefore carries its place in the scene through all
 * merging, and a merged one covers the places of its parts. Lines::read picks the layer to read
 * and returns the text of each piece that is left.
 */
#include "Lines.h"

#include "Reach.h"

#include <QQuickItem>
#include <QQuickWindow>
#include <QTextDocumentFragment>
#include <QUrl>
#include <algorithm>
#include <numeric>

namespace {

constexpr qreal row = 150;     // is the highest that stands side by side
constexpr qreal sentence = 72; // and this the highest that stands one below the other, and is one line

struct Piece
{
    QString text;
    QRectF place;
    // True for text that people read. Pictures, arrows and bars have a text here too, but no
    // words, and so look for a piece to join.
    bool hasWords = false;
};
using Pieces = QList<Piece>;

QRectF place(const Pieces &pieces)
{
    // Uniting with a null rectangle gives the other one, so the start adds nothing, and no pieces
    // at all give a null place.
    return std::accumulate(pieces.begin(), pieces.end(), QRectF(),
                           [](const QRectF &sum, const Piece &piece) { return sum | piece.place; });
}

// "[glass]", "[glass]", "[glass]" is "[glass] ×3".
Pieces joined(const Pieces &pieces)
{
    QStringList words;
    // Only wordless pieces are counted together; equal words stay as they are, so "5" beside "5"
    // reads "5 5". The inner loop moves `end` at least once, which keeps the outer one going.
    for (qsizetype i = 0, end = 0; i < pieces.size(); i = end) {
        do {
            ++end;
        } while (end < pieces.size() && !pieces[i].hasWords && pieces[end].text == pieces[i].text);
        words.append(pieces[i].text);
        if (end - i > 1)
            words.append(QStringLiteral("×%1").arg(end - i));
    }
    return {{words.join(u' '), place(pieces),
             std::any_of(pieces.begin(), pieces.end(), [](const Piece &piece) { return piece.hasWords; })}};
}

// The parts of an item, from top to bottom. Each row of them is one piece, if it isn't made of cards.
Pieces rows(QList<Pieces> parts)
{
    const auto isAbove = [](const Pieces &a, const Pieces &b) { return place(a).top() < place(b).top(); };
    const auto isBefore = [](const Pieces &a, const Pieces &b) { return place(a).left() < place(b).left(); };
    std::stable_sort(parts.begin(), parts.end(), isAbove);
    Pieces rows;
    // The highest part opens a row, and those after it belong to it until one has its centre at or
    // below the bottom of the first. If the first reaches from 0 to 40, a part from 10 to 50
    // (centre 30) joins it, and one from 30 to 60 (centre 45) opens the next row.
    for (auto first = parts.begin(), end = first; first != parts.end(); first = end) {
        const qreal bottom = place(*first).bottom();
        end = std::find_if(first + 1, parts.end(),
                           [&](const Pieces &part) { return place(part).center().y() >= bottom; });
        std::stable_sort(first, end, isBefore);
        // A part with several pieces is a card with lines of its own. Such a row keeps its pieces
        // apart, card by card from left to right.
        const bool isFlat = std::all_of(first, end, [](const Pieces &part) { return part.size() == 1; });
        const Pieces all = std::accumulate(first, end, Pieces());
        rows.append(isFlat && place(all).height() <= row ? joined(all) : all);
    }
    return rows;
}

// Pictures and bars belong to the words below them, else to those above.
Pieces withWords(const Pieces &pieces)
{
    Pieces found;
    // "[bread]", "Bread", "(0.5)", "Milk" become "[bread] Bread (0.5)" and "Milk": the picture
    // waits for words, the bar joins those above it, and new words after words open a new piece.
    for (const Piece &piece : pieces) {
        const bool isAlone = !found.isEmpty() && !found.last().hasWords;
        if (isAlone || (!found.isEmpty() && !piece.hasWords))
            found.last() = joined({found.last(), piece}).first();
        else
            found.append(piece);
    }
    return found;
}

QString number(const QQuickItem *item, const char *property)
{
    // Two decimals at most, without trailing zeros: 0.3449 is "0.34", and 17.0 is "17".
    return QString::number(std::round(item->property(property).toReal() * 100) / 100);
}

// The name of a file, also of one whose whole address is the name of a drawn picture.
QString pictureName(const QUrl &source)
{
    // Decoding an ordinary file name gives nonsense, so the result counts only if it starts like a
    // web address. The name ends at its first dot: "glass-full.png" is "glass-full".
    const QByteArray inner =
        QByteArray::fromBase64(source.fileName().toLatin1(), QByteArray::Base64UrlEncoding);
    const QString name = (inner.startsWith("http") ? QUrl::fromEncoded(inner) : source).fileName();
    return name.section(u'.', 0, 0);
}

// What an item tells by itself.
Piece told(const QQuickItem *item)
{
    const QByteArrayView type(item->metaObject()->className());
    // Loaders and images have a `progress` as well, that of their loading, which would read like a
    // bar.
    const bool isLoaded = item->inherits("QQuickLoader") || item->inherits("QQuickImageBase");
    Piece piece{{}, item->mapRectToScene(item->boundingRect())};
    if (type.startsWith("AppIcon")) { // a symbol is a letter, too; of them all, arrows say which way it goes
        static const QHash<QString, QString> arrows{{"arrow.up", "↑"},
                                                    {"arrow.up.circle.fill", "↑"},
                                                    {"arrow.down", "↓"},
                                                    {"arrow.down.circle.fill", "↓"}};
        // A symbol that isn't in the table gets an empty text and is left out.
        piece.text = arrows.value(item->property("name").toString());
        return piece;
    }
    if (item->inherits("QQuickText") || item->inherits("QQuickTextInput") ||
        item->inherits("QQuickTextEdit") || type.startsWith("RollingNumber") ||
        type.startsWith("CountText")) { // these have a text for each letter
        const QString text = item->property("text").toString();
        const bool isPlain = item->property("textFormat").toInt() == Qt::PlainText;
        // Markup is stripped, and line breaks become spaces, so that a text is a single line.
        piece.text = (isPlain ? text : QTextDocumentFragment::fromHtml(text).toPlainText()).simplified();
        piece.hasWords = !piece.text.isEmpty();
    } else if (item->inherits("QQuickImage")) {
        const QString name = pictureName(item->property("source").toUrl());
        piece.text = name.isEmpty() ? name : u'[' + name + u']';
    } else if (item->inherits("Ring")) {
        piece.text = u'(' + number(item, "to") + u')';
    } else if (item->inherits("SegmentRing")) {
        piece.text = u'(' + number(item, "achieved") + u'/' + number(item, "count") + u')';
    } else if (item->property("progress").typeId() == QMetaType::Double && !isLoaded) {
        piece.text = u'(' + number(item, "progress") + u')';
    }
    return piece;
}

Pieces piecesOf(const QQuickItem *item, const QRectF &around, qreal opacity)
{
    // Opacity multiplies on the way down: 0.5 within 0.5 is 0.25, too faint to be read, and the
    // branch is dropped.
    opacity *= item->opacity();
    if (!item->isVisible() || opacity < 0.3 || item->inherits("RulerScroller"))
        return {};
    const Piece own = told(item);
    const QRectF seen = own.place & around;
    // A strip of 2 or less at the edge of what clips it doesn't count as seen.
    const bool isSeen = !own.text.isEmpty() && seen.width() > 2 && seen.height() > 2;
    // What has words ends the descent. Its children, such as single letters, would repeat it.
    if (own.hasWords)
        return isSeen ? Pieces{own} : Pieces();
    QList<Pieces> parts;
    const QList<QQuickItem *> children = item->childItems();
    for (const QQuickItem *child : children) {
        if (const Pieces part = piecesOf(child, item->clip() ? seen : around, opacity); !part.isEmpty())
            parts.append(part);
    }
    Pieces pieces = rows(parts);
    // The item's own text goes after those of its children, so a bar or ring drawn around words
    // follows them.
    if (isSeen)
        pieces.append(own);
    pieces = withWords(pieces);
    // A label of 20 above a value of 30 is 50 high and becomes one line; a block of 100 keeps its
    // pieces.
    return pieces.size() > 1 && place(pieces).height() <= sentence ? joined(pieces) : pieces;
}

} // namespace

QStringList Lines::read(const QQuickWindow *window)
{
    // The page, and above it sheets, menus and pop-ups.
    QList<QQuickItem *> layers;
    // The children of the overlay become layers of their own, so that a sheet can be read without
    // the one below it.
    const QList<QQuickItem *> children = window->contentItem()->childItems();
    for (QQuickItem *child : children)
        layers.append(child->inherits("QQuickOverlay") ? child->childItems() : QList{child});
    std::stable_sort(layers.begin(), layers.end(), [](const QQuickItem *a, const QQuickItem *b) {
        return std::pair(Reach::layer(a), a->z()) < std::pair(Reach::layer(b), b->z());
    });
    QStringList texts;
    int front = 0;
    // From front to back. Layers without any text are passed over; the first with text settles the
    // number, and reading stops at the next number after it. Items of the page share 0 and are
    // read together.
    for (auto layer = layers.crbegin(); layer != layers.crend(); ++layer) {
        if (!texts.isEmpty() && Reach::layer(*layer) != front)
            break;
        front = Reach::layer(*layer);
        for (const Piece &piece : piecesOf(*layer, window->contentItem()->boundingRect(), 1))
            texts.append(piece.text);
    }
    return texts;
}
