/*
 * Runs a story in two steps within one popup. Show puts the question, and the answer buttons pass
 * the choice to the callback without closing anything. Response then swaps the panels and lists
 * the effects, and the exit button closes the popup. While `question_` holds a value the question
 * is open, which decides what Unanswered returns and what a cancel means. In and OnClosed frame
 * the whole stay, so that MiniHistorias knows when a story is on show.
 */
#include "ui/popups/UIGenericPopupMiniHistoria.h"

#include "data/tables/Mini_historia.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/MiniHistorias.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT_FROM(UIGenericPopupMiniHistoria, UIGenericPopup, panelQuestion, panelAnswer, popupTitle, pregunta,
               buttonOk, buttonCancel, buttonExit, sprite, sprite2, colorGood, colorBad, respuesta, cajas,
               iconos, flechasGood, flechasBad, cambios)

void UIGenericPopupMiniHistoria::Awake() {
    Listen(buttonOk->clicked, [this] { OnButtonOk(); });
    Listen(buttonCancel->clicked, [this] { OnButtonCancel(); });
    Listen(buttonExit->clicked, [this] { OnButtonExit(); });
}

void UIGenericPopupMiniHistoria::Show(const Data* data) {
    panelAnswer->SetActive(false);
    panelQuestion->SetActive(true);
    delegate_Result result;
    // Cleared first, so that a question from an earlier opening can't count as open if `data` is
    // null. The popup then still opens, but without a callback, and the answer buttons do nothing.
    question_.reset();
    if (data) {
        question_ = *data;
        popupTitle->text = data->title;
        pregunta->text = data->des;
        // The two texts may change places. This flag must be kept until the answer, since
        // OnButtonOk and OnButtonCancel need it to know which text they carried.
        alternate_buttons = MiniHistorias::IsGoodAnswerLast();
        buttonOk->text = alternate_buttons ? data->textNO : data->textOK;
        buttonCancel->text = alternate_buttons ? data->textOK : data->textNO;
        for (const Ref<Image>& image : {sprite, sprite2}) {
            image->picture = data->sprite;
            image->GetObject().SetActive(bool(data->sprite));
        }
        result = data->callbackResult;
    } else {
        LogError("ERROR NULL en el PopupDATA, esto es muy irregular.");
    }
    In({}, std::move(result));
}

void UIGenericPopupMiniHistoria::In(delegate_InFinished callback, delegate_Result result) {
    UIGenericPopup::In(std::move(callback), std::move(result));
    TellStories(true);
}

// The callback gets true for the answer with `textOK`, wherever it stands. If the buttons are
// swapped, this one shows `textNO` and so passes false, while OnButtonCancel passes true.
void UIGenericPopupMiniHistoria::OnButtonOk() {
    if (HasINAnimationEnded && callbackResult) callbackResult(!alternate_buttons);
}
void UIGenericPopupMiniHistoria::OnButtonCancel() {
    if (HasINAnimationEnded && callbackResult) callbackResult(alternate_buttons);
}

