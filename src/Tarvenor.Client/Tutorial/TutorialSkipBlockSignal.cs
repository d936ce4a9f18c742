namespace Tarvenor.Tutorial;

/// An element that a step points at did not appear. Skips the rest of the block.
public sealed class TutorialSkipBlockSignal : Signal;
