namespace Tarvenor.Model.Modifiers;

/// Receives modifiers. It has no requests.
public interface IModifierDataService;
