// Which video to make of an outfit, and before which backdrop.
#pragma once
#include "data/Link.h"
#include "ui/collections/options/UICollectionOptions.h"

namespace DAO {
struct Moda_shop_data;
}
class UIAnswerList;
class UIAnswerRow;
enum class ModaStyle : int;

class UICollectionModaSetOptions : public UICollectionOptions {
public:
    void Awake() override;

    // ---- Set by its template.
    platform::Ref<UIAnswerRow> atrezzoBut;
    platform::Ref<UIAnswerList> answers;

protected:
    ChannelType GetChannel() const override { return ChannelType::Moda; }
    std::vector<platform::Ref<platform::ListRow>> GetQuestions() const override;
    int GetAdequation(VideoType type) const override;
    std::shared_ptr<VideoMaker> MakeVideo(std::int64_t channel, std::int64_t vidstar) override;
    bool CanBegin() const override { return bool(atrezzoSelected); }
    void OnOpened() override;
    void OnKindChosen() override { ShowChoices(); }
    bool SuitsChoice(const VideoCommission& request) const override;

private:
    void OpenAtrezzoBox();
    ModaStyle StyleOfOutfit() const;
    void ShowChoices();

    DAO::Link<const DAO::Moda_shop_data> atrezzoSelected;
};
