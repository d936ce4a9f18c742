/*
 * Assembles the equipment tab in code and wires its parts to one GuardianEquipmentView. Equipment
 * is the entry point: it builds the gear slots, the filters and the pooled inventory list inside
 * the tab, and the flights and popups on the screen around it. The private methods each build one
 * piece and fill its component's fields. The order of steps matters, because the list rows need
 * the flights, the flights need the slots and the list, and the slots need the shared locked
 * overlay.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Filters;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Builds the equipment tab of the guardian screen.</summary>
static class EquipmentParts
{
    const float SLOT = 96, EMPTY_ICON = 72, ICON = 56;
    const int SLOTS_IN_A_LINE = 3;

    /// <summary>
    /// The order is that of the cells in the grid. With three columns, the six slots make two
    /// lines: weapon, armor and helmet, then ring, amulet and trinket.
    /// </summary>
    static readonly UiGuardianGearSlot[] s_slots =
    [
        UiGuardianGearSlot.Weapon, UiGuardianGearSlot.Armor, UiGuardianGearSlot.Helmet,
        UiGuardianGearSlot.Ring, UiGuardianGearSlot.Amulet, UiGuardianGearSlot.Trinket,
    ];

    /// <param name="tab">A column at least 400 wide, with a height of its own.</param>
    /// <param name="screen">The window that the popups cover.</param>
    public static GuardianEquipmentView Equipment(this SceneObject tab, SceneObject screen)
    {
        var view = tab.Add<GuardianEquipmentView>();
        var grid = tab.Box("Slots");
        grid.Add<GridLayout>(layout =>
        {
            // Three cells take 288 of the width, and two gaps come on top. That has to fit into
            // the 400 which the tab has at least.
            layout.Cell = new(SLOT, SLOT);
            layout.Spacing = new(Theme.Gap, Theme.Tight);
            layout.ChildAlign = Align.UpperCenter;
            layout.Constraint = GridConstraint.Columns;
            layout.ConstraintCount = SLOTS_IN_A_LINE;
        });
        // Spreading into an array runs Slot once for each type. A lazy Select would build the
        // slots again whenever it is enumerated, and both the flights and the loop below use them.
        GuardianGearSlot[] slots = [.. s_slots.Select(grid.Slot)];
        view.m_counter = tab.Section(UiTextTools.Localize("base.guardian_gear.inventory"), " ").Right!;
        Filters(tab.Shares(Theme.Row56, name: "Filters"), view);
        var inventory = tab.Box("Inventory").Flexible(height: 1);
        inventory.Add<VerticalLayout>();
        // Created before the list, because the row factory hands it to each cell. Its own
        // references to the slots and the list can be set only further down, once those exist.
        var flights = screen.Flights();
        view.m_list = inventory.PooledList<GuardianEquipmentList>(rows => Row(rows, flights));
        view.m_list.m_activateGradientIndicator = false;
        // The list's scroll view is one of its parents. The search includes inactive objects, so
        // it also works while the tab is hidden.
        view.m_scroll = view.m_list.GetInParents<ScrollView>(inactive: true)!;
        Nothing(inventory, view);

        // Beside the tab, so that the list covers no gear.
        var changes = tab.ChangedBonuses().SceneObject.Free();
        changes.Add<SizeFitter>(fitter => fitter.Horizontal = SizeFit.Free);
        // Ties the list's upper right corner to the tab's upper left one and moves it left by the
        // padding and a gap. The width is fixed at CHANGES.
        changes.Rect!.Hang(new(0, 1), new(0, 1), Vector2.One, new(-Theme.Pad - Theme.Gap, 0), new(FlightParts.CHANGES, 0));

        (flights.m_slots, flights.m_list, flights.m_inventory) = (slots, view.m_list, inventory.Transform);
        view.m_flights = flights;
        view.m_lockedOverlay = screen.LockedSlot();
        // The view and all slots share one overlay, so it has to be built before this loop.
        foreach (var slot in slots) slot.m_lockedOverlay = view.m_lockedOverlay;
        view.m_inspector = screen.Inspector();
        // The inspector builds the binding popup along with itself. The view takes that same
        // instance instead of a second one.
        view.m_bindGearOverlay = view.m_inspector.m_bindOverlay;
        // Moves the flights to the last place among the screen's children, after the popups added
        // since they were created. The filter popup is built afterwards and so comes behind them
        // in the order.
        flights.Transform.SiblingIndex = screen.Transform.ChildCount - 1;
        view.m_filterPopup = screen.FilterPopup();
        return view;
    }

    static GuardianGearSlot Slot(this SceneObject line, UiGuardianGearSlot type)
    {
        const float sign = 32;
        var slot = line.Row<Button>(SLOT, $"{type}").SceneObject.Sized(SLOT, SLOT);
        // The row brings a layout that would set the children side by side. Here they lie on top
        // of each other and are placed by hand.
        slot.Get<HorizontalLayout>()!.Enabled = false;
        var empty = slot.GameIcon(EMPTY_ICON, UiIcon.DataType.CraftingBookSlot);
        Middle(empty.SceneObject, EMPTY_ICON);
        var icon = slot.GearIcon(SLOT);
        Middle(icon.SceneObject, SLOT);
        var header = icon.Add<GearHeaderComponent>(h => h.m_icon = icon);
        // The symbol sits inside a holder. The holder is what gets positioned and what the style
        // switcher receives, so that both go together.
        var padlock = slot.Icon("symbol/lock", sign).Transform.Parent!.SceneObject;
        padlock.Rect!.Hang(new(1, 0), new(1, 0), new(1, 0), new(-4, 4), new(sign));
        var border = slot.Box("Selected").Plate(new(Looks.Edge(12, 3, Theme.Turquoise400))).SceneObject;
        border.Rect!.Stretch();
        border.SetActive(false);
        var locked = slot.Add<UiStyleSwitcher>(s => s.m_selectedGameObjects = [padlock]);
        var button = slot.Add<UiButton>();
        return slot.Add<GuardianGearSlot>(s =>
        {
            s.m_slot = type;
            s.m_emptyIcon = empty;
            s.m_gearHeader = header;
            s.m_lockedStyleSwitcher = locked;
            s.m_selectedBorder = border;
            s.m_selectButton = button;
        });
    }

    /// <summary>
    /// Both filter buttons share the line. Each style is made from the text that FilterButton has
    /// just handed out, so the buttons come first.
    /// </summary>
    static void Filters(SceneObject line, GuardianEquipmentView view)
    {
        view.m_categoryFilterButton = line.FilterButton("Category Filter", out view.m_categoryFilterText);
        view.m_slotFilterButton = line.FilterButton("Slot Filter", out view.m_slotFilterText);
        view.m_categoryFilterButton.SceneObject.Share();
        view.m_slotFilterButton.SceneObject.Share();
        view.m_categoryFilterStyle = view.m_categoryFilterText.FilterStyle();
        view.m_slotFilterStyle = view.m_slotFilterText.FilterStyle();
    }

    static void Nothing(SceneObject inventory, GuardianEquipmentView view)
    {
        const float width = 384;
        const int lines = 3;
        var empty = inventory.Empty("action/m_craftingBook", " ", UiTextTools.Localize("base.crafting.go_to_forge"));
        // Taken out of the layout and stretched over the inventory, so the notice takes no room
        // from the list.
        empty.Free().Rect!.Stretch();
        view.m_emptyContainer = empty;
        view.m_emptyText = empty.GetInChildren<Text>(inactive: true)!;
        (view.m_emptyText.Wrap, view.m_emptyText.BestFit) = (true, false);
        // Room for three lines of 384 each, which suits the wrapped text, as it no longer shrinks
        // to fit.
        view.m_emptyText.SceneObject.Sized(width, lines * Theme.Quiet.Line);
        view.m_forgeButton = empty.GetInChildren<Button>(inactive: true)!.Add<UiButton>();
    }

    static GuardianEquipmentEntry Row(SceneObject rows, GearFlights flights)
    {
        // The height holds two pieces of Row72 and the one space between them. The column stacks
        // the pair, so left is the upper piece and right the lower.
        var row = rows.Column(Theme.Tight, name: "Pair").Sized(height: 2 * Theme.Row72 + Theme.Tight);
        var (left, right) = (Cell(row, flights), Cell(row, flights));
        return row.Add<GuardianEquipmentEntry>(entry => (entry.m_left, entry.m_right) = (left, right));
    }

    static GuardianEquipmentEntryComponent Cell(SceneObject row, GearFlights flights)
    {
        var look = row.Row<Button>(Theme.Row72, "Piece");
        var o = look.SceneObject;
        var visibility = o.Add<CanvasGroup>();
        var header = o.GearHeader(ICON, Theme.Value);
        var disabled = o.DisabledGearHeader(ICON);
        // Both forms of the header are built into the cell and can each fill its width. The cell
        // component holds both.
        foreach (var part in new[] { header.SceneObject, disabled.SceneObject }) part.Flexible();
        var button = o.Add<UiButton>();
        return o.Add<GuardianEquipmentEntryComponent>(cell =>
        {
            cell.m_header = header;
            cell.m_disabledHeader = disabled;
            cell.m_button = button;
            cell.m_row = look;
            cell.m_visibility = visibility;
            cell.m_flights = flights;
        });
    }

    /// <summary>
    /// Anchors and pivot at 0.5 with no offset keep the object centred, whatever the size of its
    /// parent.
    /// </summary>
    static void Middle(SceneObject o, float size) => o.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(size));
}
