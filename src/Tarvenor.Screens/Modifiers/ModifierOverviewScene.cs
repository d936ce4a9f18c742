/*
 * Builds the objects of the bonus dialog and wires their fields; the data comes later, when the
 * views update themselves. Fill creates the scrolling list with one category as its entry pattern,
 * and that category holds one row as the pattern of its own list. Rows get a reference to the
 * overview list, which passes the chosen bonus on to the details card. The block of sacrifice
 * boosts is built once, beside the list, and handed to the category.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Modifiers;

/// <summary>Builds the overview of all bonuses: the list on the left, and the sources of the chosen one on the right.</summary>
[SceneBuilder("Dialog.Modifiers")]
sealed class ModifierOverviewScene : FullScreenScene
{
    /// <summary>
    /// Shared by category headlines and bonus rows, so that their pictures have the same size.
    /// </summary>
    const float SMALL_PICTURE = 40;

    protected override void Fill(SceneObject screen, UiDialog dialog)
    {
        dialog.m_topBarTitle = "base.title.Modifiers";
        dialog.m_hideBottomBar = true;
        screen.Veil();
        var panel = screen.FullPanel(tabs: false, Landmark.Sphinx);
        var scroll = panel.Column(name: "Bonuses").Flexible().List(Theme.Pad);
        var rows = scroll.Content!.SceneObject;
        // The list sits on the scroll's content object, the same one the category is built in.
        var list = rows.Add<UiModifierOverviewList>();
        list.m_parentScrollRect = scroll;
        // SacrificeBoosts runs before Category, as its result is an argument. The block hangs on
        // the screen and not inside the category pattern, so there is one block and not one for
        // each category.
        list.m_entry = Category(rows, list, SacrificeBoosts(screen));
        // The list needs m_details before its first update, because that update chooses a row and
        // shows it there.
        list.m_details = Details(panel.Card().Sized(width: Theme.Column));
    }

    static UiModifierOverviewCategory Category(SceneObject rows, UiModifierOverviewList overview, SceneObject sacrificeBoosts)
    {
        var section = rows.Column(Theme.Tight, name: "Category");
        var head = section.Line(12, name: "Headline");
        var picture = head.Icon("resource/m_gold", SMALL_PICTURE);
        var title = head.Text("", Theme.Subtitle, name: "Title");
        head.Box("Line").Sized(0, 2).Flexible().Plate(Looks.SectionLine);
        var bonuses = section.Column(Theme.Tight, name: "Rows");
        // Built inside the object that gets the UiClonableList below, which takes this row as its
        // m_entry.
        var row = Row(bonuses, overview);
        var special = section.Column(name: "Special content");
        return section.Add<UiModifierOverviewCategory>(c =>
        {
            c.m_titleLbl = title;
            c.m_categoryImage = picture;
            c.m_staticModifierEntryList = bonuses.Add<UiClonableList>(l => l.m_entry = row);
            c.m_specialContentParent = special.Rect!;
            c.m_sacrificeBoosts = sacrificeBoosts;
        });
    }

    static UiModifierOverviewCategoryModifierEntry Row(SceneObject rows, UiModifierOverviewList overview)
    {
        var entry = rows.EntryRow<UiModifierOverviewCategoryModifierEntry>(Theme.Row56);
        var o = entry.SceneObject;
        // The row sits in the list of its category but reports clicks to the overview, where the
        // choice is kept.
        entry.m_overview = overview;
        entry.m_icon = o.GameIcon(SMALL_PICTURE, UiIcon.DataType.Modifier);
        entry.m_modifierName = o.Text("", Theme.Body, name: "Name");
        entry.m_sources = o.Text("", Theme.Label, Align.MiddleRight, "Sources");
        entry.m_sources.SceneObject.Share().Add<GiveWay>();
        // Rows and the details card use the same value builder, so both show a bonus in the same
        // way and differ in text style.
        entry.m_value = UiModifierEntryValue.Build(o, Theme.Value);
        return entry;
    }

    static SceneObject SacrificeBoosts(SceneObject screen)
    {
        var content = screen.Column(name: "Sacrifice boosts");
        // Stays hidden until a category with ContentType SacrificeBoosts takes it in and switches
        // it on.
        content.SetActive(false);
        // Not a recursion: called on a SceneObject, the name means another method than the static
        // one around it.
        content.SacrificeBoosts();
        return content;
    }

    static UiModifierDetails Details(SceneObject card)
    {
        const int lines = 3;
        var details = card.Add<UiModifierDetails>();
        var about = card.Line(name: "About");
        details.m_icon = about.GameIcon(Theme.Row120, UiIcon.DataType.Modifier);
        var texts = about.Column(0, name: "Texts").Flexible();
        details.m_name = texts.Text("", Theme.Subtitle, name: "Name");
        details.m_value = UiModifierEntryValue.Build(texts.Line(name: "Total"), Theme.Heading);
        details.m_description = card.Lines("", Theme.Quiet, lines, name: "Description");
        card.Section(UiTextTools.Localize("base.modifiers.sources"));
        // The text is fixed here, and the view keeps just the object, since it does no more than
        // show or hide it.
        details.m_noSources = card.Lines(UiTextTools.Localize("base.modifiers.no_sources"), Theme.Quiet, lines).SceneObject;
        var rows = card.Scroll(Theme.Tight);
        // ModifierSourceRow and UiListEntry sit on the same object, which lets UiModifierDetails
        // get the row from the entry that AddEntry returns.
        var entry = ModifierSourceRow.Build(rows).Add<UiListEntry>();
        details.m_sources = rows.Add<UiList>(l => l.m_entry = entry);
        return details;
    }
}
