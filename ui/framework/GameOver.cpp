// Future You, the player's older self, tells that the game is over.
#include "platform/scene/SceneObject.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupRival.h"

using namespace platform;

// Waits until the live picture of the speaker exists, and then plays the speaker's "game over" gesture.
static Routine ActGameOver(Ref<UIGenericPopupRival> popup) {
    co_await Until([popup] { return popup->renderTextureId != 0; });
    if (const auto studio = RealtimeCharacterGenerator::Instance())
        studio->SetTrigger(RealtimeCharacterGenerator::eAnimTrigger::Gameover, popup->renderTextureId);
}

void UIController::ShowGameOver(std::string_view title, std::string_view text) {
    HideAllScreens();
    if (uiGameOver) uiGameOver->SetActive(true);
    UIGenericPopup::Data news{.type = UIGenericPopup::EType::RIVAL,
                              .title = LocaleManager::getLiteral(title),
                              .des = LocaleManager::getLiteral(text),
                              .vidstar = Narrativa::GetOldMeController().Get()};
    news.callbackResult = [this](bool) {
        if (!Game::instance) return;  // the popup closed only because the game is being left
        Game::instance->loading = true;
        if (uiNotificationsManager) uiNotificationsManager->notification->HideAll();
        Loader::LoadScene("checkpoint_loader");
    };
    SoundManager::playSound("people_popup_enter");
    popRival->Show(news);
    popRival->StartRoutine(ActGameOver(popRival));
}
