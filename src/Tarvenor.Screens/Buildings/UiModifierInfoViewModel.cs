namespace Tarvenor.Ui.Screens.Buildings;

/// What one level of a building brings, as texts.
public sealed record UiModifierInfoViewModel(string Level, bool IsCurrentLevel, string PowerText)
{
    public string? Effect1Text { get; init; }
    public string? Effect2Text { get; init; }
    public string? ProductionText { get; init; }

    /// Who raises the main effect; `Invalid` if nobody does.
    public UiModifierSource Effect1ModifierSource { get; init; }
}
