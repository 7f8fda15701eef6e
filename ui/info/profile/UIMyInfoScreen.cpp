/*
 * Shows the profile of the player or of somebody else, with the team as a menu beside it. In
 * decides whose profile it is, FillData builds the menu, and FillUserInfo fills all that depends
 * on the person. Picking another face changes vidstar and runs FillUserInfo alone, so the menu
 * isn't rebuilt under the player's hand. The player's own page has balance, belongings and dreams
 * where others have a contract, from which the collaborator popup opens.
 */
#include "ui/info/profile/UIMyInfoScreen.h"

#include "data/tables/Channel.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Portrait.h"
#include "platform/ui/widgets/Tabs.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/profile/ProfileContract.h"
#include "ui/info/profile/ProfileDreams.h"
#include "ui/info/profile/SkillBars.h"
#include "ui/info/profile/UIMyInfoColabPopup.h"
#include "ui/info/profile/UIMyInfoInventary.h"
#include "ui/info/profile/UIMyInfoMenuVidstar.h"
#include "ui/info/profile/UIMyInfoPerk.h"
#include "ui/info/profile/UIMyInfoScreenSpecific.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/Faces.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;

COMPONENT_FROM(UIMyInfoScreen, UIMenuScreen, tabs, menuMyTeam, avatar, title, labelName, labelLevel,
               tChannelName, tChannelDescription, channelImage, buttonViewChannel, balanceIcon, labelBalance,
               topMenu, boxProfile, boxChannel, boxOwn, personalidad, skills, screenSpecific, inventary,
               dreams, contract, collabPopup)

static std::string GetChannelDescription(ChannelType type) {
    // The text keys use their own words for the topics, not the enum's names. Types without a text
    // give an empty description.
    const std::string_view topic = type == ChannelType::Gaming   ? "juegos"
                                   : type == ChannelType::Moda   ? "moda"
                                   : type == ChannelType::Cocina ? "cocina"
                                   : type == ChannelType::Music  ? "musica"
                                                                 : "";
    return topic.empty() ? "" : LocaleManager::getLiteral(Join("_descripcion_canal_", topic));
}

void UIMyInfoScreen::Awake() {
    Listen(tabs->picked, [this](int) { AfterTabMoved([this] { SelectScreen(tabs->chosen); }); });
    Listen(buttonViewChannel->clicked, [this] { OnButtonViewChannel(); });
    Listen(contract->verContratoButton->clicked, [this] { OnButtonShowContract(); });
}

void UIMyInfoScreen::In(delegate_InFinished callback) {
    const auto* wanted = FindGiven<ProfileToShow>();
    // Both start as the same person, but only vidstar follows the menu. vidstarToHire keeps the
    // one the screen was opened for, so that FillTeam can list them even if they aren't in the
    // team. Without a given person it is the player.
    vidstarToHire = vidstar =
        wanted && wanted->vidstar ? wanted->vidstar.Get() : Engine::Get()->vidstar.get();
    openFromBoxMenu = !wanted || wanted->openFromBoxMenu;
    // Each opening starts on the first tab; this has to be set before the page is filled, as
    // FillUserInfo selects whichever tab is chosen.
    tabs->chosen = 0;
    UIMenuScreen::In(std::move(callback));
    CloseOnKeyOf(HUDOptions::Profile);
    ListenToKey(InputEventManager::OnTabLeft, [this] { StepTab(*tabs, -1); });
    ListenToKey(InputEventManager::OnTabRight, [this] { StepTab(*tabs, 1); });
}

void UIMyInfoScreen::Out(delegate_OutFinished callback) {
    UIMenuScreen::Out(std::move(callback));
    // Cleared after the base class has run, so the flag still holds during its Out.
    accionColaboradorPendiente = false;
}

bool UIMyInfoScreen::IsMainVidstar() const {
    return vidstar == Engine::Get()->vidstar.get();
}

void UIMyInfoScreen::FillData() {
    const ChannelType type = Engine::GetChannelType();
    Show(topMenu, type == ChannelType::Music || type == ChannelType::Cocina);
    accionColaboradorPendiente = false;
    // The popup gets its parent before anything can open it, and it starts closed.
    collabPopup->Init(*this);
    collabPopup->Close();
    FillTeam();
    FillUserInfo();
}

