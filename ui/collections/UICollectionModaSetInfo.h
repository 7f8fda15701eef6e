// One outfit on the shelf.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Moda_set;
}  // namespace DAO
class UICollectionModaSet;

class UICollectionModaSetInfo : public platform::Component {
public:
    DAO::Moda_set* moda_set = nullptr;
    platform::Ref<UICollectionModaSet> parent;
    void Init(UICollectionModaSet& parent, DAO::Moda_set& set);
    void initialize();
    void InitializePhoto();
    void OnOK();
    void CloseScreen();
    void OpenSellMenu();
};
