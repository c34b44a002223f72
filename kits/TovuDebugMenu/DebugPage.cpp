/*
 * Unfolds a builder into a flat list of groups: rows join the last group, and a section opens its
 * own, even inside another section.
 */
#include "DebugPage.h"

#include "TovuDebug/ComponentBuilder.h"

DebugPage::DebugPage(const std::shared_ptr<TovuDebugComponentBuilder> &builder, QObject *parent)
    : QObject(parent), m_title(builder->title())
{
    // add() needs a last group before the first row.
    m_groups.append(DebugGroup());
    add(*builder);
    // A page of just one section has an empty untitled group on either side; both go.
    m_groups.removeIf([](const DebugGroup &group) { return group.title.isEmpty() && group.rows.isEmpty(); });
}

void DebugPage::add(const TovuDebugComponentBuilder &builder)
{
    for (const TovuDebugComponentDescriptor &component : builder.components()) {
        if (const auto *section = std::get_if<TovuDebugSectionComponent>(&component)) {
            m_groups.append(DebugGroup{section->title, {}});
            add(*section->componentsBuilder);
            m_groups.append(DebugGroup()); // for rows after the section
        } else {
            m_groups.last().rows.append(new DebugRow(component, this));
        }
    }
}
