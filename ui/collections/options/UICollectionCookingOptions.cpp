/*
 * Lets the player choose a tool to prepare with and a tool to cook with, and makes the cooking
 * video from them. OnOpened sets both tools afresh; after that each tool's button opens the shared
 * list of answers, whose rows write straight into the chosen tool. When the list closes,
 * ShowChoices brings both buttons, the create button and the request marks up to date. Choosing a
 * kind of video leads to ShowChoices as well.
 */
#include "ui/collections/options/UICollectionCookingOptions.h"

#include "data/tables/Cocina_receta.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "services/texts/LocaleManager.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/makers/VideoMakerCocina.h"
#include "ui/collections/options/UIAnswerList.h"
#include "ui/collections/options/UIBoxUtensilioSelect.h"
#include "ui/widgets/AllowUnless.h"

using namespace platform;
using Use = UtensilioDAO::UtensilioUso;

COMPONENT_FROM(UICollectionCookingOptions, UICollectionOptions, preparacionBut, coccionBut, answers)

static UtensilioDAO::Rows ToolsFor(Use use) {
    UtensilioDAO::Rows tools = UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased);
    std::erase_if(tools, [use](const auto* tool) { return tool->Tipo_uso != std::int64_t(use); });
    return tools;
}

void UICollectionCookingOptions::Awake() {
    UICollectionOptions::Awake();
    for (const auto& kind : typeList->GetChildren())
        kind->NeedComponent<Widget>().height = 112.f;  // room for the tools
    Listen(preparacionBut->clicked, [this] { OpenToolBox(false); });
    Listen(coccionBut->clicked, [this] { OpenToolBox(true); });
}

std::vector<Ref<ListRow>> UICollectionCookingOptions::GetQuestions() const {
    return {preparacionBut, coccionBut};
}

int UICollectionCookingOptions::GetAdequation(VideoType type) const {
    return VideoMakerCocina::getVideoComboAdequation(type, itemId);
}

void UICollectionCookingOptions::OnOpened() {
    // Both tools are replaced here, so a choice made for an earlier recipe does not stay. Each
    // comes from the tools owned now for its own use.
    preparacionSelected = OnlyAnswer(ToolsFor(Use::Preparacion));
    coccionSelected = OnlyAnswer(ToolsFor(Use::Coccion));
    Show(answers, false);
}

// Takes both tools as they are; CanBegin holds only when both are set.
std::shared_ptr<VideoMaker> UICollectionCookingOptions::MakeVideo(std::int64_t channel,
                                                                  std::int64_t vidstar) {
    return std::make_shared<VideoMakerCocina>(videoSelected, channel, vidstar,
                                              CocinaLibraryDAO::GetRecetaForID(itemId), preparacionSelected,
                                              coccionSelected);
}

// ---- The tools.

std::int64_t UICollectionCookingOptions::Cuisine() const {
    // Needs itemId to be the id of an existing recipe, since the result is used at once.
    return CocinaLibraryDAO::GetRecetaForID(itemId)->Id_gastronomia;
}

bool UICollectionCookingOptions::SuitsChoice(const VideoCommission& request) const {
    // A request is ruled out only when both tools are chosen and it allows neither, because a tool
    // still to be chosen may be the right one. If it allows only tool 7, then 7 with 9 suits it,
    // and 8 with 9 does not.
    return !preparacionSelected || !coccionSelected || request.Allows(preparacionSelected->Id) ||
           request.Allows(coccionSelected->Id);
}

void UICollectionCookingOptions::ShowChoices() {
    const auto show = [this](UIBoxUtensilioSelect& button, const Tool& chosen, const char* question) {
        if (!chosen) {
            // While asking, `question` is both the name of the icon and the key of the text.
            UIAnswerList::Ask(button, question, LocaleManager::getLiteral(question));
            return button.HideFit();
        }
        UIAnswerList::ShowAnswer(button, UtensilioDAO::GetUtensiliosImage(*chosen),
                                 UtensilioDAO::GetUtensilioName(chosen->Id),
                                 LocaleManager::getLiteral(question));
        button.ShowFitOf(*chosen, Cuisine());
    };
    show(*preparacionBut, preparacionSelected, "cook_prepare_with");
    show(*coccionBut, coccionSelected, "cook_cook_with");
    // Checked again at each redraw, so the refusal goes once everything is chosen.
    AllowUnless(*botonCrear, RefuseIf(!IsReady(), "refused_not_all_chosen"));
    MarkRequests();
}

void UICollectionCookingOptions::OpenToolBox(bool toCook) {
    // This runs however the list closes, with a new tool or without one. The buttons are redrawn
    // first, then the focus moves.
    answers->Open(LocaleManager::getLiteral(toCook ? "cook_which_to_cook" : "cook_which_to_prepare"), [this] {
        ShowChoices();
        Focus::Set(&NextToChoose());
    });
    answers->ExplainFit();
    // Refers to the member itself, not to a copy: the rows' lambdas write through it long after
    // this method has returned.
    Tool& chosen = toCook ? coccionSelected : preparacionSelected;
    for (const auto* tool : ToolsFor(toCook ? Use::Coccion : Use::Preparacion)) {
        auto& row = answers->Add<UIBoxUtensilioSelect>("New_GUI/Cocina/Tool", chosen == tool,
                                                       [&chosen, tool] { chosen = tool; });
        row.title = UtensilioDAO::GetUtensilioName(tool->Id);
        row.portrait = UtensilioDAO::GetUtensiliosImage(*tool);
        row.ShowFitOf(*tool, Cuisine());
        row.encargoSign->SetActive(IsRequested(tool->Id));
    }
}
