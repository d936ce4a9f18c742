/*
 * Feeds timers into the models and reads which reminders NotificationsManager schedules for them.
 * The server time is fixed at NOW, so a timer that ends at NOW + 60 is expected in 60 seconds.
 * SetBuilding and Train change the models, and Planned turns the scheduled reminders into one text
 * to compare. Further tests click on reminders, with payloads or links as their data, and register
 * the device for push messages. Most tests call EnableService before they change a timer; one does
 * it in between to cover timers that already run.
 */
using System.Reflection;
using Tarvenor.Client.Tests.Model;
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.StartupData;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Injection;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Cities;
using Tarvenor.Model.Notifications;
using Tarvenor.Model.RemoteNotifications;
using Tarvenor.Model.Troops;
using Tarvenor.Proto;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.LocalNotifications;
using static Tarvenor.Proto.Shared.CityBuildingState;

namespace Tarvenor.Client.Tests.Ui;

/// <summary>Tests the reminders of timers, and the reaction to their notifications.</summary>
public sealed class LocalNotificationTests : IDisposable
{
    const int NOW = 1000, WORLD = 3;

    readonly FeatureRig _rig = new(serverTime: NOW);

    public LocalNotificationTests()
    {
        Get<OptionsModel>().LoadOptions();
        // The number and the name return in the reminder text once several worlds are active, as
        // "[#3 Reedhaven]: ".
        Get<CurrentWorldModel>().Initialize(new() { worldNumericId = WORLD, worldDisplayName = "Reedhaven" });
    }

    NotificationsManager Manager => Get<NotificationsManager>();

    public void Dispose() => _rig.Dispose();

    T Get<T>() where T : class => _rig.Get<T>();

    /// <summary>
    /// Replaces the state of one and the same farm in slot 5, so a second call changes its work
    /// instead of adding a building. A doneAt of 0 means that no work is running. The value 2 is
    /// the level that the reminder text names.
    /// </summary>
    void SetBuilding(Shr.CityBuildingState state, int doneAt) => Get<BuildingsModel>().Update(new()
    {
        buildingId = 5,
        slotId = 5,
        buildingType = Shr.BuildingType.BuildingType_FARM,
        level = 1,
        cityBuildingState = state,
        levelChange = doneAt == 0 ? null : new() { value = 2, doneAt = doneAt },
    });

    /// <summary>
    /// Sets or, with a doneAt of 0, ends the production of one kind of troop. The amount of 5 is
    /// what a notification about the finished work reports.
    /// </summary>
    void Train(Shr.TroopId troop, int doneAt) =>
        Get<TroopDataModel>().Update(new() { troopId = troop, produce = doneAt == 0 ? null : new() { value = 5, doneAt = doneAt } });

    /// <summary>Returns all scheduled reminders, with the seconds until they are due.</summary>
    static string Planned()
    {
        var now = TestRig.DeviceTime;
        // Every reminder is due at the end of time, so Initialize hands over all of them. The
        // device time stays there, which is why the tests call Planned last and why the old time
        // is kept for the subtraction.
        TestRig.DeviceTime = DateTimeOffset.MaxValue;
        return string.Join(", ", Reminders.Initialize().Select(reminder => $"{reminder.Id} in {(reminder.DueAt - now).TotalSeconds}"));
    }

    /// <summary>
    /// The building's timer is set before the service is enabled, the other two after it. All three
    /// must be planned, each under its own id.
    /// </summary>
    [Fact]
    public void Timers_that_ran_at_the_login_are_reminded_of_too()
    {
        SetBuilding(CityBuildingState_UPGRADING, NOW + 60);
        Manager.EnableService();
        Train(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, NOW + 70);
        Get<VisitorModel>().Update(new Resp.Visitor { nextAvailableAt = NOW + 80 });
        Assert.Equal("19 in 60, 35 in 70, 115 in 80", Planned());
    }

    /// <summary>
    /// The fortification ends at NOW + 50, yet 50 appears in neither result. It must not replace or
    /// keep the troops' reminder, which moves from 60 to 70 or disappears when their work stops.
    /// </summary>
    [Theory]
    [InlineData(NOW + 70, "35 in 70")]
    [InlineData(0, "")]
    public void Troops_keep_their_own_reminder_while_a_fortification_is_made(int doneAt, string planned)
    {
        Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        Manager.EnableService();
        Train(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, NOW + 60);
        Train(Shr.TroopId.TroopId_FORTIFICATION_T1_DAMAGER, NOW + 50);
        Train(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, doneAt);
        Assert.Equal(planned, Planned());
    }

    [Theory]
    [InlineData(CityBuildingState_UPGRADING, NOW + 90, "19 in 90")]
    [InlineData(CityBuildingState_IDLE, 0, "")]
    [InlineData(CityBuildingState_UPGRADING, NOW, "19 in 60")]          // the task ends at this moment, so the reminder is not changed
    public void Changed_work_changes_its_reminder(Shr.CityBuildingState state, int doneAt, string planned)
    {
        Manager.EnableService();
        SetBuilding(CityBuildingState_UPGRADING, NOW + 60);
        SetBuilding(state, doneAt);
        Assert.Equal(planned, Planned());
    }

