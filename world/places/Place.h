// A place outside the house. Each such scene has one: it brings its people, and leads home at the end.
#pragma once
#include <optional>
#include <string_view>

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Event;
}

class Place : public platform::Component {
public:
    virtual platform::Routine cSetup();
    virtual platform::Routine cEnd();
    virtual std::optional<float> SecondsPerDay() const { return {}; }  // none: as at home
    virtual bool RunsOut() const { return false; }  // the evening ends by itself once its hours are over
    platform::Routine WaitRecordVideoToEnd();
    static bool IsRecordingHere();                // the star is filmed, by hand
    static void GoHome();                         // at once: the event is over
    static void MarkAttended(DAO::Event& event);  // or the calendar would send the player there again

protected:
    virtual std::string_view NextScene() const { return {}; }  // where the event goes on; empty: home
    static void HandOverGame();                                // to the scene that is loaded next

private:
    bool isLeaving_ = false;
};
