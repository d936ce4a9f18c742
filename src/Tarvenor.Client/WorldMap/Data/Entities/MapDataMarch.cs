/*
 * Describes a moving march by its route, times and owner, and translates march types between the
 * server, the map and the screens. Initialize fills it from a message; the caller then sets
 * IsAllied and, where it applies, IsIncomingAttack. GetUpdateType compares it with a newer copy
 * and lets only a shifted arrival time through as an update in place, which UpdateEntity then
 * applies. Unlike the entities on tiles it does not derive from their base class, because its key
 * is the march id and not a tile.
 */
using Tarvenor.Core;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.WorldMap.Data;

/// <summary>A march on its way between two tiles. It occupies no tile and is keyed by its id. Times are server seconds.</summary>
public sealed class MapDataMarch : IServerEntityOfInterest<long>
{
    /// <summary>The arrival time of a rally that has not set out yet.</summary>
    public const long NO_ARRIVAL = -1;

    /// <summary>
    /// Read in both directions by the two ConvertMarchType methods, and the first match wins. Each
    /// server type and each map type must therefore stand in one row only, or one direction would
    /// give the wrong partner.
    /// </summary>
    static readonly (Shr.MarchType Wire, WmMarchType Map)[] s_types =
    [
        (Shr.MarchType.MarchType_OCCUPIER, WmMarchType.Occupier),
        (Shr.MarchType.MarchType_RETURNING_ARMY, WmMarchType.ReturningArmy),
        (Shr.MarchType.MarchType_ESPIONAGE, WmMarchType.Espionage),
        (Shr.MarchType.MarchType_MONSTERATTACK, WmMarchType.MonsterAttack),
        (Shr.MarchType.MarchType_RETURNING_GUARDIAN, WmMarchType.ReturningGuardian),
        (Shr.MarchType.MarchType_FARM, WmMarchType.Farm),
        (Shr.MarchType.MarchType_PLUNDER, WmMarchType.Plunder),
        (Shr.MarchType.MarchType_RALLY_ATTACK, WmMarchType.RallyAttack),
        (Shr.MarchType.MarchType_RALLY_SUPPORT, WmMarchType.RallySupport),
        (Shr.MarchType.MarchType_RETURNING_ESPIONAGE, WmMarchType.ReturningEspionage),
        (Shr.MarchType.MarchType_RETURNING_MONSTERATTACK, WmMarchType.ReturningMonsterAttack),
        (Shr.MarchType.MarchType_RETURNING_FARM, WmMarchType.ReturningFarm),
        (Shr.MarchType.MarchType_RETURNING_TRADE, WmMarchType.ReturningTrade),
        (Shr.MarchType.MarchType_RETURNING_REINFORCEMENT, WmMarchType.ReturningReinforcement),
        (Shr.MarchType.MarchType_RETURNING_RALLY, WmMarchType.ReturningRally),
        (Shr.MarchType.MarchType_TRADE, WmMarchType.Trade),
        (Shr.MarchType.MarchType_REINFORCEMENT, WmMarchType.Reinforcement),
        (Shr.MarchType.MarchType_CONSTRUCT, WmMarchType.Construct),
        (Shr.MarchType.MarchType_RETURNING_CONSTRUCT, WmMarchType.ReturningConstruct),
        (Shr.MarchType.MarchType_GARRISON, WmMarchType.Garrison),
        (Shr.MarchType.MarchType_RETURNING_GARRISON, WmMarchType.ReturningGarrison),
        (Shr.MarchType.MarchType_DESTRUCT, WmMarchType.Destruct),
        (Shr.MarchType.MarchType_RETURNING_DESTRUCT, WmMarchType.ReturningDestruct),
        (Shr.MarchType.MarchType_REPAIR, WmMarchType.Repair),
        (Shr.MarchType.MarchType_RETURNING_REPAIR, WmMarchType.ReturningRepair),
    ];

    /// <summary>
    /// Each signal may be null; the matching dispatch then does nothing.
    /// </summary>
    WmMarchAddedSignal? m_marchAddedSignal;
    WmMarchUpdatedSignal? m_marchUpdatedSignal;
    WmMarchRemovedSignal? m_marchRemovedSignal;

    /// <summary>
    /// Set once per object and kept when Initialize fills it again, so it does not identify a
    /// march. Id does that.
    /// </summary>
    public int ObjectId { get; } = WmObjectIds.Next();
    public long Id { get; set; }
    public WmMarchType Type { get; set; }
    public long StartAt { get; set; }
    public long ArrivalAt { get; set; }
    public IntVector2 Origin { get; set; }
    public IntVector2 Target { get; set; }
    public Shr.PlayerInfo? PlayerInfo { get; set; }
    public Shr.Army? Army { get; set; }
    /// <summary>True if the owner is in the player's alliance. Without an alliance even the player's own marches are not allied.</summary>
    public bool IsAllied { get; set; }
    public bool IsIncomingAttack { get; set; }

