/*
 * Builds the tabbed page with members and join requests, and a plain member list for any alliance.
 * AllianceMembers first creates the head and both lists, then the cards, which need their list,
 * and last UiListMembers, which receives the parts of both tabs. Row makes the detailed entry of
 * the player's own alliance, while PlayerRow makes a simpler one that MemberRows and Candidates
 * each extend. The components get their references here, so a new field in one of them has to be
 * filled here as well.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Profiles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;
using static Tarvenor.Ui.Widgets.Values.UiAllianceValueBase;

namespace Tarvenor.Ui.Screens.Alliances.Members;

/// <summary>Builds the page with the members of the player's alliance.</summary>
static class AllianceMemberParts
{
    const float NUMBERS = 160, SORT = 176;

    public static UiServerDrivenView AllianceMembers(this SceneObject panel)
    {
        var column = panel.Column(name: "Members").Sized(width: Theme.Column);
        var head = column.Line(name: "Head").Sized(height: Theme.Button);
        var tabs = head.Segments(0, UiTextTools.Localize("base.label.members"), UiTextTools.Localize("base.alliances.join_requests"));
        tabs.SceneObject.Flexible();
        var (members, candidates) = (column.Column(name: "Members").Flexible(height: 1), column.Column(name: "Candidates").Flexible(height: 1));
        var sort = head.Button(ButtonKind.DarkBlue, " ", Sign.Sort);
        // The fixed width leaves the rest of the head to the flexible tabs, whatever the caption
        // says.
        sort.SceneObject.Sized(width: SORT);
        var list = members.PooledList<UiAllianceMembersList>(Row);
        list.m_btToggleSortMode = sort.Add<UiButton>();
        list.m_sortModeText = sort.Caption!;
        list.m_scrollHelper = list.Add<UiScrollToListIndex>(scroll =>
        {
            scroll.m_list = list;
            // The list must lie inside a scroll view. Inactive parents are searched too, so it is
            // found even if that part of the page is switched off.
            scroll.m_scrollRect = list.GetInParents<ScrollView>(inactive: true)!;
        });
        var requests = Candidates(candidates);
        // The cards are added to the panel, beside the column and not inside it, so hiding a
        // list's column does not hide its card.
        var (member, candidate) = (panel.MemberCard(list), panel.CandidateCard(requests));
        return column.Add<UiListMembers>(view =>
        {
            view.m_topButtons = tabs.SceneObject;
            // The sort button stands in the head that both tabs share, but only makes sense for
            // members, so it is grouped with them. Each card is grouped with its own list.
            view.m_members = [members, sort.SceneObject, member];
            view.m_candidates = [candidates, candidate];
            (view.m_membersTab, view.m_candidatesTab) = (tabs.Choices[0], tabs.Choices[1]);
            view.m_candidatesCount = view.m_candidatesTab.SceneObject.Badge();
        });
    }

    /// <summary>The members of any alliance.</summary>
    public static UiAllianceInfoMemberList MemberRows(this SceneObject column)
    {
        // The rank image and the rank text are added after the shared parts of PlayerRow, so they
        // come last in the row.
        var rows = column.Scroll(Theme.Tight);
        var entry = PlayerRow(rows);
        entry.m_rankImage = entry.SceneObject.RankImage();
        entry.m_rank = entry.SceneObject.Text("", Theme.Small, Align.MiddleRight, "Rank");
        return rows.Add<UiAllianceInfoMemberList>(list => list.m_entry = entry);
    }

    static UiAllianceInfoMemberEntry PlayerRow(SceneObject rows)
    {
        var entry = rows.EntryRow<UiAllianceInfoMemberEntry>(Theme.Row72);
        entry.m_profileImage = entry.SceneObject.Face(Theme.Row56, "avatar_1", Theme.Of(Relation.Neutral));
        (entry.m_name, entry.m_power) = entry.SceneObject.Pair("", "");
        // The name's parent is the box around name and power. Making it flexible pushes whatever a
        // caller adds later to the right edge.
        entry.m_name.Transform.Parent!.SceneObject.Flexible();
        return entry;
    }

    static UiAllianceInfoJoinRequests Candidates(SceneObject column)
    {
        var count = column.Text("", Theme.Quiet, name: "Count");
        // The hint is freed from the column's layout and stretched over it, so it takes no room
        // from the rows.
        var none = column.Empty("action/m_alliances", UiTextTools.Localize("base.alliances.no_join_requests")).Free();
        none.Rect!.Stretch();
        var rows = column.Scroll(Theme.Tight);
        var entry = PlayerRow(rows);
        // The flavor tells this entry from the one in MemberRows, which keeps the default. Only
        // this one gets an info button.
        entry.m_flavor = UiAllianceInfoMemberEntry.Flavor.JoinRequest;
        entry.m_candidateInfoButton = entry.SceneObject.Tool(Sign.Info, ButtonKind.LightBlue).Add<UiButton>();
        return rows.Add<UiAllianceInfoJoinRequests>(list =>
        {
            list.m_entry = entry;
            list.m_candidateCount = count;
            list.m_noJoinRequests = none;
        });
    }

    static UiAllianceMemberEntry Row(SceneObject rows)
    {
        var entry = rows.EntryRow<UiAllianceMemberEntry>(Theme.Row72);
        // The entry has two alternative contents, Loaded and Loading. Both are flexible and handed
        // to the entry, so either can fill the row while the other is hidden.
        var loaded = entry.SceneObject.Line(name: "Loaded").Flexible();
        var face = loaded.Face(Theme.Row56, "avatar_1", Theme.Of(Relation.Ally));
        var rank = loaded.RankImage();
        var names = loaded.Column(0, name: "Names").Flexible();
        var first = names.Line(Theme.Tight, name: "First").Sized(height: Theme.Heading.Line);
        var (name, role) = (first.Text("", Theme.Heading, name: "Name"), first.Text("", Theme.Small.In(Theme.Sky), name: "Role"));
        role.Get<LayoutElement>()!.MinWidth = -1;           // a long name shrinks instead
        first.Space();
        var second = names.Line(Theme.Tight, name: "Second").Sized(height: Theme.Small.Line);
        var (rankName, vip) = (second.Text("", Theme.Small, name: "Rank"), second.Text("", Theme.Small.In(Theme.Gold400), name: "VIP"));
        second.Space();
        var power = loaded.Text("", Theme.Value, Align.MiddleRight, "Power");
        // The same width in each row keeps the numbers in one column.
        power.SceneObject.Sized(width: NUMBERS);
        var loading = entry.SceneObject.Column(0, name: "Loading").Flexible();
        loading.Box("Ghost").Sized(height: Theme.Gap).Plate(Looks.Ghost);
        entry.m_loadedState = loaded;
        entry.m_loadingIndicator = loading;
        // The rank image and the VIP text stand elsewhere in the row but are handed over together
        // with the face. That is why the VIP text is missing from the values below.
        entry.m_profileImage = face.Decorated(rank, vip);
        entry.m_role = role;
        entry.m_allianceMemberValues =
        [
            name.MemberValue(DataType.Name), role.MemberValue(DataType.MemberRole), rankName.MemberValue(DataType.Rank), power.MemberValue(DataType.Power),
        ];
        return entry;
    }
}
