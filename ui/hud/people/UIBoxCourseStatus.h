// How far somebody is with a course, a song, a recipe, an outfit or a dye.
#pragma once
#include <cstdint>

#include "platform/scene/Component.h"

class UIBoxCourseStatus : public platform::Component {
public:
    void Show(std::int64_t vidstarId);
    void Hide();

    void Start() override;
    void Update() override;
};
