// A new recipe: its cuisine, what goes in, how it turned out. Then the Vidstar thinks it over, and the same
// screen opens once more to keep it or not. So it does for a recipe of a teammate's.
#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

namespace DAO {
struct Cocina_ingrediente_data;
struct Cocina_receta;
}  // namespace DAO
namespace platform {
class Field;
class Image;
class Label;
class Stars;
}  // namespace platform
class GastronomiaItem;
class UIRecipeBoard;

class UICrearReceta : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;  // one step back

    // ---- Set by its template.
    Node gastronomyBox, ingredientBox, resultadoBox;  // the steps
    platform::Ref<platform::Label> heading;
    std::vector<platform::Ref<GastronomiaItem>> gastronomyToggles;
    platform::Ref<UIRecipeBoard> board;
    platform::Ref<platform::Button> resultButton, emptyButton, shopButton;
    platform::Ref<platform::Image> recetaImage, gastronomyIcon;
    platform::Ref<platform::Label> gastronomyText, verdict, nameForCollabRecipe;
    platform::Ref<platform::Stars> rateReceta;
    Node resultadoRecetaIngredientes, nameBox;
    platform::Ref<platform::Field> nameInputField;
    platform::Ref<platform::Button> randomButton, discardRecetaButton, saveRecetaButton,
        discardCollabRecipeButton, saveRecetaInstantButton;

protected:
    std::string Work() const override;

private:
    using Ingredients = std::vector<const DAO::Cocina_ingrediente_data*>;

    void GoTo(const Node& step, std::string_view headingKey);
    void GastronomyStep();
    void ActiveGastronomyBoxes();
    void GastronomiaSelection(int selection);
    void IngredientsStep();
    void GoShopping();
    void ResultStep();
    DAO::Cocina_receta& GenerarReceta();
    void FillResultData();
    void FillResultColabData(DAO::Cocina_receta& receta);
    void ShowRecipe(int stars, const Ingredients& ingredients);
    platform::Routine AnimStars(int ratingStar);
    void OnAlt1();
    void CheckSaveButton();
    void ButtonNewRandomName();
    void StartThinking();
    void SaveCollabRecipe();
    void EndTasting();  // the recipe is kept or thrown away

    DAO::Cocina_receta* nuevaReceta = nullptr;
    std::int64_t gastronomia_select = 0;
    platform::Routines::Id judging_ = 0;
};
