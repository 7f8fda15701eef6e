/*
 * Turns the loaded tables and the chosen mains into the day's menu, and from that builds the
 * guests, tools, dishes and orders of one game. Init() must come first: it loads the data and
 * fills the lists of tools, toppings and dishes that the other methods walk. The menu holds
 * pointers into the game data, so that data has to live as long as the menu is used. The Get
 * methods for guests and kitchen create new scene objects at each call and join each view to a
 * model and a controller.
 */
#include "minigames/restaurant/data/GameConfig.h"

#include <algorithm>
#include <map>

#include "minigames/restaurant/DesafioCocina.h"
#include "minigames/restaurant/clients/ClientController.h"
#include "minigames/restaurant/data/CSVBasedGameData.h"
#include "minigames/restaurant/data/OrderData.h"
#include "minigames/restaurant/kitchen/CookingToolController.h"
#include "minigames/restaurant/kitchen/DrinkController.h"
#include "minigames/restaurant/kitchen/MainDishController.h"
#include "minigames/restaurant/kitchen/ToppingController.h"
#include "minigames/restaurant/kitchen/TrashView.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/scene/World.h"
#include "services/utilities/Extensions.h"

using DishData = BaseGameData::DishData;
using platform::Join;

template <class List, class Value>
static bool Contains(const List& list, const Value& value) {
    return std::ranges::find(list, value) != list.end();
}

static void AddNew(std::vector<int>& list, int value) {
    if (!Contains(list, value)) list.push_back(value);
}

// ---- The menu.

void GameConfig::Init(std::vector<int> mains, bool withWater) {
    Instance = this;
    m_gameData = std::make_unique<CSVBasedGameData>();
    m_gameData->LoadData();
    m_mains = std::move(mains);
    // Mains that the table does not know are dropped here, so the later Mains.at() finds each one
    // left. If none is left, there is nothing to cook and Init() throws.
    std::erase_if(m_mains, [this](int main) { return main < 0 || !m_gameData->Mains.contains(main); });
    if (m_mains.empty()) throw std::runtime_error("there is no dish on the menu");
    hasSelectedWater = withWater;
    GenerateDayMenu(m_mains);
}

void GameConfig::GenerateDayMenu(const std::vector<int>& mains) {
    int currentMain = -1;
    for (const auto& [number, dish] : m_gameData->Dishes) {
        // Dishes without a main pass whatever was chosen. Whether water is really served is
        // decided in GetOrder().
        if (dish.Main != -1 && !Contains(mains, dish.Main)) continue;
        if (!dish.Requirements.empty()) {
            // Besides its own main, such a dish needs the first of its requirements on the menu:
            // with "2|3" main 2 is looked for and 3 is not.
            if (!Contains(mains, dish.Requirements.front())) continue;
            m_dayMenu.push_back(&dish);
            // No second tool of a kind is added for these dishes, unlike for the plain ones below.
            AddNew(m_tools, dish.Tool);
            AddNew(m_toppings, dish.Topping);
            continue;
        }
        m_dayMenu.push_back(&dish);
        // Add one tool for each main dish, even if two of them need the same kind of tool.
        if (dish.Main != currentMain && dish.Main != -1) {
            // Only the last main is remembered, so the rows of one main have to stand together:
            // mains 0, 0, 1 give two tools, but 0, 1, 0 would give three.
            currentMain = dish.Main;
            m_tools.push_back(dish.Tool);
        }
        if (dish.Topping >= 0) AddNew(m_toppings, dish.Topping);
    }
    // GetOrder() takes the first dish that fits, so without this the guests would order in the
    // sequence of the table.
    ShuffleByMain(m_dayMenu);
}

// Shuffles the dishes, but only among those of the same score.
void GameConfig::ShuffleByMain(std::vector<const DishData*>& list) {
    std::map<int, std::vector<const DishData*>> byScore;
    for (const DishData* dish : list) byScore[dish->Score].push_back(dish);
    for (auto& [score, dishes] : byScore) Extensions::Shuffle(dishes);
    // Each place takes the first dish left of its score that is not the one already there. With A,
    // B, C shuffled to B, A, C, the first place takes B and the second A; the third finds only
    // itself left and stays.
    for (const DishData*& place : list) {
        if (place->Main == -1) continue;
        std::vector<const DishData*>& left = byScore[place->Score];
        const auto other =
            std::ranges::find_if(left, [place](const DishData* dish) { return dish != place; });
        if (other == left.end()) continue;
        place = *other;
        // Taken off the list so that no other place gets it as well.
        left.erase(other);
    }
}

