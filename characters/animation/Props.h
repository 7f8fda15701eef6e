// Things in people's hands.
//     Props::Put(*gamepad, *bones->padBone, Props::gamepad);
#pragma once
#include "platform/core/Math.h"

namespace platform {
class SceneObject;
}  // namespace platform

namespace Props {

struct Hold {  // how it lies in the palm
    platform::vec3 position{0}, degrees{0};
};
constexpr Hold straight, gamepad{{.07f, .01f, .03f}, {20, 0, 0}}, purse{{0, -.02f, 0}, {0, 90, 0}},
    flowers{{0, .02f, .02f}, {30, 0, 0}};

void Put(platform::SceneObject& thing, platform::SceneObject& hand, const Hold& hold = straight);
// Another one that looks the same; the thing itself stays where it is.
platform::SceneObject& PutCopy(const platform::SceneObject& thing, platform::SceneObject& hand,
                               const Hold& hold = straight);

}  // namespace Props
