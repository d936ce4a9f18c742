using Tarvenor.Engine.Testing;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Injection;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Cities;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.Players;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Banners;
using static Tarvenor.Model.Notifications.NotificationModel.UiNotificationType;
using static Tarvenor.Proto.Shared.CityBuildingState;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Client.Tests.Ui;

/// <summary>Tests the banner that reports what has happened while another screen was open.</summary>
public sealed class BannerTests : IDisposable
{
    const int TREASURY = 13;

    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public BannerTests()
    {
        _rig.Load("Hud.City");
        _rig.Step(2);
        Get<OptionsModel>().LoadOptions();
        Get<ApplicationModel>().CurrentSceneName = GameConfig.SCENE_ORBIT;
    }

    public void Dispose() => _rig.Dispose();

    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    static void Tell(NotificationModel.UiNotificationType type) => Get<NotificationModel>().AddNotification(type);
    static void FinishTreasury() => Get<BuildingsModel>().Update(new()
    {
        buildingId = TREASURY,
        slotId = TREASURY,
        buildingType = Shr.BuildingType.BuildingType_TREASURY,
        level = 14,
        cityBuildingState = CityBuildingState_IDLE,
    });

    bool Sees(string words) => _rig.VisibleTexts().Contains(words);

    [Fact]
    public void News_are_told_one_after_the_other()
    {
        FinishTreasury();
        Tell(ObeliskCharged);
        _rig.Step(30);
        Assert.True(Sees("Upgrade finished") && Sees("Treasury has reached level 14.") && !Sees("Obelisk ready"));
        _rig.Step(200);
        Assert.True(Sees("Obelisk ready") && !Sees("Upgrade finished"));
        _rig.Step(200);
        Assert.False(Sees("Obelisk ready"));
    }

    [Theory]
    [InlineData(1800, true)]
    [InlineData(-5, false)]
    [InlineData(7200, false)]
    public void A_fading_shield_is_told_unless_it_has_ended_or_was_renewed_meanwhile(int secondsLeft, bool isTold)
    {
        long now = Get<ServerTimeModel>().CurrentTime;
        Get<PlayerCityModel>().Initialize(new() { city = new() { id = 1, shieldActiveUntil = now + secondsLeft } }, now);
        Tell(ObeliskShield1HourLeft);
        _rig.Step(2);
        Assert.Equal(isTold, Assert.Single(_rig.FindAll<UiNotificationManager>()).HasNotification(ObeliskShield1HourLeft));
    }

    /// <summary>After the computer has slept, both pushes come at once.</summary>
    [Theory]
    [InlineData(MarchType_ATTACK, IncomingAttack)]
    [InlineData(MarchType_FARM, IncomingAttackOnFarmingGround)]
    [InlineData(MarchType_ESPIONAGE, IncomingEspionage)]
    [InlineData(MarchType_TRADE, IncomingTrade)]
    public void A_march_is_told_only_until_it_has_arrived(Shr.MarchType type, NotificationModel.UiNotificationType news)
    {
        var manager = Assert.Single(_rig.FindAll<UiNotificationManager>());
        foreach (long id in new[] { 1, 2 }) Get<IncomingReportsModel>().Update(Report(id));
        Get<IncomingReportsModel>().Remove(Report(1));
        _rig.Step(2);
        Assert.True(manager.HasNotification(news));
        Get<IncomingReportsModel>().Remove(Report(2));
        _rig.Step(60);
        Assert.False(manager.HasNotification(news));

        Shr.IncomingReport Report(long id) => new() { id = id, marchType = type, directlyTargeted = true, playerInfo = new() { id = 99 } };
    }

    [Fact]
    public void A_rally_is_told_only_while_it_gathers()
    {
        var manager = Assert.Single(_rig.FindAll<UiNotificationManager>());
        long now = Get<ServerTimeModel>().CurrentTime;
        Get<RallyModel>().Initialize(1, [new() { id = 1, initiator = new() { marchId = 7 }, startedAt = now, expiresAt = now + 60 }]);
        Get<NotificationModel>().AddNotification(RallyStarted, new() { marchId = 7 });
        _rig.Step(2);
        Assert.True(manager.HasNotification(RallyStarted));
        Get<RallyModel>().Remove(1);
        _rig.Step(60);
        Assert.False(manager.HasNotification(RallyStarted));
    }

