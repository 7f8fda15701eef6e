/*
 * Runs the Box2D world and keeps it in step with the scene. Fresh carries objects moved by other
 * code into Box2D; Step calls it, simulates, writes the results back to the objects and then tells
 * their components about contacts. Body2D gives an object a moving body, and a Collider2D without
 * one gets a static body of its own. The moves_ counters tell moves from outside apart from those
 * that Step wrote itself.
 */
#include "platform/space/World2D.h"

#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/World.h"

namespace platform {
namespace {

b2Vec2 ToBox(vec2 v) {
    return {v.x, v.y};
}
vec2 FromBox(const b2Vec2& v) {
    return {v.x, v.y};
}

// The angle of the object's right side in the xy plane: after a quarter turn, right is (0, 1),
// which gives pi / 2.
float AngleOf(const SceneObject& object) {
    const vec3 right = object.GetRight();
    return std::atan2(right.y, right.x);
}

// Says if other bodies can push the body of this fixture. For Box2D, kinematic bodies are dynamic, too,
// because Box2D reports no contact between two kinematic ones.
bool IsPushed(b2Fixture& fixture) {
    const auto* body = reinterpret_cast<const Body2D*>(fixture.GetBody()->GetUserData().pointer);
    return body && body->kind == Body2D::Kind::Dynamic;
}

void PutWhereItIs(b2Body& body, const SceneObject& object) {
    body.SetTransform(ToBox(object.GetPosition()), AngleOf(object));
    body.SetAwake(true);
}

}  // namespace

World2D& World2D::Get() {
    // The world is never destroyed, because bodies may still use it while the program ends.
    static World2D& world = *new World2D;
    return world;
}

World2D::World2D() : world_(ToBox(Space2D::gravity)) {
    world_.SetContactListener(this);
    steps_ = World::Get().fixedStep.Subscribe([this] { Step(); });
}

Collider2D& World2D::Of(const b2Fixture& fixture) {
    return *reinterpret_cast<Collider2D*>(const_cast<b2Fixture&>(fixture).GetUserData().pointer);
}

// ---------------------------------------------------------------- Adding and removing bodies

void World2D::Add(Body2D& body) {
    const SceneObject& object = body.GetObject();
    b2BodyDef rules;
    // Kinematic bodies are dynamic here too; no gravity, no turning and the huge mass set in
    // Add(Collider2D&) keep them from being pushed about.
    rules.type = b2_dynamicBody;
    rules.position = ToBox(object.GetPosition());
    rules.angle = AngleOf(object);
    rules.linearDamping = body.drag;
    rules.fixedRotation = !body.canTurn || body.kind == Body2D::Kind::Kinematic;
    rules.gravityScale = body.kind == Body2D::Kind::Dynamic ? body.gravity : 0;
    rules.linearVelocity = ToBox(body.velocity_);
    rules.bullet = true;  // so that fast small things don't go through thin ones
    rules.userData.pointer = reinterpret_cast<std::uintptr_t>(&body);
    body.body_ = world_.CreateBody(&rules);
    body.moves_ = object.GetMoves();
    bodies_.push_back(&body);
    // Colliders may have been added before this body, alone or on a body higher up. Those that now
    // belong to this one are told to change over.
    for (Collider2D* collider : object.FindComponents<Collider2D>(false))
        if (collider->fixture_ && collider->GetObject().FindComponentAbove<Body2D>() == &body)
            collider->Changed();
}

void World2D::Remove(Body2D& body) {
    const std::vector<Collider2D*> colliders = body.GetObject().FindComponents<Collider2D>(false);
    // Destroying the body frees its fixtures, so the colliders have to let go of them first.
    for (b2Fixture* fixture = body.body_->GetFixtureList(); fixture; fixture = fixture->GetNext())
        Of(*fixture).fixture_ = nullptr;
    // body_ is null before the colliders are added again below, so Add finds no body and gives
    // them static ones.
    world_.DestroyBody(std::exchange(body.body_, nullptr));
    std::erase(bodies_, &body);
    // Colliders that are still active stay where they are, but without this body.
    for (Collider2D* collider : colliders)
        if (collider->IsActive() && !collider->fixture_) Add(*collider);
}

void World2D::Add(Collider2D& collider) {
    const SceneObject& object = collider.GetObject();
    Body2D* owner = object.FindComponentAbove<Body2D>();
    b2Body* body = owner ? owner->body_ : nullptr;
    if (!body) {
        b2BodyDef rules;
        rules.position = ToBox(object.GetPosition());
        rules.angle = AngleOf(object);
        body = collider.ownBody_ = world_.CreateBody(&rules);
        collider.moves_ = object.GetMoves();
        alone_.push_back(&collider);
    }
    const vec2 scale(glm::abs(object.GetScale()));
    // Box2D wants shapes relative to their body, so the centre goes from the object to the world
    // and then into the body, and the box below gets only the difference of the angles.
    const vec2 middle = FromBox(body->GetLocalPoint(ToBox(object.ToWorld(vec3(collider.centre, 0)))));
    b2CircleShape circle;
    circle.m_p = ToBox(middle);
    // A circle can't be stretched, so the larger scale counts: radius .5 at scale (2, 1) becomes
    // 1.
    circle.m_radius = collider.radius * std::max(scale.x, scale.y);
    b2PolygonShape box;
    // A box without thickness has no area, which Box2D can't use; a size of 1 by 0 becomes half
    // sizes of .5 and .005.
    const vec2 half = glm::max(collider.size * scale / 2.f, vec2(.005f));
    box.SetAsBox(half.x, half.y, ToBox(middle), AngleOf(object) - body->GetAngle());
    b2FixtureDef rules;
    rules.shape = collider.shape == Collider2D::Shape::Circle ? static_cast<b2Shape*>(&circle) : &box;
    rules.isSensor = collider.trigger;
    rules.density = 1;
    rules.restitution = collider.bounce;
    rules.friction = collider.friction;
    rules.userData.pointer = reinterpret_cast<std::uintptr_t>(&collider);
    collider.fixture_ = body->CreateFixture(&rules);
    if (!owner || !owner->body_) return;
    // CreateFixture has just worked out the mass from the density of the fixtures. It is scaled to
    // the mass wanted for the whole body, however many colliders it has: 2 becomes 10 if the
    // inertia is multiplied by 5 along with it.
    b2MassData mass;
    body->GetMassData(&mass);
    const float wanted = owner->kind == Body2D::Kind::Dynamic ? std::max(owner->mass, .0001f) : 1e9f;
    mass.I *= wanted / std::max(mass.mass, 1e-6f);
    mass.mass = wanted;
    // Box2D gives no inertia to a body that can't turn.
    if (mass.I <= 0) mass.I = wanted;
    body->SetMassData(&mass);
}

void World2D::Remove(Collider2D& collider) {
    // Destroying a collider's own body frees the fixture with it, so only a fixture on a shared
    // body is destroyed by itself.
    if (collider.ownBody_) {
        world_.DestroyBody(std::exchange(collider.ownBody_, nullptr));
        std::erase(alone_, &collider);
    } else if (collider.fixture_) {
        collider.fixture_->GetBody()->DestroyFixture(collider.fixture_);
    }
    collider.fixture_ = nullptr;
}

// ---------------------------------------------------------------- Moving the bodies

b2World& World2D::Fresh() {
    for (Body2D* body : bodies_)
        if (body->moves_ != body->GetObject().GetMoves()) {
            PutWhereItIs(*body->body_, body->GetObject());
            body->moves_ = body->GetObject().GetMoves();
        }
    for (Collider2D* collider : alone_)
        if (collider->moves_ != collider->GetObject().GetMoves()) {
            PutWhereItIs(*collider->ownBody_, collider->GetObject());
            collider->moves_ = collider->GetObject().GetMoves();
        }
    return world_;
}

void World2D::Step() {
    // Contacts can end when the last body is removed, so waiting news is still told when no bodies
    // are left.
    if (bodies_.empty() && news_.empty()) return;
    Fresh();
    // Set again before each step, because contacts may have changed the velocity during the last
    // one.
    for (Body2D* body : bodies_)
        if (body->kind == Body2D::Kind::Kinematic) body->body_->SetLinearVelocity(ToBox(body->velocity_));
    world_.Step(Time::fixedStep, 8, 3);
    for (Body2D* body : bodies_) {
        SceneObject& object = body->GetObject();
        // A sleeping body hasn't moved, so its object is left alone.
        if (!body->body_->IsAwake()) continue;
        // Box2D knows no depth, so the object keeps its own z.
        object.SetPosition(vec3(FromBox(body->body_->GetPosition()), object.GetPosition().z));
        if (body->canTurn && body->kind == Body2D::Kind::Dynamic)
            object.SetTurn(glm::angleAxis(body->body_->GetAngle(), vec3(0, 0, 1)));
        // Remembers the move just made here; otherwise Fresh would take it for one from outside
        // and reset the body.
        body->moves_ = object.GetMoves();
    }
    TellNews();
}

// Box2D enables contacts anew in each step, so this has to be said each time. The two pass through
// each other, but the beginning and end of the contact are still noted.
void World2D::PreSolve(b2Contact* contact, const b2Manifold*) {
    if (!IsPushed(*contact->GetFixtureA()) && !IsPushed(*contact->GetFixtureB())) contact->SetEnabled(false);
}

// Only collects, because Box2D is locked during these calls and listeners may want to add or
// remove bodies. Each contact makes one entry per collider, and in both the normal points from the
// other collider towards the one that is told.
void World2D::Note(b2Contact& contact, bool begins) {
    b2WorldManifold where;
    const int points = begins ? contact.GetManifold()->pointCount : 0;
    if (points) contact.GetWorldManifold(&where);
    Collider2D *a = &Of(*contact.GetFixtureA()), *b = &Of(*contact.GetFixtureB());
    const bool trigger = contact.GetFixtureA()->IsSensor() || contact.GetFixtureB()->IsSensor();
    for (const float side : {-1.f, 1.f}) {  // the normal points from a to b
        News one{begins, trigger, a, {b, &b->GetObject(), {}}};
        for (int i = 0; i < points; ++i)
            one.collision.contacts.push_back({FromBox(where.points[i]), FromBox(where.normal) * side});
        news_.push_back(std::move(one));
        std::swap(a, b);
    }
}

void World2D::TellNews() {
    // Takes the list away first, so that contacts that end because of a listener go into a new
    // list for the next step.
    const std::vector<News> news = std::exchange(news_, {});
    for (const News& one : news) {
        if (!one.whom) continue;
        // If the collider is part of a body, also tell the components of the body's object.
        const Body2D* body = one.whom->GetObject().FindComponentAbove<Body2D>();
        // References instead of plain pointers, because one listener may destroy another; each is
        // checked again just before its call.
        std::vector<Ref<Component>> listeners;
        for (const auto& component : one.whom->GetObject().GetComponents())
            listeners.push_back(component.get());
        if (body && &body->GetObject() != &one.whom->GetObject())
            for (const auto& component : body->GetObject().GetComponents())
                listeners.push_back(component.get());
        for (const Ref<Component>& listener : listeners)
            if (listener && one.collision.other)
                Guarded(
                    [&] {
                        if (one.trigger)
                            (*listener.*(one.begins ? &Component::OnTriggerEnter2D
                                                    : &Component::OnTriggerExit2D))(one.collision);
                        else
                            (*listener.*(one.begins ? &Component::OnCollisionEnter2D
                                                    : &Component::OnCollisionExit2D))(one.collision);
                    },
                    [&] { return listener->Path(); });
    }
}

}  // namespace platform
