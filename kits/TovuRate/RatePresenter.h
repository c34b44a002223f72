#pragma once

#include <QObject>
#include <QQmlEngine>
#include <functional>

// What a screen shows of a request for a rating. The screen holds one of these and a RateDefaultPrompt for
// it.
class RatePresenter : public QObject
{
    Q_OBJECT
    QML_ELEMENT
    Q_PROPERTY(
        PresentedRatingView presentedRatingView READ presentedRatingView NOTIFY presentedRatingViewChanged)
    Q_PROPERTY(bool hasStore READ hasStore CONSTANT)
    Q_PROPERTY(int stars READ stars WRITE setStars NOTIFY starsChanged)
public:
    enum PresentedRatingView { None, PrePrompt, SystemPrompt };
    Q_ENUM(PresentedRatingView)
    enum class PrePromptAnswer { positive, negative, dismissed };

    using QObject::QObject;
    ~RatePresenter() override;

    PresentedRatingView presentedRatingView() const { return m_view; }

    // Asks for a rating, from the place that is named so, if it is time for it or has to be.
    Q_INVOKABLE void attemptDisplay(const QString &placement, bool isForced = false);

    // The same for somebody who wants to rate. When it is not time for the question, the stars come at once.
    Q_INVOKABLE void rate(const QString &placement);

    // "Do you like this app?" An older question that is still open counts as dismissed.
    using Answered = std::function<void(PrePromptAnswer)>;
    void presentPrePrompt(const Answered &answered);
    // The stars. False when nobody would see them.
    bool presentSystemPrompt();

    Q_INVOKABLE void answerPositive() { answer(PrePromptAnswer::positive); }
    Q_INVOKABLE void answerNegative() { answer(PrePromptAnswer::negative); }
    // The window was closed, with or without an answer.
    Q_INVOKABLE void dismiss();

    // What the user gave last, 1 to 5; 0 before.
    static int stars();
    void setStars(int stars);

    // The page on which others read what users think.
    static bool hasStore();
    Q_INVOKABLE static bool openStore();

Q_SIGNALS:
    void presentedRatingViewChanged();
    void starsChanged();

private:
    void answer(PrePromptAnswer answer);
    void show(PresentedRatingView view);

    PresentedRatingView m_view = None;
    Answered m_answered;
};
