/*
 * Supplies game data from short strings and constants instead of tables. The constructor prepares
 * rows with fields parted by semicolons, and the loaders cut them up and convert them. Dishes and
 * guests take the present size of their map as the next number, so loading twice appends them
 * again.
 */
#include "minigames/restaurant/data/DummyGameData.h"

#include "platform/core/Text.h"

using namespace platform;

// A dish row reads type, main, topping, score, requirements, tool. So "2;0;2;240;2|3;0" is type 2,
// main 0 with topping 2, score 240, requirements 2 and 3, and tool 0.
DummyGameData::DummyGameData()
    : m_toolNames{"Sarten", "Parrilla", "Cuchillo", "Olla", "Batidora", "Molecular"},
      m_mainNames{"Hamburguesa", "Entrecot",   "Pollo", "Pescado",  "Patatas", "Rollito Verduras",
                  "Macarrones",  "Espaguetis", "Aire",  "Gelatina", "Pastel",  "Muffin"},
      m_toppingNames{"Ensalada", "Patatas",   "Setas",      "Rodajas Tomates", "Pimientos",        "Tofu",
                     "Boloñesa", "Carbonara", "Salsa azul", "Salsa verde",     "Viruas chocolate", "nata"},
      m_dishesData{"2;0;2;240;2|3;0", "3;0;-1;200;-1;0", "1;0;0;220;-1;0", "1;0;1;220;-1;0"} {
    // Six rounds of three give 18 guests, in the same repeating order.
    for (int i = 0; i < 6; ++i)
        for (const char* guest : {"0|1|2;0;1", "2|1|0;0.5;2", "1|0|2;1;3"}) m_clientsData.emplace_back(guest);
}

static std::vector<int> ReadWholes(std::string_view text) {
    std::vector<int> numbers;
    // A part that is not a number makes value() throw.
    for (const std::string_view part : Split(text, '|')) numbers.push_back(int(ToWhole(part).value()));
    return numbers;
}

void DummyGameData::LoadTools() {
    // Cooking is done almost at once, while overcooking takes from 1.5 seconds for tool 0 to 9 for
    // tool 5.
    for (int i = 0; i < std::ssize(m_toolNames); ++i)
        Tools[i] = {
            .Id = i, .Level = 1, .CookTime = float(i + 1) * .00001f, .OvercookTime = float(i + 1) * 1.5f};
}

void DummyGameData::LoadDishes() {
    for (const std::string& row : m_dishesData) {
        // The fields are views into row, so they must not outlive it.
        const std::vector<std::string_view> fields = Split(row, ';');
        const auto whole = [&](std::size_t field) { return int(ToWhole(fields.at(field)).value()); };
        DishData dish{
            .Type = whole(0), .Tool = whole(5), .Main = whole(1), .Topping = whole(2), .Score = whole(3)};
        if (fields[4].find('|') != std::string_view::npos) dish.Requirements = ReadWholes(fields[4]);
        Dishes[int(Dishes.size())] = std::move(dish);
    }
}

void DummyGameData::LoadClientMoods() {
    // Each mood ends at a lower part of the patience than the one before, down to 0 for the last.
    Moods = {{0, {0, .7f, 1, u'X', "Perfect"}},
             {1, {1, .5f, .9f, u'X', "WrongMain"}},
             {2, {2, .1f, .5f, u' ', "WrongMainXOrToppings"}},
             {3, {3, 0, 0, u' ', "WrongMainAndToppings"}}};
}

// The number of guests asked for is ignored; there are as many as there are rows.
void DummyGameData::LoadClients(int) {
    for (const std::string& row : m_clientsData) {
        const std::vector<std::string_view> fields = Split(row, ';');
        Clients[int(Clients.size())] = {ReadWholes(fields.at(0)), float(ToNumber(fields.at(1)).value()),
                                        int(ToWhole(fields.at(2)).value())};
    }
}
