#include "ui/cooking/UICrearReceta.h"

#include "characters/machine/PlayerStateManager.h"
#include "data/DAOExcel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_especial.h"
#include "data/tables/Player_dataQueries.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/online/Logros.h"
#include "services/sound/SoundManager.h"
#include "services/texts/AnyKey.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/Shelf.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/video/studio/CaratulaGenerator.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/cooking/Cuisines.h"
#include "ui/cooking/GastronomiaItem.h"
#include "ui/cooking/UIIngredientRow.h"
#include "ui/cooking/UIRecipeBoard.h"
#include "ui/framework/ThrowAway.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/LightStars.h"
#include "world/objects/HouseRules.h"

using namespace platform;
using Library = CocinaLibraryDAO;

COMPONENT_FROM(UICrearReceta, UIWindowScreen, gastronomyBox, ingredientBox, resultadoBox, heading,
               gastronomyToggles, board, resultButton, emptyButton, shopButton, recetaImage, gastronomyIcon,
               gastronomyText, verdict, nameForCollabRecipe, rateReceta, resultadoRecetaIngredientes, nameBox,
               nameInputField, randomButton, discardRecetaButton, saveRecetaButton, discardCollabRecipeButton,
               saveRecetaInstantButton)

static constexpr int fewest = 2, best = 5;

// ---- A recipe that lies on the board while the star shops for it. The save holds it as numbers, so that it
// isn't lost if the player goes out or leaves the game meanwhile.
namespace {

constexpr std::string_view cuisineLeft = "board_cuisine";  // 0: nothing was left on the board

std::string IngredientLeft(int place) {
    return Join("board_place_", place);
}

void LeaveOnBoard(std::int64_t cuisine, const std::vector<std::int64_t>& ingredients) {
    DAO::SaveNumber(cuisineLeft, cuisine);
    for (int place = 0; place < RecipeBoard::places; ++place)
        DAO::SaveNumber(IngredientLeft(place), ingredients[std::size_t(place)]);
}

std::vector<std::int64_t> IngredientsLeft() {
    std::vector<std::int64_t> ingredients;
    for (int place = 0; place < RecipeBoard::places; ++place)
        ingredients.push_back(DAO::SavedNumber(IngredientLeft(place)));
    return ingredients;
}

}  // namespace

void UICrearReceta::Awake() {
    int cuisine = int(Library::Gastronomia::Carnivoros);
    for (const Ref<GastronomiaItem>& box : gastronomyToggles) {
        box->Init(cuisine);
        Listen(box->clicked, [this, cuisine] { GastronomiaSelection(cuisine); });
        ++cuisine;
    }
    nameInputField->hint = LocaleManager::getLiteral("cook_recipe_name_hint");
    Listen(resultButton->clicked, [this] { ResultStep(); });
    Listen(emptyButton->clicked, [this] { board->ResetIngredientsStep(); });
    Listen(shopButton->clicked, [this] { GoShopping(); });
    Listen(nameInputField->changed, [this](const std::string&) { CheckSaveButton(); });
    Listen(randomButton->clicked, [this] { ButtonNewRandomName(); });
    Listen(discardRecetaButton->clicked, [this] { IngredientsStep(); });
    Listen(saveRecetaButton->clicked, [this] { StartThinking(); });
    Listen(discardCollabRecipeButton->clicked, [this] {
        AskToThrowAway(*this, "cook_recipe_confirm_discard", nameForCollabRecipe->text,
                       [this] { EndTasting(); });
    });
    Listen(saveRecetaInstantButton->clicked, [this] { SaveCollabRecipe(); });
}

void UICrearReceta::FillData() {
    if (const FinishedRecipe* finished = FindGiven<FinishedRecipe>())
        return FillResultColabData(finished->receta ? *finished->receta
                                                    : *finished->cook->GetCreateRecipeInfoAsDaoReceta());
    nameInputField->text = "";
    board->Open();
    BeginWork();
    ActiveGastronomyBoxes();
    if (const std::int64_t cuisine = DAO::SavedNumber(cuisineLeft)) {
        DAO::SaveNumber(cuisineLeft, 0);
        board->Lay(IngredientsLeft());
        GastronomiaSelection(int(cuisine));
    } else {
        GastronomyStep();
    }
    ListenToKey(InputEventManager::OnAlt1, [this] { OnAlt1(); });
}

void UICrearReceta::GoTo(const Node& step, std::string_view headingKey) {
    StopRoutine(judging_);
    for (const Node& box : {gastronomyBox, ingredientBox, resultadoBox}) box->SetActive(box == step);
    Show(closeButton, step != resultadoBox);
    Show(shopButton, step == ingredientBox && !Tutorial::IsRunning());
    heading->text = LocaleManager::getLiteral(headingKey);
}

// A finished recipe can't be closed, because the player has to keep it or throw it away.
void UICrearReceta::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    if (FindGiven<FinishedRecipe>()) return;
    if (resultadoBox->IsActiveSelf()) return IngredientsStep();
    if (ingredientBox->IsActiveSelf()) return GastronomyStep();
    UIWindowScreen::OnButtonClose();
}

