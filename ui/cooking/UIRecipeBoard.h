// Where a recipe is put together: ingredients go from the pantry onto the board and back, by drag or by
// press.
#pragma once
#include <vector>

#include "platform/scene/Component.h"
#include "ui/cooking/RecipeBoard.h"

namespace platform {
class Button;
class Draggable;
class Image;
class Panel;
}  // namespace platform
class UIBonds;
class UIPantryShelves;
class UISelectedIngredientItem;
class UIStoreOfFoodItem;
class UIWeight;

class UIRecipeBoard : public platform::Component {
public:
    static int Talent();  // that the player's star has for more ingredients: 1 to 3
    void Open();          // nothing lies on it yet
    void Lay(const std::vector<std::int64_t>& ingredients);  // place by place, as far as they are there
    std::vector<std::int64_t> Laid() const;                  // the same; -1: none
    void SetGastronomia(std::int64_t gastronomia);
    void ResetIngredientsStep();
    void FocusFirst();
    const RecipeBoard& Get() const { return board_; }

    // ---- Set by its template.
    platform::Ref<UIPantryShelves> ingredientSetParent;
    std::vector<platform::Ref<UISelectedIngredientItem>> ingredientSelectedList;
    platform::Ref<UIWeight> pesos;
    platform::Ref<UIBonds> lineas;
    platform::Ref<platform::Panel> gastronomyColorImage;
    platform::Ref<platform::Image> gastronomyIconimage;
    platform::Ref<platform::Button> readyButton;  // keys and gamepad go there when no place is free

    void Awake() override;

private:
    void ListenToPick(platform::Draggable& item);
    void AddByPress(int shelf);
    void TakeBack(int place);
    void Drop(platform::Draggable& item, int place);
    void Refresh();
    void CheckPesos();
    void DrawLines();

    RecipeBoard board_;
    std::int64_t gastronomia_select = 0;
};
