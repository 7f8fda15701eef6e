#include "ui/collections/options/UIBoxInstrumentSelect.h"

#include "data/tables/Instrument_data.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Text.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Panel.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/CommentHintType.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using namespace platform;

COMPONENT_FROM(UIBoxInstrumentSelect, ListRow, calidad, textRandomObj, iconFab, encargoSign)

static std::int64_t FavouriteFamily(std::int64_t vidstar) {
    if (vidstar == Engine::Get()->vidstar->GetID()) return InstrumentDAO::getFavouriteInstrumentFamily();
    const auto best = VidstarSkillDAO::getBestSkill(VidstarSkillDAO::getAllVidstarSkills(vidstar));
    return best ? best->Skill_type : 0;
}

void UIBoxInstrumentSelect::Show(const DAO::Instrument_data& instrument, std::int64_t vidstar,
                                 std::int64_t genre) {
    title = InstrumentDAO::GetInstrumentName(instrument.Id);
    portrait = InstrumentDAO::GetInstrumentImage(instrument);
    const auto skill = VidstarSkillDAO::getVidstarSkill(vidstar, int(instrument.Instrument_family));
    text = LocaleManager::getLiteral("instrument_skill", "skill", Join(skill ? int(skill->Skill_amount) : 0));
    iconFab->SetActive(instrument.Instrument_family == FavouriteFamily(vidstar));

    const bool isKnown = ChannelDAO::existsHint(instrument.Id, genre, int(CommentHintType::Item));
    calidad->SetActive(isKnown);
    textRandomObj->SetActive(!isKnown);
    textRandomObj->NeedComponent<Widget>().tooltip = LocaleManager::getLiteral("instrument_fit_unknown");
    calidad->NeedComponent<Widget>().tooltip = LocaleManager::getLiteral("instrument_fit");
    const std::int64_t fit = InstrumentDAO::GetGenreAdecuation(instrument, genre);
    const Tone lit = fit >= 4 ? Style::goodFill : fit >= 2 ? Style::warnFill : Style::badFill;
    for (int i = 0; Panel * bar : calidad->FindComponents<Panel>())
        bar->fill = i++ < fit ? lit : Style::track;
}
