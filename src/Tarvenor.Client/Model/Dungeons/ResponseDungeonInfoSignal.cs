namespace Tarvenor.Model.Dungeons;

/// <summary>The server has sent the apostates of a dungeon.</summary>
public sealed class ResponseDungeonInfoSignal : Signal<Resp.DungeonInfo>;
