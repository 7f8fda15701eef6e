// The shops of the browser: their templates, who sees them, what opens them, their colours.
#pragma once
#include <optional>
#include <span>
#include <string>
#include <string_view>

#include "platform/ui/Style.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/vidstar/ProgressController.h"
#include "ui/shops/UIWebShopScreen.h"

struct Store {
    using Type = UIWebShopScreen::StoreType;

    Type type;
    std::string_view file;  // under New_GUI/UIShop/Tiendas/
    platform::Tone tint, headingTone;
    std::optional<ChannelType> channel;                        // none: for every channel
    std::optional<ProgressController::ProgressElement> opens;  // none: open from the start

    static std::span<const Store> All();  // as they stand on the first page
    static const Store* Find(Type type);  // none for the browser's own pages

    std::string TemplatePath() const;
    std::string Emoji() const;
    std::string Text(std::string_view what) const;  // "name", "sells" or "opens"
};
