// One evening: the menu of the day, the kitchen for it, and an order for each guest.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <string_view>
#include <vector>

#include "minigames/restaurant/data/BaseGameData.h"
#include "world/SceneRefs.h"

class ClientController;
class ClientMood;
class CookingToolController;
class DrinkController;
class MainDishController;
class Maching;
class OrderData;
class ToppingController;
class TrashView;

// The inline getters read m_gameData without a test, so it has to be filled before they are
// called.
class GameConfig {
public:
    // The callback receives the piece itself, so one function can serve many pieces.
    // CookingToolController, for example, wraps it in a lambda that passes *this.
    template <class Piece>
    using Clicked = std::function<void(Piece&)>;
    using Clients = std::vector<std::shared_ptr<ClientController>>;
    using Places = std::vector<Node>;

    // Null until it is set elsewhere. DrinkController::OnOverDrink reads hasSelectedWater through
    // it without a test, so it must be set before that callback can run.
    static inline GameConfig* Instance = nullptr;
    // Static, so the sum doesn't start again at 0 with a new GameConfig; it has to be set back
    // explicitly.
    static inline float SumDelays = 0;  // seconds
    static constexpr int MAX_TOPPING_CHARGES = 3;

    void Init(std::vector<int> mains, bool withWater);
    void GenerateDayMenu(const std::vector<int>& mains);
    void ShuffleByMain(std::vector<const BaseGameData::DishData*>& list);
    // The caller owns the order. An empty pointer is a normal answer, so test it before use.
    std::unique_ptr<OrderData> GetOrder(int index, const Clients& spots);  // none if he has to wait
    bool EnoughSpace(const BaseGameData::ClientData& client, const Clients& spots) const;
    std::vector<std::shared_ptr<ClientMood>> GetMoods() const;
    std::vector<std::shared_ptr<Maching>> GetMatchers() const;

    Clients GetClients(std::string_view clientViewPrefab, Node spawnPoint, Clicked<ClientController> clicked,
                       int numOfClients);
    std::shared_ptr<ClientController> GetClient(int id, std::string_view clientViewPrefab, Node spawnPoint,
                                                Clicked<ClientController> clicked);
    std::vector<std::shared_ptr<CookingToolController>> GetTools(std::string_view cookingToolViewPrefab,
                                                                 const Places& places,
                                                                 Clicked<CookingToolController> clicked);
    std::vector<std::shared_ptr<MainDishController>> GetMains(const Places& places,
                                                              Clicked<MainDishController> clicked);
    std::vector<std::shared_ptr<ToppingController>> GetToppings(const Places& places,
                                                                Clicked<ToppingController> clicked);
    std::shared_ptr<DrinkController> GetDrink(Node place, std::function<void()> filled);
    platform::Ref<TrashView> GetTrash(std::string_view name, Node place, std::function<void()> clicked,
                                      std::function<void()> onOver);

    int GetNumberOfClients() const { return (int)m_gameData->Clients.size(); }
    float GetDrinksUtilTime() const { return m_gameData->Drink.Time; }
    // The time as it stands in the data: skills is not applied here. CookingToolController counts
    // down the CookingTime of its own model, not this value.
    float GetCookTime(int tool) const { return m_gameData->Tools.at(tool).CookTime; }  // of a beginner
    std::int64_t GetUtensilioId() const;
    bool CanAddToppingToMain(int main, int topping) const;

    std::unique_ptr<BaseGameData> m_gameData;
    std::vector<int> m_mains;
    // While this is false, DrinkController::OnOverDrink leaves the machine's outline as it is.
    bool hasSelectedWater = false;
    // The pointers own nothing: the DishData behind them must outlive this list, so replacing
    // their owner means building the menu anew.
    std::vector<const BaseGameData::DishData*> m_dayMenu;  // the next to be served first
    std::vector<int> m_tools, m_toppings;
    // Reading with [] would add a 0 for a tool without an entry; find leaves the map as it is.
    std::map<int, float> skills;  // of who works at a tool: it cooks faster, and burns later
};
