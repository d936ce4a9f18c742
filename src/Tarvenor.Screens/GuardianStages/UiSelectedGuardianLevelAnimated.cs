/*
 * Writes both levels as plain numbers and gives their badges the look of the guardian's rarity,
 * and leaves everything unchanged if no guardian is selected.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.GuardianStages;

/// <summary>The selected guardian's level before and after it grew.</summary>
public sealed class UiSelectedGuardianLevelAnimated : UiView
{
    [Authored] public Text m_previousLevel, m_currentLevel;
    [Authored] public Image m_previousLevelImage, m_currentLevelImage;

    public void SetAnimationValues(int previousLevel, int currentLevel)
    {
        if (SelectionModel.SelectedGuardian.IsNull) return;
        (m_previousLevel.Value, m_currentLevel.Value) = ($"{previousLevel}", $"{currentLevel}");
        // One rarity serves both badges, because only the level differs between them.
        var rarity = Data.GuardianDataProvider.GetGuardianRarity(SelectionModel.SelectedGuardian.m_guardianId!);
        m_previousLevelImage.ShowLevelBadge(rarity);
        m_currentLevelImage.ShowLevelBadge(rarity);
    }
}
