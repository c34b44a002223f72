/*
 * Simulates the falling plates with Box2D and copies the outcome into a plain list that a view can
 * draw. drop() makes the world and the launch times, so a usable size has to be set before it.
 * advance() cuts the passing time into steps of a sixtieth of a second; a step launches the plates
 * that are due, steers a held one, moves the world and reports at most one knock. read() then
 * turns metres counted upwards into points counted downwards. In m_plates and bodies the same
 * index means the same plate, and a body is null until its launch.
 */
#include "MealsScene.h"

#include <QLineF>
#include <QtMath>
#include <algorithm>
#include <box2d/box2d.h>
#include <cmath>
#include <set>

namespace {

// Box2D is tuned for moving things of about 0.1 to 10 metres; a plate's radius of 45.76 points
// becomes 0.3 metres.
constexpr double pointsPerMeter = 150;
constexpr double stepTime = 1.0 / 60;
constexpr double wallInset = 6.24;
// Larger than the plate's radius, so that a near miss still takes it.
constexpr double reach = 58; // of a pointer, from a plate's middle
// How much of a space round plates fill when they have fallen into it.
constexpr double filling = 0.78;
// Per second and point of distance: a plate 10 points from its goal moves at 220 points a second,
// which closes about 37 percent of the gap in a step.
constexpr double followingSpeed = 22;
constexpr double fastestThrow = 2200;
constexpr double plateMass = 0.2;

float meters(double points)
{
    return float(points / pointsPerMeter);
}

double points(float meters)
{
    return double(meters) * pointsPerMeter;
}

} // namespace

// Box2D counts in metres, upwards.
struct MealsScene::World : b2ContactListener
{
    explicit World(MealsScene &plateScene) : scene(plateScene), world({0, -12})
    {
        // Box2D keeps just this pointer, so a World must stay at its address; the scene holds it
        // by unique_ptr.
        world.SetContactListener(this);
    }

    void BeginContact(b2Contact *contact) override { touched.insert(contact); }
    // Box2D also calls this when it destroys a touching contact, so no stale pointer stays in the
    // set.
    void EndContact(b2Contact *contact) override { touched.erase(contact); }
    // Comes with every step of a contact; only the first is a knock.
    void PostSolve(b2Contact *contact, const b2ContactImpulse *impulse) override
    {
        // The first solve takes the contact out of the set, and later solves of the same touch
        // find nothing to erase.
        if (touched.erase(contact) == 0)
            return;
        double strength = 0;
        for (int i = 0; i < impulse->count; ++i)
            strength += points(impulse->normalImpulses[i]);
        const bool atWall =
            contact->GetFixtureA()->GetBody() == walls || contact->GetFixtureB()->GetBody() == walls;
        // The impulse is mass times change of speed. With 0.2 as mass, 18 stands for a change of
        // 90 points a second; softer touches, such as plates resting on each other, stay silent.
        if (strength > 18 && strength > hardest.value_or(std::pair(0.0, false)).first)
            hardest = {strength, atWall};
    }

    MealsScene &scene;
    b2World world;
    b2Body *walls = nullptr;
    std::vector<b2Body *> bodies; // none before the plate falls
    std::set<b2Contact *> touched;
    std::optional<std::pair<double, bool>> hardest; // of this step
};

MealsScene::MealsScene(unsigned seed) : m_random(seed) {}

MealsScene::~MealsScene() = default;

void MealsScene::setSize(const QSizeF &size)
{
    // An empty size is ignored, so the plates keep their last real page.
    if (size == m_size || size.isEmpty())
        return;
    m_size = size;
    if (!m_world)
        return;

    b2World &world = m_world->world;
    // A chain can't be resized, so the walls are built anew for each size.
    if (m_world->walls)
        world.DestroyBody(m_world->walls);
    b2BodyDef ground;
    m_world->walls = world.CreateBody(&ground);
    const float left = meters(wallInset);
    const float right = meters(size.width() - wallInset);
    const float top = meters(size.height() - wallInset);
    const float foot = meters(wallInset);
    // Clockwise, since a chain holds on one side only.
    const std::array<b2Vec2, 4> corners = {b2Vec2(left, foot), b2Vec2(left, top), b2Vec2(right, top),
                                           b2Vec2(right, foot)};
    b2ChainShape loop;
    loop.CreateLoop(corners.data(), int(corners.size()));
    b2FixtureDef fixture;
    fixture.shape = &loop;
    fixture.friction = 0.3F;
    // Box2D takes the larger restitution of two touching shapes, so at the wall a plate's 0.35
    // counts.
    fixture.restitution = 0.25F;
    m_world->walls->CreateFixture(&fixture);

    m_scale = fittingScale();
    const double room = radius * m_scale + wallInset;
    for (b2Body *body : m_world->bodies) {
        if (!body)
            continue;
        // The radius is changed within the existing fixture; the mass from the launch stays as it
        // was.
        body->GetFixtureList()->GetShape()->m_radius = meters(radius * m_scale);
        const b2Vec2 at = body->GetPosition();
        const auto inside = [room](float value, double length) {
            // The inner max keeps the upper bound from falling below the lower one, which
            // std::clamp requires, on a page smaller than a plate.
            return std::clamp(value, meters(room), meters(std::max(length - room, room)));
        };
        body->SetTransform({inside(at.x, size.width()), inside(at.y, size.height())}, body->GetAngle());
        // Moving a body doesn't wake it; a sleeping plate would hang in the air after the foot of
        // the page has moved.
        body->SetAwake(true);
    }
    read();
}

