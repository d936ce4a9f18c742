namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>The cells of a row in the level table. The header row uses them too, so that its texts are aligned with the columns.</summary>
public sealed class LevelCells : Component
{
    [Authored] public Text m_level, m_effect1, m_effect2, m_production, m_power;

    public void EnableColumns(UiModifierListDialogViewModel list)
    {
        m_effect1.SceneObject.SetActive(list.Effect1Displayed);
        m_effect2.SceneObject.SetActive(list.Effect2Displayed);
        m_production.SceneObject.SetActive(list.ProductionDisplayed);
    }

    public void Show(string level, string? effect1, string? effect2, string? production, string power)
    {
        m_level.Value = level;
        m_effect1.Value = effect1 ?? "";
        m_effect2.Value = effect2 ?? "";
        m_production.Value = production ?? "";
        m_power.Value = power;
    }
}
