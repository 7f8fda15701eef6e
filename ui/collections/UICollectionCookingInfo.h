// One recipe on the shelf.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_receta;
}  // namespace DAO
class UICookingCollection;

class UICollectionCookingInfo : public platform::Component {
public:
    DAO::Cocina_receta* receta = nullptr;
    platform::Ref<UICookingCollection> parent;
    void Init(UICookingCollection& parent, DAO::Cocina_receta& receta);
    void initialize();
    void InitializePhoto();
    void OnOK();
    void CloseScreen();
    void OpenSellMenu();
};
