// One effect that the editor offers.
#pragma once
#include "data/Link.h"
#include "platform/scene/Component.h"

namespace DAO {
struct Video_editor_effects;
}  // namespace DAO
class VideoEditManager;

class UIVideoEditorEffectsItem : public platform::Component {
public:
    void FillData(const DAO::Video_editor_effects& row, VideoEditManager& editor);
    bool isAvailable() const;
    void CheckCanBuy();
    void ButtonClick();

    DAO::Link<const DAO::Video_editor_effects> effectData;
    platform::Ref<VideoEditManager> editor;
    bool active = false;  // on the strip
};
