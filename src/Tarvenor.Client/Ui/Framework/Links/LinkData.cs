namespace Tarvenor.Ui.Framework.Links;

/// <summary>A link in a text: its range of characters, its action and the action's parameters.</summary>
public readonly record struct LinkData(int Start, int Length, string ActionId, string[] Parameters);
