#pragma once

#include <QObject>

struct DatabaseError;

// Remembers that some of the user's records could not be read. Until the next start every screen may lack
// something, and must not pass for complete.
class ReadingErrors : public QObject
{
    Q_OBJECT
public:
    static ReadingErrors &shared();

    bool any() const { return m_any; }
    void report(const DatabaseError &error);

Q_SIGNALS:
    void reported(); // the first one

private:
    bool m_any = false;
};
