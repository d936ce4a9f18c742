/*
 * Filters the unequipped gear for one guardian and shows it in the list, with a counter, the
 * filter buttons and a text for an empty result. A change of guardian, category or slot goes
 * through Set, which marks the tab dirty; UpdateContent then filters anew and hands the result to
 * the list. Gear and guardian events lead to the same update. The view also decides which popup a
 * step back closes, and closes the popups when its listeners are removed.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Filters;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>The equipment tab of the guardian screen: the slots, and the pieces that the guardian may wear. `EquipmentParts.Equipment` builds it.</summary>
public sealed class GuardianEquipmentView : UiServerDrivenView
{
    /// <summary>
    /// Both lists are reused for every update. The scratch list takes the result of the middle
    /// filter, so that no filter reads from the list it writes to.
    /// </summary>
    readonly List<GuardianGear> m_filtered = [], m_scratch = [];
    long m_guardianId = -1;
    UiGuardianGearCategory m_category;
    UiGuardianGearSlot m_slot;

    [Inject] public RequestGuardianGearUnequippedListSignal RequestGuardianGearUnequippedListSignal { get; set; }
    [Inject] public UiGoFromGuardianViewToForgeSignal GoFromGuardianViewToForgeSignal { get; set; }

    [Authored] public GuardianEquipmentList m_list;
    [Authored] public ScrollView m_scroll;
    [Authored] public UiFilterComponent m_filterPopup;
    [Authored] public UiButton m_categoryFilterButton, m_slotFilterButton, m_forgeButton;
    [Authored] public Text m_categoryFilterText, m_slotFilterText, m_emptyText, m_counter;
    [Authored] public UiStyleSelector m_categoryFilterStyle, m_slotFilterStyle;
    [Authored] public SceneObject m_emptyContainer;
    [Authored] public GearFlights m_flights;
    [Authored] public GuardianGearInspectorView m_inspector;
    [Authored] public UiBindGearOverlay m_bindGearOverlay;
    [Authored] public UiGuardianGearSlotLockedOverlay m_lockedOverlay;

    /// <summary>The unique id of the guardian whose equipment is shown.</summary>
    public long GuardianId { get => m_guardianId; set => Set(ref m_guardianId, value); }
    /// <summary>`None` shows all categories.</summary>
    public UiGuardianGearCategory GearCategory { get => m_category; set => Set(ref m_category, value); }
    /// <summary>`Invalid` shows the gear for all slots.</summary>
    public UiGuardianGearSlot GearSlot { get => m_slot; set => Set(ref m_slot, value); }

    public void RequestEquipment()
    {
        // The tab is also marked dirty without waiting for an answer, so it shows what the model
        // holds in the meantime.
        RequestGuardianGearUnequippedListSignal.Dispatch();
        NotifyDirty();
    }

    /// <summary>Closes the topmost popup of the tab. Returns false if none was open, so that the way back can leave the screen.
    /// Escape also calls back a piece that is flying to its slot.</summary>
    public bool ClosePopup()
    {
        // Flights come before popups: if one was in progress, the key press is used up and open
        // popups stay. Other ways back skip Interrupt, because the key is tested first.
        if (Input.KeyDown(Key.Escape) && m_flights.Interrupt()) return true;
        // The chain stops at the first popup that closes, so one call takes one step back. The
        // inspector must come last, since its ClosePopup also closes the binding and salvage
        // overlays and would otherwise close two layers at once.
        if (!m_filterPopup.m_openCloseAnimator.IsOpen)
            return m_bindGearOverlay.ClosePopup() || m_lockedOverlay.ClosePopup() || m_inspector.m_salvageOverlay.Cancel() || m_inspector.ClosePopup();
        m_filterPopup.Close();
        return true;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        var gear = Data.GuardianGearDataProvider;
        // This call also fills m_filtered, so it must run before the list and the empty container
        // read it.
        bool hasNone = !FilterGearList(gear.GetUnequippedGearList());
        m_list.UpdateContent(m_filtered);
        m_emptyContainer.SetActive(m_filtered.Count == 0);
        // If five pieces suit the guardian and the filters leave none, hasNone is false and the
        // text speaks of filtered pieces. It is true if nothing suited the guardian to begin with.
        m_emptyText.Value = UiTextTools.Localize(hasNone ? "base.crafting.empty_inventory_other_empty" : "base.crafting.filtered_out_inventory_other_empty");
        // These numbers come from the whole inventory, so the filters do not change them.
        m_counter.Value = UiTextTools.FormatXofY(gear.GetInventoryCount(), gear.GetInventoryCap());
        UpdateFilterTextAndStyles();
        base.UpdateContent(updateType);
    }

    public override void OnLogin() => RequestEquipment();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_categoryFilterButton.SetClickCallback(OnCategoryFilterClicked);
        m_slotFilterButton.SetClickCallback(OnSlotFilterClicked);
        m_forgeButton.SetClickCallback(OnForgeClicked);
        // Guardian data matters as well as gear data, because the level of the guardian decides
        // which pieces are locked.
        UpdateEventType(UiLogicEventType.GuardianGearData | UiLogicEventType.GuardianData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        // The request is repeated whenever the tab starts to listen, as changes may have been
        // missed while it did not.
        RequestEquipment();
    }

    /// <summary>The popups cover the whole screen, so they are not below the tab's object.</summary>
    protected override void RemoveListeners()
    {
        m_lockedOverlay.ClosePopup();
        // This closes the binding and salvage overlays too, so they need no calls of their own.
        m_inspector.ClosePopup();
        base.RemoveListeners();
    }

    /// <summary>Returns false if the inventory has nothing for the guardian, whatever the filters.</summary>
    bool FilterGearList(IReadOnlyList<GuardianGear> inventory)
    {
        var gear = Data.GuardianGearDataProvider;
        // The result passes from m_filtered to m_scratch and back. With 12 pieces in the
        // inventory, 5 for this guardian and none in the chosen category, m_filtered ends up empty
        // but the method returns true, because hasAny is taken after the first step.
        gear.FilterGuardianGearByBoundGuardianOrUnbound(inventory, m_guardianId, m_filtered);
        bool hasAny = m_filtered.Count > 0;
        gear.FilterGuardianGearByCategory(m_filtered, m_category, m_scratch);
        gear.FilterGuardianGearBySlot(m_scratch, m_slot, m_filtered);
        return hasAny;
    }

    void UpdateFilterTextAndStyles()
    {
        bool byCategory = m_category != UiGuardianGearCategory.None, bySlot = m_slot != UiGuardianGearSlot.Invalid;
        m_categoryFilterText.Value = byCategory
            ? UiTextTools.GetGuardianGearCategoryName(m_category) : UiTextTools.Localize("base.crafting.crafting_book_category_filter");
        m_slotFilterText.Value = bySlot ? UiTextTools.GetGuardianGearSlotName(m_slot) : UiTextTools.Localize("base.guardian_gear.slot_filter_default_option");
        m_categoryFilterStyle.SetType(byCategory ? UiStyleType.Selected : UiStyleType.Default);
        m_slotFilterStyle.SetType(bySlot ? UiStyleType.Selected : UiStyleType.Default);
    }

    /// <summary>
    /// The callback runs when an option is chosen. It assigns the property and not the field, so
    /// that the list scrolls up and is filtered again; the slot filter works the same way.
    /// </summary>
    bool OnCategoryFilterClicked(UiButton button) => Open(FilterViewModelUtils.CreateCategoryFilterViewModel(index =>
    {
        GearCategory = FilterViewModelUtils.GetCategoryFromIndex(index);
        m_filterPopup.Close();
    }, m_category));

    bool OnSlotFilterClicked(UiButton button) => Open(FilterViewModelUtils.CreateSlotFilterViewModel(index =>
    {
        GearSlot = FilterViewModelUtils.GetSlotFromIndex(index);
        m_filterPopup.Close();
    }, m_slot));

    bool Open(FilterViewModel options)
    {
        m_filterPopup.Open(options);
        return true;
    }

    bool OnForgeClicked(UiButton button)
    {
        GoFromGuardianViewToForgeSignal.Dispatch(true);
        return true;
    }

    /// <summary>Scrolls the list to its top when the guardian or a filter changes.</summary>
    void Set<T>(ref T field, T value)
    {
        // Assigning the same value again leaves the scroll position alone, so callers may set the
        // guardian repeatedly.
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        m_scroll.VerticalPosition = 1;
        NotifyDirty();
    }
}
