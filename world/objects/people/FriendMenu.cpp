// What friends do with each other.
#include "characters/machine/EOrderActions.h"
#include "characters/people/relations/EFriendActions.h"
#include "platform/core/Unbuilt.h"
#include "world/objects/people/TPlayer.h"

void TPlayer::CreateNormalVidstarMenu() {
    UNBUILT;
}

bool TPlayer::ChooseInFriendMenu(int) {
    return UNBUILT;
}

void TPlayer::DoWithFriend(EFriendActions) {
    UNBUILT;
}

EOrderActions TPlayer::GetOrderForFriendAction(EFriendActions action) {
    using enum EOrderActions;
    using enum EFriendActions;
    switch (action) {
        case AskDate:
            return OA_AskDate;
        case AskSeriousRelation:
            return OA_AskRelation;
        case AskEngage:
            return OA_AskEngage;
        case AskColaboration:
            return OA_AskCollaboration;
        case StopRelation:
            return OA_BreakRel;
        case StopColaboration:
            return OA_BreakCol;
        case Gift:
            return OA_Gift;
        case Dance:
            return OA_Dance;
        case Flirt:
            return OA_Flirt;
        case Kiss:
            return OA_Kiss;
        case Hug:
            return OA_Hug;
        case SuperKiss:
            return OA_SuperKiss;
        case Talk:
            return OA_Talk;
        default:
            return OA_None;
    }
}
