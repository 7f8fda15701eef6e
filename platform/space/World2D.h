// The flat world of Box2D behind Body2D and Collider2D. It moves on with every physics step.
#pragma once
#include <box2d/box2d.h>

#include <vector>

#include "platform/core/Event.h"
#include "platform/space/Body2D.h"

namespace platform {

class World2D : b2ContactListener {
public:
    static World2D& Get();

    void Add(Body2D& body);
    void Remove(Body2D& body);
    void Add(Collider2D& collider);
    void Remove(Collider2D& collider);
    b2World& Fresh();  // with everything where it is now
    static Collider2D& Of(const b2Fixture& fixture);

private:
    struct News {
        bool begins, trigger;
        Ref<Collider2D> whom;
        Collision2D collision;
    };
    World2D();
    void Step();
    void BeginContact(b2Contact* contact) override { Note(*contact, true); }
    void EndContact(b2Contact* contact) override { Note(*contact, false); }
    void PreSolve(b2Contact* contact, const b2Manifold* old) override;
    void Note(b2Contact& contact, bool begins);
    void TellNews();

    b2World world_;
    std::vector<Body2D*> bodies_;
    std::vector<Collider2D*> alone_;  // without a Body2D
    std::vector<News> news_;
    Subscription steps_;
};

}  // namespace platform
