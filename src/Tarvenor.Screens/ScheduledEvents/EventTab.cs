/*
 * Builds the stage tabs and two columns of the event's first tab, and connects them to
 * UiScheduledEventContentEvent. Fill creates the columns, while Teaser, Description and Standing
 * put the widgets into them. The left column holds both the teaser for the time before the event
 * and the description of a stage, each under a root of its own that the component knows.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.ContinuousEvents;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.ScheduledEvents;

/// <summary>Builds the first tab of the event's screen: the stage's description on the left, time and progress on the right.</summary>
static class EventTab
{
    const int DESCRIPTION = 4;

    public static void Fill(SceneObject tab)
    {
        var stages = tab.EventTabs<UiScheduledEventStageTabList, UiScheduledEventStageTabEntry>();
        var columns = tab.Box("Columns").Flexible(1, 1);
        columns.Add<HorizontalLayout>(l => l.Spacing = Theme.Pad);
        var left = columns.Column(name: "Stage").Flexible();
        var right = columns.Column(name: "Standing").Sized(width: Theme.Column);
        // The columns are filled inside this callback, because Description and Standing write
        // their widgets straight into the fields of the new component.
        tab.Add<UiScheduledEventContentEvent>(content =>
        {
            content.m_stageTabList = stages.SceneObject;
            // Only the root is kept, because the teaser's own texts are fixed when it is built.
            content.m_preEventContent = Teaser(left);
            Description(left, content);
            Standing(right, content);
        });
    }

    static SceneObject Teaser(SceneObject left)
    {
        var teaser = left.Column(name: "Before the event").Flexible(height: 1);
        teaser.Lines(UiTextTools.Localize("base.scheduled_event.pre_event"), Theme.Body);
        teaser.Section(UiTextTools.Localize("base.scheduled_event.topbar_title_rewards"));
        // Uses the reward list of RankingTabs. As a teaser it gets no background to work with.
        teaser.RankRewards(isTeaser: true);
        return teaser;
    }

    static void Description(SceneObject left, UiScheduledEventContentEvent content)
    {
        // The root gets a field of its own beside its texts, so that the column can be shown or
        // hidden as a whole.
        var description = content.m_descriptionContent = left.Column(name: "Description").Flexible(height: 1);
        content.m_stageShort = description.Text("", Theme.Subtitle, name: "Headline");
        content.m_stageDescription = description.Lines("", Theme.Body, DESCRIPTION, name: "Body");
        var ways = content.m_actionPointsContent = description.Column(name: "Ways");
        ways.Section(UiTextTools.Localize("base.scheduled_event.earn_now"));
        var buttons = ways.Column(Theme.Tight, name: "Buttons");
        var way = buttons.Button(ButtonKind.LightBlue, " ");
        // The entry and its UiButton sit on the same object, the button made above. Its blank
        // caption is filled through m_caption.
        var entry = way.Add<UiScheduledEventActionButtonEntry>(e => (e.m_button, e.m_caption) = (way.Add<UiButton>(), way.Caption!));
        // The one button built here becomes the entry from which the list makes its buttons.
        buttons.Add<UiScheduledEventActionButtonList>(list => list.m_entry = entry);
        description.Space();
        var foot = description.Shares(Theme.FootButton, name: "Foot");
        content.m_goToRewardsButton = Button(foot, "base.scheduled_event.topbar_title_rewards", Sign.Trophy);
        content.m_howToGatherPointsButton = Button(foot, "base.title.ScheduledEventHowToGetPoints", Sign.Info);
    }

    static void Standing(SceneObject right, UiScheduledEventContentEvent content)
    {
        var time = right.Card().Line(Theme.Tight, name: "Time");
        time.Sign(Sign.Clock, Theme.Gold400);
        content.m_header = time.Text("", Theme.Heading, name: "Header");
        // Takes the free width of the line, which moves the timer after it to the right end.
        content.m_header.SceneObject.Flexible();
        content.m_headerTimeFormatter = time.EventTimer(Theme.Subtitle);
        var progress = content.m_progressContent = right.Card();
        var head = progress.Line(name: "Head");
        // This title does not change, so no field refers to it. Being flexible, it moves the rank
        // badge to the right end.
        head.Text(UiTextTools.Localize("base.scheduled_event.own_points"), Theme.Heading, name: "Title").SceneObject.Flexible();
        content.m_stageRankElement = head.RankBadge();
        progress.Milestones(UiScheduledEventProgressBar.Mode.ViewModel);
    }

    static UiButton Button(SceneObject foot, string key, Sign sign)
    {
        var look = foot.Button(ButtonKind.LightBlue, UiTextTools.Localize(key), sign, height: Theme.FootButton);
        // The foot is made with Shares, so each button in it takes its part of the width with
        // Share.
        look.SceneObject.Share();
        return look.Add<UiButton>();
    }
}
