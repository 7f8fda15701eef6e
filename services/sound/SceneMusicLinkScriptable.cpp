#include "services/sound/SceneMusicLinkScriptable.h"

#include "platform/core/Unbuilt.h"

std::string SceneMusicLinkScriptable::SceneMusicLink::GetMusicName() const {
    return UNBUILT;
}
std::shared_ptr<SceneMusicLinkScriptable> SceneMusicLinkScriptable::Load(std::string_view path) {
    return UNBUILT;
}
std::optional<std::string> SceneMusicLinkScriptable::GetMusicName(std::string_view scene_name) const {
    return UNBUILT;
}
