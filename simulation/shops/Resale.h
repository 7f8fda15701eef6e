// Selling something back: what it brings, and why one sometimes can't.
#pragma once
#include <functional>
#include <optional>
#include <string>

#include "simulation/shops/ThingToSell.h"

struct Resale {
    static std::optional<Resale> Of(const ThingToSell& thing);  // none if the player has no such thing

    float Reward() const;
    bool IsLent() const;            // it isn't the player's to sell
    std::string_view Sell() const;  // gives the key of the reason if it is refused

    std::string question;
    float price = 0;
    std::shared_ptr<platform::Picture> picture, logo;
    std::function<std::string_view()> refusal;
    std::function<void()> remove;
};
