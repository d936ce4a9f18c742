/*
 * Shows the points of the day as text and as a bar, with a countdown to the reset. OnFirstFrame
 * asks for two kinds of update: changed daily rewards data and a tick each second. UpdateContent
 * renews the countdown on both, but the points only when the update is more than a tick. The icons
 * of the task rows also come from here, through the static GetTaskSprite.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.DailyTasks;

/// <summary>The points of the day, and how long the player can still earn some.</summary>
public sealed class UiDailyRewardsDialog : UiServerDrivenView
{
    const string LOCAKEY_POINTS_FORMAT = "base.dailyrewards.format_total_points";

    /// <summary>
    /// A type without an entry gets the general icon of the page from GetTaskSprite, so a missing
    /// line here shows up as that icon and not as an error.
    /// </summary>
    static readonly Dictionary<DailyRewardsTaskType, string> s_taskSprites = new()
    {
        [DailyRewardsTaskType.Login] = "action/m_city",
        [DailyRewardsTaskType.UpgradeBuilding] = "action/m_buildingUpgrade",
        [DailyRewardsTaskType.FarmGold] = "other/icon_farmingground_Gold",
        [DailyRewardsTaskType.FarmBricks] = "other/icon_farmingground_Brick",
        [DailyRewardsTaskType.FarmFood] = "other/icon_farmingground_Food",
        [DailyRewardsTaskType.FarmWorship] = "other/icon_farmingground_Worship",
        [DailyRewardsTaskType.GiveAllianceHelp] = "action/m_allianceHelp",
        [DailyRewardsTaskType.TradeResources] = "building/Marketplace",
        [DailyRewardsTaskType.KillMonster] = "action/m_watchtowerModeMonsters",
        [DailyRewardsTaskType.KillApostate] = "action/m_watchtowerModeDungeons",
        [DailyRewardsTaskType.TrainTroops] = "building/Barracks",
        [DailyRewardsTaskType.ClaimCeremonies] = "building/Sanctuary",
        [DailyRewardsTaskType.FinishResearch] = "building/TempleOfWealth",
        [DailyRewardsTaskType.HealTroops] = "building/Hospital",
        [DailyRewardsTaskType.OpenVisitorChest] = "reward/visitor_1",
        [DailyRewardsTaskType.BuyInBazar] = "action/m_alliancePlayerShop",
        [DailyRewardsTaskType.OpenChestInInventory] = "action/m_inventoryCategoryChest",
        [DailyRewardsTaskType.UseBoostItem] = "action/m_inventoryCategoryBoostChest",
        [DailyRewardsTaskType.CreateFortifications] = "building/Stronghold",
    };

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_points, m_resetTime;
    [Authored] public BarPart m_progress;

    /// <summary>Group and key of the task's icon.</summary>
    public static string GetTaskSprite(DailyRewardsTaskType type) => s_taskSprites.GetValueOrDefault(type, "action/m_affairsDailyRewards");

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var tasks = Data.DailyRewardsDataProvider;
        // Stands before the early return because the countdown has to move on with each tick.
        m_resetTime.Value = UiTextTools.FormatRemainingTime(tasks.GetRemainingSecondsUntilReset(), twoParts: true);
        // Compares the whole value and not a single flag, so an update that combines the tick with
        // other events still goes on to the points.
        if (updateType == UiLogicEventType.OneSecondUpdate) return;
        int reached = tasks.GetTotalPointsReached(), total = tasks.GetTotalPoints();
        // The cast comes before the division, so 30 of 120 points give 0.25 and not 0. A total of
        // 0 leaves the bar empty instead of dividing by zero.
        m_progress.Value = total == 0 ? 0 : (float)reached / total;
        m_points.Value = UiTextTools.Fill(LOCAKEY_POINTS_FORMAT, reached, total);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.DailyRewardsData | UiLogicEventType.OneSecondUpdate);
    }

    /// <summary>
    /// Sets the title, the resources and the selected action together with the listeners, so they
    /// are set again whenever listeners are added.
    /// </summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        m_dialog.SetTopBarTitle("base.title.AffairsDailyRewards", localize: true);
        m_dialog.ClearTopBarCustomResources();
        // Without an action bar the assignment is skipped.
        ActionBar?.SelectedAction = UiActionButtonType.AffairsDailyRewards;
    }
}
