using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Bots;

/// <summary>A computer-controlled neighbour. Nothing of it is stored, because it is derived from the world's seed.</summary>
/// <param name="Power">The power at the start of the world. `BotProgress` returns the current one.</param>
/// <param name="AllianceId">The alliance at the start of the world. `AllianceBook` returns the current one.</param>
sealed record Bot(int Id, string Name, int PalaceLevel, int Avatar, long Power, int AllianceId, bool IsLeader, MapSector Sector);