// The player comes first, then the collaborators, then the person the screen was opened for. With
// two collaborators, opening it for one of them gives three faces, for an outsider four.
void UIMyInfoScreen::FillTeam() {
    const Engine& engine = *Engine::Get();
    UIMyInfoMenuVidstar::Members members{engine.vidstar.get()};
    const auto add = [&](const Ref<VidstarController>& one) {
        // Skips empty entries and people already listed, such as the player when nobody else was
        // asked for.
        if (one && std::ranges::find(members, one) == members.end()) members.push_back(one);
    };
    std::ranges::for_each(engine.collaborators->collaborators, add);
    add(vidstarToHire);
    title->text = LocaleManager::getLiteral(members.size() > 1 ? "profile_team_title" : "profile_title");
    menuMyTeam->Fill(members, [this](VidstarController& clicked) {
        vidstar = &clicked;
        FillUserInfo();
    });
}

void UIMyInfoScreen::FillUserInfo() {
    const bool isOwn = IsMainVidstar();
    ShowFace(*avatar, vidstar.Get());
    labelName->text = vidstar->name();
    labelLevel->text = LocaleManager::getLiteral("level_n", "n", Join(vidstar->mainLevel));
    personalidad->SetPerk(int(vidstar->perks()));
    // SetPerk has filled these labels for anybody, so they have to be hidden for others.
    Show(personalidad->labelHoverLeft, isOwn);  // these texts speak to the player
    Show(personalidad->labelHoverRight, isOwn);
    skills->Fill(*vidstar, true);
    FillChannel();
    Show(boxOwn, isOwn);
    Show(contract, !isOwn);
    if (isOwn)
        FillOwn();
    else
        contract->Fill(*vidstar);
    // Selects the current tab again, because the second tab's content has to be set up for the new
    // person.
    SelectScreen(tabs->chosen);
    // Comes last and marks the row, which also stops the focused row from selecting its person
    // again.
    menuMyTeam->SetActiveLastAdded(*vidstar);
}

void UIMyInfoScreen::FillChannel() {
    // The player's channels come from the overload without an id.
    const ChannelDAO::Channels channels =
        IsMainVidstar() ? ChannelDAO::getChannelsList() : ChannelDAO::getChannelsList(vidstar->GetID());
    Show(boxChannel, !channels.empty());
    Show(buttonViewChannel, IsMainVidstar());
    // The box is hidden by now, so its old texts can stay; front() below needs at least one
    // channel.
    if (channels.empty()) return;
    // Only the first channel is described, even if there are more.
    const auto type = ChannelType(channels.front()->Type);
    tChannelName->text =
        LocaleManager::Labelled(ChannelDAO::GetChannelTypeName(type), channels.front()->Name);
    tChannelDescription->text = GetChannelDescription(type);
    channelImage->picture = ChannelDAO::GetChannelTypeSprite(type);
}

void UIMyInfoScreen::FillOwn() {
    const float income = ChannelDAO::GetIncomeLastMonth();
    labelBalance->text =
        LocaleManager::getLiteral("_income_per_month_n", "money", LocaleManager::formatMoney(income, 0));
    // Only a gain counts as a rise; zero and a loss both show the flat, dim look.
    balanceIcon->icon = income > 0 ? "rise" : "flat";
    labelBalance->tone = balanceIcon->tone = income > 0 ? Style::good : Style::dim;
    inventary->SetInventary();
    dreams->Fill();
}

// Serves both the tabs and FillUserInfo, so it sets chosen itself. The second page is initialized
// only when it is shown, and each time anew, for whoever vidstar is then.
void UIMyInfoScreen::SelectScreen(int index) {
    tabs->chosen = index;
    Show(boxProfile, index == 0);
    Show(screenSpecific, index == 1);
    if (index == 1) screenSpecific->initialize(*vidstar);
}

void UIMyInfoScreen::OnButtonViewChannel() {
    Ui::ShowScreen(EPopup::Channel);
}

void UIMyInfoScreen::OnButtonShowContract() {
    // The popup itself turns the player away and explains why somebody can't be hired, so nothing
    // is checked here.
    collabPopup->Show(*vidstar);
}
