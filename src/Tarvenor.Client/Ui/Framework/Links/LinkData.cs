namespace Tarvenor.Ui.Framework.Links;

/// A part of a text that leads somewhere, by the places of its letters.
public readonly record struct LinkData(int Start, int Length, string ActionId, string[] Parameters);
