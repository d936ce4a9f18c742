namespace Tarvenor.Tutorial;

/// Hides notices and lock symbols while a step runs, and shows them again afterwards.
public sealed class TutorialShowLocksAndChestSignal : Signal<bool>;
