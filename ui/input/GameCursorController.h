// Decides each frame what the cursor looks like: a hand over things, a turning arrow while the camera turns.
#pragma once
#include <vector>

#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"
#include "ui/input/GameCursor.h"

namespace platform {
class SceneObject;
}  // namespace platform

class GameCursorController : public platform::Component {
public:
    static platform::Ref<GameCursorController> instance;
    void setRotate(bool on) { rotate = on; }
    void setZoom(bool on) { zoom = on; }
    void Init();
    void Awake() override;
    void Start() override;
    void Update() override;

private:
    GameCursor::CursorType OverScene(const platform::SceneObject& thing);
    GameCursor::CursorType OverInterface(const platform::SceneObject& widget);
    void MovePad(GameCursor::CursorType before, GameCursor::CursorType now) const;
    bool fire = false, actionPressed = false, rotate = false, zoom = false, draging = false;
    std::vector<platform::Subscription> heard_;
};
