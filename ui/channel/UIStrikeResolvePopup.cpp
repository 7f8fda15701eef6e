#include "ui/channel/UIStrikeResolvePopup.h"

#include "data/DAOExcel.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/Strikes.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/channel/NetworkFacts.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/videos/UIGameBoxVideosControl.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/TooDear.h"

using namespace platform;

COMPONENT(UIStrikeResolvePopup, photo, video_title, text_info, text_multa, button_delete_video, button_pay,
          button_network, button_close, text_network_fail)

void UIStrikeResolvePopup::Awake() {
    Listen(button_pay->clicked, [this] { ButtonPay(); });
    Listen(button_network->clicked, [this] { ButtonNetwork(); });
    Listen(button_delete_video->clicked, [this] { ButtonDelete(); });
    Listen(button_close->clicked, [this] { Close(); });
}

DAO::Video* UIStrikeResolvePopup::GetVideo() const {
    return DAO::DAOExcel::Video->getByid(videoId_);
}

void UIStrikeResolvePopup::Fill(std::int64_t id_video, int, OnVideoStrikeResolved callback) {
    videoId_ = id_video;
    const DAO::Video* video = GetVideo();
    if (!video) return;
    callback_ = std::move(callback);
    multa = float(NetworkDAO::CalcularMulta(video));

    ShowCover(*photo, *video);
    video_title->text = video->Title;
    text_info->text = LocaleManager::getLiteral(Engine::GetChannelType() == ChannelType::Music
                                                    ? "_resolve_striker_description_music"
                                                    : "_resolve_striker_description");
    text_multa->text =
        LocaleManager::Labelled(LocaleManager::getLiteral("price"), LocaleManager::formatMoney(multa, 0));
    SetTooDear(*button_pay, !CanPay(multa));
    AllowUnless(*button_network, RefuseIf(!Strikes::CanAppeal(*video), "refused_appeal"));
    if (!NetworkDAO::ImInAnyNetwork(video->Id_channel)) button_network->tooltip = NetworkFacts::TextForNone();
    Show(button_network, true);
    Show(button_delete_video, Strikes::CanDelete(*video));
    Show(text_network_fail, false);

    GetObject().SetActive(true);
    GamepadGUIController::Open(*this, [this] { Close(); });
}

void UIStrikeResolvePopup::ButtonPay() {
    if (!GetVideo() || !Strikes::Pay(*GetVideo())) return;
    Resolved();
    Ui::Say({.title = LocaleManager::getLiteral("_strike_solved_title"),
             .text = LocaleManager::getLiteral("_strike_solved_desc", "money",
                                               LocaleManager::formatMoney(multa, 0)),
             .face = Engine::Get()->vidstar.get(),
             .isAtOnce = true});
}

void UIStrikeResolvePopup::ButtonNetwork() {
    if (!GetVideo()) return;
    if (Strikes::Appeal(*GetVideo())) return Resolved();
    Show(button_network, false);
    Show(text_network_fail, true);
    GamepadGUIController::instance->SetFirstItem(button_close.Get());
}

void UIStrikeResolvePopup::ButtonDelete() {
    const DAO::Video* video = GetVideo();
    if (!video || !Strikes::CanDelete(*video)) return;
    Ui::AskBeforeLoss(LocaleManager::getLiteral("strike_confirm_delete", "name", video->Title),
                      LocaleManager::getLiteral("strike_delete"), LocaleManager::getLiteral("_keep_it"),
                      [self = Ref(this)](bool accepted) {
                          if (accepted && self) self->DeleteVideo();
                      });
}

void UIStrikeResolvePopup::DeleteVideo() {
    if (!GetVideo() || !Strikes::Delete(*GetVideo())) return;
    UIController::instance->uiGame->uiBoxVideos->CleanDirtyVideos();
    Resolved();
}

void UIStrikeResolvePopup::Resolved() {
    const OnVideoStrikeResolved callback = std::move(callback_);
    Close();
    if (callback) callback(true);
}

void UIStrikeResolvePopup::Close() {
    if (!GetObject().IsActiveSelf()) return;
    callback_ = {};
    GamepadGUIController::Close(*this);
    GetObject().SetActive(false);
}
