using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>The sector cache's read of one file. The cache decides whether a success is passed on to the request that caused it; a failure always is.</summary>
public sealed class WmSectorCacheSerializerState(
    WmSectorCacheSerializerState.OnRequestSucceededDelegate? onRequestSucceeded,
    WmSectorCacheSerializerState.OnRequestFailedDelegate? onRequestFailed,
    WmSectorSerializerState? sectorSerializerState) : ITvSerializerState
{
    public delegate void OnRequestSucceededDelegate(ITvSerializerState state);
    public delegate void OnRequestFailedDelegate();

    /// <summary>Null for a file that is read ahead of need.</summary>
    public WmSectorSerializerState? SectorSerializerState { get; set; } = sectorSerializerState;
    public WmStaticSectorData? StaticSectorData { get; set; }

    public void OnSuccess(ITvSerializable serializable)
    {
        StaticSectorData = (WmStaticSectorData)serializable;
        onRequestSucceeded?.Invoke(this);
    }

    public void OnFailed()
    {
        onRequestFailed?.Invoke();
        SectorSerializerState?.OnFailed();
    }
}
