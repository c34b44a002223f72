/*
 * Builds the stories of the onboarding from a fixed outline and the translated texts. The outline
 * in plans() holds names, emojis, pictures and flags but no wording; story() walks through it, and
 * page() and bullet() join the names with dots into text ids such as
 * onboarding.paceLose.rebound.title. A new page thus needs an entry in the outline and a text for
 * each id that its fields ask for. The pictures belong to the story and go to its first and last
 * page.
 */
#include "OnboardingStories.h"

#include "TovuUtils/Format.h"

#include <vector>

namespace {

struct BulletPlan
{
    // Its texts are ".title" and ".body" below this name, or, when it says one thing only, the name's own.
    const char *name;
    // Explained is the default, so a bare {"heart"} asks for a title and a body, while {"bone",
    // TitleOnly} asks for one text under the name itself. The two tagged kinds need a ".tag" text
    // besides title and body.
    enum Kind { Explained, TitleOnly, SubtitleOnly, Tagged, TaggedWarning } kind = Explained;
};

struct PagePlan
{
    const char *name;
    const char *emoji;
    std::vector<BulletPlan> bullets = {};
    // Read only when there is a callout, so one without the other shows nothing.
    const char *calloutEmoji = nullptr;
    // Like the footer, the last part of a text's name below the page, not the text itself.
    const char *callout = nullptr;
    const char *footer = nullptr;
    bool isWarning = false;
    // False where the page has no ".body" text. qtTrId gives back the id when it finds nothing,
    // and the id would then stand on the page.
    bool hasBody = true;
    bool hasScale = false;
};

struct StoryPlan
{
    const char *name;
    const char *table; // what its texts' names begin with
    const char *firstPicture;
    const char *lastPicture;
    // Must not be empty, since story() takes the first and the last of them for the pictures.
    std::vector<PagePlan> pages;
};

const std::vector<StoryPlan> &plans()
{
    using enum BulletPlan::Kind;
    // Built once, at the first call. The order counts: names() hands it on, and story() falls back
    // to the second entry.
    static const std::vector<StoryPlan> plans{
        {"idealWeight",
         "onboarding.idealWeightStory",
         "Onboarding/maintain-weight",
         "Onboarding/changing-habits",
         {{.name = "healthyWeight", .emoji = "⚖️"},
          {.name = "bmi", .emoji = "📏", .hasScale = true},
          {.name = "whyItMatters",
           .emoji = "❤️",
           .bullets = {{"heart"}, {"hormones"}, {"joints"}, {"sleep"}},
           .hasBody = false},
          {.name = "tooLow",
           .emoji = "⚠️",
           .bullets =
               {{"bone", TitleOnly}, {"hormones", TitleOnly}, {"immune", TitleOnly}, {"muscle", TitleOnly}},
           .isWarning = true},
          {.name = "rightGoal", .emoji = "🎯"}}},
        {"paceLose",
         "onboarding.paceLose",
         "Onboarding/lose-weight",
         "Onboarding/plan-lose-weight",
         {{.name = "whyItMatters", .emoji = "⚖️"},
          {.name = "muscleLoss", .emoji = "💪"},
          {.name = "hormones",
           .emoji = "🧬",
           .bullets = {{"ghrelin"}, {"leptin"}, {"cortisol"}},
           .footer = "footer",
           .hasBody = false},
          {.name = "rebound", .emoji = "🔄", .calloutEmoji = "🔬", .callout = "studies"},
          {.name = "sweetSpot", .emoji = "🎯"}}},
        {"paceGain",
         "onboarding.paceGain",
         "Onboarding/gain-weight",
         "Onboarding/plan-gain-weight",
         {{.name = "intro", .emoji = "🌱"},
          {.name = "surplus", .emoji = "🍽️", .bullets = {{"whole"}, {"fats"}, {"carbs"}, {"processed"}}},
          {.name = "protein", .emoji = "🥩", .calloutEmoji = "🔥", .callout = "target", .footer = "sources"},
          {.name = "tooFast",
           .emoji = "⚠️",
           .bullets = {{"fat", TitleOnly},
                       {"insulin", TitleOnly},
                       {"digestive", TitleOnly},
                       {"hormonal", TitleOnly}},
           .isWarning = true},
          {.name = "rightPace", .emoji = "🎯"}}},
        {"paceMuscle",
         "onboarding.paceMuscle",
         "Onboarding/gain-muscle",
         "Onboarding/plan-gain-muscle",
         {{.name = "intro", .emoji = "💪"},
          {.name = "protein", .emoji = "🥩", .calloutEmoji = "🔥", .callout = "target", .footer = "sources"},
          {.name = "surplus", .emoji = "⚡", .bullets = {{"lean", Tagged}, {"aggressive", TaggedWarning}}},
          {.name = "training", .emoji = "🏋️", .bullets = {{"overload"}, {"recovery"}, {"consistency"}}},
          {.name = "timeline", .emoji = "📅", .calloutEmoji = "🚀", .callout = "studies"}}},
        {"paceMaintain",
         "onboarding.paceMaintain",
         "Onboarding/maintain-weight",
         "Onboarding/plan-maintain-weight",
         {{.name = "intro", .emoji = "⚖️"},
          {.name = "adaptation", .emoji = "🐢", .bullets = {{"hunger"}, {"neat"}, {"biology"}}},
          {.name = "muscle",
           .emoji = "🏗️",
           .bullets = {{"protein", TitleOnly}, {"training", TitleOnly}, {"activity", TitleOnly}}},
          {.name = "habit", .emoji = "🔄", .bullets = {{"timing"}, {"checkin"}, {"flexible"}}},
          {.name = "success", .emoji = "🎯", .bullets = {{"footer", SubtitleOnly}}}}}};
    return plans;
}

QString said(const QByteArray &name)
{
    // The ids are joined at run time, so tools that collect them from the source do not find them,
    // and neither does a search for a whole id.
    return qtTrId(name.constData());
}

OnboardingStoryPage::Bullet bullet(const BulletPlan &plan, const QByteArray &page)
{
    // On the page onboarding.idealWeightStory.tooLow the bullet bone becomes
    // onboarding.idealWeightStory.tooLow.bone, which is already the whole id for the kinds with a
    // single text.
    const QByteArray name = page + '.' + plan.name;
    switch (plan.kind) {
    case BulletPlan::TitleOnly:
        return {.title = said(name)};
    case BulletPlan::SubtitleOnly:
        return {.subtitle = said(name)};
    case BulletPlan::Tagged:
    // Both kinds read the same three texts and differ only in the warning flag.
    case BulletPlan::TaggedWarning:
        return {.tag = said(name + ".tag"),
                .isWarning = plan.kind == BulletPlan::TaggedWarning,
                .title = said(name + ".title"),
                .subtitle = said(name + ".body")};
    case BulletPlan::Explained:
        break;
    }
    return {.title = said(name + ".title"), .subtitle = said(name + ".body")};
}

OnboardingStoryPage page(const PagePlan &plan, const QByteArray &table)
{
    const QByteArray name = table + '.' + plan.name;
    OnboardingStoryPage page;
    page.emoji = QString::fromUtf8(plan.emoji);
    // The kicker and the title are looked up for every page, so both texts have to exist whatever
    // the flags say.
    page.kicker = said(name + ".kicker");
    page.isWarning = plan.isWarning;
    page.title = said(name + ".title");
    if (plan.hasBody)
        page.body = said(name + ".body");
    page.hasScale = plan.hasScale;
    for (const BulletPlan &one : plan.bullets)
        page.bullets.append(bullet(one, name));
    // The name of the callout hangs below the page: rebound with studies reads
    // onboarding.paceLose.rebound.studies.
    if (plan.callout) {
        page.calloutEmoji = QString::fromUtf8(plan.calloutEmoji);
        page.callout = said(name + '.' + plan.callout);
    }
    if (plan.footer)
        page.bodyFooter = said(name + '.' + plan.footer);
    return page;
}

} // namespace

