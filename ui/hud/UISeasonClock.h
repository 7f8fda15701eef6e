// A dial that turns with the year and lights the season of fashion.
#pragma once
#include "platform/scene/Component.h"

enum class ModaSeason : int;

class UISeasonClock : public platform::Component {
public:
    static constexpr float ACTIVE_ALPHA = 1, DEACTIVE_ALPHA = .3f;

    float GetAngle(int dayOfYear) const;
    void SetAngle(float degrees);
    void UpdateRotation(int dayOfYear, ModaSeason season);
    void UpdateSeasonUI(ModaSeason season);

    void OnEnable() override;
    void OnDisable() override;
};
