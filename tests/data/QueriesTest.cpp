/*
 * Runs the functions that work on top of the tables: saved numbers, friends at events, audiences,
 * moods, choice of design rows, and notifications. The cases share the static tables of DAOExcel,
 * so those that touch a table first call createEmpty, or loadGame where design rows are needed.
 * Within a case the steps build on each other, since rows and counters stay from one check to the
 * next.
 */
#include <doctest/doctest.h>

#include "data/DAOExcel.h"
#include "data/Slots.h"
#include "data/tables/Channel.h"
#include "data/tables/ChannelQueries.h"
#include "data/tables/CollaboratorQueries.h"
#include "data/tables/Collaborator_salary.h"
#include "data/tables/Event.h"
#include "data/tables/EventQueries.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Moral_system_actions_data.h"
#include "data/tables/Moral_system_data.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/NotificacionesQueries.h"
#include "data/tables/Player_data.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Socialmedia_likes_data.h"

using namespace DAO;

TEST_SUITE("table queries") {
    TEST_CASE("a save remembers numbers by name") {
        DAOExcel::createEmpty();
        CHECK(!HasSavedNumber("NumBreads"));
        // The second argument is what comes back when nothing is saved under the name; asking this
        // way adds no row, as the count of 1 at the end shows.
        CHECK(SavedNumber("royalty_level", 1) == 1);
        CHECK(AddToSavedNumber("NumBreads", 1) == 1);
        CHECK(AddToSavedNumber("NumBreads", 2) == 3);
        // A text that is no number counts as 0, so adding 1 gives 1 and overwrites it in the same
        // row.
        DAOExcel::Player_data->getByName_field("NumBreads")->Value_field = "ten";  // as in a damaged save
        CHECK(AddToSavedNumber("NumBreads", 1) == 1);
        CHECK(DAOExcel::Player_data->fill().size() == 1);
    }

    TEST_CASE("friends take places at an event") {
        DAOExcel::createEmpty();
        Event& event = *DAOExcel::Event->New();
        struct Case {
            const char *places, *after;
            int place;
            std::int64_t friendsId;
            bool invited;
        };
        // Places count from 0, and x or X marks a free one. 12 is refused at place 2 because it
        // already holds place 0, and the text keeps its capitals. 1 is let in beside 12, so whole
        // ids are compared, not characters. "5_x" has places 0 and 1, so place 2 is refused, and
        // an empty text has no place at all.
        for (const Case& c : {Case{"x_x_x", "x_7_x", 1, 7, true},
                              {"12_x_x", "12_7_x", 1, 7, true},
                              {"12_X_X", "12_X_X", 2, 12, false},
                              {"12_x_x", "12_1_x", 1, 1, true},
                              {"5_x", "5_x", 2, 7, false},
                              {"", "", 0, 7, false}}) {
            event.Friends_ids = c.places;
            CHECK(Invite(event, c.place, c.friendsId) == c.invited);
            CHECK(event.Friends_ids == c.after);
        }
        event.Friends_ids = "12_x_3";
        CHECK(FriendsAt(event) == std::vector<std::int64_t>{12, 3});
        CHECK(!ComesAlong(event, 1));
    }

    TEST_CASE("a column of ids always has all its slots") {
        using Ids = std::vector<std::int64_t>;
        CHECK(WriteSlots(Ids{12}, 3) == "12_x_x");
        // An id of -1 stands for a free slot, missing ids are filled up with x, and ids beyond the
        // count, such as 42 below, are dropped.
        CHECK(WriteSlots(Ids{12, -1, 40}, 3) == "12_x_40");
        CHECK(WriteSlots(Ids{12, 40, 41, 42}, 3) == "12_40_41");
        CHECK(ReadSlots("x_X_7") == Ids{7});
        // Unlike ReadSlots, this keeps the position of each id: 7 stays at index 2, with -1 for
        // the free slots before it.
        CHECK(ReadEachSlot("x_X_7") == Ids{-1, -1, 7});
    }

    TEST_CASE("a channel's viewers add up to its subscribers") {
        DAOExcel::createEmpty();
        Channel& channel = *DAOExcel::Channel->New();
        channel.Seriuous0 = channel.Seriuous1 = 1;
        channel.Subscribers = 5;  // 2.5 for each: rounded to the even number, 2
        FitAudience(channel);
        CHECK(channel.Seriuous0 == 2);
        CHECK(channel.Seriuous1 == 2);
        CHECK(channel.Seriuous2 == 0);
        CHECK(channel.Sex4 == 1);
    }

    TEST_CASE("a channel remembers since when its mood is low or high") {
        DAOExcel::createEmpty();
        Channel& channel = *DAOExcel::Channel->New();
        // All calls work on the same channel, so each result depends on the moods noted before it.
        // A day of 0 means that the mood isn't low or high.
        const auto mood = [&](float status, float day) {
            channel.Status = status;
            NoteMood(channel, 30, 70, day);
            return std::pair(channel.Status_down, channel.Exposure_up);
        };
        // The limit itself counts as low: 30 at a limit of 30 notes day 5. A still lower mood on
        // day 6 keeps that first day, and 50 clears both days.
        CHECK(mood(30, 5) == std::pair(5.f, 0.f));
        CHECK(mood(10, 6) == std::pair(5.f, 0.f));
        CHECK(mood(90, 7) == std::pair(5.f, 7.f));
        CHECK(mood(50, 8) == std::pair(0.f, 0.f));
    }

    TEST_CASE("design rows are chosen by the size of the channel") {
        DAOExcel::loadGame({});
        // For losses, Subs is the upper end of a row's range: 1000 still fits the row of 1000,
        // while 1001 needs that of 10000. A channel larger than the last row gets the last row.
        CHECK(MoodLossOf("content", 1000)->Subs == 1000);
        CHECK(MoodLossOf("content", 1001)->Subs == 10000);
        CHECK(MoodLossOf("content", 999'999'999)->Subs == 100'000'000);
        CHECK(!MoodLossOf("Content", 1));
        // For gains, Subs is the lower end instead: 9999 stays in the row of 0, and 10000 starts
        // the next.
        CHECK(MoodGainOf("content", "video", 9999)->Subs == 0);
        CHECK(MoodGainOf("content", "video", 10000)->Subs == 10000);
        CHECK(!MoodGainOf("expose", "video", 10000));
        CHECK(SalaryAt(7)->Level == 7);
        CHECK(SalaryAt(99)->Level == 60);

        Channel& channel = *DAOExcel::Channel->New();
        channel.Subscribers = 20000;
        // The desire takes part in the choice too: with 50.5 the row found has Content 1.
        channel.ContentDesire = 50.5f;
        CHECK(PostLikesOf(channel)->Subs == 10000);
        CHECK(PostLikesOf(channel)->Content == 1);
        CHECK(PostLikesOf(channel)->Exposure == 0);
    }

    TEST_CASE("the phone keeps the last twenty notifications") {
        DAOExcel::createEmpty();
        const auto notify = [](std::int64_t kind) {
            Notificaciones& row = *DAOExcel::Notificaciones->New();
            row.Type = kind;
            Remember(row);
        };
        for (int i = 0; i < 22; ++i) notify(0);
        notify(15);  // news about the agenda isn't stored
        // Ids 1 to 22 were stored in order, so two had to go, the oldest first: 1 and 2.
        CHECK(DAOExcel::Notificaciones->fill().size() == 20);
        CHECK(!DAOExcel::Notificaciones->getByid(2));
        CHECK(DAOExcel::Notificaciones->getByid(22));

        // Save goes past the limit that Remember keeps. Ten extra rows make 30, which
        // TidyNotifications leaves alone; one more makes 31, and then it deletes them all.
        for (const int extra : {10, 1}) {
            for (int i = 0; i < extra; ++i) DAOExcel::Notificaciones->New()->Save();
            TidyNotifications();
            CHECK(DAOExcel::Notificaciones->fill().size() == (extra == 10 ? 30 : 0));
        }
    }
}
