// Four garments of one kind, one of them right.
#pragma once
#include <array>
#include <vector>

#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class UIClothImage;
enum class ClothType : int;
namespace DAO {
struct Cloth_item;
}  // namespace DAO
namespace platform {
class Button;
class Label;
}  // namespace platform

class UIModaMiniGameWearingItem : public platform::Component {
public:
    void Awake() override;
    void Init(const DAO::Cloth_item& cloth_base);
    void BeginAtFirst();  // keys and gamepad do

    ClothType tipo{};

    // ---- Set by its template, one for each place.
    platform::Ref<platform::Label> question;
    std::vector<platform::Ref<platform::Button>> clothesButtons;
    std::vector<platform::Ref<UIClothImage>> clothesImages;
    std::vector<Node> goodBoxes, badBoxes;
    std::vector<platform::Ref<platform::Label>> pointsGoodBoxes;

private:
    void Fill(std::size_t place, const DAO::Cloth_item& cloth);
    void clothClicked(int num);
    void setSpriteResult(int num);
    platform::Routine Judge(int num);

    std::array<const DAO::Cloth_item*, 4> items{};
    bool clicado = false;
    int PosicionBuena = 0;
};
