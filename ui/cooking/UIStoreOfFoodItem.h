// One place of the pantry.
#pragma once
#include "platform/scene/Component.h"

namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_ingrediente_owned;
}  // namespace DAO
class UIDragHandler;

class UIStoreOfFoodItem : public platform::Component {
public:
    platform::Ref<UIDragHandler> dragHandler;
    DAO::Cocina_ingrediente_owned* ingredientOwned = nullptr;
    const DAO::Cocina_ingrediente_data* ingredientData = nullptr;
    int amountSlot = 0;
    void Init(DAO::Cocina_ingrediente_owned& owned, int amountSlot);
    void InitEmpty();
    void DefaultUI();
    void FillData();
    void ShowWeight();
    void ShowTooWeight();
    void setActive(bool active);
    bool changeQuantity(int c);
    DAO::Cocina_ingrediente_owned* GetIngredienteOwned() const { return ingredientOwned; }
    void OnButtonClick();
    void OnEnter();
    void AddIngredientFromUICrearReceta();
    void DeleteSlotFromUIDespensa();
};
