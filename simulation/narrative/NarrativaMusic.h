// A channel about music: from the first house to the space station.
#pragma once
#include "platform/core/Enum.h"
#include "platform/core/Ref.h"
#include "simulation/narrative/NarrativaDefinition.h"

class Story;

class NarrativaMusic : public NarrativaDefinition {
public:
    ENUM_IN_CLASS(EPaso, int, None, Casa1_Inicio, Casa1_Trabajar, Casa1_Encargo, Casa1_EncargoFin,
                  Casa1_Concierto, Casa1_Examen, Casa1_GuitarraComprada, Casa1_ConciertoFin, Casa1_Cambiar,
                  Casa2_Inicio, Casa2_CrearConcierto, Casa2_EventoblackBerry, Casa2_EventoblackBerryFin,
                  Casa2_EventoblackBerryBuy, Casa2_Cambiar, Casa2_MasEspacio, Casa3_ContrataColaborador,
                  Casa3_ColaboradorContratado, Casa3_NuevoPC = 20, Casa3_NuevoPCComprado, Casa3_Cambiar,
                  Casa4_Inicio, Casa4_Presentacion, Casa4_PresentacionFin, Casa4_IPhoneBuy, Casa4_Cambiar,
                  Casa5_Inicio, Casa5_Presentacion, Casa5_PresentacionFin, Casa5_NumeroUno, Casa5_Festival,
                  Casa5_FestivalFin, Casa5_Cambiar, Casa6_Inicio, Casa6_GrupoCompleto,
                  Casa6_ConciertoEspacial, Casa2_BlackberryPublicaciones, Casa4_AlgunaNetwork,
                  Casa4_IPhoneSelfies, Casa1_FinTutorial, Casa1_ConsigueSubs)  // saves hold the numbers
    using NarrativaDefinition::NarrativaDefinition;

    void CheckEmpezarPaso(int paso, bool extraSuccess, std::int64_t extraNum) override;
    void InitPaso(int paso, bool extraSuccess, std::int64_t extraNum) override;
    bool IsVisualObjectiveActive(EObjetivo objective) const override;

    void OnLoadSceneEvent() override;
    void OnNewDayEvent() override;
    void OnChannelStatsUpdateEvent() override;
    void OnMoreThanOneCollaboratorEvent() override;
    void OnAddMoneyEvent(float totalMoney) override;
    void OnEventNotGoingEvent(bool payed) override;
    void OnVideoPublishEvent() override;
    void OnVideoEndEvent() override;
    void OnJoinedNetworkEvent() override;
    void OnFinEncargoEvent(bool success, std::int64_t idFriend) override;
    void OnCanGoWorkEvent() override;
    void OnNewPCPurchasedEvent() override;
    void OnExamDoneEvent(bool pass, int mark) override;
    void OnConfigureMobileEvent(int device) override;
    void OnChangeHouseEvent(int house) override;
    void OnNewInstrumentPurchasedEvent(int instrumentType) override;
    void OnSocialMediaMyMessage() override;
    void OnSelfieMade() override;
    void OnFintutorialInicial() override;
    void OnTutorialCasa2InicioEnded() override;

    bool CanAccessEncargos() const override;
    bool CanAccessTrabajo() const override;
    bool CanAccessPresentations() const override;
    bool CanAccessFerias() const override;
    bool CanAccessBlackBerry() const override;
    bool CanDiscountBlackBerry() const override;
    bool CanAccessIPhone() const override;
    bool CanDiscountIPhone() const override;
    bool CanAccessSamsung() const override;
    bool CanAccessNewPC() const override;
    bool CanAccessChangeHouse(int house) const override;
    bool CanAccessWhenTutorial() const override;
    bool CanOrganizeModaCatwalk2() const override { return false; }
    bool CanOrganizeModaCatwalk3() const override { return false; }

    int RequisiteSubs_EndCasa2() const override;
    int RequisiteVideos_ColabCasa3() const override;
    int RequisiteVideos_EndCasa3() const override;
    int RequisiteMessagePublish_Casa2() const override;
    int RequisiteSelfies_Casa4() const override;

private:
    void CheckVideoProgress();  // the steps that a video may bring on

    platform::Ref<Story> primerEncargoRef;  // the first commission; none after a change of scene
};
