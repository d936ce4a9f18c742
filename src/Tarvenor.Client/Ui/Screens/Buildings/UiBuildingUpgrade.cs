/*
 * Runs the upgrade panel for one slot. SetBuilding takes type and level from the building data and
 * aims at the level after; UpdateContent then reads the restrictions once and derives levels,
 * costs, banner and buttons from them. Updates are asked for by the one-second tick, by building
 * data and by changed orders, while a new choice in the city sets another building. The buttons
 * start work through a signal or through Orders, and both ways are barred while an order for the
 * slot is under way.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Buildings;

/// Shows what the next level of a building brings, costs and needs, and starts the work. It follows the choice in the city.
public sealed class UiBuildingUpgrade : UiBuildingDialog
{
    /// <summary>
    /// The resources a level may cost, each with the modifier that can lower its price; Invalid
    /// where there is none. The scene makes one cost line per entry and UpdateCost pairs them by
    /// index, so a change here changes the panel.
    /// </summary>
    internal static readonly (UiResourceType Resource, UiModifierTarget Cheaper)[] PaidWith =
    [
        (UiResourceType.Gold, UiModifierTarget.ConstructionCost), (UiResourceType.Brick, UiModifierTarget.ConstructionCost),
        (UiResourceType.Food, UiModifierTarget.Invalid), (UiResourceType.WarScroll, UiModifierTarget.Invalid), (UiResourceType.CraftingTome, UiModifierTarget.Invalid),
    ];

    /// <summary>
    /// Reused as a buffer: UpdateCost has it filled for the target level before it reads any price.
    /// </summary>
    readonly Construction m_construction = new();

    [Inject] public BuildingOrders Orders { get; set; }
    [Inject] public UiStartBuildingTaskSignal StartBuildingTaskSignal { get; set; }
    [Inject] public UiStepDownRequirementsStackSignal StepDownRequirementsStackSignal { get; set; }
    [Inject] public UiStepUpRequirementsStackSignal StepUpRequirementsStackSignal { get; set; }
    [Inject] public UiPointOfInterestSelectedSignal PointOfInterestSelected { get; set; }

    [Authored] public Text m_headline, m_currentLevel, m_nextLevel;
    [Authored] public Image m_picture;
    [Authored] public SceneObject m_levelContainer, m_costsContainer, m_buttonsContainer;
    [Authored] public UiBuildingImprovementValues m_improvementValues;
    /// In the order of the table above.
    [Authored] public UiCost[] m_costs = [];
    [Authored] public CostPart m_duration;
    [Authored] public BannerPart m_restriction;
    [Authored] public UiInstantButton m_instantButton;
    [Authored] public UiBuyButton m_buyButton;
    [Authored] public UiButton m_gotoRequirementButton, m_showModifierlistButton;
    [Authored] public UiOpenInventoryButton m_goToInventoryButton;

    int CurrentLevel => TargetLevel - 1;

    /// <summary>
    /// A building at level 4 gets the target level 5, and CurrentLevel then gives 4 again.
    /// </summary>
    public void SetBuilding(int slotId) => SetBuildingType(Data.BuildingDataProvider.GetType(slotId), Data.BuildingDataProvider.GetLevel(slotId) + 1, slotId);

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The level has changed since the panel was set, for instance from 4 to 5 while the target
        // is still 5. The building is set again with target 6, and this pass ends rather than draw
        // the old levels.
        if (updateType.HasFlag(UiLogicEventType.BuildingData) && Data.BuildingDataProvider.GetLevel(SlotId) != CurrentLevel)
        {
            SetBuilding(SlotId);
            return;
        }
        var restriction = Data.BuildingRestrictionProvider.GetBuildRestriction(BuildingType, CurrentLevel);
        // At the highest level there is no next one, so its level text and its costs are hidden.
        bool canGrow = !restriction.HasFlag(UiBuildingRestriction.MaxLevelReached);
        UpdateLevels(canGrow);
        m_improvementValues.UpdateValues(CurrentLevel, BuildingType);
        UpdateCost(canGrow, restriction);
        UpdateRestriction(restriction);
        UpdateButtons(restriction);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_buyButton.SetClickCallback(OnBtBuy);
        m_instantButton.SetSuccessClickCallback(OnBtInstant);
        m_gotoRequirementButton.SetClickCallback(OnBtGoToRequirement);
        m_showModifierlistButton.SetClickCallback(OnBtShowModifierList);
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.BuildingData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        PointOfInterestSelected.AddListener(OnPointOfInterestSelected);
        Orders.Changed += OnOrdersChanged;
        if (ActionBar is { } bar) bar.SelectedAction = UiActionButtonType.UpgradeBuilding;
        // The selection may have moved while the panel did not listen, so the building is taken
        // afresh each time.
        SetBuilding(SelectionModel.BuildingSlotId);
    }

    protected override void RemoveListeners()
    {
        // Cleared only if it is still ours. Another panel, such as UiBuildingInfo, may have set
        // its own action already, and that must stay.
        if (ActionBar is { SelectedAction: UiActionButtonType.UpgradeBuilding } bar) bar.SelectedAction = UiActionButtonType.Invalid;
        Orders.Changed -= OnOrdersChanged;
        PointOfInterestSelected.RemoveListener(OnPointOfInterestSelected);
        // The cost lines note in the state what is missing. It is reset here so that it does not
        // outlive the panel.
        foreach (var cost in m_costs) cost.ResetRequiredResource();
        base.RemoveListeners();
    }

    void UpdateLevels(bool canGrow)
    {
        m_headline.Value = UiTextTools.Fill("base.ui.upgrade_building_headline", UiTextTools.GetBuildingName(BuildingType));
        m_picture.Sprite = Art.Icon($"building/{BuildingType}");
        m_currentLevel.Value = UiTextTools.Fill("base.label.level_x", CurrentLevel);
        m_nextLevel.Value = UiTextTools.Fill("base.label.level_x", TargetLevel);
        m_levelContainer.SetActive(canGrow);
    }

    /// The buttons read from the state what is missing, so prices come before them.
    void UpdateCost(bool canGrow, UiBuildingRestriction restriction)
    {
        m_costsContainer.SetActive(canGrow);
        if (!canGrow) return;
        Data.BuildingDataProvider.GetCreationCost(BuildingType, TargetLevel, m_construction);
        for (int i = 0; i < m_costs.Length; i++)
        {
            // Pairs by index, so there must not be more cost lines than entries in the table.
            var (resource, cheaper) = PaidWith[i];
            m_costs[i].Set(resource, cheaper, m_construction.GetModifiedCost(resource), m_construction.GetUmodifiedCost(resource));
        }
        // else the button that starts the work tells the time
        m_duration.SceneObject.SetActive((restriction & UpgradeButtonsRule.MISSING_REQUIREMENT) != 0);
        m_duration.Show(UiTextTools.FormatRemainingTime((uint)Data.BuildingDataProvider.GetConstructionDurationInSecs(BuildingType, TargetLevel), twoParts: true));
    }

    void UpdateRestriction(UiBuildingRestriction restriction)
    {
        m_restriction.SceneObject.SetActive(restriction != UiBuildingRestriction.None);
        if (restriction == UiBuildingRestriction.None) return;
        var (icon, meaning, hint) = RestrictionHints.For(restriction, BuildingType, CurrentLevel);
        m_restriction.Show(icon, meaning, UiTextTools.GetBuildingRestrictionText(restriction, BuildingType, CurrentLevel), hint);
    }

    void UpdateButtons(UiBuildingRestriction restriction)
    {
        // The check is passed as a method, so its lookups run only if the rule calls it.
        var shown = UpgradeButtonsRule.For(restriction, CanReachRequirement);
        // Without a dialog manager the comparison with true fails as well, and the button is
        // dropped. This must come before the foot is shown or hidden: if it was the only button,
        // the foot goes too.
        if (DialogManager?.Exists(DialogType.Inventory) != true) shown &= ~UpgradeButtons.GoToInventory;
        m_buttonsContainer.SetActive(shown != UpgradeButtons.None);
        m_instantButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.Instant));
        m_buyButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.Buy));
        m_gotoRequirementButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.GoToRequirement));
        m_goToInventoryButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.GoToInventory));
        m_showModifierlistButton.SceneObject.SetActive(DialogManager?.Exists(DialogType.BuildingModifierList) == true);

        m_instantButton.SetCost(BuildingType, TargetLevel);
        m_buyButton.SetDuration(BuildingType, TargetLevel);
        m_goToInventoryButton.UpdateResourceFromStateModel();
        // Locks both buttons that start work, whichever of them sent the order, until Orders no
        // longer reports one for this slot.
        m_instantButton.m_look.Busy = m_buyButton.m_look.Busy = Orders.IsOnItsWay(SlotId);
    }

    bool CanReachRequirement()
    {
        var needed = Data.BuildingDataProvider.GetNextUpgradeRequirement(BuildingType, CurrentLevel);
        // A negative slot means none was found. The requirement can be reached if such a building
        // stands or if there is an empty place for it: -1 and 3 give true, -1 and -1 give false.
        return Data.BuildingDataProvider.GetSlotIdWithHighestLevel(needed.buildingType) >= 0 || Data.BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Invalid) >= 0;
    }

    /// The answer makes the dialog manager open what fits the building then.
    bool OnBtBuy(UiButton button)
    {
        // The button may be pressed before an update has made it busy, so the order is checked
        // here too.
        if (Orders.IsOnItsWay(SlotId)) return false;
        StartBuildingTaskSignal.Dispatch(UiActionButtonType.UpgradeBuilding, BuildingType, SlotId, TargetLevel);
        return true;
    }

    bool OnBtInstant(UiButton button)
    {
        // Copied because the callback runs later, when SlotId may already name another building.
        int slot = SlotId;
        return Orders.Upgrade(slot, BuildingType, m_instantButton.GetTotalCost(), 0, () => OnFinishedAtOnce(slot));
    }

    void OnFinishedAtOnce(int slot)
    {
        // By the time the answer comes, the player may have chosen another building or opened
        // another dialog. GoBack would then leave the wrong one.
        if (slot != SelectionModel.BuildingSlotId || DialogManager?.GetCurrentDialogType() != DialogType.Upgrade) return;
        DialogManager.GoBack();
        StepUpRequirementsStackSignal.Dispatch();
    }

    bool OnBtGoToRequirement(UiButton button)
    {
        StepDownRequirementsStackSignal.Dispatch();
        return true;
    }

    /// <summary>
    /// Gives false when there is no dialog manager, so the press counts as not carried out.
    /// </summary>
    bool OnBtShowModifierList(UiButton button) => DialogManager?.OpenWithParameters(
        DialogType.BuildingModifierList, new UiModifierListInfoDialogContext(UiModifierListInfoType.CityBuilding), closeOthers: true, overrideAddToHistory: false) ?? false;

    void OnOrdersChanged() => NotifyDirty();

    void OnPointOfInterestSelected()
    {
        // With a building chosen, the open panel switches to it; with none, it has nothing to show
        // and closes.
        if (SelectionModel.BuildingType != UiBuildingType.Invalid) SetBuilding(SelectionModel.BuildingSlotId);
        else DialogManager?.CloseCurrent(DialogType.Upgrade);
    }
}