void UIGenericPopupMiniHistoria::Response(const DAO::Mini_historia& historia, std::string text,
                                          bool positive) {
    // From here on the question is answered: Unanswered returns null, and a cancel closes the
    // popup without LetPass.
    question_.reset();
    panelQuestion->SetActive(false);
    panelAnswer->SetActive(true);
    respuesta->text = std::move(text);
    // The question's buttons have just been hidden with their panel, so the focus moves to the
    // button that is left.
    Focus::Set(buttonExit.Get());
    // Begins only with the outcome, so OK can't trigger the exit while the question is still open.
    ListenWhileEnabled(InputEventManager::OnOK, [this] { OnButtonExit(); });
    for (const auto& box : cajas) box->GetObject().SetActive(false);

    std::size_t next = 0;
    // Fills the next free box with one effect. The four other lists are indexed like `cajas` and
    // must be at least as long.
    const auto tell = [&](std::int64_t change, std::string_view icon, std::string shown,
                          std::string meaning) {
        // An effect of zero takes no box, so the boxes have no gaps: with money 50, fame 0 and
        // energy -10, money stands in box 0 and energy in box 1, with the bad arrow and colour.
        // Once the boxes are full, further effects are left out, so the order of the calls below
        // is their priority.
        if (change == 0 || next >= cajas.size()) return;
        const std::size_t box = next++;
        cajas[box]->GetObject().SetActive(true);
        cajas[box]->tooltip = std::move(meaning);
        iconos[box]->icon = std::string(icon);
        flechasGood[box]->GetObject().SetActive(change > 0);
        flechasBad[box]->GetObject().SetActive(change < 0);
        cambios[box]->text = std::move(shown);
        cambios[box]->tone = change > 0 ? colorGood : colorBad;
    };
    const auto percent = [](std::int64_t change) { return LocaleManager::Percent(Join(change)); };
    const auto text_ = [](std::string_view key) { return LocaleManager::getLiteral(key); };
    const DAO::Mini_historia& h = historia;
    // Each effect has one column for either answer, and `positive` picks the same side for all of
    // them.
    const std::int64_t money = positive ? h.Money_positivo : h.Money_negativo,
                       fame = positive ? h.Fama_positivo : h.Fama_negativo,
                       energy = positive ? h.Cansancio_positivo : h.Cansancio_negativo,
                       hunger = positive ? h.Hambre_positivo : h.Hambre_negativo,
                       subscribers = positive ? h.Subscriptores_positivo : h.Subscriptores_negativo,
                       mood = positive ? h.Status_subscriptores_positivo : h.Status_subscriptores_negativo,
                       friendship = positive ? h.Nivel_amigo_positivo : h.Nivel_amigo_negativo,
                       thing = positive ? h.Item_positivo : h.Item_negativo;
    tell(money, "money", LocaleManager::formatMoney(float(money), 0), text_("_ui_job_money"));
    tell(fame, "experience", percent(fame), text_("_fama"));
    tell(energy, "energy", percent(energy), text_("_stats_dormir"));
    tell(hunger, "hunger", percent(hunger), text_("_stats_hambre"));
    tell(subscribers, "fans", percent(subscribers), text_("subscribers"));
    tell(mood, "happy", ToText(mood), ChannelDAO::GetStatusStringModifier(int(mood)));
    // For "Amigo" the story is about a friend and not a thing: friendship is told, and only if
    // `hasFriendMoved` is set, while the item count is never told.
    const bool isAboutFriend = h.Item == "Amigo";
    if (isAboutFriend && Engine::Get()->miniHistorias->hasFriendMoved)
        tell(friendship, "friend", ToText(friendship), NameOfItem(h));
    if (!isAboutFriend) tell(thing, "box", ToText(thing), NameOfItem(h));
}

void UIGenericPopupMiniHistoria::OnButtonExit() {
    if (HasINAnimationEnded) Out({});
}

// If the player closes the question without an answer, the story counts as told.
void UIGenericPopupMiniHistoria::OnCancel() {
    if (!HasINAnimationEnded) return;
    // After Response there is no question left, so a cancel at that point is a plain exit.
    if (question_) MiniHistorias::LetPass();
    Out({});
}

void UIGenericPopupMiniHistoria::OnClosed() {
    TellStories(false);
}

// Tells `MiniHistorias` when a story is shown, so that no other one begins meanwhile.
void UIGenericPopupMiniHistoria::TellStories(bool isShowing) {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || !engine->miniHistorias) return;
    isShowing ? engine->miniHistorias->MiniHistoriaShowing() : engine->miniHistorias->MiniHistoriaClosed();
}
// Gets the name by giving ParsearTexto a text that is nothing but the placeholder. Without an
// engine or stories the name is empty.
std::string UIGenericPopupMiniHistoria::NameOfItem(const DAO::Mini_historia& historia) {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || !engine->miniHistorias) return {};
    return engine->miniHistorias->ParsearTexto("[item_name]", historia, true);
}
