// Things in people's hands.
//     glass = Props::Take("vasotubo", bones->handBoneR);   ...   Props::GiveBack(glass);
#pragma once
#include <string_view>

#include "platform/core/Math.h"
#include "platform/core/Ref.h"

namespace platform {
class SceneObject;
}  // namespace platform

namespace Props {

using Node = platform::Ref<platform::SceneObject>;

struct Hold {  // how it lies in the hand, where that isn't simply upright
    platform::vec3 position{0}, degrees{0};
};
constexpr Hold upright, purse{{0, 0, 0}, {0, 90, 0}}, flowers{{0, 0, -.02f}, {51, -106, -109}},
    notebook{{-.018f, -.025f, .018f}, {53, -23, 69}}, pen{{-.017f, .009f, .006f}, {39, -95, -5}};

void Put(platform::SceneObject& thing, platform::SceneObject& hand, const Hold& hold = upright);
// Another one that looks the same; the thing itself stays where it is.
platform::SceneObject& PutCopy(const platform::SceneObject& thing, platform::SceneObject& hand);

// One of the scene's own props; none if it has no such prop, or there is no hand.
Node Take(std::string_view name, const Node& hand, const Hold& hold = upright);
void GiveBack(Node& prop);

}  // namespace Props
