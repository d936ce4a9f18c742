/*
 * Decides which action the plan dialog offers and carries it out. UpdateContent in the other part
 * of the class calls SetupActionArea, which shows the fitting button and records in the state
 * model which resources are required. The click handlers are attached on the first frame and send
 * their orders through GearOrders, CraftingTask or a signal. OnStartCrafting relies on the plan
 * that UpdateContent stored.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The dialog's buttons: craft, get missing materials, and the actions of a running task.</summary>
public sealed partial class UiCraftingPlanDetailDialog
{
    [Inject] public UiGoToBuildingSignal GoToBuildingSignal { get; set; }
    [Inject] public GearOrders Orders { get; set; }

    [Authored] public UiButton m_goToButton, m_cancelButton, m_claimButton;
    [Authored] public UiBuyButton m_startCraftingButton;
    [Authored] public UiOpenInventoryButton m_getMoreButton;
    [Authored] public UiSpeedUpButton m_speedUpButton;
    /// <summary>The parent of everything that belongs to a running task.</summary>
    [Authored] public SceneObject m_progressContainer;
    [Authored] public UiCountdown m_progressTimer;
    [Authored] public BarPart m_progressBar;
    [Authored] public Transform m_glowingProgressTip;
    [Authored] public UiGuardianGearInventoryFullPopUp m_inventoryFullPopUp;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_goToButton.SetClickCallback(OnGoTo);
        m_startCraftingButton.SetClickCallback(OnStartCrafting);
        m_cancelButton.SetClickCallback(_ => CraftingTask.AskToCancel(Orders));
        m_claimButton.SetClickCallback(_ => CraftingTask.Claim(Orders));
        foreach (var button in new[] { m_startCraftingButton.m_button, m_cancelButton, m_claimButton }) button.SetOrder(GearOrders.ForgeKey);
        // SetupActionArea may already have chosen an event type, perhaps the one with the second
        // tick, and the default must not replace it.
        if (EventType == UiLogicEventType.None) UpdateEventType(DEFAULT_UPDATE_EVENT_TYPE);
    }

    void SetupActionArea(GuardianGearDefinitionData plan, bool isLocked)
    {
        var gear = Data.GuardianGearDataProvider;
        bool isThisPlan = IsInCrafting(plan);
        var task = gear.GetInProgressCraftingTask();
        // The task is looked at only if it belongs to this plan, so another plan's finished task
        // never shows the claim button here.
        bool isClaimable = isThisPlan && gear.IsCraftingTaskClaimable(task.UniqueId);
        // Exactly one of the five areas below becomes active. A plan in work shows claim or
        // progress; otherwise a locked plan or a busy forge shows the go-to button; what remains
        // shows start or get more, depending on the stocks.
        bool mustGo = !isThisPlan && (isLocked || gear.IsCraftingInProgress());
        bool canStart = !isThisPlan && !mustGo;
        bool isAffordable = plan.IsAffordable(Data);

        UpdateEventType(isThisPlan ? IN_CRAFTING_UPDATE_EVENT_TYPE : DEFAULT_UPDATE_EVENT_TYPE);
        m_goToButton.SceneObject.SetActive(mustGo);
        m_claimButton.SceneObject.SetActive(isClaimable);
        m_progressContainer.SetActive(isThisPlan && !isClaimable);
        m_startCraftingButton.SceneObject.SetActive(canStart && isAffordable);
        m_getMoreButton.SceneObject.SetActive(canStart && !isAffordable);

        bool lacksMaterial = canStart && Array.Exists(plan.Costs, cost => UiEnumHelper.IsCraftingMaterial(cost.Resource) && cost.IsMissing(Data));
        foreach (var cost in plan.Costs)
        {
            // Requires one group of costs at a time. If a material is missing, the materials get
            // their amounts and the other costs 0; if just tomes are missing, it is the reverse.
            // When crafting cannot start, each cost is set to 0, which clears earlier requests.
            bool isNext = canStart && UiEnumHelper.IsCraftingMaterial(cost.Resource) == lacksMaterial;
            Data.StateModel.SetRequiredResource(cost.Resource, isNext ? (int)cost.Amount : 0);
        }
        if (isThisPlan && !isClaimable)
        {
            // When the countdown ends, the content is built again, so the claim button can take
            // the place of the progress area.
            m_progressTimer.Init(task.CraftingFinishedAtTimestamp, () => NotifyDirty());
            m_speedUpButton.SetInventoryContext(UiInventoryContext.SpeedUpCrafting, buildingSlotId: -1);
            m_speedUpButton.SetTargetTime(task.CraftingFinishedAtTimestamp);
            // Sets the bar at once instead of leaving it stale until the next second tick.
            ShowProgress();
        }
        if (canStart) m_startCraftingButton.SetDuration(gear.GetCraftingTime(plan));
        if (!canStart || isAffordable) return;
        // The inventory shows tomes on another page than the materials, so missing tomes come after missing materials.
        m_getMoreButton.m_inventoryContext = lacksMaterial ? UiInventoryContext.CraftingMaterialRequired : UiInventoryContext.ResourceRequired;
        // Comes last because the button takes its resource from the state model, which the loop
        // above has filled.
        m_getMoreButton.UpdateResourceFromStateModel();
    }

    /// <summary>The tip of the bar is widest when half of the time has passed.</summary>
    void ShowProgress()
    {
        float progress = Data.GuardianGearDataProvider.GetCraftingTaskProgress(Data.GuardianGearDataProvider.GetInProgressCraftingTask().UniqueId);
        m_progressBar.Value = progress;
        // Progress 0 gives width 0, a quarter gives about 0.71, a half gives 1, and the end gives
        // 0 again.
        m_glowingProgressTip.LocalScale = new(MathF.Sin(progress * MathF.PI), 1, 1);
    }

    bool OnStartCrafting(UiButton button)
    {
        // Until UpdateContent has found a plan there is nothing to craft, and the click is
        // refused.
        if (m_gearDefinitionData is not { } plan) return false;
        if (!Data.GuardianGearDataProvider.IsInventoryFull())
            return Orders.Craft(plan, done: WhileOpen(GameSound.ForgingBegun, static () => DialogManager?.GoBack()));
        // With a full inventory no order is sent; the pop-up explains why.
        m_inventoryFullPopUp.Open();
        return true;
    }

    /// <summary>Opens the plan that the forge is working on, or else the forge itself.</summary>
    bool OnGoTo(UiButton button)
    {
        // A running task takes precedence: even if this plan is also locked, the button leads to
        // the plan in work.
        string inWork = Data.GuardianGearDataProvider.GetInProgressCraftingPlanId();
        if (inWork == "") GoToBuildingSignal.Dispatch(UiBuildingType.Forge, UiActionButtonType.UpgradeBuilding);
        else DialogManager?.OpenWithParameters(DialogType.CraftingPlan, new CraftingPlanDialogContext(inWork), closeOthers: true, overrideAddToHistory: true);
        return true;
    }

    /// <summary>
    /// Handler for the dialog's back button. It returns true only if the pop-up was already closed,
    /// so the first press closes just the pop-up.
    /// </summary>
    bool ClosePopupFirst(UiButton button)
    {
        // Must be read before Close, which can change it.
        bool wasOpen = m_inventoryFullPopUp.IsOpen;
        m_inventoryFullPopUp.Close();
        return !wasOpen;
    }
}
