/*
 * Shows rows, values and input fields of the interface kit in three columns of equal share. Fill
 * hands each column to one method, which stacks its samples from top to bottom. States that would
 * need a pointer are held by Pose from KitPage, while lasting properties such as Chosen or Closed
 * are set on the part itself.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Kit;

/// <summary>Rows, prices and values, and everything that one fills in.</summary>
[SceneBuilder("Gallery.KitLists")]
sealed class ListsPage() : KitPage("Rows, values, fields")
{
    protected override void Fill(SceneObject page)
    {
        var columns = page.Shares(900, Theme.Pad);
        Rows(columns.Column().Share());
        Values(columns.Column().Share());
        Fields(columns.Column().Share());
    }

    static void Rows(SceneObject column)
    {
        column.Section("Rows of 56, 72, 88 and 120");
        Row(column, Theme.Row56, "Normal");
        Pose(Row(column, Theme.Row72, "Under the mouse"), ControlState.Highlighted);
        Row(column, Theme.Row88, "Chosen").Chosen = true;
        Row(column, Theme.Row88, "New or missing").Mark = Theme.Turquoise400;
        Row(column, Theme.Row120, "Closed", closed: true);
        column.Loading();
        column.Player<Button>("avatar_5", "Neferu", "Officer, VIP 6", "182,400", "Level 14", Relation.Own, "symbol/star");
        column.Player<Button>("avatar_3", "Khalid", "[SET] Red Dunes", "176,900", "Level 11", Relation.Hostile);
    }

    /// <summary>
    /// Rows lower than 88 have room for a single heading; from 88 on the name gets a second line.
    /// Returning the part lets the caller set a pose, mark or choice on it.
    /// </summary>
    static RowPart Row(SceneObject column, float height, string name, bool closed = false)
    {
        var row = column.Row<Button>(height, name);
        row.Closed = closed;
        // The tile is closed separately from its row, and its size leaves Theme.Gap of the row's
        // height free: a row of 72 gets a tile of 72 - Gap.
        row.SceneObject.Tile(height - Theme.Gap, Art.Glyph("symbol/m_upkeep"), UiRarity.Rare).Closed = closed;
        if (height < Theme.Row88) row.SceneObject.Text(name, Theme.Heading).SceneObject.Flexible();
        else row.SceneObject.Pair(name, "One more line").First.Transform.Parent!.SceneObject.Flexible();
        return row;
    }

    static void Values(SceneObject column)
    {
        column.Section("Prices, times, values");
        var prices = column.Column(Theme.Tight, name: "Prices");
        // The second number of each price repeats the amount in KitPage's top bar, typed in by
        // hand, so change both together.
        prices.Price("resource/m_gold", "Gold").Show(9800, 23900);
        var brick = prices.Price("resource/m_brick", "Bricks");
        // 14800 against 12450 is the case that falls short, by 2350.
        brick.Show(14800, 12450);
        prices.Price("resource/m_food", "Food").Show(7680, 8120, 8320);
        prices.Time("Time").Show("2:14:09");
        prices.Time("Time").Show("1:46:40", "2:08:00");

        var stats = column.Column(0, name: "Values");
        stats.Stat("New value", "", "symbol/home").ShowNew("6,000", "6,500");
        stats.Stat("Gain", "", "symbol/power").ShowChange("19,240", "+1,850", good: true);
        // The caller says whether a change is good; it is passed beside the text and not worked
        // out from the sign.
        stats.Stat("Loss", "", "symbol/speed").ShowChange("85", "−5", good: false);

        column.Section("Progress");
        column.Bar(0.36f, Theme.Turquoise400, "2:14:09");
        column.Bar(0.52f, Theme.Gold400, "with what is added").Added = 0.2f;
        column.Bar(1, Theme.Positive, "Ready");
        column.Bar(0.7f, Theme.Gold400, thin: true);
        column.Timeline(1, ("March", "14:02"), ("Siege", "14:20"), ("Way home", "14:38"));
    }

    static void Fields(SceneObject column)
    {
        column.Section("Fields and choices");
        column.Input("Empty", Sign.Search);
        var written = column.Input();
        written.Text = "Being written";
        // The pressed state stands for a field in use, and for the opened list further below.
        Pose(written, ControlState.Pressed);
        var drops = column.Shares(Theme.Button);
        drops.Drop("By rank", "By power", "By name").SceneObject.Share();
        var open = drops.Drop("Open", "Closed");
        open.SceneObject.Share();
        Pose(open, ControlState.Pressed);
        column.Segments(1, "World", "Alliance", "Rally");
        var switches = column.Shares(40);
        switches.Toggle("On", on: true).SceneObject.Share();
        switches.Toggle("Off").SceneObject.Share();
        var checks = column.Shares(40);
        checks.Check("Checked", on: true).SceneObject.Share();
        checks.Check("Not checked").SceneObject.Share();
        var menu = column.Menu(("Profile", Sign.Player), ("Copy", Sign.Scroll));
        // Relies on the menu's first child being an entry with a Button; anything placed before it
        // would break this line.
        Pose(menu.Transform.Child(0).Get<Button>()!, ControlState.Highlighted);

        column.Section("Amounts");
        // The three numbers differ on purpose: the chosen 640 lies below the affordable 960, and
        // that below the limit of 1200.
        column.Amount(640, 1200, affordable: 960);
        var steps = column.Line();
        steps.Stepper(12, 100).SceneObject.Sized(width: 280);
        // Switched off through its control, not posed like the samples above.
        column.Slider(0.4f).Control.Interactable = false;
    }
}
