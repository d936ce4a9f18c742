/*
 * Fills one row of the level list: it marks the present level and passes the texts to LevelCells,
 * which picks cells by the same columns as the headlines.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Buildings;

/// What one level brings.
public sealed class UiBuildingModifierListEntry : UiListEntry
{
    [Authored] public RowPart m_currentLevelSelection;
    [Authored] public LevelCells m_cells;

    internal void Show(UiModifierInfoViewModel level, IReadOnlyList<LevelColumn> columns)
    {
        m_currentLevelSelection.Chosen = level.IsCurrentLevel;
        m_cells.Show(level.Level, level.Texts, level.PowerText, columns);
    }
}
