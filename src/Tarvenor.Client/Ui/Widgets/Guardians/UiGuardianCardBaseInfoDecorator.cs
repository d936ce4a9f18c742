/*
 * Fills whichever texts, images and stars a card has with a guardian's basic facts, and skips
 * fields that are null. OnApply reads name, rarity, type and highest evolution by the guardian's
 * kind, but state, level and evolution by the unique id of this owner's guardian.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Name, type, level and stars. A card may lack any of them.</summary>
public sealed class UiGuardianCardBaseInfoDecorator : UiGuardianDecorator
{
    [Authored] public Text? m_level, m_guardianName;
    /// <summary>Writes "Level 5" instead of "5".</summary>
    [Authored] public bool m_namesLevel;
    [Authored] public Image? m_levelImage, m_typeImage;
    [Authored] public UiGuardianEvolution? m_evolution;
    [Authored] public UiQualityColor? m_qualityColor;

    public override void OnApply(string guardianId, int ownerId)
    {
        long id = Guardians.GetUniqueId(guardianId, ownerId);
        var rarity = Guardians.GetGuardianRarity(guardianId);
        bool isSummoned = Guardians.GetState(id) != UiGuardianState.NotSummoned;
        int level = Guardians.GetLevel(id);
        m_level?.Value = m_namesLevel ? UiTextTools.Fill("base.label.level_x", level) : UiTextTools.FormatNumberValue(level);
        // A guardian that is not summoned shows no level. Only the text is hidden, not the strip
        // behind it.
        m_level?.SceneObject.SetActive(isSummoned);
        m_levelImage?.ShowLevelBadge(rarity);
        // Switches the badge's parent, so whatever else stands in it disappears too.
        m_levelImage?.Transform.Parent!.SceneObject.SetActive(isSummoned);
        m_evolution?.Show(Guardians.GetMaxEvolution(guardianId), Guardians.GetEvolution(id));
        m_guardianName?.Value = UiTextTools.GetGuardianName(guardianId) ?? "";
        m_qualityColor?.SetGuardianRarity((int)rarity, forceUpdate: true);
        m_typeImage?.ShowGuardianType(guardianId);
    }
}
