#include "ui/framework/UILoading.h"

#include <cmath>

#include "platform/core/EnumTable.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/input/Input.h"
#include "platform/input/Key.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/system/System.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ProgressBar.h"
#include "services/online/UIReportLog.h"
#include "services/seasons/SeasonCustomizer.h"
#include "services/texts/LocaleManager.h"
#include "ui/input/GameCursor.h"

using namespace platform;

COMPONENT(UILoading, objectLoading, objectSuperAlertClose, harbor, words, fillBar, fillText,
          textSuperAlertClose)

namespace {

Ref<UILoading> registered;

struct SeasonTone {  // the colour of the bar and of the text above it, dark enough to be read
    SeasonName season;
    Tone tone;
};
constexpr SeasonTone seasonTones[] = {
    {SeasonName::None, Style::teal},     {SeasonName::Halloween, Tone(0xB4500A)},
    {SeasonName::Christmas, Style::red}, {SeasonName::Easter, Tone(0x7A4FD0)},
    {SeasonName::Lunar, Style::badDark}, {SeasonName::Summer, Style::info},
    {SeasonName::Autumn, Style::warn},   {SeasonName::Spring, Style::good},
};
static_assert(HasRowOfEach(seasonTones, &SeasonTone::season), "each season has its tone, in order");

}  // namespace

UILoading& UILoading::instance() {
    if (!registered) World::Get().Instantiate("Prefabs/UILoading");
    return *registered;
}
bool UILoading::Exists() {
    return bool(registered);
}

void UILoading::Awake() {
    if (registered) return GetObject().Destroy();
    registered = this;
    World::Get().KeepAcrossScenes(GetObject());
    objectLoading->SetActive(false);
    objectSuperAlertClose->SetActive(false);
    Listen(SeasonCustomizer::datesChanged, [this] { UpdateSeason(); });
    UpdateSeason();
}

void UILoading::UpdateSeason() {
    if (!harbor) return;
    const SeasonName now = SeasonCustomizer::GetCurrentSeason();
    const Tone tone = seasonTones[std::size_t(now)].tone;
    fillBar->fill = tone;
    words->tone = now == SeasonName::None ? Style::ink : tone;
    fillText->tone = now == SeasonName::None ? Style::dim : tone;
    // Load only this season's picture, because these pictures are large.
    harbor->picture = Picture::Load(Join("ui/loading/", NameOf(now)));
}

bool UILoading::IsShowing() const {
    return objectLoading && objectLoading->IsActiveSelf();
}

void UILoading::ShowLoading(OnAnimationFinish callback) {
    GameCursor::instance().SetCursor(GameCursor::CursorType::LOAD);
    const bool wasLeaving = std::exchange(_processHidingStarted, false);
    if (wasLeaving) StopRoutine(hiding_);  // otherwise it would hide the loading screen again
    const bool wasShown = IsShowing() && !wasLeaving;
    SetPercent(wasShown ? 1 : 0);
    objectLoading->SetActive(true);
    objectLoading->NeedComponent<Widget>().alpha = 1;
    if (callback) callback();
    if (!wasShown && UIReportLog::instance) UIReportLog::instance->startTimeoutCheck(60);
}

void UILoading::SetPercent(float zeroToOne) {
    actualPercent = std::max(actualPercent, desiredPercent);
    const float wanted = std::clamp(zeroToOne, 0.f, 1.f);
    desiredPercent = actualPercent > wanted && wanted > .1f ? actualPercent : wanted;
    if (desiredPercent > 0 && desiredPercent < 1) return;
    actualPercent = desiredPercent;
    fillBar->value = desiredPercent;
    fillText->text = "";
}

void UILoading::Update() {
    if (!IsShowing()) return;
    if (Input::IsHeld(Key::LeftControl) && Input::WasReleased(Key::F8))
        HideLoading();  // lets the player go on if the loading screen gets stuck
    if (actualPercent > desiredPercent) {
        if (desiredPercent == 0)
            actualPercent = 0;
        else
            desiredPercent = actualPercent;
    }
    if (actualPercent < desiredPercent)
        actualPercent += std::max(desiredPercent - actualPercent, .05f) * Time::RealDelta();
    actualPercent = std::min(actualPercent, 1.f);
    fillBar->value = actualPercent;
    const int percent = int(std::ceil(actualPercent * 100));
    fillText->text = percent > 0 && percent < 100 ? LocaleManager::Percent(Join(percent)) : "";
}

void UILoading::HideLoading() {
    if (std::exchange(_processHidingStarted, true)) return;
    hiding_ = StartRoutine(Hide());
    if (UIReportLog::instance) UIReportLog::instance->stopTimeoutCheck();
}

Routine UILoading::Hide() {
    fillText->text = "";
    GameCursor::instance().SetCursor(GameCursor::CursorType::NORMAL);
    constexpr float fades = .5f;
    Widget& cover = objectLoading->NeedComponent<Widget>();
    for (const double end = Time::RealNow() + fades; Time::RealNow() < end;) {
        // Stay opaque for the first half of the time, to hide the scene's first frames.
        cover.alpha = std::min(2 * float(end - Time::RealNow()) / fades, 1.f);
        co_await NextFrame();
    }
    objectLoading->SetActive(false);
    _processHidingStarted = false;
    co_await NextFrame();
    SetPercent(0);
}

void UILoading::SelfDestroy() {
    registered = nullptr;
    GetObject().Destroy();
}

void UILoading::ShowSuperAlertClose(std::string_view text) {
    LogError("Show Super Alert: ", text);
    textSuperAlertClose->text = std::string(text);
    objectSuperAlertClose->SetActive(true);
    CallLater(20, [this] { SuperCloseDelayed(); });
}
void UILoading::SuperCloseDelayed() {
    System::Quit();
}