std::string UICrearReceta::Work() const {
    return Join(board->Get().Count(), ' ', nameInputField->text.Get());
}

void UICrearReceta::OnAlt1() {
    if (ingredientBox->IsActiveSelf()) board->ResetIngredientsStep();
    if (resultadoBox->IsActiveSelf()) ButtonNewRandomName();
}

// ---- Choosing the cuisine.

void UICrearReceta::GastronomyStep() {
    GoTo(gastronomyBox, "cook_recipe_pick_cuisine");
    if (GamepadGUIController::instance)
        GamepadGUIController::instance->SetFirstItem(gastronomyToggles.front().Get());
}

void UICrearReceta::ActiveGastronomyBoxes() {
    const Engine& engine = *Engine::Get();
    for (const Ref<GastronomiaItem>& box : gastronomyToggles) {
        const auto course = Cuisines::CourseFor(box->gastronomia);
        if (course && !engine.courses->HasCourse(int(*course), engine.vidstar->GetID()))
            box->DesActive(*course);
        else
            box->Active();
    }
}

void UICrearReceta::GastronomiaSelection(int selection) {
    gastronomia_select = selection;
    board->SetGastronomia(selection);
    IngredientsStep();
    Tutorial::CompleteObjective(EObjective::RecetaEligeGastronomia);
}

// ---- Choosing the ingredients.

void UICrearReceta::IngredientsStep() {
    GoTo(ingredientBox, "cook_recipe_what_goes_in");
    board->FocusFirst();
}

// Waits until the player comes back from the shop, and then shows the recipe as it was. It stays on the board
// if the player is about to go out, and is there no more if the player has opened the board meanwhile.
static Routine ReturnFromShop() {
    // If the star can't go shopping, a message says why. Messages may also open a page, such as comments.
    while (HouseRules::IsOrdered(EOrderActions::OA_Shop) || Ui::IsTherePopupOrQueue() ||
           Ui::IsThereScreenVisible())
        co_await NextFrame();
    if (DAO::SavedNumber(cuisineLeft) && !HouseRules::HasPlans()) Ui::ShowScreen(EPopup::CrearReceta);
}

void UICrearReceta::GoShopping() {
    LeaveOnBoard(gastronomia_select, board->Laid());
    HouseRules::OpenWebShop(HouseRules::Store::Ingredients);
    Game::instance->StartRoutine(ReturnFromShop());
}

void UICrearReceta::ResultStep() {
    if (board->Get().Count() < fewest)
        return Ui::ShowAlertUnlessPopup(
            LocaleManager::getLiteral("cook_create_recipe_ingredient_minimum_text"));
    DAO::Cocina_receta& receta = GenerarReceta();
    if (Library::CheckExistReceta(receta))
        return Ui::ShowAlertUnlessPopup(LocaleManager::getLiteral("cook_create_recipe_exist_text"));
    nuevaReceta = &receta;
    FillResultData();
    Tutorial::CompleteObjective(EObjective::RecetaEligeIngredientes);
}

DAO::Cocina_receta& UICrearReceta::GenerarReceta() {
    const std::vector<std::int64_t> ingredients = board->Laid();
    DAO::Cocina_receta& receta = *DAO::DAOExcel::Cocina_receta->New();
    receta.Id_gastronomia = gastronomia_select;
    receta.Id_ingrediente1 = ingredients[0];
    receta.Id_ingrediente2 = ingredients[1];
    receta.Id_ingrediente3 = ingredients[2];
    receta.Id_ingrediente4 = ingredients[3];
    receta.User_created = 1;
    Library::CalcularResultadoReceta(receta);
    if (const auto special = Library::GetSpecialRecetaImage(receta)) {
        receta.Special_image_id = special->Id;
        receta.Valoracion = std::max(receta.Valoracion, float(special->Valoracion));
    }
    return receta;
}

// ---- The result.

static std::vector<const DAO::Cocina_ingrediente_data*> IngredientsOf(const DAO::Cocina_receta& receta) {
    std::vector<const DAO::Cocina_ingrediente_data*> ingredients;
    for (const std::int64_t id :
         {receta.Id_ingrediente1, receta.Id_ingrediente2, receta.Id_ingrediente3, receta.Id_ingrediente4})
        if (const auto ingredient = IngredienteDAO::getById(id)) ingredients.push_back(ingredient);
    return ingredients;
}

void UICrearReceta::FillResultData() {
    GoTo(resultadoBox, "cook_recipe_result");
    Ingredients ingredients = IngredientsOf(*nuevaReceta);
    std::ranges::stable_sort(ingredients, std::greater{}, &DAO::Cocina_ingrediente_data::Peso);
    ShowRecipe(int(nuevaReceta->Valoracion), ingredients);
    for (const auto& own : {discardRecetaButton, saveRecetaButton}) Show(own, true);
    for (const auto& finished : {discardCollabRecipeButton, saveRecetaInstantButton}) Show(finished, false);
    Show(nameBox, true);
    Show(nameForCollabRecipe, false);
    AllowUnless(*discardRecetaButton, RefuseIf(Tutorial::IsRunning(), "refused_lesson"));
    CheckSaveButton();
    BeginAt(*randomButton);
}

