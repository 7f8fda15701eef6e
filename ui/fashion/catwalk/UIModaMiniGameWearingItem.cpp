#include "ui/fashion/catwalk/UIModaMiniGameWearingItem.h"

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Cloth_owned.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "minigames/catwalk/ModaPlayerView.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/shops/fashion/ClothType.h"
#include "ui/fashion/catwalk/UIModaMiniGameWearing.h"
#include "ui/fashion/closet/UIClothImage.h"

using namespace platform;

COMPONENT(UIModaMiniGameWearingItem, question, clothesButtons, clothesImages, goodBoxes, badBoxes,
          pointsGoodBoxes)

void UIModaMiniGameWearingItem::Awake() {
    for (std::size_t place = 0; place < clothesButtons.size(); ++place)
        Listen(clothesButtons[place]->clicked, [this, place] { clothClicked(int(place)); });
}

void UIModaMiniGameWearingItem::Init(const DAO::Cloth_item& cloth_base) {
    ModaMinigameController& show = *ModaMinigameController::instance;
    clicado = false;
    question->text = LocaleManager::getLiteral(
        Join("catwalk_which_", ModaMinigameController::TipoSimplificado::convierte(tipo)));
    items = {};
    PosicionBuena = show.getCurentRoundData()->posBuena = Random::Shared().Range(0, int(items.size()));
    items[std::size_t(PosicionBuena)] = &cloth_base;

    std::vector<const DAO::Cloth_item*> others = show.GetAlternateCloths(tipo);
    std::erase_if(others, [&](const DAO::Cloth_item* other) { return other->Id == cloth_base.Id; });
    Extensions::Shuffle(others);
    for (const DAO::Cloth_item*& item : items) {
        if (item || others.empty()) continue;
        item = others.back();
        others.pop_back();
    }
    for (std::size_t place = 0; place < items.size(); ++place) {
        Show(clothesButtons[place], items[place] != nullptr);
        for (const Node& mark : {goodBoxes[place], badBoxes[place]}) Show(mark, false);
        if (items[place]) Fill(place, *items[place]);
    }
    GetObject().SetActive(true);
    GetObject().NeedComponent<Widget>().Appear();
}

void UIModaMiniGameWearingItem::Fill(std::size_t place, const DAO::Cloth_item& cloth) {
    UIClothImage& image = *clothesImages[place];
    if (tipo == ClothType::hair)
        image.Show(cloth, ModaMinigameController::instance->hairColor, "");
    else
        image.Show(cloth, false);  // the model wears it in the shop's colors, too
}

void UIModaMiniGameWearingItem::BeginAtFirst() {
    for (const Ref<Button>& choice : clothesButtons)
        if (choice->IsActive()) return Focus::Set(choice.Get());
}

// ---- The player's choice.

void UIModaMiniGameWearingItem::clothClicked(int num) {
    if (std::exchange(clicado, true)) return;
    setSpriteResult(num);
    StartRoutine(Judge(num));
}

void UIModaMiniGameWearingItem::setSpriteResult(int num) {
    ModaMinigameController& show = *ModaMinigameController::instance;
    const DAO::Cloth_item* chosen = items[std::size_t(num)];
    if (tipo != ClothType::hair) return show.modelView->setCloth(tipo, chosen);
    DAO::Cloth_owned* dyed = DAO::DAOExcel::Cloth_owned->New();  // only for the show: it isn't saved
    dyed->Id_cloth = chosen->Id;
    dyed->Color_1 = show.hairColor;
    show.getAvatarData()->SetClothToPiece(tipo, chosen);
    show.getAvatarData()->SetClothOwned(tipo, dyed);
    show.modelView->setAvatar();
}

Routine UIModaMiniGameWearingItem::Judge(int num) {
    const bool isGood = num == PosicionBuena;
    UIModaMiniGameWearing& panel = *ModaMinigameController::instance->_ui_wearing;
    panel.setResult(isGood);
    const auto right = std::size_t(PosicionBuena);
    Show(goodBoxes[right], true);
    Show(badBoxes[std::size_t(num)], !isGood);
    Show(pointsGoodBoxes[right], isGood);
    pointsGoodBoxes[right]->text =
        "+" +
        LocaleManager::formatNumber(DAO::DAOExcel::Moda_minigame_game_balance->points_per_clothing->Value);
    co_await Seconds(1.2);
    GetObject().NeedComponent<Widget>().FadeTo(0);
    co_await Seconds(1);
    panel.processStatus();
}
