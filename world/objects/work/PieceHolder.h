// The pieces of a tool or an instrument that people take into their hands: one named "hook_extern1" goes to
// the character's HookExtern1, and so on.
//     pieces_.GiveToHands(GetObject(), *character);   ...   pieces_.TakeBack();
#pragma once
#include <vector>

#include "services/utilities/TransformCopy.h"
#include "world/SceneRefs.h"

class PieceHolder {
public:
    // Remembers where everything is, and gives the named pieces away. False if it has no pieces.
    bool GiveToHands(platform::SceneObject& root, PlayerStateManager& character);
    void TakeBack();                                                        // everything is where it was
    std::vector<Node> FindPieces(const platform::SceneObject& root) const;  // wherever they are now

    static void PutExactly(platform::SceneObject& thing, platform::SceneObject& hook);
    // There, in its own size, and visible.
    static void SetUp(platform::SceneObject& thing, platform::SceneObject& place);

private:
    struct Place {
        Node thing, parent;
        int index = 0;
        TransformCopy at;
    };
    void Remember(platform::SceneObject& root);

    std::vector<Place> places_;
};
