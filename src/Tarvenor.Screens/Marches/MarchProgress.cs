namespace Tarvenor.Ui.Screens.Marches;

/// <summary>What the progress bar of a march says.</summary>
/// <param name="Seconds">Until it is full; null if nobody knows.</param>
/// <param name="Load">What has been gathered or built, and how much it will be.</param>
public readonly record struct MarchProgress(UiMarchesProgressLabel Label, long? Seconds, (long Current, long Target)? Load = null);
