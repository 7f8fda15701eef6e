#include "ui/video/comments/AnsweredComments.h"

#include <algorithm>

#include "data/tables/Channel.h"
#include "data/tables/Video.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "services/interface/News.h"
#include "services/interface/Ui.h"
#include "services/messages/EventMessagingManager.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"

using namespace platform;

namespace {

std::int64_t Balance(std::string_view name) {
    return LocaleManager::getBalanceValue(Join("comment_report_bonus_", name));
}

void TellOfBuf(bool isBoost, std::int64_t percent, float until) {
    const std::string key = isBoost ? "_notification_comment_buff" : "_notification_comment_debuff";
    const auto describe = [=] {
        return LocaleManager::getLiteral(key + "_desc", "value", ToText(percent), "time_discount",
                                         LocaleManager::formatTimeLeft(until - Engine::Get()->current_day));
    };
    News news(isBoost ? News::EType::BUFF : News::EType::DEBUFF);
    news.title = LocaleManager::getLiteral(key + "_title");
    news.des = describe();
    news.on_top = true;
    news.waitTime = 0;
    news.color = isBoost ? News::eventcolor::green : News::eventcolor::red;
    news.callback = [](ShownNews& shown) { shown.HideNotification(2); };
    news.UpdateCallback = [=, hour = -1](ShownNews& shown) mutable {
        const Ref<Engine> engine = Engine::Get();
        if (!engine || std::exchange(hour, engine->last_hour) == engine->last_hour) return;
        if (engine->current_day >= until)
            shown.HideNotification(2);
        else
            shown.SetDescription(describe());
    };
    Ui::Withdraw(isBoost ? News::EType::DEBUFF : News::EType::BUFF);
    Ui::TellInstead(std::move(news));
}

// Answering comments brings the channel a bonus or a penalty; happy fans make a bonus more likely.
void calcBufs(DAO::Channel& channel) {
    const float chance =
        std::clamp(ChannelDAO::average_status, float(Balance("chance_min")), float(Balance("chance_max")));
    const bool isBoost = float(Random::Shared().Range(0, 100)) < chance;
    const std::int64_t percent = Balance(isBoost ? "buff" : "debuff");
    const auto days = float(Balance("time_seconds")), modifier = float(isBoost ? percent : -percent);
    channel.Bufmodificator = modifier;
    channel.Bufduration = days;
    TellOfBuf(isBoost, percent, Engine::Get()->current_day + days);
    EventMessagingManager::TriggerEvent(EventBufChange(days, modifier));
}

}  // namespace

void FinishAnswering(DAO::Video& video) {
    if (video.Reply_comments != 0) return;
    video.Reply_comments = 1;
    if (const auto channel = ChannelDAO::getChannel()) {
        ChannelDAO::UpdateMoral(*channel, MoralSystemDAO::Action::response, 1);
        calcBufs(*channel);
    }
    News news(News::EType::MODERATION_FINISH);
    news.title = LocaleManager::getLiteral("_notification_moderation_title");
    news.des = LocaleManager::getLiteral("_notification_moderation_desc");
    news.waitTime = 10;
    news.color = News::eventcolor::blue;
    news.video = video.Id;
    Ui::Tell(std::move(news));
}
