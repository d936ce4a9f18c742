/*
 * Turns each order into a march that leaves at once and lasts a fixed time. Orders with an army go
 * through SendOut, trades go straight to Store, and both get their march from NewMarch. Store
 * announces the march with ExtendedMarchResponseSignal and then answers the caller. The model is
 * only read here, to look marches up and to count them, so marches leave this service through the
 * signal. PlayerInfo must be set before marches are sent or all are recalled.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.Services;
using Tarvenor.Model.Marches;
using Tarvenor.Model.Players;
using Tarvenor.Net;
using Tarvenor.Proto;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Gallery.Samples.Data;

/// <summary>Answers the orders of previews: it sends armies and calls marches back, charges nothing and fights no battles.</summary>
sealed class SampleMarchService : FakeService, IMarchService
{
    /// <summary>
    /// Seconds that a march takes to its target, and the longest that a recalled one takes home.
    /// </summary>
    const int JOURNEY = 300;

    [Inject] public ExtendedMarchModel Model { get; set; }
    [Inject] public ExtendedMarchResponseSignal ResponseSignal { get; set; }
    [Inject] public PlayerModel PlayerModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    public override string ServiceName => MarchService.SERVICE_NAME;
    public override IReadOnlyList<Type>? AssociatedResponses => [typeof(Resp.March), typeof(Resp.ExtendedMarch)];

    /// <summary>
    /// A monster as target decides the march type by itself, whatever marchType says. Guardian and
    /// shield leave no trace in the march.
    /// </summary>
    public Promise SendArmy(
        long targetId, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, WmEntityType targetType, bool shield,
        int cost, UiResourceType costResource, UiMarchType marchType) =>
        SendOut(UiEnumHelper.Convert(targetType), targetId,
            targetType == WmEntityType.Monster ? Shr.MarchType.MarchType_MONSTERATTACK : UiEnumHelper.Convert(marchType), troops);

    /// <summary>
    /// Without troops SendOut still gives the march an army, but an empty one.
    /// </summary>
    public Promise SendSpy(long targetId, WmEntityType targetType, int cost, UiResourceType costResource, bool shield) =>
        SendOut(UiEnumHelper.Convert(targetType), targetId, Shr.MarchType.MarchType_ESPIONAGE);

    /// <summary>
    /// The start delay is not used: the march sets out at once, as with the other rallies.
    /// </summary>
    public Promise SendDungeonRally(
        bool isInitiator, long dungeonId, long apostateId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield,
        int cost, UiResourceType costResource) => SendOut(Shr.TargetType.TargetType_DUNGEON, dungeonId, Shr.MarchType.MarchType_RALLY_ATTACK, troops);
    public Promise SendCityRally(bool isInitiator, long cityId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield) =>
        SendOut(Shr.TargetType.TargetType_CITY, cityId, Shr.MarchType.MarchType_RALLY_ATTACK, troops);
    public Promise SendAllianceBuildingRally(
        bool isInitiator, long buildingId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield, Shr.MarchType marchType) =>
        SendOut(Shr.TargetType.TargetType_ALLIANCE_BUILDING, buildingId, marchType, troops);
    public Promise SendThroneWarsLocationRally(
        bool isInitiator, long locationId, int startDelay, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield, Shr.MarchType marchType) =>
        SendOut(Shr.TargetType.TargetType_THRONE_WARS_LOCATION, locationId, marchType, troops);
    public Promise JoinRally(long rallyId, IReadOnlyDictionary<Shr.TroopId, int> troops, long guardian, bool shield) =>
        SendOut(Shr.TargetType.TargetType_PLAYER, 0, Shr.MarchType.MarchType_RALLY_SUPPORT, troops);

    /// <summary>
    /// Trades bypass SendOut because the caller wants the march itself back. Their army stays
    /// unset, and neither the resource nor the amount is kept.
    /// </summary>
    public Promise<Resp.ExtendedMarch> SendTradeToPlayer(int playerId, UiResourceType resource, long amount) =>
        Store(NewMarch(Shr.TargetType.TargetType_PLAYER, playerId, Shr.MarchType.MarchType_TRADE));
    public Promise<Resp.ExtendedMarch> SendTradeToCity(long cityId, UiResourceType resource, long amount) =>
        Store(NewMarch(Shr.TargetType.TargetType_CITY, cityId, Shr.MarchType.MarchType_TRADE));

    public Promise<Resp.ExtendedMarch> Info(long marchId, long farmingGroundId) =>
        Model.Get(marchId) is { } march ? Answer(march) : new();

    /// <summary>
    /// The way home takes as long as the march has been under way, but at least 1 second and at
    /// most JOURNEY. Recalled after 120 seconds it is back in 120, after 1,000 seconds in 300. An
    /// unknown id shows an exception and stores nothing.
    /// </summary>
    public Promise RecallMarch(long marchId)
    {
        if (Model.Get(marchId) is not { } stored)
        {
            ShowException($"There is no march {marchId}", MarchService.METHOD_SEND_RECALL);
            return new();
        }
        // Writing the march to bytes and reading it back gives a separate copy, so the one held by
        // the model is not changed in place.
        var march = WireMessage.Read<Resp.ExtendedMarch>(stored.ToBytes());
        long now = ServerTimeModel.CurrentTime;
        march.march!.marchType = Shr.MarchType.MarchType_RETURNING_ARMY;
        // The arrival has to be worked out before startAt is overwritten; afterwards the elapsed
        // time would be zero and each return would take one second.
        march.march.arrivalAt = now + Math.Clamp(now - march.march.startAt, 1, JOURNEY);
        march.march.startAt = now;
        Store(march);
        return new();
    }

    public Promise RecallAllMarches()
    {
        // The array is a copy, because each recall stores a march and that may change the
        // collection during the loop. A player without marches gives null or nothing, and then
        // nothing happens.
        foreach (var march in Model.GetByPlayer(PlayerModel.PlayerInfo!.id)?.ToArray() ?? []) RecallMarch(march.march!.id);
        return new();
    }

    /// <summary>
    /// Missing troops count as none, so the loop needs no null check of its own.
    /// </summary>
    Promise SendOut(Shr.TargetType target, long targetId, Shr.MarchType type, IReadOnlyDictionary<Shr.TroopId, int>? troops = null)
    {
        var march = NewMarch(target, targetId, type);
        march.army = new();
        foreach (var (id, amount) in troops ?? new Dictionary<Shr.TroopId, int>()) march.army.troops.Add(new() { troopId = id, amount = amount });
        Store(march);
        return new();
    }

    /// <summary>
    /// The signal goes out first, so its listeners have seen the march by the time the caller gets
    /// the answer.
    /// </summary>
    Promise<Resp.ExtendedMarch> Store(Resp.ExtendedMarch march)
    {
        ResponseSignal.Dispatch(march, ServerActionType.SAVE);
        return Answer(march);
    }

    Resp.ExtendedMarch NewMarch(Shr.TargetType target, long targetId, Shr.MarchType type)
    {
        long now = ServerTimeModel.CurrentTime;
        // The id mixes the time with the number of marches the player has: at time 12,345 with two
        // marches it is 700 + 345 + 2 = 1047. The count keeps two marches sent within one second
        // apart, provided the first has reached the model.
        return new()
        {
            march = new()
            {
                id = 700 + now % 1000 + (Model.GetByPlayer(PlayerModel.PlayerInfo!.id)?.Count ?? 0),
                player = new() { id = PlayerModel.PlayerInfo.id },
                marchType = type,
                startAt = now,
                arrivalAt = now + JOURNEY,
                origin = new() { x = 300, y = 96 },
                target = new() { x = 310, y = 110 },
            },
            targetType = target,
            targetId = targetId,
        };
    }
}
