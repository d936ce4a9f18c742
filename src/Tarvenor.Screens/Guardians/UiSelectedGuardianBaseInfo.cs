using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The selected guardian's portrait, type and name.</summary>
public class UiSelectedGuardianBaseInfo : UiSelectedGuardianInfo
{
    /// <summary>Null where the guardian's figure and name are shown beside the panel.</summary>
    [Authored] public UiGuardianImage? m_portrait;
    [Authored] public Text? m_guardianType, m_guardianName;

    public override bool ShouldShow() => true;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_portrait?.Apply(GuardianId, m_selectedGuardian.m_owner);
        m_guardianType?.Value = UiTextTools.GetGuardianTypeName(Guardians.GetGuardianType(GuardianId));
        m_guardianName?.Value = UiTextTools.GetGuardianName(GuardianId) ?? "";
    }
}
