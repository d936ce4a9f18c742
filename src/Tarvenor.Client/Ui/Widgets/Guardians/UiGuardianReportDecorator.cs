using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Level and stars that a report or a march carries with it, because the guardian may have changed since or belong to somebody else.</summary>
public sealed class UiGuardianReportDecorator : UiGuardianDecorator
{
    const string UNKNOWN_LEVEL = "?";

    [Authored] public UiGuardianEvolution m_evolution;
    [Authored] public Image m_levelImage;
    [Authored] public Text m_levelText;
    [Authored] public Text? m_guardianNameText;
    [Authored] public UiQualityColor[] m_qualityColors = [];

    string m_guardianName = "";
    int m_optionalLevel, m_optionalEvolution;

    /// <summary>Call it before `Apply`.</summary>
    /// <param name="level">-1 if unknown.</param>
    /// <param name="evolution">-1 hides the stars.</param>
    /// <param name="guardianId">Colours the card by the rarity of this kind.</param>
    public void Prepare(int level, int evolution, string guardianId = "")
    {
        (m_optionalLevel, m_optionalEvolution) = (level, evolution);
        if (guardianId == "") return;
        foreach (var color in m_qualityColors) color.SetGuardianRarity((int)Guardians.GetGuardianRarity(guardianId), forceUpdate: true);
    }

    public override void OnApply(string guardianId, int ownerId)
    {
        m_guardianName = guardianId;
        m_guardianNameText?.Value = UiTextTools.GetGuardianName(guardianId) ?? "";
        ApplyState();
    }

    public void ApplyState()
    {
        m_levelImage.ShowLevelBadge(Guardians.GetGuardianRarity(m_guardianName));
        m_levelText.Value = m_optionalLevel < 0 ? UNKNOWN_LEVEL : UiTextTools.FormatNumberValue(m_optionalLevel);
        m_evolution.SceneObject.SetActive(m_optionalEvolution >= 0);
        m_evolution.Show(Guardians.GetMaxEvolution(m_guardianName), m_optionalEvolution);
    }
}
