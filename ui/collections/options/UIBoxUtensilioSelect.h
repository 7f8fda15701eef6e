// One utensil to choose.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_utensilio_data;
}  // namespace DAO
class UICollectionCookingOptions;

class UIBoxUtensilioSelect : public platform::Component {
public:
    const DAO::Cocina_utensilio_data* utensilio = nullptr;
    void initPreparacion(const DAO::Cocina_utensilio_data& utensilio, UICollectionCookingOptions& uiBox,
                         bool isSelected, int index);
    void initCoccion(const DAO::Cocina_utensilio_data& utensilio, UICollectionCookingOptions& uiBox,
                     bool isSelected, int index);
    void initBase(const DAO::Cocina_utensilio_data& utensilio, UICollectionCookingOptions& uiBox,
                  bool isSelected, int index);
    void prepareUI();
    void onClickUtensilio();
    void setNotSelected();
    void showAdecuation(int adecuacion);
};
