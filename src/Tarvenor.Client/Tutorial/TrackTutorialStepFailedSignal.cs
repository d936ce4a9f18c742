namespace Tarvenor.Tutorial;

/// An element that a step points at has not appeared for several seconds. Only recorded.
public sealed class TrackTutorialStepFailedSignal : Signal;
