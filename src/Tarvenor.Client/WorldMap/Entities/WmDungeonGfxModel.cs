namespace Tarvenor.WorldMap.Entities;

/// <summary>The meshes of one look of a dungeon.</summary>
public sealed record WmDungeonGfxModel(Entry[] Entries);
