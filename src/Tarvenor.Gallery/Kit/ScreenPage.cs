/*
 * Puts together a whole screen of alliance members from the parts of the kit. Finish opens a full
 * panel on the canvas, gives its flexible left column to the list and a card of fixed width to the
 * chosen member, then adds the tabs. The list is built from s_members, while the details on the
 * right are written out by hand, so the two must be kept in step.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Gallery.Kit;

/// <summary>A full screen as it is put together from the parts: a list on the left, what is chosen in it on the right.</summary>
[SceneBuilder("Gallery.KitScreen")]
sealed class ScreenPage() : KitPage("Members of River Guard")
{
    /// <summary>
    /// The order matters: Members picks out the player's own row by index 3 and the chosen row by
    /// index 4.
    /// </summary>
    static readonly (string Name, string Second, string Power, int Level, string Rank)[] s_members =
    [
        ("Amunet", "Leader, VIP 9", "412,300", 21, "symbol/star"), ("Merit", "General, VIP 7", "388,100", 20, "symbol/star"),
        ("Bek", "General, VIP 4", "301,750", 18, "symbol/star"),
        ("Neferu", "Officer, VIP 6, that is you", "182,400", 14, "symbol/gem"), ("Isolde", "Member, VIP 2", "176,900", 14, "symbol/gem"),
        ("Tariq the Patient", "Member, VIP 3", "154,020", 13, "symbol/gem"),
        ("Senbi", "Member", "98,400", 11, "symbol/gem"), ("Oda", "Recruit", "41,200", 8, "symbol/offline"),
    ];

    protected override void Fill(SceneObject page) { }

    protected override void Finish(SceneObject canvas)
    {
        var panel = canvas.FullPanel();
        Members(panel.Column().Flexible());
        Member(panel.Card().Sized(width: Theme.Column));
        // The first argument is the index of the chosen tab, here Members. The badges below are
        // found by the same zero-based index, so 3 belongs to Members and 12 to Gifts.
        var tabs = canvas.Tabs(1, ("Overview", "action/m_allianceOverview"), ("Members", "action/m_alliances"), ("Help", "action/m_allianceHelp"),
            ("Gifts", "action/m_allianceGifts"), ("Rallies", "action/m_alliancesRally"), ("Temple", "action/m_allianceDivinePowers"));
        tabs.Badges[1].Count = 3;
        tabs.Badges[3].Count = 12;
    }

    static void Members(SceneObject column)
    {
        var tools = column.Line().Sized(height: Theme.Button);
        tools.Segments(0, "Members", "Requests").SceneObject.Flexible();
        tools.Drop("By rank", "By power", "By name").SceneObject.Sized(width: 216);
        var list = column.Scroll();
        for (int i = 0; i < s_members.Length; i++)
        {
            var (name, second, power, level, rank) = s_members[i];
            // Row 3 is the player and gets the own colour, all others count as allies. Row 4,
            // Isolde, is chosen and gets avatar_9 from 4 * 2 + 1, the same face that Member shows.
            list.Player<Button>($"avatar_{i * 2 + 1}", name, second, power, $"Level {level}", i == 3 ? Relation.Own : Relation.Ally, rank).Chosen = i == 4;
        }
    }

    static void Member(SceneObject column)
    {
        // Name, rank, level 14, power and face repeat row 4 of s_members; a change to that row or
        // to the chosen index has to be made here too.
        column.About("Isolde", "Member", "Last seen 2 hours ago", Theme.Of(Relation.Ally), about => about.Face(120, "avatar_9", Theme.Of(Relation.Ally), 14));
        var values = column.Column(0);
        values.Stat("Power", "176,900", "symbol/power");
        values.Stat("Palace", "14", "symbol/home");
        Buttons(column, ("Profile", Sign.Player), ("Write", Sign.Mail));
        Buttons(column, ("Go to the city", Sign.Pin), ("Send goods", Sign.Chest));
        Buttons(column, ("Send troops", Sign.Shield), ("Make leader", Sign.Crown));
        column.Section("Rank");
        var ranks = column.Shares(Theme.Button);
        ranks.Button(ButtonKind.DarkBlue, "Demote", Sign.Down).SceneObject.Share();
        ranks.Button(ButtonKind.Green, "Promote", Sign.Up).SceneObject.Share();
        column.Space();
        column.Line(align: Align.MiddleRight).Button(ButtonKind.Red, "Remove").SceneObject.Sized(width: 264);
    }

    /// <summary>
    /// Each call makes one line whose buttons share its width equally, so three calls with two
    /// buttons each give a grid of two columns.
    /// </summary>
    static void Buttons(SceneObject column, params (string Caption, Sign Sign)[] buttons)
    {
        var line = column.Shares(Theme.Button);
        foreach (var (caption, sign) in buttons) line.Button(ButtonKind.LightBlue, caption, sign).SceneObject.Share();
    }
}
