/*
 * Puts the inventory dialog together in code and wires the finished parts to the views that run
 * it. Fill lays out the two halves and calls one helper per block; each helper creates its
 * objects, adds the view that drives them and sets that view's fields. Progress and Details are
 * built before Items, because the rows hold the progress view and the list holds the details view.
 * UiInventory is added last, since it takes what the helpers returned. Texts that depend on the
 * state of the game start blank here and are left to the views.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Inventories;

/// Builds the inventory: the items on the left, the chosen one and its purpose on the right.
[SceneBuilder("Dialog.Inventory")]
sealed class InventoryScene : DialogScene
{
    const float ROW_BUTTON = 144, PICTURE = 72, LARGE_PICTURE = 120;
    const int DESCRIPTION_LINES = 4;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Inventory";
        dialog.m_defaultTopBarResources = [UiResourceType.Gold, UiResourceType.Brick, UiResourceType.Food, UiResourceType.Ankh];
        screen.Veil(bottom: Theme.BottomBar);
        var footVeil = screen.Veil(top: Theme.CanvasHeight - Theme.BottomBar);
        var panel = screen.FullPanel();
        var left = panel.Column(name: "Items").Flexible();
        var right = panel.Card().Sized(width: Theme.Column);

        // This section and the one for resources stay in variables of their own, because
        // UiInventory is given the section objects besides the progress view inside the first.
        var progressSection = right.Column(name: "Work");
        var progress = Progress(progressSection, dialog);
        var resourceSection = right.Column(name: "Resources");
        Resources(resourceSection);
        var details = Details(right);
        var items = Items(left, progress, details);

        screen.Add<UiInventory>(u =>
        {
            (u.m_dialog, u.m_progress, u.m_progressSection, u.m_resourceSection, u.m_itemList, u.m_footVeil) = (dialog, progress, progressSection, resourceSection, items, footVeil);
            // These are the same seven tabs, in the same order, as in s_tabs of UiInventory. A
            // button listed only here would make GetItemCategory return All, so a new tab needs an
            // entry in both places.
            u.m_inventoryButtons =
            [
                UiActionButtonType.InventoryCategorySpeedUps, UiActionButtonType.InventoryCategoryChest, UiActionButtonType.InventoryCategoryResource, UiActionButtonType.InventoryCategorySpecial,
                UiActionButtonType.InventoryCategoryWar, UiActionButtonType.InventoryCategoryBoostChest, UiActionButtonType.InventoryCraftingMaterials,
            ];
        });
    }

    static UiInventoryItemList Items(SceneObject column, UiInventoryProgress progress, UiInventoryItemDetails details)
    {
        var empty = column.Empty("action/m_inventory", UiTextTools.Localize("base.label.no_items"));
        var scroll = column.List();
        // The list view sits on the content of the scroll view, and its row is built inside that
        // same object. The empty notice is created outside the scroll view, in the column.
        var list = scroll.Content!.SceneObject;
        var row = Row(list, progress);
        return list.Add<UiInventoryItemList>(l => (l.m_entry, l.m_scrollView, l.m_noItemsInfo, l.m_details) = (row, scroll, empty, details));
    }

    static UiInventoryItemEntry Row(SceneObject list, UiInventoryProgress progress)
    {
        var row = list.Row<Button>(name: "Item").SceneObject;
        var entry = row.Add<UiButton>();
        var icon = row.GameIcon(PICTURE);
        var (name, description) = row.Pair(" ", " ");
        // Pair hands back only the two texts, so the object around them is reached through the
        // parent of the name. It is made flexible, while picture and buttons have sizes of their
        // own.
        name.Transform.Parent!.SceneObject.Flexible();
        var count = row.Text("", Theme.Value, Align.MiddleRight, "Count");
        // The text must already carry a layout element, or this line throws. Its minimum width is
        // overwritten, as for the time in Progress.
        count.Get<LayoutElement>()!.MinWidth = -1;
        var use = row.Button(ButtonKind.DarkBlue, UiTextTools.Localize("base.ui.use_item_btn"));
        use.SceneObject.Sized(width: ROW_BUTTON).Name = "Use";
        // Look and click handling are two parts on one object: `use` is the look and `useButton`
        // takes the click. The entry below needs both.
        var useButton = use.Add<UiButton>(b => b.m_isSubmitButton = true);
        var buy = ItemHead.InstantButton(row, "");
        buy.SceneObject.Sized(width: ROW_BUTTON);
        var material = ItemHead.PriceButton(row, "");
        material.SceneObject.Sized(width: ROW_BUTTON).Name = "Buy material";
        // Unlike the use button, this one must already bring its UiButton. It is fetched, not
        // added, so that the multibuy view works with the button that is there.
        var materialButton = material.Get<UiButton>()!;
        var buySeveral = material.Add<UiInventoryCraftingMaterialMultibuyButton>(b => (b.m_goToButton, b.m_look) = (materialButton, material));
        var slot = row.Add<UiItemSlot>(s => (s.m_icon, s.m_name, s.m_description, s.m_itemCount, s.m_countFormat) = (icon, name, description, count, "× {0}"));
        return row.Add<UiInventoryItemEntry>(e => (e.m_progress, e.m_icon, e.m_btEntry, e.m_btUse, e.m_btUseLook, e.m_btInstant, e.m_multibuyButton) = (progress, slot, entry, useButton, use, buy, buySeveral));
    }

    static UiInventoryItemDetails Details(SceneObject column)
    {
        // The details view is added to the outer column but switches only this inner one. So it
        // hides everything it shows while nothing is chosen, without switching off its own object.
        var content = column.Column(name: "About").Flexible(height: 1);
        var head = content.Line(24, name: "Head").Sized(height: LARGE_PICTURE);
        var icon = head.GameIcon(LARGE_PICTURE);
        var texts = head.Column(0, name: "Texts").Flexible();
        var name = texts.Text(" ", Theme.Subtitle, name: "Name");
        var owned = texts.Text(" ", Theme.Small, name: "Owned");
        var description = content.Lines("", Theme.Quiet, DESCRIPTION_LINES, name: "Description");
        content.Space();
        var foot = content.Shares(Theme.PriceButton, name: "Foot");
        var buy = ItemHead.InstantButton(foot, UiTextTools.Localize("base.label.buy_one"), Theme.PriceButton);
        buy.SceneObject.Share();
        var use = foot.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.use_item_btn"), height: Theme.PriceButton);
        use.SceneObject.Share();
        var useButton = use.Add<UiButton>(b => b.m_isSubmitButton = true);
        // No count text is set, unlike in the rows: the owned amount has its own text here, which
        // the details view fills itself.
        var slot = head.Add<UiItemSlot>(s => (s.m_icon, s.m_name, s.m_description) = (icon, name, description));
        return column.Add<UiInventoryItemDetails>(d => (d.m_content, d.m_item, d.m_owned, d.m_btBuy, d.m_btUse, d.m_btUseLook) = (content, slot, owned, buy, useButton, use));
    }

    static UiInventoryProgress Progress(SceneObject section, UiDialog dialog)
    {
        section.Section(UiTextTools.Localize("base.label.use_it_for"));
        var name = section.Text(" ", Theme.Subtitle, name: "Name");
        var bar = section.Bar(0, Theme.Gold400, " ");
        // This line and the free button below are alternatives. UiInventoryProgress.Show turns on
        // one of them at most, and neither when there is no free window.
        var waiting = section.Line(Theme.Tight, name: "Waiting").Sized(height: Theme.Body.Line);
        waiting.Text(UiTextTools.Localize("base.inventory.remaining_time_until_free"), Theme.Quiet).SceneObject.Flexible();
        var until = waiting.Text("", Theme.Value, Align.MiddleRight, "Until free");
        until.Get<LayoutElement>()!.MinWidth = -1;
        var free = section.Button(ButtonKind.Green, UiTextTools.Localize("base.label.finish_free"), height: Theme.FootButton);
        var button = free.Add<UiButton>(b => b.m_isSubmitButton = true);
        return section.Add<UiInventoryProgress>(p =>
        {
            (p.m_inventoryDialog, p.m_name, p.m_progressBar, p.m_timeUntilFree) = (dialog, name, bar, until);
            (p.m_btFree, p.m_freeContainer, p.m_waitingForFreeContainer) = (button, free.SceneObject, waiting);
        });
    }

    static void Resources(SceneObject section)
    {
        // The text is looked up among inactive children too, so it is found even if its object is
        // switched off. UiInventoryResourceProgress replaces the blank with a heading for missing
        // resources or materials.
        var title = section.Section(" ").GetInChildren<Text>(inactive: true)!;
        var list = section.Column(Theme.Tight, name: "List");
        // The gold picture and blank price only give the row a shape. The row becomes the list's
        // m_entry, and SetResourceType is called on each entry that the list adds.
        var look = list.Price("resource/m_gold", " ");
        var picture = look.GetInChildren<Image>(inactive: true)!;
        var row = look.Add<UiInventoryResource>(r => (r.m_look, r.m_icon) = (look, picture));
        list.Add<UiInventoryResourceProgress>(l => (l.m_entry, l.m_title, l.m_activateGradientIndicator) = (row, title, false));
    }
}
