// The bubble over a head that tells how somebody feels. UIBubble draws it.
#pragma once
#include "platform/scene/Component.h"

class Bubble : public platform::Component {
public:
    static constexpr int SPRITE_BOOSTED = 0, SPRITE_COURSE = 1, SPRITE_HAPPY = 2, SPRITE_SAD = 8,
                         SPRITE_ENERGY_LOW = 9, SPRITE_ENERGY_ZERO = 10, SPRITE_SLEEPING = 11,
                         SPRITE_YAWN = 12, SPRITE_VIDEO_PREPROD_POSTPROD = 13, SPRITE_HUNGRY = 14,
                         SPRITE_FURIOUS = 15, SPRITE_WHISTLE = 16, SPRITE_SHAME = 17,
                         SPRITE_VIDEO_WORKING = 18, SPRITE_VIDEO_FINISH = 19, SPRITE_HEART = 20,
                         SPRITE_FLIRT = 21, SPRITE_HEART_BREAK = 22, SPRITE_SHOPPING = 23, SPRITE_PARCEL = 24;

    virtual void SetOnce(int id, float lifetime) = 0;  // seconds; what stands there goes first
    virtual bool IsVisible(int id) const = 0;          // -1: whatever it shows
    virtual void CompleteIn() = 0;
    virtual void CompleteHide() = 0;  // at once
};
