namespace Tarvenor.Engine;

/// Tells the program when memory runs short on the machine.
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
        if (info.Index == _collection) return;                      // the numbers are those of the last collection
        _collection = info.Index;
        if (info.MemoryLoadBytes >= info.HighMemoryLoadThresholdBytes) App.Post(App.TellLowMemory);
    }
}
