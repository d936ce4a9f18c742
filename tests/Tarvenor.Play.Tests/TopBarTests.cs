using Tarvenor.Model.Buildings;
using Tarvenor.Model.Tasks;
using Tarvenor.Ui.Framework.Vocabulary;
using Tarvenor.Ui.Hud;

namespace Tarvenor.Play.Tests;

/// What the player reads above his city.
public sealed class TopBarTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void Stocks_follow_what_the_server_pushes()
    {
        _play.PlayUntilCity();
        var bar = _play.Rig.Find<UiTopBar>("Top bar");
        string Bricks() => bar.GetResourceTextField(UiResourceType.Brick)!.Value;
        _play.Until(() => Bricks().Length > 0, "stocks in the bar");
        string before = Bricks();
        var palace = _play.Get<BuildingsModel>().GetFirstByType(Shr.BuildingType.BuildingType_PALACE)!;
        _play.Get<IBuildingsService>().Upgrade(palace.slotId, UiBuildingType.Palace, premiumCost: 0, _play.Get<TasksModel>().GetDefaultQueueId(Shr.TaskQueueType.TaskQueueType_BUILDING_QUEUE));
        _play.Until(() => Bricks() != before, "fewer bricks");
    }
}
