using Tarvenor.Frame.Application;
using Tarvenor.Frame.Orders;
using Tarvenor.Frame.ServerTime;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.Model.Dungeons;

/// <summary>Requests a dungeon's apostates, and shows the loading indicator until the request has ended in any way.</summary>
public sealed class DungeonOrders
{
    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IDungeonService Service { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }
    [Inject] public ShowLoadingIndicatorSignal ShowLoadingIndicatorSignal { get; set; }

    /// <summary>Does nothing without a dungeon, or for one that has expired.</summary>
    public void RequestInfo(MapDataDungeon? dungeon)
    {
        if (dungeon == null || dungeon.ExpiresAt <= ServerTimeModel.CurrentTime) return;
        long id = dungeon.Id;
        ShowIndicator(true);
        if (!Sender.Send(new("dungeon info", id), Service, () => Service.RequestDungeonInfo(id), () => ShowIndicator(false), _ => ShowIndicator(false)))
            ShowIndicator(false);
    }

    void ShowIndicator(bool show) => ShowLoadingIndicatorSignal.Dispatch(show, IndicatorHandleType.DungeonInfo);
}
