namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The texts of a level table. A column without a headline is hidden.</summary>
/// <param name="Entries">From level 1 on.</param>
public sealed record UiModifierListDialogViewModel(string Headline, string Description, IReadOnlyList<UiModifierInfoViewModel> Entries)
{
    public string? Effect1Headline { get; init; }
    public string? Effect2Headline { get; init; }
    public string? ProductionHeadline { get; init; }

    public bool Effect1Displayed => Effect1Headline != null;
    public bool Effect2Displayed => Effect2Headline != null;
    public bool ProductionDisplayed => ProductionHeadline != null;

    /// <summary>The row of the current level; 0 if the building does not exist yet.</summary>
    public int SelectedIndex => Entries.Index().FirstOrDefault(row => row.Item.IsCurrentLevel).Index;
}
