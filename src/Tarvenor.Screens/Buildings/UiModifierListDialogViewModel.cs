namespace Tarvenor.Ui.Screens.Buildings;

/// What each level of a building brings, as texts. A column without a headline has nothing to tell.
/// <param name="Entries">From level 1 on.</param>
public sealed record UiModifierListDialogViewModel(string Headline, string Description, IReadOnlyList<UiModifierInfoViewModel> Entries)
{
    public string? Effect1Headline { get; init; }
    public string? Effect2Headline { get; init; }
    public string? ProductionHeadline { get; init; }

    public bool Effect1Displayed => Effect1Headline != null;
    public bool Effect2Displayed => Effect2Headline != null;
    public bool ProductionDisplayed => ProductionHeadline != null;

    /// The row of the present level; 0 if the building has none.
    public int SelectedIndex => Entries.Index().FirstOrDefault(row => row.Item.IsCurrentLevel).Index;
}
