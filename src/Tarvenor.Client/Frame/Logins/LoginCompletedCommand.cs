using Tarvenor.Frame.Application;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Prefs;
using Tarvenor.Model.Chats;
using Tarvenor.Model.DailyLogins;
using Tarvenor.Model.Players;
using Tarvenor.Model.TestGroups;
using Tarvenor.Model.Vip;
using Tarvenor.Services.Campaigns;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data.Flags;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Frame.Logins;

/// Starts the game when the player's state is there. After a silent login the player stays where he is, and sees fresh data.
public sealed class LoginCompletedCommand : Command
{
    const int SECONDS_PER_DAY = 24 * 60 * 60;

    [Inject] public LoginModel LoginModel { get; set; }
    [Inject] public ICohortiaService CohortiaService { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public IChatConnectionManager ChatConnectionManager { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public VipDailyLoginModel VipDailyLoginModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }
    [Inject] public ITrackingService TrackingService { get; set; }
    [Inject] public IDailyLoginService DailyLoginService { get; set; }
    [Inject] public IUiServerDrivenViewManager ServerDrivenViewManager { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public ICrmService CrmService { get; set; }
    [Inject] public IFeatureFlagDataProvider FeatureFlagDataProvider { get; set; }
    [Inject] public UiShowTargetedOfferSignal ShowTargetedOfferSignal { get; set; }

    /// Between two scenes neither is loaded, and the player must not be sent home from there.
    bool HasOrGetsScene => ApplicationModel.InSceneTransition || Scenes.Find(GameConfig.SCENE_ORBIT) != null || Scenes.Find(GameConfig.SCENE_WORLDMAP) != null;

    public override void Execute()
    {
        LoginModel.IsLoggedInCompletedAndDynamicDataRecieved = true;
        TrackingService.LoadEventLogin();
        CohortiaService.UpdateTestDataForUser();
        CrmService.Configure(polling: true, LocalizationData.Instance.GetLocale());
        if (FeatureFlagDataProvider.IsCrmEnabled()) CrmService.GetUpdateFromCrmBackendModule();
        if (!HasOrGetsScene) SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
        ShowTargetedOfferSignal.Dispatch();
        ChatConnectionManager.RequestToken();
        if (ShouldShowLoginStreakPopup()) DailyLoginService.VipStatus();
        ServerDrivenViewManager.NotifyLogin();
    }

    /// Once for each reward that a VIP can claim.
    bool ShouldShowLoginStreakPopup() =>
        PlayerModel.VipLevel >= 1 && TvPlayerPrefs.LastVipLoginStreakPopupTime < VipDailyLoginModel.GetNextRewardClaimableAt() - SECONDS_PER_DAY;
}
