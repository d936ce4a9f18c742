using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Vocabulary;
using Tarvenor.Ui.Hud.Overlays3D;

namespace Tarvenor.Play.Tests;

/// The timers over buildings of the city.
public sealed class SlotMarkerTests : IDisposable
{
    const int PALACE = 1, FARM = 25;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    UiRoundBuildingProgress? Timer => _play.Rig.FindAll<UiRoundBuildingProgress>().SingleOrDefault(timer => timer.SceneObject.ActiveInHierarchy);

    [Fact]
    public void Tap_on_a_timer_finishes_short_work_for_free_and_offers_speed_ups_for_long_work()
    {
        _play.PlayUntilCity();
        Upgrade(FARM, UiBuildingType.Farm);
        _play.Rig.Click(Timer!.m_button!);
        _play.Until(() => _play.Get<BuildingsModel>().GetBySlotId(FARM)!.level == 2, "finished");
        _play.Until(() => Timer == null, "rid of the timer");

        Upgrade(PALACE, UiBuildingType.Palace);
        _play.Get<BuildingsModel>().GetBySlotId(PALACE)!.levelChange!.doneAt += 3600;
        _play.Run(1.5);
        _play.Rig.Click(Timer!.m_button!);
        _play.Until(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.Inventory, "offered speed-ups");
        Assert.Equal($"{PALACE}", UiView.SelectionModel.ItemTargetId);
        _play.Until(() => Timer == null, "reading without a timer in front");
    }

    void Upgrade(int slot, UiBuildingType type)
    {
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(slot, type, premiumCost: 0, queue);
        _play.Until(() => Timer != null, "told how long it takes");
        _play.Run(0.5);
    }
}
