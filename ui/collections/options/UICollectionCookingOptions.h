// Which video to make of a recipe, and with which tools: one to prepare, one to cook.
#pragma once
#include "data/Link.h"
#include "ui/collections/options/UICollectionOptions.h"

namespace DAO {
struct Cocina_utensilio_data;
}
class UIAnswerList;
class UIBoxUtensilioSelect;

class UICollectionCookingOptions : public UICollectionOptions {
public:
    void Awake() override;

    // ---- Set by its template.
    // Show what is chosen, and open the list.
    platform::Ref<UIBoxUtensilioSelect> preparacionBut, coccionBut;
    platform::Ref<UIAnswerList> answers;

protected:
    ChannelType GetChannel() const override { return ChannelType::Cocina; }
    std::vector<platform::Ref<platform::ListRow>> GetQuestions() const override;
    int GetAdequation(VideoType type) const override;
    std::shared_ptr<VideoMaker> MakeVideo(std::int64_t channel, std::int64_t vidstar) override;
    bool CanBegin() const override { return preparacionSelected && coccionSelected; }
    void OnOpened() override;
    void OnKindChosen() override { ShowChoices(); }
    bool SuitsChoice(const VideoCommission& request) const override;

private:
    using Tool = DAO::Link<const DAO::Cocina_utensilio_data>;

    void OpenToolBox(bool toCook);
    void ShowChoices();
    std::int64_t Cuisine() const;

    Tool preparacionSelected, coccionSelected;
};