void UICrearReceta::FillResultColabData(DAO::Cocina_receta& receta) {
    if (const auto special = Library::GetSpecialRecetaImage(receta)) receta.Special_image_id = special->Id;
    nuevaReceta = &receta;
    GoTo(resultadoBox, "cook_recipe_finished");
    ShowRecipe(int(receta.Valoracion), IngredientsOf(receta));
    for (const auto& own : {discardRecetaButton, saveRecetaButton}) Show(own, false);
    for (const auto& finished : {discardCollabRecipeButton, saveRecetaInstantButton}) Show(finished, true);
    Show(nameBox, false);
    Show(nameForCollabRecipe, true);
    nameForCollabRecipe->text = LocaleManager::Truncate(receta.Name, Library::longestName, "...");
    nameForCollabRecipe->tooltip =
        nameForCollabRecipe->text.Get() == receta.Name ? "" : std::string(receta.Name);
    AllowUnless(*discardCollabRecipeButton, RefuseIf(Tutorial::IsRunning(), "refused_lesson"));
    BeginAt(*saveRecetaInstantButton);
}

void UICrearReceta::ShowRecipe(int stars, const Ingredients& ingredients) {
    gastronomyIcon->picture = Library::GetGenereSprite(nuevaReceta->Id_gastronomia);
    gastronomyText->text = Library::getGastronomyName(nuevaReceta->Id_gastronomia);
    CaratulaGenerator::Instance().GetDish(
        *nuevaReceta,
        [image = recetaImage](auto dish) {
            if (image) image->picture = dish;
        },
        false);
    Clear(*resultadoRecetaIngredientes);
    for (const auto* ingredient : ingredients)
        AddBox<UIIngredientRow>("New_GUI/Cocina/IngredientRow", *resultadoRecetaIngredientes)
            .Init(*ingredient);
    judging_ = StartRoutine(AnimStars(Library::getNumStarsRating(stars)));
}

Routine UICrearReceta::AnimStars(int ratingStar) {
    verdict->text = " ";
    const auto special = Library::GetSpecialRecetaImage(*nuevaReceta);
    co_await LightStars(rateReceta, ratingStar);
    verdict->text = LocaleManager::getLiteral(AnyKey(Join("cook_recipe_verdict_", ratingStar, '_'), 1, 3));
    if (!special) co_return;
    heading->text =
        LocaleManager::getLiteral("cook_recipe_special", "dish", LocaleManager::getLiteral(special->Nombre));
    heading->scale = 1.1f;
    heading->ScaleTo(1);
    SoundManager::playSound("fanfare");
}

void UICrearReceta::CheckSaveButton() {
    AllowUnless(*saveRecetaButton, RefuseIf(Trim(nameInputField->text.Get()).empty(), "refused_no_name"));
}
void UICrearReceta::ButtonNewRandomName() {
    nameInputField->text = Library::GetRandomName(*nuevaReceta, {});
    CheckSaveButton();
}

// ---- Keeping the recipe. The ingredients are used up only when the recipe enters the cookbook, so
// cancelling costs nothing.

void UICrearReceta::StartThinking() {
    const Engine& engine = *Engine::Get();
    const Character player = Game::instance->GetPlayerFromId(engine.vidstar->GetID());
    if (!player) return;
    if (!player->EnqueueAction({EOrderActions::OA_CreateRecetaAuto, player}))
        return Ui::ShowAlertUnlessPopup(LocaleManager::getLiteral("star_has_enough_to_do"));
    const DAO::Cocina_receta& receta = *nuevaReceta;
    engine.vidstar->SetCreateRecipeInfo({std::string(Trim(nameInputField->text.Get())), receta.User_created,
                                         receta.Valoracion, receta.Id_gastronomia, receta.Id_ingrediente1,
                                         receta.Id_ingrediente2, receta.Id_ingrediente3,
                                         receta.Id_ingrediente4});
    RecipeToTaste::Serve(*engine.vidstar);
    engine.vidstar->isDiscoveringReceta = true;
    Ui::HideAllScreens();
    if (receta.Valoracion >= best) Logros::Unlock(LogroID::ACH_RECIPE);
    Tutorial::CompleteObjective(EObjective::RecetaGuardaNueva);
}

void UICrearReceta::SaveCollabRecipe() {
    if (!IsShown() || !nuevaReceta) return;
    const DAO::Cocina_receta& receta = *nuevaReceta;
    if (!Given<FinishedRecipe>().receta)
        for (const auto* ingredient : IngredientsOf(receta))
            IngredienteDAO::RemoveOwnedIngredientAmount(ingredient->Id, 1);
    Library::CreateRecetaFromData(receta);
    EndTasting();
    Tutorial::CompleteObjective(EObjective::RecetaFinalizaCreacion);
    ShelfRules::Refresh();
}

void UICrearReceta::EndTasting() {
    nuevaReceta = nullptr;
    Given<FinishedRecipe>().cook->hasRecetaReady = false;
    if (!Given<FinishedRecipe>().receta) RecipeToTaste::Clear();
    Out({});
}
