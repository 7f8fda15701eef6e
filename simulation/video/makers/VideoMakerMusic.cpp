// MusicInterest.cpp says how much viewers like a music video.
#include "simulation/video/makers/VideoMakerMusic.h"

#include "data/DAOExcel.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Game_balance_channels.h"
#include "data/tables/Gaming_genre.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Music_song_owned.h"
#include "data/tables/Video.h"
#include "data/tables/Video_type.h"
#include "data/tables/Vidstar_skill.h"
#include "platform/core/Log.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/video/VideoKinds.h"
#include "simulation/video/makers/VideoRules.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"

using DAO::DAOExcel;
using VideoRules::TalentFactor;

static std::int64_t SongHeatPercent() {
    return DAOExcel::Game_balance->videomaker_trending_song_mult->Value;
}

// The instrument must not be null, but the song may be, as in a lesson. The genre is passed
// separately because without a song there would be nothing to read it from.
VideoMakerMusic::VideoMakerMusic(VideoType type, std::int64_t idChannel, std::int64_t idVidstar,
                                 DAO::Music_song* song, const DAO::Instrument_data* instrument, int genre)
    : VideoMaker(type, idChannel, idVidstar), song(song), instrument(instrument) {
    channelType = ChannelType::Music;
    if (song) data->Extra_id = song->Id;
    data->Extra_id2 = this->instrument->Id;
    data->Extra_id3 = genre;
    // Has to come last: it reads the genre from Extra_id3, which is set just above.
    VideoMakerMusic::loadTarget();
}

void VideoMakerMusic::setTacticNum(int number) {
    data->Tactic = number;
}

bool VideoMakerMusic::HasSubject() const {
    // An instrument is needed in every case, a song only outside lessons.
    return instrument && (song || IsLesson());
}

void VideoMakerMusic::SaveSpecific() {
    // Only the second instrument is stored here, since the numbers of the song and the first
    // instrument are written by the constructor.
    if (instrument2) data->Collaborator_extra = instrument2->Id;
}

void VideoMakerMusic::LoadSpecific() {
    // A number of 0 means none, and the link then keeps what it had.
    if (data->Extra_id > 0) song = MusicLibraryDAO::GetSongForID(data->Extra_id);
    if (data->Extra_id2 > 0) instrument = InstrumentDAO::GetInstrument(data->Extra_id2);
    if (data->Collaborator_extra > 0) instrument2 = InstrumentDAO::GetInstrument(data->Collaborator_extra);
}

void VideoMakerMusic::loadTarget() {
    VideoRules::SetTarget(*data, *DAOExcel::Gaming_genre->getByid(data->Extra_id3));
}

bool VideoMakerMusic::IsLesson() const {
    return videoType == VideoType::Music_Lessons;
}
// Reads the instrument without a test, as does Adequation, so both need it to be loaded;
// getChannelSpecificFilter checks it first.
int VideoMakerMusic::Family() const {
    return int(instrument->Instrument_family);
}
int VideoMakerMusic::Adequation() const {
    return int(InstrumentDAO::GetGenreAdecuation(*instrument, data->Extra_id3));
}

VideoMaker::Sprite VideoMakerMusic::getItemIconSpecific() {
    return song ? MusicLibraryDAO::GetGenereSprite(song->Id_genre) : nullptr;
}

int VideoMakerMusic::getChannelSpecificFilter() {
    // The filter goes by the instrument's family, not by the song's genre, and 0 stands for no
    // filter.
    return instrument && !IsForEveryChannel(videoType) ? Family() : 0;
}

void VideoMakerMusic::setVideoCompanyRewards() {
    // A missing song is only logged and the method goes on, which is why the next line tests it
    // again. A lesson is expected to have none.
    if (!song && !IsLesson()) platform::LogError("ESTAMOS EN CANAL DE MUSIC Y VIDEOMAKER NO TIENE SONG???");
    // A song whose Composed isn't 0 rewards no record company.
    if (song && song->Composed == 0)
        CompanyDAO::SetCompanyAction(CompanyDAO::CompanyAction::RecordVideo, song->Id_company_discografica);
}

void VideoMakerMusic::finishPublish(float current_time) {
    VideoMaker::finishPublish(current_time);
    // Runs after the base class has finished publishing, and only for lessons: it records which
    // technique was shown for this family of instruments.
    if (IsLesson()) InstrumentDAO::insertInstrumentTacticRecorded(Family(), Technique());
}

// ---- How popular the song is, and how well the instrument suits the genre. In a lesson, practice counts.

void VideoMakerMusic::loadBaseTrending(float) {
    // Must come first, because the lines below read the song and the instrument, which may so far
    // be known only by number.
    LoadSpecific();
    // The mean of the current trend and the rating's worth, where a rating of 0 counts as 30 and
    // 10 as 100. A trend of 50 and a rating of 5 give (50 + 35 + 30) * .5 = 57.5. A lesson, or a
    // video without a song, counts as 100.
    const float heat =
        IsLesson() || !song ? 100 : (song->Trending_current + float(song->Rating) * 7 + 30) * .5f;
    data->Starting_trending_1 = VideoRules::StartingTrend(heat, SongHeatPercent());

    data->Starting_trending_2 =
        VideoRules::StartingTrend(IsLesson() ? Practice() : InstrumentsAppeal(), SongHeatPercent());
}

