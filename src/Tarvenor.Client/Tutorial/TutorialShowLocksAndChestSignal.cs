namespace Tarvenor.Tutorial;

/// <summary>Hides notices and lock symbols while a step runs, and shows them again afterwards.</summary>
public sealed class TutorialShowLocksAndChestSignal : Signal<bool>;
