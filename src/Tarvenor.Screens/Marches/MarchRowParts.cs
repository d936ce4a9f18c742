/*
 * Lays out the widgets of a march row and stores them in the fields of a UiMarchEntry. The framed
 * and the frameless variant differ in the object that carries the entry, but both pass through
 * FillMarch, so a widget added there appears in both. Headline, amount and destination start
 * empty; the entry writes them when it is refreshed.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Places;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Builds march rows.</summary>
static class MarchRowParts
{
    const float PICTURE = Theme.Row120 - 16, WORK = 32, TROOPS = 40;

    /// <summary>A list row.</summary>
    public static UiMarchEntry MarchRow(this SceneObject list)
    {
        var entry = list.EntryRow<UiMarchEntry>(Theme.Row120);
        entry.SceneObject.FillMarch(entry);
        return entry;
    }

    /// <summary>The same without a frame, for panels that show one march.</summary>
    public static UiMarchEntry March(this SceneObject parent)
    {
        var line = parent.Line(name: "March").Sized(height: PICTURE);
        return line.Add<UiMarchEntry>(line.FillMarch);
    }

    static void FillMarch(this SceneObject line, UiMarchEntry entry)
    {
        entry.m_marchIcon = line.Icon("march/m_marchIconArrowBlue", PICTURE);
        var texts = line.Column(4, name: "Texts").Flexible();
        var head = texts.Line(name: "Head").Sized(height: Theme.Heading.Line);
        entry.m_headline = head.Text("", Theme.Heading, name: "Headline");
        // The wording is fixed here. UiMarchEntry only switches the object on and off, so it is
        // given the object and not the text.
        var warning = head.Text(UiMarchesHelper.Localize(UiMarchesHeadline.IncomingAttack), Theme.Strong.In(Theme.Negative), name: "Under attack");
        entry.m_underAttackText = warning.SceneObject;
        head.Space();
        var troops = entry.m_troopsContainer = head.Line(Theme.Tight, name: "Troops");
        troops.Icon("march/Attack", TROOPS - Theme.Tight);
        entry.m_troops = troops.Text("", Theme.Value, Align.MiddleRight, "Amount");
        var way = texts.Line(name: "Way");
        entry.m_destination = way.Text("", Theme.Small, name: "Destination");
        entry.m_destinationMapLocationLink = way.LocationLink(withDistance: false);
        var work = texts.Line(Theme.Tight, name: "Work").Sized(height: WORK);
        entry.m_resourceIcon = work.GameIcon(WORK);
        // UiMarchEntry writes to the bar's Caption without a null check, so the bar has to be
        // built with a caption, even a blank one.
        entry.m_progressBar = work.Bar(0, Theme.Gold400, " ");
        entry.m_progressBar.SceneObject.Flexible();
    }
}
