/*
 * Shows one bonus view model in a row built by AllianceBuildingParts.BoostList. UpdateByViewModel
 * sets every changing part anew, so a row can be given another bonus without traces of the last
 * one.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.AllianceBuildings.Boosts;

/// <summary>A bonus of a building. A locked one is grey; its tooltip tells the level that it needs.</summary>
public sealed class UiBoostEntry : Component
{
    [Authored] public RowPart m_row;
    [Authored] public Text m_text, m_value, m_unlockLevelText;
    [Authored] public UiIcon m_icon;
    [Authored] public SceneObject m_lockedByLevelOverlay;
    [Authored] public UiButton m_tooltipButton;

    public void UpdateByViewModel(BoostEntryViewModel viewModel)
    {
        m_text.Value = viewModel.Text;
        m_value.Value = viewModel.Value;
        m_row.Closed = viewModel.IsLocked;
        // Grey follows IsLocked, but the lock sign below follows IsLockedByLevel. In an invaded
        // building of sufficient level, the row is grey without a lock.
        m_text.Color = m_value.Color = viewModel.IsLocked ? Theme.Mist400 : Theme.Sand100;
        m_lockedByLevelOverlay.SetActive(viewModel.IsLockedByLevel);
        // Written even when the overlay is hidden.
        m_unlockLevelText.Value = UiTextTools.FormatNumberValue(viewModel.UnlockLevel);
        m_icon.SetBoostIcon(viewModel.Modifier);
        TooltipTrigger.AddTo(m_tooltipButton, viewModel.OnTooltipOpen);
    }
}
