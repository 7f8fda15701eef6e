// The example in platform/scene/README.md: a new component.
#include <doctest/doctest.h>

#include "platform/core/Time.h"
#include "platform/scene/Component.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Template.h"
#include "platform/scene/World.h"

using namespace platform;

class Spinner : public platform::Component {
public:
    float degreesPerSecond = 90;
    void Update() override;
};

COMPONENT(Spinner, degreesPerSecond)  // the name and the fields that templates can use

void Spinner::Update() {
    const float degrees = degreesPerSecond * Time::Delta();
    GetObject().SetLocalTurn(GetObject().GetLocalTurn() * TurnFromDegrees({0, degrees, 0}));
}

TEST_CASE("a component made by the recipe works in a template") {
    World::Get().Clear();
    const SceneObject& fan = World::Get().Add(
        ReadTemplate(R"(<Object name="Fan"><Spinner degreesPerSecond="200"/></Object>)", "fan.xml"));
    Time::Advance(.1f);
    World::Get().Update();
    CHECK(std::abs(fan.GetLocalTurn().y) > .1f);
    World::Get().Clear();
}
