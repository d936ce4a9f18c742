namespace Tarvenor.Model.Dungeons;

/// Hears of dungeons.
public sealed class DungeonService() : ComingService("dungeon", typeof(Resp.DungeonInfo)), IDungeonService;
