/*
 * Checks the limits in time of task queues, of speed-ups and of work that may be finished for
 * free. The rig starts at 1000, and the tests either pass a time to TasksModel or advance
 * ServerTimeModel, so each limit is met to the second. Each test disposes the rig with its own
 * using declaration.
 */
using Tarvenor.Frame.Application;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.FinishableTasks;
using Tarvenor.Model.Items;
using Tarvenor.Model.Tasks;
using Tarvenor.Net;

namespace Tarvenor.Client.Tests.Model;

public class TasksTests
{
    const Shr.TaskQueueType BUILDING = Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE;

    readonly FeatureRig _rig = new(serverTime: 1000);

    [Fact]
    public void A_server_without_queues_does_one_work_at_a_time()
    {
        using var rig = _rig;
        var model = rig.Get<TasksModel>();
        // Without any queue the model still counts one, so that work can begin, and gives
        // QUEUE_NONE as its id. QUEUE_INVALID is different: it means that queues exist but none
        // can take work.
        Assert.Equal((1, TasksModel.QUEUE_NONE, false),
            (model.GetActiveQueueCount(BUILDING, 1000), model.GetDefaultQueueId(BUILDING), model.AreTaskQueuesSupported));
    }

    [Theory]
    [InlineData(Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE, 1004, 0)]      // nothing runs there any more
    [InlineData(Req.ItemTargetType.ItemTargetType_BUILDING_LEVEL_CHANGE, 1010, 1)]
    [InlineData(Req.ItemTargetType.ItemTargetType_GUARDIAN_XP, 1004, 1)]
    public void Work_that_ends_just_before_it_is_sped_up_is_no_error(Req.ItemTargetType target, int code, int errors)
    {
        using var rig = _rig;
        int told = 0;
        rig.Get<GameErrorSignal>().AddListener(_ => told++);
        var items = rig.Get<IItemsService>();
        // The error itself names no target, so the service has to remember the one from this call.
        // That is why code 1004 is silent for a building but told for guardian XP.
        items.Consume("ITEM_SPEEDUP_60", "13", target, 1, useDiscount: false);
        ((IService)items).HandleException(new Resp.GameError { errorGroup = 3, errorCode = code });
        Assert.Equal(errors, told);
    }

    [Fact]
    public void A_bought_queue_takes_no_new_work_in_its_last_second()
    {
        using var rig = _rig;
        rig.Push<ITasksService>(new Resp.TaskQueue { id = 1, queueType = BUILDING });
        // Queue 1 has no activeUntil and so never runs out, while this one ends at 1000.
        rig.Push<ITasksService>(new Resp.TaskQueue { id = 2, queueType = BUILDING, activeUntil = 1000 });
        var model = rig.Get<TasksModel>();
        var ids = new List<long>();
        model.GetQueueIds(BUILDING, ids, 999);
        Assert.Equal([1, 2], ids);
        model.GetQueueIds(BUILDING, ids, 1000);
        Assert.Equal([1], ids);
        // The two limits lie one second apart: at 1000 queue 2 takes no new work but still counts
        // as active, and at 1001 it is gone.
        Assert.Equal((2, 1), (model.GetActiveQueueCount(BUILDING, 1000), model.GetActiveQueueCount(BUILDING, 1001)));
        // Here -1 means without end, 1000 - 999 leaves 1, and a time past the end gives 0 instead
        // of a negative number.
        Assert.Equal((-1, 1, 0),
            (model.GetRemainingAvailabilitySeconds(1, 999), model.GetRemainingAvailabilitySeconds(2, 999), model.GetRemainingAvailabilitySeconds(2, 2000)));
        rig.Push<ITasksService>(new Resp.TaskQueue { id = 1 }, ServerActionType.DELETE);
        Assert.Equal(TasksModel.QUEUE_INVALID, model.GetDefaultQueueId(BUILDING));
    }

    [Fact]
    public void Work_that_may_be_finished_for_nothing_is_announced_once()
    {
        using var rig = _rig;
        rig.Push<IStartupDataService>(new Resp.StaticStartupDataWithHash { data = new() { freeSpeedUp = 300 } });
        // With 300 free seconds, the first two may be finished from 1001 on and the third from
        // 1003. The loop checks from 1000 to 1004, and the two that fall due together share one
        // signal.
        rig.Get<BuildingsModel>().Initialize([Work(1, doneAt: 1301), Work(2, doneAt: 1301), Work(3, doneAt: 1303)]);
        rig.Note<NewFinishableTaskSignal>();
        var told = new List<int>();
        for (int second = 0; second < 5; second++)
        {
            rig.Get<OneSecondPassedSignal>().Dispatch();
            rig.Get<ServerTimeModel>().CurrentTime++;
            told.Add(rig.Journal.Count);
        }
        Assert.Equal([0, 1, 1, 2, 2], told);
    }

    /// <summary>
    /// The id serves as the slot too, so that no two buildings claim the same slot.
    /// </summary>
    static Resp.Building Work(int id, long doneAt) =>
        new() { buildingId = id, slotId = id, cityBuildingState = Shr.CityBuildingState.CityBuildingState_UPGRADING, levelChange = new() { doneAt = doneAt } };
}
