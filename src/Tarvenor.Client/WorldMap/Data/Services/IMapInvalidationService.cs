namespace Tarvenor.WorldMap.Data;

/// Hears when the map has changed. There is nothing to ask for.
public interface IMapInvalidationService;