double MealsScene::largestScale(double width)
{
    // Up to a width of 900 it is 1, at 1350 it is 1.5, and from 1800 on it is 2.
    return std::clamp(width / 900, 1.0, 2.0);
}

double MealsScene::fittingScale() const
{
    // The space below the text, as far as round plates can fill it, is shared among plates of
    // radius 52. On a page of 400 by 800, 30 plates get a scale of about 0.86, while 10 would get
    // 1.5 and are held at 1. The 100 keeps the area positive on a low page.
    const double area = m_size.width() * std::max(m_size.height() - textHeight, 100.0) * filling;
    const double plates = double(std::max<qsizetype>(m_plates.size(), 1)) * M_PI * 52 * 52;
    return std::min(largestScale(m_size.width()), std::sqrt(area / plates));
}

void MealsScene::drop(int count)
{
    // The smallest width is 120 points; below that, launch() would have an empty range of places
    // to choose from.
    if (m_world || m_size.width() < 2 * (radius + wallInset + 8))
        return;
    m_plates.resize(count);
    m_world = std::make_unique<World>(*this);
    m_world->bodies.resize(size_t(count));
    // A tilt set before there was a world reaches it here.
    setTilt(m_tilt);
    // m_size is emptied first, or setSize() would see no change and return without building walls
    // or computing the scale. It has to come after m_plates is filled, since the scale depends on
    // their number.
    setSize(std::exchange(m_size, QSizeF()));
    // Up to 16 plates follow each other by 0.09 seconds; more of them share 1.5 seconds, so 30
    // come 0.05 apart.
    const double between = std::min(1.5 / std::max(count, 1), 0.09);
    for (int i = 0; i < count; ++i)
        m_launches.append(between * i + 0.15);
}

void MealsScene::launch(int plate)
{
    const double room = radius * m_scale + wallInset;
    std::uniform_real_distribution<double> place(room + 8, m_size.width() - room - 8);
    std::uniform_real_distribution<double> turn(-0.6, 0.6);
    std::uniform_int_distribution<int> drift(-80, 80);

    b2BodyDef definition;
    definition.type = b2_dynamicBody;
    // Just inside the upper wall, since the chain is closed at the top as well.
    definition.position = {meters(place(m_random)), meters(m_size.height() - room - 4)};
    definition.angle = float(turn(m_random));
    definition.linearVelocity = {meters(drift(m_random)), meters(-300)};
    definition.linearDamping = 0.25F;
    definition.angularDamping = 0.6F;
    // At 2200 points a second a plate covers 37 points in one step. A bullet is also swept against
    // other moving bodies, so that fast plates don't pass through each other.
    definition.bullet = true;
    b2Body *body = m_world->world.CreateBody(&definition);

    b2CircleShape circle;
    circle.m_radius = meters(radius * m_scale);
    b2FixtureDef fixture;
    fixture.shape = &circle;
    // The density makes up for the scale, so small and large plates weigh the same and knock
    // equally loud.
    fixture.density = float(plateMass / (M_PI * circle.m_radius * circle.m_radius));
    fixture.friction = 0.35F;
    fixture.restitution = 0.35F;
    body->CreateFixture(&fixture);

    m_world->bodies[size_t(plate)] = body;
    m_plates[plate].isThere = true;
    if (plate == 0 && onFirstPlate)
        onFirstPlate();
}

void MealsScene::advance(double seconds)
{
    if (!m_world)
        return;
    // A screen of 60 frames a second gets one step for each; after a pause nothing has to be made up for.
    m_left += std::abs(seconds - stepTime) < 0.004 ? stepTime : std::min(seconds, 0.1);
    // The 0.99 forgives rounding in m_left, which could otherwise skip a step in one frame and
    // take two in the next. A pause counts as 0.1 seconds, about six steps.
    for (; m_left > stepTime * 0.99; m_left -= stepTime)
        step();
    read();
}

void MealsScene::settle()
{
    // Simulated seconds, at most about 1800 steps, in case the plates don't come to rest. The
    // callbacks are set aside meanwhile and put back afterwards.
    constexpr double longest = 30;
    const auto knock = std::exchange(onKnock, {});
    const auto firstPlate = std::exchange(onFirstPlate, {});
    for (double passed = 0; passed < longest && !isAtRest(); passed += stepTime)
        advance(stepTime);
    onKnock = knock;
    onFirstPlate = firstPlate;
}

