/*
 * Computes page positions from the list of heights and decides which page is current and where a
 * released drag settles. Every position is summed up afresh from heights, so nothing has to be
 * kept in step when they change. target() finds the page where the drag began and then weighs
 * momentum against that page's top and end, with stricter conditions for the guarded page.
 */
#include "RecapPaging.h"

#include <algorithm>
#include <numeric>

qreal RecapPaging::top(int page) const
{
    return std::accumulate(heights.begin(), heights.begin() + std::clamp(page, 0, count()), 0.0);
}

qreal RecapPaging::end(int page) const
{
    return top(page) + std::max(heights.value(page) - viewport, 0.0);
}

int RecapPaging::pageAbove(qreal y) const
{
    int page = 0;
    while (page + 1 < count() && top(page + 1) <= y)
        ++page;
    return page;
}

int RecapPaging::pageAt(qreal y) const
{
    // With a viewport of 800 the next page counts once its top is 560 from the window's top;
    // behind the guarded page, only at 240.
    const int page = pageAbove(y + 0.7 * viewport);
    // The one behind the guarded page has to come up much further.
    return page == guarded + 1 && guarded >= 0 && y < top(page) - 0.3 * viewport ? guarded : page;
}

qreal RecapPaging::turned(qreal y) const
{
    const int page = pageAbove(std::max(y, 0.0));
    if (page + 1 >= count())
        return 0;
    const qreal start = end(page);
    return std::clamp((y - start) / std::max(top(page + 1) - start, 1.0), 0.0, 1.0);
}

bool RecapPaging::mayLeaveGuarded(const Drag &drag, qreal end) const
{
    return drag.now - end > 0.3 * viewport && drag.restBefore > 0.5;
}

qreal RecapPaging::target(const Drag &drag, qreal momentum) const
{
    if (heights.isEmpty())
        return momentum;
    const qreal enough = 0.12 * viewport;
    // The extra 1 here and below absorbs fractions from an earlier scroll that came to rest just
    // short of a page's edge.
    const int page = pageAbove(drag.start + 1);
    const qreal pageTop = top(page);
    const qreal pageEnd = end(page);
    const bool hasNext = page + 1 < count();

    if (drag.start > pageEnd + 1 && hasNext) { // it began between two pages
        const qreal next = top(page + 1);
        if (page == guarded)
            return mayLeaveGuarded(drag, pageEnd) ? next : pageEnd;
        if (momentum > next + enough && page + 2 < count() && page + 1 != guarded)
            return top(page + 2);
        if (momentum < pageEnd - enough)
            return pageTop;
        return momentum > (pageEnd + next) / 2 ? next : pageEnd;
    }
    if (momentum > pageEnd) {
        const bool counts = page == guarded ? mayLeaveGuarded(drag, pageEnd) : momentum - pageEnd > enough;
        // Only a drag that began at the foot turns the page; a fling from further up a long page
        // stops at its foot.
        return drag.start >= pageEnd - 1 && counts && hasNext ? top(page + 1) : pageEnd;
    }
    if (momentum >= pageTop)
        return momentum; // inside a long page
    if (page == 0)
        return 0;
    return drag.start <= pageTop + 1 && pageTop - momentum > enough ? end(page - 1) : pageTop;
}
