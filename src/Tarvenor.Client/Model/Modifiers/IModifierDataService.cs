namespace Tarvenor.Model.Modifiers;

/// <summary>Receives modifiers. It has no requests.</summary>
public interface IModifierDataService;
