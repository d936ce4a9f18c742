namespace Tarvenor.Ui.Screens.Watchtowers;

/// <summary>Which targets the player wants to see. 0, an empty text and `Invalid` stand for any.</summary>
/// <param name="Monster">A kind of beasts.</param>
public readonly record struct TargetChoice(int Level = 0, string Monster = "", UiResourceType Ground = UiResourceType.Invalid);
