#include "ReadingErrors.h"

#include "Database.h"

ReadingErrors &ReadingErrors::shared()
{
    static ReadingErrors errors;
    return errors;
}

void ReadingErrors::report(const DatabaseError &error)
{
    // Who is only busy answers the next time.
    if (error.kind == DatabaseError::Kind::Busy || std::exchange(m_any, true))
        return;
    qWarning("Records can't be read: %ls", qUtf16Printable(error.message));
    Q_EMIT reported();
}
