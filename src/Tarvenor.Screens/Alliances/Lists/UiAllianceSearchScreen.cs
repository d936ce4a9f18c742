/*
 * Sets the headline and two info buttons to suit the player's membership. Clicks are wired on
 * waking, but texts and visibility are worked out in AddListeners, so a change of membership shows
 * only when that runs again.
 */
using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>The start page for players without an alliance, with the benefits of joining one and the gifts for the first one.</summary>
public sealed class UiAllianceSearchScreen : UiServerDrivenView
{
    [Authored] public Text m_bowText;
    [Authored] public UiButton m_btRewardsInfo, m_btRewards;

    [Inject] public IStatsDataProvider StatsDataProvider { get; set; }

    protected override void OnWake()
    {
        base.OnWake();
        m_btRewardsInfo.SetClickCallback(_ => Open(OverlayType.AllianceJoinBenefits));
        m_btRewards.SetClickCallback(_ => Open(OverlayType.AllianceJoinRewards));
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        bool isInAlliance = Data.AllianceDataProvider.IsPartOfAlliance();
        m_bowText.Value = UiTextTools.Localize(isInAlliance ? "base.alliances.SEARCH" : "base.alliances.headline_join");
        m_btRewardsInfo.SceneObject.SetActive(!isInAlliance);
        // Depends on how many alliances were ever counted as joined, not on current membership: 0
        // shows the gifts button if the feature is on, 1 or more hides it.
        m_btRewards.SceneObject.SetActive(StatsDataProvider.GetAllianceJoinedAmount() < 1 && Data.FeatureFlagDataProvider.EnableAllianceJoinRewards());
    }

    static bool Open(OverlayType type)
    {
        // Without an overlay stack nothing opens, yet the click still returns true.
        OverlayStack?.Push(type, null);
        return true;
    }
}
