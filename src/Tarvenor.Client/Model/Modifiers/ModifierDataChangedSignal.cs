namespace Tarvenor.Model.Modifiers;

/// The modifiers changed.
public sealed class ModifierDataChangedSignal : Signal;
