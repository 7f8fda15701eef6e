#include "ui/cooking/RecipeBoard.h"

#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"

RecipeBoard::RecipeBoard(std::vector<IngredienteDAO::Slot> pantry, int talent)
    : shelves_(std::move(pantry)), talent_(talent) {}

const RecipeBoard::Ingredient* RecipeBoard::On(int shelf) const {
    const DAO::Cocina_ingrediente_owned* owned = shelves_[std::size_t(shelf)].owned;
    return owned ? IngredienteDAO::getById(owned->Id_ingrediente) : nullptr;
}
const RecipeBoard::Ingredient* RecipeBoard::At(int place) const {
    const std::optional<int>& shelf = from_[std::size_t(place)];
    return shelf ? On(*shelf) : nullptr;
}

bool RecipeBoard::IsTooHeavy(int shelf) const {
    const Ingredient* ingredient = On(shelf);
    return ingredient && ingredient->Peso > Room() - Weight();
}
bool RecipeBoard::MayTake(int shelf) const {
    return shelves_[std::size_t(shelf)].amount > 0 && !IsTooHeavy(shelf);
}

std::optional<int> RecipeBoard::FirstFree() const {
    for (int place = 0; place < places; ++place)
        if (IsOpen(place) && !At(place)) return place;
    return std::nullopt;
}
int RecipeBoard::Count() const {
    return int(std::ranges::count_if(from_, [](const auto& shelf) { return shelf.has_value(); }));
}
int RecipeBoard::Weight() const {
    int weight = 0;
    for (int place = 0; place < places; ++place)
        if (const Ingredient* ingredient = At(place)) weight += int(ingredient->Peso);
    return weight;
}

bool RecipeBoard::Put(int shelf, int place) {
    if (!IsOpen(place) || shelves_[std::size_t(shelf)].amount < 1) return false;
    std::optional<int>& here = from_[std::size_t(place)];
    const std::optional<int> before = std::exchange(here, shelf);
    if (Weight() > Room()) {
        here = before;
        return false;
    }
    --shelves_[std::size_t(shelf)].amount;
    if (before) ++shelves_[std::size_t(*before)].amount;
    return true;
}
void RecipeBoard::Move(int from, int to) {
    if (IsOpen(to)) std::swap(from_[std::size_t(from)], from_[std::size_t(to)]);
}
void RecipeBoard::TakeBack(int place) {
    if (const auto shelf = std::exchange(from_[std::size_t(place)], std::nullopt))
        ++shelves_[std::size_t(*shelf)].amount;
}
