using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// What the game tells of while the player looks elsewhere.
public sealed class NewsTests : IDisposable
{
    const int FARM = 25;

    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Finished_work_is_told_and_a_click_leads_there()
    {
        _play.PlayUntilCity();
        long queue = _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE);
        _play.Get<IBuildingsService>().Upgrade(FARM, UiBuildingType.Farm, premiumCost: 0, queue);
        _play.RunUntil(() => _play.Sees("Farm has reached level 2."), seconds: 60, "told");
        _play.Click("Upgrade finished");
        _play.Until(() => UiView.DialogManager!.GetCurrentDialogType() == DialogType.ProductionInfo, "led to the farm");
        Assert.Equal(FARM, UiView.SelectionModel.BuildingSlotId);
    }
}
