/*
 * Loads a named or the default sector mapping into the shared `WmDataModel`, then signals the
 * outcome.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>Reads sector mappings from the world map's asset bundle.</summary>
public sealed class StaticMapDataFileService : IStaticMapDataService
{
    [Inject] public WmDataModel Model { get; set; }
    [Inject] public StaticMapDataLoadedSignal StaticMapDataLoaded { get; set; }

    public void RequestDefault() => Request(WmSerializer.DEFAULT_MAP);

    public void Request(string name)
    {
        bool isRead = WmSerializer.ReadSectors(name, out var mapping);
        // Set before the signal, so listeners find the new mapping; a failed read keeps the
        // previous one.
        if (isRead) Model.SectorMapping = mapping;
        StaticMapDataLoaded.Dispatch(isRead);
    }
}
