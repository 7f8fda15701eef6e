/*
 * Presents a finished outfit on a live model with its rating and advice, then lets the player name
 * and keep it or throw it away. FillData takes the outfit from its designer, or swaps in the
 * stored one if the player has made the same outfit before. Saving and discarding both set
 * isDecided_ and end in Out, which reads that flag to tell the designer whether the outfit is
 * still waiting. So the flag has to be set before Out is called.
 */
#include "ui/fashion/sets/UIModaSetCreationResult.h"

#include <cmath>

#include "characters/avatar/AvatarData.h"
#include "data/tables/Moda_set.h"
#include "platform/core/Letters.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Stars.h"
#include "services/interface/Tutorial.h"
#include "services/online/Logros.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/vidstar/FinishedWork.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/fashion/sets/OutfitAdvice.h"
#include "ui/fashion/sets/UIModaSetCreationWearingInfo.h"
#include "ui/framework/ThrowAway.h"
#include "ui/input/InputEventManager.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/LightStars.h"

using namespace platform;

COMPONENT_FROM(UIModaSetCreationResult, UIWindowScreen, wornImage, info, advice, existingName,
               inputLengthDisplay, inputNameGO, starsGo, inputName, randomNameButton, cancelButton,
               saveButton)

void UIModaSetCreationResult::Awake() {
    inputName->hint = LocaleManager::getLiteral("outfit_name_hint");
    Listen(inputName->changed, [this](const std::string&) { OnInputChange(); });
    Listen(randomNameButton->clicked, [this] { OnRandomName(); });
    Listen(saveButton->clicked, [this] { FinishCreationProcess(); });
    Listen(cancelButton->clicked,
           [this] { AskToThrowAway(*this, "outfit_confirm_discard", {}, [this] { OnButtonClose(); }); });
}

void UIModaSetCreationResult::FillData() {
    VidstarController& creator = *Given<FinishedOutfit>().designer;
    // The stored outfit is looked up just for the player's own vidstar; for another designer,
    // known stays null and the outfit counts as new.
    resultModaSet = creator.createModaSetInfo;
    // If the player's outfit exists already, show the existing one, which has a name.
    const auto known = creator.GetID() == Engine::Get()->vidstar->GetID()
                           ? ModaLibraryDAO::GetModaSetByUniqueIdentifier(resultModaSet->Identificador_unico)
                           : nullptr;
    ModaSetAlreadyExists = bool(known);
    if (known) resultModaSet = known;
    // The screen can be opened again after closing undecided, so the flag from the last time must
    // be cleared.
    isDecided_ = false;

    model_.Show(*wornImage, LivePlayer::figure);
    model_.GetAvatar().ApplyModaSet(*resultModaSet);
    // The info panel gets its own copy, so naming the outfit later doesn't alter what the panel
    // holds.
    info->SetNewModaSet(std::make_shared<DAO::Moda_set>(*resultModaSet));
    advice->text = AdviceFor(*resultModaSet);
    Show(advice, !advice->text.Get().empty());
    ShowName();
    // Rounds up, so a rating of 3.2 lights 4 stars.
    StartRoutine(LightStars(starsGo, int(std::ceil(resultModaSet->Valoracion))));
    ListenToKey(InputEventManager::OnAlt1, [this] { OnRandomName(); });
}

// ---- The outfit's name

void UIModaSetCreationResult::ShowName() {
    Show(existingName, ModaSetAlreadyExists);
    Show(inputNameGO, !ModaSetAlreadyExists);
    existingName->text = resultModaSet->Name;
    inputName->text = "";
    // Called directly, so that the counter and the save button are right for the emptied field
    // even if setting the text doesn't raise its changed event.
    OnInputChange();
    AllowUnless(*cancelButton, RefuseIf(Tutorial::IsRunning(), "refused_lesson"));
    BeginAt(ModaSetAlreadyExists ? *saveButton : *randomNameButton);
}

void UIModaSetCreationResult::OnInputChange() {
    const std::size_t length = Letters::Count(inputName->text);
    inputLengthDisplay->text = Join(length, "/", MAX_LENGTH_MODASET_NAME);
    // The length is taken before trimming and the emptiness after it. Three spaces count as 3/50
    // but are no name; 50 letters pass and 51 don't.
    const bool isNamed =
        length <= std::size_t(MAX_LENGTH_MODASET_NAME) && !Trim(inputName->text.Get()).empty();
    // An outfit that exists already has its name, so it can be saved whatever the hidden field
    // holds.
    AllowUnless(*saveButton, RefuseIf(!ModaSetAlreadyExists && !isNamed, "refused_no_name"));
}
void UIModaSetCreationResult::OnRandomName() {
    // The key from FillData still arrives when the name field is hidden, so the check has to be
    // here.
    if (ModaSetAlreadyExists) return;
    inputName->text = ModaSetCreatorDAO::GetRandomName(*resultModaSet);
    OnInputChange();
}

// ---- Keeping the outfit, or not

void UIModaSetCreationResult::FinishCreationProcess() {
    // The exchange sets the flag and returns its old value, so a second click ends here. The
    // button is tested first: a refused click must leave isDecided_ false, or Out would take the
    // outfit as settled.
    if (!saveButton->interactable || std::exchange(isDecided_, true)) return;
    if (!ModaSetAlreadyExists) {
        // The name has to be in place before Save, and before the outfit is handed to
        // EndModaSetCreation below.
        resultModaSet->Name = Trim(inputName->text.Get());
        resultModaSet->Save();
        Logros::Unlock(LogroID::ACH_FASHION_DESIGNER);
    }
    ModaSetCreatorDAO::EndModaSetCreation(*Given<FinishedOutfit>().designer, *resultModaSet);
    Out({});
}

void UIModaSetCreationResult::OnButtonClose() {
    // In the lesson the outfit can't be thrown away. The cancel button is refused then too, but
    // this method is public and can be reached without it.
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    isDecided_ = true;
    Out({});
}

// If the screen closes without a decision, the outfit stays ready, and this screen can be opened again.
void UIModaSetCreationResult::Out(delegate_OutFinished callback) {
    // Read before the base class closes the screen, as IsShown may change with that. If the screen
    // isn't shown or was not filled, creator stays null and the designer's state is left alone.
    const Ref<VidstarController> creator =
        IsShown() && resultModaSet ? Given<FinishedOutfit>().designer : nullptr;
    model_.Release();
    // The callback is held back from the base class and run at the end, so that it finds the
    // designer's state already up to date.
    UIWindowScreen::Out({});
    if (creator) {
        creator->hasModaSetReady = !isDecided_;
        creator->isDiscoveringModaSet = false;
        // Once decided, the designer gives up its link to the outfit. A row whose name is still
        // empty is deleted, so that a nameless outfit isn't left behind; one that was given a name
        // stays.
        if (isDecided_)
            if (const auto made = std::exchange(creator->createModaSetInfo, nullptr); made->Name.empty())
                made->Delete();
    }
    if (callback) callback();
}
