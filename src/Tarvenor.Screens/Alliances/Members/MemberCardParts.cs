/*
 * Builds the detail cards that stand beside the member list and the list of applications. Each
 * card first lays out a content column from top to bottom, then adds a commands view and hands it
 * the list and the parts to fill. That view sits on the card itself, outside the content, so the
 * content can be hidden while nothing is selected without switching off the view. Both cards share
 * the helpers for head, values and buttons and so look alike.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Alliances.Overviews;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.LayoutRules;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>Builds the cards for the selected member and for the selected application.</summary>
static class MemberCardParts
{
    /// <summary>
    /// FACE is also the height of the head, so the picture fills it. DISMISS is the width of each
    /// foot button, which keeps them equal whatever their captions.
    /// </summary>
    const float FACE = 120, DISMISS = 264;

    public static SceneObject MemberCard(this SceneObject panel, UiAllianceMembersList list)
    {
        var card = panel.Card().Flexible();
        var content = card.Column(name: "Selected").Flexible(height: 1);
        var (face, names) = Head(content);
        var (name, rank, active) = (names.Text("", Theme.Subtitle, name: "Name"), names.Text("", Theme.Strong.In(Theme.Positive), name: "Rank"),
            names.Text("", Theme.Small, name: "Last active"));
        var stats = content.Column(0, name: "Values");
        // Tuple elements are evaluated from left to right, so this order is also the order on the
        // card: power, palace, VIP level.
        var (power, palace, vip) = (Power(stats), stats.Stat(UiTextTools.GetBuildingName(UiBuildingType.Palace), "", "symbol/home"), Vip(stats));
        var actions = Actions(content, "Actions");
        // The heading and the step buttons share a column of their own, which is handed over as
        // m_ranks so that they can be shown or hidden together.
        var ranks = content.Column(name: "Ranks");
        ranks.Section(UiTextTools.Localize("base.alliances.Rank"));
        var steps = Actions(ranks, "Steps");
        // Takes up the spare height and so keeps the foot at the bottom of the card.
        content.Space();
        var foot = content.Line(align: Align.MiddleRight, name: "Foot").Sized(height: Theme.FootButton);
        card.Add<UiAllianceMemberCommands>(view =>
        {
            view.m_list = list;
            view.m_content = content;
            view.m_ranks = ranks;
            view.m_face = face;
            view.m_name = name;
            view.m_rankName = rank;
            view.m_lastActive = active;
            view.m_power = power;
            view.m_palace = palace;
            view.m_vip = vip;
            // The order of these calls is the order of the buttons in the grid. The grid itself
            // was created earlier, which fixes its place above the ranks.
            view.m_btInfo = Action(actions, "base.title.PlayerProfile", Sign.Player);
            view.m_btGoto = Action(actions, "base.alliances.go_to_city", Sign.Pin);
            view.m_btMail = Action(actions, "base.label.write_message", Sign.Mail);
            view.m_btSendResources = Action(actions, "base.label.send_goods", Sign.Chest);
            view.m_btSendReinforcements = Action(actions, "base.alliances.reinforce", Sign.Shield);
            view.m_btTransferLeadership = Action(actions, "base.alliances.make_leader", Sign.Crown);
            view.m_btDemote = Action(steps, "base.alliances.demote", Sign.Down, ButtonKind.DarkBlue);
            view.m_btPromote = Action(steps, "base.alliances.promote", Sign.Up, ButtonKind.Green);
            // Kick and leave are both built into the foot. Which of them shows is not decided
            // here.
            view.m_btKick = FootButton(foot, ButtonKind.Red, "base.alliances.overlay_confirm_kick").Add<UiButton>();
            view.m_infoLeave = Leave(foot);
        });
        return card;
    }

    public static SceneObject CandidateCard(this SceneObject panel, UiAllianceInfoJoinRequests list)
    {
        var card = panel.Card().Flexible();
        var content = card.Column(name: "Selected").Flexible(height: 1);
        var (face, names) = Head(content);
        var name = names.Text("", Theme.Subtitle, name: "Name");
        // This text is the same for each applicant, so the view gets no reference to it.
        names.Text(UiTextTools.Localize("base.alliances.wants_to_join"), Theme.Small, name: "Wish");
        var stats = content.Column(0, name: "Values");
        var (power, vip) = (Power(stats), Vip(stats));
        // The grid has to be created before the space and the foot, because the column stacks its
        // children in the order they are added.
        var write = Action(Actions(content, "Actions"), "base.label.write_message", Sign.Mail);
        content.Space();
        var foot = content.Line(align: Align.MiddleRight, name: "Foot").Sized(height: Theme.FootButton);
        card.Add<UiAllianceCandidatesCommands>(view =>
        {
            view.m_list = list;
            view.m_content = content;
            view.m_face = face;
            view.m_name = name;
            view.m_power = power;
            view.m_vip = vip;
            view.m_btMailApplicant = write;
            // Decline is added first, which leaves accept at the right edge.
            view.m_btDeclineApplicant = FootButton(foot, ButtonKind.DarkBlue, "base.alliances.decline").Add<UiButton>();
            view.m_btAcceptApplicant = FootButton(foot, ButtonKind.Green, "base.alliances.accept").Add<UiButton>();
        });
        return card;
    }

    /// <summary>
    /// The names column is returned empty, and the caller adds the lines its card needs.
    /// </summary>
    static (FacePart Face, SceneObject Names) Head(SceneObject content)
    {
        var head = content.Line(name: "Head").Sized(height: FACE);
        return (head.Face(FACE, "avatar_1", Theme.Of(Relation.Ally)), head.Column(0, name: "Names").Flexible());
    }

    static StatPart Power(SceneObject stats) => stats.Stat(UiTextTools.Localize("base.label.power"), "", "symbol/power");
    static StatPart Vip(SceneObject stats) => stats.Stat(UiTextTools.Localize("base.alliances.vip_level"), "", "symbol/star");

    /// <summary>Two columns of buttons, without gaps for hidden ones.</summary>
    public static SceneObject Actions(SceneObject content, string name)
    {
        var grid = content.Box(name);
        grid.Add<UiGridLayoutGroupAutoCellSize>(layout =>
        {
            (layout.Constraint, layout.ConstraintCount) = (GridConstraint.Columns, 2);
            (layout.Cell, layout.Spacing) = (new(0, Theme.Button), new(Theme.Gap));
        });
        return grid;
    }

    /// <summary>
    /// No size is given, since the grid sets the size of its cells. FootButton has to set its own.
    /// </summary>
    public static UiButton Action(SceneObject grid, string key, Sign sign, ButtonKind kind = ButtonKind.LightBlue) =>
        grid.Button(kind, UiTextTools.Localize(key), sign).Add<UiButton>();

    /// <summary>
    /// Returns the look instead of a UiButton, because Leave needs both; the other callers add the
    /// UiButton themselves.
    /// </summary>
    static ButtonPart FootButton(SceneObject foot, ButtonKind kind, string key)
    {
        var button = foot.Button(kind, UiTextTools.Localize(key), height: Theme.FootButton);
        button.SceneObject.Sized(width: DISMISS);
        return button;
    }

    static UiAllianceInfoLeave Leave(SceneObject foot)
    {
        var look = FootButton(foot, ButtonKind.Red, "base.alliances.Leave");
        // The UiButton and the leave logic are added to the same object as the look, so the whole
        // button is one unit.
        return look.Add<UiAllianceInfoLeave>(leave => (leave.m_btLeave, leave.m_look) = (look.Add<UiButton>(), look));
    }
}
