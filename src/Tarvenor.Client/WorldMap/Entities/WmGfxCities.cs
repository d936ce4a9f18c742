namespace Tarvenor.WorldMap.Entities;

/// <summary>Finds the look of a city by the level of its palace.</summary>
public sealed class WmGfxCities(WmGfxManager.SCity[] cities)
{
    readonly WmLevelTable<WmCityGfxModel> m_levels = new(cities.Select(c => (c.m_fromLevel, new WmCityGfxModel(c.m_batch.Entries))));

    public WmCityGfxModel? GetCity(int level) => m_levels.Get(level);
}
