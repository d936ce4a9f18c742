/*
 * Builds the static structure of the missions page and wires it to `UiAffairsMissions`, which
 * fills it with data. Each section has a title; the recommended one holds a single fixed row, the
 * others a list with a row as its pattern. The sections appear in the order in which `Fill`
 * creates them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Missions;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Affairs;

/// <summary>Builds the page of missions: a section for each kind, and rows with their rewards and buttons.</summary>
sealed class MissionsPage : IAffairsPage
{
    const int REWARDS = 4;
    const float PICTURE = Theme.Row88 - Theme.Gap, REWARD = 40, BUTTON = 232;

    public AffairsSubscreen Type => AffairsSubscreen.Missions;

    public void Fill(SceneObject panel, UiDialog dialog)
    {
        var rows = panel.Column(name: "Missions").Flexible().Scroll();
        // `Scroll` returns the content that takes the rows, and the scroll view itself is two
        // levels above it.
        var scroll = rows.Transform.Parent!.Parent!.SceneObject.Get<ScrollView>()!;
        panel.Add<UiAffairsMissions>(view =>
        {
            view.m_dialog = dialog;
            view.m_scrollToListObject = scroll.Add<UiScrollToListObject>(s => (s.m_scrollRect, s.m_onlyIfNotInView) = (scroll, true));
            (view.m_completedSection, view.m_completedMissions) = ListSection(rows, "completed");
            // There is at most one recommended mission, so this section has a row of its own
            // instead of a list.
            view.m_recommendedSection = Section(rows, "recommended");
            view.m_recommendedMissionEntry = Entry(view.m_recommendedSection);
            (view.m_buildingSection, view.m_buildingMissions) = ListSection(rows, "building");
            (view.m_researchSection, view.m_researchMissons) = ListSection(rows, "research");
            (view.m_armySection, view.m_armyMissions) = ListSection(rows, "army");
            (view.m_huntSection, view.m_huntMissions) = ListSection(rows, "hunt");
        });
    }

    /// <summary>
    /// The name also completes the text key: "army" gives "base.affairs.section_army". A new
    /// section therefore needs a text with a matching key.
    /// </summary>
    static SceneObject Section(SceneObject rows, string name)
    {
        var section = rows.Column(name: name);
        section.Section(UiTextTools.Localize($"base.affairs.section_{name}"));
        return section;
    }

    /// <summary>
    /// The row is built once and given to the list as `m_entry`, from which the list makes its
    /// entries.
    /// </summary>
    static (SceneObject, UiList) ListSection(SceneObject rows, string name)
    {
        var section = Section(rows, name);
        var list = section.Column(Theme.Tight, name: "Rows");
        var entry = Entry(list);
        return (section, list.Add<UiList>(l => l.m_entry = entry));
    }

    /// <summary>
    /// Texts stay empty here, because `Initialize` supplies the mission later. All three buttons
    /// are created for each row.
    /// </summary>
    static UiAffairsMissionsEntry Entry(SceneObject rows)
    {
        var row = rows.Row(name: "Mission");
        var o = row.SceneObject;
        return o.Add<UiAffairsMissionsEntry>(entry =>
        {
            entry.m_row = row;
            entry.m_picture = o.Icon("action/m_affairs", PICTURE);
            (entry.m_name, entry.m_shortDescription) = o.Pair("", "");
            // The column around both texts takes the spare width, which moves the status, rewards
            // and buttons to the right.
            entry.m_name.Transform.Parent!.SceneObject.Flexible();
            entry.m_statusText = o.Text("", Theme.Strong.In(Theme.Positive), Align.MiddleRight, "Status");
            entry.m_rewards = UiAffairsMissionRewards.Build(o, REWARDS, REWARD, Theme.Strong);
            entry.m_gotoButton = Button(o, ButtonKind.LightBlue, "base.affairs.button_goto");
            entry.m_claimButton = Button(o, ButtonKind.Yellow, "base.ui.claim");
            entry.m_speedUpButton = o.SpeedUpButton();
            entry.m_speedUpButton.SceneObject.Sized(BUTTON, Theme.Button);
        });
    }

    /// <summary>
    /// The fixed width equals that of the speed-up button, so the buttons line up from row to row.
    /// </summary>
    static UiButton Button(SceneObject row, ButtonKind kind, string key)
    {
        var look = row.Button(kind, UiTextTools.Localize(key));
        look.SceneObject.Sized(width: BUTTON);
        return look.Add<UiButton>();
    }
}
