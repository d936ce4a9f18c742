using Tarvenor.Net;

namespace Tarvenor.Model.Teleports;

/// Moves the city to a tile that the server chooses.
public interface ITeleportService : IService
{
    Promise<Shr.Coordinates> RandomTeleport();
}
