/*
 * Proposes a video's title from its subject, its kind and a running number. SubjectOf finds out
 * which maker made the video and picks the text key, the placeholder and the name that go with it;
 * ProposeTitle counts the earlier videos of the same sort and fills the text in. A video without a
 * named subject gets the bare name of its kind.
 */
#include "simulation/video/VideoTitle.h"

#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Music_song.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "platform/core/Text.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "simulation/video/makers/VideoMakerGaming.h"
#include "simulation/video/makers/VideoMakerModa.h"
#include "simulation/video/makers/VideoMakerMusic.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

struct Subject {
    std::string_view key, label;  // the title's text, and its placeholder for the name
    std::int64_t id = 0;
    std::string name;
    // Decides how earlier videos are counted: by this tool if it is set, otherwise by the id
    // above.
    std::int64_t tool = 0;  // the instrument or kitchen tool that a lesson shows, or 0
};

// Gives an empty key if the video isn't about a thing with a name.
Subject SubjectOf(const VideoMaker& video) {
    const VideoType type = video.videoType;
    if (const auto* const gaming = dynamic_cast<const VideoMakerGaming*>(&video); gaming && gaming->game)
        return {"_my_video_name", "juego", gaming->game->Id, gaming->game->Name};
    if (const auto* const music = dynamic_cast<const VideoMakerMusic*>(&video)) {
        // A lesson is named after its instrument and leaves the id at 0, since it is counted by
        // the tool. Without an instrument it falls through to the song.
        if (type == VideoType::Music_Lessons && music->instrument)
            return {"_my_video_name", "juego", 0, InstrumentDAO::GetInstrumentName(music->instrument->Id),
                    music->instrument->Id};
        if (music->song) return {"_my_video_name", "juego", music->song->Id, music->song->Name};
    }
    if (const auto* const cooking = dynamic_cast<const VideoMakerCocina*>(&video)) {
        // The evening has no table row of its own to name, so the title already stored in the
        // video serves as the name.
        if (type == VideoType::Restaurant) return {"cook_my_video_name", "receta", 0, video.data->Title};
        if (type == VideoType::RepasandoTecnica && cooking->utensilio1)
            return {"cook_my_video_name", "receta", 0,
                    UtensilioDAO::GetUtensilioName(cooking->utensilio1->Id), cooking->utensilio1->Id};
        if (cooking->receta)
            return {"cook_my_video_name", "receta", cooking->receta->Id, cooking->receta->Name};
    }
    if (const auto* const fashion = dynamic_cast<const VideoMakerModa*>(&video)) {
        if (type == VideoType::ModaShow) return {"_moda_my_video_name", "set", 0, video.data->Title};
        if (fashion->modaSet)
            return {"_moda_my_video_name", "set", fashion->modaSet->Id, fashion->modaSet->Name};
    }
    // The empty key tells ProposeTitle to fall back on the name of the kind.
    return {};
}

}  // namespace

std::string ProposeTitle(const VideoMaker& video, std::string featuringName) {
    const std::string kind = VideoMaker::GetVideoTypeName(video.videoType);
    const Subject subject = SubjectOf(video);
    // A type outside the table counts as one for every channel too, because KindOf then gives the
    // first row, so it also ends here.
    if (subject.key.empty() || !video.vTypeDAO || IsForEveryChannel(video.videoType)) return kind;
    // Counts what came before this video; the title shows one more. With two earlier covers of a
    // song, the new one gets the number 3.
    const std::int64_t before =
        subject.tool
            ? ChannelDAO::GetNumberVideosSameExtraID(video.data->Extra_id, video.videoType, subject.tool, "2")
            : ChannelDAO::GetNumberVideosDone(video.data->Id_channel, subject.id, video.videoType);
    // A name passed in wins over the friend's.
    if (featuringName.empty() && video.IsWithFriend()) featuringName = video.collaborator->name();
    // The space belongs to the guest's part, so that a title without a guest has no stray gap
    // where the placeholder stood.
    const std::string featuring =
        featuringName.empty()
            ? ""
            : " " + LocaleManager::getLiteral("_video_name_featuring", "friend", featuringName);
    // The kind is passed under two names, so a text may use either placeholder.
    return LocaleManager::getLiteral(subject.key, {{std::string(subject.label), subject.name},
                                                   {"tipo", kind},
                                                   {"videotype", kind},
                                                   {"n", platform::ToText(before + 1)},
                                                   {"featuring", featuring}});
}
