// An outfit worn by the player's Vidstar, with its garments around.
#pragma once
#include "platform/scene/Component.h"
#include "ui/fashion/workshops/LivePlayer.h"

namespace platform {
class Image;
class SceneObject;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Moda_set;
}  // namespace DAO
class UIModaOutfitListItem;

class UIModaOutfitInfo : public platform::Component {
public:
    void Init(const DAO::Moda_set& outfit);

    // ---- Set by its template.
    platform::Ref<UIModaOutfitListItem> _outfitItem;
    platform::Ref<platform::Image> worn;
    platform::Ref<platform::SceneObject> ofHead, ofBody;  // where the garments lie
    void OnDisable() override;

private:
    void CreateCloth(const DAO::Cloth_item& cloth);
    LivePlayer model_;
};
