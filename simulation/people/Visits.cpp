#include "simulation/people/Visits.h"

#include "platform/core/Text.h"
#include "services/interface/News.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/vidstar/VidstarController.h"

void Visits::TellGone(const VidstarController& visitor, std::string_view key) {
    News news(News::EType::NEWS);
    news.title = LocaleManager::getLiteral(platform::Join(key, "_title"), "name", visitor.name());
    news.des = LocaleManager::getLiteral(platform::Join(key, "_des"));
    news.icon = "door";
    news.vidstar = visitor.GetID();
    Ui::Tell(std::move(news));
}
