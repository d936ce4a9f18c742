/*
 * Turns a server record into a monster entity and judges how a newer copy differs from it.
 * Initialize fills the object and stores the signals that the dispatch methods send through. The
 * model that holds the monster passes fresh copies to GetUpdateType, which decides by Equals, by
 * id and position and by the change of health. TakeValues then carries the newer values into the
 * held object.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>A monster on the world map.</summary>
public sealed class MapDataMonster : AbstractWmPointOfInterest
{
    WmEntitySignals<MapDataMonster> m_signals;

    /// <summary>The monster's identifier, which is also the key of its loot table.</summary>
    public string Type { get; set; } = "";
    public int Level { get; set; }
    /// <summary>The evolution, which selects the figure's look.</summary>
    public int Tier { get; set; }
    /// <summary>From 0 to 100.</summary>
    public double HealthPercentage { get; set; }
    /// <summary>The server time at which it leaves the map.</summary>
    public long ExpiresAt { get; set; }
    /// <summary>True if a shrine takes its place when it is killed.</summary>
    public bool BecomesShrine { get; set; }

    /// <summary>
    /// Health of exactly 0 counts as dead, while 0.01 is still alive, because float.Epsilon is the
    /// smallest positive float.
    /// </summary>
    public bool IsDead => HealthPercentage <= float.Epsilon;

    public void Initialize(Resp.MapMonster message, WmEntitySignals<MapDataMonster> signals = default)
    {
        m_signals = signals;
        Id = message.id;
        Position = WmUtils.ToTile(message.coordinates);
        Type = message.monsterIdentifier;
        Level = message.level;
        Tier = message.evolution;
        HealthPercentage = message.healthPercentage;
        ExpiresAt = message.expiresAt;
        BecomesShrine = message.becomesShrine;
    }

    public override bool ShouldShowAttackAnimationForMarch(MapDataMarch march) => !IsDead;
    /// <summary>
    /// A dead monster stays selectable if a shrine will follow it.
    /// </summary>
    public override bool IsSelectable() => !IsDead || BecomesShrine;

    public override WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<uint> other)
    {
        if (Equals(other)) return WmEntityUpdateType.NoUpdate;
        // Another id or position means another monster, so the held object cannot be updated in
        // place.
        if (other is not MapDataMonster monster || !HasSameIdAndPosition(monster)) return WmEntityUpdateType.Invalidated;
        // This object has the old values and the argument the new ones: 40 to 0 is a death, 0 to 0
        // is not, so a dead monster does not get its figure rebuilt with each answer.
        bool hasJustDied = HealthPercentage > monster.HealthPercentage && monster.IsDead;
        return Type != monster.Type || hasJustDied ? WmEntityUpdateType.UpdateEntityWithRenderable : WmEntityUpdateType.UpdateEntity;
    }

    /// <summary>
    /// TakeValues must copy each value compared here except the position. One left out would differ
    /// again in the next record and cause an update every time.
    /// </summary>
    public override bool Equals(IServerEntityOfInterest<uint>? other) =>
        other is MapDataMonster monster && Position == monster.Position && Type == monster.Type && ExpiresAt == monster.ExpiresAt
        && Level == monster.Level && Tier == monster.Tier && HealthPercentage == monster.HealthPercentage && BecomesShrine == monster.BecomesShrine;

    public override void DispatchEntityAddedSignal(WmEntityObservers observers) => m_signals.Added?.Dispatch(this, (int)observers);
    public override void DispatchEntityRemovedSignal(WmEntityObservers observers) => m_signals.Removed?.Dispatch(this, (int)observers);

    public override void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable) =>
        m_signals.Updated?.Dispatch(this, (int)observers, changedRenderable);

    protected override void TakeValues(AbstractWmPointOfInterest other)
    {
        var monster = (MapDataMonster)other;
        Type = monster.Type;
        Level = monster.Level;
        Tier = monster.Tier;
        HealthPercentage = monster.HealthPercentage;
        ExpiresAt = monster.ExpiresAt;
        BecomesShrine = monster.BecomesShrine;
    }
}
