namespace Tarvenor.WorldMap.Data;

/// Asks the server what the strategic map shows.
public interface IStrategicMapService
{
    Promise RequestInfo();
}
