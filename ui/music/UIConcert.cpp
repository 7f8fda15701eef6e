/*
 * Plans a concert over three pages: hall, song, date and price, then the band, then the name and
 * the booking. FillData prepares the player's own concert, the final one, or one given by
 * ConcertToPlan, for which predefinedConcert is set and hall, date, price and name are fixed.
 * Picks and edits run Check, which asks WhyNotNext whether the page may be left. Next and
 * OnButtonClose move through ShowPage, and ConcertCreate ends the last page. Until then the
 * widgets hold the choices, and Plan gathers them into a ConcertPlan.
 */
#include "ui/music/UIConcert.h"

#include <algorithm>

#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Music_song.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Text.h"
#include "platform/input/Pointer.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/Focus.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/DropDown.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/PageDots.h"
#include "platform/ui/widgets/Tabs.h"
#include "platform/ui/widgets/Tag.h"
#include "platform/ui/widgets/Toggle.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/market/ConcertToPlan.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/shops/music/MusicSongsOwnedDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/OwnEvening.h"
#include "simulation/video/makers/VideoRules.h"
#include "ui/input/InputEventManager.h"
#include "ui/music/HallPicture.h"
#include "ui/music/UIConcertBand.h"
#include "ui/widgets/AllowUnless.h"
#include "ui/widgets/TabKeys.h"

using namespace platform;

COMPONENT_FROM(UIConcert, UIWindowScreen, pages, pageDots, money, nextButton, halls, PlaceImage, posterImage,
               MusicosText, AforoText, AlquilerText, hallHint, recConcertText, bandHint, summary,
               musicSongGenreDropdown, musicSongsDropdown, dateDropdown, priceDropdown, dificultadText,
               recConcertToggle, band, nameConcertInputField, randomNameConcertButton)

template <class Things, class Name>
static void Offer(DropDown& list, const Things& things, std::string_view hint, Name name) {
    // The entries keep the order of things, so a chosen index can be used directly on the
    // container that was offered. An empty container leaves the list disabled, showing only its
    // hint.
    std::vector<DropDown::Entry> entries;
    for (const auto& thing : things) entries.push_back({name(thing)});
    list.interactable = !entries.empty();
    list.SetOptions(std::move(entries));
    // Each refill drops the earlier choice, as the old index could now mean another thing.
    list.chosen = -1;
    list.hint = LocaleManager::getLiteral(hint);
}

// Shows one fixed text that cannot be changed. Its index 0 counts as chosen, so WhyNotNext does
// not ask the player for it.
static void Lock(DropDown& list, std::string text) {
    list.SetOptions({{std::move(text)}});
    list.chosen = 0;
    list.interactable = false;
}

static std::string InDays(int day) {
    return OwnEvening::DateOnOffer("_ui_moda_catwalk_date", EventDAO::EType::Concierto1, day);
}

void UIConcert::Awake() {
    Listen(halls->picked, [this](int) { loadLeftside(); });
    Listen(musicSongGenreDropdown->picked, [this](int) { FiltroCancionPorGenero(); });
    // The genre list is heard a second time here, because refilling the songs does not itself run
    // Check.
    for (const auto& list : {musicSongGenreDropdown, musicSongsDropdown, dateDropdown, priceDropdown})
        Listen(list->picked, [this](int) { Check(); });
    Listen(band->changed, [this] { Check(); });
    Listen(nameConcertInputField->changed, [this](const std::string&) { Check(); });
    Listen(randomNameConcertButton->clicked, [this] { OnClickGenerateRandomName(); });
    Listen(nextButton->clicked, [this] { Next(); });
}

