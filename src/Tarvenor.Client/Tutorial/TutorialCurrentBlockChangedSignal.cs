namespace Tarvenor.Tutorial;

/// <summary>Another block of the tutorial is the current one, or the same one begins again.</summary>
public sealed class TutorialCurrentBlockChangedSignal : Signal;
