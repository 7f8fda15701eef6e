// How a guest feels while waiting, and what a served dish does to that.
#pragma once
#include <array>
#include <memory>
#include <string>
#include <utility>
#include <vector>

class CookedOrderData;
class OrderData;

// Whether a served dish fits an order in a certain way.
class Maching {
public:
    virtual ~Maching() = default;
    virtual bool Matches(const CookedOrderData& cooked, const OrderData& ordered) const = 0;
    static std::shared_ptr<Maching> Create(std::string_view name);  // by its class's name
};

class Perfect : public Maching {
public:
    bool Matches(const CookedOrderData& cooked, const OrderData& ordered) const override;
};
class WrongMain : public Maching {
public:
    bool Matches(const CookedOrderData& cooked, const OrderData& ordered) const override;
};
class WrongToppings : public Maching {
public:
    bool Matches(const CookedOrderData& cooked, const OrderData& ordered) const override;
};
class WrongMainAndToppings : public Maching {
public:
    bool Matches(const CookedOrderData& cooked, const OrderData& ordered) const override;
};
class WrongMainXOrToppings : public Maching {
public:
    bool Matches(const CookedOrderData& cooked, const OrderData& ordered) const override;
};

class ClientMood {
public:
    // By the order of the moods.
    static inline std::array<float, 4> RestoPointsModifiers{}, BaseScoreMulti{};
    static inline std::vector<std::pair<float, int>> ReactionValues;

    std::string Name;
    float PatienceMin = 0;  // part of the patience at which the next mood begins
    float PointsModifier = 0;
    bool ComboChain = false;
    std::shared_ptr<class Maching> Matcher;
    int Id = 0, Reaction = 0;
};
