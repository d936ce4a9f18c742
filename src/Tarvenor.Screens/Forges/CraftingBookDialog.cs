/*
 * Builds the catalogue from the selected slot, the filter and the running crafting task.
 * UpdateContent first reads slot and category from the selection model, since the filtering
 * depends on them, then passes the new view model to the sections and updates the slot list and
 * filter buttons. Handlers of choices only store state; the plans are read again here.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The catalogue of the forge: the plans of one slot, by tier. Slot and category are remembered until the next login, the other filters
/// until the dialog is built again.</summary>
public sealed partial class CraftingBookDialog : UiServerDrivenView
{
    static readonly UiGuardianGearSlot[] s_guardianGearSlots =
    [
        UiGuardianGearSlot.Weapon, UiGuardianGearSlot.Armor, UiGuardianGearSlot.Helmet,
        UiGuardianGearSlot.Ring, UiGuardianGearSlot.Amulet, UiGuardianGearSlot.Trinket,
    ];
    /// <summary>
    /// Sections are created in this order. A plan whose tier is not listed would not appear.
    /// </summary>
    static readonly UiTier[] s_tierEnumValues = [UiTier.T1, UiTier.T2, UiTier.T3, UiTier.T4];

    UiGuardianGearSlot m_selectedSlot = s_guardianGearSlots[0];
    UiTier m_selectedTier = UiTier.None;
    PlanFilter m_filter = new(UiRarity.Invalid, UiGuardianGearCategory.None, UiCraftableFilterOption.Unlocked);
    /// <summary>The next refresh expands the highest tier that has plans.</summary>
    bool m_mustCalculateDefaultTier = true;

    [Authored] public UiDialog m_uiDialog;
    [Authored] public CraftingBookSlotList m_gearSlotList;
    [Authored] public CraftingBookGearSectionView m_gearSectionView;

    /// <summary>`None` for all categories.</summary>
    public UiGuardianGearCategory SelectedCategory => m_filter.Category;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        m_filter = m_filter with { Category = SelectionModel.SelectedGuardianGearCategory };
        // Without a valid slot in the model, the first one, Weapon, is shown.
        m_selectedSlot = SelectionModel.SelectedGuardianGearSlot is not UiGuardianGearSlot.Invalid and var slot ? slot : s_guardianGearSlots[0];
        var viewModel = CreateViewModel();
        m_gearSectionView.UpdateContent(viewModel);
        m_gearSlotList.UpdateContent(new CraftingBookSlotListViewModel(s_guardianGearSlots, m_selectedSlot));
        UpdateFilterTextsAndStyles();
        // Stays set while no plans are available, so a later refresh can still pick the tier.
        // After that, the player's choice is kept.
        m_mustCalculateDefaultTier = !viewModel.HasAvailableContent;
        base.UpdateContent(updateType);
    }

    CraftingBookGearCollectionViewModel CreateViewModel()
    {
        var gear = Data.GuardianGearDataProvider;
        var plans = gear.GetGuardianGearDefinitions(m_selectedSlot).Where(plan => m_filter.Passes(plan, Data)).ToLookup(plan => plan.Tier);
        // A lookup gives an empty sequence for a missing key, so a tier without plans still gets
        // its view model.
        CraftingBookTierViewModel[] tiers = [.. s_tierEnumValues.Select(tier => new CraftingBookTierViewModel(tier, [.. plans[tier]]))];
        GuardianGearCraftingProgressData? task = gear.IsCraftingInProgress() ? gear.GetInProgressCraftingTask() : null;
        // The task is shown only with the slot of its own piece. An unknown definition gives null,
        // which differs from any slot, so that task is dropped too.
        if (task is { } running && gear.GetGuardianGearDefinition(running.GearId)?.Slot != m_selectedSlot) task = null;
        var viewModel = new CraftingBookGearCollectionViewModel(tiers, m_selectedTier, task);
        if (!m_mustCalculateDefaultTier) return viewModel;
        // The highest tier is known only once the view model exists, so it is set afterwards in a
        // copy.
        m_selectedTier = viewModel.HighestTierWithContent;
        return viewModel with { m_expandedTier = m_selectedTier };
    }
}
