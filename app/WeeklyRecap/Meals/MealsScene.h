#pragma once

#include <QPointF>
#include <QSizeF>
#include <QVector>
#include <functional>
#include <memory>
#include <optional>
#include <random>

// Plates that drop from the top of a page, bounce, settle at its foot, and can be picked up and thrown. It
// lasts as long as a run through the recap, so that they lie where they were when one comes back. Places and
// speeds are in points, down the page; time passes in advance() alone.
class MealsScene
{
public:
    struct Plate
    {
        QPointF at;
        double angle = 0; // degrees, clockwise
        bool isThere = false;
        double lift = 0; // 1 while it is held
        bool isOnTop = false;
    };
    // A plate that hits another, or the edge of the page. From 1, hardly to be heard, to 12.
    struct Knock
    {
        int strength = 0;
        bool atWall = false;
    };

    static constexpr double radius = 45.76;
    // What stands above the plates, however many they are.
    static constexpr double textHeight = 190;

    explicit MealsScene(unsigned seed = std::random_device()());
    ~MealsScene();

    // The plates stay inside.
    void setSize(const QSizeF &size);
    // Once; later calls do nothing. Plates need room to fall.
    void drop(int count);
    void advance(double seconds);
    // All that is still to come happens at once, and in silence.
    void settle();
    // Whether nothing moves any more.
    bool isAtRest() const;
    const QVector<Plate> &plates() const { return m_plates; }
    // Many meals on a small page are smaller, and on a wide one they are larger.
    double plateScale() const { return m_scale; }
    static double largestScale(double width);

    // -1 to the left, 1 to the right, as one would hold a tray.
    void setTilt(double tilt);

    // Answers whether there is a plate. It then follows the pointer until it is let go.
    bool isOnPlate(const QPointF &point) const { return plateAt(point) >= 0; }
    bool grab(const QPointF &point);
    void follow(const QPointF &point);
    void release();
    QPointF speed(int plate) const;

    std::function<void(const Knock &knock)> onKnock;
    std::function<void()> onFirstPlate;

private:
    struct World;
    int plateAt(const QPointF &point) const;
    double fittingScale() const;
    void launch(int plate);
    void step();
    void read();

    std::unique_ptr<World> m_world; // from the first drop on
    std::mt19937 m_random;
    QSizeF m_size;
    QVector<Plate> m_plates;
    QVector<double> m_launches; // when each falls
    double m_scale = 1;
    double m_time = 0;
    double m_left = 0; // time that isn't a whole step yet
    double m_tilt = 0;
    double m_lastKnock = -1;

    int m_held = -1;
    QPointF m_offset;
    QPointF m_pointer;
};
