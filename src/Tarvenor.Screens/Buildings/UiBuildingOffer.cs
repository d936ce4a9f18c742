/*
 * Presents one building level for sale: its price, the reason why it is blocked, and the buttons
 * that fit the situation. Show stores the type, level and slot, asks once for the restriction, and
 * passes it to the cost, restriction and button updates in that order. The click handlers later
 * read the stored fields, so they act on what was shown last. A normal start goes out as a signal,
 * while an instant finish goes through Orders and ends in the FinishedAtOnce event.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Shows the cost of a building level, what blocks it, and the buttons that start the work.</summary>
public sealed class UiBuildingOffer : UiView
{
    /// <summary>
    /// UpdateCost pairs this table with m_costs by index. A new order here changes which resource
    /// each authored row shows, and m_costs must not have more rows than this table has entries.
    /// </summary>
    internal static readonly (UiResourceType Resource, UiModifierTarget Cheaper)[] PaidWith =
    [
        (UiResourceType.Gold, UiModifierTarget.ConstructionCost), (UiResourceType.Brick, UiModifierTarget.ConstructionCost),
        (UiResourceType.Food, UiModifierTarget.Invalid), (UiResourceType.WarScroll, UiModifierTarget.Invalid),
        (UiResourceType.CraftingTome, UiModifierTarget.Invalid),
    ];

    /// <summary>
    /// Refilled by GetCreationCost on each cost update and read straight afterwards, so one
    /// instance is enough.
    /// </summary>
    readonly Construction m_construction = new();
    UiBuildingType m_type;
    int m_level, m_slotId;

    [Inject] public BuildingOrders Orders { get; set; }
    [Inject] public UiStartBuildingTaskSignal StartBuildingTaskSignal { get; set; }

    /// <summary>`CreateBuilding` or `UpgradeBuilding`.</summary>
    [Authored] public UiActionButtonType m_action;
    [Authored] public SceneObject m_costsContainer, m_buttonsContainer;
    /// <summary>One row for each resource, in the order of the table above.</summary>
    [Authored] public UiCost[] m_costs = [];
    [Authored] public CostPart m_duration;
    [Authored] public BannerPart m_restriction;
    [Authored] public UiInstantButton m_instantButton;
    [Authored] public UiBuyButton m_buyButton;
    [Authored] public UiButton m_gotoRequirementButton;
    [Authored] public UiOpenInventoryButton m_goToInventoryButton;

    /// <summary>Raised with the slot id when the server confirms an instant finish.</summary>
    public event Action<int>? FinishedAtOnce;

    /// <summary>
    /// The level is the one to be reached, while restrictions are asked for the level before it.
    /// For level 5, the restriction is looked up with 4 and the cost with 5. The fields are set
    /// first because the three update methods read them.
    /// </summary>
    public void Show(UiBuildingType type, int level, int slotId)
    {
        m_type = type;
        m_level = level;
        m_slotId = slotId;
        var restriction = Data.BuildingRestrictionProvider.GetBuildRestriction(type, level - 1);
        UpdateCost(restriction);
        UpdateRestriction(restriction);
        UpdateButtons(restriction);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_buyButton.SetClickCallback(OnBtBuy);
        m_instantButton.SetSuccessClickCallback(OnBtInstant, () => UiTextTools.DescribeInstantLevel(UiTextTools.GetBuildingName(m_type), m_level));
    }

    /// <summary>The buttons read the missing amounts from the state model, so the costs are updated first.</summary>
    void UpdateCost(UiBuildingRestriction restriction)
    {
        bool exists = !restriction.HasFlag(UiBuildingRestriction.MaxLevelReached);
        m_costsContainer.SetActive(exists);
        // At the maximum level there is no further level to price, so the rows keep their old
        // amounts inside the hidden container.
        if (!exists) return;
        Data.BuildingDataProvider.GetCreationCost(m_type, m_level, m_construction);
        for (int i = 0; i < m_costs.Length; i++)
        {
            var (resource, cheaper) = PaidWith[i];
            m_costs[i].Set(resource, cheaper, m_construction.GetModifiedCost(resource), m_construction.GetUmodifiedCost(resource));
        }
        // Otherwise the start button shows the duration. A new building takes only seconds.
        bool isBlocked = (restriction & UpgradeButtonsRule.MISSING_REQUIREMENT) != 0;
        m_duration.SceneObject.SetActive(isBlocked && m_action != UiActionButtonType.CreateBuilding);
        m_duration.Show(UiTextTools.FormatDurationTotalHours(Data.BuildingDataProvider.GetConstructionDurationInSecs(m_type, m_level)));
    }

    void UpdateRestriction(UiBuildingRestriction restriction)
    {
        m_restriction.SceneObject.SetActive(restriction != UiBuildingRestriction.None);
        if (restriction == UiBuildingRestriction.None) return;
        var (icon, meaning, hint) = RestrictionHints.For(restriction, m_type, m_level - 1);
        m_restriction.Show(icon, meaning, UiTextTools.GetBuildingRestrictionText(restriction, m_type, m_level - 1), hint);
    }

    void UpdateButtons(UiBuildingRestriction restriction)
    {
        // CanReachRequirement is passed as a function, so its lookups run only if the rule calls
        // it.
        var shown = UpgradeButtonsRule.For(restriction, CanReachRequirement);
        m_buttonsContainer.SetActive(shown != UpgradeButtons.None);
        m_instantButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.Instant));
        m_buyButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.Buy));
        m_gotoRequirementButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.GoToRequirement));
        m_goToInventoryButton.SceneObject.SetActive(shown.HasFlag(UpgradeButtons.GoToInventory));

        m_instantButton.SetCost(m_type, m_level);
        m_buyButton.SetDuration(m_type, m_level);
        m_goToInventoryButton.UpdateResourceFromStateModel();
        // Both buttons get the key of the slot, so they refer to the same order whichever of them
        // started it.
        m_instantButton.m_button.SetOrder(BuildingOrders.KeyOf(m_slotId));
        m_buyButton.m_button.SetOrder(BuildingOrders.KeyOf(m_slotId));
    }

    /// <summary>
    /// The requirement can be reached if the needed building already stands somewhere or if there
    /// is an empty slot to build it on. Slot 0 counts as found; a negative id means none. Results
    /// of -1 and 3 give true, -1 and -1 give false.
    /// </summary>
    bool CanReachRequirement()
    {
        var needed = Data.BuildingDataProvider.GetNextUpgradeRequirement(m_type, m_level - 1);
        return Data.BuildingDataProvider.GetSlotIdWithHighestLevel(needed.buildingType) >= 0
            || Data.BuildingDataProvider.GetFirstEmptySlot(UiBuildingType.Invalid) >= 0;
    }

    /// <summary>When the response arrives, the dialog manager opens the dialog that fits the building's new state.</summary>
    bool OnBtBuy(UiButton button)
    {
        StartBuildingTaskSignal.Dispatch(m_action, m_type, m_slotId, m_level);
        return true;
    }

    bool OnBtInstant(UiButton button)
    {
        // Slot and price are copied at the click, because Show may change the fields before the
        // response arrives. If slot 7 is finished at once and the panel then shows slot 9, the
        // event still reports 7.
        int slot = m_slotId, price = m_instantButton.GetTotalCost();
        void Done() => FinishedAtOnce?.Invoke(slot);
        return m_action == UiActionButtonType.CreateBuilding
            ? Orders.Create(slot, m_type, price, 0, Done)           // by then the new building's panel has replaced this one
            : Orders.Upgrade(slot, m_type, price, 0, WhileOpen(Done));
    }
}
