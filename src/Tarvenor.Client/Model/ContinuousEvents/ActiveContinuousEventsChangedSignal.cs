namespace Tarvenor.Model.ContinuousEvents;

/// <summary>The screens show other running events than before.</summary>
public sealed class ActiveContinuousEventsChangedSignal : Signal;
