namespace Tarvenor.Model.Gear.ScreenSignals;

/// <summary>Shows (true) or hides the selection marks of a piece's slot.</summary>
public sealed class GuardianGearSlotDisplaySelectionDecorationsSignal : Signal<GuardianGear, bool>;