void UIConcert::FillData() {
    const auto* given = FindGiven<ConcertToPlan>();
    // Has to be set before the rest is filled: the name field, the film toggle, the rent and the
    // choice of halls all depend on it.
    predefinedConcert = given ? given->predefinedConcert : nullptr;
    ListenToKey(InputEventManager::OnAlt1, [this] { OnClickGenerateRandomName(); });
    ListenToKey(InputEventManager::OnTabLeft, [this] {
        // The keys are bound for the whole screen, so the page is tested at each press; elsewhere
        // they must not change the hall.
        if (page_ == Hall) StepTab(*halls, -1);
    });
    ListenToKey(InputEventManager::OnTabRight, [this] {
        if (page_ == Hall) StepTab(*halls, 1);
    });
    money->text = LocaleManager::Dollars(Engine::Get()->Money());
    band->FillDataCollaborators();
    // Comes before fillPredefinedInfo, which overwrites some of these lists and the name with the
    // given event's values.
    FillConcertData();
    if (predefinedConcert)
        fillPredefinedInfo();
    else if (IsFinalConcert())
        OfferHalls(2, 2);
    else
        OfferHalls(0, ConcertPlan::LargestHall());
    ShowPage(Hall);
    BeginWork();
}

// Covers the four lists, the band, the film toggle and the name. The hall is left out, so looking
// through the halls does not alter the result.
std::string UIConcert::Work() const {
    std::string plan;
    for (const auto& list : {musicSongGenreDropdown, musicSongsDropdown, dateDropdown, priceDropdown})
        plan += Join(list->chosen.Get(), ' ');
    // A scratch plan, used only to read the band's players and instruments back as ids.
    ConcertPlan stage;
    band->WriteInto(stage);
    for (const auto& ids : {stage.players, stage.instruments})
        for (const std::int64_t id : ids) plan += Join(id, ' ');
    return plan + Join(int(recConcertToggle->on), ' ', nameConcertInputField->text.Get());
}

// ---- Hall and song.

void UIConcert::FillConcertData() {
    musicSongGenreRel = MusicLibraryDAO::GetGeneresOwned();
    Offer(*musicSongGenreDropdown, musicSongGenreRel,
          musicSongGenreRel.empty() ? "_no_tienes_canciones" : "_elige_estilo",
          MusicLibraryDAO::getGenreName);
    Offer(*dateDropdown, OwnEvening::DaysOnOffer(ConcertDAO::concertDatesInDays), "_elige_fecha", InDays);
    Offer(*priceDropdown, ConcertDAO::GetConcertPrices(), "_elige_precio", LocaleManager::Dollars);
    // The genre list has just been reset to -1, so this asks for the songs of genre 0.
    FiltroCancionPorGenero();
    recConcertToggle->on = false;
    // Filming needs the talent and a concert of the player's own. loadLeftside later reads this
    // flag to choose between the price and the reason why it is locked.
    recConcertToggle->interactable =
        !predefinedConcert && VideoRules::HasTalent(VideoRules::Talent::ConcertLive);
    nameConcertInputField->text = "";
    nameConcertInputField->hint = LocaleManager::getLiteral("concert_name_hint");
    nameConcertInputField->interactable = !predefinedConcert;
    Show(randomNameConcertButton, !predefinedConcert);
}

// Both bounds are inclusive and count from 0. With three tabs, (0, 1) locks only the last one and
// (2, 2) locks the first two.
void UIConcert::OfferHalls(std::size_t smallest, std::size_t largest) {
    const std::vector<Tab*> tabs = halls->GetObject().FindComponents<Tab>();
    for (std::size_t i = 0; i < tabs.size(); ++i) {
        tabs[i]->text = LocaleManager::getLiteral(Join("titulo_Concierto_", i + 1));
        tabs[i]->isLocked = i < smallest || i > largest;
    }
    // The order of the cases matters: a given concert may also be in a hall above 0, yet must not
    // be described as the final one. The third case means that at least one larger hall is still
    // locked.
    aboutHalls_ = predefinedConcert           ? "concert_given"
                  : smallest > 0              ? "concert_final"
                  : largest + 1 < tabs.size() ? "concert_halls_locked"
                                              : "concert_halls_open";
    halls->chosen = int(smallest);
    // Called directly so that the hall's details, the band's places and the button match the new
    // tab, whatever was shown before.
    loadLeftside();
}

