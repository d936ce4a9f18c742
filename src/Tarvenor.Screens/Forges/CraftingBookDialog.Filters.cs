/*
 * Turns choices of slot, tier and filter options into the state from which the dialog builds its
 * catalogue. A filter button opens the shared popup; the chosen index is converted to an option
 * and dispatched as a signal, and a listener here stores it and requests a refresh. Slot and tier
 * arrive by signals too. Slot and category must also be written to the selection model, because
 * each refresh reads them back from there.
 */
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Filters;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The filters. Their buttons open a popup, which returns the selected option by a signal.</summary>
public sealed partial class CraftingBookDialog
{
    [Inject] public CraftingBookSetSlotFilterSignal SetSlotFilterSignal { get; set; }
    [Inject] public CraftingBookSetRarityFilterSignal SetRarityFilterSignal { get; set; }
    [Inject] public CraftingBookSetCategoryFilterSignal SetCategoryFilterSignal { get; set; }
    [Inject] public CraftingBookSetCraftableFilterSignal SetCraftableFilterSignal { get; set; }
    [Inject] public CraftingBookSetTierFilterSignal SetTierFilterSignal { get; set; }
    [Inject] public BuildingLevelChangedSignal BuildingLevelChangedSignal { get; set; }

    [Authored] public UiFilterComponent m_filterPopup;
    [Authored] public UiButton m_rarityFilterButton, m_categoryFilterButton, m_craftableFilterButton;
    [Authored] public Text m_rarityFilterText, m_categoryFilterText, m_craftableFilterText;
    [Authored] public UiSkin m_rarityFilterTextSkin;
    [Authored] public UiStyleSelector m_categoryFilterStyleSelector;
    /// <summary>The icon beside each rarity in the filter, tinted in the rarity's colour.</summary>
    [Authored] public Sprite? m_rarityFilterEntryIcon;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_rarityFilterButton.SetClickCallback(OnRarityFilterClicked);
        m_categoryFilterButton.SetClickCallback(OnCategoryFilterClicked);
        m_craftableFilterButton.SetClickCallback(OnCraftableFilterClicked);
        UpdateEventType(UiLogicEventType.GuardianGearData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        SetSlotFilterSignal.AddListener(OnSlotChosen);
        SetRarityFilterSignal.AddListener(OnRarityChosen);
        SetCategoryFilterSignal.AddListener(OnCategoryChosen);
        SetCraftableFilterSignal.AddListener(OnCraftableOptionChosen);
        SetTierFilterSignal.AddListener(OnTierChosen);
        BuildingLevelChangedSignal.AddListener(OnBuildingLevelChanged);
        m_uiDialog.EnableGuardianButton(true);
        m_uiDialog.EnableBackButton(ClosePopupFirst, useBackImage: false);
    }

    /// <summary>
    /// Mirrors AddListeners in reverse order. A signal that is added there needs its removal here,
    /// or the dialog would go on reacting after it has stopped listening.
    /// </summary>
    protected override void RemoveListeners()
    {
        m_uiDialog.EnableGuardianButton(false);
        BuildingLevelChangedSignal.RemoveListener(OnBuildingLevelChanged);
        SetTierFilterSignal.RemoveListener(OnTierChosen);
        SetCraftableFilterSignal.RemoveListener(OnCraftableOptionChosen);
        SetCategoryFilterSignal.RemoveListener(OnCategoryChosen);
        SetRarityFilterSignal.RemoveListener(OnRarityChosen);
        SetSlotFilterSignal.RemoveListener(OnSlotChosen);
        base.RemoveListeners();
    }

    void UpdateFilterTextsAndStyles()
    {
        // Invalid and, for the category, None mean that no option is chosen. The button then shows
        // the general name of its filter.
        m_rarityFilterText.Value = m_filter.Rarity == UiRarity.Invalid
            ? UiTextTools.Localize("base.crafting.crafting_book_rarity_filter") : UiTextTools.GetLocalizedRarity(m_filter.Rarity);
        m_rarityFilterTextSkin.SetStyle(GuardianGearGfxManager.GetGuardianGearRarityFilterFontStyle(m_filter.Rarity));
        m_categoryFilterText.Value = m_filter.Category == UiGuardianGearCategory.None
            ? UiTextTools.Localize("base.crafting.crafting_book_category_filter") : UiTextTools.GetGuardianGearCategoryName(m_filter.Category);
        m_categoryFilterStyleSelector.SetType(m_filter.Category == UiGuardianGearCategory.None ? UiStyleType.Default : UiStyleType.Selected);
        m_craftableFilterText.Value = UiTextTools.GetCraftableFilterOptionName(m_filter.Craftable);
    }

