// A game as one sees it being played: its scenery, and its heroes, who hop. It hangs before the glass of a
// television or a monitor.
#pragma once
#include <vector>

#include "platform/scene/Component.h"

class TObject;
namespace DAO {
struct Gaming_game;
}
namespace platform {
class Renderer;
class SpriteRenderer;
}  // namespace platform

class PlayedGame : public platform::Component {
public:
    static PlayedGame& Show(const DAO::Gaming_game& game, const TObject& screen);

    platform::Ref<platform::SpriteRenderer> scenery, hero, sidekick;  // set by its template
    void LateUpdate() override;

private:
    platform::Ref<platform::Renderer> screen_;
};