float UIConcert::RentOf(std::size_t hall) const {
    return predefinedConcert || ConcertPlan::IsFree() ? 0 : ConcertDAO::GetHallCost(hall, false);
}
// Asks about the rent alone. The cost of the whole plan can be higher and is tested in ShowPage
// once the last page is reached.
bool UIConcert::CanRent(std::size_t hall) const {
    return CanPay(RentOf(hall));
}

void UIConcert::loadLeftside() {
    const auto hall = std::size_t(halls->chosen.Get());
    PlaceImage->picture = HallPicture(hall);
    posterImage->picture = HallPicture(hall);
    MusicosText->text = Join(ConcertDAO::concertMaxMembers[hall]);
    AforoText->text = LocaleManager::formatNumber(std::int64_t(ConcertDAO::concertSalaCapacity[hall]));
    AlquilerText->text = predefinedConcert ? "–" : LocaleManager::Dollars(RentOf(hall));
    AlquilerText->tone = CanRent(hall) ? Style::ink : Style::bad;
    // A hall that is too dear replaces the usual hint with the reason, together with the player's
    // money.
    hallHint->text = LocaleManager::getLiteral(CanRent(hall) ? aboutHalls_ : "concert_too_dear", "money",
                                               LocaleManager::Dollars(Engine::Get()->Money()));
    recConcertText->text =
        recConcertToggle->interactable
            ? LocaleManager::getLiteral("concert_creator_7", "price",
                                        LocaleManager::Dollars(ConcertDAO::concertRecordPrice[hall]))
            : LocaleManager::getLiteral(predefinedConcert ? "concert_not_filmed" : "concert_film_locked");
    // The hall limits the size of the band, so each change of hall passes the new number of places
    // on.
    band->SetPlaces(ConcertDAO::concertMaxMembers[hall]);
    Check();
}

// Translates the list index into a genre id by way of musicSongGenreRel, and gives 0 while nothing
// is picked.
std::int64_t UIConcert::ChosenGenre() const {
    return musicSongGenreDropdown->chosen < 0
               ? 0
               : musicSongGenreRel[std::size_t(musicSongGenreDropdown->chosen.Get())];
}

void UIConcert::FiltroCancionPorGenero() {
    musicSongsList = MusicLibraryDAO::GetOwnedSongs(0, MAX_SONGS, ChosenGenre());
    Offer(*musicSongsDropdown, musicSongsList, "_elige_cancion",
          [](const DAO::Music_song* song) { return song->Name; });
    // A lone song needs no choice. With none or several, the index stays at the -1 that Offer has
    // set.
    if (musicSongsList.size() == 1) musicSongsDropdown->chosen = 0;
}

// ---- A concert that somebody else has booked.

// The last concert of the story is always the player's own. An opening act on the Moon is not.
bool UIConcert::IsFinalConcert() const {
    return !predefinedConcert && ConcertPlan::IsFinalConcert();
}

// Needs predefinedConcert to be set, and FillConcertData to have run before.
void UIConcert::fillPredefinedInfo() {
    const DAO::Event& event = *ConcertDAO::GetEvent(*predefinedConcert);
    nameConcertInputField->text = EventDAO::GetName(event);
    Lock(*dateDropdown, LocaleManager::formatDate(event.Day));
    Lock(*priceDropdown, event.Cost > 0 ? LocaleManager::Dollars(event.Cost)
                                        : LocaleManager::getLiteral("concert_free_entry"));
    // Equal bounds lock all the other halls.
    OfferHalls(ConcertDAO::GetHall(event), ConcertDAO::GetHall(event));
    // Comes after OfferHalls, which has told the band how many places the hall has.
    fillSavedInfo();
}

