/*
 * Plays through the city scene and checks the timers, locks and help signs that float above its
 * buildings. The tests change the city through services or directly in the client's models, let
 * the rig run so that the signs can follow, and then read the signs or tap on them. Upgrade is the
 * shared way to get a timer, and it also asserts that one appears.
 */
using Tarvenor.CityScene.Cameras;
using Tarvenor.Frame.Services;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.HelpRequests;
using Tarvenor.Model.Tasks;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Overlays3D;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests the signs above the buildings of the city.</summary>
public sealed class SlotMarkerTests : IDisposable
{
    /// <summary>
    /// Slot numbers in the city, not building ids.
    /// </summary>
    const int PALACE = 1, FARM = 25;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    /// <summary>
    /// Null while no timer is active. SingleOrDefault throws if there are two, so a test may have
    /// only one building at work at a time.
    /// </summary>
    UiOverlay3DProgressBar? Timer => _play.Rig.FindAll<UiOverlay3DProgressBar>().SingleOrDefault(timer => timer.m_look.SceneObject.ActiveInHierarchy);

    [Fact]
    public void Tap_on_a_timer_finishes_short_work_for_free_and_offers_speed_ups_for_long_work()
    {
        _play.PlayUntilCity();
        Upgrade(FARM, UiBuildingType.Farm);
        _play.Rig.Click(Timer!.m_button);
        _play.Until(() => _play.Get<BuildingsModel>().GetBySlotId(FARM)!.level == 2, "finished");
        // The next upgrade waits for a timer to appear, and an old one still on display would
        // satisfy that at once.
        _play.Until(() => Timer == null, "rid of the timer");

        Upgrade(PALACE, UiBuildingType.Palace);
        // Moves the end of the work an hour later in the client's model only, so that it is too
        // long to finish for free and a tap leads to the speed-ups.
        _play.Get<BuildingsModel>().GetBySlotId(PALACE)!.levelChange!.doneAt += 3600;
        _play.Run(1.5);
        _play.Rig.Click(Timer!.m_button);
        _play.Until(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.Inventory, "offered speed-ups");
        Assert.Equal($"{PALACE}", UiView.SelectionModel.ItemTargetId);
        _play.Until(() => Timer == null, "reading without a timer in front");
    }

    [Fact]
    public void Timers_catch_up_with_what_happened_while_the_city_was_not_drawn()
    {
        _play.PlayUntilCity();
        Upgrade(FARM, UiBuildingType.Farm);
        UiManager.Instance!.EnableSceneRendering(enabled: false, visible: false);
        // The upgrade ends while nothing is drawn, so a single step after drawing resumes must be
        // enough to remove its timer.
        _play.RunUntil(() => _play.Get<BuildingsModel>().GetBySlotId(FARM)!.level == 2, 120, "finished");
        UiManager.Instance.EnableSceneRendering(enabled: true, visible: true);
        _play.Step();
        Assert.Null(Timer);
        // Checks that timers still appear afterwards, through the wait inside Upgrade.
        Upgrade(PALACE, UiBuildingType.Palace);
    }

    [Fact]
    public void Locks_show_only_on_what_is_seen_and_not_while_a_building_is_chosen()
    {
        const int WAR = 2, SANCTUARY = 6, STRONGHOLD = 7;
        _play.PlayUntilCity();
        _play.Run(1);
        Assert.Equal([SANCTUARY, STRONGHOLD], Locked());         // the temple of war is behind the stronghold
        CameraOrbital.Instance!.MoveByAngle(60);
        _play.Run(1);
        Assert.Contains(WAR, Locked());
        _play.ClickBuilding(STRONGHOLD);
        _play.Run(1);
        Assert.Empty(Locked());
        _play.LookAtCity();
        Assert.Contains(STRONGHOLD, Locked());

        // A lock symbol does not tell its slot, so it is assigned to the slot whose position is
        // nearest to the point it is aligned to. Symbols that are inactive, hidden or fully
        // transparent do not count.
        int[] Locked() =>
        [
            .. from symbol in _play.Rig.FindAll<UiOverlay3DLockSymbol>()
               where symbol.m_lock.SceneObject.ActiveInHierarchy && symbol.m_visibility.IsVisible && symbol.m_lock.Alpha > 0
               let slot = CitySlots.All.MinBy(s => Vector3.Distance(Ground.Polar(s.Angle, s.Radius, s.Height), symbol.m_alignment.m_targetPos)).Id
               orderby slot
               select slot,
        ];
    }

    [Fact]
    public void Tap_on_the_embassy_helps_who_waits_there_instead_of_choosing_it()
    {
        const int EMBASSY = 14;
        _play.PlayUntilCity();
        var marker = _play.Seen<UiOverlay3DHelpRequests>();
        // Palace level and embassy are set only in the client's models, which is enough for the
        // sign.
        _play.Get<BuildingsModel>().GetBySlotId(PALACE)!.level = 10;
        _play.Get<BuildingsModel>().Update(new()
        {
            buildingId = 900,
            slotId = EMBASSY,
            buildingType = Shr.BuildingType.BuildingType_EMBASSY,
            level = 1,
            cityBuildingState = Shr.CityBuildingState.CityBuildingState_IDLE,
        });
        // Three requests in the second list, each with one assist left, make the sign read 3.
        _play.Get<HelpRequestsModel>().Initialize([], [.. Enumerable.Range(1, 3).Select(id => new Resp.HelpRequest { id = id, remainingAssists = 1 })]);
        _play.Run(2);
        Assert.Equal(1, marker.m_canvasGroup.Alpha);
        Assert.Equal("3", marker.m_look.Label.GetInChildren<Text>()!.Value);

        bool isAsked = false;
        _play.Get<ServiceWaitingForResponseSignal>().AddListener(_ => isAsked = true);
        _play.ClickBuilding(EMBASSY);
        // A request went out, the sign has closed, and no slot was selected, so the tap did not
        // reach the building as well.
        Assert.Equal((true, false, false), (isAsked, marker.IsOpen, UiView.SelectionModel.IsValidSlot));
    }

    void Upgrade(int slot, UiBuildingType type)
    {
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(slot, type, premiumCost: 0, queue);
        // Returns only once the timer is there, so callers may use it without a null check.
        _play.Until(() => Timer != null, "told how long it takes");
        _play.Run(0.5);
    }
}
