/*
 * Builds two kinds of bonus list and the popup that explains a bonus. ModifierRows and
 * ModifierCards each pass ModifierList a function that builds one entry, and ModifierList creates
 * the pooled list and connects it to the scroll view around it. SkillBreakdown has to be called
 * before ModifierCards, because each card stores the overlay that it returns. Parts are created
 * first and then stored in the fields of a component, as in the other builders of this namespace.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Builds the lists of a guardian's bonuses, and the popup that explains a bonus.</summary>
static class ModifierParts
{
    /// <summary>
    /// ICON is the size of the bonus icon in rows and cards alike. CARD is the size given to a row
    /// of two cards.
    /// </summary>
    const float ICON = 40, CARD = 128;

    /// <summary>A scrolling list with a row for each bonus of the selected guardian. It takes the free height of a column.</summary>
    public static UiSingleEntryModifierList ModifierRows(this SceneObject column) => column.ModifierList<UiSingleEntryModifierList>(rows =>
    {
        var entry = rows.EntryRow<UiModifierSingleEntry>(Theme.Row56);
        var row = entry.SceneObject;
        var icon = row.GameIcon(ICON, UiIcon.DataType.Modifier);
        var name = row.Text("", Theme.Body, name: "Name");
        name.SceneObject.Flexible();
        var value = row.Text("", Theme.Value.In(Theme.Positive), Align.MiddleRight, "Value");
        var locked = row.Sign(Sign.Lock, Theme.Mist400, Theme.SmallSign).SceneObject;
        // The row's own button belongs to the list entry, so the bonus has one of its own above it.
        var face = row.Box("Explanation").Free();
        // The box has no picture of its own, so this graphic gives the button an area that can
        // take the click.
        face.Add<EmptyGraphic>();
        face.Add<Button>();
        // Two components work together here: the outer one sits on the row and is returned to the
        // list, while this one sits on the box above the row and holds the parts that show the
        // bonus.
        entry.m_entry = face.Add<UiBaseModifierEntry>(e =>
        {
            e.m_button = face.Add<UiButton>();
            e.m_icon = icon;
            e.m_name = name;
            e.m_value = value;
            e.m_lock = locked;
        });
        return entry;
    });

    /// <summary>A scrolling list with two cards in each row. A click on a card opens the explanation.</summary>
    public static UiDoubleEntryModifierList ModifierCards(this SceneObject column, UiGuardianSkillBreakdownOverlay explanation) =>
        column.ModifierList<UiDoubleEntryModifierList>(rows =>
        {
            // One list entry is a row of two cards, so five bonuses need three rows and leave one
            // card over. Each card has an empty box for that case.
            var row = rows.Shares(CARD, Theme.Tight, "Bonuses");
            var left = Card(row, explanation);
            var right = Card(row, explanation);
            return row.Add<UiModifierDoubleEntry>(e => (e.m_entryLeft, e.m_entryRight) = (left, right));
        });

    /// <summary>
    /// The caller chooses the type of list and supplies the function that builds an entry. The list
    /// component itself is created by PooledList.
    /// </summary>
    static T ModifierList<T>(this SceneObject column, Func<SceneObject, UiListEntry> template) where T : UiBaseModifierList, new()
    {
        var list = column.PooledList<T>(template);
        // Searches upwards from the new list, including inactive objects, so the scroll view is
        // found even while the screen is switched off.
        list.m_scrollRect = list.GetInParents<ScrollView>(inactive: true);
        return list;
    }

    static UiSkillTabModifierEntry Card(SceneObject row, UiGuardianSkillBreakdownOverlay explanation)
    {
        var card = row.Box("Card").Share();
        card.Plate(Looks.Row, stopsPointer: true);
        // The empty box and the content are siblings, and the entry receives both, so it can show
        // one in place of the other.
        var empty = card.Box("Empty");
        var content = card.Column(0, new(Theme.Tight), "Content");
        // The group can fade the content as a whole. It does not block the pointer, so clicks pass
        // through the content to the button on the card.
        var fading = content.Add<CanvasGroup>(group => group.BlocksPointer = false);
        var line = content.Line(Theme.Tight, name: "Value");
        var icon = line.GameIcon(ICON, UiIcon.DataType.Modifier);
        var value = line.Text("", Theme.Value.In(Theme.Positive), name: "Value");
        value.SceneObject.Flexible();
        var locked = line.Sign(Sign.Lock, Theme.Mist400, Theme.SmallSign).SceneObject;
        var name = content.Lines("", Theme.Strong, name: "Name");
        var kind = content.Text("", Theme.Label, name: "Kind");
        card.Add<Button>();
        // Delayed by the same time as the power value in BasicInfo, so the two swell in step if
        // they are started together.
        var emphasis = icon.SceneObject.Swelling(CelebrationParts.FLIGHT_SECONDS);
        var entry = card.Add<UiSkillTabModifierEntry>(e =>
        {
            e.m_button = card.Add<UiButton>();
            e.m_wrapper = content;
            e.m_emptySlot = empty;
            e.m_disabledDarkener = fading;
            e.m_icon = icon;
            e.m_value = value;
            e.m_name = name;
            e.m_lock = locked;
            e.m_descriptionText = kind;
            e.m_skillBreakdownOverlay = explanation;
        });
        // Refers to the finished entry, so it can be added only after it.
        card.Add<UiModifierEntryAnimation>(a => (a.m_baseSkillTabModifierEntry, a.m_emphasizeAnimationController) = (entry, emphasis));
        return entry;
    }

    /// <summary>The popup that explains one bonus. Add it to the screen's own object.</summary>
    public static UiGuardianSkillBreakdownOverlay SkillBreakdown(this SceneObject screen)
    {
        const float picture = 72;
        const int lines = 3;
        var window = screen.Box("Skill breakdown");
        // Inactive from the start, like the window in CaptiveQuestion, so building the popup does
        // not show it.
        window.SetActive(false);
        var animator = window.OpensAndCloses<UiOverlay>();
        var panel = window.QuestionPanel("", closable: false);
        // The panel is made without its own way to close, and the cross is added separately so
        // that its button can be handed to the overlay.
        var close = panel.Cross().Get<UiButton>()!;
        var content = panel.Content;
        var about = content.Line(name: "About");
        var icon = about.GameIcon(picture, UiIcon.DataType.Modifier);
        var texts = about.Column(0, name: "Texts").Flexible();
        var kind = texts.Text("", Theme.Strong.In(Theme.Mist400), name: "Kind");
        var description = texts.Lines("", Theme.Quiet, lines, name: "Description");

        var guardian = content.Line(Theme.Tight, name: "Guardian");
        var badge = guardian.Icon("guardiantype/badge_common", Theme.Sign);
        var name = guardian.Text("", Theme.Heading, name: "Name");
        // Takes the spare width, so the level and the stars stand at the right edge.
        guardian.Box("Space").Sized(0, 0).Flexible();
        var level = guardian.Text("", Theme.Value, Align.MiddleRight, "Level");
        var stars = guardian.Stars();

        var requirement = content.Banner("symbol/lock", Theme.Warning, " ").Get<BannerPart>()!;
        var values = content.Column(0, name: "Values");
        var own = values.Stat(UiTextTools.Localize("base.guardians.own_skill"), "", "symbol/star");
        // Lets the guardian's own share be faded apart from the gear and the total, which lie
        // outside this group.
        var ownGroup = own.Add<CanvasGroup>();
        var gear = values.Column(0, name: "Gear");
        // Only one row is built for gear. It becomes the m_entry of the list on the column around
        // it, and its label and value start without content.
        var piece = gear.Stat(" ", "", "slot/default");
        var entry = piece.Add<UiGuardianSkillBreakdownEntry>(e => (e.m_name, e.m_value) = (piece.Label, piece.Value));
        var total = values.Stat(UiTextTools.Localize("base.label.total"), "", "symbol/power");
        // The overlay sits on the window, the object that was switched off above, and not on the
        // panel inside it.
        return window.Add<UiGuardianSkillBreakdownOverlay>(overlay =>
        {
            overlay.m_openCloseAnimation = animator;
            overlay.m_closeBtn = close;
            overlay.m_skillName = panel.Title;
            overlay.m_skillType = kind;
            overlay.m_descriptionText = description;
            overlay.m_icon = icon;
            overlay.m_guardianName = name;
            overlay.m_levelText = level;
            overlay.m_levelImage = badge;
            overlay.m_qualityColor = guardian.GuardianColor(name);
            overlay.m_evolution = stars;
            overlay.m_unlockRequirement = requirement;
            overlay.m_baseSkill = own;
            overlay.m_baseSkillGroup = ownGroup;
            // The list component is created here on the gear column, the parent of its entry, so
            // the entry must already exist.
            overlay.m_skillBreakdownList = gear.Add<UiGuardianSkillBreakdownList>(list => list.m_entry = entry);
            overlay.m_totalValue = total;
        });
    }
}