bool GameConfig::EnoughSpace(const BaseGameData::ClientData& client, const Clients& spots) const {
    // An empty place is a null entry. MinimumSpots of -1 or 0 still asks for one, and 3 asks for
    // three.
    return std::ranges::count(spots, nullptr) >= std::max(1, client.MinimumSpots);
}

// Null means that the guest cannot order now, either for lack of free places or because none of
// his types is on the menu. The index must be that of a loaded guest, or at() throws.
std::unique_ptr<OrderData> GameConfig::GetOrder(int index, const Clients& spots) {
    const BaseGameData::ClientData& client = m_gameData->Clients.at(index);
    if (!EnoughSpace(client, spots)) return nullptr;
    for (const int type : client.Types) {
        if (type == int(DesafioCocina::ClientType::Water) && !hasSelectedWater) {
            platform::LogInfo("Me iba a salir un tio con agua, y no hay agua en el menu!");
            // The guest is not lost: his next type is tried.
            continue;
        }
        const auto found =
            std::ranges::find(m_dayMenu, type, [](const DishData* dish) { return dish->Type; });
        if (found == m_dayMenu.end()) continue;
        // Refers to the dish itself and not to its slot in the menu, so it stays right after the
        // rotation, when found points to the next dish.
        const DishData& dish = **found;
        // Moves the dish to the end: A, B, C becomes B, C, A, and A returns only after the others
        // of its type.
        std::rotate(found, found + 1, m_dayMenu.end());  // the next guest gets another dish
        // Must come before the lookup of the tool, because a drink may have none and Tools.at(-1)
        // would throw.
        if (dish.Main < 0) return std::make_unique<DrinkOrder>(float(dish.Score));
        // The list always has one entry, which is -1 for a dish without a topping. Perfect looks
        // for that -1 to accept a plain dish.
        return std::make_unique<OrderData>(dish.Main, std::vector{dish.Topping}, float(dish.Score), false,
                                           dish.Tool, m_gameData->Tools.at(dish.Tool).Icon);
    }
    return nullptr;
}

std::int64_t GameConfig::GetUtensilioId() const {
    // Goes by dish 0 of the whole table, not by the day's menu. If its main had no tool, the
    // result would be -1 and at() would throw.
    const int tool = m_gameData->GetToolFromMain(m_gameData->Dishes.at(0).Main);
    return m_gameData->Tools.at(tool).IdTechnique;
}

bool GameConfig::CanAddToppingToMain(int main, int topping) const {
    // Looks through all dishes, including those that are not on the day's menu.
    return std::ranges::any_of(m_gameData->Dishes, [=](const auto& numbered) {
        return numbered.second.Main == main && numbered.second.Topping == topping;
    });
}

// ---- Guests.

std::vector<std::shared_ptr<ClientMood>> GameConfig::GetMoods() const {
    // New objects at each call, so the guests do not share their moods. They are in the order of
    // their ids, which is the order in which a guest goes through them.
    std::vector<std::shared_ptr<ClientMood>> moods;
    for (const auto& [id, data] : m_gameData->Moods)
        moods.push_back(std::make_shared<ClientMood>(ClientMood{.Name = Join("Mood ", id),
                                                                .PatienceMin = data.PatienceMin,
                                                                .PointsModifier = data.ScoreMulti,
                                                                .ComboChain = data.ComboChain == u'X',
                                                                .Matcher = Maching::Create(data.Matcher),
                                                                .Id = id,
                                                                .Reaction = data.Reaction}));
    return moods;
}

std::vector<std::shared_ptr<Maching>> GameConfig::GetMatchers() const {
    std::vector<std::shared_ptr<Maching>> matchers;
    // Walks the same map as GetMoods(), so the matcher at an index belongs to the mood at that
    // index.
    for (const auto& [id, data] : m_gameData->Moods) matchers.push_back(Maching::Create(data.Matcher));
    return matchers;
}

GameConfig::Clients GameConfig::GetClients(std::string_view clientViewPrefab, Node spawnPoint,
                                           Clicked<ClientController> clicked, int numOfClients) {
    // Reset so that a second call does not add to the first. Delays of 0, 1 and .5 give 1.5.
    SumDelays = 0;
    Clients clients;
    for (int id = 0; id < numOfClients; ++id) {
        // There must be data for at least numOfClients guests, since both this and the next line
        // use Clients.at().
        clients.push_back(GetClient(id, clientViewPrefab, spawnPoint, clicked));
        SumDelays += m_gameData->Clients.at(id).Delay;
    }
    return clients;
}

template <class View>
static View& MakeView(std::string_view path, std::string name) {
    // The scene object holds the component, so the reference is good only while that object
    // exists.
    platform::SceneObject& object = platform::World::Get().Instantiate(path);
    object.name = std::move(name);
    return object.NeedComponent<View>();
}

