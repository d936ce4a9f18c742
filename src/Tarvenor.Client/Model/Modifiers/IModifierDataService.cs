namespace Tarvenor.Model.Modifiers;

/// Hears of modifiers. There is nothing to ask for.
public interface IModifierDataService;
