/*
 * Holds a city's tile, owner and alliance, with the city's own state in a separate CityData
 * object. Initialize fills a pooled city from a message, after which the caller sets IsAllied.
 * GetUpdateType compares it with a newer copy, and the base class then calls TakeValues to merge
 * that copy in place. Clone is for callers that need the city beyond its time in the pool.
 */
using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>A city on the world map.</summary>
public sealed class MapDataCity : AbstractWmPointOfInterest
{
    WmEntitySignals<MapDataCity> m_signals;

    /// <summary>
    /// A new city is on no valid tile until Initialize runs.
    /// </summary>
    public MapDataCity() => Position = IntVector2.s_invalid;

    public CityData CityData { get; set; } = new();
    public int PlayerId { get; set; } = -1;
    public int PalaceLevel { get; set; }
    public int AvatarId { get; set; } = -1;
    /// <summary>-1 without an alliance.</summary>
    public int AllianceId { get; set; } = -1;
    public string AllianceName { get; set; } = "";
    /// <summary>The alliance's name if it has no tag.</summary>
    public string AllianceTag { get; set; } = "";
    /// <summary>True for the player's own city and those of the player's alliance.</summary>
    public bool IsAllied { get; set; }

    public string Name => CityData.Name;
    public long ShieldActiveUntil => CityData.ShieldActiveUntil;
    public long BurningUntil => CityData.BurningUntil;

    public void Initialize(Resp.MapCity message, WmEntitySignals<MapDataCity> signals = default)
    {
        var player = message.playerInfo;
        m_signals = signals;
        // A message without a city record throws here, before the position and the player's data
        // are overwritten.
        UpdateCityData(message.city ?? throw new InvalidDataException("A map city has no city record"));
        Position = WmUtils.ToTile(message.coordinates);
        // The player record wins over the message's own fields, which serve only when that record
        // is missing.
        PalaceLevel = player?.palaceLevel ?? message.palaceLevel;
        PlayerId = player?.id ?? message.playerId;
        AvatarId = player?.avatar ?? -1;
        AllianceId = player?.alliance?.id ?? -1;
        AllianceName = player?.alliance?.name ?? "";
        AllianceTag = player?.alliance?.tag is { Length: > 0 } tag ? tag : AllianceName;
    }

    /// <summary>
    /// Id repeats the id inside CityData, so both are set together.
    /// </summary>
    public void UpdateCityData(Resp.City city)
    {
        CityData.Initialize(city);
        Id = city.id;
    }

    /// <summary>A copy that stays valid after this object has returned to the pool.</summary>
    public MapDataCity Clone()
    {
        // Copy is shallow and would share CityData, so reuse of the pooled city would change the
        // clone too.
        var clone = (MapDataCity)Copy();
        clone.CityData = CityData.Clone();
        return clone;
    }

    public override WmEntityUpdateType GetUpdateType(IServerEntityOfInterest<uint> other)
    {
        if (other is not MapDataCity city || !HasSameIdAndPosition(city)) return WmEntityUpdateType.Invalidated;
        if (Equals(other)) return WmEntityUpdateType.NoUpdate;
        // Of the values that can change, only the palace level needs a new renderable; a new name
        // or shield time gives UpdateEntity.
        return PalaceLevel == city.PalaceLevel ? WmEntityUpdateType.UpdateEntity : WmEntityUpdateType.UpdateEntityWithRenderable;
    }

    /// <summary>
    /// Id is compared through CityData, which contains it.
    /// </summary>
    public override bool Equals(IServerEntityOfInterest<uint>? other) =>
        other is MapDataCity city && PlayerId == city.PlayerId && PalaceLevel == city.PalaceLevel && Position == city.Position
        && CityData.Equals(city.CityData) && AvatarId == city.AvatarId
        && AllianceId == city.AllianceId && AllianceName == city.AllianceName && IsAllied == city.IsAllied;

    public override void DispatchEntityAddedSignal(WmEntityObservers observers) => m_signals.Added?.Dispatch(this, (int)observers);
    public override void DispatchEntityRemovedSignal(WmEntityObservers observers) => m_signals.Removed?.Dispatch(this, (int)observers);

    public override void DispatchEntityUpdatedSignal(WmEntityObservers observers, bool changedRenderable) =>
        m_signals.Updated?.Dispatch(this, (int)observers, changedRenderable);

    /// <summary>
    /// The CityData objects change places, so afterwards the argument holds this city's former
    /// state and must not be read for the new one.
    /// </summary>
    protected override void TakeValues(AbstractWmPointOfInterest other)
    {
        var city = (MapDataCity)other;
        PalaceLevel = city.PalaceLevel;
        PlayerId = city.PlayerId;
        AvatarId = city.AvatarId;
        AllianceId = city.AllianceId;
        AllianceName = city.AllianceName;
        AllianceTag = city.AllianceTag;
        IsAllied = city.IsAllied;
        (CityData, city.CityData) = (city.CityData, CityData);      // the copy goes back to the pool, so a swap saves an allocation
    }
}
