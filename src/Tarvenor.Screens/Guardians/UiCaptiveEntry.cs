/*
 * Shows portrait, card details and owner of one captive, and remembers which guardian it stands
 * for. UiCaptiveList calls Init for each captive and later compares Guardian with the selection to
 * find the row to select.
 */
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// A captive in the list of the cage.
public sealed class UiCaptiveEntry : UiListEntry
{
    [Authored] public UiGuardianImage m_portrait;
    [Authored] public UiGuardianCardBaseInfoDecorator m_info;
    [Authored] public Text m_owner;

    /// <summary>
    /// The null guardian until Init has run.
    /// </summary>
    public UniqueGuardianStruct Guardian { get; private set; } = UniqueGuardianStruct.Null;

    public void Init(UniqueGuardianStruct guardian)
    {
        Guardian = guardian;
        m_portrait.Apply(guardian.m_guardianId!, guardian.m_owner);
        m_info.Apply(guardian.m_guardianId!, guardian.m_owner);
        m_owner.Value = UiTextTools.FormatPlayerName(Data.GuardianDataProvider.GetOwner(Data.GuardianDataProvider.GetUniqueId(guardian)), withAllianceTag: true);
    }
}
