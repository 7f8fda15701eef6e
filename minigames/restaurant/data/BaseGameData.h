// What one cooks with, dishes, guests and their moods.
#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <vector>

// Holds the tables from which the menu, kitchen and guests are built, and leaves it to subclasses
// where the rows come from. LoadData() calls each loader once and has to run before anything is
// looked up. The maps are keyed by number and walked in ascending order, which decides the order
// of moods and dishes for those who read them.
class BaseGameData {
public:
    static constexpr std::string_view dataPath = "Cocina/Data/";
    static constexpr float minigameLogFactorVel = 0.7f, minigameLogMult2 = 0.1f;

    struct ToolData {
        int Id = 0, Level = 0;
        float CookTime = 0, OvercookTime = 0;  // seconds
        std::string Model3D, Icon;
        int IdTechnique = 0;
    };
    struct MainData {
        int Id = 0;
        std::string Model3D;
    };
    struct ToppingData {
        int Id = 0;
        std::string Model3D;
    };
    struct DrinkData {
        int Id = 0;
        float Time = 0;
        std::string Model3D;
    };
    // -1 means that the field is absent. A dish without a main is ordered as a drink.
    struct DishData {
        int Type = -1;  // a DesafioCocina::ClientType
        int Tool = -1, Main = -1, Topping = -1, Score = -1;
        std::vector<int> Requirements;  // mains
    };
    struct MoodData {
        int Id = 0;
        float PatienceMin = 0, ScoreMulti = 0;
        char16_t ComboChain = ' ';  // X keeps the chain
        std::string Matcher;
        int Reaction = 0;
        float RestScoreMulti = 0;
    };
    struct ClientData {
        // In order of preference: the first type that the menu can serve is taken.
        std::vector<int> Types;
        float Delay = 0;
        // Free places needed before he orders; -1 counts as one.
        int MinimumSpots = -1;
    };

    virtual ~BaseGameData() = default;
    virtual void LoadData();
    virtual void LoadTools() = 0;
    virtual void LoadMains() = 0;
    virtual void LoadToppings() = 0;
    virtual void LoadDishes() = 0;
    virtual void LoadClientMoods() = 0;
    virtual void LoadClients(int comensalesNumber) = 0;

    int GetToolFromMain(int main) const;  // -1: none
    static float calculateSpeedCocinando(float skillAmount, float baseTime);
    static float calculateSpeedQuemando(float skillAmount, float baseTime);

    std::map<int, ToolData> Tools;
    std::map<int, MainData> Mains;
    std::map<int, ToppingData> Toppings;
    // GameConfig keeps pointers to these entries. Adding others does not move them, but erasing
    // one leaves its pointer dangling.
    std::map<int, DishData> Dishes;
    std::map<int, MoodData> Moods;
    std::map<int, ClientData> Clients;
    DrinkData Drink;
};
