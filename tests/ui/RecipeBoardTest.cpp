#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_receta_especial.h"
#include "data/tables/Video.h"
#include "platform/ui/Control.h"
#include "platform/ui/Interface.h"
#include "services/interface/Ui.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "tests/simulation/LivingHouse.h"
#include "tests/world/GoingOut.h"
#include "ui/cooking/RecipeBoard.h"
#include "ui/cooking/UIRecipeBoard.h"
#include "ui/framework/UIController.h"
#include "world/objects/collections/TReceiptShelf.h"
#include "world/objects/furniture/TBed.h"

using DAO::DAOExcel;

namespace {

constexpr int chicken = 9, beef = 1, tomato = 17, garlic = 49;  // they weigh 2, 3, 1 and 1

// Returns a recipe board, with two of each of these ingredients in the pantry.
RecipeBoard BoardWith(std::initializer_list<int> ingredients, int talent = 1) {
    DAOExcel::loadGame({});
    IngredienteDAO::CreateIngredientLibrary(1);
    for (DAO::Cocina_ingrediente_owned* owned : IngredienteDAO::getOwnedIngredients())
        IngredienteDAO::RemoveOwnedIngredientAmount(owned->Id_ingrediente, 99);
    for (const int id : ingredients) IngredienteDAO::PurchaseIngredient(id, 2);
    return {IngredienteDAO::initializeIngredientSlots(20), talent};
}

}  // namespace

TEST_SUITE_BEGIN("recipes");

TEST_CASE("an ingredient on the board has left its shelf, and returns there") {
    RecipeBoard board = BoardWith({chicken, tomato});
    CHECK(board.Put(0, 0));
    CHECK(board.Shelves()[0].amount == 1);
    CHECK(board.Put(1, 0));  // the tomato takes its place
    CHECK(board.Shelves()[0].amount == 2);
    CHECK(board.At(0)->Id == tomato);
    board.Move(0, 1);
    CHECK_FALSE(board.At(0));
    board.TakeBack(1);
    board.TakeBack(1);  // nothing is left to take back
    CHECK(board.Count() == 0);
    CHECK(board.Shelves()[1].amount == 2);
}

TEST_CASE("what is too heavy changes nothing") {
    RecipeBoard board = BoardWith({beef, chicken});
    CHECK(board.Put(0, 0));
    CHECK(board.Put(1, 1));  // weight 5 of 5
    CHECK(board.IsTooHeavy(1));
    CHECK_FALSE(board.Put(0, 1));
    CHECK(board.At(1)->Id == chicken);
    CHECK(board.Shelves()[0].amount == 1);
    CHECK(board.Weight() == board.Room());
}

TEST_CASE("a shelf tells what is left on it, or that it no longer fits into the pot") {
    LivingHouse house(ChannelType::Cocina, 5, {"quiet=1"});
    IngredienteDAO::PurchaseIngredient(beef, 2);
    const auto click = [&](std::string_view name) {
        REQUIRE(platform::Interface::Find(name));
        dynamic_cast<platform::Control&>(*platform::Interface::Find(name)).Click();
        house.LiveSeconds(1);
    };
    const auto tip = [] { return platform::Interface::Find("Patient Beef")->tooltip.Get(); };
    Ui::ShowScreen(EPopup::CrearReceta);
    house.LiveSeconds(1);
    click("Carnivoros");
    CHECK(tip() == "2 left. A shelf holds 10.\nQuality: 1 of 3");
    click("Patient Beef");
    CHECK(tip() == "Too big for the room left in the pot.");
    click("Empty");
    CHECK(tip() == "2 left. A shelf holds 10.\nQuality: 1 of 3");

    // An empty shelf says that it is empty, also if its ingredient would be too big.
    IngredienteDAO::RemoveOwnedIngredientAmount(beef, 1);
    click("Empty");
    click("Patient Beef");
    CHECK(tip() == "0 left. A shelf holds 10.\nQuality: 1 of 3");
}

