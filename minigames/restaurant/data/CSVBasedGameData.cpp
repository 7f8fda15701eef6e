/*
 * Fills the game data from the kitchen tables, turning each row into an entry and refusing rows
 * that would break a later lookup. Mains, toppings and dishes come from one table, which is read
 * at the first need and then kept. LoadDishes() compares with Tools, so LoadTools() must have run.
 * LoadClientMoods() also writes the static values of ClientMood, so a load affects more than this
 * object.
 */
#include "minigames/restaurant/data/CSVBasedGameData.h"

#include "minigames/restaurant/clients/ClientMood.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "simulation/shops/cooking/DesafioDAO.h"

namespace {
// The enumerators are column positions, counted from 0, so their order must be that of the table:
// Level is 1 and Technique is 6.
enum ToolColumns { ToolId, Level, CookTime, OvercookTime, ToolModel, Icon, Technique };
enum DishColumns { Type, Main, Topping, Score, Requirements, Tool, DishModel };
enum ClientColumns { Types, Delay, MinimumSpots };
enum MoodColumns { MoodId, PatienceMin, ScoreMulti, ComboChain, Matcher, RestScoreMulti, Reaction };
}  // namespace

void CSVBasedGameData::LoadTools() {
    for (const KitchenTable::Row& row : KitchenTable("Tools").rows) {
        if (row.IsEmpty(Level)) {  // only the drink machine has no level
            // The present value is the fallback, so an empty cell leaves it as it was.
            Drink.Id = row.WholeOr(ToolId, Drink.Id);
            Drink.Time = row.NumberOr(CookTime, Drink.Time);
            if (!row.IsEmpty(ToolModel)) Drink.Model3D = row.Text(ToolModel);
            continue;
        }
        const ToolData tool{.Id = row.WholeOr(ToolId, 0),
                            .Level = row.Whole(Level),
                            .CookTime = row.NumberOr(CookTime, 0),
                            .OvercookTime = row.NumberOr(OvercookTime, 0),
                            .Model3D = row.Text(ToolModel),
                            .Icon = row.Text(Icon),
                            .IdTechnique = row.WholeOr(Technique, 0)};
        // A later row with the same number replaces the earlier one.
        Tools[tool.Id] = tool;
    }
}

const KitchenTable& CSVBasedGameData::DishTable() {
    if (!dishes_) dishes_.emplace("Dishes");
    return *dishes_;
}

void CSVBasedGameData::LoadMains() {
    for (const KitchenTable::Row& row : DishTable().rows) {
        // Only a row with a model and no topping describes the main itself; rows with a topping
        // belong to LoadToppings().
        if (!row.IsEmpty(Topping) || row.IsEmpty(DishModel)) continue;
        const int id = row.WholeOr(Main, -1);
        Mains[id] = {id, platform::Lower(row.Text(DishModel))};
    }
}

void CSVBasedGameData::LoadToppings() {
    // A topping may stand in several rows, one for each main it goes with; the model in the last
    // of them stays.
    for (const KitchenTable::Row& row : DishTable().rows)
        if (!row.IsEmpty(Topping))
            Toppings[row.Whole(Topping)] = {row.Whole(Topping), platform::Lower(row.Text(DishModel))};
}

void CSVBasedGameData::LoadDishes() {
    for (const KitchenTable::Row& row : DishTable().rows) {
        DishData dish{.Type = row.WholeOr(Type, -1),
                      .Tool = row.WholeOr(Tool, -1),
                      .Main = row.WholeOr(Main, -1),
                      .Topping = row.WholeOr(Topping, -1),
                      .Score = row.WholeOr(Score, -1)};
        // Only a list counts: "2|3" gives {2, 3}, while a single number without a bar leaves the
        // requirements empty.
        if (row.Text(Requirements).find('|') != std::string::npos)
            dish.Requirements = row.Wholes(Requirements);
        // GameConfig fetches this tool with Tools.at(), which would throw in the middle of an
        // order if the number were unknown.
        if (dish.Main >= 0 && !Tools.contains(dish.Tool)) row.Refuse(Tool, "names no tool");
        // Numbered from 0 in the order of the rows; GameConfig::GetUtensilioId() relies on there
        // being a dish 0.
        Dishes[int(Dishes.size())] = std::move(dish);
    }
}

void CSVBasedGameData::LoadClientMoods() {
    std::size_t number = 0;
    // The list is static and is appended to below, so a second load would otherwise double it. The
    // two arrays are simply overwritten.
    ClientMood::ReactionValues.clear();
    for (const KitchenTable::Row& row : KitchenTable("Moods").rows) {
        const MoodData mood{.Id = row.Whole(MoodId),
                            .PatienceMin = row.Number(PatienceMin),
                            .ScoreMulti = row.Number(ScoreMulti),
                            .ComboChain = row.IsEmpty(ComboChain) ? u' ' : char16_t(row.Text(ComboChain)[0]),
                            .Matcher = row.Text(Matcher),
                            .Reaction = row.Whole(Reaction)};
        // Has to come before the writes below, because number indexes arrays of four.
        if (number >= ClientMood::BaseScoreMulti.size()) row.Refuse(MoodId, "there are four moods at most");
        // Rows must be numbered 0, 1, 2 and so on, so that a mood's id is also its index in the
        // static arrays.
        if (mood.Id != int(number)) row.Refuse(MoodId, platform::Join("must be ", number));
        // The matcher is made only to test the name; GameConfig creates those that are used.
        if (!Maching::Create(mood.Matcher)) row.Refuse(Matcher, "names no way to judge a dish");
        ClientMood::BaseScoreMulti[number] = mood.ScoreMulti;
        ClientMood::RestoPointsModifiers[number] = row.Number(RestScoreMulti);
        ClientMood::ReactionValues.emplace_back(mood.ScoreMulti, mood.Reaction);
        Moods[mood.Id] = mood;
        ++number;
    }
}

// Fills the list of guests with blocks of consecutive rows from the table. Each block is chosen at random.
void CSVBasedGameData::LoadClients(int comensalesNumber) {
    constexpr int group = DesafioDAO::randomComensalesSize;
    const KitchenTable table("Clients");
    for (int i = 0; i < comensalesNumber;) {
        // A multiple of group, so a block starts at a block's boundary in the table. Draws are
        // independent and the same block can come twice.
        const int first = platform::Random::Shared().Range(0, comensalesNumber / group) * group;
        // The second condition cuts the last block short when the number of guests is not a
        // multiple of group.
        for (int j = 0; j < group && i < comensalesNumber; ++j) {
            if (first + j >= std::ssize(table.rows))
                throw std::runtime_error(platform::Join(dataPath, "Clients.csv has ", table.rows.size(),
                                                        " rows, too few for ", comensalesNumber, " guests"));
            const KitchenTable::Row& row = table.rows[std::size_t(first + j)];
            // Guests are numbered 0, 1, 2 and so on, whatever row they came from, as
            // GameConfig::GetClients() looks them up by that number.
            Clients[i++] = {row.Wholes(Types), row.Number(Delay), row.WholeOr(MinimumSpots, -1)};
        }
    }
}
