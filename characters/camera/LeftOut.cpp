#include "characters/camera/LeftOut.h"

#include <algorithm>

#include "platform/core/Time.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

LeftOut::LeftOut(const SceneObject& whole) : whole(whole), veil_(std::make_shared<Veil>()) {}

void LeftOut::Fade(float wantedShare, float perSecond) {
    const float step = perSecond * Time::RealDelta();
    if (share < 1 || wantedShare < 1) Show(std::clamp(wantedShare, share - step, share + step));
}

void LeftOut::Show(float newShare) {
    share = newShare;
    *veil_ = {share, share > .5f};
    if (!whole || share == 1) return;
    // Do this in each frame, because somebody may have taken something into their hand.
    for (Renderer* part : whole->FindComponents<Renderer>()) part->Cover(veil_);
}
