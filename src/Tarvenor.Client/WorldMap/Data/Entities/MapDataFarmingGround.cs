/*
 * Holds what a resource site contains and who gathers there. Initialize flattens the message's
 * nested occupier and alliance into plain properties, and the caller sets IsAllied afterwards.
 * GetUpdateType compares the held site with a newer copy, and the base class merges the copy
 * through TakeValues if the site is still the same one. The dispatch methods then tell listeners
 * through the signals stored by Initialize.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>A resource site on the world map at which marches gather. Times are server seconds.</summary>
public sealed class MapDataFarmingGround : AbstractWmPointOfInterest
{
    WmEntitySignals<MapDataFarmingGround> m_signals;

    public WmResourceType ResourceType { get; set; }
    public long CurrentAmount { get; set; }
    public int Level { get; set; }
    /// <summary>The name of the player who gathers here, or null.</summary>
    public string? Occupier { get; set; }
    public string? AllianceTag { get; set; }
    public int OccupierId { get; set; } = -1;
    public long OccupierMarchId { get; set; } = -1;
    public int OccupierAllianceId { get; set; } = -1;
    public int OccupierPalaceLevel { get; set; }
    public int OccupierAvatarId { get; set; }
    public long OccupiedSince { get; set; }
    public long OccupiedUntil { get; set; }
    public int GatherPerSecond { get; set; }
    /// <summary>True if the occupier is in the player's alliance.</summary>
    public bool IsAllied { get; set; }
    /// <summary>The guardian that a march needs to gather here; empty if any march may.</summary>
    public string RequiredGuardianType { get; set; } = "";
    public int RequiredGuardianEvolution { get; set; }
    /// <summary>Keeps the value of the first answer; updates neither compare nor copy it.</summary>
    public long ExpiresAt { get; set; }

    public bool IsOccupied => !string.IsNullOrEmpty(Occupier);
    /// <summary>
    /// Amounts are whole numbers, so this means zero or less.
    /// </summary>
    public bool IsDepleted => CurrentAmount < 1;

    /// <summary>
    /// With OccupiedSince 100 and OccupiedUntil 160 the result is 60. Equal times, or an end before
    /// the start, give 0 and never a negative duration.
    /// </summary>
    public long GetDuration() => Math.Max(0, OccupiedUntil - OccupiedSince);

    /// <summary>
    /// IsAllied is left as it was, so on a reused object the caller has to set it before the site
    /// is compared or announced.
    /// </summary>
    public void Initialize(Resp.MapFarmingGround message, WmEntitySignals<MapDataFarmingGround> signals = default)
    {
        var occupier = message.occupier;
        m_signals = signals;
        Id = message.id;
        Position = WmUtils.ToTile(message.coordinates);
        ResourceType = (WmResourceType)message.resource;
        CurrentAmount = message.currentAmount;
        Level = message.level;
        // Without an occupier the names become null and the ids -1, while palace level and avatar
        // become 0. This also clears the occupier of a reused object.
        Occupier = occupier?.name;
        AllianceTag = occupier?.alliance?.tag;
        OccupierId = occupier?.id ?? -1;
        // The message uses 0 for no march; here that is -1, the same as the property's initial
        // value and the other missing ids.
        OccupierMarchId = message.occupierMarchId == 0 ? -1 : message.occupierMarchId;
        OccupierAllianceId = occupier?.alliance?.id ?? -1;
        OccupierPalaceLevel = occupier?.palaceLevel ?? 0;
        OccupierAvatarId = occupier?.avatar ?? 0;
        OccupiedSince = message.occupiedSince;
        OccupiedUntil = message.occupiedUntil;
        GatherPerSecond = message.gatherPerSecond;
        RequiredGuardianType = message.requiredGuardianId;
        RequiredGuardianEvolution = message.requiredGuardianEvolution;
        ExpiresAt = message.expiresAt;
    }

    public override WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<uint> other)
    {
        // The order of the two checks does not matter: Equals also demands the same id and tile,
        // so a different site falls through to Invalidated.
        if (Equals(other)) return WmEntityUpdateType.NoUpdate;
        if (other is not MapDataFarmingGround ground || !HasSameIdAndPosition(ground)) return WmEntityUpdateType.Invalidated;
        // The amount counts only by whether the site is depleted. A drop from 500 to 300 gives
        // UpdateEntity, a drop from 5 to 0 gives UpdateEntityWithRenderable. A new occupier alone
        // also gives UpdateEntity.
        bool looksAlike = Level == ground.Level && ResourceType == ground.ResourceType && IsDepleted == ground.IsDepleted;
        return looksAlike ? WmEntityUpdateType.UpdateEntity : WmEntityUpdateType.UpdateEntityWithRenderable;
    }

    /// <summary>
    /// Each value compared here or in HasSameOccupation is also copied by TakeValues. Keep it so: a
    /// value that is compared but not copied would be reported as changed with each new answer.
    /// </summary>
    public override bool Equals(IServerEntityOfInterest<uint>? other) =>
        other is MapDataFarmingGround ground && HasSameIdAndPosition(ground)
        && ResourceType == ground.ResourceType && CurrentAmount == ground.CurrentAmount && Level == ground.Level
        && RequiredGuardianType == ground.RequiredGuardianType && RequiredGuardianEvolution == ground.RequiredGuardianEvolution
        && HasSameOccupation(ground);

    public override void DispatchEntityAddedSignal(WmEntityObservers observers) => m_signals.Added?.Dispatch(this, (int)observers);
    public override void DispatchEntityRemovedSignal(WmEntityObservers observers) => m_signals.Removed?.Dispatch(this, (int)observers);

    public override void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable) =>
        m_signals.Updated?.Dispatch(this, (int)observers, changedRenderable);

    /// <summary>
    /// The base class calls this only for in-place updates, when id and tile are known to match, so
    /// neither is copied.
    /// </summary>
    protected override void TakeValues(AbstractWmPointOfInterest other)
    {
        var ground = (MapDataFarmingGround)other;
        ResourceType = ground.ResourceType;
        CurrentAmount = ground.CurrentAmount;
        Level = ground.Level;
        Occupier = ground.Occupier;
        AllianceTag = ground.AllianceTag;
        OccupierId = ground.OccupierId;
        OccupierMarchId = ground.OccupierMarchId;
        OccupierAllianceId = ground.OccupierAllianceId;
        OccupierPalaceLevel = ground.OccupierPalaceLevel;
        OccupierAvatarId = ground.OccupierAvatarId;
        OccupiedSince = ground.OccupiedSince;
        OccupiedUntil = ground.OccupiedUntil;
        GatherPerSecond = ground.GatherPerSecond;
        IsAllied = ground.IsAllied;
        RequiredGuardianType = ground.RequiredGuardianType;
        RequiredGuardianEvolution = ground.RequiredGuardianEvolution;
    }

    /// <summary>
    /// IsAllied takes part, so both sites need it set before they are compared; otherwise an
    /// unchanged occupation looks like a new one.
    /// </summary>
    bool HasSameOccupation(MapDataFarmingGround ground) =>
        Occupier == ground.Occupier && AllianceTag == ground.AllianceTag && IsAllied == ground.IsAllied
        && OccupierId == ground.OccupierId && OccupierMarchId == ground.OccupierMarchId && OccupierAllianceId == ground.OccupierAllianceId
        && OccupierPalaceLevel == ground.OccupierPalaceLevel && OccupierAvatarId == ground.OccupierAvatarId
        && OccupiedSince == ground.OccupiedSince && OccupiedUntil == ground.OccupiedUntil && GatherPerSecond == ground.GatherPerSecond;
}
