// A place outside the house. Each such scene has one: it brings its people, and leads home at the end.
#pragma once
#include <optional>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class Place : public platform::Component {
public:
    virtual platform::Routine cSetup();
    virtual platform::Routine cEnd();
    virtual std::optional<float> SecondsPerDay() const { return {}; }  // none: as at home
    bool HasEnded() const { return _hasended; }
    platform::Routine WaitRecordVideoToEnd();

    bool _hasended = false;
};
