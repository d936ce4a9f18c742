namespace Tarvenor.Ui.Screens.Buildings;

/// The texts of one row of the level table.
public sealed record UiModifierInfoViewModel(string Level, bool IsCurrentLevel, string PowerText)
{
    public string? Effect1Text { get; init; }
    public string? Effect2Text { get; init; }
    public string? ProductionText { get; init; }

    /// The source of the main effect's boost; `Invalid` without one.
    public UiModifierSource Effect1ModifierSource { get; init; }
}
