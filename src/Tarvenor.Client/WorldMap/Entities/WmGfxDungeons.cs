namespace Tarvenor.WorldMap.Entities;

/// <summary>Finds the look of a dungeon by its level.</summary>
public sealed class WmGfxDungeons(WmGfxManager.SDungeon[] dungeons)
{
    readonly WmLevelTable<WmDungeonGfxModel> m_levels = new(dungeons.Select(d => (d.m_fromLevel, new WmDungeonGfxModel(d.m_batch.Entries))));

    public WmDungeonGfxModel? GetDungeon(int level) => m_levels.Get(level);
}
