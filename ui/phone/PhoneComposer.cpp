#include "ui/phone/PhoneComposer.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/DAOExcel.h"
#include "data/tables/Company_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Socialmedia_publish_data.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Tonight.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/hud/HudRules.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/widgets/Faces.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(PhoneComposer, Photo, authorName, publishText, happyText, HappyImg, happyfaces, PublicshButton,
          OtherOptions, posting, waiting)

namespace {

std::string TextOf(const DAO::Socialmedia_publish_data& message) {
    if (!message.Special) return LocaleManager::getLiteral(message.Keys);
    const DAO::Event* event = Tonight::GetEvent();
    const DAO::Company_data* brand = event ? CompanyDAO::GetCompanyById(event->Id_company) : nullptr;
    if (!brand) brand = CompanyDAO::GetRandomRecord();
    return LocaleManager::getLiteral(message.Keys, "event", event ? EventDAO::GetName(*event) : "", "brand",
                                     CompanyDAO::GetCompanyName(brand));
}

int FaceOf(const DAO::Socialmedia_publish_data& message) {
    const auto& balance = *DAOExcel::Game_balance;
    return (message.Motivation >= balance.socialmedia_publish_score_mid->Value) +
           (message.Motivation >= balance.socialmedia_publish_score_high->Value) +
           (message.Motivation >= balance.socialmedia_publish_score_bonus->Value);
}

}  // namespace

PhoneComposer::Messages PhoneComposer::FillPublishList() {
    const std::string here = Lower(NameOf(Loader::ActualScene));
    Messages messages;
    for (const ChannelType type : {ChannelType::Undefined, Engine::GetChannelType()})
        for (const DAO::Socialmedia_publish_data* row : DAOExcel::Socialmedia_publish_data->fill()) {
            if (row->ChannelType != NameOf(type) || row->Level > Engine::Get()->vidstar->mainLevel) continue;
            if (!row->Special)
                messages.push_back(row);
            else if (Lower(row->Event) == here)
                messages.insert(messages.begin(), row);
        }
    return messages;
}

void PhoneComposer::Awake() {
    Listen(OtherOptions->clicked, [this] { FillNextPublishMessage(); });
    Listen(PublicshButton->clicked, [this] { Publicar(); });
}

void PhoneComposer::Open() {
    VidstarController& player = *Engine::Get()->vidstar;
    ShowFace(*Photo, &player);
    authorName->text = player.name();
    publishlist = FillPublishList();
    const std::set<std::string> saidToday = Engine::Get()->socialNetworkDAO->GetMyMessagesOfToday();
    passedOver_ = publishlist;  // the fans dislike posts that they have read today
    std::erase_if(passedOver_, [&](const auto* message) { return !saidToday.contains(TextOf(*message)); });
    if (passedOver_.size() == publishlist.size()) passedOver_.clear();
    FillNextPublishMessage();
    GamepadGUIController::instance->SetFirstItem(OtherOptions.Get());
}

void PhoneComposer::FillNextPublishMessage() {
    shown_ = nullptr;
    while (!publishlist.empty() && (!shown_ || std::ranges::count(passedOver_, shown_))) {
        if (publishindex >= publishlist.size()) publishindex = 0;
        shown_ = publishlist[publishindex++];
    }
    publishText->text = shown_ ? TextOf(*shown_) : "";
    if (!shown_) return;
    const int face = FaceOf(*shown_);
    HappyImg->icon = happyfaces[std::size_t(face)];
    happyText->text = LocaleManager::getLiteral(Join("wall_effect_", face + 1));
}

void PhoneComposer::Update() {
    const PlayerStateManager* player = HudRules::Player();
    const bool isPosting = player && player->IsOrderEnqueued(EOrderActions::OA_Tweeting);
    // Between two orders, the star begins to write at once, unless Mom has to be heard first.
    const bool isBusy = isPosting && (player->currentOrder == EOrderActions::OA_None
                                          ? AI_Mom::SpeaksFirst()
                                          : player->currentOrder != EOrderActions::OA_Tweeting);
    Show(posting, isPosting && !isBusy);
    Show(waiting, isBusy);
    OtherOptions->interactable = !isPosting;
    PublicshButton->interactable = player && shown_ && !isPosting;
}

void PhoneComposer::Publicar() {
    PlayerStateManager& player = *HudRules::Player();
    player.EnqueueAction(
        OrderQueue(EOrderActions::OA_Tweeting, player, publishText->text.Get(), shown_->Motivation));
}
