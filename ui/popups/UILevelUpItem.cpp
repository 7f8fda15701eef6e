/*
 * Fills one line of the level-up list from an item. The item's kind decides the look: a known kind
 * gets an icon, a count and a title, while a plain item, of kind None, shows only its picture or
 * its own text, besides any extra text. Parts with nothing to show are switched off, so a line can
 * be filled again for another item.
 */
#include "ui/popups/UILevelUpItem.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/DataLevelUpItem.h"
#include "services/texts/LocaleManager.h"

using namespace platform;
using Kind = DataLevelUpItem::IconTypes;

COMPONENT(UILevelUpItem, image, imageTienda, picture, textup, textNum, textExtra)

namespace {

struct Signs {
    std::string_view icon, shop;  // `shop` is a badge for things that a shop sells
};
// An empty `shop` means no badge. The views point to string literals, which last as long as the
// program.
Signs SignsOf(Kind kind) {
    switch (kind) {
        case Kind::Comida:
            return {"🍕", "🛒"};
        case Kind::Consolas:
            return {"🎮", ""};
        case Kind::Arcade:
            return {"🕹️", ""};
        case Kind::Ropa:
            return {"👕", "🛒"};
        case Kind::Decoracion:
            return {"🛋️", "🛒"};
        case Kind::Ordenadores:
            return {"🖥️", "🛒"};
        case Kind::Clips:
            return {"🎬", ""};
        case Kind::Cartas:
            return {"🃏", ""};
        case Kind::Bombillas:
            return {"💡", ""};
        case Kind::Talent:
            return {"🧠", ""};
        case Kind::Skill:
            return {"📈", ""};
        case Kind::Instruments:
            return {"🎸", "🛒"};
        case Kind::Ingredients:
            return {"🥕", "🛒"};
        case Kind::None:
            return {};
    }
    // Reached only by a value outside the enumeration; it gives empty signs, as None does.
    return {};
}

}  // namespace

void UILevelUpItem::Fill(const DataLevelUpItem& item) {
    const bool isPlain = item.iconType == Kind::None;
    const Signs look = SignsOf(item.iconType);
    image->icon = std::string(look.icon);
    image->GetObject().SetActive(!isPlain);
    imageTienda->icon = std::string(look.shop);
    imageTienda->GetObject().SetActive(!look.shop.empty());
    picture->picture = item.sprite;
    picture->GetObject().SetActive(isPlain && item.sprite);
    // A skill counts as +1 whatever `numItems` says; other kinds show their number, so 3 becomes
    // "+3".
    textNum->text = isPlain ? "" : Join("+", item.iconType == Kind::Skill ? 1 : item.numItems);
    // A plain item's picture replaces its text. For other kinds an `extraTitle` goes before the
    // general title of the kind.
    if (isPlain)
        textup->text = item.sprite ? std::string() : item.sUp;
    else if (!item.extraTitle.empty())
        textup->text = item.extraTitle;
    else
        textup->text = LocaleManager::getLiteral(
            item.iconType == Kind::Clips ? "_new_clips_title" : Join("level_brings_", NameOf(item.iconType)));
    textExtra->text = item.extraText;
    // Must come last, because it judges each label by the text set above.
    for (const Ref<Label>& label : {textNum, textup, textExtra})
        label->GetObject().SetActive(!label->text.Get().empty());
}
