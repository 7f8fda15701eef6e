#include <doctest/doctest.h>

#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_receta.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/interface/Bubble.h"
#include "services/interface/Ui.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/simulation/LivingHouse.h"
#include "ui/cooking/UICrearReceta.h"

using namespace platform;

TEST_CASE("a finished recipe waits to be tasted, also in a save, until it is kept or thrown away") {
    constexpr int chicken = 9, garlic = 49;
    LivingHouse house(ChannelType::Cocina);
    const auto me = [&]() -> VidstarController& { return *house.engine().vidstar; };
    const auto taste = [&]() -> UICrearReceta& {
        Ui::ShowScreen(FinishedRecipe{&me()});
        house.LiveSeconds(1);
        return *World::Get().FindComponent<UICrearReceta>();
    };
    me().SetCreateRecipeInfo({"Thursday", 1, 4, 25, chicken, garlic, -1, -1});
    RecipeToTaste::Serve(me());
    REQUIRE(house.Order(EOrderActions::OA_CreateRecetaAuto, nullptr));
    REQUIRE(house.LiveUntil([&] { return me().hasRecetaReady; }, 120));
    CHECK(CocinaLibraryDAO::GetUserRecetas().empty());
    house.LiveSeconds(3);
    // The bubble shows that the work is finished.
    CHECK(house.player().uiBubble->IsVisible(Bubble::SPRITE_VIDEO_FINISH));

    house.GoOnFrom(house.Save());
    REQUIRE(me().hasRecetaReady);
    taste();
    Ui::HideAllScreens();
    CHECK(me().hasRecetaReady);
    taste().saveRecetaInstantButton->Click();
    house.LiveSeconds(1);
    CHECK_FALSE(me().hasRecetaReady);
    REQUIRE(CocinaLibraryDAO::GetUserRecetas().size() == 1);
    CHECK(CocinaLibraryDAO::GetUserRecetas().front()->Name == "Thursday");
    CHECK(IngredienteDAO::getOwnedById(chicken)->Cantidad == 0);

    house.GoOnFrom(house.Save());
    CHECK_FALSE(me().hasRecetaReady);
}
