namespace Tarvenor.Model.Gear.ScreenSignals;

/// Shows (true) or hides the selection marks of a piece's slot.
public sealed class GuardianGearSlotDisplaySelectionDecorationsSignal : Signal<GuardianGear, bool>;
