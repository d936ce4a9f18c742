/*
 * Assembles the control trees that the scheduled event's pages reuse and wires each tree to the
 * component that runs it. The extension methods create boxes and texts under the given parent,
 * then add the component and store those controls in its fields. The larger parts nest the smaller
 * ones: the card holds the milestone bar and the rank row, and the card and the rank row both hold
 * a rank badge. No event data is read here, so texts that depend on it start empty and the
 * components fill them later. For a list, one entry is built and handed over as m_entry.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.ContinuousEvents;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Loops;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Builds the controls that the pages of the scheduled event share.</summary>
static class ScheduledEventParts
{
    const float ICON = 40;

    /// <summary>
    /// The page tabs and the league tabs share these styles, so a colour changed here changes in
    /// both.
    /// </summary>
    static readonly UiStyleSelector.Styles s_tabCaption = new(
        new UiGraphicStyle { Color = Theme.Sand300 }, Selected: new UiGraphicStyle { Color = Theme.Gold400 },
            Boosted: new UiGraphicStyle { Color = Theme.Positive });

    /// <summary>The player's rank on the league's banner.</summary>
    public static UiScheduledEventRankElement RankBadge(this SceneObject parent)
    {
        const float width = 256, height = 72, edge = 2, emblem = 76;
        var badge = parent.Box("Rank").Sized(width, height);
        badge.Plate(ContinuousEventParts.Face, stopsPointer: true);
        // The edge is taken off twice, so the banner is 72 - 2 * 2 = 68 high.
        var (league, _) = badge.Box("League").FadingBanner(height - 2 * edge, new(1, 0.5f), new(-edge, 0));
        badge.Add<Button>();
        // The element gets two pairs of caption and number, one for the total rank and one for the
        // rank in a stage. Callers of SetData name the wanted one with a RankType, so both are
        // built up front.
        return badge.Add<UiScheduledEventRankElement>(rank =>
        {
            rank.m_iconBackground = league.Add<UiIcon>(i => i.m_image = league);
            (rank.m_totalLook, rank.m_rankTotal) = Look("base.scheduled_event.rank_total");
            (rank.m_stageLook, rank.m_rankStage) = Look("base.scheduled_event.rank_stage");
            rank.m_optionalButton = badge.Add<UiButton>();
        });

        (SceneObject, Text) Look(string key)
        {
            var (_, number) = badge.Pair(UiTextTools.Localize(key), "", Theme.Strong, Theme.Subtitle);
            // Only the number is kept from the pair. Its parent is the container of caption and
            // number, which the element needs in order to treat the two as one look.
            var look = number.Transform.Parent!.SceneObject;
            // Both looks get the same rectangle, so they would overlap if they were shown
            // together. The inset of 76 keeps them clear of the emblem.
            look.Rect!.Stretch(Theme.Gap, 0, emblem, 0);
            // This relies on Pair arranging its texts with a VerticalLayout; with another layout,
            // Get would find nothing and the assignment would fail.
            look.Get<VerticalLayout>()!.ChildAlign = Align.MiddleLeft;
            return (look, number);
        }
    }

    /// <summary>A row of tabs across a page.</summary>
    public static TList EventTabs<TList, TEntry>(this SceneObject parent)
        where TList : UiScheduledEventTabList, new() where TEntry : UiScheduledEventTabEntry, new()
    {
        var line = parent.TabLine();
        var entry = line.EntryTab<TEntry>();
        // EntryTab must have set the style selector already. Its styles are replaced here so that
        // these tabs use the same captions as the leagues.
        entry.m_fontStyleSelector!.m_styles = s_tabCaption;
        return line.Add<TList>(list => list.m_entry = entry);
    }

    /// <summary>The tabs of the leagues, in a column.</summary>
    public static UiScheduledEventLeagueTabList Leagues(this SceneObject parent)
    {
        var rows = parent.Column(Theme.Tight, name: "Leagues");
        var row = rows.Row<Button>(Theme.Row56, "League").SceneObject;
        var icon = row.GameIcon(ICON);
        var name = row.Text("", Theme.Value, name: "Name");
        name.SceneObject.Flexible();
        // The league entry is wired by hand, whereas EventTabs gets its entry from EntryTab. A
        // field added to the entry must therefore be set here, too.
        var entry = row.Add<UiScheduledEventLeagueTabEntry>(e =>
        {
            e.m_icon = icon;
            e.m_text = name.Add<UiTextFormatter>(f => f.m_smallCapsScale = 1);
            e.m_fontStyleSelector = name.Add<UiStyleSelector>(s => (s.m_target, s.m_styles) = (name.Skin(), s_tabCaption));
            e.m_button = row.Add<UiButton>();
        });
        return rows.Add<UiScheduledEventLeagueTabList>(list => list.m_entry = entry);
    }

    /// <summary>The player's league, points and rank.</summary>
    public static UiScheduledEventRankInfo RankInfo(this SceneObject parent)
    {
        var row = parent.Row<Button>(name: "Own rank").SceneObject;
        var icon = row.GameIcon(Theme.Row56);
        var points = row.Text("", Theme.Value, name: "Points");
        points.SceneObject.Flexible();
        // The badge brings a button of its own, so this row has two: the badge's and the one that
        // is added to the row itself below.
        var rank = row.RankBadge();
        return row.Add<UiScheduledEventRankInfo>(info =>
        {
            info.m_leagueIcon = icon;
            info.m_points = points;
            info.m_rankElement = rank;
            info.m_button = row.Add<UiButton>();
        });
    }

    /// <summary>The progress bar of a stage, with its milestones above.</summary>
    public static UiScheduledEventProgressBar Milestones(this SceneObject parent, UiScheduledEventProgressBar.Mode mode)
    {
        const float height = 104, check = 24;
        var place = parent.Column(Theme.Tight, name: "Progress");
        var line = place.Shares(height, 0, "Milestones");
        // This is the only milestone built here. It becomes the list's entry, so a change to it
        // affects the look of every milestone in the bar.
        var milestone = line.Column(4, name: "Milestone").Share();
        var reward = milestone.Line(align: Align.MiddleRight, name: "Reward").Sized(height: Theme.Row72);
        var shine = reward.Box("Shine").Free();
        shine.Rect!.Hang(new(1, 0.5f), new(1, 0.5f), new(1, 0.5f), new(Theme.Tight, 0), new(Theme.Row72));
        shine.Plate(Looks.AccentCard(Theme.Gold400));
        var icon = reward.GameIcon(Theme.Row56);
        var foot = milestone.Line(4, align: Align.MiddleRight, name: "Foot");
        var mark = foot.Sign(Sign.Check, Theme.Positive, check);
        var points = foot.Text("", Theme.Strong, Align.MiddleRight, "Points");
        milestone.Add<EmptyGraphic>();
        milestone.Add<Button>();
        var entry = milestone.Add<UiScheduledEventProgressBarMilestone>(m =>
        {
            m.m_points = points;
            m.m_rewardIcon = icon;
            m.m_rewardContainer = reward;
            m.m_checkmark = mark;
            m.m_shine = shine;
            // The button sits on the whole milestone, not on the reward icon, so the points and
            // the check mark belong to the clickable control as well.
            m.m_btOpenRewardList = milestone.Add<UiButton>();
        });
        var list = line.Add<UiList>(l => l.m_entry = entry);
        var progress = place.ProgressBar(UiGenericProgressBar.ProgressAppearanceType.Load);
        return place.Add<UiScheduledEventProgressBar>(bar =>
        {
            bar.m_mode = mode;
            // Only a bar that follows the view model marks unreached milestones with a cross; a
            // bar in another mode, such as a report's, does not.
            bar.m_showUnreachedCross = mode == UiScheduledEventProgressBar.Mode.ViewModel;
            bar.m_milestoneList = list;
            bar.m_progress = progress;
        });
    }

    /// <summary>The card of the scheduled event, with current data or with a report's.</summary>
    public static UiScheduledEventAffairsEntry ScheduledEventCard(this SceneObject parent, UiScheduledEventProgressBar.Mode mode)
    {
        var card = parent.Card(Theme.Gold700);
        var head = card.Line(name: "Head").Sized(height: Theme.Row72);
        var names = head.Column(0, name: "Names").Flexible();
        var name = names.Text("", Theme.Subtitle, name: "Name");
        var stage = names.Text("", Theme.Body, name: "Stage");
        // The card has this badge and the rank row further down. The entry shows at most one of
        // them: the badge while a stage counts, the row for a final result.
        var rank = head.RankBadge();
        var timeLine = card.Line(Theme.Tight, name: "Time");
        timeLine.Sign(Sign.Clock, Theme.Gold400, Theme.SmallSign);
        var prefix = timeLine.Text("", Theme.Quiet, name: "Prefix");
        prefix.Get<LayoutElement>()!.MinWidth = -1;
        var time = timeLine.EventTimer();
        // The mode is handed only to the progress bar, yet it governs the whole card, because the
        // entry reads the bar's mode to tell a report from current data.
        var progress = card.Milestones(mode);
        var info = card.RankInfo();
        var open = card.Button(ButtonKind.LightBlue, UiTextTools.Localize("base.events.open"), height: Theme.FootButton);
        return card.Add<UiScheduledEventAffairsEntry>(entry =>
        {
            entry.m_eventName = name;
            entry.m_currentStage = stage;
            entry.m_timeLine = timeLine;
            entry.m_timePrefix = prefix;
            entry.m_time = time;
            // The animation is looked up on the timer and may be absent; the entry then highlights
            // the time without it.
            entry.m_optionalScaleAnim = time.Get<UiScaleAnim>();
            entry.m_rank = rank;
            entry.m_rankContainer = rank.SceneObject;
            entry.m_progressBar = progress;
            entry.m_progressArea = progress.SceneObject;
            entry.m_rankInfo = info;
            entry.m_btOpenEvent = open.Add<UiButton>();
        });
    }
}
