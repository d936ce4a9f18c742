/*
 * Compares the hash of the game definitions first, and ends the session without filling a model if
 * they differ. Otherwise Execute passes Data on in fixed steps: world, city, player, powers,
 * relations, tutorial and rewards. Later steps rely on earlier ones, above all on the feature
 * flags from FillWorld and on PlayerInfo from FillPlayer. EndLogin then settles what needs the
 * filled models, and LoginCompletedSignal goes out last. This happens on a reload during the game
 * as well, so every step must bear being repeated.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Locales;
using Tarvenor.Net.Push;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Frame.StartupData;

/// <summary>Gives each part of the player's state to the model that owns it. The order counts: models read each other meanwhile.
/// It runs after each login, and whenever the client has lost track. What a model held before is replaced.</summary>
public sealed partial class DynamicStartupDataReceivedCommand : Command
{
    public override void Execute()
    {
        TrackingService.LoadEventStep(LoadingSteps.DYNAMIC_DATA_RECEIVED);
        // Has to stand before the first Fill call, or models would take in a state that belongs to
        // other definitions. LoginCompletedSignal is not dispatched in this case.
        if (HasOtherStaticData())
        {
            SessionEnd.GiveUp(LuminaAnswers.LogoutType.StaticDataChanged, GiveUpState.InGame);
            return;
        }
        FillWorld();
        FillCity();
        FillPlayer();
        FillPowers();
        FillRelations();
        FillTutorial();
        FillRewards();
        ShowLoadingIndicatorSignal.Dispatch(false, IndicatorHandleType.StartupData);
        EndLogin();
        // Stays last, so that listeners find every model filled.
        LoginCompletedSignal.Dispatch();
    }

    /// <summary>What counts are the definitions in memory: a file that could not be written must not log the player out for ever.</summary>
    bool HasOtherStaticData()
    {
        // If the server has "b" and the file could not be written, the preferences still say "a"
        // while LoadedHash is "b". Comparing with "a" would end the session at each login. The
        // kept hash counts only while LoadedHash is empty.
        string loaded = StartupDataModel.LoadedHash.Length > 0 ? StartupDataModel.LoadedHash : TvPlayerPrefs.StartupDataHash;
        // An empty hash from the server counts as no difference.
        return Data.staticDataHash.Length > 0 && Data.staticDataHash != loaded;
    }

    void FillWorld()
    {
        // The clock comes first. TvService leaves the date header of this answer aside, so this
        // call is what sets the time from it.
        ServerTimeModel.Init(Data.serverTime);
        FeatureFlagModel.Initialize(Data.featureFlags);
        CurrentWorldModel.Initialize(Data.serverInfo ?? new());
    }

    void FillCity()
    {
        BuildingsModel.Initialize(Data.building);
        CityResourcesModel.Initialize(Data.resource);
        TroopDataModel.Initialize(Data.cityTroops);
    }

    void FillPlayer()
    {
        // Must be read before Initialize replaces PlayerInfo. It is null on the first load, which
        // differs from any id, so the three message models are reset then too.
        int? oldPlayer = PlayerModel.PlayerInfo?.id;
        var player = Data.playerInfo ?? new();
        PlayerModel.Initialize(player, Data.vipLevelUp);
        // The test for an id above 0 keeps an empty PlayerInfo, made when the answer has none,
        // from matching an unset preference.
        if (player.id > 0 && player.id == TvPlayerPrefs.UncelebratedVip) VipCelebrationMissedSignal.Dispatch();
        if (oldPlayer != PlayerModel.PlayerInfo!.id)
        {
            ReportModel.Reset();
            MessageModel.Reset();
            SystemMessageModel.Reset();
        }
        // Runs for the same player too, whereas Reset is only for a change of player. The unread
        // counts are set after both, so neither can undo them.
        ReportModel.StartOver();
        MessageModel.StartOver();
        SystemMessageModel.StartOver();
        ReportModel.SetUnreadCount(Data.reportCount?.countUnread ?? 0, Data.reportCount?.countRead ?? 0);
        MessageModel.SetUnreadCount(Data.messageCount?.countUnread ?? 0, Data.messageCount?.countRead ?? 0);
        PlayerCityModel.Initialize(Data.city ?? new(), Data.serverTime);
    }

    void FillPowers()
    {
        ModifierDataModel.Initialize(Data.modifiers);
        CeremoniesModel.Initialize(Data.ceremony);
        DivinePowersModel.Initialize(Data.activeDivinePowers, Data.activeAllianceDivinePowers, StartupDataModel, Data.allianceDivinePowerDonationCooldown);
        GuardiansModel.Initialize(Data.guardian, Data.capturedGuardians);
        // The count follows each load until the player has rated, and then keeps its last value.
        if (!TvPlayerPrefs.AlreadyRated) TvPlayerPrefs.RatingGuardianCount = Data.guardian.Count;
        ItemsModel.Initialize(Data.inventoryItem);
    }

    void FillRelations()
    {
        var player = PlayerModel.PlayerInfo!;
        HelpRequestsModel.Initialize(Data.ownHelpRequests, Data.openHelpRequests);
        ExtendedMarchModel.Initialize(Data.ownMarches);
        IncomingReportsModel.Initialize(Data.incomingReports);
        VisitorModel.Initialize(Data.visitor);
        MissionsModel.Initialize(Data.missions);
        // Without an invitation count 0 is passed, and −1 stands for a player without an alliance.
        AlliancesDataModel.Initialize(
            Data.allianceRank, Data.openInvitationsCount?.count ?? 0, player.id, player.alliance?.id ?? -1, Data.allianceDivinePowerDonationLeaderBoardReward);
        AllianceBuildingUiStateModelManager.ResetCache();
        AllianceBuildingUiStateProvider.Init();
        AllianceGiftsDataModel.Initialize(Data.allianceGifts, Data.expiredAllianceGifts);
        ContinuousEventsModel.Initialize(Data.events);
    }

    void FillTutorial()
    {
        if (PlayerModel.PlayerInfo!.tutorialStatus != Shr.PlayerTutorialStatus.PlayerTutorialStatus_DISABLED) TutorialModel.Initialize(Data.tutorialState);
        // Done before the return below, so the payment model knows market, world and player during
        // onboarding too. Notifications and the product list wait for a load after onboarding.
        TvPaymentModel.Initialize(Data.serverInfo?.marketId ?? "", Data.serverInfo?.worldId ?? "", PlayerModel.PlayerInfo.id);
        if (PlayerModel.IsInOnboarding) return;
        NotificationsManager.EnableService();
        TvPaymentService.RequestProductList();
    }

    void FillRewards()
    {
        StatsModel.Initialize(Data.stats);
        RallyModel.Initialize(Data.rallyCount?.count ?? 0, Data.rallies);
        DailyLoginModel.UpdateNextRewardClaimableAt(Data.nextDailyRewardClaimableAt);
        VipDailyLoginModel.UpdateNextRewardClaimableAt(Data.nextVipDailyRewardClaimableAt);
        TasksModel.Initialize(Data.taskQueues);
        IngameSalesModel.OnLoggedIn();
        TargetedOfferModel.Initialize(Data.targetedOffers);
        AllianceItemsModel.Initialize(Data.allianceInventoryItems);
        ScheduledEventModel.Initialize(Data.scheduledEvents);
        DailyRewardsModel.Initialize(Data.dailyPlayerActivityDynamicData);
    }

    void EndLogin()
    {
        // Uses the paused server time, so it must come before ResetPausedServerTime on the next
        // line.
        PlayerCityModel.UpdateBurnUntilOverride(Data.serverTime, TvPlayerPrefs.PausedServerTime, StartupDataModel.GetCityBurnedDuation());
        TvPlayerPrefs.ResetPausedServerTime();
        SystemMessageService.Count();
        WorldSelectionModel.SetCurrentWorld(Data.serverInfo ?? new());
        // Reached only when the state has been handed out, so failed attempts count from zero
        // again after each success.
        StartupDataModel.FailedGetDynamicDataAttempts = 0;
        TellLanguage(LocalizationData.Instance.GetLocale().ToString());
        GuardianGearDataModel.UpdateCraftingProgress(Data.guardianGearCraftingProgress);
        GuardianGearDataModel.InitializeOnStartupWithEquippedGear(Data.equippedGuardianGear);
        // Asked only after both gear calls above, so that the answer rests on the new state.
        if (GuardianGearDataModel.IsUnequippedGearWanted) RequestGuardianGearUnequippedListSignal.Dispatch();
        BookmarksModel.Invalidate();
        MarchPresetModel.Invalidate();
    }

    /// <summary>
    /// The client's language wins: if Data.locale is "en" and the client uses "de", the server is
    /// told "de". Nothing is sent if both agree or the feature is off.
    /// </summary>
    void TellLanguage(string locale)
    {
        if (Data.locale != locale && FeatureFlagModel.IsFeatureActive(FeatureFlags.FeatureFlags.LANGUAGE_SWITCH))
            LocaleService.SwitchLocale(PlayerModel.PlayerInfo!.id, locale);
    }
}
