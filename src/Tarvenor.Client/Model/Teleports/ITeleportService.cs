namespace Tarvenor.Model.Teleports;

/// Moves the city to another place of the map.
public interface ITeleportService;
