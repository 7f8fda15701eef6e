// Where a thing or a piece of it is while somebody uses it: its object's place, as seen from a joint of
// theirs. Without a joint, it stands before them; without a piece, all of it does.
//     <HandHold piece="hook_extern1" joint="grip_r"/>
#pragma once
#include <string>

#include "platform/scene/Component.h"

class HandHold : public platform::Component {
public:
    // Puts all things there that have a HandHold below `holder`. What is a piece has gone into the user's
    // hands already.
    static void ApplyAll(platform::SceneObject& holder, platform::SceneObject& user);
    // Where all of it stands before its user; none if only pieces are held.
    static const platform::SceneObject* FindStand(const platform::SceneObject& holder);

    std::string piece, joint;

private:
    void Apply(platform::SceneObject& holder, platform::SceneObject& user) const;
};
