namespace Tarvenor.WorldMap.Data;

/// <summary>Reads a sector mapping file into the map's data model and reports the outcome through `StaticMapDataLoadedSignal`.</summary>
public interface IStaticMapDataService
{
    void RequestDefault();
    void Request(string name);
}
