// Selling something back: what it brings, and why one sometimes can't.
#pragma once
#include <functional>
#include <optional>
#include <string>

#include "simulation/shops/ThingToSell.h"

// The question before the player sells or throws away a game, song, recipe or outfit. It also says if
// somebody has asked for a video of that.
std::string AskToPartWith(std::int64_t thing, std::string_view question, std::string_view label,
                          const std::string& name);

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
