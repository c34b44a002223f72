#pragma once

#include <QtGlobal>

// For services that exist once. The composition root makes them; shared() answers what it made.
template<class Service>
class Shared
{
public:
    static Service &shared()
    {
        Q_ASSERT_X(s_service, Q_FUNC_INFO, "asked for before it was made");
        return static_cast<Service &>(*s_service);
    }
    static bool exists() { return s_service; }

    Q_DISABLE_COPY_MOVE(Shared)

protected:
    Shared() { s_service = this; }
    ~Shared()
    {
        if (s_service == this)
            s_service = nullptr;
    }

private:
    static inline Shared *s_service = nullptr;
};
