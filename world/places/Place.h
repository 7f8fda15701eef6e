// A place outside the house. Each such scene has one: it brings its people, and leads home at the end.
#pragma once
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class Place : public platform::Component {
public:
    virtual platform::Routine cSetup();
    virtual platform::Routine cEnd();
    bool HasEnded() const { return _hasended; }
    platform::Routine WaitRecordVideoToEnd();

    bool _hasended = false;
};
