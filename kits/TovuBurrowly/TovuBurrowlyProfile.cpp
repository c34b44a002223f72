/*
 * Puts environments and errors into words for logs and messages.
 */
#include "TovuBurrowlyProfile.h"

QString rawText(TovuBurrowlyProfile::Environment environment)
{
    // The same two words that readJson() accepts for "env".
    return environment == TovuBurrowlyProfile::Environment::live ? QStringLiteral("live")
                                                                 : QStringLiteral("preview");
}

QString TovuBurrowlyError::text() const
{
    // There is no default, so that compilers can warn when a new kind is left out.
    switch (kind) {
    case Kind::rejected:
        // Both values go into one arg() call, so a "%1" inside the service's code is not taken for
        // a placeholder.
        return QStringLiteral("Burrowly refused the call (status %1, code %2)")
            .arg(QString::number(statusCode), code.value_or(QStringLiteral("none")));
    case Kind::networkFailure:
        return QStringLiteral("The Burrowly request failed: ") + description;
    case Kind::notLinked:
        return QStringLiteral("No linked user with a funnel visitor id is known");
    case Kind::notFound:
        return QStringLiteral("Burrowly has no funnel answers for this user");
    case Kind::cancelled:
        return QStringLiteral("The Burrowly request was cancelled");
    case Kind::invalidResponse:
        // Leads to the text after the switch, which also covers a value outside the enum.
        break;
    }
    return QStringLiteral("Invalid response from Burrowly");
}
