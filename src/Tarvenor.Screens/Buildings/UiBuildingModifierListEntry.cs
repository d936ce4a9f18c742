/*
 * Copies the prepared texts of one level into the cells of a table row and marks the row of the
 * current level.
 */
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>A row of the level table.</summary>
public sealed class UiBuildingModifierListEntry : UiListEntry
{
    [Authored] public RowPart m_currentLevelSelection;
    [Authored] public LevelCells m_cells;
    [Authored] public UiBoostStyleBehaviour m_effect1BoostStyleBehaviour;

    public void Show(UiModifierInfoViewModel level, UiModifierListDialogViewModel list)
    {
        m_currentLevelSelection.Chosen = level.IsCurrentLevel;
        // The columns depend on the whole list and not on this level, so a row with a null text
        // keeps the same columns as its neighbours.
        m_cells.EnableColumns(list);
        m_cells.Show(level.Level, level.Effect1Text, level.Effect2Text, level.ProductionText, level.PowerText);
        m_effect1BoostStyleBehaviour.ForceBoostSource(level.Effect1ModifierSource);
    }
}
