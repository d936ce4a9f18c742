/*
 * Keeps the decorations of each city in step with its data. Decorate colours the roofs, sets a
 * flag or a plate, and starts, renews or ends the shield and the fire. Both effects sit in
 * dictionaries under the key of their tile, so that a later call finds the running one. Each is
 * given its end time and a callback that releases it by key; ReleaseDecorations goes through the
 * same release methods.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Shows cities with their plates, shields and fires. A selected city has a level flag in place of its plate.</summary>
public sealed partial class WmCityView : WmEntityView<MapDataCity>
{
    /// <summary>Seconds that a city goes on burning on the map after its fire has ended.</summary>
    const long FIRE_EXTENSION_ON_MAP = 300;

    [Authored] public WmCityShield m_cityShield;

    readonly Dictionary<long, WmCityShield> m_shieldInUse = [];
    readonly Dictionary<long, WmBurningCity> m_burningCities = [];
    readonly Action<long> m_releaseShield, m_releaseFire;

    public WmCityView() : base(WmEntityType.City, EntityFlags.City)
    {
        // Made once, so that Run gets the same delegate each time and no call allocates a new one.
        m_releaseShield = ReleaseShield;
        m_releaseFire = ReleaseBurningCityEffect;
    }

    [Inject] public ICityDataProvider CityDataProvider { get; set; }

    /// <summary>
    /// Created on first use, because m_cityShield is not yet set while the constructor runs.
    /// </summary>
    WmClonePool<WmCityShield> ShieldPool => field ??= new(m_cityShield);

    public override void ResetMap()
    {
        base.ResetMap();
        // ReleaseShield removes entries during this loop, which Dictionary tolerates for Remove
        // but not for an insertion.
        foreach (long key in m_shieldInUse.Keys) ReleaseShield(key);
    }

    protected override bool IsSelectedWhenScrolledIn(MapDataCity city) => IsSelected(city);

    protected override void Decorate(MapDataCity city, Vector3 position, bool isSelected)
    {
        (GetRenderable(city.Position) as WmCityRenderable)?.SetOwner(WmRelations.Of(CityDataProvider, city), m_poolManager);
        if (isSelected) AddBuildingMarker(city.Position).Initialize(CityDataProvider, city, BuildingMarkerPosition(position));
        else AddUnitMarker(city.Position).Initialize(CityDataProvider, city, UnitMarkerPosition(position));
        UpdateShield(city, position);
        SetCityEffectState(city, position);
    }

    protected override void ReleaseDecorations(IntVector2 tile)
    {
        base.ReleaseDecorations(tile);
        ReleaseShield(KeyOf(tile));
        ReleaseBurningCityEffect(KeyOf(tile));
    }

    void UpdateShield(MapDataCity city, Vector3 position)
    {
        long key = KeyOf(city.Position);
        if (!CityDataProvider.IsShieldActive(city))
        {
            ReleaseShield(key);
            return;
        }
        if (!m_shieldInUse.TryGetValue(key, out var shield)) m_shieldInUse[key] = shield = ShieldPool.Get();
        shield.Run(position, CityDataProvider, city.ShieldActiveUntil, m_releaseShield, key);
    }

    void SetCityEffectState(MapDataCity city, Vector3 position)
    {
        long key = KeyOf(city.Position), endsAt = city.BurningUntil + FIRE_EXTENSION_ON_MAP;
        // With BurningUntil at 1000 the fire ends at 1300: at a server time of 1299 it still runs,
        // at 1300 it is released.
        if (endsAt <= CityDataProvider.ServerTime)
        {
            ReleaseBurningCityEffect(key);
            return;
        }
        if (!m_burningCities.TryGetValue(key, out var fire)) m_burningCities[key] = fire = m_poolManager.GetBurningCity();
        fire.Run(position, CityDataProvider, endsAt, m_releaseFire, key);
    }

    void ReleaseShield(long key)
    {
        // Remove hands the shield out once, so a second release of the same key does nothing and
        // cannot pool it twice.
        if (m_shieldInUse.Remove(key, out var shield)) ShieldPool.Release(shield);
    }

    void ReleaseBurningCityEffect(long key)
    {
        if (m_burningCities.Remove(key, out var fire)) m_poolManager.ReleaseBurningCity(fire);
    }
}
