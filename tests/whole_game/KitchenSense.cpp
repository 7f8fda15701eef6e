#include "tests/whole_game/KitchenSense.h"

#include "data/tables/Channel.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_ingrediente_tienda.h"
#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/IngredienteDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Self.h"
#include "ui/cooking/Cuisines.h"
#include "ui/cooking/RecipeBoard.h"
#include "ui/cooking/UIPantryShelves.h"
#include "ui/cooking/UIRecipeBoard.h"

using Library = CocinaLibraryDAO;

// ---- Which videos viewers want to see

// Counts the videos about a recipe, together with those that are still being made.
static int MadeOf(std::int64_t recipe, std::optional<VideoType> kind = {}) {
    const std::int64_t channel = ChannelDAO::getChannel()->Id;
    const auto isOnItsWay = [=](const auto& video) {
        return video && video->data->Extra_id == recipe && (!kind || video->videoType == *kind) &&
               video->status < VideoMaker::EState::Published;
    };
    return int(std::ranges::count_if(Engine::Get()->videoMaker, isOnItsWay)) +
           (kind ? ChannelDAO::GetNumberVideosDone(channel, recipe, *kind)
                 : ChannelDAO::GetNumberVideosDonePerEntity(channel, recipe));
}

float KitchenSense::AppetiteFor(VideoType kind, std::int64_t recipe) {
    const auto made = [recipe](VideoType one) { return MadeOf(recipe, one); };
    const auto done = float(made(kind));
    const bool isKnown = made(VideoType::Receta) > 0;
    switch (kind) {
        case VideoType::Receta:
            return 80 - 20 * float(MadeOf(recipe));
        case VideoType::ConsejoCulinario:
            return done < 4 ? (isKnown ? 90 : 60) - 15 * done : 0;
        case VideoType::SpeedCook:
            return isKnown && done < 3 ? 87 : 10;
        case VideoType::Kyaraben:
            return made(VideoType::SpeedCook) > 0 && done < 2 ? 95 : 0;
        case VideoType::MenuDegustacion:
            return made(VideoType::ConsejoCulinario) > 1 && done < 2 ? 90 : 0;
        default:
            return 0;
    }
}

bool KitchenSense::HasToolsFor(std::int64_t recipe) {
    const auto owned = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
    return std::ranges::any_of(
        Engine::Get()->storyFactory->GetActiveStoiesyWithEntity(recipe), [&](const VideoCommission* request) {
            return std::ranges::any_of(owned, [&](const auto* tool) { return request->Allows(tool->Id); });
        });
}

float KitchenSense::WorthOf(std::int64_t recipe) {
    using enum TalentTree::TalentType;
    float best = AppetiteFor(VideoType::ConsejoCulinario, recipe);
    for (auto [kind, talent] : {std::pair(VideoType::Receta, Receta),
                                {VideoType::Kyaraben, Kyaraben},
                                {VideoType::SpeedCook, SpeedCook},
                                {VideoType::MenuDegustacion, Menu}})
        if (VideoRules::HasTalent(talent)) best = std::max(best, AppetiteFor(kind, recipe));
    const DAO::Cocina_receta& dish = *Library::GetRecetaForID(recipe);
    return best * (dish.Trending_current + 14 * dish.Valoracion + 30) / 200;
}

// ---- Inventing recipes

namespace {

DAO::Cocina_receta Dish(int cuisine, const std::vector<std::int64_t>& board) {
    const auto at = [&](std::size_t place) { return place < board.size() ? board[place] : -1; };
    DAO::Cocina_receta dish;
    dish.Id_gastronomia = cuisine;
    dish.Id_ingrediente1 = at(0), dish.Id_ingrediente2 = at(1);
    dish.Id_ingrediente3 = at(2), dish.Id_ingrediente4 = at(3);
    dish.User_created = 1;
    Library::CalcularResultadoReceta(dish);  // the player can judge this by the lines on the board
    return dish;
}

std::vector<int> CuisinesKnown() {
    std::vector<int> known;
    for (const platform::EnumMember& one : platform::AllOf<Library::Gastronomia>()) {
        const auto course = Cuisines::CourseFor(int(one.value));
        if (!course || Engine::Get()->courses->HasCourse(int(*course), Self::Star().GetID()))
            known.push_back(int(one.value));
    }
    return known;
}

}  // namespace

// Begins once with each ingredient, and always adds the one that fits best with those on the board.
static KitchenSense::Idea BestIdeaFrom(const std::vector<IngredienteDAO::Slot>& pantry) {
    KitchenSense::Idea best;
    float bestLines = 0;
    const int talent = UIRecipeBoard::Talent();
    for (const int cuisine : CuisinesKnown())
        for (int first = 0; first < int(pantry.size()); ++first) {
            RecipeBoard board(pantry, talent);
            std::vector<std::int64_t> lying;
            for (int next = first; next >= 0 && board.FirstFree() && board.MayTake(next);) {
                lying.push_back(board.On(next)->Id);
                board.Put(next, *board.FirstFree());
                const DAO::Cocina_receta dish = Dish(cuisine, lying);
                if (lying.size() > 1 &&
                    std::pair(dish.Valoracion, dish.Adecuacion) > std::pair(best.stars, bestLines) &&
                    !Library::CheckExistReceta(dish)) {
                    best = {cuisine, lying, dish.Valoracion};
                    bestLines = dish.Adecuacion;
                }
                next = -1;
                float most = 0;
                for (int shelf = 0; shelf < int(pantry.size()); ++shelf) {
                    if (!board.MayTake(shelf)) continue;
                    lying.push_back(board.On(shelf)->Id);
                    const float lines = Dish(cuisine, lying).Adecuacion;
                    lying.pop_back();
                    if (next < 0 || lines > most) next = shelf, most = lines;
                }
            }
        }
    return best;
}

KitchenSense::Idea KitchenSense::BestIdea() {
    return BestIdeaFrom(UIPantryShelves::WhatIsThere());
}

std::vector<std::string> KitchenSense::ShoppingList(float budget) {
    std::vector<IngredienteDAO::Slot> all = UIPantryShelves::WhatIsThere();
    std::erase_if(all, [](const auto& slot) { return slot.amount < 1; });
    for (const auto* stall :
         IngredienteDAO::GetStoreIngredients(IngredienteDAO::MarketIngredientFilter::Todo)) {
        const auto ingredient = IngredienteDAO::getById(stall->Id_ingrediente);
        const auto shelf = IngredienteDAO::getOwnedById(stall->Id_ingrediente);
        if (shelf->Cantidad < 1 && stall->Stock > 0 && ingredient->Precio * RecipeBoard::places <= budget &&
            IngredienteDAO::HasRoomFor(*ingredient))
            all.push_back({&*shelf, 1});
    }
    std::vector<std::string> list;
    for (const std::int64_t ingredient : BestIdeaFrom(all).ingredients)
        if (IngredienteDAO::getOwnedById(ingredient)->Cantidad < 1)
            list.push_back(IngredienteDAO::GetIngredientName(ingredient));
    return list;
}

bool KitchenSense::NeedsDish() {
    constexpr float goodEnough = 50;
    constexpr int stock = 3;
    return std::ranges::count_if(Library::GetOwnedRecetas(0, -1, -1), [](const auto* dish) {
               const bool isRising =
                   Engine::Get()->current_day < dish->Launch_date + dish->Trending_date_change;
               return WorthOf(dish->Id) > goodEnough || (isRising && MadeOf(dish->Id) == 0);
           }) < stock;
}
