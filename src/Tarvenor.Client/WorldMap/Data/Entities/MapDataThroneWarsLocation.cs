namespace Tarvenor.WorldMap.Data;

/// <summary>A site on the world map that alliances fight over in the throne wars.</summary>
public sealed class MapDataThroneWarsLocation : AbstractWmAreaOfInterest
{
    WmEntitySignals<MapDataThroneWarsLocation> m_signals;

    public string LocationId { get; set; } = "";
    /// <summary>The alliance that holds the location, or null.</summary>
    public Shr.AllianceInfo? OccupyingAllianceInfo { get; set; }
    /// <summary>The times of the running war or of the next one; 0 if the server does not tell.</summary>
    public long WarStartsAt { get; private set; }
    public long WarEndsAt { get; private set; }
    /// <summary>Between the wars, nobody can attack.</summary>
    public bool IsWarAt(long time) => WarEndsAt == 0 || time >= WarStartsAt && time < WarEndsAt;

    public void Initialize(Resp.MapThroneWarsLocation message, WmEntitySignals<MapDataThroneWarsLocation> signals = default)
    {
        m_signals = signals;
        Id = message.id;
        SetFootprint(message.locationLowerLeftCoordinate, message.locationUpperRightCoordinate);
        LocationId = message.locationId;
        OccupyingAllianceInfo = message.alliance;
        (WarStartsAt, WarEndsAt) = (message.warStartsAt, message.warEndsAt);
    }

    public override float GetIndicatorSize(IWmIndicatorSizes view) => view.GetIndicatorSizeForThroneWarsLocation();

    public override WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<uint> other) =>
        other is MapDataThroneWarsLocation location && HasSameIdAndPosition(location) ? WmEntityUpdateType.UpdateEntity : WmEntityUpdateType.Invalidated;

    /// <summary>Locations never count as equal: every answer updates them, which is how a new holder reaches the views.</summary>
    public override bool Equals(IServerEntityOfInterest<uint>? other) => false;

    public override void DispatchEntityAddedSignal(WmEntityObservers observers) => m_signals.Added?.Dispatch(this, (int)observers);
    public override void DispatchEntityRemovedSignal(WmEntityObservers observers) => m_signals.Removed?.Dispatch(this, (int)observers);

    public override void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable) =>
        m_signals.Updated?.Dispatch(this, (int)observers, changedRenderable);

    protected override void TakeValues(AbstractWmPointOfInterest other)
    {
        var location = (MapDataThroneWarsLocation)other;
        Dimension = location.Dimension;
        OccupyingAllianceInfo = location.OccupyingAllianceInfo;
        (WarStartsAt, WarEndsAt) = (location.WarStartsAt, location.WarEndsAt);
    }
}
