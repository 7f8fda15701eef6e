#include "ui/info/home/UIWork.h"

#include "data/DAOExcel.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Savegame.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/info/home/UIWorkBox.h"
#include "world/objects/HouseScreens.h"
#include "world/objects/TObject.h"

using namespace platform;

COMPONENT_FROM(UIWork, UIWindowScreen, workboxTemplate, workContainer, GotoText, energy, hunger)

Ref<TObject> UIWork::GetDoor() const {
    const auto* const jobs = FindGiven<JobsAtDoor>();
    return jobs ? jobs->lastSelectedDoor : nullptr;
}

static constexpr std::size_t jobsADay = 3;

std::vector<const DAO::Jobs_data*> UIWork::GetJobsOfDay(int day) {
    std::vector<const DAO::Jobs_data*> open = DAO::DAOExcel::Jobs_data->FillData();
    std::erase_if(open, [](const DAO::Jobs_data* job) {
        const bool suitsChannel = job->Channel == -1 || job->Channel == int(Engine::GetChannelType());
        return job->Is_work != 1 || !suitsChannel || job->House > Engine::Get()->current_house;
    });
    Random chance(
        std::hash<std::string>()(Join(Engine::Get()->savegameData->Random_hash, " jobs of day ", day)));
    const std::size_t offered = std::min(open.size(), jobsADay);
    for (std::size_t i = 0; i < offered; ++i) std::swap(open[i], open[i + chance.Index(open.size() - i)]);
    open.resize(offered);
    return open;
}

void UIWork::FillData() {
    const Engine& engine = *Engine::Get();
    energy->text = LocaleManager::formatNumber(std::int64_t(engine.vidstar->energy()));
    hunger->text = LocaleManager::formatNumber(std::int64_t(engine.vidstar->hunger()));
    Clear(*workContainer);
    Button* first = nullptr;
    for (const DAO::Jobs_data* job : GetJobsOfDay(int(engine.current_day))) {
        UIWorkBox& box = AddBox<UIWorkBox>(workboxTemplate, *workContainer);
        box.Init(*job);
        box.GetObject().name = LocaleManager::getLiteral(job->Key);
        if (!first && box.buttonAccept->interactable) first = box.buttonAccept.Get();
    }
    Show(GotoText, first != nullptr);
    BeginAt(first ? *first : *closeButton);
}