QVariantList OnboardingStoryPage::bulletList() const
{
    QVariantList list;
    for (const Bullet &bullet : bullets) {
        // The keys are the names by which QML reads a bullet, so a rename has to be made there
        // too. All four are present in each map, and an unused text is empty rather than
        // undefined.
        list.append(QVariantMap{{QStringLiteral("tag"), bullet.tag},
                                {QStringLiteral("isWarning"), bullet.isWarning},
                                {QStringLiteral("title"), bullet.title},
                                {QStringLiteral("subtitle"), bullet.subtitle}});
    }
    return list;
}

QStringList OnboardingStories::bodyMassLimits()
{
    // In rising order, and as finished texts: only the first limit needs a decimal.
    return {Format::decimalText(18.5, 1), Format::integerText(25), Format::integerText(30),
            Format::integerText(40)};
}

QStringList OnboardingStories::names()
{
    QStringList names;
    for (const StoryPlan &plan : plans())
        names.append(QLatin1StringView(plan.name));
    return names;
}

OnboardingStory OnboardingStories::story(const QString &name)
{
    const auto &all = plans();
    auto plan = std::find_if(all.begin(), all.end(),
                             [&name](const StoryPlan &one) { return name == QLatin1StringView(one.name); });
    // An unknown name gets the second story, paceLose, instead of none. Moving the entries of
    // plans() changes this choice, and there must be at least two.
    if (plan == all.end())
        plan = all.begin() + 1;
    OnboardingStory story;
    story.title = said(QByteArray(plan->table) + ".title");
    for (const PagePlan &one : plan->pages)
        story.pages.append(page(one, plan->table));
    // Set once all pages are there, because only then is the last one known. In a story of one
    // page the last picture would replace the first.
    story.pages.first().picture = QString::fromLatin1(plan->firstPicture);
    story.pages.last().picture = QString::fromLatin1(plan->lastPicture);
    return story;
}
