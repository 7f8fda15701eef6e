// In a close-up, whoever stands between the camera and those whom it shows fades, as walls do. So does a
// parcel, or a lamp that no view could avoid. They come back when they are no longer in the way, or when the
// close-up is over.
#pragma once
#include <span>
#include <vector>

#include "characters/camera/LeftOut.h"
#include "platform/core/Math.h"

class FadeObject;

class ClearSight {
public:
    using Shown = std::span<const platform::Ref<const platform::SceneObject>>;

    void Begin(platform::vec3 eye, Shown shown);  // from where they will be seen
    void Step(platform::vec3 eye, Shown shown);   // once in each frame; `shown` is empty if it is over
    // Call this in each frame, also while the camera flies there and back, because a backdrop may come
    // between.
    void FadeWalls(platform::vec3 camera, Shown shown);
    void ShowAllAtOnce();                                       // for a cut to another camera
    float ShareSeenOf(const platform::SceneObject& one) const;  // 0: not at all, 1: as always

private:
    struct Hidden : LeftOut {
        using LeftOut::LeftOut;
        float secondsAside = 0;  // since they were last in the way
    };
    void FindThings(platform::vec3 eye, Shown shown);
    void HideWhoeverIsInTheWay(platform::vec3 eye, Shown shown);
    void Hide(const platform::SceneObject& one);

    std::vector<Hidden> hidden_;                                      // and those who are just fading
    std::vector<platform::Ref<const platform::SceneObject>> crowd_;   // extras who could be in the way
    std::vector<platform::Ref<const platform::SceneObject>> things_;  // in the way of the view from `eye_`
    std::vector<platform::Ref<FadeObject>> furniture_;  // as well, but it knows itself how to fade
    std::vector<platform::Ref<FadeObject>> walls_;      // all walls, backdrops and stairs
    platform::vec3 eye_{0};
};
