namespace Tarvenor.Model.Modifiers;

/// Hears of modifiers.
public sealed class ModifierDataService() : ComingService("modifierdata", typeof(Shr.Modifier), typeof(Shr.ModifierList)), IModifierDataService;
