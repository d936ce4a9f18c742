/*
 * Assembles the screen that the city temples and the alliance temple share; the type argument of
 * `Temple` picks the view that drives it. `Temple` builds the tree's card and the power's column
 * first and wires them into that view last. The tree is a fixed pool of rows and tiles over one
 * connector mesh, placed with the measures of `TreeLayout`. `PowerTile` also serves the column,
 * which shows the same tile without name or button.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;
using static Tarvenor.Ui.Screens.Temples.TreeLayout;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Builds the screen of a temple: the tree on the left, the selected power on the right.</summary>
static class TempleParts
{
    /// <summary>The tree's view is less than four rows high, so it touches at most five.</summary>
    const int POOLED_ROWS = 5;
    const float NEIGHBOUR = 240, MARKER = 32;

    public static T Temple<T>(this SceneObject screen, UiDialog dialog, bool tabs) where T : UiTemple, new()
    {
        // Tabs live in the bottom bar, so with tabs the bar stays and the veil leaves its height
        // free.
        dialog.m_hideBottomBar = !tabs;
        screen.Veil(bottom: tabs ? Theme.BottomBar : 0);
        var panel = screen.FullPanel(tabs, Landmark.Sphinx);
        var left = panel.Card().Flexible();
        left.Add<TouchSwipeView>();
        var head = left.Line(name: "Trees");
        var previous = Neighbour(head, Sign.Back, "Previous tree");
        var level = head.Text("", Theme.Subtitle, Align.MiddleCenter, "Level");
        level.SceneObject.Flexible();
        var next = Neighbour(head, Sign.Next, "Next tree");
        // Moves the arrow behind the label, so that it points outwards at the right end of the
        // head.
        next.Get<ButtonPart>()!.Sign!.Transform.SiblingIndex = 1;
        var tree = Tree(left);
        var details = panel.PowerColumn(dialog, out var tools);
        var levels = tools.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        return screen.Add<T>(temple =>
        {
            temple.m_dialog = dialog;
            temple.m_divinePowerList = tree;
            temple.m_details = details;
            temple.m_btSwipeLeft = previous;
            temple.m_btSwipeRight = next;
            temple.m_btLevels = levels;
            temple.m_level = level;
            temple.m_frame = left.Get<Plate>()!;
        });
    }

    /// <summary>Adds the picture of a power to an object and makes that object its tile.</summary>
    public static UiDivinePowerRowEntry PowerTile(this SceneObject place, float size)
    {
        var look = place.Power(size, "power/war_damage", Theme.Sky);
        // The level pill covers the lower corners.
        look.Lock.Transform.Parent!.SceneObject.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(4, 4), new(MARKER));
        var icon = look.Picture.Add<UiIcon>(picture =>
        {
            picture.m_image = look.Picture;
            picture.m_dataType = UiIcon.DataType.DivinePower;
        });
        var favorite = Marker(look.SceneObject, "symbol/star");
        var donated = Marker(look.SceneObject, "symbol/check");
        return place.Add<UiDivinePowerRowEntry>(tile =>
        {
            tile.m_look = look;
            tile.m_icon = icon;
            tile.m_favoriteIndicator = favorite;
            tile.m_fullyDonatedIndicator = donated;
        });
    }

    static UiButton Neighbour(SceneObject head, Sign sign, string name)
    {
        var look = head.Button(ButtonKind.DarkBlue, " ", sign);
        look.SceneObject.Sized(width: NEIGHBOUR).Name = name;
        look.Add<UiBrowseMark>();
        return look.Add<UiButton>();
    }

    static UiDivinePowerList Tree(SceneObject card)
    {
        var content = card.Scroll();
        // Starts without height; the list receives the object together with its rows. Rows hang
        // from its top edge, so a change of height does not shift them against it.
        var tree = content.Box("Tree").Sized(height: 0);
        // Created before the rows, so the lines are drawn beneath the tiles. It is no pointer
        // target and cannot take their clicks.
        var connectors = tree.Box("Connectors").Add<UiDivinePowerConnectors>(lines => lines.PointerTarget = false);
        UiDivinePowerEntry[] rows = [.. Enumerable.Range(0, POOLED_ROWS).Select(_ => Row(tree))];
        return card.Add<UiDivinePowerList>(list =>
        {
            list.m_scroll = content.GetInParents<ScrollView>(inactive: true)!;
            list.m_tree = tree;
            list.m_connectors = connectors;
            list.m_rows = rows;
        });
    }

    static UiDivinePowerEntry Row(SceneObject tree)
    {
        var row = tree.Box("Row");
        // Spans the tree's full width, `ROW` high, starting at its top edge.
        row.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, new(0, ROW));
        // Four tiles in each of five rows make 20 tiles, however many powers the tree has.
        UiDivinePowerRowEntry[] tiles = [.. Enumerable.Range(0, COLUMNS).Select(_ => TreeTile(row))];
        return row.Add<UiDivinePowerEntry>(entry => entry.m_tiles = tiles);
    }

    static UiDivinePowerRowEntry TreeTile(SceneObject row)
    {
        var place = row.Box("Tile");
        // Tiles start hidden, so a row with fewer than four powers shows no empty ones.
        place.SetActive(false);
        place.Add<EmptyGraphic>();
        place.Add<Button>();
        var tile = place.PowerTile(TILE);
        // The picture reaches from 8 to 8 + 112 = 120 below the row's top, which leaves 14 above
        // the name at 134.
        tile.m_look.SceneObject.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -TILE_TOP), new(TILE));
        tile.m_name = place.Lines("", Theme.Strong, 2, Align.UpperCenter, "Name");
        // Two lines have to fit into the 46 between the name's top at 134 and the connector's
        // start at 180.
        tile.m_name.SceneObject.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -NAME_TOP), new(-Theme.Tight, 2 * Theme.Strong.Line));
        tile.m_button = place.Add<UiButton>();
        return tile;
    }

    /// <summary>
    /// Hangs a hidden icon at the upper left corner, 4 beyond the edge both ways. The icon's parent
    /// is what gets placed and toggled, so the whole marker goes with it.
    /// </summary>
    static SceneObject Marker(SceneObject on, string icon)
    {
        var marker = on.Icon(icon, MARKER).Transform.Parent!.SceneObject;
        marker.Rect!.Hang(new(0, 1), new(0, 1), new(0, 1), new(-4, 4), new(MARKER));
        marker.SetActive(false);
        return marker;
    }
}
