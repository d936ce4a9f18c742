using Tarvenor.Server.Services.Maps;

namespace Tarvenor.Server.Services.Bots;

/// A computer-played neighbour. Nothing of it is stored: it follows from the world's seed.
/// <param name="Power">At the start of the world; `BotProgress` knows the present one.</param>
/// <param name="AllianceId">The alliance at the start of the world; `AllianceBook` knows the present one.</param>
sealed record Bot(int Id, string Name, int PalaceLevel, int Avatar, long Power, int AllianceId, bool IsLeader, MapSector Sector);
