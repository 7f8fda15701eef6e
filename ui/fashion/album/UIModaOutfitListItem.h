// One outfit: its photo, name, house, styles, seasons, colours and stars. On a button, one can open it.
#pragma once
#include <cstdint>
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class Image;
class Label;
class Panel;
class SceneObject;
class Stars;
}  // namespace platform
namespace DAO {
struct Moda_set;
}

class UIModaOutfitListItem : public platform::Component {
public:
    void Init(const DAO::Moda_set& set, std::function<void()> callback = {});

    // ---- Set by its template.
    platform::Ref<platform::Label> _setName;
    platform::Ref<platform::Image> _setImage, _brandImage, _firstStyleImage, _secondStyleImage,
        _firstSeasonImage, _secondSeasonImage;
    platform::Ref<platform::Panel> _setFirstColor, _setSecondColor;
    platform::Ref<platform::Stars> _starsImages;
    void Awake() override;

private:
    std::int64_t shown_ = 0;  // only its photo counts
    std::function<void()> callback_;
};
