/*
 * Holds a dungeon's level, expiry time and last-apostate flag, filled from a message by
 * Initialize. GetUpdateType compares it with a newer copy, the base class merges that copy through
 * TakeValues, and the dispatch methods report to the signals given at initialization.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>A dungeon on the world map.</summary>
public sealed class MapDataDungeon : AbstractWmPointOfInterest
{
    WmEntitySignals<MapDataDungeon> m_signals;

    public int Level { get; set; }
    /// <summary>The server time at which it leaves the map.</summary>
    public long ExpiresAt { get; set; }
    /// <summary>True when only one apostate is left; the dungeon is then drawn burning.</summary>
    public bool LastApostate { get; set; }

    public void Initialize(Resp.MapDungeon message, WmEntitySignals<MapDataDungeon> signals = default)
    {
        m_signals = signals;
        Id = message.id;
        Position = WmUtils.ToTile(message.coordinates);
        Level = message.level;
        ExpiresAt = message.expiresAt;
        LastApostate = message.lastApostate;
    }

    public override WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<uint> other)
    {
        if (other is not MapDataDungeon dungeon || !HasSameIdAndPosition(dungeon)) return WmEntityUpdateType.Invalidated;
        if (Equals(other)) return WmEntityUpdateType.NoUpdate;
        // Reached only if id and tile match and some value differs. A level change from 2 to 3
        // asks for a new renderable; a new ExpiresAt or LastApostate alone gives UpdateEntity.
        return Level == dungeon.Level ? WmEntityUpdateType.UpdateEntity : WmEntityUpdateType.UpdateEntityWithRenderable;
    }

    /// <summary>
    /// A value that is left out here would never cause an update by itself, so this list must match
    /// the values that TakeValues copies.
    /// </summary>
    public override bool Equals(IServerEntityOfInterest<uint>? other) =>
        other is MapDataDungeon dungeon && HasSameIdAndPosition(dungeon)
        && Level == dungeon.Level && ExpiresAt == dungeon.ExpiresAt && LastApostate == dungeon.LastApostate;

    public override void DispatchEntityAddedSignal(WmEntityObservers observers) => m_signals.Added?.Dispatch(this, (int)observers);
    public override void DispatchEntityRemovedSignal(WmEntityObservers observers) => m_signals.Removed?.Dispatch(this, (int)observers);

    public override void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable) =>
        m_signals.Updated?.Dispatch(this, (int)observers, changedRenderable);

    protected override void TakeValues(AbstractWmPointOfInterest other)
    {
        var dungeon = (MapDataDungeon)other;
        Level = dungeon.Level;
        ExpiresAt = dungeon.ExpiresAt;
        LastApostate = dungeon.LastApostate;
    }
}
