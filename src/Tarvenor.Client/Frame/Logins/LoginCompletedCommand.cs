/*
 * Marks the login as complete, sets up the services that depend on it and asks for fresh data. The
 * scene check makes it fit both a first and a silent login: only if no game scene is loaded or on
 * its way does it switch to the orbit. Some requests depend on what is open: rally details for a
 * rally page, event or alliance building data for the matching dialog. These read the open dialog
 * through `UiView`, so they are skipped without a dialog manager.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Locales;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Chats;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Model.ScheduledEvents;
using Tarvenor.Model.TestGroups;
using Tarvenor.Services.Campaigns;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Frame.Logins;

/// <summary>Starts the game when the player's state is there. After a silent login the player stays where he is, and sees fresh data.</summary>
public sealed class LoginCompletedCommand : Command
{
    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ICohortiaService CohortiaService { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public IChatConnectionManager ChatConnectionManager { get; set; }
    [Inject] public IVipDataProvider VipDataProvider { get; set; }
    [Inject] public ITrackingService TrackingService { get; set; }
    [Inject] public IDailyLoginService DailyLoginService { get; set; }
    [Inject] public IUiServerDrivenViewManager ServerDrivenViewManager { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public ICrmService CrmService { get; set; }
    [Inject] public ITvCrmService TvCrmService { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public IAllianceBuildingsService AllianceBuildingsService { get; set; }
    [Inject] public IAlliancesService AlliancesService { get; set; }
    [Inject] public UiShowTargetedOfferSignal ShowTargetedOfferSignal { get; set; }
    [Inject] public RallyOrders RallyOrders { get; set; }
    [Inject] public IScheduledEventService ScheduledEventService { get; set; }
    [Inject] public IScheduledEventDataProvider ScheduledEventDataProvider { get; set; }
    [Inject] public UiScheduledEventViewModel ViewModel { get; set; }

    /// <summary>Between two scenes neither is loaded, and the player must not be sent home from there.</summary>
    bool HasOrGetsScene => ApplicationModel.InSceneTransition || Scenes.Find(GameConfig.SCENE_ORBIT) != null || Scenes.Find(GameConfig.SCENE_WORLDMAP) != null;

    /// <summary>
    /// The `or` belongs to the pattern, so the alliance dialog must be open for either page. A page
    /// that is still selected while another dialog is open does not count.
    /// </summary>
    static bool IsRallyPageOpen => UiView.DialogManager?.IsCurrent(DialogType.Alliances) == true
        && UiView.SelectionModel.SelectedAllianceSubScreen is AllianceSubScreenType.AllianceRally or AllianceSubScreenType.AllianceRallyDetail;

    public override void Execute()
    {
        LoginModel.IsLoggedInCompletedAndDynamicDataRecieved = true;
        TrackingService.LoadEventLogin();
        CohortiaService.UpdateTestDataForUser();
        // Done even if the CRM flag is off, since the flag decides only about the update that
        // follows. `GetLocale` falls back to the device's language, so a real locale is passed
        // even if none was chosen.
        CrmService.Configure(polling: true, LocalizationData.Instance.GetLocale(), TvCrmService);
        if (FeatureFlagDataProvider.IsCrmEnabled()) CrmService.GetUpdateFromCrmBackendModule();
        // A player on the world map, or on the way there, stays where he is.
        if (!HasOrGetsScene) SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
        ShowTargetedOfferSignal.Dispatch();
        ChatConnectionManager.RequestToken();
        if (VipDataProvider.ShouldShowLoginStreakPopup()) DailyLoginService.VipStatus();
        ServerDrivenViewManager.NotifyLogin();
        // The level of the alliance, on which buildings and research depend, is part of its details.
        if (PlayerModel.HasAlliance) AlliancesService.Detail(PlayerModel.AllianceId);
        // Comes before the check of the dialog manager, because `IsRallyPageOpen` is simply false
        // without one.
        if (IsRallyPageOpen) RallyOrders.RequestAllDetails();
        if (UiView.DialogManager is not { } dialogs) return;
        RefreshScheduledEvent(dialogs.GetCurrentDialogType());
        RefreshAllianceBuildings(dialogs.GetCurrentDialogType());
    }

    /// <summary>
    /// Asks for the player's data in the event as a whole, and then for that of one stage. The
    /// first request does not depend on whether a stage is found.
    /// </summary>
    void RefreshScheduledEvent(DialogType openDialog)
    {
        // `run` is set only if one of the two dialogs is open and the event's id is above 0. With
        // the id 0, or another dialog, nothing is requested.
        if (openDialog is not (DialogType.Affairs or DialogType.ScheduledEvent) || ScheduledEventDataProvider.GetUniqueId() is not (> 0 and var run)) return;
        ScheduledEventService.GlobalPlayerData(run);
        // In the event's own dialog the player may be looking at another stage than the current
        // one, so the selected stage is refreshed there. If stage 1 is selected while stage 2 is
        // current, the dialog gets stage 1, but `Affairs` gets stage 2.
        int stage = openDialog == DialogType.ScheduledEvent ? ViewModel.SelectedStage : ScheduledEventDataProvider.GetCurrentStageIndex();
        if (ScheduledEventDataProvider.GetUniqueStageId(stage) is > 0 and var stageId) ScheduledEventService.StagePlayerData(run, stageId);
    }

    /// <summary>
    /// At most one of the two requests is made, because only one dialog type is passed in.
    /// </summary>
    void RefreshAllianceBuildings(DialogType openDialog)
    {
        if (openDialog == DialogType.AllianceBuildingsOverview && PlayerModel.HasAlliance) AllianceBuildingsService.GetAllBuildings();
        // A building without an instance is not asked for, nor is anything if none is selected.
        if (openDialog == DialogType.AllianceBuildingMain && UiView.SelectionModel.SelectedAllianceBuilding is { HasInstance: true } building)
            AllianceBuildingsService.GetBuildingInfo(building.Id);
    }
}
