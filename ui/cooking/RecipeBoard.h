// The board on which a recipe is put together, and what is left on the pantry's shelves meanwhile. The real
// pantry pays only for a recipe that is kept.
#pragma once
#include <array>
#include <optional>
#include <vector>

#include "simulation/shops/cooking/IngredienteDAO.h"

class RecipeBoard {
public:
    using Ingredient = DAO::Cocina_ingrediente_data;
    static constexpr int places = 4;  // neighbours touch; the last touches the first

    RecipeBoard(std::vector<IngredienteDAO::Slot> pantry = {}, int talent = 1);

    // ---- The shelves.
    const std::vector<IngredienteDAO::Slot>& Shelves() const { return shelves_; }
    const Ingredient* On(int shelf) const;  // none: the shelf is empty
    bool IsTooHeavy(int shelf) const;
    bool MayTake(int shelf) const;

    // ---- The places. More of them are open with talent, and more fits in.
    bool IsOpen(int place) const { return place <= talent_; }
    const Ingredient* At(int place) const;
    std::optional<int> FirstFree() const;
    int Count() const;
    int Room() const { return talent_ + 4; }
    int Weight() const;

    // False: it isn't possible, and nothing has changed. What lay there goes back to its shelf.
    bool Put(int shelf, int place);
    void Move(int from, int to);  // or swaps the two
    void TakeBack(int place);

private:
    std::vector<IngredienteDAO::Slot> shelves_;
    std::array<std::optional<int>, places> from_;  // the shelf that what lies there came from
    int talent_;
};
