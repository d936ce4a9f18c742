/*
 * Draws one chest from the state and points of the tier at its Index. The state decides the
 * picture, the rays, the caption and its colour, and the distance to the tier before decides the
 * width of the cell. A click claims a reached tier through DailyRewardsOrders and otherwise opens
 * the overlay with the rewards.
 */
using Tarvenor.Model.DailyRewards;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.ScheduledEvents;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.DailyTasks;

/// <summary>A chest that opens at a number of points. Until it can be claimed, and afterwards, a click shows what is in it.</summary>
public sealed class UiDailyRewardsTier : UiListEntry
{
    /// <summary>
    /// The number of closed and open pictures that PictureOf chooses from. With 3 tiers they get
    /// pictures 3, 4 and 5; with 7 tiers, the first three get picture 1 and the last gets 5.
    /// </summary>
    const int CHESTS = 5;

    [Inject] public DailyRewardsOrders Orders { get; set; }

    [Authored] public Image m_chestImage;
    [Authored] public SceneObject m_claimableContainer;
    [Authored] public UiButton m_chestButton;
    [Authored] public LayoutElement m_layoutElement;
    [Authored] public Text m_points;

    /// <summary>The last tier has the last picture. If there are more tiers than pictures, the first ones share one.</summary>
    public static int PictureOf(int tier, int tiers) => Math.Clamp(tier + CHESTS - tiers, 0, CHESTS - 1) + 1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (!IsValid) return;
        var tasks = Data.DailyRewardsDataProvider;
        var state = tasks.GetTierState(Index);
        m_chestImage.Show($"reward/daily_{PictureOf(Index, tasks.GetTierCount())}_{(state == DailyRewardsTierState.Claimed ? "open" : "closed")}");
        m_claimableContainer.SetActive(state == DailyRewardsTierState.Reached);
        // Thresholds of 20, 50 and 100 give widths of 20, 30 and 50, so the cells end at 20, 50
        // and 100 percent of the line. The first tier asks for the points of tier -1, which must
        // be 0 for this to hold.
        m_layoutElement.FlexibleWidth = tasks.GetTierPoints(Index) - tasks.GetTierPoints(Index - 1);
        m_points.Value = state == DailyRewardsTierState.Reached
            ? UiTextTools.Localize("base.ui.claim")
            : UiTextTools.FormatResourceValue((long)tasks.GetTierPoints(Index));
        m_points.Color = state == DailyRewardsTierState.Ongoing ? Theme.Mist400 : Theme.Gold400;
        m_chestButton.SetOrder(DailyRewardsOrders.KeyOf(Index));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_chestButton.SetClickCallback(OnBtChestClick);
        UpdateEventType(UiLogicEventType.DailyRewardsData);
    }

    /// <summary>
    /// Picture, width and order key all depend on Index, so the entry has to be drawn again.
    /// </summary>
    protected override void OnDataChanged() => NotifyDirty();

    bool OnBtChestClick(UiButton button)
    {
        // Reads the state anew at the click instead of relying on what was last drawn.
        if (Data.DailyRewardsDataProvider.GetTierState(Index) == DailyRewardsTierState.Reached) return Orders.Claim(Index);
        OverlayStack?.Push(OverlayType.ScheduledEventRewards, new UiScheduledEventRewardsOverlay.OverlayContext
        {
            m_mode = UiScheduledEventRewardsOverlay.Mode.DailyRewards,
            m_league = Data.PlayerDataProvider.GetPlayerInfo().palaceLevel,
            m_selectedTier = Index,
        });
        return true;
    }
}
