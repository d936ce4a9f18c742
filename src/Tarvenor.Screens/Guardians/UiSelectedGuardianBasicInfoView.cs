/*
 * Shows name, type, rarity colour and power of the guardian passed to UpdateContent; nothing here
 * refreshes them between such calls. The guardian id of the latest call is kept, so that a click
 * on the optional info button can open the tooltip for the same guardian.
 */
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Name, type and power of whichever guardian the dialog tells it to show.</summary>
public sealed class UiSelectedGuardianBasicInfoView : UiView
{
    string m_guardianId = "";

    [Authored] public Text m_guardianType, m_guardianName;
    [Authored] public Image? m_typeImage;
    [Authored] public UiQualityColor m_qualityColor;
    [Authored] public UiGuardianStat m_power;
    [Authored] public UiButton? m_optionalInfoButton;

    public void UpdateContent(int ownerId, string guardianId)
    {
        m_guardianId = guardianId;
        var guardians = Data.GuardianDataProvider;
        m_guardianType.Value = UiTextTools.GetGuardianTypeName(guardians.GetGuardianType(guardianId));
        m_guardianName.Value = UiTextTools.GetGuardianName(guardianId) ?? "";
        m_typeImage?.ShowGuardianType(guardianId);
        m_qualityColor.SetGuardianRarity((int)guardians.GetGuardianRarity(guardianId), forceUpdate: true);
        // Power depends on who owns the guardian, so owner and guardian id are first turned into a
        // unique id. Name, type and rarity need the guardian id alone.
        m_power.SetTotalValue(guardians.GetPower(guardians.GetUniqueId(guardianId, ownerId)));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_optionalInfoButton?.SetClickCallback(OnInfoClicked);
    }

    bool OnInfoClicked(UiButton button)
    {
        // The id is empty until the first UpdateContent; a click before that opens nothing and
        // returns false.
        if (m_guardianId == "") return false;
        ToolTip?.Open(UiTextTools.GetGuardianNameLocaKey(m_guardianId), UiTextTools.GetGuardianDescriptionLocaKey(m_guardianId), null, null, localize: true);
        return true;
    }
}
