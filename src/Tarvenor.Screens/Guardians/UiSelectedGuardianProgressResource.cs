/*
 * Shows the selected guardian's stars now and after the next evolution, and owned against required
 * material. It applies to any selected guardian, so UpdateContent does the hiding of single parts.
 * Two negative values steer that: a required amount below zero means that all stars are reached,
 * and an evolution below zero means that the guardian still has to be summoned.
 */
using Tarvenor.Rules;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The stars before and after the next evolution, and the material that the evolution costs.</summary>
public sealed class UiSelectedGuardianProgressResource : UiSelectedGuardianInfo
{
    [Authored] public BarPart m_progress;
    [Authored] public UiGuardianEvolution m_startEvolution, m_endEvolution;
    /// <summary>The line with both rows of stars.</summary>
    [Authored] public SceneObject m_evolutions;
    [Authored] public UiIcon m_itemSlot;
    [Authored] public Text m_materialName;
    [Authored] public Text m_hint;

    public override bool ShouldShow() => true;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int evolution = Guardians.GetEvolution(UniqueId), maximum = Guardians.GetMaxEvolution(GuardianId);
        int required = Guardians.GetRequiredMaterial(UniqueId, GuardianId), owned = Guardians.GetOwnedMaterial(GuardianId);
        bool isComplete = required < 0;
        m_startEvolution.Show(maximum, evolution);
        // At evolution 2 this row gets 3. At the maximum it would get one too many, but its parent
        // is hidden then.
        m_endEvolution.Show(maximum, evolution + 1);
        m_evolutions.SetActive(evolution >= 0);
        m_endEvolution.Transform.Parent!.SceneObject.SetActive(!isComplete);
        m_itemSlot.SetMaterialByMonsterType(GuardianId);
        m_materialName.Value = UiTextTools.GetMaterialName(Guardians.GetRequiredMaterialType(GuardianId));
        // Completion is tested first, so the summon hint can appear only while material is still
        // required.
        m_hint.Value = UiTextTools.Localize(isComplete ? "base.guardians.all_stars"
            : evolution < 0 ? "base.guardians.summon_hint" : "base.guardians.evolve_hint");
        m_progress.SceneObject.SetActive(!isComplete);
        // The total is kept at 1 or more: a required amount of 0 becomes 1, and so does the
        // negative one of a complete guardian, whose bar is hidden anyway.
        m_progress.Value = Share.Of(owned, Math.Max(1, required));
        m_progress.Caption!.Value = UiTextTools.FormatXofY(UiTextTools.FormatResourceValue((long)owned), UiTextTools.FormatResourceValue((long)required));
    }
}
