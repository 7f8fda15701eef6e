// Which video to make of a song, on which instrument, in which genre; for a duet, on what the partner plays.
#pragma once
#include "data/Link.h"
#include "ui/collections/options/UICollectionOptions.h"

namespace platform {
class ListRow;
}  // namespace platform
namespace DAO {
struct Instrument_data;
}
class UIAnswerList;

class UICollectionSongOptions : public UICollectionOptions {
public:
    void Awake() override;

    // ---- Set by its template.
    // Show what is chosen, and open the list.
    platform::Ref<platform::ListRow> instrumentBut, genreBut, colabBut;
    platform::Ref<UIAnswerList> answers;

protected:
    ChannelType GetChannel() const override { return ChannelType::Music; }
    bool Suits(VideoType type) const override;
    std::int64_t SubjectOf(VideoType type) const override;  // a lesson is about the instrument
    std::vector<platform::Ref<platform::ListRow>> GetQuestions() const override;
    int GetAdequation(VideoType type) const override;
    std::shared_ptr<VideoMaker> MakeVideo(std::int64_t channel, std::int64_t vidstar) override;
    bool CanBegin() const override;
    void OnOpened() override;
    bool SuitsChoice(const VideoCommission& request) const override;
    void OnKindChosen() override { ShowChoices(); }

private:
    using Instrument = DAO::Link<const DAO::Instrument_data>;

    void OpenInstrumentBox(bool forPartner);
    void OpenGenreBox();
    void OpenBox(std::string_view question);
    void ShowChoices();
    std::string CountVideos(std::int64_t id, std::string_view column) const;

    Instrument instrumentSelected, instrumentColabSelected;
    std::int64_t songGenreSelected = 0;  // 0: none yet
};
