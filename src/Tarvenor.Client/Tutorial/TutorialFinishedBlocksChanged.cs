namespace Tarvenor.Tutorial;

/// <summary>The server has reported more finished blocks.</summary>
public sealed class TutorialFinishedBlocksChanged : Signal;
