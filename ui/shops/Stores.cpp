#include "ui/shops/Stores.h"

#include "platform/core/Text.h"
#include "platform/resources/Resources.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

std::span<const Store> Store::All() {
    using enum Type;
    using Channel = ChannelType;
    using Progress = ProgressController::ProgressElement;
    static constexpr Store stores[] = {
        {Games, "UIAmazon", Tone(0xFFD9CC), Tone(0xA8401F), Channel::Gaming},
        {Consoles, "UIAllConsoles", Tone(0xD8CEFF), Tone(0x4A2FAA), Channel::Gaming},
        {Music, "UIRadiofy", Tone(0xFFD9CC), Tone(0xA8401F), Channel::Music},
        {Instruments, "UIAllInstruments", Tone(0xD8CEFF), Tone(0x4A2FAA), Channel::Music},
        {Ingredients, "Cocina/UIMarketChef", Tone(0xFFD9CC), Tone(0xA8401F), Channel::Cocina},
        {Utensilios, "Cocina/UICookingGadgets", Tone(0xD8CEFF), Tone(0x4A2FAA), Channel::Cocina},
        {ModaProducts, "UIFashionWorkers", Tone(0xFFD9CC), Tone(0xA8401F), Channel::Moda,
         Progress::ModaShopWorkshops},
        {ModaConsumables, "UISilverThimble", Tone(0xD8CEFF), Tone(0x4A2FAA), Channel::Moda},
        {Technology, "UINewejj", Tone(0xCFE6FD), Tone(0x12498A)},
        {Decoration, "UIIdea", Tone(0xFFE1B8), Tone(0x84490A), {}, Progress::DecoShop},
        {Clothing, "UITobby", Tone(0xFFD2E1), Tone(0x8E1B4E), {}, Progress::ClothShop},
        {Food, "UISuperFood", Tone(0xD3F0DA), Tone(0x176A3B), {}, Progress::FoodShop},
    };
    return stores;
}

const Store* Store::Find(Type type) {
    const auto found = std::ranges::find(All(), type, &Store::type);
    return found == All().end() ? nullptr : &*found;
}

std::string Store::TemplatePath() const {
    return Join("New_GUI/UIShop/Tiendas/", file);
}
std::string Store::Emoji() const {
    return Join("shop_", NameOf(type));
}
std::string Store::Text(std::string_view what) const {
    return LocaleManager::getLiteral(Join("_shop_", what, "_", NameOf(type)));
}
