namespace Tarvenor.Model.ContinuousEvents;

/// The screens show other running events than before.
public sealed class ActiveContinuousEventsChangedSignal : Signal;
