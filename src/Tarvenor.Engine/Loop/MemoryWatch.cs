namespace Tarvenor.Engine;

/// <summary>Raises an event when the computer runs out of memory.</summary>
sealed class MemoryWatch
{
    const double INTERVAL_SECONDS = 5;

    double _next = INTERVAL_SECONDS;
    long _collection;

    public void Look()
    {
        if (Time.UnscaledNow < _next) return;
        _next = Time.UnscaledNow + INTERVAL_SECONDS;
        var info = GC.GetGCMemoryInfo(GCKind.Any);
        if (info.Index == _collection) return;                      // the information is about the last garbage collection
        _collection = info.Index;
        if (info.MemoryLoadBytes >= info.HighMemoryLoadThresholdBytes) App.Post(App.TellLowMemory);
    }
}
