#include "characters/animation/ChangesHands.h"

#include "characters/avatar/BipedBones.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/core/Tween.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(ChangesHands)

static TransformCopy PlaceInWorld(const SceneObject& thing) {
    TransformCopy place;
    place.pos = thing.GetPosition(), place.rot = thing.GetTurn(), place.size = thing.GetScale();
    return place;
}

static const Animator* BodyThatHolds(const SceneObject& thing) {
    const auto* const bones = thing.FindComponentAbove<BipedBones>();
    return bones ? bones->GetObject().FindComponentAbove<Animator>() : nullptr;
}

void ChangesHands::Softly(const Things& things, const std::function<void()>& move, float seconds,
                          std::optional<vec3> around) {
    std::vector<TransformCopy> before;
    const Animator* giver = nullptr;
    for (const Ref<SceneObject>& thing : things) {
        if (ChangesHands* last = thing->GetComponent<ChangesHands>()) last->Destroy();
        before.push_back(PlaceInWorld(*thing));
        if (!giver) giver = BodyThatHolds(*thing);
    }
    move();
    for (std::size_t i = 0; i < things.size(); ++i) {
        SceneObject* const thing = things[i].Get();
        if (!thing || !thing->GetParent() || glm::distance(thing->GetPosition(), before[i].pos) < .001f)
            continue;
        ChangesHands& way = thing->AddComponent<ChangesHands>();
        way.from_ = before[i], way.to_ = TransformCopy(*thing);
        way.around_ = around;
        way.parent_ = thing->GetParent();
        way.mover_ = giver ? giver : BodyThatHolds(*thing);
        way.seconds_ = seconds;
        way.Show();
    }
}

void ChangesHands::LateUpdate() {
    passed_ += Time::Delta() * (mover_ ? mover_->speed : 1);
    if (GetObject().GetParent() != parent_.Get()) return Destroy();  // something else holds it now
    Show();
    if (passed_ >= seconds_) Destroy();
}

void ChangesHands::Show() {
    SceneObject& thing = GetObject();
    const float part = Eased(Ease::InOutQuad, std::min(passed_ / seconds_, 1.f));
    const vec3 from = parent_->ToLocal(from_.pos), to = to_.pos,
               bend = around_ ? parent_->ToLocal(*around_) : glm::mix(from, to, .5f);
    thing.SetLocalPosition(glm::mix(glm::mix(from, bend, part), glm::mix(bend, to, part), part));
    thing.SetLocalTurn(glm::slerp(glm::inverse(parent_->GetTurn()) * from_.rot, to_.rot, part));
    thing.SetLocalScale(glm::mix(from_.size / parent_->GetScale(), to_.size, part));
}
