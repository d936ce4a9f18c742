namespace Tarvenor.Services.Trackers;

/// <summary>A reusable tracking event. Set its parameters before each call of `Track`, which clears them.</summary>
public sealed class TrackingEvent(string type, string name, int parameterCount = 0)
{
    public static readonly TrackingEvent AppLifecycle = new("activity", "app-lifecycle", 1);
    public static readonly TrackingEvent TechnicalLoadApp = new("technical", "technical-load-app", 1);

    public string Type => type;
    public string Name => name;
    public int ParameterCount => parameterCount;
    public Dictionary<string, string> Parameters { get; } = new(parameterCount);

    /// <summary>Ignored if the event has no parameters.</summary>
    public TrackingEvent SetParameter(string key, string value)
    {
        if (ParameterCount > 0) Parameters[key] = value;
        return this;
    }

    public TrackingEvent SetParameter(string key, bool value) => SetParameter(key, value ? "true" : "false");
}