    /// <summary>
    /// A missing player gives owner id 0, but a missing alliance gives -1.
    /// </summary>
    public long OwnerId => PlayerInfo?.id ?? 0;
    public string OwnerName => PlayerInfo?.name ?? "";
    public int OwnerPalaceLevel => PlayerInfo?.palaceLevel ?? 0;
    public int AllianceId => PlayerInfo?.alliance?.id ?? -1;
    public string AllianceName => PlayerInfo?.alliance?.name ?? "";
    public string AllianceTag => PlayerInfo?.alliance?.tag ?? "";

    public static WmMarchType ConvertMarchType(Shr.MarchType type)
    {
        foreach (var pair in s_types)
        {
            if (pair.Wire == type) return pair.Map;
        }
        // A server type without a row becomes Invalid instead of throwing.
        return WmMarchType.Invalid;
    }

    /// <summary>
    /// Finds the server type for the map type first, since UiEnumHelper converts from that.
    /// WmMarchType.Invalid has no row and so ends as UiMarchType.Invalid.
    /// </summary>
    public static UiMarchType ConvertMarchType(WmMarchType type)
    {
        foreach (var pair in s_types)
        {
            if (pair.Map == type) return UiEnumHelper.Convert(pair.Wire);
        }
        return UiMarchType.Invalid;
    }

    public void Initialize(Resp.March message, WmMarchAddedSignal? added = null, WmMarchUpdatedSignal? updated = null, WmMarchRemovedSignal? removed = null)
    {
        m_marchAddedSignal = added;
        m_marchUpdatedSignal = updated;
        m_marchRemovedSignal = removed;
        Id = message.id;
        Type = ConvertMarchType(message.marchType);
        StartAt = message.startAt;
        ArrivalAt = message.arrivalAt;
        Origin = WmUtils.ToTile(message.origin);
        Target = WmUtils.ToTile(message.target);
        PlayerInfo = message.player;
        Army = message.army;
        // Reset for reused objects, so a caller has to mark an incoming attack after this call.
        // IsAllied is not reset and has to be set each time. Both must be set before a comparison,
        // because HasSameRoute includes them.
        IsIncomingAttack = false;
    }

    public long GetIndex() => Id;
    public long GetPackedPosition() => Id;

    /// <summary>Only a changed arrival time is an update in place; everything else needs a new route.</summary>
    public WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<long> other)
    {
        if (other is not MapDataMarch march || !HasSameRoute(march)) return WmEntityUpdateType.Invalidated;
        if (ArrivalAt == march.ArrivalAt) return WmEntityUpdateType.NoUpdate;
        // A shift from 500 to 480 updates the march in place. A change from -1 to 500 means that a
        // rally has set out, so the old march is invalidated, as it is in the opposite case.
        return ArrivalAt == NO_ARRIVAL || march.ArrivalAt == NO_ARRIVAL ? WmEntityUpdateType.Invalidated : WmEntityUpdateType.UpdateEntityWithRenderable;
    }

    /// <summary>
    /// Route, type and start time are not copied, because a march in which they differ is
    /// Invalidated and returns at once.
    /// </summary>
    public void UpdateEntity(IServerEntityOfInterest<long> other, WmEntityUpdateType updateType)
    {
        if (updateType is WmEntityUpdateType.NoUpdate or WmEntityUpdateType.Invalidated) return;
        var march = (MapDataMarch)other;
        ArrivalAt = march.ArrivalAt;
        PlayerInfo = march.PlayerInfo;
    }

    public bool Equals(IServerEntityOfInterest<long>? other) => other is MapDataMarch march && HasSameRoute(march) && ArrivalAt == march.ArrivalAt;

    public void DispatchEntityAddedSignal(WmEntityObservers observers) => m_marchAddedSignal?.Dispatch(this, (int)observers);
    /// <summary>
    /// Listeners get the march alone; neither the observers nor the renderable flag is passed on.
    /// </summary>
    public void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable) => m_marchUpdatedSignal?.Dispatch(this);
    public void DispatchEntityRemovedSignal(WmEntityObservers observers) => m_marchRemovedSignal?.Dispatch(this, (int)observers);

    /// <summary>
    /// Besides the route itself this covers allegiance and the attack mark, so a march whose owner
    /// joins the player's alliance is Invalidated and not updated in place.
    /// </summary>
    bool HasSameRoute(MapDataMarch march) =>
        Id == march.Id && Type == march.Type && StartAt == march.StartAt && Origin == march.Origin && Target == march.Target
        && IsAllied == march.IsAllied && IsIncomingAttack == march.IsIncomingAttack;
}
