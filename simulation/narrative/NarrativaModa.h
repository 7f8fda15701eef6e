// The story of a channel about fashion: a rival who is a friend, a fashion house, and three catwalks.
#pragma once
#include "simulation/narrative/StoryLine.h"

class NarrativaModa : public StoryLine {
public:
    ENUM_IN_CLASS(EPaso, int, None, Casa1_Inicio, Casa1_FinTutorial, Casa1_ConsigueSubs, Casa1_Trabajar,
                  Casa1_Encargo, Casa1_EncargoFin, Casa1_Pasarela, Casa1_PasarelaRegistro, Casa1_Examen,
                  Casa1_PasarelaFin, Casa1_Cambiar, Casa2_Inicio = 20, Casa2_CrearPasarela,
                  Casa2_EventoblackBerry, Casa2_EventoblackBerryFin, Casa2_EventoblackBerryBuy,
                  Casa2_BlackberryPublicaciones, Casa2_ModaStudio, Casa2_ModaStudioFin, Casa2_Cambiar,
                  Casa2_MasEspacio, Casa2_ComprarMesa, Casa3_ContrataColaborador = 40,
                  Casa3_ColaboradorContratado, Casa3_ColaboradorVideos, Casa3_ColaboradorConjuntos,
                  Casa3_NuevoPCComprado, Casa3_Pasarelas, Casa3_Cambiar, Casa4_Inicio = 60,
                  Casa4_AlgunaNetwork, Casa4_Presentacion, Casa4_PresentacionFin, Casa4_IPhoneBuy,
                  Casa4_IPhoneSelfies, Casa4_NetworkTop, Casa4_ModaStudio, Casa4_ModaStudioFin,
                  Casa5_Inicio = 80, Casa5_Presentacion, Casa5_PresentacionFin, Casa5_SuperaZelvi,
                  Casa5_Pasarela, Casa5_PasarelaFin, Casa5_Cambiar, Casa6_Inicio = 100,
                  Casa6_PasarelaEspacial)  // saves hold the numbers
    explicit NarrativaModa(Narrativa& parent);

    void OnEventNotGoingEvent(bool payed) override;
    void OnNewTallerPurchasedEvent(int tallerType) override;
    void OnModaSetCreated(bool fromCollaborator) override;

    bool CanCollaboratorsMakeCourses() const override { return IsDone(Paso::Casa3_ColaboradorVideos); }
    bool CanOrganizeModaCatwalk1() const override { return IsDone(Paso::Casa2_CrearPasarela); }
    bool CanOrganizeModaCatwalk2() const override { return IsDone(Paso::Casa2_ModaStudio); }
    bool CanOrganizeModaCatwalk3() const override { return IsInHouse(6); }
    bool IsInCasa5PasarelaCreationStep() const override {
        return IsDone(Paso::Casa5_Pasarela) && !IsDone(Paso::Casa5_PasarelaFin);
    }
    bool IsInCasa6PasarelaCreationStep() const override {
        return IsDone(Paso::Casa6_Inicio) && !IsDone(Paso::Casa6_PasarelaEspacial);
    }
    std::int64_t ModaBrandId() const override;

private:
    bool IsDue(Paso paso, Cause& cause) const override;
    void InitPaso(Paso paso, const Cause& cause) override;
    Lines WordsAfter(Paso paso) const override;
    std::string BookOuting() override;
    std::int64_t PayOfFirstRequest(std::int64_t worth) const override { return worth; }
    Line Brand(Key text) const;  // who speaks for the fashion house
    Lines Rival(const std::vector<Key>& texts, const Labels& labels = {}) const;
    Labels ShowsToGive() const;
    bool HasGivenFirstShow() const;
    Labels PointsOfRival(Paso contest) const;
    void InviteToStudio(Paso paso, std::int64_t daysAhead, bool wentWell = true);
};
