/*
 * Builds the alliance list on the left and a card for the selected alliance beside it. The list
 * comes first, because the AllianceInfoElement on the card listens to its selection. That element
 * then switches between the details and an invitation to choose an alliance. Values such as name
 * or power are bound to texts by their DataType, in the rows as well as in the details.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Languages;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;
using static Tarvenor.Ui.Widgets.Values.UiAllianceValueBase;

namespace Tarvenor.Ui.Screens.Alliances.Lists;

/// <summary>Builds the page on which a player looks for an alliance.</summary>
static class AllianceListParts
{
    public static void AllianceList(this SceneObject panel, UiAlliancesDialog view, UiDialog dialog)
    {
        var column = panel.Column(name: "Alliances").Sized(width: Theme.Column);
        // Starts hidden and belongs to the list, which receives it as its m_emptyHint.
        var hint = column.Lines("", Theme.Quiet, align: Align.UpperCenter, name: "Hint");
        hint.SceneObject.SetActive(false);
        // Row is passed as a method, so the pooled list has its row built inside its own
        // container.
        var list = column.PooledList<UiAlliancesList>(Row);
        // The scroll view is an ancestor of the list. The search includes inactive objects, since
        // the panel may be hidden while it is built.
        var scroll = list.GetInParents<ScrollView>(inactive: true)!;
        list.m_dialog = dialog;
        list.m_emptyHint = hint;
        // With m_resetOnEnable off, the scroll position survives hiding and showing the page. The
        // list holds the component to reset it on demand.
        list.m_resetScroller = scroll.Add<UiResetScrollbar>(reset => (reset.m_target, reset.m_resetOnEnable) = (scroll, false));
        Selected(panel.Card().Flexible(), view, list);
    }

    /// <summary>
    /// Builds the row from left to right in the order of the calls: emblem, name and tag, the two
    /// signs, language flag, then power and members.
    /// </summary>
    static UiAllianceEntry Row(SceneObject rows)
    {
        var entry = rows.EntryRow<UiAllianceEntry>(Theme.Row72);
        var o = entry.SceneObject;
        entry.m_emblem = o.Emblem(AllianceParts.EMBLEM);
        var (name, tag) = o.Pair("", "");
        // The names take the spare width and push everything after them to the right.
        name.Transform.Parent!.SceneObject.Flexible();
        var sent = o.Sign(Sign.Mail, Theme.Turquoise400, Theme.SmallSign);
        var locked = o.Sign(Sign.Lock, Theme.Mist400, Theme.SmallSign);
        var flag = o.Icon("language/INT", Theme.Sign);
        var (power, members) = o.Pair("", "", Theme.Value, Theme.Label, Align.MiddleRight);
        // A fixed width keeps the flags and signs of all rows in line, however long the numbers
        // are.
        power.Transform.Parent!.SceneObject.Sized(width: 160);
        // The entry gets the signs' whole objects, so it can show or hide each of them.
        entry.m_applicationSent = sent.SceneObject;
        entry.m_locked = locked.SceneObject;
        entry.m_languageComponent = o.Add<UiLanguageComponent>(language => language.m_image = flag);
        // Each text is bound to one kind of value. The tag gets a prefix and a suffix: ABC is
        // shown as [ABC].
        entry.m_allianceValues =
        [
            name.Value(DataType.Name), tag.Value(DataType.Tag, "[", "]"), power.Value(DataType.Power), members.Value(DataType.MembersOfMaxMembers),
        ];
        return entry;
    }

    static void Selected(SceneObject card, UiAlliancesDialog view, UiAlliancesList list)
    {
        // The invitation and the details are siblings in the card, and one of them is visible at a
        // time.
        var none = Invitation(card);
        var content = card.Column(name: "Selected").Flexible(height: 1);
        var head = content.Line(name: "Head");
        var emblem = head.Emblem(120);
        var (name, tag) = head.Pair("", "", Theme.Subtitle, Theme.Strong);
        name.Transform.Parent!.SceneObject.Flexible();
        var stats = content.Column(0, name: "Values");
        // The two AllianceStat calls also create their rows, so their order here puts the members
        // above the power.
        var values = content.Add<UiAllianceValues>(group => group.m_allianceValues =
        [
            name.Value(DataType.Name),
            tag.Value(DataType.Tag, "[", "]"),
            stats.AllianceStat(UiTextTools.Localize("base.label.members"), "action/m_allianceOverview", DataType.MembersOfMaxMembers),
            stats.AllianceStat(UiTextTools.Localize("base.label.power"), "symbol/power", DataType.Power),
        ]);
        values.m_emblem = emblem;
        content.Space();
        var foot = content.Shares(Theme.FootButton, name: "Foot");
        var info = foot.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.alliances.more_about"), height: Theme.FootButton)
            .SceneObject.Share().Add<UiButton>();
        // The button goes into the footer next to the info button, the note about a sent
        // application into the content below it.
        var join = content.JoinButton(foot);
        // Sits on the card, the parent of both containers, so that hiding either of them doesn't
        // switch off the element itself.
        card.Add<AllianceInfoElement>(element =>
        {
            element.m_alliancesDialog = view;
            element.m_list = list;
            element.m_content = content;
            element.m_noSelection = none;
            element.m_values = values;
            element.m_allianceJoinRequestButton = join;
            element.m_infoButton = info;
        });
    }

    /// <summary>The view is on the column's object, because it hides the button and the note.</summary>
    public static UiAllianceJoinRequestButton JoinButton(this SceneObject column, SceneObject foot)
    {
        // The note is a child of the column and not of the footer, so it gets a line of its own
        // and takes no share of the buttons' width.
        var applied = column.Text(UiTextTools.Localize("base.alliances.application_sent"), Theme.Quiet, Align.MiddleCenter, "Applied").SceneObject;
        var look = foot.Button(ButtonKind.Green, UiTextTools.Localize("base.alliances.join_btn"), height: Theme.FootButton);
        // The clickable part lies on the same object as the look, and Share gives it an equal part
        // of the footer.
        var button = look.SceneObject.Share().Add<UiButton>();
        return column.Add<UiAllianceJoinRequestButton>(join =>
        {
            join.m_button = button;
            join.m_look = look;
            join.m_inviteRequested = applied;
        });
    }

    /// <summary>The benefits of joining an alliance, shown while none is selected.</summary>
    static SceneObject Invitation(SceneObject card)
    {
        // The column below doesn't stretch its children, so both buttons get this width explicitly
        // and match despite captions of different length.
        const float width = 392;
        var column = card.Column(name: "Invitation").Flexible(height: 1);
        (column.Get<VerticalLayout>()!.ChildAlign, column.Get<VerticalLayout>()!.FillsBreadth) = (Align.MiddleCenter, false);
        column.Icon("action/m_alliances", 120);
        // Left empty here; the UiAllianceSearchScreen added below receives it as m_bowText.
        var title = column.Text("", Theme.Subtitle, Align.MiddleCenter, "Banner");
        column.Text(UiTextTools.Localize("base.alliances.choose_alliance"), Theme.Quiet, Align.MiddleCenter);
        var benefits = column.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.title.AllianceJoinBenefits"), Sign.Info).SceneObject;
        var gifts = column.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.title.AllianceJoinRewards"), Sign.Gift).SceneObject;
        column.Add<UiAllianceSearchScreen>(view =>
        {
            view.m_bowText = title;
            view.m_btRewardsInfo = benefits.Sized(width: width).Add<UiButton>();
            view.m_btRewards = gifts.Sized(width: width).Add<UiButton>();
        });
        // The caller passes the column on as m_noSelection, so the whole invitation is shown or
        // hidden as one.
        return column;
    }
}
