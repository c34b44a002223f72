/*
 * Takes foods from picking, a barcode or an analysis to the diary or to drafts. handle() is where
 * they all arrive: StraightToMeal writes them to the diary and ends the run, any other behaviour
 * stores drafts and shows them for review. Foods that are merely picked can be stored as drafts
 * beforehand, and m_kept remembers these so that the final write takes their place. Pages are
 * pushed on the sheet's path while there is a sheet, else on the root's.
 */
#include "AddFoodCoordinator.h"

#include "Analytics/Event.h"
#include "Managers/DraftedFoodManager.h"
#include "Models/Foods/FoodAnswers.h"
#include "Services/FoodDatabase/NutritionInfosManager.h"
#include "TovuKoviKit/Health/HealthKitManager.h"
#include "TovuKoviKit/Units/Units.h"
#include "TovuKoviUIKit/Kit/ValueLooks.h"
#include "TovuUtils/Dates.h"
#include "system/Storage/Settings.h"
#include "system/Time/LocalTime.h"

#include <QJsonDocument>

namespace {

const QString favoriteOffers = QStringLiteral("favoriteMealPopupDisplayCount");

} // namespace

void AddFoodCoordinator::componentComplete()
{
    // Midnight may pass before the food is logged.
    if (!m_day.isValid())
        m_day = intendedDay();
    // m_day stays as it is at midnight, but isForToday() turns false, so the text has to gain its
    // date.
    connect(&Clock::shared(), &Clock::dayChanged, this, &AddFoodCoordinator::mealTextChanged);
    if (m_behavior != AddFoodBehavior::StraightToMeal) {
        m_mealType = int(mealAt(Clock::now().time()));
        Q_EMIT mealTypeChanged();
    }
    // Sent when day and meal are both settled, since mealText() reads both.
    Q_EMIT mealTextChanged();
    // m_rootMethod stays empty here, and by that isReviewed() and open() know that the review is
    // the root.
    if (m_behavior == AddFoodBehavior::DraftReview)
        return;
    m_rootMethod = m_method;
    Q_EMIT methodsChanged();
}

// Drafts carry the day they were meant for, as keep() writes m_day into them; a review goes on
// with the day of the last one in the list. Without drafts, or if they can't be read, it is the
// selected day.
QDate AddFoodCoordinator::intendedDay() const
{
    if (m_behavior == AddFoodBehavior::DraftReview) {
        const auto drafts = DraftedFoodManager::shared().drafts();
        if (drafts && !drafts->empty())
            return LocalTime::of(drafts->back().createdDate).date();
    }
    return HealthKitManager::shared().selectedDate();
}

QString AddFoodCoordinator::mealText() const
{
    const QString meal = KoviKit::localizedName(::mealType(m_mealType));
    return isForToday() ? meal : meal + QStringLiteral(", ") + Dates::text(m_day, QStringLiteral("EEEdMMM"));
}

void AddFoodCoordinator::open(AddFoodMethod::Method method)
{
    // The root is replaced only when nothing covers it and no review is on top; otherwise clearing
    // its path would take the review away.
    if (m_rootMethod && !m_sheetMethod && !isReviewed()) {
        m_rootPath.clear();
        m_rootMethod = method;
        Q_EMIT methodsChanged();
        Q_EMIT rootOpened();
    } else {
        m_sheetPath.clear();
        m_sheetMethod = method;
        Q_EMIT methodsChanged();
    }
}

bool AddFoodCoordinator::closeSheet()
{
    if (!m_sheetMethod)
        return false;
    m_sheetMethod.reset();
    m_sheetPath.clear();
    Q_EMIT methodsChanged();
    return true;
}

void AddFoodCoordinator::goBack()
{
    (m_sheetMethod ? m_sheetPath : m_rootPath).removeLast();
}

void AddFoodCoordinator::analyze(const FoodAnalysisData &data)
{
    (m_sheetMethod ? m_sheetPath : m_rootPath).append(data);
}

bool AddFoodCoordinator::understandsPhotos()
{
    return NutritionInfosManager::shared().foodAnalysis.understandsPhotos();
}

void AddFoodCoordinator::reportPhotoLibrary() const
{
    track(Event::TapAddFood{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none),
                            .method = QStringLiteral("choose photo")});
}

// Scanning a second code drops the first search. The code is remembered for lookUpAgain(), and an
// answer of kind cancelled leaves the state alone, which by then may belong to the newer search.
void AddFoodCoordinator::lookUpBarcode(const QString &code)
{
    if (m_isOver)
        return;
    cancelRunning(m_lookup);
    m_barcode = code;
    setBarcodeLookup(Searching);
    m_lookup = NutritionInfosManager::shared().foodId(code);
    m_lookup.then(this, [this](const NetworkResult<Food> &food) {
        if (!food && food.error().kind == NetworkError::Kind::cancelled)
            return;
        if (food && handle({AnySearchFoodListItem(*food)}))
            return setBarcodeLookup(NoLookup);
        // A service that knows no such food says so; anything else is no answer, also that it lets nobody in.
        const bool isUnknown =
            !food && food.error().statusCode == 200 &&
            QJsonDocument::fromJson(food.error().responseData)[QLatin1String("error")].isObject() &&
            !Json::decode<ErrorResponse>(food.error().responseData);
        // NotFound takes three signs together: status 200, an error object in the body, and a body
        // that is no ErrorResponse. A food that was found but couldn't be stored also ends as
        // LookupFailed.
        setBarcodeLookup(isUnknown ? NotFound : LookupFailed);
    });
}

void AddFoodCoordinator::closeLookup()
{
    cancelRunning(m_lookup);
    setBarcodeLookup(NoLookup);
}