// Shows the plan as far as it can still be chosen. The rest of it holds, too, until the player plans anew.
void UIConcert::fillSavedInfo() {
    // No saved instruments means that this concert has not been planned yet, so song and band stay
    // open.
    if (ConcertDAO::GetConcertInstruments(*predefinedConcert).empty()) return;
    band->TakeSaved(*predefinedConcert);
    const auto song = ConcertDAO::GetConcertSong(*predefinedConcert);
    // The saved band is kept even if the song is no longer owned; the player then only has to pick
    // another song.
    if (!song || !MusicSongsOwnedDAO::GetSongOwnedById(song->Id)) return;
    // Selects the entry at the position of the thing, or nothing (-1) if it is not on offer.
    const auto choose = [](DropDown& list, const auto& things, const auto& thing) {
        const auto at = std::ranges::find(things, thing);
        list.chosen = at == things.end() ? -1 : int(at - things.begin());
    };
    choose(*musicSongGenreDropdown, musicSongGenreRel, song->Id_genre);
    // Refills the songs for the genre just chosen. Without it, the search below would run through
    // the wrong list, and a later refill would reset the choice.
    FiltroCancionPorGenero();
    // The list holds pointers, so the song is matched by its address and not by its Id.
    choose(*musicSongsDropdown, musicSongsList, &*song);
}

// ---- From page to page.

ConcertPlan UIConcert::Plan() const {
    // Song, date and price must have been chosen: an index of -1 would turn into a huge number
    // here, and at() would throw. WhyNotNext makes sure of this before the first page can be left.
    const auto chosen = [](const DropDown& list) { return std::size_t(list.chosen.Get()); };
    ConcertPlan plan{.name = std::string(Trim(nameConcertInputField->text.Get())),
                     .hall = std::size_t(halls->chosen.Get()),
                     .song = musicSongsList.at(chosen(*musicSongsDropdown)),
                     .day = OwnEvening::DaysOnOffer(ConcertDAO::concertDatesInDays).at(chosen(*dateDropdown)),
                     .ticketPrice = ConcertDAO::GetConcertPrices().at(chosen(*priceDropdown)),
                     .isRecorded = recConcertToggle->on};
    // The band fills in its own part, the players and instruments, last.
    band->WriteInto(plan);
    return plan;
}

void UIConcert::ShowPage(int page) {
    Pointer::EndClicks();  // else a double click on "Next" could also book the hall
    // Set before Check below, since WhyNotNext judges the page that page_ names.
    page_ = page;
    pageDots->current = page;
    // Children are matched by position, so they must stand in the order of the page numbers.
    for (int i = 0; const auto& one : pages->GetChildren()) one->SetActive(i++ == page);
    // Plan may only be called on the last page, where the choices are complete. A given concert
    // costs the player nothing, so it is confirmed instead of bought.
    const float cost = page == Name && !predefinedConcert ? Plan().Cost() : 0;
    nextButton->kind = cost > 0 ? ButtonKind::Buy : ButtonKind::Go;
    nextButton->isTooDear = !CanPay(cost);
    nextButton->text = LocaleManager::getLiteral(page != Name ? "concert_next"
                                                 : cost > 0   ? "concert_book"
                                                              : "concert_confirm",
                                                 "price", LocaleManager::Dollars(cost));
    Check();
    if (page == Hall) Focus::Set(musicSongGenreDropdown.Get());
    if (page == Band) {
        bandHint->text = LocaleManager::getLiteral(IsFinalConcert() ? "band_all_five" : "band_hint");
        // The band is opened on each visit, as the genre may have changed on the page before.
        band->Open(ChosenGenre());
    }
    if (page != Name) return;
    // Takes the text from the list entry itself, so a locked date or price shows the given event's
    // own value.
    const auto shown = [](DropDown& list) {
        return list.GetOptions().at(std::size_t(list.chosen.Get())).text;
    };
    // The keys of the hall titles count from 1 while the halls count from 0: hall 2 is
    // titulo_Concierto_3.
    summary->text = LocaleManager::getLiteral(
        "concert_summary", {{"song", shown(*musicSongsDropdown)},
                            {"hall", LocaleManager::getLiteral(Join("titulo_Concierto_", halls->chosen + 1))},
                            {"date", shown(*dateDropdown)},
                            {"price", shown(*priceDropdown)}});
    // A given concert has a fixed name and no button for a random one, so the focus starts on the
    // confirmation.
    BeginAt(predefinedConcert ? *nextButton : *randomNameConcertButton);
}

