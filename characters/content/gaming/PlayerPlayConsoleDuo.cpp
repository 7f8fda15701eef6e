#include "characters/content/gaming/PlayerPlayConsoleDuo.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayConsoleDuo::OnUpdate() {
    UNBUILT;
}
void PlayerPlayConsoleDuo::OnEnterState() {
    UNBUILT;
}
void PlayerPlayConsoleDuo::OnExitState() {
    UNBUILT;
}
void PlayerPlayConsoleDuo::DoItWithMe() {
    UNBUILT;
}
