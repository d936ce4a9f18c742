/*
 * Shows the small parts of the kit in three equal columns: items and powers, messages, and people.
 * Fill makes the columns and hands each to one method, which appends its parts from top to bottom.
 * Finish adds the tabs to the canvas. Special states such as chosen, closed or in progress are set
 * on the part that the call returns, after it has been made.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Kit;

/// <summary>Things, powers and people, and messages.</summary>
[SceneBuilder("Gallery.KitThings")]
sealed class ThingsPage() : KitPage("Things, people, messages")
{
    /// <summary>
    /// Shared by items and powers, so that both lines have tiles of one size.
    /// </summary>
    const float Tile = 72;

    protected override void Fill(SceneObject page)
    {
        var columns = page.Shares(800, Theme.Pad);
        Things(columns.Column().Share());
        Messages(columns.Column().Share());
        People(columns.Column().Share());
    }

    protected override void Finish(SceneObject canvas)
    {
        // Index 1 is the chosen tab, which its caption says too. It also gets a badge, so a badge
        // can be seen on a chosen tab and on a plain one.
        var tabs = canvas.Tabs(1, ("Tab", "action/m_alliances"), ("Chosen", "action/m_inventory"), ("Tab", "action/m_affairs"), ("Tab", "action/m_mails"));
        tabs.Badges[1].Count = 3;
        tabs.Badges[2].Count = 12;
    }

    static void Things(SceneObject column)
    {
        column.Section("Items and powers");
        var items = column.Line();
        (string Picture, string Amount)[] things =
        [
            ("symbol/m_upkeep", "9,999"), ("symbol/speed", "12"), ("symbol/m_healPositive", "3"), ("symbol/gem", ""), ("symbol/star", "1"),
        ];
        // The rarity follows from the position: the five items get the enum values 1 to 5, and 0
        // is left out. A sixth item would need a sixth value. The gem has an empty amount, to show
        // a tile without a number.
        for (int i = 0; i < things.Length; i++) items.Tile(Tile, Art.Glyph(things[i].Picture), (UiRarity)(i + 1), things[i].Amount);

        var powers = column.Line(padding: new(0, 0, Theme.Tight, Theme.Tight));
        // The same tile twice, once chosen and once closed, so that the two states can be
        // compared.
        powers.Tile(Tile, Art.Glyph("symbol/star"), UiRarity.Rare).Chosen = true;
        powers.Tile(Tile, Art.Glyph("symbol/parade"), UiRarity.Epic).Closed = true;
        powers.Power(Tile, "action/m_buildingUpgrade", Theme.Gold400);
        powers.Power(Tile, "action/m_buildingCreate", Theme.Sky, "4 / 10").ShowProgress(0.6f);
        powers.Power(Tile, "action/m_allianceSkills", Theme.Sky, "2 / 5").Chosen = true;

        column.Thing(Art.Glyph("symbol/speed"), UiRarity.Uncommon, "Speed-up 1 h", "Uncommon", "You own 12");
        column.Lines("Takes one hour off a building, a training or a research that is running.", Theme.Quiet, most: 3);
    }

    static void Messages(SceneObject column)
    {
        column.Section("Messages");
        var banners = column.Column(Theme.Tight);
        banners.Banner("symbol/warning", Theme.Negative, "Not enough bricks", "Farming grounds give more.");
        banners.Banner("symbol/lock", Theme.Warning, "Needs Palace level 12", "Your palace has level 11.");
        // Has no second text, unlike the two banners above, and so shows the short form.
        banners.Banner("symbol/check", Theme.Positive, "Your army is stronger.");
        column.Bubble("avatar_2", "Merit", "The shrine is ours until sunset!", "14:22", Relation.Ally);
        column.Bubble("avatar_5", "Neferu", "Well fought.", "14:23", Relation.Own);
    }

    static void People(SceneObject column)
    {
        column.Section("Faces");
        var faces = column.Line(Theme.Tight);
        Relation[] relations = [Relation.Own, Relation.Ally, Relation.Hostile, Relation.Neutral];
        // The first face is the odd one out, with a gold frame and level 14; the others pass level
        // 0. Their colours go round the four relations by i % 4, so faces 1 to 6 are ally,
        // hostile, neutral, own, ally, hostile. The pictures are avatar_1, avatar_4 and so on up
        // to avatar_19.
        for (int i = 0; i < 7; i++) faces.Face(Theme.Row72, $"avatar_{i * 3 + 1}", i == 0 ? Theme.Gold400 : Theme.Of(relations[i % 4]), i == 0 ? 14 : 0);
        column.Box("Gap").Sized(height: Theme.Tight);
        column.Tooltip("War scrolls", "Monsters and dungeons give them.");
        column.Box("Gap").Sized(height: Theme.Tight);
        var hero = column.Hero(null, Theme.Gold400);
        hero.Text("Guardian", Theme.Strong.In(Theme.Gold400));
        hero.Text("Sand lion 12", Theme.Subtitle);
        hero.Text("Hero band", Theme.Small);
    }
}
