namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The texts of one row of the level table.</summary>
public sealed record UiModifierInfoViewModel(string Level, bool IsCurrentLevel, string PowerText)
{
    public string? Effect1Text { get; init; }
    public string? Effect2Text { get; init; }
    public string? ProductionText { get; init; }

    /// <summary>The source of the main effect's boost; `Invalid` without one.</summary>
    public UiModifierSource Effect1ModifierSource { get; init; }
}
