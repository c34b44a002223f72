/*
 * Lists the wanted kinds of health data and hands each change to the local store. When the shared
 * store is of another type, m_store is null, the list stays empty and both allowing methods return
 * false. The rows are built at the start and again after each accessDecided, so a switch follows
 * the store and isn't set here.
 */
#include "HealthPermissions.h"

#include "TovuKoviKit/Health/HealthKitAccess.h"
#include "system/Health/LocalHealthStore.h"

HealthPermissions::HealthPermissions(QObject *parent)
    : QObject(parent), m_store(qobject_cast<LocalHealthStore *>(&HealthStore::shared()))
{
    connect(&HealthStore::shared(), &HealthStore::accessDecided, this, &HealthPermissions::reload);
    reload();
}

bool HealthPermissions::isOn()
{
    return HealthKitAccess::shared().permissionStatus() == HealthKitAccess::AccessStatus::granted;
}

void HealthPermissions::ask()
{
    HealthKitAccess::shared().requestAuthorization();
}

bool HealthPermissions::allow(int kind, bool allowed)
{
    const HealthAccess &wanted = HealthKitAccess::wantedAccess();
    const QSet only{HealthDataKind(kind)};
    // The first argument of decide() is what the decision is about, the second what of it is
    // allowed, so an empty second one refuses. A kind that is only read has an empty share half.
    const HealthAccess about{wanted.share & only, wanted.read & only};
    return m_store && m_store->decide(about, allowed ? about : HealthAccess());
}

bool HealthPermissions::allowAll(bool allowed)
{
    const HealthAccess &wanted = HealthKitAccess::wantedAccess();
    return m_store && m_store->decide(wanted, allowed ? wanted : HealthAccess());
}

void HealthPermissions::reload()
{
    if (m_store) {
        const HealthAccess &wanted = HealthKitAccess::wantedAccess();
        const HealthAccess allowed = m_store->allowed(wanted);
        QList<HealthItem> items = HealthItem::of(wanted);
        // One switch stands for both directions: it is on if sharing or reading is allowed.
        for (HealthItem &item : items)
            item.isAllowed = (allowed.share | allowed.read).contains(HealthDataKind(item.id));
        m_items.setRows(items);
    }
    Q_EMIT changed();
}
