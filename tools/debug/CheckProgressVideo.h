// Lets a video of a save gain its views again, and writes them down. The save has to lie in the saves folder
// of this run: nothing is written there.
#pragma once
#include <memory>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Button;
class Field;
class Label;
}  // namespace platform
class Engine;
class VideoMaker;

class CheckProgressVideo : public platform::Component {
public:
    CheckProgressVideo();
    ~CheckProgressVideo() override;
    void LoadSaveGame();
    void ParseVideo();

    // ---- Set by its template.
    platform::Ref<platform::Field> savegame, numvideo;  // a file's name, the id of a video
    platform::Ref<platform::Button> load, parse;
    platform::Ref<platform::Label> views;

    void Awake() override;
    void Update() override;

private:
    std::shared_ptr<VideoMaker> vm;
    std::shared_ptr<Engine> engine;
    bool processing = false;
    float start_time = 0;  // the replayed day
};
