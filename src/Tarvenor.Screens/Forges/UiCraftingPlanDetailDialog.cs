/*
 * Fills the crafting plan dialog from the plan named in its context. UpdateContent looks the plan
 * up, stores it, fills the texts and lists, and ends with SetupActionArea, which sets the buttons
 * and picks the events that trigger the next update. While this plan is being crafted, that
 * includes a tick each second, which refreshes only the progress. Listeners are added and removed
 * in pairs, and removal also clears the requirements left in the state model.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>One crafting plan in full: its bonuses and costs, and why it cannot be crafted now. The buttons are in the `Actions` part of the class.</summary>
public sealed partial class UiCraftingPlanDetailDialog : UiServerDrivenView
{
    const string CRAFTING_HINTS = "base.crafting_hints";
    const UiLogicEventType DEFAULT_UPDATE_EVENT_TYPE = UiLogicEventType.GuardianGearData | UiLogicEventType.CityResources;
    /// <summary>
    /// The second tick is added only while this plan is in work, since nothing but the progress
    /// changes with time alone.
    /// </summary>
    const UiLogicEventType IN_CRAFTING_UPDATE_EVENT_TYPE = DEFAULT_UPDATE_EVENT_TYPE | UiLogicEventType.OneSecondUpdate;

    /// <summary>
    /// Reused for each update: GetHints clears it and returns the same list, so a caller that keeps
    /// it would see it change.
    /// </summary>
    readonly List<string> m_hintStrings = [];
    /// <summary>
    /// Null until a context names a known plan. The craft button and the cleanup in RemoveListeners
    /// depend on it.
    /// </summary>
    GuardianGearDefinitionData? m_gearDefinitionData;

    [Inject] public BuildingLevelChangedSignal BuildingLevelChangedSignal { get; set; }
    [Inject] public RequestGuardianGearUnequippedListSignal RequestGuardianGearUnequippedListSignal { get; set; }

    [Authored] public UiDialog m_dialog;
    [Authored] public Text m_gearName, m_gearKind, m_gearPowerValue, m_requiredGuardianMaterialAmount;
    [Authored] public UiSkin m_gearNameTextSkin;
    [Authored] public GearIconComponent m_gearIcon;
    [Authored] public UiCraftingPlanCostList m_costList;
    [Authored] public UiGuardianGearModifierRangeList m_rangeList;
    [Authored] public UiTextList m_hintsList;

    static bool IsInCrafting(GuardianGearDefinitionData plan) => Data.GuardianGearDataProvider.GetInProgressCraftingPlanId() == plan.Id;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (LocalContext is not CraftingPlanDialogContext context) return;
        var gear = Data.GuardianGearDataProvider;
        if (gear.GetGuardianGearDefinition(context.CraftingPlan) is not { } plan) return;
        m_gearDefinitionData = plan;
        // The comparison is exact: an update that joins the tick with another event still goes
        // through the full path below, so changed stocks are not overlooked.
        if (updateType == UiLogicEventType.OneSecondUpdate)
        {
            ShowProgress();
            return;
        }
        bool isLocked = gear.IsLockedByForgeLevel(plan);
        m_gearNameTextSkin.SetStyle(GuardianGearGfxManager.GetGuardianGearRarityTitleLargeFontStyle(plan.Rarity));
        m_gearName.Value = UiTextTools.GetGuardianGearName(plan.GroupId);
        m_gearKind.Value = UiTextTools.Label(UiTextTools.GetLocalizedRarity(plan.Rarity), UiTextTools.GetGuardianGearSlotName(plan.Slot));
        m_gearIcon.UpdateContent(plan, isLocked);
        m_requiredGuardianMaterialAmount.Value = UiTextTools.FormatNumberValue(plan.BindCostsAmount);
        m_gearPowerValue.Value = UiTextTools.FormatValueWithDigitGrouping(plan.EquipPower, asIncrement: true);
        m_rangeList.SetContent(plan.ModifierRanges);
        m_costList.SetContent(plan.Costs);
        // The lock state is worked out once and passed on, so the icon, the hints and the buttons
        // agree.
        m_hintsList.SetContent(GetHints(plan, isLocked));
        SetupActionArea(plan, isLocked);
    }

    public override void OnLogin() => RequestGuardianGearUnequippedListSignal.Dispatch();

    protected override void AddListeners()
    {
        base.AddListeners();
        RequestGuardianGearUnequippedListSignal.Dispatch();         // Only with it can a full inventory be noticed before crafting.
        BuildingLevelChangedSignal.AddListener(OnBuildingLevelChanged);
        m_dialog.EnableBackButton(ClosePopupFirst, useBackImage: false);
    }

    protected override void RemoveListeners()
    {
        BuildingLevelChangedSignal.RemoveListener(OnBuildingLevelChanged);
        // The pop-up would otherwise still be open when the dialog is shown again.
        m_inventoryFullPopUp.Close();
        // Takes back what SetupActionArea required, so that the requests do not outlast the
        // dialog. If no plan was ever found, the loop has nothing to do.
        foreach (var cost in m_gearDefinitionData?.Costs ?? []) Data.StateModel.SetRequiredResource(cost.Resource, 0);
        base.RemoveListeners();
    }

    List<string> GetHints(GuardianGearDefinitionData plan, bool isLocked)
    {
        var gear = Data.GuardianGearDataProvider;
        m_hintStrings.Clear();
        // A busy forge gives this hint except when the task is this plan's own and can be claimed.
        // Another plan's task gives it even when claimable, because it still occupies the forge.
        if (gear.IsCraftingInProgress() && (!IsInCrafting(plan) || !gear.IsCraftingTaskClaimable(gear.GetInProgressCraftingTask().UniqueId)))
            m_hintStrings.Add(UiTextTools.Localize(CRAFTING_HINTS, "crafting_in_progress", useCache: true));
        if (isLocked) m_hintStrings.Add(UiTextTools.Fill($"{CRAFTING_HINTS}.locked_by_forge_level", plan.RequiredForgeLevel));
        // A plan already in work gets no hint about materials, whatever the stocks are.
        if (!IsInCrafting(plan) && !plan.IsAffordable(Data)) m_hintStrings.Add(UiTextTools.Localize(CRAFTING_HINTS, "missing_materials", useCache: true));
        return m_hintStrings;
    }

    void OnBuildingLevelChanged(int slot)
    {
        // The signal gives a building slot, so its type is looked up first; only the forge's level
        // affects the lock.
        if (Data.BuildingDataProvider.GetType(slot) == UiBuildingType.Forge) NotifyDirty();
    }
}
