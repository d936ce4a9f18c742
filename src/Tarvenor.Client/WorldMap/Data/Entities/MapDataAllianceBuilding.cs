/*
 * Holds a building's state as read from a server message and decides how a newer copy of it is
 * merged. A pooled object is filled by Initialize, and the caller then sets IsAllied, which no
 * message carries. GetUpdateType compares the held object with the newer copy, and UpdateEntity in
 * the base class calls TakeValues for the two in-place results. The dispatch methods announce the
 * outcome through the signals that were handed to Initialize.
 */
using Tarvenor.Model.AllianceBuildings;

namespace Tarvenor.WorldMap.Data;

/// <summary>An alliance's building on the world map. Times are server seconds; points and amounts are those at `LastUpdate`.</summary>
public sealed class MapDataAllianceBuilding : AbstractWmAreaOfInterest
{
    WmEntitySignals<MapDataAllianceBuilding> m_signals;

    public AllianceBuildingType Type { get; set; }
    public AllianceBuildingState State { get; set; }
    public int Level { get; set; }
    /// <summary>-1 without an owner.</summary>
    public int AllianceId { get; set; } = -1;
    public string AllianceName { get; set; } = "";
    public string AllianceTag { get; set; } = "";
    /// <summary>The alliance that has invaded the building, or -1.</summary>
    public int InvaderAllianceId { get; set; } = -1;
    public double ConstructionPoints { get; set; }
    public double ConstructionPointsPerSecond { get; set; }
    public bool IsConstructed { get; set; }
    public double ResourceAmountRemaining { get; set; }
    public double ResourceAmountChangePerSecond { get; set; }
    public long StateChangeAt { get; set; }
    public long LastUpdate { get; set; }
    /// <summary>True if the owner is the player's alliance.</summary>
    public bool IsAllied { get; set; }

    /// <summary>
    /// IsAllied is not touched here, so a reused object keeps its former value until the caller
    /// sets it. That has to happen before any comparison, because Equals includes it.
    /// </summary>
    public void Initialize(Resp.MapAllianceBuilding message, WmEntitySignals<MapDataAllianceBuilding> signals = default)
    {
        m_signals = signals;
        Id = message.id;
        SetFootprint(message.lowerLeftCoordinate, message.upperRightCoordinate);
        Type = (AllianceBuildingType)message.type;
        State = (AllianceBuildingState)message.state;
        Level = message.level;
        // Without alliance info the id becomes -1 and the texts empty, which also wipes the owner
        // that a reused object had before.
        AllianceId = message.allianceInfo?.id ?? -1;
        AllianceName = message.allianceInfo?.name ?? "";
        AllianceTag = message.allianceInfo?.tag ?? "";
        InvaderAllianceId = message.invaderAllianceInfo?.id ?? -1;
        ConstructionPoints = message.constructionPoints;
        ConstructionPointsPerSecond = message.constructionPointsPerSecond;
        IsConstructed = message.isConstructed;
        ResourceAmountRemaining = message.resourceInfo?.amountRemaining ?? 0;
        ResourceAmountChangePerSecond = message.resourceInfo?.amountChangePerSecond ?? 0;
        StateChangeAt = message.stateChangeAt;
        LastUpdate = message.lastUpdated;
    }

    /// <summary>Marches of the alliance that holds the building arrive peacefully.</summary>
    public override bool ShouldShowAttackAnimationForMarch(MapDataMarch march) =>
        march.AllianceId != (InvaderAllianceId != -1 ? InvaderAllianceId : AllianceId);

    /// <summary>
    /// Stricter than ShouldRender: a building in the Invalid state passes ShouldRender but cannot
    /// be selected, while a demolished one fails both.
    /// </summary>
    public override bool IsSelectable() => State is not (AllianceBuildingState.Invalid or AllianceBuildingState.Demolished);
    public override bool ShouldRender() => State != AllianceBuildingState.Demolished;
    public override float GetIndicatorSize(IWmIndicatorSizes view) => view.GetIndicatorSizeForAllianceBuildingType(Type);

    /// <summary>
    /// A different id or tile means another building, so nothing can be merged. Otherwise LooksLike
    /// picks the kind of update: a remaining amount that drops from 500 to 400 gives UpdateEntity,
    /// a level that rises from 3 to 4 gives UpdateEntityWithRenderable.
    /// </summary>
    public override WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<uint> other)
    {
        if (other is not MapDataAllianceBuilding building || !HasSameIdAndPosition(building)) return WmEntityUpdateType.Invalidated;
        if (Equals(other)) return WmEntityUpdateType.NoUpdate;
        return LooksLike(building) ? WmEntityUpdateType.UpdateEntity : WmEntityUpdateType.UpdateEntityWithRenderable;
    }

    public override bool Equals(IServerEntityOfInterest<uint>? other) =>
        other is MapDataAllianceBuilding building && HasSameIdAndPosition(building) && LooksLike(building)
        && StateChangeAt == building.StateChangeAt && IsAllied == building.IsAllied
        && InvaderAllianceId == building.InvaderAllianceId && IsConstructed == building.IsConstructed
        && ResourceAmountRemaining == building.ResourceAmountRemaining && ResourceAmountChangePerSecond == building.ResourceAmountChangePerSecond;

    /// <summary>
    /// Default signals have null members, so an object initialized without signals dispatches
    /// nothing.
    /// </summary>
    public override void DispatchEntityAddedSignal(WmEntityObservers observers) => m_signals.Added?.Dispatch(this, (int)observers);
    public override void DispatchEntityRemovedSignal(WmEntityObservers observers) => m_signals.Removed?.Dispatch(this, (int)observers);

    public override void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable) =>
        m_signals.Updated?.Dispatch(this, (int)observers, changedRenderable);

    /// <summary>
    /// Id and Position are not copied because GetUpdateType has already found them equal, and the
    /// signals stay those of this object. A new property that can change must be added here as
    /// well, or the held building keeps its old value.
    /// </summary>
    protected override void TakeValues(AbstractWmPointOfInterest other)
    {
        var building = (MapDataAllianceBuilding)other;
        Dimension = building.Dimension;
        Type = building.Type;
        State = building.State;
        Level = building.Level;
        AllianceId = building.AllianceId;
        AllianceName = building.AllianceName;
        AllianceTag = building.AllianceTag;
        InvaderAllianceId = building.InvaderAllianceId;
        ConstructionPoints = building.ConstructionPoints;
        ConstructionPointsPerSecond = building.ConstructionPointsPerSecond;
        IsConstructed = building.IsConstructed;
        ResourceAmountRemaining = building.ResourceAmountRemaining;
        ResourceAmountChangePerSecond = building.ResourceAmountChangePerSecond;
        StateChangeAt = building.StateChangeAt;
        LastUpdate = building.LastUpdate;
        IsAllied = building.IsAllied;
    }

    /// <summary>
    /// These values decide whether the renderable has to change. Construction progress is among
    /// them, so new points or a new rate count as a visible change even if level and state stay the
    /// same.
    /// </summary>
    bool LooksLike(MapDataAllianceBuilding building) =>
        Level == building.Level && Type == building.Type && State == building.State
        && ConstructionPoints == building.ConstructionPoints && ConstructionPointsPerSecond == building.ConstructionPointsPerSecond;
}