    /// <summary>The player may help everybody at once, while the banners for some of them still wait.</summary>
    [Fact]
    public void A_call_for_help_is_told_only_until_the_player_has_helped_or_left_the_alliance()
    {
        var manager = Assert.Single(_rig.FindAll<UiNotificationManager>());
        var requests = Get<HelpRequestsModel>();
        Ask(id: 1);
        Ask(id: 1, helper: Get<PlayerModel>().PlayerInfo!.id);
        _rig.Step(60);
        Assert.False(manager.HasNotification(HelpRequestSent));
        Ask(id: 2);
        _rig.Step(2);
        Assert.True(manager.HasNotification(HelpRequestSent));
        requests.ClearIncomingRequests();
        _rig.Step(60);
        Assert.False(manager.HasNotification(HelpRequestSent));

        void Ask(long id, params int[] helper) => requests.Update(new Resp.HelpRequest
        {
            id = id,
            requester = new() { id = 99 },
            building = new() { slotId = TREASURY, buildingType = Shr.BuildingType.BuildingType_TREASURY },
            remainingAssists = 3,
            helpers = [.. helper.Select(player => new Shr.PlayerInfo { id = player })],
        }, incoming: true);
    }

    [Fact]
    public void Who_looks_at_the_building_is_not_told()
    {
        UiView.SelectionModel.BuildingSlotId = TREASURY;
        FinishTreasury();
        _rig.Step(30);
        Assert.False(Sees("Upgrade finished"));
    }

    [Theory]
    [InlineData(true, "Alliance gift, Treasure found", AllianceGiftReceived, AllianceGiftReceived, ResourcesAdded, LootFound)]
    [InlineData(true, "Gift opened", AllianceGiftOpened, AllianceGiftOpened)]
    [InlineData(true, "New ceremonies, New offers", NewCeremoniesAvailable, NewIngameSalesOffers, NewCeremoniesAvailable, NewIngameSalesOffers)]
    [InlineData(false, "", AllianceGiftReceived)]
    public void Gifts_and_offers_are_told_once_gains_never_and_nothing_if_the_player_wants_none(bool wanted,
        string told, params NotificationModel.UiNotificationType[] news)
    {
        Get<OptionsModel>().SetOption(OptionsModel.Option.NotificationGroupIngameAll, wanted);
        var banner = _rig.Find<UiNotification>("Banner");
        var seen = new List<string>();
        banner.m_animator.FadeInStartedListeners += _ => seen.Add(banner.m_look.Title.Value);
        foreach (var type in news) Tell(type);
        _rig.Step(15 * 60);
        Assert.Equal(told, string.Join(", ", seen));
    }

    [Fact]
    public void Words_are_filled_in_as_far_as_the_news_know_them()
    {
        var news = new Shr.NotificationPayload
        {
            allianceBuildingType = (Shr.AllianceBuildingType)1,
            troopAmount = 1200,
            resourceType = "no resource",
            playerInfo = new() { name = "<b>" },
        };
        Assert.Equal(
            "Citadel 1,200 \u2039b\u203A %PositionX% %ResourceType% %EventStage%",
            UiNotification.FormatText("%AllianceBuildingType% %TroopAmount% %PlayerName% %PositionX% %ResourceType% %EventStage%", news));
    }

    [Fact]
    public void Each_sort_of_news_that_can_be_switched_off_has_its_option() => Assert.Equal(
        [NotificationGroup.Default, NotificationGroup.Hidden],
        Enum.GetValues<NotificationGroup>().Where(group => UiNotificationManager.Convert(group) == OptionsModel.Option.Count));

    [Theory]
    [InlineData(1, true)]
    [InlineData(1.5f, false)]
    public void Banner_is_pushed_away_to_the_right(float pixels, bool stays)
    {
        Tell(ObeliskCharged);
        _rig.Step(30);
        var banner = _rig.Find<UiNotificationDismiss>("Banner");
        banner.OnDrag(new() { Delta = new(pixels, 0) });
        Assert.Equal(stays, banner.m_animator.IsOpen);
    }

    [Theory]
    [InlineData(0, 0, 0)]                   // the ship has been at the pier from the start
    [InlineData(1, 2, 1, 0, 0)]
    [InlineData(2, 1, 0, 5, 0)]
    public void What_was_awaited_is_told_each_time_that_it_comes(int told, params int[] secondsLeft)
    {
        var ship = new Awaited();
        Assert.Equal(told, secondsLeft.Count(seconds => ship.HasCome(seconds > 0)));
    }
}