    /// <summary>
    /// The popup knows only indexes. FilterViewModelUtils both builds the options and converts an
    /// index back, so the two must agree on the order.
    /// </summary>
    bool OnRarityFilterClicked(UiButton button) => Open(FilterViewModelUtils.CreateRarityFilterViewModel(
        index => Choose(SetRarityFilterSignal, FilterViewModelUtils.GetRarityFromIndex(index)), m_filter.Rarity, m_rarityFilterEntryIcon));

    bool OnCategoryFilterClicked(UiButton button) => Open(FilterViewModelUtils.CreateCategoryFilterViewModel(
        index => Choose(SetCategoryFilterSignal, FilterViewModelUtils.GetCategoryFromIndex(index)), m_filter.Category));

    bool OnCraftableFilterClicked(UiButton button) => Open(FilterViewModelUtils.CreateCraftableFilterViewModel(
        index => Choose(SetCraftableFilterSignal, FilterViewModelUtils.GetCraftableOptionFromIndex(index)), m_filter.Craftable));

    /// <summary>
    /// Returns true in all cases, so that the click handlers can pass its result on.
    /// </summary>
    bool Open(FilterViewModel options)
    {
        m_filterPopup.Open(options);
        return true;
    }

    /// <summary>
    /// The shared type T keeps an option from being sent to the signal of another filter.
    /// </summary>
    void Choose<T>(Signal<T> signal, T option)
    {
        signal.Dispatch(option);
        m_filterPopup.Close();
    }

    /// <summary>The back button closes an open popup before it leaves the dialog.</summary>
    bool ClosePopupFirst(UiButton button)
    {
        // Read before Close, which may change it. The result is false if a popup was open and true
        // if there was none to close.
        bool wasOpen = m_filterPopup.m_openCloseAnimator.IsOpen;
        m_filterPopup.Close();
        return !wasOpen;
    }

    void OnSlotChosen(UiGuardianGearSlot slot)
    {
        // Choosing the current slot again keeps the selected plan and causes no refresh.
        if (slot == m_selectedSlot) return;
        // The field alone would not last: UpdateContent overwrites it with the slot in the
        // selection model.
        m_selectedSlot = SelectionModel.SelectedGuardianGearSlot = slot;
        ShowOtherPlans();
    }

    void OnRarityChosen(UiRarity rarity) => Filter(m_filter with { Rarity = rarity });
    void OnCraftableOptionChosen(UiCraftableFilterOption option) => Filter(m_filter with { Craftable = option });

    void OnCategoryChosen(UiGuardianGearCategory category)
    {
        // Stored in the model before the refresh is requested, since UpdateContent takes the
        // category from there and would otherwise bring back the old one.
        SelectionModel.SelectedGuardianGearCategory = category;
        Filter(m_filter with { Category = category });
    }

    void Filter(PlanFilter filter)
    {
        // Choosing the same option again gives an equal filter, which needs no refresh.
        if (filter == m_filter) return;
        m_filter = filter;
        ShowOtherPlans();
    }

    void ShowOtherPlans()
    {
        // The selection is dropped first, because the selected plan may be missing from the new
        // list.
        m_gearSectionView.ActiveList.m_list.ResetSelected();
        NotifyDirty();
    }

    /// <summary>
    /// The plans stay the same, so no refresh is requested. The stored tier is passed to the view
    /// model of the next one.
    /// </summary>
    void OnTierChosen(UiTier tier)
    {
        m_selectedTier = tier;
        m_gearSectionView.ActiveList.m_list.ResetSelected();
    }

    /// <summary>A new level of the forge may unlock plans.</summary>
    void OnBuildingLevelChanged(int slot)
    {
        // The number is the slot of a building, not of a piece of gear. Changes to other types of
        // building are ignored.
        if (Data.BuildingDataProvider.GetType(slot) == UiBuildingType.Forge) NotifyDirty();
    }
}
