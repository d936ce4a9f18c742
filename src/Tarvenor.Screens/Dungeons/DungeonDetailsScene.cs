/*
 * Builds a full screen with a summary of the dungeon on the left and the list of its apostates on
 * the right. Fill makes the two columns, AddSummary fills the left one, and Entry builds the one
 * row from which the list makes the others. A row consists of a header and a card with details
 * that starts hidden. The widgets are handed to UiDungeonDetailsDialog, UiDungeonDetailsList and
 * UiDungeonDetailsListEntry, which fill them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Troops;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>Builds the list of a dungeon's apostates, beside a summary of the dungeon.</summary>
[SceneBuilder("Dialog.DungeonDetails")]
sealed class DungeonDetailsScene : FullScreenScene
{
    /// <summary>
    /// APOSTATE is the size of the icons in the banner, larger than its default of 56, and LOOT
    /// that of the possible loot.
    /// </summary>
    const float APOSTATE = 96, LOOT = 72, ATTACK_WIDTH = 264;
    /// <summary>Chooses the plural of a caption.</summary>
    const int MANY = 100;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        // The top bar is set up through fields of the dialog, with stamina as its resource, which
        // is also the sign on the attack button.
        dialog.m_topBarTitle = "base.dungeons.dungeon";
        dialog.m_defaultTopBarResources = [UiResourceType.Stamina];
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Camp);
        var summary = panel.Column(name: "Dungeon").Sized(width: Theme.Column);
        var right = panel.Column(name: "Apostates").Share();
        // Shares the right column with the list. Both go to the view, which thus has the message
        // and the list at hand.
        var closed = right.Empty("action/m_watchtowerModeDungeons", UiTextTools.Localize("base.errors.15-38-headline"));
        var scroll = right.List();
        screen.Add<UiDungeonDetailsDialog>(view =>
        {
            // Runs while the view is being set up, because the summary stores its picture, task
            // text and time directly in the view's fields.
            AddSummary(summary, view);
            (view.m_list, view.m_closed) = (scroll.SceneObject, closed);
        });
        // The entry and the list component belong on the content of the scroll area; the scroll
        // area itself is passed to the list as m_parentScrollRect.
        var rows = scroll.Content!.SceneObject;
        var entry = Entry(rows);
        rows.Add<UiDungeonDetailsList>(list =>
        {
            list.m_entry = entry;
            list.m_parentScrollRect = scroll;
        });
    }

    static void AddSummary(SceneObject column, UiDungeonDetailsDialog view)
    {
        var head = column.Line(24, name: "Head");
        view.m_image = head.Box("Picture").Sized(CardFrame.PICTURE, CardFrame.PICTURE).EntityImage(CardFrame.PICTURE);
        // The first text is the fixed name, and the second shows the level through its binding, so
        // the view gets neither.
        head.Pair(UiTextTools.Localize("base.dungeons.dungeon"), "", Theme.Subtitle, Theme.Value).Second.ShowingLevel(UiWorldMapValue.DataType.DungeonLevel);
        view.m_task = column.Lines(UiTextTools.Localize("base.dungeons.dungeoninformationtext"), Theme.Quiet, most: 4);
        view.m_remainingTimeFormatter = column.Stat(UiTextTools.Localize("base.label.time_left"), "", "symbol/m_time").Value.AsTime();
        column.ApostateBanner(APOSTATE);
    }

    static UiDungeonDetailsListEntry Entry(SceneObject rows)
    {
        var entry = rows.Column(Theme.Tight, name: "Apostate");
        var row = entry.Row(name: "Header");
        var header = row.SceneObject.ApostateHeader();
        // The amount stands above its caption and is filled by the entry. The caption is fixed, so
        // it takes the plural by way of MANY, whatever the amount.
        var troops = row.SceneObject.Pair("", UiTextTools.Localize("base.dungeons.troops", count: MANY), Theme.Value, Theme.Label, Align.MiddleRight).First;
        var arrow = row.SceneObject.Sign(Sign.Next, Theme.Sand300, Theme.SmallSign);

        var details = entry.Card();
        details.Section(UiTextTools.Localize("base.label.army"));
        var army = details.RallyArmy();
        details.Section(UiTextTools.Localize("base.tooltips.POSSIBLE_APOSTATE_LOOT_REWARD_TITLE"));
        var loot = details.LootList(LOOT);
        var otherRally = details.Banner("symbol/info", Theme.Sky, UiTextTools.Localize("base.map.rally_exists"));
        var foot = details.Line(align: Align.MiddleRight, name: "Foot");
        var attack = foot.Button(ButtonKind.Red, UiTextTools.Localize("base.label.rally"), price: "0", height: Theme.PriceButton, glyph: "resource/m_stamina");
        attack.SceneObject.Sized(width: ATTACK_WIDTH);
        // Hidden in the entry from which the rows are made, so that a new row starts with only its
        // header.
        details.SetActive(false);

        return entry.Add<UiDungeonDetailsListEntry>(e =>
        {
            e.m_row = row;
            e.m_apostateHeaderBase = header;
            e.m_troopsAmountText = troops;
            e.m_arrow = arrow;
            e.m_detailsContainer = details;
            e.m_apostateArmy = army;
            e.m_possibleLootList = loot;
            e.m_hintOtherRallyAttackContainer = otherRally;
            // The entry gets the whole foot besides the button, so it can show or hide the line
            // without leaving an empty one in the card.
            e.m_attackButtonContainer = foot;
            e.m_attackButton = attack.Add<UiButton>();
        });
    }
}