std::shared_ptr<ClientController> GameConfig::GetClient(int id, std::string_view clientViewPrefab,
                                                        Node spawnPoint, Clicked<ClientController> clicked) {
    // Copied into a deque, so that the model can take moods off the front as patience runs down.
    const auto moods = GetMoods();
    return std::make_shared<ClientController>(
        std::make_unique<ClientModel>(id, "Client1", ClientModel::Moods(moods.begin(), moods.end()),
                                      m_gameData->Clients.at(id).Delay),
        MakeView<ClientView>(clientViewPrefab, Join("Guest", id)), spawnPoint, std::move(clicked));
}

// ---- The kitchen.

std::vector<std::shared_ptr<CookingToolController>> GameConfig::GetTools(
    std::string_view cookingToolViewPrefab, const Places& places, Clicked<CookingToolController> clicked) {
    std::vector<std::shared_ptr<CookingToolController>> tools;
    // The list can name one tool several times, and each mention becomes a tool of its own with
    // its own place.
    for (const int id : m_tools) {
        const BaseGameData::ToolData& data = m_gameData->Tools.at(id);
        std::vector<int> mains;
        // Dishes that differ only in topping share a main, hence AddNew(): each main is listed
        // once.
        for (const auto& [number, dish] : m_gameData->Dishes)
            if (dish.Tool == id && dish.Main >= 0) AddNew(mains, dish.Main);
        // A tool without an entry counts as skill 0, which leaves both times as they are in the
        // table. More skill shortens the cooking and lengthens the time until it burns.
        const float skill = skills.contains(id) ? skills.at(id) : 0;
        // The size is read before the tool is added, so the first is called Tool0 and gets
        // places[0]. With fewer places than tools, at() throws.
        tools.push_back(std::make_shared<CookingToolController>(
            std::make_unique<CookingToolModel>(
                id, "Tools/" + data.Model3D, BaseGameData::calculateSpeedCocinando(skill, data.CookTime),
                BaseGameData::calculateSpeedQuemando(skill, data.OvercookTime), std::move(mains)),
            MakeView<CookingToolView>(cookingToolViewPrefab, Join("Tool", tools.size())),
            places.at(tools.size()), clicked));
    }
    return tools;
}

std::vector<std::shared_ptr<MainDishController>> GameConfig::GetMains(const Places& places,
                                                                      Clicked<MainDishController> clicked) {
    std::vector<std::shared_ptr<MainDishController>> mains;
    // The name comes from the dish's number, but the place from how many were made before: mains 4
    // and 7 stand at places 0 and 1.
    for (const int id : m_mains)
        mains.push_back(std::make_shared<MainDishController>(
            std::make_unique<MainDishModel>(id, Join("MainRaws/", m_gameData->Mains.at(id).Model3D, "_raw")),
            MakeView<MainDishView>("Cocina/Views/MainDishView", Join("Main", id)), places.at(mains.size()),
            clicked));
    return mains;
}

std::vector<std::shared_ptr<ToppingController>> GameConfig::GetToppings(const Places& places,
                                                                        Clicked<ToppingController> clicked) {
    // Grows with the menu: 2 with one main, 6.5 with four.
    const float coolDown = 1.5f * float(m_mains.size()) + .5f;
    std::vector<std::shared_ptr<ToppingController>> toppings;
    for (const int id : m_toppings)
        toppings.push_back(std::make_shared<ToppingController>(
            std::make_unique<ToppingModel>(id, "Toppings/side_" + m_gameData->Toppings.at(id).Model3D,
                                           float(MAX_TOPPING_CHARGES), coolDown),
            MakeView<ToppingView>("Cocina/Views/ToppingView", Join("Topping", id)),
            places.at(toppings.size()), clicked));
    return toppings;
}

// Does not look at hasSelectedWater, so the caller decides whether there is a drink machine at
// all.
std::shared_ptr<DrinkController> GameConfig::GetDrink(Node place, std::function<void()> filled) {
    const BaseGameData::DrinkData& data = m_gameData->Drink;
    return std::make_shared<DrinkController>(
        std::make_unique<DrinkModel>(data.Id, "Tools/" + data.Model3D, data.Time),
        MakeView<DrinkView>("Cocina/Views/DrinkView", "Drink"), place, std::move(filled));
}

platform::Ref<TrashView> GameConfig::GetTrash(std::string_view name, Node place,
                                              std::function<void()> clicked, std::function<void()> onOver) {
    TrashView& trash = MakeView<TrashView>("Cocina/Views/TrashView", std::string(name));
    // The trash has no controller to set up its view, so that is done here.
    trash.Init(std::string(name), place, std::move(clicked), std::move(onOver));
    return trash;
}
