#include "simulation/video/makers/UploadGoals.h"

#include <string_view>

#include "simulation/engine/Engine.h"
#include "simulation/stories/Missions.h"
#include "simulation/video/VideoType.h"

namespace {

using enum VideoType;
constexpr std::string_view withTeam = "mis_upload_Colab_Video";

constexpr std::pair<VideoType, std::string_view> goals[] = {
    {Vlog, "mis_upload_vlog"},
    {TAG, "mis_upload_tags"},
    {Interview, "mis_upload_interview"},
    {Gameplay, "mis_upload_gameplay"},
    {Gameplay, withTeam},
    {FirstImpressions, "mis_1st_impression"},
    {Tutorial, "mis_upload_tutorial"},
    {Live_GamingWFriends, "mis_upload_live_gaming_friends"},
    {Game_Unboxing, "mis_upload_unboxing"},
    {Cover, "mis_upload_cover"},
    {OriginalSong, "mis_upload_original_song"},
    {Music_Lessons, "mis_upload_lesson"},
    {VideoClip, "mis_upload_videoclip"},
    {Concert, "mis_upload_concert_live"},
    {Duet, withTeam},
    {CocinandoCon, withTeam},
    {TalkAboutModa, withTeam},
    {ConsejoCulinario, "mis_upload_advice"},
    {Receta, "mis_upload_recipe"},
    {Kyaraben, "mis_upload_kyaraben"},
    {SpeedCook, "mis_upload_speed_cook"},
    {MenuDegustacion, "mis_upload_tasting_menu"},
    {RepasandoTecnica, "mis_upload_culinary_technique"},
    {Outfit, "mis_upload_Outfit"},
    {TotalColorLook, "mis_upload_TotalColorLook"},
    {Haul, "mis_upload_Haul"},
    {DoItYourself, "mis_upload_DoItYourself"},
    {BrandInfluencer, "mis_upload_BrandInfluencer"},
    {ModaShow, "mis_upload_ModaShow"},
};

void CountTowards(std::string_view objective) {
    if (const auto engine = Engine::Get()) engine->missions->SetProgressByObjective(objective, 1);
}

}  // namespace

void UploadGoals::Count(VideoType type) {
    for (const auto& [kind, goal] : goals)
        if (kind == type) CountTowards(goal);
}
