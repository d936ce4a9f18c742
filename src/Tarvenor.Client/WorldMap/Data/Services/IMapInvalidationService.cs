namespace Tarvenor.WorldMap.Data;

/// <summary>Hears when the map has changed. There is nothing to ask for.</summary>
public interface IMapInvalidationService;
