#include "ui/fashion/catwalk/UIModaMiniGameWearing.h"

#include <algorithm>

#include "characters/avatar/AvatarData.h"
#include "data/DAOExcel.h"
#include "data/tables/Cloth_item.h"
#include "data/tables/Moda_minigame_game_balance.h"
#include "data/tables/Moda_minigame_shows.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "services/sound/SoundManager.h"
#include "services/utilities/Extensions.h"
#include "simulation/shops/fashion/ClothType.h"
#include "ui/fashion/catwalk/UIModaMiniGameWearingItem.h"
#include "ui/input/GamepadGUIController.h"

using namespace platform;
using Kind = ModaMinigameController::TipoSimplificado;

COMPONENT(UIModaMiniGameWearing, parentAnchors, boxTemplate)

static std::int64_t KindOf(const DAO::Cloth_item& piece) {
    return Kind::convierte(ClothType(piece.Type));
}

static const DAO::Moda_minigame_game_balanceDAO& Balance() {
    return *DAO::DAOExcel::Moda_minigame_game_balance;
}

void UIModaMiniGameWearing::OnEnable() {
    inactivarCajas();
}
void UIModaMiniGameWearing::OnDisable() {
    GamepadGUIController::Close(*this);
}

void UIModaMiniGameWearing::Init(ModaMinigameData::RoundData& round) {
    FillingInfoClothes(round);
    processStatus();
}

// Takes some garments off the model. The player must then choose the same ones again.
void UIModaMiniGameWearing::FillingInfoClothes(ModaMinigameData::RoundData& round) {
    ModaMinigameController& show = *ModaMinigameController::instance;
    std::vector<const DAO::Cloth_item*>& chosen = round.selected_piezes;
    intemActual = -1;
    chosen.clear();
    std::ranges::copy_if(round.avatar_pieces, std::back_inserter(chosen),
                         [](const DAO::Cloth_item* piece) { return piece; });
    Extensions::Shuffle(chosen);
    chosen.resize(std::min(chosen.size(), std::size_t(show.data->show_config->Clothing)));
    std::ranges::sort(chosen, {}, [](const DAO::Cloth_item* piece) { return KindOf(*piece); });
    for (const DAO::Cloth_item* piece : chosen) show.getAvatarData()->TakeOff(ClothType(piece->Type));
    show.haAcertadoTodo = true;
}

void UIModaMiniGameWearing::processStatus() {
    ModaMinigameController& show = *ModaMinigameController::instance;
    const ModaMinigameData::RoundData& round = *show.getCurentRoundData();
    GamepadGUIController::Close(*this);
    if (std::size_t(++intemActual) >= round.selected_piezes.size()) {
        if (show.haAcertadoTodo) darPuntosSegundosRestantes();
        return show.GoToPasarela();
    }
    inactivarCajas();
    const DAO::Cloth_item& piece = *round.selected_piezes[std::size_t(intemActual)];
    ts = KindOf(piece);
    current_ = &BoxOf(ClothType(piece.Type));
    current_->Init(piece);
    GamepadGUIController::Open(*this, ModaMinigameController::Pause);
    current_->BeginAtFirst();
}

void UIModaMiniGameWearing::inactivarCajas() {
    for (const auto& [type, box] : boxes_) Show(box, false);
}

UIModaMiniGameWearingItem& UIModaMiniGameWearing::BoxOf(ClothType type) {
    const auto known = boxes_.find(type);
    return known != boxes_.end() ? *known->second : InstantiateNewItem(type);
}

UIModaMiniGameWearingItem& UIModaMiniGameWearing::InstantiateNewItem(ClothType type) {
    using enum ClothType;
    const std::size_t anchor = type == hat      ? 1
                               : type == jacket ? 2
                               : type == dress  ? 3
                               : type == torso  ? 4
                               : type == legs   ? 5
                               : type == shoes  ? 6
                                                : 0;
    auto& box = World::Get()
                    .Instantiate(boxTemplate, parentAnchors.at(anchor).Get())
                    .NeedComponent<UIModaMiniGameWearingItem>();
    box.tipo = type;
    boxes_[type] = &box;
    return box;
}

// ---- Points.

void UIModaMiniGameWearing::setResult(bool res) {
    ModaMinigameController& show = *ModaMinigameController::instance;
    if (res)
        show.incScore(Balance().points_per_clothing->Value, true, false, ts, 0);
    else
        show.haAcertadoTodo = false;
    show.getCurentRoundData()->clothesResult[ts] = res;
    SoundManager::playSound(res ? "carta_ok" : "carta_ko");
}

void UIModaMiniGameWearing::darPuntosSegundosRestantes() {
    ModaMinigameController& show = *ModaMinigameController::instance;
    const std::int64_t seconds = std::max(show.secondsLeft, 0);
    const std::int64_t each = (show.data->difficulty == 0   ? Balance().point_per_sec_easy
                               : show.data->difficulty == 1 ? Balance().point_per_sec_normal
                                                            : Balance().point_per_sec_hard)
                                  ->Value;
    show.incScore(each * seconds, false, false, Kind::none, seconds);
}
