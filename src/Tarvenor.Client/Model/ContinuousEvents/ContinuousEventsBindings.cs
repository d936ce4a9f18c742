namespace Tarvenor.Model.ContinuousEvents;

/// Events that are always on.
public sealed class ContinuousEventsBindings : IComponentMapping;
