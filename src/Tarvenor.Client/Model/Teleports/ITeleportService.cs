using Tarvenor.Net;

namespace Tarvenor.Model.Teleports;

/// <summary>Moves the city to a tile that the server chooses.</summary>
public interface ITeleportService : IService
{
    Promise<Shr.Coordinates> RandomTeleport();
}
