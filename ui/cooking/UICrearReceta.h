// Invents a recipe: cuisine, ingredients, result.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Math.h"
#include "simulation/vidstar/CreationPlans.h"
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
namespace DAO {
struct Cocina_receta;
}  // namespace DAO

class UICrearReceta : public UIWindowScreen {
public:
    using CreateRecipeInfo = ::CreateRecipeInfo;
    static platform::Ref<platform::SceneObject> itemBeingDragged;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void DefaultUI();
    void onClickClose();
    void OnButtonClose() override { onClickClose(); }
    void CloseAll();
    void OnAlt1();

    // ---- Cuisine.
    void ActiveGastronomyBoxes();
    void GastronomiaSelection(int selection);
    void SetIconAndColorGastronomy();
    std::string getGastronomyText(int gastronomia) const;

    // ---- Ingredients.
    void IngredientsStep();
    void ResetIngredientsStep();
    void FillStoreOfFood();
    void FillIngredientSelected();
    void FillSlotsLineas();
    bool CheckPesos();
    void DrawLines();
    void CheckIngredientsFull();
    void liberateblock();
    bool CheckMinimoIngredientes() const;

    // ---- Result.
    void ResultStep();
    DAO::Cocina_receta* GenerarReceta();
    int ResultadoReceta(const DAO::Cocina_receta& receta) const;  // stars
    void FillResultData();
    void FillResultColabData(DAO::Cocina_receta& receta);  // somebody else's recipe: keep it or not
    void HideBackButton();
    void ShowAnimStarts(int ratingStar);
    platform::Routine AnimStars(int ratingStar);
    void CheckSaveButton();
    void ButtonNewRandomName();
    void StartThinking();
    void RecetaSave();
    void SaveCollabRecipe();
    void DestroyTemporalObjects(std::vector<platform::Ref<platform::SceneObject>>& objects);
    platform::Colour ShowQuality(int quality) const;
};