void MealsScene::step()
{
    m_time += stepTime;
    for (int i = 0; i < m_plates.size(); ++i) {
        if (!m_plates.at(i).isThere && m_time >= m_launches.at(i))
            launch(i);
    }
    if (m_held >= 0) {
        // It is steered all the time, or it would sink out of a hand that rests.
        const QPointF way = m_pointer + m_offset - m_plates.at(m_held).at;
        b2Body *body = m_world->bodies[size_t(m_held)];
        body->SetAwake(true);
        body->SetLinearVelocity({meters(way.x() * followingSpeed), meters(-way.y() * followingSpeed)});
    }
    // PostSolve() fills this during Step(), so it must be empty before and read right after.
    m_world->hardest.reset();
    m_world->world.Step(float(stepTime), 8, 3);
    // The next step within the same advance() measures its way from the new place.
    if (m_held >= 0)
        read();
    // Knocks are at least 0.07 seconds apart. A strength of 60 becomes 5, and from 144 on it is
    // 12.
    if (m_world->hardest && (m_lastKnock < 0 || m_time - m_lastKnock > 0.07)) {
        m_lastKnock = m_time;
        if (onKnock)
            onKnock({std::min(int(m_world->hardest->first / 12), 12), m_world->hardest->second});
    }
}

void MealsScene::read()
{
    for (int i = 0; i < m_plates.size(); ++i) {
        if (const b2Body *body = m_world->bodies[size_t(i)]) {
            Plate &plate = m_plates[i];
            plate.at = {points(body->GetPosition().x), m_size.height() - points(body->GetPosition().y)};
            plate.angle = -qRadiansToDegrees(double(body->GetAngle()));
            const double lift = i == m_held ? 1 : 0;
            // Each call moves the lift by a limited amount, up in eight calls. The last one lands
            // exactly on 0 or 1, and isAtRest() relies on that 0.
            plate.lift += std::clamp(lift - plate.lift, -stepTime / 0.15, stepTime / 0.12);
        }
    }
}

bool MealsScene::isAtRest() const
{
    if (!m_world || m_held >= 0)
        return !m_world;
    for (int i = 0; i < m_plates.size(); ++i) {
        // isThere comes first, since a plate that is still to fall has no body to ask.
        if (!m_plates.at(i).isThere || m_plates.at(i).lift > 0 || m_world->bodies[size_t(i)]->IsAwake())
            return false;
    }
    return true;
}

void MealsScene::setTilt(double tilt)
{
    m_tilt = tilt;
    if (!m_world)
        return;
    // At full tilt 8.4 sideways meets 12 downwards, as on a slope of 35 degrees.
    m_world->world.SetGravity({float(14 * 0.6 * tilt), -12});
    for (b2Body *body : m_world->bodies) {
        if (body)
            body->SetAwake(true); // plates at rest don't notice by themselves
    }
}

int MealsScene::plateAt(const QPointF &point) const
{
    int found = -1;
    for (int i = 0; i < m_plates.size(); ++i) {
        const Plate &plate = m_plates.at(i);
        const bool isUnder = plate.isThere && QLineF(plate.at, point).length() <= reach * m_scale;
        // Where plates overlap, the one on top wins, otherwise the one with the higher number.
        if (isUnder && (found < 0 || plate.isOnTop >= m_plates.at(found).isOnTop))
            found = i;
    }
    return found;
}

bool MealsScene::grab(const QPointF &point)
{
    m_held = plateAt(point);
    if (m_held < 0)
        return false;
    for (Plate &plate : m_plates)
        plate.isOnTop = false;
    // Stays set after the release, so the plate remains in front until another is taken.
    m_plates[m_held].isOnTop = true;
    // Keeps the spot under the pointer, or the plate's middle would jump to it.
    m_offset = m_plates.at(m_held).at - point;
    m_pointer = point;
    return true;
}

void MealsScene::follow(const QPointF &point)
{
    m_pointer = point;
}

void MealsScene::release()
{
    if (m_held < 0)
        return;
    b2Body *body = m_world->bodies[size_t(m_held)];
    // The plate keeps the speed at which it was being steered, and that makes the throw; only its
    // length is limited, not its direction.
    b2Vec2 speed = body->GetLinearVelocity();
    const float fastest = meters(fastestThrow);
    if (speed.Length() > fastest)
        body->SetLinearVelocity((fastest / speed.Length()) * speed);
    m_held = -1;
}

QPointF MealsScene::speed(int plate) const
{
    const b2Body *body = m_world ? m_world->bodies[size_t(plate)] : nullptr;
    return body ? QPointF(points(body->GetLinearVelocity().x), -points(body->GetLinearVelocity().y))
                : QPointF();
}
