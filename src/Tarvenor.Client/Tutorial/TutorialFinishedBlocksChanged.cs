namespace Tarvenor.Tutorial;

/// The server has reported more finished blocks.
public sealed class TutorialFinishedBlocksChanged : Signal;
