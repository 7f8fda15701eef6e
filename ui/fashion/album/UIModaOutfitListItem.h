// One outfit.
#pragma once
#include <cstdint>
#include <functional>

#include "platform/scene/Component.h"

namespace platform {
class Button;
}  // namespace platform
namespace DAO {
struct Moda_set;
}  // namespace DAO
class UIModaOutfitAlbum;

class UIModaOutfitListItem : public platform::Component {
public:
    DAO::Moda_set* ModaSet = nullptr;
    platform::Ref<platform::Button> MainButton;
    std::int64_t GetOutfitId() const;  // -1: none
    virtual void Init(DAO::Moda_set& set, UIModaOutfitAlbum* album = nullptr,
                      std::function<void()> callback = {});
    void FillData();
    void OnOpenUIOutfitInformation();
};
