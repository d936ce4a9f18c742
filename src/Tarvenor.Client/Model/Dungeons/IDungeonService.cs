using Tarvenor.Net;

namespace Tarvenor.Model.Dungeons;

/// <summary>Requests the apostates of a dungeon.</summary>
public interface IDungeonService : IService
{
    Promise<Resp.DungeonInfo> RequestDungeonInfo(long id);
}
