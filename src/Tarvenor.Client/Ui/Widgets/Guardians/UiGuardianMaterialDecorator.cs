/*
 * Compares the player's stock of a guardian's material with the need of the next step, and shows
 * it as text, as a bar and in optional labels. OnApply first decides whether its object is visible
 * at all, and fills the fields only then.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>How much of the guardian's material the player has, and how much the next step needs.
/// Hidden for guardians that the player cannot improve.</summary>
public sealed class UiGuardianMaterialDecorator : UiGuardianDecorator
{
    /// <summary>"29 / 40", or only the first number when nothing more is needed.</summary>
    [Authored] public Text m_ownedMaterial;
    [Authored] public BarPart? m_bar;
    [Authored] public UiIcon? m_materialIcon;
    [Authored] public UiStyleSelector? m_materialFrameStyle;
    [Authored] public Text? m_materialName, m_materialDescription;

    /// <summary>
    /// True also before the guardian is summoned, since summoning needs material too.
    /// </summary>
    public static bool IsAvailable(UiGuardianState state) => !state.IsHeld();

    public override void OnApply(string guardianId, int ownerId)
    {
        long id = Guardians.GetUniqueId(guardianId, ownerId);
        bool isShown = IsOwn(ownerId) && IsAvailable(Guardians.GetState(id));
        SceneObject.SetActive(isShown);
        // While hidden, the fields keep their former contents; the next visible Apply overwrites
        // them.
        if (!isShown) return;
        int owned = Guardians.GetOwnedMaterial(guardianId), needed = Guardians.GetRequiredMaterial(id, guardianId);
        string amount = UiTextTools.FormatResourceValue((long)owned);
        // At the highest evolution there is no next step, so the needed amount is left out and the
        // bar is full. Otherwise 29 owned of 40 needed gives "29 / 40" and the share of 29 in 40.
        bool isComplete = Guardians.IsAtMaxEvolution(id);
        m_ownedMaterial.Value = isComplete ? amount : UiTextTools.FormatXofY(amount, UiTextTools.FormatResourceValue((long)needed));
        m_bar?.Value = isComplete ? 1 : Share.Of(owned, needed);
        m_materialIcon?.SetMaterialByMonsterType(guardianId);
        m_materialName?.Value = UiTextTools.GetMaterialName(Guardians.GetRequiredMaterialType(guardianId));
        m_materialDescription?.Value = UiTextTools.Localize("base.guardians.material_purpose");
        m_materialFrameStyle?.SetType(Guardians.IsPremiumGuardian(guardianId) ? UiStyleType.Boosted : UiStyleType.Default);
    }
}