void UIConcert::Check() {
    // Without a song there is no difficulty to rate, and an index of -1 must not reach the list.
    const bool hasSong = musicSongsDropdown->chosen >= 0;
    Show(dificultadText, hasSong);
    if (hasSong) {
        const int level =
            AudioCore2::CheckDificultad(*musicSongsList[std::size_t(musicSongsDropdown->chosen.Get())]);
        dificultadText->text = LocaleManager::getLiteral(level == 0   ? "_dificultad_Baja"
                                                         : level == 1 ? "_dificultad_Media"
                                                                      : "_dificultad_Alta");
        // Uses the same steps as the text above: 0 is good, 1 a warning, anything higher bad.
        dificultadText->kind = level == 0 ? TagKind::Good : level == 1 ? TagKind::Warn : TagKind::Bad;
    }
    AllowUnless(*nextButton, WhyNotNext());
}

Refusal UIConcert::WhyNotNext() const {
    // The final concert has a stricter test for a complete band and its own message.
    if (page_ == Band)
        return RefuseIf(!band->IsComplete(IsFinalConcert()),
                        IsFinalConcert() ? "refused_not_all_chosen" : "refused_not_chosen");
    // Only the player's own concert can lack a name here; blanks alone do not count as one.
    if (page_ == Name)
        return RefuseIf(!predefinedConcert && Trim(nameConcertInputField->text.Get()).empty(),
                        "refused_no_name");
    // From here on it is the first page. The rent comes before the choices, so a hall that is too
    // dear is named as the reason even while the lists are still empty.
    if (!CanRent(std::size_t(halls->chosen.Get())))
        return {"refused_money", LocaleManager::Dollars(Engine::Get()->Money())};
    return RefuseIf(musicSongsDropdown->chosen < 0 || dateDropdown->chosen < 0 || priceDropdown->chosen < 0,
                    "refused_not_all_chosen");
}

void UIConcert::Next() {
    if (page_ == Name) return ConcertCreate();
    ShowPage(page_ + 1);
    // ShowPage has already moved page_ on, so this holds on arriving at the band page, not on
    // leaving it.
    if (page_ == Band) Tutorial::CompleteObjective(EObjective::CrearConciertoSiguiente);
}

void UIConcert::OnButtonClose() {
    if (Tutorial::IsRunning()) return Tutorial::RemindOfTask();
    // On the later pages the close button goes one page back, and the choices remain in their
    // widgets. Only the first page really closes the screen.
    if (page_ == Hall) return UIWindowScreen::OnButtonClose();
    ShowPage(page_ - 1);
}

void UIConcert::OnClickGenerateRandomName() {
    // The key is bound for the whole screen, unlike the button, so it must be ignored on other
    // pages and for a concert with a fixed name.
    if (page_ != Name || predefinedConcert) return;
    nameConcertInputField->text = MusicLibraryDAO::getRandomName(ChosenGenre());
    Check();
}

void UIConcert::ConcertCreate() {
    // A popup over the page blocks the booking, so a repeated press cannot book behind it.
    if (Ui::IsTherePopupVisible()) return;
    // A given concert is completed in place and does not count for the tutorial. An own one is
    // booked, and only a booking that succeeds fulfils the objective and closes the screen.
    if (predefinedConcert)
        Plan().Complete(*predefinedConcert);
    else if (!Plan().Book())  // keep the page open: without a video, the concert is cheaper
        return Ui::ShowAlertPopup(LocaleManager::getLiteral("_no_tienes_dinero_alquilar_sala_desc"));
    else
        Tutorial::CompleteObjective(EObjective::CrearConciertoFin);
    nextButton->interactable = false;  // no second click while the screen fades out
    Out({});
}
