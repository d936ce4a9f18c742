namespace Tarvenor.Services.Trackers;

/// Steps that are counted.
public sealed class TrackingBindings : IComponentMapping;
