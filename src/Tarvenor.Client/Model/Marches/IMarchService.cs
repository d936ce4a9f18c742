using Tarvenor.Net;

namespace Tarvenor.Model.Marches;

/// <summary>Sends armies, spies and goods, and calls them back. The untyped promises are never resolved; `MarchOrders` reports the outcome.
/// `guardian` is the unique id of the one who leads, or -1. `shield` confirms that the city's shield ends with this march.
/// `costResource` is `Invalid` for a march without cost. `startDelay` counts the seconds until a rally sets out.</summary>
public interface IMarchService : IService
{
    Promise SendArmy(
        long targetId, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, WmEntityType targetType, bool shield,
        int cost, UiResourceType costResource, UiMarchType marchType);
    Promise SendDungeonRally(
        bool isInitiator, long dungeonId, long apostateId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield,
        int cost, UiResourceType costResource);
    Promise SendCityRally(bool isInitiator, long cityId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield);
    Promise SendAllianceBuildingRally(
        bool isInitiator, long buildingId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield, Shr.MarchType marchType);
    Promise SendThroneWarsLocationRally(
        bool isInitiator, long locationId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield, Shr.MarchType marchType);
    Promise JoinRally(long rallyId, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield);
    Promise SendSpy(long targetId, WmEntityType targetType, int cost, UiResourceType costResource, bool shield);
    Promise RecallMarch(long marchId);
    Promise RecallAllMarches();
    /// <summary>Asks for a march's details, by its id or by the ground that it occupies. Negative ids count as unknown.</summary>
    Promise<Resp.ExtendedMarch> Info(long marchId, long farmingGroundId);
    Promise<Resp.ExtendedMarch> SendTradeToPlayer(int playerId, UiResourceType resource, long amount);
    Promise<Resp.ExtendedMarch> SendTradeToCity(long cityId, UiResourceType resource, long amount);
}
