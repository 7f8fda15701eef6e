/*
 * Shows one comment with its writer's face and name, a thumb, and a text that is typed out or
 * shown at once. Init comes first: it stores the text and the typing time and leaves the label
 * empty. Then StartTextAnimation types the text, or showInfoInstant puts it there whole, even in
 * the middle of the typing.
 */
#include "ui/video/comments/UICommentBox.h"

#include "data/tables/Video_comment.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/sound/SoundManager.h"
#include "services/texts/LocaleManager.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/video/Typing.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UICommentBox, background, avatar, thumb, comment, nameText, writer)

namespace {
constexpr float lettersASecond = 30;
}

void UICommentBox::Init(const DAO::Video_comment& said, const DAO::Video&) {
    // A typing still under way for an earlier comment would go on writing to the label.
    StopAllRoutines();
    vidstar_ = VidstarDAO::GetVidstarController(said.Id_user);
    // A Karma of 0 counts as bad.
    isGood = said.Karma > 0;
    isInterest = said.Is_interest == 1;
    commentText = LocaleManager::getLiteral(
        said.Comment, {{"param1", said.Param1}, {"param2", said.Param2}, {"param3", said.Param3}});
    nameString = vidstar_ ? vidstar_->name() : LocaleManager::getLiteral("comment_by_somebody");
    // 60 letters take 2 seconds. An empty text takes 0, and then the loop in Type is skipped, so
    // nothing is divided by zero.
    CommentGrowTime = float(Typing::CountLetters(commentText)) / lettersASecond;

    nameText->text = nameString;
    comment->text = "";
    thumb->icon = isGood ? "like" : "dislike";
    thumb->backing = isGood ? Style::goodTint : Style::badTint;
    background->fill = isInterest ? Style::sunTint : Style::white;
    ShowFace(*avatar, vidstar_.Get());
}

void UICommentBox::LeadToWriter(std::function<void(VidstarController& writer)> show) {
    if (!vidstar_) return;
    writer->interactable = writer->canFocus = true;
    Listen(writer->clicked, [this, show = std::move(show)] { show(*vidstar_); });
}

void UICommentBox::showInfoInstant() {
    // Otherwise the typing would replace the whole text with a part of it in the next frame.
    StopAllRoutines();
    background->alpha = 1;
    comment->text = commentText;
}

void UICommentBox::StartTextAnimation() {
    background->Appear();
    thumb->scale = .2f;
    thumb->ScaleTo(1, .5f);
    SoundManager::playSound("comment_comes");
    StartRoutine(Type());
}

Routine UICommentBox::Type() {
    for (float elapsed = 0; elapsed < CommentGrowTime; elapsed += Time::Delta()) {
        comment->text = Typing::Part(commentText, elapsed / CommentGrowTime);
        co_await NextFrame();
    }
    comment->text = commentText;
}
