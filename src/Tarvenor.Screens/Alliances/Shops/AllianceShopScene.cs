/*
 * Lays out the shop dialog and wires its parts into the UiAllianceShop component, which does the
 * rest at run time. The items page, the history page and the notice for a closed shop are siblings
 * in one column, and the shop switches between them. The two row builders are handed to the pooled
 * lists as templates, and each connects the pieces of a row to the entry component that later
 * fills them. Texts start empty because the components write them on update.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// <summary>Builds the alliance's shop.</summary>
[SceneBuilder("Dialog.AllianceShop")]
sealed class AllianceShopScene : FullScreenScene
{
    const float BUY = 176, AVAILABILITY = 160, PLAYER = 280;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // The bar takes its buttons from the shop's page table, so the buttons follow the order of
        // the pages and a page added there gets its button here without further work.
        dialog.m_defaultButtons = [.. UiAllianceShop.m_subScreens.Select(page => page.m_selectedActionBarItem)];
        screen.Veil(bottom: Theme.BottomBar);
        var column = screen.FullPanel(landmark: Landmark.Market).Column(name: "Shop").Flexible();
        var hint = column.Text("", Theme.Quiet, name: "Hint");
        // Both pages and the closed notice are flexible in height, so whichever is active can take
        // the space below the hint.
        var (items, history) = (column.Column(name: "Items").Flexible(height: 1), column.Column(name: "History").Flexible(height: 1));
        var closed = column.Column(name: "Closed").Flexible(height: 1);
        var why = closed.Text("", Theme.Body, Align.MiddleCenter, "Why");
        // The shop fills this text with the required level passed through MakeWhite, so its markup
        // has to be interpreted.
        why.RichText = true;
        var way = closed.Line(align: Align.MiddleCenter, name: "Way").Sized(height: Theme.FootButton)
            .Button(ButtonKind.LightBlue, UiTextTools.Localize("base.allianceshop.to_temple"), Sign.Temple, height: Theme.FootButton);
        closed.Space();
        screen.Add<UiAllianceShop>(shop =>
        {
            shop.m_dialog = dialog;
            shop.m_hint = hint;
            shop.m_shopItemList = items.PooledList<UiAllianceShopList>(ItemRow);
            shop.m_itemParent = items;
            shop.m_itemsScrollbar = Resets(shop.m_shopItemList);
            shop.m_historyParent = history;
            // The shop holds no reference to the history list itself. It reaches that page only
            // through its parent object and this scrollbar.
            shop.m_historyScrollbar = Resets(history.PooledList<UiAllianceShopHistoryList>(HistoryRow));
            shop.m_emptyScreen = closed;
            shop.m_emptyScreenText = why;
            shop.m_emptyScreenButton = way.Add<UiButton>();
        });
    }

    /// <summary>
    /// Searches the parents of the list for its scroll view, including inactive ones, so the lookup
    /// does not depend on which page is visible. A list built outside a ScrollView would leave the
    /// target null.
    /// </summary>
    static UiResetScrollbar Resets(UiPooledList list) => list.Add<UiResetScrollbar>(reset => reset.m_target = list.GetInParents<ScrollView>(inactive: true)!);

    static UiAllianceShopEntry ItemRow(SceneObject rows)
    {
        var row = rows.Row(name: "Item").SceneObject;
        var icon = row.GameIcon(Theme.Row72);
        var (name, description) = row.Pair("", "");
        // The two texts of a pair share a parent, and sizing that parent sizes name and
        // description as one block.
        name.Transform.Parent!.SceneObject.Flexible();
        var availability = row.Text("", Theme.Strong, Align.MiddleRight, "Availability");
        availability.SceneObject.Sized(width: AVAILABILITY);
        // UiAllianceShopEntry uses the Picture and Price of this button without a null check, so
        // the button needs both a glyph and a price here. Their values are overwritten once the
        // entry has found a cost.
        var buy = row.Button(ButtonKind.Green, "", price: "0", glyph: "resource/m_allianceCoin");
        buy.SceneObject.Sized(width: BUY);
        return row.Add<UiAllianceShopEntry>(entry =>
        {
            entry.m_icon = row.Add<UiItemSlot>(slot => (slot.m_icon, slot.m_name, slot.m_description) = (icon, name, description));
            entry.m_availability = availability;
            entry.m_buyLook = buy;
            entry.m_btBuy = buy.Add<UiButton>();
        });
    }

    static UiAllianceShopHistoryEntry HistoryRow(SceneObject rows)
    {
        var row = rows.Row(name: "Deed").SceneObject;
        var content = row.Line(name: "Content").Flexible();
        var face = content.Face(Theme.Row72, "avatar_1", Theme.Of(Relation.Ally));
        var (player, action) = content.Pair("", "");
        player.Transform.Parent!.SceneObject.Sized(width: PLAYER);
        var icon = content.GameIcon(Theme.Row72);
        var item = content.Text("", Theme.Heading, name: "Item");
        item.SceneObject.Flexible();
        var (date, time) = content.Pair("", "", Theme.Value, Theme.Small);
        (date.Align, time.Align) = (Align.MiddleRight, Align.MiddleRight);
        date.Transform.Parent!.SceneObject.Sized(width: AVAILABILITY);
        // Sibling of the content, not a child: the history entry shows exactly one of the two,
        // depending on whether its data has arrived.
        var loading = row.Column(0, name: "Loading").Flexible();
        loading.Box("Ghost").Sized(height: Theme.Gap).Plate(Looks.Ghost);
        return row.Add<UiAllianceShopHistoryEntry>(entry =>
        {
            entry.m_profileImage = face;
            entry.m_playerName = player;
            entry.m_action = action;
            // The slot has no description here, unlike the one in the item rows, because a history
            // row has no text for it.
            entry.m_icon = row.Add<UiItemSlot>(slot => (slot.m_icon, slot.m_name) = (icon, item));
            entry.m_date = date;
            entry.m_time = time;
            entry.m_content = content;
            entry.m_loadingIndicator = loading;
        });
    }
}
