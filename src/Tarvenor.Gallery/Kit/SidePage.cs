/*
 * Shows the side panel for upgrading a building and, on the same canvas, the small card of a map
 * target. Finish fills the panel from top to bottom through Levels, Values and Costs, each of
 * which appends to the column it is given, so the order of the calls is the order on the screen. A
 * warning and two buttons follow, and Card fills the map card last. The figures are fixed samples
 * that agree with each other: bricks are the one cost that is not covered, and both the warning
 * and the second button are about bricks.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Kit;

/// <summary>A side panel and a card of the map, which leave the scene free.</summary>
[SceneBuilder("Gallery.KitSide")]
sealed class SidePage() : KitPage("Barracks")
{
    protected override void Fill(SceneObject page) { }

    protected override void Finish(SceneObject canvas)
    {
        var panel = canvas.SidePanel("Upgrade Barracks");
        panel.Head.Tool(Sign.Info, ButtonKind.LightBlue);
        Levels(panel.Content);
        Values(panel.Content);
        Costs(panel.Content);
        panel.Content.Banner("symbol/warning", Theme.Negative, "Not enough bricks", "Farming grounds and chests give more.");
        var foot = panel.Content.Shares(Theme.PriceButton);
        foot.Button(ButtonKind.Instant, "Finish now", null, "184", Theme.PriceButton, "resource/m_ankh").SceneObject.Share();
        foot.Button(ButtonKind.LightBlue, "Get bricks", height: Theme.PriceButton, glyph: "resource/m_brick").SceneObject.Share();
        Card(canvas.MapCard());
    }

    static void Levels(SceneObject column)
    {
        var line = column.Card().Line(24);
        line.Icon("action/m_buildingUpgrade", 88);
        // Pair hands back its texts, not the box around them, so the code climbs from the first
        // text to its parent to give that box a share of the line. Both levels then take equal
        // room on either side of the arrow.
        line.Pair("Level 10", "now", below: Theme.Label).First.Transform.Parent!.SceneObject.Share();
        line.Sign(Sign.Next, Theme.Gold400);
        line.Pair("Level 11", "next", Theme.Subtitle, Theme.Label).First.Transform.Parent!.SceneObject.Share();
    }

    static void Values(SceneObject column)
    {
        column.Section("What it improves");
        var values = column.Column(0);
        // The value is left empty because ShowNew fills in both the present value and the one
        // after the upgrade.
        values.Stat("Troops per training", "", "symbol/m_totalTroopAmount").ShowNew("1,200", "1,350");
        values.Stat("Training speed", "", "symbol/speed").ShowNew("+18 %", "+20 %");
        values.Stat("Places for troops", "", "symbol/home").ShowNew("6,000", "6,500");
        values.Stat("City power", "", "symbol/star").ShowNew("4,100", "4,620");
    }

    static void Costs(SceneObject column)
    {
        column.Section("What it costs");
        var costs = column.Column(Theme.Tight);
        var first = costs.Shares(Theme.Row56);
        // Gold is covered, 23,900 against 9,800, and is the only cost here with an earlier price,
        // 11,200; the others pass 0 for it.
        Cost(first, "resource/m_gold", "Gold", 9800, 23900, 11200);
        // Needs 14,800 and has 12,450, so 2,350 are missing. This is the shortage that the banner
        // in Finish speaks of.
        Cost(first, "resource/m_brick", "Bricks", 14800, 12450, 0);
        var second = costs.Shares(Theme.Row56);
        Cost(second, "resource/m_warScroll", "War scrolls", 40, 60, 0);
        Cost(second, "resource/m_craftingTome", "Crafting tomes", 6, 8, 0);
    }

    /// <summary>
    /// The share of the line is set on the part itself, so two costs in one line are equally wide
    /// whatever the length of their numbers.
    /// </summary>
    static void Cost(SceneObject line, string icon, string name, long need, long have, long before)
    {
        var cost = line.Price(icon, name);
        cost.SceneObject.Share();
        cost.Show(need, have, before);
    }

    static void Card(SceneObject card)
    {
        // a map never shows the side panel and the card at the same time
        card.Transform.Parent!.SceneObject.Rect!.Hang(Vector2.Zero, Vector2.Zero, Vector2.Zero, new(Theme.Pad), new(Theme.CardWidth, 320));
        // Three parts stand side by side: a picture of 120, texts that take the room left over,
        // and a column of buttons 184 wide.
        var line = card.Line(24);
        line.Icon("action/m_watchtowerModeMonsters", 120);
        var texts = line.Column(Theme.Tight).Flexible();
        texts.Text("River crocodile 6", Theme.Subtitle);
        texts.Text("Guards the ford. Weak to spears.", Theme.Small);
        var facts = texts.Shares(56);
        foreach (var (name, value) in new[] { ("Power", "18,400"), ("March", "1:40"), ("Energy", "5") })
            facts.Pair(name, value, Theme.Label, Theme.Value).First.Transform.Parent!.SceneObject.Share();
        var buttons = line.Column().Sized(width: 184);
        buttons.Button(ButtonKind.Red, "Attack");
        buttons.Button(ButtonKind.LightBlue, "Details");
    }
}
