namespace Tarvenor.Tutorial;

/// <summary>An element that a step points at has not appeared for several seconds. Only recorded.</summary>
public sealed class TrackTutorialStepFailedSignal : Signal;
