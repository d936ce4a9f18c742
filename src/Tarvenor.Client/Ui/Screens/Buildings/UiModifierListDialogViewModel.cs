namespace Tarvenor.Ui.Screens.Buildings;

/// What each level of a building brings, as texts.
/// <param name="Columns">Between the level and the power.</param>
/// <param name="SelectedIndex">The row of the present level; 0 if the building has none.</param>
sealed record UiModifierListDialogViewModel(string Headline, string Description, IReadOnlyList<LevelColumn> Columns, IReadOnlyList<UiModifierInfoViewModel> Entries, int SelectedIndex);

/// <param name="IsWide">Holds words instead of numbers.</param>
sealed record LevelColumn(string Headline, Func<int, string> TextOf, bool IsWide = false);

/// One level.
/// <param name="Texts">In the order of the columns.</param>
sealed record UiModifierInfoViewModel(string Level, bool IsCurrentLevel, IReadOnlyList<string> Texts, string PowerText);
