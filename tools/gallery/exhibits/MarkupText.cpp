/*
 * Turns texts with a few tags or Markdown into a narrow kind of rich text. The tags first become
 * Markdown markers, QTextDocument parses the result with HTML switched off, and its blocks are
 * then written out again, fragment by fragment, with just the tags chosen here. Links go through
 * LinkOpener::address both when they are written and when they are opened.
 */
#include "MarkupText.h"

#include "system/Application/LinkOpener.h"

#include <QRegularExpression>
#include <QTextBlock>
#include <QTextDocument>
#include <QTextList>

namespace {

QString written(const QTextFragment &fragment)
{
    const QTextCharFormat format = fragment.charFormat();
    if (format.isImageFormat())
        return {};
    // Escaping has to come before the tags are put around the text, or they would be escaped with
    // it. A line break inside a block is held as a LineSeparator.
    QString text = fragment.text().toHtmlEscaped().replace(QChar::LineSeparator, QStringLiteral("<br>"));
    const auto wrap = [&text](bool isWanted, const QString &tag) {
        if (isWanted)
            text = QStringLiteral("<%1>%2</%1>").arg(tag, text);
    };
    wrap(format.fontWeight() >= QFont::Bold, QStringLiteral("b"));
    wrap(format.fontItalic(), QStringLiteral("i"));
    wrap(format.fontStrikeOut(), QStringLiteral("s"));
    wrap(format.fontFixedPitch(), QStringLiteral("tt"));
    // When address gives an empty URL, the words of the link stay as plain text.
    const QUrl link = format.isAnchor() ? LinkOpener::address(format.anchorHref()) : QUrl();
    if (!link.isEmpty())
        text = QStringLiteral("<a href=\"") + link.toString(QUrl::FullyEncoded).toHtmlEscaped() +
               QStringLiteral("\">") + text + QStringLiteral("</a>");
    return text;
}

} // namespace

QString MarkupText::convertingMarkupTags(QString text)
{
    static const std::pair<QString, QString> markers[] = {{QStringLiteral("strong"), QStringLiteral("**")},
                                                          {QStringLiteral("b"), QStringLiteral("**")},
                                                          {QStringLiteral("em"), QStringLiteral("*")},
                                                          {QStringLiteral("s"), QStringLiteral("~~")},
                                                          {QStringLiteral("code"), QStringLiteral("`")}};
    for (const auto &[tag, marker] : markers) {
        // Spaces just inside the tags are dropped, because Markdown doesn't take a marker with a
        // space next to its text as emphasis: "<b> hi </b>" becomes "**hi**".
        const QRegularExpression pair(QStringLiteral("<%1> *(.+?(?= *</%1>)) *</%1>").arg(tag));
        text.replace(pair, marker + QStringLiteral("\\1") + marker);
    }
    static const QRegularExpression link(QStringLiteral("<a href=\"([^\"]+)\">(.+?)</a>"));
    return text.replace(link, QStringLiteral("[\\2](\\1)"));
}

QString MarkupText::styled(const QString &text)
{
    QTextDocument document;
    document.setMarkdown(convertingMarkupTags(text),
                         QTextDocument::MarkdownFeatures(QTextDocument::MarkdownDialectGitHub) |
                             QTextDocument::MarkdownNoHTML);
    QStringList lines;
    for (QTextBlock block = document.begin(); block.isValid(); block = block.next()) {
        // Items of numbered lists get the bullet as well, since the numbers aren't part of a
        // block's text.
        QString line = block.textList() ? QStringLiteral("• ") : QString();
        for (auto part = block.begin(); !part.atEnd(); ++part)
            line += written(part.fragment());
        lines.append(line);
    }
    return lines.join(QStringLiteral("<br>"));
}

void MarkupText::open(const QString &link)
{
    LinkOpener::open(LinkOpener::address(link));
}