void AddFoodCoordinator::setBarcodeLookup(BarcodeLookup lookup)
{
    if (lookup == m_barcodeLookup)
        return;
    m_barcodeLookup = lookup;
    Q_EMIT barcodeLookupChanged();
}

bool AddFoodCoordinator::isReviewed() const
{
    // The path holds analyses and lists of drafts alike, so the type of its last value tells which
    // is on top.
    return !m_rootMethod ||
           (!m_rootPath.isEmpty() && m_rootPath.values().constLast().canConvert<DraftedFoods>());
}

bool AddFoodCoordinator::handle(const QList<AnySearchFoodListItem> &items, std::optional<MealType> said)
{
    // Pressed again while the flow is closing.
    if (m_isOver)
        return true;
    // The diary gets the meal the user began with, so a meal that was said counts for drafts
    // alone.
    return m_behavior == AddFoodBehavior::StraightToMeal ? log(items) : draft(items, said);
}

MealType AddFoodCoordinator::mealOf(const AnySearchFoodListItem &item) const
{
    // A favourite has its own, unless the user began with one.
    const RMFavoriteMeal *favorite = item.favoriteMeal();
    return favorite && m_behavior != AddFoodBehavior::StraightToMeal ? favorite->mealType
                                                                     : ::mealType(m_mealType);
}

bool AddFoodCoordinator::keep(const QList<AnySearchFoodListItem> &items, std::optional<MealType> said)
{
    // With no items but earlier drafts the write still runs: that is how discardPicked() removes
    // them. Once the run is over nothing may be written, or drafts of foods already logged would
    // stay behind.
    if (m_isOver || (items.isEmpty() && m_kept.isEmpty()))
        return true;
    DraftedFoods drafts;
    const auto written = DataManager::shared().write([&]() -> DatabaseResult<> {
        // The earlier drafts go first, so a changed choice isn't stored twice: an apple, then an
        // apple and bread, leaves two drafts and not three.
        if (const auto removed = removeKept(); !removed)
            return removed;
        for (const AnySearchFoodListItem &item : items) {
            for (RMDraftedFood &food : item.draftedFoods()) {
                // The chosen day with the present time: food for yesterday, picked at 20:15, is
                // dated yesterday 20:15.
                food.createdDate = LocalTime::at(m_day, Clock::now().time());
                food.mealType = said.value_or(mealOf(item)); // whatever the hour is by now
                if (const auto added = DraftedFoodManager::shared().add(food); !added)
                    return added;
                drafts.append(food);
            }
        }
        return {};
    });
    // Taken over only after success; when the write fails, m_kept still names the earlier drafts.
    if (written)
        m_kept = drafts;
    return written.has_value();
}

DatabaseResult<> AddFoodCoordinator::removeKept() const
{
    for (const RMDraftedFood &food : m_kept) {
        if (const auto removed = DraftedFoodManager::shared().remove(food.id); !removed)
            return removed;
    }
    return {};
}

// closeSheet() both closes a sheet and tells whether there was one. The drafts are pushed on the
// root path only if there was none and no review is on top.
bool AddFoodCoordinator::draft(const QList<AnySearchFoodListItem> &items, std::optional<MealType> said)
{
    if (!keep(items, said))
        return false;
    // From here on the drafts belong to the review. Emptying m_kept keeps a later keep() or
    // discardPicked() from deleting them.
    const DraftedFoods drafts = std::exchange(m_kept, {});
    if (drafts.isEmpty())
        return true;
    Q_EMIT drafted();
    // A sheet lies above the review, which shows them already.
    if (!closeSheet() && !isReviewed())
        m_rootPath.append(drafts);
    return true;
}

bool AddFoodCoordinator::log(const QList<AnySearchFoodListItem> &items)
{
    TrackedFoodManager &diary = TrackedFoodManager::shared();
    int count = 0;
    double calories = 0;
    RMTrackedFood last;
    const auto written = diary.write([&]() -> DatabaseResult<> {
        // Picks that were kept as drafts become diary entries now; left in place, they would be
        // asked about at the next start.
        if (const auto removed = removeKept(); !removed)
            return removed;
        for (const AnySearchFoodListItem &item : items) {
            // One item may give several entries, so count is of entries and not of items.
            for (const RMTrackedFood &food : item.trackedFoods(::mealType(m_mealType), m_day)) {
                const auto added = diary.add(food);
                if (!added)
                    return tl::unexpected(added.error());
                ++count;
                calories += food.totalCalories();
                last = *added;
            }
        }
        return {};
    });
    // The run isn't over yet, so the user can try again.
    if (!written)
        return false;
    // Set before any signal is sent, so that a second press finds the run closed and logs nothing
    // twice.
    m_isOver = true;
    const bool isKept = std::any_of(items.begin(), items.end(),
                                    [](const AnySearchFoodListItem &item) { return item.favoriteMeal(); });
    // Soup and bread give a count of 2 and the offer; the setting is then 1, and the next such
    // meal brings none.
    if (count > 1 && !isKept && Settings::shared().value(favoriteOffers).toInt() == 0) {
        m_offersFavorite = true;
        Settings::shared().set(favoriteOffers, 1);
        Q_EMIT offersFavoriteChanged();
    }
    if (count > 0) {
        track(Event::LogFood{.origin = analyticsOrigin(m_origin).value_or(AnalyticsOrigin::none),
                             .method = AddFoodMethod::reportedName(m_method),
                             .nbItemsInMeal = count});
    }
    if (count == 1 && m_rootMethod != AddFoodMethod::SearchFood)
        Q_EMIT recognized(last.name, Units::energyText(calories), last.rowId);
    Q_EMIT dismiss();
    return true;
}
