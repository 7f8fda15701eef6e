/*
 * Keeps a channel's figures consistent with its size and picks the design rows that suit it.
 * FitAudience rescales the viewer groups after the number of subscribers changed, and NoteMood
 * stamps the times at which a mood limit was reached. The three lookups walk a whole table and
 * keep the best row so far, so the order of the rows matters only between equal ones.
 */
#include "data/tables/ChannelQueries.h"

#include <array>
#include <cmath>

#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Moral_system_actions_data.h"
#include "data/tables/Moral_system_data.h"
#include "data/tables/Socialmedia_likes_data.h"

namespace DAO {

constexpr std::array<AudienceScale, 4> audienceScales{{
    {&Channel::Seriuous0, &Channel::Seriuous1, &Channel::Seriuous2, &Channel::Seriuous3, &Channel::Seriuous4},
    {&Channel::Know0, &Channel::Know1, &Channel::Know2, &Channel::Know3, &Channel::Know4},
    {&Channel::Age0, &Channel::Age1, &Channel::Age2, &Channel::Age3, &Channel::Age4},
    {&Channel::Sex0, &Channel::Sex1, &Channel::Sex2, &Channel::Sex3, &Channel::Sex4},
}};

// Rounds to the nearest whole number. A half is rounded to the even one: 2.5 becomes 2.
static std::int64_t Round(double value) {
    return std::llrint(value);
}

void FitAudience(Channel& channel) {
    for (const AudienceScale& groups : audienceScales) {
        std::int64_t sum = 0;
        for (const auto group : groups) sum += channel.*group;
        // The sum was taken before any group changes, so the shares hold: 10, 20, 30, 40 and 0
        // with 200 subscribers become 20, 40, 60, 80 and 0. When all are 0 there are no shares,
        // and each group gets a fifth.
        for (const auto group : groups)
            channel.*group = Round(double(channel.Subscribers) * (sum ? double(channel.*group) / sum : .2));
    }
}

void NoteMood(Channel& channel, float low, float high, float now) {
    const auto note = [&](float& down, float& up) {
        if (channel.Status <= low) {
            up = 0;
            // 0 stands for "not noted", so repeated calls keep the first time instead of moving it
            // on.
            if (down == 0) down = now;
        } else if (channel.Status >= high) {
            if (up == 0) up = now;
        } else {
            // Strictly between the limits both times are forgotten, and the next low or high mood
            // counts from its own beginning.
            down = up = 0;
        }
    };
    note(channel.Status_down, channel.Status_up);
    note(channel.Content_down, channel.Content_up);
    note(channel.Publication_down, channel.Publication_up);
    note(channel.Exposure_down, channel.Exposure_up);
}

Link<const Moral_system_data> MoodLossOf(std::string_view wish, std::int64_t subscribers) {
    // Subs is an upper bound here. With rows for 100, 1000 and 10000, 500 subscribers take the row
    // for 1000, and 20000 take the largest. The result is none only if no row has this wish.
    const Moral_system_data *fits = nullptr, *largest = nullptr;
    for (const Moral_system_data* row : DAOExcel::Moral_system_data->fill()) {
        if (row->Type != wish) continue;
        if (row->Subs >= float(subscribers) && (!fits || row->Subs < fits->Subs)) fits = row;
        if (!largest || row->Subs > largest->Subs) largest = row;
    }
    return fits ? fits : largest;
}

Link<const Moral_system_actions_data> MoodGainOf(std::string_view wish, std::string_view action,
                                                 std::int64_t subscribers) {
    // Here Subs is a lower bound: with rows for 100 and 1000, 500 subscribers take the row for
    // 100, and 50 get none. Among equal rows the last one wins.
    const Moral_system_actions_data* found = nullptr;
    for (const Moral_system_actions_data* row : DAOExcel::Moral_system_actions_data->fill())
        if (row->Type == wish && row->Action == action && row->Subs <= subscribers &&
            (!found || row->Subs >= found->Subs))
            found = row;
    return found;
}

Link<const Socialmedia_likes_data> PostLikesOf(const Channel& channel) {
    // Each desire is reduced to yes or no, where exactly 50 is still no. All three answers must
    // match the row, and of those within reach the one with the highest Subs is taken.
    const Socialmedia_likes_data* found = nullptr;
    for (const Socialmedia_likes_data* row : DAOExcel::Socialmedia_likes_data->fill())
        if (row->Subs <= channel.Subscribers && row->Content == (channel.ContentDesire > 50) &&
            row->Publication == (channel.PublicationDesire > 50) &&
            row->Exposure == (channel.ExposureDesire > 50) && (!found || row->Subs > found->Subs))
            found = row;
    return found;
}

}  // namespace DAO
