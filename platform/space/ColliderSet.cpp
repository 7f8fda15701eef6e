#include "platform/space/ColliderSet.h"

#include "platform/core/Log.h"
#include "platform/scene/World.h"
#include "platform/space/Collider.h"
#include "platform/space/ColliderBody.h"

namespace platform {

struct ColliderSet::Bullet {
    btDefaultCollisionConfiguration rules;
    btCollisionDispatcher dispatcher{&rules};
    btDbvtBroadphase broadphase;
    btCollisionWorld world{&dispatcher, &broadphase, &rules};
};

ColliderSet& ColliderSet::Get() {
    // This is never destroyed, because colliders of static objects still use it at the end.
    static ColliderSet& set = *new ColliderSet;
    return set;
}

ColliderSet::ColliderSet() : bullet_(std::make_unique<Bullet>()) {
    bullet_->world.setForceUpdateAllAabbs(false);
    steps_ = World::Get().fixedStep.Subscribe([this] { TellTriggers(); });
}

Collider& ColliderSet::Of(const btCollisionObject& object) {
    return *static_cast<Collider*>(object.getUserPointer());
}

void ColliderSet::Add(Collider& collider) {
    ColliderBody& body = *collider.body_;
    body.MakeShape(collider);
    body.Place(collider);
    body.object.setUserPointer(&collider);
    bullet_->world.addCollisionObject(&body.object);
    all_.push_back(&collider);
    ++changes_;
}

void ColliderSet::Remove(Collider& collider) {
    bullet_->world.removeCollisionObject(&collider.body_->object);
    std::erase(all_, &collider);
    ++changes_;
}

btCollisionWorld& ColliderSet::Fresh() {
    for (Collider* collider : all_) {
        ColliderBody& body = *collider->body_;
        const SceneObject& object = collider->GetObject();
        if (body.moves == object.GetMoves()) continue;
        if (glm::distance(glm::abs(object.GetScale()), body.scale) > 1e-4f) body.MakeShape(*collider);
        body.Place(*collider);
        bullet_->world.updateSingleAabb(&body.object);
        ++changes_;
    }
    return bullet_->world;
}

std::uint32_t ColliderSet::GetChanges() {
    Fresh();
    return changes_;
}

std::vector<Collider*> ColliderSet::FindTouching(btCollisionObject& object) {
    struct Touching : btCollisionWorld::ContactResultCallback {
        const btCollisionObject* self;
        std::vector<Collider*> found;
        btScalar addSingleResult(btManifoldPoint& point, const btCollisionObjectWrapper* a, int, int,
                                 const btCollisionObjectWrapper* b, int, int) override {
            const btCollisionObject* other =
                a->getCollisionObject() == self ? b->getCollisionObject() : a->getCollisionObject();
            Collider* collider = &Of(*other);
            if (point.getDistance() <= 0 && std::find(found.begin(), found.end(), collider) == found.end())
                found.push_back(collider);
            return 0;
        }
    } touching;
    touching.self = &object;
    Fresh().contactTest(&object, touching);
    return std::move(touching.found);
}

void ColliderSet::TellTriggers() {
    if (std::none_of(all_.begin(), all_.end(), [](Collider* collider) { return collider->trigger; })) return;
    const bool changed = GetChanges() != std::exchange(toldChanges_, changes_);
    enum Kind { Enter, Stay, Exit };
    struct News {
        Kind kind;
        Ref<Collider> trigger, other;
    };
    std::vector<News> news;
    for (Collider* trigger : all_) {
        if (!trigger->trigger) continue;
        std::vector<Ref<Collider>>& inside = trigger->body_->inside;
        if (changed) {
            std::vector<Collider*> now = FindTouching(trigger->body_->object);
            std::erase_if(now, [&](Collider* other) { return &other->GetObject() == &trigger->GetObject(); });
            for (const Ref<Collider>& other : inside)
                if (other && std::find(now.begin(), now.end(), other.Get()) == now.end())
                    news.push_back({Exit, trigger, other});
            for (Collider* other : now)
                news.push_back({std::find(inside.begin(), inside.end(), other) == inside.end() ? Enter : Stay,
                                trigger, other});
            inside.assign(now.begin(), now.end());
        } else {
            for (const Ref<Collider>& other : inside) news.push_back({Stay, trigger, other});
        }
    }
    const auto tell = [](const Ref<Collider>& whom, Kind kind, const Ref<Collider>& about) {
        if (!whom) return;
        std::vector<Ref<Component>> listeners;
        for (const auto& component : whom->GetObject().GetComponents()) listeners.push_back(component.get());
        for (const Ref<Component>& listener : listeners)
            if (listener && about)
                Guarded(
                    [&] {
                        if (kind == Enter)
                            listener->OnTriggerEnter(*about);
                        else if (kind == Stay)
                            listener->OnTriggerStay(*about);
                        else
                            listener->OnTriggerExit(*about);
                    },
                    [&] { return listener->Path(); });
    };
    for (const News& one : news) {
        tell(one.trigger, one.kind, one.other);
        if (one.other && !one.other->trigger)
            tell(one.other, one.kind, one.trigger);  // unless it is a trigger, which hears of this by itself
    }
}

}  // namespace platform
