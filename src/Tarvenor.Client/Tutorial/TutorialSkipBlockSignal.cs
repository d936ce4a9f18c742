namespace Tarvenor.Tutorial;

/// <summary>An element that a step points at did not appear. Skips the rest of the block.</summary>
public sealed class TutorialSkipBlockSignal : Signal;
