/*
 * Ties the identity of one requested sector to the callbacks that end the request, and carries the
 * loaded data to the success callback, which receives this object as its argument.
 */
using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>The sector manager's request for the data of one sector.</summary>
public sealed class WmSectorSerializerState(
    WmSectorSerializerState.OnRequestSucceededDelegate? onRequestSucceeded,
    WmSectorSerializerState.OnRequestFailedDelegate? onRequestFailed,
    int sectorIndex,
    string? sectorName,
    WmSector? sector) : ITvSerializerState
{
    public delegate void OnRequestSucceededDelegate(ITvSerializerState state);
    public delegate void OnRequestFailedDelegate();

    public int SectorIndex { get; set; } = sectorIndex;
    public string? SectorName { get; set; } = sectorName;
    public WmSector? Sector { get; set; } = sector;
    public WmStaticSectorData? StaticSectorData { get; set; }

    public void OnSuccess(ITvSerializable serializable)
    {
        // Stored before the callback runs, so that it can read the data from the state. An object
        // of another type throws here and no callback is made.
        StaticSectorData = (WmStaticSectorData)serializable;
        onRequestSucceeded?.Invoke(this);
    }

    public void OnFailed() => onRequestFailed?.Invoke();
}
