namespace Tarvenor.WorldMap.Data;

/// <summary>Asks the server what the strategic map shows.</summary>
public interface IStrategicMapService
{
    Promise RequestInfo();
}
