namespace Tarvenor.Model.Teleports;

/// Hears where the city may go.
public sealed class TeleportService() : ComingService("teleport", typeof(Shr.Coordinates)), ITeleportService;
