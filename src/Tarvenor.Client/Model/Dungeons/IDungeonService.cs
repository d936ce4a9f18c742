using Tarvenor.Net;

namespace Tarvenor.Model.Dungeons;

/// Requests the apostates of a dungeon.
public interface IDungeonService : IService
{
    Promise<Resp.DungeonInfo> RequestDungeonInfo(long id);
}
