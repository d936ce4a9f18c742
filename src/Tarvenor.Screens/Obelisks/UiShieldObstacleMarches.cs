using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Obelisks;

/// <summary>Attacks prevent the shield. A rally that is on its way cannot be recalled, so then there is no button.</summary>
public sealed class UiShieldObstacleMarches : UiShieldObstacleArea
{
    const string KEYS = "base.obelisk.obstacle_";

    /// <summary>A rally counts as gathering until the second after its departure, for which there is no event.</summary>
    protected override UiLogicEventType Changes => UiLogicEventType.MarchData | UiLogicEventType.ExtendedMarchData | UiLogicEventType.OneSecondUpdate;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var marches = Data.MarchDataProvider;
        m_content.SceneObject.SetActive(marches.HasPlayerAnyWarMarches());
        if (!m_content.SceneObject.ActiveSelf) return;
        bool canRecall = !marches.HasAnyNotRecallableWarMarches();
        int count = marches.GetWarMarchesCount();
        m_actionBtn.SceneObject.SetActive(canRecall);
        if (canRecall)
            ShowTexts(StringFormat.Format(UiTextTools.Localize(KEYS + "marches_headline", useCache: false, count), count),
                UiTextTools.Localize(KEYS + "marches_desc"));
        else ShowTexts(UiTextTools.Localize(KEYS + "rally_headline"), UiTextTools.Localize(KEYS + "rally_desc"));
    }

    protected override bool TriggerAction()
    {
        ObeliskUtils.DoRecallAllWarMarches();
        return true;
    }
}
