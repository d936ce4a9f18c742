namespace Tarvenor.Model.Modifiers;

/// <summary>The modifiers changed.</summary>
public sealed class ModifierDataChangedSignal : Signal;