    /// <summary>
    /// The work would end in 2 seconds when the model already reports it as gone or replaced. That
    /// counts as finished, so its 5 troops are told at once and only once. The update of another
    /// troop in between must not set this off.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(NOW + 60)]          // the reminder of the next work takes its place
    public void Work_that_ends_a_moment_early_is_told_once(int next)
    {
        List<int> told = [];
        Manager.OnNotificationForeground += (_, payload) => told.Add(payload.troopAmount);
        Manager.EnableService();
        Train(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, NOW + 2);
        Train(Shr.TroopId.TroopId_TROOP_T1_RANGED, 0);
        Assert.Empty(told);
        Train(Shr.TroopId.TroopId_TROOP_T1_DAMAGER, next);
        Assert.Equal([5], told);
    }

    [Theory]
    [InlineData(false, "Farm has reached level 2.")]
    [InlineData(true, "[#3 Reedhaven]: Farm has reached level 2.")]
    public void Among_several_worlds_the_reminder_names_its_own(bool hasSeveral, string text)
    {
        Get<FeatureFlagModel>().Initialize([new() { flag = FeatureFlags.MULTI_WORLD_SELECTION, isActive = hasSeveral }]);
        Manager.EnableService();
        SetBuilding(CityBuildingState_UPGRADING, NOW + 60);
        TestRig.DeviceTime = DateTimeOffset.MaxValue;
        // The pattern demands exactly one reminder; none or several give the default and fail the
        // comparison.
        Assert.Equal(("Upgrade finished", text), Reminders.Initialize() is [var reminder] ? (reminder.Title, reminder.Text) : default);
    }

    /// <summary>
    /// Counted from NOW, the stages begin at 10,000, 20,000 and 30,000 and end at 19,000, 29,000
    /// and 39,000. The expected 6400 and 16400 lie 3600 seconds before the first two beginnings,
    /// 10000 is the first beginning, and 29000 and 39000 are the last two ends.
    /// </summary>
    [Fact]
    public void Each_part_of_an_event_has_its_reminder()
    {
        Manager.EnableService();
        var command = new ScheduledEventNotificationQueueCommand();
        Context.Root!.Binder.Inject(command);
        command.ScheduledEventData = ThreeStages.Create();
        UiView.Data = Get<IUiLogicData>();
        command.Execute();
        // The second run must replace the reminders of the first, not add to them.
        command.Execute();
        Assert.Equal("211 in 6400, 227 in 10000, 275 in 16400, 435 in 29000, 563 in 39000", Planned());
    }

    /// <summary>
    /// The first payload is clicked before anyone listens, so it has to be kept. Of the three texts
    /// that follow, only the web link is opened, with a parameter added to its query.
    /// </summary>
    [Fact]
    public void A_click_waits_for_its_receiver_and_links_lead_to_the_support_only()
    {
        var opened = new List<string>();
        Manager.Initialize(null, opened.Add);
        Manager.EnableService();
        Click(Convert.ToBase64String(new Shr.NotificationPayload { buildingSlotId = 7 }.ToBytes()));
        Click("https://help.invalid/page?a=1");
        Click("/etc/passwd");
        Click("no payload");
        Assert.Equal(["https://help.invalid/page?a=1&inline=1"], opened);

        var slots = new List<int>();
        Manager.OnNotificationBackground += (_, payload) => slots.Add(payload.buildingSlotId);
        // Listening alone does not deliver the kept click. It arrives with the next one, and the
        // older slot 7 comes first.
        Assert.Empty(slots);
        Click(Convert.ToBase64String(new Shr.NotificationPayload { buildingSlotId = 8 }.ToBytes()));
        Assert.Equal([7, 8], slots);

        static void Click(string userData) => Reminders.Click(new(1, default, "", "", new() { [NotificationsManager.USER_DATA_KEY] = userData }));
    }

    /// <summary>
    /// Without a token, RegisterDevice must not send anything. The arrival of the token then sends
    /// exactly one request, which carries the token and the device id.
    /// </summary>
    [Fact]
    public void A_machine_is_registered_once_it_has_a_token()
    {
        Manager.Initialize(Get<IRemoteNotificationsService>(), _ => { });
        Get<IRemoteNotificationsService>().RegisterDevice();
        Assert.Empty(_rig.Requests);
        Manager.OnPushRegistrationId("token");
        Assert.EndsWith("push/register_device", Assert.Single(_rig.Requests));
        var request = WireMessage.Read<Req.RegisterGatewayDevice>(_rig.Connection.LastData);
        Assert.Equal(("token", DeviceId.GetDeviceId()), (request.token, request.deviceId));
    }

    /// <summary>An event whose stages begin every 10,000 seconds and last from 8,000 to 10,000 seconds.</summary>
    class ThreeStages : DispatchProxy
    {
        public static IScheduledEventDataProvider Create() => Create<IScheduledEventDataProvider, ThreeStages>();

        protected override object? Invoke(MethodInfo? method, object?[]? arguments) => method!.Name switch
        {
            nameof(IScheduledEventDataProvider.GetStageCount) => 3,
            nameof(IScheduledEventDataProvider.GetStageStartTime) => NOW + 10_000L * ((int)arguments![0]! + 1),
            nameof(IScheduledEventDataProvider.GetStageEndTime) => NOW + 10_000L * ((int)arguments![0]! + 2) - 1000,
            _ => "EVENT",
        };
    }
}
