// How the night went, and what it earned. Closing it leads home.
#pragma once
#include <vector>

#include "data/Link.h"
#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

namespace DAO {
struct Cocina_desafio_data;
}
namespace platform {
class Image;
class Label;
class Panel;
class Tag;
}  // namespace platform

class UIDesafioCocinaResult : public UIWindowScreen {
public:
    using Text = platform::Ref<platform::Label>;

    void FillData() override;
    void Out(delegate_OutFinished callback) override;

    // ---- Set by its template.
    platform::Ref<platform::Image> restaurantImage;
    platform::Ref<platform::Panel> medal;
    platform::Ref<platform::Tag> difficultyText;
    Text desafioNameText, dailyTopicText, rankText, verdict, totalScoreText, comboText;
    std::vector<Text> scoreDesafioText;  // dishes, perfect to bad
    std::vector<platform::Ref<platform::Image>> plateImages;
    Text subscribersText, expensesText, incomeText, balanceText;

private:
    void initializeGeneralValues();
    void initializeStep1Values();
    void initializeStep2Values();

    DAO::Link<DAO::Cocina_desafio_data> desafio;
    int restaurantNum = 0;
    bool isLeaving_ = false;
};
