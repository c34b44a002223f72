#pragma once

#include "Analysis/FoodAnalysisData.h"
#include "Search/SearchFoodViewModel.h"

#include "Models/Diary/RMDraftedFood.h"
#include "TovuKoviUIKit/Navigation/NavigationPath.h"
#include "Views/AddFoodBehavior.h"
#include "Views/AddFoodMethod.h"
#include "system/Time/Clock.h"

#include <QDate>
#include <QQmlParserStatus>

using DraftedFoods = QList<RMDraftedFood>;

// One run of the add-food flow, from the method that was chosen to foods in the diary. At its root stands a
// method, with analysis and review above it, or the review alone; a method that is chosen there opens in a
// sheet.
class AddFoodCoordinator : public QObject, public QQmlParserStatus
{
    Q_OBJECT
    QML_ELEMENT
    Q_INTERFACES(QQmlParserStatus)
    Q_PROPERTY(AddFoodBehavior::Behavior behavior MEMBER m_behavior)
    Q_PROPERTY(AddFoodMethod::Method method MEMBER m_method) // the first one; of no meaning to DraftReview
    // Of StraightToMeal; else that of the hour
    Q_PROPERTY(int mealType MEMBER m_mealType NOTIFY mealTypeChanged)
    Q_PROPERTY(QDate day MEMBER m_day) // the one that home shows, unless it is set
    // Where the food goes: with the day, unless that is today
    Q_PROPERTY(QString mealText READ mealText NOTIFY mealTextChanged)
    Q_PROPERTY(bool isForToday READ isForToday NOTIFY mealTextChanged)
    Q_PROPERTY(QString origin MEMBER m_origin) // the text of an AnalyticsOrigin
    // Methods by their raw values. Empty: the review, and no sheet.
    Q_PROPERTY(QString rootMethod READ rootMethod NOTIFY methodsChanged)
    Q_PROPERTY(QString sheetMethod READ sheetMethod NOTIFY methodsChanged)
    Q_PROPERTY(BarcodeLookup barcodeLookup READ barcodeLookup NOTIFY barcodeLookupChanged)
    // A meal of several foods was logged for the first time: it could be kept. Asked once, ever.
    Q_PROPERTY(bool offersFavorite MEMBER m_offersFavorite NOTIFY offersFavoriteChanged)
    // What lies above them: a foodAnalysisData is its analysis, a list of drafts the review.
    Q_PROPERTY(NavigationPath *rootPath READ rootPath CONSTANT)
    Q_PROPERTY(NavigationPath *sheetPath READ sheetPath CONSTANT)

public:
    enum BarcodeLookup {
        NoLookup,
        Searching,
        NotFound,     // no food has this code
        LookupFailed, // nobody could tell
    };
    Q_ENUM(BarcodeLookup)

    using QObject::QObject;
    ~AddFoodCoordinator() override { cancelRunning(m_lookup); }

    QString rootMethod() const { return m_rootMethod ? AddFoodMethod::rawValue(*m_rootMethod) : QString(); }
    QString sheetMethod() const
    {
        return m_sheetMethod ? AddFoodMethod::rawValue(*m_sheetMethod) : QString();
    }
    QString mealText() const;
    bool isForToday() const { return m_day == Clock::today(); }
    NavigationPath *rootPath() { return &m_rootPath; }
    NavigationPath *sheetPath() { return &m_sheetPath; }

    // Another method: in the sheet if there is one, else at the root, else in a sheet above the review.
    Q_INVOKABLE void open(AddFoodMethod::Method method);
    // Answers whether there was one.
    Q_INVOKABLE bool closeSheet();
    // To where the photo or the text came from.
    Q_INVOKABLE void goBack();
    // Pushes the analysis; also of the same text again.
    Q_INVOKABLE void analyzeText(const QString &text) { analyze({.text = text}); }
    void analyze(const FoodAnalysisData &data);

    Q_INVOKABLE void analyzePhoto(const QImage &photo) { analyze({.photo = photo}); }
    // Without a service that can recognise one, no photo is taken or sent.
    Q_INVOKABLE static bool understandsPhotos();

    // A picture from disk is asked for in place of a new one.
    Q_INVOKABLE void reportPhotoLibrary() const;

    // At most one at a time; its food goes the way of all others.
    BarcodeLookup barcodeLookup() const { return m_barcodeLookup; }
    Q_INVOKABLE void lookUpBarcode(const QString &code);
    Q_INVOKABLE void lookUpAgain() { lookUpBarcode(m_barcode); }
    Q_INVOKABLE void closeLookup();

    // What the user picked or the analysis found is logged, or waits for its review. False when it could not
    // be stored: then nothing has changed.
    Q_INVOKABLE bool handle(SearchFoodViewModel *search)
    {
        return handle(search->selectedResults()->items());
    }
    // Their meal, if it was said, goes before that of the hour, but not before the one whose "+" was pressed.
    bool handle(const QList<AnySearchFoodListItem> &items, std::optional<MealType> said = {});

    // What is picked, but not handled yet, lies among the drafts: the next start asks about it when the
    // program ends before.
    Q_INVOKABLE void keepPicked(SearchFoodViewModel *search) { keep(search->selectedResults()->items()); }
    Q_INVOKABLE void discardPicked() { keep({}); }

Q_SIGNALS:
    void mealTypeChanged();
    void mealTextChanged();
    void methodsChanged();
    void barcodeLookupChanged();
    void offersFavoriteChanged();
    // The root has to begin afresh, even with the same method.
    void rootOpened();
    // There are more drafts.
    void drafted();
    // What was understood is in the diary, without a review: its name and energy, and the entry.
    void recognized(const QString &name, const QString &energy, qint64 trackedFoodId);
    // The run is over; sent once.
    void dismiss();

private:
    void classBegin() override {}
    void componentComplete() override;
    QDate intendedDay() const;
    // The review is what lies at the root, or uppermost there.
    bool isReviewed() const;
    void setBarcodeLookup(BarcodeLookup lookup);
    // Writes drafts in place of those kept before.
    bool keep(const QList<AnySearchFoodListItem> &items, std::optional<MealType> said = {});
    MealType mealOf(const AnySearchFoodListItem &item) const;
    DatabaseResult<> removeKept() const;
    bool draft(const QList<AnySearchFoodListItem> &items, std::optional<MealType> said);
    bool log(const QList<AnySearchFoodListItem> &items);

    AddFoodBehavior::Behavior m_behavior = AddFoodBehavior::ResultConfirmation;
    AddFoodMethod::Method m_method = AddFoodMethod::SearchFood;
    int m_mealType = 0;
    QDate m_day;
    QString m_origin;
    std::optional<AddFoodMethod::Method> m_rootMethod;
    std::optional<AddFoodMethod::Method> m_sheetMethod;
    NavigationPath m_rootPath;
    NavigationPath m_sheetPath;
    QString m_barcode;
    BarcodeLookup m_barcodeLookup = NoLookup;
    QFuture<NetworkResult<Food>> m_lookup;
    DraftedFoods m_kept;
    bool m_isOver = false;
    bool m_offersFavorite = false;
};
