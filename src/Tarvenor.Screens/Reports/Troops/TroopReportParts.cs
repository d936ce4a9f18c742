/*
 * Creates the widgets of the troop tables and hands them to the view components, which fill them
 * later. ArmyStats builds the totals of a side, TroopSection and SpySection the troops of one
 * participant, and PartiesDetails the comparison of both sides. Repeated parts are built once as a
 * template, which the component or its UiList uses for further entries. Captions and numbers are
 * created separately and line up only because they follow the same order and use the same widths.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Reports.Participants;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>Builds the tables of troops in reports.</summary>
static class TroopReportParts
{
    /// <summary>
    /// Height of a row, size of its icon and width of a number column. Captions and cells both use
    /// NUMBER, so they stay aligned when it changes.
    /// </summary>
    const float LINE = 48, ICON = 40, NUMBER = 84;
    /// <summary>The column with the longest captions.</summary>
    const float SURVIVED = 96;
    /// <summary>The two columns of a side.</summary>
    const float SIDE = 2 * NUMBER + Theme.Tight;

    /// <summary>A row with a name and a value.</summary>
    public static T TextEntry<T>(this SceneObject column, string key = "") where T : UiReportTextEntry, new()
    {
        // An empty key is not looked up; the caption is then a single blank.
        var stat = column.Stat(key == "" ? " " : ReportTexts.Get(key), "");
        return stat.Add<T>(entry => (entry.m_key, entry.m_value) = (stat.Label, stat.Value));
    }

    public static UiReportPartyArmyStats ArmyStats(this SceneObject card)
    {
        var stats = card.Column(0, name: "Army");
        // Lies outside the values column, so hiding that container leaves the condition visible.
        var condition = stats.TextEntry<UiReportTextEntry>();
        var values = stats.Column(0, name: "Values");
        return stats.Add<UiReportPartyArmyStats>(army =>
        {
            army.m_winningConditionValue = condition;
            army.m_armyValueContainer = values;
            army.m_victoryPoints = values.TextEntry<UiReportTextEntry>("victory_points");
            army.m_battleMemberCount = values.TextEntry<UiReportTextEntry>("Members");
            army.m_troopsTotal = values.TextEntry<UiReportTextEntry>("Total");
            army.m_kills = values.TextEntry<UiReportTextEntry>("Kills");
            army.m_troopsDead = values.TextEntry<UiReportTextEntry>("Killed");
            army.m_troopsInjured = values.TextEntry<UiReportTextEntry>("Injured");
            army.m_troopsSurvived = values.TextEntry<UiReportTextEntry>("Survived");
            army.m_troopsCreatedUndeads = values.TextEntry<UiReportTextEntry>("Raised");
            // Built without a key, so its caption starts out blank.
            army.m_troopsLost = values.TextEntry<UiReportTextEntry>();
        });
    }

    /// <summary>The troops of a participant, with a header line for the columns.</summary>
    public static T TroopSection<T>(this SceneObject card) where T : UiReportParticipantTroops, new()
    {
        var section = card.Column(Theme.Tight, name: "Troops");
        var headline = section.Text("", Theme.Heading, name: "Headline");
        // The exact type is compared, so a derived class such as UiReportParticipantSpyTroops gets
        // a single amount in the header in place of the four captions.
        var list = TroopList(section, hasFought: typeof(T) == typeof(UiReportParticipantTroops));
        return section.Add<T>(troops => (troops.m_headline, troops.m_lists) = (headline, list));
    }

    public static UiReportParticipantSpyTroops SpySection(this SceneObject card)
    {
        var section = card.TroopSection<UiReportParticipantSpyTroops>();
        section.m_totalAmount = section.SceneObject.Text("", Theme.Value, name: "Total");
        // The new text is appended last, after the headline and the list. Index 1 moves it between
        // them, which gives Headline, Total, List.
        section.m_totalAmount.Transform.SiblingIndex = 1;
        return section;
    }

    static UiReportParticipantTroopList TroopList(SceneObject section, bool hasFought)
    {
        var list = section.Column(0, name: "List");
        // The template stays inactive. UiReportParticipantTroops clones it and activates the
        // clones it needs.
        list.SetActive(false);
        var header = list.Line(Theme.Tight, name: "Header").Sized(height: LINE);
        var type = header.Text("", Theme.Strong.In(Theme.Gold400), name: "Attribute");
        // Takes the width that is left, which pushes the columns of numbers to the right edge, as
        // the name does in each row.
        type.SceneObject.Flexible();
        var amount = header.Text("", Theme.Strong, Align.MiddleRight, "Amount");
        if (hasFought)
        {
            // Hidden but still created, because UiReportParticipantTroopList writes to it in
            // either case.
            amount.SceneObject.SetActive(false);
            // Same order as the four numbers of the row below. A change here needs the same change
            // there.
            foreach (string key in new[] { "Total", "Survived", "Injured", "Killed" }) Caption(header, key);
        }
        var rows = list.Column(0, name: "Rows");
        var row = Line(rows, out var icon, out var name);
        // The four numbers exist even for reports without a fight; the entry itself then hides the
        // last three.
        var entry = row.Add<UiReportParticipantTroopListEntry>(e =>
        {
            (e.m_icon, e.m_type) = (icon, name);
            e.m_total = Number(row);
            e.m_survived = Number(row, SURVIVED);
            e.m_wounded = Number(row);
            e.m_dead = Number(row);
        });
        // The row just built serves as the pattern for the list's entries.
        var entries = rows.Add<UiList>(l => l.m_entry = entry);
        return list.Add<UiReportParticipantTroopList>(l =>
        {
            l.m_header = header;
            (l.m_type, l.m_amount) = (type, amount);
            l.m_rows = entries;
        });
    }

    public static UiReportPartiesDetails PartiesDetails(this SceneObject parent)
    {
        var module = parent.Column(name: "Details");
        var card = module.Card();
        var troops = TroopDetails(card);
        var elements = Elements(card);
        return module.Add<UiReportPartiesDetails>(details => (details.m_troopDetails, details.m_elementals) = (troops, elements));
    }

    static UiReportPartiesTroopDetails TroopDetails(SceneObject card)
    {
        var table = card.Column(Theme.Tight, name: "Troops");
        var head = table.Line(Theme.Tight, name: "Sides");
        // Fills the place above the names, so that the two roles stand over their numbers.
        head.Space();
        // A role is as wide as two number columns with the gap between them: 2 * 84 = 168, plus
        // Theme.Tight.
        var (left, right) = (head.RoleOfColumn(SIDE), head.RoleOfColumn(SIDE));
        var section = table.Column(0, name: "Attribute");
        // Off because it is the template for the sections of the attributes.
        section.SetActive(false);
        var header = section.Line(Theme.Tight, name: "Header").Sized(height: LINE);
        var attribute = header.Text("", Theme.Strong.In(Theme.Gold400), name: "Attribute");
        attribute.SceneObject.Flexible();
        // Total and killed of the left side, then the same pair for the right.
        foreach (string key in new[] { "Total", "Killed", "Total", "Killed" }) Caption(header, key);
        var rows = section.Column(0, name: "Rows");
        var row = Line(rows, out var icon, out var name);
        // Each call of Number appends a cell, and tuples are evaluated from left to right.
        // Reordering the elements would therefore move the columns away from their captions.
        var entry = row.Add<UiReportPartiesTroopDetailsEntry>(e =>
        {
            (e.m_icon, e.m_id) = (icon, name);
            (e.m_leftTotal, e.m_leftLost) = (Number(row), Number(row));
            (e.m_rightTotal, e.m_rightLost) = (Number(row), Number(row));
        });
        var list = rows.Add<UiList>(l => l.m_entry = entry);
        // Sits on the section itself, so that the template includes both header and rows.
        var template = section.Add<UiReportPartiesTroopsByAttribute>(s => (s.m_attribute, s.m_troopList) = (attribute, list));
        return table.Add<UiReportPartiesTroopDetails>(details =>
        {
            (details.m_roleLeft, details.m_roleRight) = (left, right);
            details.m_troopsByAttribute = template;
        });
    }

    static UiReportPartiesElementalList Elements(SceneObject card)
    {
        // The heading lies outside the rows, so the list gets its own reference to it.
        var header = card.Section(ReportTexts.Get("elements")).SceneObject;
        var rows = card.Column(0, name: "Elements");
        // The title is part of the block and thus belongs to each entry, unlike the troop tables
        // with one header above their rows.
        var block = rows.Column(0, name: "Element");
        var title = block.Text("", Theme.Strong.In(Theme.Gold400), name: "Title");
        var row = block.Line(Theme.Tight, name: "Values").Sized(height: LINE);
        var type = row.Text("", Theme.Body, name: "Element");
        type.SceneObject.Flexible();
        // One value per side, each as wide as two number columns: 2 * 84 = 168. The left one is
        // created first and so comes first in the line.
        var entry = block.Add<UiReportPartiesElementalListEntry>(e =>
        {
            (e.m_damageOrProtection, e.m_type) = (title, type);
            (e.m_valueLeft, e.m_valueRight) = (Number(row, width: 2 * NUMBER), Number(row, width: 2 * NUMBER));
        });
        return rows.Add<UiReportPartiesElementalList>(l => (l.m_entry, l.m_header) = (entry, header));
    }

    /// <summary>
    /// The common start of a row in both troop tables. The caller appends its numbers afterwards,
    /// to the right of the flexible name.
    /// </summary>
    static SceneObject Line(SceneObject rows, out UiIcon icon, out Text name)
    {
        var row = rows.Line(Theme.Tight, name: "Kind").Sized(height: LINE);
        icon = row.GameIcon(ICON);
        name = row.Lines("", Theme.Small.In(Theme.Sand100), align: Align.MiddleLeft, name: "Name");
        name.SceneObject.Flexible();
        return row;
    }

    /// <summary>The header of a column of numbers.</summary>
    static void Caption(SceneObject header, string key) =>
        header.Lines(ReportTexts.Get(key), Theme.Label, align: Align.MiddleRight, name: "Caption")
            .SceneObject.Sized(width: key == "Survived" ? SURVIVED : NUMBER);

    /// <summary>
    /// The width has to equal that of the caption above, so the survivors' column needs SURVIVED
    /// passed in.
    /// </summary>
    static Text Number(SceneObject row, float width = NUMBER)
    {
        var text = row.Text("", Theme.Value, Align.MiddleRight, "Number");
        text.SceneObject.Sized(width: width);
        return text;
    }
}
