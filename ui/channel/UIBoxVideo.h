// One video in the channel's list.
#pragma once
#include "data/Link.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}
namespace DAO {
struct Video;
}
class UIGenericScreen;
class UIStrikeResolvePopup;

class UIBoxVideo : public platform::Component {
public:
    void Init(DAO::Video& vid, platform::Ref<UIStrikeResolvePopup> popup,
              platform::Ref<UIGenericScreen> parent, platform::Ref<platform::SceneObject> strikeHint);
    void OnStrikeButtonClick();
    void OnVideoClick();

    DAO::Link<DAO::Video> video;

    void OnPointerEnter(platform::PointerEvent& event) override;
    void OnPointerExit(platform::PointerEvent& event) override;
    void OnDisable() override;
};
