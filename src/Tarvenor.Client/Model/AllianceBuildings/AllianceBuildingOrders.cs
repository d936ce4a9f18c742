using Tarvenor.Frame.Orders;
using Tarvenor.Net;
using Tarvenor.WorldMap.Geometry;

namespace Tarvenor.Model.AllianceBuildings;

/// <summary>The player's orders to the buildings of his alliance. A method returns false while the last order with its key is pending.</summary>
public sealed class AllianceBuildingOrders
{
    public static readonly OrderKey PlaceKey = new("place alliance building");

    [Inject] public OrderSender Sender { get; set; }
    [Inject] public IAllianceBuildingsService Service { get; set; }

    public static OrderKey KeyOf(long buildingId) => new("alliance building", buildingId);
    public static OrderKey KeyOfMarch(long marchId) => new("recall from alliance building", marchId);

    /// <param name="area">From the lower left tile to the upper right one, so its size is one less than the building's.</param>
    public bool Place(AllianceBuildingType type, WmRect area, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(PlaceKey, Service, () => Service.PlaceBuilding(type, area), done, failed);
    public bool Demolish(long buildingId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(buildingId), Service, () => Service.DemolishBuilding(buildingId), done, failed);
    public bool RecallMarch(long buildingId, long marchId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOfMarch(marchId), Service, () => Service.RecallMarches(buildingId, [marchId]), done, failed);
    public bool RecallAllMarches(long buildingId, Action? done = null, Action<AnswerFailure>? failed = null) =>
        Sender.Send(KeyOf(buildingId), Service, () => Service.RecallAllMarches(buildingId), done, failed);
}
