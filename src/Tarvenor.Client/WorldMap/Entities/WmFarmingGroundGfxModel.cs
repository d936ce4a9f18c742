namespace Tarvenor.WorldMap.Entities;

/// <summary>The looks of the farming grounds of one resource, by level.</summary>
public sealed class WmFarmingGroundGfxModel(WmGfxManager.SFarmingGroundElement[] elements)
{
    readonly WmLevelTable<WmGfxManager.SFarmingGroundElement> m_levels = new(elements.Select(e => (e.m_fromLevel, e)));

    public Entry[] GetEntries(int level) => m_levels.Get(level).m_batch.Entries;
    public Vector3 GetScaling(int level) => m_levels.Get(level).m_scale;
}
