namespace Tarvenor.WorldMap.Entities;

/// The meshes of one look of a dungeon.
public sealed record WmDungeonGfxModel(Entry[] Entries);
