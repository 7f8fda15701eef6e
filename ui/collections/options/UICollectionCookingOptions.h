// What kind of video to make of a recipe, and with which utensils.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "simulation/channel/ChannelDAO.h"

namespace platform {
class Label;
}  // namespace platform
namespace DAO {
struct Cocina_utensilio_data;
struct Vidstar_skill;
}  // namespace DAO
class UICollectionCookingInfo;
class UICookingCollection;

class UICollectionCookingOptions : public platform::Component {
public:
    void Init(UICookingCollection& parent, UICollectionCookingInfo& info,
              const ChannelDAO::VideosDone& numVideosRelation,
              std::vector<DAO::Cocina_utensilio_data*> ownedUtensilios,
              std::vector<DAO::Vidstar_skill*> skills);
    void initialize();
    void ButtonSelectReceta();
    void CheckUnlockeds();
    void ForceMultiplayer();
    void checkenableCreateButton();

    void OpenBox();
    void CloseBox();
    void SelectVideoType(int index);
    void videoTypeEnabling(int index, bool enabled);
    void setBoxColor(int index);

    void OpenPreparacionBox();
    void ClosePreparacionBox();
    void SelectPreparacionUtensilio(int index);
    void ChangeTitlePreparacion(platform::Ref<platform::Label> label);

    void OpenCoccionBox();
    void CloseCoccionBox();
    void SelectCoccionUtensilio(int index);
    void ChangeTitleCoccion(platform::Ref<platform::Label> label);
};
