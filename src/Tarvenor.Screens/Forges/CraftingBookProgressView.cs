/*
 * Follows the forge's crafting task through three states: idle, running and claimable.
 * UpdateContent reads the state anew from the gear data provider and switches the card, the
 * buttons and the bar to match. While the task runs, a borrowed timer feeds OnProgress, and its
 * end leads through OnFinished to another update. The timer is held only in the running state, and
 * RemoveListeners gives it back too.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The running task of the forge, with the buttons to speed it up, cancel it and claim the result. Hidden while the forge is idle.</summary>
public sealed class CraftingBookProgressView : UiServerDrivenView
{
    const double PROGRESS_INTERVAL = 0.25;

    UiTimer? m_timer;

    [Inject] public GearOrders Orders { get; set; }
    [Inject] public IUiTimerManager TimerManager { get; set; }

    [Authored] public SceneObject m_progressRootObject;
    [Authored] public GearIconComponent m_icon;
    [Authored] public Text m_gearItemName;
    [Authored] public UiSkin m_gearItemTextSkin;
    [Authored] public UiGenericProgressBar m_progressBar;
    [Authored] public UiButton m_btCancel, m_btClaim;
    [Authored] public UiSpeedUpButton m_btSpeedUp;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var gear = Data.GuardianGearDataProvider;
        m_progressRootObject.SetActive(gear.IsCraftingInProgress());
        // The task is read only after this check, since an idle forge has none to show.
        if (!gear.IsCraftingInProgress())
        {
            ReleaseTimer();
            return;
        }
        var task = gear.GetInProgressCraftingTask();
        bool isFinished = gear.IsCraftingTaskClaimable(task.UniqueId);
        if (isFinished) ReleaseTimer();
        else
        {
            // Each update sets the same timer up again with the task's current times, so a changed
            // finish time reaches the bar and the speed-up button together.
            m_timer ??= TimerManager.GetTimer();
            m_timer.Init(Data.ServerTimeDataProvider, PROGRESS_INTERVAL,
                task.CraftingStartedAtTimestamp, task.CraftingFinishedAtTimestamp, OnProgress, OnFinished);
            m_btSpeedUp.SetTargetTime(task.CraftingFinishedAtTimestamp);
        }
        m_btClaim.SceneObject.SetActive(isFinished);
        m_btCancel.SceneObject.SetActive(!isFinished);
        m_btSpeedUp.SceneObject.SetActive(!isFinished);
        m_progressBar.SceneObject.SetActive(!isFinished);
        // The buttons are already right at this point; without a definition, only the icon and the
        // name keep their earlier content.
        if (gear.GetGuardianGearDefinition(task.GearId) is not { } plan) return;
        m_icon.UpdateContent(plan, isLocked: false);
        m_gearItemName.Value = UiTextTools.GetGuardianGearName(plan.GroupId);
        m_gearItemTextSkin.SetStyle(GuardianGearGfxManager.GetGuardianGearProgressNameFontStyle(plan.Rarity));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btClaim.SetClickCallback(_ => CraftingTask.Claim(Orders));
        m_btCancel.SetClickCallback(_ => CraftingTask.AskToCancel(Orders));
        m_btClaim.SetOrder(GearOrders.ForgeKey);
        m_btCancel.SetOrder(GearOrders.ForgeKey);
        m_btSpeedUp.SetInventoryContext(UiInventoryContext.SpeedUpCrafting, buildingSlotId: -1);
        UpdateEventType(UiLogicEventType.GuardianGearData);
    }

    protected override void RemoveListeners()
    {
        ReleaseTimer();
        base.RemoveListeners();
    }

    /// <summary>
    /// The cast drops the fraction, so 59.9 is passed on as 59.
    /// </summary>
    void OnProgress(double remainingTime, float progress) => m_progressBar.ShowWork((long)remainingTime, progress);

    void OnFinished()
    {
        ReleaseTimer();
        // The end of the timer does not switch the buttons itself. The update asks the provider
        // whether the task is claimable, and takes a timer again if it is not.
        NotifyDirty();
    }

    void ReleaseTimer()
    {
        if (m_timer != null) TimerManager.ReleaseTimer(m_timer);
        m_timer = null;
    }
}
