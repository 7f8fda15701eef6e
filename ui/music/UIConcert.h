// Plans a concert on three pages: hall and song, the band, the name. With a ConcertToPlan, hall, day and name
// are given.
#pragma once
#include <cstdint>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "simulation/market/ConcertPlan.h"
#include "ui/framework/UIWindowScreen.h"
#include "world/SceneRefs.h"

namespace platform {
class Counter;
class DropDown;
class Field;
class Image;
class Label;
class PageDots;
class Tabs;
class Tag;
class Toggle;
}  // namespace platform
class UIConcertBand;
struct Refusal;

class UIConcert : public UIWindowScreen {
public:
    static constexpr int MAX_SONGS = 12;  // offered of each genre

    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;  // a page back; from the first, away

    // ---- Set by its template.
    Node pages;
    platform::Ref<platform::PageDots> pageDots;
    platform::Ref<platform::Counter> money;
    platform::Ref<platform::Button> nextButton;
    platform::Ref<platform::Tabs> halls;
    platform::Ref<platform::Image> PlaceImage, posterImage;
    platform::Ref<platform::Label> MusicosText, AforoText, AlquilerText, hallHint, recConcertText, bandHint,
        summary;
    platform::Ref<platform::DropDown> musicSongGenreDropdown, musicSongsDropdown, dateDropdown, priceDropdown;
    platform::Ref<platform::Tag> dificultadText;
    platform::Ref<platform::Toggle> recConcertToggle;
    platform::Ref<UIConcertBand> band;
    platform::Ref<platform::Field> nameConcertInputField;
    platform::Ref<platform::Button> randomNameConcertButton;

protected:
    std::string Work() const override;

private:
    enum Page { Hall, Band, Name };

    void FillConcertData();
    void OfferHalls(std::size_t smallest, std::size_t largest);
    bool IsFinalConcert() const;
    void fillPredefinedInfo();
    void fillSavedInfo();
    void loadLeftside();
    void FiltroCancionPorGenero();
    void OnClickGenerateRandomName();
    void ShowPage(int page);
    void Check();
    Refusal WhyNotNext() const;
    void Next();
    void ConcertCreate();
    std::int64_t ChosenGenre() const;
    float RentOf(std::size_t hall) const;
    bool CanRent(std::size_t hall) const;
    ConcertPlan Plan() const;

    DAO::Link<DAO::Concert_data> predefinedConcert;
    std::vector<std::int64_t> musicSongGenreRel;  // of which the player has a song
    std::vector<DAO::Music_song*> musicSongsList;
    std::string_view aboutHalls_;  // the key of a text
    int page_ = Hall;
};
