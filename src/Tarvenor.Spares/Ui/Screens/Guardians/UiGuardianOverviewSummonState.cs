/*
 * Init compares the owned material with the required amount and switches each element by the
 * result. The class keeps no copy of the guardian, so Init has to be called again when the amounts
 * or the guardian change.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>What a guardian still needs for its next step, in one line.</summary>
public sealed class UiGuardianOverviewSummonState : UiServerDrivenView
{
    [Authored] public UiIcon m_material;
    [Authored] public Text m_materialAmount;
    [Authored] public UiStyleSelector? m_requiredMaterialStyle;
    [Authored] public SceneObject m_readyToEvolve, m_readyToSummonEffect;

    public void Init(string guardianId, int ownerId)
    {
        var guardians = Data.GuardianDataProvider;
        long id = guardians.GetUniqueId(guardianId, ownerId);
        int owned = guardians.GetOwnedMaterial(guardianId), required = guardians.GetRequiredMaterial(id, guardianId);
        // Equal amounts are enough: 10 of 10 hides the amount and shows m_readyToEvolve.
        bool isMissing = owned < required;
        m_material.SetMaterialByMonsterType(guardianId);
        // A fully evolved guardian gets no material icon even if the amount is short.
        m_material.SceneObject.SetActive(isMissing && guardians.GetEvolution(id) < guardians.GetMaxEvolution(guardianId));
        m_materialAmount.Value = UiTextTools.FormatXofY(UiTextTools.FormatResourceValue((long)owned), UiTextTools.FormatResourceValue((long)required));
        m_materialAmount.SceneObject.SetActive(isMissing);
        m_requiredMaterialStyle?.SetType(isMissing ? UiStyleType.Disabled : UiStyleType.Default);
        m_readyToEvolve.SetActive(!isMissing);
        // The effect is limited to guardians that were never summoned; others get only
        // m_readyToEvolve.
        m_readyToSummonEffect.SetActive(!isMissing && guardians.GetState(id) == UiGuardianState.NotSummoned);
    }
}
