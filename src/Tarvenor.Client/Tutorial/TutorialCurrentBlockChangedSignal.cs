namespace Tarvenor.Tutorial;

/// Another block of the tutorial is the current one, or the same one begins again.
public sealed class TutorialCurrentBlockChangedSignal : Signal;
