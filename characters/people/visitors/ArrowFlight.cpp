// The Archery Club's rubber arrow: it is shot on their lawn, flies in through the window and sticks to the
// monitor. ArrowPrefabsEventListener changes the room and the computer.
#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/avatar/PlayerCustomizer.h"
#include "characters/people/visitors/ArrowPrefabsEventListener.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "services/sound/SoundManager.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TMonitor.h"

using namespace platform;

static constexpr Props::Hold bowInHand{{0, 0, 0}, {90, 0, 0}};

class ArrowFlight : public Component {
public:
    void Start() override {
        // The arrow, the cameras and the archer are placed relative to the monitor, so move them all there.
        if (const TMonitor* monitor = FindThing<TMonitor>()) {
            GetObject().SetPosition(monitor->GetObject().GetPosition());
            GetObject().SetTurn(monitor->GetObject().GetTurn());
        }
        StartRoutine(Play());
    }

    Ref<SceneObject> arrow;  // where it sticks in the end
    Ref<SceneObject> archer, bow, clubCamera, roomCamera;
    float distance = 3, seconds = .4f;

private:
    Routine Play() {
        constexpr float aims = 2.1f, quiet = .5f, wobbles = 1.6f;  // seconds
        ArrowPrefabsEventListener& room = GetObject().NeedComponent<ArrowPrefabsEventListener>();
        const vec3 end = arrow->GetPosition(), start = end - arrow->GetForward() * distance;
        const quat aim = arrow->GetLocalTurn();
        Show(arrow, false);
        room.OnHideUI();
        room.RemoveGlass();
        const PlayerCustomizer& body = archer->NeedComponent<PlayerCustomizer>();
        Props::Put(*bow, *body.bipedBones->handBoneL, bowInHand);
        body.CurrentAnimatorRoot()->SetTrigger("shoot");
        co_await Seconds(aims);
        Show(clubCamera, false);
        Show(roomCamera, true);
        co_await Seconds(quiet);

        Show(arrow, true);
        SoundManager::playSound("arrow_flies");
        for (float t = 0; t < 1; t += Time::Delta() / seconds) {
            arrow->SetPosition(glm::mix(start, end, t));
            co_await NextFrame();
        }
        arrow->SetPosition(end);
        SoundManager::playSound("arrow_sticks");
        for (float t = 0; t < wobbles; t += Time::Delta()) {
            arrow->SetLocalTurn(aim *
                                glm::angleAxis(.25f * std::sin(32 * t) * std::exp(-3 * t), vec3(1, 0, 0)));
            co_await NextFrame();
        }
        room.ShowGlass();
        room.OnShowUI();
        room.OnAnimationArrowShoot();
        room.OnAnimationFinished();
    }
};

COMPONENT(ArrowFlight, arrow, archer, bow, clubCamera, roomCamera, distance, seconds)
