namespace Tarvenor.Model.Dungeons;

/// The server has sent the apostates of a dungeon.
public sealed class ResponseDungeonInfoSignal : Signal<Resp.DungeonInfo>;