float VideoMakerMusic::Practice() const {
    // Without a row for this family of instruments the practice counts as 0.
    const auto row = VidstarSkillDAO::getVidstarSkill(Engine::Get()->vidstar->GetID(), Family());
    return row ? row->Skill_amount : 0;
}
float VideoMakerMusic::InstrumentsAppeal() const {
    const auto& weights = *DAOExcel::Game_balance_channels;
    // Adequation goes from 0 to 5, so the factor 20 brings it up to 100. At 4 and with a weight of
    // 60, the first part is .6 * 80 = 48; the second value is then added as a flat amount.
    return float(weights.music_instrument_influence_adeq->Value) / 100 * float(Adequation() * 20) +
           float(weights.music_instrument_influence_skill->Value);
}

float VideoMakerMusic::loadSpecificTrending(float) {
    // The song's popularity counts only while the Engine's channel type is Music; otherwise, and
    // in lessons, a fixed 100 takes its place. With an interest of 50 that gives 100 * .65 = 65
    // before the percentage.
    const bool followsSong = Engine::GetChannelType() == ChannelType::Music && !IsLesson() && song;
    return (followsSong ? song->Trending_current : 100) * (data->Interest / 100 * .7f + .3f) *
           float(SongHeatPercent()) / 100;
}

// Makes the song more popular: by one point for a million views.
void VideoMakerMusic::RetroAlimentarTrending() {
    // This only writes to the log, so the song still has to be tested afterwards.
    CheckSongViews();
    if (!song) return;
    const float millions = float(data->Views) / 1'000'000;
    song->Trending_date_change += millions;
    // The current trend is held within 0 to 100, while the sum in the line above is not.
    song->Trending_current = std::clamp(song->Trending_current + millions, 0.f, 100.f);
    song->Save();
}

// Changes nothing and stops nothing: a song that is no longer owned gives a warning, and its
// popularity still grows from the views.
void VideoMakerMusic::CheckSongViews() const {
    if (IsLesson()) return;
    if (!song) return platform::LogError("ALERT!!! Video ended and SONG is NULL");
    if (!MusicSongsOwnedDAO::GetSongOwnedById(song->Id))  // it was sold or given back meanwhile
        platform::LogWarning("HEMOS HECHO UN VIDEO DE UNA CANCION QUE NO TENEMOS");
}

// ---- Talents and practice.

float VideoMakerMusic::GetModifyPercentTalent() {
    return TalentFactor(VideoRules::Talent::MastroInstrumental);
}

float VideoMakerMusic::CalculeTalentSubsModifier() {
    // The kind of video names the talent that counts, here for subscribers and in
    // CalculeTalentLikeModifier for likes.
    return TalentFactor(KindOf(videoType).moreFans);
}

float VideoMakerMusic::CalculeChannelSubsModifier() {
    return float(DAOExcel::Game_balance->videomaker_subs_music_mult->Value) / 100;
}

float VideoMakerMusic::CalculeTalentLikeModifier() {
    return TalentFactor(KindOf(videoType).moreLikes);
}

// Says how much the vidstar's skill with this family of instruments grows through the video. It
// works out a gain from how well the instrument suits the genre, then cuts it to the room left
// below the limit. A vidstar without a row for the skill gains nothing.
float VideoMakerMusic::getSkillIncrementInstrument() {
    const auto skill = VidstarSkillDAO::getVidstarSkill(data->Id_vidstar, Family());
    if (!skill) return 0;
    const float amount = skill->Skill_amount, houseCap = VidstarSkillDAO::getSkillHouseCap();
    // The lower of the two caps counts: a house cap of 50 and a Skill_cap of 40 give 40. If the
    // house cap is 0, a skill below 1 can still grow to 1, but one above that has itself as its
    // limit and stays where it is.
    const float limit = std::min(houseCap == 0 ? std::max(amount, 1.f) : houseCap, float(skill->Skill_cap));
    // The added 1 lets even an unsuitable instrument teach something: adequation 0 gives 1/6 of
    // the gain, 5 gives all of it. With adequation 2, a factor of .5 and a percentage of 100, the
    // gain is .5 * .5 * 2 = .5.
    const float gain = float(Adequation() + 1) / 6 * getSkillIncrementFactor(amount) * 2 *
                       float(DAOExcel::Game_balance->skills_music_increment_mult->Value) / 100;
    // A skill of 39.75 with a limit of 40 gains .25 even if the gain is .5. The inner maximum
    // covers a skill already above its limit: it gains 0 and doesn't shrink.
    return std::min(gain, std::max(0.f, limit - amount));
}
