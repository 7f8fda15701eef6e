#include "characters/machine/OrderKinds.h"

#include <algorithm>
#include <array>

#include "characters/machine/EOrderActions.h"
#include "characters/machine/EPlayerActions.h"
#include "characters/machine/EPlayerStates.h"
#include "platform/core/EnumTable.h"

static constexpr auto orderKinds = [] {
    using enum EOrderActions;
    using enum EPlayerStates;
    using enum EPlayerActions;
    using enum OrderKind::WhenCalled;
    using enum OrderKind::WhenLeft;
    using enum OrderKind::WhenStopped;
    using enum OrderKind::Trait;
    constexpr int withSomebody = ShowsRelation | RestsFirst;
    const auto forTwo = [](EOrderActions order, EPlayerStates state, EPlayerActions action) {
        return OrderKind{order, state, action, SlowsClock, UnlessBegun, Cancelled, withSomebody};
    };
    // Opens a screen at once, or only names what somebody is doing.
    const auto neverListed = [](EOrderActions order) {
        return OrderKind{order, PS_None, PA_None, Stays, Gone, Cancelled};
    };
    // Order, state, action, when an evening calls, when the game is left, when the player stops it, traits.
    return std::to_array<OrderKind>({
        neverListed(OA_None),
        // A film that the player makes is finished before the event: see GivingWay.cpp.
        {OA_CreateVideo, PS_None, PA_None, Waits, GoesOn, Paused, Once | Resumes | BeforeLessons},
        {OA_Eat, PS_UseFreezer, PA_UseFreezer, SlowsClock, UnlessBegun, Cancelled, BeforeLessons},
        {OA_ChangeAppearance, PS_ClosetUse, PA_UseCloset, SlowsClock, UnlessBegun, Cancelled},
        {OA_Rest, PS_BedUse, PA_UseBed, Ends, GoesOn, Cancelled, BeforeLessons},
        {OA_Course, PS_Study, PA_Study, Waits, GoesOn, Paused, RestsFirst | Once},
        {OA_ChatWithFriend, PS_ComputerUse, PA_UseComputer, Ends, GoesOn, Cancelled, withSomebody},
        forTwo(OA_Talk, PS_Talk, PA_Talk_Interaction),
        forTwo(OA_Dance, PS_DanceGangnam, PA_DanceGangnam_Interaction),
        {OA_PartyInvite, PS_PrepareParty, PA_PreparePartyInvite, Stays, Gone, Fixed, RestsFirst | ToEvening},
        neverListed(OA_DanceFloor),
        {OA_BoxOpen, PS_BoxOpen, PA_BoxOpen, SlowsClock, Gone, Cancelled, RestsFirst | Once},
        {OA_GoParty, PS_ExitHouse, PA_ExitHouse, Stays, Gone, Fixed, RestsFirst | ToEvening},
        {OA_Job, PS_ExitHouse, PA_ExitHouse, Waits, GoesOn, Cancelled, RestsFirst},
        {OA_WalkTo, PS_Idle, PA_Goto, Stays, Gone, Cancelled, RestsFirst},
        {OA_Study, PS_Study, PA_Study, Ends, GoesOn, Cancelled, RestsFirst},
        {OA_GoExam, PS_ExitHouse, PA_ExitHouse, Stays, Gone, Fixed, RestsFirst | Resumes},
        {OA_Shop, PS_ComputerUse, PA_UseComputer, SlowsClock, UnlessBegun, Cancelled},
        forTwo(OA_AskDate, PS_AskDate, PA_AskDate_Interaction),
        forTwo(OA_AskEngage, PS_AskEngage, PA_AskEngage_Interaction),
        forTwo(OA_AskCollaboration, PS_AskCollaboration, PA_AskCollaboration_Interaction),
        forTwo(OA_Flirt, PS_Flirt, PA_Flirt_Interaction),
        forTwo(OA_Gift, PS_Gift, PA_Gift_Interaction),
        forTwo(OA_Kiss, PS_Kiss, PA_Kiss_Interaction),
        forTwo(OA_SuperKiss, PS_SuperKiss, PA_SuperKiss_Interaction),
        forTwo(OA_BreakCol, PS_BreakPartner, PA_BreakPartner_Interaction),
        forTwo(OA_BreakRel, PS_BreakRelation, PA_BreakRelation_Interaction),
        forTwo(OA_Hug, PS_Hug, PA_Hug_Interaction),
        forTwo(OA_AskRelation, PS_AskRelation, PA_AskRelation_Interaction),
        neverListed(OA_Mobile),
        neverListed(OA_Collection),
        {OA_ClothingPreparty, PS_ClosetUse, PA_UseCloset, Stays, Gone, Fixed, ToEvening},
        {OA_Pose, PS_Pose, PA_Pose, Stays, Gone, Cancelled, RestsAlways},
        {OA_PhotocallExit, PS_PhotocallExit, PA_PhotocallExit, Stays, Gone, Cancelled},
        {OA_PhotocallEnter, PS_PhotocallExit, PA_PhotocallExit, Stays, Gone, Cancelled},
        {OA_Recreativa, PS_Recreativa, PA_Recreativa, SlowsClock, UnlessBegun, Cancelled, RestsAlways},
        {OA_VideoOutside, PS_ExitHouse, PA_ExitHouse, Waits, Gone, Fixed, RestsFirst},
        {OA_Repair, PS_Repair, PA_Repair, SlowsClock, GoesOn, Cancelled, RestsFirst},
        {OA_WaitVideo, PS_None, PA_None, Stays, GoesOn, Paused, Once | BeforeLessons},
        {OA_Move, PS_ExitHouse, PA_ExitHouse, Stays, Gone, Fixed, RestsFirst},
        {OA_PlayMusic, PS_PlayMusic, PA_PlayMusic, Stays, Gone, Cancelled, RestsAlways},
        neverListed(OA_PublicConcert),
        neverListed(OA_EndConcertPlayer),
        neverListed(OA_PlayMusicDuo),
        {OA_CreateMusic, PS_CreateMusic, PA_CreateMusic, Waits, GoesOn, GivenUp, Resumes},
        neverListed(OA_HouseCocina),
        neverListed(OA_HouseCocinaAuto),
        neverListed(OA_HouseCocinaDuo),
        {OA_CreateRecetaAuto, PS_CreateRecetaAuto, PA_CreateRecetaAuto, Waits, GoesOn, GivenUp, Resumes},
        neverListed(OA_WaitingNeedsEncargo),
        {OA_ResponseComents, PS_None, PA_None, Waits, GoesOn, Cancelled, Once},
        {OA_Tweeting, PS_Tweet, PA_Tweeting, SlowsClock, GoesOn, Cancelled},
        neverListed(OA_HouseModa),
        neverListed(OA_HouseModaAuto),
        neverListed(OA_HouseModaDuo),
        {OA_CreateModaSet, PS_CreateModaSet, PA_CreateModaSet, Waits, GoesOn, GivenUp, Resumes},
        {OA_CreateModaSetAuto, PS_ExitHouse, PA_ExitHouse, Stays, Gone, Cancelled, RestsFirst},
        {OA_Use, PS_Use, PA_Use, SlowsClock, UnlessBegun, Cancelled, RestsFirst},
    });
}();
static_assert(platform::HasRowOfEach(orderKinds, &OrderKind::order),
              "each EOrderActions has its row, in order");

static constexpr bool HasAllColumns(const OrderKind& kind) {
    return kind.whenCalled && kind.whenLeft && kind.whenStopped;
}
static_assert(std::ranges::all_of(orderKinds, HasAllColumns), "each row has all its columns");

const OrderKind& OrderKind::Of(EOrderActions order) {
    const auto place = std::size_t(order);
    return orderKinds[place < orderKinds.size() ? place : 0];  // a damaged save may hold any number
}
