namespace Tarvenor.Tutorial;

/// The set of finished tutorial blocks has changed.
public sealed class TutorialFinishedBlocksChangedSignal : Signal;
