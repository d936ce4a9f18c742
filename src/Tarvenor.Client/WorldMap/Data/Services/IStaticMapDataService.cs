namespace Tarvenor.WorldMap.Data;

/// Reads a sector mapping file into the map's data model and reports the outcome through `StaticMapDataLoadedSignal`.
public interface IStaticMapDataService
{
    void RequestDefault();
    void Request(string name);
}
