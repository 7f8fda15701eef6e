// All colliders that are switched on, as Bullet knows them. Space.h asks it.
#pragma once
#include <memory>
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Math.h"
#include "platform/core/Ref.h"

class btCollisionObject;
class btCollisionWorld;

namespace platform {

class Collider;
struct ColliderBody;

class ColliderSet {
public:
    static ColliderSet& Get();

    void Add(Collider& collider);
    void Remove(Collider& collider);
    btCollisionWorld& Fresh();  // with everything where it is now
    const std::vector<Collider*>& GetAll() const { return all_; }
    static Collider& Of(const btCollisionObject& object);
    std::vector<Collider*> FindTouching(btCollisionObject& object);
    std::uint32_t GetChanges();  // grows when something moved, came or went

private:
    ColliderSet();
    void TellTriggers();

    struct Bullet;
    std::unique_ptr<Bullet> bullet_;
    std::vector<Collider*> all_;
    std::uint32_t changes_ = 0, toldChanges_ = 0;
    Subscription steps_;
};

}  // namespace platform