TEST_CASE("the board is there again after shopping, unless another recipe was begun meanwhile") {
    LivingHouse house(ChannelType::Cocina, 5, {"quiet=1", "recipes=2", "money=500", "energy=20"});
    const auto click = [&](std::initializer_list<std::string_view> names) {
        for (const std::string_view name : names) {
            REQUIRE(platform::Interface::Find(name));
            dynamic_cast<platform::Control&>(*platform::Interface::Find(name)).Click();
            house.LiveSeconds(name == "Cook" ? 4 : 1);
        }
    };
    const auto opens = [&](EPopup screen, float seconds) {
        return house.LiveUntil([=] { return Ui::IsScreenActive(screen); }, seconds);
    };
    const auto invent = [&](std::initializer_list<std::string_view> names) {
        FindThing<TReceiptShelf>()->Invent();
        house.LiveSeconds(1.5f);
        click(names);
    };
    IngredienteDAO::PurchaseIngredient(chicken, 4), IngredienteDAO::PurchaseIngredient(garlic, 4);
    house.Order(EOrderActions::OA_Rest, FindThing<TBed>());  // busy for a while
    house.LiveSeconds(5);
    SUBCASE("nothing was begun") {
        invent({"Carnivoros", "Shop"});
        REQUIRE(opens(EPopup::Shop, 200));
        house.LiveSeconds(2);
        Ui::HideActiveScreen();
        CHECK(opens(EPopup::CrearReceta, 10));
    }
    SUBCASE("comments came meanwhile") {
        DAO::Video& video = *DAOExcel::Video->New();
        video.Save();
        invent({"Carnivoros", "Shop"});
        REQUIRE(opens(EPopup::Shop, 200));
        house.LiveSeconds(2);
        UIController::instance->ShowVideoComments(&video);
        Ui::HideActiveScreen();
        REQUIRE(opens(EPopup::VideoComments, 20));
        CHECK_FALSE(opens(EPopup::CrearReceta, 5));
        Ui::HideScreen(EPopup::VideoComments);
        CHECK(opens(EPopup::CrearReceta, 10));
    }
    const auto countLaid = [] {
        return platform::World::Get().FindComponent<UIRecipeBoard>()->Get().Count();
    };
    SUBCASE("the game was left meanwhile") {
        invent({"Carnivoros", "Everyday Chicken", "Bold Garlic", "Shop"});
        house.GoOnFrom(house.Save());
        invent({});
        CHECK(countLaid() == 2);
    }
    SUBCASE("an evening came meanwhile") {
        invent({"Carnivoros", "Everyday Chicken", "Bold Garlic", "Shop"});
        REQUIRE(opens(EPopup::Shop, 200));
        DAO::Event& fair = Evening(garageFair);
        house.engine().eventController->Plan(fair);
        Ui::HideActiveScreen();
        CHECK_FALSE(opens(EPopup::CrearReceta, 2));
        house.engine().eventController->CallOff();
        Ui::HideAllScreens();
        invent({});
        CHECK(countLaid() == 2);
    }
    SUBCASE("another recipe was begun") {
        invent({"Carnivoros", "Shop"});
        invent({"Everyday Chicken", "Bold Garlic", "Cook", "AnyName", "Save"});
        REQUIRE(opens(EPopup::Shop, 200));
        house.LiveSeconds(2);
        Ui::HideActiveScreen();
        CHECK_FALSE(opens(EPopup::CrearReceta, 10));
    }
    SUBCASE("the star has too much to do to go shopping") {
        while (house.player().EnqueueAction({EOrderActions::OA_Study, house.player()}));
        invent({"Carnivoros", "Shop"});
        CHECK_FALSE(opens(EPopup::CrearReceta, 3));  // a message says why
        const auto readsOn = [] {
            Ui::ClosePopupForced();
            return Ui::IsScreenActive(EPopup::CrearReceta);
        };
        CHECK(house.LiveUntil(readsOn, 10));
    }
}

TEST_CASE("places open with talent") {
    for (const int talent : {1, 2, 3}) {
        RecipeBoard board = BoardWith({garlic, tomato}, talent);
        for (int place = 0; place < RecipeBoard::places; ++place)
            CHECK(board.Put(place % 2, place) == (place <= talent));
        CHECK_FALSE(board.FirstFree());
        board.Move(0, 3);  // nothing moves onto a closed place
        CHECK(bool(board.At(0)));
    }
}

TEST_CASE("a cook finds every special dish with simple ingredients") {
    DAOExcel::loadGame({});
    IngredienteDAO::CreateIngredientLibrary(1);
    for (const DAO::Cocina_receta_especial* dish : DAOExcel::Cocina_receta_especial->fill()) {
        CAPTURE(dish->Nombre);
        std::vector<std::int64_t> ids;
        for (const std::int64_t family :
             {dish->Ingrediente1, dish->Ingrediente2, dish->Ingrediente3, dish->Ingrediente4})
            if (family >= 0)
                ids.push_back((*std::ranges::find(IngredienteDAO::Ingredients(), family,
                                                  &DAO::Cocina_ingrediente_data::Id_familia))
                                  ->Id);
        for (const std::int64_t id : ids) IngredienteDAO::PurchaseIngredient(id, 1);
        RecipeBoard board(IngredienteDAO::initializeIngredientSlots(52), int(ids.size()) - 1);
        for (std::size_t place = 0; place < ids.size(); ++place) {
            const auto shelf = std::ranges::find(board.Shelves(), ids[place], [](const auto& slot) {
                return slot.owned ? slot.owned->Id_ingrediente : 0;
            });
            CHECK(board.Put(int(shelf - board.Shelves().begin()), int(place)));
        }
        ids.resize(RecipeBoard::places, -1);
        DAO::Cocina_receta recipe;
        recipe.Id_ingrediente1 = ids[0], recipe.Id_ingrediente2 = ids[1];
        recipe.Id_ingrediente3 = ids[2], recipe.Id_ingrediente4 = ids[3];
        const auto found = CocinaLibraryDAO::GetSpecialRecetaImage(recipe);
        REQUIRE(found);
        CHECK(found->Id == dish->Id);
    }
}

TEST_SUITE_END();
