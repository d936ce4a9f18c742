/*
 * Shows the banner for captive enemy guardians while there are any, with their number in the
 * headline, and orders them all freed when the button set up by the base class is clicked.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>Captive guardians prevent the shield.</summary>
public sealed class UiShieldObstacleGuardians : UiShieldObstacleArea
{
    protected override UiLogicEventType Changes => UiLogicEventType.GuardianData;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_content.SceneObject.SetActive(Data.GuardianDataProvider.HasEnemyGuardianCaptured());
        // Without captives the old texts stay in the hidden banner; they are written again before
        // they matter.
        if (!m_content.SceneObject.ActiveSelf) return;
        int captives = Data.GuardianDataProvider.GetAllEnemyGuardians().Count;
        // The count is used twice, to look up the text and then to fill it in.
        string headline = UiTextTools.Localize("base.obelisk.obstacle_guardians_headline", useCache: false, captives);
        ShowTexts(StringFormat.Format(headline, captives), UiTextTools.Localize("base.obelisk.obstacle_guardians_desc"));
    }

    protected override bool TriggerAction() => ObeliskUtils.Orders.SetAllGuardiansFree();
}
